namespace LanternsBelow;

/// <summary>Leeches that swim about in a bath, and gather round the hero when he stands in it. They do no harm.</summary>
public sealed class Leeches : Component
{
    const int Count = 11;
    const float IdleSpeed = 0.3f, KeenSpeed = 0.8f; // tiles a second
    const float Distance = 0.4f; // tiles from the hero's feet

    static readonly Vector2 water = new(1.25f, 0.8f); // how far it reaches from the middle: to the sides, and up and down

    readonly SpriteRenderer[] all = new SpriteRenderer[Count];
    float time;

    protected override void Wake()
    {
        for (int i = 0; i < Count; i++)
            all[i] = Object.AddChild("Leech", IdlePlace(i))
                .Add(new SpriteRenderer { Sprite = Sheet.Load("world/jungle").Sprites["leech"], SortingLayer = Sorting.Floor, Order = 95 });
    }

    /// <summary>Returns where a leech swims while the hero is not in the bath.</summary>
    Vector2 IdlePlace(int i) => water * new Vector2(MathF.Sin(time * (0.19f + 0.02f * i) + 2.1f * i), MathF.Cos(time * 0.16f + 1.3f * i));

    protected override void Frame()
    {
        time += Time.Delta;
        if (PlayerManager.instancePlayer is not { } hero) return;
        var feet = hero.Position - Position;
        bool isHeroHere = (feet / water).Length() < 1.2f; // 1 is the edge of the water
        for (int i = 0; i < Count; i++)
        {
            var leech = all[i].Object;
            var goal = isHeroHere ? feet + Distance * AngleHelper.DegreeToVector(360f * i / Count) : IdlePlace(i);
            var way = goal - leech.LocalPosition;
            float step = (isHeroHere ? KeenSpeed : IdleSpeed) * Time.Delta;
            if (way.Length() <= step) continue;
            leech.LocalPosition += way.Normalized() * step;
            all[i].FlipX = way.X < 0;
        }
    }
}
