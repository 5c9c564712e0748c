using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Scenes of Mr. Tillinghast's house, the Professor's first zone, in the order in which he comes to them, but for fights and the supper.</summary>
public static class TillinghastScenes
{
    public static readonly Template
        NoteToMyself = new("Tillinghast/NoteToMyself",
            it => it.EnteredOnce(Talk(Texts.NotePinnedToMyOwnSleeve, "", Texts.ToMyselfOne, Answer(Texts.IAlwaysDoAsIAmTold, Help(HelpPage.Walking))))),

        BootRack = new("Tillinghast/BootRack", it =>
        {
            it.BeUsable(TillinghastProps.BootRack);
            it.UsedOnce(Sound("effects/touch_cloth"), Line(Texts.TwoPairsOfRubberBoots), Drop(items: "Rubber Boots"));
        }),

        /// <summary>A gong that opens the doors when it is shot from afar. It teaches the Professor's gun.</summary>
        Gong = new("Tillinghast/Gong", it =>
        {
            it.BeUsable(TillinghastProps.Gong);
            var doors = it.Add(new QuestLockDoor { isLock = true });
            Struck gong = null!;
            var markRung = it.MarkDone(restore: () =>
            {
                StopWaiting();
                doors.isLock = false; // the zone may have been saved after the stroke, and before the doors opened
            });
            gong = Struck.Add(it, _ => Ring(), isWanted: true);
            StrikeHint.Add(it);
            it.Add(new RoomObjectTrigger { isReusable = true, gamePlayEvents = [Sound("effects/touch_metal"), Line(Texts.IRangPolitely)] });

            void Ring()
            {
                SoundManager.PlayAt("effects/gong", it.Position);
                if (!gong.isWanted) return;
                markRung.Run();
                StopWaiting();
                Later(0.9f, it.Says(Texts.ComingProfessor), Do(doors.Unlock)).Run();
            }

            void StopWaiting()
            {
                gong.isWanted = false;
                StrikeHint.Remove(it);
                it.Get<RoomObjectTrigger>()!.Open(); // so that it cannot be used again
            }
        }),

        /// <summary>Tells what the plates in the floor do, before the hero steps on them.</summary>
        Beats = new("Tillinghast/Beats", it => it.EnteredOnce(Line(Texts.LeftToRightThenABreath))),

        /// <summary>A chest that only the lamp of the dining room shows.</summary>
        AlwaysThere = StoryThings.Gift("Tillinghast/AlwaysThere", Chest.Rare, money: 40, [ExplainPockets()], "AidKit_Small", "Chocolate").InResonatorLight(),

        /// <summary>A lamp with notes under it. Reading them restores some of the hero's mind and saves the game.</summary>
        Margins = new("Tillinghast/Margins", it =>
        {
            it.BeUsable(TillinghastProps.ReadingLamp);
            it.Asks(Talk(Texts.ReadingLamp, "", Texts.ItIsOneOfHis,
                Answer(Texts.ReadUntilTheTeaIsCold, Sound("effects/page_turn"), ChangeStats("Mind+10"), Line(Texts.IDidThinkOfItInTheBath), Save(),
                    Later(4, Help(HelpPage.Mind))).Ends()));
        }),

        /// <summary>An invisible plumber in a bath. After a kind answer he drains the acid on the way to the chest.</summary>
        Hodge = new("Tillinghast/Hodge", it =>
        {
            it.BeUsable(TillinghastProps.BathTub);
            it.Asks(Talk(Texts.SomebodyInTheBath, "", Texts.OccupiedHodgeThePlumber,
                Answer(Texts.YouHaveItSuitsYou, it.MarkDone(restore: Drain, "HodgeThanked"), Do(Drain), Sound("effects/gurgle"),
                    Line(Texts.HePullsThePlugWithHisToe)).Ends(),
                Answer(Texts.ThereIsNobodyInTheBath, it.Says(Texts.ThatIsWhatTheCatSaid))));

            void Drain()
            {
                foreach (var barrel in it.GetAbove<Room>()!.Object.AllBelow<AcidBarrel>(inactiveToo: true)) barrel.RunDry();
            }
        }),

        /// <summary>What the shopkeeper Ardenvell says in the lift.</summary>
        Ardenvell = new("Tillinghast/ArdenvellBetweenFloors",
            it => it.MetOnce(3.5f, it.Says(Texts.GoingDown), Later(5, it.Says(Texts.LadyMeasuredThisLiftOnce)), Later(10, it.Says(Texts.MindTheGap)))),

        /// <summary>A chair under a lamp that shows the whole map for some of the hero's mind.</summary>
        SmallLamp = new("Tillinghast/SmallLamp", it =>
        {
            it.BeUsable(TillinghastProps.LampChair);
            it.Asks(Talk(Texts.ChairUnderASmallLamp, "", Texts.SitAndSeeTheHouse,
                Answer(Texts.SitDownUnderTheLamp, Sound("effects/coil"), ChangeStats("Mind-15"), Do(() => ZoneManager.instance?.isMapRevealed = true),
                    Line(Texts.ISawEveryWall)).Ends(),
                Answer(Texts.OnlyLeaveAnOpinion, ChangeStats("Mind+5"), Line(Texts.IWroteVainButPunctual)).Ends()));
        });

    public static readonly Template[]
        Hints =
        [
            KeyHints.Hint("Mine", ActionDescriptionInputType.Spell1, Texts.Mine),
            KeyHints.Hint("GreatShot", ActionDescriptionInputType.Spell2, Texts.GreatShot, line: Texts.ThisGlassStopsBullets),
            KeyHints.Hint("Shield", ActionDescriptionInputType.Spell3, Texts.Shield),
        ],
        Lines =
        [
            .. LineSpot.Each("Tillinghast", ("GongRule", Texts.PleaseRing), ("Milk", Texts.NinePintsForOneMan), ("JarLabels", Texts.TwoHundredJars),
                ("AndGuest", Texts.TwoPlaces), ("BellsRule", Texts.ItRingsBeforeTheyCome), ("FadedRota", Texts.NamesFadeInOrderOfRank),
                ("Score", Texts.MrTillinghast0Machine312), ("SecondBed", Texts.HeAlwaysGivesMeTheBlueRoom), ("HotBottles", Texts.TwoHotWaterBottles),
                ("DiningRoomBell", Texts.DiningRoomRang), ("KeepBreathing", Texts.KindlyDoNotHoldYourBreath), ("AirLabel", Texts.AirSaysTheLabel),
                ("Buttons", Texts.UpDownAnd), ("Paper", Texts.ByCTibbetAndThePaperIsWorn), ("Erasers", Texts.DrawerFullOfWornOutRubbers),
                ("PenForTwo", Texts.PenForTwo), ("UmpireLeft", Texts.UmpiresClothesAreStillCounting)),
            .. LineSpot.Each("Tillinghast", "touch_glass", ("Moth", Texts.MothPutOutTheLamp), ("BathSalts", Texts.BathSaltsWithAmbition)),
        ];

    internal static Template InResonatorLight(this Template thing) => thing.With(it => it.Add<OnlyInResonatorLight>());
}
