namespace LanternsBelow;

/// <summary>Makes the hero invisible to enemies, or invulnerable, for as long as a scene needs it.</summary>
public sealed class QuestPlayerInvisibility : Component
{
    public bool setInvisibility, setInvulnerability;

    public void SetValues() => Set(true);
    public void ReturnOldValues() => Set(false);

    void Set(bool isOn)
    {
        if (PlayerManager.instancePlayer is not { } hero) return;
        if (setInvisibility) hero.hiddenBy.Set(this, isOn);
        if (setInvulnerability) hero.unhurtBy.Set(this, isOn);
    }

    protected override void SwitchedOff() => ReturnOldValues();
}

/// <summary>Moves the hero to one of its points.</summary>
public sealed class QuestChangePlayerPosition : Component
{
    public SceneObject[] points = [];

    public void SetPosition(int indexPoint)
    {
        if (indexPoint < points.Length && PlayerManager.instancePlayer is { } player) player.Position = points[indexPoint].Position;
    }
}

/// <summary>Shakes the gamepad.</summary>
public sealed class QuestVibration : Component
{
    public VibrationSetting vibrationSetting = new(intensity: 0.5f, lifeTimeSc: 0.2f);

    public void OnVibration() => GlobalInputManager.Vibration(vibrationSetting.intensity, vibrationSetting.lifeTimeSc);
}
