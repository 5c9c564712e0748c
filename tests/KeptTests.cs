/*
 * Wins something, leaves the game a few frames later, continues it and checks that nothing won is
 * missing. Wins supplies the zones, heroes and actions; WhatIsWonIsKept runs each action once
 * undisturbed as a reference, then once for each pair of ways and moments. Begin gives each run
 * its own folder but the same seeds, so the texts that Look returns can be compared. Settle has to
 * come before Look, because dialogs and events that are still running would change the picture.
 */
using System.Reflection;
using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>What a hero has won stays won, whenever and however the player leaves the game afterwards.</summary>
public sealed class KeptTests : ZoneWalk
{
    /// <summary>So many frames after a win the game is left.</summary>
    static readonly int[] moments = [2, 25, 119];

    /// <summary>
    /// Leave handles the first two by name and treats anything else as quitting, so a new way needs
    /// a case of its own there.
    /// </summary>
    static readonly string[] ways = ["tries again", "goes to the menu", "quits"];

    /// <summary>
    /// Begin counts this up to name the folder of a run, and Leave uses the same number to find the
    /// saves again after the restart.
    /// </summary>
    int runs;

    /// <summary>What can be won, and how: things, money, the thanks of heroes who join, the last room.</summary>
    static IEnumerable<TestCaseData> Wins()
    {
        // NUnit collects the cases before a game runs, so each action only says what to do. Zone,
        // Room and Hero inside it are looked up when the test calls it, ten times for each case:
        // once as reference and nine times for the ways and moments.
        yield return Win("a lamp", "Catacombs_Detective", HeroType.Detective, () =>
        {
            // The added money must come back together with what the lamp gives.
            Hero.inventory.money += 55;
            GoTo("KeepersLamp").Get<RoomObjectTrigger>()!.Use(Hero);
        });
        yield return Win("a chest", "Catacombs_Detective", HeroType.Detective, () =>
        {
            // The comparison of types leaves out classes derived from Chest, which an "is" would
            // let in.
            var chest = Zone.roomCatalog.SelectMany(it => it.GetAllChests()).First(it => it.type == ChestType.RareChest && it.GetType() == typeof(Chest));
            Enter(chest.Object.GetAbove<Room>()!);
            chest.Use(Hero);
        });
        yield return Win("a purchase", "Catacombs_Detective", HeroType.Detective, () =>
        {
            // Things in rooms that the hero has not entered may be inactive, so they are searched
            // too. The seller must take money, since that is what the hero is given below.
            var seller = Zone.roomCatalog.SelectMany(it => it.Object.AllBelow<Seller>(inactiveToo: true)).First(it => it.property.currency == ShopCurrency.Money);
            Enter(seller.Object.GetAbove<Room>()!);
            Hero.inventory.money = 500;
            Shop.ShowShop(seller.property);
            // A purchase that is refused fails here and is not mistaken for one that was lost.
            Assert.That(Shop.SellItem(Hero.inventory, Shop.getShopItems[0], ShopCurrency.Money));
        });
        yield return Win("an altar", "Mansion_Detective_prolog", HeroType.Detective, () =>
        {
            var altar = Zone.roomCatalog.SelectMany(it => it.Object.AllBelow<Altar>(inactiveToo: true)).First();
            Enter(altar.Object.GetAbove<Room>()!);
            altar.Use(Hero);
            Steps(40); // the altar acts only then
        });
        yield return Win("the Professor", "Catacombs_Detective", HeroType.Detective, () =>
            Array.ForEach(GoTo("ProfessorCell").Get<ProfessorUnlockSwitcherHelper>()!.trueEvents, it => it.Run()));
        yield return Win("the Professor's thanks", "Catacombs_Detective", HeroType.Detective, () =>
        {
            var cell = GoTo("ProfessorCell");
            Array.ForEach(cell.Get<ProfessorUnlockSwitcherHelper>()!.trueEvents, it => it.Run());
            // What the first events began must end before the Professor is freed.
            Settle();
            // The method is called by its name as a string, so renaming it breaks this only when
            // the test runs.
            cell.Get<ProfessorUnlock>()!.Call("Unlock");
            UntilHeJoins(HeroType.Professor);
        });
        yield return Win("the Witch", "Graveyard_Detective", HeroType.Detective, () =>
        {
            // The enemies are left alive, because Finish needs a fight to win.
            Enter(Zone.roomCatalog.Find(it => it.Object.GetBelow<WitchUnlock>(inactiveToo: true) != null)!, isCleared: false);
            Finish();
        });
        yield return Win("the Witch's thanks", "Graveyard_Detective", HeroType.Detective, () =>
        {
            Enter(Zone.roomCatalog.Find(it => it.Object.GetBelow<WitchUnlock>(inactiveToo: true) != null)!, isCleared: false);
            Finish();
            Settle();
            Room.Object.GetBelow<WitchUnlock>()!.Call("Unlock");
            UntilHeJoins(HeroType.Witch);
        });
        yield return Win("the Thief", "Desert_Professor", HeroType.Professor, () => GoTo("Immured").Get<Immured>()!.OnSuccessfulQuestEvent());
        yield return Win("the Thief's thanks", "Desert_Professor", HeroType.Professor, () =>
        {
            GoTo("Immured").Get<Immured>()!.OnSuccessfulQuestEvent();
            Room.Object.GetBelow<Burglar>(inactiveToo: true)!.Leave();
            UntilHeJoins(HeroType.Thief);
        });
        // The second part of the name tells the hero: Catacombs_Detective and
        // Mansion_Detective_prolog both give Detective. A zone whose second part is no hero is
        // left out, and each name needs an underscore for that part to exist.
        foreach (string zone in Zones())
            if (Enum.TryParse(zone.Split('_')[1], out HeroType hero))
                yield return Win("the last room", zone, hero, () =>
                {
                    Enter(Zone.roomCatalog.Find(it => it.roomType == RoomType.Final)!, isCleared: false);
                    Finish();
                });

        // The display names replace the three arguments, and the zone among them keeps the many
        // cases of "the last room" apart.
        static TestCaseData Win(string name, string zone, HeroType hero, Action win) => new TestCaseData(zone, hero, win).SetArgDisplayNames(name, zone);
    }

