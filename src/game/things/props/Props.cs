namespace LanternsBelow;

/// <summary>Things in rooms that do nothing but stand, lie or hang there. One line makes each, and room files name them.</summary>
public static partial class Props
{
    const string landmarks = "landmarks";

    public static Colour candleLight => new(1.35f, 0.92f, 0.55f);
    internal static Colour ember => new(1, 0.62f, 0.2f);

    public static readonly Template
        Carpet = Flat("mansion", "carpet", FloorType.Carpet), Painting = Hung("mansion", "painting"),
        Bookcase = Solid("mansion", "bookcase", 1.6f), Clock = Solid("mansion", "clock", 0.7f), Armchair = Solid("mansion", "armchair", 1).Breakable(3),
        Candles = Solid("mansion", "candles", 0.4f).Lit(new(0, 1.25f), candleLight),
        Window = Hung("mansion", "window").Lit(new(0.6f, -1.85f), new(0.5f, 0.72f, 1.15f), 4.7f).Stormy(),

        Brazier = Solid("crypt", "brazier", 0.5f).Lit(new(0, 1), new(0.5f, 1.35f, 1)).Sparking(new(0, 1), new(0.45f, 1, 0.8f)),
        Pillar = Solid("crypt", "pillar", 0.9f, 0.7f), Coffin = Solid("catacombs", "coffin", 1.9f), CoffinOpen = Solid("catacombs", "coffin_open", 1.9f),
        Sarcophagus = Solid("catacombs", "sarcophagus", 2.3f, 0.8f),
        Crate = Solid("catacombs", "crate", 0.8f, 0.6f).Breakable(4).Holding("Bandage", "Chocolate", "Cold Coffee"),
        Crates = Solid("catacombs", "crates", 1.6f, 0.6f).Breakable(4).Holding("Bandage", "Chocolate", "Cold Coffee"),
        Barrel = Solid("catacombs", "barrel", 0.7f).Breakable(4).Holding("Cold Coffee", "Bandage"),
        Sacks = Solid("catacombs", "sacks", 1.2f).Breakable(2, of: "cloth").Holding("Chocolate"),
        Shelf = Solid("catacombs", "shelf", 1.9f),
        Cabinet = Solid("catacombs", "cabinet", 1.1f),
        Desk = Solid("catacombs", "desk", 1.7f, 0.6f).Lit(new(0.5f, 1), new(0.7f, 1.05f, 0.5f), 3.5f),
        Bench = Solid("catacombs", "bench", 1.8f).Breakable(3),
        Counter = Solid("catacombs", "counter", 2.5f),
        Scale = Solid("catacombs", "scale", 0.6f),
        Stove = Solid("catacombs", "stove", 0.7f).Lit(new(0, 0.5f), new(1.4f, 0.7f, 0.3f), 4.5f).Sparking(new(0, 0.4f), ember),
        Skulls = Solid("catacombs", "skulls", 1.4f),
        Bones = Flat("catacombs", "bones"),
        Cage = Solid("catacombs", "cage", 1.3f, 0.7f),
        Lantern = Standing("catacombs", "lantern").Lit(new(0, 0.4f), new(1.4f, 0.95f, 0.5f), 4),
        WallLamp = Hung("catacombs", "wall_lamp").Lit(new(0, 0.2f), new(0.45f, 1.2f, 0.9f), 4.5f), Board = Hung("catacombs", "board"),
        Plaque = Hung("catacombs", "plaque"), Niche = Hung("catacombs", "niche"),
        Chains = Hung("catacombs", "chains"),
        Pipe = Hung("catacombs", "pipe"),
        Puddle = Flat("catacombs", "puddle", FloorType.Water).Mirroring(),
        CoveredStatue = Solid(landmarks, "covered_statue", 0.9f, 0.6f, front: 0.3f),
        CoveredStatue2 = Solid(landmarks, "covered_statue2", 0.9f, 0.6f, front: 0.3f),
        Votives = Standing(landmarks, "votives").Lit(new(0, 0.4f), candleLight, 4.5f),

        Fireplace = Solid(landmarks, "fireplace", 2.6f, 0.7f, front: 0.4f).Lit(new(0, 0.4f), new(1.5f, 0.8f, 0.35f), 6.5f).Sparking(new(0, 0.5f), ember, 1),
        DustSheet = Solid(landmarks, "dust_sheet", 1.9f, 0.6f, front: 0.3f),
        DustSheetChair = Solid(landmarks, "dust_sheet_chair", 0.7f, 0.5f, front: 0.25f),
        DisplayCase = Solid(landmarks, "display_case", 1.7f, 0.5f, front: 0.25f).Breakable(5, of: "glass"),
        Gramophone = Solid(landmarks, "gramophone", 0.8f).Breakable(4),

        StreetLight = new("Props/StreetLight", it => // the light that falls through a grating in the pavement
        {
            Flat("effects", "street_light").Extend(it);
            it.AddChild("Light").Add(new Lamp { Colour = new(0.6f, 0.78f, 1.05f), Radius = 4.4f, Height = 2.6f, HasShadows = false });
        }),

