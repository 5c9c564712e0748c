namespace LanternsBelow;

/// <summary>A lamp that can be broken, and shows cracks before.</summary>
public class BossLamp : BossUnit
{
    const float DimFactor = 0.65f; // each crack leaves this part of the lamp's light

    public SpriteRenderer renderer = null!;
    public Sprite destroySprite = null!;
    public Sprite[] cracked = []; // with more and more cracks; they appear at equal shares of the damage
    public SceneObject paritcle = null!; // the light
    public AudioClip[] breakSound = AudioClip.LoadTakes("effects/bottle_break");

    float wholeHp; // before the first hit
    int cracks;

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        wholeHp = Math.Max(wholeHp, hp);
        base.SetDamage(damage, hitPoint);
        float lost = 1 - hp / wholeHp;
        int cracksNow = Math.Min(cracked.Length, (int)(lost * (cracked.Length + 1)));
        if (isDie || cracksNow <= cracks) return;
        cracks = cracksNow;
        renderer.Sprite = cracked[cracks - 1];
        paritcle.Get<Lamp>()?.Intensity *= DimFactor;
        SoundManager.PlayAt("effects/hit_glass", Position);
    }

    public override void Die()
    {
        renderer.Sprite = destroySprite;
        paritcle.Active = false;
        SoundManager.PlayAt(breakSound, Position);
        base.Die();
    }
}
