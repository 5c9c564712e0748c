using static LanternsBelow.SaveRoomStar;
using static LanternsBelow.StoryThings;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What can be used in the Lower Light, the hub to which the heroes return between zones.</summary>
public static class LowerLightScenes
{
    static readonly Colour Gold = new(1.35f, 1, 0.6f);

    public static readonly Template
        /// <summary>The hero's arrival, the tour on which the lamps are lit, and what he is told after both.</summary>
        Arrival = new("Hub/Arrival", it =>
        {
            var talks = it.Add(new DialogueOutTeleportController
            {
                legenderyInfo = Talk(Texts.Register, "", Texts.SomebodysWords, Answer(Texts.ReadIt, new ShowInfoBoardEvent()).Word("Open")),
                endStory = EndOfStory(Texts.RoadIsDark, Texts.ThereIsNoFurtherDown),
                later = [.. Enumerable.Range(Texts.YouWereGoneForALongWhile, 4).Select(words => EndOfStory(Texts.Ardenvell, words))], // four texts in a row
            });
            var door = it.AddChild("Door", at: new(0, -0.3f));
            door.Add(new SpriteRenderer { Sprite = Picture("shutter"), SortingLayer = Sorting.Effects });
            door.Active = false;
            it.Add(new SaveRoomController
            {
                lightEffect = it.Add<SaveRoomLightEffect>(),
                teleportPlayerEffect = it.Add(new TeleportOutPlayerEffect
                {
                    door = door, speedMoveDoor = 5, dialogueController = talks,
                    sound = AudioClip.LoadTakes("effects/passage"), doorSound = AudioClip.LoadTakes("effects/door_open")
                }),
            });

            static DialogEvent EndOfStory(int title, int words) =>
                Talk(title, "ardenvell", words, Answer(Texts.IllStayAWhile), Answer(Texts.LeaveThisStory).Word("NewStory"));
        }),

        Lever = new("Hub/Lever", it =>
        {
            it.BeThing("lever_off", new(0.8f, 0.5f));
            it.Add<SpriteOutline>();
            it.AddChild("Glint", at: new(0, 0.9f)).Add(new Lamp { Colour = Gold, Radius = 2.4f, Height = 0.8f, Flicker = 0.2f }); // to be found in the dark
            it.Add(new SaveRoomLever
            {
                state1 = Picture("lever_on"), state2 = Picture("lever_blink"), sound = AudioClip.LoadTakes("effects/lever"),
                line = Texts.LeverPolishedByOneHand,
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
            var saves = it.Add<SaveStorageHelper>();
            it.BeFurniture("counter", new(4, 0.7f), SaveRoomTourStop.Storage, level: 2, new OpenStorageEvent(), Do(saves.SaveStorageAndInventory));
            it.Add(new SaveRoomStar // a keepsake of each beaten sleeper
            {
                elements = [.. SleepersDoors.Sleepers.Select((sleeper, i) => new StarElement(sleeper.Flag, it.AddHidden(Picture($"keepsake_{i}"))))],
            });
        }),
        CastingBench = new("Hub/CastingBench",
            it => it.BeFurniture("bench", new(2.3f, 0.6f), SaveRoomTourStop.Bench, level: 3, new ShowUnlockItemBoard())),

        /// <summary>The star in the middle of the floor. Each beaten sleeper lights one of its points, and changes the music.</summary>
        Star = new("Hub/Star", it =>
        {
            it.Add(new SpriteRenderer { Sprite = Centred("star"), SortingLayer = Sorting.Floor, Order = 6 });
            it.AddLight(level: 0, new(0.7f, 0.95f, 1.15f), default, radius: 6.5f).light!.Height = 2.4f; // daylight from above
            it.Add(new SaveRoomStar
            {
                elements = [.. SleepersDoors.Sleepers.Select((sleeper, i) =>
                    new StarElement(sleeper.Flag, it.AddHidden(Centred($"star_{i}"), layer: Sorting.Floor, order: 7)))],
            });
            it.Add(new RoomSongsGameplayAchievement
            {
                songs = [.. Enumerable.Range(1, SleepersDoors.Sleepers.Length).Select(beaten =>
                    new RoomSongsGameplayAchievement.AudioGameplayAchivement(SleepersNight.Beaten, $"{beaten}",
                        AudioClip.Load($"music/explore_light_with_{Math.Min(beaten, 4)}")))], // four and five beaten sleepers share a song
            });
        }),

        /// <summary>A piece of the road around the middle door that leads to the way out.</summary>
        Road = new("Hub/Road", it =>
        {
            it.Add(new SpriteRenderer { Sprite = Picture("road"), SortingLayer = Sorting.Floor, Order = 3 });
            var light = it.AddChild("Light", at: new(0, 0.3f));
            light.Add(new Lamp { Colour = new(0.7f, 0.5f, 0.25f), Radius = 1.8f, Height = 0.3f });
            light.Active = false;
            it.Add<SaveRoomLightRoad>();
        }),
        Exit = new("Hub/Exit", it => PortalExit.Onwards.With(exit => exit.Add(new SaveRoomTourStop(SaveRoomTourStop.Exit))).Extend(it)),

        /// <summary>The well that leads to <see cref="TillysRoom"/>.</summary>
        DryWell = new("Hub/DryWell", it =>
        {
            it.BeThing("well", new(1.7f, 1.1f));
            var way = it.Add(new SaveRoomSecretPortal
            {
                zone = "Secret_Nursery", keysPortal = [.. SleepersDoors.Sleepers.Select(sleeper => sleeper.Flag)], sourceTemplateHash = "DryWell",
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
            var traveller = it.Add(new SaveRoomFakeTraveler
            {
                avatars = [Avatar("idakettle"), Avatar("doughboy"), Avatar("tilly")], traveler = figure.Add<AnimationLoop>(),
                sound = AudioClip.LoadTakes("effects/passage"),
                startPosition = [it.AddChild("From the left", at: new(-4, 0)), it.AddChild("From the right", at: new(12, 0))],
                target = it.AddChild("Target", at: new(4, 0)),
            });
            QuestWaitAction wait = new() { waitSeconds = 5, addRandomSeconds = 10, isLoop = true };
            wait.OnWait = () =>
            {
                wait.isLoop = false; // only once in each visit
                traveller.StartMove();
            };
            it.Add(wait);
        });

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
    /// <param name="level">the group of lamps with which its own is lit</param>
    static void BeFurniture(this SceneObject it, string picture, Vector2 size, int stop, int level, params GamePlayEvent[] then)
    {
        it.BeThing(picture, size);
        it.Add<SpriteOutline>();
        it.Add(new SaveRoomTourStop(stop));
        it.AddLight(level, Gold, new(0, 1.4f), 5.5f);
        it.Add(new RoomObjectTrigger { isReusable = true, gamePlayEvents = then });
    }

    internal static SaveRoomLightItem AddLight(this SceneObject it, int level, Colour colour, Vector2 at, float radius) =>
        it.Add(new SaveRoomLightItem
        {
            level = level,
            light = it.AddChild("Light", at).Add(new Lamp { Colour = colour, Radius = radius, Height = 1.2f, Flicker = 0.06f, Enabled = false })
        });

    /// <summary>Adds a picture that <see cref="SaveRoomStar"/> shows later.</summary>
    internal static SpriteRenderer AddHidden(this SceneObject it, Sprite sprite, Vector2 at = default, int layer = Sorting.Player, int order = 0)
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
