namespace LanternsBelow;

/// <summary>The percentage of one kind of damage that a unit does not feel. 100 makes it immune.</summary>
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
