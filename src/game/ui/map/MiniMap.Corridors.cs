using LanternsBelow.ZoneGeneration;

namespace LanternsBelow;

/// <summary>The corridors on the map. One that leads to an unknown room is only a short piece with a question mark.</summary>
public sealed partial class MiniMap
{
    /// <summary>How much of a corridor is drawn: of a partial one, only a short piece; of a stub nothing, since it would give a secret door away.</summary>
    public enum MappedCorridorType { NotBuilt, Stub, Partial, Full }

    public sealed class MappedCorridor(CorridorDisposition corridorDisp, SceneObject container)
    {
        public readonly CorridorDisposition corridorDisp = corridorDisp;
        public readonly SceneObject container = container;
        public MappedCorridorType type;

        /// <summary>The index of the door at which a short piece begins; -1 for a whole corridor.</summary>
        public int beginningDoorIndex = -1;
    }

    const float partialCorridorLength = 2; // tiles of a short piece
    const float questionDistance = 1.2f; // tiles from its end to the question mark

    readonly Dictionary<CorridorDisposition, MappedCorridor> corridors = [];

    public MappedCorridorType GetCorridorType(Room a, Room b)
    {
        foreach (var mapped in corridors.Values)
            if (mapped.corridorDisp.doors.All(door => door.roomDisposition.room == a || door.roomDisposition.room == b)) return mapped.type;
        return MappedCorridorType.NotBuilt;
    }

    void DrawCorridors()
    {
        foreach (var corridor in plan.corridors)
        {
            bool isPlanned = corridor.assignment is CorridorAssignment.Straight or CorridorAssignment.Bent;
            if (!isPlanned || corridor.doors is not [var first, var second]) continue;
            bool isFirstSeen = showAll || first.roomDisposition.room.isVisited;
            bool isSecondSeen = showAll || second.roomDisposition.room.isVisited;
            var area = new Bounds(new(corridor.rect.xMin, corridor.rect.yMin), new(corridor.rect.xMax, corridor.rect.yMax));
            if (!isFirstSeen && !isSecondSeen || !IsWithinViewport(area)) CorridorHide(corridor);
            else if (isFirstSeen && isSecondSeen) CorridorShow(corridor, MappedCorridorType.Full);
            else
            {
                int seenDoor = isFirstSeen ? 0 : 1;
                bool isSecret = corridor.doors[seenDoor].door.IsSecret();
                CorridorShow(corridor, isSecret ? MappedCorridorType.Stub : MappedCorridorType.Partial, seenDoor);
            }
        }
    }

    void CorridorHide(CorridorDisposition corridor) => corridors.GetValueOrDefault(corridor)?.container.Active = false;

    void CorridorShow(CorridorDisposition corridor, MappedCorridorType type, int beginningDoor = -1)
    {
        if (!corridors.TryGetValue(corridor, out var mapped))
        {
            string name = $"C_{corridor.doors[0].roomDisposition.room.roomName}_{corridor.doors[1].roomDisposition.room.roomName}";
            mapped = corridors[corridor] = new(corridor, roomsContainer.AddElement(name, Rect.Fill()));
            mapped.container.MoveTo(0); // below the rooms
        }
        mapped.container.Active = true;
        if (mapped.type == type && mapped.beginningDoorIndex == beginningDoor) return;
        mapped.type = type;
        mapped.beginningDoorIndex = beginningDoor;
        foreach (var old in mapped.container.Children.ToArray()) old.Destroy();
        if (type == MappedCorridorType.Full) DrawWhole(mapped);
        else if (type == MappedCorridorType.Partial) DrawShortPiece(mapped, corridor.doors[beginningDoor]);
    }

    void DrawWhole(MappedCorridor mapped)
    {
        var corridor = mapped.corridorDisp;
        Vector2 from = Middle(corridor.doors[0]), to = Middle(corridor.doors[1]);
        if (corridor.assignment == CorridorAssignment.Bent)
        {
            var corner = corridor.doors[0].lineDir == LineDir.Horizontal ? new Vector2(from.X, to.Y) : new(to.X, from.Y);
            DrawLeg(mapped, from, corner, isBent: true);
            DrawLeg(mapped, to, corner, isBent: true);
        }
        else DrawLeg(mapped, from, to);
    }

    void DrawShortPiece(MappedCorridor mapped, DoorDisposition door)
    {
        Vector2 from = Middle(door), outwards = -door.door.Inwards;
        DrawLeg(mapped, from, from + outwards * partialCorridorLength);
        AddSign("secret", mapped.container, from + outwards * (partialCorridorLength + questionDistance)); // the picture of a question mark
    }

    /// <summary>Draws a straight piece of a corridor.</summary>
    /// <param name="isBent">whether the corridor bends at the end of the piece, which then also fills the corner</param>
    void DrawLeg(MappedCorridor mapped, Vector2 from, Vector2 to, bool isBent = false) => AddPart(mapped.container, Tone.Line, () =>
    {
        var along = (to - from).Normalized();
        float halfWidth = IsMicro ? Line : 3 * Line;
        var across = new Vector2(MathF.Abs(along.Y), MathF.Abs(along.X)) * halfWidth;
        var start = Place(from);
        var end = Place(to) + (isBent ? along * halfWidth : default);
        return Span(Vector2.Min(start, end) - across, Vector2.Max(start, end) + across);
    });

    static Vector2 Middle(DoorDisposition door) => (door.point1.ToVector2() + door.point2.ToVector2()) / 2;
}
