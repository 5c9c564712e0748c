namespace LanternsBelow;

/// <summary>Notes when a save of the story is on the disk, and tells the player if he is to know. While the disk refuses, it saves again and again.</summary>
public sealed class SaveWatch : Component
{
    const float SecondsBetweenTries = 5;
    const float SecondsAllKept = 5; // after a save, in which the player cannot lose much

    static bool isAwaited; // whether a save is on its way to the disk
    static double savedAt; // when the last one was there

    double nextTryAt;
    bool isBegun; // whether play has begun in this zone

    /// <summary>Whether the last save is so recent that the player loses nothing worth a warning.</summary>
    public static bool IsAllKept => !Files.IsRefused && Time.Now - savedAt < SecondsAllKept;

    /// <summary>Minutes since the last save, rounded up.</summary>
    public static int Minutes => (int)((Time.Now - savedAt) / 60) + 1;

    /// <summary>Whether the player asked for the next save, and is told of it in a line at the top of the screen.</summary>
    public static bool IsAskedFor { get; set; }

    /// <summary>Whether the next save comes by itself, and the player is told of it by a small sign below the map.</summary>
    public static bool IsAutomatic { get; set; }

    /// <summary>To be called after each save.</summary>
    public static void Await() => isAwaited = true;

    protected override void Frame()
    {
        if (Files.IsSaving || GamePlayStateManager.Inst is not { isInitialize: true }) return;
        if (!isBegun) savedAt = Time.Now; // nothing can be lost yet
        isBegun = true;
        if (!Files.IsRefused) nextTryAt = Time.RealNow + SecondsBetweenTries;
        else if (Time.RealNow >= nextTryAt) TryAgain();
        if (!isAwaited || Files.IsRefused) return;
        isAwaited = false;
        savedAt = Time.Now;
        TellPlayer();
    }

    void TryAgain()
    {
        nextTryAt = Time.RealNow + SecondsBetweenTries;
        Game.SaveGame();
        Preferences.Save();
    }

    static void TellPlayer()
    {
        if (IsAutomatic) ZoneManager.ShowSaved();
        if (IsAskedFor) GameUIMessages.DisplayText(Texts.LampHasSeenYou, Colour.White);
        IsAskedFor = IsAutomatic = false;
    }
}
