namespace LanternsBelow;

/// <summary>Tells a scene whether a hero is unlocked.</summary>
public sealed class CheckUnlockHero : Component, ISavedThing
{
    const string Locked = "locked";

    public HeroType heroType;
    public Action OnUnlock = () => { }, OnLock = () => { };

    bool isLocked;
    Vector2? firstPlace; // seen from the object's parent; null before it woke

    /// <summary>Where the character with this component stood first: he may have walked away.</summary>
    public Vector2 home => firstPlace is { } place ? Object.Parent!.Position + place : Position;

    /// <summary>Saves that the hero was locked when the zone was built, so that the zone does not change once he is unlocked.</summary>
    public string[] savedState
    {
        get => isLocked ? [Locked] : [];
        set
        {
            if (value is [Locked]) Lock();
        }
    }

    protected override void Wake()
    {
        firstPlace = Object.LocalPosition;
        if (UserProfileController.profile?.globalHeroProgress is not { } progress) return;
        if (progress.IsUnlocked(heroType)) OnUnlock();
        else Lock();
    }

    void Lock()
    {
        isLocked = true;
        OnLock();
        if (Object.Active) return; // the scene has not removed the character
        // his chests are gone with him, but the map marks them already: it was drawn before anything in the room woke
        foreach (var chest in Object.AllBelow<Chest>(inactiveToo: true)) Room.UseUp(chest.Object);
    }
}
