namespace LanternsBelow.Sounds;

/// <summary>A sound of the pool, set up and played by chained calls. Once the pool has given the emitter to another owner, calls do nothing.</summary>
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

    public AudioSourceObject SetClip(AudioClip? clip) => Do(it => it.source.Clip = clip);

    /// <summary>Takes one of the clips by chance; without any, everything stays as it is.</summary>
    public AudioSourceObject SetClip(AudioClip[]? clips) => SoundManager.GetRandomClip(clips) is { } clip ? SetClip(clip) : this;
    public AudioSourceObject SetType(AudioType type) => Do(it => it.source.Group = TypeMixerContainer.Instance?.GetMixerGroupByType(type));
    public AudioSourceObject SetVolume(float volume) => Do(it => it.source.Volume = volume);
    public AudioSourceObject SetPitch(float pitch) => Do(it => it.source.Pitch = pitch);
    public AudioSourceObject SetLoop(bool isLoop) => Do(it => it.source.Loop = isLoop);
    public AudioSourceObject SetPosition(Vector2 position) => Do(it => it.Position = position);
    public AudioSourceObject SetMute(bool isMuted) => Do(it => it.source.IsMuted = isMuted);

    /// <summary>Lets the sound follow an object until either of them ends.</summary>
    public AudioSourceObject TrackSceneObject(SceneObject? tracked) => Do(it => it.trackedObject = tracked);
    public AudioSourceObject Play() => Do(it => it.Play());
    public AudioSourceObject Stop() => Do(it => it.Stop());

    /// <summary>Fades the sound out, in seconds of real time.</summary>
    public AudioSourceObject FadeOutAndStop(float time) => Do(it => it.FadeOutAndStop(time));

    AudioSourceObject Do(Action<SoundEmitter> act)
    {
        if (Mine is { } it) act(it);
        return this;
    }
}
