namespace LanternsBelow;

/// <summary>A lamp on the rim of the floor. Each stands for ten seconds of Azathoth's night, and goes out when they have passed.</summary>
public sealed class RimLamp : Component
{
    public Sprite lit = null!, gone = null!;
    public Lamp? light;

    public bool isLit
    {
        get;
        set
        {
            field = value;
            Get<SpriteRenderer>()!.Sprite = value ? lit : gone;
            light?.Enabled = value;
        }
    } = true;
}
