namespace LanternsBelow;

/// <summary>Cthulhu, who cannot be hurt. He turns over five times; after the fifth he is awake.</summary>
public sealed class Cthulhu : Component
{
    public const int Steps = 5;
    const float TossTime = 1.4f; // seconds
    const float TossAngle = 3.5f; // degrees

    public float secondsAlive = 300; // seconds that the night lasts
    public float destroyScrystalSecondsFine = 45; // seconds that the hero wins with each broken lamp
    public DrawHealthBossHelper healthViewer = null!;
    public HeavyLids lids = null!;

    public int currentStep { get; private set; } // how often Cthulhu has turned over

    /// <summary>Returns the seconds until Cthulhu turns over once more.</summary>
    public float GetNextStep(float passed) => (currentStep + 1) * secondsAlive / Steps - passed;

    public void ShowNextAnim()
    {
        currentStep++;
        lids.open = currentStep / (float)Steps;
        SoundManager.PlayAt("effects/shoggoth_roar", Position);
        CameraManager.Instance?.Shake(1, 1);
        StartRoutine(Wait.DuringReal(TossTime, t => Object.LocalRotation = TossAngle * MathF.Sin(t * 2 * MathF.PI) * (1 - t)));
    }

    /// <summary>Shuts Cthulhu's eyes when the night is won.</summary>
    public void Die()
    {
        lids.open = 0;
        healthViewer.BossDie();
    }
}
