namespace LanternsBelow;

/// <summary>What mouse and keys do in the editor.</summary>
public sealed partial class RoomEditor
{
    const int MinZoom = -3, MaxZoom = 3;
    const float GripDistance = 0.35f; // tiles from a corner or wall within which the mouse takes hold of it

    readonly Dictionary<string, Template?> templates = [];
    readonly List<PlacedThing> chosen = [];
    int? chosenDoor;

    Vector2? view; // the place in the middle of the picture; null until all of the room has been shown
    int zoom; // how many more screen pixels a pixel of the room is wide than in play
    Vector2 pointed; // where the mouse is in the room
    string? inHand; // the name of the thing that was taken from the list and is not placed yet
    DragInRoom? drag; // what the mouse drags now
    Vector2? framed; // the corner at which the mouse has begun to draw a frame
    bool isFrameForTiles; // whether the tiles in it get another picture; otherwise the things in it are chosen
    double lastClickAt;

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
        var camera = Camera.Main!;
        bool isFree = Pointer.Find<Graphic>() == null;
        if (isFree && Input.Wheel != 0 && !IsControl) zoom = Math.Clamp(zoom + Math.Sign(Input.Wheel), MinZoom, MaxZoom);
        camera.Size = HalfHeight(zoom);
        camera.Position = view!.Value;
        camera.Offset = default;
        if (Input.IsHeld(Key.MouseMiddle) && !Input.IsPressed(Key.MouseMiddle))
        {
            view += pointed - camera.ToWorld(Input.Pointer); // what was under the pointer is pulled along
            camera.Position = view.Value;
        }
        pointed = camera.ToWorld(Input.Pointer);
        if (drag != null) GoOnDragging(drag);
        else if (framed != null) GoOnFraming();
        else if (isFree && Input.IsPressed(Key.MouseLeft)) Press();
        else if (Input.IsPressed(Key.MouseRight) || Input.IsPressed(Key.Escape))
        {
            inHand = null;
            Choose();
        }
        else if (isFree && Input.Wheel != 0 && IsControl) ChangeChosen(it => it with { Scale = Math.Clamp(it.Scale + 0.1f * Math.Sign(Input.Wheel), 0.2f, 4) });
        else ReadKeys();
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

    /// <summary>Adds a stretch for a door in the wall under the pointer.</summary>
    void AddDoor()
    {
        int wall = FindWall();
        if (wall >= 0) AddDoor(config.floorVerts[wall], config.floorVerts[(wall + 1) % config.floorVerts.Length]);
    }

    void Press()
    {
        if (inHand != null)
        {
            PlacedThing made = new(IsEnemy(inHand) ? "enemies" : "things", inHand, Snap(pointed));
            if (Change(it => it.Add(made))) Choose(made);
            if (!IsShift) inHand = null;
            return;
        }
        isFrameForTiles = Input.IsHeld(Key.T);
        if (isFrameForTiles)
        {
            framed = pointed;
            return;
        }
        var floor = config.floorVerts;
        int corner = Array.FindIndex(floor, it => Vector2.Distance(it, pointed) < GripDistance);
        if (corner >= 0)
        {
            Drag((it, to) => MoveFloor(it, FloorEdit.MoveCorner(floor, corner, Vector2.Round(to))));
            return;
        }
        if (PressDoor()) return;
        if (FindThing(pointed) is { } thing)
        {
            if (!chosen.Contains(thing)) Choose(IsShift ? [.. chosen, thing] : [thing]);
            DragThings();
            return;
        }
        int wall = FindWall();
        if (wall >= 0)
        {
            if (!TryNotch(wall)) Drag((it, to) => MoveFloor(it, FloorEdit.MoveWall(floor, wall, Vector2.Round(to))));
            return;
        }
        Choose();
        framed = pointed;
    }

    /// <summary>Places the start of the hero or the portal. A room has at most one of each.</summary>
    void PutAlone(string name)
    {
        PlacedThing made = new(name, name, Snap(pointed));
        if (Change(it => it.Add(made))) Choose(made);
    }

    void DragThings()
    {
        PlacedThing[] before = [.. chosen];
        var start = pointed;
        bool isCopy = Input.IsHeld(Key.LeftAlt);
        Drag((it, to) =>
        {
            PlacedThing[] after = [.. before.Select(thing => thing with { Place = Snap(thing.Place + to - start) })];
            for (int i = 0; i < before.Length; i++)
                if (isCopy) it.Add(after[i]);
                else it.Move(before[i], after[i].Place);
            Choose(after);
        });
    }

