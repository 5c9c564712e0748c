namespace LanternsBelow;

/// <summary>Ground covered with frost: the hero grows cold on it, enemies of some races freeze after a while, and bosses are slowed.</summary>
public sealed class WhiteGround : Component
{
    const float FreezeTime = 4, SlowTime = 1; // seconds on it after which an enemy freezes, or a boss is slowed
    const int PercentWeaker = 25;
    const EnemyRace FreezingRaces = EnemyRace.Cultist | EnemyRace.Construct | EnemyRace.Zombie | EnemyRace.Undead | EnemyRace.Goog
        | EnemyRace.Ghouls | EnemyRace.Skeleton;

    public Predicate<Vector2> lies = _ => true; // whether it is white at a place, seen from its middle
    public bool isCold = true;
    readonly Dictionary<UnitEnemy, double> standing = []; // the enemies on it, and since when each has stood there or was last chilled

    public bool IsAt(Vector2 place) => isCold && Get<Collider>()!.Bounds.Contains(place) && lies(place - Position);

    /// <summary>Adds an oval of white ground, as large as the picture of frost flowers.</summary>
    public static void Add(SceneObject it)
    {
        Vector2 size = new(3.1f, 2.1f);
        var ground = it.AddChild("White");
        ground.Add(new BoxCollider { Size = size, IsTrigger = true });
        ground.Add(new WhiteGround { lies = at => (2 * at / size).LengthSquared() < 1 });
    }

    /// <summary>Adds frost flowers, and the white ground that they cover.</summary>
    public static void AddFlowers(SceneObject it, Colour colour)
    {
        it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/icecity").Sprites["frost_flowers"], SortingLayer = Sorting.Floor, Order = 80, Colour = colour });
        Add(it);
    }

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (Feet.Of(other) is not { isDead: false } unit || !IsAt(unit.Position)) return;
        if (unit is UnitPlayer) Cold.AddToHero()!.Feel();
        else if (unit is UnitEnemy enemy) Chill(enemy);
    }

    void Chill(UnitEnemy enemy)
    {
        bool isBoss = enemy.monsterRole == EnemyRole.BigBoss;
        if (!isBoss && (enemy.monsterRace & FreezingRaces) == 0) return;
        standing.TryAdd(enemy, Time.Now);
        if (Time.Now - standing[enemy] < (isBoss ? SlowTime : FreezeTime)) return;
        standing[enemy] = Time.Now;
        if (isBoss) enemy.SetEffects([EffectWords.Read("MovementSpeed-1.2~1")], this, enemy.Position); // 1.2 tiles a second slower, for a second
        else enemy.SetEffect(new Freeze(2, PercentWeaker), enemy.Position);
    }

    protected override void ContactEnded(Collider mine, Collider other)
    {
        if (other.Object.Get<UnitEnemy>() is { } enemy) standing.Remove(enemy);
    }

    protected override void SwitchedOff() => standing.Clear();
}
