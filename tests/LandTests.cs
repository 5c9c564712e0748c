using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>Base of the tests that play in single rooms of a land.</summary>
public abstract class LandTests(string land) : FreshWorld
{
    /// <summary>Starts a zone of this room alone. A room of another land is named with its folder.</summary>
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

    /// <summary>Enters the room in a new zone in which only the saved keys are left.</summary>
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
