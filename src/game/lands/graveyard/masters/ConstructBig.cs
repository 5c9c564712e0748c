namespace LanternsBelow;

/// <summary>
/// The Paupers' Colossus: sewn together from forty people who never had anything of their own. His arm reaches far to the sides and little
/// upwards, a peg shoots up where the hero stood, and his seams light before the floor cracks.
/// </summary>
public sealed class ConstructBig : UnitEnemy
{
    public static readonly Colour Seams = new(1.5f, 0.9f, 0.4f);

    public static readonly Template Template = new("Enemies/ConstructBig", it =>
    {
        it.AddMaster(new ConstructBig
        {
            monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Construct,
            enemyBaseStats = new(health: 830, movementSpeed: 2.9f, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 7.5f)], atkSpeed = 0.9f, atkRange = 1.7f },
            rangedParameters = new() { allDamage = [new(DamageType.Physical, 9.5f)], atkSpeed = 1.4f, minShootRange = 2, atkRange = 12 },
            hitAnimationChance = 5, specialAnimationChance = 15,
        }, new() { name = Texts.PaupersColossus }, size: 1.7f);
        it.Get<DrawHealthUI>()!.isPartner = true;
        it.AddPhases(Seams, 2 / 3f, 1 / 3f);
    });

    public float minAOEDistance = 3, maxAOEDistance = 12, minRangedDistance = 2, maxRangedDistance = 7;
    public int AOEChance = 85, rangedChance = 75;
    public Template rangedBulletTemplate = GroundThorn.Roots;

    /// <summary>His arm reaches far level with him and below him, and half as far straight above him.</summary>
    protected override float ReachTo(Vector2 place)
    {
        float angle = AngleHelper.Vector2Angle(place - Center), above = angle < 180 ? 1 - MathF.Abs(angle - 90) / 90 : 0;
        return meleeParams.AtkRange * (1 - 0.5f * above);
    }

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, -1);
        var chasePlayer = new CommonInterruptedChase(this);
        var meleeAttack = new CommonMeleeAttack(this, 100, "Melee");
        var rangedAttack = new CommonThornsAttack(this, rangedBulletTemplate, minRangedDistance, maxRangedDistance, rangedChance, "Ranged");
        var aoeAttack = new BigConstructAOE(this, minAOEDistance, maxAOEDistance, AOEChance);
        var specialAnimation = new CommonMeleeSpecialAnimation(this);
        hit = new CommonHit(this);
        death = new CommonDeath(this);
        endGame = new CommonIdleState(this, -1);

        idle.AddLinks(idle, chasePlayer, meleeAttack, aoeAttack, rangedAttack);
        chasePlayer.AddLinks(meleeAttack, aoeAttack, rangedAttack, specialAnimation, idle);
        meleeAttack.AddLinks(specialAnimation, meleeAttack, aoeAttack, rangedAttack, chasePlayer, idle);
        rangedAttack.AddLinks(specialAnimation, meleeAttack, aoeAttack, rangedAttack, chasePlayer, idle);
        aoeAttack.AddLinks(specialAnimation, meleeAttack, rangedAttack, aoeAttack, chasePlayer, idle);
        specialAnimation.AddLinks(meleeAttack, aoeAttack, rangedAttack, idle, chasePlayer);
        hit.AddLinks(chasePlayer, meleeAttack, aoeAttack, rangedAttack, specialAnimation, idle);
        endGame.AddLinks(idle);
        Begin(idle);
        Get<MasterPhases>()!.OnPhase += _ => unitStatsManager.AddStatValue(UnitStat.MovementSpeed, 0.3f);
    }
}

/// <summary>A crack that runs through the floor to his side: one spike after the other, up to the first wall, stone or open grave.</summary>
public sealed class BigConstructAOE(UnitEnemy enemy, float minShotRange, float maxShotRange, int aoeChance)
    : EnemyAct(enemy, "AOE", "OnAttackEnd", "AttackTrigger")
{
    const float FirstSpike = 1.2f, SpikeDistance = 0.8f, SpikeInterval = 0.05f, SpikeSpeed = 1.5f;

    static Collider[] found = new Collider[1];

    public override bool isCanTransition =>
        enemy.IsPlayerSeen() && enemy.IsPlayerBetween(minShotRange, maxShotRange) && RandomHelper.Dice(aoeChance);

    public override void Start()
    {
        base.Start();
        enemy.agent!.Stop();
        enemy.FlipToAttackDirection();
        enemy.anim.Speed = enemy.rangedParameters.AtkSpeed;
        enemy.spriteRenderer.Outline = ConstructBig.Seams;
    }

    public override void Finish()
    {
        base.Finish();
        enemy.spriteRenderer.Outline = null;
    }

    protected override void Act()
    {
        enemy.spriteRenderer.Outline = null;
        enemy.PlayAttackSound();
        CameraManager.Instance?.Shake(1, 0.3f);
        enemy.StartRoutine(Crack(new(enemy.IsFlippingToAttack() ? -1 : 1, 0)));
    }

    IEnumerator<Wait> Crack(Vector2 way)
    {
        List<Damage> damage = [.. enemy.rangedParameters.allDamage]; // for the first that strikes
        for (float far = FirstSpike; far <= maxShotRange; far += SpikeDistance)
        {
            var place = enemy.Position + way * far;
            if (!enemy.room.IsPointWithinRoom(place) || Physics.OverlapCircle(place, 0.1f, Layers.Wall | Layers.Border | Layers.Item | Layers.Gap, found) > 0)
                yield break;
            var spike = GroundThorn.Roots.Instantiate<GroundThorn>(place, parent: enemy.room.Object);
            spike.Inititalize(damage, SpikeSpeed);
            spike.OnStrike = damage.Clear;
            yield return Wait.Seconds(SpikeInterval);
        }
    }
}
