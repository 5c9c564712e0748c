namespace LanternsBelow;

/// <summary>He has heard of everyone. He keeps his distance and his manners, and casts whatever occurs to him.</summary>
public sealed class BlackPharaoh : UnitEnemy
{
    public static readonly Template Template = new("Enemies/BlackPharaoh", it =>
    {
        var glow = it.AddCastingGlow(new(1.4f, 1, 0.4f), radius: 4);
        it.AddMaster(new BlackPharaoh
        {
            glow = glow, monsterType = EnemyType.Mage, monsterRace = EnemyRace.Cultist,
            enemyBaseStats = new(health: 430, movementSpeed: 3.4f, sight: 24), hitAnimationChance = 5,
            spells = [("Spell1", it.Add(EnemySpells.Ember())), ("Spell1", it.Add(EnemySpells.Venom())), ("Spell2", it.Add(EnemySpells.Root())), ("Spell2", it.Add(EnemySpells.Call(DesertBug.Template)))],
        }, new() { name = 2513 });
    });

    public float chanceToCastSpell = 65;
    public Layer runAwayMask = Layers.Wall | Layers.Border | Layers.Item;

    (string Clip, NewSpell Spell)[] spells = [];
    SceneObject glow = null!;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, -1);
        var movement = new CommonMageRunaway(this, runAwayMask);
        var spellCast = new RandomCastState(this, chanceToCastSpell, [.. spells.Select(it => new CastProperty(it.Clip, it.Spell))], glow);
        (hit, death, endGame) = (new CommonHit(this), new CommonDeath(this), new CommonIdleState(this, -1));

        idle.AddLinks(idle, movement, spellCast);
        movement.AddLinks(spellCast, idle, movement);
        spellCast.AddLinks(movement, idle);
        hit.AddLinks(movement, idle);
        endGame.AddLinks(idle);
        Begin(idle);
    }
}
