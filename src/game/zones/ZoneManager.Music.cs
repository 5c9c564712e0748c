namespace LanternsBelow;

/// <summary>The zone's song, and the other one that takes over from the first second of a real fight. Death has its own, which nothing here interrupts.</summary>
public sealed partial class ZoneManager
{
    Routine? battleMusicEnd;
    bool isBattleMusicPlaying;

    static bool isHeroDead => PlayerManager.instancePlayer is { isDead: true };

    void PlayMusic() => SoundManager.Instance?.StartMusic(Scene.All<RoomSongs>().FirstOrDefault()?.getMusicClip ?? zoneConfig.RandSong());

    public void StartBattleMusic()
    {
        battleMusicEnd?.Stop();
        if (isBattleMusicPlaying || isHeroDead || zoneConfig.isNight || SoundManager.Instance is not { } sounds) return;
        isBattleMusicPlaying = true;
        bool isMaster = actualRoom?.conf.IsBoss == true;
        var own = isMaster ? zoneConfig.masters : zoneConfig.fights;
        sounds.OverrideMusic(own.Length > 0 ? SoundManager.GetRandomClip(own) : sounds.GetSpecialMusic(isMaster ? SpecialMusicType.Boss : SpecialMusicType.Battle));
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
