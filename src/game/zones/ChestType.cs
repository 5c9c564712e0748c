namespace LanternsBelow;

public enum ChestType { Furniture, CommonChest, RareChest, EpicChest }
