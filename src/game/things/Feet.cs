namespace LanternsBelow;

/// <summary>Finds the units whose feet stand in an area: what lies on the floor does not hurt a unit that flies, or that only leans over it.</summary>
static class Feet
{
    static Collider[] found = new Collider[32];

    /// <summary>The unit whose feet a collider is; null for other colliders, such as the box that shots hit.</summary>
    public static Unit? Of(Collider collider) => collider.IsTrigger ? null : collider.Object.Get<Unit>();

    public static bool AreHeros(Collider collider) => !collider.IsTrigger && collider.Object.Tag == "Player";

    public static List<Unit> Within(Bounds area, Layer layers)
    {
        List<Unit> units = [];
        int count = Physics.OverlapBox(area.Centre, area.Size, layers, found);
        for (int i = 0; i < count; i++)
            if (Of(found[i]) is { isDead: false } unit && !units.Contains(unit)) units.Add(unit);
        return units;
    }
}
