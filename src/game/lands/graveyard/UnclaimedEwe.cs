using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A ewe who runs at any unit that stands before a headstone, the hero too, and throws whoever is in her way aside. When she has hit the stone, she rests.
/// </summary>
public sealed class UnclaimedEwe : Component
{
    const float StoneDistance = 2.2f; // tiles from a headstone to a unit before it
    const float MinRun = 2, MaxRun = 14, HalfWidth = 0.7f, Speed = 9; // tiles, tiles a second
    const float LookInterval = 0.4f, ScrapeTime = 0.7f, RestTime = 3.5f; // seconds

    static readonly Colour Danger = new(1.4f, 0.5f, 0.25f, 0.28f);

    public static readonly Template Template = new("Graveyard/UnclaimedEwe", it =>
    {
        GraveyardProps.Ewe.Extend(it);
        it.Add<UnclaimedEwe>();
    });

    static RayHit[] met = new RayHit[8];

    enum State { Resting, Scraping, Running }

    readonly List<Unit> struck = []; // in this run
    Room room => field ??= Object.GetAbove<Room>()!;
    State state;
    float time = 2; // seconds until she looks for a stone or sets out
    Vector2 way; // the direction in which she runs
    float length; // of the way that is left, in tiles
    SceneObject? mark; // on the floor, along her way
    bool isFirstStone = true;

    protected override void Frame()
    {
        time -= Time.Delta;
        if (state == State.Running) Run();
        else if (state == State.Scraping)
        {
            Object.LocalRotation = 5 * MathF.Sin(time * 40);
            if (time <= 0) SetOut();
        }
        else if (time <= 0 && room.isLiveMonsters) FindTarget();
    }

    /// <summary>Looks for a unit before a headstone that she can reach.</summary>
    void FindTarget()
    {
        time = LookInterval;
        var stones = room.Object.AllBelow<RoomProperty>().FindAll(it => it.Object.Name == "Headstone");
        IEnumerable<Unit> units = PlayerManager.instancePlayer is { isDead: false, isInvisible: false } hero ? [hero, .. room.enemyList] : room.enemyList;
        foreach (var unit in units)
        {
            var stone = stones.Find(it => Vector2.Distance(it.Position, unit.Position) < StoneDistance);
            if (unit.isDead || stone == null) continue;
            way = (stone.Position - Position).Normalized();
            length = Math.Min(MaxRun, Vector2.Distance(stone.Position, Position));
            bool isBarred = Physics.CircleCast(Position, radius: 0.2f, way, length, Layers.Wall | Layers.Border, met) > 0;
            if (length < MinRun || isBarred) continue;
            Scrape();
            return;
        }
    }

    /// <summary>Warns the hero before she runs, and marks her way on the floor.</summary>
    void Scrape()
    {
        state = State.Scraping;
        time = ScrapeTime;
        Get<SpriteRenderer>()!.FlipX = way.X < 0;
        SoundManager.PlayAt("effects/ewe", Position);
        mark = Object.Parent!.AddChild("Way", Object.LocalPosition);
        var line = mark.Add(new Line
        {
            Width = 2 * HalfWidth, SortingLayer = Sorting.EnemyBodies, Order = 10000, Colour = Danger, EndColour = Danger with { A = 0.05f },
        });
        line.Points.AddRange([default, way * length]);
    }

    void SetOut()
    {
        struck.Clear();
        state = State.Running;
        Object.LocalRotation = 0;
        mark?.Destroy();
        Get<BoxCollider>()!.Enabled = false;
        ZoneManager.instance?.AdjustNavMaps();
    }

    void Run()
    {
        float step = Speed * Time.Delta;
        Position += way * step;
        length -= step;
        foreach (var unit in Blast.FindUnits(Position, HalfWidth, Layers.Player | Layers.Enemy))
        {
            if (struck.Contains(unit)) continue;
            struck.Add(unit);
            unit.SetDamage(new(DamageType.Physical, 4), this);
            unit.SetEffect(new Push { value = 350, vector = way, useVector = true }, Position);
        }
        if (length > 0) return;
        Damage breaking = new(DamageType.Physical, 100); // far more than a headstone withstands
        foreach (var stone in Blast.FindUnits(Position + way * 0.5f, 1, Layers.Item)) stone.SetDamage(breaking, stone.Position);
        CameraManager.Instance?.Shake(1, 0.2f);
        if (isFirstStone) Line(Texts.SheMeetsTheStone).Run(this);
        isFirstStone = false;
        Rest(RestTime);
    }

    void Rest(float seconds)
    {
        state = State.Resting;
        time = seconds;
        if (Get<BoxCollider>() is { } body) body.Enabled = true;
        Object.LocalRotation = 0;
        mark?.Destroy();
        mark = null;
        ZoneManager.instance?.AdjustNavMaps();
    }

    /// <summary>Stops where she is when the hero leaves.</summary>
    protected override void SwitchedOff() => Rest(1);
}
