namespace LanternsBelow;

/// <summary>A cultist who comes close, and shoots a flame to his left or right.</summary>
public sealed class NewCultistFlamethrower : UnitEnemy
{
    public static readonly Template Template = new("Enemies/NewCultistFlamethrower", it =>
    {
        var flameGlow = it.AddChild("FlameGlow");
        flameGlow.AddChild("Light", at: new(0.6f, 0.75f)).Add(new Lamp { Colour = new(1.2f, 0.6f, 0.2f), Radius = 1.6f, Height = 0.4f, HasShadows = false });
        it.AddEnemy(new NewCultistFlamethrower
        {
            flameGlow = flameGlow,
            monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Cultist,
            enemyBaseStats = new(health: 22, movementSpeed: 2.5f, sight: 11),
            baseDamageResists = [new(DamageType.Fire, 60)],
            rangedParameters = new()
            {
                allDamage = [new(DamageType.Fire, 2)], specialEffects = [EffectWords.Read("Fire 0.5*3")], bulletTemplate = Bullets.FlameOfEnemies,
                atkSpeed = 0.8f, minShootRange = 0, atkRange = 3, shootingAngle = 15, projectileSpeed = 3, dispersionAngle = 0,
                shootSound = AudioClip.Load("effects/flame_1"),
            },
            hitAnimationChance = 25, specialAnimationChance = 15,
        });
    });

    SceneObject flameGlow = null!;

    protected override bool ShootsLevel => true;

    public override void FlipSprite(bool isFlipped)
    {
        base.FlipSprite(isFlipped);
        flameGlow.LocalScale = new(isFlipped ? -1 : 1, 1);
    }

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chase = new CultistFlamethrowerChase(this);
        var ranged = new CultistFlamethrowerShoot(this);
        var rage = new CultistSpecialAnimation(this);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(ranged, idle, chase);
        chase.AddLinks(ranged, chase, idle);
        ranged.AddLinks(rage, chase, ranged, idle);
        rage.AddLinks(idle, chase, ranged);
        hit.AddLinks(chase, ranged, rage);
        endGame.AddLinks(idle, rage);
        Begin(idle);
    }
}

/// <summary>Comes near enough for the flame to reach the hero.</summary>
public sealed class CultistFlamethrowerChase(UnitEnemy enemy) : CultistGunnerChase(enemy)
{
    public override bool isCanTransition => enemy.IsPlayerSeen() && !enemy.IsPlayerInShootArea();

    protected override void SetDestinationToPlayer() => GoToShootFrom(0.85f * enemy.rangedParameters.AtkRange); // not its whole range, since he moves

    protected override bool GetsOutOfDeadEnd()
    {
        walk.TurnBack();
        chaseTime = -EnemyWalk.DetourTime; // the way out does not count
        return true;
    }
}

/// <summary>Shoots at once, straight to the left or right. The flame is slow enough to be dodged without a warning.</summary>
public sealed class CultistFlamethrowerShoot(UnitEnemy enemy) : EnemyAct(enemy, "RangedAttack", "OnRangedAttackEnd")
{
    public override bool isCanTransition => HasTarget;
    protected override bool IsOver => !isActive || !enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        enemy.anim.Speed = enemy.rangedParameters.AtkSpeed;
        enemy.Shoot(enemy.FlipToAttackDirection(), isPrecise: false);
    }
}
