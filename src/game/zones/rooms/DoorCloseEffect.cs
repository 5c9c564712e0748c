namespace LanternsBelow;

/// <summary>The lock of a fight: signs that draw themselves on the door, glow and fade, and hurt whoever leans on it. The door waits until they are gone.</summary>
public sealed class DoorCloseEffect : Component
{
    const float TimeFade = 0.5f, FrameTime = 0.08f, AttackPause = 1;

    /// <summary>Where signs appear.</summary>
    public Vector2[] anchors = [];
    public Damage damage = new(DamageType.Mental, 3);

    readonly List<SpriteRenderer> signs = [];
    Lamp? lamp;
    Colour light;
    float age, fade, nextAttack;
    Action? callback;

    protected override void Wake()
    {
        lamp = Object.GetBelow<Lamp>();
        light = lamp?.Colour ?? default;
        foreach (var at in anchors)
            signs.Add(Object.AddChild("Sign", at).Add(new SpriteRenderer { SortingLayer = Sorting.Walls, Order = 8, Glow = 1 }));
    }

    protected override void SwitchedOn() => (age, fade, callback) = (0, 0, null);

    /// <summary>Fades out, then does what was asked for last.</summary>
    public void HideEffect(Action callback) => this.callback = callback;

    public void StayShut() => callback = null;

    protected override void Frame()
    {
        age += Time.Delta;
        fade = Math.Clamp(fade + (callback == null ? 1 : -1) * Time.Delta / TimeFade, 0, 1);
        if (lamp != null) lamp.Colour = Colour.Mix(Colour.Black, light, fade);
        for (int i = 0; i < signs.Count; i++)
        {
            float turn = (age + i * 0.7f) % 2.4f; // each draws itself, stays a little, and begins anew
            int frame = Math.Min(3, (int)(turn / FrameTime));
            signs[i].Sprite = turn > 2 ? null : Sheet.Load("world/doors").Sprites[SignFrames[frame]];
            signs[i].Colour = new(1, 1, 1, fade);
        }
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

    static readonly string[] SignFrames = ["pentagram_0", "pentagram_1", "pentagram_2", "pentagram_3"];
}
