namespace LanternsBelow;

/// <summary>Flinches. Only a hit leads here, no other state.</summary>
public class CommonHit(UnitEnemy enemy) : EnemyAct(enemy, "Hit", "OnHitEnd")
{
    public override void Start()
    {
        base.Start();
        enemy.agent?.Stop();
        enemy.sfx?.PlaySound(SoundClipType.Hit);
    }
}
