using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop;

/// <summary>Draws the canvases over the picture of the world.</summary>
sealed class InterfacePainter(GraphicsDevice device, Quads quads, Atlases atlases)
{
    /// <summary>The places around a letter, by which it is shifted for its outline. The first three make a shadow, below it and to the right.</summary>
    static readonly (int X, int Y)[] Around = [(0, -1), (1, 0), (1, -1), (-1, -1), (-1, 0), (-1, 1), (0, 1), (1, 1)];

    /// <summary>How far the baseline of a Chinese letter of size 1 lies below the top of the capitals, so that both have the same middle.</summary>
    const float ChineseBaseline = 0.74f;

    /// <summary>Draws on a transparent picture. The colours there are then multiplied by their opacity.</summary>
    static readonly BlendState OnTransparent = new()
    {
        ColorSourceBlend = Blend.SourceAlpha, ColorDestinationBlend = Blend.InverseSourceAlpha, AlphaSourceBlend = Blend.One,
        AlphaDestinationBlend = Blend.InverseSourceAlpha,
    };

    readonly Effect effect = GlslEffect.Load(device, "plain"), smoothEffect = GlslEffect.Load(device, "smooth");
    RenderTarget2D? enlarged; // the interface before it is shrunk onto the window; null if that is not needed

    // While the canvases are drawn
    float scale; // pixels of the target for each unit of a canvas
    Matrix3x2 toScreen; // turns places on a canvas into pixels of the target

    /// <summary>
    /// If the window is no whole multiple of the game's picture, draws the interface at the next larger multiple, to be shrunk onto the window: letters need
    /// whole pixels. To be called before anything is drawn on the window itself.
    /// </summary>
    /// <param name="size">of the part of the window that shows the game</param>
    public void Prepare(Vector2 size)
    {
        float zoom = size.Y / Camera.Picture.Y;
        bool isWhole = Math.Abs(zoom - MathF.Round(zoom)) < 0.01f;
        if (isWhole)
        {
            enlarged?.Dispose();
            enlarged = null;
            return;
        }
        float nextZoom = MathF.Ceiling(zoom);
        var extent = Camera.Picture * nextZoom;
        if (enlarged?.Width != (int)extent.X)
        {
            enlarged?.Dispose();
            enlarged = new(device, (int)extent.X, (int)extent.Y);
        }
        device.SetRenderTarget(enlarged);
        device.Clear(Microsoft.Xna.Framework.Color.Transparent);
        DrawCanvases(extent, corner: default, nextZoom, OnTransparent);
    }

    /// <param name="screen">the size of the target</param>
    /// <param name="corner">the upper left one of the part that shows the game, in pixels of the target</param>
    /// <param name="size">of that part</param>
    public void Draw(Vector2 screen, Vector2 corner, Vector2 size)
    {
        if (enlarged == null)
        {
            DrawCanvases(screen, corner, MathF.Round(size.Y / Camera.Picture.Y), Quads.Over);
            return;
        }
        smoothEffect.Parameters["Colours"]?.SetValue(enlarged);
        smoothEffect.Parameters["Size"]?.SetValue(new Vector4(enlarged.Width, enlarged.Height, 0, 0));
        quads.Begin(smoothEffect, screen, BlendState.AlphaBlend);
        quads.Add(Quads.Place(corner, size), Quads.Whole, Colour.White);
        quads.Flush();
    }

    /// <param name="zoom">how large one pixel of the interface's pictures becomes</param>
    void DrawCanvases(Vector2 screen, Vector2 corner, float zoom, BlendState blend)
    {
        scale = zoom / Canvas.Pixel;
        toScreen = new(scale, 0, 0, -scale, corner.X, corner.Y + Canvas.Screen.Max.Y * scale); // from the canvas, y up, to the screen, y down
        quads.Begin(effect, screen, blend);
        Clip(null);
        Bounds? clip = null; // the present one
        int first = Canvas.Cover is { } cover ? Canvas.All.IndexOf(cover) : 0; // that canvas hides those before it
        foreach (var canvas in Canvas.All[first..])
            foreach (var shown in canvas.Elements)
            {
                if (shown.Graphic.Tint.A * shown.Alpha <= 0) continue;
                if (shown.Clip != clip) Clip(shown.Clip);
                clip = shown.Clip;
                Draw(shown.Graphic, shown.Alpha, canvas.AllowsHalfPixels ? 1 / scale : Canvas.Pixel);
            }
        quads.Flush();
    }

    /// <param name="step">the grid on which elements stand that are not turned, in units of the canvas</param>
    void Draw(Graphic graphic, float alpha, float step)
    {
        var tint = graphic.Tint with { A = graphic.Tint.A * alpha };
        var place = graphic.Rect.Place;
        if (place.M12 == 0 && place.M21 == 0) place.Translation = Snap(place.Translation, step);
        place *= toScreen;
        if (graphic is Image image) DrawImage(image, place, tint);
        else if (graphic is Label label) DrawText(label, place, tint);
    }

    /// <summary>Cuts all further quads to an area, and always to the picture of the game, since a window may have bars beside it.</summary>
    void Clip(Bounds? area)
    {
        quads.Flush();
        var picture = Canvas.Screen;
        Vector2 min = Vector2.Max(picture.Min, area?.Min ?? picture.Min), max = Vector2.Min(picture.Max, area?.Max ?? picture.Max);
        Vector2 upperLeft = Vector2.Transform(new(min.X, max.Y), toScreen), lowerRight = Vector2.Transform(new(max.X, min.Y), toScreen);
        effect.Parameters["Clip"]?.SetValue(new Vector4(Vector2.Round(upperLeft), MathF.Round(lowerRight.X), MathF.Round(lowerRight.Y)));
    }

