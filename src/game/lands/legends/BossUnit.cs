namespace LanternsBelow;

/// <summary>A thing that can be broken in the fight against a sleeping god.</summary>
public class BossUnit : Unit
{
    public float hp = 1;
    public Action? OnDie;
    public VFXUnitBlink? vfx;

    public bool isDie { get; protected set; }

    protected override void Wake() => type = UnitType.NPC;

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (isDie) return;
        hp -= damage.value;
        vfx?.Blink();
        if (hp < 0) Die(); // at exactly 0 it still holds
    }

    public override void Die()
    {
        isDie = true;
        OnDie?.Invoke();
    }
}
