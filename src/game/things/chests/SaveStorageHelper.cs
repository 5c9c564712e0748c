namespace LanternsBelow;

/// <summary>The storage at home: saves what the hero carries and keeps, each time it is closed.</summary>
public sealed class SaveStorageHelper : Component
{
    public void SaveStorageAndInventory() => UIStorage.OnCloseWindow = () =>
    {
        SaveWatch.IsAskedFor = true;
        GamePlayStateManager.Inst?.SaveInventoryAndStorage();
    };
}
