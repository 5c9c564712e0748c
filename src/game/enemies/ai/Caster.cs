namespace LanternsBelow;

/// <summary>An enemy that never stays where it was, and casts in between. Kinds differ in their spells.</summary>
public abstract class Caster : UnitEnemy
{
    public float chanceToCastSpell;
    public SceneObject glow = null!;
    public Layer runAwayMask = Layers.Wall | Layers.Border | Layers.Item;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, -1);
        var movement = new CommonMageRunaway(this, runAwayMask);
        var spellCast = MakeCast();
        var others = MakeOthers();
        AddCommonStates();

        idle.AddLinks(idle, movement, spellCast);
        movement.AddLinks([.. others, spellCast, idle, movement]);
        spellCast.AddLinks([.. others.Where(it => it is not CommonMeleeAttack), movement, idle]); // nobody stays to strike after a spell
        foreach (var it in others) it.AddLinks(movement, spellCast, idle);
        hit.AddLinks(movement, idle);
        endGame.AddLinks(idle);
        Begin(idle);
    }

    protected virtual UnitState MakeCast() => new CommonMageCast(this, chanceToCastSpell, glow);

    /// <summary>Makes what else it may do after a run; and after a spell, but for blows.</summary>
    protected virtual UnitState[] MakeOthers() => [];
}
