namespace LanternsBelow;

/// <summary>A head that got away. It follows the hero and bites whenever it is near, without a word of warning but its teeth.</summary>
public sealed class FlyingHead : UnitEnemy
{
    public static readonly Template Template = new("Enemies/FlyingHead", it => it.AddEnemy(new FlyingHead
    {
        monsterType = EnemyType.Flying, monsterRace = EnemyRace.Construct,
        enemyBaseStats = new(health: 5, movementSpeed: 3.4f, sight: 14),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 1.6f)], atkSpeed = 1.2f, atkRange = 0.8f },
    }, size: 0.7f));

    float curentTime;
    bool isCanAttack;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, -1);
        var chasePlayer = new CommonMeleeChase(this);
        (death, endGame) = (new CommonDeath(this), new CommonIdleState(this, -1));

        idle.AddLinks(idle, chasePlayer);
        chasePlayer.AddLinks(chasePlayer, idle);
        endGame.AddLinks(idle);
        Begin(idle);
        OnUpdate += UpdateAttack;
    }

    /// <summary>At most once in each period, which its attack speed gives in seconds.</summary>
    void UpdateAttack()
    {
        if (isDead) return;
        curentTime += Time.Delta;
        if (curentTime >= meleeParams.AtkSpeed) (curentTime, isCanAttack) = (0, true);
        if (!isCanAttack || !IsPlayerInMeleeRange() || !IsPlayerSeen()) return;
        isCanAttack = false;
        meleeWeapon.AttackUnit(Player!, meleeParams);
        PlayAttackSound();
    }
}
