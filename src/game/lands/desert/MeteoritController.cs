using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A star falls beside a pool, and gets up as an enemy. When it is dead the pool runs dry, and a bucket with a reward is left at its bottom.</summary>
public sealed class MeteoritController : CutScene
{
    const float FallTime = 0.7f, BlazeTime = 2, ReturnTime = 1, DrainTime = 3; // seconds
    const float FallHeight = 9; // tiles
    const float CalmRadius = 3.4f, BlazeRadius = 13; // tiles that the star's light reaches

    public static readonly Template
        /// <summary>The star as an enemy: a meteorite with more health than others.</summary>
        FallenStar = new("Enemies/FallenStar", it =>
        {
            Meteorite.Template.Extend(it);
            it.Get<Meteorite>()!.enemyBaseStats = new(health: 64, movementSpeed: 2.4f, sight: 16);
        }),

        Template = new("Desert/Meteorite", it =>
        {
            var pool = DesertProps.StarPool.Instantiate(new(0, 2.4f), parent: it);
            var scene = it.Add(new MeteoritController
            {
                meteoritAnchor = AddStar(it), poolAnchor = pool, pool = pool.Get<SpriteRenderer>()!, bucket = AddBucket(it), enemySource = FallenStar,
            });
            scene.markFallen = it.MarkDone(restore: scene.Activate, "StarFallen");
            scene.markBroken = it.MarkDone(restore: () => scene.isDry = true, "StarBroken");
        });

    static SceneObject AddStar(SceneObject it)
    {
        var star = it.AddChild("Stone");
        star.Add(new SpriteRenderer { Sprite = Sheet.Load("creatures/meteorite").Clips["Rest"].Frames[0][0], SortingLayer = Sorting.Player });
        star.Add(new SpriteOrder { isStatic = false });
        star.AddChild("Light", new(0, 0.3f)).Add(new Lamp { Colour = new(1.5f, 0.75f, 0.35f), Radius = CalmRadius, HasShadows = false });
        star.AddChild("Tail", new(0, 0.2f)).Add(new Particles
        {
            Rate = 260, Lifetime = (0.3f, 0.8f), Speed = (1, 3), Direction = 64, Spread = 14, Area = new(0.4f, 0.4f), Scale = (2, 4),
            Colour = new(1, 0.85f, 0.5f), EndColour = new(1, 0.2f, 0.1f, 0), Glow = 1, SortingLayer = Sorting.Effects,
        }).Stop();
        return star;
    }

    static SceneObject AddBucket(SceneObject it)
    {
        var bucket = it.AddChild("Bucket", new(0, 2.3f));
        bucket.BeUsable("desert/bucket", size: default);
        bucket.Add(new BoxCollider { Size = new(0.8f, 0.8f), IsTrigger = true });
        bucket.Asks(Talk(Texts.BucketAtTheBottom, "", Texts.PWBurntIntoTheHandle,
            Answer(Texts.DrawTheWater, Register("Water from a Fallen Star", HeroType.Witch, sideStory: 3)).Ends()));
        bucket.Active = false;
        return bucket;
    }

    public SceneObject meteoritAnchor = null!, poolAnchor = null!, bucket = null!; // meteoritAnchor is the star until it gets up
    public Template enemySource = null!;
    public float cameraSpeed = 2;

    public SpriteRenderer pool = null!; // its water, with stars in it
    public bool isActive; // whether the star has begun to fall
    public bool isDry; // whether the star is dead, so that the pool is empty

    GamePlayEvent markFallen = null!, markBroken = null!;
    UnitEnemy? enemy;

    protected override void Wake() => enemySource.Preload();

    protected override void SwitchedOn() => GamePlayStateManager.WhenInitialized(Init);

    public void Init()
    {
        if (isDry) ShowDry();
        else if (!isActive)
        {
            Activate();
            StartRoutine(ShowFall());
        }
        else if (enemy == null) SpawnEnemy(); // the hero comes back, or the game goes on from a save
    }

    public void Activate() => isActive = true;

    /// <summary>Shows how the star falls. The hero can move meanwhile.</summary>
    IEnumerator<Wait> ShowFall()
    {
        meteoritAnchor.Active = false;
        foreach (var it in LookAt(poolAnchor, cameraSpeed)) yield return it;
        var place = meteoritAnchor.LocalPosition;
        meteoritAnchor.Active = true;
        SoundManager.PlayAt("effects/star_fall", meteoritAnchor.Position);
        var tail = meteoritAnchor.GetBelow<Particles>()!;
        var light = meteoritAnchor.GetBelow<Lamp>()!;
        tail.Play();
        yield return Wait.During(FallTime, t =>
        {
            meteoritAnchor.LocalPosition = place + new Vector2(0.5f, 1) * FallHeight * (1 - t * t);
            light.Radius = CalmRadius + (BlazeRadius - CalmRadius) * t;
        });
        SoundManager.PlayAt("effects/stone_fall", meteoritAnchor.Position);
        Blast.Show(Blast.Dust, meteoritAnchor.Position);
        Blast.Show(Explosions.View, meteoritAnchor.Position);
        tail.Stop();
        CameraManager.Instance?.Shake(2, 0.6f);
        yield return Wait.During(BlazeTime, t => light.Radius = BlazeRadius + (CalmRadius - BlazeRadius) * MathF.Sqrt(t));
        CameraManager.Instance?.FollowPlayer();
        yield return Wait.Seconds(ReturnTime);
        SpawnEnemy();
    }

    public void SpawnEnemy()
    {
        meteoritAnchor.Active = false;
        enemy = Object.GetAbove<Room>()!.AddEnemy(enemySource, Position); // where the star lies, even if the hero left while it fell
        enemy.OnDie += EnemyDie;
        markFallen.Run();
    }

    void EnemyDie()
    {
        enemy!.OnDie -= EnemyDie;
        isDry = true;
        markBroken.Run();
        Show(Drain());
    }

    IEnumerable<Wait> Drain()
    {
        yield return Wait.Seconds(0.6f);
        foreach (var it in LookAt(poolAnchor, cameraSpeed)) yield return it;
        SoundManager.PlayAt("effects/gurgle", poolAnchor.Position);
        bucket.Active = true;
        yield return Wait.During(DrainTime, t =>
        {
            pool.Object.LocalScale = new(1 - 0.85f * t);
            pool.Colour = new(1, 1, 1, 1 - t * t);
        });
        ShowDry();
        foreach (var it in LookAt(PlayerManager.instancePlayer!.Object, cameraSpeed)) yield return it;
    }

    void ShowDry()
    {
        meteoritAnchor.Active = pool.Object.Active = false;
        bucket.Active = true;
    }

    protected override void SwitchedOff()
    {
        GamePlayStateManager.OnGamePlayIsInitialize -= Init;
        base.SwitchedOff();
    }
}
