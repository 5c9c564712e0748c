namespace LanternsBelow;

/// <summary>Flat things on floors: inlays, carpets and litter.</summary>
public static partial class Props
{
    const string inlays = "inlays";

    public static readonly Template
        ParquetStar = Flat(inlays, "parquet_star"),
        Hopscotch = Flat(inlays, "hopscotch"),
        TheatreRound = Flat(inlays, "theatre_round"),
        RagRug = Flat(inlays, "rag_rug", FloorType.Carpet),
        ReedMat = Flat(inlays, "reed_mat", FloorType.Carpet),
        RopeMat = Flat(inlays, "rope_mat", FloorType.Carpet),
        CowHide = Flat(inlays, "cow_hide", FloorType.Carpet),
        Quilt = Flat(inlays, "quilt", FloorType.Carpet),
        StageRug = Flat(inlays, "stage_rug", FloorType.Carpet),
        WovenRug = Flat(inlays, "woven_rug", FloorType.Carpet),
        WovenRug2 = Flat(inlays, "woven_rug2", FloorType.Carpet),
        PersianRug = Flat(inlays, "persian_rug"),
        GreenRug = Flat(inlays, "green_rug"),
        LedgerStone = Flat(inlays, "ledger_stone"),
        LedgerStone2 = Flat(inlays, "ledger_stone2"),
        BoneWheel = Flat(inlays, "bone_wheel"),
        DrawnCircle = Flat(inlays, "drawn_circle"),
        Gutter = Flat(inlays, "gutter"), LostSlabs = Flat(inlays, "lost_slabs"), Moss = Flat(inlays, "moss"), TrackPlate = Flat(inlays, "track_plate"),
        SunkenWheel = Flat(inlays, "sunken_wheel"),
        Coins = Flat(inlays, "coins"),
        Weed = Flat(inlays, "weed"),
        Books = Flat(inlays, "books"),
        BrokenGlass = Flat(inlays, "broken_glass");
}
