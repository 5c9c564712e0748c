using LanternsBelow.StorePlatfroms;

namespace LanternsBelow.GamePlayEvents;

/// <summary>Unlocks a hero, and opens a window about it.</summary>
public sealed class UnlockHeroEvent : GamePlayEvent
{
    public Sprite? heroPortret;
    public int text;
    public HeroType hero;
    public AudioClip? sound;
    public GamePlayEvent? OnUnlocked;

    /// <summary>The portrait of the hero who was unlocked last, for the window.</summary>
    public static Sprite? HeroPortret { get; private set; }
    public static int messageUnlock { get; private set; }
    public static HeroType heroType { get; private set; }

    public override bool IsLasting => true;

    public override void Run(object? sender)
    {
        HeroPortret = heroPortret;
        messageUnlock = text;
        heroType = hero;
        UserProfileController.profile?.globalHeroProgress?.Unlock(hero);
        StorePlatformManager.achievementResolver.CheckUnlockHeroes();
        OnUnlocked?.Run();
        GamePlayStateManager.SaveSoon();
        GameplayUIManager.Inst?.ShowUIElement(GamePlayUI.UnlockHero);
        SoundManager.PlayAt(sound, default);
    }
}
