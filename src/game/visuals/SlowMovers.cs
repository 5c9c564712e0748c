namespace LanternsBelow;

/// <summary>Moves a sleeper slowly up and down, by whole pixels.</summary>
public sealed class Breathes : Component
{
    public float height = 2, seconds = 8, late;

    Vector2? start;

    protected override void Frame()
    {
        var from = start ??= Object.LocalPosition;
        float part = 0.5f - 0.5f * MathF.Cos(((float)(Time.Now / seconds % 1) - late) * 2 * MathF.PI);
        Object.LocalPosition = from + new Vector2(0, MathF.Round(height * part) / Config.pixelsPerUnit);
    }
}

/// <summary>Opens and closes a sleeper's eyes slowly, also while time stands still.</summary>
public sealed class HeavyLids : Component
{
    public Sprite[] pictures = [];
    public float open, speed = 0.6f;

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
    public float degrees = 6, seconds = 6, late;

    float? start;

    protected override void Frame() =>
        Object.LocalRotation = (start ??= Object.LocalRotation) + degrees * MathF.Sin((float)(Time.Now / seconds % 1 + late) * 2 * MathF.PI);
}

/// <summary>Turns at a steady speed.</summary>
public sealed class Revolves : Component
{
    public float degreesPerSecond = 2, pace = 1;

    protected override void Frame() => Object.LocalRotation = (Object.LocalRotation + pace * degreesPerSecond * Time.Delta) % 360;
}
