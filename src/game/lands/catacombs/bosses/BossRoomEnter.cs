namespace LanternsBelow;

/// <summary>The scene in which a boss steps out of a gate.</summary>
public sealed class BossRoomEnter : BossEntrance
{
    public static readonly Template Template = On<BossRoomEnter>("BossRoomEnter");

    BossRoomTeleport? gate;
    StarSpawnBoss? boss;

    public BossRoomEnter()
    {
        timeToShowBoss = 1;
        bossCamSpeed = 1.8f;
    }

    protected override bool IsThere => boss!.spriteRenderer.Enabled;

    protected override UnitEnemy? PrepareBoss()
    {
        gate = room.roomPropsContainer.GetBelow<BossRoomTeleport>();
        return boss = room.enemiesContainer.GetBelow<StarSpawnBoss>();
    }

    protected override void Enter()
    {
        if (gate == null)
        {
            StepOut();
            return;
        }
        gate.OnAnimationMiddle += StepOut;
        gate.StartAnimation();
    }

    protected override void Attack() => boss!.SetIdleState(); // from this state he attacks by himself
    protected override void Destroyed() => gate?.OnAnimationMiddle -= StepOut;

    void StepOut()
    {
        if (!boss!.isDead) boss.SetStartIdleState(); // seen, but only standing there
    }
}

/// <summary>A gate that opens, lets a boss out, closes, and vanishes.</summary>
public sealed class BossRoomTeleport : Component
{
    const int Frames = 8;
    const float FrameTime = 0.12f; // seconds

    public static readonly Template Template = new("Props/BossRoomTeleport", it =>
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Floor, Order = 300 });
        it.AddChild("Light", at: new(0, 0.6f)).Add(new Lamp { Colour = new(1.5f, 0.35f, 0.3f), Radius = 6, Height = 0.8f });
        it.Add(new BossRoomTeleport { sound = AudioClip.LoadTakes("effects/teleport") });
    });

    public event Action OnAnimationMiddle = () => { };
    public AudioClip[] sound = [];

    SpriteRenderer picture = null!;
    SceneObject light = null!;

    protected override void Wake()
    {
        picture = Get<SpriteRenderer>()!;
        light = Object.Find("Light")!;
        picture.Enabled = light.Active = false;
    }

    public void StartAnimation()
    {
        picture.Enabled = light.Active = true;
        SoundManager.PlayAt(sound, Position);
        StartRoutine(OpenAndClose());
    }

    IEnumerator<Wait> OpenAndClose()
    {
        for (int i = 0; i < 2 * Frames; i++)
        {
            if (i == Frames) OnAnimationMiddle();
            int frame = Math.Min(i, 2 * Frames - 1 - i); // all frames forwards, then backwards
            picture.Sprite = Sheet.Load("world/doors").Sprites[$"portal_{frame}"];
            yield return Wait.Seconds(FrameTime);
        }
        Object.Active = false;
    }
}

/// <summary>A stone with a sign that glows until the boss of the room is dead.</summary>
public sealed class BossRoomStone : Component
{
    public static readonly Template Template = new("Props/RedStone", it =>
    {
        it.BeThing("catacombs/red_stone");
        it.AddChild("RedSign", at: new(0, 0.9f)).Add(new Lamp { Colour = new(1.8f, 0.25f, 0.2f), Radius = 4.5f, Height = 0.8f, Flicker = 0.1f });
        it.Add<BossRoomStone>();
    });

    UnitEnemy? boss;

    protected override void FirstFrame()
    {
        boss = Object.GetAbove<Room>()?.enemiesContainer.GetBelow<UnitEnemy>();
        boss?.OnDie += OnBossDies;
    }

    protected override void Destroyed() => boss?.OnDie -= OnBossDies;

    void OnBossDies()
    {
        Object.Find("RedSign")!.Active = false;
        Get<SpriteRenderer>()!.Sprite = StoryThings.Picture("catacombs/red_stone_dark");
    }
}