    static Vector2 Floor(Vector2 place) => new(MathF.Floor(place.X), MathF.Floor(place.Y));

    /// <summary>Rounds a place to small steps. Near an upper wall, things are placed against it.</summary>
    Vector2 Snap(Vector2 place)
    {
        const float Leaning = 0.5f; // tiles below an upper wall where things lean against it
        const float Near = 0.25f; // tiles from there within which a thing is put there
        float steps = IsShift ? 2 : 10; // in a tile
        place = new(MathF.Round(place.X * steps) / steps, MathF.Round(place.Y * steps) / steps);
        int wall = (int)MathF.Floor(place.Y + Leaning + Near);
        bool isWall = config.area.IsFloor((int)MathF.Floor(place.X), wall - 1) && !config.area.IsFloor((int)MathF.Floor(place.X), wall);
        return isWall && MathF.Abs(place.Y - wall + Leaning) < Near ? place with { Y = wall - Leaning } : place;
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

    void GoOnFraming()
    {
        if (Input.IsHeld(Key.MouseLeft)) return;
        Bounds frame = new(Vector2.Min(framed!.Value, pointed), Vector2.Max(framed.Value, pointed));
        framed = null;
        if (isFrameForTiles)
        {
            var (from, to) = (Floor(frame.Min), Floor(frame.Max));
            Change(it => it.Lay(config.area.IsFloor((int)from.X, (int)from.Y) ? "floorTiles" : "wallTiles", tile.Text.Trim(), from, to));
            return;
        }
        Choose([.. text.Things.Where(it => frame.Contains(it.Place))]);
    }

    void Choose(params PlacedThing[] things)
    {
        chosen.Clear();
        chosen.AddRange(things);
        chosenDoor = null;
        RefreshPanels();
    }

    void ChangeChosen(Func<PlacedThing, PlacedThing> way)
    {
        PlacedThing[] before = [.. chosen.Where(it => RoomText.Lists.Contains(it.List))], after = [.. before.Select(way)];
        if (before.Length == 0) return;
        Change(it =>
        {
            for (int i = 0; i < before.Length; i++) it.Change(before[i], after[i]);
        });
        Choose(after);
    }

    void Delete()
    {
        if (chosenDoor is { } door)
            Change(it =>
            {
                WriteDoors(it);
                it.SetLine("doors", door, "");
            });
        PlacedThing[] gone = [.. chosen];
        if (gone.Length > 0) Change(it => Array.ForEach(gone, it.Remove));
        Choose();
    }

    /// <summary>Begins a new room as a copy of this one.</summary>
    void Copy()
    {
        string copy = room;
        for (int i = 2; File.Exists(RoomFiles.PathOf(copy)); i++) copy = $"{room}_{i}";
        RoomFiles.Write(copy, text.Text);
        Open(copy);
    }

    Template? TemplateOf(string name)
    {
        if (!templates.ContainsKey(name)) templates[name] = RoomFile.Matches(room, name) is [var only] ? only : null;
        return templates[name];
    }

    bool IsEnemy(string name) => TemplateOf(name)?.Prototype is { } it && (it.Get<UnitEnemy>() != null || it.Get<MonsterSpawnPoint>() != null);

    /// <summary>Finds the thing at a place: the smallest one, so that a thing on top of another can be chosen.</summary>
    PlacedThing? FindThing(Vector2 place)
    {
        var found = text.Things.Where(it => AreaOf(it).Contains(place)).ToArray();
        return found.Length == 0 ? null : found.MinBy(it => AreaOf(it).Size.X * AreaOf(it).Size.Y);
    }

    Bounds AreaOf(PlacedThing it)
    {
        var picture = TemplateOf(it.Name)?.Prototype.AllBelow<SpriteRenderer>(inactiveToo: true).Find(picture => picture.Sprite != null);
        bool isFigure = IsEnemy(it.Name) || it.Name == "player";
        Bounds usual = isFigure ? new(new(-0.5f, 0), new(0.5f, 1.8f)) : new(new(-0.5f), new(0.5f));
        var area = picture?.Sprite?.Bounds ?? usual;
        if (it.IsMirrored) area = new(new(-area.Max.X, area.Min.Y), new(-area.Min.X, area.Max.Y));
        if (it.Turn % 180 != 0) area = new(new(area.Min.Y, area.Min.X), new(area.Max.Y, area.Max.X));
        return new(it.Place + area.Min * it.Scale, it.Place + area.Max * it.Scale);
    }
}
