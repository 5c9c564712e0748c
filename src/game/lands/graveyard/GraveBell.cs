namespace LanternsBelow;

/// <summary>A bell at a grave, in case somebody was buried too soon. Used or struck, it makes all dead near it turn their heads and wait.</summary>
public sealed class GraveBell : Unit, IInteractiveItem, IKept
{
    public const float Reach = 5, Spell = 3;
    const float RestTime = 12;

    static readonly Colour Sounding = new(0.75f, 0.85f, 1.2f);

    /// <summary>Whether its string breaks at the first ring.</summary>
    public bool isOnce;
    public Action OnRing = () => { };

    Line ripple = null!;
    double stillUntil = double.NegativeInfinity, rung = double.NegativeInfinity;

    public bool isActivate => Time.Now < stillUntil;

    public string[] kept
    {
        get => isOnce && double.IsPositiveInfinity(stillUntil) ? ["rung"] : [];
        set => stillUntil = value is ["rung"] ? double.PositiveInfinity : stillUntil;
    }

    public static bool IsDead(UnitEnemy it) => it is ConstructBig or ZombieGenerator || it.monsterRace is EnemyRace.Undead or EnemyRace.Skeleton;

    public void Use(UnitPlayer player) => Ring();
    public override void SetDamage(Damage damage, Vector2 hitPoint) => Ring();

    void Ring()
    {
        if (isActivate) return;
        rung = Time.Now;
        stillUntil = isOnce ? double.PositiveInfinity : Time.Now + RestTime;
        this.Outline(false);
        SoundManager.PlayAt("effects/grave_bell", Position);
        Object.GetAbove<Room>()!.CallEnemies(it => IsDead(it) && Vector2.Distance(it.Position, Position) <= Reach, Spell, Position);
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
        float part = (float)(Time.Now - rung) / 0.5f;
        if (part > 3) return;
        ripple.Object.LocalScale = new(Reach * MathF.Sqrt(Math.Min(1, part)));
        ripple.Colour = Sounding with { A = Math.Clamp(1 - part / 3, 0, 1) };
    }
}
