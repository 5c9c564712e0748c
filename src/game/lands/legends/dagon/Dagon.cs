namespace LanternsBelow;

/// <summary>Dagon, who cannot be hurt. With each broken lamp he opens his jaws wider; when the time is over, he comes out of the sea.</summary>
public sealed class Dagon : Component
{
    public const float DieTime = 3.8f; // seconds in which Dagon sinks and the submarine comes in

    const float RoarTime = 1.2f, ComeTime = 2.4f; // seconds
    const float Depth = 9; // tiles that Dagon sinks
    const float ArmsDepth = 2.5f; // tiles that his arms hang down over the shore
    const float FarScale = 0.5f; // the submarine is small as long as it is far away

    public float secondsAlive = 240; // seconds that the night lasts
    public float destroyScrystalSecondsFine = 60; // seconds that the hero gains with each broken lamp ("crystal")
    public DrawHealthBossHelper healthViewer = null!;
    public HeavyLids jaws = null!; // Dagon's head, whose pictures open the jaws and the eyes together
    public AudioClip[] scream = AudioClip.LoadTakes("effects/shoggoth_roar");
    public SceneObject submarine = null!; // a submarine that appears when the night is won
    public Vector2 landing; // where the submarine stops

    float openness; // how wide the jaws stay open after a roar, from 0 to 1

    /// <summary>Called when the first lamp is broken.</summary>
    public void WakeUp() => Roar(0.2f);

    /// <summary>Called when the second lamp is broken.</summary>
    public void Turn() => Roar(0.4f);

    void Roar(float opennessAfter)
    {
        openness = opennessAfter;
        Screem(RoarTime);
    }

    /// <summary>Brings Dagon out of the sea when the night is lost.</summary>
    public void PlayGameOverPlayer()
    {
        Roar(1);
        Move(ComeTime, t => new(0, -1.6f * t * t)); // down the screen, towards the hero
    }

    /// <summary>Lets Dagon sink into the sea, while the submarine comes in.</summary>
    public void Die()
    {
        healthViewer.BossDie();
        healthViewer.UpdateHp(0);
        Roar(0);
        submarine.Active = true;
        foreach (var it in Object.AllBelow<SpriteOrder>()) it.Enabled = false; // otherwise Dagon would be drawn over the reef as he moves down
        foreach (var it in Object.AllBelow<SpriteRenderer>()) it.IsMasked = true;
        var surface = Position;
        var far = submarine.LocalPosition;
        var above = Object.Parent!.AddChild("Above the water"); // a square that stands on the water: only there Dagon is drawn
        above.Add(new SpriteMask { Sprite = Sheet.Load("world/effects").Sprites["shade"], Tiled = new(2 * Depth, 2 * Depth) });
        Move(DieTime, t =>
        {
            submarine.LocalPosition = PixelHelper.SnapToPixel(Vector2.Lerp(far, landing, t));
            submarine.LocalScale = new(FarScale + (1 - FarScale) * t);
            float belowSurface = ArmsDepth * Math.Max(0, 1 - 3 * t); // the water covers the arms within a third of the time, not at once
            above.Position = surface - new Vector2(Depth, belowSurface);
            return new(0, -Depth * t * t * (3 - 2 * t));
        }, () => Object.Active = false);
    }

    public void Screem(float time)
    {
        CameraManager.Instance?.Shake(1, time);
        this.PlayEffect(SoundManager.GetRandomClip(scream));
        jaws.open = 1;
        After(time, () => jaws.open = openness);
    }

    /// <param name="path">returns how far Dagon is from where he was, at a part of the time from 0 to 1</param>
    void Move(float seconds, Func<float, Vector2> path, Action? then = null)
    {
        var from = Object.LocalPosition;
        StartRoutine(Wait.DuringReal(seconds, t => Object.LocalPosition = PixelHelper.SnapToPixel(from + path(t))), then);
    }
}

/// <summary>One of Dagon's three lamps.</summary>
public sealed class DagonCrystal : BossLamp;

/// <summary>Glass around the third lamp, which cannot be broken. It goes when the curate stops singing.</summary>
public sealed class LampShield : BossUnit
{
    const float FlashTime = 0.2f, FadeTime = 0.8f; // seconds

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
        SoundManager.PlayAt("effects/hit_glass", Position);
    }

    public override void Die()
    {
        base.Die();
        SoundManager.PlayAt("effects/break_glass", Position);
        StartRoutine(Wait.During(FadeTime, part => glass.Colour = glass.Colour with { A = 1 - part }), () => glass.Object.Active = false);
    }

    protected override void Frame() => glass.Flash = Math.Max(0, glass.Flash - Time.Delta / FlashTime);
}

/// <summary>A curate who sings in the surf until two lamps are broken. Then he comes ashore and fights.</summary>
public sealed class DagonPriest : Component
{
    const float LandTime = 2; // seconds until the curate fights

    /// <summary>The singing curate and the lamp behind glass. Both are replaced when he comes ashore: by an enemy, and by a lamp that can be broken.</summary>
    public SceneObject fakePriest = null!, fakeCrystal = null!;
    public SceneObject originalCrystal = null!, anchorSpawn = null!;
    public Template sourceEnemy = null!;
    public LampShield shield = null!; // the glass around the third lamp, which the curate guards

    public void HideOriginalCrystal() => originalCrystal.Active = false;

    public void SpawnPriest(DagonController dagoncontroller)
    {
        shield.Die();
        After(LandTime, Come);

        void Come()
        {
            fakePriest.Active = false;
            fakeCrystal.Active = false;
            originalCrystal.Active = true;
            dagoncontroller.PriestSpawned(ZoneManager.instance!.actualRoom!.AddEnemy(sourceEnemy, anchorSpawn.Position));
        }
    }
}

/// <summary>The wireless on the reef, which cannot be reached until all lamps are broken.</summary>
public sealed class DagonRadioController : Component
{
    public Collider useCollider = null!, wall = null!;
    public SceneObject paritcle = null!; // the sparks of the current that keeps the hero away

    public void Unlock()
    {
        useCollider.Enabled = true;
        wall.Enabled = false;
        paritcle.Active = false;
        Get<QuestCloseObject>()!.Enabled = true;
        ZoneManager.instance?.AdjustNavMaps();
    }
}
