namespace LanternsBelow;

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
