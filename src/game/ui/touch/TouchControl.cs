namespace LanternsBelow;

/// <summary>A touch control, which acts like a part of a gamepad. It belongs to one finger from the first touch until that finger is lifted.</summary>
public abstract class TouchControl : Component
{
    /// <summary>The size of one tile of the world on the canvas.</summary>
    protected const float Tile = 128;

    protected Vector2 beganPosition; // where the finger came down
    protected Vector2 movedPosition; // where it is now, or was lifted

    /// <summary>The number of the finger that touches the control; null for none.</summary>
    public int? currentTouch { get; private set; }

    protected Rect Place => field ??= Get<Rect>()!;

    /// <summary>Whether the control is shown, and can be touched.</summary>
    protected virtual bool isSeen => Object.IsActiveInScene;

    /// <summary>Tells whether a finger that comes down there belongs to the control: also a little beside it.</summary>
    public virtual bool Takes(Vector2 place) => isSeen && Vector2.Distance(place, Place.Centre) <= Place.Area.Size.X / 2 + Canvas.Pixel * 3;

    public void Begin(int finger, Vector2 place)
    {
        currentTouch = finger;
        beganPosition = place;
        movedPosition = place;
        Began();
    }

    public void Move(Vector2 place)
    {
        movedPosition = place;
        Moved();
    }

    public void End()
    {
        currentTouch = null;
        Ended();
    }

    /// <summary>Forgets the finger, without the effect that lifting it would have.</summary>
    public void LetGo()
    {
        currentTouch = null;
        Rest();
    }

    /// <summary>Adds what the control does at present to the input of the gamepad. Called in each frame.</summary>
    public abstract PadHands Press(PadHands pad);

    protected virtual void Began() { }
    protected virtual void Moved() { }
    protected virtual void Ended() => Rest();

    /// <summary>Shows the control as it looks while no finger touches it.</summary>
    protected abstract void Rest();

    /// <summary>Presses the button of the gamepad that is bound to an action.</summary>
    protected static PadHands Push(PadHands pad, InputAction action, float value = 1)
    {
        foreach (var binding in action.Bindings)
            if (binding.IsPad) return pad.With(binding.Pad, value);
        return pad;
    }

    /// <summary>Pushes the stick of the gamepad whose four directions are bound to these actions.</summary>
    protected static PadHands Push(PadHands pad, Vector2 tilt, InputAction left, InputAction right, InputAction down, InputAction up)
    {
        pad = Push(pad, left, -tilt.X);
        pad = Push(pad, right, tilt.X);
        pad = Push(pad, down, -tilt.Y);
        return Push(pad, up, tilt.Y);
    }
}

/// <summary>A button that is held while it is touched.</summary>
public class TouchButton : TouchControl
{
    public InputAction action = null!;
    public Image back = null!, sign = null!;

    /// <summary>The name of its picture: "glass" or "glass_small".</summary>
    public string piece = "glass";

    public static T Build<T>(SceneObject above, string sign, Rect at, T button) where T : TouchButton
    {
        var sprite = Panels.Piece(button.piece);
        at.Size = Canvas.SizeOf(sprite);
        button.back = above.AddImage("Control " + sign, sprite, at);
        button.sign = button.back.Object.AddPiece("glass_" + sign, new(0.5f), default);
        return button.back.Object.Add(button);
    }

    public override PadHands Press(PadHands pad) => currentTouch != null ? Push(pad, action) : pad;

    protected override void Began() => back.Sprite = Panels.Piece(piece + "_pressed");
    protected override void Rest() => back.Sprite = Panels.Piece(piece);
}

/// <summary>The button for "Use", which is shown only while something can be used.</summary>
public sealed class UseButtonController : TouchButton
{
    protected override bool isSeen => back.Enabled;

    protected override void LateFrame() => back.Enabled = sign.Enabled = PlayerTriggerInteractiveObjects.isCanUseItem;
}

/// <summary>A stick, whose middle is where the thumb comes down.</summary>
public sealed class TouchStick : TouchControl
{
    const float Reach = 100; // how far the thumb has to move to push the stick all the way
    const float StillPart = 0.15f; // part of the reach in which the stick does nothing yet

    public Rect thumb = null!;
    public InputAction left = null!, right = null!, down = null!, up = null!;

    /// <summary>The area of the screen where the thumb may come down.</summary>
    public Bounds ground;
    public Vector2 rest; // where the stick is shown while no thumb touches it

    public static TouchStick Build(SceneObject above, TouchStick stick)
    {
        var ring = above.AddPiece("ring", default, default);
        ring.Rect.Pivot = new(0.5f);
        var thumb = ring.Object.AddPiece("thumb", new(0.5f), default);
        stick.thumb = thumb.Rect;
        return ring.Object.Add(stick);
    }

    /// <summary>How far the stick is pushed, and in which direction: at most 1.</summary>
    public Vector2 value
    {
        get
        {
            if (currentTouch == null) return default;
            var push = (movedPosition - beganPosition) / (Reach * Place.Scale.X);
            float length = push.Length();
            if (length < StillPart) return default;
            return length > 1 ? push / length : push;
        }
    }

    public override bool Takes(Vector2 place) => ground.Overlaps(new(place, place));

    public override PadHands Press(PadHands pad) => Push(pad, value, left, right, down, up);

    protected override void Began()
    {
        Place.Offset = beganPosition;
        Moved();
    }

    protected override void Moved() => thumb.Offset = value * Reach;
    protected override void Rest() => (Place.Offset, thumb.Offset) = (rest, default);

    /// <summary>Gives the stick the size that the player has set, and the lower corner of the screen up to the place that he has set.</summary>
    public void Arrange(ButtonBattleScreenSetting setting, bool isLeft)
    {
        var innerCorner = setting.Place;
        ground = isLeft ? new(default, innerCorner) : new(new(innerCorner.X, 0), new(Canvas.Screen.Size.X, innerCorner.Y));
        rest = setting.StickPlace;
        Place.Scale = new(setting.size / 100);
        if (currentTouch == null) Rest();
    }
}