        ChalkNames = Hung(landmarks, "chalk_names"),
        ChalkArrows = Hung(landmarks, "chalk_arrows"),
        Pump = new("Props/Pump", it =>
        {
            Solid(landmarks, "pump", 3, 1, front: 0.5f).Extend(it);
            it.AddChild("Wheel", at: new(1.1f, 0.95f))
                .Add(new SpriteRenderer { Sprite = Sheet.Load("world/" + landmarks).Sprites["pump_wheel"], SortingLayer = Sorting.Player });
            it.Find("Wheel")!.Add(new SpriteOrder { sortingOrderTweak = 20 });
            it.Find("Wheel")!.Add(new Revolves { degreesPerSecond = -40 });
        });

    /// <summary>The height up to which things can be rolled and flown over: a bench, a bier, a heap of sacks.</summary>
    internal const float KneeHeight = 1.1f;

    const float HidingHeight = 2; // the height from which on things would hide a figure that stands behind them

    /// <summary>Makes something flat on the floor, to walk over.</summary>
    /// <param name="steps">what steps on it sound like; otherwise like the floor</param>
    internal static Template Flat(string sheet, string sprite, FloorType steps = FloorType.None) => Make(sheet, sprite, Sorting.Floor, order: 5, it =>
    {
        if (steps == FloorType.None) return;
        var look = it.Get<SpriteRenderer>()!.Sprite!.Bounds;
        it.Layer = Layers.SoundSurface;
        it.Add(new BoxCollider { Size = look.Size, Offset = (look.Min + look.Max) / 2, IsTrigger = true });
        it.Add(new FloorObjectSoundHelper { floorType = steps });
    });

    /// <summary>Makes something that hangs on a wall: the place is the middle of it, above the wall's foot.</summary>
    internal static Template Hung(string sheet, string sprite) => Make(sheet, sprite, Sorting.Walls, order: 5, it => it.Add<Furniture>());

    /// <summary>Makes something upright that is not solid.</summary>
    internal static Template Standing(string sheet, string sprite) => Make(sheet, sprite, Sorting.Player, 0, it => it.Add<SpriteOrder>());

    /// <param name="front">the part of its depth that is before its place, down the screen: little for a thing at a wall, half for one that stands free</param>
    internal static Template Solid(string sheet, string sprite, float width, float depth = 0.4f, float front = 0.1f) =>
        Make(sheet, sprite, Sorting.Player, 0, it =>
        {
            it.Add<SpriteOrder>();
            it.Add<SpriteReflection>();
            it.Add<Furniture>();
            it.Layer = Layers.Item;
            it.Add(new RoomItem { isLower = it.Get<SpriteRenderer>()!.Bounds.Size.Y <= KneeHeight });
            it.Add(new BoxCollider { Size = new(width, depth), Offset = new(0, depth / 2 - front) });
            if (width > 0.5f) it.Add(new ShadowCaster { Size = new(width, depth), Offset = new(0, depth / 2 - front) });
            if (it.Get<SpriteRenderer>()!.Sprite!.Bounds.Max.Y > HidingHeight) it.Add<Sheer>();
        });

    /// <summary>Makes a gap in the floor: it stops those who walk. Shots, sight, flying enemies, and a hero who rolls over it pass.</summary>
    internal static Template Gap(string sheet, string sprite, float width, float depth) => Make(sheet, sprite, Sorting.Floor, order: 5, it =>
    {
        it.Layer = Layers.Gap;
        it.Add(new RoomItem { isLower = true });
        it.Add(new BoxCollider { Size = new(width, depth) });
    });

    /// <summary>Makes a net, or a sheet on a line: it stops units and hides who is behind it, but shots go through.</summary>
    internal static Template Veil(string sheet, string sprite, float width) => Make(sheet, sprite, Sorting.Player, 0, it =>
    {
        it.Add<SpriteOrder>();
        it.Add<Furniture>();
        it.Layer = Layers.Veil;
        it.Add(new BoxCollider { Size = new(width, 0.3f) });
    });

    /// <summary>The name in room files of what has a picture or a file: "slab_covered" is SlabCovered.</summary>
    internal static string NameOf(string picture) => string.Concat(picture.Split('_').Select(word => char.ToUpperInvariant(word[0]) + word[1..]));

    internal static Template Make(string sheet, string sprite, int sortingLayer, int order, Action<SceneObject>? more = null) =>
        new("Props/" + NameOf(sprite), it =>
        {
            it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/" + sheet).Sprites[sprite], SortingLayer = sortingLayer, Order = order });
            it.AddFlames(sheet, sprite);
            more?.Invoke(it);
        });

    /// <summary>Gives a thing one of several pictures of its sheet. A picture that is listed twice comes twice as often.</summary>
    internal static Template OneOf(this Template first, params string[] sprites) => first.With(it =>
    {
        var pictures = Sheet.Load(it.Get<SpriteRenderer>()!.Sprite!.Sheet).Sprites;
        it.Add(new PropRandomSprite { sprites = [.. sprites.Select(sprite => pictures[sprite])] });
    });

