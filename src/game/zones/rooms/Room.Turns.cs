namespace LanternsBelow;

/// <summary>
/// Keeps the blows and shots of enemies apart: six enemies who strike at once would kill a healthy hero before the player sees a blow. An enemy asks whether he
/// has his turn, takes it when he begins, and gives it back if he is interrupted.
/// </summary>
public sealed partial class Room
{
    const double BlowsApart = 0.25; // seconds between two that arrive

    readonly List<(UnitEnemy Enemy, double ArrivesAt)> strikes = []; // the blows and shots that have begun

    /// <summary>Tells whether an enemy may begin a blow, a leap or a shot. Bosses need not wait.</summary>
    /// <param name="lead">seconds until it arrives</param>
    public bool HasTurn(UnitEnemy enemy, float lead)
    {
        if (enemy.monsterRole != EnemyRole.Common) return true;
        foreach (var strike in strikes) // PERF: every enemy that could strike asks in each frame
            if (Math.Abs(Time.Now + lead - strike.ArrivesAt) < BlowsApart) return false;
        return true;
    }

    /// <summary>Notes that an enemy has begun a blow, a leap or a shot.</summary>
    public void TakeTurn(UnitEnemy enemy, float lead)
    {
        strikes.RemoveAll(it => it.ArrivesAt < Time.Now - BlowsApart);
        strikes.Add((enemy, Time.Now + lead));
    }

    /// <summary>Lets others strike in place of an enemy whose blow was broken off before it arrived.</summary>
    public void GiveBackTurn(UnitEnemy enemy) => strikes.RemoveAll(it => it.Enemy == enemy && it.ArrivesAt > Time.Now);
}
