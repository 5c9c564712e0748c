namespace LanternsBelow;

/// <summary>A lamp that can be broken, and shows cracks before.</summary>
public class BossLamp : BossUnit
{
    public SpriteRenderer renderer = null!;
    public Sprite destroySprite = null!;

    /// <summary>Its pictures with more and more cracks.</summary>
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
