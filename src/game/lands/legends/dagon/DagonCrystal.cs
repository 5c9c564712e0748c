namespace LanternsBelow;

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

    protected override void Frame() => glass.Flash = Math.Max(0, glass.Flash - Time.Delta / FlashTime);

    public override void Die()
    {
        base.Die();
        SoundManager.PlayAt("effects/break_glass", Position);
        StartRoutine(Wait.During(FadeTime, part => glass.Colour = glass.Colour with { A = 1 - part }), () => glass.Object.Active = false);
    }
}
