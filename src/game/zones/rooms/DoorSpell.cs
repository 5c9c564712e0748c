namespace LanternsBelow;

/// <summary>Animates a door that is locked during a fight: arms grow out of it and stir, and a mouth or eyes open on it now and then.</summary>
public sealed class DoorSpell : Component
{
    const float maxAnimationDelay = 2, elementMinBottomShift = 0.5f, LeafHeight = 2;

    DoorTentacle[] tentacles = null!;
    DoorSpellElement? doorSpellElement;

    protected override void Wake() => tentacles = [.. Object.AllBelow<DoorTentacle>(inactiveToo: true)];
    protected override void SwitchedOn() => CastAgain();

    public void CastAgain()
    {
        tentacles.Shuffle();
        foreach (var (i, it) in tentacles.Index()) it.Grow(stirAfter: i == 0 ? 0 : Rng.Real(0, maxAnimationDelay));
        var kind = DoorSpellElement.All[ShowDice.Int(0, DoorSpellElement.All.Length)];
        doorSpellElement = kind.Instantiate<DoorSpellElement>(parent: Object.Find("Sign"));
        PlaceElement(doorSpellElement);
    }

    /// <summary>Puts the mouth or the eyes anywhere on the leaf of an upper door. On other doors, whose leaf is hardly seen, they stay in the sign.</summary>
    void PlaceElement(DoorSpellElement element)
    {
        if (Object.GetAbove<Door>() is not { props.orientation: DoorOrientation.Top } door) return;
        var half = element.pictures[^1].Bounds.Size * element.Object.Parent!.LocalScale / 2; // the sign enlarges it
        float y = ShowDice.Real(half.Y + elementMinBottomShift, LeafHeight - half.Y);
        element.Position = door.Position + new Vector2(ShowDice.Real(half.X, door.props.width - half.X), y);
    }

    /// <summary>Takes the arms away, within the time in which the sign fades.</summary>
    public void RemoveSpell()
    {
        foreach (var it in tentacles) it.Vanish();
        doorSpellElement?.Disappear();
    }
}

/// <summary>The mouth or the eyes behind the door: they open and close again. Each lock has new ones.</summary>
public sealed class DoorSpellElement : Component
{
    const float LidSpeed = 3;

    public static readonly Template[] All = [Make("Mouth"), Make("Eyes")];
    public Sprite[] pictures = []; // the pictures from shut to wide open
    SpriteRenderer view = null!;
    float opened;
    bool isDying;

    static Template Make(string name) => new("Doors/" + name, it =>
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Walls, Order = 9 });
        it.Add(new DoorSpellElement
        {
            pictures = [.. Enumerable.Range(0, 3).Select(i => Sheet.Load("world/doors").Sprites[$"{name.ToLowerInvariant()}_{i}"])],
        });
    });

    protected override void Wake() => view = Get<SpriteRenderer>()!;
    protected override void SwitchedOff() => Object.Destroy();

    public void Disappear() => isDying = true;

    protected override void Frame()
    {
        float wanted = isDying ? 0 : Math.Clamp(MathF.Sin((float)Time.Now * 1.3f + Position.X) + 0.3f, 0, 1);
        float step = LidSpeed * Time.Delta;
        opened += Math.Clamp(wanted - opened, -step, step);
        view.Sprite = opened switch { 0 => null, < 0.1f => pictures[0], < 0.3f => pictures[1], _ => pictures[2] };
        if (isDying && opened == 0) Object.Destroy();
    }
}

/// <summary>An arm that grows out of a locked door, stirs, and hurts a hero who touches it.</summary>
public sealed class DoorTentacle : Component
{
    const float FadeTime = 0.5f, Alpha = 0.5f, maxShift = 0.15f;

    public Damage damage = new(DamageType.Physical, 1);

    float grown, turn, stirsFor;
    bool isVanishing;
    Vector2 origPosition;
    SpriteRenderer picture = null!;

    protected override void Wake()
    {
        picture = Get<SpriteRenderer>()!;
        turn = Object.LocalRotation;
        origPosition = Object.LocalPosition;
    }
    protected override void SwitchedOn() => grown = 0;

    /// <summary>Lets the arm grow, shifted a little each time. It uses the game's dice: with others, all that follows from a seed would change.</summary>
    public void Grow(float stirAfter)
    {
        isVanishing = false;
        stirsFor = -stirAfter;
        picture.FlipX = RandomHelper.Coin();
        Object.LocalPosition = origPosition + new Vector2(Rng.Real(-maxShift, maxShift), 0);
    }

    public void Vanish() => isVanishing = true;

    protected override void Frame()
    {
        stirsFor += Time.Delta;
        grown = Math.Clamp(grown + (isVanishing ? -1 : 1) * Time.Delta / FadeTime, 0, 1);
        picture.Colour = new(1, 1, 1, Alpha * grown);
        Object.LocalScale = new(1, 0.05f + 0.95f * grown);
        Object.LocalRotation = turn + 9 * MathF.Sin(Math.Max(0, stirsFor) * 2.1f);
    }

    protected override void ContactStayed(Collider mine, Collider other) => ContactBegan(mine, other);

    protected override void ContactBegan(Collider mine, Collider other)
    {
        if (other.Object.Tag != "Player" || other.IsTrigger || !CollisionDamageTimer.IsCanAttack()) return;
        PlayerManager.instancePlayer?.SetDamage(damage, this);
        DoorCloseEffect.Explain();
    }
}

/// <summary>Lets arms hurt the hero once a second, however many he touches.</summary>
public static class CollisionDamageTimer
{
    const float DelayTime = 1;

    static double lastDamageTime;

    /// <summary>Tells whether an arm may hurt the hero now. If so, the pause until the next time begins.</summary>
    public static bool IsCanAttack()
    {
        if (Time.Now <= lastDamageTime + DelayTime) return false;
        lastDamageTime = Time.Now; // the arm that asks hurts the hero now
        return true;
    }
}
