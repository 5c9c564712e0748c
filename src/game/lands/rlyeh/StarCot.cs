namespace LanternsBelow;

/// <summary>
/// A cot in which a living stone sleeps, an enemy. A ring of light around it grows with each breath of the <see cref="Pulse"/>. The stone wakes if the ring
/// reaches the hero, unless he stood still on the breath and is invisible, or if he strikes the cot.
/// </summary>
public sealed class StarCot : Component, ISavedThing, ITrouble
{
    const float SmallRadius = 0.85f, LargeRadius = 2.1f; // tiles
    const float GrowTime = 0.25f, ShrunkAt = 1.6f; // seconds after a breath; the ring begins to shrink a second before it is small again

    static readonly Colour ringColour = new(0.6f, 1.7f, 1.3f);

    public static readonly Template
        Template = new("Rlyeh/StarCot", it =>
        {
            RlyehProps.StarCot.Extend(it);
            it.Add<StarCot>();
            Struck.Add(it, _ => it.Get<StarCot>()!.Rouse());
        }),
        Nursemaid = NewCultistGunner.Template.DressedAs("Nursemaid")
            .With(it => it.Speaks(new(0.95f, 0.8f, 0.85f), [Texts.YoullHaveThemAllUp], [Texts.YoullHaveThemAllUp], []));

    Line ring = null!;
    Pulse? pulse;
    float sinceBreath = 10; // seconds; as if the last one was long ago
    bool isAwake;

    float Radius => SmallRadius + (LargeRadius - SmallRadius) * Math.Clamp(Math.Min(sinceBreath / GrowTime, ShrunkAt - sinceBreath), 0, 1);

    public string[] savedState { get => isAwake ? ["up"] : []; set => isAwake = value is ["up"]; }

    protected override void Wake()
    {
        ring = Object.AddRing(width: 0.07f, Sorting.Floor);
        ring.Order = 60;
        ring.Colour = ringColour with { A = 0.5f };
    }

    protected override void FirstFrame()
    {
        pulse = Pulse.Of(this);
        pulse?.OnBreath += () => sinceBreath = 0;
        if (isAwake) LieEmpty();
    }

    protected override void Frame()
    {
        if (isAwake) return;
        sinceBreath += Time.Delta;
        ring.Object.LocalScale = new(Radius);
        ring.Colour = ringColour with { A = 0.35f + 0.6f * (pulse?.light ?? 0) };
        if (PlayerManager.instancePlayer is { isDead: false, isInvisible: false } hero && Vector2.Distance(hero.Position, Position) < Radius) Rouse();
    }

    void Rouse()
    {
        bool isZoneBuilt = GamePlayStateManager.Inst is { isInitialize: true };
        if (isAwake || !isZoneBuilt || Object.GetAbove<Room>() is not { } room) return;
        isAwake = true;
        LieEmpty();
        room.AddEnemy(Meteorite.Template, Position + new Vector2(0, -0.9f)).alwaysSeePlayer = true;
        SoundManager.PlayAt("effects/star_rage", Position);
    }

    void LieEmpty()
    {
        ring.Object.Active = false;
        Get<SpriteRenderer>()!.Sprite = Sheet.Load("world/rlyeh").Sprites["star_cot_empty"];
        Object.GetBelow<Lamp>()?.Enabled = false;
    }
}
