namespace LanternsBelow;

/// <summary>One sees through it while the hero is right behind it.</summary>
public sealed class Sheer : Component
{
    const float Near = 2, Clear = 0.42f, Pace = 4;

    SpriteRenderer picture = null!;
    float half;

    protected override void Wake()
    {
        picture = Get<SpriteRenderer>()!;
        half = picture.Sprite!.Bounds.Size.X / 2;
    }

    protected override void Frame()
    {
        bool isBehind = PlayerManager.instancePlayer is { } hero && hero.Position.Y - Position.Y is > 0 and < Near && MathF.Abs(hero.Position.X - Position.X) < half;
        float now = picture.Colour.A, step = Pace * Time.Delta;
        picture.Colour = picture.Colour with { A = isBehind ? Math.Max(Clear, now - step) : Math.Min(1, now + step) };
    }
}
