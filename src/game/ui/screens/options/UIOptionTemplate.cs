namespace LanternsBelow;

/// <summary>A page of the options. The one on top of the stack has the keys.</summary>
public abstract class UIOptionTemplate : Component
{
    public UIOptionsScreen root = null!;

    /// <summary>Shows the page below the names of the pages, but without the keys.</summary>
    public virtual void Preview() => Object.Active = true;
    public virtual void Show() { }

    /// <param name="isDisableOject">it is no longer seen either</param>
    public virtual void Hide(bool isDisableOject) { }
    public virtual void CloseCurrentOption() => root.CloseCurrentOption();

    /// <summary>Called when somebody wanted to leave, and <see cref="IsCanHide"/> said no.</summary>
    public virtual void CantHideOption() { }
    public virtual bool IsCanHide() => true;

    /// <summary>Adds two buttons below a page that can be changed: all as it was at first, and all kept as it is now.</summary>
    protected static (SceneObject Row, Button Apply) AddKeepingButtons(SceneObject page, Action reset, Action apply)
    {
        var row = page.AddElement("Buttons", Rect.At(new(0.5f, 0), new(0, 52), new(0, Buttons.ButtonHeight)));
        row.Get<Rect>()!.FitsWidth = true;
        row.Add(new Row { Spacing = 32, IsEven = true });
        row.AddButton(Texts.Reset, new() { Size = new(400, Buttons.ButtonHeight) }, reset, ActionDescriptionInputType.Space);
        return (row, row.AddButton(Texts.Apply, new() { Size = new(400, Buttons.ButtonHeight) }, apply));
    }
}

/// <summary>Lines one below the other. Left and right change the chosen one.</summary>
public abstract class UIOptionLines : UIOptionTemplate
{
    public const float Pitch = 100;

    public SceneObject list = null!;
    public UISelectionInputGroup buttonsGroup = null!;

    ScreenKeys keys = null!;

    /// <summary>All that keys can reach.</summary>
    protected virtual IEnumerable<Selectable> Lines => list.AllBelow<Selectable>(inactiveToo: true);

    public override void Show()
    {
        Object.Active = true;
        Hide(false);
        if (buttonsGroup.buttons.Count == 0) buttonsGroup.InitSelectGroup(Lines);
        bool isPointed = EventSystemSelectController.currentObject?.IsWithin(list) == true;
        buttonsGroup.EnableGroup(isPointed ? EventSystemSelectController.currentObject : buttonsGroup.currentSelectable?.Object);
        keys.Enabled = true;
    }

    public override void Hide(bool isDisableOject)
    {
        buttonsGroup.DisableGroup();
        keys.Enabled = false;
        if (isDisableOject) Object.Active = false;
    }

    protected void BuildLines(SceneObject page, float pitch = Pitch) => BuildLines(page, page.AddList(Panels.Pixels(12, 40, 336, 110), pitch));

    protected void BuildLines(SceneObject page, SceneObject list)
    {
        this.list = list;
        buttonsGroup = page.Add<UISelectionInputGroup>();
        keys = page.Add(new ScreenKeys(Texts.Back, CloseCurrentOption) { Move = Change });
        page.Add(this);
    }

    void Change(Direction4 way)
    {
        int step = way switch { Direction4.Left => -1, Direction4.Right => 1, _ => 0 };
        if (step == 0) return;
        if (Selection.Current is Slider or DropDown) UISoundsManager.Instance?.PlayUISound(UISoundClipType.Click);
        if (Selection.Current is Slider slider) slider.Value += step * slider.Step;
        else if (GlobalInputManager.interfaceActions.isRepeating) return; // or the window would flicker between full screen and not
        else if (Selection.Current is Toggle toggle) toggle.Click();
        else if (Selection.Current is DropDown choice) choice.Value += step;
    }
}

/// <summary>Lines that are heard or seen at once, and kept when the player says so.</summary>
public abstract class UISettingsPage : UIOptionLines
{
    public Button applyButton = null!;
    public SceneObject buttons = null!;

    public bool isNotSaveChanges { get; private set; }

    /// <summary>All that keys can reach; the last one keeps what was changed.</summary>
    protected override IEnumerable<Selectable> Lines => [.. base.Lines, .. buttons.AllBelow<Selectable>(inactiveToo: true)];

    protected abstract void ViewCurrentSetting();
    protected abstract void TakeDefaults();
    protected abstract void SaveCurrentSetting();
    protected abstract void RestoreSaved();

    public override void Preview()
    {
        base.Preview();
        ViewCurrentSetting();
        buttons.Active = false;
    }

    public override void Show()
    {
        base.Show();
        ViewCurrentSetting();
        buttons.Active = true;
    }

    public override void Hide(bool isDisableOject)
    {
        buttons.Active = false; // their keys belong to the page on top
        base.Hide(isDisableOject);
    }

    public override bool IsCanHide() => !isNotSaveChanges;

    /// <summary>Asks whether to keep the changes. The question lies over the page; whatever the answer, he is back on it and can go.</summary>
    public override void CantHideOption()
    {
        isNotSaveChanges = false;
        root.popup.Ask(Texts.KeepTheChanges, isYes =>
        {
            if (isYes) SaveCurrentSetting();
            else RestoreSaved();
            SetSaveChanges(true);
        }, isYesSafe: true);
    }

    public void SetSaveChanges(bool isSave)
    {
        isNotSaveChanges = !isSave;
        applyButton.IsInteractable = isNotSaveChanges;
    }

    protected void AddButtons(SceneObject page)
    {
        (buttons, applyButton) = AddKeepingButtons(page, ResetToDefault, SaveSetting);
        applyButton.IsInteractable = false;
    }

    void ResetToDefault()
    {
        TakeDefaults();
        ViewCurrentSetting();
        SetSaveChanges(false);
    }

    protected void SaveSetting()
    {
        SaveCurrentSetting();
        SetSaveChanges(true);
    }
}

/// <summary>The open list of a line as a page of its own, so that up, down and the way back belong to it.</summary>
public sealed class DropDownInputHandler : UIOptionTemplate
{
    public DropDown list = null!;
    public UISelectionInputGroup group = null!;

    ScreenKeys keys = null!;
    bool isShown;

    public static DropDownInputHandler Build(DropDown list)
    {
        var handler = list.List!.Add(new DropDownInputHandler { list = list, group = list.List.Add(new UISelectionInputGroup { isE = true, isList = true }) });
        handler.keys = list.List.Add(new ScreenKeys(Texts.Back, list.Close));
        list.Closed += handler.CloseCurrentOption;
        return handler;
    }

    public override void Show()
    {
        isShown = true;
        group.InitSelectGroup(list.Entries);
        group.EnableGroup(list.Entries[list.Value].Object);
        keys.Enabled = true;
    }

    public override void Hide(bool isDisableOject)
    {
        isShown = false;
        group.DisableGroup();
        keys.Enabled = false;
        list.Close();
    }

    /// <summary>Leaves the page when the list has closed: chosen from, left, or with all options.</summary>
    public override void CloseCurrentOption()
    {
        if (isShown) base.CloseCurrentOption();
    }
}
