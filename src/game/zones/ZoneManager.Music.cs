namespace LanternsBelow;

/// <summary>The zone's song, and the other one that takes over from the first second of a real fight.</summary>
public sealed partial class ZoneManager
{
    Routine? battleMusicEnd;
    bool isBattleMusicPlaying;

    void PlayMusic() => SoundManager.Instance?.StartMusic(Scene.All<RoomSongs>().FirstOrDefault()?.getMusicClip ?? zoneConfig.RandSong());

    public void StartBattleMusic()
    {
        battleMusicEnd?.Stop();
        if (isBattleMusicPlaying || zoneConfig.isNight || SoundManager.Instance is not { } sounds) return;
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
            isBattleMusicPlaying = false;
            SoundManager.Instance?.OverrideMusicReset();
        }
    }
}
