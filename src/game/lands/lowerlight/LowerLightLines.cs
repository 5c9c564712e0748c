namespace LanternsBelow;

/// <summary>What the hero says about things in the hub, each once.</summary>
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
