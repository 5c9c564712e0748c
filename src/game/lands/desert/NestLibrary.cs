using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The library where the Previous Tenant is fought, a serpent and a master (a boss). Each shelf hangs on one peg, and falls on her when the hero pulls it or
/// she runs into the shelf. With each phase one end of the ceiling gives way, and the sand there slows all units.
/// </summary>
public sealed class NestLibrary : Component
{
    const float ShelfDamage = 40, EntranceTime = 2.6f, SandPace = 0.5f, HoldTime = 2;

    public static readonly Template
        FallenShelf = Props.Solid("desert", "fallen_shelf", 1.9f, 1.3f, front: 0.7f).Low(),
        Template = new("Desert/Library", it =>
        {
            it.Add<NestLibrary>();
            BossMeeting.Add(it, Rise, EntranceTime);
        }),

        /// <summary>A heavy shelf on one peg. It falls when that is pulled or shot off.</summary>
        PeggedShelf = new("Desert/PeggedShelf", it =>
        {
            DesertProps.PeggedShelf.Loose(at: new(1.1f, 0.4f), size: new(0.5f, 0.8f), () => new()
            {
                rope = 6, warning = 0.5f, isUsable = true, area = new(new(-1.2f, -2.3f), new(1.2f, -0.2f)), becomes = () => FallenShelf,
                effects = [EffectWords.Read($"Physical {ShelfDamage}"), EffectWords.Read("Stun 100~2")], // slows by 100 percent for two seconds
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
        tenant.Get<BossPhases>()!.OnPhase += phase => StartRoutine(OpenCeiling(side: phase == 1 ? -1 : 1)); // first on the left
        tenant.charge.OnStopped += BringDown;
    }

    /// <summary>Brings a shelf down on the master when she has run into it.</summary>
    void BringDown(SceneObject thing)
    {
        if (thing.GetAbove<Falls>() is not { } shelf) return;
        shelf.Fall();
        tenant!.Daze(HoldTime);
    }

    /// <summary>Plays the master's entrance: she closes her book, and threatens the hero if the fight has not begun by then.</summary>
    static void Rise(UnitEnemy master)
    {
        SoundManager.PlayAt("effects/page_turn", master.Position);
        Later(1, Sound("effects/rattle"), Do(Threaten)).Run(master);

        void Threaten()
        {
            bool isWaiting = master.Exists() && master.currentState == master.endGame;
            if (isWaiting) master.anim.SetTrigger("Rage");
        }
    }

    IEnumerator<Wait> OpenCeiling(int side)
    {
        var middle = Position + new Vector2(8.6f * side, -0.6f);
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
            Vector2 place = middle + new Vector2(Rng.Real(-2.6f, 2.6f), Rng.Real(-4, 4));
            if (room.IsPointWithinRoom(place)) heaps[i % heaps.Length].Instantiate(place, parent: Object);
        }
        var deep = Object.AddChild("Sand", Object.ToLocal(middle));
        deep.Add(new BoxCollider { Size = new(6, 9), IsTrigger = true });
        deep.Add(new Drift { pace = SandPace });
        if (tenant is { isDead: false }) CameraManager.Instance?.Shake(1, 0.4f);
    }
}
