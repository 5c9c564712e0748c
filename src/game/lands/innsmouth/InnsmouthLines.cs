namespace LanternsBelow;

/// <summary>What is written up in Innsmouth, and what one says about it.</summary>
public static class InnsmouthLines
{
    public static readonly Template[] All =
    [
        .. LineSpot.Each("Innsmouth",
            ("BusTimes", 13000), ("GaleWarning", 13020), ("PriceBoard", 13060), ("KeptFish", 13061), ("TariffBoard", 13080), ("OrdersHymns", 13100),
            ("HeightMarks", 13120), ("SmallCoats", 13121),
            ("WellTally", 13140), ("ShopSign", 13200), ("SmokerNote", 13220), ("RefinerDiary", 13261), ("ChapelSeats", 13282), ("HighWater", 13307),
            ("LowWater", 13340), ("TinLabels", 13380)),
        .. LineSpot.EachNear("Innsmouth", ("WetSlip", 13021), ("Meltwater", 13062), ("StiffNeck", 13081), ("LowRails", 13082), ("LastFootprints", 13240), ("BeltSide", 13381)),
    ];
}
