namespace LanternsBelow;

/// <summary>Shows what shut doors wait for after a fight: at once on the small map; in words after a while, or when the hero tries to leave.</summary>
public sealed class StillShut : Component
{
    const float Interval = 0.5f; // seconds between two looks at the room
    const float RemindTime = 7; // seconds until the first reminder
    const float RepeatTime = 40; // seconds until each further one
    const float PauseTime = 8; // seconds after a reminder in which the hero does not get another by touching a door
    static readonly Colour violet = new(0.85f, 0.75f, 1); // the colour of locks
    static StillShut? instance;

    SceneObject? wanted;
    bool isMarked;
    float remindIn; // seconds until the next reminder
    double askAgainAt;

    protected override void Wake() => instance = this;

    protected override void FirstFrame() => StartRoutine(Watch());

    /// <summary>To be called when the hero touches a locked door, or an exit that has not opened.</summary>
    public static void WantsToLeave()
    {
        if (instance is { } me && Time.Now >= me.askAgainAt && GamePlayStateManager.IsHeroFree
            && ZoneManager.instance?.actualRoom?.FindThingToUse() is { } it)
            me.Remind(it);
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
            var it = room.FindThingToUse();
            bool isInterrupted = it == null && room.isBlockedDoorInRoom; // by a fight: after it the doors wait for the same thing as before
            if (it != wanted && !isInterrupted) TurnTo(it);
            if (it == null) continue;
            remindIn -= Interval;
            if (remindIn <= 0) Remind(it);
        }
    }

    void TurnTo(SceneObject? it)
    {
        if (isMarked) Room.UseUp(wanted!);
        wanted = it;
        remindIn = RemindTime;
        isMarked = false;
        if (it == null) return;
        isMarked = MiniMap.instance is { } map && !map.IsMarked(it);
        if (isMarked) Room.Seek(it);
        MicroMap.Instance?.Show();
    }

    void Remind(SceneObject it)
    {
        remindIn = RepeatTime;
        askAgainAt = Time.Now + PauseTime;
        var glance = it.Get<Glance>() ?? it.Add<Glance>();
        GameUIMessages.DisplayUnitText(glance.words, violet, it);
        glance.Show();
    }
}