    void DrawImage(Image image, Matrix3x2 place, Colour tint)
    {
        var size = image.Rect.Extent;
        var filled = image.FillsFromLeft ? new Vector2(size.X * image.Fill, size.Y) : new(size.X, size.Y * image.Fill);
        var it = new Drawn(image, place, Multiply(image.Colour, tint), filled);
        if (it.Colour.A <= 0) return;
        if (image.Sprite is not { } sprite)
        {
            quads.Add(Quads.Place(default, filled) * place, atlases.Dot, it.Colour);
            return;
        }
        var piece = atlases.Find(sprite);
        if (image.Border > 0) AddFrame(it, piece, size, sprite);
        else if (image.KeepsShape)
        {
            var natural = Canvas.SizeOf(sprite);
            float growth = Math.Min(size.X / natural.X, size.Y / natural.Y);
            if (growth > 1) growth = MathF.Floor(growth); // so that all pixels are equally large
            var fitting = natural * growth;
            var corner = Snap((size - fitting) / 2, Canvas.Pixel);
            Add(it, corner, corner + fitting, piece);
        }
        else Add(it, default, size, piece);
    }

    /// <summary>An image on its way to the screen, and how much of it is seen, from its lower left corner.</summary>
    readonly record struct Drawn(Image Image, Matrix3x2 Place, Colour Colour, Vector2 Filled);

    /// <summary>Adds an image whose corners stay as they are drawn, while what is between them is stretched.</summary>
    void AddFrame(in Drawn it, in Piece piece, Vector2 size, Sprite sprite)
    {
        float edge = it.Image.Border * Canvas.Pixel;
        float across = (float)it.Image.Border / sprite.Width;
        float down = (float)it.Image.Border / sprite.Height;
        // the lines between its nine parts, from left to right and from above: on the element, and in the picture
        ReadOnlySpan<float> x = [0, edge, size.X - edge, size.X], y = [size.Y, size.Y - edge, edge, 0];
        ReadOnlySpan<float> u = [0, across, 1 - across, 1], v = [0, down, 1 - down, 1];
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
            {
                var part = piece.Part(u[column], v[row], u[column + 1] - u[column], v[row + 1] - v[row]);
                Add(it, new(x[column], y[row + 1]), new(x[column + 1], y[row]), part);
            }
    }

    /// <summary>Adds a piece of a picture, without what lies beyond the filled part of the image.</summary>
    /// <param name="low">the lower left corner of the piece, on the element</param>
    /// <param name="high">its upper right corner</param>
    void Add(in Drawn it, Vector2 low, Vector2 high, in Piece piece)
    {
        Vector2 min = Vector2.Max(low, default), max = Vector2.Min(high, it.Filled);
        if (min.X >= max.X || min.Y >= max.Y) return;
        Vector2 whole = high - low, extent = (max - min) / whole;
        var seen = piece.Part((min.X - low.X) / whole.X, (high.Y - max.Y) / whole.Y, extent.X, extent.Y);
        float left = min.X, right = max.X;
        if (it.Image.IsMirrored) (left, right) = (it.Image.Rect.Width - left, it.Image.Rect.Width - right);
        var place = Quads.Place(new(left, max.Y), new(right - left, min.Y - max.Y)); // from the upper left corner down
        quads.Add(place * it.Place, seen, it.Colour, new ShaderValues(Flash: it.Image.IsGrey ? 1 : 0)); // here Flash takes the colour away
    }

    void DrawText(Label label, in Matrix3x2 place, Colour tint)
    {
        var letters = label.LayOut(out float top);
        int count = Math.Min(letters.Count, label.VisibleLetters);
        var start = new Vector2(0, label.Rect.Height - top);
        if (label.Shadow.A > 0)
            foreach (var (x, y) in label.HasOutline ? Around : Around.AsSpan(0, 3))
                for (int i = 0; i < count; i++) Draw(letters[i], start + new Vector2(x, y) * Canvas.Pixel, Multiply(label.Shadow, tint), place);
        for (int i = 0; i < count; i++) Draw(letters[i], start, Multiply(letters[i].Colour ?? label.Colour, tint), place);
    }

    void Draw(in Letter letter, Vector2 start, Colour colour, in Matrix3x2 place)
    {
        var corner = start + new Vector2(letter.At.X, -letter.At.Y);
        Piece piece;
        Vector2 size;
        if (letter.Font is { } font)
        {
            piece = atlases.Find(font, letter.Glyph);
            size = new Vector2(letter.Glyph.Width, letter.Glyph.Height) * letter.Size;
            corner.Y -= letter.Glyph.Top * letter.Size;
        }
        else // a Chinese letter, from a font of the system
        {
            (piece, var offset, var pixels) = atlases.Find(letter.Code, (int)MathF.Round(letter.Size * scale));
            size = pixels / scale;
            corner = Snap(corner + new Vector2(offset.X / scale, -letter.Size * ChineseBaseline - offset.Y / scale), 1 / scale);
        }
        quads.Add(Quads.Place(corner, new(size.X, -size.Y)) * place, piece, colour);
    }

    /// <summary>Rounds a place to the grid, always to the same side, so that what is a whole distance apart stays so.</summary>
    static Vector2 Snap(Vector2 place, float grid) => new(MathF.Floor(place.X / grid + 0.01f) * grid, MathF.Floor(place.Y / grid + 0.01f) * grid);

    static Colour Multiply(Colour a, Colour b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);
}
