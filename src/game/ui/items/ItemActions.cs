namespace LanternsBelow;

/// <summary>What a view of an inventory can do with its chosen slot.</summary>
public interface IDropSelectItem { void DropSelectItem(); }
public interface IEquipSelectItem { void EquipSelectItem(); }
public interface ITakeOffSelectItem { void TakeOffSelectItem(); }
public interface IUseSelectItem { void UseSelectItem(); }
public interface ISellSelectItem { void SellSelectItem(); }

/// <summary>Says what lies in the chosen slot.</summary>
public interface IItemInfoWindow
{
    /// <param name="inventoryUIWindow">the view that owns it; it is asked for the actions above</param>
    void Init(Action closeWindowCallBak, object inventoryUIWindow);
    void ShowInfo(ItemSlot itemSlot);
}

/// <summary>Something that can be done with the shown thing: by its key, or by a click on the hint.</summary>
public sealed class ItemAction
{
    public readonly DesciptionKey hint;

    /// <param name="isQuiet">it has a sound of its own</param>
    public ItemAction(ActionDescriptionInputType key, int text, Action act, bool isQuiet = false) => hint = new(key, text)
    {
        Clicked = () =>
        {
            act();
            if (!isQuiet) UISoundsManager.Instance?.PlayUISound(UISoundClipType.Check);
        },
    };

    public ActionDescriptionInputType Key => hint.key;
    public void Run() => hint.Clicked!();
}
