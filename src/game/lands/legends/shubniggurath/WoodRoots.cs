namespace LanternsBelow;

/// <summary>Roots under the paths. They strike a hero who rolls or shoots there, and enemies that run. A hero who walks is safe.</summary>
public sealed class WoodRoots : Component
{
    const float RestTime = 0.9f; // seconds between two roots that strike the hero; twice as many for enemies
    const float HastySpeed = 1.5f; // tiles a second from which an enemy counts as running
    static readonly Damage damage = new(DamageType.Physical, 3.5f);

    public Bounds[] paths = []; // in the arena

    UnitPlayer? hero;
    double heroSafeUntil, enemiesSafeUntil;

    public bool isAwake { get; private set; }

    public void Rouse()
    {
        isAwake = true;
        hero = PlayerManager.instancePlayer;
        hero?.OnRollBegin += StrikeHero;
        hero?.rangedWeapon?.OnShootPerform += StrikeHero;
    }

    void StrikeHero()
    {
        if (Time.Now < heroSafeUntil || !IsOnPath(hero!)) return;
        heroSafeUntil = Time.Now + RestTime;
        Grow(hero!.Position);
    }

    /// <summary>Strikes an enemy that runs.</summary>
    protected override void Frame()
    {
        if (!isAwake || Time.Now < enemiesSafeUntil) return;
        foreach (var it in ZoneManager.instance!.actualRoom!.enemyList)
        {
            if (it.isDead || it.body!.Velocity.Length() < HastySpeed || !IsOnPath(it)) continue;
            enemiesSafeUntil = Time.Now + 2 * RestTime;
            Grow(it.Position + GroundThorn.AttackTime * it.body.Velocity); // where it will be then
            return;
        }
    }

    bool IsOnPath(Unit unit) => Array.Exists(paths, it => it.Contains(unit.Position - Position));

    void Grow(Vector2 at)
    {
        var root = GroundThorn.Roots.Instantiate<GroundThorn>(at, parent: Object);
        root.strikesEnemies = true;
        root.Inititalize([damage], 1);
    }

    protected override void Destroyed()
    {
        hero?.OnRollBegin -= StrikeHero;
        hero?.rangedWeapon?.OnShootPerform -= StrikeHero;
    }
}
