namespace LanternsBelow;

/// <summary>A part of the drawn map. It works out its place anew at each scale, so that it always lies on whole pixels.</summary>
public sealed class MapPiece : Component
{
    /// <summary>Returns its area on the map at the present scale.</summary>
    public Func<Bounds> place = null!;

    public bool isSign;

    public void Lay()
    {
        var (rect, area) = (Get<Rect>()!, place());
        rect.Offset = area.Min;
        rect.Size = area.Size;
    }
}

/// <summary>How something on the map is drawn.</summary>
public readonly record struct MapLook(Colour line, Colour fill);
