using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>Base of the tests that play in single rooms.</summary>
/// <param name="land">the folder of the rooms</param>
public abstract class LandTests(string land) : FreshWorld
{
    /// <summary>Starts a zone of this room alone. A room of another land is named with its folder.</summary>
    protected virtual void Enter(string room)
    {
        PlayRoom(room.Contains('/') ? room : $"{land}/{room}");
    }

    protected static void LeaveAndComeBack()
    {
        Room.Object.Active = false;
        Steps(3);
        Room.Object.Active = true;
        Steps(3);
    }

    /// <summary>Starts the program anew, and enters the room as it was saved.</summary>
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

    /// <summary>Returns the part of this kind in the room, also if it is hidden.</summary>
    protected static T Find<T>() where T : Component => Room.Object.GetBelow<T>(inactiveToo: true)!;

    protected static T Find<T>(string name) where T : Component => Room.Object.AllBelow<T>().Find(it => it.Object.Name == name)!;
}
