using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Use it or shoot it: whoever wears a hat comes, and stands beside it in line. After three strokes the rope tears. Others may want to know that it
/// was rung: those who wait for the bus, and the Harbour Master.
/// </summary>
public sealed class HarbourBell : Unit, IInteractiveItem
{
    const int Strokes = 3;
    const float HeardFor = 3, Swing = 2, Step = 0.75f;

    public static readonly Template Template = new("Innsmouth/HarbourBell", it =>
    {
        InnsmouthProps.HarbourBell.Extend(it);
        it.Add<SpriteOutline>();
        it.AddHitBox(new(0, 1.2f), new(0.8f, 0.9f), Layers.Item);
        HarbourBell bell = new() { type = UnitType.Item };
        bell.remember = it.FirstTime("BellRung", Line(Texts.IRangAndTheyAllFell));
        it.Add(bell);
    });

    public event Action OnRing = () => { };

    GamePlayEvent remember = null!;
    int rung;
    double next;

    public bool isActivate => rung >= Strokes;

    /// <summary>Where the first of them stands, and how far from him the next.</summary>
    public Vector2 Front => Position + new Vector2(0, -0.6f);
    public Vector2 Along => new(Object.GetAbove<Room>() is { } room && room.center.X < Position.X ? -Step : Step, 0);

    public void Use(UnitPlayer player) => Ring();
    public override void SetDamage(Damage damage, Vector2 hitPoint) => Ring();

    public void Ring()
    {
        if (isActivate || Time.Now < next || Object.GetAbove<Room>() is not { } room) return;
        (rung, next) = (rung + 1, Time.Now + Swing);
        Toll();
        room.Heed(WearsAHat, HeardFor, Front, Along);
        OnRing();
        if (room.enemyList.Exists(it => !it.isDead && WearsAHat(it))) Tell();
        if (isActivate) SoundManager.PlayAt("effects/rope_cut", Position);
    }

    /// <summary>Heard, and nothing else.</summary>
    public void Toll() => SoundManager.PlayAt("effects/harbour_bell", Position);

    /// <summary>The hero has seen what it does.</summary>
    public void Tell() => remember.Run(this);

    public static bool WearsAHat(UnitEnemy enemy) => enemy is { monsterRace: EnemyRace.Cultist, agent: not null, enemyBaseStats.movementSpeed: > 0 };
}

/// <summary>
/// Six people who wait for a bus, in order of arrival. There is a gap behind the last one. Whenever the hero comes back from another fight somebody has
/// gone, until nothing is left but a hat.
/// </summary>
public sealed class BusQueue : CutScene
{
    const int People = 6;
    const float Apart = 1.12f, First = -2.9f, AtTheBell = 5, InLine = 3;

    static readonly Vector2 gap = new(First + People * Apart, 0);

    public static readonly Template Template = new("Innsmouth/BusQueue", it =>
    {
        var pictures = Sheet.Load("world/innsmouth").Sprites;
        BusQueue queue = new();
        for (int i = 0; i < People; i++)
        {
            var one = it.AddChild($"Waiting{i}", new(First + i * Apart, i * 7 % 4 * 0.04f));
            one.Layer = Layers.Item;
            queue.people[i] = Bystander.AddTo(one, $"queuer{i}", pictures[$"queue_{i}"]);
            one.Add(new CircleCollider { Radius = 0.28f });
        }
        queue.hat = it.AddChild("Hat", new(First, 0));
        queue.hat.Add(new SpriteRenderer { Sprite = pictures["queue_hat"], SortingLayer = Sorting.Floor, Order = 30 });
        it.Add(new SpriteOutline { source = queue.people[^1].Object.Get<SpriteRenderer>() });
        it.Add(new NearestOutlined { all = [.. queue.people.Select(one => one.Object.Get<SpriteRenderer>()!)] });
        it.Add(new RoomItem { isQuestObject = true });
        it.Asks(Talk(Texts.SixPeopleWaiting, "", Texts.TheyStandInOrderOfArrival, Answer(Texts.StandBehindThem, Do(queue.StandBehind)).Ends(), Answer(Texts.IllWalk)));
        queue.hatSeen = All(it.Once(() => queue.isHatSeen = true, "LastHat"), Line(Texts.ThereWereMoreOfThem));
        it.Add(queue);
    });

    readonly Bystander[] people = new Bystander[People];
    readonly Vector2[] places = new Vector2[People];
    SceneObject hat = null!;
    GamePlayEvent hatSeen = null!;
    HarbourBell? bell;
    bool isHatSeen;

    protected override void FirstFrame()
    {
        for (int i = 0; i < People; i++) places[i] = people[i].Position;
        bell = Object.GetAbove<Room>()?.roomPropsContainer.GetBelow<HarbourBell>();
        bell?.OnRing += FallIn;
        Dwindle();
    }

    protected override void SwitchedOn() => Dwindle();

    /// <summary>One for each fight that the hero comes back from; the last in line stays longest.</summary>
    void Dwindle()
    {
        int won = ZoneManager.instance?.roomCatalog.Count(it => it is { isSafe: true, conf.IsEnemies: true }) ?? 0;
        for (int i = 0; i < People; i++) people[i].Object.Active = i >= won;
        hat.Active = won > 0;
        if (won < People) return;
        Get<QuestCloseObject>()!.SetOpentStatus();
        if (isHatSeen || ZoneManager.instance is not { actualRoom: { } room } || room.Object != Object.GetAbove<Room>()?.Object) return;
        isHatSeen = true;
        Later(1.5f, hatSeen).Run(this);
    }

    /// <summary>They know a bell when they hear one.</summary>
    void FallIn()
    {
        int row = 0;
        foreach (var it in people)
            if (it.Object.Active) it.WalkTo(bell!.Front + ++row * bell.Along, () => After(AtTheBell, Return));
        if (row > 0) Later(2.5f, Do(bell!.Tell)).Run(this);
    }

    void Return()
    {
        for (int i = 0; i < People; i++)
            if (people[i] is { isWalking: false } it && it.Position != places[i]) it.WalkTo(places[i]);
    }

    void StandBehind() => Show(Stand(), All(Feel("Mind+10", "MovementSpeed-0.6~6"), Line(Texts.VeryRestful)).Run);

    IEnumerable<Wait> Stand()
    {
        var hero = PlayerManager.instancePlayer!;
        UIFade.SimpleFadeInOut(() =>
        {
            (hero.Position, hero.faceDirection) = (Position + gap, Direction4.Down);
            hero.SetIdleState();
        });
        yield return Wait.Seconds(InLine);
    }

    protected override void SwitchedOff()
    {
        base.SwitchedOff();
        for (int i = 0; i < People; i++)
            if (places[i] != default)
            {
                people[i].Position = places[i];
                people[i].Stand();
            }
    }
}
