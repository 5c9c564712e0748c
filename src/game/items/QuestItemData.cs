namespace LanternsBelow;

/// <summary>An item of a story. Using it runs its events.</summary>
public sealed class QuestItemData() : ItemData(ItemType.QuestItem)
{
    public QuestItemType subItemType;
    public GamePlayEvent[] usableEvents = [];

    public override int GetSubDataMaskValue() => (int)subItemType;
}
