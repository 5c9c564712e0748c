namespace LanternsBelow;

/// <summary>The parts from which the looks of all lands are put together. How one looks stands in its own styles.</summary>
public static class Styles
{
    internal static readonly DoorLooks WoodenDoors = new("mansion"), StoneDoors = new("crypt");

    /// <summary>All doors, in a list in which they are found by their paths.</summary>
    public static readonly Template[] Doors = [.. WoodenDoors.All, .. StoneDoors.All];

    /// <summary>The traces that people have left on walls everywhere.</summary>
    internal static (Sprite[] Blood, Sprite[] Soot, Sprite[] Chalk) OnWalls =>
        (Pictures("landmarks", "wall_blood", "wall_blood2"), Pictures("landmarks", "wall_soot"),
            Pictures("landmarks", "chalk_eye", "chalk_names", "chalk_light"));

    /// <summary>What is strewn in a style, but with other things on the walls.</summary>
    internal static Dictionary<Strewn, Sprite[]> Hung(RoomStyle style, params string[] names) =>
        new(style.strewn) { [Strewn.Paintings] = Pictures("hangings", names) };

    /// <summary>Tells whether a trace is wet, and mirrors what stands beside it.</summary>
    public static bool IsWet(Sprite strewn) => Has(Puddles, strewn);

    /// <summary>Tells whether a sprite is among others, wherever its middle is.</summary>
    public static bool Has(Sprite[] all, Sprite strewn) => Array.Exists(all, it => it with { Pivot = strewn.Pivot } == strewn);

    internal static Sprite[] Puddles => field ??= Pictures("catacombs", "puddle", "puddle2");

    internal static Sprite Picture(string sheet, string name) => Sheet.Load("world/" + sheet).Sprites[name];
    internal static Sprite[] Pictures(string sheet, params string[] names) => [.. names.Select(name => Picture(sheet, name))];
}
