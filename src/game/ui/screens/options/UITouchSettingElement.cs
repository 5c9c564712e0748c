namespace LanternsBelow;

/// <summary>A touch control that the player can drag to another place. Buttons stay on the screen, sticks in the lower part of their side.</summary>
public sealed class UITouchSettingElement : Component, IDrag, IPress
{
    // The smallest and the largest area for a stick, in percent of the screen
    static readonly Vector2 leastGround = new(20, 30), mostGround = new(48, 75);

    public ButtonBattleScreenSetting setting = new();
    public Image? sign; // on a button: what it does

    Image back = null!;
    UITouchOptionConfigManager page = null!;
    Rect? ground; // the area of the screen in which a thumb moves this stick
    bool isStick;
    bool isLeft; // of a stick: whether it is the left one
    string piece = ""; // name of the picture
    Vector2 offset; // from the middle of the control to the finger that drags it

    Rect Place => field ??= Get<Rect>()!;

    internal static UITouchSettingElement BuildStick(SceneObject it, UITouchOptionConfigManager page, bool isLeft)
    {
        var ground = it.AddPane(Rect.At(new(isLeft ? 0 : 1, 0), default, default));
        ground.Get<Image>()!.Tint = new(3, 3, 4.5f, 0.5f);
        ground.Get<Image>()!.TakesPointer = false;
        var element = Build(it, page, "ring");
        element.back.Object.AddPiece("thumb", new(0.5f), default);
        element.isStick = true;
        element.isLeft = isLeft;
        element.ground = ground.Get<Rect>();
        return element;
    }

    internal static UITouchSettingElement BuildButton(SceneObject it, UITouchOptionConfigManager page, string sign)
    {
        var element = Build(it, page, "glass");
        element.sign = element.back.Object.AddPiece("glass_" + sign, new(0.5f), default);
        return element;
    }

    internal static UITouchSettingElement BuildSlot(SceneObject it, UITouchOptionConfigManager page)
    {
        var element = Build(it, page, "slot_normal");
        element.back.Object.AddPiece("kind_belt", new(0.5f), default);
        return element;
    }

    public void SetPosition(ButtonBattleScreenSetting setting)
    {
        this.setting = setting;
        Lay();
    }

    public void Pressed(Key button, bool isDown)
    {
        if (isDown) page.Choose(this);
    }

    public void Dragged(Drag step, Vector2 place)
    {
        if (step == Drag.Start) offset = place - Place.Centre;
        else if (step == Drag.Move) MoveTo((place - offset) / Canvas.Screen.Size * 100);
    }

    internal void Lay()
    {
        Place.Offset = isStick ? setting.StickPlace : setting.Place;
        Place.Scale = new(setting.size / 100);
        ground?.Size = FromOwnCorner(setting.position) / 100 * Canvas.Screen.Size;
    }

    internal void Light(bool isLit)
    {
        back.Tint = isLit ? new(1.5f, 1.45f, 1.3f) : Colour.White;
        string litPiece = piece == "glass" ? "glass_pressed" : "slot_selected";
        if (!isStick) back.Sprite = Panels.Piece(isLit ? litPiece : piece);
    }

    static UITouchSettingElement Build(SceneObject it, UITouchOptionConfigManager page, string piece)
    {
        var back = it.AddPiece(piece, default, default);
        back.Rect.Pivot = new(0.5f);
        back.TakesPointer = true;
        return back.Object.Add(new UITouchSettingElement { back = back, page = page, piece = piece });
    }

    /// <summary>Turns a place that is counted from the lower left corner of the screen into one that is counted from the stick's own corner, or back.</summary>
    Vector2 FromOwnCorner(Vector2 percent) => isLeft ? percent : new(100 - percent.X, percent.Y);

    /// <param name="middle">in percent</param>
    void MoveTo(Vector2 middle)
    {
        if (isStick) // it rests in the middle of its area, which begins in a lower corner of the screen
        {
            var size = Vector2.Clamp(2 * FromOwnCorner(middle), leastGround, mostGround);
            setting.position = FromOwnCorner(size);
            setting.stickPosition = FromOwnCorner(size / 2);
        }
        else
        {
            var half = Place.Area.Size / 2 / Canvas.Screen.Size * 100; // no part of the button may leave the screen
            setting.position = Vector2.Clamp(middle, half, new Vector2(100) - half);
        }
        Lay();
        page.Changed();
    }
}
