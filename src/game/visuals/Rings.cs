namespace LanternsBelow;

/// <summary>Draws circles on the floor.</summary>
public static class Rings
{
    const int Corners = 32;

    /// <summary>Adds a circle below the object, one tile in radius; its scale makes it larger.</summary>
    public static Line AddRing(this SceneObject it, float width, int sortingLayer)
    {
        var ring = it.AddChild("Ring").Add(new Line { Width = width, SortingLayer = sortingLayer });
        for (int i = 0; i <= Corners; i++) ring.Points.Add(AngleHelper.DegreeToVector(i * 360f / Corners));
        ring.Object.Add<FloorSign>();
        return ring;
    }
}
