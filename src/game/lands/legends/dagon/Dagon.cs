namespace LanternsBelow;

/// <summary>He cannot be hurt. The tide brings him nearer, and when it is in, it is over.</summary>
public sealed class Dagon : Component
{
    const float Roar = 1.2f, Leaves = 2.4f;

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
        StartRoutine(Move(new(0, -1.6f), 0));
    }

    /// <summary>Back to where it is deep, with nobody in his hands.</summary>
    public void Leave()
    {
        healthViewer.BossDie();
        healthViewer.UpdateHp(0);
        rest = 0;
        Screem(Roar);
        StartRoutine(Move(new(0, 1.2f), 1));
    }

    public void Screem(float time)
    {
        CameraManager.Instance?.Shake(1, time);
        this.PlayEffect(scream[Rng.Int(0, scream.Length)]);
        jaws.open = 1;
        After(time, () => jaws.open = rest);
    }

    IEnumerator<Wait> Move(Vector2 way, float dissolves)
    {
        var (from, parts) = (Object.LocalPosition, Object.AllBelow<SpriteRenderer>());
        for (float t = 0; t < 1; t = Math.Min(1, t + Time.Step / Leaves))
        {
            Object.LocalPosition = PixelHelper.SnapToPixel(from + way * t * t);
            foreach (var it in parts) it.Dissolve = dissolves * t;
            yield return Wait.Frame;
        }
        Object.Active = dissolves == 0;
    }
}

/// <summary>A lamp that shines for him.</summary>
public sealed class DagonCrystal : BossLamp;

/// <summary>A curate who sings in the surf, until there is nobody else left to do it.</summary>
public sealed class DagonPriest : Component
{
    const float Landing = 2;

    public SceneObject fakePriest = null!, fakeCrystal = null!, originalCrystal = null!, anchorSpawn = null!;
    public Template sourceEnemy = null!;

    public void HideOriginalCrystal() => originalCrystal.Active = false;

    public void SpawnPriest(DagonController dagoncontroller)
    {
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
