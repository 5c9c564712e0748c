namespace LanternsBelow;

/// <summary>What stops a jump: a roll (Flip) passes over low things only; a teleport over everything that was put into the room.</summary>
public enum TeleportMode { Teleport, Flip }

/// <summary>Finds where a roll or a teleport ends: as far as it reaches, on the floor, and where nothing stands.</summary>
public sealed class TeleportCalculator(Room room, Vector2 originPoint, Vector2 vector, float maxDistance, float feetRadius, TeleportMode mode)
{
    /// <summary>An obstacle on the way. The hero's feet touch it from <see cref="hitIn"/> to <see cref="hitOut"/>, in tiles from the start.</summary>
    sealed class RaycastedBounds(RayHit hit)
    {
        public readonly SceneObject sceneObject = hit.Object;
        public readonly RoomItem? item = hit.Object.GetAbove<RoomItem>();
        public readonly float hitIn = hit.Distance;
        public float hitOut = hit.Distance;
    }

    const float CastSlack = 0.002f; // tiles by which the cast back is thinner, so that it meets nothing that the first one has only brushed

    /// <summary>Tiles. For a shorter jump, other directions are tried.</summary>
    const float LeastJump = 1;
    const float LeastGain = 0.5f; // tiles that a jump in another direction must be longer than twice the first one

    static readonly Layer obstaclesMask = Layers.Border | Layers.Item | Layers.Wall | Layers.Gap | Layers.Veil;
    static readonly RayHit[] hits = new RayHit[64];
    static readonly Collider[] touched = new Collider[32];

    readonly List<RaycastedBounds> obstacles = []; // in the order in which the hero meets them

    /// <summary>Finds where a hero's jump ends. If a wall would stop him at once, he jumps up to 45 degrees beside his direction, along the wall.</summary>
    /// <param name="direction">where the player wants to go; afterwards, where the hero goes</param>
    public static Vector2 FindEnd(UnitPlayer player, Room room, ref Vector2 direction, float maxDistance, TeleportMode mode, out float distance)
    {
        float wantedAngle = AngleHelper.Vector2EulerZ(direction);
        var end = EndOf(direction, out distance);
        for (int turn = 15; turn <= 45 && distance < LeastJump; turn += 15)
            foreach (int degrees in (ReadOnlySpan<int>)[turn, -turn])
            {
                var otherDirection = AngleHelper.DegreeToVector(wantedAngle + degrees);
                var otherEnd = EndOf(otherDirection, out float otherDistance);
                if (otherDistance <= 2 * distance + LeastGain) continue;
                end = otherEnd;
                distance = otherDistance;
                direction = otherDirection;
            }
        return end;

        Vector2 EndOf(Vector2 way, out float length) =>
            new TeleportCalculator(room, player.Feet, way, maxDistance, player.circleCollider.Radius, mode).CalculateFinishPoint(out length);
    }

    /// <summary>Finds where the feet end, on the grid of pixels.</summary>
    public Vector2 CalculateFinishPoint(out float distance)
    {
        var target = StayOnFloor(originPoint + vector * maxDistance);
        distance = Vector2.Distance(target, originPoint);
        FindObstacles(target, distance);
        int blocking = obstacles.FindIndex(StopsJump);
        if (blocking >= 0) target = SearchValidPosition(blocking);
        else if (obstacles.Count > 0 && !IsFree(target)) target = SearchValidPosition(obstacles.Count - 1); // the hero would end on the last one
        target = PixelHelper.SnapToPixel(target);
        distance = Vector2.Distance(target, originPoint);
        return target;
    }

    bool StopsJump(RaycastedBounds obstacle) =>
        mode == TeleportMode.Teleport ? obstacle.item == null : obstacle.item is not { isLower: true };

    /// <summary>Returns the target, or the place where the way to it leaves the floor.</summary>
    Vector2 StayOnFloor(Vector2 target)
    {
        Vector2 from = originPoint - room.Position, to = target - room.Position;
        if (!room.IsPointWithinRoom(originPoint)) return room.IsPointWithinRoom(target) ? target : originPoint;
        return LineHelper.GetLineIntersectionWithPoly(room.conf.floorVerts, from, to, out var border) ? border + room.Position : target;
    }

    /// <summary>Collects the obstacles: a cast from the start finds where each begins, and one back from the end finds where it ends.</summary>
    void FindObstacles(Vector2 target, float distance)
    {
        int count = Physics.CircleCast(originPoint, feetRadius, vector, distance, obstaclesMask, hits);
        foreach (var hit in hits.AsSpan(0, count))
            if (!hit.Collider.IsTrigger && Find(hit.Object) == null) obstacles.Add(new(hit));
        if (obstacles.Count == 0) return;
        count = Physics.CircleCast(target, feetRadius - CastSlack, -vector, distance, obstaclesMask, hits);
        foreach (var hit in hits.AsSpan(0, count))
        {
            if (hit.Collider.IsTrigger) continue;
            if (Find(hit.Object) is { } obstacle) obstacle.hitOut = Math.Max(obstacle.hitOut, distance - hit.Distance);
            else Log.Error($"Found the closest side of the collider for the Game Object '{hit.Object.Name}' but couldn't find the opposite side");
        }
    }

    RaycastedBounds? Find(SceneObject thing) => obstacles.Find(it => it.sceneObject == thing);

    /// <summary>Tells whether the hero can stand at a place.</summary>
    bool IsFree(Vector2 target)
    {
        int count = Physics.OverlapCircle(target, feetRadius, obstaclesMask, touched);
        GizmosHelper.AddCircle(target, feetRadius);
        return !Array.Exists(touched[..count], it => !it.IsTrigger);
    }

    /// <summary>Finds a place before this obstacle, or before an earlier one if nobody can stand in between.</summary>
    /// <param name="index">of the obstacle</param>
    Vector2 SearchValidPosition(int index)
    {
        while (index > 0 && obstacles[index].hitIn <= EndOfThoseBefore(index)) index--;
        // a little before the obstacle, but not back on an earlier one if the gap is narrow
        float distance = Math.Max(EndOfThoseBefore(index), obstacles[index].hitIn - feetRadius);
        return originPoint + vector * distance;
    }

    /// <summary>Returns how far from the start all obstacles before this one are passed.</summary>
    float EndOfThoseBefore(int index)
    {
        float end = 0;
        for (int i = 0; i < index; i++) end = Math.Max(end, obstacles[i].hitOut);
        return end;
    }
}
