namespace LanternsBelow;

/// <summary>
/// The Previous Tenant, a master with a light blow and a heavy one, which a ring on the floor announces. She charges at whoever keeps away from her.
/// </summary>
public sealed class SerpentBig : UnitEnemy
{
    static readonly Colour Lease = new(1.5f, 0.6f, 0.4f);

    public static readonly Template Template = new("Enemies/SerpentBig", it =>
    {
        it.AddMaster(new SerpentBig
        {
            monsterType = EnemyType.Melee, monsterRace = EnemyRace.Serpent,
            enemyBaseStats = new(health: 560, movementSpeed: 2.4f, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 3.6f)], atkSpeed = 1, atkRange = 1.8f },
            rangedParameters = new() { allDamage = [new(DamageType.Physical, 4.8f)], atkSpeed = 0.5f, minShootRange = 3 },
            hitAnimationChance = 5, specialAnimationChance = 15,
        }, new() { name = Texts.PreviousTenant }, size: 1.7f);
        it.AddPhases(Lease, 2 / 3f, 1 / 3f);
    });

    public Layer chargeMask = Layers.Wall | Layers.Border | Layers.Item;

    /// <summary>Her charge, which tells the arena what she has run into.</summary>
    public AvatarRunningAttack charge = null!;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, -1);
        var chasePlayer = new CommonMeleeChaseTimer(this, 1.2f);
        var attack1 = new CommonMeleeAttack(this, 100, "Melee");
        var attack2 = new HeavyBlow(this, "MeleeHeavy", times: 0.9f, reach: 2.2f);
        var rage = new CommonMeleeSpecialAnimation(this);
        charge = new(this, chargeMask, "Move", "MeleeHeavy") { turns = 1, heldByWall = 0.6f };
        AddCommonStates();

        idle.AddLinks(rage, chasePlayer, attack1, attack2, idle);
        chasePlayer.AddLinks(attack2, attack1, charge, rage, chasePlayer, idle);
        attack1.AddLinks(rage, attack2, attack1, chasePlayer, idle);
        attack2.AddLinks(attack1, chasePlayer, rage, idle);
        rage.AddLinks(attack1, attack2, idle, chasePlayer);
        charge.AddLinks(attack1, chasePlayer, rage, idle);
        hit.AddLinks(chasePlayer, attack1, rage, idle);
        endGame.AddLinks(idle);
        Begin(idle);
        Get<MasterPhases>()!.OnPhase += _ =>
        {
            unitStatsManager.AddStatValue(UnitStat.MovementSpeed, 0.3f);
            charge.turns++;
        };
    }
}

/// <summary>A blow that reaches further and does more than others, all around. A ring on the floor says how far, and when.</summary>
public sealed class HeavyBlow(UnitEnemy enemy, string animName, float times, float reach) : CommonMeleeAttack(enemy, 100, animName)
{
    StrikeMark mark = null!;

    public override void Start()
    {
        base.Start();
        mark = StrikeMark.Show(enemy, reach);
    }

    protected override void Act()
    {
        enemy.agent!.Stop();
        enemy.PlayAttackSound();
        CameraManager.Instance?.Shake(1, 0.2f);
        if (!mark.hasHero) return;
        foreach (var damage in enemy.meleeParams.allDamage)
            Player!.SetDamage(damage.With(DamageMethod.Melee, damage.value * times, enemy.monsterRace), Player.Position);
    }
}
