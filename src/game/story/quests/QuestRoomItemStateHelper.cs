namespace LanternsBelow;

/// <summary>Calls back when a piece of furniture breaks.</summary>
public sealed class QuestRoomItemStateHelper : Component
{
    public RoomProperty roomItem = null!;
    public Action OnDestroy = () => { };

    protected override void FirstFrame() => roomItem.OnDestroy += () => OnDestroy();
}
