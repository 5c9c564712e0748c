namespace LanternsBelow;

/// <summary>By how many percent one kind of damage is reduced. 100 makes the unit immune.</summary>
public sealed class DamageResist
{
    public DamageType type;
    public int value;

    public DamageResist() { }

    public DamageResist(DamageType type, int value)
    {
        this.type = type;
        this.value = value;
    }
}
