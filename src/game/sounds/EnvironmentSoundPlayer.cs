namespace LanternsBelow;

/// <summary>Plays the sound of a thing for as long as it is active.</summary>
public sealed class EnvironmentSoundPlayer : Component
{
    public AudioClip[] soundToPlay = [];
    public bool loopSound = true;
    public float soundVolume = 1;
    public AudioType type = AudioType.SFX; // the volume slider that holds for it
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
