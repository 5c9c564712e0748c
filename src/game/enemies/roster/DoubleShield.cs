namespace LanternsBelow;

/// <summary>The shield of a <see cref="ProfessorEnemy"/>. It takes the physical damage for a while, or until it breaks.</summary>
public sealed class DoubleShield : Component
{
    const float ShieldHealth = 12; // damage that breaks it
    const float ShieldTime = 3; // seconds for which it is up
    const float FlashTime = 0.12f; // seconds for which it flashes when it is hit

    static readonly AudioClip[] raiseSound = AudioClip.LoadTakes("effects/shield_up"), hitSound = AudioClip.LoadTakes("effects/hit_glass"),
        breakSound = AudioClip.LoadTakes("effects/break_glass");

    SpriteRenderer sprite = null!;
    float health; // damage that it can still take
    float time; // seconds for which it has been up

    protected override void Wake()
    {
        sprite = Object.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
        Object.Add(new SpriteOrder { isStatic = false, sortingOrderTweak = 2 });
        Object.Add(new Lamp { Colour = new(0.5f, 1.3f, 1.2f), Radius = 2.5f });
        Object.Add<ClipPlayer>().Play(StatusClips.Load("world/shots", "shield_hold", isLoop: true));
        Object.Active = false;
    }

    public void Raise()
    {
        health = ShieldHealth;
        time = 0;
        Object.Active = true;
        SoundManager.PlayAt(raiseSound, Position);
    }

    /// <summary>Takes some damage. True if the shield was up, so that its owner is not hurt.</summary>
    public bool Take(float damage)
    {
        if (!Object.Active) return false;
        sprite.Flash = 1;
        health -= damage;
        SoundManager.PlayAt(health > 0 ? hitSound : breakSound, Position);
        if (health <= 0) Object.Active = false;
        return true;
    }

    protected override void Frame()
    {
        sprite.Flash = Math.Max(0, sprite.Flash - Time.Delta / FlashTime);
        time += Time.Delta;
        if (time >= ShieldTime) Object.Active = false;
    }
}
