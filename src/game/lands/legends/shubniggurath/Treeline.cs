namespace LanternsBelow;

/// <summary>Plants trees close together around the floor, but only low ones where a tall one would hide a unit behind it.</summary>
public sealed class Treeline : Component
{
    const float WoodDepth = 13; // tiles from the floor to the last trees
    const int YoungDepth = 2, TallDepth = 4; // tiles that a young and a tall tree hide behind them

    /// <summary>The uses of <see cref="OpenLand.Chance"/>, each of which gives another number for the same cell.</summary>
    enum For { AlongX = 1, AlongY, Gap, Picture, Flip }

    /// <summary>Points around a tree's foot, none of which may be on the floor.</summary>
    static readonly Vector2[] Foot = [default, new(0.6f, 0), new(-0.6f, 0), new(0, 0.3f), new(0, -0.3f)];
    static readonly float[] Crown = [-0.7f, 0, 0.7f]; // the left edge, the middle and the right edge of a tree

    public Vector2 from, to; // the corners of the wood
    public Sprite[] tall = [], young = [], low = [];
    public Sprite shade = null!;

    Vector2[] floor = null!;

    protected override void Wake()
    {
        floor = Object.GetAbove<Room>()!.conf.floorVerts;
        for (int row = (int)to.Y; row >= from.Y; row--)
            for (int i = (int)from.X; i <= to.X; i++) Plant(new(i, row));
    }

    void Plant(Vector2 cell)
    {
        float Chance(For use) => OpenLand.Chance(cell, (int)use);
        float indent = cell.Y % 2 == 0 ? 0.5f : 0;
        var at = cell + new Vector2(indent + 0.5f * Chance(For.AlongX), 0.7f * Chance(For.AlongY));
        bool isOnFloor = Array.Exists(Foot, it => IsFloor(at + it));
        if (isOnFloor || !IsNear(at, WoodDepth)) return;
        bool isLow = HidesFloor(at, YoungDepth), isTall = !HidesFloor(at, TallDepth);
        if (Chance(For.Gap) > (isTall ? 0.62f : 0.75f)) return;
        var kinds = low;
        if (!isLow) kinds = isTall ? tall : young;
        var colour = Colour.White;
        if (!IsNear(at, 2)) colour = IsNear(at, 4) ? new(0.72f, 0.72f, 0.8f) : new(0.45f, 0.45f, 0.55f); // darker deeper in the wood
        var tree = Object.AddChild("Tree", at);
        tree.Add(new SpriteRenderer
        {
            Sprite = kinds[(int)(Chance(For.Picture) * kinds.Length)], FlipX = Chance(For.Flip) > 0.5f, SortingLayer = Sorting.Player, Colour = colour,
        });
        tree.Add<SpriteOrder>();
        if (!isLow && IsNear(at, 2))
            Object.AddChild("Shade", at - new Vector2(0, 0.1f)).Add(new SpriteRenderer { Sprite = shade, SortingLayer = Sorting.Floor, Order = 6 });
    }

    /// <summary>Tells whether a tree would hide a unit: whether there is floor within so many tiles behind it, which is further up on the screen.</summary>
    bool HidesFloor(Vector2 at, int tiles)
    {
        for (int up = 1; up <= tiles; up++)
            if (Array.Exists(Crown, x => IsFloor(at + new Vector2(x, up)))) return true;
        return false;
    }

    /// <summary>Tells whether the floor is nearer to a place than so many tiles.</summary>
    bool IsNear(Vector2 at, float reach)
    {
        for (int i = 0; i < 12; i++)
            for (float far = 1; far <= reach; far++)
                if (IsFloor(AngleHelper.GetPos(at, 30 * i, far))) return true;
        return false;
    }

    bool IsFloor(Vector2 at) => LineHelper.PolyContainsPoint(floor, at);
}
