namespace LanternsBelow;

/// <summary>The kinds of chests, by what they hold. Furniture are cupboards and the like.</summary>
public enum ChestType { Furniture, CommonChest, RareChest, EpicChest }
