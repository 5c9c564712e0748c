namespace LanternsBelow;

/// <summary>A page of settings, which are applied at once, but saved only by the button.</summary>
public abstract class UISettingsPage : UIOptionLines
{
    public Button applyButton = null!;
    public SceneObject buttons = null!;

    readonly List<Action> views = []; // each shows the present value of a setting in its line

    public bool isNotSaveChanges { get; private set; }

    protected virtual void ViewCurrentSetting() => views.ForEach(it => it());

    /// <summary>Applies the settings without saving them.</summary>
    protected virtual void TrySetting() { }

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
        buttons.Active = false; // their keys may belong to the next page
        base.Hide(isDisableOject);
    }

    public override bool IsCanHide() => !isNotSaveChanges;

    /// <summary>Asks whether to save the changes. After either answer, the page can be left.</summary>
    public override void CantHideOption()
    {
        isNotSaveChanges = false; // otherwise the question could not open over this page either
        root.popup.Ask(Texts.KeepTheChanges, isYes =>
        {
            if (isYes) SaveCurrentSetting();
            else RestoreSaved();
            SetSaveChanges(true);
        });
    }

    /// <param name="isSave">whether all changes are saved; the button is enabled while they are not</param>
    public void SetSaveChanges(bool isSave)
    {
        isNotSaveChanges = !isSave;
        applyButton.IsInteractable = isNotSaveChanges;
    }

    protected void AddTick(int name, Func<bool> get, Action<bool> set)
    {
        var toggle = list.AddTickEntry(name);
        toggle.Changed += isOn => Apply(() => set(isOn), isNew: get() != isOn);
        views.Add(() => toggle.IsOn = get());
    }

    /// <summary>Adds a line for a setting from 0 to 1, shown as 0 to 100.</summary>
    protected void AddSlider(int name, float step, Func<float> get, Action<float> set)
    {
        var slider = list.AddSliderEntry(name);
        slider.Step = step;
        slider.Changed += value => Apply(() => set(value / 100), isNew: MathF.Round(get() * 100) != value);
        views.Add(() => slider.Value = get() * 100);
    }

    protected void Apply(Action change, bool isNew)
    {
        if (!isNew) return;
        change();
        TrySetting();
        SetSaveChanges(false);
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

    protected virtual void SaveSetting()
    {
        SaveCurrentSetting();
        SetSaveChanges(true);
    }
}
