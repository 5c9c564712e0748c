using LanternsBelow.Sounds;

namespace LanternsBelow;

/// <summary>The sounds of one unit.</summary>
public sealed class UnitSFX : Component
{
    public AudioClip[] stepSounds = [], deathSounds = [], hitSounds = [], idleSounds = [], chaseSounds = [], attackSounds = [], specialSounds = [];

    /// <summary>Idle and chase sounds go on until they are stopped.</summary>
    public AudioSourceObject? PlaySound(SoundClipType clipType) => null;
    public AudioSourceObject? PlaySound(AudioClip? clip, PlaybackType playbackType, AudioType audioType) => null;
    public AudioSourceObject? PlaySound(AudioClip[]? clips, PlaybackType playbackType, AudioType audioType) => null;

    public void StopLoopingSound(AudioSourceObject? source) => source?.Stop();
}
