namespace LanternsBelow;

/// <summary>Lets a ring of roots grow around the hero. He has to leave it before they strike, or wait in its middle.</summary>
public sealed class AvatarCradle(UnitEnemy enemy) : EnemyAct(enemy, "Rage", "OnRageEnd")
{
    const int RootCount = 9;
    const float Radius = 1.7f; // tiles from the hero to the roots
    const float Speed = 0.6f; // times as fast as roots usually grow
    const float ClipTime = 0.8f; // seconds that its clip takes
    const float Interval = 1.5f; // seconds between two rings

    public int rings = 2; // they grow one after the other, each where the hero is then

    /// <summary>Called when the first roots begin to grow.</summary>
    public event Action? OnGrow;

    public override bool isCanTransition => RandomHelper.Dice(enemy.specialAnimationChance);

    public override void Start()
    {
        base.Start();
        enemy.anim.Speed = enemy.anim.SecondsUntil(1) / ClipTime; // SecondsUntil(1) is the length of the clip
        enemy.agent?.Stop();
        enemy.FlipToAttackDirection();
        enemy.sfx?.PlaySound(SoundClipType.Special);
        Glint.Show(enemy);
        enemy.StartRoutine(GrowRings());
        OnGrow?.Invoke();
    }

    IEnumerator<Wait> GrowRings()
    {
        for (int i = 0; i < rings && !enemy.isDead && enemy.IsPlayerSeen(); i++)
        {
            GrowRing(Player!.Position);
            yield return Wait.Seconds(Interval);
        }
    }

    void GrowRing(Vector2 middle)
    {
        SoundManager.PlayAt("effects/creak", middle);
        List<Damage> damage = [.. enemy.Get<CastGroundNeedle>()!.allDamage];
        for (int i = 0; i < RootCount; i++)
        {
            var place = middle + Radius * AngleHelper.DegreeToVector(360f * i / RootCount);
            if (!enemy.room.IsPointWithinRoom(place)) continue;
            var root = GroundThorn.Roots.Instantiate<GroundThorn>(place, parent: enemy.room.Object);
            root.Inititalize(damage, Speed);
            root.OnStrike = damage.Clear; // the list belongs to all roots of the ring: a hero between two is struck once
        }
    }
}
