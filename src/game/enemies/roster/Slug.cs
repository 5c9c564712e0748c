namespace LanternsBelow;

/// <summary>A slime that also spits, and may divide in two when it dies.</summary>
public sealed class Slug : UnitEnemy
{
    public static readonly Template Template = new("Enemies/Slug", it => it.AddEnemy(new Slug
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Slime,
        enemyBaseStats = new(health: 24, movementSpeed: 1.9f, sight: 7),
        meleeParams = new() { allDamage = [new(DamageType.Acid, 3)], atkSpeed = 0.8f, atkRange = 1 },
        rangedParameters = Spit.Of(DamageType.Acid, damage: 2, speed: 0.8f, angle: 30),
        hitAnimationChance = 20, specialAnimationChance = 5, maxHideTime = 4,
    }));

    public ZoneMonstersList monsterList = new("Slug", NewMiniSlime.Template); // what comes out of it when it divides
    public int deathDivisionChance = 60, shootChance = 60; // percent
    public float maxHideTime = 10; // seconds under the floor after which it comes up even if it does not see the hero

    protected override void InitStates()
    {
        var awaitSpawn = new SlimeAwaitSpawn(this);
        var spawn = new SlimeRespawn(this);
        var stray = new SlimeStray(this);
        var hidden = new SlimeHidden(this, spawn, maxHideTime);
        var move = new CommonInterruptedChase(this);
        var attack = new SlimeAttack(this);
        var ranged = new CommonPreciseRangedAttack(this, shootChance);
        var rage = new CommonMeleeSpecialAnimation(this);
        AddCommonStates(new ShoggothDivisionDeath(this, deathDivisionChance, monsterList), new SlimeHidden(this, spawnState: null, maxHideTime));
        // the states that may follow each state, in the order in which they are tried
        awaitSpawn.AddLinks(spawn);
        spawn.AddLinks(stray, rage, attack, ranged, move);
        stray.AddLinks(attack, ranged, rage, move);
        hidden.AddLinks(spawn);
        move.AddLinks(rage, attack, ranged, move, hidden);
        attack.AddLinks(rage, attack, ranged, move, hidden);
        ranged.AddLinks(rage, attack, ranged, move, hidden);
        hit.AddLinks(move, attack, ranged, hidden);
        rage.AddLinks(move, attack, ranged, hidden);
        endGame.AddLinks(spawn);
        Begin(awaitSpawn);
    }
}
