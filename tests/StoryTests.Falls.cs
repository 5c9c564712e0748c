using LanternsBelow;

/// <summary>What the hero has left after his death.</summary>
public sealed partial class StoryTests
{
    /// <summary>He loses only what he carried. Nothing is lost or doubled that he has put into a post box, or taken out of it, on the way.</summary>
    [TestCase("", "", "Ankh Chocolate", "Grenade", TestName = "He touched nothing")]
    [TestCase("Ankh", "", "Ankh Chocolate", "Grenade", TestName = "He sent home what he had from there")]
    [TestCase("", "Grenade", "Ankh Chocolate", "Grenade", TestName = "He had something sent to him")]
    [TestCase("Molotov Ankh", "Grenade", "Ankh Chocolate", "Grenade Molotov", TestName = "He sent home what he had found")]
    [TestCase("Chocolate", "", "Ankh Chocolate", "Chocolate Grenade", TestName = "He had one of these, and found another")]
    public void WhoDiesHasWhatHeLeftTheHubWith(string sent, string fetched, string pockets, string shelves)
    {
        Begin();
        var storage = PlayerInventoryManager.GetCurrentStorageInventory();
        for (int i = 0; i < storage.allItems.Count; i++) storage.DeleteItem(i);
        Pockets.money = 10;
        Move("Ankh Chocolate", null, Pockets);
        Move("Grenade", null, storage);
        PlayerInventoryManager.SaveInventoryStateOutSaveRoom();
        Pockets.money = 900;
        Move("Chocolate Molotov", null, Pockets);
        Move(sent, Pockets, storage);
        Move(fetched, storage, Pockets);
        GamePlayStateManager.Inst!.SaveCurrentZoneProgress();
        Move("Chocolate", Pockets, null); // as if eaten
        GamePlayStateManager.Inst.SaveCurrentZoneProgress();
        GamePlayStateManager.Inst.ReturnToSaveRoom();
        Assert.That((Story.inventory.money, Story.caseData.zoneList.isSaveZone, Story.caseData.zoneSaveData), Is.EqualTo((10, true, (ZoneSaveData?)null)));
        Assert.That((In(Story.inventory), In(UserProfileController.profile!.globalHeroProgress!.storage)), Is.EqualTo((pockets, shelves)));

        static string In(InventoryData it) => string.Join(' ', it.items.SelectMany(slot => Enumerable.Repeat(slot.itemId, slot.amount)).Order(StringComparer.Ordinal));

        static void Move(string items, Inventory? from, Inventory? to)
        {
            foreach (string id in items.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                int slot = from?.allItems.FindIndex(it => it.item?.data?.Id == id) ?? 0;
                if (from?.allItems[slot].item is { count: > 1 }) from.DecreaseStackable(slot);
                else from?.DeleteItem(slot);
                to?.TryAddItem(new() { data = DataBaseManager.GetItem(id) });
            }
        }
    }

    /// <summary>The death screen shows an unused item that would have helped: chocolate against madness, an aid kit against wounds.</summary>
    [TestCase(DeathReasons.Fire, "AidKit_Small"), TestCase(DeathReasons.Mental, "Chocolate")]
    public void WhoDiesSeesWhatWouldHaveSavedHim(DeathReasons reason, string unused)
    {
        PlayAlone();
        foreach (string id in (string[])["Cold Coffee", "Chocolate", "AidKit_Small"]) ItemActionManager.TryAddItem(new() { data = DataBaseManager.GetItem(id) });
        Hero.HardDieWithReason(reason);
        Steps(300);
        Assert.That(Scene.Find<UIDieScreen>()!.unused.itemSlot?.item?.data?.Id, Is.EqualTo(unused));
    }

    [Test]
    public void WhoLostHisMindBeginsAgainWithThatOfTheLastSaveAndCanSleep()
    {
        Begin("Save_LowerLight");
        GameAchievemntsController.data.SetIntValue(SaveRoomController.FirstEnterKey, 1);
        Hero.playerStatsManager.ChangeMindValue(-95);
        GamePlayStateManager.Inst!.SaveCurrentZoneProgress();
        Hero.playerStatsManager.ChangeMindValue(-95);
        Steps(300);
        UIGameCommonButtons.RestartGamePlay();
        UntilPlayBegins();
        Assert.That(Hero.playerStatsManager.mind.Value, Is.EqualTo(5));
        Steps(300);
        Hero.effectsManager.SetEffect(GlobalBundles.Get(GlobalEffectName.BrokenLeg));
        foreach (var bed in Scene.All<SaveRoomHammock>()) bed.Use(Hero);
        Steps(300);
        Assert.That((Hero.playerStatsManager.mind.Value, Hero.effectsManager.isWounded, GamePlayStateManager.Inst!.getInputState),
            Is.EqualTo((60f, false, InputCharacterState.Enable)));
    }

    /// <summary>He finds only as much help as he lacks, so that dying does not pay.</summary>
    [TestCase("", 0), TestCase("AidKit_Big", 1)]
    public void WhoFallsAgainAndAgainHasTheWoundsOfTheLastSaveAndFindsHelp(string carried, int spared)
    {
        Begin();
        if (carried != "") ItemActionManager.TryAddItem(new() { data = DataBaseManager.GetItem(carried) });
        GlobalEffectName[] saved = [GlobalEffectName.InnerBleeding, GlobalEffectName.AzathothCurse, GlobalEffectName.TenYearsOff];
        foreach (var it in (GlobalEffectName[])[.. saved, GlobalEffectName.Smoke]) Hero.effectsManager.SetEffect(GlobalBundles.Get(it).GetCopy());
        GamePlayStateManager.Inst!.SaveCurrentZoneProgress();
        for (int falls = 1; falls < 4; falls++)
        {
            Hero.HardDieWithReason(DeathReasons.Wounds);
            Steps(300);
            UIGameCommonButtons.RestartGamePlay();
            UntilPlayBegins();
            Assert.That(Scene.All<InventoryItem>().Count(it => it.item?.data?.Id is "AidKit_Big" or "Chocolate" or "Ankh"), Is.EqualTo((falls < 3 ? 4 : 5) - spared));
            Assert.That(Hero.effectsManager.GetGlobalEffects().Select(it => it.name), Is.EqualTo(saved));
        }
        Assert.That(DataBaseManager.GetItem("Ankh")!.isSellable, Is.False, "or falling would pay");
        ItemActionManager.TryAddItem(new() { data = DataBaseManager.GetItem("Ankh") });
        Hero.Die();
        Steps(600);
        Assert.That((Hero.isDead, Story.isFallen, GameplayUIManager.Inst!.currentActiveelement), Is.EqualTo((false, false, GamePlayUI.battleScreen)));
    }
}
