namespace LanternsBelow;

/// <summary>What the Shoggoth does more often with each third of its health that it loses: reach through the floor, and dive.</summary>
public sealed partial class BossShoggoth
{
    const float RingRadius = 1.7f, SecondsAhead = 0.7f, ArmsLength = 3.4f;

    static readonly Colour Unlit = new(0.3f, 0.34f, 0.42f);
    static readonly float[] speeds = [1.5f, 1.8f, 2.2f], reachTimes = [3.4f, 2.8f, 2.3f];
    static readonly float[] diveTimes = [float.PositiveInfinity, 11, 8], lumpTimes = [4, 3.2f, 2.6f];

    public Damage reachDamage = new(DamageType.Physical, 7.2f, DamageMethod.Magic), surfaceDamage = new(DamageType.Physical, 9, DamageMethod.Melee);

    float timeSinceReach;
    double lastDive;
    int phase;

    /// <summary>Tells whether it should dive: at the beginning of each third, and then again and again if the hero keeps away.</summary>
    public bool isTimeToDive => IsPhaseOver || GetDistanceToPlayer() > ArmsLength && Time.Now > lastDive + diveTimes[phase];

    bool IsPhaseOver => phase < 2 && unitStatsManager.health.Value < unitStatsManager.healthLimit.Value * (2 - phase) / 3;

    /// <summary>
    /// Reaches through the floor for a hero who keeps away: where he stands and where he is going, later from more and more sides, but never from all.
    /// </summary>
    void ReachTimer()
    {
        if ((timeSinceReach += Time.Delta) < reachTimes[phase] || !IsPlayerSeen() || GetDistanceToPlayer() < ArmsLength) return;
        timeSinceReach = 0;
        var hero = Player!;
        Reach(hero.Position);
        Reach(hero.Position + SecondsAhead * hero.body.Velocity);
        if (phase == 0) return;
        float open = Rng.Real(0, 360);
        for (int i = 1; i < 3 + phase; i++) Reach(AngleHelper.GetPos(hero.Position, open + 72 * i, RingRadius));
    }

    void Reach(Vector2 at)
    {
        if (room.IsPointWithinRoom(at)) BoilingWater.Arm.Instantiate<GroundThorn>(at, parent: room.Object).Inititalize([reachDamage], 1);
    }

    /// <summary>Takes it out of reach, and its arms with it. The water puts out what burns.</summary>
    public void GoUnder()
    {
        lastDive = Time.Now;
        if (IsPhaseOver) BeginPhase(phase + 1);
        effectManager.RemoveNegativeEffects();
        damageReciever.Enabled = false;
        obstacleCollider!.Enabled = false;
        shadow!.Enabled = false;
        foreach (var it in activeTentacles) it.Withdraw();
    }

    public void ComeUp()
    {
        damageReciever.Enabled = true;
        obstacleCollider!.Enabled = true;
        shadow!.Enabled = true;
        foreach (var it in activeTentacles) it.Return();
    }

    /// <summary>Makes it faster, and puts out the candles, in the last third also the lamps on the walls.</summary>
    void BeginPhase(int next)
    {
        unitStatsManager.AddStatValue(UnitStat.MovementSpeed, speeds[next] - speeds[phase]);
        phase = next;
        lumpShotTime = lumpTimes[next];
        sfx?.PlaySound(SoundClipType.Special);
        foreach (var it in room.roomPropsContainer.Children)
        {
            if (it.Name != (phase == 1 ? "Stub" : "WallLamp")) continue;
            it.Find("Light")?.Active = false;
            it.Get<SpriteRenderer>()!.Colour = Unlit;
        }
    }

    /// <summary>Makes the water boil where it is about to come up, which hurts whoever stays there.</summary>
    public void Boil(float speed)
    {
        BoilingWater.Body.Instantiate<GroundThorn>(Position + new Vector2(0, Middle / 2), parent: room.Object).Inititalize([surfaceDamage], speed);
        CameraManager.Instance?.Shake(1, 0.6f);
        sfx?.PlaySound(SoundClipType.Special);
    }
}
