using static LanternsBelow.LegenderyInfoItemDatabase;
using static LanternsBelow.SaveRoomStar;
using static LanternsBelow.StoryThings;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What can be used in the Lower Light, the hub to which the heroes return between zones.</summary>
public static class LowerLightScenes
{
    static readonly Colour Gold = new(1.35f, 1, 0.6f);

    public static readonly Template
        Arrival = new("Hub/Arrival", it =>
        {
            DialogEvent Welcome(int speaker, int words) =>
                Talk(speaker, "ardenvell", words, Answer(Texts.IllStayAWhile), Answer(Texts.LeaveThisStory).Word("NewStory"));
            var talk = it.Add(new DialogueOutTeleportController
            {
                legenderyInfo = Talk(Texts.Register, "", Texts.SomebodysWords, Answer(Texts.ReadIt, new ShowInfoBoardEvent()).Word("Open")),
                endStory = Welcome(Texts.RoadIsDark, Texts.ThereIsNoFurtherDown),
                later = [.. Enumerable.Range(Texts.YouWereGoneForALongWhile, 4).Select(words => Welcome(Texts.Ardenvell, words))], // four texts in a row
            });
            var door = it.AddChild("Door", at: new(0, -0.3f));
            door.Add(new SpriteRenderer { Sprite = Picture("shutter"), SortingLayer = Sorting.Effects });
            door.Active = false;
            it.Add(new SaveRoomController
            {
                lightEffect = it.Add<SaveRoomLightEffect>(),
                teleportPlayerEffect = it.Add(new TeleportOutPlayerEffect
                {
                    door = door, speedMoveDoor = 5, dialogueController = talk,
                    sound = AudioClip.LoadTakes("effects/passage"), doorSound = AudioClip.LoadTakes("effects/door_open")
                }),
            });
        }),

        Lever = new("Hub/Lever", it =>
        {
            it.BeThing("lever_off", new(0.8f, 0.5f));
            it.Add<SpriteOutline>();
            // a glint, so that it is found in the dark
            it.AddChild("Glint", at: new(0, 0.9f)).Add(new Lamp { Colour = Gold, Radius = 2.4f, Height = 0.8f, Flicker = 0.2f });
            it.Add(new SaveRoomLever
            {
                state1 = Picture("lever_on"), state2 = Picture("lever_blink"), line = Texts.LeverPolishedByOneHand,
                sound = AudioClip.LoadTakes("effects/lever")
            });
        }),

        Register = new("Hub/Register", it =>
        {
            it.BeFurniture("register", new(1.1f, 0.5f), SaveRoomTourStop.Register, level: 1, new ShowInfoBoardEvent());

            // a photograph of the Detective's wife, and a second one after one of his endings
            var ida = it.AddChild("Photograph", at: new(0, -0.1f));
            ida.Add(new SpriteRenderer { Sprite = OnRegister("ida"), SortingLayer = Sorting.Player });
            ida.Add<SpriteOrder>();
            it.Add(new SaveRoomStar { elements = [new(Endings.SecondPlate, it.AddHidden(OnRegister("ida_second"), new(0, -0.2f)))] });
            ida.MetOnce(distance: 1.6f, Do(() => Line(Page(Endings.SecondPlate) == 0 ? Texts.IdaKettle1914AndAGapAsWide : Texts.IdaKettle1914AndAMan).Run()));
        }),
        LostProperty = new("Hub/LostProperty", it =>
        {
            it.Add<SaveStorageHelper>();
            it.BeFurniture("counter", new(4, 0.7f), SaveRoomTourStop.Storage, level: 2, new OpenStorageEvent(),
                Do(it.Get<SaveStorageHelper>()!.SaveStorageAndInventory));
            it.Add(new SaveRoomStar { elements = [.. Sleepers.Select((sleeper, i) => new StarElement(sleeper.Flag, it.AddHidden(Picture($"keepsake_{i}"))))] });
        }),
        CastingBench = new("Hub/CastingBench",
            it => it.BeFurniture("bench", new(2.3f, 0.6f), SaveRoomTourStop.Bench, level: 3, new ShowUnlockItemBoard())),

