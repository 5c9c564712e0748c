using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>
/// A heavy thing that falls down when it is told to, is cover then, and goes up again. Its shadow grows darker before it falls. It hurts all units below it,
/// the hero and enemies.
/// </summary>
public sealed class FromAbove : Component
{
    const float DropTime = 0.16f, RiseTime = 0.5f; // seconds
    const float Height = 5; // tiles

    public Vector2 size = new(1.5f, 0.7f); // how much floor it covers, in tiles
    public EffectContainer[] effects = [EffectWords.Read("Physical 6"), EffectWords.Read("Stun 60~1")];
    public EffectContainer[]? toMaster; // what it does to masters, or null if it is the same as to others
    public AudioClip[] sounds = AudioClip.LoadTakes("effects/trunk_fall");

    SceneObject load = null!;
    SpriteRenderer picture = null!, shadow = null!;
    float warned, warning;

    public bool isDown { get; private set; }

    /// <summary>Adds a thing that hangs over the place at first. Only its picture is there until it has fallen.</summary>
    public static FromAbove Add(SceneObject it, string sprite, Vector2 size)
    {
        it.Layer = Layers.Item;
        it.Add(new RoomItem());
        it.Add(new BoxCollider { Size = size, Enabled = false });
        it.Add(new ShadowCaster { Size = size, Enabled = false });
        FromAbove thing = new() { size = size };
        var below = it.AddChild("Below");
        thing.shadow = below.Add(new SpriteRenderer
        {
            Sprite = Sheet.Load("world/effects").Sprites["great_shadow"], SortingLayer = Sorting.Floor, Order = 100, Colour = Colour.Clear,
        });
        below.LocalScale = size * 1.15f / thing.shadow.Sprite!.Bounds.Size;
        thing.load = it.AddChild("Load", new(0, Height));
        thing.picture = thing.load.Add(new SpriteRenderer
        {
            Sprite = Sheet.Load("world/rlyeh").Sprites[sprite], SortingLayer = Sorting.Effects, Colour = Colour.Clear,
        });
        return it.Add(thing);
    }

    /// <summary>Darkens its shadow, since it will come down in so many seconds.</summary>
    public void Warn(float seconds)
    {
        if (!isDown)
        {
            warned = 0;
            warning = seconds;
        }
    }

    public void Drop()
    {
        if (isDown) return;
        isDown = true;
        warning = 0;
        StopRoutines();
        StartRoutine(Fall());
    }

    public void Lift()
    {
        if (!isDown) return;
        isDown = false;
        warning = 0;
        StopRoutines();
        Stand(false);
        StartRoutine(Rise());
    }

    protected override void Frame()
    {
        if (warning > 0) warned += Time.Delta / warning;
        shadow.Object.LocalPosition = isDown ? new(0.06f, -0.24f) : default; // the shadow shows beside it only when it has landed
        float darkness = warning > 0 ? 0.25f + 0.6f * Math.Min(1, warned) : 0.14f;
        shadow.Colour = new(0, 0, 0, isDown ? 0.6f : darkness);
    }

    IEnumerator<Wait> Fall()
    {
        yield return Wait.During(DropTime, t =>
        {
            load.LocalPosition = new(0, Height * (1 - t * t));
            picture.Colour = Colour.White;
        });
        SoundManager.PlayAt(sounds, Position);
        Blast.Show(Blast.Dust, Position);
        CameraManager.Instance?.Shake(1, 0.2f);
        foreach (var unit in Feet.Within(new(Position - size / 2, Position + size / 2), Layers.Player | Layers.Enemy))
            unit.SetEffects(unit is UnitEnemy { monsterRole: EnemyRole.BigBoss } ? toMaster ?? effects : effects, picture);
        Stand(true);
    }

    IEnumerator<Wait> Rise()
    {
        yield return Wait.During(RiseTime, t =>
        {
            load.LocalPosition = new(0, Height * t * t);
            picture.Colour = Colour.White with { A = 1 - t };
        });
    }

    /// <summary>Makes it cover and an obstacle, or neither.</summary>
    void Stand(bool isThere)
    {
        Get<ShadowCaster>()!.Enabled = Get<BoxCollider>()!.Enabled = isThere;
        picture.SortingLayer = isThere ? Sorting.Player : Sorting.Effects;
        picture.Order = isThere ? -500 - (int)(10 * (Position.Y - size.Y / 2)) : 0;
        if (isThere)
        {
            load.LocalPosition = default;
            picture.Colour = Colour.White;
        }
        ZoneManager.instance?.AdjustNavMaps();
    }

    /// <summary>Ends its way down or up when the room is left.</summary>
    protected override void SwitchedOff()
    {
        if (isDown) Stand(true);
        else picture.Colour = Colour.Clear;
    }
}

/// <summary>
/// A trunk that falls down on one beat of the <see cref="Pulse"/> and goes up on the next, again and again. Late trunks are down while the others are up.
/// </summary>
public sealed class RisingTrunk : Component
{
    public static readonly Template Early = Make("RisingTrunk", "rising_trunk", isLate: false),
        Late = Make("RisingTrunkLate", "rising_trunk_late", isLate: true);

    GamePlayEvent? remark;
    public bool isLate;

    FromAbove trunk = null!;
    Pulse? pulse;

    static Template Make(string name, string picture, bool isLate) => new("Rlyeh/" + name, it =>
    {
        FromAbove.Add(it, picture, new(1.5f, 0.7f));
        it.AddChild("Berth").Add(new SpriteRenderer { Sprite = Sheet.Load("world/rlyeh").Sprites["trunk_berth"], SortingLayer = Sorting.Floor, Order = 8 });
        RisingTrunk trunk = new() { isLate = isLate };
        if (!isLate)
            trunk.remark = it.FirstTime("FirstTrunk",
                Tale.Line((HeroType.Professor, Texts.LuggageThatFallsUp), (HeroType.Ghoul, Texts.NinetyTrunksAndAHatBox)));
        it.Add(trunk);
    });

    protected override void FirstFrame()
    {
        trunk = Get<FromAbove>()!;
        pulse = Pulse.Of(this);
        if (pulse == null) return;
        pulse.OnBeat += Turn;
        if (isLate) trunk.Drop();
        else trunk.Warn(pulse.period);
    }

    /// <summary>Drops or lifts it on each pulse. After the fight it stays where it is.</summary>
    void Turn()
    {
        if (!Object.GetAbove<Room>()!.isLiveMonsters) return;
        if (trunk.isDown)
        {
            trunk.Lift();
            trunk.Warn(pulse!.period);
            return;
        }
        trunk.Drop();
        if (remark != null) Tale.Later(0.8f, remark).Run(this);
    }
}
