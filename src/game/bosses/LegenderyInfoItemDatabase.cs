namespace LanternsBelow;

/// <summary>What the hero can find out about the old ones.</summary>
public sealed class LegenderyInfoItemDatabase : DataAsset
{
    public enum BossesType { Dagon, Cthulhu, Shubnigurat, Nyarlothotep, Azatoth }
}
