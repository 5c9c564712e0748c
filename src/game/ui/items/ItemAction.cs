namespace LanternsBelow;

/// <summary>A view in a shop, in which the chosen thing changes hands for money.</summary>
public interface ISellSelectItem { void SellSelectItem(); }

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
