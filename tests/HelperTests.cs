using System.Runtime.CompilerServices;
using LanternsBelow;

public sealed class HelperTests : FreshWorld
{
    /// <summary>A room on the map is labelled where it is widest, since the middle of an angular room may lie outside of it.</summary>
    [Test]
    public void ALabelStandsWhereARoomIsWidest()
    {
        Polylabel search = new();
        search.SetOuterPolygon([new(0, 0), new(20, 0), new(20, 3), new(8, 3), new(8, 16), new(0, 16)]);
        search.SetPrecision(0.1f);
        Assert.That(Vector2.Distance(search.GetLabelPos(), new(4, 8)), Is.LessThan(4.2f));
        search.AddInnerPolygon([new(3, 5), new(5, 5), new(5, 16), new(3, 16)]);
        Assert.That(search.GetLabelPos().Y, Is.LessThan(4));
    }

    [Test]
    public void TheChancesInAGroupOfItemsAddUpToAHundredPercent()
    {
        PickableItemGroup group = new() { items = [new() { probability = 50 }, new() { probability = 30 }] };
        Assert.That(Adjusted(), Is.EqualTo(new[] { 58, 42 }));

        group.items = [.. group.items, new()];
        group.items[0].probability = 60;
        group.items[1].probability = 40;
        group.items[2].probability = 0;
        Adjusted();
        group.items[0].probability = 80;
        Assert.That(Adjusted(), Is.EqualTo(new[] { 80, 20, 0 }));

        group.items[0].probability = 10;
        Assert.That(Adjusted(), Is.EqualTo(new[] { 10, 90, 0 }));

        int[] Adjusted()
        {
            group.AdjustGroup();
            return [.. group.items.Select(it => it.probability)];
        }
    }

    [TestCase(2), TestCase(9), TestCase(20)]
    public void AZoneHasChestsOfEachKindByTheirShares(int all)
    {
        ZoneChestProps shares = new() { commonChest = 50, rareChest = 30, epicChest = 20 };
        var kinds = shares.GetChestsData(all);
        Assert.That(kinds.Sum(it => it.amount), Is.EqualTo(all));
        foreach (var it in kinds) Assert.That(it.amount, Is.EqualTo(all * it.probability / 100f).Within(1), $"{it.type}");
    }

    [Test]
    public void WorkThatIsSharedAmongFramesEndsWithItsOwner()
    {
        List<string> done = [];
        var owner = Place(it => it.Add<SpriteRenderer>()).Get<SpriteRenderer>()!;
        _ = new FrameSeparatedCode(owner, [() => done.Add("a"), null, () => done.Add("c"), () => done.Add("d")]);
        Assert.That(done, Has.Count.EqualTo(1));

        Steps(2);
        Assert.That(string.Concat(done), Is.EqualTo("ac"));

        owner.Object.Destroy();
        Steps(2);
        Assert.That(done, Has.Count.EqualTo(2));
    }

    [TestCase(30, Direction4.Right)]
    [TestCase(30.01f, Direction4.Up)]
    [TestCase(147, Direction4.Up)]
    [TestCase(205, Direction4.Left)]
    [TestCase(320, Direction4.Down)]
    [TestCase(320.5f, Direction4.Right)]
    public void AFigureLooksToTheSideInWhoseSectorTheAngleLies(float angle, Direction4 direction) => Assert.That(AngleHelper.Angle2Direction(angle), Is.EqualTo(direction));

    [Test]
    public void AnglesMeetAtTheFullCircle()
    {
        Assert.That(AngleHelper.ReverseAngle(200), Is.EqualTo(20));
        Assert.That(AngleHelper.ReverseAngle(180), Is.EqualTo(360));
        Assert.That(AngleHelper.FixAngle(-400), Is.EqualTo(-40));
        Assert.That(AngleHelper.GetAngle16Sector(22.5f), Is.EqualTo(1));
        Assert.That(AngleHelper.GetAngle16Sector(359.9f), Is.EqualTo(15));
        Assert.That(AngleHelper.GetAngle16Sector(360), Is.EqualTo(0));
        Assert.That(AngleHelper.GetAngles32Sector(Direction4.Right), Is.EqualTo(new[] { 0, 11.25f, 22.5f, 33.75f, 45, 315, 326.25f, 337.5f, 348.75f }));
        Assert.That(AngleHelper.GetAngles32Sector(Direction4.None), Is.Null);
        Assert.That(AngleHelper.Vector2Direction2(Vector2.UnitY), Is.EqualTo(Direction2.Left));
        Assert.That(AngleHelper.Vector2Direction2(-Vector2.UnitY), Is.EqualTo(Direction2.Right));
        Assert.That(Vector2.Distance(AngleHelper.Rotate2DPoint(new(2, 0), 90), new(0, 2)), Is.LessThan(1e-5f));
    }

