using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The squares of the grid that a shape lies on.</summary>
readonly record struct Squares(int Left, int Bottom, int Right, int Top)
{
    const float Size = 1; // of a square, in units

    public static Squares Of(in Bounds bounds) => new((int)MathF.Floor(bounds.Min.X / Size), (int)MathF.Floor(bounds.Min.Y / Size),
        (int)MathF.Floor(bounds.Max.X / Size), (int)MathF.Floor(bounds.Max.Y / Size));
}

/// <summary>A collider with its layer. PERF: a search skips other layers without a look at the collider, and storing one needs no type check.</summary>
readonly record struct Entry(Collider Collider, Layer Layer);

/// <summary>Knows which collider lies on which square of the world. Solid things and triggers are kept apart: bodies ask only for the solid ones.</summary>
sealed class ColliderGrid
{
    const int CellCount = 4096; // the world has more squares, so squares far from each other may share a cell. A power of two, for CellOf

    readonly List<Entry>[] solids = MakeCells(), triggers = MakeCells(); // what lies on the squares of each cell
    readonly List<Entry> found = []; // by the present search
    int search; // its number

    public ReadOnlySpan<Entry> Found => CollectionsMarshal.AsSpan(found);

    public void Enter(Collider collider)
    {
        var on = collider.Squares = Squares.Of(collider.LastBounds);
        var cells = collider.IsTrigger ? triggers : solids;
        for (int y = on.Bottom; y <= on.Top; y++)
            for (int x = on.Left; x <= on.Right; x++) cells[CellOf(x, y)].Add(new(collider, collider.Object.Layer));
    }

    public void Leave(Collider collider)
    {
        var on = collider.Squares;
        var cells = collider.IsTrigger ? triggers : solids;
        for (int y = on.Bottom; y <= on.Top; y++)
            for (int x = on.Left; x <= on.Right; x++) Remove(cells[CellOf(x, y)], collider);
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
                Gather(solids[CellOf(x, y)], bounds, layers);
                if (withTriggers) Gather(triggers[CellOf(x, y)], bounds, layers);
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

    /// <summary>The cell of a square. Two large primes mix the numbers of the square, so that neighbours get different cells.</summary>
    static int CellOf(int x, int y) => (x * 73856093 ^ y * 19349663) & CellCount - 1;
    static List<Entry>[] MakeCells() => [.. Enumerable.Range(0, CellCount).Select(_ => new List<Entry>())];
}
