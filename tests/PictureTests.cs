using Engine.Desktop;
using LanternsBelow;

/// <summary>Small scenes as the graphics card draws them: what covers, lights and mirrors what.</summary>
public sealed class PictureTests : FreshWorld
{
    const string White = "iVBORw0KGgoAAAANSUhEUgAAACAAAAAgCAAAAABWESUoAAAAFklEQVR42mP4TwAwjCoYVTCqYKQqAAA/aPwuqUTQyAAAAABJRU5ErkJggg=="; // a white picture of one tile

    static readonly Colour Red = new(0.9f, 0, 0), Green = new(0, 0.9f, 0), Blue = new(0, 0, 0.9f), Light = new(0.9f, 0.9f, 0.9f),
        Day = new(0.74f, 0.74f, 0.74f), Night = Colour.Black;

    MainWindow? window;

    [OneTimeSetUp]
    public void Open()
    {
        try
        {
            window = new("Pictures");
            Sheet.Wanted.Clear();
            window.Offscreen().Dispose();
        }
        catch (Exception e) when (MainWindow.IsMissingScreen(e))
        {
            Skip($"Nothing can be drawn on this machine: {e.Message}");
        }
    }

    [OneTimeTearDown]
    public void Close() => window?.Dispose();

    /// <summary>Adds a tile; the place is the middle of its lower edge.</summary>
    static SpriteRenderer Tile(float x, float y, Colour colour, int layer = Sorting.Player, int order = 0)
    {
        var tile = new SpriteRenderer { Sprite = new("white", 0, 0, 32, 32, new(16, 32)), Colour = colour, SortingLayer = layer, Order = order };
        return Place(it => it.Add(tile), new(x, y)).Get<SpriteRenderer>()!;
    }

    static void Floor(Colour colour) => Tile(-5, -4, colour, Sorting.Floor).Tiled = new(10, 8);

    static IEnumerable<TestCaseData> Scenes()
    {
        static TestCaseData Case(string name, Colour day, Action build, string expected, params (float X, float Y)[] places) =>
            new TestCaseData(day, build, places, expected).SetArgDisplayNames(name);

        yield return Case("things stand on the floor, and the higher order in front", Day, () =>
        {
            Tile(0, 0, Red, order: 2);
            Tile(0.5f, 0, Blue, order: 1);
            Floor(Green);
        }, "GRRB", (-1, 0.5f), (0, 0.5f), (0.4f, 0.5f), (0.8f, 0.5f));

        yield return Case("a thing in the hand is drawn, and mirrored with its owner", Day, () =>
        {
            var man = Tile(0, 0, Red);
            man.Held = [man.Sprite!];
            man.Sprite = man.Sprite! with { Grip = new(new(32, 0), Way: 0, IsBehind: false) };
            man.Reflection = 1;
            Floor(Colour.Black);
        }, ".RRRr.", (-1, 0.5f), (0, 0.5f), (1, 0.5f), (1, -0.1f), (1, -0.6f), (1, -1.1f));

        yield return Case("a lamp lights what is near it", Night, () =>
        {
            Floor(Light);
            Place(it => it.Add(new Lamp { Radius = 3 }));
        }, "Ww.", (0, 0), (1.5f, 0), (3.5f, 0));

        yield return Case("behind a thing is its shadow", Night, () =>
        {
            Floor(Light);
            Place(it => it.Add(new Lamp { Radius = 5, Intensity = 2 }));
            Place(it => it.Add(new ShadowCaster { Size = new(0.5f, 1) }), new(1, 0));
        }, "Ww", (-2, 0), (2, 0));

        yield return Case("what glows is seen at night, and lights the air around it", Night, () =>
        {
            Tile(-2, 0, Red);
            Tile(0, -3, Red).Glow = 0.5f;
            Tile(2, 0, Red).Glow = 1;
        }, "..r.Rr", (-2, 0.5f), (-1.4f, 0.5f), (0, -2.5f), (0.6f, -2.5f), (2, 0.5f), (2.6f, 0.5f));

        yield return Case("an outline goes around a thing, not over it", Day, () =>
        {
            Floor(Green);
            Tile(0, 0, Red).Outline = Blue;
            Tile(3, 0, Red).Outline = null;
        }, "GBRBGR", (-0.6f, 0.5f), (-0.51f, 0.5f), (0, 0.5f), (0, 1.01f), (2.48f, 0.5f), (3, 0.5f));

        yield return Case("a transparent thing is not filled by its outline", Day, () =>
        {
            Floor(Colour.Black);
            Tile(0, 0, Red with { A = 0.5f }).Outline = Blue;
        }, "r", (0, 0.5f));

        yield return Case("a masked thing is seen only inside of the mask", Day, () =>
        {
            Floor(Green);
            Tile(0, 0, Red).IsMasked = true;
            Place(it => it.Add(new SpriteMask { Sprite = new("white", 0, 0, 32, 32, new(32, 32)) }));
        }, "GRG", (-0.8f, 0.5f), (-0.3f, 0.5f), (0.3f, 0.5f));

        yield return Case("the floor mirrors a figure, most at its feet, and things lie over the reflection", Day, () =>
        {
            Floor(Colour.Black);
            Tile(0, 0, Red).Reflection = 1;
            Tile(0.5f, -1, Blue);
        }, "RRr.B", (0, 0.5f), (-0.3f, -0.1f), (-0.3f, -0.6f), (-0.3f, -1.1f), (0.3f, -0.1f));

        yield return Case("a figure behind a wall shows through it faintly", Day, () =>
        {
            Tile(0, 0, Red).ShowsThrough = 0.4f;
            Tile(0.5f, 0, Blue, order: 5);
            Tile(3, 0, Blue, order: 5);
            Tile(3, 0, Red);
        }, "RmBB", (-0.3f, 0.5f), (0.3f, 0.5f), (0.8f, 0.5f), (3, 0.5f));

        yield return Case("the camera shows its own place, and near things large", Day, () =>
        {
            Tile(7, 5, Red);
            Tile(8, 5, Blue);
            Camera.Main!.Position = new(7, 5.5f);
            Camera.Main.Size /= 2;
        }, "RRB", (0, 0), (0.9f, 0), (1.1f, 0));

        yield return Case("the interface lies over the world, and no night darkens it", Night, () =>
        {
            Tile(0, 0, Red).Glow = 1;
            Place(it =>
            {
                it.Add<Canvas>();
                it.AddImage("Left half", sprite: null, new() { AnchorMin = Vector2.Zero, AnchorMax = new(0.5f, 1) }).Colour = Green;
            });
        }, "GGR", (-5, 2), (-0.3f, 0.5f), (0.3f, 0.5f));
    }

