namespace LanternsBelow;

/// <summary>Keeps the hero, or what a scene shows, in view, and the view in the room. Its size has levels, so that pixels are whole on the screen.</summary>
public sealed class CameraManager : Component
{
    public static CameraManager? Instance { get => field.Living() ?? (field = Scene.Find<CameraManager>()); private set; }

    public const float Usual = 8; // roughly how many tiles fit on the screen from top to bottom
    public const float Shared = 15; // the same in a final fight, whose enemy is very large

    // How far the hero is moved from the middle of the screen to show his `partner` too, as a part of the way to the edge
    const float MostAside = 0.55f; // at most, to the sides and up
    const float MostBelow = 0.66f; // at most, down
    const float LeastLean = 0.4f; // for a partner who is too far away to be shown
    const float ReturnSpeed = 0.8f; // how fast he comes back as the partner moves away

    public float desiredUnitHeight = Usual;
    public int baseSizeLevel, minSizeLevel = -6, maxSizeLevel = 6;
    public float speedChangeSize = 3; // how fast the size changes smoothly, in a second
    public float charHeightAdj = 0.25f, cameraFollowSpeed = 5;
    public Room? actualRoom; // the room that limits the view
    public SceneObject? partner; // the object that is to be on the screen together with the hero
    readonly ShakeEffect shake = new();
    readonly KickEffect kick = new();
    readonly SteadyHeroEffect steady = new();
    readonly CameraZoomEffect zoom = new();
    readonly MadnessAbberationsEffect aberration = new();
    readonly FollowToObjectEffect follow = new();
    Vector2 targetOffset;
    float offsetSpeed, targetOrthoSize, screenHeight;
    int curSizeLevel;
    bool isChangingSize;

    public Camera mainCamera { get; private set; } = null!;
    public bool IsInit { get; private set; }
    public Vector2 OffsetPosition { get; set; } // how far beside the hero the camera looks now
    static float aspect => Camera.Picture.X / Camera.Picture.Y;

    public void Init()
    {
        Log.Message($"Screen resolution is: {Display.Size.X}x{Display.Size.Y}, DPI: {Display.DotsPerInch}");
        OffsetPosition = default;
        IsInit = true;
        SetSize(baseSizeLevel, false);
        FollowPlayer();
    }

    /// <summary>How many screen pixels a pixel of the world is wide. Below two, halves count too, or a small window would show a third less.</summary>
    public float GetSizeCoef(int levelSize)
    {
        float coef = Display.Size.Y / (desiredUnitHeight * Config.pixelsPerUnit);
        coef = (coef < 2 ? MathF.Round(2 * coef) / 2 : MathF.Round(coef)) + levelSize;
        if (coef >= 1) return coef;
        Log.Message("Minimum picture size reached");
        return 1;
    }

    /// <summary>Half the height of the view, in tiles.</summary>
    public float GetOrthSize(int levelSize) => Display.Size.Y * PixelHelper.pixelSizeOfUnit / (2 * GetSizeCoef(levelSize));

    public void SetSize(int levelSize, bool isSmoothly)
    {
        curSizeLevel = Math.Clamp(levelSize, minSizeLevel, maxSizeLevel);
        targetOrthoSize = GetOrthSize(curSizeLevel);
        isChangingSize = isSmoothly;
        if (!isSmoothly) mainCamera.Size = targetOrthoSize;
    }

    /// <summary>Tells whether a place is on the screen, with a small margin.</summary>
    public bool Shows(Vector2 place)
    {
        const float EdgeMargin = 0.25f;
        var half = new Vector2(aspect, 1) * mainCamera.Size - new Vector2(EdgeMargin);
        return Vector2.LessThanAll(Vector2.Abs(place - Position), half);
    }

    public void SetBaseSize() => SetSize(baseSizeLevel, false);
    public void SetSizeSmoothly(int level) => SetSize(level, true);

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

    public void FocusOnObject(SceneObject target) => Position = ClampAndAdjustPosition(target.Position);
    public void HardFocusOnPoint(Vector2 point) => Position = point;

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
        if (!partner.Exists()) return default;
        var way = (partner.Position - hero) / 2;
        return new(Lean(way.X, mainCamera.Size * aspect, MostAside), Lean(way.Y, mainCamera.Size, way.Y > 0 ? MostBelow : MostAside));

