namespace LanternsBelow;

/// <summary>
/// The shadow of a figure under a high sun: its own outline, flat on the ground beside it. It is hidden in rooms without that sun. The round shadow below the
/// feet, which some figures have too, takes its colour.
/// </summary>
public sealed class NoonShadow : Component
{
    // The outline is turned by Lean, squeezed, and turned by Turn. So what is a pixel higher lies 0.77 pixels further to the right, and 0.21 further down
    const float Lean = -38.4f, Turn = -5.9f; // degrees
    static readonly Vector2 Squeeze = new(1.27f, -0.166f);

    static readonly Colour Blue = new(0.29f, 0.31f, 0.47f, 0.47f);

    SpriteRenderer? shadow; // null until the figure has been under the sun

    static bool IsUnderSun => ZoneManager.instance?.actualRoom?.conf.baseStyle.isNoon == true;

    protected override void LateFrame()
    {
        bool isShown = shadow is { Object.Active: true };
        if (IsUnderSun != isShown) Switch(IsUnderSun);
        if (!IsUnderSun || Get<SpriteRenderer>() is not { } figure) return;
        shadow!.Enabled = figure.Enabled;
        shadow.Sprite = figure.Sprite;
        shadow.FlipX = figure.FlipX;
    }

    void Switch(bool isUnderSun)
    {
        shadow ??= AddShadow();
        shadow.Object.Active = isUnderSun;
        var roundShadow = Object.Find("Shadow")?.Get<SpriteRenderer>();
        roundShadow?.Colour = isUnderSun ? Blue : new(0, 0, 0, 0.5f);
    }

    SpriteRenderer AddShadow()
    {
        var squeezed = Object.AddChild("NoonShadow");
        squeezed.LocalRotation = Turn;
        squeezed.LocalScale = Squeeze;
        var outline = squeezed.AddChild("Outline");
        outline.LocalRotation = Lean;
        return outline.Add(new SpriteRenderer { IsPlain = true, Colour = Blue, SortingLayer = Sorting.Floor, Order = 99 });
    }
}
