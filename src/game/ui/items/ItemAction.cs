namespace LanternsBelow;

/// <summary>A view in a shop that can sell the selected item.</summary>
public interface ISellSelectItem { void SellSelectItem(); }

/// <summary>Something that the player can do with the shown item, by its key or by a click on the hint.</summary>
public sealed class ItemAction
{
    public readonly DesciptionKey hint;

    /// <param name="isQuiet">plays no sound, since the action has one of its own</param>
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
