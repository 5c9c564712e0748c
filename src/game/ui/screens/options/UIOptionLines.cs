namespace LanternsBelow;

/// <summary>A page with lines one below the other. Left and right change the selected one.</summary>
public abstract class UIOptionLines : UIOptionTemplate
{
    public const float Pitch = 100;

    public SceneObject list = null!;
    public UISelectionInputGroup buttonsGroup = null!;

    public override void Show()
    {
        Object.Active = true;
        var chosen = Selection.Current?.Object ?? EventSystemSelectController.currentObject; // Hide ends the selection
        Hide(isDisableOject: false);
        if (buttonsGroup.buttons.Count == 0) buttonsGroup.InitSelectGroup(list.AllBelow<Selectable>(inactiveToo: true));
        buttonsGroup.EnableGroup(chosen);
    }

    public override void Hide(bool isDisableOject)
    {
        buttonsGroup.DisableGroup();
        if (isDisableOject) Object.Active = false;
    }

    protected void BuildLines(SceneObject page, float pitch = Pitch) => BuildLines(page, page.AddList(Panels.Pixels(12, 40, 336, 110), pitch));

    protected void BuildLines(SceneObject page, SceneObject list)
    {
        this.list = list;
        buttonsGroup = page.Add(new UISelectionInputGroup { keys = page.Add(new ScreenKeys(Texts.Back, CloseCurrentOption) { Move = Change }) });
        page.Add(this);
    }

    void Change(Direction4 way)
    {
        int step = way switch { Direction4.Left => -1, Direction4.Right => 1, _ => 0 };
        if (step == 0) return;
        if (Selection.Current is Slider or DropDown) UISoundsManager.Instance?.PlayUISound(UISoundClipType.Click);
        if (Selection.Current is Slider slider) slider.Value += step * slider.Step;
        else if (GlobalInputManager.interfaceActions.isRepeating) return; // a held key must not switch full screen on and off
        else if (Selection.Current is Toggle toggle) toggle.Click();
        else if (Selection.Current is DropDown choice) choice.Value += step;
    }
}
