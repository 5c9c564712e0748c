namespace LanternsBelow;

/// <summary>A spell that an enemy carries. Its cast states ask whether it is ready, and cast it when their clip says so.</summary>
public abstract class NewSpell : Component
{
    public List<Damage> allDamage = [];
    public List<EffectContainer> specialEffects = [];

    public virtual bool isCanCast => true;

    public virtual void Execute() { } // begins a spell that lasts until Disable is called
    public virtual void Execute(Vector2 castPosition) { }
    public virtual void Disable() { }

    /// <summary>Notes the caster as the cause of all damage.</summary>
    public void Initialize(UnitEnemy caster)
    {
        foreach (var damage in allDamage) damage.from = caster;
        foreach (var slot in specialEffects) slot.effectFactory.from = caster;
    }

    public void Strengthen(float times)
    {
        foreach (var damage in allDamage) damage.value *= times;
        foreach (var slot in specialEffects) slot.Strengthen(times);
    }
}
