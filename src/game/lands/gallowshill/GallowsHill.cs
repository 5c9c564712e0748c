namespace LanternsBelow;

/// <summary>The hill in 1692, on a harvest evening.</summary>
public static class GallowsHill
{
    /// <summary>Chaff in the last light.</summary>
    static readonly Template Chaff = new("Air/Chaff", it =>
    {
        it.AddChild("Chaff").Add(new Particles
        {
            Rate = 16, Lifetime = (4, 7), Speed = (0.3f, 0.9f), Direction = 10, Spread = 30, Area = new(26, 16), Scale = (1, 1), Colour = new(1.5f, 1.15f, 0.6f, 0.9f), EndColour = new(1.4f, 0.9f, 0.4f, 0), Glow = 0.5f, SortingLayer = Sorting.Effects,
        });
        it.Add<FollowToCamera>();
    });

    public static readonly OpenLand Land = new("colony")
    {
        hollows = new() { ["PearTree"] = ("wide", "grass"), ["Well"] = ("wide", "path"), ["Woodpile"] = ("wide", "grass") },
        beyond = ["stook", "stook2", "stook", "stook2", "stook", "hay_stack", "tall_rye", "tall_rye", "pear_tree", "pear_tree2", "", "", "", "", "", ""],
        worn = 0.2f, sky = new(0.7f, 0.42f, 0.12f), dusk = new(0.13f, 0.04f, 0.10f, 0.10f), weather = Chaff,
    };

    public static readonly Template Buckled = Neighbour("GallowsHill/Buckled", "buckled"), Musket = Neighbour("GallowsHill/Musket", "buckled"), Goodwife = Neighbour("GallowsHill/Goodwife", "goodwife");

    /// <summary>He sits between the lines, and says so.</summary>
    public static readonly Template GoodmanTarbox = new("GallowsHill/GoodmanTarbox", it =>
    {
        Churchyard.Sing(it, "buckled", new(0, 0.24f), false);
        GallowsHillProps.Stocks.Instantiate(parent: it);
    });

    /// <summary>The clerk, three witnesses, and four who were told to come.</summary>
    public static readonly Template Trial = new("GallowsHill/Trial", it =>
    {
        Churchyard.Sing(it, "buckled", new(-1.7f, 2.4f), false);
        foreach (var (x, y) in ((float, float)[])[(-1.5f, 0), (0, 0.2f), (1.5f, 0)]) Churchyard.Sing(it, "goodwife", new(x, y), x > 0);
        foreach (var (who, x, y) in ((string, float, float)[])[("goodwife", -5.1f, -0.5f), ("buckled", -4.1f, -2.3f), ("goodwife", 4.2f, -0.5f), ("buckled", 5.1f, -2.3f)]) Churchyard.Sing(it, who, new(x, y), x > 0);
    });

    /// <summary>They have come early, to sit in front.</summary>
    public static readonly Template Knitters = new("GallowsHill/Knitters", it =>
    {
        for (int i = 0; i < 4; i++) Churchyard.Sing(it, "goodwife", new(-1.5f + i, 0.3f + 0.12f * (i % 2)), i > 1);
        foreach (float x in (float[])[-1, 1]) GallowsHillProps.SplitFence.Instantiate(new(x, -0.2f), parent: it);
    });

    static Template Neighbour(string path, string picture) => new(path, it =>
    {
        it.AddPerson(picture);
    });
}
