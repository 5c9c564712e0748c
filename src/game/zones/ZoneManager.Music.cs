namespace LanternsBelow;

/// <summary>The zone's song, and the other one that takes over while there is a real fight.</summary>
public sealed partial class ZoneManager
{
    void PlayMusic() { }
    public void StartBattleMusic() { }
    public void StopBattleMusic() { }
}
