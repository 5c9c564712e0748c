namespace LanternsBelow;

/// <summary>A line of speech on the screen. It follows its speaker, and keeps clear of other things that the player has to see.</summary>
public sealed class UIUnitMessage : SpeechPlate
{
    /// <summary>Where a line stands: as seen from the speaker's face, or at the upper edge of the screen.</summary>
    enum Stand { Above, Right, Left, Below, Edge }

    static readonly Stand[] bestFirst = [Stand.Above, Stand.Right, Stand.Left, Stand.Below, Stand.Edge];

    const float Width = 720; // of the longest line before it breaks
    const float OverHead = 0.35f; // tiles between the speaker's head and the line
    const float PersonHeight = 1.7f; // tiles; for speakers without a picture

    static readonly Vector2 Face = new(0.8f, 0.8f); // width and height in tiles
    // further away from the speaker's head, the line would seem to be another speaker's
    const float MostAbove = 140; // from the usual place to the line's lower edge
    const float MostBelow = 350; // from the head to the line's upper edge
    const float TailMargin = 32; // how far the line's tail stays from its corners
    const float GlideSpeed = 22; // how fast the line glides to a better place: this part of the remaining way in a second
    const float SecondsInPlace = 0.8f; // until the line looks for a better place again

    const float ShortWay = 48; // after a jump over a longer distance, the line fades in
    const float FadeInSeconds = 0.12f;
    const float NewSeconds = 0.1f; // in which a new line may jump to another place: the speaker's key hint covers the best one at first
    const float Earshot = 400; // how far outside the screen a speaker may stand

    SceneObject? anchor;
    Unit? speaker;
    Room? room; // where the line was said
    Rect tail = null!;
    Vector2 shift; // from the usual place, just above the speaker's head, to the line
    Stand stand;
    double shownAt;
    double chosenAt; // when the line last looked for the best place
    double movedAt; // when it last jumped to another place, where it fades in
    float aboveFeet; // tiles from the speaker's feet to the line
    bool isLastWord; // whether the speaker was dead already when the line came
    bool isWaiting; // whether the line is hidden, since there is no room for it

    public static UIUnitMessage Build(SceneObject above)
    {
        var line = Build<UIUnitMessage>(above, new() { Anchor = default, Pivot = new(0.5f, 0) });
        line.tail = line.Object.AddPiece("speech_tail", new(0.5f, 0), default).Rect;
        line.tail.Pivot = new(0.5f, 1);
        return line;
    }

    public Bounds Area => AreaAt(plate.Offset);

    public void SetText(string text, float timeShow, SceneObject anchor, Colour color)
    {
        Write(text, color, Width);
        this.anchor = anchor;
        speaker = anchor.Get<Unit>();
        room = ZoneManager.instance?.actualRoom;
        isLastWord = speaker is { isDead: true };
        isWaiting = false;
        shownAt = Time.Now;
        stand = Stand.Above;
        var pictures = anchor.AllBelow<SpriteRenderer>().Where(it => it.SortingLayer == Sorting.Player); // not those of a counter in front of him
        aboveFeet = (pictures.Any() ? pictures.Max(it => it.Bounds.Max.Y) - anchor.Position.Y : PersonHeight) + OverHead;
        StopRoutines();
        StartRoutine(ShowText(Time.Now + timeShow));
    }

    public bool IsSaidBy(SceneObject speaker) => Object.Active && anchor == speaker && !IsCutShort;

    /// <summary>Whether the line has just begun, so that the speaker's next line has to wait.</summary>
    public bool KeepsNextWaiting => Time.Now - shownAt <= 1;

    /// <summary>Whether the line ends before its time: when the hero has left its room, or the speaker has died since and his last words follow.</summary>
    bool IsCutShort => speaker is { isDead: true } && !isLastWord || room != ZoneManager.instance?.actualRoom;

    bool IsNew => Time.Now - shownAt < NewSeconds;

    /// <summary>Moves the line with the speaker, clear of his face and of the taken areas, and adds its own area to those.</summary>
    /// <param name="threats">the areas of enemies who could strike next; a line at the edge of the screen does not make way for them</param>
    public void Follow(List<Bounds> taken, List<Bounds> threats)
    {
        if (!anchor.Exists()) return;
        var head = Canvas.FromWorld(anchor.Position + new Vector2(0, aboveFeet));
        bool isNear = head.X > -Earshot && head.Y > -Earshot && head.X < Canvas.Screen.Max.X + Earshot && head.Y < Canvas.Screen.Max.Y + Earshot;
        group.Alpha = isNear ? Math.Min(1, (float)(Time.RealNow - movedAt) / FadeInSeconds) : 0; // hidden while a cut-scene shows another place
        if (!isNear) return;
        var face = FaceAt(anchor.Position);
        if (FindPlace(head, face, taken, threats) is not { } goal)
        {
            isWaiting = true;
            group.Alpha = 0;
            return;
        }
        // glides to the free place, unless it would cover something on the way; by real time, since the camera may move during a pause
        var glided = Vector2.Lerp(shift, goal - head, GlideSpeed * Time.Step);
        bool coversSomething = Covered(AreaAt(head + glided), taken, stand == Stand.Edge ? [] : threats, face) != null;
        if (isWaiting || IsNew || coversSomething) JumpTo(goal - head);
        else shift = glided;
        isWaiting = false;
        plate.Offset = Canvas.Snap(head + shift);
        taken.Add(Area);
        PointTail(head.X, face);
    }

