using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>Something that feels blows and shots, and breaks only if its scene says so.</summary>
public sealed class Struck : Unit
{
    const float TallestTarget = 1.5f;

    /// <summary>Whether the way on begins with a blow at it.</summary>
    public bool isWanted;
    public Action<Damage> OnStruck = _ => { };

    VFXUnitBlink? blink;
    double lastTime = double.NegativeInfinity;

    protected override void Wake() => (type, blink) = (UnitType.NPC, Get<VFXUnitBlink>());

    /// <summary>Feels a blow; what does several kinds of damage is one blow.</summary>
    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (Time.Now == lastTime || damage.method == DamageMethod.MinePlayer) return;
        lastTime = Time.Now;
        blink?.Blink();
        OnStruck(damage);
    }

    /// <summary>Lets furniture feel blows; it is hit where it is seen.</summary>
    public static Struck Add(SceneObject it, Action<Damage> struck, bool isWanted = false)
    {
        var picture = it.Get<SpriteRenderer>()!;
        var (size, offset) = it.Get<BoxCollider>() is { } body ? (body.Size, body.Offset) : (picture.Sprite!.Bounds.Size, default);
        float height = Math.Min(TallestTarget, picture.Sprite!.Bounds.Max.Y);
        it.AddHitBox(new(offset.X, height / 2), new(size.X + 0.1f, height), it.Layer);
        it.Add(new VFXUnitBlink { renderer = picture });
        return it.Add(new Struck { OnStruck = struck, isWanted = isWanted });
    }
}

/// <summary>Shows whoever comes near that a thing wants a blow, and which button strikes.</summary>
public sealed class StrikeHint : Component
{
    const float HintDistance = 2.5f;

    static readonly Colour gold = new(1, 0.8f, 0.35f);

    SpriteOutline outline = null!;

    public static void Add(SceneObject it)
    {
        var near = it.AddChild("Near");
        near.Add(new BoxCollider { Size = new(2 * HintDistance), IsTrigger = true, Hears = Layers.Player });
        near.Add(new CollisionInputKeyViewTrigger { key = new(ActionDescriptionInputType.FireLeft, Texts.AimAndAttack) });
        near.Add(new StrikeHint { outline = near.Add(new SpriteOutline { color = gold, source = it.Get<SpriteRenderer>() }) });
    }

    public static void Remove(SceneObject it) => it.GetBelow<StrikeHint>()?.Object.Active = false;

    protected override void Frame() => outline.SetActive(PlayerManager.IsHeroWithin(Position, HintDistance));
    protected override void SwitchedOff() => outline.SetActive(false);
}

/// <summary>A piece of furniture that stands in the way on purpose, and shuts the doors with it, until so many blows have fallen.</summary>
public sealed class Barrier : DoorBlocker
{
    public int blows = 3;
    public AudioClip[] hitSound = [], breakSound = [];
    public Action OnBroken = () => { };
    public Sprite? remains;

    public Barrier() => isBlocked = true; // not when it wakes: a saved zone may know better by then

    protected override void Wake()
    {
        Struck.Add(Object, Strike, isWanted: true);
        StrikeHint.Add(Object);
    }

    /// <summary>Removes it if it was broken before the zone was saved.</summary>
    protected override void FirstFrame()
    {
        if (!isBlocked) Object.Active = false;
    }

    void Strike(Damage damage)
    {
        SoundManager.PlayAt(--blows > 0 ? hitSound : breakSound, Position);
        if (blows > 0) return;
        if (remains != null)
        {
            var left = Object.Parent!.AddChild(Object.Name + "Remains", Object.LocalPosition);
            left.Add(new SpriteRenderer { Sprite = remains, SortingLayer = Sorting.Floor, Order = 30 });
        }
        Blast.Show(HitEffects.Splinters, Position + new Vector2(0, 0.5f));
        OnBroken();
        Object.Active = false;
        Set(false);
        ZoneManager.instance?.AdjustNavMaps();
    }
}
