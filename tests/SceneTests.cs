using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.Localization;

/// <summary>The scenes of the story, played as the hero meets them.</summary>
public sealed class SceneTests : FreshWorld
{
    static UnitPlayer Hero => PlayerManager.instancePlayer!;
    static Room Room => ZoneManager.instance!.actualRoom!;

    /// <summary>Puts a thing into the only room, next to the hero, and everybody else out of it.</summary>
    static SceneObject Meet(string template, Vector2 offset = default)
    {
        Play();
        foreach (var enemy in Room.enemyList.ToArray()) enemy.Object.Destroy();
        Room.enemyList.Clear();
        var it = Assets.Load<Template>(template)!.Instantiate(Hero.Position + offset, parent: Room.roomPropsContainer);
        Steps(3);
        Room.CheckComplete();
        return it;
    }

    /// <summary>As the window does it.</summary>
    static void Say(int answer)
    {
        EventDialogManager.UseAnswer(EventDialogManager.currentDialog!.answers.First(it => it.answerId == answer));
        Steps(5);
    }

    static void Use() => Steps(3, Hands.Holding(default, Key.E));

    [Test]
    public void WhoSitsDownLosesAMemoryAndEverybodyGoesOnEating()
    {
        var dinner = Meet("House/Dinner", new(6, 0));
        Assert.That(Room.isBlockedDoorInRoom);
        Hero.playerStatsManager.ChangeHealthValue(-1);
        dinner.GetBelow<UnitNPC_Old>()!.Use(Hero);
        Say(10032);
        Say(10034);
        Steps(60);
        var stats = Hero.playerStatsManager;
        Assert.That((stats.health.Value, stats.mind.Value, Room.isBlockedDoorInRoom, Room.enemyList.Count), Is.EqualTo((stats.healthLimit.Value, 85f, false, 0)));
    }

    [TestCase("a word")]
    [TestCase("a shot at a guest")]
    [TestCase("a shot at the host")]
    public void WhoeverBreaksThePeaceFightsAllOfThem(string reason)
    {
        var dinner = Meet("House/Dinner", new(6, 0));
        var host = dinner.GetBelow<UnitNPC_Old>()!;
        switch (reason)
        {
            case "a word": host.Use(Hero); Say(10035); break;
            case "a shot at a guest": dinner.AllBelow<EnemyNPC>()[3].SetDamage(new(DamageType.Physical, 1), default); break;
            default: host.SetDamage(new(DamageType.Physical, 1), default); break;
        }
        Steps(2);
        Assert.That((Room.enemyList.Count, dinner.AllBelow<Unit>().Count), Is.EqualTo((7, 0)));
        foreach (var enemy in Room.enemyList.ToArray()) enemy.Die();
        Steps(60);
        Assert.That(Room.isComplete && !Room.isBlockedDoorInRoom);
    }

    [Test]
    public void ALineIsSaidOnceForAllThingsOfItsKind()
    {
        List<string> said = [];
        GameUIMessages.OnDisplayUnitText += (text, _, _) => said.Add(text);
        Meet("House/HonestClock");
        var copy = Assets.Load<Template>("House/HonestClock")!.Instantiate(Hero.Position, parent: Room.roomPropsContainer);
        Steps(3);
        Use();
        Steps(3);
        Use();
        Assert.That(said, Is.EqualTo(new[] { LocalizationManager.GetText(10005) }));
        Assert.That(copy.Get<RoomObjectTrigger>()!.isUsed);
    }
}
