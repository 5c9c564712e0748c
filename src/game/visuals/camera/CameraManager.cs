namespace LanternsBelow;

/// <summary>Keeps the hero, or what a scene shows, in view. How much is seen has levels, so that pixels are whole on the screen.</summary>
public sealed partial class CameraManager : Component
{
    public const float Usual = 8; // roughly how many tiles fit on the screen from top to bottom
    public const float Shared = 15; // the same in a final fight, whose enemy is very large

    public float desiredUnitHeight = Usual;
    public int baseSizeLevel, minSizeLevel = -6, maxSizeLevel = 6;
    public float speedChangeSize = 3; // how fast the size changes smoothly, in a second

    int curSizeLevel;
    float targetOrthoSize;
    bool isChangingSize;
    float screenHeight; // for which the size was made

    readonly ShakeEffect shake = new();
    readonly KickEffect kick = new();
    readonly SteadyHeroEffect steady = new();
    readonly CameraZoomEffect zoom = new();
    readonly MadnessAbberationsEffect aberration = new();

    public static CameraManager? Instance { get => field.Living() ?? (field = Scene.Find<CameraManager>()); private set; }
    public Camera mainCamera { get; private set; } = null!;
    public bool IsInit { get; private set; }
    static float aspect => Camera.Picture.X / Camera.Picture.Y;

    protected override void Wake()
    {
        Instance = this;
        mainCamera = Get<Camera>()!;
        SetBaseSize();
    }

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

    public void SetBaseSize() => SetSize(baseSizeLevel, false);
    public void SetSizeSmoothly(int level) => SetSize(level, true);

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
        zoom.Update(mainCamera);
        Move();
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
}
