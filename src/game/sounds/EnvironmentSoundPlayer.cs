namespace LanternsBelow;

/// <summary>Plays the sound of a thing that hums, drips or burns while it is there.</summary>
public sealed class EnvironmentSoundPlayer : Component
{
    public AudioClip[] soundToPlay = [];
    public bool loopSound = true;
    public float soundVolume = 1;

    /// <summary>Which slider of the options it follows.</summary>
    public AudioType type = AudioType.SFX;

    AudioSourceObject? loopingSound;

    protected override void SwitchedOn() => PlaySound();
    protected override void SwitchedOff() => loopingSound?.Stop();

    public void PlaySound()
    {
        if (soundToPlay.Length > 0)
            loopingSound = SoundManager.Instance?.GetFreeAudioSource()?.SetClip(soundToPlay).SetType(type).SetVolume(soundVolume).SetPosition(Position)
                .SetLoop(loopSound).Play();
    }
}
