namespace LanternsBelow;

/// <summary>
/// Ice in flower. The hero's own flower grows on it. Men, ghasts and machines freeze when they stand on it too long; the tenants of the city have never noticed it,
/// and masters are only slower.
/// </summary>
public sealed class WhiteGround : Component
{
    const float StandsFor = 4, Slows = 1;
    const int Weaker = 25;
    const EnemyRace Warm = EnemyRace.Cultist | EnemyRace.Construct | EnemyRace.Zombie | EnemyRace.Undead | EnemyRace.Goog | EnemyRace.Ghouls | EnemyRace.Skeleton;

    readonly Dictionary<UnitEnemy, double> standing = [];

    /// <summary>Where it is white, beside its middle; and whether it is now.</summary>
    public Predicate<Vector2> lies = _ => true;
    public bool isCold = true;

    public bool IsAt(Vector2 place) => isCold && Get<Collider>()!.Bounds.Contains(place) && lies(place - Position);

    /// <summary>An oval, as it is drawn.</summary>
    public static void Add(SceneObject it, Vector2 size)
    {
        var ground = it.AddChild("White");
        ground.Add(new BoxCollider { Size = size, IsTrigger = true });
        ground.Add(new WhiteGround { lies = at => (2 * at / size).LengthSquared() < 1 });
    }

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (Feet.Of(other) is not { isDead: false } unit || !IsAt(unit.Position)) return;
        if (unit is UnitPlayer) Cold.OfHero!.Feel();
        else if (unit is UnitEnemy enemy) Bite(enemy);
    }

    void Bite(UnitEnemy enemy)
    {
        bool isMaster = enemy.monsterRole == EnemyRole.BigBoss;
        if (!isMaster && (enemy.monsterRace & Warm) == 0) return;
        if (!standing.TryGetValue(enemy, out double since)) standing[enemy] = since = Time.Now;
        if (Time.Now - since < (isMaster ? Slows : StandsFor)) return;
        standing[enemy] = Time.Now;
        if (isMaster) enemy.SetEffects([EffectWords.Read("MovementSpeed-1.2~1")], enemy.Position);
        else enemy.SetEffect(new Freeze(2, Weaker), enemy.Position);
    }

    protected override void ContactEnded(Collider mine, Collider other)
    {
        if (other.Object.Get<UnitEnemy>() is { } enemy) standing.Remove(enemy);
    }

    protected override void SwitchedOff() => standing.Clear();
}
