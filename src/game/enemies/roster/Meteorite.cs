namespace LanternsBelow;

/// <summary>A stone that fell from the sky and sleeps. Whoever comes near, or throws something at it, wakes it.</summary>
public sealed class Meteorite : Drifter
{
    public override string voice => "stone";

    public static readonly Template Template = new("Enemies/Meteorite", it => it.AddEnemy(new Meteorite
    {
        monsterType = EnemyType.Flying, monsterRace = EnemyRace.Alien, baseDamageResists = [new(DamageType.Fire, 70)],
        enemyBaseStats = new(health: 20, movementSpeed: 2.4f, sight: 12),
        rangedParameters = Spit.Of(DamageType.Fire, damage: 1.9f, speed: 0.8f, range: 9, angle: 45, nearest: 1, preferred: 4),
        hitAnimationChance = 20,
    }));

    public float wakeUpArea = 4;

    protected override UnitState MakeFirst(UnitState rangedAttack, UnitState chase, UnitState idle)
    {
        var resting = new MeteoriteResting(this);
        resting.AddLinks(rangedAttack, chase, idle);
        return resting;
    }

    public override void DisplayDamage()
    {
        (currentState as MeteoriteResting)?.WakeUp();
        base.DisplayDamage();
    }
}

/// <summary>Lies there like any stone until the hero is near or something hits it. Then it rises as soon as there is something that it may do.</summary>
public sealed class MeteoriteResting(Meteorite meteorite) : EnemyState(meteorite)
{
    bool isWoken;

    public override void Start()
    {
        isWoken = false;
        SetAwake(false);
    }

    public override void Update()
    {
        if (isWoken || Player is { isDead: false } && enemy.GetDistanceToPlayer() <= meteorite.wakeUpArea) WakeUp();
    }

    public void WakeUp()
    {
        if (!isWoken) enemy.sfx?.PlaySound(SoundClipType.Special);
        isWoken = true;
        ChangeStateIfPossible();
    }

    public override void Finish() => SetAwake(true);

    void SetAwake(bool isAwake)
    {
        enemy.anim.SetBool("Rest", !isAwake);
        enemy.shadow!.Enabled = isAwake;
        enemy.Get<SpriteReflection>()!.Enabled = isAwake;
    }
}
