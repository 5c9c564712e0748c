namespace LanternsBelow;

/// <summary>Directs a fight against somebody who cannot be hurt, and knows how far it has gone.</summary>
public abstract class BossProgress : CutScene
{
    const float LongestMovement = 5;

    string? heard;

    /// <summary>How far the fight has gone, from 0 to 1.</summary>
    public abstract float getProgrees { get; }

    /// <summary>Moves the camera back to the hero, if there is one.</summary>
    protected static IEnumerable<Wait> LookBack(float speed = 2)
    {
        if (PlayerManager.instancePlayer is not { } hero) yield break;
        foreach (var it in LookAt(hero.Object, speed)) yield return it;
    }

    protected IEnumerable<Wait> Pause(float seconds)
    {
        yield return isFrozen ? Wait.RealSeconds(seconds) : Wait.Seconds(seconds);
    }

    /// <summary>Starts a movement, and waits until its animation tells that it is done. Who never tells is not waited for.</summary>
    protected IEnumerable<Wait> Until(string animationEvent, Action act)
    {
        heard = null;
        act();
        for (double end = Time.RealNow + LongestMovement; heard != animationEvent && Time.RealNow < end;) yield return Wait.Frame;
    }

    public void Hear(string animationEvent) => heard = animationEvent;

    protected static IEnumerable<Wait> Do(Action act)
    {
        act();
        yield break;
    }

    protected static IEnumerable<Wait> All(params IEnumerable<Wait>[] steps) => steps.SelectMany(it => it);
}

/// <summary>A part of such a fight that can be broken.</summary>
public class BossUnit : Unit
{
    public float hp = 1;
    public Action? OnDie;
    public VFXUnitBlink? vfx;

    public bool isDie { get; protected set; }

    protected override void Wake() => type = UnitType.NPC;

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (isDie) return;
        hp -= damage.value;
        vfx?.Blink();
        if (hp < 0) Die();
    }

    public override void Die()
    {
        isDie = true;
        OnDie?.Invoke();
    }
}

/// <summary>A part that shines until it breaks.</summary>
public class BossLamp : BossUnit
{
    public SpriteRenderer renderer = null!;
    public Sprite destroySprite = null!;

    /// <summary>Its pictures with less and less left of it.</summary>
    public Sprite[] cracked = [];

    /// <summary>Its light.</summary>
    public SceneObject paritcle = null!;
    public AudioClip[] breakSound = AudioClip.LoadTakes("effects/bottle_break"), crackSound = AudioClip.LoadTakes("effects/hit_glass");

    /// <summary>The share of its light that is left after each crack.</summary>
    const float Dimmer = 0.65f;

    float strength;
    int cracks;

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        strength = Math.Max(strength, hp);
        base.SetDamage(damage, hitPoint);
        int now = Math.Min(cracked.Length, (int)((1 - hp / strength) * (cracked.Length + 1)));
        if (isDie || now <= cracks) return;
        cracks = now;
        renderer.Sprite = cracked[cracks - 1];
        paritcle.Get<Lamp>()?.Intensity *= Dimmer;
        SoundManager.PlayAt(crackSound, Position);
    }

    public override void Die()
    {
        renderer.Sprite = destroySprite;
        paritcle.Active = false;
        SoundManager.PlayAt(breakSound, Position);
        base.Die();
    }
}

/// <summary>Makes a body fade after a while, so that the floor can be read where dozens fall.</summary>
public sealed class FadesAway : Component
{
    const float FadeTime = 2;

    public float lies = 5;

    float time;

    protected override void Frame()
    {
        if ((time += Time.Delta) < lies) return;
        foreach (var it in Object.AllBelow<SpriteRenderer>()) it.Dissolve = Math.Min(1, (time - lies) / FadeTime);
        if (time > lies + FadeTime) Object.Destroy();
    }
}
