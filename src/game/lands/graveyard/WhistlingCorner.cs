namespace LanternsBelow;

/// <summary>Two winds that carry shots: along with them a ball flies to the end of the lane, against them it drops after four tiles.</summary>
public static class WhistlingCorner
{
    const float RangeAgainst = 4, RangeAlong = 18; // tiles that a shot flies
    const float SnowSpeed = 7.5f; // tiles a second

    public static readonly Template East = Wind("WindEast", Vector2.UnitX, new(17, 7), "spindrift"),
        North = Wind("WindNorth", Vector2.UnitY, new(7, 7.4f), "spindrift_steep");

    static Template Wind(string name, Vector2 way, Vector2 size, string picture) => new("Graveyard/" + name, it =>
    {
        it.Add(new BoxCollider { Size = size, IsTrigger = true });
        var snow = it.AddChild("Snow").Add(new Particles
        {
            Sprites = [StoryThings.Picture("churchyard/" + picture)], Rate = 22, Lifetime = (0.8f, 1.3f), Speed = (SnowSpeed, SnowSpeed + 3),
            Direction = AngleHelper.Vector2Angle(way), Spread = 3, Area = size * 0.9f, SortingLayer = Sorting.Effects,
            Colour = new(1, 1, 1.05f, 0.8f), EndColour = new(1, 1, 1.05f, 0), Glow = 0.35f,
        });
        // the flow only gives the direction: it is too weak to move units
        it.Add(new Drift { flow = way * 0.02f, shots = (RangeAgainst, RangeAlong), particles = snow, sounds = AudioClip.LoadTakes("effects/gust") });
    });
}
