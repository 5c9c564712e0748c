using LanternsBelow;

/// <summary>What an enemy leaves in his room when he dies, also if the hero is in another room.</summary>
public sealed class EnemyLegacyTests : FreshWorld
{
    [Test]
    public void AnEnemyWhoseRoomIsLeftRestsAndOneThatWasDyingIsDead()
    {
        var fighter = MeetEnemy("Enemies/NewCultistMelee", new(3, 0));
        var dying = Room.AddEnemy(NewCultistMelee.Template, Room.center);
        Steps(20);
        dying.Die();
        Steps(2);
        Assert.That(fighter.currentState, Is.Not.InstanceOf<CommonIdleState>());
        Assert.That(dying.diedCompletely, Is.False);

        Room.Object.Active = false; // the hero leaves
        Assert.That(fighter.currentState, Is.InstanceOf<CommonIdleState>());
        Assert.That(dying.diedCompletely);

        Room.Object.Active = true;
        Seconds(1);
        Assert.That(fighter.currentState, Is.Not.InstanceOf<CommonIdleState>());
        Assert.That(dying.isDead);
        Assert.That(dying.spriteRenderer.Enabled, Is.False);
    }

    /// <summary>Kinds of which others come out when they die: a body whose head goes on alone, one whose head dies with it, and a slug that becomes two.</summary>
    internal static readonly Template
        Headstrong = Of("Headstrong", () => new ConstructFast { flyingHeadSpawnChance = 100 }),
        Headless = Of("Headless", () => new ConstructFast { flyingHeadSpawnChance = 0 }),
        Splitter = Of("Splitter", () => new Slug { deathDivisionChance = 100 });

    static Template Of(string name, Func<UnitEnemy> make) => new("Test/" + name, it => it.AddEnemy(make()));

    [Test]
    public void AHeadThatGoesOnAloneKeepsTheDoorsShut([Values] bool isRoomLeft) =>
        Assert.That(CountThoseWhoComeOutOf(Headstrong, isRoomLeft, keepsDoorsShut: true), Is.EqualTo(1));

    [Test]
    public void AHeadThatDiesWithItsBodyKeepsNoDoorShut() =>
        Assert.That(CountThoseWhoComeOutOf(Headless, isRoomLeft: false, keepsDoorsShut: false), Is.Zero);

    [Test]
    public void ASlugBecomesTwoUnlessTheHeroHasLeft([Values] bool isRoomLeft) =>
        Assert.That(CountThoseWhoComeOutOf(Splitter, isRoomLeft, keepsDoorsShut: true), Is.EqualTo(isRoomLeft ? 0 : 2));

    /// <summary>Lets an enemy die, and returns how many are in its room when it has died completely.</summary>
    /// <param name="isRoomLeft">whether the hero leaves meanwhile</param>
    /// <param name="keepsDoorsShut">whether the room has to count as one with living enemies while it dies</param>
    static int CountThoseWhoComeOutOf(Template kind, bool isRoomLeft, bool keepsDoorsShut)
    {
        Play();
        RemoveEnemies();
        var room = Room;
        var body = room.AddEnemy(kind, room.center);
        Steps(2);
        body.Die();
        Assert.That(room.isLiveMonsters, Is.EqualTo(body.hasSuccessor));

        if (isRoomLeft) room.Object.Active = false;
        for (int i = 0; i < 180 && !body.diedCompletely; i++)
        {
            Assert.That(room.isLiveMonsters, Is.EqualTo(keepsDoorsShut));
            Steps(1);
        }
        Assert.That(room.enemyList.Contains(body), Is.False);
        Assert.That(room.isLiveMonsters, Is.EqualTo(room.enemyList.Count > 0));
        return room.enemyList.Count;
    }
}
