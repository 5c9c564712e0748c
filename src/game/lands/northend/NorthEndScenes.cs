using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The housekeeping of Mr. Tull in the order in which he misses somebody. Its fights and the kitchen have files of their own.</summary>
public static class NorthEndScenes
{
    public const string DoraHasAName = "DoraRind";

    public static readonly Template
        LarderBook = new("NorthEnd/LarderBook", it => it.EnteredOnce(Talk(19800, "", 19801, Answer(19802, Help(0))))),

        /// <summary>Where Mrs. Frost hummed; later somebody moves up.</summary>
        Shelf88 = new("NorthEnd/Shelf88", it =>
        {
            NorthEndProps.ShelfEightyEight.Extend(it);
            it.Add<SpriteOutline>();
            it.Add(new RoomObjectTrigger { isReusable = true, gamePlayEvents = [Do(() => Line(IsTaken() ? 19805 : 19804).Run())] });

            static bool IsTaken() =>
                ZoneManager.instance!.roomCatalog.SelectMany(it => it.Object.AllBelow<QuestStatusHelper>(inactiveToo: true))
                    .Any(it => it is { questKey: DoraHasAName, isActivate: true });
        }),

        /// <summary>The first lesson: his claws.</summary>
        BarredDoor = new("NorthEnd/BarredDoor", it =>
        {
            NorthEndProps.BarredDoor.Extend(it);
            Struck.Add(it, _ => { }, isWanted: true);
            it.Add(new Barrier
            {
                blows = 4, hitSound = AudioClip.LoadTakes("effects/hit_wood"), breakSound = AudioClip.LoadTakes("effects/break_wood"),
                remains = Sheet.Load("world/shots").Sprites["debris_wood"]
            });
            it.MetOnce(2.2f, Line(19806));
        }),

        /// <summary>The keepsake: one of two may walk in front tonight.</summary>
        EveningPaper = new("NorthEnd/EveningPaper", it =>
        {
            it.BeUsable(NorthEndProps.ReadingChair);
            GamePlayEvent[] night = [Feel("Mind+10"), Line(19879), Later(0.5f, Save()), Later(4, Help(3))];
            it.Asks(Talk(19875, "", 19876, Answer(19877, [Receive(5, "Seamstress Thimble"), .. night]).Ends(), Answer(19878, [Receive(5, "Boxers Tooth"), .. night]).Ends()));
        }),

        Ardenvell = new("NorthEnd/ArdenvellWaiting", it => it.MetOnce(3.5f, it.Says(19920), Later(5, it.Says(19921)), Later(10, it.Says(19922)))),

        /// <summary>A covered plate without a name. It is polite to ask.</summary>
        Plate = new("NorthEnd/Plate", it =>
        {
            it.BeSpot();
            it.Asks(Talk(19935, "", 19936, Answer(19937, Sound("effects/plates"), Feel("Health+1000", "Mind-15"), Line(19939)).Ends(),
                Answer(19938, Find(findings: 40), Line(19940)).Ends()));
        }),

        /// <summary>What the cousins have left of her.</summary>
        CoveredDish = new("NorthEnd/GlovesUnderCover", it =>
        {
            it.BeUsable(NorthEndProps.CoveredDish);
            it.UsedOnce(Sound("effects/plates"), Line(19851));
        }),
        TheirChest = StoryThings.Gift("NorthEnd/WaitingRoomChest", Chest.Common, 30, [Help(2)], "AidKit_Small", "Funeral Cake");

    public static readonly Template[]
        Hints =
        [
            PellamHouse.Hint("Slide", ActionDescriptionInputType.Spell2, 762, line: 19830), PellamHouse.Hint("PowerStrike", ActionDescriptionInputType.Spell1, 773),
                PellamHouse.Hint("RoarAtIt", ActionDescriptionInputType.Spell3, 774),
            PellamHouse.Hint("Greet", ActionDescriptionInputType.Spell3, 774, line: 19891), PellamHouse.Hint("Cling", ActionDescriptionInputType.Spell3, 774, line: 19906),
        ],
        Lines =
        [
            .. LineSpot.Each("NorthEnd", ("FishFork", 19803), ("Timetable", 19815), ("CrossingRule", 19816), ("Mixed", 19831), ("HymnBoard", 19861), ("OneCup", 19880),
                ("Etiquette", 19890), ("WindyCorner", 19905),
                ("AllCars", 19923), ("Napkins", 19950), ("Folded", 19951)),
        ];
}
