using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What there is to say about things in the desert. Each is placed where the thing stands that it is about.</summary>
public static class DesertLines
{
    public static readonly Template[]
        Things =
        [
            .. LineSpot.Each("Desert", ("ElevenNames", 14000), ("FiveToTwelve", 14003), ("TwoCots", 14006), ("ShortBoards", 14020), ("WalkWhereSeen", 14040),
                ("HandingOver", 14060), ("ThreeTrenches", 14100), ("ComesOutEven", 14101),
                ("PackedForTwo", 14121), ("LengthOfRoom", 14124), ("StillWet", 14140), ("StarsByDay", 14160),
                ("SevenKings", 14180), ("HeGetsDown", 14181), ("SignedFor", 14280), ("FourThousandYears", 14320), ("OurStreet", 14321),
                ("GoodStone", 14665), ("MilesHome", 14720), ("WalkingBackwards", 14721), ("FiveCamels", 14740), ("EmptyFrame", 14805)),
            .. LineSpot.Each("Desert", ("OurCampAgain", [(HeroType.Professor, 14763)])),
        ],
        Passing =
        [
            .. LineSpot.EachNear("Desert", ("LittleRedFlags", 14105), ("SweptDesert", 14700), ("ByAppointment", 14780), ("SecondAct", 14300),
                ("OnePeg", 14123), ("LightByTheHour", 14220), ("KnownBricks", 14208)),
        ];
}
