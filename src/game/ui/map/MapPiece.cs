namespace LanternsBelow;

/// <summary>A line, a piece of floor or a sign of the map. Its place is computed anew at each scale, so that it always lies on whole pixels.</summary>
public sealed class MapPiece : Component
{
    /// <summary>Returns the area of the piece on the map at the present scale.</summary>
    public Func<Bounds> place = null!;

    public bool isSign;

    public void Lay()
    {
        var rect = Get<Rect>()!;
        var area = place();
        rect.Offset = area.Min;
        rect.Size = area.Size;
    }
}

/// <summary>The colours of a room on the map.</summary>
public readonly record struct MapLook(Colour line, Colour fill);
