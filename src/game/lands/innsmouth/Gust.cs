namespace LanternsBelow;

/// <summary>Wind that blows out of an alley towards the water. The alleys of a street blow one after the other, and each is heard before.</summary>
public sealed class Gust : Drift
{
    const float Length = 7, Width = 2.2f, AlleyDistance = 8; // tiles; the last one from one alley to the next

    public static readonly Template Template = new("Innsmouth/Gust", it =>
    {
        it.Add(new BoxCollider { Size = new(Width, Length), Offset = new(0, -Length / 2), IsTrigger = true });
        var wind = it.AddChild("Wind").Add(new Particles
        {
            Sprites = [Sheet.Load("world/doors").Sprites["draught_steep"]], Rate = 36, Lifetime = (0.8f, 1.1f), Speed = (6, 8), Direction = -90, Spread = 4,
            Area = new(Width - 0.5f, 0.6f), Colour = new(1.2f, 1.75f, 1.9f, 1), Glow = 0.6f, SortingLayer = Sorting.Effects,
        });
        it.Add(new Gust
        {
            flow = new(0, -3.6f), every = 7.5f, lasts = 2.4f, shelter = Layers.Item, particles = wind, sounds = AudioClip.LoadTakes("effects/gust"),
        });
    });

    /// <summary>Makes each alley blow a third of the interval after the one to its left. The fourth blows with the first.</summary>
    protected override void FirstFrame() => first = 1.5f + Object.LocalPosition.X / AlleyDistance % 3 * every / 3;
}
