using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The squares of the grid that a shape lies on.</summary>
readonly record struct Squares(int Left, int Bottom, int Right, int Top)
{
    const float Size = 1;

    public static Squares Of(in Bounds bounds) => new((int)MathF.Floor(bounds.Min.X / Size), (int)MathF.Floor(bounds.Min.Y / Size),
        (int)MathF.Floor(bounds.Max.X / Size), (int)MathF.Floor(bounds.Max.Y / Size));
}

/// <summary>A collider with its layer. PERF: a search skips other layers without a look at the collider, and storing one needs no type check.</summary>
readonly record struct Entry(Collider Collider, Layer Layer);

/// <summary>Knows which collider lies on which square of the world. Solid things and triggers are kept apart: bodies ask only for the solid ones.</summary>
sealed class ColliderGrid
{
    const int Cells = 4096; // a power of two, for Cell; squares far from each other may share a cell

    readonly List<Entry>[] solids = Make(), triggers = Make();
    readonly List<Entry> found = [];
    int search;

    public ReadOnlySpan<Entry> Found => CollectionsMarshal.AsSpan(found);

    public void Enter(Collider collider)
    {
        var on = collider.Squares = Squares.Of(collider.LastBounds);
        var cells = collider.IsTrigger ? triggers : solids;
        for (int y = on.Bottom; y <= on.Top; y++)
            for (int x = on.Left; x <= on.Right; x++) cells[Cell(x, y)].Add(new(collider, collider.Object.Layer));
    }

    public void Leave(Collider collider)
    {
        var on = collider.Squares;
        var cells = collider.IsTrigger ? triggers : solids;
        for (int y = on.Bottom; y <= on.Top; y++)
            for (int x = on.Left; x <= on.Right; x++) Remove(cells[Cell(x, y)], collider);
    }

    public void StartSearch()
    {
        found.Clear();
        search++;
    }

    /// <summary>Adds the colliders on the layers whose bounds overlap to the found ones, each only once.</summary>
    public void Gather(in Bounds bounds, Layer layers, bool withTriggers = true)
    {
        var on = Squares.Of(bounds);
        for (int y = on.Bottom; y <= on.Top; y++)
            for (int x = on.Left; x <= on.Right; x++)
            {
                Gather(solids[Cell(x, y)], bounds, layers);
                if (withTriggers) Gather(triggers[Cell(x, y)], bounds, layers);
            }
    }

    void Gather(List<Entry> cell, in Bounds bounds, Layer layers)
    {
        foreach (var entry in CollectionsMarshal.AsSpan(cell))
        {
            if (!layers.Has(entry.Layer)) continue;
            var collider = entry.Collider;
            if (collider.Search == search || !collider.LastBounds.Overlaps(bounds)) continue;
            collider.Search = search;
            found.Add(entry);
        }
    }

    static void Remove(List<Entry> cell, Collider collider)
    {
        int index = 0;
        while (cell[index].Collider != collider) index++;
        cell.RemoveAt(index);
    }

    /// <summary>The cell of a square: a number below Cells that differs between neighbours.</summary>
    static int Cell(int x, int y) => (x * 73856093 ^ y * 19349663) & Cells - 1;
    static List<Entry>[] Make() => [.. Enumerable.Range(0, Cells).Select(_ => new List<Entry>())];
}
