namespace LanternsBelow;

/// <summary>Finds the control that the selection moves to in a direction: the nearest of those that lie well in that direction.</summary>
public sealed class NavigationList(float rangeAngle, float borderRangeAngleDirection)
{
    public readonly record struct SortConteinerConnection(SceneObject element, float angle, float distance);

    // Degrees between the direction and the way to a control
    public float borderRangeAngleDirection = borderRangeAngleDirection; // the most that there may be
    public float rangeAngle = rangeAngle; // how many more than for the best control. Of those that remain, the nearest is taken

    public List<SceneObject> connections = []; // the controls

    /// <param name="directionAngle">degrees anticlockwise, from the right</param>
    public SceneObject? GetConnectionObject(SceneObject currentConnection, float directionAngle)
    {
        var from = GetPlace(currentConnection);
        var found = new List<SortConteinerConnection>();
        foreach (var element in connections)
        {
            if (element == currentConnection || !element.IsActiveInScene || IsScrolledAway(element, currentConnection)) continue;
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

    /// <summary>
    /// Whether a list hides a control because it is scrolled elsewhere. Only from inside of that list do keys lead there, or the player would come upon what he
    /// does not see, and the list would run away from what he does.
    /// </summary>
    static bool IsScrolledAway(SceneObject element, SceneObject from) =>
        element.GetAbove<Scroll>() is { } list && !from.IsWithin(list.Object) && !list.Get<Rect>()!.Contains(GetPlace(element));

    static Vector2 GetPlace(SceneObject element) => element.Get<Rect>()?.Centre ?? element.Position;
}
