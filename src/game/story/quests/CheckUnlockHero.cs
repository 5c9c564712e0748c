namespace LanternsBelow;

/// <summary>Tells whether a hero is free yet.</summary>
public sealed class CheckUnlockHero : Component, IKept
{
    const string Locked = "locked";

    public HeroType heroType;
    public Action OnUnlock = () => { }, OnLock = () => { };

    bool isLocked;
    Vector2? born;

    /// <summary>Where it was put, since whoever it is about may walk away with it.</summary>
    public Vector2 home => born is { } place ? Object.Parent!.Position + place : Position;

    /// <summary>Remembers that the hero was locked: whoever frees him and comes back to the same zone finds nothing there that is for later visitors.</summary>
    public string[] kept
    {
        get => isLocked ? [Locked] : [];
        set
        {
            if (value is not [Locked]) return;
            isLocked = true;
            OnLock();
        }
    }

    protected override void Wake()
    {
        born = Object.LocalPosition;
        if (UserProfileController.profile?.globalHeroProgress is not { } progress) return;
        if (progress.IsUnlocked(heroType)) OnUnlock();
        else
        {
            isLocked = true;
            OnLock();
        }
    }
}
