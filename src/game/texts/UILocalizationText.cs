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
