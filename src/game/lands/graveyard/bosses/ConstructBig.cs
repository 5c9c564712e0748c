namespace LanternsBelow;

/// <summary>The Paupers' Colossus, a boss who strikes far to the sides, and lets spikes come out of the floor when the hero is further away.</summary>
public sealed class ConstructBig : UnitEnemy
{
    public static readonly Colour Light = new(1.5f, 0.9f, 0.4f);

    public static readonly Template Template = new("Enemies/ConstructBig", it =>
    {
        it.AddBoss(new ConstructBig
        {
            monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Construct,
            enemyBaseStats = new(health: 960, movementSpeed: 4.6f, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 6.2f)], atkSpeed = 1.2f, atkRange = 2.4f },
            rangedParameters = new() { allDamage = [new(DamageType.Physical, 6.2f)], atkSpeed = 1.6f, minShootRange = 2, atkRange = 12 },
            hitAnimationChance = 5, specialAnimationChance = 15, chaseTime = new(1, 2),
        }, new() { name = Texts.PaupersColossus }, size: 1.7f, staysInPicture: true);
        it.AddPhasesAtHealth(Light, 2 / 3f, 1 / 3f).speedPerPhase = 0.3f;
    });

    public float minAOEDistance = 3, maxAOEDistance = 12, minRangedDistance = 2, maxRangedDistance = 9; // tiles to the hero
    public int AOEChance = 50, rangedChance = 80; // percent: spikes in a row to his side, and one where the hero stood
    public Template rangedBulletTemplate = GroundThorn.Roots;

    /// <summary>His blow reaches half as far straight upwards as to the sides and downwards.</summary>
    protected override float ReachTo(Vector2 place)
    {
        float angle = AngleHelper.Vector2Angle(place - Center);
        float upwards = angle < 180 ? 1 - MathF.Abs(angle - 90) / 90 : 0; // 1 is straight up, 0 to the side or downwards
        return meleeParams.AtkRange * (1 - 0.5f * upwards);
    }

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chasePlayer = new CommonInterruptedChase(this);
        var meleeAttack = new CommonMeleeAttack(this);
        var rangedAttack = new CommonThornsAttack(this, rangedBulletTemplate, minRangedDistance, maxRangedDistance, rangedChance, "Ranged");
        var aoeAttack = new BigConstructAOE(this, minAOEDistance, maxAOEDistance, AOEChance);
        var specialAnimation = new CommonMeleeSpecialAnimation(this);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, chasePlayer, meleeAttack, aoeAttack, rangedAttack);
        chasePlayer.AddLinks(meleeAttack, aoeAttack, rangedAttack, specialAnimation, idle);
        meleeAttack.AddLinks(specialAnimation, meleeAttack, aoeAttack, rangedAttack, chasePlayer, idle);
        rangedAttack.AddLinks(specialAnimation, meleeAttack, aoeAttack, rangedAttack, chasePlayer, idle);
        aoeAttack.AddLinks(specialAnimation, meleeAttack, rangedAttack, aoeAttack, chasePlayer, idle);
        specialAnimation.AddLinks(meleeAttack, aoeAttack, rangedAttack, idle, chasePlayer);
        hit.AddLinks(chasePlayer, meleeAttack, aoeAttack, rangedAttack, specialAnimation, idle);
        endGame.AddLinks(idle);
        Begin(idle);
    }
}

/// <summary>Lets spikes come out of the floor to his side, one after the other, up to the first wall, thing or gap.</summary>
public sealed class BigConstructAOE(UnitEnemy enemy, float minShotRange, float maxShotRange, int aoeChance)
    : EnemyAct(enemy, "AOE", endAt: "OnAttackEnd", actAt: "AttackTrigger")
{
    const float FirstDistance = 1.2f; // tiles from him to the first spike
    const float SpikeDistance = 0.8f; // tiles from one spike to the next
    const float SpikeInterval = 0.05f; // seconds
    const float SpikeSpeed = 1.5f; // times as fast as usual

    static Collider[] found = new Collider[1];

    public override bool isCanTransition =>
        enemy.IsPlayerSeen() && enemy.IsPlayerBetween(minShotRange, maxShotRange) && RandomHelper.Dice(aoeChance);

    protected override bool IsOver => !isActive || !enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        enemy.agent!.Stop();
        enemy.FlipToAttackDirection();
        enemy.anim.Speed = enemy.rangedParameters.AtkSpeed;
        enemy.spriteRenderer.Outline = ConstructBig.Light;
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
        enemy.StartRoutine(Crack(enemy.IsFlippingToAttack() ? -Vector2.UnitX : Vector2.UnitX));
    }

    IEnumerator<Wait> Crack(Vector2 direction)
    {
        List<Damage> damage = [.. enemy.rangedParameters.allDamage]; // shared by all spikes and emptied by the first that hits, so the hero is hurt once
        for (float distance = FirstDistance; distance <= maxShotRange; distance += SpikeDistance)
        {
            var place = enemy.Position + direction * distance;
            if (!IsFree(place)) yield break;
            var spike = GroundThorn.Roots.Instantiate<GroundThorn>(place, parent: enemy.room.Object);
            spike.Inititalize(damage, SpikeSpeed);
            spike.OnStrike = damage.Clear;
            yield return Wait.Seconds(SpikeInterval);
        }
    }

    bool IsFree(Vector2 place) => enemy.room.IsPointWithinRoom(place)
        && Physics.OverlapCircle(place, 0.1f, Layers.Wall | Layers.Border | Layers.Item | Layers.Gap, found) == 0;
}
