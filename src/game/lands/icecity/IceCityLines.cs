using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What there is to read in the Ice City, and lines that the heroes say about it, each placed where the thing stands.</summary>
public static class IceCityLines
{
    const string Land = "IceCity";

    public static readonly Template[] All =
    [
        .. LineSpot.Each(Land, ("OneWarmCup", Texts.TwoCupsOnTheTable), ("ButtonedBedrolls", Texts.TwoBedrollsButtoned), ("TentIndoors", Texts.TentIndoors),
            ("NamedCairns", Texts.EightNamesCutDeep), ("CookCairn", Texts.AmesCookHeWasRightAbout), ("DugToMeasure", Texts.DugToMeasureSweptAndNobody),
            ("PlainFlag", Texts.FlagWithNothingOnIt), ("NineSpades", Texts.NineSpades), ("EyesOnYourBoots", Texts.KeepYourEyesOnYourBoots),
            ("OneAtATime", Texts.OneAtATime), ("GiveWay", Texts.GiveWayTheyWillNot), ("LeanWithIt", Texts.LeanWithIt),
            ("TheySmellBreath", Texts.TheySmellBreath), ("OnlyPolite", Texts.HeIsOnlyPolite), ("FirstCoat", Texts.PinnedToACoatSatDownAteNever),
            ("SecondCoat", Texts.PinnedToACoatHadASecondHelping), ("ThirdCoat", Texts.PinnedToACoatTalkedOfHimself), ("LastPeg", Texts.LastPegIsFree),
            ("TwelveDogs", Texts.TwelveDogsAsleepAndRunning), ("WarmStone", Texts.FlatStoneWornHollow), ("NineNames", Texts.NineBowls),
            ("UpsideDown", Texts.ModelOfALighthouseUpside), ("GuestCanvas", Texts.CanvasItKeepsOutTheWind), ("PlatesLeft", Texts.PlatesLeft),
            ("BandOnABreak", Texts.IceOnTheDrum), ("SitsNicely", Texts.NineDogsTenKennels), ("MarkedCuts", Texts.ButcherForTheMammoth),
            ("SnowLecturer", Texts.PenguinsTakeNotes), ("WindPractices", Texts.WindHasBeenPracticing)),
        .. LineSpot.Each(Land, "touch_metal", ("TractorsHeart", Texts.HeartInTheTractor)),
        .. LineSpot.Each(Land, ("FiveElbows", ByHero(Texts.MadeForAnArmWithFiveElbows, Texts.TheyLabelEverybody)),
            ("HistoryOfEverything", ByHero(Texts.HistoryOfEverythingInTiles, Texts.EveryoneInItHasAName)),
            ("TickedRota", ByHero(Texts.DotsOneTickedEachNight, Texts.TheyHadARotaToo)),
            ("EdgeOfNothing", ByHero(Texts.IDroppedAPenny, Texts.SomebodyDownThereIsAwake))),
        .. LineSpot.EachNear(Land, ("ButlersAdvice", Texts.OneOfUsWasAButler)),
        Entering("EightCairns", (HeroType.Ghoul, Texts.EightCairnsAndAHole)),
        Entering("FoldedWashing", ByHero(Texts.WashingIsFoldingItself, Texts.IronedAiredAndBreathing)),
        Entering("SomebodysLarder", ByHero(Texts.ColdFeetNoBreathNoTeeth, Texts.SomebodysLarder)),
        Entering("Midwinter", ByHero(Texts.Midwinter1914, Texts.TenAtADanceAndNobodyHasSat)),
    ];

    public static readonly Template
        /// <summary>The log of the expedition's leader, which opens by itself when the hero is near.</summary>
        AgnesLog = new("IceCity/AgnesLog", it =>
        {
            it.BeUsable("expedition/agnes_log", new(0.7f, 0.4f));
            it.EnteredOnce(Later(0.6f, Log));
            it.Add(new RoomObjectTrigger { isReusable = true, gamePlayEvents = [Log] });
        }),

        /// <summary>The house rules of the expedition, nailed to the stove.</summary>
        StandingOrders = new("IceCity/StandingOrders", it =>
        {
            it.BeSpot();
            it.UsedOnce(Sound("effects/page_turn"), Talk(Texts.StandingOrders, "", Texts.WhiteGroundCountsToFive, Answer(Texts.Understood)));
        }),
        SweetTin = new("IceCity/SweetTin", it =>
        {
            it.BeUsable(IceCityProps.SweetTin);
            it.UsedOnce(Sound("effects/touch_metal"), Line(ByHero(Texts.ExpeditionChocolate, Texts.OneSquareADay)), Drop(items: "Chocolate"));
        }),
        TibbetLantern = new("IceCity/TibbetLantern", it =>
        {
            it.BeUsable(IceCityProps.TibbetLantern);
            it.Add(new BoxCollider { Size = new(0.8f, 0.8f), IsTrigger = true });
            it.UsedOnce(Sound("effects/heal"), ChangeStats("Mind+10"), Line(Texts.PaperLanternSignedTilly), Save());
        }),

        /// <summary>What Ardenvell, a shopkeeper, says beside his sledge.</summary>
        ArdenvellsSledge = new("IceCity/ArdenvellsSledge",
            it => it.MetOnce(2.6f, it.Says(Texts.DogsKnowTheWay), Later(5, it.Says(Texts.ThereIsADoorHereabouts)))),

        /// <summary>The ninth dog of the expedition, who is alive.</summary>
        Payday = new("IceCity/Payday", it =>
        {
            it.AddPerson("dog");
            it.Get<RoomItem>()!.isQuestObject = true;
            it.Get<Animator>()!.SetBool("Idle", true);
            it.UsedOnce(Sound("effects/dog"), Line(Texts.PaydaySaysTheCollar), ChangeStats("Mind+15"),
                Later(3, Sound("effects/fifth"), Line(ByHero(Texts.HeKnowsMyCoat, Texts.HeSmelledUsThoughtAbout))));
        });

    static GamePlayEvent Log => Talk(Texts.AgnessLogLastPage, "", Texts.No9March1915, Answer(Texts.SomeOtherCornelius));

    internal static (HeroType, int)[] ByHero(int professor, int ghoul) => [(HeroType.Professor, professor), (HeroType.Ghoul, ghoul)];

    /// <summary>Makes a spot where the heroes say something when they first see the room.</summary>
    static Template Entering(string name, params (HeroType, int)[] lines) => new($"{Land}/{name}", it => it.EnteredOnce(Later(1.4f, Line(lines))));
}
