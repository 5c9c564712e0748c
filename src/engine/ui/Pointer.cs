namespace Engine;

/// <summary>Tells the elements what the pointer does to them. The frontmost one takes it from all behind.</summary>
public static class Pointer
{
    const float DragThreshold = 12; // how far the pointer may move between press and release and still click; beyond that it drags
    const int FramesToRest = 12; // in one place, until the pointer counts as resting
    const int FramesToSettle = 30; // after a change of the window's size; meanwhile the pointer selects nothing

    // Where it is
    static int? finger; // the one that is the pointer, until it leaves the screen; others are ignored meanwhile
    static Vector2? touchPlace; // where the screen was touched last, until the mouse moves
    static Vector2 lastPlace;
    static int framesInPlace = FramesToRest;
    static Vector2? windowSize;
    static int framesInSize = FramesToSettle; // since the window has had this size

    // The element under it, with all objects above that: now, and before its last change
    static List<SceneObject> hovered = [], hoveredBefore = [];

    // From press to release
    static SceneObject? pressed;
    static Vector2 pressPlace;
    static Selectable? clicked; // what the release will click; null once it is a drag
    static SceneObject? dragged;

    /// <summary>Whether a finger has left the screen in this frame.</summary>
    public static bool IsLifted { get; private set; }

    /// <summary>Where the pointer is on the canvas.</summary>
    public static Vector2 Place => (touchPlace ?? Input.Pointer) / Camera.Picture * Canvas.Screen.Size;

    /// <summary>Finds the frontmost component of a type at the pointer, on an element or above it; elements without one are looked through.</summary>
    public static T? Find<T>() where T : class => Find<T>(Place);

    public static T? Find<T>(Vector2 place) where T : class
    {
        for (int canvas = Canvas.All.Count - 1; canvas >= 0; canvas--)
        {
            var elements = Canvas.All[canvas].Elements;
            for (int i = elements.Count - 1; i >= 0; i--)
                if (elements[i].IsHit(place) && elements[i].Graphic.Object.GetAbove<T>() is { } found) return found;
        }
        return null;
    }

    /// <summary>Selects the element under the pointer before it rests there: a key that is pressed now is meant for that element.</summary>
    public static void SelectPointed()
    {
        bool hasJustMoved = framesInPlace < FramesToRest && Devices.Current == Device.Keyboard;
        if (hasJustMoved && Find<Selectable>() is { WaitsForRest: true } pointed) Selection.Select(pointed);
    }

    /// <summary>Finds out what the pointer does in this frame, and tells it to the elements.</summary>
    internal static void Update()
    {
        bool wasTouched = finger != null;
        bool isTouched = FollowFinger();
        IsLifted = wasTouched && !isTouched;
        if (!isTouched && Input.PointerMoved) touchPlace = null;
        bool isMoved = Place != lastPlace;
        lastPlace = Place;
        framesInPlace = isMoved ? 0 : framesInPlace + 1;
        bool isResized = windowSize is { } before && before != Display.Size;
        windowSize = Display.Size;
        framesInSize = isResized ? 0 : framesInSize + 1;

        var over = Find<Graphic>()?.Object;
        var selectedBefore = Selection.Current;
        Hover(Devices.Current == Device.Gamepad ? null : over); // a hidden mouse lights up nothing while a gamepad is used
        // when the window changes its size, a mouse that the player has not moved comes to lie on another element
        if (dragged == null && framesInSize >= FramesToSettle) SelectMeant(over, isMoved);
        if (Input.Wheel != 0) Tell<IWheel>(Listener<IWheel>(over), it => it.Wheeled(Input.Wheel));
        if (Input.IsPressed(Key.MouseRight)) Tell<IPress>(Listener<IPress>(over), it => it.Pressed(Key.MouseRight, isDown: true));

        bool isTouchNew = isTouched && !wasTouched && pressed == null;
        if (Input.IsPressed(Key.MouseLeft) || isTouchNew) Press(over, selectedBefore);
        if (pressed != null && dragged == null) TryDrag();
        if (isMoved) Tell<IDrag>(dragged, it => it.Dragged(Drag.Move, Place));
        if (pressed != null && !isTouched && !Input.IsHeld(Key.MouseLeft)) Release(over);
    }

