namespace LanternsBelow.GamePlayEvents;

/// <summary>What the hero must carry, or what is taken from him.</summary>
public sealed class DialogInventoryData
{
    public ItemData? item;
    public int count; // of the item
    public int money, investigate; // dollars, and findings, the second currency

    /// <summary>Tells whether the inventory holds all this. A stack of items counts as one.</summary>
    public bool IsMet(Inventory pockets)
    {
        if (pockets.money < money || pockets.investigate < investigate) return false;
        return item == null || pockets.allItems.Count(it => it.isOccupied && it.item!.data.Id == item.Id) >= count;
    }
}

/// <summary>What is said in a dialog, and how it can be answered. The pages of a text are parted by ®.</summary>
public sealed class DialogProperty
{
    public int labelId; // the number of the text that names the speaker
    public Sprite? right; // the speaker's photograph, on the right
    public Sprite? back; // the picture behind the dialog
    public string voice = ""; // the speaker's voice, heard at the beginning; empty where the hero reads something
    public bool isOnBlack; // whether the dialog hides the world behind it
    public string? painting; // a painting of `interface/found` that comes out of that black
    public int messageId; // the number of the text that is said
    public List<DialogHeroOption> heroOptions = []; // other texts for single heroes
    public AnswerItem[] answers = [];

    public int GetMessageId(HeroType hero) => heroOptions.Find(it => it.heroType == hero) is { messageId: not 0 } own ? own.messageId : messageId;
}

/// <summary>Something that is said to one hero only, in place of what the others hear.</summary>
public readonly record struct DialogHeroOption(HeroType heroType, int messageId);
