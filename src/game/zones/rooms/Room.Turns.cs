namespace LanternsBelow;

/// <summary>Makes the enemies in a room strike in turn.</summary>
public sealed partial class Room
{
    const float TurnSeconds = 0.2f;

    /// <summary>When the blows and shots that have begun arrive.</summary>
    readonly List<double> strikes = [];
    UnitEnemy? striker, next;
    double nextUntil;

    /// <summary>When the next one that drifts about may shoot.</summary>
    public double nextDriftingShot;

    static float BlowsApart => ZoneManager.instance?.zoneConfig.blowsApart ?? 0;

    /// <summary>
    /// Tells whether an enemy may begin a blow, a leap or a shot: in most zones no two arrive in the same moment, so that each can be answered. The first
    /// who had to wait is next, unless he lets it pass. Masters wait for nobody.
    /// </summary>
    /// <param name="lead">seconds until it arrives</param>
    public bool AskForTurn(UnitEnemy enemy, float lead)
    {
        if (HasTurn(enemy, lead)) return true;
        if (next == null && enemy != striker)
        {
            next = enemy;
            nextUntil = Time.Now + BlowsApart + TurnSeconds;
        }
        return false;
    }

    public bool HasTurn(UnitEnemy enemy, float lead)
    {
        if (enemy.monsterRole != EnemyRole.Common) return true;
        foreach (double strike in strikes)
            if (Math.Abs(Time.Now + lead - strike) < BlowsApart) return false;
        return next == null || next == enemy || Time.Now > nextUntil;
    }

    public void TakeTurn(UnitEnemy enemy, float lead)
    {
        striker = enemy;
        next = null;
        strikes.RemoveAll(it => it < Time.Now - BlowsApart);
        strikes.Add(Time.Now + lead);
    }
}
