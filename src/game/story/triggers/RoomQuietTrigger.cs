namespace LanternsBelow.GamePlayEvents;

/// <summary>Runs its events after a fight in the room.</summary>
public sealed class RoomQuietTrigger : GamePlayEventTrigger
{
    public float delay;
    public bool isUsed;
    public bool wasFight; // whether there was a fight here

    double quietSince;

    protected override void Frame()
    {
        if (isUsed || GamePlayStateManager.Inst is not { isInitialize: true } || ZoneManager.instance?.actualRoom is not { } room) return;
        if (PlayerManager.instancePlayer is { isDead: true }) quietSince = Time.Now; // waits until the hero is alive again
        bool wasFightBeforeSave = room is { wasQuietInSaveData: true, conf.IsEnemies: true };
        if (room.isLiveMonsters || !wasFight && wasFightBeforeSave)
        {
            wasFight = true;
            quietSince = Time.Now;
            return;
        }
        if (!wasFight || Time.Now < quietSince + delay) return;
        isUsed = true;
        RunEvent(this);
    }
}
