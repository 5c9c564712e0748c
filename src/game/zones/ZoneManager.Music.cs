namespace LanternsBelow;

/// <summary>The zone's song, and the other one that takes over a moment into a real fight.</summary>
public sealed partial class ZoneManager
{
    Routine? battleMusicChange;
    bool isBattleMusicPlaying;

    void PlayMusic() => SoundManager.Instance?.StartMusic(Scene.All<RoomSongs>().FirstOrDefault()?.getMusicClip ?? zoneConfig.RandSong());

    public void StartBattleMusic()
    {
        if (isBattleMusicPlaying) battleMusicChange?.Stop(); // it was about to end
        else if (battleMusicChange is not { IsRunning: true }) battleMusicChange = StartRoutine(Start(actualRoom));

        IEnumerator<Wait> Start(Room? room)
        {
            yield return Wait.Seconds(SoundManager.Instance?.battleMusicDelay ?? 0);
            if (actualRoom != room) yield break; // he ran
            isBattleMusicPlaying = true;
            SoundManager.Instance?.OverrideMusic(SoundManager.Instance.GetSpecialMusic(room?.conf.IsBoss == true ? SpecialMusicType.Boss : SpecialMusicType.Battle));
        }
    }

    public void StopBattleMusic()
    {
        if (!isBattleMusicPlaying) battleMusicChange?.Stop(); // it was about to begin
        else if (battleMusicChange is not { IsRunning: true }) battleMusicChange = StartRoutine(End());

        IEnumerator<Wait> End()
        {
            yield return Wait.Seconds(SoundManager.Instance?.battleMusicDelay ?? 0);
            isBattleMusicPlaying = false;
            SoundManager.Instance?.OverrideMusicReset();
        }
    }
}
