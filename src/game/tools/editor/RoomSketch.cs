namespace LanternsBelow;

/// <summary>Lines and signs over the room, drawn anew in each frame. Places are those of the world.</summary>
sealed class RoomSketch(SceneObject sheet)
{
    readonly List<Image> pieces = [];
    int used;

    public void Begin() => used = 0;

    public void End()
    {
        for (int i = used; i < pieces.Count; i++) pieces[i].Enabled = false;
    }

    public void Line(Vector2 from, Vector2 to, Colour colour, float width = 4)
    {
        var start = Canvas.FromWorld(from);
        var way = Canvas.FromWorld(to) - Canvas.FromWorld(from);
        var line = Next(null, colour);
        line.Rect.Pivot = new(0, 0.5f);
        line.Rect.Offset = start;
        line.Rect.Size = new(way.Length(), width);
        line.Rect.Rotation = AngleHelper.Vector2EulerZ(way);
    }

    public void Frame(Bounds area, Colour colour)
    {
        Vector2 right = new(area.Max.X, area.Min.Y), up = new(area.Min.X, area.Max.Y);
        Line(area.Min, right, colour);
        Line(up, area.Max, colour);
        Line(area.Min, up, colour);
        Line(right, area.Max, colour);
    }

    public void Sign(string piece, Vector2 at)
    {
        var sprite = Panels.Piece(piece);
        var sign = Next(sprite, Colour.White);
        sign.Rect.Pivot = new(0.5f);
        sign.Rect.Offset = Canvas.FromWorld(at);
        sign.Rect.Size = Canvas.SizeOf(sprite);
        sign.Rect.Rotation = 0;
    }

    Image Next(Sprite? sprite, Colour colour)
    {
        if (used == pieces.Count)
        {
            pieces.Add(sheet.AddImage("Mark", null, new() { AnchorMin = default, AnchorMax = default }));
            pieces[^1].TakesPointer = false;
        }
        var piece = pieces[used];
        used++;
        piece.Sprite = sprite;
        piece.Colour = colour;
        piece.Enabled = true;
        return piece;
    }
}