    /// <param name="places">in tiles from the middle of the picture</param>
    /// <param name="expected">a letter for each: R, G, B, M for magenta or W; a small letter for a dim colour, a point for the dark</param>
    [TestCaseSource(nameof(Scenes))]
    public void ThesePixelsAreDrawn(Colour day, Action build, (float X, float Y)[] places, string expected)
    {
        Directory.CreateDirectory(Path.Combine(Folder, "pictures"));
        File.WriteAllBytes(Path.Combine(Folder, "pictures/white.png"), Convert.FromBase64String(White));
        Assets.Folder = Folder;
        Lamp.Ambient = day;
        Place(it => it.Add<Camera>());
        build();
        Steps(1);
        Sheet.Wanted.Clear(); // the pictures that the game's templates have asked for are not in this folder
        string file = Path.Combine(Folder, "seen.png");
        window!.Shoot(file, (int)Camera.Picture.X);
        using var picture = new Png(File.ReadAllBytes(file));
        uint[][] rows = [.. Enumerable.Range(0, picture.Height).Select(_ => picture.Next().ToArray())];
        Assert.That(string.Concat(places.Select(it => Name(rows[(int)(135 - 32 * it.Y)][(int)(240 + 32 * it.X)]))), Is.EqualTo(expected));
    }

    /// <summary>Returns the letter of a colour.</summary>
    static char Name(uint pixel)
    {
        uint red = pixel & 255, green = pixel >> 8 & 255, blue = pixel >> 16 & 255, most = Math.Max(red, Math.Max(green, blue));
        if (most < 30) return '.';
        char name = (red > most / 3, green > most / 3, blue > most / 3) switch
        {
            (true, false, false) => 'R',
            (false, true, false) => 'G',
            (false, false, true) => 'B',
            (true, false, true) => 'M',
            (true, true, true) => 'W',
            _ => '?',
        };
        return most < 150 ? char.ToLowerInvariant(name) : name;
    }
}
