namespace LanternsBelow;

/// <summary>A stone that sleeps until the hero comes near or hits it. Then it flies and spits fire.</summary>
public sealed class Meteorite : Drifter
{
    public override string voice => "stone";

    public static readonly Template Template = new("Enemies/Meteorite", it => it.AddEnemy(new Meteorite
    {
        monsterType = EnemyType.Flying, monsterRace = EnemyRace.Alien, baseDamageResists = [new(DamageType.Fire, 70)],
        enemyBaseStats = new(health: 20, movementSpeed: 2.4f, sight: 12),
        rangedParameters = Spit.Of(DamageType.Fire, damage: 1.9f, speed: 0.8f, range: 9, angle: 45, nearest: 1, preferred: 4),
        hitAnimationChance = 60,
    }));

    public float wakeUpArea = 4; // tiles from it within which the hero wakes it

    public void SetReflection(bool isSeen) => Get<SpriteReflection>()!.Enabled = isSeen;

    protected override UnitState MakeFirst(UnitState idle, UnitState chase, UnitState ranged)
    {
        var resting = new MeteoriteResting(this);
        resting.AddLinks(idle, chase, ranged);
        return resting;
    }
}

/// <summary>Lies there until the hero is near, or a hit makes it flinch.</summary>
public sealed class MeteoriteResting(Meteorite meteorite) : EnemyState(meteorite)
{
    public override void Start() => SetAwake(false);

    public override void Update()
    {
        if (Player is { isDead: false } && enemy.GetDistanceToPlayer() <= meteorite.wakeUpArea) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        SetAwake(true);
        enemy.sfx?.PlaySound(SoundClipType.Special);
    }

    void SetAwake(bool isAwake)
    {
        if (isAwake) meteorite.PlayChaseSound();
        else meteorite.StopChaseSound();
        enemy.anim.SetBool("Rest", !isAwake);
        enemy.shadow!.Enabled = isAwake;
        meteorite.SetReflection(isAwake);
    }
}
