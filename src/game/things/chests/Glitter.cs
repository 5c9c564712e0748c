namespace LanternsBelow;

/// <summary>A few sparks where an item was taken, and many where a rare chest was opened.</summary>
public static class Glitter
{
    public static readonly Template
        Gold = Make("Gold", new(1.3f, 1, 0.45f)), Violet = Make("Violet", new(1, 0.8f, 1.4f)), White = Make("White", new(1.1f, 1.1f, 1)),
        RareChest = Make("RareChest", new(1.4f, 1, 0.4f), count: 30, speed: 3), EpicChest = Make("EpicChest", new(1.1f, 0.7f, 1.7f), count: 50, speed: 3.6f);

    static Template Make(string name, Colour colour, int count = 9, float speed = 1.6f) => new("Effects/Glitter" + name, it =>
    {
        it.Add(new Particles
        {
            Burst = count, IsLooping = false, Lifetime = (0.3f, 0.25f + speed / 3), Speed = (0.5f, speed), Direction = 90, Spread = 50, Pull = new(0, -speed),
            Area = new(0.4f, 0.2f), Scale = (1, 2), EndScale = 0.4f, Colour = colour, Glow = 1, SortingLayer = Sorting.Effects,
        });
        if (count > 20) it.Add(new Lamp { Colour = colour, Radius = 3.5f, HasShadows = false });
        it.Add(new DisableObject { timeToDisable = 1.4f });
    });
}
