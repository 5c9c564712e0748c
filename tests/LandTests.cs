using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>For what must hold in the rooms of a land, whatever the player does there in which order.</summary>
public abstract class LandTests(string land) : FreshWorld
{
    /// <summary>Plays in this room alone. Rooms of other lands have their whole name.</summary>
    protected virtual void Enter(string room)
    {
        TestZones.room = room.Contains('/') ? room : $"{land}/{room}";
        ZoneManager.isRoomTestScene = true;
        Play();
    }

    protected static void LeaveAndComeBack()
    {
        Room.Object.Active = false;
        Steps(3);
        Room.Object.Active = true;
        Steps(3);
    }

    /// <summary>In a new zone, which knows only the keys.</summary>
    protected void Resume(string room)
    {
        string[] done = [.. Room.Object.AllBelow<QuestStatusHelper>(inactiveToo: true).Where(it => it.isActivate).Select(it => it.questKey)];
        var kept = SavedThings.Write(Room);
        var heroes = UserProfileController.profile!.globalHeroProgress;
        StartAgain();
        Enter(room);
        UserProfileController.profile!.globalHeroProgress = heroes;
        Room.Object.Active = false;
        SavedThings.Read(Room, kept);
        foreach (var it in Room.Object.AllBelow<QuestStatusHelper>(inactiveToo: true))
            if (done.Contains(it.questKey)) it.ActivateQuest();
        Room.Object.Active = true;
        Steps(3);
    }

    protected static T Find<T>() where T : Component => Room.Object.GetBelow<T>(inactiveToo: true)!;
}
