namespace LanternsBelow;

/// <summary>
/// A lamp that makes invisible things visible. Swarms, polyps and some other things are there only while it burns; otherwise they neither hurt nor are hurt,
/// and keep no door shut. It has a switch, and a shot puts it out for a while.
/// </summary>
public sealed class Resonator : Component, IInteractiveItem, ISavedThing
{
    public const float Recovery = 12; // seconds until it burns again after a shot

    /// <summary>A lamp that burns, and one that waits until the hero lights it.</summary>
    public static readonly Template Lamp = Make("Resonator", isLit: true), Dark = Make("DarkResonator", isLit: false);

    static readonly Colour Cold = new(0.5f, 0.48f, 0.66f);

    public bool isLit = true;

    /// <summary>Whether it stays off when the hero switches it off. Otherwise it comes on again by itself.</summary>
    public bool staysOff = true;

    /// <summary>Called with true when it comes on, and with false when it goes out.</summary>
    public event Action<bool> OnSwitched = _ => { };

    readonly List<UnitEnemy> unseen = [];
    OnlyInResonatorLight[] things = [];
    Room room = null!;
    double litAgainAt = double.PositiveInfinity;

    public bool isActivate { get; private set; } // burnt out: cannot be used any more

    public string[] savedState
    {
        get
        {
            if (isActivate) return ["burnt"];
            bool willBeLit = isLit || !double.IsInfinity(litAgainAt); // after a shot it comes on again
            return [willBeLit ? "lit" : "out"];
        }
        set
        {
            isLit = value is ["lit"];
            isActivate = value is ["burnt"];
        }
    }

    static Template Make(string name, bool isLit) => new("Tillinghast/" + name, it =>
    {
        TillinghastProps.Resonator.Extend(it);
        it.Add<SpriteOutline>();
        it.Add(new Resonator { isLit = isLit });
    });

    public void Use(UnitPlayer player)
    {
        litAgainAt = isLit && !staysOff ? Time.Now + Recovery : double.PositiveInfinity;
        Switch(!isLit);
    }

    /// <summary>Puts the lamp out for good, and kills all enemies that only it shows.</summary>
    public void BurnOut()
    {
        isActivate = true;
        litAgainAt = double.PositiveInfinity;
        for (int i = room.enemyList.Count - 1; i >= 0; i--)
            if (IsOfTheLamp(room.enemyList[i])) room.enemyList[i].Die();
        unseen.Clear();
        Switch(false);
    }

    static bool IsOfTheLamp(UnitEnemy it) => it is Insects { isDead: false } or FlyingPolyp { isDead: false };

    public void Switch(bool on)
    {
        if (isLit == on) return;
        isLit = on;
        SoundManager.PlayAt(on ? "effects/coil" : "effects/vanish", Position);
        Show();
        OnSwitched(on);
    }

    protected override void Wake() => Struck.Add(Object, Shot);

    protected override void FirstFrame()
    {
        room = Object.GetAbove<Room>()!;
        things = [.. room.Object.AllBelow<OnlyInResonatorLight>(inactiveToo: true)];
        Show();
    }

    void Shot(Damage damage)
    {
        if (!isLit || isActivate) return;
        Switch(false);
        litAgainAt = Time.Now + Recovery;
    }

    protected override void Frame()
    {
        if (Time.Now >= litAgainAt)
        {
            litAgainAt = double.PositiveInfinity;
            Switch(true);
        }
        if (!isLit) Hide(); // in each frame, since more of these enemies may come
    }

    void Show()
    {
        Get<SpriteRenderer>()!.Colour = isLit ? Colour.White : Cold;
        foreach (var part in Object.Children)
            if (part.Name != "HitBox") part.Active = isLit;
        foreach (var it in things) it.Object.Active = isLit;
        ZoneManager.instance?.AdjustNavMaps();
        if (!isLit) return;
        foreach (var it in unseen)
        {
            if (!it.Exists()) continue;
            it.Object.Active = true;
            room.AddEnemy(it);
        }
        unseen.Clear();
    }

    void Hide()
    {
        for (int i = room.enemyList.Count - 1; i >= 0; i--)
        {
            var it = room.enemyList[i];
            if (!IsOfTheLamp(it)) continue;
            unseen.Add(it);
            it.Object.Active = false;
            room.RemoveEnemy(it);
        }
    }
}

/// <summary>Marks a thing that is there only while the Resonator is lit.</summary>
public sealed class OnlyInResonatorLight : Component;
