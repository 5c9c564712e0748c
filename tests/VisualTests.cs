using LanternsBelow;

/// <summary>What stands behind the picture: sprites, files of pictures, particles, colours and the camera. PictureTests draws real ones.</summary>
public sealed class VisualTests : FreshWorld
{
    static readonly Sprite Figure = new("test", 0, 0, 32, 64, new(8, 64));

    /// <summary>Places a figure of one tile by two, after it was changed.</summary>
    static SpriteRenderer Show(Action<SpriteRenderer> change, Vector2 at = default)
    {
        var renderer = new SpriteRenderer { Sprite = Figure, SortingLayer = Sorting.Player };
        change(renderer);
        return Place(it => it.Add(renderer), at).Get<SpriteRenderer>()!;
    }

    static IEnumerable<TestCaseData> Covered()
    {
        static TestCaseData Case(string name, Action<SpriteRenderer> change, Action<SceneObject> place, float left, float low, float right, float high) =>
            new TestCaseData(change, place, new Bounds(new(left, low), new(right, high))).SetArgDisplayNames(name);

        yield return Case("as drawn", _ => { }, _ => { }, left: 4.75f, low: 5, right: 5.75f, high: 7);
        yield return Case("mirrored over its feet", it => it.FlipX = true, _ => { }, left: 4.25f, low: 5, right: 5.25f, high: 7);
        yield return Case("upside down", it => it.FlipY = true, _ => { }, left: 4.75f, low: 3, right: 5.75f, high: 5);
        yield return Case("turned", _ => { }, it => it.LocalRotation = 90, left: 3, low: 4.75f, right: 5, high: 5.75f);
        yield return Case("scaled", _ => { }, it => it.LocalScale = new(2), left: 4.5f, low: 5, right: 6.5f, high: 9);
        yield return Case("tiled", it => it.Tiled = new(3, 1), _ => { }, left: 5, low: 5, right: 8, high: 6);
    }

    [TestCaseSource(nameof(Covered))]
    public void ASpriteCoversItsBounds(Action<SpriteRenderer> change, Action<SceneObject> place, Bounds expected)
    {
        var renderer = Show(change, new(5, 5));
        place(renderer.Object);
        Assert.That(Vector2.Distance(renderer.Bounds.Min, expected.Min) + Vector2.Distance(renderer.Bounds.Max, expected.Max), Is.LessThan(1e-4f),
            $"{renderer.Bounds} and not {expected}");
    }

    [Test]
    public void MissingPicturesAreLoggedAndReplaced()
    {
        var sheet = Sheet.Load("world/nothing_of_the_kind");
        Assert.That(sheet.Sprites["lamp"], Is.SameAs(sheet.Sprites["lamp"]));
        string told = string.Join("\n", log);
        log.Clear();
        Assert.That(told, Does.Match(@"pictures/world/nothing_of_the_kind\.json cannot be read.*\n.*no sprite lamp[^\n]*$"));
    }

    // 3 x 5 pixels each, every row packed in another of the five ways, all data in two parts
    [TestCase("iVBORw0KGgoAAAANSUhEUgAAAAMAAAAFCAAAAAClGgl+AAAACUlEQVR42mNgDjBnNPW7Qo1pAAAAE0lEQVR9zmRkZMSc5sDLYmT0HAApOASScYdEzQAAAABJRU5ErkJggg==", false,
        TestName = "{m}: grey")]
    [TestCase("iVBORw0KGgoAAAANSUhEUgAAAAMAAAAFCAIAAAAPE8H1AAAACUlEQVR42mNgZmYOCAgLn+ZqAAAAJUlEQVQwNzdnNDU19fX1ff78OZMRDDCnpaU5ODjw8vKyQASAsgAxXA2gOphgKgAAAABJRU5ErkJggg==", false,
        TestName = "{m}: colours")]
    [TestCase("iVBORw0KGgoAAAANSUhEUgAAAAMAAAAFCAMAAAC3r6aQAAAALVBMVEUDAwMYGBg1NTU3NzdQUFBnZ2dpaWmCgoKZmZmbm5u0tLTLy8vNzc3m5ub///+40xR9AAAAD3RSTlP/X9f//6/X14evr1+Hh185uY4VAAAAC"
        + "UlEQVR42mNgYGFmZGI74x0GAAAAEUlEQVT9z8QMBGwsjCzMX3gBENUCMHEEKoEAAAAASUVORK5CYII=", true, TestName = "{m}: a palette with opacity")]
    [TestCase("iVBORw0KGgoAAAANSUhEUgAAAAMAAAAFCAQAAAAqeJ4pAAAACUlEQVR42mNg/h/w3/w3LV6qAAAAHklEQVQ/o+l1X4bnDExGN0CQOc3A4Q3vGxYgGygIAP6mDc5MIeK4AAAAAElFTkSuQmCC", true,
        TestName = "{m}: grey with opacity")]
    [TestCase("iVBORw0KGgoAAAANSUhEUgAAAAMAAAAFCAYAAACAcVaiAAAACUlEQVR42mNgZmb+HxCotIl6AAAAMklEQVQQ8N/c3Pw/o6mp6XVfX1+G58+fMzAZGRndgGHmtLQ0AwcHhze8vLxvWKCiYGUA3cEW3JoVzdoAAAAAS"
        + "UVORK5CYII=", true, TestName = "{m}: colours with opacity")]
    public void APngFileIsRead(string file, bool hasOpacity)
    {
        Assert.That(() => new Png(Convert.FromBase64String(file)[..50]), Throws.TypeOf<InvalidDataException>(), "half a file");
        using var picture = new Png(Convert.FromBase64String(file));
        Assert.That(picture.Width, Is.EqualTo(3));
        Assert.That(picture.Height, Is.EqualTo(5));
        for (uint y = 0; y < 5; y++) // the pictures were made by this formula
            Assert.That(picture.Next().ToArray(),
                Is.EqualTo(Enumerable.Range(0, 3).Select(x => (uint)(50 * y + 77 * x * x + 3) % 256 * 0x10101 | (hasOpacity ? 255 - 40 * y : 255) << 24)), $"row {y}");
    }

