/// <summary>Navigation: the ways that units find around walls and things.</summary>
public sealed class WayTests : FreshWorld
{
    static readonly Vector2[] Square = [new(0, 0), new(10, 0), new(10, 10), new(0, 10)];
    static readonly Vector2[] Angle = [new(0, 0), new(0, 10), new(4, 10), new(4, 4), new(10, 4), new(10, 0)]; // the same floor, with the corners clockwise

    static Collider Box(Vector2 at, Vector2 size) => Place(it => it.Add(new BoxCollider { Size = size }), at).Get<Collider>()!;

    /// <summary>A unit that can walk on this floor between these obstacles.</summary>
    static NavAgent Walker(Vector2 at, Vector2[] floor, params Collider[] obstacles)
    {
        var map = new NavMap();
        map.Fit(floor, obstacles);
        return Place(it =>
        {
            it.Add<Body>();
            it.Add(new CircleCollider { Radius = 0.3f });
            it.Add(new NavAgent { Map = map, MaxSpeed = 4 });
        }, at).Get<NavAgent>()!;
    }

    static IEnumerable<TestCaseData> Ways()
    {
        TestCaseData Case(string name, Vector2[] floor, Func<Collider[]> obstacles, Vector2 goal, float length, Vector2 end) =>
            new TestCaseData(floor, obstacles, goal, length, end).SetArgDisplayNames(name);

        yield return Case("straight on", Square, () => [], new(8, 1), length: 7, new(8, 1));
        yield return Case("around a box", Square, () => [Box(new(5, 1), new(2, 6))], new(9, 1), 2 * MathF.Sqrt(2.7f * 2.7f + 3.3f * 3.3f) + 2.6f, new(9, 1));
        yield return Case("around the corner of the room", Angle, () => [], new(1, 9), length: 8, new(1, 9));
        yield return Case("a goal behind the wall is pulled onto the floor", Square, () => [], new(14, 1), length: 8.7f, new(9.7f, 1));
        yield return Case("a goal beyond a corner too", Square, () => [], new(14, -3), length: 8.7f, new(9.7f, 0.3f));
        yield return Case("a goal in a thing ends beside it", Square, () => [Box(new(5, 1), new(2, 2))], new(4.5f, 1), length: 2.7f, new(3.7f, 1));
        yield return Case("a goal in a round thing ends beside it", Square,
            () => [Place(it => it.Add(new CircleCollider { Radius = 0.7f }), new(5, 1)).Get<Collider>()!], new(4.5f, 1), length: 3, new(4, 1));
        yield return Case("a goal in a long thing with round ends too", Square, () => [Place(it => it.Add(new CapsuleCollider { Size = new(3, 1) }), new(5, 1)).Get<Collider>()!],
            new(3.8f, 1), length: 2.2f, new(3.2f, 1.1f));
        yield return Case("no way leads into a locked part", Square, () => [Box(new(5, 5), new(1, 10))], new(9, 1), length: 0, new(1, 1));
        yield return Case("no way leads through a gap that is too narrow", Square, () => [Box(new(5, 2), new(1, 5)), Box(new(5, 7.4f), new(1, 5))], new(9, 1), 0, new(1, 1));
        yield return Case("a map without a floor leads nowhere", [new(0, 0), new(0.1f, 0), new(0, 0.1f)], () => [], new(9, 1), length: 0, new(1, 1));
    }

    [TestCaseSource(nameof(Ways))]
    public void AnAgentTakesTheShortestWay(Vector2[] floor, Func<Collider[]> obstacles, Vector2 goal, float length, Vector2 end)
    {
        var agent = Walker(new(1, 1), floor, obstacles());
        agent.SetDestination(goal);
        Assert.That(agent.RemainingDistance, Is.EqualTo(length).Within(0.1f), "the way is known at once");

        Seconds(5);
        Assert.That(Vector2.Distance(agent.Position, end), Is.LessThan(0.05f), $"{agent.Position}");
        Assert.That(agent.RemainingDistance, Is.Zero);
        Assert.That(agent.MovingDirection, Is.EqualTo(Vector2.Zero));
    }

    [Test]
    public void AUnitThatIsPushedOffItsWayFindsANewOne()
    {
        var agent = Walker(new(1, 5), Square, Box(new(5, 5), new(2, 6)));
        agent.SetDestination(new(9, 5));
        Seconds(0.5);
        agent.Position = new(5, 9); // pushed to where the next corner of the way is not in sight
        Steps(5);
        agent.Position = new(3.8f, 4);
        Seconds(5);
        Assert.That(Vector2.Distance(agent.Position, new(9, 5)), Is.LessThan(0.05f));
    }

    /// <summary>The unit has a radius of 0.3: rounding may put it slightly into the wall.</summary>
    [Test]
    public void AUnitThatTouchesAWallFindsItsWay()
    {
        float[] margins = [0.29999f, 0.3f, 0.3000003f, 0.3001f, 0.31f];
        foreach (float x in margins)
            foreach (float y in (float[])[.. margins, 5])
            {
                var agent = Walker(new(x, y), Square, Box(new(5, 5), new(2, 6)));
                agent.SetDestination(new(9, 5));
                Assert.That(agent.RemainingDistance, Is.GreaterThan(8), $"from {x}, {y}");
            }
    }

    /// <summary>Other enemies have pushed the unit into a narrow gap between a wall and a thing.</summary>
    [Test]
    public void AUnitThatWasPushedIntoANarrowGapComesOut()
    {
        var agent = Walker(new(0.3f, 5.2f), Square, Box(new(2.606f, 5), new(4, 2)));
        agent.SetDestination(new(5, 1));
        Seconds(5);
        Assert.That(Vector2.Distance(agent.Position, new(5, 1)), Is.LessThan(0.05f), $"{agent.Position}");
    }
}
