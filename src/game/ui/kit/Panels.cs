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

    // Pictures

    public static Image AddImage(this SceneObject it, string name, Sprite? sprite, Rect at) => it.AddElement(name, at).Add(new Image { Sprite = sprite });

    /// <summary>Adds a piece as large as it was drawn.</summary>
    public static Image AddPiece(this SceneObject it, string piece, Vector2 anchor, Vector2 offset)
    {
        var sprite = Piece(piece);
        var image = it.AddImage(piece, sprite, Rect.At(anchor, offset, Canvas.SizeOf(sprite)));
        image.TakesPointer = false;
        return image;
    }

    public static Image AddFlame(this SceneObject it, Vector2 anchor, Vector2 offset)
    {
        var flame = it.AddPiece("flame", anchor, offset);
        flame.Object.Add(new UIImageAnimation { sprites = [Piece("flame"), Piece("flame_1")] });
        return flame;
    }

    public static Image AddLine(this SceneObject it, Rect at, Colour? colour = null)
    {
        var line = it.AddImage("Line", null, at);
        line.Colour = colour ?? Tone.Line;
        line.TakesPointer = false;
        return line;
    }

    // What covers the world behind a screen

    /// <summary>Darkens all of it.</summary>
    /// <param name="strength">from 0 to 1</param>
    public static Image AddDark(this SceneObject it, float strength = 0.72f)
    {
        var image = it.AddImage("Dark", null, Rect.Fill());
        image.Colour = Tone.Ink with { A = strength };
        return image;
    }

    /// <summary>Darkens its left side, so that a list there can be read.</summary>
    public static void AddDusk(this SceneObject it, float strength = 1)
    {
        var image = it.AddImage("Dusk", Piece("dusk"), Rect.Along(new(0, 0.5f), 920));
        image.Tint = new(1, 1, 1, strength);
    }

    /// <summary>Adds a piece along the left edge of the screen and, mirrored, along the right one. Both are switched off at first.</summary>
    public static Image[] AddEdges(this SceneObject it, string piece)
    {
        return [Edge(0), Edge(1)];

        Image Edge(float side)
        {
            var sprite = Piece(piece);
            var image = it.AddImage(piece, sprite, Rect.Along(new(side, 0.5f), sprite.Width * Canvas.Pixel));
            image.IsMirrored = side == 1;
            image.Enabled = false;
            return image;
        }
    }

    // What holds words and controls

    public static SceneObject AddPanel(this SceneObject it, Rect at) => it.AddBox("Panel", "panel", 6, at);

    /// <summary>Adds a darker field inside a panel.</summary>
    public static SceneObject AddWell(this SceneObject it, Rect at) => it.AddBox("Well", "well", 3, at);

    /// <summary>Adds a dark panel for use without a screen behind it, over the world.</summary>
    public static SceneObject AddPane(this SceneObject it, Rect at) => it.AddBox("Pane", "pane", 3, at);

    public static SceneObject AddPaper(this SceneObject it, Rect at) => it.AddSheet("Paper", "paper", 5, at);

    /// <summary>Adds a paper tag, for the texts about an item.</summary>
    public static SceneObject AddTag(this SceneObject it, Rect at) => it.AddSheet("Tag", "label", 14, at);

    /// <param name="border">pixels of the piece that are not stretched</param>
    static SceneObject AddBox(this SceneObject it, string name, string piece, int border, Rect at)
    {
        var box = it.AddImage(name, Piece(piece), at);
        box.Border = border;
        return box.Object;
    }

    /// <summary>Adds a sheet of paper that throws a shadow. Both are free, so that a column on the paper does not place them among its words.</summary>
    static SceneObject AddSheet(this SceneObject it, string name, string piece, int border, Rect at)
    {
        var paper = it.AddElement(name, at);
        var shadow = paper.AddImage("Shadow", null, new() { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, Offset = new(12, -16), IsFree = true });
        shadow.Colour = Tone.Ink with { A = 0.55f };
        shadow.TakesPointer = false;
        paper.AddBox("Sheet", piece, border, new() { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, IsFree = true });
        return paper;
    }
}
