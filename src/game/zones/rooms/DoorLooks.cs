namespace LanternsBelow;

/// <summary>
/// The three doors of a theme: for the upper wall, for the lower one, and for the side walls (drawn for the left one, and mirrored in the right one). Each has
/// a child for each way it can look: Open, Closed, Spelled (locked during a fight) and Secret. All places are seen from the lower left end of its passage, on
/// the line between floor and wall. The passage is 2 tiles wide in an upper or lower wall, and the door 3 tiles high in a side wall.
/// </summary>
/// <param name="theme">the first word of its pictures on the sheet of doors, or "SHEET/WORD" on that of a land</param>
/// <param name="name">the first word of the names of the templates, if it is not the theme</param>
/// <param name="door">adds the component <see cref="Door"/>, or one that is made from it; then the templates need a name of their own</param>
public sealed class DoorLooks(string theme, string? name = null, Action<SceneObject>? door = null)
{
    public const float PassageHeight = 1.75f; // tiles of floor that are seen through a side door; above them begins the wall of the passage

    static readonly Colour WayOn = new(1.3f, 0.88f, 0.45f); // the light at a door that can be used: that of a lantern
    static readonly Colour Spell = new(0.65f, 0.3f, 0.95f); // the light at a locked door: violet

    public Template[] All => [Top, Bottom, LeftRight]; // for a list in which they are found by their paths

    /// <summary>The picture of a part of a door, or of the edge of a wall. A land has them on a sheet of its own: its theme is "jungle/thicket".</summary>
    public static Sprite Picture(string theme, string part)
    {
        var (sheet, word) = Split(theme);
        return sheet.Sprites[$"{word}_{part}"];
    }

    /// <summary>The same picture, or null if there is none.</summary>
    public static Sprite? Find(string theme, string part)
    {
        var (sheet, word) = Split(theme);
        return sheet.Sprites.Find($"{word}_{part}");
    }

    static (Sheet, string) Split(string theme) =>
        theme.Split('/') is [var sheet, var word] ? (Sheet.Load("world/" + sheet), word) : (Sheet.Load("world/doors"), theme);

    public Template Top { get; } = new($"Doors/{name ?? theme}Top", it =>
    {
        (door ?? Plain)(it);
        Build(it, exit: new(1, 0.7f), exitSize: new(1.6f, 0.6f), bar: new(1, 1), barSize: new(2, 2));
        ShowPictures(it, theme, "top", new(1, 0));
        AddLintel(it.Find("Open")!, Find(theme, "top_lintel"), Picture(theme, "top_open"));
        AddWall(it.Find("Open")!, new(1, 1.6f), new(2, 1));
        AddThreshold(it, new(1, -0.1f));
        AddLight(it, "far", new(1, 0));
        AddLock(it, new(1, 1), signWidth: 1.5f, around: new(0.75f, 0.75f), (new(-0.9f, -1), -28), (new(0.9f, -1), 28), (new(0.95f, 0.1f), 75));
    });

    public Template Bottom { get; } = new($"Doors/{name ?? theme}Bottom", it =>
    {
        (door ?? Plain)(it);
        Build(it, exit: new(1, -0.8f), exitSize: new(1.6f, 0.6f), bar: new(1, -0.5f), barSize: new(2, 1));
        ShowPictures(it, theme, "bottom", default);
        AddWall(it.Find("Open")!, new(1, -1.6f), new(2, 1));
        AddThreshold(it, new(1, 0.3f));
        AddLight(it, "near", new(1, 0));
        AddLock(it, new(1, 0.25f), signWidth: 1, around: new(0.75f, 0.3f), (new(-0.8f, -0.35f), 20), (new(0.8f, -0.35f), -20));
    });

    public Template LeftRight { get; } = new($"Doors/{name ?? theme}LeftRight", it =>
    {
        (door ?? Plain)(it);
        Build(it, exit: new(-0.8f, 0.9f), exitSize: new(0.6f, 1.5f), bar: new(-0.5f, 1.5f), barSize: new(1, 3));
        ShowPictures(it, theme, "side", default);
        AddWall(it.Find("Open")!, new(-1.6f, 1.5f), new(1, 3));
        AddWall(it.Find("Open")!, new(-0.5f, (PassageHeight + 3) / 2), new(1, 3 - PassageHeight));
        AddThreshold(it, new(0.35f, 0.9f));
        AddLight(it, "side", new(0, PassageHeight / 2));
        AddLock(it, new(0, 1.2f), signWidth: 0.5f, around: new(0.1f, 0.9f), (new(-0.1f, 0.75f), -75), (new(-0.1f, -0.9f), -50));
    });

    static void Plain(SceneObject it) => it.Add<Door>();

    /// <summary>Adds a child for each look, with what is solid in it.</summary>
    /// <param name="exit">where a hero leaves the room while the door is open</param>
    /// <param name="bar">the middle of the collider that bars the way while it is shut</param>
    static void Build(SceneObject it, Vector2 exit, Vector2 exitSize, Vector2 bar, Vector2 barSize)
    {
        var open = it.AddChild("Open");
        var exitZone = open.AddChild("Exit", exit);
        exitZone.Add(new BoxCollider { Size = exitSize, IsTrigger = true });
        exitZone.Add<DoorExitZone>();
        open.AddChild("Glow", exit).Add(new Lamp { Colour = WayOn, Radius = 3.4f, Height = 0.9f, Intensity = 1.3f, HasShadows = false });
        foreach (string look in (string[])["Closed", "Spelled", "Secret"]) AddWall(it.AddChild(look), bar, barSize);
        it.Find("Secret")!.AddChild("Draught", exit * new Vector2(1, 0.2f)).Add<DoorSecret>();
    }

