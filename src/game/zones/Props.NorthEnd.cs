namespace LanternsBelow;

/// <summary>The housekeeping under the trolley line.</summary>
public static partial class Props
{
    const string northend = "northend";

    public static readonly Template
        TrolleyLine = Hung(northend, "trolley_line").Lit(new(1.4f, 1.2f), new(1, 0.7f, 0.38f), 6.5f), LarderShelf = Solid(northend, "larder_shelf", 2.4f), LarderShelf2 = Solid(northend, "larder_shelf2", 2.4f),
        ShelfEightyEight = Solid(northend, "shelf_eighty_eight", 2.4f).Lit(new(0, 0.9f), new(0.6f, 0.5f, 1.1f), 2.6f), BarredDoor = Solid(northend, "barred_door", 2, 0.6f).Breakable(12),
        ReadingChair = Solid(northend, "reading_chair", 1.1f, 0.6f, front: 0.3f), TeaForOne = Solid(northend, "tea_for_one", 0.9f), CoveredDish = Solid(northend, "covered_dish", 0.7f),
        RenderingVat = Solid(northend, "rendering_vat", 2, 0.9f, front: 0.5f).Lit(new(0, 0.1f), new(1.15f, 0.62f, 0.28f), 5).Sparking(new(0, -0.2f), ember), Hams = Hung(northend, "hams"), Napkins = Hung(northend, "napkins"), GasLamp = Hung(northend, "gas_lamp").Lit(new(0, 0.5f), new(1.1f, 0.8f, 0.48f), 5);
}
