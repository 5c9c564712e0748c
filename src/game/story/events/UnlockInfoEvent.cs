namespace LanternsBelow.GamePlayEvents;

/// <summary>Marks an item about a sleeping god as found, and opens a window about it the first time. The next event runs each time.</summary>
public sealed class UnlockInfoEvent : GamePlayEvent
{
    public sealed class UnlockInfo
    {
        public ItemData? item;
        public int messageUnlock;
        public GamePlayEvent? nextEvent;
    }

    public UnlockInfo info = new();

    /// <summary>Seconds until the window opens, for a scene in which a character is still speaking. The item counts as found at once.</summary>
    public float delay;

    /// <summary>What was found last, for the window, which runs the next event when it closes.</summary>
    public static UnlockInfo? currentInfo { get; private set; }

    public override bool IsLasting => true; // that the item is found is saved

    public override void Run(object? sender)
    {
        var item = info.item!;
        if (item.isFound)
        {
            info.nextEvent?.Run();
            return;
        }
        item.isFound = true;
        GameAchievemntsController.data.SetIntValue("NewLegenderyInfo", 1); // a dialog in the hub will tell that there is news
        GamePlayStateManager.SaveSoon();
        if (delay > 0) Tale.Later(delay, Tale.Do(OpenWindow)).Run();
        else OpenWindow();
    }

    void OpenWindow()
    {
        currentInfo = info;
        GameplayUIManager.Inst?.ShowUIElement(GamePlayUI.UnlockInfo);
    }
}
