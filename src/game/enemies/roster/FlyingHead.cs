namespace LanternsBelow;

/// <summary>A head that got away. It follows the hero and snaps at him whenever it is near.</summary>
public sealed class FlyingHead : UnitEnemy
{
    public static readonly Template Template = new("Enemies/FlyingHead", it => it.AddEnemy(new FlyingHead
    {
        monsterType = EnemyType.Flying, monsterRace = EnemyRace.Construct,
        enemyBaseStats = new(health: 5, movementSpeed: 3.4f, sight: 14),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 1.6f)], atkSpeed = 1.2f, atkRange = 0.8f },
    }, size: 0.7f));

    float curentTime, snapTime;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, -1);
        var chasePlayer = new CommonMeleeChase(this);
        death = new CommonDeath(this);
        endGame = new CommonIdleState(this, -1);

        idle.AddLinks(idle, chasePlayer);
        chasePlayer.AddLinks(chasePlayer, idle);
        endGame.AddLinks(idle);
        Begin(idle);
        OnUpdate += UpdateAttack;
    }

    /// <summary>
    /// Snaps at the hero, at most once in each period, which its attack speed gives in seconds. It bares its teeth first, so that one can be gone.
    /// </summary>
    void UpdateAttack()
    {
        curentTime += Time.Delta;
        bool isNear = !isDead && IsPlayerSeen() && IsPlayerInMeleeRange();
        if (snapTime > 0)
        {
            if (curentTime >= snapTime) Snap(isNear);
        }
        else if (isNear && curentTime >= meleeParams.AtkSpeed)
        {
            snapTime = curentTime + Glint.Lead;
            Glint.Show(this);
            anim.SetTrigger("Snap"); // its jaws close when the time is over
        }
    }

    void Snap(bool isNear)
    {
        curentTime = snapTime = 0;
        if (!isNear) return;
        meleeWeapon.AttackUnit(Player!, meleeParams);
        PlayAttackSound();
    }
}
