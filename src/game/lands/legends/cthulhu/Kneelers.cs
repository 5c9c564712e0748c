namespace LanternsBelow;

/// <summary>Somebody who kneels and holds up a lamp's light. Whoever touches him makes him stand up and fight.</summary>
public class CultistNpc : EnemyNPC
{
    const int Lines = 3;
    const float Near = 4, TalkInterval = 14;

    /// <summary>How many stand up for each who says something then.</summary>
    const int SpeaksOneIn = 4;

    static readonly Colour voice = new(0.93f, 0.62f, 0.5f);
    static readonly AudioClip[] knees = AudioClip.LoadTakes("effects/knees");

    /// <summary>The ray from him to his lamp.</summary>
    public SceneObject ray = null!;

    /// <summary>Seconds until he speaks, different for each, so that they do not all speak at once.</summary>
    float silence = -1;

    public bool isRising { get; private set; }

    public override void SetDamage(Damage damage, Vector2 hitPoint) => StandUp();
    public override void SetEffect(ISpecialEffect effect, Vector2 hitPoint) => StandUp();

    public void StandUp()
    {
        if (isRising) return;
        isRising = true;
        ray.Active = false;
        SoundManager.PlayAt(knees, Position);
        if (Rng.Int(0, SpeaksOneIn) == 0) Say(Texts.MyKnees);
        var body = Get<Animator>()!;
        body.Raised += it =>
        {
            if (it == "SpawnEnemy") SpawnEnemy();
        };
        body.SetTrigger("StandUp");
    }

    protected override void Frame()
    {
        if (isRising || !GamePlayStateManager.IsHeroFree || !PlayerManager.IsHeroWithin(Position, Near)) return;
        if (silence < 0) silence = TalkInterval * Rng.Real(0.05f, 1);
        if ((silence -= Time.Delta) > 0) return;
        silence = TalkInterval * Rng.Real(1, 2);
        Say(Texts.HushHeIsDreaming);
    }

    /// <param name="first">of three</param>
    protected void Say(int first) => GameUIMessages.DisplayUnitText(first + Rng.Int(0, Lines), voice, Object);
}

/// <summary>A lamp under a dome of light. As long as anybody kneels to it, shots ring off it.</summary>
public sealed class CthulhuCrystal : BossLamp
{
    const float CalmFlicker = 0.1f, RestlessFlicker = 0.9f, KindleTime = 2;

    static readonly AudioClip[] ring = AudioClip.LoadTakes("effects/touch_glass"), fall = AudioClip.LoadTakes("effects/break_glass"),
        flare = AudioClip.LoadTakes("effects/candle");

    public SceneObject dome = null!;
    public CultistNpc[] cultistNpc = [];

    /// <summary>Called when a shot has rung off the dome.</summary>
    public Action OnRing = () => { };

    Sprite whole = null!;

    public bool isShielded => dome.Active;

    /// <summary>Makes it flicker, since he is about to turn over.</summary>
    public bool isGuttering { set => paritcle.Get<Lamp>()!.Flicker = value ? RestlessFlicker : CalmFlicker; }

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (!isShielded)
        {
            base.SetDamage(damage, hitPoint);
            return;
        }
        SoundManager.PlayAt(ring, Position, 0.6f);
        OnRing();
    }

    /// <summary>Shows how it was made: a ray from each of them, and where they meet, a dome.</summary>
    public void Kindle()
    {
        StartRoutine(Grow());

        IEnumerator<Wait> Grow()
        {
            SpriteRenderer[] rays = [.. cultistNpc.Select(it => it.ray.Get<SpriteRenderer>()!)];
            Vector2[] lengths = [.. rays.Select(it => it.Tiled!.Value)];
            var light = dome.Get<SpriteRenderer>()!;
            var colour = light.Colour;
            for (float t = 0; t < 1; t += Time.Step / KindleTime)
            {
                for (int i = 0; i < rays.Length; i++) rays[i].Tiled = lengths[i] with { X = lengths[i].X * Math.Clamp(2 * t, 0.01f, 1) };
                light.Colour = colour with { A = colour.A * Math.Max(0, 2 * t - 1) };
                yield return Wait.Frame;
            }
            for (int i = 0; i < rays.Length; i++) rays[i].Tiled = lengths[i];
            light.Colour = colour;
        }
    }

    public void DisabledShield()
    {
        if (!isShielded) return;
        dome.Active = false;
        SoundManager.PlayAt(fall, Position);
    }

    /// <summary>Lights it again for somebody who has come back to kneel. It can be broken no more.</summary>
    public void Rekindle()
    {
        if (paritcle.Active) return;
        (renderer.Sprite, paritcle.Active) = (whole, true);
        SoundManager.PlayAt(flare, Position);
    }

    protected override void FirstFrame()
    {
        whole = renderer.Sprite!;
        foreach (var it in cultistNpc) it.OnSpawnEnemy += CheckDisableShield;
    }

    void CheckDisableShield()
    {
        if (Array.TrueForAll(cultistNpc, it => it.isSpawnedEnemy)) DisabledShield();
    }
}
