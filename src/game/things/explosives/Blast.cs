namespace LanternsBelow;

/// <summary>Finds the units that a blast reaches, and weakens it for a hero who is far from its centre.</summary>
public static class Blast
{
    const int MaxHitCollisions = 32;

    static Collider[] found = new Collider[MaxHitCollisions];

    /// <summary>The dust where a stone has come down.</summary>
    public static readonly Template Dust = new("Effects/Dust", it =>
    {
        it.Add(new Particles
        {
            Burst = 40, IsLooping = false, Lifetime = (0.3f, 0.9f), Speed = (0.6f, 3), Area = new(0.9f, 0.3f), Drag = 0.8f, Scale = (1, 5), EndScale = 1.6f,
            Colour = new(0.55f, 0.52f, 0.5f, 0.9f), SortingLayer = Sorting.Effects,
        });
        it.Add(new DisableObject { timeToDisable = 1.5f });
    });

    /// <summary>
    /// Finds each unit in reach once. An enemy is hit if any of its colliders is. Of the hero only the feet count, not the trigger above them: he has to be
    /// safe beside the ring on the floor that may show the reach.
    /// </summary>
    public static List<Unit> FindUnits(Vector2 centre, float radius, Layer layers)
    {
        if (layers.Has(Layers.Item)) layers |= Layers.Gap; // things that shots pass over are hit as well
        List<Unit> units = []; // a new one, since a blast may set off another
        int count = Physics.OverlapCircle(centre, radius, layers, found);
        for (int i = 0; i < count; i++)
            if (found[i].Object.GetAbove<Unit>() is { } unit && !units.Contains(unit) && (unit is not UnitPlayer || !found[i].IsTrigger)) units.Add(unit);
        return units;
    }

    /// <summary>The damage that reaches the hero at his distance; never less than 1.</summary>
    public static Damage Weaken(Damage damage, UnitPlayer player, Vector2 centre, float radius) =>
        damage.With(damage.method, Math.Max(1, damage.value * Math.Clamp(1 - Vector2.Distance(centre, player.Position) / radius, 0, 1)));

    public static void Show(Template? template, Vector2 at)
    {
        if (template != null && ZoneManager.instance is { } zone) zone.pool.GetObject(template).Position = at;
    }
}
