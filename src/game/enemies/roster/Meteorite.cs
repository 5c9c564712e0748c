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

/// <summary>Lies there like any stone until the hero is near or something hits it.</summary>
public sealed class MeteoriteResting(Meteorite meteorite) : EnemyState(meteorite)
{
    public override void Start() => SetAwake(false);

    public override void Update()
    {
        if (Player is { isDead: false } && enemy.GetDistanceToPlayer() <= meteorite.wakeUpArea) WakeUp();
    }

    public void WakeUp()
    {
        ChangeStateIfPossible();
        if (enemy.currentState != this) enemy.sfx?.PlaySound(SoundClipType.Special); // it may have to wait until others have shot
    }

    public override void Finish() => SetAwake(true);

    void SetAwake(bool isAwake)
    {
        enemy.anim.SetBool("Rest", !isAwake);
        enemy.shadow!.Enabled = isAwake;
        enemy.Get<SpriteReflection>()!.Enabled = isAwake;
    }
}
