namespace LanternsBelow;

/// <summary>A sound outside the pool that is stopped together with the pool.</summary>
public sealed class StoppableSound : Component
{
    public void Stop() => Get<AudioSource>()?.Stop();
}

/// <summary>The pool of all sounds but the music.</summary>
public sealed partial class SoundManager : Component
{
    const int AudioSourcesCount = 64; // that the pool has from the start

    static long choices; // how many clips have been chosen by chance

    SceneObject soundPool = null!;
    readonly List<SoundEmitter> soundSources = [];
    internal AudioSourceObject? murmur; // the voice that was played last

    public static SoundManager? Instance { get => field.Living(); private set; }

    /// <summary>Adds what a scene needs for sounds, before the components that play them.</summary>
    public static void Build(SceneObject it)
    {
        it.Add(new TypeMixerContainer { startFadeInTime = 0.6f }); // if it took longer, the first words of a scene would be too soft
        it.Add(new SoundManager
        {
            musicSource = AddMusic("Music"), musicOverrideSource = AddMusic("Override Music"), soundPool = it.AddChild("Sound Pool"),
        });
        it.Add<UISoundsManager>();

        AudioSource AddMusic(string name) => it.AddChild(name).Add(new AudioSource { IsPlaced = false, Priority = 0 });
    }

    protected override void Wake()
    {
        Instance = this;
        for (int i = 0; i < AudioSourcesCount; i++) AddEmitter();
    }

    SoundEmitter AddEmitter()
    {
        var emitter = SoundEmitter.Template.Instantiate<SoundEmitter>(parent: soundPool);
        soundSources.Add(emitter);
        return emitter;
    }

    public AudioSourceObject? GetAudioSource() => GetFreeAudioSource();

    /// <summary>Returns a silent sound of the pool with its first settings, or a new one if all are playing.</summary>
    public AudioSourceObject? GetFreeAudioSource()
    {
        if (!soundPool.Exists()) return null;
        var free = soundSources.Find(it => !it.source.IsPlaying) ?? AddEmitter();
        free.ResetSettings();
        return new(free);
    }

    public static void PlayAt(string sound, Vector2 position, float volume = 1) => PlayAt(AudioClip.LoadTakes(sound), position, volume);

    public static void PlayAt(AudioClip[]? clips, Vector2 position, float volume = 1) => PlayAt(GetRandomClip(clips), position, volume);

    public static void PlayAt(AudioClip? clip, Vector2 position, float volume = 1)
    {
        if (clip != null) Instance?.GetFreeAudioSource()?.SetClip(clip).SetType(AudioType.SFX).SetVolume(volume).SetPosition(position).Play();
    }

    /// <summary>Chooses a clip by chance, but never the same twice in a row: a step that is heard again at once sounds like a machine.</summary>
    public static AudioClip? GetRandomClip(AudioClip[]? clips)
    {
        if (clips is not { Length: > 0 }) return null;
        int last = 0; // the place of the one that was chosen last
        for (int i = 1; i < clips.Length; i++)
            if (clips[i].LastChosen > clips[last].LastChosen) last = i;
        bool isFirstChoice = clips[last].LastChosen == 0;
        int steps = clips.Length == 1 ? 0 : ShowDice.Int(isFirstChoice ? 0 : 1, clips.Length); // from there on, round the list
        var clip = clips[(last + steps) % clips.Length];
        choices++;
        clip.LastChosen = choices;
        return clip;
    }

    public void ResetAllSounds(float timeFade) => soundSources.ForEach(it => it.FadeOutAndStop(timeFade));

    /// <summary>Ends all sounds but music for the rest of the scene.</summary>
    public void StopAndMuteAllSounds()
    {
        foreach (var it in soundSources)
        {
            it.Stop();
            it.source.Clip = null;
            it.source.IsMuted = true;
        }
        foreach (var it in Scene.All<StoppableSound>()) it.Stop();
    }
}
