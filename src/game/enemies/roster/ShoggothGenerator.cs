namespace LanternsBelow;

/// <summary>A mass that stays where it is and lets others go. Nobody should stand beside it.</summary>
public sealed class ShoggothGenerator : UnitEnemy
{
    public static readonly Template Template = new("Enemies/ShoggothGenerator", it =>
    {
        it.Add(EnemySpells.Call(NewSlime.Template));
        it.AddEnemy(new ShoggothGenerator
        {
            monsterType = EnemyType.Generator, monsterRace = EnemyRace.Shoggoth,
            enemyBaseStats = new(health: 34, movementSpeed: 0, sight: 12),
            meleeParams = new() { allDamage = [new(DamageType.Acid, 3)], atkSpeed = 1.5f, atkRange = 3 },
        }, size: 1.3f);
    });

    public float spellCastDelay = 8;

    protected override void InitStates()
    {
        var idle = new CommonIdleStandStill(this);
        var meleeAttack = new ShoggothGeneratorMelee(this);
        var spellCast = new CommonMageCastTimer(this, spellCastDelay);
        (hit, death, endGame) = (new CommonHit(this), new SlimeDeath(this, "OnDeathEnd"), new CommonIdleStandStill(this));

        idle.AddLinks(spellCast, meleeAttack, idle);
        meleeAttack.AddLinks(meleeAttack, spellCast, idle);
        spellCast.AddLinks(meleeAttack, idle, spellCast);
        hit.AddLinks(meleeAttack, idle);
        endGame.AddLinks(idle);
        Begin(idle);
    }
}
