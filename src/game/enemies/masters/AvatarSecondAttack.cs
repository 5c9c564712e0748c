namespace LanternsBelow;

/// <summary>A second way of reaching people, which takes its time between two, and does what the master's shots would do.</summary>
public abstract class AvatarSecondAttack(UnitEnemy enemy) : EnemyState(enemy)
{
    double next;
    bool hasMissed;

    protected bool IsTime => Time.Now >= next && enemy.IsPlayerSeen() && enemy.isInPicture;

    public override void Start()
    {
        next = Time.Now + 1 / enemy.rangedParameters.AtkSpeed;
        enemy.agent!.Stop();
        enemy.FlipToAttackDirection();
    }

    /// <summary>Where to strike who is reached so many seconds later. Whoever was missed the last time has shown how he runs.</summary>
    protected Vector2 Aim(float seconds)
    {
        var place = hasMissed ? enemy.Foresee(seconds) : enemy.Anticipate(seconds);
        hasMissed = true;
        return place;
    }

    protected void Strike()
    {
        hasMissed = false;
        enemy.meleeWeapon.AttackUnit(Player!, new() { allDamage = enemy.rangedParameters.allDamage, specialEffects = enemy.rangedParameters.specialEffects });
    }
}