    /// <summary>Moves the line at once. If the way is long, the line fades in there.</summary>
    void JumpTo(Vector2 newShift)
    {
        if (Vector2.Distance(shift, newShift) > ShortWay && !IsNew)
        {
            movedAt = Time.RealNow;
            group.Alpha = 0;
        }
        shift = newShift;
    }

    Bounds FaceAt(Vector2 feet)
    {
        var chin = feet + new Vector2(0, aboveFeet - OverHead - Face.Y);
        return new(Canvas.FromWorld(chin - new Vector2(Face.X / 2, 0)), Canvas.FromWorld(chin + new Vector2(Face.X / 2, Face.Y)));
    }

    /// <summary>Moves the tail of the plate to the side where the speaker's face is. It is hidden if the line stands too far aside.</summary>
    void PointTail(float headX, Bounds face)
    {
        float aside = headX - plate.Offset.X; // from the middle of the plate to the head
        float halfWidth = plate.Size.X / 2;
        bool isAbove = plate.Offset.Y >= face.Max.Y, isBelow = plate.Offset.Y + plate.Size.Y <= face.Min.Y;
        if (isAbove || isBelow)
        {
            tail.Object.Active = Math.Abs(aside) < halfWidth - Padding;
            tail.Anchor = new(0.5f, isAbove ? 0 : 1);
            tail.Offset = new(Math.Clamp(aside, TailMargin - halfWidth, halfWidth - TailMargin), isAbove ? Canvas.Pixel : -Canvas.Pixel);
            tail.Rotation = isAbove ? 0 : 180;
            return;
        }
        bool isToTheRight = aside > 0;
        tail.Object.Active = true;
        tail.Anchor = new(isToTheRight ? 1 : 0, 0.5f);
        tail.Offset = new(isToTheRight ? -Canvas.Pixel : Canvas.Pixel, 0);
        tail.Rotation = isToTheRight ? 90 : -90;
    }

    /// <summary>Finds the best place for the line where it covers nothing; null if there is none.</summary>
    Vector2? FindPlace(Vector2 head, Bounds face, List<Bounds> taken, List<Bounds> threats)
    {
        const int Up = 1, Down = -1, Stay = 0;
        var size = plate.Size;
        float highest = Canvas.Screen.Max.Y - size.Y - FreeScreen.Margin;
        float usualHeight = Math.Clamp(head.Y, FreeScreen.Lowest, highest);
        var (left, right) = FreeScreen.Sides(size.X, usualHeight + size.Y);
        Vector2 usual = new(Math.Clamp(head.X, left, right), usualHeight);
        bool staysHere = !IsNew && Time.Now <= chosenAt + SecondsInPlace; // otherwise it would jump to and fro
        if (staysHere && PlaceAt(stand) is { } same) return same;
        chosenAt = Time.Now;
        foreach (var where in bestFirst)
            if (PlaceAt(where) is { } free)
            {
                stand = where;
                return free;
            }
        return null;

        Vector2? PlaceAt(Stand where)
        {
            switch (where)
            {
                case Stand.Above:
                    var above = FindFree(usual, Up, threats);
                    return above?.Y <= usual.Y + MostAbove ? above : null;
                case Stand.Right: return FindFree(new(face.Max.X + size.X / 2 + Padding, face.Min.Y), Stay, threats);
                case Stand.Left: return FindFree(new(face.Min.X - size.X / 2 - Padding, face.Min.Y), Stay, threats);
                case Stand.Below: // begins over the head too, and goes down until it is free
                    var below = FindFree(usual, Down, threats);
                    return below?.Y + size.Y >= head.Y - MostBelow ? below : null;
                default: // at the upper edge of the screen, where the HUD leaves less room at the sides, but not below the speaker's head
                    var (leftmost, rightmost) = FreeScreen.Sides(size.X, highest + size.Y);
                    var atEdge = FindFree(new(Math.Clamp(head.X, leftmost, rightmost), highest), Down, []);
                    return atEdge?.Y >= head.Y ? atEdge : null;
            }
        }

        // moves the place up or down until the line covers nothing there; null if it then leaves the screen
        Vector2? FindFree(Vector2 place, int direction, List<Bounds> others)
        {
            for (int tries = 0; tries < 8; tries++)
            {
                if (direction == Up) // there is less room beside the HUD's corners
                {
                    var (leftmost, rightmost) = FreeScreen.Sides(size.X, place.Y + size.Y + Canvas.Pixel);
                    place.X = Math.Clamp(place.X, leftmost, rightmost);
                }
                if (Covered(AreaAt(place), taken, others, face) is not { } covered) break;
                if (direction == Stay) return null;
                place.Y = direction == Up ? covered.Max.Y + Canvas.Pixel : covered.Min.Y - size.Y - Canvas.Pixel;
            }
            bool isOnScreen = place.Y <= highest && place.Y >= FreeScreen.Margin && place.X >= left && place.X <= right;
            return isOnScreen ? place : null;
        }
    }

    Bounds AreaAt(Vector2 place)
    {
        var corner = Canvas.Snap(place) - new Vector2(plate.Size.X / 2, 0);
        return new(corner, corner + plate.Size);
    }

    /// <summary>The first area that a line would cover at a place; null if it covers none.</summary>
    static Bounds? Covered(in Bounds area, List<Bounds> taken, List<Bounds> threats, in Bounds face)
    {
        foreach (var it in taken)
            if (it.Overlaps(area)) return it;
        foreach (var it in threats)
            if (it.Overlaps(area)) return it;
        return face.Overlaps(area) ? face : null;
    }

    IEnumerator<Wait> ShowText(double end)
    {
        while (Time.Now < end && anchor.Exists() && anchor.IsActiveInScene && !IsCutShort) yield return Wait.Frame;
        Object.Active = false;
    }
}
