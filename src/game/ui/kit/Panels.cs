namespace LanternsBelow;

/// <summary>Adds panels and pictures to screens. Dark panels hold controls; paper holds texts that a person in the game has written.</summary>
public static class Panels
{
    public static Sprite Piece(string name) => Sheet.Load("interface/pieces").Sprites[name];

    /// <summary>A place in pixels of the interface, from the upper left corner.</summary>
    public static Rect Pixels(float x, float y, float width, float height) =>
        Rect.At(new(0, 1), new Vector2(x, -y) * Canvas.Pixel, new Vector2(width, height) * Canvas.Pixel);

    public static SceneObject AddElement(this SceneObject it, string name, Rect at)
    {
        var element = it.AddChild(name);
        element.Add(at);
        return element;
    }

    public static Image AddImage(this SceneObject it, string name, Sprite? sprite, Rect at) => it.AddElement(name, at).Add(new Image { Sprite = sprite });

    /// <summary>Adds a piece as large as it was drawn.</summary>
    public static Image AddPiece(this SceneObject it, string piece, Vector2 anchor, Vector2 offset)
    {
        var sprite = Piece(piece);
        var image = it.AddImage(piece, sprite, Rect.At(anchor, offset, Canvas.SizeOf(sprite)));
        image.TakesPointer = false;
        return image;
    }

    /// <summary>Adds a piece along the left edge of the screen and, mirrored, along the right one. Both are switched off at first.</summary>
    public static Image[] AddEdges(this SceneObject it, string piece)
    {
        return [Edge(0), Edge(1)];

        Image Edge(float side)
        {
            var sprite = Piece(piece);
            var image = it.AddImage(piece, sprite,
                new() { AnchorMin = new(side, 0), AnchorMax = new(side, 1), Pivot = new(side, 0.5f), Size = new(sprite.Width * Canvas.Pixel, 0) });
            image.IsMirrored = side == 1;
            image.Enabled = false;
            return image;
        }
    }

    public static Image AddFlame(this SceneObject it, Vector2 anchor, Vector2 offset)
    {
        var flame = it.AddPiece("flame", anchor, offset);
        flame.Object.Add(new UIImageAnimation { sprites = [Piece("flame"), Piece("flame_1")] });
        return flame;
    }

    /// <summary>Darkens the world behind a screen.</summary>
    public static Image AddDark(this SceneObject it, float strength = 0.72f)
    {
        var image = it.AddImage("Dark", null, Rect.Fill());
        image.Colour = Tone.Ink with { A = strength };
        return image;
    }

    /// <summary>Darkens the left side of the screen, so that a list there can be read.</summary>
    public static void AddDusk(this SceneObject it, float strength = 1)
    {
        var image = it.AddImage("Dusk", Piece("dusk"), new() { AnchorMin = Vector2.Zero, AnchorMax = new(0, 1), Pivot = Vector2.Zero, Size = new(920, 0) });
        image.Tint = new(1, 1, 1, strength);
    }

    public static SceneObject AddPanel(this SceneObject it, Rect at) => it.AddBox("Panel", "panel", 6, at);

    /// <summary>Adds a darker field inside a panel.</summary>
    public static SceneObject AddWell(this SceneObject it, Rect at) => it.AddBox("Well", "well", 3, at);

    /// <summary>Adds a dark panel for use without a screen behind it, over the world.</summary>
    public static SceneObject AddPane(this SceneObject it, Rect at) => it.AddBox("Pane", "pane", 3, at);

    public static SceneObject AddPaper(this SceneObject it, Rect at) => it.AddShadowed("Paper", "paper", 5, at);

    /// <summary>Adds a paper tag, for the texts about an item.</summary>
    public static SceneObject AddTag(this SceneObject it, Rect at) => it.AddShadowed("Tag", "label", 14, at);

    public static Image AddLine(this SceneObject it, Rect at, Colour? colour = null)
    {
        var line = it.AddImage("Line", null, at);
        line.Colour = colour ?? Tone.Line;
        line.TakesPointer = false;
        return line;
    }

    static SceneObject AddBox(this SceneObject it, string name, string piece, int border, Rect at)
    {
        var box = it.AddImage(name, Piece(piece), at);
        box.Border = border;
        return box.Object;
    }

    static SceneObject AddShadowed(this SceneObject it, string name, string piece, int border, Rect at)
    {
        var paper = it.AddElement(name, at);
        var shadow = paper.AddImage("Shadow", null, new() { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, Offset = new(12, -16), IsFree = true });
        shadow.Colour = Tone.Ink with { A = 0.55f };
        shadow.TakesPointer = false;
        paper.AddBox("Sheet", piece, border, new() { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, IsFree = true });
        return paper;
    }
}
