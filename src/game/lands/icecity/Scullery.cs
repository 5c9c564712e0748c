using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The arena of a boss who is called the Scullery: a kitchen with five grates. It comes up through one of them, which steams first. From the second phase on
/// another grate bubbles, to mislead the hero; in the third the boss leaves puddles that hurt, except on white ground.
/// </summary>
public sealed class Scullery : Component
{
    const float WarningTime = 1.1f; // seconds for which a grate steams before the boss comes up
    const float DripInterval = 2.6f, DripTime = 6; // seconds from one puddle to the next, and until it has dried up
    const float PuddlesApart = 1.5f; // tiles

    static readonly Colour Steam = new(0.75f, 1.1f, 1, 0.7f), Bubbles = new(0.35f, 0.95f, 0.7f, 0.8f);

    public static readonly Template Template = new("IceCity/Scullery", it =>
    {
        Scullery kitchen = new();
        BossMeeting.Add(it, found => kitchen.StartRoutine(kitchen.WashUp(found)), seconds: 3.8f);
        var drain = it.AddChild("Drain");
        drain.Add(new BoxCollider { Size = new(1.8f, 1.6f), IsTrigger = true });
        drain.Add(new RoomItem());
        drain.Asks(Talk(Texts.Drain, "", Texts.ItLeavesLikeAPartyGoing, Answer(Texts.ItWasAllVeryClean, ChangeStats("Mind+10"), Sound("effects/fifth")).Ends(),
            Answer(Texts.SayNothing).Ends()));
        drain.Active = false;
        kitchen.OnQuiet = () => drain.Active = true;
        it.Add(kitchen);
    });

    Action OnQuiet = () => { }; // called when the boss is dead, also in a resumed zone
    Room room => field ??= Object.GetAbove<Room>()!;
    BigShoggoth? boss;
    SceneObject[] grates = [];
    float sinceDrip; // seconds
    int phase; // 0 in the first
    bool wasBelow;

    protected override void FirstFrame()
    {
        grates = [.. room.Things("BigGrate")];
        boss = room.enemiesContainer.GetBelow<BigShoggoth>();
        if (boss is not { isDead: false })
        {
            OnQuiet();
            return;
        }
        boss.placeToRise = ChooseGrate;
        boss.Get<BossPhases>()!.OnPhase += it => phase = it;
        boss.OnDie += OnQuiet;
    }

    /// <summary>The boss's entrance: plates rattle, the middle grate steams, and it comes up.</summary>
    IEnumerator<Wait> WashUp(UnitEnemy found)
    {
        for (int i = 0; i < 3; i++)
        {
            SoundManager.PlayAt("effects/plates", Position + new Vector2(2 * i - 2, 6));
            yield return Wait.Seconds(0.35f);
        }
        Breathe(found.Position, Steam);
        yield return Wait.Seconds(WarningTime);
        bool isStillBelow = found is { isOnShow: true, currentState: EnemyState { isBelow: true } }; // not if the player has skipped the entrance
        if (isStillBelow) found.ChangeState(found.states.Find(it => it is SlimeRespawn)); // comes up
    }

    /// <summary>Returns the grate where the boss will come up, the nearest to where it wants to, and lets that steam.</summary>
    Vector2 ChooseGrate(Vector2 wanted)
    {
        var chosen = grates.MinBy(it => Vector2.Distance(it.Position, wanted))!.Position;
        Breathe(chosen, Steam);
        var neighbour = grates.Where(it => it.Position != chosen).MinBy(it => Vector2.Distance(it.Position, chosen));
        if (phase > 0 && neighbour != null) Breathe(neighbour.Position, Bubbles);
        return chosen;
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
        breath.DestroyAfter(WarningTime);
        SoundManager.PlayAt(isSteam ? "effects/steam" : "effects/gurgle", grate);
    }

    protected override void Frame()
    {
        if (Time.Scale == 0 || boss is not { isDead: false, isOnShow: false } || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        bool isBelow = boss.currentState is SlimeHidden && !boss.damageReciever.Enabled;
        if (isBelow && !wasBelow) // it has lost the hero, and will come up when it sees him again
        {
            boss.Position = ChooseGrate(hero.Position);
            hero.Hide("Drain", WarningTime, it => it == boss); // or that would be at once, without a warning
        }
        wasBelow = isBelow;
        if (phase < 2 || isBelow) return;
        sinceDrip += Time.Delta;
        if (sinceDrip < DripInterval) return;
        sinceDrip = 0;
        Drip(boss.Position);
    }

    /// <summary>Leaves a puddle where none is yet, since two would hurt the hero twice.</summary>
    void Drip(Vector2 place)
    {
        if (room.Object.AllBelow<DamageArea>().Exists(it => Vector2.Distance(it.Position, place) < PuddlesApart)) return;
        bool isFrozen = room.roomPropsContainer.AllBelow<WhiteGround>().Exists(it => it.IsAt(place));
        var puddle = isFrozen ? Props.Puddle : Hazards.Puddles[Rng.Int(0, Hazards.Puddles.Length)];
        puddle.Instantiate(place, parent: room.Object).DestroyAfter(DripTime);
    }
}
