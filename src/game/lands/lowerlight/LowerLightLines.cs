namespace LanternsBelow;

/// <summary>What the hero says about the things that have washed up in the Lower Light, each once.</summary>
public static class LowerLightLines
{
    public static readonly Template[] All =
    [
        .. LineSpot.Each("Hub", ("ThirdTide", Texts.HighTideLowTideAndAColumn)),
        .. LineSpot.Each("Hub", "touch_cloth", ("FortyUmbrellas", Texts.FortyUmbrellas), ("KeepersCap", Texts.KeepersChair), ("LostBear", Texts.LostOneBear)),
        .. LineSpot.Each("Hub", "touch_metal", ("TurningLens", Texts.OldLensItTurnsALittle)),
        .. LineSpot.Each("Hub", "touch_glass", ("TwoCups", Texts.TwoCupsOneWarm)),
    ];
}
