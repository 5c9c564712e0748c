using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A man who walks under the ice below the hero, and stops when he does. The third time the man stops first, and hands something up.</summary>
public sealed class KeepsStep : Component, IInteractiveItem
{
    const float Delay = 0.12f, StandTime = 0.35f; // seconds
    const float WalkedDistance = 1.4f; // tiles from one halt to the next
    const float HalfWidth = 4.3f, HalfHeight = 1.75f; // of the ice
    const int HaltsNeeded = 2;

    enum Man { Follows, Waits, IsGone }

    static readonly Colour Below = new(0.8f, 0.95f, 1.15f, 0.9f);

    /// <summary>The pictures of a step: one foot, both, the other.</summary>
    static readonly int[] gait = [0, 1, 2, 1];

    GamePlayEvent met = null!, stops = null!, gives = null!;

    /// <summary>The hero's steps, which the man repeats a little later.</summary>
    readonly Queue<(double When, Vector2 Place, bool IsWalking)> steps = [];
    SpriteRenderer man = null!;
    Vector2 haltedAt; // where the hero last stood still
    float stillFor;
    int halts;
    Man state;
    bool isMirrored = true;

    public bool isActivate => state != Man.Waits; // true: cannot be used
    public Vector2 position => man.Position;

    public static readonly Template Template = new("IceCity/KeepsStep", it =>
    {
        KeepsStep walker = new();
        walker.met = Line(IceCityLines.ByHero(Texts.SomebodyIsWalkingUnderMe, Texts.GentlemanBelowIsWearing));
        walker.stops = Line(Texts.HeHasStopped);
        var gift = it.AddChild("Handed up").Add(new Chest { type = ChestType.CommonChest });
        gift.Object.Add<ItemDropper>();
        gift.Object.Add(new SpriteRenderer());
        walker.gives = All(it.MarkDone(restore: () => walker.state = Man.IsGone, "KeepsStep"), Sound("effects/ice_crack"), Drop(items: "Chocolate"),
            Do(gift.Open), Line(Texts.HeHasHandedSomethingUp));
        it.Add(walker);
    });

    public void Use(UnitPlayer player)
    {
        state = Man.IsGone;
        this.Outline(false);
        gives.Run(this);
    }

    protected override void Wake()
    {
        var walker = Object.AddChild("Below");
        man = walker.Add(new SpriteRenderer { SortingLayer = Sorting.Floor, Order = 8, Colour = Below });
        walker.Add(new CircleCollider { Radius = 0.8f, IsTrigger = true });
    }

    protected override void Frame()
    {
        var hero = PlayerManager.instancePlayer;
        bool isHeroOverIce = hero != null && IsOverIce(hero.Position);
        Mirror(state == Man.IsGone || !isHeroOverIce);
        if (state == Man.IsGone)
        {
            man.Colour = man.Colour with { A = Math.Max(0, man.Colour.A - Time.Delta) };
            return;
        }
        if (state == Man.Waits || Time.Scale == 0 || hero == null) return;
        steps.Enqueue((Time.Now + Delay, hero.Position, IsWalking(hero)));
        if (steps.Peek().When <= Time.Now)
        {
            var (_, place, isWalking) = steps.Dequeue();
            man.Object.Position = place;
            man.Enabled = IsOverIce(place);
            Tread(isWalking ? gait[(int)(Time.Now * 7) % gait.Length] : 1);
        }
        CountHalts(hero);
    }

    static bool IsWalking(UnitPlayer hero) => hero.body.Velocity.LengthSquared() > 0.5f;

    void Tread(int step) => man.Sprite = Sheet.Load("world/icecity").Sprites[$"under_ice_{step}"];

    /// <summary>Switches the hero's reflection in the ice, which must not be seen where the man walks.</summary>
    void Mirror(bool isOn)
    {
        if (isOn == isMirrored || PlayerManager.instancePlayer?.Get<SpriteReflection>() is not { } floor) return;
        floor.Enabled = isMirrored = isOn;
    }

    protected override void SwitchedOff() => Mirror(true);

    bool IsOverIce(Vector2 place) => ((place - Position) / new Vector2(HalfWidth, HalfHeight)).LengthSquared() < 1;

    /// <summary>Counts how often the hero has walked a little way over the ice and stood still. After two halts the man stops first.</summary>
    void CountHalts(UnitPlayer hero)
    {
        bool isWalking = IsWalking(hero);
        if (!IsOverIce(hero.Position))
        {
            haltedAt = hero.Position;
            stillFor = 0;
            return;
        }
        if (halts >= HaltsNeeded && isWalking && Vector2.Distance(haltedAt, hero.Position) > WalkedDistance)
        {
            state = Man.Waits;
            Tread(1);
            stops.Run(this);
            return;
        }
        stillFor = isWalking ? 0 : stillFor + Time.Delta;
        if (stillFor < StandTime || Vector2.Distance(haltedAt, hero.Position) < WalkedDistance) return;
        haltedAt = hero.Position;
        halts++;
        if (halts == 1) met.Run(this);
    }
}
