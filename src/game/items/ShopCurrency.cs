namespace LanternsBelow;

public enum ShopCurrency { Money, Investigate }
