namespace LanternsBelow;

/// <summary>
/// Short methods to write scenes with: most make one event, such as a line, a sound or a dialog, and the others join events or tie them to a thing. A scene
/// file says "using static LanternsBelow.Tale", and lists its events in their order. A test reads all scenes, and reports what the player would not notice.
/// </summary>
public static partial class Tale
{
    /// <summary>Finds an item by its name in the table, also while the zone is being built.</summary>
    public static ItemData Item(string name) =>
        (Asset<ItemData>?)Array.Find(ItemTable.Items, it => it.Name == name) ?? throw new ArgumentException($"There is no item {name}");

    /// <summary>Shows a line over the hero's head.</summary>
    public static GamePlayEvent Line(int text) => new ShowPlayerTextEvent { textId = text, color = new(0.93f, 0.88f, 0.74f) };

    /// <summary>Shows a line over the hero's head, for each hero another one. A hero without a line is silent.</summary>
    public static GamePlayEvent Line(params (HeroType Hero, int Text)[] lines) => ForHero([.. lines.Select(it => (it.Hero, Line(it.Text)))]);

    /// <summary>Does something else for each hero; nothing for a hero who is not named.</summary>
    public static GamePlayEvent ForHero(params (HeroType Hero, GamePlayEvent Then)[] parts) => new CallEvent
    {
        parts = [.. parts.Select(it => it.Then)],
        act = sender => Array.Find(parts, it => it.Hero == HeroPropertyManager.GetCurrenStorytHero().heroType).Then?.Run(sender),
    };

    public static GamePlayEvent Help(HelpPage page) => InPeace(new TutorialEvent { indexTutorialState = (int)page, isOnce = true });

    /// <summary>Changes the hero's numbers: "Health+24", "Mind-15". At least 10 mind are always left.</summary>
    public static GamePlayEvent ChangeStats(params string[] effects) =>
        new ChangePlayerStatsEvent { effects = [.. effects.Select(it => EffectWords.Read(it))], leastMindLeft = 10 };

    /// <summary>Drops money, findings and things where it happens.</summary>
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

    /// <summary>Runs one of the events, by chance.</summary>
    public static GamePlayEvent Any(params GamePlayEvent[] events) => Choose(() => Rng.Int(0, events.Length), events);

    /// <summary>Runs the event with the number that the function returns at that time.</summary>
    public static GamePlayEvent Choose(Func<int> which, params GamePlayEvent[] events) =>
        new CallEvent { parts = events, act = sender => events[which()].Run(sender) };

    public static GamePlayEvent All(params GamePlayEvent[] events) =>
        new CallEvent { parts = events, act = sender => Array.ForEach(events, it => it.Run(sender)) };

    /// <summary>Does one thing in the middle of a fight, another in peace.</summary>
    public static GamePlayEvent InAFight(GamePlayEvent then, GamePlayEvent otherwise) =>
        new CallEvent
        {
            parts = [then, otherwise], act = sender => (ZoneManager.instance?.actualRoom is { isLiveMonsters: true } ? then : otherwise).Run(sender),
        };

    /// <summary>Changes which enemies come from now on in this zone, by the name of their list.</summary>
    public static GamePlayEvent ChangeEnemies(string list) => Do(() =>
    {
        if (Array.Find(ZoneManager.instance!.zoneConfig.zonePossibleMonsters, it => it.name == list) is { } others)
            new ChangeEnemiesEvent { enemies = others }.Run();
    });

    /// <summary>Tells a story in parts over several runs: always the present part, until an answer goes on to the next with <see cref="TurnPage"/>.</summary>
    public static GamePlayEvent Serial(string name, params GamePlayEvent[] parts) =>
        Choose(() => Math.Clamp(Page(name), 0, parts.Length - 1), parts);

    public static GamePlayEvent TurnPage(string name) => Do(() => GameAchievemntsController.data.SetIntValue(name, Page(name) + 1));
    public static int Page(string name) => GameAchievemntsController.data.GetIntValue(name);

    public static GamePlayEvent Sound(string takes) => new PlaySoundEvent { sounds = AudioClip.LoadTakes(takes) };
    public static GamePlayEvent Shake(float seconds = 0.25f) => new CameraShakeEvents { shakeDuration = seconds };

