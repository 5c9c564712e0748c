namespace LanternsBelow;

/// <summary>The sounds of an enemy that talks to itself now and then.</summary>
public sealed class UnitMumbling : Component
{
    public AudioClip[] mumblingSounds = [];
    public RangedFloat delayTime = new(5, 12);

    AudioSourceObject? currentMumble;
    float timeLeft; // until the next sound

    /// <summary>Makes it silent until it is switched on again.</summary>
    public void StopSounds()
    {
        currentMumble?.Stop();
        timeLeft = float.PositiveInfinity;
    }

    protected override void Wake() => Get<UnitEnemy>()?.OnDie += () => Enabled = false;
    protected override void SwitchedOn() => timeLeft = delayTime.randomForShow;
    protected override void SwitchedOff() => StopSounds();

    protected override void Frame()
    {
        timeLeft -= Time.Delta;
        if (timeLeft > 0 || mumblingSounds.Length == 0) return;
        currentMumble = SoundManager.Instance?.GetAudioSource()?.SetClip(mumblingSounds).SetType(AudioType.SFX).SetPosition(Position).Play();
        timeLeft = delayTime.randomForShow;
    }
}
