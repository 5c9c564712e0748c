namespace LanternsBelow;

/// <summary>
/// A post box with the items that the hero stores at home. When the player first closes it, the zone is saved. If the player resumes the zone later, the box
/// stays shut.
/// </summary>
public sealed class DisposableStorage : Component, ISavedThing
{
    public Animator? anim;

    /// <summary>Called in a resumed zone if the box was used. It switches off the trigger by which the hero opens the box.</summary>
    public Action markUsed = () => { };
    public bool isActivate; // whether the box was used

    /// <summary>Whether the box was used is saved with its room; older saves say it here.</summary>
    public string[] savedState
    {
        get => [];
        set
        {
            if (value is ["used"]) Activate();
        }
    }

    /// <summary>Called at each use. The first one saves the zone as soon as the player closes the box.</summary>
    public void SaveZoneProgress()
    {
        Room.UseUp(Object);
        if (isActivate) return;
        isActivate = true;
        UIStorage.OnCloseWindow = () => Tale.Save().Run();
    }

    /// <summary>Called in a resumed zone, if the box was used before the zone was saved.</summary>
    public void Activate()
    {
        isActivate = true;
        CheckHide();
    }

    /// <summary>Shuts the box for good if it was used.</summary>
    public void CheckHide()
    {
        if (!isActivate) return;
        anim?.Enabled = true;
        markUsed();
    }

    protected override void FirstFrame() => CheckHide();
}
