namespace LanternsBelow;

/// <summary>
/// Which tiles of a room are floor. PERF: planning compares rooms again and again, so each row of tiles is a number with a bit for every tile, and whole rows
/// are compared at once.
/// </summary>
public sealed class RoomArea
{
    const int RowBits = 64; // in an ulong
    const int EdgeBits = 8; // how many bits are left free at both ends of each row, for the gap around the floor

    public readonly int width, height; // tiles
    readonly ulong[] rows; // the bit of tile x is number x + EdgeBits
    readonly Dictionary<int, ulong[]> wider = []; // what Widened has worked out already, by the gap

    /// <param name="floorVerts">the corners of the floor; the lowest and leftmost are 0</param>
    public RoomArea(Vector2[] floorVerts, string roomName)
    {
        var size = LineHelper.GetMinRect(floorVerts).Max;
        width = (int)size.X;
        height = (int)size.Y;
        if (width <= 0) Log.Error($"Floor width is 0 for room {roomName}");
        if (height <= 0) Log.Error($"Floor height is 0 for room {roomName}");
        const int MaxWidth = RowBits - 2 * EdgeBits;
        if (width > MaxWidth) throw new ArgumentException($"Room {roomName} is wider than {MaxWidth} tiles");
        rows = new ulong[Math.Max(0, height)];
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
            {
                Vector2 middleOfTile = new(x + 0.5f, y + 0.5f);
                if (LineHelper.PolyContainsPoint(floorVerts, middleOfTile)) rows[y] |= 1ul << (x + EdgeBits);
            }
    }

    public bool IsFloor(int x, int y)
    {
        bool isInside = x >= 0 && x < width && y >= 0 && y < height;
        return isInside && HasBit(rows[y], x);
    }

    static bool HasBit(ulong row, int x) => (row >> (x + EdgeBits) & 1) != 0;

    /// <summary>Tells whether a place is in a column of the room, with no floor from there upwards.</summary>
    public bool IsAboveAllFloor(int x, int y)
    {
        if (x < 0 || x >= width) return false;
        while (y < height && !IsFloor(x, y)) y++;
        return y >= height;
    }

    /// <summary>Tells whether a tile is floor, or has floor within the gap, which is a number of tiles. Corners count too.</summary>
    public bool IsTileOccupied(int x, int y, int gap)
    {
        bool isNear = x >= -gap && x < width + gap && y >= -gap && y < height + gap;
        return isNear && HasBit(Widened(gap)[y + gap], x);
    }

    /// <summary>Tells whether the floor of another room lies on this one, or within the gap of it.</summary>
    /// <param name="dx">how many tiles the other room's lower left corner lies to the right of this one's</param>
    /// <param name="dy">how many tiles it lies above</param>
    public bool Overlaps(RoomArea other, int dx, int dy, int gap)
    {
        if (dx >= width + gap || dx + other.width <= -gap) return false;
        var widened = Widened(gap);
        int firstRow = Math.Max(0, -gap - dy); // of the other room
        int endRow = Math.Min(other.height, height + gap - dy);
        for (int y = firstRow; y < endRow; y++)
        {
            ulong otherRow = dx >= 0 ? other.rows[y] << dx : other.rows[y] >> -dx;
            if ((widened[y + dy + gap] & otherRow) != 0) return true;
        }
        return false;
    }

    /// <summary>Tells whether floor lies on some of these tiles, or within the gap of them.</summary>
    public bool Overlaps(in ZoneGeneration.MinMaxCoord tiles, int gap)
    {
        int left = Math.Max(tiles.xMin, -gap), right = Math.Min(tiles.xMax, width + gap);
        if (left >= right) return false;
        ulong columns = ((1ul << (right - left)) - 1) << (left + EdgeBits); // a row in which all tiles from left to right have their bits
        var widened = Widened(gap);
        int firstRow = Math.Max(tiles.yMin, -gap), endRow = Math.Min(tiles.yMax, height + gap);
        for (int y = firstRow; y < endRow; y++)
            if ((widened[y + gap] & columns) != 0) return true;
        return false;
    }

    /// <summary>The rows of a floor that reaches further on all sides, by the gap. Row y of the room is row y + gap here.</summary>
    ulong[] Widened(int gap)
    {
        if (wider.TryGetValue(gap, out var known)) return known;
        var widened = new ulong[height + 2 * gap];
        for (int y = 0; y < height; y++)
        {
            ulong row = 0;
            for (int shift = 0; shift <= gap; shift++) row |= rows[y] << shift | rows[y] >> shift; // to the right and to the left
            for (int i = 0; i <= 2 * gap; i++) widened[y + i] |= row; // in the rows from y - gap to y + gap of the room
        }
        wider[gap] = widened;
        return widened;
    }
}
