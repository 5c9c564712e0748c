namespace LanternsBelow;

/// <summary>A cultist who runs about and sings. His hymn takes mind, not health.</summary>
public sealed class NewCultistMage : Caster
{
    public static readonly Template Template = new("Enemies/NewCultistMage", it =>
    {
        it.Add(EnemySpells.Hymn());
        it.Add(new UnitMumbling { mumblingSounds = AudioClip.LoadTakes("effects/whisper") });
        it.AddEnemy(new NewCultistMage
        {
            glow = it.AddCastingGlow(new(0.9f, 0.5f, 1.5f)), chanceToCastSpell = 60,
            monsterType = EnemyType.Mage, monsterRace = EnemyRace.Cultist,
            enemyBaseStats = new(health: 12, movementSpeed: 2.8f, sight: 13),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 2)], atkSpeed = 1, atkRange = 1 },
            hitAnimationChance = 50,
        });
    });

    protected override void LinkActs()
    {
        var melee = new CommonMeleeAttack(this);
        movement.AddLinks(melee, spellCast, idle, movement);
        melee.AddLinks(movement, idle);
        spellCast.AddLinks(movement, idle);
    }
}
