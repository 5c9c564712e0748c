using static Engine.Vectors;

namespace LanternsBelow;

/// <summary>The parts of which a room is drawn on the map: the floor, and a line around it with cut corners.</summary>
public sealed partial class MiniMap
{
    const float Line = Canvas.Pixel; // width of a line
    const float Notch = 2 * Line; // size of the cut at a corner

    /// <summary>The floor of a room as rectangles: equal rows of tiles make one.</summary>
    static IEnumerable<Bounds> FloorOf(RoomArea area)
    {
        for (int y = 0, top; y < area.height; y = top)
        {
            top = y + 1;
            while (top < area.height && IsSameRow(y, top)) top++;
            for (int x = 0, right; x < area.width; x = right)
            {
                right = x + 1;
                while (right < area.width && area.IsFloor(right, y) == area.IsFloor(x, y)) right++;
                if (area.IsFloor(x, y)) yield return new(new(x, y), new(right, top));
            }
        }

        bool IsSameRow(int a, int b) => Enumerable.Range(0, area.width).All(x => area.IsFloor(x, a) == area.IsFloor(x, b));
    }

    /// <summary>Draws the lines around a room, just inside its edge.</summary>
    void DrawOutline(MappedRoom mapped)
    {
        var corners = mapped.room.conf.floorVerts;
        int count = corners.Length;
        // 1 if the corners go round the room counterclockwise, -1 if clockwise
        float turn = MathF.Sign(Enumerable.Range(0, count).Sum(i => Cross(corners[i], corners[(i + 1) % count])));
        Vector2 Corner(int i) => mapped.room.Position + corners[(i + count) % count];
        Vector2 Way(int i) => (Corner(i + 1) - Corner(i)).Normalized(); // from this corner to the next
        bool SticksOut(int i) => Cross(Way(i - 1), Way(i)) * turn > 0;
        for (int i = 0; i < count; i++)
        {
            Vector2 from = Corner(i), to = Corner(i + 1), way = Way(i);
            Vector2 inwards = new Vector2(-way.Y, way.X) * turn;
            bool isCutAtStart = SticksOut(i), isCutAtEnd = SticksOut(i + 1);
            mapped.walls.Add(AddPart(mapped.container, Colour.White, () =>
                Span(Place(from) + way * GapAt(isCutAtStart), Place(to) - way * GapAt(isCutAtEnd) + inwards * Line)));
            if (isCutAtStart) CutCorner(mapped, from, way, -Way(i - 1));
        }

        // how far from its corner a line begins; at an inner corner, the two lines overlap
        float GapAt(bool isCut)
        {
            if (!isCut) return -Line;
            return IsMicro ? 0 : Notch;
        }
    }

    /// <summary>
    /// Cuts a corner that sticks out, except on the small map: a dark square (..) hides the floor there, and two short lines (==) join the long ones (##).
    /// <code>
    /// ....==########
    /// ....==
    /// ======
    /// ##
    /// ##
    /// </code>
    /// </summary>
    /// <param name="a">the direction of one line, away from the corner; <paramref name="b"/> is that of the other</param>
    void CutCorner(MappedRoom mapped, Vector2 corner, Vector2 a, Vector2 b)
    {
        AddPart(mapped.container, Tone.Ink, () => IsMicro ? default : Span(Place(corner), Place(corner) + (a + b) * Notch));
        AddShortLine(a, b);
        AddShortLine(b, a);

        void AddShortLine(Vector2 aside, Vector2 along) => mapped.walls.Add(AddPart(mapped.container, Colour.White, () =>
            IsMicro ? default : Span(Place(corner) + aside * Notch, Place(corner) + (aside + along) * (Notch + Line))));
    }

    static Bounds Span(Vector2 a, Vector2 b) => new(Vector2.Min(a, b), Vector2.Max(a, b));
    Bounds Between(Vector2 from, Vector2 to) => new(Place(from), Place(to));

    static Image AddPart(SceneObject above, Colour colour, Func<Bounds> place)
    {
        var part = above.AddImage("Part", null, new() { Anchor = default, Pivot = default });
        part.Colour = colour;
        part.Object.Add(new MapPiece { place = place }).Lay();
        return part;
    }
}
