namespace LanternsBelow;

/// <summary>Trees shoulder to shoulder wherever nobody can walk, and low ones where they would hide who walks behind them.</summary>
public sealed class Treeline : Component
{
    public Vector2[] floor = [];
    public Vector2 from, to;
    public Sprite[] tall = [], young = [], low = [];
    public Sprite? shade;

    protected override void Wake()
    {
        for (int row = (int)to.Y; row >= from.Y; row--)
            for (int i = (int)from.X; i <= to.X; i++)
            {
                Vector2 at = new(i + 0.5f * (row % 2 == 0 ? 1 : 0) + 0.5f * Dice(i, row, 1), row + 0.7f * Dice(i, row, 2));
                if (IsFloor(at) || IsFloor(at + new Vector2(0.6f, 0)) || IsFloor(at - new Vector2(0.6f, 0)) || IsFloor(at + new Vector2(0, 0.3f))
                    || IsFloor(at - new Vector2(0, 0.3f)) || !IsNear(at, 13)) continue;
                int free = 0;
                while (free < 5 && !IsFloor(at + new Vector2(0, free + 1)) && !IsFloor(at + new Vector2(-0.7f, free + 1)) && !IsFloor(at + new Vector2(0.7f, free + 1))) free++;
                var kinds = free >= 4 ? tall : free >= 2 ? young : low;
                if (Dice(i, row, 3) > (free >= 4 ? 0.62f : 0.75f)) continue;
                var tree = Object.AddChild("Tree", at);
                tree.Add(new SpriteRenderer
                {
                    Sprite = kinds[(int)(Dice(i, row, 4) * kinds.Length)], FlipX = Dice(i, row, 5) > 0.5f, SortingLayer = Sorting.Player,
                    Colour = IsNear(at, 2) ? Colour.White : IsNear(at, 4) ? new(0.72f, 0.72f, 0.8f) : new(0.45f, 0.45f, 0.55f)
                });
                tree.Add<SpriteOrder>();
                if (shade != null && free >= 2 && IsNear(at, 2))
                    Object.AddChild("Shade", at - new Vector2(0, 0.1f)).Add(new SpriteRenderer { Sprite = shade, SortingLayer = Sorting.Floor, Order = 6 });
            }
    }

    static float Dice(int x, int y, int kind)
    {
        float number = MathF.Sin(x * 12.99f + y * 78.23f + kind * 37.7f) * 43758.55f;
        return number - MathF.Floor(number);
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