        Star = new("Hub/Star", it =>
        {
            it.Add(new SpriteRenderer { Sprite = Centred("star"), SortingLayer = Sorting.Floor, Order = 6 });
            it.AddLight(level: 0, new(0.7f, 0.95f, 1.15f), default, radius: 6.5f).light!.Height = 2.4f; // daylight from above
            it.Add(new SaveRoomStar
            {
                elements = [.. Sleepers.Select((sleeper, i) =>
                    new StarElement(sleeper.Flag, it.AddHidden(Centred($"star_{i}"), layer: Sorting.Floor, order: 7)))],
            });
            it.Add(new RoomSongsGameplayAchievement // each beaten sleeper adds a song to the band's list
            {
                songs = [.. Enumerable.Range(1, Sleepers.Length).Select(beaten =>
                    new RoomSongsGameplayAchievement.AudioGameplayAchivement(SleepersNight.Beaten, $"{beaten}",
                        AudioClip.Load($"music/explore_light_with_{Math.Min(beaten, 4)}")))],
            });
        }),

        Road = new("Hub/Road", it =>
        {
            it.Add(new SpriteRenderer { Sprite = Picture("road"), SortingLayer = Sorting.Floor, Order = 3 });
            var light = it.AddChild("Light", at: new(0, 0.3f));
            light.Add(new Lamp { Colour = new(0.7f, 0.5f, 0.25f), Radius = 1.8f, Height = 0.3f });
            light.Active = false;
            it.Add<SaveRoomLightRoad>();
        }),
        Exit = new("Hub/Exit", it =>
        {
            PortalExit.Onwards.Extend(it);
            it.Add(new SaveRoomTourStop(SaveRoomTourStop.Exit));
        }),

        DryWell = new("Hub/DryWell", it =>
        {
            it.BeThing("well", new(1.7f, 1.1f));
            var way = it.Add(new SaveRoomSecretPortal
            {
                zone = "Secret_Nursery", keysPortal = [.. Sleepers.Select(sleeper => sleeper.Flag)], sourceTemplateHash = "DryWell",
                sound = AudioClip.LoadTakes("effects/passage"),
                enamiesSpawner = [.. ((QuestItemData)Item("Night-light")).usableEvents.OfType<SpawnEnemiesEvent>()], // it also calls enemies
                inputController = it.Add<QuestInputHeroControl>(),
            });
            it.MetOnce(distance: 4, Do(() =>
            {
                if (way.isCanTeleporting) Line(Texts.NoPlaceWithoutANightLight).Run(way);
            }));
        }),

        Ardenvell = new("Hub/Ardenvell", it =>
        {
            it.AddPerson("ardenvell");
            var seller = it.Add<SaveRoomArdenvell>();
            seller.dialog = it.Add(new QuestDialogObject
            {
                dialogue = Talk(Texts.Ardenvell, "ardenvell", Texts.YouHaveBeenEverywhereICan, Answer(Texts.ShowMeTheBeginnings).Word("Beginnings"),
                    Answer(Texts.AnotherTime)),
                events = [new("Beginnings", seller.ShowChangeLevelScreen)]
            });
        }),

        Traveller = new("Hub/Traveller", it =>
        {
            var figure = it.AddChild("Figure");
            figure.AddStandingSprite();
            SaveRoomFakeTraveler traveller = new()
            {
                avatars = [Avatar("idakettle"), Avatar("doughboy"), Avatar("tilly")], traveler = figure.Add<AnimationLoop>(),
                sound = AudioClip.LoadTakes("effects/passage"),
                startPosition = [it.AddChild("From the left", at: new(-4, 0)), it.AddChild("From the right", at: new(12, 0))],
                target = it.AddChild("Target", at: new(4, 0)),
            };
            it.Add(traveller);
            QuestWaitAction wait = new() { waitSeconds = 5, addRandomSeconds = 10, isLoop = true };
            wait.OnWait = () =>
            {
                wait.isLoop = false; // only once in each visit
                traveller.StartMove();
            };
            it.Add(wait);
        });

