namespace LanternsBelow;

/// <summary>A slow man of stone, who never flinches, and throws stones. At half of his health he loses his shell: he resists less, and is faster.</summary>
public sealed class Golem : UnitEnemy
{
    public override string voice => "stone";

    public static readonly Template Template = new("Enemies/Golem", it => it.AddEnemy(new Golem
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Construct, baseDamageResists = [new(DamageType.Physical, 25), new(DamageType.Fire, 30)],
        enemyBaseStats = new(health: 40, movementSpeed: 1.6f, sight: 12),
        meleeParams = new()
        {
            allDamage = [new(DamageType.Physical, 5.5f)], specialEffects = [EffectWords.Read("Stun 50~1")], atkSpeed = 0.7f, atkRange = 1.4f,
        },
        rangedParameters = new() { atkSpeed = 0.6f, minShootRange = 4, atkRange = 10, shootingAngle = 90, dispersionAngle = 6 },
    }, size: 1.4f));

    const float ExtraSpeed = 1.5f; // tiles a second, without his shell
    const float AttackSpeedFactor = 1.5f; // without his shell

    static readonly DamageResist lostShell = new(DamageType.Physical, -25); // added to his resistances
    static readonly Colour EmberOutline = new(1.3f, 0.6f, 0.25f); // shows the player that he has lost it

    public int melee1Chance = 100, rangedChance = 50; // percent, each time that he could do so

    bool isBare; // whether he has lost his shell

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chase = new CommonInterruptedChase(this);
        var melee1 = new CommonMeleeAttack(this, melee1Chance, "Melee1");
        var ranged = new GolemThrow(this, rangedChance, EnemyThrows.Stone);
        death = new CommonDeath(this);
        endGame = new CommonIdleState(this);
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(melee1, ranged, chase, idle);
        chase.AddLinks(melee1, ranged, chase, idle);
        melee1.AddLinks(melee1, chase, idle);
        ranged.AddLinks(melee1, ranged, chase, idle);
        Begin(idle);
    }

    public override void DisplayDamage()
    {
        base.DisplayDamage();
        bool isHalfLost = unitStatsManager.health.Value <= unitStatsManager.healthLimit.Value / 2;
        if (isHalfLost && !isBare && !isDead) LoseShell();
    }

    void LoseShell()
    {
        isBare = true;
        unitStatsManager.AddResistValue(lostShell);
        unitStatsManager.AddStatValue(UnitStat.MovementSpeed, ExtraSpeed);
        meleeParams.atkSpeed *= AttackSpeedFactor;
        spriteRenderer.Outline = EmberOutline;
        Blast.Show(Blast.Dust, Position);
        sfx?.PlaySound(SoundClipType.Special);
    }

    protected override void BeforeDeathActions()
    {
        spriteRenderer.Outline = null;
        base.BeforeDeathActions();
    }
}
