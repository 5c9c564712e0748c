namespace LanternsBelow;

/// <summary>
/// Makes doors that stay shut until the hero hands in an item, answers a question rightly, or switches something elsewhere. After that they are doors like any
/// others, also in a zone that is resumed. A room file places one by its name: "top 7-12 to desert/surveyors_tomb as PegDoorTop".
/// </summary>
public static class WaitingDoor
{
    /// <summary>Makes a door in the look of a theme such as "crypt". Room files find it only if its <see cref="DoorLooks.All"/> are in a public list.</summary>
    /// <param name="asks">a request (<see cref="Tale.Request"/>), or a question that an answer <see cref="Tale.Ends"/>; null if only the key opens it</param>
    /// <param name="key">opens the door when an event switches it on: see <see cref="Tale.Switch"/></param>
    /// <param name="isSaving">whether opening the door saves the zone</param>
    public static DoorLooks Make(string theme, string name, Func<GamePlayEvent>? asks = null, string? key = null, bool isSaving = true) =>
        new(theme, name, it =>
        {
            var door = it.Add(new StoneDoor { gameEvent = asks?.Invoke(), saveEvent = isSaving ? new() : null });
            if (key != null) it.WhenSwitched(key, () => { if (!door.firstOpened) door.OnSuccessfulQuestEvent(); });
        });
}
