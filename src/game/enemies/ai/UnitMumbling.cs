namespace LanternsBelow;

/// <summary>The sounds of an enemy that talks to itself now and then.</summary>
public sealed class UnitMumbling : Component
{
    public AudioClip[] mumblingSounds = [];
    public RangedFloat delayTime = new(5, 12);

    AudioSourceObject? currentMumble;
    float nextMumbleTime; // seconds until the next sound

    /// <summary>Makes it silent until it is switched on again.</summary>
    public void StopSounds()
    {
        currentMumble?.Stop();
        nextMumbleTime = float.PositiveInfinity;
    }

    protected override void Wake() => Get<UnitEnemy>()?.OnDie += () => Enabled = false;
    protected override void SwitchedOn() => SetNextMumbleTime();
    protected override void SwitchedOff() => StopSounds();
    protected override void Frame() => MainSoundLoop();

    void SetNextMumbleTime() => nextMumbleTime = delayTime.randomForShow;

    void MainSoundLoop()
    {
        nextMumbleTime -= Time.Delta;
        if (nextMumbleTime > 0 || mumblingSounds.Length == 0) return;
        currentMumble = SoundManager.Instance?.GetAudioSource()?.SetClip(mumblingSounds).SetType(AudioType.SFX).SetPosition(Position).Play();
        SetNextMumbleTime();
    }
}
