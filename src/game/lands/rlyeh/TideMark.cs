using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Things where the hero arrives in R'lyeh: a steward with beef tea, and a deck chair with his name and a book that is due.</summary>
public static class TideMark
{
    public const string Book = "A Library Book";

    public static readonly Template
        Steward = new("Rlyeh/Steward", it =>
        {
            RlyehProps.Steward.Extend(it);
            it.Get<SpriteOrder>()!.isStatic = false;
            it.Add(new Glides { isDrawnLeft = true, near = 0.9f });
            BeefTea steward = new();
            steward.serve = All(it.MarkDone(restore: () => steward.isServed = true, "BeefTea"), Sound("effects/spoon"), ChangeStats("Health+2"),
                Line(Texts.HotSaltAndDeeperThanTheCup));
            it.Add(steward);
            Struck.Add(it, _ => steward.Bow());
        }),
        MyDeckChair = new("Rlyeh/MyDeckChair", it =>
        {
            it.BeUsable(Props.Solid("rlyeh", "deck_chair", 0.9f, 0.7f, front: 0.5f));
            it.AddChild("Book", new(0.05f, 0.1f))
                .Add(new SpriteRenderer { Sprite = Sheet.Load("world/rlyeh").Sprites["litter_menu"], SortingLayer = Sorting.Player, Order = 1 });
            NamedChair chair = new();
            chair.read = All(it.MarkDone(restore: () => chair.isRead = true, "NamedChair"),
                Line((HeroType.Professor, Texts.MyNameOnADeckChair), (HeroType.Ghoul, Texts.WeHaveElevenOfTheseNames)));
            it.Add(chair);
        });
}

/// <summary>
/// A steward who brings the hero tea, once. With each breath of the <see cref="Pulse"/> he comes nearer, but only if the hero has moved, and not in a fight.
/// Later the steward sleeps in a chair.
/// </summary>
public sealed class BeefTea : Component
{
    const float ServeDistance = 2.3f; // tiles
    const float BowTime = 0.5f; // seconds

    static readonly Colour Voice = new(0.95f, 0.86f, 0.7f);

    public GamePlayEvent serve = null!;
    public bool isServed;

    Glides feet = null!;
    Pulse? pulse;
    Vector2 home;
    double bowsUntil;
    bool sawHero; // on the breath before
    bool isAsleep;

    protected override void FirstFrame()
    {
        feet = Get<Glides>()!;
        pulse = Pulse.Of(this);
        home = Position;
        feet.OnArrived = Arrive;
        pulse?.OnBeat += Look;
        if (isServed) Doze();
    }

    protected override void SwitchedOff()
    {
        if (home == default) return; // the room was left before its first frame
        Position = home;
        if (isServed) Doze();
    }

    void Doze()
    {
        isAsleep = true;
        Get<SpriteRenderer>()!.Sprite = StoryThings.Picture("rlyeh/steward_asleep");
    }

    protected override void Frame() => Object.LocalScale = new(1, Time.Now < bowsUntil ? 0.8f : 1);

    public void Bow()
    {
        if (isAsleep) return;
        feet.Halt();
        bowsUntil = Time.Now + BowTime;
    }

    void Look()
    {
        if (isAsleep || PlayerManager.instancePlayer is not { isDead: false } hero || ZoneManager.instance?.actualRoom is { isLiveMonsters: true }) return;
        bool seesHero = !pulse!.isHeroStill;
        if (seesHero)
        {
            if (!isServed || sawHero) Say(Texts.BeefTeaSir); // once he has served it, he offers more only to a hero who moves on two breaths in a row
            feet.GoTo(hero.Position);
        }
        else
        {
            feet.Halt();
            Say(sawHero ? Texts.ICouldHaveSwornAgain : Texts.NobodyHere);
            pulse.Remark();
        }
        sawHero = seesHero;
    }

    void Arrive()
    {
        if (isServed || PlayerManager.instancePlayer is not { isDead: false } hero || Vector2.Distance(hero.Position, Position) > ServeDistance) return;
        isServed = true;
        serve.Run(this);
    }

    void Say(int text) => GameUIMessages.DisplayUnitText(text, Voice, Object);
}

/// <summary>A chair with the book that is missing in <see cref="IdolLibrary"/>. If the hero loses the book, it lies here again.</summary>
public sealed class NamedChair : Component, IInteractiveItem
{
    public GamePlayEvent read = null!;
    public bool isRead;

    bool isBookHere;
    double nextLookAt;

    /// <summary>Tells whether the book is missing: the hero does not carry it, it lies nowhere, and the library lacks it.</summary>
    static bool IsBookFree() => !Has(TideMark.Book) && !ZoneManager.instance!.roomCatalog.Exists(room =>
        room.pickableItemsContainer.AllBelow<InventoryItem>(inactiveToo: true).Exists(it => it.item?.data?.Id == TideMark.Book)
            || room.Object.AllBelow<QuestStatusHelper>(inactiveToo: true).Exists(it => it is { isActivate: true, questKey: "BookWall" }));

    public bool isActivate => isRead && !isBookHere; // true: cannot be used

    static bool Has(string item) =>
        PlayerManager.instancePlayer is { } hero && hero.inventory.allItems.Exists(it => it.isOccupied && it.item!.data?.Id == item);

    public void Use(UnitPlayer player)
    {
        if (!isRead) read.Run(this);
        isRead = true;
        if (IsBookFree()) Drop(items: TideMark.Book).Run(this);
        Look();
    }

    protected override void Frame()
    {
        if (Time.Now >= nextLookAt) Look();
    }

    void Look()
    {
        nextLookAt = Time.Now + 1;
        Object.Find("Book")!.Active = isBookHere = IsBookFree();
    }
}
