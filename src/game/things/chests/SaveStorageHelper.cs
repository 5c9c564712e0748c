namespace LanternsBelow;

/// <summary>The storage in the hub: each time it is closed, inventory and storage are saved.</summary>
public sealed class SaveStorageHelper : Component
{
    public void SaveStorageAndInventory() => UIStorage.OnCloseWindow = () =>
    {
        SaveWatch.IsAskedFor = true; // tells the player that the game is saved
        GamePlayStateManager.Inst?.SaveInventoryAndStorage();
    };
}
