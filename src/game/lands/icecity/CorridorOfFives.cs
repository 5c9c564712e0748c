using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Five doors that are not doors. Whoever comes near one has read it, and when he is past, it opens: in the order of reading, and never two at once. Along the
/// other wall nobody reads anything.
/// </summary>
public sealed class DoorsInOrder : Component, IBlockerDoor
{
    const float Reads = 2.5f, Past = 3.4f, Pause = 3, Groan = 0.9f;

    readonly List<SceneObject> read = [], opened = [];
    Room room = null!;
    SceneObject[] doors = [];
    double next;
    bool isBegun, isOver, isOpening;

    public static readonly Template Template = new("IceCity/DoorsInOrder", it => it.Add<DoorsInOrder>());

    /// <summary>Somebody is still behind a door that has been read.</summary>
    public bool isBlocked => isBegun && !isOver && (isOpening || read.Count > opened.Count);

    protected override void FirstFrame()
    {
        room = Object.GetAbove<Room>()!;
        doors = [.. room.roomPropsContainer.Children.Where(it => it.Name.StartsWith("FiveDoor", StringComparison.Ordinal))];
    }

    protected override void Frame()
    {
        if (isOver || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        if (!isBegun)
        {
            isBegun = room.isLiveMonsters;
            return;
        }
        if (!room.isLiveMonsters && !isBlocked)
        {
            isOver = true;
            return;
        }
        foreach (var door in doors)
            if (!read.Contains(door) && Far(hero, door) < Reads) read.Add(door);
        if (isOpening || read.Count == opened.Count || Time.Now < next || Far(hero, read[opened.Count]) < Past) return;
        StartRoutine(Open(read[opened.Count]));
    }

    /// <summary>From the threshold.</summary>
    static float Far(UnitPlayer hero, SceneObject door) => Vector2.Distance(hero.Position, Threshold(door));
    static Vector2 Threshold(SceneObject door) => door.Position - new Vector2(0, 0.5f);

    IEnumerator<Wait> Open(SceneObject door)
    {
        isOpening = true;
        var picture = door.Get<SpriteRenderer>()!;
        var shut = picture.Sprite;
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/gate_groan"), door.Position);
        var light = door.AddChild("Light", new(0, -0.4f)).Add(new Lamp { Colour = IceCityProps.starlight, Radius = 4.5f, Flicker = 0.5f });
        yield return Wait.Seconds(Groan);
        picture.Sprite = Sheet.Load("world/icecity").Sprites["five_door_open"];
        if (opened.Count == 0) Line(IceCityLines.ByHero(16021, 16022)).Run(this);
        opened.Add(door);
        Tenants.Bring(room, Threshold(door) - new Vector2(0, 0.4f), MonsterSpawnPoint.Melee);
        (next, isOpening) = (Time.Now + Pause, false);
        yield return Wait.Seconds(1.5f);
        light.Object.Destroy();
        picture.Sprite = shut;
    }

    protected override void SwitchedOff() => isOpening = false;
}

/// <summary>Icicles fall on the hero's steps, a second late. They do not care who stands there by then.</summary>
public sealed class EchoIcicles : Component
{
    const float Late = 1, Every = 1.15f;

    readonly Queue<(double When, Vector2 Place)> steps = [];
    Room room = null!;
    double next;
    bool isSaid;

    public static readonly Template Template = new("IceCity/EchoIcicles", it => it.Add<EchoIcicles>());

    protected override void FirstFrame() => room = Object.GetAbove<Room>()!;

    protected override void Frame()
    {
        if (Time.Scale == 0 || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        if (!room.isLiveMonsters)
        {
            steps.Clear();
            return;
        }
        steps.Enqueue((Time.Now + Late - Icicle.Warning, hero.Position));
        var place = hero.Position;
        bool isDue = false;
        while (steps.TryPeek(out var step) && step.When <= Time.Now) (place, isDue) = (steps.Dequeue().Place, true);
        if (!isDue || Time.Now < next) return;
        next = Time.Now + Every;
        Icicle.Template.Instantiate(place, parent: room.Object);
        if (isSaid) return;
        isSaid = true;
        Later(1.5f, Line(IceCityLines.ByHero(16040, 16041))).Run(this);
    }

    protected override void SwitchedOff() => steps.Clear();
}

/// <summary>Its shadow grows, and then it is there.</summary>
public sealed class Icicle : Component
{
    public const float Warning = 0.8f;
    const float Drop = 0.16f, Height = 5, Reach = 0.55f, Lies = 0.8f;

    public static readonly Template Template = new("Effects/Icicle", it =>
    {
        it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/effects").Sprites["shadow"], SortingLayer = Sorting.Floor, Order = 101, Colour = Colour.Clear });
        var ice = it.AddChild("Ice", new(0, Height));
        ice.Add(new SpriteRenderer { Sprite = Sheet.Load("world/icecity").Sprites["icicle"], SortingLayer = Sorting.Player, Glow = 0.3f, Enabled = false });
        ice.Add(new SpriteOrder { isStatic = false, sortingOrderTweak = 1 });
        it.Add<Icicle>();
    });

    protected override void FirstFrame() => StartRoutine(Fall());

    IEnumerator<Wait> Fall()
    {
        var (shadow, ice) = (Get<SpriteRenderer>()!, Object.Find("Ice")!);
        for (float t = 0; t < 1; t += Time.Delta / Warning)
        {
            (shadow.Colour, Object.LocalScale) = (new(0, 0, 0, 0.4f + 0.5f * t), new(0.6f + 1.1f * t));
            yield return Wait.Frame;
        }
        Object.LocalScale = Vector2.One;
        ice.Get<SpriteRenderer>()!.Enabled = true;
        for (float t = 0; t < 1; t += Time.Delta / Drop)
        {
            ice.LocalPosition = new(0, Height * (1 - t));
            yield return Wait.Frame;
        }
        ice.LocalPosition = default;
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/break_glass"), Position, 0.7f);
        Blast.Show(Bullets.IceBurst, Position);
        foreach (var unit in Blast.FindUnits(Position, Reach, Layers.Player | Layers.Enemy)) unit.SetDamage(new(DamageType.Ice, 3.5f), Position);
        shadow.Enabled = false;
        yield return Wait.Seconds(Lies);
        Object.Destroy();
    }

    protected override void SwitchedOff() => Object.Destroy();
}
