using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A deck chair with the hero's name, and on it the book that is missing in <see cref="IdolLibrary"/>. If the hero loses the book, it lies here again.
/// </summary>
public sealed class NamedChair : Component, IInteractiveItem
{
    public const string Book = "A Library Book";

    public static readonly Template Template = new("Rlyeh/MyDeckChair", it =>
    {
        it.BeUsable(Props.Solid("rlyeh", "deck_chair", 0.9f, 0.7f, front: 0.5f));
        NamedChair chair = new() { book = it.AddChild("Book", new(0.05f, 0.1f)) };
        chair.book.Add(new SpriteRenderer { Sprite = Sheet.Load("world/rlyeh").Sprites["litter_menu"], SortingLayer = Sorting.Player, Order = 1 });
        chair.book.Active = false;
        chair.readName = All(it.MarkDone(restore: () => chair.isNameRead = true, "NamedChair"),
            Line((HeroType.Professor, Texts.MyNameOnADeckChair), (HeroType.Ghoul, Texts.WeHaveElevenOfTheseNames)));
        it.Add(chair);
    });

    SceneObject book = null!; // its picture on the chair
    GamePlayEvent readName = null!;
    bool isNameRead;
    double nextLookAt;

    public bool isActivate => isNameRead && !book.Active; // true: cannot be used

    public void Use(UnitPlayer player)
    {
        if (!isNameRead) readName.Run(this);
        isNameRead = true;
        if (IsBookFree()) Drop(items: Book).Run(this);
        LayBook();
    }

    protected override void Frame()
    {
        if (Time.Now >= nextLookAt) LayBook();
    }

    /// <summary>Shows the book if it is nowhere else, and looks again a second later.</summary>
    void LayBook()
    {
        nextLookAt = Time.Now + 1;
        book.Active = IsBookFree();
    }

    /// <summary>Tells whether the book is nowhere else: the hero does not carry it, it lies in no room, and the library lacks it.</summary>
    static bool IsBookFree()
    {
        bool isCarried = PlayerManager.instancePlayer is { } hero && hero.inventory.allItems.Exists(it => it.isOccupied && it.item!.data?.Id == Book);
        return !isCarried && !ZoneManager.instance!.roomCatalog.Exists(room => LiesIn(room) || IsPutBackIn(room));
    }

    static bool LiesIn(Room room) => room.pickableItemsContainer.AllBelow<InventoryItem>(inactiveToo: true).Exists(it => it.item?.data?.Id == Book);

    static bool IsPutBackIn(Room room) =>
        room.Object.AllBelow<QuestStatusHelper>(inactiveToo: true).Exists(it => it is { isActivate: true, questKey: IdolLibrary.BookWallKey });
}
