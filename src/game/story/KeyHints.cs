using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Teaches the keys, where they are first needed.</summary>
public static class KeyHints
{
    /// <summary>Explains the hero's abilities at the door of the first room, as soon as that is open: behind it he needs them.</summary>
    public static readonly Template AtTheDoor = new("Help/AtTheDoor", it => it.Add<DoorLesson>());

    /// <summary>Shows a key while the hero is near, until it was pressed there; perhaps with a line about it.</summary>
    public static Template Hint(string name, ActionDescriptionInputType key, int text, int line = 0) => new($"Hints/{name}", it =>
    {
        it.ShowKey(key, text, within: 3);
        if (line > 0) it.MetOnce(distance: 1.5f, Line(line));
    });

    /// <summary>Adds a hint that shows a key in the whole room while it is active, for a fight that needs it.</summary>
    public static SceneObject Reminder(this SceneObject it, ActionDescriptionInputType key, int text)
    {
        var reminder = it.AddChild("Reminder");
        reminder.ShowKey(key, text, within: 40);
        reminder.Active = false;
        return reminder;
    }

    /// <summary>Shows a key while the hero is in the square around it, until he has pressed it there.</summary>
    public static void ShowKey(this SceneObject it, ActionDescriptionInputType key, int text, float within)
    {
        it.Add(new BoxCollider { Size = new(within, within), IsTrigger = true });
        it.Add(new CollisionInputKeyViewTrigger { key = new(key, text) });
    }
}

/// <summary>Opens the page on abilities when the hero comes near an open door.</summary>
public sealed class DoorLesson : Component
{
    const float NearDistance = 2; // tiles
    const float PauseTime = 0.3f; // seconds

    float seconds; // that the hero has been at the open door

    protected override void Frame()
    {
        bool isLeaving = PlayerManager.IsHeroWithin(Position, NearDistance) && GamePlayStateManager.IsHeroFree
            && !ZoneManager.instance!.actualRoom!.isBlockedDoorInRoom;
        seconds = isLeaving ? seconds + Time.Delta : 0;
        if (seconds < PauseTime) return;
        Enabled = false;
        Help(HelpPage.Abilities).Run();
    }
}