    /// <summary>
    /// The zones are found by reflection among the public static fields of the game, so a new zone
    /// is tested without a change here.
    /// </summary>
    static IEnumerable<string> Zones() => from type in typeof(Scenes).Assembly.GetTypes()
                                          from field in type.GetFields(BindingFlags.Static | BindingFlags.Public)
                                          where field.FieldType == typeof(Asset<ZoneConfig>)
                                          select ((Asset)field.GetValue(null)!).Name;

    [TestCaseSource(nameof(Wins))]
    public void WhatIsWonIsKept(string zone, HeroType hero, Action win)
    {
        Begin(zone, hero);
        string before = Look();
        win();
        Settle();
        string won = Look();
        var done = ZoneSaveHelper.QuestsActivated();
        // A win that Look does not show could not be seen to be lost either.
        Assert.That(won, Is.Not.EqualTo(before));

        // Failures are collected, so one run of the test reports all pairs of way and moment that
        // lose something.
        List<string> lost = [];
        foreach (string way in ways)
            foreach (int moment in moments)
            {
                StartAgain();
                Begin(zone, hero);
                win();
                // There is no Settle here: the game must be left while the events of the win are
                // still running.
                Steps(moment);
                Leave(way);
                Settle();
                if (Look() is var now && now != won) lost.Add($"who {way} after {moment} frames has\n{now}\nand not\n{won}");
                lost.AddRange(done.Except(ZoneSaveHelper.QuestsActivated()).Where(it => !it.EndsWith(", met", StringComparison.Ordinal)) // remarks about things need not be kept
                    .Select(it => $"who {way} after {moment} frames has not done {it}"));
            }
        Assert.That(lost, Is.Empty);
    }

    void Begin(string zone, HeroType hero)
    {
        Files.Folder = Path.Combine(Folder, $"{++runs}"); // a new folder, so that no hero is free yet
        // The same seeds give the same zone and the same chances in each run; otherwise the texts
        // of Look would differ without any loss.
        LanternsBelow.ZoneGeneration.ZoneGenerator.useSeed = 1;
        Rng.Seed(1);
        BeginStory(zone, hero);
        // A hero who dies while the test waits would spoil the comparison.
        UnitPlayer.debugInvulnerability = true;
        Answer();
    }

    /// <summary>Leaves the game in one of three ways, and continues it.</summary>
    void Leave(string way)
    {
        switch (way)
        {
            case "tries again": UIGameCommonButtons.RestartGamePlay(); break;
            case "goes to the menu":
                UIGameCommonButtons.ReturnMainMenu();
                Until(() => Scene.Name == SceneLoader.MainMenu, "he is there");
                Seconds(0.5);
                StoryController.ContinueStory();
                break;
            default:
                // The game is told first, so that it can still save. After the restart the folder
                // must point to this run again before the profile is loaded, or the story would
                // continue from other files.
                Scene.TellQuitting();
                StartAgain();
                Files.Folder = Path.Combine(Folder, $"{runs}");
                Play();
                UserProfileController.Initialize();
                StoryController.ContinueStory();
                break;
        }
        Seconds(1.5);
        UntilPlayBegins();
        UnitPlayer.debugInvulnerability = true;
    }

