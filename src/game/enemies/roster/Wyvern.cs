namespace LanternsBelow;

/// <summary>Never where it was. It spits at the hero, or straight ahead where he is about to be.</summary>
public sealed class Wyvern : UnitEnemy
{
    public override string voice => "wyvern";

    public static readonly Template Template = new("Enemies/Wyvern", it => it.AddEnemy(new Wyvern
    {
        monsterType = EnemyType.Flying, monsterRace = EnemyRace.Serpent,
        enemyBaseStats = new(health: 22, movementSpeed: 3.2f, sight: 13),
        rangedParameters = Spit.Of(DamageType.Poison, damage: 3, speed: 0.8f, range: 10, angle: 60, nearest: 1.2f),
        hitAnimationChance = 25,
    }));

    public RangedAttackParameters atack1Params = new(60, "Attack1", isPrecise: true, Bullets.OfEnemies[(int)DamageType.Poison]),
        atack2Params = new(40, "Attack2", isPrecise: false, Bullets.Fan);
    public Layer runAwayMask = Layers.Wall | Layers.Border;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, -1);
        var runAway = new CommonMageRunaway(this, runAwayMask);
        var ranged = new GenericRangedAttackState(this, [atack1Params, atack2Params], isRandom: true);
        (hit, death, endGame) = (new CommonHit(this), new CommonDeath(this), new CommonIdleState(this, -1));

        idle.AddLinks(ranged, idle, runAway);
        runAway.AddLinks(ranged, idle, runAway);
        ranged.AddLinks(runAway, ranged, idle);
        hit.AddLinks(runAway, idle);
        endGame.AddLinks(idle);
        Begin(idle);
    }
}
