using LanternsBelow;

public sealed class ThrownTests : FreshWorld
{
    static SceneObject Take(string item) => Zone.pool.GetObject(((SpecialItemData)DataBaseManager.GetItem(item)!).template!);

    [Test]
    public void WallsKeepAGrenadeInTheRoom([Values(0, 45, 90, 180, 200, 270, 330)] int angle)
    {
        Play();
        var grenade = Take("Grenade");
        grenade.Get<IThrowable>()!.Throw(AngleHelper.DegreeToVector(angle), 15);
        var picture = grenade.Find("Sprite")!.Get<SpriteRenderer>()!;
        for (int i = 0; i < 200 && picture.Enabled; i++) Steps(1);
        Assert.That((picture.Enabled, Room.IsPointWithinRoom(grenade.Position)), Is.EqualTo((false, true)));
        Steps(200);
        Assert.That(grenade.Active, Is.False); // the next throw takes it again
    }

    [Test]
    public void TheDetectiveThrowsWhatIsInHisSpecialSlot()
    {
        Play();
        List<string> said = [];
        GameUIMessages.OnDisplayText += (text, _) => said.Add(text);
        Steps(20, Hands.Holding(default, Key.C));
        Assert.That(said, Has.Count.EqualTo(1));
        ItemActionManager.TryAddItem(new() { data = DataBaseManager.GetItem("Grenade"), count = 2 });
        Steps(20, Hands.Holding(default, Key.C));
        Steps(60);
        Assert.That(Hero.inventory.specialSlot.item!.count, Is.EqualTo(1));
        Steps(20, Hands.Holding(default, Key.C, Key.D)); // on the run
        Assert.That(Hero.inventory.specialSlot.isOccupied, Is.False);
    }
}
