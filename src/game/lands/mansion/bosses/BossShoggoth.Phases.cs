namespace LanternsBelow;

/// <summary>
/// The phases of the Shoggoth's fight, one for each third of its health. In each it is faster, and more often dives and lets arms come out of the floor. Both
/// reach a hero who keeps away from its tentacles.
/// </summary>
public sealed partial class BossShoggoth
{
    const int LastPhase = 2; // the first is 0
    const float FarDistance = 3.4f; // tiles at which its tentacles do not reach the hero
    const float SecondsAhead = 0.7f; // one arm comes where a running hero will be then
    const float RingRadius = 1.7f, RingStep = 72; // tiles and degrees: the ring of arms around the hero has five places, and at most four arms

    // one number for each phase
    static readonly float[] speeds = [1.5f, 1.8f, 2.2f]; // tiles a second
    static readonly float[] armTimes = [3.4f, 2.8f, 2.3f]; // seconds from one attack with arms to the next
    static readonly float[] diveTimes = [float.PositiveInfinity, 11, 8]; // seconds from one dive to the next
    static readonly float[] lumpTimes = [4, 3.2f, 2.6f]; // seconds from one volley of its lumps to the next

    static readonly Colour Unlit = new(0.3f, 0.34f, 0.42f);

    public Damage armDamage = new(DamageType.Physical, 5, DamageMethod.Magic), risingDamage = new(DamageType.Physical, 7, DamageMethod.Melee);

    int phase;
    float timeSinceArms;
    double lastDiveAt;

    /// <summary>Whether its health has fallen below two thirds in the first phase, or below one third in the second.</summary>
    bool IsPhaseOver => phase < LastPhase && unitStatsManager.health.Value < unitStatsManager.healthLimit.Value * (LastPhase - phase) / 3;

    bool IsHeroFar => GetDistanceToPlayer() > FarDistance;

    /// <summary>Whether it should dive: at the end of a phase, and from the second one on from time to time if the hero is far away.</summary>
    public bool isTimeToDive => IsPhaseOver || (IsHeroFar && Time.Now > lastDiveAt + diveTimes[phase]);

    /// <summary>Makes the Shoggoth and its tentacles impossible to hit. The water ends fire and other harmful effects.</summary>
    public void GoUnder()
    {
        lastDiveAt = Time.Now;
        if (IsPhaseOver) BeginPhase(phase + 1);
        effectManager.RemoveNegativeEffects();
        damageReciever.Enabled = obstacleCollider!.Enabled = shadow!.Enabled = false;
        foreach (var it in activeTentacles) it.Withdraw();
    }

    /// <summary>Makes it faster. The second phase puts out the candles of the room, the last one the lamps on its walls.</summary>
    void BeginPhase(int next)
    {
        unitStatsManager.AddStatValue(UnitStat.MovementSpeed, speeds[next] - speeds[phase]);
        phase = next;
        lumpShotTime = lumpTimes[next];
        sfx?.PlaySound(SoundClipType.Special);
        foreach (var it in room.Things(next == LastPhase ? "WallLamp" : "Stub"))
        {
            it.Find("Light")?.Active = false;
            it.Get<SpriteRenderer>()!.Colour = Unlit;
        }
    }

    /// <summary>Makes the water boil where it is about to come up. That hurts a hero who stays there.</summary>
    /// <param name="speed">times as fast as usual</param>
    public void Boil(float speed)
    {
        BoilingWater.Body.Instantiate<GroundThorn>(Position + new Vector2(0, BodyMiddle / 2), parent: room.Object).Inititalize([risingDamage], speed);
        CameraManager.Instance?.Shake(force: 1, time: 0.6f);
        sfx?.PlaySound(SoundClipType.Special);
    }

    public void ComeUp()
    {
        damageReciever.Enabled = obstacleCollider!.Enabled = shadow!.Enabled = true;
        foreach (var it in activeTentacles) it.Return();
    }

    /// <summary>Lets arms come out of the floor if the hero is far away: where he stands, where he is going, and from the second phase on around him.</summary>
    void ArmsTimer()
    {
        timeSinceArms += Time.Delta;
        if (timeSinceArms < armTimes[phase] || !IsPlayerSeen() || !IsHeroFar) return;
        timeSinceArms = 0;
        var hero = Player!;
        List<Damage> damage = [armDamage]; // shared by all arms and emptied by the first that hits, so the hero is hurt once
        SendArm(hero.Position, damage);
        SendArm(hero.Position + SecondsAhead * hero.body.Velocity, damage);
        if (phase == 0) return;
        float gap = Rng.Real(0, 360); // the direction in which the ring is always open
        int arms = 2 + phase;
        for (int i = 1; i <= arms; i++) SendArm(AngleHelper.GetPos(hero.Position, gap + RingStep * i, RingRadius), damage);
    }

    void SendArm(Vector2 at, List<Damage> damage)
    {
        if (!room.IsPointWithinRoom(at)) return;
        var arm = BoilingWater.Arm.Instantiate<GroundThorn>(at, parent: room.Object);
        arm.Inititalize(damage, 1);
        arm.OnStrike = damage.Clear;
    }
}
