namespace LanternsBelow;

/// <summary>
/// Flinches. Only a hit leads here, no other state. Most kinds can strike right after it, or a hero who stays beside them would be safe.
/// </summary>
public class CommonHit(UnitEnemy enemy) : EnemyAct(enemy, "Hit", "OnHitEnd")
{
    public override void Start()
    {
        base.Start();
        enemy.agent?.Stop();
        enemy.sfx?.PlaySound(SoundClipType.Hit);
    }
}
