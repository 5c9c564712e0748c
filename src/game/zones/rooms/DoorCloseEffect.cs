namespace LanternsBelow;

/// <summary>The lock of a fight: a sign that draws itself on the door, glows, and hurts whoever leans on it. The door waits until it has faded.</summary>
public sealed class DoorCloseEffect : Component
{
    const float TimeFade = 0.5f, AttackPause = 1;

    public Damage damage = new(DamageType.Mental, 3);

    static readonly string[] Frames = ["pentagram_0", "pentagram_1", "pentagram_2", "pentagram_3"];
    static readonly string[][] Faces = [["eyes_0", "eyes_1", "eyes_2"], ["mouth_0", "mouth_1", "mouth_2"]];

    SpriteRenderer sign = null!, face = null!;
    string[] faceFrames = Faces[0];
    Lamp lamp = null!;
    Colour light;
    float fade, nextAttack;
    Action? callback;

    protected override void Wake()
    {
        (sign, lamp) = (Object.Find("Sign")!.Get<SpriteRenderer>()!, Object.GetBelow<Lamp>()!);
        face = sign.Object.AddChild("Face").Add(new SpriteRenderer { SortingLayer = Sorting.Walls, Order = 9 });
        light = lamp.Colour;
    }

    protected override void SwitchedOn() => (fade, callback, faceFrames) = (0, null, Faces[Rng.Int(0, Faces.Length)]);

    /// <summary>Fades out, then does what was asked for last.</summary>
    public void HideEffect(Action callback) => this.callback = callback;

    public void StayShut() => callback = null;

    protected override void Frame()
    {
        fade = Math.Clamp(fade + (callback == null ? 1 : -1) * Time.Delta / TimeFade, 0, 1);
        float pulse = fade * (0.8f + 0.2f * MathF.Sin((float)Time.Now * 4));
        lamp.Colour = Colour.Mix(Colour.Black, light, pulse);
        float look = MathF.Sin((float)Time.Now * 1.3f + Position.X) + 0.3f; // something opens behind the sign, looks, and closes again
        var pictures = Sheet.Load("world/doors").Sprites;
        sign.Sprite = pictures[look > 0 && fade == 1 ? "ring" : Frames[Math.Min(3, (int)(fade * 4))]];
        sign.Colour = new(1, 1, 1, 0.75f * pulse);
        face.Sprite = look > 0 && fade == 1 ? pictures[faceFrames[look < 0.1f ? 0 : look < 0.3f ? 1 : 2]] : null;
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

/// <summary>An arm that grows out of a locked door and stirs.</summary>
public sealed class DoorTentacle : Component
{
    const float FadeTime = 0.5f, Alpha = 0.85f;

    float age, turn;
    SpriteRenderer picture = null!;

    protected override void Wake() => (picture, turn) = (Get<SpriteRenderer>()!, Object.LocalRotation);
    protected override void SwitchedOn() => age = -Rng.Real(0, 1);

    protected override void Frame()
    {
        age += Time.Delta;
        float grown = Math.Clamp(age / FadeTime, 0, 1);
        picture.Colour = new(1, 1, 1, Alpha * grown);
        (Object.LocalScale, Object.LocalRotation) = (new(1, 0.05f + 0.95f * grown), turn + 9 * MathF.Sin(age * 2.1f + turn));
    }
}
