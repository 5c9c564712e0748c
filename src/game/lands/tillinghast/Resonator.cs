namespace LanternsBelow;

/// <summary>
/// A lamp that makes the invisible visible. Swarms, polyps and some things are there only while it burns; otherwise they neither hurt nor are hurt, and keep no
/// door shut. It has a switch, and a shot puts it out for a while.
/// </summary>
public sealed class Resonator : Component, IInteractiveItem, ISavedThing
{
    public const float Recovery = 12; // seconds until it comes on again by itself

    /// <summary>A lamp that burns, and one that waits until the hero lights it.</summary>
    public static readonly Template Lamp = Make("Resonator", isLit: true), Dark = Make("DarkResonator", isLit: false);

    static readonly Colour Cold = new(0.5f, 0.48f, 0.66f);

    public bool isLit = true;
    public bool staysOff = true; // when the hero switches it off; after a shot it always comes on again

    /// <summary>Called with true when it comes on, and with false when it goes out.</summary>
    public event Action<bool> OnSwitched = _ => { };

    Room room = null!;
    OnlyInResonatorLight[] things = [];
    readonly List<UnitEnemy> hidden = []; // enemies who wait for its light
    double litAgainAt = double.PositiveInfinity; // never, unless it was shot, or does not stay off

    public bool isActivate { get; private set; } // true once it is burnt out, and cannot be used any more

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

    protected override void Wake() => Struck.Add(Object, Shot);

    protected override void FirstFrame()
    {
        room = Object.GetAbove<Room>()!;
        things = [.. room.Object.AllBelow<OnlyInResonatorLight>(inactiveToo: true)];
        ShowLight();
    }

    public void Use(UnitPlayer player)
    {
        bool comesOnAgain = isLit && !staysOff;
        litAgainAt = comesOnAgain ? Time.Now + Recovery : double.PositiveInfinity;
        Switch(!isLit);
    }

    void Shot(Damage damage)
    {
        if (!isLit || isActivate) return;
        Switch(false);
        litAgainAt = Time.Now + Recovery;
    }

    /// <summary>Puts the lamp out for good, and kills all enemies that only it shows.</summary>
    public void BurnOut()
    {
        isActivate = true;
        litAgainAt = double.PositiveInfinity;
        for (int i = room.enemyList.Count - 1; i >= 0; i--)
            if (IsOfTheLamp(room.enemyList[i])) room.enemyList[i].Die();
        hidden.Clear();
        Switch(false);
    }

    protected override void Frame()
    {
        if (Time.Now >= litAgainAt)
        {
            litAgainAt = double.PositiveInfinity;
            Switch(true);
        }
        if (!isLit) HideEnemies(); // in each frame, since more of them may come
    }

    public void Switch(bool on)
    {
        if (isLit == on) return;
        isLit = on;
        SoundManager.PlayAt(on ? "effects/coil" : "effects/vanish", Position);
        ShowLight();
        if (on) ShowEnemies();
        OnSwitched(on);
    }

    /// <summary>Shows the lamp as it is now, lit or not, and with it the things that need its light.</summary>
    void ShowLight()
    {
        Get<SpriteRenderer>()!.Colour = isLit ? Colour.White : Cold;
        foreach (var part in Object.Children)
            if (part.Name != "HitBox") part.Active = isLit; // all that shines
        foreach (var it in things) it.Object.Active = isLit;
        ZoneManager.instance?.AdjustNavMaps();
    }

    static bool IsOfTheLamp(UnitEnemy it) => it is Insects { isDead: false } or FlyingPolyp { isDead: false };

    void HideEnemies()
    {
        for (int i = room.enemyList.Count - 1; i >= 0; i--)
        {
            var it = room.enemyList[i];
            if (!IsOfTheLamp(it)) continue;
            hidden.Add(it);
            it.Object.Active = false;
            room.RemoveEnemy(it);
        }
    }

    void ShowEnemies()
    {
        foreach (var it in hidden)
        {
            if (!it.Exists()) continue;
            it.Object.Active = true;
            room.AddEnemy(it);
        }
        hidden.Clear();
    }
}

/// <summary>Marks a thing that is there only while the Resonator is lit.</summary>
public sealed class OnlyInResonatorLight : Component;