    /// <summary>Follows the finger that is the pointer. False if none touches the screen.</summary>
    static bool FollowFinger()
    {
        foreach (var touch in Input.Touches)
        {
            if (finger != null && touch.Finger != finger) continue;
            finger = touch.Finger;
            touchPlace = touch.Place;
            return true;
        }
        finger = null; // another finger counts only from the next frame on, so that this one's press ends first
        return false;
    }

    /// <summary>Tells elements that the pointer has left them, and then others that it has reached them.</summary>
    static void Hover(SceneObject? over)
    {
        if (over == (hovered.Count > 0 ? hovered[0] : null)) return;
        (hovered, hoveredBefore) = (hoveredBefore, hovered);
        hovered.Clear();
        for (var it = over; it != null; it = it.Parent) hovered.Add(it);
        foreach (var it in hoveredBefore)
            if (!hovered.Contains(it)) Tell<IHover>(it, listener => listener.Hovered(isOver: false));
        foreach (var it in hovered)
            if (!hoveredBefore.Contains(it)) Tell<IHover>(it, listener => listener.Hovered(isOver: true));
    }

    /// <summary>Selects what the pointer has moved to, or, for an element that waits for it, what the pointer rests on.</summary>
    static void SelectMeant(SceneObject? over, bool isMoved)
    {
        if (over?.GetAbove<Selectable>() is not { } pointed) return;
        bool isMeant = pointed.WaitsForRest ? framesInPlace == FramesToRest : isMoved;
        if (isMeant) Selection.Select(pointed);
    }

    static void Press(SceneObject? over, Selectable? selectedBefore)
    {
        pressed = over;
        pressPlace = Place;
        clicked = over?.GetAbove<Selectable>();
        if (clicked != null) Selection.Select(clicked);
        bool isFirstTouch = touchPlace != null && clicked != selectedBefore;
        if (isFirstTouch && clicked is { FirstTouchOnlySelects: true }) clicked = null; // this touch only shows the text about it
        Tell<IPress>(Listener<IPress>(over), it => it.Pressed(Key.MouseLeft, isDown: true));
    }

    /// <summary>Starts to drag what was pressed, if it can be dragged and the pointer has moved far enough.</summary>
    static void TryDrag()
    {
        bool isFarEnough = Vector2.Distance(Place, pressPlace) > DragThreshold;
        if (!isFarEnough || Listener<IDrag>(pressed) is not { } draggable) return;
        dragged = draggable;
        clicked = null;
        Tell<IDrag>(draggable, it => it.Dragged(Drag.Start, pressPlace));
    }

    /// <summary>Ends the press, and clicks the element if the pointer is still on it.</summary>
    static void Release(SceneObject? over)
    {
        var (wasPressed, wasDragged, wasClicked) = (pressed, dragged, clicked);
        pressed = null;
        dragged = null;
        clicked = null;
        Tell<IPress>(Listener<IPress>(wasPressed), it => it.Pressed(Key.MouseLeft, isDown: false));
        if (wasDragged != null) Tell<IDrag>(wasDragged, it => it.Dragged(Drag.End, Place));
        else if (wasClicked.Exists() && over?.GetAbove<Selectable>() == wasClicked) Log.Guard(wasClicked.Click);
    }

    /// <summary>The nearest object that has a component of a type, from an element upwards.</summary>
    static SceneObject? Listener<T>(SceneObject? it) where T : class
    {
        while (it != null && it.Get<T>() == null) it = it.Parent;
        return it;
    }

    /// <summary>Calls all components of a type on an element, if there is one.</summary>
    static void Tell<T>(SceneObject? element, Action<T> what) where T : class
    {
        for (int i = 0; i < element?.Components.Count; i++)
            if (element.Components[i] is { IsRunning: true } and T listener) Log.Guard(() => what(listener));
    }
}
