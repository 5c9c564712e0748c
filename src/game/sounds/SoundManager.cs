namespace LanternsBelow;

/// <summary>Music for an event, and not for a zone. An old one is the god of the final fight.</summary>
public enum SpecialMusicType { Battle, CharacterDeath, DefeatFromOldOne, VictoryOverOldOne, Boss }

/// <summary>A sound outside the pool that is stopped together with the pool.</summary>
public sealed class StoppableSound : Component
{
    public void Stop() => Get<AudioSource>()?.Stop();
}

/// <summary>The pool of sounds, and the music: one piece for the zone, and one that replaces it during a fight.</summary>
public sealed class SoundManager : Component
{
    const int AudioSourcesCount = 64;

    /// <summary>The fewest enemies of a room with battle music. Four lands have no room with five, so theirs would never be heard if it were five.</summary>
    public const int minMonstersConfig = 3;

    public static SoundManager? Instance { get => field.Living(); private set; }

    public AudioClip[] battleMusic = [], bossMusic = [], musicDefeatFromOldOne = [], musicVictoryOverOldOne = [], musicCharacterDeath = [];
    public float musicVolume = 0.5f, musicFadeOutTime = 0.7f;
    public float battleMusicDelay = 1; // seconds by which the battle music starts and ends later than the fight
    public AudioSource musicSource = null!, musicOverrideSource = null!;

    static long choices; // how many clips have been chosen by chance
    internal AudioSourceObject? murmur; // the voice that was played last
    readonly List<SoundEmitter> soundSources = [];
    SceneObject soundPool = null!;

    /// <summary>Adds what a scene needs for sounds, before the components that play them.</summary>
    public static void Build(SceneObject it)
    {
        it.Add(new TypeMixerContainer { startFadeInTime = 0.6f }); // if it took longer, the first words of a scene would be too soft
        static AudioSource AddMusic(SceneObject it, string name) => it.AddChild(name).Add(new AudioSource { IsPlaced = false, Priority = 0 });

        it.Add(new SoundManager
        {
            musicSource = AddMusic(it, "Music"),
            musicOverrideSource = AddMusic(it, "Override Music"),
            battleMusic = AudioClip.LoadTakes("music/battle"),
            bossMusic = AudioClip.LoadTakes("music/boss"),
            musicCharacterDeath = AudioClip.LoadTakes("music/death"),
            musicDefeatFromOldOne = AudioClip.LoadTakes("music/defeat"),
            musicVictoryOverOldOne = AudioClip.LoadTakes("music/victory"),
            soundPool = it.AddChild("Sound Pool"),
        });
        it.Add(new UISoundsManager
        {
            clickSounds = AudioClip.LoadTakes("effects/ui_click"), openSounds = AudioClip.LoadTakes("effects/page_turn"),
            checkSounds = AudioClip.LoadTakes("effects/ui_confirm"),
            panelSounds = AudioClip.LoadTakes("effects/cupboard"), closeSounds = AudioClip.LoadTakes("effects/ui_close"),
            refuseSounds = AudioClip.LoadTakes("effects/ui_refuse"),
        });
    }

    /// <summary>The music that is heard now: that of the fight or of the zone.</summary>
    public AudioSource heardMusic => musicOverrideSource.IsPlaying ? musicOverrideSource : musicSource;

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

    public AudioClip? GetSpecialMusic(SpecialMusicType type)
    {
        AudioClip[]? clips = type switch
        {
            SpecialMusicType.Battle => battleMusic,
            SpecialMusicType.Boss => bossMusic,
            SpecialMusicType.CharacterDeath => musicCharacterDeath,
            SpecialMusicType.DefeatFromOldOne => musicDefeatFromOldOne,
            SpecialMusicType.VictoryOverOldOne => musicVictoryOverOldOne,
            _ => null,
        };
        if (clips == null) Log.Error("Unknown special music type");
        return GetRandomClip(clips);
    }

