namespace LanternsBelow;

/// <summary>A storage in a zone. The zone is saved when the storage is first closed. When it is resumed from there, the storage stays shut.</summary>
public sealed class DisposableStorage : Component, ISavedThing
{
    public Animator? anim;

    /// <summary>Called in a resumed zone if the storage was used: switches off what the hero opens it with.</summary>
    public Action markUsed = () => { };
    public bool isActivate; // whether it was used

    /// <summary>Whether the storage was used is saved with its room; older saves say it here.</summary>
    public string[] savedState
    {
        get => [];
        set
        {
            if (value is ["used"]) Activate();
        }
    }

    /// <summary>Called at each use.</summary>
    public void SaveZoneProgress()
    {
        Room.UseUp(Object);
        if (isActivate) return;
        isActivate = true;
        UIStorage.OnCloseWindow = () => Tale.Save().Run();
    }

    /// <summary>Makes the storage used, as it was before the zone was saved.</summary>
    public void Activate()
    {
        isActivate = true;
        CheckHide();
    }

    /// <summary>Shuts the storage if it was used.</summary>
    public void CheckHide()
    {
        if (!isActivate) return;
        anim?.Enabled = true;
        markUsed();
    }

    protected override void FirstFrame() => CheckHide();
}
