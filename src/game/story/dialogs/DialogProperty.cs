namespace LanternsBelow.GamePlayEvents;

/// <summary>What the hero must carry, or what is taken from him.</summary>
public sealed class DialogInventoryData
{
    public ItemData? item;
    public int count; // of the item
    public int money, investigate; // dollars, and findings, the second currency

    /// <summary>Tells whether the inventory holds all this. A stack of items counts as one.</summary>
    public bool IsMet(Inventory pockets) =>
        pockets.money >= money && pockets.investigate >= investigate
            && (item == null || pockets.allItems.Count(it => it.isOccupied && it.item!.data.Id == item.Id) >= count);
}

/// <summary>What is said in a dialog, and how it can be answered. The pages of a text are parted by ®.</summary>
public sealed class DialogProperty
{
    /// <summary>The number of the text that names the speaker.</summary>
    public int labelId;

    /// <summary>The picture behind the dialog, and the speaker's photograph.</summary>
    public Sprite? back, right;

    /// <summary>The speaker's voice, heard at the beginning; empty where the hero reads something.</summary>
    public string voice = "";

    /// <summary>Whether the dialog hides the world behind it.</summary>
    public bool isOnBlack;

    /// <summary>A painting of `interface/found` that comes out of that black.</summary>
    public string? painting;
    public int messageId;
    public List<DialogHeroOption> heroOptions = [];
    public AnswerItem[] answers = [];

    public int GetMessageId(HeroType hero) => heroOptions.Find(it => it.heroType == hero) is { messageId: not 0 } own ? own.messageId : messageId;
}

/// <summary>Something that is said to one hero only, in place of what the others hear.</summary>
public readonly record struct DialogHeroOption(HeroType heroType, int messageId);
