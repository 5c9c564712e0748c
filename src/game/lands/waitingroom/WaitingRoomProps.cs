using static LanternsBelow.Props;

namespace LanternsBelow;

/// <summary>Furniture of the dentist's rooms. <c>front</c>: how many tiles a thing reaches down the screen.</summary>
public static class WaitingRoomProps
{
    const string surgery = "surgery", centrepieces = "centrepieces";

    static readonly Colour jar = new(0.3f, 1.1f, 0.9f);

    public static readonly Template
        Xray = Hung(surgery, "xray").Lit(new(0.5f, -0.8f), jar, 3.5f),
        FoldingScreen = Solid(surgery, "folding_screen", 1.9f),
        Cylinders = Solid(surgery, "cylinders", 2).Lit(new(0, 0.9f), jar, 3),
        Instruments = Solid(surgery, "instruments", 0.8f, 0.4f, front: 0.2f),
        Reception = Solid(surgery, "reception", 3, 0.6f, front: 0.3f).Lit(new(1.1f, 1), jar, 4.5f),
        Specimen = Solid(surgery, "specimen", 0.8f, 0.5f, front: 0.25f).Lit(new(0, 1), jar, 3.5f),
        Anatomy = Solid(surgery, "anatomy", 0.5f),
        WaitingChairs = Solid(surgery, "waiting_chairs", 2),
        MagazineTable = Solid(surgery, "magazine_table", 1, 0.5f, front: 0.25f),
        ToothSign = Hung(surgery, "tooth_sign"),
        GrinningRug = Flat("carpets", "grinning_rug", FloorType.Carpet),
        PacedRug = Flat("carpets", "paced_rug", FloorType.Carpet),
        LitChest = Flat(centrepieces, "lit_chest").Glowing(new(0.22f, 0.38f, 0.6f)),
        OpenMouth = Flat(centrepieces, "open_mouth"),
        FirstMolar = Solid(surgery, "first_molar", 2.6f, 1.1f, front: 0.55f).Covering().Lit(new(0, 1.4f), new(1, 0.95f, 0.8f), 4.5f),
        GlassTongue = Solid(centrepieces, "glass_tongue", 2.1f, 1.1f, front: 0.55f).Covering().Lit(new(0, 1), new(1.2f, 0.75f, 0.65f), 4.5f),
        EarTrumpet = Solid(centrepieces, "ear_trumpet", 1.6f, 0.8f, front: 0.35f).Covering(),
        Drill = Solid(centrepieces, "drill", 0.9f, 0.7f),
        GreatEar = Flat(centrepieces, "great_ear");
}
