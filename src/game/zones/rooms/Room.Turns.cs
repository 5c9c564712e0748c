namespace LanternsBelow;

/// <summary>Keeps the blows of enemies apart.</summary>
public sealed partial class Room
{
    /// <summary>Seconds between blows or shots that arrive: six enemies who strike at once would kill a healthy hero before the player sees a blow.</summary>
    const double BlowsApart = 0.25;
    readonly List<(UnitEnemy Enemy, double Time)> strikes = []; // when the blows and shots that have begun arrive

    /// <summary>Tells whether an enemy may begin a blow, a leap or a shot. Bosses need not wait.</summary>
    /// <param name="lead">seconds until it arrives</param>
    public bool HasTurn(UnitEnemy enemy, float lead)
    {
        if (enemy.monsterRole != EnemyRole.Common) return true;
        foreach (var (_, time) in strikes) // PERF: every enemy that could strike asks in each frame
            if (Math.Abs(Time.Now + lead - time) < BlowsApart) return false;
        return true;
    }

    public void TakeTurn(UnitEnemy enemy, float lead)
    {
        strikes.RemoveAll(it => it.Time < Time.Now - BlowsApart);
        strikes.Add((enemy, Time.Now + lead));
    }

    /// <summary>Lets others strike in place of an enemy whose blow was broken off before it arrived.</summary>
    public void GiveBackTurn(UnitEnemy enemy) => strikes.RemoveAll(it => it.Enemy == enemy && it.Time > Time.Now);
}
