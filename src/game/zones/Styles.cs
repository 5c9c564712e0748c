namespace LanternsBelow;

/// <summary>What the styles of several lands have in common.</summary>
public static class Styles
{
    internal static readonly DoorLooks WoodenDoors = new("mansion"), StoneDoors = new("crypt");

    /// <summary>All doors, in a list in which they are found by their paths.</summary>
    public static readonly Template[] Doors = [.. WoodenDoors.All, .. StoneDoors.All];

    /// <summary>The traces that people have left on walls everywhere.</summary>
    internal static (Sprite[] Blood, Sprite[] Soot, Sprite[] Chalk) OnWalls =>
        (Pictures("landmarks", "wall_blood", "wall_blood2"), Pictures("landmarks", "wall_soot"),
            Pictures("landmarks", "chalk_eye", "chalk_names", "chalk_light"));

    /// <summary>Replaces the pictures on the walls; the other strewn things stay.</summary>
    internal static void HangOnWalls(this RoomStyle style, params string[] names) =>
        style.strewn = new(style.strewn) { [Strewn.Paintings] = Pictures("hangings", names) };

    /// <summary>Tells whether a strewn thing is a puddle, in which units are reflected.</summary>
    public static bool IsWet(Sprite strewn) => Has(Puddles, strewn);

    /// <summary>Tells whether a list contains a sprite. The pivot does not matter: rooms change that of what they strew about.</summary>
    public static bool Has(Sprite[] all, Sprite strewn) => Array.Exists(all, it => it with { Pivot = strewn.Pivot } == strewn);

    internal static Sprite[] Puddles => field ??= Pictures("catacombs", "puddle", "puddle2");

    internal static Sprite Picture(string sheet, string name) => Sheet.Load("world/" + sheet).Sprites[name];
    internal static Sprite[] Pictures(string sheet, params string[] names) => [.. names.Select(name => Picture(sheet, name))];
}
