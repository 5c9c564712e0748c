namespace LanternsBelow;

/// <summary>
/// Tells the player that his story is saved, once it is on the disk, unless the save only keeps what he has won. As long as the disk refuses, it tries again.
/// </summary>
public sealed class SaveWatch : Component
{
    const float Pause = 5; // seconds between two tries
    const float Moment = 5; // seconds in which hardly anything can have happened

    static bool isToBeTold;
    static double savedAt;

    double nextTry;
    bool isBegun;

    /// <summary>Whether hardly anything can have happened since the last save.</summary>
    public static bool IsAllKept => !Files.IsRefused && Time.Now - savedAt < Moment;

    /// <summary>Minutes since the last save; a begun one counts.</summary>
    public static int Minutes => (int)((Time.Now - savedAt) / 60) + 1;

    /// <summary>Whether the player asked for the next save, and gets an answer that he can't miss.</summary>
    public static bool IsAskedFor { get; set; }

    /// <summary>Whether the next save came by itself, since the hero has seen new rooms: then the sign beside the map tells of it.</summary>
    public static bool IsAutomatic { get; set; }

    public static void Tell() => isToBeTold = true;

    protected override void Frame()
    {
        if (Files.IsSaving || GamePlayStateManager.Inst is not { isInitialize: true }) return;
        if (!isBegun)
        {
            // nothing can be lost yet: the zone was saved when it was entered, or would begin anew
            isBegun = true;
            savedAt = Time.Now;
        }
        if (!Files.IsRefused) nextTry = Time.RealNow + Pause;
        else if (Time.RealNow >= nextTry)
        {
            nextTry = Time.RealNow + Pause;
            Game.SaveGame();
            Preferences.Save();
        }
        if (!isToBeTold || Files.IsRefused) return;
        savedAt = Time.Now;
        if (IsAutomatic) ZoneManager.ShowSaved();
        if (IsAskedFor) GameUIMessages.DisplayText(Texts.LampHasSeenYou, Colour.White);
        isToBeTold = IsAskedFor = IsAutomatic = false;
    }
}
