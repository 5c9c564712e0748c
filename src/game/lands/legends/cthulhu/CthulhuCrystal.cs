namespace LanternsBelow;

/// <summary>A lamp under a dome of light. No shot gets through the dome while people kneel around the lamp.</summary>
public sealed class CthulhuCrystal : BossLamp
{
    public const float FlameHeight = 1.24f; // tiles
    const float CalmFlicker = 0.1f, RestlessFlicker = 0.9f;
    const float KindleTime = 2; // seconds

    public SceneObject dome = null!;
    public CultistNpc[] cultistNpc = []; // those who kneel around the lamp
    public Action OnRing = () => { }; // called when the dome has stopped a shot

    Sprite whole = null!; // the picture of the lamp before it was broken

    public bool isShielded => dome.Active;

    /// <summary>Lets the lamp flicker, which tells that Cthulhu is about to turn over.</summary>
    public bool isFlickering { set => paritcle.Get<Lamp>()!.Flicker = value ? RestlessFlicker : CalmFlicker; }

    protected override void FirstFrame()
    {
        whole = renderer.Sprite!;
        foreach (var it in cultistNpc) it.OnSpawnEnemy += CheckDisableShield;
    }

    /// <summary>Shows the light grow: first a ray from each kneeling cultist, then the dome.</summary>
    public void Kindle()
    {
        SpriteRenderer[] rays = [.. cultistNpc.Select(it => it.ray.Get<SpriteRenderer>()!)];
        Vector2[] sizes = [.. rays.Select(it => it.Tiled!.Value)];
        var light = dome.Get<SpriteRenderer>()!;
        var colour = light.Colour;
        StartRoutine(Wait.DuringReal(KindleTime, t =>
        {
            for (int i = 0; i < rays.Length; i++) rays[i].Tiled = sizes[i] with { X = sizes[i].X * Math.Clamp(2 * t, 0.01f, 1) };
            light.Colour = colour with { A = colour.A * Math.Max(0, 2 * t - 1) };
        }));
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (isShielded)
        {
            SoundManager.PlayAt("effects/touch_glass", Position, 0.6f);
            OnRing();
        }
        else base.SetDamage(damage, hitPoint);
    }

    void CheckDisableShield()
    {
        if (Array.TrueForAll(cultistNpc, it => it.isSpawnedEnemy)) DisabledShield();
    }

    public void DisabledShield()
    {
        if (!isShielded) return;
        dome.Active = false;
        SoundManager.PlayAt("effects/break_glass", Position);
    }

    /// <summary>Lights the broken lamp when the hero has led its <see cref="Sleepwalker"/> back. No hit can put it out again.</summary>
    public void Rekindle()
    {
        if (paritcle.Active) return;
        renderer.Sprite = whole;
        paritcle.Active = true;
        SoundManager.PlayAt("effects/candle", Position);
    }
}
