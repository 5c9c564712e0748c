using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A man who walks under the clear ice below the hero, a little late, and stops when he does. When the hero has stopped twice, the man stops first, and hands
/// something up.
/// </summary>
public sealed class KeepsStep : Component, IInteractiveItem
{
    const float Delay = 0.12f, StandTime = 0.35f, WalkedDistance = 1.4f, HalfWidth = 4.3f, HalfHeight = 1.75f;
    const int HaltsNeeded = 2;

    static readonly Colour Below = new(0.8f, 0.95f, 1.15f, 0.9f);

    /// <summary>The pictures of a step: one foot, both, the other.</summary>
    static readonly int[] gait = [0, 1, 2, 1];

    public GamePlayEvent[] met = [], stops = [], gives = [];

    readonly Queue<(double When, Vector2 Place, bool IsWalking)> steps = [];
    SpriteRenderer other = null!;
    Vector2 from;
    float stillFor;
    int halts;
    bool isStanding, isGone, isMirrored = true;

    public bool isActivate => !isStanding || isGone;
    public Vector2 position => other.Position;

    public static readonly Template Template = new("IceCity/KeepsStep", it =>
    {
        KeepsStep walker = new();
        walker.met = [Line(IceCityLines.ByHero(Texts.SomebodyIsWalkingUnderMe, Texts.GentlemanBelowIsWearing))];
        walker.stops = [Line(Texts.HeHasStopped)];
        var gift = it.AddChild("Handed up").Add(new Chest { type = ChestType.CommonChest });
        gift.Object.Add<ItemDropper>();
        gift.Object.Add(new SpriteRenderer());
        walker.gives = [it.MarkDone(walker.Leave, "KeepsStep"), Sound("effects/ice_crack"), Drop(items: "Chocolate"), Do(gift.Open),
            Line(Texts.HeHasHandedSomethingUp)];
        it.Add(walker);
    });

    /// <summary>Makes him walk away, once he has handed something up.</summary>
    public void Leave() => isGone = true;

    public void Use(UnitPlayer player)
    {
        isGone = true;
        this.Outline(false);
        foreach (var it in gives) it.Run(this);
    }

    protected override void Wake()
    {
        var walker = Object.AddChild("Below");
        other = walker.Add(new SpriteRenderer { SortingLayer = Sorting.Floor, Order = 8, Colour = Below });
        walker.Add(new CircleCollider { Radius = 0.8f, IsTrigger = true });
    }

    protected override void Frame()
    {
        Mirror(isGone || PlayerManager.instancePlayer is not { } above || !IsOverIce(above.Position));
        if (isGone)
        {
            other.Colour = other.Colour with { A = Math.Max(0, other.Colour.A - Time.Delta) };
            return;
        }
        if (isStanding || Time.Scale == 0 || PlayerManager.instancePlayer is not { } hero) return;
        steps.Enqueue((Time.Now + Delay, hero.Position, IsWalking(hero)));
        if (steps.Peek().When <= Time.Now)
        {
            var (_, place, isWalking) = steps.Dequeue();
            other.Object.Position = place;
            other.Enabled = IsOverIce(place);
            Tread(isWalking ? gait[(int)(Time.Now * 7) % gait.Length] : 1);
        }
        Count(hero);
    }

    static bool IsWalking(UnitPlayer hero) => hero.body.Velocity.LengthSquared() > 0.5f;

    void Tread(int step) => other.Sprite = Sheet.Load("world/icecity").Sprites[$"under_ice_{step}"];

    /// <summary>Switches the hero's reflection in the ice, which must not be seen where the other one walks.</summary>
    void Mirror(bool isOn)
    {
        if (isOn == isMirrored || PlayerManager.instancePlayer?.Get<SpriteReflection>() is not { } floor) return;
        floor.Enabled = isMirrored = isOn;
    }

    protected override void SwitchedOff() => Mirror(true);

    bool IsOverIce(Vector2 place) => ((place - Position) / new Vector2(HalfWidth, HalfHeight)).LengthSquared() < 1;

    /// <summary>Counts how often the hero has walked a little way over the ice and stood still.</summary>
    void Count(UnitPlayer hero)
    {
        bool isWalking = IsWalking(hero);
        if (!IsOverIce(hero.Position))
        {
            from = hero.Position;
            stillFor = 0;
            return;
        }
        if (halts >= HaltsNeeded && isWalking && Vector2.Distance(from, hero.Position) > WalkedDistance)
        {
            isStanding = true;
            Tread(1);
            foreach (var it in stops) it.Run(this);
            return;
        }
        stillFor = isWalking ? 0 : stillFor + Time.Delta;
        if (stillFor < StandTime || Vector2.Distance(from, hero.Position) < WalkedDistance) return;
        from = hero.Position;
        halts++;
        if (halts == 1)
            foreach (var it in met) it.Run(this);
    }
}
