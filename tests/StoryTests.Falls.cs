using LanternsBelow;

/// <summary>What the hero has after he has died, and begins again in the hub or at the last save.</summary>
public sealed partial class StoryTests
{
    /// <summary>He loses only what he carried. Nothing is lost or doubled that he has put into a post box, or taken out of it, on the way.</summary>
    /// <param name="sent">what he puts into a post box on the way, which leads to the storage of the hub</param>
    /// <param name="fetched">what he takes out of it</param>
    [TestCase("", "", "Ankh Chocolate", "Grenade", TestName = "{m}: he sent nothing")]
    [TestCase("Ankh", "", "Ankh Chocolate", "Grenade", TestName = "{m}: he sent home what he had brought")]
    [TestCase("", "Grenade", "Ankh Chocolate", "Grenade", TestName = "{m}: he had something sent to him")]
    [TestCase("Molotov Ankh", "Grenade", "Ankh Chocolate", "Grenade Molotov", TestName = "{m}: he sent home what he had found")]
    [TestCase("Chocolate", "", "Ankh Chocolate", "Chocolate Grenade", TestName = "{m}: he brought one of these, and found another")]
    public void ADeadHeroHasWhatHeLeftTheHubWith(string sent, string fetched, string pockets, string shelves)
    {
        Begin();
        var storage = PlayerInventoryManager.GetCurrentStorageInventory();
        for (int i = 0; i < storage.allItems.Count; i++) storage.DeleteItem(i);
        Pockets.money = 10;
        Move("Ankh Chocolate", from: null, Pockets);
        Move("Grenade", from: null, storage);
        PlayerInventoryManager.SaveInventoryStateOutSaveRoom();
        Pockets.money = 900;
        Move("Chocolate Molotov", from: null, Pockets);
        Move(sent, Pockets, storage);
        Move(fetched, storage, Pockets);
        GamePlayStateManager.Inst!.SaveCurrentZoneProgress();
        Move("Chocolate", Pockets, to: null); // as if eaten
        GamePlayStateManager.Inst.SaveCurrentZoneProgress();
        GamePlayStateManager.Inst.ReturnToSaveRoom();
        Assert.That(Story.inventory.money, Is.EqualTo(10));
        Assert.That(Story.caseData.zoneList.isSaveZone);
        Assert.That(Story.caseData.zoneSaveData, Is.Null);
        Assert.That(In(Story.inventory), Is.EqualTo(pockets));
        Assert.That(In(UserProfileController.profile!.globalHeroProgress!.storage), Is.EqualTo(shelves));

        static string In(InventoryData it) => string.Join(' ', it.items.SelectMany(slot => Enumerable.Repeat(slot.itemId, slot.amount)).Order(StringComparer.Ordinal));

        static void Move(string items, Inventory? from, Inventory? to)
        {
            foreach (string id in items.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                int slot = from?.allItems.FindIndex(it => it.item?.data?.Id == id) ?? 0;
                if (from?.allItems[slot].item is { count: > 1 }) from.DecreaseStackable(slot);
                else from?.DeleteItem(slot);
                to?.TryAddItem(Pile(id));
            }
        }
    }

    /// <summary>The death screen shows an unused item that would have helped: chocolate against madness, an aid kit against wounds.</summary>
    [TestCase(DeathReasons.Fire, "AidKit_Small"), TestCase(DeathReasons.Mental, "Chocolate")]
    public void TheDeathScreenShowsWhatWouldHaveSavedTheHero(DeathReasons reason, string unused)
    {
        PlayAlone();
        foreach (string id in (string[])["Cold Coffee", "Chocolate", "AidKit_Small"]) Give(id);
        Hero.HardDieWithReason(reason);
        Seconds(5);
        Assert.That(Scene.Find<UIDieScreen>()!.unused.itemSlot?.item?.data?.Id, Is.EqualTo(unused));
    }

    /// <summary>Sleep in the hub gives back a part of the mind, and heals wounds.</summary>
    [Test]
    public void AHeroWhoDiedMadHasTheMindOfTheLastSaveAndCanSleepInTheHub()
    {
        Begin("Save_LowerLight");
        GameAchievemntsController.data.SetIntValue(SaveRoomController.FirstEnterKey, 1);
        Hero.playerStatsManager.ChangeMindValue(-95);
        GamePlayStateManager.Inst!.SaveCurrentZoneProgress();
        Hero.playerStatsManager.ChangeMindValue(-95);
        Seconds(5);
        UIGameCommonButtons.RestartGamePlay();
        UntilPlayBegins();
        Assert.That(Hero.playerStatsManager.mind.Value, Is.EqualTo(5));

        Seconds(5);
        Hero.effectsManager.SetEffect(GlobalBundles.Get(GlobalEffectName.BrokenLeg));
        foreach (var bed in Scene.All<SaveRoomHammock>()) bed.Use(Hero);
        Seconds(5);
        Assert.That(Hero.playerStatsManager.mind.Value, Is.EqualTo(60));
        Assert.That(Hero.effectsManager.isWounded, Is.False);
        Assert.That(CanAct);
    }

    /// <summary>After each death some help lies on the floor, but only as much as the hero lacks, so that dying does not pay.</summary>
    /// <param name="carried">what he has with him already</param>
    /// <param name="spared">how many things less lie there for that</param>
    [TestCase("", 0), TestCase("AidKit_Big", 1)]
    public void AHeroWhoDiesAgainAndAgainHasTheWoundsOfTheLastSaveAndFindsHelp(string carried, int spared)
    {
        Begin();
        if (carried != "") Give(carried);
        GlobalEffectName[] saved = [GlobalEffectName.InnerBleeding, GlobalEffectName.AzathothCurse, GlobalEffectName.TenYearsOff];
        foreach (var it in (GlobalEffectName[])[.. saved, GlobalEffectName.Smoke]) Hero.effectsManager.SetEffect(GlobalBundles.Get(it).GetCopy());
        GamePlayStateManager.Inst!.SaveCurrentZoneProgress();
        for (int falls = 1; falls < 4; falls++)
        {
            Hero.HardDieWithReason(DeathReasons.Wounds);
            Seconds(5);
            UIGameCommonButtons.RestartGamePlay();
            UntilPlayBegins();
            var help = Scene.All<InventoryItem>().Where(it => it.item?.data?.Id is "AidKit_Big" or "Chocolate" or "Ankh");
            int allHelp = falls < 3 ? 4 : 5; // the third time there is a charm too
            Assert.That(help.Select(it => it.amount), Is.EqualTo(Enumerable.Repeat(1, allHelp - spared)));
            Assert.That(Hero.effectsManager.GetGlobalEffects().Select(it => it.name), Is.EqualTo(saved));
        }
        Assert.That(DataBaseManager.GetItem("Ankh")!.isSellable, Is.False, "help that is found after a death cannot be sold");

        Give("Ankh");
        Hero.Die();
        Seconds(10);
        Assert.That(Hero.isDead, Is.False);
        Assert.That(Story.isFallen, Is.False);
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.battleScreen));
    }
}
