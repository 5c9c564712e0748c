using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What there is to read in the Ice City, and what is said about it. Each is placed where the thing stands that it is about.</summary>
public static class IceCityLines
{
    const string Land = "IceCity";

    public static readonly Template[] All =
    [
        .. LineSpot.Each(Land,
            ("OneWarmCup", 16003), ("ButtonedBedrolls", 16004), ("TentIndoors", 16007), ("NamedCairns", 16301), ("CookCairn", 16302), ("DugToMeasure", 16303), ("PlainFlag", 16304),
            ("NineSpades", 16305), ("EyesOnYourBoots", 16020),
            ("OneAtATime", 16340), ("GiveWay", 16100), ("LeanWithIt", 16140), ("TheySmellBreath", 16320), ("OnlyPolite", 16160), ("FirstCoat", 16166), ("SecondCoat", 16167),
            ("ThirdCoat", 16168), ("LastPeg", 16169),
            ("TwelveDogs", 16202), ("WarmStone", 16220), ("NineNames", 16260), ("UpsideDown", 16380), ("GuestCanvas", 16280), ("PlatesLeft", 16290)),
        .. LineSpot.Each(Land, ("FiveElbows", ByHero(16063, 16064)), ("HistoryOfEverything", ByHero(16080, 16081)), ("TickedRota", ByHero(16381, 16382)),
            ("EdgeOfNothing", ByHero(16342, 16343))),
        .. LineSpot.EachNear(Land, ("ButlersAdvice", 16307)),
        Entering("EightCairns", (HeroType.Ghoul, 16300)), Entering("FoldedWashing", ByHero(16120, 16121)), Entering("SomebodysLarder", ByHero(16321, 16322)),
            Entering("Midwinter", ByHero(16240, 16241)),
    ];

    public static readonly Template
        /// <summary>It lies open, and nobody can help reading it.</summary>
        AgnesLog = new("IceCity/AgnesLog", it =>
        {
            it.BeUsable("expedition/agnes_log", new(0.7f, 0.4f));
            it.EnteredOnce(Later(0.6f, Log));
            it.Add(new RoomObjectTrigger { isReusable = true, gamePlayEvents = [Log] });
        }),

        /// <summary>Nailed to the stove, since everybody comes there sooner or later.</summary>
        StandingOrders = new("IceCity/StandingOrders", it =>
        {
            it.BeSpot();
            it.UsedOnce(Sound("effects/page_turn"), Talk(16900, "", 16901, Answer(16902)));
        }),

        SweetTin = new("IceCity/SweetTin", it =>
        {
            it.BeUsable(IceCityProps.SweetTin);
            it.UsedOnce(Sound("effects/touch_metal"), Line(ByHero(16006, 16306)), Find(items: "Chocolate"));
        }),

        TibbetLantern = new("IceCity/TibbetLantern", it =>
        {
            it.BeUsable(IceCityProps.TibbetLantern);
            it.Add(new BoxCollider { Size = new(0.8f, 0.8f), IsTrigger = true });
            it.UsedOnce(Sound("effects/heal"), Feel("Mind+10"), Line(16005), Later(0.5f, Save()));
        }),

        /// <summary>He has the sledge today.</summary>
        ArdenvellsSledge = new("IceCity/ArdenvellsSledge", it => it.MetOnce(2.6f, it.Says(16200), Later(5, it.Says(16201)))),

        /// <summary>The ninth, who is alive. It is the only warm thing here that nobody had to light.</summary>
        Payday = new("IceCity/Payday", it =>
        {
            it.AddPerson("dog");
            it.Get<RoomItem>()!.isQuestObject = true;
            it.Get<Animator>()!.SetBool("Idle", true);
            it.UsedOnce(Sound("effects/dog"), Line(16261), Feel("Mind+15"), Later(3, Sound("effects/fifth"), Line(ByHero(16262, 16263))));
        });

    static GamePlayEvent Log => Talk(16000, "", 16001, Answer(16002));

    internal static (HeroType, int)[] ByHero(int professor, int ghoul) => [(HeroType.Professor, professor), (HeroType.Ghoul, ghoul)];

    /// <summary>Said when the room is seen for the first time.</summary>
    static Template Entering(string name, params (HeroType, int)[] lines) => new($"{Land}/{name}", it => it.EnteredOnce(Later(1.4f, Line(lines))));
}
