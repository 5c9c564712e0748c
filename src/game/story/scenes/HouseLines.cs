namespace LanternsBelow;

/// <summary>What the hero says about the things of Pellam House, each once.</summary>
public static class HouseLines
{
    public static readonly Template[] All =
    [
        .. LineSpot.Each("House",
            ("CoatHooks", 10003), ("FrontDoor", 10004), ("HonestClock", 10005), ("PellamsPortrait", 10010), ("OtherPortrait", 10011), ("ThirdPortrait", 10012),
            ("Covers", 10020), ("CisternRule", 10021), ("SoupPots", 10022), ("GameBook", 10040), ("Trophies", 10041), ("ChildsBed", 10050), ("RockingHorse", 10052),
            ("BallRack", 10070), ("Diary", 10100)),
        .. LineSpot.EachNear("House", ("Napkin", 10080), ("Footprint", 10081)),
    ];
}