    [Test]
    public void FlamesMoveUntilTheThingHasAnotherPicture()
    {
        var candles = Show(it => it.Sprite = Sheet.Load("world/mansion").Sprites["candles"]);
        candles.Object.AddFlames("mansion", "candles");
        HashSet<Sprite?> seen = [];
        for (int i = 0; i < 90; i++)
        {
            Steps(1);
            seen.Add(candles.Sprite);
        }
        Assert.That(seen, Has.Count.EqualTo(4));
        candles.Sprite = Figure;
        Seconds(0.5);
        Assert.That(candles.Sprite, Is.SameAs(Figure));
    }

    [Test]
    public void BrokenFilesAreLoggedAndTheGameGoesOn()
    {
        foreach (string file in (string[])["pictures/creatures/torn.json", "rooms/torn/torn.json"])
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(Folder, file))!);
            File.WriteAllText(Path.Combine(Folder, file), "{ \"clips\": [");
        }
        Assets.Folder = Folder;
        Place(it => { it.Add<SpriteRenderer>(); it.Add(new Animator(new("creatures/torn"))).SetBool("Run", isOn: true); });
        Steps(2);
        var rooms = RoomConfig.LoadAll("torn", HeroType.Detective).Concat(RoomConfig.LoadAll("nowhere", HeroType.Detective)).ToArray();
        string told = string.Join("\n", log);
        log.Clear();
        Assert.That(rooms, Is.Empty);
        Assert.That(told, Does.Contain("pictures/creatures/torn.json cannot be read").And.Contain("rooms/torn/torn.json").And.Contain("rooms/nowhere"));
    }

    [Test]
    public void ParticlesLastTheirTimeAndUseNoChanceOfTheGame()
    {
        var particles = Place(it => it.Add(new Particles { Burst = 5, IsLooping = false, Lifetime = (0.5f, 0.5f), Duration = 0.1f })).Get<Particles>()!;
        ulong dice = Rng.State;
        Steps(20);
        Time.Scale = 0;
        Seconds(1);
        Assert.That(particles.Count, Is.EqualTo(5));

        Time.Scale = 1;
        Steps(20);
        Assert.That(particles.Count, Is.EqualTo(0));
        Assert.That(Rng.State, Is.EqualTo(dice));

        particles.Play();
        Steps(1);
        Assert.That(particles.Count, Is.EqualTo(5));
    }

    [TestCase(1.25f, -512)]
    [TestCase(-1.25f, -488)]
    [TestCase(0.04f, -500)]
    [TestCase(10000, -100500)]
    public void WhoeverStandsLowerIsInFront(float height, int order)
    {
        var renderer = Show(it => { }, new(0, height));
        renderer.Object.Add<SpriteOrder>();
        Steps(1);
        Assert.That(renderer.Order, Is.EqualTo(order));
    }

    [Test]
    public void TheLatestEffectTintsAUnit()
    {
        var renderer = Show(it => { });
        var effects = renderer.Object.Add<FXEventSystem>();
        effects.Initialize(renderer);
        Damage fire = new(DamageType.Fire, 1), poison = new(DamageType.Poison, 1);
        effects.AnimateColorBlink(renderer);
        Steps(8);
        Assert.That(renderer.Colour.G, Is.InRange(0.3f, 0.7f), "on the way to red");

        Steps(8);
        Assert.That(renderer.Colour.R, Is.EqualTo(1).Within(0.1f));
        Assert.That(renderer.Colour.G, Is.EqualTo(0).Within(0.1f));

        effects.AddEffect(new Stun());
        Assert.That(renderer.Colour, Is.EqualTo(Colour.White), "a daze has no colour, and ends the red of the blow");

        effects.AddEffect(fire);
        effects.AddEffect(poison);
        Steps(40);
        Assert.That(renderer.Colour, Is.EqualTo(ColorHelper.Green));

        effects.RemoveEffect(poison);
        Assert.That(renderer.Colour, Is.EqualTo(ColorHelper.Orange));

        effects.RemoveEffect(fire);
        Assert.That(renderer.Colour, Is.EqualTo(Colour.White));

        effects.AddEffect(new Invisibility());
        effects.AddEffect(fire);
        effects.RemoveEffect(poison);
        Assert.That(renderer.Colour.A, Is.EqualTo(0.5f), "an invisible unit stays transparent under other effects");
    }

    /// <param name="pixels">how many pixels of the screen show one of the world, in each direction</param>
    [TestCase(1080, 0, 4)]
    [TestCase(720, 0, 3)]
    [TestCase(720, -3, 1)]
    [TestCase(1440, 1, 7)]
    public void WorldPixelsAreWholeSquares(int screenHeight, int level, float pixels)
    {
        Display.Size = new(screenHeight * 16 / 9, screenHeight);
        Place(it => { it.Add<Camera>(); it.Add<CameraManager>(); });
        CameraManager.Instance!.SetSize(level, isSmoothly: false);
        float tiles = screenHeight / pixels / 32;
        Assert.That(CameraManager.Instance.mainCamera.Size, Is.EqualTo(tiles / 2).Within(1e-6f), "from the middle of the picture to its upper edge");
    }

    [Test]
    public void ARunningHeroIsSteadyInThePicture()
    {
        Play();
        CameraManager.Instance!.actualRoom = null; // no room limits the camera
        Hero.Position -= new Vector2(3, 0);
        Steps(100);
        float last = 0, leap = 0;
        for (int i = 0; i < 65; i++)
        {
            Steps(1, Hands.Holding(default, Key.D));
            float x = Canvas.FromWorld(PixelHelper.SnapToPixel(Hero.Position)).X / Canvas.Pixel;
            if (i > 40) leap = Math.Max(leap, MathF.Abs(x - last)); // until then the camera catches up with him
            last = x;
        }
        Assert.That(leap, Is.LessThan(0.2f));
    }

    [Test]
    public void TheCameraStaysInTheRoomAndReportsItsArrival()
    {
        Play();
        var camera = CameraManager.Instance!;
        var far = camera.ClampAndAdjustPosition(Hero.Position + new Vector2(1000, -1000), noAdjustmentForBackground: true);
        Assert.That(far, Is.EqualTo(camera.ClampAndAdjustPosition(Hero.Position + new Vector2(2000, -3000), noAdjustmentForBackground: true)));

        var target = Place(it => { }, Room.center + new Vector2(2, 0));
        camera.FollowToObject(target, isUnlim: false, speed: 5, () => told.Add("there"));
        Seconds(4);
        Assert.That(told, Is.EqualTo(new[] { "there" }));
        Assert.That(Vector2.Distance(camera.Position, target.Position), Is.LessThan(0.05f));

        camera.FollowPlayer(5, () => told.Add("back"));
        camera.Shake(1, 0.2f);
        Steps(5);
        Assert.That(camera.mainCamera.Offset, Is.Not.EqualTo(Vector2.Zero));

        Seconds(4);
        Assert.That(told, Is.EqualTo(new[] { "there", "back" }));
        Assert.That(camera.mainCamera.Offset, Is.EqualTo(Vector2.Zero));
    }

    [Test]
    public void ALightThatChangesDuringAFlashOfLightningStaysChanged()
    {
        Colour evening = new(0.5f, 0.5f, 0.6f), night = new(0.1f, 0.2f, 0.3f);
        Lamp.Ambient = evening;
        Place(it => it.Add(new Lightning { minTimeBetweenStrikes = 1, maxTimeBetweenStrikes = 1 }));
        Steps(65);
        Assert.That(Lamp.Ambient, Is.Not.EqualTo(evening), "it flashes");
        Lamp.Ambient = night;
        Seconds(0.5);
        Assert.That(Lamp.Ambient, Is.EqualTo(night));
    }
}