        // way: half-way to the partner on this axis; half: half of the screen; most: the part of that by which the camera may be moved
        static float Lean(float way, float half, float most)
        {
            float distance = MathF.Abs(way), furthest = most * half;
            float comesBack = ReturnSpeed * (distance - furthest);
            return MathF.CopySign(Math.Min(distance, Math.Max(LeastLean * half, furthest - comesBack)), way);
        }
    }

    /// <summary>Keeps the camera within the room; near its upper end it looks up the tall wall there.</summary>
    public Vector2 ClampAndAdjustPosition(Vector2 pos, bool noAdjustmentForBackground = false)
    {
        if (actualRoom.Living() is not { } room) return pos;
        var bounds = room.GetBoundsForCamera();
        var size = room.GetSizeForCamera();
        var half = new Vector2(aspect, 1) * mainCamera.Size;
        bool looksAside = OffsetPosition != default; // then it may look out of the room, up and down
        float x = size.X <= 2 * half.X ? room.center.X : Math.Clamp(pos.X, bounds.left + half.X, bounds.right - half.X);
        float y = pos.Y;
        if (size.Y <= 2 * half.Y) y = room.center.Y;
        else if (!looksAside) y = Math.Clamp(y, bounds.bottom + half.Y, bounds.top - half.Y);
        float wallTop = room.conf.backgroundHeight + room.conf.wallHeight;
        if (noAdjustmentForBackground || looksAside || half.Y >= wallTop || y <= room.center.Y) return new(x, y);

        // from the middle of the room (0) to the foot of its upper wall (1), the camera rises more and more, until it shows the top of the wall
        float nearness = (y - room.center.Y) / (room.roomRect.Size.Y / 2);
        float higher = y + nearness * (wallTop - half.Y - charHeightAdj);
        bool isPlaceSeen = higher - pos.Y <= half.Y;
        return new(x, isPlaceSeen ? higher : pos.Y + half.Y - charHeightAdj);
    }

    /// <summary>Looks beside the hero from now on; the way there takes a second for each unit.</summary>
    public void SetOffsetPlayer(Vector2 cameraOffset)
    {
        if (!IsInit) return;
        targetOffset = cameraOffset;
        offsetSpeed = 1;
    }

    /// <param name="force">ignored: a weaker shake is a shorter one</param>
    public void Shake(float force, float time)
    {
        if (IsInit) shake.Start(time);
    }

    public void StopShake() => shake.Stop();

    /// <summary>Moves the view by so many tiles for a moment.</summary>
    public void Kick(Vector2 way)
    {
        if (IsInit) kick.Start(way);
    }

    public void PlayAbberationsEffect(int level)
    {
        if (IsInit) aberration.Start(level);
    }

    public void StopAbberationsEffect() => aberration.Stop(mainCamera);

    public void ShowDeathEffects(Action callback)
    {
        if (!IsInit) return;
        UIFade.Behind(new(1, 0, 0, 0.3f), callback, 2);
        zoom.ZoomIn(mainCamera, callback: null, cofZoom: 2, timeZoom: 1);
        follow.noAdjustmentForBackground = true;
    }

    protected override void Wake()
    {
        Instance = this;
        mainCamera = Get<Camera>()!;
        SetBaseSize();
    }

    protected override void LateFrame()
    {
        if (screenHeight != Display.Size.Y) // the window has another size
        {
            if (screenHeight != 0) SetSize(curSizeLevel, false);
            screenHeight = Display.Size.Y;
        }
        if (!IsInit) return;
        if (DebugProps.debug && MiniMap.instance is not { IsShowing: true }) ZoomByKeys();
        if (isChangingSize)
        {
            mainCamera.Size += Math.Clamp(targetOrthoSize - mainCamera.Size, -speedChangeSize * Time.Delta, speedChangeSize * Time.Delta);
            isChangingSize = mainCamera.Size != targetOrthoSize;
        }
        if (OffsetPosition != targetOffset) OffsetPosition = OffsetPosition.Towards(targetOffset, offsetSpeed * Time.Delta);
        zoom.Update(mainCamera);
        if (follow.hasLostTarget) FollowPlayer(); // the target is gone, and with it the code that would have sent the camera back to the hero
        follow.Update(this);
        if (Time.Scale != 0)
            mainCamera.Offset = shake.Update() + kick.Update()
                + (PlayerManager.instancePlayer is { } player ? steady.Update(player.Position, Position) : default);
        aberration.Update(mainCamera);
    }

    /// <summary>Changes the size by keys, for developers.</summary>
    void ZoomByKeys()
    {
        if (Input.IsPressed(Key.KeypadPlus)) SetSizeSmoothly(curSizeLevel + 1);
        if (Input.IsPressed(Key.KeypadMinus)) SetSizeSmoothly(curSizeLevel - 1);
        if (Input.IsPressed(Key.Enter)) SetBaseSize(); // also that of the keypad
    }

    void ResetOffset() => OffsetPosition = targetOffset = default;
}

/// <summary>An area in which the camera looks beside the hero.</summary>
public sealed class CameraOffsetTrigger : Component
{
    public Vector2 cameraOffset;

    bool isStay; // whether the hero was in the area in this physics step
    bool isAddOffset; // whether the camera looks beside him for it

    protected override void PhysicsStep()
    {
        if (isStay != isAddOffset)
        {
            CameraManager.Instance?.SetOffsetPlayer(isStay ? cameraOffset : default);
            isAddOffset = isStay;
        }
        isStay = false;
    }

    protected override void ContactStayed(Collider mine, Collider other) => isStay |= other.Object.Tag == "Player";

    /// <summary>Looks at the hero again when he leaves the room from here.</summary>
    protected override void SwitchedOff()
    {
        if (isAddOffset) CameraManager.Instance?.SetOffsetPlayer(default);
        isStay = isAddOffset = false;
    }
}
