namespace LanternsBelow;

/// <summary>The shadow of a figure under a high sun: its own outline, flat on the ground beside it.</summary>
public sealed class NoonShadow : Component
{
    /// <summary>Degrees by which it is turned before and after the squeeze. So each pixel of height lies 0.77 pixels to the right and 0.21 down.</summary>
    const float Turn = -5.9f, Lean = -38.4f;
    static readonly Vector2 Squeeze = new(1.27f, -0.166f);

    static readonly Colour Blue = new(0.29f, 0.31f, 0.47f, 0.47f);

    SpriteRenderer? shadow;

    static bool IsOutside => ZoneManager.instance?.actualRoom?.conf.baseStyle.isNoon == true;

    protected override void LateFrame()
    {
        bool isShown = shadow is { Object.Active: true };
        if (IsOutside != isShown) Switch(IsOutside);
        if (!IsOutside || Get<SpriteRenderer>() is not { } figure) return;
        shadow!.Enabled = figure.Enabled;
        shadow.Sprite = figure.Sprite;
        shadow.FlipX = figure.FlipX;
    }

    void Switch(bool isOutside)
    {
        shadow ??= AddShadow();
        shadow.Object.Active = isOutside;
        Object.Find("Shadow")?.Get<SpriteRenderer>()?.Colour = isOutside ? Blue : new(0, 0, 0, 0.5f); // the round one below the feet
    }

    SpriteRenderer AddShadow()
    {
        var flat = Object.AddChild("NoonShadow");
        flat.LocalRotation = Turn;
        flat.LocalScale = Squeeze;
        var lying = flat.AddChild("Outline");
        lying.LocalRotation = Lean;
        return lying.Add(new SpriteRenderer { IsPlain = true, Colour = Blue, SortingLayer = Sorting.Floor, Order = 99 });
    }
}
