namespace LanternsBelow;

/// <summary>A storage chest in a zone. Its first use saves the zone, once the storage is closed. In a resumed zone it stays shut.</summary>
public sealed class DisposableStorage : Component, ISavedThing
{
    public Animator? anim;

    /// <summary>Called in a resumed zone if it was used before, so that the trigger that opens it is switched off.</summary>
    public Action markUsed = () => { };
    public bool isActivate;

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

    /// <summary>Makes the storage look used if it is.</summary>
    public void CheckHide()
    {
        if (!isActivate) return;
        anim?.Enabled = true;
        markUsed();
    }

    protected override void FirstFrame() => CheckHide();
}
