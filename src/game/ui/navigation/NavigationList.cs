namespace LanternsBelow;

/// <summary>Finds the control that the selection moves to in a direction: the nearest of those that lie well in that direction.</summary>
public sealed class NavigationList(float rangeAngle, float borderRangeAngleDirection)
{
    public readonly record struct SortConteinerConnection(SceneObject element, float angle, float distance);

    /// <summary>How much worse than the best one an angle may be.</summary>
    public float rangeAngle = rangeAngle;

    /// <summary>The widest angle between the direction and a control.</summary>
    public float borderRangeAngleDirection = borderRangeAngleDirection;
    public List<SceneObject> connections = [];

    public SceneObject? GetConnectionObject(SceneObject currentConnection, float directionAngle)
    {
        var from = GetPlace(currentConnection);
        var found = new List<SortConteinerConnection>();
        foreach (var element in connections)
        {
            if (element == currentConnection || !element.IsActiveInScene) continue;
            var way = GetPlace(element) - from;
            float angle = diffAngle(directionAngle, AngleHelper.Vector2Angle(way));
            if (angle <= borderRangeAngleDirection) found.Add(new(element, angle, way.Length()));
        }
        if (found.Count == 0) return null;
        float best = found.Min(it => it.angle);
        return found.Where(it => it.angle <= best + rangeAngle).MinBy(it => it.distance).element;
    }

    public SceneObject? GetNearestConnection(SceneObject currentConnection)
    {
        var from = GetPlace(currentConnection);
        return connections.Where(it => it != currentConnection && it.IsActiveInScene).MinBy(it => Vector2.Distance(GetPlace(it), from));
    }

    /// <summary>The angle between two directions, from 0 to 180.</summary>
    public static float diffAngle(float first, float second)
    {
        float difference = (first - second) % 360;
        if (difference < 0) difference += 360;
        return difference > 180 ? 360 - difference : difference;
    }

    static Vector2 GetPlace(SceneObject element) => element.Get<Rect>()?.Centre ?? element.Position;
}