    static void Enter(Room room, bool isCleared = true)
    {
        // The hero is moved only if he is elsewhere, but the change of room is announced in both
        // cases.
        if (room != Room) Zone.MoveToRoom(room);
        Zone.CallChangeRoom();
        if (isCleared) Clear();
        else Seconds(1);
    }

    static void UntilHeJoins(HeroType hero) => Until(() => UserProfileController.profile!.globalHeroProgress!.IsUnlocked(hero), "he joins");

    /// <summary>Moves the hero to the room with this thing, and returns the thing.</summary>
    static SceneObject GoTo(string thing)
    {
        // Only the direct children of the props of a room are searched, and First throws if none
        // has this name.
        var found = Zone.roomCatalog.SelectMany(it => it.roomPropsContainer.Children).First(it => it.Name == thing);
        Enter(found.GetAbove<Room>()!);
        return found;
    }

    /// <summary>Kills all enemies of the room and ends in the frame in which the fight is won. Some enemies begin only when they are spoken to.</summary>
    static void Finish()
    {
        int framesOfFight = 0;
        for (int i = 0; i < 1800; i++)
        {
            // If no fight has begun, from frame 720 on and every 60 frames the hero uses all that
            // is not yet activated. Doors, chests, altars and things to pick up are left out,
            // since they would move him or change what he has.
            if (i > 700 && framesOfFight == 0 && i % 60 == 0)
            {
                Hero.Position = Room.center;
                foreach (var it in Room.Object.AllBelow<IInteractiveItem>().Where(it => it is not (Door or PickableObject or Chest or Altar) && !it.isActivate)) it.Use(Hero);
            }
            if (Room.isLiveMonsters) framesOfFight++;
            // Enemies are killed only after 31 frames of fight. The return comes before the next
            // step, so the moments of the test count from the very frame of the victory.
            if (framesOfFight > 30)
            {
                KillEnemies();
                if (!Room.isLiveMonsters) return;
            }
            Steps(1);
            // An open dialog stops time, and the fight would never go on without an answer.
            if (Time.Scale == 0) Answer();
        }
        Assert.Fail($"Nobody comes in {Room.roomName}");
    }

    /// <summary>Waits until nothing more happens, and answers open dialogs.</summary>
    static void Settle()
    {
        // The twelve rounds run in any case, because one dialog or page may open only after
        // another has closed.
        for (int i = 0; i < 12; i++)
        {
            Seconds(1);
            Answer();
            ClosePage();
        }
    }

    /// <summary>Returns what the hero has, and what he has done.</summary>
    static string Look()
    {
        // What lies on the floor is counted with what is carried, so it does not matter how much
        // was picked up before leaving: 30 in the purse and 25 on the floor equal 55 in the purse.
        var lying = Zone.roomCatalog.SelectMany(it => it.pickableItemsContainer.Children).Where(it => !it.IsDestroyed).Select(it => it.Get<PickableObject>()).ToArray();
        int openChests = Zone.roomCatalog.SelectMany(it => it.GetAllChests()).Count(it => it.isOpenFake);
        // A stack of three gives its name three times. The names are sorted below, so the place of
        // a thing in the bag or the zone makes no difference.
        var carried = Hero.inventory.allItems.Where(it => it.isOccupied).SelectMany(it => Enumerable.Repeat(it.item!.data!.Id, it.item.count));
        return $"""
            room {Room.number}, {(Room.isLiveMonsters ? "a fight" : "peace")}, open chests {openChests}, here {Room.Object.AllBelow<Chest>().Count}
            money {Hero.inventory.money + lying.OfType<Money>().Sum(it => it.amount)}, findings {Hero.inventory.investigate + lying.OfType<Intelligence>().Sum(it => it.amount)}
            things {string.Join(' ', lying.OfType<InventoryItem>().Select(it => it.itemId).Concat(carried).Order(StringComparer.Ordinal))}
            heroes {string.Join(' ', UserProfileController.profile!.globalHeroProgress!.heroesProgress.Where(it => it.isUnlock).Select(it => it.hero))}
            effects {string.Join(' ', Hero.effectsManager.GetGlobalEffects().Select(it => it.name))}
            """;
    }
}
