namespace LanternsBelow;

/// <summary>Keeps the hero in the picture, and the picture within the room.</summary>
public sealed class CameraManager : Component
{
    public static CameraManager? Instance { get => field.Living() ?? (field = Scene.Find<CameraManager>()); private set; }

    public Room? actualRoom;
    public bool isFollowingPlayer { get; private set; }

    public void Init() => FollowPlayer();
    public void FollowPlayer() => isFollowingPlayer = true;
    public void HardFocusOnPoint(Vector2 point) => Position = Clamp(point);
    public void FocusOnObject(SceneObject it) => Position = Clamp(it.Position);

    protected override void LateFrame()
    {
        if (isFollowingPlayer && PlayerManager.instancePlayer is { } player) Position = PixelHelper.SnapToPixel(Vector2.Lerp(Position, Clamp(player.Position), 0.15f));
    }

    Vector2 Clamp(Vector2 point)
    {
        if (actualRoom == null) return point;
        var (bounds, half) = (actualRoom.GetBoundsForCamera(), Camera.Picture / Sprite.PixelsPerUnit / 2);
        float Fit(float at, float low, float high, float margin) => high - low < 2 * margin ? (low + high) / 2 : Math.Clamp(at, low + margin, high - margin);
        return new(Fit(point.X, bounds.left, bounds.right, half.X), Fit(point.Y, bounds.bottom, bounds.top, half.Y));
    }
}
