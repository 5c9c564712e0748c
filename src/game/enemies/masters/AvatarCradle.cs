namespace LanternsBelow;

/// <summary>
/// Lets a ring of roots grow around the hero. He has to leave it before they strike, or wait in its middle.
/// </summary>
public sealed class AvatarCradle(UnitEnemy enemy) : EnemyAct(enemy, "Rage", "OnRageEnd")
{
    const int Bars = 9;
    const float Radius = 1.7f, Speed = 0.6f, ActTime = 0.8f, Interval = 1.5f;

    /// <summary>How many rings grow one after the other, each where the hero is then.</summary>
    public int cradles = 2;

    /// <summary>Called when the first roots begin to grow.</summary>
    public event Action? OnLaid;

    public override bool isCanTransition => RandomHelper.Dice(enemy.specialAnimationChance);

    public override void Start()
    {
        base.Start();
        enemy.anim.Speed = enemy.anim.SecondsUntil(1) / ActTime;
        enemy.agent?.Stop();
        enemy.FlipToAttackDirection();
        enemy.sfx?.PlaySound(SoundClipType.Special);
        Glint.Show(enemy);
        enemy.StartRoutine(LayAll());
        OnLaid?.Invoke();
    }

    IEnumerator<Wait> LayAll()
    {
        for (int i = 0; i < cradles && !enemy.isDead && enemy.IsPlayerSeen(); i++)
        {
            Lay(Player!.Position);
            yield return Wait.Seconds(Interval);
        }
    }

    void Lay(Vector2 middle)
    {
        SoundManager.PlayAt("effects/creak", middle);
        List<Damage> damage = [.. enemy.Get<CastGroundNeedle>()!.allDamage];
        for (int i = 0; i < Bars; i++)
        {
            var place = middle + Radius * AngleHelper.DegreeToVector(360f * i / Bars);
            if (!enemy.room.IsPointWithinRoom(place)) continue;
            var bar = GroundThorn.Roots.Instantiate<GroundThorn>(place, parent: enemy.room.Object);
            bar.Inititalize(damage, Speed);
            bar.OnStrike = damage.Clear; // the list belongs to all roots of the ring: a hero between two is struck once
        }
    }
}
