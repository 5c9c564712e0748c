namespace LanternsBelow;

/// <summary>Plants trees close together around the floor, but only low ones where a tall one would hide a unit behind it.</summary>
public sealed class Treeline : Component
{
    public Vector2 from, to;
    public Sprite[] tall = [], young = [], low = [];
    public Sprite? shade;

    /// <summary>Points around a tree's foot, none of which may be on the floor.</summary>
    static readonly Vector2[] Foot = [default, new(0.6f, 0), new(-0.6f, 0), new(0, 0.3f), new(0, -0.3f)];

    /// <summary>The left edge, the middle and the right edge of a tree.</summary>
    static readonly float[] Crown = [-0.7f, 0, 0.7f];

    Vector2[] floor = null!;

    protected override void Wake()
    {
        floor = Object.GetAbove<Room>()!.conf.floorVerts;
        for (int row = (int)to.Y; row >= from.Y; row--)
            for (int i = (int)from.X; i <= to.X; i++) Plant(new(i, row));
    }

    void Plant(Vector2 cell)
    {
        var at = cell + new Vector2(0.5f * (cell.Y % 2 == 0 ? 1 : 0) + 0.5f * OpenLand.Chance(cell, 1), 0.7f * OpenLand.Chance(cell, 2));
        if (Array.Exists(Foot, it => IsFloor(at + it)) || !IsNear(at, 13)) return;
        int free = 0; // tiles behind the tree on which no unit can stand
        while (free < 5 && !Array.Exists(Crown, x => IsFloor(at + new Vector2(x, free + 1)))) free++;
        if (OpenLand.Chance(cell, 3) > (free >= 4 ? 0.62f : 0.75f)) return;
        var kinds = free >= 4 ? tall : free >= 2 ? young : low;
        var tree = Object.AddChild("Tree", at);
        tree.Add(new SpriteRenderer
        {
            Sprite = kinds[(int)(OpenLand.Chance(cell, 4) * kinds.Length)], FlipX = OpenLand.Chance(cell, 5) > 0.5f, SortingLayer = Sorting.Player,
            Colour = IsNear(at, 2) ? Colour.White : IsNear(at, 4) ? new(0.72f, 0.72f, 0.8f) : new(0.45f, 0.45f, 0.55f)
        });
        tree.Add<SpriteOrder>();
        if (shade != null && free >= 2 && IsNear(at, 2))
            Object.AddChild("Shade", at - new Vector2(0, 0.1f)).Add(new SpriteRenderer { Sprite = shade, SortingLayer = Sorting.Floor, Order = 6 });
    }

    bool IsNear(Vector2 at, float reach)
    {
        for (int i = 0; i < 12; i++)
            for (float far = 1; far <= reach; far++)
                if (IsFloor(AngleHelper.GetPos(at, 30 * i, far))) return true;
        return false;
    }

    bool IsFloor(Vector2 at) => LineHelper.PolyContainsPoint(floor, at);
}
