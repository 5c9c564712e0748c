namespace LanternsBelow;

/// <summary>Ground covered with frost: the hero grows cold on it, enemies of some races freeze after a while, and masters (bosses) are slowed.</summary>
public sealed class WhiteGround : Component
{
    const float FreezeTime = 4, SlowTime = 1;
    const int PercentWeaker = 25;
    const EnemyRace FreezingRaces = EnemyRace.Cultist | EnemyRace.Construct | EnemyRace.Zombie | EnemyRace.Undead | EnemyRace.Goog
        | EnemyRace.Ghouls | EnemyRace.Skeleton;

    /// <summary>The enemies on it, and since when each has stood there or was last chilled.</summary>
    readonly Dictionary<UnitEnemy, double> standing = [];

    /// <summary>Tells where it is white, seen from its middle, and whether it is cold now.</summary>
    public Predicate<Vector2> lies = _ => true;
    public bool isCold = true;

    public bool IsAt(Vector2 place) => isCold && Get<Collider>()!.Bounds.Contains(place) && lies(place - Position);

    /// <summary>Adds an oval of white ground.</summary>
    public static void Add(SceneObject it, Vector2 size)
    {
        var ground = it.AddChild("White");
        ground.Add(new BoxCollider { Size = size, IsTrigger = true });
        ground.Add(new WhiteGround { lies = at => (2 * at / size).LengthSquared() < 1 });
    }

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (Feet.Of(other) is not { isDead: false } unit || !IsAt(unit.Position)) return;
        if (unit is UnitPlayer) Cold.AddToHero()!.Feel();
        else if (unit is UnitEnemy enemy) Chill(enemy);
    }

    void Chill(UnitEnemy enemy)
    {
        bool isMaster = enemy.monsterRole == EnemyRole.BigBoss;
        if (!isMaster && (enemy.monsterRace & FreezingRaces) == 0) return;
        standing.TryAdd(enemy, Time.Now);
        if (Time.Now - standing[enemy] < (isMaster ? SlowTime : FreezeTime)) return;
        standing[enemy] = Time.Now;
        if (isMaster) enemy.SetEffects([EffectWords.Read("MovementSpeed-1.2~1")], this, enemy.Position); // 1.2 tiles a second slower, for a second
        else enemy.SetEffect(new Freeze(2, PercentWeaker), enemy.Position);
    }

    protected override void ContactEnded(Collider mine, Collider other)
    {
        if (other.Object.Get<UnitEnemy>() is { } enemy) standing.Remove(enemy);
    }

    protected override void SwitchedOff() => standing.Clear();
}
