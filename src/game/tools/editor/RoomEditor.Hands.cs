namespace LanternsBelow;

/// <summary>What mouse and keys do in the editor.</summary>
public sealed partial class RoomEditor
{
    const int MinZoom = -3, MaxZoom = 3;

    Vector2? view; // the place in the middle of the picture; null until all of the room has been shown
    int zoom; // how many more screen pixels a pixel of the room is wide than in play
    Vector2 pointed; // where the mouse is in the room
    DragInRoom? drag; // what the mouse drags now
    Vector2? framed; // the corner at which the mouse has begun to draw a frame
    bool isFrameForTiles; // whether the tiles in it get another picture; otherwise the things in it are chosen

    static bool IsShift => Input.IsHeld(Key.LeftShift);
    static bool IsControl => Input.IsHeld(Key.LeftControl);

    /// <summary>
    /// A drag that goes on. Each frame takes the text from before the drag, and changes it for the place where the pointer is now. If the drag has moved the
    /// lower left corner of the floor, which is (0, 0) in every text, all places have new numbers: so the pointer's is turned back into that of the old text.
    /// </summary>
    /// <param name="Change">makes the change in a text, for a place of the pointer</param>
    /// <param name="Text">of the room, as it was before</param>
    sealed record DragInRoom(Action<RoomText, Vector2> Change, string Text, Vector2 From, Vector2 View)
    {
        public Vector2 Corner { get; set; } // where the lower left corner of the floor is now
        public Vector2 Last { get; set; } = From; // the place of the last frame
    }

    void ReadHands()
    {
        bool isOverRoom = Pointer.Find<Graphic>() == null; // and not over a panel
        int wheel = isOverRoom ? Math.Sign(Input.Wheel) : 0;
        MoveView(IsControl ? 0 : wheel);
        if (drag != null) GoOnDragging(drag);
        else if (framed != null) GoOnFraming();
        else if (isOverRoom && Input.IsPressed(Key.MouseLeft)) Press();
        else if (Input.IsPressed(Key.MouseRight) || Input.IsPressed(Key.Escape))
        {
            inHand = null;
            Choose();
        }
        else if (wheel != 0 && IsControl) ChangeChosen(it => it with { Scale = Math.Clamp(it.Scale + 0.1f * wheel, 0.2f, 4) });
        else ReadKeys();
    }

    void MoveView(int closer)
    {
        var camera = Camera.Main!;
        zoom = Math.Clamp(zoom + closer, MinZoom, MaxZoom);
        camera.Size = HalfHeight(zoom);
        camera.Position = view!.Value;
        camera.Offset = default;
        if (Input.IsHeld(Key.MouseMiddle) && !Input.IsPressed(Key.MouseMiddle))
        {
            view += pointed - camera.ToWorld(Input.Pointer); // what was under the pointer is pulled along
            camera.Position = view.Value;
        }
        pointed = camera.ToWorld(Input.Pointer);
    }

    /// <summary>Half the height of the view, with pixels as large as in play, or half as large in a small window.</summary>
    static float HalfHeight(int zoom)
    {
        float height = Display.Size.Y / Config.pixelsPerUnit; // if each pixel of the world took one of the screen
        float pixel = Math.Max(0.5f, MathF.Round(height / CameraManager.Instance!.desiredUnitHeight) + zoom);
        return height / 2 / pixel;
    }

    /// <summary>What each key does, alone and with Control.</summary>
    (Key Key, Action Do)[] Orders => field ??=
    [
        (Key.F1, () => Say(Keys, isFault: false)),
        (Key.M, () => ChangeChosen(it => it with { IsMirrored = !it.IsMirrored })),
        (Key.R, () => ChangeChosen(it => it with { Turn = (it.Turn + 90) % 360 })),
        (Key.N, AddDoor),
        (Key.H, () => PutAlone("player")),
        (Key.O, () => PutAlone("portal")),
        (Key.Delete, Delete),
        (Key.Space, () => Build(seed + 1, hasDoors)),
        (Key.D, () => Build(seed, !hasDoors)),
        (Key.P, () => Enter(isPlaying: true)),
        .. Heroes.All.Select((hero, i) => (Key.Digit1 + i, (Action)(() => EnterAs(hero)))),
    ];

    (Key Key, Action Do)[] ControlOrders => field ??=
    [
        (Key.S, Save), (Key.N, Copy),
        (Key.Z, () => TakeVersion(undo, redo)), (Key.Y, () => TakeVersion(redo, undo)),
    ];

    void ReadKeys()
    {
        foreach (var order in IsControl ? ControlOrders : Orders)
            if (Input.IsPressed(order.Key))
            {
                order.Do();
                return;
            }
    }

    void Build(int seed, bool hasDoors)
    {
        this.seed = seed;
        this.hasDoors = hasDoors;
        Build();
    }

    void EnterAs(HeroType hero)
    {
        DebugProps._hero = true;
        DebugProps.hero = hero;
        Enter(isPlaying: true);
    }

    /// <summary>Takes hold of whatever is under the pointer: of what lies on top, if there is more. Where nothing is, begins to draw a frame.</summary>
    void Press()
    {
        isFrameForTiles = inHand == null && Input.IsHeld(Key.T);
        if (inHand != null) Place(inHand);
        else if (isFrameForTiles) framed = pointed;
        else if (!PressCorner() && !PressDoor() && !PressThing() && !PressWall())
        {
            Choose();
            framed = pointed;
        }
    }

    void Drag(Action<RoomText, Vector2> change) => drag = new(change, text.Text, pointed, view!.Value);

    void GoOnDragging(DragInRoom drag)
    {
        const float Least = 0.08f; // tiles: a click that trembles is no drag
        if (!Input.IsHeld(Key.MouseLeft))
        {
            EndDrag(drag);
            return;
        }
        var place = pointed + drag.Corner;
        if (place == drag.Last || Vector2.Distance(place, drag.From) <= Least) return;
        drag.Last = place;
        Change(it => drag.Change(it, place), drag.Text, isStep: false);
        view = drag.View - drag.Corner; // so that the room does not jump on the screen
    }

    /// <summary>Makes the whole drag one step, which can be undone.</summary>
    void EndDrag(DragInRoom ended)
    {
        drag = null;
        if (text.Text == ended.Text) return;
        undo.Push(ended.Text);
        redo.Clear();
        Build();
    }

    /// <summary>The frame from where the mouse began to where it is now.</summary>
    Bounds DrawnFrame => new(Vector2.Min(framed!.Value, pointed), Vector2.Max(framed.Value, pointed));

    void GoOnFraming()
    {
        if (Input.IsHeld(Key.MouseLeft)) return;
        var frame = DrawnFrame;
        framed = null;
        if (isFrameForTiles) LayTiles(frame);
        else Choose([.. text.Things.Where(it => frame.Contains(it.Place))]);
    }

    /// <summary>Gives the floor or the wall in a frame the picture that stands on the paper.</summary>
    void LayTiles(Bounds frame)
    {
        Vector2 from = TileOf(frame.Min), to = TileOf(frame.Max);
        string list = config.area.IsFloor((int)from.X, (int)from.Y) ? "floorTiles" : "wallTiles";
        Change(it => it.Lay(list, tile.Text.Trim(), from, to));

        static Vector2 TileOf(Vector2 place) => new(MathF.Floor(place.X), MathF.Floor(place.Y));
    }
}
