namespace LanternsBelow;

/// <summary>What the Shoggoth does more often with each third of its health that it has lost: it lets arms come out of the floor, and dives.</summary>
public sealed partial class BossShoggoth
{
    const float RingRadius = 1.7f; // tiles
    const float RingStep = 72; // degrees: of the five places at least one stays free
    const float SecondsAhead = 0.7f;
    const float FarDistance = 3.4f; // tiles

    static readonly Colour Unlit = new(0.3f, 0.34f, 0.42f);

    // one number for each third of its health
    static readonly float[] speeds = [1.5f, 1.8f, 2.2f]; // tiles a second
    static readonly float[] reachTimes = [3.4f, 2.8f, 2.3f]; // seconds
    static readonly float[] diveTimes = [float.PositiveInfinity, 11, 8]; // seconds
    static readonly float[] lumpTimes = [4, 3.2f, 2.6f]; // seconds

    public Damage reachDamage = new(DamageType.Physical, 5, DamageMethod.Magic), surfaceDamage = new(DamageType.Physical, 7, DamageMethod.Melee);

    float timeSinceReach;
    double lastDive;
    int phase;

    /// <summary>Whether the Shoggoth should dive: at the beginning of each third of its health, and later from time to time if the hero is far away.</summary>
    public bool isTimeToDive => IsPhaseOver || GetDistanceToPlayer() > FarDistance && Time.Now > lastDive + diveTimes[phase];

    /// <summary>Whether its health has fallen below two thirds, and later below one third.</summary>
    bool IsPhaseOver => phase < 2 && unitStatsManager.health.Value < unitStatsManager.healthLimit.Value * (2 - phase) / 3;

    /// <summary>Lets arms come out of the floor if the hero is far away: where he stands, where he is going, and later in a ring with a gap.</summary>
    void ReachTimer()
    {
        timeSinceReach += Time.Delta;
        if (timeSinceReach < reachTimes[phase] || !IsPlayerSeen() || GetDistanceToPlayer() < FarDistance) return;
        timeSinceReach = 0;
        var hero = Player!;
        List<Damage> damage = [reachDamage]; // shared by all arms and emptied by the first that hits, so the hero is hurt once
        Reach(hero.Position, damage);
        Reach(hero.Position + SecondsAhead * hero.body.Velocity, damage);
        if (phase == 0) return;
        float gap = Rng.Real(0, 360);
        int arms = 2 + phase;
        for (int i = 1; i <= arms; i++) Reach(AngleHelper.GetPos(hero.Position, gap + RingStep * i, RingRadius), damage);
    }

    void Reach(Vector2 at, List<Damage> damage)
    {
        if (!room.IsPointWithinRoom(at)) return;
        var arm = BoilingWater.Arm.Instantiate<GroundThorn>(at, parent: room.Object);
        arm.Inititalize(damage, 1);
        arm.OnStrike = damage.Clear;
    }

    /// <summary>Makes the Shoggoth and its tentacles impossible to hit. The water ends fire and other harmful effects.</summary>
    public void GoUnder()
    {
        lastDive = Time.Now;
        if (IsPhaseOver) BeginPhase(phase + 1);
        effectManager.RemoveNegativeEffects();
        damageReciever.Enabled = obstacleCollider!.Enabled = shadow!.Enabled = false;
        foreach (var it in activeTentacles) it.Withdraw();
    }

    public void ComeUp()
    {
        damageReciever.Enabled = obstacleCollider!.Enabled = shadow!.Enabled = true;
        foreach (var it in activeTentacles) it.Return();
    }

    /// <summary>Makes the Shoggoth faster. The second third puts out the candles of the room, the last one the lamps on its walls.</summary>
    void BeginPhase(int next)
    {
        unitStatsManager.AddStatValue(UnitStat.MovementSpeed, speeds[next] - speeds[phase]);
        phase = next;
        lumpShotTime = lumpTimes[next];
        sfx?.PlaySound(SoundClipType.Special);
        foreach (var it in room.Things(phase == 1 ? "Stub" : "WallLamp"))
        {
            it.Find("Light")?.Active = false;
            it.Get<SpriteRenderer>()!.Colour = Unlit;
        }
    }

    /// <summary>Makes the water boil where the Shoggoth is about to come up. That hurts a hero who stays there.</summary>
    public void Boil(float speed)
    {
        BoilingWater.Body.Instantiate<GroundThorn>(Position + new Vector2(0, Middle / 2), parent: room.Object).Inititalize([surfaceDamage], speed);
        CameraManager.Instance?.Shake(force: 1, time: 0.6f);
        sfx?.PlaySound(SoundClipType.Special);
    }
}
