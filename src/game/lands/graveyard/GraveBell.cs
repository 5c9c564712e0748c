namespace LanternsBelow;

/// <summary>A bell at a grave. Used or struck, it makes all undead near it turn to it and wait.</summary>
public sealed class GraveBell : Unit, IInteractiveItem, ISavedThing
{
    const float Reach = 5; // tiles
    const float WaitTime = 3, RestTime = 12; // seconds for which the undead wait, and until it can ring again
    const float SpreadTime = 0.5f, FadeTime = 1.5f; // seconds from the stroke until the ripple is as wide as its reach, and until it is gone

    static readonly Colour Sounding = new(0.75f, 0.85f, 1.2f);

    public static readonly Template
        Template = new("Graveyard/GraveBell", it =>
        {
            BeBell(it, isOnce: false);
            it.MetOnce(2, Tale.Line(Texts.BellOnAStringInCase)); // also in a fight, since it helps there
        }),

        /// <summary>Those at the graves of the poor ring only once.</summary>
        OfPauper = new("Graveyard/PottersBell", it => BeBell(it, isOnce: true));

    static void BeBell(SceneObject it, bool isOnce)
    {
        GraveyardProps.GraveBell.Extend(it);
        it.Add<SpriteOutline>();
        it.AddHitBox(at: new(0, 0.6f), size: new(0.6f, 1), Layers.Item);
        it.Add(new GraveBell { isOnce = isOnce });
    }

    public bool isOnce; // whether its string breaks at the first stroke
    public Action OnRing = () => { };

    Line ripple = null!; // a circle on the floor
    double restsUntil = double.NegativeInfinity, rungAt = double.NegativeInfinity;

    public bool isActivate => Time.Now < restsUntil; // true: cannot be used

    public string[] savedState
    {
        get => isOnce && isActivate ? ["rung"] : [];
        set => restsUntil = value is ["rung"] ? double.PositiveInfinity : double.NegativeInfinity;
    }

    protected override void Wake()
    {
        type = UnitType.Item;
        ripple = Object.AddRing(width: 0.07f, Sorting.EnemyBodies);
        ripple.Object.LocalScale = default;
    }

    public void Use(UnitPlayer player) => Ring();
    public override void SetDamage(Damage damage, Vector2 hitPoint) => Ring();

    void Ring()
    {
        if (isActivate) return;
        rungAt = Time.Now;
        restsUntil = isOnce ? double.PositiveInfinity : Time.Now + RestTime;
        this.Outline(false);
        SoundManager.PlayAt("effects/grave_bell", Position);
        Object.GetAbove<Room>()!.CallEnemies(Hears, WaitTime, Position);
        OnRing();
    }

    /// <summary>Tells whether an enemy is undead and near enough. The Colossus is sewn from the dead, and a tomb is full of them.</summary>
    bool Hears(UnitEnemy it)
    {
        bool isUndead = it is ConstructBig or ZombieGenerator || it.monsterRace is EnemyRace.Undead or EnemyRace.Skeleton;
        return isUndead && Vector2.Distance(it.Position, Position) <= Reach;
    }

    /// <summary>Shows a ripple that spreads as far as the bell is heard.</summary>
    protected override void Frame()
    {
        float time = (float)(Time.Now - rungAt);
        if (time > FadeTime) return;
        ripple.Object.LocalScale = new(Reach * MathF.Sqrt(Math.Min(1, time / SpreadTime)));
        ripple.Colour = Sounding with { A = Math.Clamp(1 - time / FadeTime, 0, 1) };
    }
}
