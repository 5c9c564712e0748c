namespace LanternsBelow.Sounds;

/// <summary>
/// A handle to a sound of the pool, set up and played by chained calls. Once the pool has handed the emitter to another owner, all calls do nothing, so a
/// handle may be kept for too long.
/// </summary>
public readonly record struct AudioSourceObject
{
    readonly SoundEmitter emitter;
    readonly int lease;

    internal AudioSourceObject(SoundEmitter emitter)
    {
        this.emitter = emitter;
        lease = emitter.lease;
    }

    SoundEmitter? Mine => emitter.Exists() && emitter.lease == lease ? emitter : null;

    public AudioSource? AudioSource => Mine?.source;
    public bool IsPlaying => Mine?.source.IsPlaying == true;

    public AudioSourceObject SetClip(AudioClip? clip)
    {
        if (Mine is { } it) it.source.Clip = clip;
        return this;
    }

    /// <summary>Takes one of the clips by chance; without any, everything stays as it is.</summary>
    public AudioSourceObject SetClip(AudioClip[]? clips) => SoundManager.GetRandomClip(clips) is { } clip ? SetClip(clip) : this;

    public AudioSourceObject SetType(AudioType type)
    {
        if (Mine is { } it) it.source.Group = TypeMixerContainer.Instance?.GetMixerGroupByType(type);
        return this;
    }

    public AudioSourceObject SetVolume(float volume)
    {
        if (Mine is { } it) it.source.Volume = volume;
        return this;
    }

    public AudioSourceObject SetPitch(float pitch)
    {
        if (Mine is { } it) it.source.Pitch = pitch;
        return this;
    }

    public AudioSourceObject SetLoop(bool isLoop)
    {
        if (Mine is { } it) it.source.Loop = isLoop;
        return this;
    }

    public AudioSourceObject SetPosition(Vector2 position)
    {
        if (Mine is { } it) it.Position = position;
        return this;
    }

    public AudioSourceObject SetPosition(float x, float y) => SetPosition(new(x, y));

    public AudioSourceObject SetMute(bool isMuted)
    {
        if (Mine is { } it) it.source.IsMuted = isMuted;
        return this;
    }

    /// <summary>Lets the sound follow an object until either of them ends.</summary>
    public AudioSourceObject TrackSceneObject(SceneObject? tracked)
    {
        if (Mine is { } it) it.trackedObject = tracked;
        return this;
    }

    public AudioSourceObject Play()
    {
        Mine?.Play();
        return this;
    }

    public AudioSourceObject Stop()
    {
        Mine?.Stop();
        return this;
    }

    /// <summary>Fades the sound out, in seconds of real time.</summary>
    public AudioSourceObject FadeOutAndStop(float time)
    {
        Mine?.FadeOutAndStop(time);
        return this;
    }
}
