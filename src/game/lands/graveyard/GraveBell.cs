namespace LanternsBelow;

/// <summary>A bell at a grave. Used or struck, it makes all undead near it turn to it and wait.</summary>
public sealed class GraveBell : Unit, IInteractiveItem, ISavedThing
{
    const float Reach = 5, WaitTime = 3, RestTime = 12, SpreadTime = 0.5f, FadeTime = 1.5f;

    static readonly Colour Sounding = new(0.75f, 0.85f, 1.2f);

    /// <summary>Whether its string breaks at the first ring.</summary>
    public bool isOnce;
    public Action OnRing = () => { };

    Line ripple = null!;
    double restsUntil = double.NegativeInfinity, rungAt = double.NegativeInfinity;

    public bool isActivate => Time.Now < restsUntil; // true: cannot be used

    public string[] savedState
    {
        get => isOnce && double.IsPositiveInfinity(restsUntil) ? ["rung"] : [];
        set
        {
            if (value is ["rung"]) restsUntil = double.PositiveInfinity;
        }
    }

    static bool IsUndead(UnitEnemy it) => it is ConstructBig or ZombieGenerator || it.monsterRace is EnemyRace.Undead or EnemyRace.Skeleton;

    public void Use(UnitPlayer player) => Ring();
    public override void SetDamage(Damage damage, Vector2 hitPoint) => Ring();

    void Ring()
    {
        if (isActivate) return;
        rungAt = Time.Now;
        restsUntil = isOnce ? double.PositiveInfinity : Time.Now + RestTime;
        this.Outline(false);
        SoundManager.PlayAt("effects/grave_bell", Position);
        Object.GetAbove<Room>()!.CallEnemies(it => IsUndead(it) && Vector2.Distance(it.Position, Position) <= Reach, WaitTime, Position);
        OnRing();
    }

    protected override void Wake()
    {
        type = UnitType.Item;
        ripple = Object.AddRing(width: 0.07f, Sorting.EnemyBodies);
        ripple.Object.LocalScale = default;
    }

    /// <summary>Shows a ring that spreads as far as the bell is heard.</summary>
    protected override void Frame()
    {
        float time = (float)(Time.Now - rungAt);
        if (time > FadeTime) return;
        ripple.Object.LocalScale = new(Reach * MathF.Sqrt(Math.Min(1, time / SpreadTime)));
        ripple.Colour = Sounding with { A = Math.Clamp(1 - time / FadeTime, 0, 1) };
    }
}
