namespace LanternsBelow;

/// <summary>First Violin, a boss who casts fire, ice, or both at once. When he has lost half of his health he uses both more often.</summary>
public sealed class MagicCreature : UnitEnemy
{
    public override string voice => "elder";

    public static readonly Template Template = new("Enemies/MagicCreature", it =>
    {
        it.AddBoss(new MagicCreature
        {
            monsterType = EnemyType.Ranged, monsterRace = EnemyRace.MagicCreatur, baseDamageResists = [new(DamageType.Fire, 60), new(DamageType.Ice, 60)],
            enemyBaseStats = new(health: 750, movementSpeed: 2.4f, sight: 24),
            rangedParameters = new()
            {
                atkSpeed = 1, minShootRange = 2, atkRange = 12, shootingAngle = 90, projectileSpeed = 9, dispersionAngle = 3, gunFireTemplate = null,
            },
            hitAnimationChance = 5, specialAnimationChance = 15,
        }, new() { name = Texts.FirstViolin, color = UIBossHealth.Flame }, size: 1.4f);
        it.AddPhasesAtHealth(colour: new(1.3f, 1, 1.3f), 0.5f);
    });

    public int chanceOfIdleState = 20, chanceToAttack1 = 60, chanceToAttack2 = 35, chanceToAttack3 = 30; // percent

    /// <summary>The shots of his three attacks. An arena may change them.</summary>
    public Template fireBulletRegular = Bullets.OfEnemies[(int)DamageType.Fire], iceBulletRegular = Bullets.OfEnemies[(int)DamageType.Ice];
    public Template fireCircleSpawnBullet = Bullets.FireRing, iceCircleSpawnBullet = Bullets.IceRing;
    public Template fireBulletFalling = Bullets.FallingFire, iceBulletFalling = Bullets.FallingIce;

    /// <summary>Ice hurts a little less than fire, but slows the hero down.</summary>
    public List<Damage> fireDamage = [new(DamageType.Fire, 2.3f)], iceDamage = [new(DamageType.Ice, 1.8f)];
    public List<EffectContainer> fireEffects = [], iceEffects = [EffectWords.Read("MovementSpeed-1~2")]; // a tile a second slower, for two seconds

    public Action<int> OnRaise = _ => { }; // called when he begins an attack, with its number from 1 to 3

    protected override void InitStates()
    {
        this.Prepare([.. fireDamage, .. iceDamage]);
        var attack1 = new MagicCreatureAttack(this, 1, chanceToAttack1, fireBulletRegular, iceBulletRegular);
        var attack2 = new MagicCreatureAttack(this, 2, chanceToAttack2, fireCircleSpawnBullet, iceCircleSpawnBullet);
        var attack3 = new MagicCreatureAttack(this, 3, chanceToAttack3, fireBulletFalling, iceBulletFalling);
        var special = new CommonMeleeSpecialAnimation(this);
        var idle = new CommonIdleState(this);
        var randomWalk = new CommonIdleState(this, chanceOfIdleState); // stands or walks, also while he sees the hero
        var move = new CultistGunnerChase(this);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(attack1, attack2, attack3, move, idle);
        move.AddLinks(attack2, attack3, attack1, idle, move);
        hit.AddLinks(attack2, attack3, attack1, idle, move);
        randomWalk.AddLinks(attack1, attack2, attack3, move, idle);
        attack1.AddLinks(special, randomWalk, attack2, attack3, attack1, move, idle);
        attack2.AddLinks(special, randomWalk, attack3, attack1, attack2, move, idle);
        attack3.AddLinks(special, randomWalk, attack1, attack2, attack3, randomWalk, move, idle); // randomWalk has two chances
        special.AddLinks(attack3, attack1, attack2, idle, move);
        endGame.AddLinks(idle);
        Begin(idle);
        Get<BossPhases>()!.OnPhase += _ => attack3.chanceToAttack *= 2;
    }
}

/// <summary>One of First Violin's attacks. The colour of his outline shows beforehand whether fire, ice or both will come.</summary>
/// <param name="number">1 is aimed fire, 2 is ice in all directions, 3 is both and falls from above</param>
public sealed class MagicCreatureAttack(MagicCreature creature, int number, float chanceToAttack, Template fireBullet, Template iceBullet)
    : EnemyState(creature)
{
    static readonly Colour Fire = new(1.7f, 0.7f, 0.2f), Ice = new(0.4f, 1.1f, 1.7f), Both = new(1.2f, 0.9f, 1.4f);

    public float chanceToAttack = chanceToAttack;

    readonly string clip = $"Attack{number}";
    bool isAnimActive;

    public override (string Parameter, string[] Events)[] WaitsFor =>
        [(clip, number switch
        {
            1 => ["FireAttackTrigger", "OnAttackEnd"],
            2 => ["IceAttackTrigger", "OnAttackEnd"],
            _ => ["FireAttackTrigger", "IceAttackTrigger", "OnAttackEnd"]
        })];
    public override bool isCanTransition => // only the first attack is aimed
        enemy.IsPlayerSeen() && enemy.isInPicture && RandomHelper.Dice(chanceToAttack) && (number != 1 || enemy.CanHitPlayer());

    public override void Start()
    {
        enemy.agent!.Stop();
        enemy.FlipToAttackDirection();
        isAnimActive = true;
        enemy.spriteRenderer.Outline = number switch { 1 => Fire, 2 => Ice, _ => Both };
        enemy.anim.SetBool(clip, true);
        creature.OnRaise(number);
    }

    public override void Update()
    {
        if (!isAnimActive || !enemy.IsPlayerSeen()) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "FireAttackTrigger") Shoot("fire", fireBullet, creature.fireDamage, creature.fireEffects);
        if (eventName == "IceAttackTrigger") Shoot("ice", iceBullet, creature.iceDamage, creature.iceEffects);
        if (eventName != "OnAttackEnd") return;
        enemy.anim.SetBool(clip, false);
        isAnimActive = false;
    }

    public override void Finish()
    {
        enemy.spriteRenderer.Outline = null;
        enemy.anim.SetBool(clip, false);
        enemy.anim.Speed = 1;
    }

    void Shoot(string hand, Template bullet, List<Damage> damage, List<EffectContainer> effects)
    {
        var pars = enemy.rangedParameters;
        pars.bulletTemplate = bullet;
        pars.allDamage = damage;
        pars.specialEffects = effects;
        pars.shootSound = AudioClip.Load(hand == "fire" ? "effects/fire_bolt_1" : "effects/ice_shard_1");
        enemy.rangedWeapon.PreciseShot(enemy.GetPoint(hand, enemy.FlipToAttackDirection()));
        enemy.PlayShootSound();
    }
}
