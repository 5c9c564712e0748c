namespace LanternsBelow;

/// <summary>Flinches. Entered only by a hit.</summary>
public sealed class CommonHit(UnitEnemy enemy) : EnemyAct(enemy, "Hit", "OnHitEnd")
{
    public override void Start()
    {
        base.Start();
        enemy.agent?.Stop();
        enemy.sfx?.PlaySound(SoundClipType.Hit);
    }
}
