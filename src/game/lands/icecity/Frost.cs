namespace LanternsBelow;

/// <summary>White ground that grows, is cold for a while, and goes. It is seen before it is cold.</summary>
public sealed class Frost : Component
{
    const float FadeTime = 0.8f; // seconds

    static readonly Template template = new("Effects/Frost", it =>
    {
        WhiteGround.AddFlowers(it, Colour.White with { A = 0 });
        it.Add<Frost>();
    });

    float warning, lasts, time; // seconds: until it is cold, for which it is, and since it began to grow

    public static void Grow(Vector2 place, Room room, float warning, float lasts)
    {
        var frost = template.Instantiate<Frost>(place, parent: room.Object);
        frost.warning = warning;
        frost.lasts = lasts;
    }

    protected override void Frame()
    {
        time += Time.Delta;
        float fadeIn = time / warning, fadeOut = (warning + lasts + FadeTime - time) / FadeTime;
        Get<SpriteRenderer>()!.Colour = Colour.White with { A = Math.Clamp(Math.Min(fadeIn, fadeOut), 0, 1) };
        Object.GetBelow<WhiteGround>()!.isCold = time > warning && time < warning + lasts;
        if (fadeOut < 0) Object.Destroy();
    }

    protected override void SwitchedOff() => Object.Destroy();
}
