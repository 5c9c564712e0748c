namespace LanternsBelow.GamePlayEvents;

/// <summary>Runs its events once, when a fight in the room has been over for some seconds.</summary>
public sealed class RoomQuietTrigger : GamePlayEventTrigger
{
    public float delay; // seconds
    public bool isUsed;
    public bool wasFight; // whether there was a fight here

    double quietSince;

    protected override void Frame()
    {
        if (isUsed || GamePlayStateManager.Inst is not { isInitialize: true } || ZoneManager.instance?.actualRoom is not { } room) return;
        if (PlayerManager.instancePlayer is { isDead: true }) quietSince = Time.Now; // waits until the hero is alive again
        bool wasWonBeforeSave = room is { wasQuietInSaveData: true, conf.IsEnemies: true }; // then the events may be still to come
        if (room.isLiveMonsters || !wasFight && wasWonBeforeSave)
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