    /// <summary>Adds the pictures of the door. "Secret" gets none: there the wall is seen.</summary>
    static void ShowPictures(SceneObject it, string theme, string side, Vector2 at)
    {
        foreach (var (look, part) in ((string, string)[])[("Open", side + "_open"), ("Closed", side), ("Spelled", side)])
            it.Find(look)!.AddChild("Picture", at).Add(new SpriteRenderer { Sprite = Picture(theme, part), SortingLayer = Sorting.Walls, Order = 6 });
    }

    /// <summary>Adds the lintel of an upper door, which is drawn over a hero who goes in.</summary>
    /// <param name="own">its own picture; if the theme has none, it is the part of the whole door above the passage</param>
    static void AddLintel(SceneObject open, Sprite? own, Sprite whole)
    {
        const int PassagePixels = 60; // the height of the passage
        var lintel = open.AddChild("Lintel", new(1, 0));
        lintel.Add(new SpriteRenderer { Sprite = own ?? whole with { Height = (int)whole.Pivot.Y - PassagePixels }, SortingLayer = Sorting.Player });
        lintel.Add<SpriteOrder>();
    }

    /// <summary>Adds a solid part. An open door has one just behind its exit, where the passage ends for the hero.</summary>
    static void AddWall(SceneObject parent, Vector2 at, Vector2 size)
    {
        var wall = parent.AddChild("Solid", at);
        wall.Layer = Layers.Wall;
        wall.Add(new BoxCollider { Size = size });
    }

    /// <summary>Adds the light that falls in under a door that will open.</summary>
    static void AddThreshold(SceneObject it, Vector2 at) =>
        it.Find("Closed")!.AddChild(Door.Threshold, at).Add(new Lamp { Colour = WayOn, Radius = 2.1f, Height = 0.35f, Intensity = 1.1f, HasShadows = false });

    /// <summary>Adds the light on the floor before a door: a lantern's if the way is free, else the spell's; none if the door never opens.</summary>
    static void AddLight(SceneObject it, string side, Vector2 at)
    {
        Lay(it.Find("Open")!, "_open", WayOn);
        Lay(it.Find("Closed")!.Find(Door.Threshold)!, "", WayOn);
        Lay(it.Find("Spelled")!, "", Spell);

        void Lay(SceneObject parent, string size, Colour colour)
        {
            bool isThreshold = parent.Name == Door.Threshold; // it does not stand at the corner of the door, from which "at" is seen
            var picture = Sheet.Load("world/doors").Sprites["light_" + side + size];
            parent.AddChild("Spill", isThreshold ? at - parent.LocalPosition : at)
                .Add(new SpriteRenderer { Sprite = picture, Colour = colour, SortingLayer = Sorting.Walls, Order = 7 });
        }
    }

    /// <summary>Adds the lock that is seen during a fight: a large sign, small ones around it, and arms that grow out of the door.</summary>
    /// <param name="signWidth">how wide the large sign is drawn: 1 for its usual width. In a side wall it is narrow, as it is seen from the side</param>
    /// <param name="around">how far from the middle of the lock the small signs appear</param>
    /// <param name="arms">the place of each arm, seen from the middle of the lock, and the degrees by which it leans to the left</param>
    static void AddLock(SceneObject it, Vector2 at, float signWidth, Vector2 around, params (Vector2 At, float Turn)[] arms)
    {
        var effect = it.Find("Spelled")!.AddChild("Lock", at);
        // it hurts within 0.1 tiles of the solid door: a hero who leans on it, but not one who has just come in
        var solid = it.Find("Spelled")!.Find("Solid")!;
        effect.Add(new BoxCollider { Size = solid.Get<BoxCollider>()!.Size + new Vector2(0.2f), Offset = solid.LocalPosition - at, IsTrigger = true });
        effect.AddChild("Light").Add(new Lamp { Colour = Spell, Radius = 2.6f, Height = 0.8f });
        var sign = effect.AddChild("Sign");
        sign.LocalScale = new(signWidth, MathF.Max(1, signWidth));
        sign.Add(new SpriteRenderer { SortingLayer = Sorting.Walls, Order = 8, Glow = 1 });
        foreach (var (place, turn) in arms) AddTentacle(effect, place, turn);
        for (int i = 0; i < 4; i++)
        {
            var pentagram = effect.AddChild("Pentagram");
            pentagram.LocalScale = new(0.55f * MathF.Min(1, signWidth), 0.55f);
            pentagram.Add(new SpriteRenderer { SortingLayer = Sorting.Walls, Order = 10, Glow = 1 });
            pentagram.Add<DoorPentagram>();
        }
        effect.Add<DoorSpell>();
        it.Get<Door>()!.doorCloseEffect = effect.Add(new DoorCloseEffect
        {
            anchors = [.. from y in (float[])[around.Y, 0, -around.Y] from x in (float[])[-around.X, around.X] select new Vector2(x, y)],
        });
        foreach (string look in (string[])["Closed", "Spelled"])
            it.Find(look)!.AddChild("BossSign", new(at.X, at.Y + 1.1f)).Add<DoorBossSign>();
    }

    static void AddTentacle(SceneObject effect, Vector2 at, float turn)
    {
        var tentacle = effect.AddChild("Tentacle", at);
        tentacle.LocalRotation = turn;
        tentacle.Add(new SpriteRenderer { Sprite = Sheet.Load("world/doors").Sprites["tentacle"], SortingLayer = Sorting.Walls, Order = 7 });
        tentacle.Add(new BoxCollider { Size = new(0.4f, 0.7f), Offset = new(0, 0.2f), IsTrigger = true });
        tentacle.Add<DoorTentacle>();
    }
}
