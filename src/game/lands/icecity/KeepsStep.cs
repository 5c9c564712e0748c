using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A man who walks under the ice below the hero, and stops when he does. The third time the man stops first, and hands something up.</summary>
public sealed class KeepsStep : Component, IInteractiveItem
{
    const float HalfWidth = 4.3f, HalfHeight = 1.75f; // tiles, of the ice
    const float Delay = 0.12f; // seconds by which the man is later than the hero
    const int HaltsNeeded = 2; // of the hero, before the man stops first
    const float StandTime = 0.35f; // seconds that make a halt
    const float WalkedDistance = 1.4f; // tiles from one halt to the next

    enum Man { Follows, Waits, IsGone }
    static readonly Colour Below = new(0.8f, 0.95f, 1.15f, 0.9f);
    static readonly int[] gait = [0, BothFeet, 2, BothFeet]; // the pictures of a step: one foot, both, the other
    const int BothFeet = 1;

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

    GamePlayEvent met = null!, stops = null!, gives = null!;
    SpriteRenderer man = null!;
    Man state;
    readonly Queue<(double When, Vector2 Place, bool IsWalking)> steps = []; // the hero's, which the man has still to repeat
    Vector2 haltedAt; // where the hero last stood still
    float stillFor; // seconds
    int halts;
    bool isHeroReflected = true;

    public bool isActivate => state != Man.Waits; // true: cannot be used
    public Vector2 position => man.Position;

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
        ReflectHero(state == Man.IsGone || !isHeroOverIce);
        if (state == Man.IsGone) man.Colour = man.Colour with { A = Math.Max(0, man.Colour.A - Time.Delta) };
        if (state != Man.Follows || Time.Scale == 0 || hero == null) return;
        Follow(hero);
        CountHalts(hero);
    }

    bool IsOverIce(Vector2 place) => ((place - Position) / new Vector2(HalfWidth, HalfHeight)).LengthSquared() < 1;
    static bool IsWalking(UnitPlayer hero) => hero.body.Velocity.LengthSquared() > 0.5f;

    /// <summary>Switches the hero's reflection in the ice, which must not be seen where the man walks.</summary>
    void ReflectHero(bool isOn)
    {
        if (isOn == isHeroReflected || PlayerManager.instancePlayer?.Get<SpriteReflection>() is not { } reflection) return;
        reflection.Enabled = isHeroReflected = isOn;
    }

    void Follow(UnitPlayer hero)
    {
        steps.Enqueue((Time.Now + Delay, hero.Position, IsWalking(hero)));
        if (steps.Peek().When > Time.Now) return;
        var (_, place, isWalking) = steps.Dequeue();
        man.Object.Position = place;
        man.Enabled = IsOverIce(place);
        Tread(isWalking ? gait[(int)(Time.Now * 7) % gait.Length] : BothFeet);
    }

    void Tread(int step) => man.Sprite = Sheet.Load("world/icecity").Sprites[$"under_ice_{step}"];

    /// <summary>Counts how often the hero has walked a little way over the ice and stood still. On his way after the last halt needed, the man stops.</summary>
    void CountHalts(UnitPlayer hero)
    {
        if (!IsOverIce(hero.Position))
        {
            haltedAt = hero.Position;
            stillFor = 0;
            return;
        }
        bool isWalking = IsWalking(hero), hasWalked = Vector2.Distance(haltedAt, hero.Position) > WalkedDistance;
        stillFor = isWalking ? 0 : stillFor + Time.Delta;
        if (!hasWalked) return;
        if (isWalking && halts >= HaltsNeeded)
        {
            state = Man.Waits;
            Tread(BothFeet);
            stops.Run(this);
        }
        else if (stillFor >= StandTime)
        {
            haltedAt = hero.Position;
            halts++;
            if (halts == 1) met.Run(this);
        }
    }

    public void Use(UnitPlayer player)
    {
        state = Man.IsGone;
        this.Outline(false);
        gives.Run(this);
    }

    protected override void SwitchedOff() => ReflectHero(true);
}