    internal static Template Glowing(this Template floor, Colour colour) =>
        floor.With(it => it.AddChild("Glow").Add(new Lamp { Colour = colour, Radius = 6, Height = 0.6f, HasShadows = false }));

    internal static Template Lit(this Template dark, Vector2 flame, Colour colour, float radius = 5.3f) =>
        dark.With(it => it.AddChild("Light", flame).Add(new Lamp { Colour = colour, Radius = radius, Height = 1.7f, Intensity = 1.25f, Flicker = 0.12f }));

    internal static Template Sparking(this Template fire, Vector2 flame, Colour colour, float width = 0.4f) => fire.With(it =>
    {
        it.AddChild("Sparks", flame).Add(new Particles
        {
            Rate = 3.5f, Lifetime = (0.7f, 1.6f), Speed = (0.5f, 1.1f), Direction = 90, Spread = 35, Area = new(width, 0.15f), Scale = (1, 1), Colour = colour,
            EndColour = colour with { A = 0 }, Glow = 1, SortingLayer = Sorting.Effects,
        });
    });

    /// <summary>Gives a thing a long shadow on the floor, which is a picture of its own: the same name with "_shadow".</summary>
    internal static Template Shadowed(this Template upright) => upright.With(it =>
    {
        // the picture of "DeadTree" is "dead_tree"
        string picture = string.Concat(upright.Name.Select((letter, i) => i > 0 && char.IsUpper(letter) ? "_" + letter : letter.ToString())).ToLowerInvariant();
        it.AddChild("Shadow")
            .Add(new SpriteRenderer
            {
                Sprite = Sheet.Load(it.Get<SpriteRenderer>()!.Sprite!.Sheet).Sprites[picture + "_shadow"], SortingLayer = Sorting.Floor, Order = 92,
            });
    });

    /// <summary>Makes a thing stop shots, which fly at the height of a chest, and pass over other things.</summary>
    internal static Template Covering(this Template solid) => solid.With(it =>
    {
        var body = it.Get<BoxCollider>()!;
        float height = Math.Min(1.5f, it.Get<SpriteRenderer>()!.Sprite!.Bounds.Max.Y);
        it.AddHitBox(new(body.Offset.X, height / 2), new(body.Size.X, height), Layers.Item);
    });

    /// <summary>Makes the same thing under another path, by which room files can name it.</summary>
    internal static Template Named(this Template it, string path) => new(path, it.Extend);

    /// <summary>Lets a hero roll over a thing, though it is higher than a knee.</summary>
    internal static Template Low(this Template solid) => solid.With(it => it.Get<RoomItem>()!.isLower = true);

    /// <summary>Makes a thing stop only those who walk, like a gap.</summary>
    internal static Template ShotOver(this Template solid) => solid.Low().With(it => it.Layer = Layers.Gap);

    /// <summary>Makes only its two posts solid, so that units can walk between them.</summary>
    /// <param name="aside">tiles from the middle of the gate to each post</param>
    internal static Template Posts(this Template gate, float aside, float width) => gate.With(it =>
    {
        foreach (int side in (int[])[-1, 1])
        {
            var post = it.AddChild("Post", new(side * aside, 0));
            post.Layer = Layers.Item;
            post.Add(new RoomItem());
            post.Add(new BoxCollider { Size = new(width, 0.7f), Offset = new(0, 0.2f) });
            post.Add(new ShadowCaster { Size = new(width, 0.6f), Offset = new(0, 0.2f) });
        }
    });

    /// <summary>Makes a thing a wall across the way, as wide and deep as this size.</summary>
    internal static Template Barring(this Template wall, Vector2 size) => wall.With(it =>
    {
        it.Layer = Layers.Item;
        it.Add(new BarsTheWay { size = size });
    });

    /// <summary>Makes a thing transparent while a unit is right behind it, as all solid things are that are high enough to hide it.</summary>
    internal static Template Sheer(this Template cloth) => cloth.With(it =>
    {
        if (it.Get<Sheer>() == null) it.Add<Sheer>();
    });

    internal static Template Mirroring(this Template puddle) => puddle.With(it => it.Add<ReflectionMask>());

    /// <summary>Lets lightning be seen through a window.</summary>
    internal static Template Stormy(this Template window) => window.With(it =>
    {
        it.AddChild("Moonlight", at: new(0.1f, -2.15f))
            .Add(new SpriteRenderer { Sprite = Sheet.Load("world/effects").Sprites["moonlight"], SortingLayer = Sorting.Floor, Order = 85 });
        it.AddChild("Beam", at: new(0.05f, -0.25f))
            .Add(new SpriteRenderer { Sprite = Sheet.Load("world/effects").Sprites["moonbeam"], SortingLayer = Sorting.Effects, Glow = 0.7f });
        var flash = it.AddChild("Flash", at: new(0.6f, -1.6f)).Add(new Lamp { Colour = new(1.5f, 1.8f, 2.6f), Radius = 8, Height = 1.6f });
        it.Add(new WindowLightningHelper { pane = it.Get<SpriteRenderer>()!, flashLight = flash.Object });
    });
}
