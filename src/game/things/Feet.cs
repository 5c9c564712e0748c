namespace LanternsBelow;

/// <summary>What lies on the floor hurts feet: whoever flies is out of its reach, and a head over it does not count.</summary>
static class Feet
{
    static Collider[] found = new Collider[32];

    public static Unit? Of(Collider collider) => collider.IsTrigger ? null : collider.Object.Get<Unit>();

    public static List<Unit> Within(Bounds area, Layer layers)
    {
        List<Unit> units = [];
        int count = Physics.OverlapBox(area.Centre, area.Size, layers, found);
        for (int i = 0; i < count; i++)
            if (Of(found[i]) is { isDead: false } unit && !units.Contains(unit)) units.Add(unit);
        return units;
    }
}
