namespace LanternsBelow;

/// <summary>They drift about in their bath, each on a round of its own, and turn to the warmer end as soon as there is one.</summary>
public sealed class Leeches : Component
{
    const int Many = 11;
    const float Idle = 0.3f, Keen = 0.8f, Near = 0.4f;

    /// <summary>How far the water reaches to the sides, and up and down.</summary>
    static readonly Vector2 water = new(1.25f, 0.8f);

    readonly SpriteRenderer[] all = new SpriteRenderer[Many];
    float time;

    protected override void Wake()
    {
        for (int i = 0; i < Many; i++)
            all[i] = Object.AddChild("Leech", Round(i)).Add(new SpriteRenderer { Sprite = Sheet.Load("world/jungle").Sprites["leech"], SortingLayer = Sorting.Floor, Order = 95 });
    }

    Vector2 Round(int i) => water * new Vector2(MathF.Sin(time * (0.19f + 0.02f * i) + 2.1f * i), MathF.Cos(time * 0.16f + 1.3f * i));

    protected override void Frame()
    {
        time += Time.Delta;
        var feet = PlayerManager.instancePlayer is { } hero && ((hero.Position - Position) / water).Length() < 1.2f ? hero.Position - Position : (Vector2?)null;
        for (int i = 0; i < Many; i++)
        {
            var leech = all[i].Object;
            var goal = feet is { } warm ? warm + Near * AngleHelper.DegreeToVector(360f * i / Many) : Round(i);
            var way = goal - leech.LocalPosition;
            float step = (feet == null ? Idle : Keen) * Time.Delta;
            if (way.Length() <= step) continue;
            leech.LocalPosition += way.Normalized() * step;
            all[i].FlipX = way.X < 0;
        }
    }
}
