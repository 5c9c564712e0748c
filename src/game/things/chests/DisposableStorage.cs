namespace LanternsBelow;

/// <summary>A storage chest in a zone. Its first use saves the zone, once the storage is closed. Whoever only looks has not used it.</summary>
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
        var before = Shelves();
        UIStorage.OnCloseWindow = () =>
        {
            isActivate = !Shelves().SetEquals(before);
            if (!isActivate) return;
            CheckHide();
            Room.UseUp(Object);
            Tale.Save().Run();
        };
    }

    /// <summary>What lies at home, and how many of each.</summary>
    static HashSet<(ItemData?, int)> Shelves() =>
    [
        .. PlayerInventoryManager.GetCurrentStorageInventory().allItems.Where(it => it.isOccupied)
            .GroupBy(it => it.item!.data, (data, slots) => (data, slots.Sum(it => it.item!.count))),
    ];

    /// <summary>Makes it look used if it is.</summary>
    public void CheckHide()
    {
        if (!isActivate) return;
        anim?.Enabled = true;
        markUsed();
    }

    protected override void FirstFrame() => CheckHide();
}
