namespace LanternsBelow;

/// <summary>Numbers that hold for the whole game.</summary>
public static class Config
{
    public const int pixelsPerUnit = (int)Sprite.PixelsPerUnit, playerTurnCycleCount = 12;
    public const int upperWallHeight = 2, defaultSurroundingTilesWidth = 3, defaultGapBetweenRooms = 3; // tiles
    public const float cameraGap = 2; // tiles that the camera sees beyond a room
    public const float textBubbleTTL = 1.5f, textBubbleGrowTime = 0.5f, textBubbleFadeOutTime = 0.5f, enemyHitParticlesTime = 3,
        bulletImpactParticlesTTL = 0.5f, facesShotDirectionFor = 2, lockableObjsColorChangeTime = 0.25f; // seconds
    public const string ScheduledMusicKey = "ScheduledMusic";

    public static string version => typeof(Config).Assembly.GetName().Version!.ToString(2);

    /// <summary>Whether the low light of <see cref="LightController"/> is on.</summary>
    public static bool isEnebleNormalMap;
}