    [Test]
    public void EachCurveEasesAsItsNameSays()
    {
        Check(AnimHelper.EaseInSine(0.25f), expected: 0.0761205);
        Check(AnimHelper.EaseOutQuad(0.25f), expected: 0.4375);
        Check(AnimHelper.EaseOutCubic(0.25f), expected: 0.578125);
        Check(AnimHelper.EaseOutQuart(0.25f), expected: 0.6835938);
        Check(AnimHelper.EaseOutSine(0.25f), expected: 0.3826834);
        Check(AnimHelper.EaseOutCirc(0.25f), expected: 0.6614378);
        Check(AnimHelper.EaseOutExpo(0.5f), expected: 0.96875);
        Check(AnimHelper.EaseOutElastic(0.25f), expected: 0.9116117);
        Check(AnimHelper.EaseInExpo(0), expected: 0.0009766);
        Check(AnimHelper.EaseInElastic(0.75f), expected: 0.0883883);
        Check(AnimHelper.EaseInOutCubic(0.75f), expected: 0.9375);
        Check(AnimHelper.EaseInOutQuart(0.75f), expected: 0.96875);
        Check(AnimHelper.EaseInOutQuint(0.75f), expected: 0.984375);
        Check(AnimHelper.EaseInOutSine(0.25f), expected: 0.1464466);
        Check(AnimHelper.EaseInOutCirc(0.25f), expected: 0.0669873);
        Check(AnimHelper.EaseInOutExpo(0.75f), expected: 0.984375);
        Check(AnimHelper.EaseInOutBounce(0.25f), expected: 0.1171875);
        Check(AnimHelper.EaseInOutBack(0.25f), expected: -0.0996818);
        Check(AnimHelper.Punch(2, 0.1f), expected: 0.8660254);
        Check(AnimHelper.EaseOutBounce(1), expected: 1);
        Check(AnimHelper.EaseInOutElastic(0.5f), expected: 0.5);
        Check(AnimHelper.EaseInOutQuad(0.75f), expected: 0.875);
        Check(AnimHelper.EaseOutBack(1), expected: 1);
        Assert.That(((float[])[0.25f, 0.5f, 1]).Select(part => AnimHelper.BounceLerp(default, 2, part).Y), Is.EqualTo((float[])[0.5f, 1, 0]), "the height of a jump");

        static void Check(float value, double expected, [CallerArgumentExpression(nameof(value))] string curve = "") =>
            Assert.That(value, Is.EqualTo(expected).Within(1e-5), curve);
    }

    [Test]
    public void LinesMeetAtTheirEndsButNotAlongEachOther()
    {
        Assert.That(LineHelper.IsIntersecting(default, new(2, 0), new(2, 0), new(2, 5)), Is.True);
        Assert.That(LineHelper.IsIntersecting(default, new(4, 0), new(1, 0), new(3, 0)), Is.False);
        Assert.That(LineHelper.IsPointOnLine2D(new(1, 1.005f), default, new(2, 2), 0.01f), Is.True);
        Assert.That(LineHelper.IsPointOnLine2D(new(3, 3), default, new(2, 2), 0.01f), Is.False);
        Assert.That(LineHelper.GetLowestCoordPoint(LineDir.Vertical, new(0, 3), new(0, 1)), Is.EqualTo(new Vector2(0, 1)));

        Vector2[] square = [default, new(10, 0), new(10, 10), new(0, 10)];
        Assert.That(new Vector2[] { new(5, 0), new(5, 10), new(0, 5), new(10, 5) }.Select(it => LineHelper.PolyContainsPoint(square, it)),
            Is.EqualTo(new[] { true, false, true, false }));
        Assert.That(new RoomBounds(4, 0, 0, 6).IsWithinBounds(new(6, 4)));
        Assert.That(new RoomCoord(2, 0).ApproxEq(new(2.9f, -0.5f)));
    }

    [Test]
    public void AColourKeepsItsHueWhenItIsChanged()
    {
        Colour orange = new(1, 0.5f, 0);
        Assert.That(ColorHelper.SetV(orange, 0.5f), Is.EqualTo(new Colour(0.5f, 0.25f, 0)));
        Assert.That(ColorHelper.AddV(orange, -127.5f), Is.EqualTo(new Colour(0.5f, 0.25f, 0)));
        Assert.That(ColorHelper.AddS(orange, -127.5f), Is.EqualTo(new Colour(1, 0.75f, 0.5f)));
        Assert.That(ColorHelper.HalfAlpha(orange).A, Is.EqualTo(0.5f));
    }

    [Test]
    public void AScreenIsFoundAgainByItsSize()
    {
        Resolution[] screens = [new(1280, 720), new(1920, 1080)];
        Assert.That(Find(1920, 1080), Is.EqualTo(1));
        Assert.That(Find(1920, 1200), Is.EqualTo(0));
        int Find(int width, int height) => LanternsBelow.Options.GraphicSettingData.GetIndexResolutionOfSize(screens, width, height);
    }

    [TestCase("Brazir", ExpectedResult = ". Perhaps Brazier?", TestName = "{m}: the right name is proposed")]
    [TestCase("cold_rom", ExpectedResult = ". Perhaps catacombs/cold_room?", TestName = "{m}: a name is found without its path")]
    [TestCase("chest", ExpectedResult = ". Perhaps Chest, RareChest?", TestName = "{m}: a word is answered with all names that hold it")]
    [TestCase("Gondola", ExpectedResult = "", TestName = "{m}: nothing is proposed for a word that is like no name")]
    public string WhoeverMisspellsANameGetsAHint(string name) =>
        Misspelling.Hint(name, ["RareChest", "Brazier", "catacombs/cold_room", "catacombs/box_room", "Chest", "RareChest"]);
}
