namespace LanternsBelow;

/// <summary>Moves a picture down to a border below 0, then from 0 on again, without an end.</summary>
public sealed class TileMoveLoop : Component
{
    public float speed, YposBorder;

    protected override void Frame()
    {
        Position -= new Vector2(0, speed * Time.Delta);
        if (Position.Y <= YposBorder) Position = new(0, YposBorder - Position.Y); // at x 0, and as far above 0 as it was below the border
    }
}
