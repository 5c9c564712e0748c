namespace LanternsBelow;

/// <summary>
/// The three doors of a theme: in the upper wall, in the lower one, and in the side walls (drawn for the left one). Each stands on the line
/// between floor and wall, at the lower left end of its passage, and has a child for each way it can look.
/// </summary>
/// <param name="door">adds the door itself, if it is more than a <see cref="Door"/>; then the templates need a name of their own</param>
public sealed class DoorLooks(string theme, string? name = null, Action<SceneObject>? door = null)
{
    public const float PassageHeight = 1.75f; // how much is seen of the floor through a side door; above it begins the corridor's own wall

    /// <summary>The colours of lights at doors: a way that is free shines like a lantern, locks shine violet.</summary>
    static readonly Colour WayOn = new(1.3f, 0.88f, 0.45f), Spell = new(0.65f, 0.3f, 0.95f);
    public Template[] All => [Top, Bottom, LeftRight]; // all three, for a list in which they are found by their paths

    /// <summary>The picture of a door, or of what a wall ends in. A land has them on a sheet of its own: "jungle/thicket".</summary>
    public static Sprite Picture(string theme, string part)
    {
        var (sheet, name) = Place(theme);
        return sheet.Sprites[$"{name}_{part}"];
    }

    /// <summary>The same picture, or null if there is none.</summary>
    public static Sprite? Find(string theme, string part)
    {
        var (sheet, name) = Place(theme);
        return sheet.Sprites.Find($"{name}_{part}");
    }

    static (Sheet, string) Place(string theme) =>
        theme.Split('/') is [var sheet, var name] ? (Sheet.Load("world/" + sheet), name) : (Sheet.Load("world/doors"), theme);

    public Template Top { get; } = new($"Doors/{name ?? theme}Top", it =>
    {
        (door ?? Plain)(it);
        Build(it, exit: new(1, 0.7f), exitSize: new(1.6f, 0.6f), bar: new(1, 1), barSize: new(2, 2));
        ShowPictures(it, theme, "top", new(1, 0));
        AddLintel(it.Find("Open")!, Find(theme, "top_lintel"), Picture(theme, "top_open"));
        AddWall(it.Find("Open")!, new(1, 1.6f), new(2, 1));
        AddThreshold(it, new(1, -0.1f));
        AddLight(it, "far", new(1, 0));
        AddSpell(it, new(1, 1), signWidth: 1.5f, around: new(0.75f, 0.75f), (new(-0.9f, -1), -28), (new(0.9f, -1), 28), (new(0.95f, 0.1f), 75));
    });

    public Template Bottom { get; } = new($"Doors/{name ?? theme}Bottom", it =>
    {
        (door ?? Plain)(it);
        Build(it, exit: new(1, -0.8f), exitSize: new(1.6f, 0.6f), bar: new(1, -0.5f), barSize: new(2, 1));
        ShowPictures(it, theme, "bottom", default);
        AddWall(it.Find("Open")!, new(1, -1.6f), new(2, 1));
        AddThreshold(it, new(1, 0.3f));
        AddLight(it, "near", new(1, 0));
        AddSpell(it, new(1, 0.25f), signWidth: 1, around: new(0.75f, 0.3f), (new(-0.8f, -0.35f), 20), (new(0.8f, -0.35f), -20));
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
        AddSpell(it, new(0, 1.2f), signWidth: 0.5f, around: new(0.1f, 0.9f), (new(-0.1f, 0.75f), -75), (new(-0.1f, -0.9f), -50));
    });

    /// <summary>Adds the lintel, which is drawn over a hero who goes in.</summary>
    /// <param name="arch">its own picture; without one, it is the part of the whole door above the passage</param>
    static void AddLintel(SceneObject open, Sprite? arch, Sprite whole)
    {
        const int Passage = 60; // the height of the passage in pixels
        var lintel = open.AddChild("Lintel", new(1, 0));
        lintel.Add(new SpriteRenderer { Sprite = arch ?? whole with { Height = (int)whole.Pivot.Y - Passage }, SortingLayer = Sorting.Player });
        lintel.Add<SpriteOrder>();
    }

    static void Plain(SceneObject it) => it.Add<Door>();

    /// <summary>
    /// Adds a child for each look. "Secret" gets no picture: the wall hides the door. Places are seen from the lower left end of the passage, which is 2 tiles
    /// wide in an upper or lower wall, and 3 tiles high in a side wall.
    /// </summary>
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

    /// <summary>Adds the light that falls in under a door that will open.</summary>
    static void AddThreshold(SceneObject it, Vector2 at) =>
        it.Find("Closed")!.AddChild(Door.Threshold, at).Add(new Lamp { Colour = WayOn, Radius = 2.1f, Height = 0.35f, Intensity = 1.1f, HasShadows = false });

    /// <summary>Adds the light on the floor before a door: a lantern's if the way is free, else the spell's; none if the door never opens.</summary>
    static void AddLight(SceneObject it, string side, Vector2 at)
    {
        Lay(it.Find("Open")!, "_open", WayOn);
        Lay(it.Find("Closed")!.Find(Door.Threshold)!, "", WayOn);
        Lay(it.Find("Spelled")!, "", Spell);

        // the threshold does not stand at the corner of the door, from which the place is measured
        void Lay(SceneObject look, string size, Colour colour) =>
            look.AddChild("Spill", at - (look.Name == Door.Threshold ? look.LocalPosition : default)).Add(new SpriteRenderer
            {
                Sprite = Sheet.Load("world/doors").Sprites["light_" + side + size], Colour = colour, SortingLayer = Sorting.Walls, Order = 7,
            });
    }

    /// <param name="signWidth">in a side wall the sign is seen along its edge</param>
    /// <param name="around">how far from the middle of the lock the small signs appear</param>
    /// <param name="arms">the place of each arm, from the sign, and the degrees by which it leans to the left</param>
    static void AddSpell(SceneObject it, Vector2 at, float signWidth, Vector2 around, params (Vector2 At, float Turn)[] arms)
    {
        var effect = it.Find("Spelled")!.AddChild("Lock", at);
        var shut = it.Find("Spelled")!.Find("Solid")!; // it hurts a hero who leans on the door, but not one who has just come in
        effect.Add(new BoxCollider { Size = shut.Get<BoxCollider>()!.Size + new Vector2(0.2f), Offset = shut.LocalPosition - at, IsTrigger = true });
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

    /// <summary>Adds a solid part. An open door has one just behind its exit, where the passage ends for the hero.</summary>
    static void AddWall(SceneObject parent, Vector2 at, Vector2 size)
    {
        var wall = parent.AddChild("Solid", at);
        wall.Layer = Layers.Wall;
        wall.Add(new BoxCollider { Size = size });
    }

    static void ShowPictures(SceneObject it, string theme, string side, Vector2 at)
    {
        foreach (var (look, part) in ((string, string)[])[("Open", side + "_open"), ("Closed", side), ("Spelled", side)])
            it.Find(look)!.AddChild("Picture", at).Add(new SpriteRenderer { Sprite = Picture(theme, part), SortingLayer = Sorting.Walls, Order = 6 });
    }
}
