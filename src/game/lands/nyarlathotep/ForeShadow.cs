namespace LanternsBelow;

/// <summary>Here a master's shadow is where he will be in half a moment, and opens its arms first.</summary>
public sealed class ForeShadow : Component
{
    const float Ahead = 0.5f, Long = 0.62f, Dark = 0.55f;

    /// <summary>With fewer lamps it is longer, and one sees everything earlier.</summary>
    public float length = 1;

    UnitEnemy master = null!;
    SpriteRenderer shadow = null!;

    protected override void Wake()
    {
        master = Get<UnitEnemy>()!;
        shadow = Object.AddChild("ForeShadow").Add(new SpriteRenderer { IsPlain = true, FlipY = true, SortingLayer = Sorting.Floor, Order = 97, Colour = new(0, 0, 0, Dark) });
    }

    protected override void LateFrame()
    {
        var picture = master.spriteRenderer;
        (shadow.Sprite, shadow.FlipX) = (picture.Sprite, picture.FlipX);
        shadow.Colour = new(0, 0, 0, master.isDead ? 0 : Dark);
        float strike = master.anim.TimeToStrike;
        float arms = strike < 2 * Ahead ? 1.55f - 0.55f * Math.Clamp(strike / (2 * Ahead), 0, 1) : 1;
        shadow.Object.Position = master.Position + (master.body?.Velocity ?? default) * Ahead;
        shadow.Object.LocalScale = new(arms, Long * length);
    }
}
