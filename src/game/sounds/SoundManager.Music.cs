namespace LanternsBelow;

/// <summary>Music for an event, and not for a zone. An old one is the god of the final fight.</summary>
public enum SpecialMusicType { Battle, CharacterDeath, DefeatFromOldOne, VictoryOverOldOne, Boss }

/// <summary>The music: one piece for the zone, and one that replaces it during a fight.</summary>
public sealed partial class SoundManager
{
    /// <summary>The fewest enemies of a room with battle music. Four lands have no room with five, so theirs would never be heard if it were five.</summary>
    public const int minMonstersConfig = 3;

    public AudioClip[] battleMusic = AudioClip.LoadTakes("music/battle"), bossMusic = AudioClip.LoadTakes("music/boss"),
        musicCharacterDeath = AudioClip.LoadTakes("music/death"), musicDefeatFromOldOne = AudioClip.LoadTakes("music/defeat"),
        musicVictoryOverOldOne = AudioClip.LoadTakes("music/victory");
    public float musicVolume = 0.5f;
    public float musicFadeOutTime = 0.7f; // seconds, for fading in too
    public float battleMusicDelay = 1; // seconds by which the battle music starts and ends later than the fight
    public AudioSource musicSource = null!, musicOverrideSource = null!;

    /// <summary>The music that is heard now: that of the fight or of the zone.</summary>
    public AudioSource heardMusic => musicOverrideSource.IsPlaying ? musicOverrideSource : musicSource;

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
        if (isReady || piece?.Parts is not [0, ..] sections) yield break; // a boss's music has no sections: it begins anew in each fight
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
