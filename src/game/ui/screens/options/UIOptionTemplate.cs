namespace LanternsBelow;

/// <summary>A page of the options. Open pages lie on a stack in <see cref="UIOptionsScreen"/>; keys act on the top one.</summary>
public abstract class UIOptionTemplate : Component
{
    public UIOptionsScreen root = null!;

    /// <summary>Shows the page while the player still chooses among the names of the pages. Keys do not act on it yet.</summary>
    public virtual void Preview() => Object.Active = true;

    /// <summary>Called when the page comes to the top of the stack: shows it, and lets the keys act on it.</summary>
    public virtual void Show() { }

    /// <param name="isDisableOject">hides the page too; else only its keys stop working</param>
    public virtual void Hide(bool isDisableOject) { }
    public virtual void CloseCurrentOption() => root.CloseCurrentOption();

    /// <summary>Called when the player wants to leave the page, but <see cref="IsCanHide"/> has returned false.</summary>
    public virtual void CantHideOption() { }

    /// <summary>Tells whether the page can be left without asking the player first.</summary>
    public virtual bool IsCanHide() => true;

    /// <summary>Adds the buttons "Reset" and "Apply" below a page. Each has a key of its own, so the selection can stay on the lines of the page.</summary>
    protected static (SceneObject Row, Button Apply) AddKeepingButtons(SceneObject page, Action reset, Action apply)
    {
        var row = page.AddElement("Buttons", Rect.At(new(0.5f, 0), new(0, 52), new(0, Buttons.ButtonHeight)));
        row.Get<Rect>()!.FitsWidth = true;
        row.Add(new Row { Spacing = 32, IsEven = true });
        row.AddButton(Texts.Reset, new() { Size = new(400, Buttons.ButtonHeight) }, reset, ActionDescriptionInputType.Space);
        return (row, row.AddButton(Texts.Apply, new() { Size = new(400, Buttons.ButtonHeight) }, apply, ActionDescriptionInputType.Apply));
    }
}

/// <summary>The open list of a drop-down. It is a page on the stack of the options, so that the keys act on it.</summary>
public sealed class DropDownInputHandler : UIOptionTemplate
{
    public DropDown list = null!;
    public UISelectionInputGroup group = null!;

    bool isShown;

    public static DropDownInputHandler Build(DropDown list)
    {
        var keys = list.List!.Add(new ScreenKeys(Texts.Back, list.Close));
        var handler = list.List.Add(new DropDownInputHandler { list = list, group = list.List.Add(new UISelectionInputGroup { isE = true, keys = keys }) });
        list.Closed += handler.CloseCurrentOption;
        return handler;
    }

    public override void Show()
    {
        isShown = true;
        group.InitSelectGroup(list.Entries);
        group.EnableGroup(list.Entries[list.Value].Object);
    }

    public override void Hide(bool isDisableOject)
    {
        isShown = false;
        group.DisableGroup();
        list.Close();
    }

    /// <summary>Called whenever the list has closed, also when this page has closed it.</summary>
    public override void CloseCurrentOption()
    {
        if (isShown) base.CloseCurrentOption();
    }
}
