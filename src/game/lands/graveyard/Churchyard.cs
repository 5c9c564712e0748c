namespace LanternsBelow;

/// <summary>Nobody's Churchyard: who stands there in the snow, and how it falls.</summary>
public static class Churchyard
{
    public static readonly OpenLand Land = new("churchyard")
    {
        hollows = new() { ["Yew"] = ("wide", "grass"), ["RibbonYew"] = ("wide", "grass"), ["FestivalFire"] = ("ring", "thaw"), ["FestivalAsh"] = ("ring", "thaw") },
        beyond = ["yew", "yew2", "yew3", "yew4", "headstone", "headstone", "headstone2", "headstone2", "headstone3", "headstone3", "headstone4", "headstone4", "headstone", "urn_angel", "", "", "", ""],
        weather = Atmosphere.Snowfall,
    };

    /// <summary>The whole parish, and one cup over.</summary>
    public static readonly Template Festival = new("Graveyard/Festival", it =>
    {
        GraveyardProps.FeastTable.Instantiate(parent: it);
        string[] parish = ["caroller", "carolsinger", "mourner", "carolsinger", "caroller", "mourner", "carolsinger"];
        for (int i = 0; i < 7; i++) Sing(it, parish[i], new(-4.1f + i * 1.36f + 0.15f * (i % 2), 0.95f), i > 3);
        foreach (var (who, x, y) in ((string, float, float)[])[("caroller", -5.6f, 0.1f), ("mourner", 5.6f, 0.1f), ("carolsinger", -2.9f, -1.25f)]) Sing(it, who, new(x, y), x > 0);
    });

    /// <summary>Eight, by their fires. They make room.</summary>
    public static readonly Template Mourners = new("Graveyard/Mourners", it =>
    {
        foreach (var (who, x, y, isMirrored) in ((string, float, float, bool)[])
            [("caroller", -6.5f, 2.3f, false), ("carolsinger", -3.6f, 2.5f, true), ("mourner", 3.5f, 2.6f, false), ("caroller", 6.5f, 2.2f, true), ("carolsinger", -6.4f, -2.7f, false), ("caroller", -3.5f, -3.2f, true), ("carolsinger", 3.5f, -3.0f, false), ("mourner", 6.5f, -2.8f, true)])
            Sing(it, who, new(x, y), isMirrored);
    });

    /// <summary>He holds his own, since nobody else would.</summary>
    public static readonly Template MrHobb = new("Graveyard/MrHobb", it =>
    {
        Props.Coffin.Instantiate(new(0, 0.7f), parent: it);
        Sing(it, "mourner", new(-1.5f, 0.3f), false);
    });

    internal static void Sing(SceneObject it, string who, Vector2 at, bool isMirrored)
    {
        var singer = it.AddChild("Singer", at);
        singer.Add(new SpriteRenderer { SortingLayer = Sorting.Player, FlipX = isMirrored });
        singer.Add(new Animator(new("creatures/" + who)));
        singer.Add<SpriteOrder>();
    }
}
