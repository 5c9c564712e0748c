namespace LanternsBelow;

/// <summary>Locks the doors during a fight, or while a thing blocks them, and unlocks them when the room is complete.</summary>
public sealed partial class Room
{
    const float BoltsDelay = 0.5f; // seconds from the unlocking to the sound of bolts that are drawn back

    Routine? boltsSound; // waits for that moment

    /// <summary>Whether a thing in the room keeps the doors locked.</summary>
    public bool isBlockedDoorInRoom => Object.AllBelow<IBlockerDoor>().Exists(it => it.isBlocked);

    /// <summary>Finds the thing that the hero has to use before the doors open. None during a fight.</summary>
    public SceneObject? FindThingToUse()
    {
        if (isLiveMonsters) return null;
        foreach (var blocker in Object.AllBelow<IBlockerDoor>())
        {
            if (!blocker.isBlocked || blocker.waitsFor is not { } thing) continue;
            bool isUsedUp = thing.Get<IInteractiveItem>() is { isActivate: true };
            if (!isUsedUp) return thing;
        }
        return null;
    }

    /// <summary>Locks the doors while there are enemies, or a thing blocks them; else unlocks them, and opens the exit of the zone if it is here.</summary>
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
        bool isAnyLocked = allDoors.Exists(it => it.state == DoorState.MagicallyClosed);
        if (isAnyLocked && boltsSound is not { IsRunning: true })
            boltsSound = After(BoltsDelay, () => SoundManager.PlayAt("effects/bolts", PlayerManager.instancePlayer?.Position ?? Position));
        foreach (var door in allDoors)
            if (door == enteredFrom) door.Open();
            else door.RemoveLockingSpell();
    }
}
