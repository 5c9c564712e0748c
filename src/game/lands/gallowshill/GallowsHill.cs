namespace LanternsBelow;

/// <summary>The fields of Gallows Hill in 1692, on a harvest evening.</summary>
public static class GallowsHill
{
    /// <summary>Chaff that floats in the last light.</summary>
    static readonly Template Chaff = new("Air/Chaff", it =>
    {
        it.AddChild("Chaff").Add(new Particles
        {
            Rate = 16, Lifetime = (4, 7), Speed = (0.3f, 0.9f), Direction = 10, Spread = 30, Area = new(26, 16), Scale = (1, 1),
            Colour = new(1.5f, 1.15f, 0.6f, 0.9f), EndColour = new(1.4f, 0.9f, 0.4f, 0), Glow = 0.5f, SortingLayer = Sorting.Effects,
        });
        it.Add<FollowToCamera>();
    });

    public static readonly OpenLand Land = new("colony")
    {
        hollows = new() { ["PearTree"] = ("wide", "grass"), ["Well"] = ("wide", "path"), ["Woodpile"] = ("wide", "grass") },
        beyond = ["stook", "stook2", "stook", "stook2", "stook", "hay_stack", "tall_rye", "tall_rye", "pear_tree", "pear_tree2", "", "", "", "", "", ""],
        worn = 0.2f, sky = new(0.7f, 0.42f, 0.12f), dusk = new(0.13f, 0.04f, 0.10f, 0.10f), weather = Chaff,
    };
}
