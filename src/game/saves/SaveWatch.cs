namespace LanternsBelow;

/// <summary>
/// Tells the player that his story is on the disk. Code that saves it sets <see cref="IsAskedFor"/> or <see cref="IsAutomatic"/>, and then <see cref="Tell"/>
/// is called. While the disk refuses, it tries again.
/// </summary>
public sealed class SaveWatch : Component
{
    const float Pause = 5; // seconds between two tries
    const float Moment = 5; // seconds after a save in which the player cannot lose much

    static bool isToBeTold; // Tell was called, and the player does not know yet
    static double savedAt;

    double nextTryAt;
    bool isBegun;

    /// <summary>Whether the last save is so recent that the player loses nothing worth a warning.</summary>
    public static bool IsAllKept => !Files.IsRefused && Time.Now - savedAt < Moment;

    /// <summary>Minutes since the last save, rounded up.</summary>
    public static int Minutes => (int)((Time.Now - savedAt) / 60) + 1;

    /// <summary>Whether the player asked for the next save, and is told of it in a line at the top of the screen.</summary>
    public static bool IsAskedFor { get; set; }

    /// <summary>Whether the next save comes by itself, and the player is told of it by a small sign below the map.</summary>
    public static bool IsAutomatic { get; set; }

    /// <summary>Has the player told of this save once it is on the disk.</summary>
    public static void Tell() => isToBeTold = true;

    protected override void Frame()
    {
        if (Files.IsSaving || GamePlayStateManager.Inst is not { isInitialize: true }) return;
        if (!isBegun)
        {
            // the zone has just begun, so nothing can be lost yet
            isBegun = true;
            savedAt = Time.Now;
        }
        if (!Files.IsRefused) nextTryAt = Time.RealNow + Pause;
        else if (Time.RealNow >= nextTryAt)
        {
            nextTryAt = Time.RealNow + Pause;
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
