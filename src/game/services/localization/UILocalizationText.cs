namespace LanternsBelow;

/// <summary>Keeps a label in the player's language.</summary>
public sealed class UILocalizationText : Component
{
    public int id;

    protected override void SwitchedOn()
    {
        LocalizationManager.OnChangeLanguage += LocalizeTextField;
        LocalizeTextField();
    }

    protected override void SwitchedOff() => LocalizationManager.OnChangeLanguage -= LocalizeTextField;

    public void LocalizeTextField() => Get<Label>()!.Text = LocalizationManager.GetText(id);
}

/// <summary>Shows the picture that has lettering in the player's language, or the one for all others.</summary>
public sealed class LocalizationObjectActivator : Component
{
    public SceneObject defoultObj = null!;
    public Dictionary<GameLanguage, SceneObject> localiations = [];

    protected override void SwitchedOn()
    {
        LocalizationManager.OnChangeLanguage += CheckLangObj;
        CheckLangObj();
    }

    protected override void SwitchedOff() => LocalizationManager.OnChangeLanguage -= CheckLangObj;

    public void CheckLangObj()
    {
        var shown = localiations.GetValueOrDefault(LocalizationManager.currentLanguage, defoultObj);
        defoultObj.Active = shown == defoultObj;
        foreach (var it in localiations.Values) it.Active = it == shown;
    }
}
