namespace LanternsBelow;

/// <summary>Draws the pointer, and the cross that shows where a shot or an aimed spell will go.</summary>
public sealed class UICursorView : Component
{
    const float offsetLimitCurs = 8; // the least distance from the edge of the screen, in units of the canvas

    // How the cross shows a hit: it grows and changes its colour for a moment
    const float HitSeconds = 0.12f;
    const float HitScale = 1.3f;
    static readonly Colour HitTint = new(2, 0.75f, 0.45f);

    // The same for a hit that has killed the enemy
    const float KillSeconds = 0.25f;
    const float KillScale = 1.7f;
    static readonly Colour KillTint = new(2, 0.3f, 0.3f);

    public static UICursorView? Instance { get => field.Living(); private set; }

    public Image uiCursor = null!, aimCursor = null!;
    public float cursorGamepadDistance = 2; // tiles from the hero to the cross while a gamepad is used

    Vector2 lastPointer; // in the last frame
    double hitUntil, killUntil; // until when the cross shows a hit

    /// <summary>The size of a pixel of the game's pictures on the canvas.</summary>
    static float CanvasPerPixel => Canvas.Screen.Size.Y / Camera.Picture.Y;

    public static void Build(SceneObject it)
    {
        Image Add(string sprite)
        {
            var picture = Sheet.Load("interface/pieces").Sprites[sprite];
            var image = it.AddImage(sprite, picture, Rect.At(default, default, new Vector2(picture.Width, picture.Height) * CanvasPerPixel));
            image.Get<Rect>()!.Pivot = new(0.5f);
            image.TakesPointer = false;
            return image;
        }

        it.Add(new UICursorView { uiCursor = Add("pointer"), aimCursor = Add("aim") });
    }

    /// <summary>Enlarges and colours the cross for a moment after a shot has hit an enemy.</summary>
    /// <param name="isLast">whether the shot has killed it</param>
    public void ShowHit(bool isLast = false)
    {
        if (isLast) killUntil = Time.Now + KillSeconds;
        else hitUntil = Time.Now + HitSeconds;
    }

    public void SetStateView(CursorType type)
    {
        uiCursor.Enabled = type == CursorType.UI;
        aimCursor.Enabled = type == CursorType.Aim;
        Display.HoldsPointer = aimCursor.Enabled;
    }

    protected override void Wake()
    {
        if (Instance != null)
        {
            Object.Active = false;
            return;
        }
        Instance = this;
        Display.HidesCursor = true;
        SetStateView(GlobalInputManager.HasMouse ? GlobalInputManager.currentCursorType : CursorType.None);
    }

    protected override void Destroyed()
    {
        if (Instance == null) Display.HidesCursor = Display.HoldsPointer = false; // Instance is null once it is destroyed, so no other one is in use
    }

    protected override void LateFrame()
    {
        var pointer = Input.Pointer * CanvasPerPixel;
        HideWhileKeysAreUsed(pointer);
        if (Time.Now < killUntil) ShowCross(KillTint, KillScale);
        else if (Time.Now < hitUntil) ShowCross(HitTint, HitScale);
        else ShowCross(Colour.White, 1);
        var size = uiCursor.Get<Rect>()!.Size;
        Place(uiCursor, pointer + new Vector2(size.X, -size.Y) / 2); // its tip is its upper left corner
        var player = PlayerManager.instancePlayer;
        bool hasPad = GlobalInputManager.currentInputDeviceType == InputDeviceType.XJoystick;
        bool followsPointer = !hasPad || player is { heroType: HeroType.Professor }; // the Professor aims no spell
        if (followsPointer) Place(aimCursor, CheckPositionCursor(pointer));
        else if (player != null) AimWithPad(player);
    }

    void ShowCross(Colour tint, float scale)
    {
        aimCursor.Tint = tint;
        aimCursor.Get<Rect>()!.Scale = new(scale);
    }

    /// <summary>Hides the pointer while keys are used, since it may cover words, until the mouse is moved.</summary>
    void HideWhileKeysAreUsed(Vector2 pointer)
    {
        if (pointer != lastPointer || Input.IsPressed(Key.MouseLeft)) uiCursor.Tint = Colour.White;
        else
            foreach (var key in GlobalInputManager.interfaceActions.Actions)
                if (key.IsPressed) uiCursor.Tint = Colour.Clear;
        lastPointer = pointer;
    }

    /// <summary>Lets the cross circle the hero while a spell is being aimed.</summary>
    void AimWithPad(UnitPlayer player)
    {
        Place(aimCursor, PlaceAround(player, player.input.attackVector, cursorGamepadDistance));
        var keys = GlobalInputManager.playerActions;
        static bool IsAimed(InputAction spell) => spell.IsHeld && !spell.IsPressed; // not in the frame in which the key goes down
        bool isAiming = IsAimed(keys.spell1) || player.heroType == HeroType.Witch && IsAimed(keys.spell2);
        aimCursor.Enabled = GamePlayStateManager.IsHeroFree && isAiming;
    }

    /// <summary>The place on the canvas that lies some tiles from the hero in a direction; if that is zero, in the direction in which he looks.</summary>
    public static Vector2 PlaceAround(UnitPlayer player, Vector2 direction, float distance)
    {
        bool isZero = direction.LengthSquared() < 1e-10f;
        if (isZero) direction = AngleHelper.Direction2Vector(player.faceDirection);
        var placeInRoom = player.Position + direction.Normalized() * distance;
        return CheckPositionCursor(Camera.Main!.ToPixel(placeInRoom) * CanvasPerPixel);
    }

    /// <summary>Returns the nearest place that is not too near to the edge of the screen.</summary>
    static Vector2 CheckPositionCursor(Vector2 place) => Vector2.Clamp(place, new(offsetLimitCurs), Canvas.Screen.Size - new Vector2(offsetLimitCurs));

    static void Place(Image image, Vector2 place) => image.Get<Rect>()!.Offset = place;
}
