namespace LanternsBelow;

/// <summary>The name, the description and the photograph of the present zone.</summary>
public sealed class UIZoneInfo : Component
{
    public Label zoneNameView = null!, zoneDicriptionView = null!;
    public Image zoneIco = null!;

    public void SetInfo(ZoneConfigResources? zoneMisison)
    {
        if (zoneMisison == null) return;
        zoneNameView.Text = LocalizationManager.GetText(zoneMisison.idLocName);
        zoneDicriptionView.Text = LocalizationManager.GetText(zoneMisison.idLocDescription);
        zoneIco.Sprite = zoneMisison.ico;
    }
}
