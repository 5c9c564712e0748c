namespace LanternsBelow;

/// <summary>Numbers that hold for the whole game.</summary>
public static class Config
{
    public const int pixelsPerUnit = (int)Sprite.PixelsPerUnit; // along one tile
    public const int defaultGapBetweenRooms = 3; // tiles
    public const float cameraGap = 2; // tiles that the camera sees beyond a room

    // Seconds
    public const float textBubbleGrowTime = 0.5f;
    public const float textBubbleTTL = 1.5f; // in which it rises
    public const float textBubbleFadeOutTime = 0.5f;
    public const float enemyHitParticlesTime = 3;
    public const float lockableObjsColorChangeTime = 0.25f;

    public const string ScheduledMusicKey = "ScheduledMusic"; // among the preferences

    [UnusedButFixed] public const int playerTurnCycleCount = 12, upperWallHeight = 2, defaultSurroundingTilesWidth = 3;
    [UnusedButFixed] public const float bulletImpactParticlesTTL = 0.5f, facesShotDirectionFor = 2;

    public static string version => typeof(Config).Assembly.GetName().Version!.ToString(2);

    /// <summary>Whether the low light of <see cref="LightController"/> is on.</summary>
    public static bool isEnebleNormalMap;
}
