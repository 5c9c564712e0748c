namespace LanternsBelow;

public enum InventorySlotType { None, Weapon, Special, Head, Body, Legs, Amulet, Belt, Key }
