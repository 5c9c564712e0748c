namespace LanternsBelow;

/// <summary>Where the camera stands: at the hero or the target of a scene, and as far as possible within the room.</summary>
public sealed partial class CameraManager
{
    const float OffsetSpeed = 1; // tiles in a second

    public float cameraFollowSpeed = 5;
    public float charHeightAdj = 0.25f; // tiles by which it looks up less than it could, so that the hero does not stand on the edge
    public Room? actualRoom; // the room that limits the view

    /// <summary>What is to be on the screen together with the hero: a boss who fights from afar would strike from outside the picture.</summary>
    public SceneObject? partner;

    readonly FollowToObjectEffect follow = new();
    Vector2 targetOffset;

    /// <summary>How far beside the hero the camera looks now.</summary>
    public Vector2 OffsetPosition { get; set; }

    public void FollowPlayer() => FollowPlayer(cameraFollowSpeed, null);

    /// <param name="callback">called when the hero is nearly reached; an earlier callback that still waits is dropped</param>
    public void FollowPlayer(float cameraFollowSpeed, Action? callback)
    {
        if (!IsInit) return;
        ResetOffset();
        follow.FollowPlayer(cameraFollowSpeed, callback);
        GameplayUIView.SetActiveView(true);
    }

    /// <param name="isUnlim">goes on after it has been reached</param>
    public void FollowToObject(SceneObject target, bool isUnlim, float speed, Action? callback, bool isHideUI = false)
    {
        if (!IsInit) return;
        ResetOffset();
        follow.FollowThing(target, isUnlim, speed, callback);
        GameplayUIView.SetActiveView(!isHideUI);
    }

    public void StopFollow()
    {
        if (!IsInit) return;
        ResetOffset();
        follow.Stop();
    }

    void ResetOffset() => OffsetPosition = targetOffset = default;

    /// <summary>Looks beside the hero from now on.</summary>
    public void SetOffsetPlayer(Vector2 cameraOffset)
    {
        if (IsInit) targetOffset = cameraOffset;
    }

    void Move()
    {
        if (OffsetPosition != targetOffset) OffsetPosition = OffsetPosition.Towards(targetOffset, OffsetSpeed * Time.Delta);
        if (follow.hasLostTarget) FollowPlayer(); // the target is gone, and with it the code that would have sent the camera back to the hero
        follow.Update(this);
    }

    public void FocusOnObject(SceneObject target) => Position = ClampAndAdjustPosition(target.Position);
    public void HardFocusOnPoint(Vector2 point) => Position = point;

    /// <summary>Tells whether a place is on the screen, with a small margin.</summary>
    public bool Shows(Vector2 place)
    {
        const float EdgeMargin = 0.25f;
        var half = new Vector2(aspect, 1) * mainCamera.Size - new Vector2(EdgeMargin);
        return Vector2.LessThanAll(Vector2.Abs(place - Position), half);
    }

    public Vector2 GetCenterOnPlayer(bool noAdjustmentForBackground = false) =>
        PlayerManager.instancePlayer is { } player
            ? ClampAndAdjustPosition(player.Center + OffsetPosition + LeanFrom(player.Center), noAdjustmentForBackground) : Position;

    /// <summary>
    /// How far the camera is moved from the hero: half-way to his partner, as long as both fit on the screen. When the partner goes further away, the camera
    /// comes back towards the hero bit by bit. With 8 tiles from the middle of the screen to its edge: 3 tiles for a partner who is 6 tiles away, 3.9 for one
    /// who is 10 tiles away, and 3.2 for one who is further away than 12.
    /// </summary>
    Vector2 LeanFrom(Vector2 hero)
    {
        // the most by which the camera may be moved, as a part of the way from the middle of the screen to its edge
        const float MostAside = 0.55f; // to the sides and down, where he is seen higher up
        const float MostAbove = 0.66f; // up, where he is seen further below
        const float Least = 0.4f; // for a partner who is too far away to be shown
        const float ReturnSpeed = 0.8f; // how fast it comes back as the partner moves away
        if (!partner.Exists()) return default;
        var halfWay = (partner.Position - hero) / 2;
        return new(Lean(halfWay.X, mainCamera.Size * aspect, MostAside), Lean(halfWay.Y, mainCamera.Size, halfWay.Y > 0 ? MostAbove : MostAside));

        static float Lean(float halfWay, float toEdge, float most)
        {
            float distance = MathF.Abs(halfWay), furthest = most * toEdge;
            float comesBack = ReturnSpeed * (distance - furthest);
            return MathF.CopySign(Math.Min(distance, Math.Max(Least * toEdge, furthest - comesBack)), halfWay);
        }
    }

    /// <summary>Keeps the camera within the room. Near the upper end it looks up, as the wall there may be taller than the screen.</summary>
    public Vector2 ClampAndAdjustPosition(Vector2 pos, bool noAdjustmentForBackground = false)
    {
        if (actualRoom.Living() is not { } room) return pos;
        var half = new Vector2(aspect, 1) * mainCamera.Size; // of the screen
        bool looksAside = OffsetPosition != default;
        var within = Clamp(pos, room, half, isHeightFree: looksAside);
        float wallTop = room.conf.backgroundHeight + room.conf.wallHeight;
        bool isWallTaller = half.Y < wallTop, isInUpperHalf = within.Y > room.center.Y;
        return isWallTaller && isInUpperHalf && !looksAside && !noAdjustmentForBackground ? within with { Y = LookUp(pos.Y, within.Y, room, wallTop, half.Y) }
            : within;
    }

    /// <summary>Keeps the screen within the room; if it is larger than that, in the middle of it.</summary>
    static Vector2 Clamp(Vector2 pos, Room room, Vector2 half, bool isHeightFree)
    {
        var bounds = room.GetBoundsForCamera();
        var size = room.GetSizeForCamera();
        float x = size.X <= 2 * half.X ? room.center.X : Math.Clamp(pos.X, bounds.left + half.X, bounds.right - half.X);
        if (size.Y <= 2 * half.Y) return new(x, room.center.Y);
        return new(x, isHeightFree ? pos.Y : Math.Clamp(pos.Y, bounds.bottom + half.Y, bounds.top - half.Y));
    }

    /// <summary>Raises the camera more and more on the way from the middle of the room to its upper wall, until it shows the top of that.</summary>
    /// <param name="wanted">what is to be seen; it stays on the screen</param>
    float LookUp(float wanted, float within, Room room, float wallTop, float half)
    {
        float nearness = (within - room.center.Y) / (room.roomRect.Size.Y / 2); // from 0 in the middle to 1 at the foot of the wall
        float higher = within + nearness * (wallTop - half - charHeightAdj);
        bool isWantedSeen = higher - wanted <= half;
        return isWantedSeen ? higher : wanted + half - charHeightAdj;
    }
}
