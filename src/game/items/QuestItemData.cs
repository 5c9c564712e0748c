using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

public sealed class QuestItemData() : ItemData(ItemType.QuestItem)
{
    public QuestItemType subItemType;
    public GamePlayEvent[] usableEvents = [];

    public override int GetSubDataMaskValue() => (int)subItemType;
}
