using static LanternsBelow.LegenderyInfoItemDatabase;
using static LanternsBelow.StoryThings;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Five doors of the hub. Behind each a god sleeps, who is the last boss of a story.</summary>
public static class SleepersDoors
{
    /// <summary>A sleeping god, and what belongs to his door.</summary>
    /// <param name="Book">the item that opens the door</param>
    /// <param name="Zone">the text with the name of the zone behind it; the next text describes that zone</param>
    /// <param name="Warning">the text about what the hero notices at the door</param>
    internal sealed record Sleeper(string Name, BossesType Type, string Book, int Zone, int Warning, Colour Light)
    {
        public string Flag => SleepersNight.Door(Type); // the name under which the state of the door is saved
    }

    /// <summary>The sleepers as their doors stand, from left to right.</summary>
    internal static readonly Sleeper[] Sleepers =
    [
        new("Dagon", BossesType.Dagon, "Blessings of Dagon", Texts.LongCall, Texts.YouHearSurf, new(0.4f, 1.2f, 1.3f)),
        new("Cthulhu", BossesType.Cthulhu, "Revelations of Cthulhu", Texts.SleepersHall, Texts.SomebodyInThereIsBreathing, new(0.4f, 1.5f, 1)),
        new("ShubNiggurath", BossesType.Shubnigurat, "The Arcana of Osvaldrine", Texts.OldestWood, Texts.ItSmellsOfEarthAndWarmMilk, new(0.7f, 1.2f, 0.4f)),
        new("Nyarlathotep", BossesType.Nyarlothotep, "Book of Iod", Texts.Understudy, Texts.FromInsideYourOwnVoiceSays, new(1.5f, 1, 0.4f)),
        new("Azathoth", BossesType.Azatoth, "The Piper's Score", Texts.LastBars, Texts.MusicItHasNoTitle, new(1, 0.6f, 1.5f)),
    ];

    public static readonly Template[] Doors = [.. Sleepers.Select(Make)];

    static Template Make(Sleeper sleeper, int number) => new($"Hub/{sleeper.Name}Door", it =>
    {
        it.BeThing($"arch_{number}", new(3.4f, 0.5f));
        it.AddLight(level: 0, sleeper.Light, new(0, 1.2f), radius: 4);
        if (number == Sleepers.Length / 2) it.Add(new SaveRoomTourStop(SaveRoomTourStop.Doors)); // the door in the middle

        var glow = it.AddGlow(sleeper.Light);
        var door = it.Add(new SaveRoomLegendaryPortal
        {
            zone = "Legend_" + sleeper.Name, gameplayAchivementKey = sleeper.Flag, key = Item(sleeper.Book), bossType = sleeper.Type,
            database = LegenderyInfoItemDatabase.Asset, portalFX = glow, inputController = it.Add<QuestInputHeroControl>(),
            column = it.AddThing("Column", "column_0", new(1.75f, -0.4f), new(0.5f, 0.4f)).Get<SpriteRenderer>()!,
            columnRaised = Picture("column_4"), columnWithCrystal = Picture("column_crystal"),
            moveUpSound = AudioClip.LoadTakes("effects/rise"), sound = AudioClip.LoadTakes("effects/passage"),
            dialog = Talk(sleeper.Zone, "", sleeper.Warning, Answer(Texts.GoDownToTheSleeper).Word("Open"), Answer(Texts.NotYet)),
        });
        glow.Add(new QuestTriggerHelper { OnEnter = door.TeleportingHero, timeOut = 1 });
        it.Add(new SaveRoomStar { elements = [new(sleeper.Flag, it.AddHidden(Picture("paper_lantern"), new(0, 2.3f)))] });

        int description = sleeper.Zone + 1;
        var question = Talk(sleeper.Zone, "", description, Answer(Texts.GoDownToTheSleeper, Do(door.Teleporting)), Answer(Texts.NotYet));
        it.Add<SpriteOutline>();
        it.Add(new RoomObjectTrigger { isReusable = true, gamePlayEvents = [Do(Knock)] });
        var stand = it.AddThing("ReadingStand", "stand", new(-1.75f, -0.4f), new(0.4f, 0.3f));
        stand.Add<SpriteOutline>();
        stand.Add(new RoomObjectTrigger { isReusable = true, gamePlayEvents = [Do(() => AskOr(Line(Texts.ReadingStandWithNothingToRead)))] });

        void Knock()
        {
            if (glow.Active) door.TeleportingHero();
            else AskOr(All(Sound("effects/knocking"), Later(1, Line(Texts.SomethingTurnedOverAtTheKnock))));
        }

        // lets a hero who carries the book fight the sleeper again; he needs none if his own story ended with this sleeper
        void AskOr(GamePlayEvent otherwise)
        {
            bool hasBook = PlayerManager.instancePlayer!.inventory.CountOf(Item(sleeper.Book)) > 0;
            bool hasEndedHere = StoryController.isLastChapter && ZonesManager.database.zonesResources[^1].name == door.zone;
            (hasBook || hasEndedHere ? question : otherwise).Run();
        }
    });

    /// <summary>Adds the glow in an open door, which stays hidden until the door opens.</summary>
    static SceneObject AddGlow(this SceneObject it, Colour light)
    {
        var glow = it.AddChild("Open", at: new(0, -0.9f));
        var pictures = Sheet.Load("world/doors").Sprites;
        glow.Add(new SpriteRenderer { Sprite = pictures["portal_4"], SortingLayer = Sorting.Floor, Order = 300, Colour = light });
        glow.Add(new AnimationLoop { sprites = [.. Enumerable.Range(4, 4).Select(i => pictures[$"portal_{i}"])], timeDelay = 0.12f });
        glow.AddChild("Light", at: new(0, 0.5f)).Add(new Lamp { Colour = light, Radius = 4, Height = 0.6f });
        glow.Add(new CircleCollider { Radius = 0.8f, IsTrigger = true }); // as wide as its picture
        glow.Active = false;
        return glow;
    }
}
