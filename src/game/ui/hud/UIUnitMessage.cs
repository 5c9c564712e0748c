namespace LanternsBelow;

/// <summary>A line over somebody's head. It goes where he goes.</summary>
public sealed class UIUnitMessage : SpeechPlate
{
    /// <summary>Where it is seen from the face, the best first.</summary>
    enum Stand { Above, Right, Left, Below }

    /// <summary>The longest line before it breaks.</summary>
    const float Width = 720;

    /// <summary>There the belt is in the way.</summary>
    const float Below = 180;

    /// <summary>From the head; and how tall somebody is whom a room only marks by a place.</summary>
    const float OverHead = 0.35f, Person = 1.7f;

    static readonly Vector2 Face = new(0.8f, 0.8f);

    /// <summary>How far the tail stays from the corners.</summary>
    const float Corner = 32;

    /// <summary>The share of its way to a better place that it goes in a second, at first; and seconds until it looks for one again.</summary>
    const float Haste = 22, Patience = 0.8f;

    /// <summary>Whoever is farther than this beside the picture is not heard.</summary>
    const float Earshot = 400;

    SceneObject? anchor;
    Rect tail = null!;
    Vector2 shift; // from the top of the head
    Stand stand;
    double since, chosenAt;
    bool isNew;
    float aboveFeet;

    public static UIUnitMessage Build(SceneObject above)
    {
        var line = Build<UIUnitMessage>(above, new() { AnchorMin = default, AnchorMax = default, Pivot = new(0.5f, 0) });
        line.tail = line.Object.AddPiece("speech_tail", new(0.5f, 0), default).Rect;
        line.tail.Pivot = new(0.5f, 1);
        return line;
    }

    /// <summary>What it covers on the screen.</summary>
    public Bounds Area => new(plate.Offset - new Vector2(plate.Size.X / 2, 0), plate.Offset + new Vector2(plate.Size.X / 2, plate.Size.Y));

    public void SetText(string text, float timeShow, SceneObject anchor, Colour color)
    {
        Write(text, color, Width);
        (this.anchor, since) = (anchor, Time.Now);
        (isNew, stand) = (true, Stand.Above);
        var pictures = anchor.AllBelow<SpriteRenderer>().Where(it => it.SortingLayer == Sorting.Player); // some stand behind a counter
        aboveFeet = (pictures.Any() ? pictures.Max(it => it.Bounds.Max.Y) - anchor.Position.Y : Person) + OverHead;
        StopRoutines();
        StartRoutine(ShowText(Time.Now + timeShow));
    }

    public bool IsSaidBy(SceneObject speaker) => Object.Active && anchor == speaker;

    /// <summary>Whoever speaks a moment later wants to be heard with both.</summary>
    public bool IsFresh => Time.Now - since <= 1;

    /// <summary>Over the head, or higher, where no other words are. Without room up there beside the face, or below it. What it covers is taken then, too.</summary>
    public void Follow(List<Bounds> taken)
    {
        if (!anchor.Exists()) return;
        var place = Canvas.FromWorld(anchor.Position + new Vector2(0, aboveFeet));
        bool isNear = place.X > -Earshot && place.Y > -Earshot && place.X < Canvas.Screen.Max.X + Earshot && place.Y < Canvas.Screen.Max.Y + Earshot;
        group.Alpha = isNear ? 1 : 0; // a story may be showing something else
        if (!isNear) return;
        var chin = anchor.Position + new Vector2(0, aboveFeet - OverHead - Face.Y);
        var face = new Bounds(Canvas.FromWorld(chin - new Vector2(Face.X / 2, 0)), Canvas.FromWorld(chin + new Vector2(Face.X / 2, Face.Y)));
        var size = plate.Size;
        float highest = Canvas.Screen.Max.Y - size.Y - FreeScreen.Margin, y = Math.Clamp(place.Y, Below, highest);
        var (left, right) = FreeScreen.Sides(size.X, y + size.Y);
        float x = Math.Clamp(place.X, left, right);
        if (Time.Now > chosenAt + Patience || !Fits(stand)) // for a moment it stays where it was, or it would jump to and fro
        {
            for (stand = Stand.Above; stand != Stand.Below && !Fits(stand); stand++) { }
            if (stand == Stand.Below) Fits(stand);
            chosenAt = Time.Now;
        }
        taken.Add(Area);
        var goal = plate.Offset - place;
        shift = isNew ? goal : Vector2.Lerp(shift, goal, Haste * Time.Step); // also while paused: the picture may move then
        isNew = false;
        plate.Offset = PixelOf(place + shift);
        float aside = place.X - plate.Offset.X;
        tail.Object.Active = plate.Offset.Y >= face.Max.Y && Math.Abs(aside) < size.X / 2 - Padding;
        tail.Offset = new(Math.Clamp(aside, Corner - size.X / 2, size.X / 2 - Corner), Canvas.Pixel);

        bool Fits(Stand where) => where switch
        {
            Stand.Above => IsFree(new(x, y), 1),
            Stand.Right => IsFree(new(face.Max.X + size.X / 2 + Padding, face.Min.Y), 0),
            Stand.Left => IsFree(new(face.Min.X - size.X / 2 - Padding, face.Min.Y), 0),
            _ => IsFree(new(x, y), -1),
        };

        // from there it climbs or sinks past whatever is in its way
        bool IsFree(Vector2 start, int way)
        {
            plate.Offset = start;
            for (int tries = 0; tries < 8 && Covered(taken, face) is { } covered; tries++)
                if (way == 0) return false;
                else plate.Offset = start with { Y = way > 0 ? covered.Max.Y + Canvas.Pixel : covered.Min.Y - size.Y - Canvas.Pixel };
            return plate.Offset.Y <= highest && plate.Offset.Y >= FreeScreen.Margin && plate.Offset.X >= left && plate.Offset.X <= right;
        }
    }

    static Vector2 PixelOf(Vector2 place) => new(MathF.Round(place.X / Canvas.Pixel) * Canvas.Pixel, MathF.Round(place.Y / Canvas.Pixel) * Canvas.Pixel);

    Bounds? Covered(List<Bounds> taken, Bounds face)
    {
        var mine = Area;
        foreach (var it in taken)
            if (it.Overlaps(mine)) return it;
        return face.Overlaps(mine) ? face : null;
    }

    IEnumerator<Wait> ShowText(double end)
    {
        while (Time.Now < end && anchor.Exists() && anchor.IsActiveInScene) yield return Wait.Frame;
        Object.Active = false;
    }
}
