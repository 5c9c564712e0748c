namespace LanternsBelow;

/// <summary>A hole from which rats come as long as it is open.</summary>
public sealed class RatGenerator : Generator
{
    public static readonly Template Template = new("Enemies/RatGenerator", it => it.AddEnemy(new RatGenerator
    {
        activeOnStart = true, enemyTemplates = [Rat.Template],
        monsterType = EnemyType.Generator, monsterRace = EnemyRace.Beast, baseDamageResists = [new(DamageType.Poison, 100)],
        enemyBaseStats = new(health: 22, movementSpeed: 0, sight: 12),
    }));

    public bool activeOnStart; // otherwise it stays closed for good
    public List<Template> enemyTemplates = []; // one of which is chosen for each rat
    public float spawnTime = 7; // seconds between two rats

    float currentTime; // seconds since the last one
    bool isActive; // whether it is open

    protected override int Warning => Texts.RatsComeWhileTheHoleIsOpen;

    /// <summary>Whether the hole is closed, also one that was never open.</summary>
    public override bool isDead => !isActive;

    protected override void InitStates()
    {
        isActive = activeOnStart;
        anim.SetBool(isActive ? "Open" : "Close", true);
        diedCompletely = !isActive;
        lastAnimationFramePlayed = true; // or a closed hole would be hidden, like an enemy whose death was not seen to its end
        shadow!.Enabled = false;
    }

    protected override void SwitchedOn()
    {
        base.SwitchedOn();
        GlobalTime.onUpdate += RespawnCycle; // unlike OnUpdate of an enemy, it goes on while the hole is frozen
    }

    protected override void SwitchedOff()
    {
        base.SwitchedOff();
        GlobalTime.onUpdate -= RespawnCycle;
    }

    void RespawnCycle()
    {
        if (!isActive) return;
        currentTime += Time.Delta;
        if (currentTime < spawnTime) return;
        currentTime = 0;
        SpawnRat();
    }

    void SpawnRat()
    {
        if (enemyTemplates.Count == 0) return;
        var rat = SpawnInRoom(enemyTemplates[Rng.Int(0, enemyTemplates.Count)], Position);
        if (rat == null) return;
        rat.FlipSprite(spriteRenderer.FlipX);
        if (rat is IRat comingOut) comingOut.InitRat();
        else Log.Warning("Попытка заспавнить не крысу (Rat) из крысиной норы"); // what comes out of a rat hole must be a rat
        CountEnemy();
    }

    /// <summary>Shows each hit at once, also after the hero has left the room and come back: he must see what he hits.</summary>
    public override void DamageCombiner()
    {
        if (isActive) VisualizeHit();
    }

    /// <summary>Closes the hole.</summary>
    public override void Die()
    {
        if (!isActive) return;
        isActive = false;
        diedCompletely = true;
        anim.SetBool("Open", false);
        anim.SetBool("Close", true);
        damageReciever.Enabled = false;
        obstacleCollider?.Enabled = false;
        agent?.Enabled = false;
        room?.RemoveEnemy(this);
        ZoneManager.instance?.AdjustNavMaps(); // the hole is floor now, or a rat that has just come out could not leave it
    }
}
