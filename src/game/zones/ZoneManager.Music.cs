namespace LanternsBelow;

/// <summary>
/// Plays the zone's song, and the other one that takes over from the first second of a real fight. Death has its own, which nothing here interrupts.
/// Nobody hears one song for a whole chapter: after a while, a fight ends in the next of the land's.
/// </summary>
public sealed partial class ZoneManager
{
    /// <summary>How often a song comes round before another may begin, fights included.</summary>
    const int Rounds = 2;

    Routine? battleMusicEnd;
    double nextSong = double.PositiveInfinity;
    bool isBattleMusicPlaying;

    static bool isHeroDead => PlayerManager.instancePlayer is { isDead: true };

    /// <summary>The piece for all fights of the zone: each goes on with it.</summary>
    AudioClip? fightMusic;

    void PlayMusic()
    {
        if (SoundManager.Instance is not { } sounds) return;
        sounds.StartMusic(Scene.All<RoomSongs>().FirstOrDefault()?.getMusicClip ?? ChooseSong());
        fightMusic ??= SoundManager.GetRandomClip(zoneConfig.fights) ?? sounds.GetSpecialMusic(SpecialMusicType.Battle);
        sounds.AwaitFight(fightMusic);
    }

    AudioClip? ChooseSong()
    {
        var song = zoneConfig.RandSong();
        nextSong = Time.Now + Rounds * (song?.Length ?? 0);
        return song;
    }

    public void StartBattleMusic()
    {
        battleMusicEnd?.Stop();
        if (isBattleMusicPlaying || isHeroDead || zoneConfig.isNight || SoundManager.Instance is not { } sounds) return;
        if (GamePlayStateManager.Inst is not { isInitialize: true }) return; // the place's own music comes first
        isBattleMusicPlaying = true;
        sounds.OverrideMusic(actualRoom?.conf.IsBoss != true ? fightMusic
            : SoundManager.GetRandomClip(zoneConfig.masters) ?? sounds.GetSpecialMusic(SpecialMusicType.Boss));
    }

    public void StopBattleMusic()
    {
        if (isBattleMusicPlaying && battleMusicEnd is not { IsRunning: true }) battleMusicEnd = After(SoundManager.Instance?.battleMusicDelay ?? 0, End);

        void End()
        {
            if (isHeroDead) return; // should he stand up again, the quiet room asks once more
            isBattleMusicPlaying = false;
            if (Time.Now > nextSong) SoundManager.Instance?.musicSource.Clip = ChooseSong(); // which waits for the end of the fight's
            SoundManager.Instance?.OverrideMusicReset();
        }
    }
}