    /// <summary>
    /// The five sleepers, gods who are bosses behind a door each, from left to right, which is the order of <see cref="BossesType"/>. "Flag" is the saved state
    /// of the door, "Book" opens it, "Title" is the name of the zone behind it (the text after the title describes the zone), and "Warning" is what the hero
    /// notices at the door.
    /// </summary>
    static (string Name, string Flag, string Book, int Title, int Warning, Colour Light)[] Sleepers =>
    [
        ("Dagon", SleepersNight.Door(BossesType.Dagon), "Blessings of Dagon", Texts.LongCall, Texts.YouHearSurf, new(0.4f, 1.2f, 1.3f)),
        ("Cthulhu", SleepersNight.Door(BossesType.Cthulhu), "Revelations of Cthulhu", Texts.SleepersHall, Texts.SomebodyInThereIsBreathing, new(0.4f, 1.5f, 1)),
        ("ShubNiggurath", SleepersNight.Door(BossesType.Shubnigurat), "The Arcana of Osvaldrine", Texts.OldestWood, Texts.ItSmellsOfEarthAndWarmMilk,
            new(0.7f, 1.2f, 0.4f)),
        ("Nyarlathotep", SleepersNight.Door(BossesType.Nyarlothotep), "Book of Iod", Texts.Understudy, Texts.FromInsideYourOwnVoiceSays, new(1.5f, 1, 0.4f)),
        ("Azathoth", SleepersNight.Door(BossesType.Azatoth), "The Piper's Score", Texts.LastBars, Texts.MusicItHasNoTitle, new(1, 0.6f, 1.5f)),
    ];

    public static readonly Template[] Doors = [.. Enumerable.Range(0, 5).Select(Door)];
    public static readonly Template[] Lamps = [.. Enumerable.Range(0, 7).Select(level => new Template($"Hub/Lamp{level}", it =>
    {
        it.BeThing("lamp", new(0.4f, 0.3f));
        it.AddLight(level, Gold, new(0, 1.3f), 5.5f).sprite = Picture("lamp_lit");
    }))];

    public static readonly Template[] Hammocks =
    [
        Hammock("HatHook", HeroType.Detective, "hat"), Hammock("SlideRule", HeroType.Professor, "slide_rule"), Hammock("Apron", HeroType.Witch, "apron"),
        Hammock("Cap", HeroType.Thief, "cap"), Hammock("Napkin", HeroType.Ghoul, "napkin"),
    ];

    static Template Door(int who) => new($"Hub/{Sleepers[who].Name}Door", it =>
    {
        var sleeper = Sleepers[who];
        it.BeThing($"arch_{who}", new(3.4f, 0.5f));
        it.AddLight(level: 0, sleeper.Light, new(0, 1.2f), radius: 4);
        if (who == 2) it.Add(new SaveRoomTourStop(SaveRoomTourStop.Doors)); // the middle one

        var open = it.AddOpenDoor(sleeper.Light);
        var portal = it.Add(new SaveRoomLegendaryPortal
        {
            zone = "Legend_" + sleeper.Name, gameplayAchivementKey = sleeper.Flag, key = Item(sleeper.Book), bossType = (BossesType)who,
            database = LegenderyInfoItemDatabase.Asset,
            column = it.AddThing("Column", "column_0", new(1.75f, -0.4f), new(0.5f, 0.4f)).Get<SpriteRenderer>()!, columnRaised = Picture("column_4"),
            columnWithCrystal = Picture("column_crystal"),
            portalFX = open, moveUpSound = AudioClip.LoadTakes("effects/rise"), sound = AudioClip.LoadTakes("effects/passage"),
            inputController = it.Add<QuestInputHeroControl>(),
            dialog = Talk(sleeper.Title, "", sleeper.Warning, Answer(Texts.GoDownToTheSleeper).Word("Open"), Answer(Texts.NotYet)),
        });
        open.Add(new QuestTriggerHelper { OnEnter = portal.TeleportingHero, timeOut = 1 });
        it.Add(new SaveRoomStar { elements = [new(sleeper.Flag, it.AddHidden(Picture("paper_lantern"), new(0, 2.3f)))] });

        int description = sleeper.Title + 1;
        var way = Talk(sleeper.Title, "", description, Answer(Texts.GoDownToTheSleeper, Do(portal.Teleporting)), Answer(Texts.NotYet));
        it.Add<SpriteOutline>();
        it.Add(new RoomObjectTrigger
        {
            isReusable = true,
            gamePlayEvents = [Do(() =>
            {
                if (open.Active) portal.TeleportingHero();
                else WithBook(All(Sound("effects/knocking"), Later(1, Line(Texts.SomethingTurnedOverAtTheKnock)))).Run();
            })],
        });
        // with the book in his pockets the hero can fight the sleeper again
        var stand = it.AddThing("ReadingStand", "stand", new(-1.75f, -0.4f), new(0.4f, 0.3f));
        stand.Add<SpriteOutline>();
        stand.Add(new RoomObjectTrigger { isReusable = true, gamePlayEvents = [Do(() => WithBook(Line(Texts.ReadingStandWithNothingToRead)).Run())] });

        // a hero whose own story ended with this sleeper needs no book
        GamePlayEvent WithBook(GamePlayEvent otherwise)
        {
            bool hasBook = PlayerManager.instancePlayer!.inventory.CountOf(Item(sleeper.Book)) > 0;
            bool hasEndedHere = StoryController.isLastChapter && ZonesManager.database.zonesResources[^1].name == portal.zone;
            return hasBook || hasEndedHere ? way : otherwise;
        }
    });

