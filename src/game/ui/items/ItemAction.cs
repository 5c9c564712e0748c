namespace LanternsBelow;

/// <summary>Something that the player can do with the selected item, by pressing a key or by clicking its hint.</summary>
public sealed class ItemAction
{
    public readonly DesciptionKey hint;

    /// <param name="isQuiet">whether the action has a sound of its own, so that none is added here</param>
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
