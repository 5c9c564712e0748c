namespace LanternsBelow;

/// <summary>
/// Short methods to write scenes with. Those here make one event each, such as a line or a sound; the other files of this class make dialogs, join events, and
/// tie them to things. A scene file says "using static LanternsBelow.Tale", and lists its events in their order. A test reads all scenes, and reports what the
/// player would not notice.
/// </summary>
public static partial class Tale
{
    /// <summary>Shows a line over the hero's head.</summary>
    public static GamePlayEvent Line(int text) => new ShowPlayerTextEvent { textId = text, color = new(0.93f, 0.88f, 0.74f) };

    /// <summary>Shows a line over the hero's head, for each hero another one. A hero without a line is silent.</summary>
    public static GamePlayEvent Line(params (HeroType Hero, int Text)[] lines) => ForHero([.. lines.Select(it => (it.Hero, Line(it.Text)))]);

    public static GamePlayEvent Sound(string takes) => new PlaySoundEvent { sounds = AudioClip.LoadTakes(takes) };
    public static GamePlayEvent Shake(float seconds = 0.25f) => new CameraShakeEvents { shakeDuration = seconds };

    /// <summary>Opens a page of the help as soon as no fight goes on, unless the player has seen it before.</summary>
    public static GamePlayEvent Help(HelpPage page) => InPeace(new TutorialEvent { indexTutorialState = (int)page, isOnce = true });

    /// <summary>Opens the help page about the inventory a moment after the next new item is in it.</summary>
    public static GamePlayEvent ExplainPockets() => new CallEvent
    {
        act = sender =>
        {
            var pockets = PlayerManager.instancePlayer!.inventory;
            pockets.OnNewItemAdd += Go;

            void Go(ItemData item, int slot)
            {
                pockets.OnNewItemAdd -= Go;
                Later(1.5f, Help(HelpPage.Pockets)).Run(sender);
            }
        },
    };

    /// <summary>Changes the hero's numbers: "Health+24", "Mind-15". At least 10 mind are always left.</summary>
    public static GamePlayEvent ChangeStats(params string[] effects) =>
        new ChangePlayerStatsEvent { effects = [.. effects.Select(it => EffectWords.Read(it))], leastMindLeft = 10 };

    /// <summary>Drops money, findings and items where it happens.</summary>
    public static GamePlayEvent Drop(int money = 0, int findings = 0, params string[] items) =>
        new ItemsDropEvent { money = money, intelligence = findings, items = [.. items.Select(Item)] };

    /// <summary>Gives the hero money and items. What he has no room for lies at his feet.</summary>
    public static GamePlayEvent Receive(int money, params string[] items) => Do(() =>
    {
        var hero = PlayerManager.instancePlayer!;
        List<SceneObject> things = [.. items.Select(it => ChestItemUtility.MakeItem(Item(it).Id))];
        if (money > 0) things.Insert(0, ChestItemUtility.MakeMoney(money));
        ItemDroperHelper.DropItem(things, ZoneManager.instance!.actualRoom!, hero.Position);
        foreach (var it in things) it.Get<PickableObject>()!.Use(hero);
    });

    /// <summary>Takes an item from the hero.</summary>
    public static GamePlayEvent Take(string item) => new DeleteInventoryItemEvent { data = new() { item = Item(item), count = 1 } };

    /// <summary>Finds an item by its name in the table, also while the zone is being built.</summary>
    public static ItemData Item(string name) =>
        (Asset<ItemData>?)Array.Find(ItemTable.Items, it => it.Name == name) ?? throw new ArgumentException($"There is no item {name}");

    /// <summary>Spawns enemies one after the other, at these places seen from the thing.</summary>
    public static SpawnEnemiesEvent Come(Template enemy, params Vector2[] places) =>
        new() { delaySpawnTime = 0.6f, enemies = [.. places.Select(it => new SpawnEnemiesEvent.EnemySpawnPoint(it, enemy))] };

    /// <summary>Changes which enemies come from now on in this zone, by the name of their list.</summary>
    public static GamePlayEvent ChangeEnemies(string list) => Do(() =>
    {
        if (Array.Find(ZoneManager.instance!.zoneConfig.zonePossibleMonsters, it => it.name == list) is { } others)
            new ChangeEnemiesEvent { enemies = others }.Run();
    });

    /// <summary>Unlocks a hero, and shows his photograph.</summary>
    public static UnlockHeroEvent Joins(HeroType hero, int text) =>
        new() { hero = hero, text = text, heroPortret = Photograph(hero.ToString().ToLowerInvariant()) };

    /// <summary>Marks a testimony as found, and shows it in a window.</summary>
    /// <param name="sideStory">the number of the hero's side story that it ends</param>
    /// <param name="after">seconds until the window opens; all else happens at once</param>
    public static GamePlayEvent Register(string testimony, HeroType hero, int sideStory, float after = 0) =>
        All(Remember(char.ToLowerInvariant(hero.ToString()[0]) + $"{sideStory}", "1"), // such as "w2": the second one of the Witch
            new UnlockInfoEvent { info = new() { item = Item(testimony), messageUnlock = Texts.EnteredInTheRegister }, delay = after });

    /// <summary>Sets a flag that later stories know too. <see cref="MarkDone"/> is for what is done in this zone.</summary>
    public static GamePlayEvent Remember(string key, string value) => new ChangeGameplayAchievementEvent { achivement = new(key, value) };

    /// <summary>Switches on all things of the zone with the key: see <see cref="WhenSwitched"/>.</summary>
    public static GamePlayEvent Switch(string key) => new SeterStatusCloneObjectEvent { isActivate = true, outRefTemplates = [new(key)] };

    public static GamePlayEvent Save() => new SaveZoneProgressEvent();
}
