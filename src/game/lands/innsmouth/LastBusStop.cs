using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A bell that, used or struck, makes everybody with a hat come and stand beside it in line. After three strokes its rope tears.</summary>
public sealed class HarbourBell : Unit, IInteractiveItem
{
    const int Strokes = 3;
    const float HeedTime = 3, SwingTime = 2, StepWidth = 0.75f;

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
    public Vector2 Along => new(Object.GetAbove<Room>() is { } room && room.center.X < Position.X ? -StepWidth : StepWidth, 0);

    public void Use(UnitPlayer player) => Ring();
    public override void SetDamage(Damage damage, Vector2 hitPoint) => Ring();

    public void Ring()
    {
        if (isActivate || Time.Now < next || Object.GetAbove<Room>() is not { } room) return;
        (rung, next) = (rung + 1, Time.Now + SwingTime);
        Toll();
        room.Heed(WearsAHat, HeedTime, Front, Along);
        OnRing();
        if (room.enemyList.Exists(it => !it.isDead && WearsAHat(it))) Tell();
        if (isActivate) SoundManager.PlayAt("effects/rope_cut", Position);
    }

    /// <summary>Sounds the bell, and does nothing else.</summary>
    public void Toll() => SoundManager.PlayAt("effects/harbour_bell", Position);

    /// <summary>Remembers that the hero has seen what it does, and lets him say so once.</summary>
    public void Tell() => remember.Run(this);

    public static bool WearsAHat(UnitEnemy enemy) => enemy is { monsterRace: EnemyRace.Cultist, agent: not null, enemyBaseStats.movementSpeed: > 0 };
}

/// <summary>
/// Six people who wait for a bus. The hero can stand behind them and rest. After each fight that he has won in the zone one of them is gone, until only a hat is left.
/// </summary>
public sealed class BusQueue : CutScene
{
    const int People = 6;
    const float PersonWidth = 1.12f, FirstPlace = -2.9f, BellTime = 5, RestTime = 3;

    static readonly Vector2 gap = new(FirstPlace + People * PersonWidth, 0);

    public static readonly Template Template = new("Innsmouth/BusQueue", it =>
    {
        var pictures = Sheet.Load("world/innsmouth").Sprites;
        BusQueue queue = new();
        for (int i = 0; i < People; i++)
        {
            var one = it.AddChild($"Waiting{i}", new(FirstPlace + i * PersonWidth, i * 7 % 4 * 0.04f));
            one.Layer = Layers.Item;
            queue.people[i] = Bystander.AddTo(one, $"queuer{i}", pictures[$"queue_{i}"]);
            one.Add(new CircleCollider { Radius = 0.28f });
        }
        queue.hat = it.AddChild("Hat", new(FirstPlace, 0));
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

    /// <summary>Leaves away one for each fight that was won, the last in line longest.</summary>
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

    /// <summary>Makes them stand in line beside the bell for a while when it rings.</summary>
    void FallIn()
    {
        int row = 0;
        foreach (var it in people)
            if (it.Object.Active) it.WalkTo(bell!.Front + ++row * bell.Along, () => After(BellTime, Return));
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
        yield return Wait.Seconds(RestTime);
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
