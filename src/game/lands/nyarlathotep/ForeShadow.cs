namespace LanternsBelow;

/// <summary>Shows a boss's shadow where he will be in half a second. It grows wider before he strikes.</summary>
public sealed class ForeShadow : Component
{
    const float SecondsAhead = 0.5f, ShadowHeight = 0.62f, Darkness = 0.55f;
    const float WarningTime = 1; // seconds before a blow in which the shadow grows
    const float MostGrowth = 0.55f;

    /// <summary>Factor on the length of the shadow.</summary>
    public float length = 1;

    UnitEnemy master = null!;
    SpriteRenderer shadow = null!;

    protected override void Wake()
    {
        master = Get<UnitEnemy>()!;
        shadow = Object.AddChild("ForeShadow")
            .Add(new SpriteRenderer { IsPlain = true, FlipY = true, SortingLayer = Sorting.Floor, Order = 97, Colour = new(0, 0, 0, Darkness) });
    }

    protected override void LateFrame()
    {
        var picture = master.spriteRenderer;
        shadow.Sprite = picture.Sprite;
        shadow.FlipX = picture.FlipX;
        shadow.Colour = new(0, 0, 0, master.isDead ? 0 : Darkness);
        float width = 1 + MostGrowth * (1 - Math.Clamp(master.anim.TimeToStrike / WarningTime, 0, 1));
        shadow.Object.Position = master.Position + (master.body?.Velocity ?? default) * SecondsAhead;
        shadow.Object.LocalScale = new(width, ShadowHeight * length);
    }
}
