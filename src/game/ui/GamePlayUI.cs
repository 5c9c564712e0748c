namespace LanternsBelow;

/// <summary>The names of the gameplay scene's screens.</summary>
public static class GamePlayUI
{
    public const string battleScreen = "Battle", inventoryWindow = "Inventory", miniMapScreen = "MiniMap", dialogWindow = "Dialog", pauseScreen = "Pause",
        dieScreen = "Die", helpScreen = "Help", Shop = "Shop", questInventory = "QuestInventory", Storage = "Storage", UnlockHero = "UnlockHero",
        InfoBoard = "InfoBoard", UnlockInfo = "UnlockInfo", ItemUnlockBoard = "ItemUnlockBoard", SelectChapter = "SelectChapter";
}
