namespace LanternsBelow;

/// <summary>Makes the gamepad vibrate when the hero loses much health at once.</summary>
public sealed class VibrationUnitPlayerHandler : Component
{
    const float LeastStrength = 0.21f; // a weaker one is not felt

    public float damageLimit = 5; // the loss of health that is felt at full strength
    public float timeVibration = 0.15f; // seconds

    PlayerStatsManager? statsManager;
    float currentHp;

    protected override void Frame()
    {
        if (statsManager != null || PlayerManager.instancePlayer is not { } player) return;
        statsManager = player.playerStatsManager;
        currentHp = statsManager.health.Value;
        statsManager.health.OnChange += ChangeHealth;
    }

    protected override void Destroyed() => statsManager?.health.OnChange -= ChangeHealth;

    void ChangeHealth(float newHp)
    {
        float strength = (currentHp - newHp) / damageLimit; // below 0 if the hero was healed
        if (strength > LeastStrength) GlobalInputManager.Vibration(strength, timeVibration);
        currentHp = newHp;
    }
}
