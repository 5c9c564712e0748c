namespace LanternsBelow;

/// <summary>Draws the areas in which blows and spells look for targets, for developers. Needs the setting "gizmos".</summary>
public static class GizmosHelper
{
    const float Seconds = 0.4f;
    const int Corners = 16;

    static bool? isWanted; // null until the settings were asked

    /// <summary>Whether they are drawn.</summary>
    public static bool isEditor
    {
        get => isWanted ??= Settings.Get("gizmos") != "";
        set => isWanted = value;
    }

    public static void AddCircle(Vector2 centre, float radius) => AddCapsule(centre, centre, radius);

    public static void AddCapsule(Vector2 from, Vector2 to, float radius)
    {
        if (!isEditor) return;
        float ahead = AngleHelper.Vector2Angle(to - from);
        Line outline = new() { Colour = ColorHelper.Yellow, Glow = 1, SortingLayer = Sorting.Effects };
        for (int i = 0; i <= Corners; i++) outline.Points.Add(AngleHelper.GetPos(to, ahead - 90 + i * 180f / Corners, radius));
        for (int i = 0; i <= Corners; i++) outline.Points.Add(AngleHelper.GetPos(from, ahead + 90 + i * 180f / Corners, radius));
        outline.Points.Add(outline.Points[0]);
        SceneObject it = new("Gizmo");
        it.Add(outline);
        it.SetParent(null);
        it.DestroyAfter(Seconds);
    }
}
