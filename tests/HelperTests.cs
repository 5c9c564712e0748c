using LanternsBelow;

public sealed class HelperTests : FreshWorld
{
    /// <summary>Its middle would lie outside.</summary>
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
    public void AGroupKeepsItsHundredPercent()
    {
        PickableItemGroup group = new() { items = [new() { probability = 50 }, new() { probability = 30 }] };
        Assert.That(Adjusted(), Is.EqualTo(new[] { 58, 42 }));
        group.items = [.. group.items, new()];
        (group.items[0].probability, group.items[1].probability, group.items[2].probability) = (60, 40, 0);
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

    [Test]
    public void WorkInFramesEndsWithItsOwner()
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
}
