namespace LanternsBelow;

/// <summary>A second way of reaching people, which takes its time between two, and does what the master's shots would do.</summary>
public abstract class AvatarSecondAttack(UnitEnemy enemy) : EnemyState(enemy)
{
    double next;

    protected bool IsTime => Time.Now >= next && enemy.IsPlayerSeen() && enemy.isInPicture;

    public override void Start()
    {
        next = Time.Now + 1 / enemy.rangedParameters.AtkSpeed;
        enemy.agent!.Stop();
        enemy.FlipToAttackDirection();
    }

    protected void Strike() =>
        enemy.meleeWeapon.AttackUnit(Player!, new() { allDamage = enemy.rangedParameters.allDamage, specialEffects = enemy.rangedParameters.specialEffects });
}
