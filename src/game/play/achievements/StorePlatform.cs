namespace LanternsBelow.StorePlatfroms;

public enum StorePlatformType { Editor, Steam, GOG, Ios, Android }

/// <summary>A shop or game service that shows the player's achievements.</summary>
public abstract class StorePlatform
{
    public abstract StorePlatformType type { get; }

    public abstract void Init();
    public virtual void UnlockAchievement(string achievementId) { }
    public virtual void ResetAchievement() { }
    public virtual void ShowAchievement() { }
    public virtual void Update() { }
    public abstract void Dispose();
}

/// <summary>For all desktops: keeps the achievements in the game itself, and shows them in the menu.</summary>
public sealed class StorePlatformEditor : StorePlatform
{
    const string Key = "ACHIEVEMENTS";

    public static string[] Unlocked => Preferences.GetString(Key).Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public override StorePlatformType type => StorePlatformType.Editor;

    public override void Init()
    {
        Log.Message($"Store platform {type}: initialization successful");
        Log.Message("This game belongs to no store: it keeps the achievements itself");
    }

    public override void ResetAchievement() => Preferences.Delete(Key);
    public override void ShowAchievement() => MainMenuManager.Instance?.ShowUIElement(MainMenuUI.Achievements);

    public override void UnlockAchievement(string achievementId)
    {
        Log.Message($"<color=white> Unlock </color>{achievementId}");
        if (!Unlocked.Contains(achievementId)) Preferences.SetString(Key, string.Join(' ', Unlocked.Append(achievementId)));
    }

    public override void Dispose() => Log.Message("Dispose editor store platform");
}

/// <summary>Does nothing: phones have no achievements yet.</summary>
public sealed class StorePlatformAndroid : StorePlatform
{
    public override StorePlatformType type => StorePlatformType.Android;

    public override void Init() => Log.Message("TryInit on Android platform");
    public override void Dispose() { }
}

/// <summary>The store platform of this machine. Reports before <see cref="Init"/> and after the end of the game are ignored.</summary>
public static class StorePlatformManager
{
    static bool isInit;
    static StorePlatform? platform;

    public static StoreAchivementResolver achievementResolver => field ??= new();

    public static void Init()
    {
        if (isInit) return;
        isInit = true;
        platform = OperatingSystem.IsAndroid() ? new StorePlatformAndroid() : new StorePlatformEditor();
        platform.Init();
        GlobalTime.onUpdate += Update;
        GlobalTime.OnQuitGame += QuitGame;
    }

    public static void UnlockAchievement(AchivementsId id) => platform?.UnlockAchievement(id.ToString());
    public static void ResetAchivement() => platform?.ResetAchievement();
    public static void ShowAchievementUI() => platform?.ShowAchievement();

    static void Update() => platform?.Update();

    static void QuitGame()
    {
        platform?.Dispose();
        platform = null;
    }
}
