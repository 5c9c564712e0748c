namespace LanternsBelow;

/// <summary>
/// A thing that falls once, when its rope is cut or the hero uses it, and hurts the units below. Its shadow shows where it will land.
/// It falls in one of three ways: down from a <see cref="height"/>; forwards, down the screen, if it <see cref="becomes"/> another thing; or over to the right.
/// </summary>
public sealed class Falls : Unit, IInteractiveItem, ISavedThing
{
    enum Stage { Up, Falling, Down }

    const float DropTime = 0.22f; // seconds

    // how it comes loose
    public float rope = 4; // how much more damage its rope bears
    public bool isUsable; // whether the hero can also make it fall by using it
    public AudioClip[] cutSounds = AudioClip.LoadTakes("effects/rope_cut");

    // how it comes down
    public float warning = 0.6f; // seconds for which its shadow is seen before
    public float height; // tiles from which it falls; 0 if it stands on the floor
    public Func<Template>? becomes; // what lies there after a fall forwards
    public Sprite? falling; // its picture without what held it
    public Sprite? bare; // the picture of what held it, without it

    // whom it hurts
    public Bounds area = new(new(-1.1f, -0.8f), new(1.1f, 0.8f)); // seen from where it stood or hung
    public Bounds? spared; // the part of the area where it hurts nobody
    public EffectContainer[] effects = [];
    public EffectContainer[]? toHero; // those on the hero, if they differ
    public AudioClip[] sounds = AudioClip.LoadTakes("effects/stone_fall");
    public Action OnFallen = () => { };

    SceneObject? fallingPart;
    Stage stage;

    public bool isFallen => stage == Stage.Down;
    public bool isActivate => !isUsable || stage != Stage.Up;

    public string[] savedState
    {
        get => stage == Stage.Up ? [] : ["down"];
        set
        {
            if (value is ["down"]) EndFall();
        }
    }

    public void Use(UnitPlayer player) => Fall();

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (stage != Stage.Up) return;
        rope -= damage.value;
        if (rope <= 0) Fall();
    }

    public void Fall()
    {
        if (stage != Stage.Up) return;
        stage = Stage.Falling;
        this.Outline(false);
        SoundManager.PlayAt(cutSounds, Position);
        StartRoutine(ComeDown());
    }

    protected override void Wake() => type = UnitType.Item;

    /// <summary>If the hero leaves while the thing falls, it has fallen, and hurts no unit.</summary>
    protected override void SwitchedOff()
    {
        if (stage == Stage.Falling) EndFall();
    }

    IEnumerator<Wait> ComeDown()
    {
        bool fallsForwards = becomes != null;
        var shadow = Object.AddChild("Below");
        var shade = shadow.Add(new SpriteRenderer
        {
            Sprite = Sheet.Load("world/effects").Sprites[fallsForwards ? "shade" : "great_shadow"], SortingLayer = Sorting.Floor, Order = 100,
        });
        var picture = shade.Sprite!.Bounds;
        yield return Wait.During(warning, t =>
        {
            float grown = 0.4f + 0.6f * t; // the part of its full size that the shadow has
            var size = area.Size * (fallsForwards ? new Vector2(1, grown) : new(grown)); // the shadow of a thing that falls forwards only grows longer
            shadow.LocalScale = size / picture.Size;
            float middleY = fallsForwards ? area.Max.Y - size.Y / 2 : area.Centre.Y; // its upper end stays at the foot of the thing
            shadow.LocalPosition = new Vector2(area.Centre.X, middleY) - shadow.LocalScale * picture.Centre;
            shade.Colour = new(0, 0, 0, 0.25f + 0.5f * t);
            if (height == 0) Object.LocalRotation = 4 * MathF.Sin(t * 30); // what stands on the floor shakes before it falls
        });
        LetGo();
        yield return Wait.During(DropTime, t =>
        {
            if (height > 0) fallingPart!.LocalPosition = new(0, height * (1 - t * t));
            else if (fallsForwards) Object.LocalScale = new(1, 1 - 1.7f * t * t);
            else Object.LocalRotation = -90 * t * t; // falls over to the right
        });
        shadow.Destroy();
        HurtUnits();
        EndFall();
        if (height == 0) ZoneManager.instance?.AdjustNavMaps();
        OnFallen();
    }

    void HurtUnits()
    {
        SoundManager.PlayAt(sounds, Position);
        Blast.Show(Blast.Dust, Position + area.Centre);
        CameraManager.Instance?.Shake(1, time: 0.25f);
        Bounds InScene(Bounds local) => new(local.Min + Position, local.Max + Position);
        foreach (var unit in Feet.Within(InScene(area), Layers.Player | Layers.Enemy))
        {
            if (spared is { } safe && InScene(safe).Contains(unit.Position)) continue;
            unit.SetEffects(unit is UnitPlayer ? toHero ?? effects : effects, this);
        }
    }

    /// <summary>Makes the falling part an object of its own, and leaves the picture of what held it.</summary>
    void LetGo()
    {
        if (bare != null) Get<SpriteRenderer>()!.Sprite = bare;
        if (fallingPart != null || falling == null) return;
        fallingPart = Object.AddChild("Load", at: new(0, height));
        fallingPart.Add(new SpriteRenderer { Sprite = falling, SortingLayer = Sorting.Player });
        fallingPart.Add(new SpriteOrder { sortingOrderTweak = 1 });
    }

    void EndFall()
    {
        stage = Stage.Down;
        LetGo();
        fallingPart?.LocalPosition = default;
        if (height > 0) return;
        if (becomes != null && Object.Parent is { IsDestroyed: false } place) becomes().Instantiate(Position + area.Centre, parent: place);
        Object.Active = false;
    }
}

/// <summary>Makes things hang by a rope that can be cut.</summary>
static class Loosened
{
    /// <summary>Makes a thing that stands or hangs one that can be brought down.</summary>
    /// <param name="at">where its rope can be hit, by shots and blows</param>
    public static Template Loose(this Template whole, Vector2 at, Vector2 size, Func<Falls> how) => whole.With(it =>
    {
        it.AddHitBox(at, size, Layers.Item);
        it.Add(how());
    });
}
