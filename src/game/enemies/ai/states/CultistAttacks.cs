using LanternsBelow.Sounds;

namespace LanternsBelow;

/// <summary>A fit of rage that strikes whoever stands near.</summary>
public sealed class CultistTridentSpecialAnimation(UnitEnemy enemy) : EnemyAct(enemy, "Rage", "OnRageEnd", "AttackTrigger")
{
    public override bool isCanTransition => enemy.IsPlayerSeen() && (RandomHelper.Dice(enemy.specialAnimationChance) || enemy.IsPlayerInMeleeRange());

    public override void Start()
    {
        base.Start();
        enemy.agent!.Stop();
    }

    protected override void Act()
    {
        if (!enemy.IsPlayerInMeleeRange() || !enemy.IsPlayerSeen()) return;
        enemy.meleeWeapon.AttackUnit(Player!, enemy.meleeParams);
        enemy.FlipToAttackDirection();
        enemy.PlayAttackSound();
    }
}

/// <summary>One blast, straight to the left or right; whoever knows how the hero runs turns with him. It burns at once, so it comes with the clip's strike, after its warning.</summary>
public sealed class CultistFlamethrowerShoot(UnitEnemy enemy) : EnemyAct(enemy, "RangedAttack", "OnRangedAttackEnd", "AttackTrigger")
{
    bool isLeft;

    public override bool isCanTransition => enemy.IsPlayerSeen() && enemy.IsPlayerInShootArea();
    protected override bool IsOver => !isActive || !enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        enemy.anim.Speed = enemy.rangedParameters.AtkSpeed;
        isLeft = enemy.FlipToAttackDirection();
    }

    protected override void Act()
    {
        if (enemy.foresight != null) enemy.rangedWeapon.PreciseShot(enemy.GetPoint("muzzle", enemy.FlipToAttackDirection()));
        else enemy.rangedWeapon.DirectionShot(enemy.GetPoint("muzzle", isLeft), isLeft ? Direction4.Left : Direction4.Right);
        enemy.PlayShootSound();
    }
}

/// <summary>Takes aim, and then shoots for up to two seconds, once with each pass of the clip.</summary>
public sealed class CultistRangedAttack(UnitEnemy enemy) : EnemyAct(enemy, "RangedAttack", "OnRangedAttackEnd")
{
    const float AimingTime = 0.5f, MaxBarrageTime = 2;
    double startTime;
    bool isLeft, isAiming;

    public override bool isCanTransition => enemy.IsPlayerSeen() && enemy.IsPlayerInShootArea() && !isActive;
    protected override bool IsOver => !isActive || !enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        (startTime, isAiming, enemy.anim.Speed) = (Time.Now + AimingTime, true, 0);
        isLeft = enemy.FlipToAttackDirection();
        Glint.Show(enemy);
    }

    public override void Update()
    {
        if (isAiming && Time.Now >= startTime)
        {
            (isAiming, enemy.anim.Speed) = (false, enemy.rangedParameters.AtkSpeed);
            Shoot();
        }
        base.Update();
    }

    protected override void End()
    {
        if (Time.Now <= startTime + MaxBarrageTime && enemy.IsPlayerInShootArea()) Shoot();
        else base.End();
    }

    void Shoot()
    {
        enemy.rangedWeapon.PreciseShot(enemy.GetPoint("muzzle", isLeft));
        enemy.PlayShootSound();
    }
}

/// <summary>Rage with a gun in hand: shots at the ceiling. Whoever is asked twice in a row agrees.</summary>
public sealed class CultistSpecialAnimation(UnitEnemy enemy) : EnemyAct(enemy, "Rage", "OnRageEnd")
{
    int counter;

    public override bool isCanTransition
    {
        get
        {
            counter++;
            return RandomHelper.Dice(enemy.specialAnimationChance) || counter > 1;
        }
    }

    public override void Start()
    {
        base.Start();
        counter = 0;
        enemy.agent?.Stop();
        enemy.sfx?.PlaySound(SoundClipType.Special);
    }

    public override void SetAnimEvent(string eventName)
    {
        base.SetAnimEvent(eventName);
        if (eventName != "RageFireTrigger") return;
        enemy.PlayShootSound();
        enemy.rangedWeapon.ShowFlash(enemy.GetPoint("muzzle", enemy.spriteRenderer.FlipX), AngleHelper.Direction2EulerZ(Direction4.Up));
    }
}
