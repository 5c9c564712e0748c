using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The room of the boss called Harbour Master: water, and four dry steps (<see cref="ReefTide"/>). He attacks by diving; to come up on a dry step, he first
/// spreads water there, which takes time. When the hero rings the bell, the boss dives to it and salutes.
/// </summary>
public sealed class ReefStairs : Component
{
    // seconds
    const float SurfaceTime = 1.1f; // from the end of a dive until he is up
    const float SpreadTime = 0.7f; // of the water where he comes up
    const float SaluteTime = 2.5f;
    const float WadeTime = 2.2f; // for which the hero may stand in the water before an arm strikes at him
    const float TalkInterval = 17;

    const float WetAttackSpeed = 0.9f, DryAttackSpeed = 0.45f; // of the boss, while the hero stands in the water or on a dry step
    const float WadingDrag = 0.25f; // share of the usual drag, on top of it
    const int WiderView = -1; // steps of the camera's zoom

    public static readonly Template Template = new("Innsmouth/ReefStairs", it =>
    {
        ReefStairs stairs = new();
        BossMeeting.Add(it, _ => stairs.StartRoutine(stairs.Enter()), seconds: 4.5f).OnAttack = _ => stairs.BeginFight();
        it.Add(stairs);
    });

    static readonly Template puddle = new("Effects/MastersPuddle", it =>
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Floor, Order = 75, Colour = new(0.9f, 2.4f, 2.2f) });
        it.Add(new Lamp { Colour = new(0.35f, 1.15f, 0.9f), Radius = 3, Height = 0.4f, HasShadows = false });
    });

    static readonly Vector2[] corners = [new(2.6f, 2.8f), new(23.4f, 2.8f), new(2.6f, 11.8f), new(23.4f, 11.8f)]; // for the arms of the third phase

    ReefTide tide = null!;
    DagonAvatar? boss;
    HarbourBell? bell;
    bool isFighting; // from the end of his entrance until he is dead
    bool isCalled; // by the bell
    bool isPuddleExplained;
    float wadedFor, sinceTalk; // seconds
    int remarks; // how often he has spoken
    Room room => Object.GetAbove<Room>()!;

    protected override void SwitchedOn()
    {
        if (room.enemiesContainer.GetBelow<DagonAvatar>() is { isDead: false }) CameraManager.Instance?.SetSizeSmoothly(WiderView);
    }

    protected override void FirstFrame()
    {
        tide = new(room);
        bell = room.roomPropsContainer.GetBelow<HarbourBell>();
        bell?.OnRing += CallBoss;
        boss = room.enemiesContainer.GetBelow<DagonAvatar>();
        if (boss is not { isDead: false }) return;
        ShowBoss(false);
        boss.dive.lure = () => isCalled ? bell!.Front : null;
        boss.dive.OnSunk += ShowPuddle;
        boss.Get<BossPhases>()!.OnPhase += BeginPhase;
        boss.OnDie += End;
    }

    void ShowBoss(bool isThere)
    {
        boss!.spriteRenderer.Enabled = boss.damageReciever.Enabled = isThere;
        boss.shadow?.Enabled = isThere;
    }

    /// <summary>Shows the boss's entrance: the bell rings three times by itself, then he comes up.</summary>
    IEnumerator<Wait> Enter()
    {
        for (int i = 0; i < 3; i++)
        {
            bell?.Toll();
            yield return Wait.Seconds(0.7f);
        }
        ShowBoss(true);
        boss!.anim.SetBool("Attack2End", true); // the end of his dive: he comes up and strikes
        SoundManager.PlayAt("effects/flood", boss.Position);
        CameraManager.Instance?.Shake(force: 1, time: 0.4f);
        yield return Wait.Seconds(1);
        boss.anim.SetBool("Attack2End", false);
        Say(Texts.KettleOneNightPaid);
    }

    /// <summary>Begins the fight, and first ends the entrance, which the player may have skipped.</summary>
    void BeginFight()
    {
        StopRoutines();
        ShowBoss(true);
        boss!.anim.SetBool("Attack2End", false);
        isFighting = true;
    }

    void BeginPhase(int phase)
    {
        tide.BeginPhase(phase);
        if (phase < 2) return;
        foreach (var corner in corners) room.AddEnemy(Hazards.TentacleTrap, room.Position + corner);
    }

    protected override void Frame()
    {
        if (!isFighting || PlayerManager.instancePlayer is not { } hero) return;
        boss!.meleeParams.atkSpeed = tide.IsDry(hero.Position) ? DryAttackSpeed : WetAttackSpeed;
        TalkSometimes();
        tide.Frame();
    }

    /// <summary>Lets the boss say one of two lines, less and less often.</summary>
    void TalkSometimes()
    {
        sinceTalk += Time.Delta;
        if (sinceTalk <= TalkInterval * (1 + remarks / 2)) return;
        sinceTalk = 0;
        Say(Texts.MooringIsChargedBy + remarks % 2);
        remarks++;
    }

    void Say(int text) => GameUIMessages.DisplayUnitText(text, new(0.5f, 0.95f, 0.85f), boss!.Object);

    /// <summary>Slows the hero while he wades, and sends an arm at him if he stays in the water.</summary>
    protected override void PhysicsStep()
    {
        var hero = isFighting ? PlayerManager.instancePlayer : null;
        bool isWading = hero is { isDead: false } && !tide.IsDry(hero.Position) && Tide.CanMove(hero);
        if (!isWading)
        {
            wadedFor = 0;
            return;
        }
        hero!.body.AddForce(-WadingDrag * hero.body.Velocity * hero.body.Drag * hero.body.Mass);
        wadedFor += Time.Delta;
        if (wadedFor < WadeTime) return;
        wadedFor = 0;
        TideArm.Reach(room, hero.Position);
    }

    void CallBoss()
    {
        if (!isFighting || isCalled) return;
        isCalled = true;
        boss!.ChangeState(boss.dive);
    }

    /// <summary>Shows where the boss comes up: by bubbles in the water, or by the puddle that he needs on dry stone.</summary>
    void ShowPuddle(Vector2 place)
    {
        var water = puddle.Instantiate(place, parent: room.Object);
        bool isDry = tide.IsDry(place);
        water.Get<SpriteRenderer>()!.Sprite = Sheet.Load("world/innsmouth").Sprites[isDry ? "wet_boards" : "bubbles"];
        SoundManager.PlayAt(isDry ? "effects/gurgle" : "effects/splash", place);
        StartRoutine(Wait.During(SpreadTime, t => water.LocalScale = new(0.25f + 0.75f * t)));
        water.DestroyAfter(isDry ? 2.4f : 1.2f);
        if (isDry && !isPuddleExplained)
        {
            isPuddleExplained = true;
            Say(Texts.StandWhereItIsWetPlease);
            Later(2.5f, Line(Texts.HeHasToBringHisOwnWater)).Run(this);
        }
        if (isCalled) After(SurfaceTime, Salute);
    }

    void Salute()
    {
        isCalled = false;
        if (!isFighting) return;
        Say(Texts.Harbour);
        boss!.Daze(SaluteTime);
    }

    /// <summary>Dries all steps, and lets the dead boss sink and leave his cap on the water.</summary>
    void End()
    {
        isFighting = false;
        Say(Texts.PaidInFull);
        tide.End();
        foreach (var arm in room.enemiesContainer.AllBelow<TentacleTrap>()) arm.Object.Active = false;
        var cap = new SceneObject("Cap");
        cap.SetParent(room.Object);
        cap.Position = boss!.Position;
        cap.BeThing("innsmouth/masters_cap");
        cap.Add<Afloat>();
        Remains.Replace(boss, by: cap);
        CameraManager.Instance?.SetSizeSmoothly(level: 0);
    }

    protected override void SwitchedOff() => CameraManager.Instance?.SetBaseSize();
}
