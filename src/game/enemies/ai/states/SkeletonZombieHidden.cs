namespace LanternsBelow;

/// <summary>Lies under the floor, where nothing can hit it, until it sees the hero, and rises.</summary>
public sealed class SkeletonZombieHidden(UnitEnemy enemy) : EnemyState(enemy)
{
    bool isAnimActive; // from the moment on in which it begins to rise
    bool isUp; // when it has risen

    public override bool isBelow => !isAnimActive;
    public override ClipEvents[] WaitsFor => [("Spawn", ["OnSpawnEnd"])];

    public override void Start()
    {
        isAnimActive = false;
        isUp = false;
        enemy.anim.SetBool("Buried", true);
        enemy.shadow!.Enabled = false;
        SetHittable(false);
    }

    public override void Update()
    {
        enemy.ExtendSight();
        if (isUp) ChangeStateIfPossible(); // beside the hero it can only strike, which may have to wait until others have struck
        if (isAnimActive || !enemy.IsPlayerSeen()) return;
        isAnimActive = true;
        SetHittable(true);
        enemy.anim.SetTrigger("Spawn");
        enemy.sfx?.PlaySound(AudioClip.LoadTakes("effects/rise"));
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "OnSpawnEnd") return;
        isUp = true;
        enemy.anim.SetBool("Buried", false);
        enemy.shadow!.Enabled = true;
        ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Buried", false);
        enemy.anim.SetBool("Spawn", false); // otherwise an enemy that was hit while it rose would rise again
        SetHittable(true);
        enemy.shadow!.Enabled = !enemy.isDead;
    }

    void SetHittable(bool isHittable)
    {
        enemy.damageReciever.Enabled = isHittable;
        enemy.obstacleCollider?.Enabled = isHittable;
    }
}
