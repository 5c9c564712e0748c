namespace LanternsBelow;

/// <summary>Locks the doors during a fight, or while a thing blocks them, and unlocks them when the room is complete.</summary>
public sealed partial class Room
{
    const float BoltsDelay = 0.5f; // seconds until the bolts are heard that are drawn back

    Routine? bolts; // plays their sound

    public bool isBlockedDoorInRoom => Object.AllBelow<IBlockerDoor>().Exists(it => it.isBlocked);

    /// <summary>Finds the thing that the hero has to use before the doors open: none during a fight, and none that he has used already.</summary>
    public SceneObject? FindThingToUse()
    {
        if (isLiveMonsters) return null;
        var blockers = Object.AllBelow<IBlockerDoor>();
        return blockers.Find(it => it is { isBlocked: true, waitsFor: { } thing } && thing.Get<IInteractiveItem>() is not { isActivate: true })?.waitsFor;
    }

    /// <summary>Locks the doors, or unlocks them and opens the exit of the zone. Called whenever either may be due.</summary>
    public void CheckComplete()
    {
        var zone = ZoneManager.instance;
        if (isLiveMonsters || isBlockedDoorInRoom)
        {
            CloseDoorsMagically();
            if (IsWorthMusic) zone?.StartBattleMusic();
            return;
        }
        RemoveDoorLockingSpell();
        zone?.StopBattleMusic();
        if (roomType == RoomType.Final && !conf.dontShowPortal) OpenExit();
        zone?.CallRoomComplete();
    }

    void OpenExit()
    {
        if (exitInstance == null) Log.Error("Уровень не может быть завершён, т.к. не был назначен шаблон выхода"); // the zone names no exit
        exitInstance?.Object.Active = true;
        exitInstance?.OpenWithBlockCheck();
    }

    void CloseDoorsMagically()
    {
        foreach (var door in allDoors) door.SpellLock();
    }

    /// <summary>Unlocks the doors: the one behind the hero stands open again; the others wait to be used.</summary>
    public void RemoveDoorLockingSpell()
    {
        if (bolts is not { IsRunning: true } && allDoors.Exists(it => it.state == DoorState.MagicallyClosed))
            bolts = After(BoltsDelay, () => SoundManager.PlayAt("effects/bolts", PlayerManager.instancePlayer?.Position ?? Position));
        foreach (var door in allDoors)
            if (door == enteredFrom) door.Open();
            else door.RemoveLockingSpell();
    }
}
