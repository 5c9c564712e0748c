using LanternsBelow;

/// <summary>What an enemy leaves in his room when he dies, also if the hero is in another room.</summary>
public sealed class EnemyLegacyTests : FreshWorld
{
    [Test]
    public void AnEnemyWhoseRoomIsLeftRestsAndOneThatWasDyingIsDead()
    {
        UnitEnemy fighter = MeetEnemy("Enemies/NewCultistMelee", new(3, 0)), dying = Room.AddEnemy(NewCultistMelee.Template, Room.center);
        Steps(20);
        dying.Die();
        Steps(2);
        Assert.That(fighter.currentState, Is.Not.InstanceOf<CommonIdleState>());
        Assert.That(dying.diedCompletely, Is.False);

        Room.Object.Active = false;
        Assert.That(fighter.currentState, Is.InstanceOf<CommonIdleState>());
        Assert.That(dying.diedCompletely);

        Room.Object.Active = true;
        Seconds(1);
        Assert.That(fighter.currentState, Is.Not.InstanceOf<CommonIdleState>());
        Assert.That(dying.isDead);
        Assert.That(dying.spriteRenderer.Enabled, Is.False);
    }

    internal static readonly Template
        Headstrong = Of("Headstrong", () => new ConstructFast { flyingHeadSpawnChance = 100 }), Headless = Of("Headless", () => new ConstructFast { flyingHeadSpawnChance = 0 }),
        Splitter = Of("Splitter", () => new Slug { deathDivisionChance = 100 });

    static Template Of(string name, Func<UnitEnemy> make) => new("Test/" + name, it => it.AddEnemy(make()));

    /// <summary>An enemy who comes out of a body belongs to the body's room, and keeps its doors shut.</summary>
    [TestCase("Headstrong", false, ExpectedResult = 1, TestName = "{m}: a head goes on alone")]
    [TestCase("Headstrong", true, ExpectedResult = 1, TestName = "{m}: a head goes on alone when the hero has left meanwhile")]
    [TestCase("Headless", false, ExpectedResult = 0, TestName = "{m}: a head may die with its body")]
    [TestCase("Splitter", false, ExpectedResult = 2, TestName = "{m}: a slug becomes two")]
    [TestCase("Splitter", true, ExpectedResult = 0, TestName = "{m}: a slug stays one when the hero has left")]
    public int WhoComesOutOfABody(string kind, bool isRoomLeft)
    {
        Play();
        RemoveEnemies();
        var (room, body) = (Room, Room.AddEnemy(new[] { Headstrong, Headless, Splitter }.First(it => it.Name == kind), Room.center));
        Steps(2);
        body.Die();
        Assert.That(room.isLiveMonsters, Is.EqualTo(body.hasSuccessor));

        if (isRoomLeft) room.Object.Active = false;
        for (int i = 0; i < 180 && !body.diedCompletely; i++)
        {
            Assert.That(room.isLiveMonsters, Is.EqualTo(kind != "Headless"));
            Steps(1);
        }
        Assert.That(room.enemyList.Contains(body), Is.False);
        Assert.That(room.isLiveMonsters, Is.EqualTo(room.enemyList.Count > 0));
        return room.enemyList.Count;
    }
}
