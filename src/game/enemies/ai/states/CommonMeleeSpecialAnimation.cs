namespace LanternsBelow;

/// <summary>A fit of rage between two attacks. It hurts nobody, and gives the hero a moment.</summary>
public sealed class CommonMeleeSpecialAnimation(UnitEnemy enemy) : EnemyAct(enemy, "Rage", "OnRageEnd")
{
    public override bool isCanTransition => RandomHelper.Dice(enemy.specialAnimationChance);

    public override void Start()
    {
        base.Start();
        enemy.agent?.Stop();
        enemy.sfx?.PlaySound(SoundClipType.Special);
    }
}
