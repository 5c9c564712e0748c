namespace LanternsBelow;

/// <summary>A thing that calls back when it is hit, and never breaks by itself.</summary>
public sealed class Struck : Unit
{
    const float TallestTarget = 1.5f; // tiles of a thing, from the floor, in which it can be hit

    public Action<Damage> OnStruck = _ => { };

    VFXUnitBlink? blink;
    double lastStruckAt = double.NegativeInfinity;

    protected override void Wake()
    {
        type = UnitType.NPC;
        blink = Get<VFXUnitBlink>();
    }

    /// <summary>Counts a blow once, also if it does several kinds of damage. A mine that the hero has laid is no blow.</summary>
    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (Time.Now == lastStruckAt || damage.method == DamageMethod.MinePlayer) return;
        lastStruckAt = Time.Now;
        blink?.Blink();
        OnStruck(damage);
    }

    /// <summary>Makes furniture call back when its picture is hit.</summary>
    /// <param name="isWanted">whether the hero has to hit it to get on</param>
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

/// <summary>Outlines a thing that has to be hit while the hero is near, and shows the key for it.</summary>
public sealed class StrikeHint : Component
{
    const float HintDistance = 2.5f; // tiles

    static readonly Colour gold = new(1, 0.8f, 0.35f);

    SpriteOutline outline = null!;

    public static void Add(SceneObject it)
    {
        var near = it.AddChild("Near");
        near.Add(new BoxCollider { Size = new(2 * HintDistance), IsTrigger = true, ContactLayers = Layers.Player });
        near.Add(new CollisionInputKeyViewTrigger { key = new(ActionDescriptionInputType.FireLeft, Texts.AimAndAttack) });
        near.Add(new StrikeHint { outline = near.Add(new SpriteOutline { color = gold, source = it.Get<SpriteRenderer>() }) });
    }

    public static void Remove(SceneObject it) => it.GetBelow<StrikeHint>()?.Object.Active = false;

    protected override void Frame() => outline.SetActive(PlayerManager.IsHeroWithin(Position, HintDistance));
    protected override void SwitchedOff() => outline.SetActive(false);
}
