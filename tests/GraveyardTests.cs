using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.Localization;
using LanternsBelow.UnitMessage;

/// <summary>Scenes of Nobody's Churchyard, and of Gallows Hill in 1692.</summary>
public sealed class GraveyardTests() : LandTests("graveyard")
{
    /// <summary>Logged when a thing saves the game, since a single room has no story.</summary>
    const string NoStory = "Current Story is empty. Cannot save progress";



    /// <summary>Enters a feast, where the hero is asked whom he drinks to, and gives this answer.</summary>
    void DrinkTo(int word)
    {
        Enter("graveyard/festival_green");
        Until(() => EventDialogManager.currentDialog != null, "somebody greets the hero");
        Say(Texts.AndWhoIsMissing);
        Say(word);
    }

    static bool DoFiresBurn() => Room.Object.AllBelow<FestivalFireController>().Exists(it => it.fire1 is { Active: true });

    [Test]
    public void TheRightWordEndsTheFeastInPeace()
    {
        DrinkTo(Texts.Absent);
        Say(Texts.SleepWell);
        Steps(200);
        Assert.That(Room.enemyList, Is.Empty);
        Assert.That(DoFiresBurn(), Is.False);
        log.Remove(NoStory);
    }

    [TestCase(Texts.NobodyToDrinkTo)]
    [TestCase(Texts.Everybody)]
    public void AWrongWordMakesTheWholeFeastFight(int word)
    {
        DrinkTo(word);
        AssertAllFight();
    }

    [Test]
    public void ABlowMakesTheWholeFeastFightAndNobodyAsksTheHeroAnything()
    {
        Enter("graveyard/festival_green");
        Room.Object.AllBelow<EnemyNPC>()[3].SetDamage(new(DamageType.Physical, 1), default);
        AssertAllFight();
        Assert.That(EventDialogManager.currentDialog, Is.Null);
    }

    void AssertAllFight()
    {
        Steps(200);
        Assert.That(Room.enemyList, Has.Count.EqualTo(10));
        Assert.That(DoFiresBurn());
        log.Remove(NoStory);

        KillEnemies();
        Until(() => Room.pickableItemsContainer.AllBelow<InventoryItem>().Exists(it => it.itemId == "Mourner's Ring"), "the last of them leaves his ring");
    }

    [Test]
    public void TheGhoulTakesOneOfTheForgottenDeadAlong()
    {
        DebugProps._hero = true;
        DebugProps.hero = HeroType.Ghoul;
        Enter("graveyard/crypt_to_let");
        Tale.Receive(0, "Judges Spectacles").Run();
        var crypt = Find<CryptEntrance>();
        crypt.Use(Hero);
        Say(Texts.NobodyItSeems);
        Say(Texts.PardonUsWeBelieve);
        Room.enemyList[^1].Die();
        Until(() => IsTalking, "he sees who lies there");
        Assert.That(EventDialogManager.currentDialog!.answers.Select(it => it.answerId), Is.EqualTo(new[] { Texts.MrFinchNeverTired, Texts.MissDupreeQuick }));

        Say(Texts.MissDupreeQuick);
        Assert.That(Hero.inventory.allItems.Exists(it => it.item?.data?.Id == "Dancers Slipper"));
        Assert.That(GameAchievemntsController.data.GetStringValue("g1"), Is.EqualTo("1"), "the save knows whom he has chosen");
        log.Remove(NoStory);
    }

    [TestCase(20, 0, TestName = "{m}: a hero who is only pressed against the edge does not fall in")]
    [TestCase(400, 2, TestName = "{m}: a hero who is thrown falls in")]
    public void WhoeverIsThrownIntoAnOpenGraveHurtsHimselfAndClimbsOut(float push, float hurt)
    {
        Enter("graveyard/thirteenth_plot");
        var grave = Find<Pit>();
        Hero.Position = grave.Position + new Vector2(0, 1.2f);
        Seconds(1);
        float health = Health;
        Hero.SetEffect(new Push { value = push, vector = new(0, -1), useVector = true }, Hero.Position);
        Seconds(0.5);
        Assert.That(health - Health, Is.EqualTo(hurt));
        bool isInside = !Hero.mainSprite.Enabled;
        Assert.That(isInside, Is.EqualTo(hurt > 0));

        Seconds(1.5);
        Assert.That(Hero.mainSprite.Enabled);
        Assert.That(Hero.Position.Y, Is.GreaterThan(grave.Position.Y), "he stands where he fell in");
    }

    [Test]
    public void TheNightHunterLeavesAndReturnsAndTheWitchJoinsForGood()
    {
        Enter("graveyard/gallows_altar");
        var hunter = Room.enemiesContainer.GetBelow<NightHunter>()!;
        Until(() => hunter.isElsewhere, "he leaves");
        Until(() => CanAct, "the hero may move");
        LeaveAndComeBack();
        Steps(110);
        Assert.That(hunter.isElsewhere, "he comes only when he is called");

        Hero.Position = Room.Object.GetBelow<WitchUnlockNightHunterReturnCollider>()!.Position;
        Until(() => !hunter.isElsewhere, "he returns");
        var witch = Room.Object.GetBelow<WitchUnlock>()!;
        Assert.That(witch.isActivate, "she cannot be spoken to during the fight");
        Assert.That(UserProfileController.profile!.globalHeroProgress!.IsUnlocked(HeroType.Witch), Is.False);

        hunter.Die();
        Until(() => !witch.isActivate && CanAct, "she stands at the steps");
        witch.Use(Hero);
        Say(Texts.Maam);
        Say(Texts.YouAreFreeToGoMaam);
        Until(() => UserProfileController.profile!.globalHeroProgress!.IsUnlocked(HeroType.Witch), "she joins");
        Assert.That(witch.Object.Active, Is.False);

        Scene.Load("MainMenu");
        Seconds(1);
        Enter("graveyard/gallows_altar");
        Seconds(5);
        Assert.That(Room.Object.GetBelow<WitchUnlock>(), Is.Null);
        Assert.That(Room.enemiesContainer.GetBelow<NightHunter>()!.currentState, Is.Not.InstanceOf<NightHunterDisabled>());
    }

    [Test]
    public void NothingOnTheHillIsYoungerThan1692()
    {
        Play("Graveyard_Witch_prolog");
        var zone = Zone;
        string[] found = [.. zone.roomCatalog.SelectMany(it => it.GetAllChests()).SelectMany(it => it.additionalItems).Select(it => it.Id).Distinct()];
        Assert.That(found, Is.Not.Empty.And.SubsetOf(GallowsHillZone.Old));

        foreach (var enemy in zone.zoneConfig.zonePossibleMonsters.SelectMany(it => it.zonePossibleMonsters))
            if (enemy.Prototype.Get<UnitMessages>() is { } words)
                foreach (var pool in (UnitMessagePool[])[words.firstSeenPlayer, words.battle, words.die, words.loseSightOfPlayer, words.playerIsDead])
                    Assert.That(pool.messagesId, Is.All.InRange(19600, 19799), $"{enemy.Name} says only what was written for 1692");
    }
}
