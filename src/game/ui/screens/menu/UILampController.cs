namespace LanternsBelow;

/// <summary>The picture behind the menu, with a lighthouse, whose lamp flares when another line of the menu is selected.</summary>
public sealed class UILampController : Component
{
    const float FlareSeconds = 0.6f;

    public Image glow = null!;

    float flare; // strength of the present flare, from 1 down to 0
    bool isOn; // whether the lamp was switched on, which lights it a second later
    bool isLit;

    public static UILampController Build(SceneObject it)
    {
        it.AddImage("Title", Sheet.Load("interface/title").Sprites["title"], Rect.Fill());
        UICloudController.Build(it, new(456, 18));
        var glow = it.AddImage("Lamp", Sheet.Load("interface/front").Sprites["lamp"], Panels.Pixels(338 - 48, 172 - 48, 96, 96));
        glow.Tint = Colour.Clear;
        return glow.Object.Add(new UILampController { glow = glow });
    }

    public void OnLamp()
    {
        if (!isOn) After(1, () => isLit = true);
        isOn = true;
    }

    public void Special() => flare = 1;

    protected override void Frame()
    {
        if (!isLit) return;
        flare = Math.Max(0, flare - Time.Step / FlareSeconds);
        float flicker = Time.RealNow % 0.5 < 0.25 ? 0.15f : 0; // twice a second
        glow.Tint = Colour.White with { A = MathF.Round((flicker + 0.85f * flare) * 8) / 8 }; // in eight steps
    }
}
