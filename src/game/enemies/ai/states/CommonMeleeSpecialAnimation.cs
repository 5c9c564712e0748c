namespace LanternsBelow;

/// <summary>A harmless fit of rage between two attacks, in which the hero can strike.</summary>
public class CommonMeleeSpecialAnimation(UnitEnemy enemy) : EnemyAct(enemy, "Rage", "OnRageEnd")
{
    public override bool isCanTransition => RandomHelper.Dice(enemy.specialAnimationChance);

    public override void Start()
    {
        base.Start();
        enemy.agent?.Stop();
        enemy.sfx?.PlaySound(SoundClipType.Special);
    }
}
