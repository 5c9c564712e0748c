namespace LanternsBelow;

/// <summary>The things in the room: how they are placed, chosen and changed.</summary>
public sealed partial class RoomEditor
{
    readonly Dictionary<string, Template?> templates = []; // by the names that stand in the file
    readonly List<PlacedThing> chosen = [];
    string? inHand; // the name of the thing that was taken from the list and is not placed yet

    /// <summary>Places what was taken from the list. With Shift, more of it can follow.</summary>
    void Place(string name)
    {
        PlacedThing made = new(IsEnemy(name) ? "enemies" : "things", name, Snap(pointed));
        if (Change(it => it.Add(made))) Choose(made);
        if (!IsShift) inHand = null;
    }

    /// <summary>Places the start of the hero or the portal. A room has at most one of each.</summary>
    void PutAlone(string name)
    {
        PlacedThing made = new(name, name, Snap(pointed));
        if (Change(it => it.Add(made))) Choose(made);
    }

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

    bool PressThing()
    {
        if (FindThing(pointed) is not { } thing) return false;
        if (!chosen.Contains(thing)) Choose(IsShift ? [.. chosen, thing] : [thing]);
        DragThings();
        return true;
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