    /// <summary>Adds the glow in an open door, which is not there yet.</summary>
    static SceneObject AddOpenDoor(this SceneObject it, Colour light)
    {
        var open = it.AddChild("Open", at: new(0, -0.9f));
        var pictures = Sheet.Load("world/doors").Sprites;
        open.Add(new SpriteRenderer { Sprite = pictures["portal_4"], SortingLayer = Sorting.Floor, Order = 300, Colour = light });
        open.Add(new AnimationLoop { sprites = [.. Enumerable.Range(4, 4).Select(i => pictures[$"portal_{i}"])], timeDelay = 0.12f });
        open.AddChild("Light", at: new(0, 0.5f)).Add(new Lamp { Colour = light, Radius = 4, Height = 0.6f });
        open.Add(new CircleCollider { Radius = 0.8f, IsTrigger = true }); // as wide as its picture
        open.Active = false;
        return open;
    }

    static Template Hammock(string name, HeroType hero, string belonging) => new($"Hub/{name}", it =>
    {
        it.BeThing("hammock", new(1.9f, 0.3f));
        it.Add(new CheckUnlockHero { heroType = hero, OnUnlock = () => it.Get<SpriteRenderer>()!.Sprite = Picture("hammock_" + belonging) });
        it.Add<SpriteOutline>();
        var lamp = it.AddChild("Light", at: new(0, 1)).Add(new Lamp { Colour = Gold, Radius = 3.5f, Height = 1, Flicker = 0.1f });
        it.Add(new SaveRoomHammock { owner = hero, line = Texts.ISleptAndNobodyForgotMe, lamp = lamp });
    });

    static SaveRoomFakeTraveler.Avatar Avatar(string name)
    {
        var walk = Sheet.Load("creatures/" + name).Clips["Move"];
        return new(name, walk.Frames[0], walk.Ground / walk.Frames[0].Length / SaveRoomFakeTraveler.Speed);
    }

    /// <summary>Makes the object a piece of furniture that opens a screen whenever the hero uses it.</summary>
    /// <param name="stop">the stop of the tour that shows it</param>
    /// <param name="level">the step of the tour that lights its lamp</param>
    static void BeFurniture(this SceneObject it, string picture, Vector2 size, int stop, int level, params GamePlayEvent[] then)
    {
        it.BeThing(picture, size);
        it.Add<SpriteOutline>();
        it.Add(new SaveRoomTourStop(stop));
        it.AddLight(level, Gold, new(0, 1.4f), 5.5f);
        it.Add(new RoomObjectTrigger { isReusable = true, gamePlayEvents = then });
    }

    static SaveRoomLightItem AddLight(this SceneObject it, int level, Colour colour, Vector2 at, float radius) =>
        it.Add(new SaveRoomLightItem
        {
            level = level,
            light = it.AddChild("Light", at).Add(new Lamp { Colour = colour, Radius = radius, Height = 1.2f, Flicker = 0.06f, Enabled = false })
        });

    /// <summary>Adds a picture that <see cref="SaveRoomStar"/> shows later.</summary>
    static SpriteRenderer AddHidden(this SceneObject it, Sprite sprite, Vector2 at = default, int layer = Sorting.Player, int order = 0)
    {
        var child = it.AddChild("Seen later", at);
        if (layer == Sorting.Player) child.Add<SpriteOrder>();
        return child.Add(new SpriteRenderer { Sprite = sprite, SortingLayer = layer, Order = order, Colour = default });
    }

    /// <summary>Returns a picture that hangs at the upper corner of the Register.</summary>
    static Sprite OnRegister(string name) => Picture(name) with { Pivot = new(27, 51) };

    /// <summary>Returns a picture that lies with its middle on its object's place.</summary>
    static Sprite Centred(string name)
    {
        var sprite = Picture(name);
        return sprite with { Pivot = new(sprite.Width / 2f, sprite.Height / 2f) };
    }
}
