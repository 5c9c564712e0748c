using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A ewe who charges at any unit that stands before a headstone, and rests when she has hit the stone.</summary>
public sealed class UnclaimedEwe : Component
{
    const float StoneDistance = 2.2f, ScrapeTime = 0.7f, Speed = 9, RestTime = 3.5f, HalfWidth = 0.7f, Farthest = 14;

    static readonly Colour Danger = new(1.4f, 0.5f, 0.25f, 0.28f);

    static RayHit[] met = new RayHit[8];

    enum State { Resting, Scraping, Running }

    readonly List<Unit> struck = [];
    Room room => field ??= Object.GetAbove<Room>()!;
    Vector2 way;
    SceneObject? mark;
    float time = 2; // seconds until she does something else
    float length; // of the way that is left
    bool isFirstStone = true;
    State state;

    protected override void SwitchedOff() => Stop(1);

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

    /// <summary>Looks for a unit beside a headstone that she can reach.</summary>
    void FindTarget()
    {
        time = 0.4f;
        var stones = room.Object.AllBelow<RoomProperty>().FindAll(it => it.Object.Name == "Headstone");
        IEnumerable<Unit> units = PlayerManager.instancePlayer is { isDead: false, isInvisible: false } hero ? [hero, .. room.enemyList] : room.enemyList;
        foreach (var unit in units)
        {
            if (unit.isDead || stones.Find(it => Vector2.Distance(it.Position, unit.Position) < StoneDistance) is not { } stone) continue;
            way = (stone.Position - Position).Normalized();
            length = Math.Min(Farthest, Vector2.Distance(stone.Position, Position));
            bool isBarred = Physics.CircleCast(Position, radius: 0.2f, way, length, Layers.Wall | Layers.Border, met) > 0;
            if (length < 2 || isBarred) continue;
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
        foreach (var stone in Blast.FindUnits(Position + way * 0.5f, 1, Layers.Item)) stone.SetDamage(new(DamageType.Physical, 100), stone.Position);
        CameraManager.Instance?.Shake(1, 0.2f);
        if (isFirstStone) Line(Texts.SheMeetsTheStone).Run(this);
        isFirstStone = false;
        Stop(RestTime);
    }

    void Stop(float rest)
    {
        state = State.Resting;
        time = rest;
        if (Get<BoxCollider>() is { } body) body.Enabled = true;
        Object.LocalRotation = 0;
        mark?.Destroy();
        mark = null;
        ZoneManager.instance?.AdjustNavMaps();
    }

    public static readonly Template Template = new("Graveyard/UnclaimedEwe", it =>
    {
        GraveyardProps.Ewe.Extend(it);
        it.Add<UnclaimedEwe>();
    });
}

/// <summary>The fight against the Ewe in the Yews, a master (a boss). Each headstone that she runs into heals the hero a little.</summary>
public sealed class NamedStones : Component
{
    const float ThankfulHealth = 1, WakeDistance = 8, HoldTime = 1.5f;

    static readonly int[] Thanks = [Texts.ThankYouThatWasHeavy, Texts.HannahWithAnHAtBothEnds, Texts.INeverLikedTheVerse, Texts.DraughtyButAtLast];
    static readonly Colour Voice = new(0.7f, 0.95f, 1);

    MasterEntrance entrance = null!;
    ShubNiggurathAvatarBoss? sittingEwe; // null once her entrance has begun
    int brokenStones;

    protected override void FirstFrame()
    {
        if (Object.GetAbove<Room>()!.enemiesContainer.GetBelow<ShubNiggurathAvatarBoss>() is not { } ewe) return;
        sittingEwe = ewe;
        ewe.isFrozen = true;
        ewe.charge.OnStopped += thing => Break(ewe, thing);
    }

    /// <summary>Starts her entrance when the hero is near or has hit her.</summary>
    protected override void Frame()
    {
        if (sittingEwe == null || PlayerManager.instancePlayer is not { } hero) return;
        var stats = sittingEwe.unitStatsManager;
        bool isHeroFar = Vector2.Distance(hero.Position, sittingEwe.Position) > WakeDistance, isUnhurt = stats.health.Value >= stats.healthLimit.Value;
        if (isHeroFar && isUnhurt) return;
        entrance.Object.Active = true;
        sittingEwe = null;
    }

    static void GetUp(UnitEnemy ewe)
    {
        ewe.isFrozen = false;
        SoundManager.PlayAt("effects/ewe", ewe.Position);
        CameraManager.Instance?.Shake(1, 0.4f);
    }

    void Break(UnitEnemy ewe, SceneObject thing)
    {
        if (thing.GetAbove<RoomProperty>() is not { } stone || stone.Object.Name != "Headstone") return;
        ewe.Daze(HoldTime);
        stone.SetDamage(new(DamageType.Physical, 1000), stone.Position);
        GameUIMessages.DisplayVFXText(Thanks[brokenStones % Thanks.Length], Voice, stone.Position + new Vector2(0, 1));
        brokenStones++;
        ChangeStats($"Health+{ThankfulHealth}").Run(this);
    }

    public static readonly Template Template = new("Graveyard/NamedStones", it =>
    {
        var stones = it.Add<NamedStones>();
        stones.entrance = MasterEntrance.Add(it, GetUp, seconds: 2.2f);
        stones.entrance.Object.Active = false;
        it.Add(new MastersWords());
        it.EnteredOnce(Line((HeroType.Ghoul, Texts.MadamThereArePeople)));
    });
}
