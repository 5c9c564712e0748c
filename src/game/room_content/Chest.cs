namespace LanternsBelow;

/// <summary>Something to open, and what falls out of it.</summary>
public class Chest : Component
{
    public sealed record ChestSlot(float chance, ChestType type);

    public ChestType type;
    public List<ItemData> additionalItems = [];
    public ChestSlot[] additionalSlotsSetting = [], currentSlotsSetting = [];
    public int moneyAmount, intelligenceAmount;

    /// <summary>It was opened before the zone was saved.</summary>
    public bool isOpenFake;

    public virtual void InitLoot() { }
}
