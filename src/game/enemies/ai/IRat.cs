namespace LanternsBelow;

/// <summary>An enemy that comes out of a hole, such as a rat.</summary>
public interface IRat
{
    /// <summary>Begins the clip in which it comes out. Called by the hole that has made it.</summary>
    void InitRat();
}

/// <summary>Comes out of its hole and looks about. No other state leads here, only <see cref="IRat.InitRat"/>.</summary>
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
