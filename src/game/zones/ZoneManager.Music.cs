namespace LanternsBelow;

/// <summary>
/// Plays the zone's song, and the other one that takes over from the first second of a real fight. Death has its own, which nothing here interrupts.
/// </summary>
public sealed partial class ZoneManager
{
    Routine? battleMusicEnd;
    bool isBattleMusicPlaying;

    static bool isHeroDead => PlayerManager.instancePlayer is { isDead: true };

    /// <summary>The piece for all fights of the zone: each goes on with it.</summary>
    AudioClip? fightMusic;

    void PlayMusic()
    {
        if (SoundManager.Instance is not { } sounds) return;
        sounds.StartMusic(Scene.All<RoomSongs>().FirstOrDefault()?.getMusicClip ?? zoneConfig.RandSong());
        fightMusic ??= SoundManager.GetRandomClip(zoneConfig.fights) ?? sounds.GetSpecialMusic(SpecialMusicType.Battle);
        sounds.AwaitFight(fightMusic);
    }

    public void StartBattleMusic()
    {
        battleMusicEnd?.Stop();
        if (isBattleMusicPlaying || isHeroDead || zoneConfig.isNight || SoundManager.Instance is not { } sounds) return;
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
            SoundManager.Instance?.OverrideMusicReset();
        }
    }
}
