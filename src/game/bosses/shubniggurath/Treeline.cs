namespace LanternsBelow;

/// <summary>Trees shoulder to shoulder wherever nobody can walk, and low ones where they would hide who walks behind them.</summary>
public sealed class Treeline : Component
{
    public Vector2 from, to;
    public Sprite[] tall = [], young = [], low = [];
    public Sprite? shade;

    Vector2[] floor = null!;

    protected override void Wake()
    {
        floor = Object.GetAbove<Room>()!.conf.floorVerts;
        for (int row = (int)to.Y; row >= from.Y; row--)
            for (int i = (int)from.X; i <= to.X; i++)
            {
                Vector2 cell = new(i, row), at = cell + new Vector2(0.5f * (row % 2 == 0 ? 1 : 0) + 0.5f * OpenLand.Chance(cell, 1), 0.7f * OpenLand.Chance(cell, 2));
                if (IsFloor(at) || IsFloor(at + new Vector2(0.6f, 0)) || IsFloor(at - new Vector2(0.6f, 0)) || IsFloor(at + new Vector2(0, 0.3f))
                    || IsFloor(at - new Vector2(0, 0.3f)) || !IsNear(at, 13)) continue;
                int free = 0;
                while (free < 5 && !IsFloor(at + new Vector2(0, free + 1)) && !IsFloor(at + new Vector2(-0.7f, free + 1)) && !IsFloor(at + new Vector2(0.7f, free + 1))) free++;
                var kinds = free >= 4 ? tall : free >= 2 ? young : low;
                if (OpenLand.Chance(cell, 3) > (free >= 4 ? 0.62f : 0.75f)) continue;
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
    }

    bool IsNear(Vector2 at, float reach)
    {
        for (int i = 0; i < 12; i++)
            for (float far = 1; far <= reach; far++)
                if (IsFloor(at + far * new Vector2(MathF.Cos(i * MathF.PI / 6), MathF.Sin(i * MathF.PI / 6)))) return true;
        return false;
    }

    bool IsFloor(Vector2 at) => LineHelper.PolyContainsPoint(floor, at);
}