    /// <summary>Spawns enemies one after the other, at these places seen from the thing.</summary>
    public static SpawnEnemiesEvent Come(Template enemy, params Vector2[] places) =>
        new() { delaySpawnTime = 0.6f, enemies = [.. places.Select(it => new SpawnEnemiesEvent.EnemySpawnPoint(it, enemy))] };

    /// <summary>Unlocks a hero, and shows his photograph.</summary>
    public static UnlockHeroEvent Joins(HeroType hero, int text) =>
        new() { hero = hero, text = text, heroPortret = Photograph(hero.ToString().ToLowerInvariant()) };

    /// <summary>Marks a testimony as found, and shows it in a window.</summary>
    /// <param name="sideStory">the number of the hero's side story that it ends</param>
    /// <param name="after">seconds until the window opens; all else happens at once</param>
    public static GamePlayEvent Register(string testimony, HeroType hero, int sideStory, float after = 0) =>
        All(Remember(char.ToLowerInvariant(hero.ToString()[0]) + $"{sideStory}", "1"), // such as "w2": the second one of the Witch
            new UnlockInfoEvent { info = new() { item = Item(testimony), messageUnlock = Texts.EnteredInTheRegister }, delay = after });

    public static GamePlayEvent Save() => new SaveZoneProgressEvent();

    /// <summary>Switches on all things with the key: see <see cref="WhenSwitched"/>.</summary>
    public static GamePlayEvent Switch(string key) => new SeterStatusCloneObjectEvent { isActivate = true, outRefTemplates = [new(key)] };

    public static GamePlayEvent Remember(string key, string value) => new ChangeGameplayAchievementEvent { achivement = new(key, value) };

    /// <summary>Does something later, but only what changes no save: the rest must happen at once (<see cref="GamePlayEvent.IsLasting"/>).</summary>
    public static GamePlayEvent Later(float seconds, params GamePlayEvent[] then) => new EventTimeDelay { timeDelay = seconds, events = then };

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

    /// <summary>Does something as soon as no fight goes on in the room.</summary>
    public static GamePlayEvent InPeace(params GamePlayEvent[] then) => new CallEvent
    {
        parts = then,
        act = sender =>
        {
            if (ZoneManager.instance is not { actualRoom.isLiveMonsters: true } zone)
            {
                All(then).Run(sender);
                return;
            }
            zone.RoomComplete += Go;

            void Go()
            {
                zone.RoomComplete -= Go;
                Later(0.5f, then).Run(sender); // after the doors have opened
            }
        },
    };

    /// <summary>Calls any other code.</summary>
    public static GamePlayEvent Do(Action act) => new CallEvent { act = _ => act() };

    extension(SceneObject it)
    {
        /// <summary>Does something when the hero uses it, but only once in a zone, also if the same thing stands in several rooms.</summary>
        public RoomObjectTrigger UsedOnce(params GamePlayEvent[] then)
        {
            RoomObjectTrigger trigger = new();
            trigger.gamePlayEvents = [it.MarkDone(trigger.Open), Do(trigger.Open), .. then];
            return it.Add(trigger);
        }

        /// <summary>Does something once, when the hero comes near.</summary>
        public void MetOnce(float distance, params GamePlayEvent[] then)
        {
            CollisionEventTrigger trigger = new() { isOneCallEvent = true };
            trigger.gamePlayEvents = [it.MarkDone(() => trigger.isUsed = true, it.Name + ", met"), .. then];
            var near = it.AddChild("Near"); // a child, so that it is on no layer that stops shots
            near.Add(new CircleCollider { Radius = distance, IsTrigger = true, ContactLayers = Layers.Player });
            near.Add(trigger);
        }

        /// <summary>Makes a thing ask each time that it is used, until an answer <see cref="Ends"/> it, or the event <see cref="Finish"/> does.</summary>
        /// <param name="picture">the thing's picture from then on</param>
        public QuestCloseObject Asks(GamePlayEvent question, string? picture = null)
        {
            QuestCloseObject thing = new() { closeEvent = question };
            thing.OnOpen = ShowOpen;
            thing.events = [it.MarkDone(() =>
            {
                thing.SetOpentStatus();
                ShowOpen();
            })];
            return it.Add(thing);

            void ShowOpen()
            {
                if (picture != null) it.Get<SpriteRenderer>()!.Sprite = StoryThings.Picture(picture);
            }
        }

