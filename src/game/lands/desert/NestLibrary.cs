using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The library where the Previous Tenant is fought, a serpent and a boss. Each shelf hangs on one peg, and falls on her when the hero pulls or shoots that
/// off, or when she runs into the shelf. With each phase one end of the ceiling gives way, and the sand there slows all units.
/// </summary>
public sealed class NestLibrary : Component
{
    const float ShelfDamage = 40;
    const float EntranceTime = 2.6f, DazeTime = 2; // seconds
    const float SandPace = 0.5f; // the factor on the speed of units that walk in sand

    public static readonly Template
        Template = new("Desert/Library", it =>
        {
            it.Add<NestLibrary>();
            BossMeeting.Add(it, Rise, EntranceTime);
        }),

        FallenShelf = Props.Solid("desert", "fallen_shelf", 1.9f, 1.3f, front: 0.7f).Low(),
        PeggedShelf = new("Desert/PeggedShelf", it =>
        {
            DesertProps.PeggedShelf.Loose(at: new(1.1f, 0.4f), size: new(0.5f, 0.8f), () => new()
            {
                rope = 6, warning = 0.5f, isUsable = true, area = new(new(-1.2f, -2.3f), new(1.2f, -0.2f)), becomes = () => FallenShelf,
                effects = [EffectWords.Read($"Physical {ShelfDamage}"), EffectWords.Read("Stun 100~2")], // stops a unit for 2 seconds
                toHero = [EffectWords.Read("Physical 4"), EffectWords.Read("Stun 100~1")],
                cutSounds = AudioClip.LoadTakes("effects/creak"), sounds = AudioClip.LoadTakes("effects/shelf_fall"),
            }).Extend(it);
            it.Add<SpriteOutline>();
        }),

        /// <summary>A nest of papers. After the fight the hero can take them, or leave the eggs wrapped in them.</summary>
        Nest = new("Desert/PaperNest", it =>
        {
            it.BeUsable(DesertProps.PaperNest);
            it.Add<OnlyInPeace>();
            it.Asks(Talk(Texts.NestOfPapers, "", Texts.EggsAreWrappedInLearned, Answer(Texts.LeaveThemWrapped, ChangeStats("Mind+5")).Ends(),
                Answer(Texts.TakeThePapers, Drop(findings: 60)).Ends()));
        });

    Room room => field ??= Object.GetAbove<Room>()!;
    SerpentBig? tenant;

    protected override void FirstFrame()
    {
        tenant = room.enemiesContainer.GetBelow<SerpentBig>();
        if (tenant == null) return;
        tenant.Get<BossPhases>()!.OnPhase += phase => StartRoutine(OpenCeiling(isLeft: phase == 1));
        tenant.charge.OnStopped += BringDown;
    }

    /// <summary>Plays the boss's entrance: she closes her book, and threatens the hero if the fight has not begun by then.</summary>
    static void Rise(UnitEnemy boss)
    {
        SoundManager.PlayAt("effects/page_turn", boss.Position);
        Later(1, Sound("effects/rattle"), Do(Threaten)).Run(boss);

        void Threaten()
        {
            bool isWaiting = boss.Exists() && boss.currentState == boss.endGame;
            if (isWaiting) boss.anim.SetTrigger("Rage");
        }
    }

    /// <summary>Brings a shelf down on the boss when she has run into it.</summary>
    void BringDown(SceneObject obstacle)
    {
        if (obstacle.GetAbove<Falls>() is not { } shelf) return;
        shelf.Fall();
        tenant!.Daze(DazeTime);
    }

    /// <summary>Lets sunlight and sand in at one end of the room.</summary>
    IEnumerator<Wait> OpenCeiling(bool isLeft)
    {
        var middle = Position + new Vector2(isLeft ? -8.6f : 8.6f, -0.6f);
        DesertProps.SunShaft.Instantiate(middle, parent: Object);
        SoundManager.PlayAt("effects/break_stone", middle);
        for (int i = 0; i < 10; i++)
        {
            Blast.Show(Blast.Dust, middle + new Vector2(Rng.Real(-2.5f, 2.5f), Rng.Real(-3.5f, 3.5f)));
            yield return Wait.Seconds(0.2f);
        }
        Template[] heaps = [DesertProps.SandHeap, DesertProps.Drift];
        for (int i = 0; i < 16; i++)
        {
            var place = middle + new Vector2(Rng.Real(-2.6f, 2.6f), Rng.Real(-4, 4));
            if (room.IsPointWithinRoom(place)) heaps[i % heaps.Length].Instantiate(place, parent: Object);
        }
        var sand = Object.AddChild("Sand", Object.ToLocal(middle));
        sand.Add(new BoxCollider { Size = new(6, 9), IsTrigger = true });
        sand.Add(new Drift { pace = SandPace });
        if (tenant is { isDead: false }) CameraManager.Instance?.Shake(1, 0.4f);
    }
}
