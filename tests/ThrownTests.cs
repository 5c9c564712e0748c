using System.Numerics;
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

    [Test]
    public void EveryThingThatIsThrownOrLaidHurtsEnemies()
    {
        Play();
        RemoveEnemies();
        List<string> harmless = [];
        foreach (var item in Assets.LoadAll<ItemData>("Data").OfType<SpecialItemData>())
        {
            Vector2 place = Room.center + new Vector2(2, 0), height = new(0, 0.5f);
            var enemy = Room.AddEnemy(NewCultistMelee.Template, place);
            Steps(1);
            float health = enemy.unitStatsManager.health.Value;
            var thing = Take(item.Id);
            if (thing.Get<IThrowable>() is { } grenade) grenade.Throw(new(1, 0), 2, Room.center + height);
            else if (thing.Get<ThiefKnife>() is { rangedWeaponSettings: var settings } knife)
            {
                thing.Position = Room.center + height;
                knife.Initialize(settings.projectileSpeed, settings.ShotRange, settings.allDamage, settings.specialEffects);
            }
            else
            {
                thing.Get<IDropMine>()!.DropMine(Room.center, Room.center + new Vector2(0.5f, 0));
                Steps(35); // until it is armed
                place = thing.Position;
            }
            for (int i = 0; i < 240 && enemy.unitStatsManager.health.Value == health; i++)
            {
                enemy.Position = place;
                Steps(1);
            }
            if (enemy.unitStatsManager.health.Value == health) harmless.Add(item.Id);
            enemy.Object.Destroy();
        }
        Assert.That(harmless, Is.Empty);
    }
}
