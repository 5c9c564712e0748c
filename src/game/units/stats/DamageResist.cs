namespace LanternsBelow;

/// <summary>By how many percent one kind of damage is reduced. 100 makes the unit immune.</summary>
public sealed class DamageResist(DamageType type, int value)
{
    public DamageType type = type;
    public int value = value;
}