        /// <summary>Makes a thing that <see cref="Asks"/> ask no more.</summary>
        public GamePlayEvent Finish() => Do(() => it.Get<QuestCloseObject>()!.Open());

        /// <summary>Does something when the key is switched on, in whatever room of the zone, also if this room was not entered yet.</summary>
        public void WhenSwitched(string key, Action then)
        {
            var copy = it.Add(new QuestStatusObjectHelper { sourceTemplateHash = key, OnActivate = then });
            it.Add(new EnterToRoomEventTrigger { OnEnterRoom = CatchUp });

            void CatchUp()
            {
                bool wasSwitched = ZoneManager.instance!.objectsStatus.GetStatus(copy, isActive: false);
                if (wasSwitched) then();
            }
        }

        /// <summary>Lets an enemy come out of the thing. When it is dead, the thing is done, and the other events happen.</summary>
        public GamePlayEvent Releases(Template enemy, Vector2 offset, params GamePlayEvent[] then)
        {
            var exit = it.Add(new QuestSpawnEnemy { enemy = enemy, offset = offset });
            return Do(() =>
            {
                if (it.Get<QuestCloseObject>() is not { } thing) return; // the hero has left the zone meanwhile
                thing.SetOpentStatus();
                it.Add(new ObserverEnemyDie { enemy = exit.SpawnEnemies(), OnDie = Finished });

                void Finished()
                {
                    thing.Open();
                    foreach (var next in then) next.Run(thing);
                }
            });
        }

        /// <summary>Shows a line above the thing or character, for those without a dialog.</summary>
        public GamePlayEvent Says(int text) => Do(() => GameUIMessages.DisplayUnitText(text, new(0.8f, 0.86f, 0.78f), it.Speaker));

        /// <summary>The speaker: the thing itself, or, if it only marks a place, the seller who stands there.</summary>
        SceneObject Speaker => it.GetBelow<SpriteRenderer>() != null ? it
            : it.GetAbove<Room>()?.Object.AllBelow<Seller>().Find(seller => Vector2.Distance(seller.Position, it.Position) < 2)?.Object ?? it;

        /// <summary>Does something when the room can be seen for the first time.</summary>
        public void EnteredOnce(params GamePlayEvent[] then)
        {
            EnterToRoomEventTrigger trigger = new() { delay = 0.8f };
            trigger.gamePlayEvents = [it.MarkDone(() => trigger.isStarted = true, it.Name + ", entered"), .. then];
            it.Add(trigger);
        }

        /// <summary>Marks a thing as done in the zone and in its save. Each thing that happens only once begins with this event.</summary>
        /// <param name="restore">makes the thing look done: called in a resumed zone and for copies in other rooms, but not when this event runs</param>
        /// <param name="name">under which it is saved, if not the object's</param>
        public GamePlayEvent MarkDone(Action restore, string? name = null)
        {
            var status = it.Add(new QuestStatusHelper { questKey = name ?? it.Name, OnActivate = restore });
            return Do(status.FinishAll);
        }

        /// <summary>Does something the first time that it is run in this zone, and nothing afterwards.</summary>
        public GamePlayEvent FirstTime(string name, params GamePlayEvent[] then)
        {
            bool isOver = false;
            var happens = All([it.MarkDone(() => isOver = true, name), .. then]);
            return new CallEvent
            {
                parts = then,
                act = sender =>
                {
                    if (isOver) return;
                    isOver = true;
                    happens.Run(sender);
                },
            };
        }
    }

    sealed class CallEvent : GamePlayEvent
    {
        public required Action<object?> act;

        /// <summary>The events that this one may run.</summary>
        public GamePlayEvent[] parts = [];

        public override bool IsLasting => Array.Exists(parts, it => it.IsLasting);
        public override bool IsRemark => parts.Length > 0 && Array.TrueForAll(parts, it => it.IsRemark);
        public override void Run(object? sender) => act(sender);
    }
}
