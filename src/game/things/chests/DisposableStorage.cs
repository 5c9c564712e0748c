namespace LanternsBelow;

/// <summary>A storage chest in a zone. Its first use saves the zone, once the storage is closed.</summary>
public sealed class DisposableStorage : Component, IKept
{
    public Animator? anim;

    /// <summary>Told when it has been used, also by a saved game: the trigger that opens it shall know.</summary>
    public Action markUsed = () => { };
    public bool isActivate;

    public string[] kept
    {
        get => isActivate ? ["used"] : [];
        set
        {
            isActivate |= value is ["used"];
            CheckHide();
        }
    }

    public void SaveZoneProgress()
    {
        if (isActivate) return;
        isActivate = true;
        UIStorage.OnCloseWindow = Tale.Save().Run;
        MiniMap.instance?.RemoveObject(Object);
    }

    /// <summary>Makes it look used if it is.</summary>
    public void CheckHide()
    {
        if (!isActivate) return;
        anim?.Enabled = true;
        markUsed();
    }

    protected override void FirstFrame() => CheckHide();
}
