namespace LanternsBelow;

/// <summary>Dies on its back, or bursts.</summary>
public sealed class SpiderDeath(UnitEnemy enemy, int explosionChance) : CommonDeath(enemy)
{
    public override (string Parameter, string[] Events)[] WaitsFor => [("Die", ["OnDieEnd"]), ("Explosion", ["OnDieEnd"])];

    protected override void PlayClip()
    {
        if (RandomHelper.Dice(explosionChance)) enemy.anim.SetBool("Explosion", true);
        else base.PlayClip();
    }
}

/// <summary>Crouches, and leaps far beyond the hero.</summary>
public sealed class SpiderJump(UnitEnemy enemy, float speedIncreaseDuringJump, float jumpRange) : CommonJumpingMeleeAttack(enemy, speedIncreaseDuringJump, jumpRange, 100)
{
    const float MinJumpDist = 1.15f;

    public override (string Parameter, string[] Events)[] WaitsFor => [("Jump", ["JumpStart", "AttackTrigger", "OnJumpEnd"])];
    public override bool isCanTransition => base.isCanTransition && enemy.GetDistanceToPlayer() > MinJumpDist;

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "JumpStart") Leap(3);
        base.SetAnimEvent(eventName == "OnJumpEnd" ? "OnAttackEnd" : eventName);
    }

    protected override void Crouch() => enemy.agent!.Stop();
}
