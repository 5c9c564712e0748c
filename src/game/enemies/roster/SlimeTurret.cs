namespace LanternsBelow;

/// <summary>A mound of slime with lumps that shoot. Each stands for an equal share of its health, dies when that is lost, and brings it back later.</summary>
public sealed class SlimeTurret : UnitEnemy
{
    static readonly Vector2[] LumpPlaces = [new(-0.7f, 0.25f), new(0.7f, 0.3f), new(-0.25f, 0.75f), new(0.35f, -0.1f)];

    public static readonly Template Template = new("Enemies/SlimeTurret", it => it.AddEnemy(new SlimeTurret
    {
        lumps = [.. LumpPlaces.Select(at => NewLump.Template.Instantiate<NewLump>(at, parent: it))],
        monsterType = EnemyType.Turret, monsterRace = EnemyRace.Slime,
        enemyBaseStats = new(health: 32, movementSpeed: 0, sight: 12),
        rangedParameters = Spit.Of(DamageType.Acid, damage: 2.4f, speed: 0.25f, range: 12, angle: 90, nearest: 0, shot: Bullets.Mortar),
        hitAnimationChance = 20,
    }, size: 1.3f));

    public List<NewLump> lumps = [];
    public float shootSpeed = 1; // shots a second
    public float lumpRespawnTime = 15; // seconds until a lost lump has grown again

    UnitState hide = null!;
    int currentLumpCount; // how many are alive
    float singleLumpHealth; // the share of its health that each stands for
    float currentSpawnTime; // seconds that the next lump has been growing

    protected override void InitStates()
    {
        var hidden = new SlimeTurretHidden(this);
        var attack = new SlimeTurretAttack(this, shootSpeed);
        var idle = new SlimeTurretIdle(this);
        var respawn = new SlimeTurretRespawn(this);
        hide = new SlimeTurretHide(this);
        AddCommonStates(death: new SlimeTurretDeath(this), endGame: new SlimeTurretHide(this));
        // the states that may follow each state, in the order in which they are tried
        hidden.AddLinks(respawn);
        attack.AddLinks(attack, idle, hide);
        respawn.AddLinks(attack, idle);
        idle.AddLinks(attack, hide);
        hide.AddLinks(hidden);
        hit.AddLinks(hide, attack, idle);
        endGame.AddLinks(respawn);
        Begin(hidden);
    }

    protected override void PostInitialize()
    {
        currentLumpCount = lumps.Count;
        singleLumpHealth = unitStatsManager.health.Value / lumps.Count;
        foreach (var it in lumps)
        {
            it.rangedParameters = rangedParameters;
            it.isExposed = false; // shots hit the mound
        }
        OnUpdate += RespawnTimer;
    }

    /// <summary>Shows a hit. Only <see cref="DisplayCombinedDamage"/> decides who flinches.</summary>
    public override void DisplayDamage()
    {
        if (!isDead && damageReciever.Enabled) VisualizeHit();
    }

    /// <summary>Kills the lumps whose share of the health is lost, or else lets one flinch.</summary>
    public override void DisplayCombinedDamage()
    {
        int lumpsLeft = (int)MathF.Ceiling(unitStatsManager.health.Value / singleLumpHealth);
        if (isDead || lumpsLeft > currentLumpCount) return;
        if (lumpsLeft == currentLumpCount) Flinch();
        else KillLumps(lumpsLeft);
    }

    void Flinch()
    {
        if (!damageReciever.Enabled) return; // hurt by a fire that goes on under the floor, which must not bring it up
        TellOne(it => it.Hit());
        if (RandomHelper.Dice(hitAnimationChance)) ChangeState(hit);
    }

    void KillLumps(int lumpsLeft)
    {
        lumps.Shuffle();
        while (currentLumpCount > lumpsLeft)
        {
            currentLumpCount--;
            TellOne(it => it.Kill());
        }
    }

    /// <summary>Tells a lump to do something: the first that can. Returns false if none can.</summary>
    public bool TellOne(Predicate<NewLump> act) => lumps.Exists(act);

    /// <summary>Lets one lost lump after the other grow again.</summary>
    void RespawnTimer()
    {
        if (currentLumpCount >= lumps.Count || isDead || currentState == hide) return;
        currentSpawnTime += Time.Delta;
        if (currentSpawnTime < lumpRespawnTime) return;
        currentSpawnTime -= lumpRespawnTime;
        currentLumpCount++;
        unitStatsManager.AddStatValue(UnitStat.Health, singleLumpHealth);
        lumps.Shuffle();
        TellOne(it => it.Respawn()); // also while the mound lies under the floor: the lump shows the player where
    }
}
