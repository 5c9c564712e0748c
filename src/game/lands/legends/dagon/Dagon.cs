namespace LanternsBelow;

/// <summary>He cannot be hurt. The tide brings him nearer, and when it is in, it is over.</summary>
public sealed class Dagon : Component
{
    const float Roar = 1.2f, Comes = 2.4f, Leaves = 3.8f, Deep = 9, BelowTheReef = 2.5f;

    public float secondsAlive = 240, destroyScrystalSecondsFine = 60;
    public DrawHealthBossHelper healthViewer = null!;

    /// <summary>And eyes, which open with them.</summary>
    public HeavyLids jaws = null!;
    public AudioClip[] scream = AudioClip.LoadTakes("effects/shoggoth_roar");

    /// <summary>How far they stay open. It only grows.</summary>
    float rest;

    /// <summary>One of his lamps has gone out.</summary>
    public void Rouse()
    {
        rest = Math.Min(0.6f, rest + 0.2f);
        Screem(Roar);
    }

    /// <summary>Out of the sea, as far as anybody is left to see it.</summary>
    public void ComeAshore()
    {
        rest = 1;
        Screem(Roar);
        StartRoutine(Move(Comes, t => new(0, -1.6f * t * t)));
    }

    /// <summary>Back to where it is deep, with nobody in his hands: they slip off the reef, and the sea closes over him.</summary>
    public void Leave()
    {
        healthViewer.BossDie();
        healthViewer.UpdateHp(0);
        rest = 0;
        Screem(Roar);
        foreach (var it in Object.AllBelow<SpriteOrder>()) it.Enabled = false; // he does not come nearer
        foreach (var it in Object.AllBelow<SpriteRenderer>()) it.IsMasked = true;
        var surface = Position;
        var above = Object.Parent!.AddChild("Above the water");
        above.Add(new SpriteMask { Sprite = Sheet.Load("world/effects").Sprites["shade"], Tiled = new(2 * Deep, 2 * Deep) });
        StartRoutine(Move(Leaves, t =>
        {
            above.Position = surface - new Vector2(Deep, BelowTheReef * Math.Max(0, 1 - 3 * t));
            return new(0, -Deep * t * t * (3 - 2 * t));
        }, () => Object.Active = false));
    }

    public void Screem(float time)
    {
        CameraManager.Instance?.Shake(1, time);
        this.PlayEffect(scream[Rng.Int(0, scream.Length)]);
        jaws.open = 1;
        After(time, () => jaws.open = rest);
    }

    IEnumerator<Wait> Move(float seconds, Func<float, Vector2> way, Action? then = null)
    {
        var from = Object.LocalPosition;
        for (float t = 0; t < 1;)
        {
            t = Math.Min(1, t + Time.Step / seconds);
            Object.LocalPosition = PixelHelper.SnapToPixel(from + way(t));
            yield return Wait.Frame;
        }
        then?.Invoke();
    }
}

/// <summary>A lamp that shines for him.</summary>
public sealed class DagonCrystal : BossLamp;

/// <summary>While somebody sings for a lamp, it cannot be broken: what meets it rings on glass and current, and everybody sees why.</summary>
public sealed class LampShield : BossUnit
{
    const float FlashTime = 0.2f, Fades = 0.8f;

    static readonly AudioClip[] hitSound = AudioClip.LoadTakes("effects/hit_glass"), breakSound = AudioClip.LoadTakes("effects/break_glass");

    SpriteRenderer glass = null!;

    protected override void Wake()
    {
        base.Wake();
        var shield = Object.AddChild("Shield", at: new(0, 0.15f));
        shield.LocalScale = new(1.25f);
        glass = shield.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
        shield.Add(new SpriteOrder { isStatic = false, sortingOrderTweak = 2 });
        shield.Add(new Lamp { Colour = new(0.5f, 1.3f, 1.2f), Radius = 3, HasShadows = false });
        shield.Add<ClipPlayer>().Play(StatusClips.Load("world/shots", "shield_hold", isLoop: true));
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (isDie) return;
        glass.Flash = 1;
        SoundManager.PlayAt(hitSound, Position);
    }

    /// <summary>Whoever sang for it has something else to do.</summary>
    public override void Die()
    {
        base.Die();
        SoundManager.PlayAt(breakSound, Position);
        StartRoutine(Fade());
    }

    protected override void Frame() => glass.Flash = Math.Max(0, glass.Flash - Time.Delta / FlashTime);

    IEnumerator<Wait> Fade()
    {
        yield return Wait.During(Fades, part => glass.Colour = glass.Colour with { A = 1 - part });
        glass.Object.Active = false;
    }
}

/// <summary>A curate who sings in the surf, until there is nobody else left to do it.</summary>
public sealed class DagonPriest : Component
{
    const float Landing = 2;

    public SceneObject fakePriest = null!, fakeCrystal = null!, originalCrystal = null!, anchorSpawn = null!;
    public Template sourceEnemy = null!;

    /// <summary>Over the lamp that cannot be reached yet.</summary>
    public LampShield shield = null!;

    public void HideOriginalCrystal() => originalCrystal.Active = false;

    public void SpawnPriest(DagonController dagoncontroller)
    {
        shield.Die();
        After(Landing, Come);

        void Come()
        {
            (fakePriest.Active, fakeCrystal.Active, originalCrystal.Active) = (false, false, true);
            dagoncontroller.PriestSpawned(ZoneManager.instance!.actualRoom!.AddEnemy(sourceEnemy, anchorSpawn.Position));
        }
    }
}

/// <summary>A wireless in a drowned hut. It hums, and cannot be reached until the lamps are out.</summary>
public sealed class DagonRadioController : Component
{
    public Collider useCollider = null!, wall = null!;

    /// <summary>What keeps one from it.</summary>
    public SceneObject paritcle = null!;

    public void Unlock()
    {
        (useCollider.Enabled, wall.Enabled, paritcle.Active) = (true, false, false);
        ZoneManager.instance?.AdjustNavMaps();
    }
}
