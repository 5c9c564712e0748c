namespace LanternsBelow;

/// <summary>An enemy that runs about, and casts spells in between. Kinds differ in their spells.</summary>
public abstract class Caster : UnitEnemy
{
    public float chanceToCastSpell; // percent, each time that it could cast
    public SceneObject glow = null!; // the light that shines while it casts
    public Layer runAwayMask = Layers.Wall | Layers.Border | Layers.Item; // the layers of the obstacles that it runs to

    protected UnitState idle = null!, movement = null!, spellCast = null!;

    protected override void InitStates()
    {
        idle = new CommonIdleState(this);
        movement = new CommonMageRunaway(this, runAwayMask);
        spellCast = MakeCast();
        AddCommonStates();

        idle.AddLinks(idle, movement, spellCast);
        LinkActs();
        hit!.AddLinks(movement, idle);
        Begin(idle);
    }

    protected virtual UnitState MakeCast() => new CommonMageCast(this, chanceToCastSpell, glow);

    /// <summary>Links the run and the spell. A kind that can do more makes its further states here.</summary>
    protected virtual void LinkActs()
    {
        movement.AddLinks(spellCast, idle, movement);
        spellCast.AddLinks(movement, idle);
    }
}
