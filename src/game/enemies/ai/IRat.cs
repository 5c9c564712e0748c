namespace LanternsBelow;

/// <summary>An enemy that comes out of a hole.</summary>
public interface IRat
{
    void InitRat();
}

/// <summary>Looks about at its hole. No other state leads here: it is the first one of a rat that comes out.</summary>
public sealed class RatSpawn(UnitEnemy enemy) : EnemyAct(enemy, "Spawn", "OnSpawnEnd")
{
    public override void Start()
    {
        base.Start();
        enemy.shadow!.Enabled = false;
    }

    public override void Finish()
    {
        base.Finish();
        enemy.shadow!.Enabled = !enemy.isDead;
    }
}
