namespace LanternsBelow;

/// <summary>A blow that reaches further and does more than others, all around. A ring on the floor says how far, and when.</summary>
public sealed class HeavyBlow(UnitEnemy enemy, string animName, float times, float reach, float push = 0) : CommonMeleeAttack(enemy, 100, animName)
{
    public override void Start()
    {
        base.Start();
        StrikeMark.Show(enemy, reach);
    }

    protected override void Act()
    {
        enemy.agent!.Stop();
        enemy.PlayAttackSound();
        CameraManager.Instance?.Shake(1, 0.2f);
        if (!enemy.IsPlayerSeen() || enemy.GetDistanceToPlayer() > reach) return;
        foreach (var damage in enemy.meleeParams.allDamage) Player!.SetDamage(damage.With(DamageMethod.Melee, damage.value * times, enemy.monsterRace), Player.Position);
        if (push > 0) Player!.SetEffect(new Push { value = push, vector = Player.Position - enemy.Position, useVector = true }, enemy.Position);
    }
}
