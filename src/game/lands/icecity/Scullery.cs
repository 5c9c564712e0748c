using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A kitchen with five grates. Its master (a boss), whose name is the Scullery, comes up through one of them, which steams first. From the second phase on
/// another grate bubbles, to mislead the hero; in the third the master leaves puddles that hurt, except on white ground.
/// </summary>
public sealed class Scullery : Component
{
    const float BreathTime = 1.1f, DripInterval = 2.6f, DripTime = 6, PuddlesApart = 1.5f;

    static readonly Colour Steam = new(0.75f, 1.1f, 1, 0.7f), Bubbles = new(0.35f, 0.95f, 0.7f, 0.8f);

    Room room => field ??= Object.GetAbove<Room>()!;
    BigShoggoth? master;
    SceneObject[] grates = [];
    float sinceDrip;
    int phase; // 0 in the first
    bool wasBelow;

    public static readonly Template Template = new("IceCity/Scullery", it =>
    {
        Scullery kitchen = new();
        MasterEntrance.Add(it, kitchen.WashUp, seconds: 3.8f);
        var drain = it.AddChild("Drain");
        drain.Add(new BoxCollider { Size = new(1.8f, 1.6f), IsTrigger = true });
        drain.Add(new RoomItem());
        drain.Asks(Talk(Texts.Drain, "", Texts.ItLeavesLikeAPartyGoing, Answer(Texts.ItWasAllVeryClean, ChangeStats("Mind+10"), Sound("effects/fifth")).Ends(),
            Answer(Texts.SayNothing).Ends()));
        drain.Active = false;
        kitchen.OnQuiet = () => drain.Active = true;
        it.Add(kitchen);
    });

    public Action OnQuiet = () => { };

    protected override void FirstFrame()
    {
        grates = [.. room.Things("BigGrate")];
        master = room.enemiesContainer.GetBelow<BigShoggoth>();
        if (master is not { isDead: false })
        {
            OnQuiet();
            return;
        }
        master.placeToRise = Rise;
        master.Get<MasterPhases>()!.OnPhase += it => phase = it;
        master.OnDie += OnQuiet;
    }

    /// <summary>Plays its entrance: plates rattle, the middle grate steams, and it comes up.</summary>
    void WashUp(UnitEnemy found)
    {
        StartRoutine(Plates());

        IEnumerator<Wait> Plates()
        {
            for (int i = 0; i < 3; i++)
            {
                SoundManager.PlayAt("effects/plates", Position + new Vector2(2 * i - 2, 6));
                yield return Wait.Seconds(0.35f);
            }
            Breathe(found.Position, Steam);
            yield return Wait.Seconds(BreathTime);
            bool isStillBelow = found is { isOnShow: true, currentState: EnemyState { isBelow: true } }; // not if the player has skipped the entrance
            if (isStillBelow) found.ChangeState(found.states.Find(it => it is SlimeRespawn)); // comes up
        }
    }

    /// <summary>Chooses the grate where the master comes up, and lets that steam.</summary>
    Vector2 Rise(Vector2 wanted)
    {
        var place = grates.MinBy(it => Vector2.Distance(it.Position, wanted))!.Position;
        Breathe(place, Steam);
        if (phase > 0 && grates.Where(it => it.Position != place).MinBy(it => Vector2.Distance(it.Position, place)) is { } other)
            Breathe(other.Position, Bubbles);
        return place;
    }

    void Breathe(Vector2 grate, Colour colour)
    {
        var breath = room.Object.AddChild("Breath");
        breath.Position = grate;
        bool isSteam = colour == Steam;
        breath.Add(new Particles
        {
            Rate = isSteam ? 50 : 26, Lifetime = (0.4f, 1), Speed = isSteam ? (0.8f, 2.2f) : (0.1f, 0.5f), Direction = 90, Spread = 20,
            Area = new(1.5f, 0.8f), Scale = (2, 4), Colour = colour, EndColour = colour with { A = 0 }, Glow = 0.7f, SortingLayer = Sorting.Effects,
        });
        breath.DestroyAfter(BreathTime);
        SoundManager.PlayAt(isSteam ? "effects/steam" : "effects/gurgle", grate);
    }

    protected override void Frame()
    {
        if (Time.Scale == 0 || master is not { isDead: false, isOnShow: false } || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        bool isBelow = master.currentState is SlimeHidden && !master.damageReciever.Enabled;
        if (isBelow && !wasBelow) // it has just gone below, since it does not see the hero
        {
            master.Position = Rise(hero.Position);
            hero.Hide("Drain", BreathTime, it => it == master); // the master would come up as soon as it sees him, without a warning
        }
        wasBelow = isBelow;
        if (phase < 2 || isBelow) return;
        sinceDrip += Time.Delta;
        if (sinceDrip < DripInterval) return;
        sinceDrip = 0;
        Drip(master.Position);
    }

    /// <summary>Leaves a puddle where none is yet, since two would hurt the hero twice.</summary>
    void Drip(Vector2 place)
    {
        if (room.Object.AllBelow<DamageArea>().Exists(it => Vector2.Distance(it.Position, place) < PuddlesApart)) return;
        bool isFrozen = room.roomPropsContainer.AllBelow<WhiteGround>().Exists(it => it.IsAt(place));
        var left = (isFrozen ? Props.Puddle : Hazards.Puddles[Rng.Int(0, Hazards.Puddles.Length)]).Instantiate(place, parent: room.Object);
        left.DestroyAfter(DripTime);
    }
}

/// <summary>A steam cock. When it is opened, it scalds all enemies around it and hides the hero from them for a moment.</summary>
public sealed class SteamCock : Component, IInteractiveItem
{
    const float Reach = 4, RestTime = 12, BlindTime = 2.5f, SteamDamage = 40;

    double readyAt;
    bool isRead;

    public bool isActivate => Time.Now < readyAt; // true: cannot be used

    public void Use(UnitPlayer player)
    {
        readyAt = Time.Now + RestTime;
        this.Outline(false);
        SoundManager.PlayAt("effects/steam", Position);
        var cloud = Object.AddChild("Cloud", new(0, 0.6f));
        cloud.Add(new Particles
        {
            Rate = 120, Lifetime = (0.8f, 1.8f), Speed = (1, 3.4f), Spread = 180, Area = new(0.6f, 0.4f), Scale = (3, 7), EndScale = 1.6f, Drag = 0.8f,
            Colour = new(1, 1.1f, 1.15f, 0.55f), EndColour = new(1, 1.1f, 1.15f, 0), Glow = 0.3f, SortingLayer = Sorting.Effects
        });
        cloud.DestroyAfter(BlindTime);
        foreach (var it in Object.GetAbove<Room>()!.enemyList.ToArray())
        {
            if (it.isDead || !it.damageReciever.Enabled || Vector2.Distance(it.Position, Position) > Reach) continue;
            it.SetDamage(new(DamageType.Fire, SteamDamage), Position);
            player.Hide("Steam", BlindTime);
            if (!it.isDead) it.Daze(BlindTime);
        }
        if (!isRead) Line(Texts.HotForGuestsWhoWillNotCome).Run(this);
        isRead = true;
    }
}
