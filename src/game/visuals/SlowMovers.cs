namespace LanternsBelow;

/// <summary>Moves a large figure slowly up and down, as if it breathed in its sleep, by whole pixels.</summary>
public sealed class Breathes : Component
{
    public float height = 2; // pixels
    public float seconds = 8; // for one breath
    public float late; // the part of a breath by which it follows others

    Vector2? start;

    protected override void Frame()
    {
        var from = start ??= Object.LocalPosition;
        float part = 0.5f - 0.5f * MathF.Cos(((float)(Time.Now / seconds % 1) - late) * 2 * MathF.PI);
        Object.LocalPosition = from + new Vector2(0, MathF.Round(height * part) / Config.pixelsPerUnit);
    }
}

/// <summary>Opens and closes the eyes of a large figure slowly, also while the game is paused.</summary>
public sealed class HeavyLids : Component
{
    public Sprite[] pictures = [];
    public float open; // how far it is to open them, from 0 to 1
    public float speed = 0.6f; // in a second

    float shown;

    protected override void Frame()
    {
        shown += Math.Clamp(open - shown, -speed * Time.Step, speed * Time.Step);
        Get<SpriteRenderer>()!.Sprite = pictures[(int)MathF.Round(shown * (pictures.Length - 1))];
    }
}

/// <summary>Swings a little to both sides.</summary>
public sealed class Sways : Component
{
    public float degrees = 6; // to each side
    public float seconds = 6; // to both sides and back
    public float late; // the part of that time by which it follows others

    float? start;

    protected override void Frame()
    {
        start ??= Object.LocalRotation;
        Object.LocalRotation = start.Value + degrees * MathF.Sin((float)(Time.Now / seconds % 1 + late) * 2 * MathF.PI);
    }
}

/// <summary>Turns at a steady speed.</summary>
public sealed class Revolves : Component
{
    public float degreesPerSecond = 2, pace = 1;

    protected override void Frame() => Object.LocalRotation = (Object.LocalRotation + pace * degreesPerSecond * Time.Delta) % 360;
}
