namespace LanternsBelow;

/// <summary>Lines that are heard or seen at once, and kept when the player says so.</summary>
public abstract class UISettingsPage : UIOptionLines
{
    public Button applyButton = null!;
    public SceneObject buttons = null!;

    readonly List<Action> views = [];

    public bool isNotSaveChanges { get; private set; }

    /// <summary>Shows in each line what is set.</summary>
    protected virtual void ViewCurrentSetting() => views.ForEach(it => it());

    /// <summary>Lets the game be seen or heard as it is set now.</summary>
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
        });
    }

    public void SetSaveChanges(bool isSave)
    {
        isNotSaveChanges = !isSave;
        applyButton.IsInteractable = isNotSaveChanges;
    }

    /// <summary>Adds a line for what is on or off.</summary>
    protected void AddTick(int name, Func<bool> get, Action<bool> set)
    {
        var toggle = list.AddTickEntry(name);
        toggle.Changed += isOn => Apply(() => set(isOn), isNew: get() != isOn);
        views.Add(() => toggle.IsOn = get());
    }

    /// <summary>Adds a line for a part of a whole, shown in hundredths.</summary>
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
