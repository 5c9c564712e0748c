namespace LanternsBelow.GamePlayEvents;

/// <summary>Tells what has been found out about an old one, once; what follows happens each time.</summary>
public sealed class UnlockInfoEvent : GamePlayEvent
{
    public sealed class UnlockInfo
    {
        public ItemData? item;
        public int messageUnlock;
        public GamePlayEvent? nextEvent;
    }

    public UnlockInfo info = new();

    /// <summary>Seconds until the window tells of it, if somebody is still speaking. It is found out at once.</summary>
    public float delay;

    /// <summary>What was found out last, for the window. It runs what follows when it closes.</summary>
    public static UnlockInfo? currentInfo { get; private set; }

    public override bool IsLasting => true;

    public override void Run(object? sender)
    {
        var item = info.item!;
        if (item.isFound)
        {
            info.nextEvent?.Run();
            return;
        }
        item.isFound = true;
        GameAchievemntsController.data.SetIntValue("NewLegenderyInfo", 1);
        GamePlayStateManager.Keep();
        if (delay > 0) Tale.Later(delay, Tale.Do(Tell)).Run();
        else Tell();
    }

    void Tell()
    {
        currentInfo = info;
        GameplayUIManager.Inst?.ShowUIElement(GamePlayUI.UnlockInfo);
    }
}
