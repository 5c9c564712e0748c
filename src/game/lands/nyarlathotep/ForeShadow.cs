namespace LanternsBelow;

/// <summary>Shows a boss's shadow where he will be in half a second. It grows wider before he strikes.</summary>
public sealed class ForeShadow : Component
{
    const float SecondsAhead = 0.5f;
    const float WarningTime = 1; // seconds before a blow in which the shadow grows wider
    const float MostGrowth = 0.55f, Height = 0.62f; // shares of his picture's width and height
    const float Darkness = 0.55f;

    public float length = 1; // a factor
    UnitEnemy boss = null!;
    SpriteRenderer shadow = null!;

    protected override void Wake()
    {
        boss = Get<UnitEnemy>()!;
        shadow = Object.AddChild("ForeShadow")
            .Add(new SpriteRenderer { IsPlain = true, FlipY = true, SortingLayer = Sorting.Floor, Order = 97, Colour = new(0, 0, 0, Darkness) });
    }

    protected override void LateFrame()
    {
        var picture = boss.spriteRenderer;
        shadow.Sprite = picture.Sprite;
        shadow.FlipX = picture.FlipX;
        shadow.Colour = new(0, 0, 0, boss.isDead ? 0 : Darkness);
        float width = 1 + MostGrowth * (1 - Math.Clamp(boss.anim.TimeToStrike / WarningTime, 0, 1));
        shadow.Object.Position = boss.Position + (boss.body?.Velocity ?? default) * SecondsAhead;
        shadow.Object.LocalScale = new(width, Height * length);
    }
}
