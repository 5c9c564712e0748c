namespace LanternsBelow;

/// <summary>Keeps away and sings. The hymn takes mind, not health.</summary>
public sealed class NewCultistMage : UnitEnemy
{
    public static readonly Template Template = new("Enemies/NewCultistMage", it =>
    {
        var glow = it.AddCastingGlow(new(0.9f, 0.5f, 1.5f));
        it.Add(EnemySpells.Hymn());
        it.Add(new UnitMumbling { mumblingSounds = AudioClip.LoadTakes("effects/whisper") });
        it.AddEnemy(new NewCultistMage
        {
            glow = glow,
            monsterType = EnemyType.Mage, monsterRace = EnemyRace.Cultist,
            enemyBaseStats = new(health: 12, movementSpeed: 2.8f, sight: 13),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 2)], atkSpeed = 1, atkRange = 1 },
            hitAnimationChance = 50,
        });
    });

    public float chanceToCastSpell = 60;
    public Layer runAwayMask = Layers.Wall | Layers.Border | Layers.Item;

    SceneObject glow = null!;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, -1);
        var movement = new CommonMageRunaway(this, runAwayMask);
        var meleeAttack = new CommonMeleeAttack(this, 100, "Melee");
        var spellCast = new CommonMageCast(this, chanceToCastSpell, glow);
        (hit, death, endGame) = (new CommonHit(this), new CommonDeath(this), new CommonIdleState(this, -1));

        idle.AddLinks(idle, movement, spellCast, meleeAttack);
        movement.AddLinks(meleeAttack, spellCast, idle, movement);
        meleeAttack.AddLinks(movement, meleeAttack, spellCast, idle);
        spellCast.AddLinks(movement, meleeAttack, idle);
        hit.AddLinks(movement, meleeAttack, idle);
        endGame.AddLinks(idle);
        Begin(idle);
    }
}
