namespace Art.World;

/// <summary>The glint that warns of a blow.</summary>
public static class Tells
{
    public static readonly Sheet Sheet = new("tells", All);
    static readonly int[] Reach = [2, 5, 8, 4];

    public static IReadOnlyList<(string Name, Sprite Sprite)> All() => [.. Reach.Select((reach, i) => ($"glint_{i}", Glint(reach)))];

    /// <summary>Draws four thin rays around a hot middle; everything in it shines.</summary>
    static Sprite Glint(int reach)
    {
        int size = 2 * reach + 1;
        var s = new Sprite(size, size, reach, reach);
        for (int y = -reach; y <= reach; y++)
            for (int x = -reach; x <= reach; x++)
            {
                int along = Math.Max(Math.Abs(x), Math.Abs(y)), beside = Math.Min(Math.Abs(x), Math.Abs(y));
                if (beside > 0 && along + 2 * beside > reach / 2) continue;
                s.Set(reach + x, reach + y, Palette.Flame[along <= reach / 2 ? 5 : 4], Sprite.PackLight(new(0, 0, 1), glow: 1));
            }
        return s;
    }
}
