using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The arena of the Harbour Master, a boss: water, and four dry steps. He attacks by diving; to come up on a step, he first spreads water there, which takes
/// time. In his second phase two steps at a time are flooded, in the third only one stays dry. When the hero rings the bell, the boss dives to it and salutes.
/// </summary>
public sealed class ReefStairs : Component
{
    // seconds
    const float BlinkTime = 2, TwoUnderTime = 14, OneDryTime = 12, WadeTime = 2.2f, SaluteTime = 2.5f, SurfaceTime = 1.1f, TalkInterval = 17;

    // how fast the boss attacks a hero who stands in the water, or on a dry step
    const float WetAttackSpeed = 0.9f, DryAttackSpeed = 0.45f;
    const float WadingDrag = 0.25f; // share of the usual drag, on top of it
    const int WiderView = -1; // steps of the camera's zoom

    public static readonly Template Template = new("Innsmouth/ReefStairs", it =>
    {
        ReefStairs stairs = new();
        MasterEntrance.Add(it, _ => stairs.StartRoutine(stairs.Enter()), seconds: 4.5f).OnAttack = _ => stairs.Fight();
        it.Add(stairs);
    });

    static readonly Template puddle = new("Effects/MastersPuddle", it =>
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Floor, Order = 75 });
        it.Add(new Lamp { Colour = new(0.35f, 1.15f, 0.9f), Radius = 3, Height = 0.4f, HasShadows = false });
        it.Add<RunningWater>();
    });

    static readonly Vector2[] corners = [new(2.6f, 2.8f), new(23.4f, 2.8f), new(2.6f, 11.8f), new(23.4f, 11.8f)];

    readonly List<(DryStep Step, Floodable Stone)> steps = [];
    DagonAvatar? master;
    HarbourBell? bell;
    bool isFighting, isCalled, isDryKnown, isOver;
    float time, sinceTalk, wadedFor;
    int phase; // 0 is the first
    int turn, remark;
    Room room => Object.GetAbove<Room>()!;

    protected override void FirstFrame()
    {
        var water = room.Shallows;
        foreach (var step in room.roomPropsContainer.AllBelow<DryStep>()) steps.Add((step, Floodable.Over(room, StoneAround(step.Position, water))));
        bell = room.roomPropsContainer.GetBelow<HarbourBell>();
        bell?.OnRing += CallMaster;
        master = room.enemiesContainer.GetBelow<DagonAvatar>();
        if (master is not { isDead: false }) return;
        ShowMaster(false);
        master.dive.lure = () => isCalled ? bell!.Front : null;
        master.dive.OnSunk += Surface;
        master.Get<MasterPhases>()!.OnPhase += BeginPhase;
        master.OnDie += End;
    }

    /// <summary>Returns the tiles of the stone on which the step is: all floor without water that can be reached from there.</summary>
    HashSet<(int, int)> StoneAround(Vector2 place, HashSet<(int, int)> water)
    {
        HashSet<(int, int)> stone = [];
        Stack<(int, int)> open = [];
        open.Push(((int)(place.X - room.Position.X), (int)(place.Y - room.Position.Y)));
        while (open.Count > 0)
        {
            var (x, y) = open.Pop();
            if (!room.conf.area.IsFloor(x, y) || water.Contains((x, y)) || !stone.Add((x, y))) continue;
            foreach (var (right, up) in ((int, int)[])[(1, 0), (-1, 0), (0, 1), (0, -1)]) open.Push((x + right, y + up));
        }
        return stone;
    }

    bool IsDry(Vector2 place) => steps.Exists(it => !it.Stone.isUnder && it.Stone.Has(place));

    /// <summary>Shows the boss's entrance: the bell rings three times by itself, then he comes up.</summary>
    IEnumerator<Wait> Enter()
    {
        for (int i = 0; i < 3; i++)
        {
            bell?.Toll();
            yield return Wait.Seconds(0.7f);
        }
        ShowMaster(true);
        master!.anim.SetBool("Attack2End", true); // the end of his dive: he comes up and strikes
        SoundManager.PlayAt("effects/flood", master.Position);
        CameraManager.Instance?.Shake(force: 1, time: 0.4f);
        yield return Wait.Seconds(1);
        master.anim.SetBool("Attack2End", false);
        Say(Texts.KettleOneNightPaid);
    }

    void Fight()
    {
        StopRoutines(); // the player may have skipped the entrance
        ShowMaster(true);
        master!.anim.SetBool("Attack2End", false);
        isFighting = true;
    }

    void ShowMaster(bool isThere)
    {
        master!.spriteRenderer.Enabled = master.damageReciever.Enabled = isThere;
        master.shadow?.Enabled = isThere;
    }

    void Say(int text) => GameUIMessages.DisplayUnitText(text, new(0.5f, 0.95f, 0.85f), master!.Object);

    void CallMaster()
    {
        if (master is not { isDead: false } || !isFighting || isCalled) return;
        isCalled = true;
        master.ChangeState(master.dive);
    }

    /// <summary>Shows where the boss comes up: bubbles in the water, and on dry stone a puddle, which has to run there first.</summary>
    void Surface(Vector2 place)
    {
        var water = puddle.Instantiate(place, parent: room.Object);
        bool isDry = IsDry(place);
        water.Get<SpriteRenderer>()!.Sprite = Sheet.Load("world/innsmouth").Sprites[isDry ? "wet_boards" : "bubbles"];
        SoundManager.PlayAt(isDry ? "effects/gurgle" : "effects/splash", place);
        water.DestroyAfter(isDry ? 2.4f : 1.2f);
        if (isDry && !isDryKnown)
        {
            isDryKnown = true;
            Say(Texts.StandWhereItIsWetPlease);
            Later(2.5f, Line(Texts.HeHasToBringHisOwnWater)).Run(this);
        }
        if (isCalled) After(SurfaceTime, Salute);
    }

    void Salute()
    {
        isCalled = false;
        if (master is not { isDead: false }) return;
        Say(Texts.Harbour);
        master.Daze(SaluteTime);
    }

    void BeginPhase(int phase)
    {
        this.phase = phase;
        time = 0;
        turn = 0;
        if (phase < 2) return;
        foreach (var corner in corners) room.AddEnemy(Hazards.TentacleTrap, room.Position + corner);
    }

    protected override void SwitchedOn()
    {
        if (!isOver && room.enemiesContainer.GetBelow<DagonAvatar>() is { isDead: false }) CameraManager.Instance?.SetSizeSmoothly(WiderView);
    }

    /// <summary>Slows the hero while he wades, and sends an arm at him if he stays in the water.</summary>
    protected override void PhysicsStep()
    {
        if (!isFighting || isOver || PlayerManager.instancePlayer is not { isDead: false } hero || IsDry(hero.Position) || !Tide.CanMove(hero))
        {
            wadedFor = 0;
            return;
        }
        hero.body.AddForce(-WadingDrag * hero.body.Velocity * hero.body.Drag * hero.body.Mass);
        wadedFor += Time.Delta;
        if (wadedFor < WadeTime) return;
        wadedFor = 0;
        TideArm.Reach(room, hero.Position);
    }

    protected override void SwitchedOff() => CameraManager.Instance?.SetBaseSize();

    protected override void Frame()
    {
        if (!isFighting || isOver || PlayerManager.instancePlayer is not { } hero) return;
        master!.meleeParams.atkSpeed = IsDry(hero.Position) ? DryAttackSpeed : WetAttackSpeed;
        TalkSometimes();
        if (phase > 0) FloodSteps();
    }

    void TalkSometimes()
    {
        sinceTalk += Time.Delta;
        if (sinceTalk <= TalkInterval * (1 + remark / 2)) return; // he speaks less and less often
        sinceTalk = 0;
        Say(Texts.MooringIsChargedBy + remark % 2); // the first of two texts
        remark++;
    }

    /// <summary>Floods other steps every few seconds. Before that, lamps blink on those that go under, in the last phase on the one that stays dry.</summary>
    void FloodSteps()
    {
        time += Time.Delta;
        float period = phase == 1 ? TwoUnderTime : OneDryTime;
        if (turn == 0) period = BlinkTime; // a new phase begins with all steps dry, but at once warns of the first flood
        for (int i = 0; i < steps.Count; i++)
        {
            bool isUnder = IsUnder(i, turn), willBeUnder = IsUnder(i, turn + 1);
            bool isNext = phase == 1 ? willBeUnder && !isUnder : !willBeUnder;
            steps[i].Step.isBlinking = isNext && time > period - BlinkTime;
            steps[i].Step.isLit = !isUnder;
        }
        if (time >= period) Turn();
    }

    /// <summary>
    /// Tells whether a step is flooded in a turn. In the second phase these are two neighbours, of which one changes each turn: of the steps 0 to 3 first 3 and
    /// 0, then 2 and 3. Later it is all but one: all but 1, then all but 2.
    /// </summary>
    bool IsUnder(int step, int turn)
    {
        if (turn == 0) return false;
        return phase == 1 ? (step + turn) % steps.Count < 2 : step != turn % steps.Count;
    }

    void Turn()
    {
        time = 0;
        turn++;
        SoundManager.PlayAt("effects/flood", Position, volume: 0.7f);
        for (int i = 0; i < steps.Count; i++) steps[i].Stone.isUnder = IsUnder(i, turn);
    }

    /// <summary>Dries all steps, and lets the dead boss sink and leave his cap on the water.</summary>
    void End()
    {
        isOver = true;
        Say(Texts.PaidInFull);
        foreach (var (step, stone) in steps)
        {
            stone.isUnder = false;
            step.isLit = true;
            step.isBlinking = false;
        }
        foreach (var arm in room.enemiesContainer.AllBelow<TentacleTrap>()) arm.Object.Active = false;
        var cap = new SceneObject("Cap");
        cap.SetParent(room.Object);
        cap.Position = master!.Position;
        cap.BeThing("innsmouth/masters_cap");
        cap.Add<Afloat>();
        master.SinkAway(remains: cap);
        CameraManager.Instance?.SetSizeSmoothly(level: 0);
    }
}

/// <summary>A streak of water that grows where the master is about to come up.</summary>
public sealed class RunningWater : Component
{
    const float RunTime = 0.9f, SmallestScale = 0.25f;

    float time;

    protected override void FirstFrame() => Get<SpriteRenderer>()!.Colour = new(0.9f, 2.4f, 2.2f);

    protected override void Frame()
    {
        time += Time.Delta;
        Object.LocalScale = new(Math.Min(1, SmallestScale + time / RunTime));
    }
}
