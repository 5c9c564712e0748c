using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The room of the Midwife, a boss who looks like a tree at first, and then charges at the hero. If she runs into a solid trunk, she is dazed, and roots come
/// out of the floor; a hollow trunk bursts. Stubs of candles beside the trunks burn yellow for solid wood and green for hollow, until she runs past.
/// </summary>
public sealed class CandleWalk : Component
{
    const float SolidTime = 2, HollowTime = 0.3f, PauseTime = 1; // seconds for which she stands dazed: before a trunk, and now and then
    const float PauseInterval = 14, RootInterval = 0.5f; // seconds
    const float BlowOutDistance = 2.2f, WakeDistance = 2.2f, PauseDistance = 3; // tiles

    static readonly Colour yellow = new(1.35f, 0.95f, 0.4f), green = new(0.45f, 1.3f, 0.5f);
    static readonly Vector2[] spots = [new(-0.9f, -1), new(0.9f, 0.6f), new(-0.9f, 2.2f), new(0.9f, 3.8f), new(-0.9f, 5.2f), new(0.9f, 6.4f), new(-0.9f, 7.6f)];

    public static readonly Template Template = new("Jungle/CandleWalk", it =>
    {
        var walk = it.Add<CandleWalk>();
        walk.entrance = BossMeeting.Add(it, walk.Reveal);
        walk.entrance.Object.Active = false;
        walk.entrance.isSkippable = false; // it ends with a question that needs an answer
        walk.words = it.Add(new BossWords { words = [Texts.BreatheEverybodyBegins, Texts.INeverLostOne], last = Texts.ThereItIsOut });
        walk.offer = Talk(Texts.Midwife, "midwife", Texts.LeftHandFirstSheCame, Answer(Texts.IWasHeldUp, Do(() => walk.words.Say(Texts.TheyAllSayThat))),
            Answer(Texts.IHaveComeToFetchHer, Do(() => walk.words.Say(Texts.ThenPushDear))));
        walk.candle = it.AddChild("Candle", new(0, 9.4f));
        walk.candle.MetOnce(distance: 2.6f, Line(Texts.ThereIsAThumbInTheWax));
        walk.candle.Active = false;
        walk.path = [.. spots.Select(at => AddStub(it.AddChild("Stub", at), yellow, reach: 1.5f))];
    });

    public static readonly Template
        YellowStub = new("Jungle/YellowStub", it => AddStub(it, yellow, reach: 2.2f)),
        GreenStub = new("Jungle/GreenStub", it => AddStub(it, green, reach: 2.2f));

    BossMeeting entrance = null!;
    BossWords words = null!;
    GamePlayEvent offer = null!;
    ShubNiggurathAvatar? midwife;
    SceneObject disguise = null!; // the tree that she seems to be
    SceneObject candle = null!; // a great one, left when she is dead
    Room room => Object.GetAbove<Room>()!;

    /// <summary>The stubs on the path, which wake the boss when all burn, and those beside the trunks.</summary>
    FireTrigger[] path = [], trunks = [];
    double nextPauseAt;
    bool isRevealed, isOver;

    static FireTrigger AddStub(SceneObject stub, Colour colour, float reach)
    {
        stub.BeThing("jungle/trunk_stub");
        stub.Add(new CircleCollider { Radius = reach, IsTrigger = true });
        var fire = stub.AddChild("Fire", new(0, 0.3f));
        fire.Add(new Lamp { Colour = colour, Radius = 3.2f, Height = 0.6f, Flicker = 0.15f });
        fire.Add(new Particles
        {
            Rate = 26, Lifetime = (0.12f, 0.3f), Speed = (0.3f, 0.7f), Spread = 12,
            Area = new(0.05f, 0.02f), Scale = (1, 2), Colour = colour, EndColour = colour with { A = 0 }, Glow = 1, SortingLayer = Sorting.Effects,
        });
        fire.Active = false;
        return stub.Add(new FireTrigger { fire = fire, sounds = AudioClip.LoadTakes("effects/candle") });
    }

