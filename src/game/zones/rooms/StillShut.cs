namespace LanternsBelow;

/// <summary>
/// Shows what keeps the doors shut after a fight, such as a lever that the hero has to pull: at once on the small map; in words after a while, or when the hero
/// tries to leave.
/// </summary>
public sealed class StillShut : Component
{
    const float Interval = 0.5f; // seconds between two looks at the room
    const float RemindTime = 7; // seconds until the first reminder
    const float RepeatTime = 40; // seconds until each further one
    const float PauseTime = 8; // seconds after a reminder in which the hero does not get another by touching a door
    static readonly Colour violet = new(0.85f, 0.75f, 1); // the colour of locks
    static StillShut? instance;

    SceneObject? wanted; // the thing that the doors wait for; null for none
    bool isMarked; // whether this class has marked it on the map
    float remindIn; // seconds until the next reminder
    double askAgainAt; // from then on, touching a door reminds the hero again

    protected override void Wake() => instance = this;

    protected override void FirstFrame() => StartRoutine(Watch());

    /// <summary>To be called when the hero touches a locked door, or an exit that has not opened.</summary>
    public static void WantsToLeave()
    {
        if (instance == null || Time.Now < instance.askAgainAt || !GamePlayStateManager.IsHeroFree) return;
        if (ZoneManager.instance?.actualRoom?.FindThingToUse() is { } thing) instance.Remind(thing);
    }

    IEnumerator<Wait> Watch()
    {
        while (true)
        {
            yield return Wait.RealSeconds(Interval); // dialogs stop time
            if (ZoneManager.instance?.actualRoom is not { } room) continue;
            if (!GamePlayStateManager.IsHeroFree)
            {
                remindIn = Math.Max(remindIn, RemindTime); // the wait starts anew: a dialog may be about this very thing
                continue;
            }
            var thing = room.FindThingToUse();
            bool isInterrupted = thing == null && room.isBlockedDoorInRoom; // by a fight: after it the doors wait for the same thing as before
            if (thing != wanted && !isInterrupted) Mark(thing);
            if (thing == null) continue;
            remindIn -= Interval;
            if (remindIn <= 0) Remind(thing);
        }
    }

    /// <summary>Marks what the doors wait for now on the map, in place of the thing before.</summary>
    void Mark(SceneObject? thing)
    {
        if (isMarked) Room.UseUp(wanted!); // takes the old mark away
        wanted = thing;
        remindIn = RemindTime;
        isMarked = false;
        if (thing == null) return;
        isMarked = MiniMap.instance is { } map && !map.IsMarked(thing);
        if (isMarked) Room.Seek(thing);
        MicroMap.Instance?.Show();
    }

    /// <summary>Shows the thing to the player, with words about it.</summary>
    void Remind(SceneObject thing)
    {
        remindIn = RepeatTime;
        askAgainAt = Time.Now + PauseTime;
        var glance = thing.Get<Glance>() ?? thing.Add<Glance>();
        GameUIMessages.DisplayUnitText(glance.words, violet, thing);
        glance.Show();
    }
}