    /// <summary>Chooses a clip by chance, but never the same twice in a row.</summary>
    public static AudioClip? GetRandomClip(AudioClip[]? clips)
    {
        if (clips is not { Length: > 0 }) return null;
        int last = 0;
        for (int i = 1; i < clips.Length; i++)
            if (clips[i].LastChosen > clips[last].LastChosen) last = i;
        bool isFirst = clips[last].LastChosen == 0; // none was chosen before, so all may be
        int step = clips.Length == 1 ? 0 : ShowDice.Int(isFirst ? 0 : 1, clips.Length); // from the last clip on, round the list
        var clip = clips[(last + step) % clips.Length];
        choices++;
        clip.LastChosen = choices;
        return clip;
    }

    /// <summary>Starts the music of a zone: at once, or after battle music has faded out.</summary>
    public void StartMusic(AudioClip? clip)
    {
        if (musicOverrideSource.IsPlaying) Change(musicOverrideSource, musicSource, clip);
        else
        {
            StopRoutines();
            Play(musicSource, clip, loop: true, musicVolume);
        }
    }

    public void ChangeMusic(AudioClip? clip, bool loop) => Change(heardMusic, musicSource, clip, loop);

    /// <summary>
    /// Prepares the music of a common fight, which begins with the section after the one in which the last fight ended. Finding it takes up to two seconds, so
    /// the music waits there, paused. Another component has to run this routine, since each change of music ends those of this one.
    /// </summary>
    public IEnumerator<Wait> AwaitFight(AudioClip? piece)
    {
        while (musicOverrideSource.IsPlaying) yield return Wait.Frame; // the last fight's music still fades out
        bool isReady = musicOverrideSource.IsPaused && musicOverrideSource.Clip == piece;
        if (isReady) yield break;
        if (piece?.Parts is not [0, ..] sections) yield break; // a master's music: it begins anew in each fight
        Play(musicOverrideSource, piece, loop: true, volume: 0);
        piece.BrokenOffAt = sections.FirstOrDefault(it => it > piece.BrokenOffAt);
        musicOverrideSource.PlayFrom(piece.BrokenOffAt);
        yield return Wait.Frame;
        musicOverrideSource.Pause();
    }

    /// <summary>Plays other music until <see cref="OverrideMusicReset"/>. The present music fades out first; that of the zone is only paused.</summary>
    public void OverrideMusic(AudioClip? clip) => Change(heardMusic, musicOverrideSource, clip, isPause: heardMusic == musicSource);

    /// <summary>
    /// Changes the music for the next phase of a fight. A piece with parts goes on with that part. Otherwise another take of it is played; if that is as long,
    /// from the same place. A piece without either goes on as before.
    /// </summary>
    public void EnterMusicPart(int part)
    {
        var source = heardMusic;
        if (source.Clip is not { } piece) return;
        if (piece.Parts.Length > 0)
        {
            if (part > 0 && part <= piece.Parts.Length) source.PlayFrom(piece.Parts[part - 1]);
        }
        else if (part < piece.Takes.Length && piece.Takes[part] != piece) source.PassTo(piece.Takes[part]);
    }

    public void OverrideMusicReset()
    {
        musicOverrideSource.Clip?.BrokenOffAt = musicOverrideSource.Offset;
        Change(musicOverrideSource, musicSource, musicSource.Clip, musicSource.Loop);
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

    /// <summary>Fades out one music and then fades in another. An earlier change that is not finished is dropped.</summary>
    /// <param name="isPause">whether the first music may go on later from the same place</param>
    void Change(AudioSource from, AudioSource to, AudioClip? clip, bool loop = true, bool isPause = false)
    {
        StopRoutines();
        StartRoutine(Fade());

        IEnumerator<Wait> Fade()
        {
            if (from.IsPlaying)
            {
                float volume = from.Volume;
                yield return Wait.DuringReal(musicFadeOutTime, part => from.Volume = volume * (1 - part));
                if (isPause) from.Pause();
                else from.Stop();
                from.Volume = musicVolume;
            }
            Play(to, clip, loop, volume: 0);
            yield return Wait.DuringReal(musicFadeOutTime, part => to.Volume = musicVolume * part);
        }
    }

    /// <summary>Plays music from its beginning, or from where it was paused.</summary>
    static void Play(AudioSource source, AudioClip? clip, bool loop, float volume)
    {
        source.Clip = clip;
        source.Group = TypeMixerContainer.Instance?.GetMixerGroupByType(AudioType.Music);
        source.Loop = loop;
        source.Volume = volume;
        source.Play();
    }
}