    protected override void FirstFrame()
    {
        midwife = room.enemiesContainer.GetBelow<ShubNiggurathAvatar>();
        trunks = [.. from it in room.roomPropsContainer.Children
                     where it.Name == YellowStub.Name || it.Name == GreenStub.Name
                     select it.Get<FireTrigger>()!];
        if (midwife is not { isDead: false } she)
        {
            End();
            return;
        }
        disguise = room.roomPropsContainer.AddChild("NotATree", she.Position - room.roomPropsContainer.Position);
        JungleProps.SleepingParent.Extend(disguise);
        SetHidden(true);
        she.charge.OnAim += AnnounceCharge;
        she.charge.OnStopped += HitObstacle;
        she.cradle!.OnGrow += () => Frogs.Hush(room);
        she.OnDie += End;
    }

    void End()
    {
        isOver = true;
        candle.Active = true;
    }

    /// <summary>Lets her look like a tree, which neither walks nor looks round, or like herself.</summary>
    void SetHidden(bool isHidden)
    {
        midwife!.spriteRenderer.Enabled = !isHidden;
        midwife.damageReciever.Enabled = !isHidden;
        midwife.shadow!.Enabled = !isHidden;
        disguise.Active = midwife.isFrozen = midwife.isOnShow = isHidden;
        words.Enabled = !isHidden;
        midwife.agent!.Stop();
        if (!isHidden) ZoneManager.instance?.AdjustNavMaps();
    }

    protected override void Frame()
    {
        if (isOver || PlayerManager.instancePlayer is not { } hero) return;
        if (isRevealed) PauseSometimes();
        else if (!entrance.Object.Active && IsWoken(hero))
        {
            Frogs.Hush(room, seconds: 4);
            entrance.Object.Active = true;
        }
    }

    /// <summary>Tells whether the hero wakes the boss: he has just attacked, has lit the whole path, or is too near.</summary>
    bool IsWoken(UnitPlayer hero) =>
        Time.Now - hero.lastAttackTime < 0.2f || Array.TrueForAll(path, it => it.isLit) || Vector2.Distance(hero.Position, disguise.Position) < WakeDistance;

    /// <summary>Turns the tree into the boss, who asks the hero a question.</summary>
    void Reveal(UnitEnemy boss)
    {
        isRevealed = true;
        boss.alwaysSeePlayer = true; // the trunks do not hide the hero from her
        SoundManager.PlayAt("effects/tree_crack", boss.Position);
        Blast.Show(HitEffects.Splinters, boss.Position + new Vector2(0, 1));
        CameraManager.Instance?.Shake(force: 1, time: 0.6f);
        SetHidden(false);
        boss.FlipToAttackDirection();
        boss.anim.SetTrigger("Rage");
        Later(1.2f, offer).Run(this);
        nextPauseAt = Time.Now + PauseInterval;
    }

    /// <summary>Announces the boss's charge: frogs fall silent, and soft plants bend. From the second phase on, the flames on her way go out.</summary>
    void AnnounceCharge(Vector2 way)
    {
        Frogs.Hush(room);
        Frogs.BendPlants(room, midwife!.Position, way);
        int phase = midwife.Get<BossPhases>()!.phase;
        if (phase == 0) return;
        foreach (var stub in trunks)
            if (ChargeMark.DistanceTo(stub.Position, midwife.Position, way) < BlowOutDistance)
            {
                stub.GoOut();
                if (phase > 1) stub.Get<CircleCollider>()!.Enabled = false; // the hero cannot light it again
            }
    }

    void HitObstacle(SceneObject obstacle)
    {
        var trunk = obstacle.GetAbove<RoomProperty>();
        bool isHollow = trunk?.Object.Name == JungleProps.HollowTrunk.Name;
        midwife!.Daze(isHollow ? HollowTime : SolidTime);
        SoundManager.PlayAt("effects/tree_crack", obstacle.Position);
        if (isHollow) trunk!.Die();
        else StartRoutine(SendRoots());
    }

    /// <summary>Sends roots at the hero, one after the other: two, and one more in each phase.</summary>
    IEnumerator<Wait> SendRoots()
    {
        for (int i = midwife!.Get<BossPhases>()!.phase + 2; i > 0 && !midwife.isDead; i--)
        {
            midwife.Get<CastGroundNeedle>()!.Execute(default);
            yield return Wait.Seconds(RootInterval);
        }
    }

    /// <summary>Makes the boss stand dazed now and then, which lets the hero attack: not beside him, and not while she charges.</summary>
    void PauseSometimes()
    {
        if (Time.Now < nextPauseAt || midwife!.GetDistanceToPlayer() < PauseDistance || midwife.currentState == midwife.charge) return;
        nextPauseAt = Time.Now + PauseInterval;
        midwife.Daze(PauseTime);
    }
}
