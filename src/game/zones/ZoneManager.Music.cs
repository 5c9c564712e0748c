namespace LanternsBelow;

/// <summary>
/// Plays the zone's song. The music of fights takes over a moment after a large fight has begun, and goes on for a moment after its end. The music of
/// the hero's death is never interrupted.
/// </summary>
public sealed partial class ZoneManager
{
    Routine? startBattleMusicRoutine, stopBattleMusicRoutine; // wait for these two moments
    bool isBattleMusicPlaying;

    /// <summary>Chosen once, so that all fights of the zone have the same piece.</summary>
    AudioClip? fightMusic => field ??= SoundManager.GetRandomClip(zoneConfig.fights) ?? SoundManager.Instance?.GetSpecialMusic(SpecialMusicType.Battle);

    bool isBattleMusicStarting => startBattleMusicRoutine is { IsRunning: true };
    bool isBattleMusicStopping => stopBattleMusicRoutine is { IsRunning: true };

    static bool isHeroDead => PlayerManager.instancePlayer is { isDead: true };

    void PlayMusic(SoundManager soundManager) =>
        soundManager.StartMusic(Scene.All<RoomSongs>().FirstOrDefault()?.getMusicClip ?? zoneConfig.RandSong());

    public void StartBattleMusic()
    {
        if (isBattleMusicStopping)
        {
            stopBattleMusicRoutine!.Stop(); // the music of the last fight goes on
            return;
        }
        if (isBattleMusicPlaying || isBattleMusicStarting || zoneConfig.isNight || SoundManager.Instance is not { } sounds) return;
        var room = actualRoom;
        bool isBossFight = room?.conf.IsBoss == true;
        var music = isBossFight ? SoundManager.GetRandomClip(zoneConfig.bossFights) ?? sounds.GetSpecialMusic(SpecialMusicType.Boss) : fightMusic;
        StartRoutine(sounds.AwaitFight(music)); // reads the piece from its file meanwhile
        startBattleMusicRoutine = After(sounds.battleMusicDelay, () =>
        {
            if (actualRoom != room || isHeroDead) return;
            isBattleMusicPlaying = true;
            sounds.OverrideMusic(music);
        });
    }

    public void StopBattleMusic()
    {
        if (isBattleMusicStarting) startBattleMusicRoutine!.Stop();
        else if (isBattleMusicPlaying && !isBattleMusicStopping) stopBattleMusicRoutine = After(SoundManager.Instance?.battleMusicDelay ?? 0, End);

        void End()
        {
            if (isHeroDead) return; // a revived hero's room ends the battle music once it is quiet
            isBattleMusicPlaying = false;
            SoundManager.Instance?.OverrideMusicReset();
        }
    }
}
