namespace LanternsBelow.Sounds;

/// <summary>One place where a sound comes from. Each call gives it back, to go on with.</summary>
public sealed class AudioSourceObject : Component
{
    AudioSource source = null!;

    protected override void Wake() => source = Object.Add<AudioSource>();

    public AudioSourceObject SetClip(AudioClip clip)
    {
        source.Clip = clip;
        return this;
    }

    public AudioSourceObject SetClip(AudioClip[]? clips) => clips is { Length: > 0 } ? SetClip(clips[Rng.Int(0, clips.Length)]) : this;
    public AudioSourceObject SetType(AudioType type) => this;

    public AudioSourceObject SetPosition(float x, float y)
    {
        Position = new(x, y);
        return this;
    }

    public AudioSourceObject Play()
    {
        source.Play();
        return this;
    }

    public AudioSourceObject Stop()
    {
        source.Stop();
        return this;
    }
}
