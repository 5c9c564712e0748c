namespace LanternsBelow;

/// <summary>What the console does with rooms.</summary>
public sealed partial class Room
{
    public void KillAllEnemies()
    {
        GameUIMessages.DisplayText("Killed all enemies", Colour.White);
        if (Get<SecondWave>() is { } wave) Object.Remove(wave);
        foreach (var enemy in enemyList.ToArray()) enemy.Die();
        enemyList.Clear();
        CheckComplete();
    }

    /// <summary>Hides the enemies of the room, or shows them again as they were.</summary>
    public void ToggleMonsters()
    {
        foreach (var enemy in enemyList.ToArray()) enemy.Object.Active = !enemy.Object.Active;
    }

    /// <returns>the answer for the console</returns>
    public static string JumpToRoom(int roomNumber)
    {
        var zone = ZoneManager.instance!;
        if (zone.roomCatalog.Find(it => it.number == roomNumber) is not { } room)
            return ColorHelper.ColorText("red", $"Room not found. Last room on level is #: {zone.roomCatalog.Count}");
        if (zone.actualRoom == room) return ColorHelper.ColorText("red", "You are already in this room!");
        zone.JumpToRoom(room);
        return $"Successfully jumped to room {roomNumber}";
    }

    public static string JumpToBossRoom()
    {
        if (ZoneManager.instance!.roomCatalog.Find(it => it.roomType == RoomType.Final) is not { } room)
            return ColorHelper.ColorText("red", "Boss room not found");
        GameUIMessages.DisplayText("Jump to boss room", Colour.White);
        JumpToRoom(room.number);
        return $"Boss room {room.number}";
    }

    public static string JumpToSecretRoom()
    {
        if (ZoneManager.instance!.roomCatalog.FindLast(it => it.roomType == RoomType.Secret) is not { } room)
            return ColorHelper.ColorText("red", "Secret room not found");
        GameUIMessages.DisplayText("Jump to secret room", Colour.White);
        JumpToRoom(room.number);
        return $"Secret room: {room.number}";
    }
}
