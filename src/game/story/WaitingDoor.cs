namespace LanternsBelow;

/// <summary>
/// Doors that stay shut until an item is handed in, a question answered (<see cref="Tale.Ends"/>) or a key switched. From then on each is a door like any
/// other, also in a zone that is resumed. A room names one: "top 7-12 to desert/surveyors_tomb as PegDoorTop".
/// </summary>
public static class WaitingDoor
{
    /// <summary>Makes a door in the look of a theme such as "crypt" or "desert/tomb". Its <see cref="DoorLooks.All"/> have to stand in a public list.</summary>
    /// <param name="asks">a request (<see cref="Tale.Ask"/>) or a question; without either it cannot be used</param>
    /// <param name="key">see <see cref="Tale.Switch"/></param>
    /// <param name="isSaving">the zone can be resumed from here</param>
    public static DoorLooks Make(string theme, string name, Func<GamePlayEvent>? asks = null, string? key = null, bool isSaving = true) =>
        new(theme, name, it =>
        {
            var door = it.Add(new StoneDoor { gameEvent = asks?.Invoke(), saveEvent = isSaving ? new() : null });
            if (key != null) it.WhenSwitched(key, () => { if (!door.firstOpened) door.OnSuccessfulQuestEvent(); });
        });
}
