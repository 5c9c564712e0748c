namespace LanternsBelow;

/// <summary>The lock of a fight: a sign that draws itself on the door, glows, and hurts whoever leans on it. The door waits until it has faded.</summary>
public sealed class DoorCloseEffect : Component
{
    const float TimeFade = 0.5f, AttackPause = 1;

    public Damage damage = new(DamageType.Mental, 3);

    static readonly string[] Frames = ["pentagram_0", "pentagram_1", "pentagram_2", "pentagram_3"];

    SpriteRenderer sign = null!;
    Lamp lamp = null!;
    Colour light;
    float fade, nextAttack;
    Action? callback;

    protected override void Wake()
    {
        (sign, lamp) = (Object.GetBelow<SpriteRenderer>()!, Object.GetBelow<Lamp>()!);
        light = lamp.Colour;
    }

    protected override void SwitchedOn() => (fade, callback) = (0, null);

    /// <summary>Fades out, then does what was asked for last.</summary>
    public void HideEffect(Action callback) => this.callback = callback;

    public void StayShut() => callback = null;

    protected override void Frame()
    {
        fade = Math.Clamp(fade + (callback == null ? 1 : -1) * Time.Delta / TimeFade, 0, 1);
        float pulse = fade * (0.8f + 0.2f * MathF.Sin((float)Time.Now * 4));
        lamp.Colour = Colour.Mix(Colour.Black, light, pulse);
        sign.Sprite = Sheet.Load("world/doors").Sprites[Frames[Math.Min(3, (int)(fade * 4))]];
        sign.Colour = new(1, 1, 1, 0.75f * pulse);
        if (fade > 0 || callback is not { } then) return;
        callback = null;
        then();
    }

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (other.Object.Tag != "Player" || other.IsTrigger || fade < 1 || Time.Now < nextAttack) return;
        nextAttack = (float)Time.Now + AttackPause;
        other.Object.GetAbove<UnitPlayer>()?.SetDamage(damage, Position);
    }
}
