namespace LanternsBelow;

/// <summary>
/// A heavy trunk that falls down with one breath of the <see cref="Pulse"/> and goes up with the next, again and again. Its shadow grows darker before it
/// falls. It hurts all units below it, the hero and enemies, and is cover while it is down. Late trunks are down while the others are up.
/// </summary>
public sealed class RisingTrunk : Component
{
    const float DropTime = 0.16f, RiseTime = 0.5f; // seconds
    const float Height = 5; // tiles from the floor to where it hangs

    static readonly Vector2 size = new(1.5f, 0.7f); // of the floor that it covers, in tiles
    static readonly EffectContainer[] blow = [EffectWords.Read("Physical 6"), EffectWords.Read("Stun 60~1")]; // slows by 60 percent for a second
    static readonly AudioClip[] thud = AudioClip.LoadTakes("effects/trunk_fall");

    public static readonly Template Early = Make("RisingTrunk", "rising_trunk", isLate: false),
        Late = Make("RisingTrunkLate", "rising_trunk_late", isLate: true);

    SceneObject load = null!; // the trunk itself, over or on its place
    SpriteRenderer picture = null!, shadow = null!;
    GamePlayEvent? remark; // only early trunks have one
    Pulse? pulse;
    bool isLate, isDown;
    float warnedPart; // the part of the time before it falls that is over, from 0 to 1

    /// <summary>Makes a trunk that hangs over its place at first. Only its shadow is seen until it falls.</summary>
    static Template Make(string name, string picture, bool isLate) => new("Rlyeh/" + name, it =>
    {
        var pictures = Sheet.Load("world/rlyeh").Sprites;
        it.Layer = Layers.Item;
        it.Add(new RoomItem());
        it.Add(new BoxCollider { Size = size, Enabled = false });
        it.Add(new ShadowCaster { Size = size, Enabled = false });
        it.AddChild("Berth").Add(new SpriteRenderer { Sprite = pictures["trunk_berth"], SortingLayer = Sorting.Floor, Order = 8 });
        var shade = Sheet.Load("world/effects").Sprites["great_shadow"];
        var below = it.AddChild("Below");
        below.LocalScale = size * 1.15f / shade.Bounds.Size;
        var load = it.AddChild("Load", new(0, Height));
        load.Add(new SpriteOrder { referenceSceneObject = it, sortingOrderTweak = (int)(5 * size.Y) }); // sorted by its front edge
        var remark = Tale.Line((HeroType.Professor, Texts.LuggageThatFallsUp), (HeroType.Ghoul, Texts.NinetyTrunksAndAHatBox));
        it.Add(new RisingTrunk
        {
            isLate = isLate, load = load, remark = isLate ? null : it.FirstTime("FirstTrunk", remark),
            picture = load.Add(new SpriteRenderer { Sprite = pictures[picture], SortingLayer = Sorting.Effects, Colour = Colour.Clear }),
            shadow = below.Add(new SpriteRenderer { Sprite = shade, SortingLayer = Sorting.Floor, Order = 100, Colour = Colour.Clear }),
        });
    });

    protected override void FirstFrame()
    {
        pulse = Pulse.Of(this);
        pulse?.OnBreath += Move;
        if (isLate) Drop();
    }

    protected override void Frame()
    {
        if (pulse == null) return;
        warnedPart = Math.Min(1, warnedPart + Time.Delta / pulse.period);
        shadow.Object.LocalPosition = isDown ? new(0.06f, -0.24f) : default; // the shadow shows beside the trunk only when it has landed
        shadow.Colour = Colour.Black with { A = isDown ? 0.6f : 0.25f + 0.6f * warnedPart };
    }

    /// <summary>Called with each breath. After the fight the trunk stays where it is.</summary>
    void Move()
    {
        if (!Object.GetAbove<Room>()!.isLiveMonsters) return;
        if (isDown)
        {
            Lift();
            return;
        }
        Drop();
        if (remark != null) Tale.Later(0.8f, remark).Run(this);
    }

    void Drop()
    {
        isDown = true;
        picture.Colour = Colour.White;
        StartRoutine(Wait.During(DropTime, t => load.LocalPosition = new(0, Height * (1 - t * t))), Land);
    }

    void Land()
    {
        SoundManager.PlayAt(thud, Position);
        Blast.Show(Blast.Dust, Position);
        CameraManager.Instance?.Shake(force: 1, time: 0.2f);
        foreach (var unit in Feet.Within(new(Position - size / 2, Position + size / 2), Layers.Player | Layers.Enemy)) unit.SetEffects(blow, this);
        SetObstacle(true);
    }

    void Lift()
    {
        isDown = false;
        warnedPart = 0;
        SetObstacle(false);
        StartRoutine(Wait.During(RiseTime, t =>
        {
            load.LocalPosition = new(0, Height * t * t);
            picture.Colour = Colour.White with { A = 1 - t };
        }));
    }

    /// <summary>Makes the trunk cover and an obstacle, or neither.</summary>
    void SetObstacle(bool isThere)
    {
        Get<ShadowCaster>()!.Enabled = Get<BoxCollider>()!.Enabled = isThere;
        picture.SortingLayer = isThere ? Sorting.Player : Sorting.Effects;
        ZoneManager.instance?.AdjustNavMaps();
    }

    /// <summary>Ends the trunk's way down or up when the room is left.</summary>
    protected override void SwitchedOff()
    {
        if (isDown)
        {
            load.LocalPosition = default;
            SetObstacle(true);
        }
        else picture.Colour = Colour.Clear;
    }
}
