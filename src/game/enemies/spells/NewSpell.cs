namespace LanternsBelow;

/// <summary>A spell that an enemy carries. Its cast states ask whether it is ready, and cast it when their clip says so.</summary>
public abstract class NewSpell : Component
{
    public virtual bool isCanCast => true;

    public virtual void Execute() { }
    public virtual void Execute(Vector2 castPosition) { }
    public virtual void Disable() { }

    /// <summary>Notes the caster as the cause of all damage.</summary>
    public virtual void Initialize(UnitEnemy caster) { }

    /// <summary>Multiplies its damage and effects.</summary>
    public virtual void Strengthen(float times) { }
}
