namespace LanternsBelow;

/// <summary>Flat things on floors: inlays, carpets and litter. Each is called after its picture: "rag_rug" is Props/RagRug.</summary>
public static partial class Props
{
    static readonly string[] inlays =
    [
        "parquet_star", "hopscotch", "theatre_round", "persian_rug", "green_rug", "ledger_stone", "ledger_stone2", "bone_wheel", "drawn_circle", "gutter",
        "lost_slabs", "moss", "track_plate", "sunken_wheel", "coins", "weed", "books", "broken_glass",
    ];
    static readonly string[] softRugs = ["rag_rug", "reed_mat", "rope_mat", "cow_hide", "quilt", "stage_rug", "woven_rug", "woven_rug2"];

    public static readonly Template[] Inlays = [.. inlays.Select(it => Flat("inlays", it))];
    public static readonly Template[] SoftRugs = [.. softRugs.Select(it => Flat("inlays", it, FloorType.Carpet))];
}
