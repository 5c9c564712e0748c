namespace LanternsBelow;

/// <summary>What the hero says about the things of Pellam House and of the Lower Light, each once.</summary>
public static class HouseLines
{
    public static readonly Template[] All =
    [
        .. LineSpot.Each("House",
            ("CoatHooks", 10003), ("FrontDoor", 10004), ("HonestClock", 10005), ("PellamsPortrait", 10010), ("OtherPortrait", 10011), ("ThirdPortrait", 10012),
            ("Covers", 10020), ("CisternRule", 10021), ("SoupPots", 10022), ("GameBook", 10040), ("Trophies", 10041), ("ChildsBed", 10050), ("RockingHorse", 10052),
            ("BallRack", 10070), ("Diary", 10100),
            ("Telephone", 10006), ("EmptyArmour", 10013), ("Roast", 10023), ("SixthGun", 10042), ("LitWindow", 10053), ("Bear", 10054), ("Claret", 10066), ("DampChalk", 10074),
            ("ThirteenSheets", 10082), ("NobodysCart", 10093), ("MadeBed", 10101), ("ColdLamp", 10113)),
        .. LineSpot.Each("Hub", ("FortyUmbrellas", 3050), ("KeepersCap", 3051), ("TurningLens", 3052), ("TwoCups", 3053), ("ThirdTide", 3054), ("LostBear", 3055)),
        .. LineSpot.EachNear("House", ("Napkin", 10080), ("Footprint", 10081), ("RatHole", 10024)),
    ];
}
