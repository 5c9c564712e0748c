namespace Engine;

/// <summary>How important a sound is. For speech, the music gets quieter; for a warning, everything else does.</summary>
public enum SoundRank { Common, Speech, Warning }

/// <summary>
/// Plays one sound at a time. The engine keeps its time by the clip's length, so that <see cref="IsPlaying"/> and <see cref="Offset"/> are right without
/// speakers too. It plays on while the game is paused, and ends when its object is switched off.
/// </summary>
public sealed class AudioSource : Component
{
    static List<AudioSource> playing = []; // perhaps with some that are over by now

    double offset; // seconds into the clip, at the time `since`
    double since; // real time at which the offset was noted last
    bool isStarted; // until it is stopped; also when the clip has come to its end

    public AudioClip? Clip
    {
        get;
        set
        {
            if (field == value) return;
            Stop();
            field = value;
        }
    }

    public MixerGroup? Group { get; set; }
    public float Volume { get; set; } = 1;
    public bool IsMuted { get; set; }

    /// <summary>0 is the most important. When too much sounds at once, the speakers leave out the highest numbers.</summary>
    public int Priority { get; set; } = 128;

    public SoundRank Rank { get; set; }

    /// <summary>Whether it is always heard. Of other sounds, only a few of one kind are heard within a second.</summary>
    public bool IsNeverLeftOut { get; set; }

    /// <summary>Whether it is heard from its place in the scene; otherwise from everywhere alike, as music is.</summary>
    public bool IsPlaced { get; set; } = true;

    public bool Loop
    {
        get;
        set
        {
            KeepTime();
            field = value;
        }
    }

    /// <summary>How fast it plays, and so how high it sounds.</summary>
    public float Pitch
    {
        get;
        set
        {
            KeepTime();
            field = Math.Clamp(value, 0.01f, 100);
        }
    } = 1;

    /// <summary>Grows with every play, but not when one goes on after a pause, so that the owner of an earlier play can tell that it is over.</summary>
    public int PlayNumber { get; private set; }

    public bool IsPaused { get; private set; }

    /// <summary>Whether it can be heard now: it is neither paused nor over.</summary>
    public bool IsPlaying => isStarted && !IsPaused && (Loop || Offset < Clip!.Length);

    /// <summary>Seconds into the clip.</summary>
    public double Offset
    {
        get
        {
            if (Clip == null) return 0;
            double now = isStarted && !IsPaused ? offset + (Time.RealNow - since) * Pitch : offset;
            return Loop ? now % Clip.Length : Math.Min(now, Clip.Length);
        }
    }

    /// <summary>Where the present play began, in seconds into the clip.</summary>
    public double Start { get; private set; }

    /// <summary>Whether this play took over from another version of the same music, so that the speakers have to keep in step with that.</summary>
    public bool IsPassedOn { get; private set; }

    /// <summary>Plays from the beginning, or from where it was paused.</summary>
    public void Play() => Play(0, isAnew: !IsPaused);

    public void PlayFrom(double seconds) => Play(seconds, isAnew: true);

    /// <summary>Changes to another version of the same music. If both are equally long, it goes on at the same place.</summary>
    public void PassTo(AudioClip version)
    {
        double place = Clip != null && Math.Abs(Clip.Length - version.Length) < 0.01 ? Offset : 0;
        Clip = version;
        Play(place, isAnew: true);
        IsPassedOn = place > 0;
    }

    void Play(double from, bool isAnew)
    {
        if (Clip == null || !IsRunning) return;
        if (isAnew)
        {
            if (!IsPlaced) Clip.Renew(); // in a new checkout, music is made while the game runs, and another piece stands in for it until then
            Start = from;
            offset = from;
            PlayNumber++;
            IsPassedOn = false;
        }
        isStarted = true;
        IsPaused = false;
        since = Time.RealNow;
        playing.RemoveAll(it => it == this || !it.IsPlaying);
        playing.Add(this);
    }

    public void Pause()
    {
        if (!IsPlaying) return;
        KeepTime();
        IsPaused = true;
    }

    public void Stop()
    {
        isStarted = false;
        IsPaused = false;
        offset = 0;
    }

    protected override void SwitchedOff()
    {
        Stop();
        playing.Remove(this);
    }

    /// <summary>All that are heard now.</summary>
    internal static List<AudioSource> Playing
    {
        get
        {
            playing.RemoveAll(it => !it.IsPlaying);
            return playing;
        }
    }

    /// <summary>Notes where the clip is, before something changes how its time goes on.</summary>
    void KeepTime()
    {
        offset = Offset;
        since = Time.RealNow;
    }
}
