using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Six people wait for a bus; the hero can rest behind them. For each fight that he wins one of them is gone. At last only a hat is left.</summary>
public sealed class BusQueue : CutScene
{
    const int People = 6;
    const float FirstPlace = -2.9f, PersonWidth = 1.12f; // tiles
    const float BellTime = 5, RestTime = 3; // seconds for which they stand beside the bell, and the hero behind them

    static readonly Vector2 endOfQueue = new(FirstPlace + People * PersonWidth, 0);

    public static readonly Template Template = new("Innsmouth/BusQueue", it =>
    {
        var pictures = Sheet.Load("world/innsmouth").Sprites;
        BusQueue queue = new();
        for (int i = 0; i < People; i++)
        {
            var person = it.AddChild($"Waiting{i}", new(FirstPlace + i * PersonWidth, i * 7 % 4 * 0.04f)); // not in a straight line
            person.Layer = Layers.Item;
            queue.people[i] = Bystander.AddTo(person, $"queuer{i}", pictures[$"queue_{i}"]);
            person.Add(new CircleCollider { Radius = 0.28f });
        }
        queue.hat = it.AddChild("Hat", new(FirstPlace, 0));
        queue.hat.Add(new SpriteRenderer { Sprite = pictures["queue_hat"], SortingLayer = Sorting.Floor, Order = 30 });
        it.Add(new SpriteOutline { source = queue.people[^1].Object.Get<SpriteRenderer>() });
        it.Add(new NearestOutlined { all = [.. queue.people.Select(person => person.Object.Get<SpriteRenderer>()!)] });
        it.Add(new RoomItem { isQuestObject = true });
        it.Asks(Talk(Texts.SixPeopleWaiting, "", Texts.TheyStandInOrderOfArrival, Answer(Texts.StandBehindThem, Do(queue.StandBehind)).Ends(),
            Answer(Texts.IllWalk)));
        queue.remarkOnHat = All(it.MarkDone(restore: () => queue.isHatSeen = true, "LastHat"), Line(Texts.ThereWereMoreOfThem));
        it.Add(queue);
    });

    readonly Bystander[] people = new Bystander[People]; // the first in line first
    readonly Vector2[] places = new Vector2[People]; // of theirs in the queue
    SceneObject hat = null!;
    GamePlayEvent remarkOnHat = null!;
    HarbourBell? bell;
    bool isHatSeen;

    protected override void FirstFrame()
    {
        for (int i = 0; i < People; i++) places[i] = people[i].Position;
        bell = Object.GetAbove<Room>()?.roomPropsContainer.GetBelow<HarbourBell>();
        bell?.OnRing += WalkToBell;
        HidePeople();
    }

    protected override void SwitchedOn() => HidePeople();

    /// <summary>Hides one person for each fight that was won, the first in line first.</summary>
    void HidePeople()
    {
        int fightsWon = ZoneManager.instance?.roomCatalog.Count(it => it is { isSafe: true, conf.IsEnemies: true }) ?? 0;
        for (int i = 0; i < People; i++) people[i].Object.Active = i >= fightsWon;
        hat.Active = fightsWon > 0;
        if (fightsWon >= People) EndQueue();
    }

    /// <summary>Called when all are gone. The hero cannot stand behind them any more, and says something of the hat, once.</summary>
    void EndQueue()
    {
        Get<QuestCloseObject>()!.SetOpentStatus();
        bool isHeroHere = ZoneManager.instance?.actualRoom is { } room && room == Object.GetAbove<Room>();
        if (isHatSeen || !isHeroHere) return;
        isHatSeen = true;
        Later(1.5f, remarkOnHat).Run(this);
    }

    /// <summary>Lets those who are left stand in line beside the bell for a while, as cultists do.</summary>
    void WalkToBell()
    {
        int walking = 0;
        foreach (var it in people)
        {
            if (!it.Object.Active) continue;
            walking++;
            it.WalkTo(bell!.Front + walking * bell.Along, () => After(BellTime, WalkBack));
        }
        if (walking > 0) Later(2.5f, bell!.remark).Run(this);
    }

    void WalkBack()
    {
        for (int i = 0; i < People; i++)
            if (!people[i].isWalking && people[i].Position != places[i]) people[i].WalkTo(places[i]);
    }

    void StandBehind() => Show(Stand(), All(ChangeStats("Mind+10", "MovementSpeed-0.6~6"), Line(Texts.StoodAmongThemWithoutBeingAsked)).Run);

    IEnumerable<Wait> Stand()
    {
        var hero = PlayerManager.instancePlayer!;
        UIFade.SimpleFadeInOut(() =>
        {
            hero.Position = Position + endOfQueue;
            hero.faceDirection = Direction4.Down;
            hero.SetIdleState();
        });
        yield return Wait.Seconds(RestTime);
    }

    protected override void SwitchedOff()
    {
        base.SwitchedOff();
        if (places[0] == default) return; // the room was left before its first frame
        for (int i = 0; i < People; i++)
        {
            people[i].Position = places[i];
            people[i].Stand();
        }
    }
}
