namespace LanternsBelow;

/// <summary>A part of the drawn map. It knows its place by the tiles, so it lies on whole pixels at every scale.</summary>
public sealed class MapPiece : Component
{
    /// <summary>The area that it takes in the map's own distances, at the present scale.</summary>
    public Func<Bounds> place = null!;

    public bool isSign;

    public void Lay()
    {
        var (rect, area) = (Get<Rect>()!, place());
        (rect.Offset, rect.Size) = (area.Min, area.Size);
    }
}

/// <summary>How something on the map is drawn.</summary>
public readonly record struct MapLook(Colour line, Colour fill);
