using LanternsBelow;

/// <summary>Things that move units: currents, calls, and things that roll.</summary>
public sealed class RoomPowerTests : FreshWorld
{
    /// <param name="speed">tiles a second</param>
    /// <param name="first">seconds until the first gust; 0 for a belt, which never stops</param>
    [TestCase(1.5f, 0f, true, TestName = "{m}: a belt")]
    [TestCase(0.6f, 0f, true, TestName = "{m}: a slow belt, which moves less than a pixel in a step")]
    [TestCase(1.5f, 9f, false, TestName = "{m}: but not a gust that is still to come")]
    public void ADriftCarriesTheHeroAndHisEnemy(float speed, float first, bool isCarrying)
    {
        PlayAlone();
        Place(it =>
        {
            it.Add(new BoxCollider { Size = new(8, 3), IsTrigger = true });
            it.Add(new Drift { flow = new(speed, 0), every = first == 0 ? 0 : 20, lasts = 5, first = first });
        }, Room.center);
        var enemy = Room.AddEnemy(NewCultistMelee.Template, Room.center + new Vector2(-2, 1));
        enemy.isFrozen = true;
        enemy.agent!.Enabled = false;
        Hero.Position = Room.center + new Vector2(1, -1.4f);
        Seconds(1);
        float heroBefore = Hero.Position.X, enemyBefore = enemy.Position.X;
        Seconds(1);
        Assert.That(IsCarried(heroBefore, Hero), Is.EqualTo(isCarrying));
        Assert.That(IsCarried(enemyBefore, enemy), Is.EqualTo(isCarrying));

        bool IsCarried(float before, Unit unit) => MathF.Abs(unit.Position.X - before - speed) < 0.1f;
    }

    [Test]
    public void AGustTakesSightFromAllWhoStandInIt()
    {
        PlayAlone();
        Place(it =>
        {
            it.Add(new BoxCollider { Size = new(8, 3), IsTrigger = true });
            it.Add(new Drift { sight = 2 });
        }, Room.center);
        UnitEnemy[] there = [.. Enumerable.Range(0, 3).Select(i => Room.AddEnemy(NewCultistMelee.Template, Room.center + new Vector2(1.5f * i - 1.5f, 0)))];
        foreach (var enemy in there) enemy.isFrozen = true;
        Seconds(1.5);
        bool IsDimmed(UnitEnemy it) => it.GetEffectManager()!.GetAllEffects().Exists(effect => effect is ModifyStat { stat: UnitStat.Sight });
        Assert.That(Array.ConvertAll(there, IsDimmed), Is.All.True);
    }

    [Test]
    public void AnEnemyThatIsCalledStandsThereUntilItIsStruckOrTheTimeIsOver()
    {
        PlayAlone();
        Hero.Position = Room.center + new Vector2(-3, 2.5f); // far away, since the enemy that is not called fights him and would push the others aside
        UnitEnemy[] called = [.. Enumerable.Range(0, 3).Select(i => Room.AddEnemy(NewCultistMelee.Template, Room.center + new Vector2(-3, i - 1)))];
        Seconds(0.5);
        var bell = Room.center + new Vector2(1, -1.4f);
        Room.CallEnemies(it => it != called[2], 6, bell, apart: new(0.7f, 0));
        Seconds(4);
        bool IsThere(UnitEnemy it) => Vector2.Distance(it.Position, bell) < 2.5f && it.currentState is Distracted;
        Assert.That(Array.ConvertAll(called, IsThere), Is.EqualTo((bool[])[true, true, false]));

        called[0].SetDamage(new(DamageType.Physical, 1), default);
        Steps(2);
        Assert.That(Array.ConvertAll(called, IsThere), Is.EqualTo((bool[])[false, true, false]), "a blow ends the call for this enemy");

        Seconds(8);
        Assert.That(Array.Exists(called, it => it.currentState is Distracted), Is.False);
    }

    [Test]
    public void AThingThatRollsHurtsEachUnitOnceAndStopsAtTheWall()
    {
        PlayAlone();
        Hero.Position = Room.center + new Vector2(-2, -1.4f);
        var enemy = Room.AddEnemy(NewCultistMelee.Template, Room.center + new Vector2(1, -1.4f));
        enemy.isFrozen = true;
        enemy.agent!.Enabled = false;
        var trolley = Place(it =>
        {
            it.Add(new BoxCollider { Size = new(0.6f, 0.4f), IsTrigger = true });
            it.Add(new Rolls { half = new(0.4f, 0.4f), effects = [EffectWords.Read("Physical 4")], toHero = [EffectWords.Read("Physical 1")] });
        }, Room.center + new Vector2(-4, -1.4f));
        float before = Health;
        trolley.Get<Rolls>()!.Roll(Vector2.UnitX, 60);
        Seconds(3);
        Assert.That(before - Health, Is.EqualTo(1));
        Assert.That(LostHealth(enemy), Is.EqualTo(4));
        Assert.That(trolley.Get<Rolls>()!.isRolling, Is.False);
        Assert.That(Room.IsPointWithinRoom(trolley.Position));
    }

    [Test]
    public void AThingThatRollsAgainstADoorDoesNotBlockIt()
    {
        PlayAlone("catacombs/cold_room");
        var before = Room.allDoors.First(it => it.props.width == Door.Height).GetPlayerPosition();
        var outwards = new Vector2(before.X > Room.center.X ? 1 : -1, 0);
        Hero.Position = Room.center;
        var gurney = LooseThings.RollingGurney.Instantiate(before - 4 * outwards, parent: Room.roomPropsContainer);
        gurney.Get<Rolls>()!.Roll(outwards, 5.5f);
        Seconds(3);
        Assert.That(Vector2.Distance(before, gurney.Position), Is.InRange(1.3f, 2));
    }
}
