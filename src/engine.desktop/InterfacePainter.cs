using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop;

/// <summary>Draws the canvases over the picture of the world.</summary>
sealed class InterfacePainter(GraphicsDevice device, Quads quads)
{
    /// <summary>From the capitals' top to the baseline of a Chinese letter as high as 1, so that both stand on one middle.</summary>
    const float ChineseBaseline = 0.74f;

    /// <summary>Onto a picture that is transparent so far; its colours come out multiplied by their opacity.</summary>
    static readonly BlendState OnGlass = new()
    {
        ColorSourceBlend = Blend.SourceAlpha, ColorDestinationBlend = Blend.InverseSourceAlpha, AlphaSourceBlend = Blend.One, AlphaDestinationBlend = Blend.InverseSourceAlpha,
    };

    readonly Effect effect = GlslEffect.Load(device, "plain"), smoothEffect = GlslEffect.Load(device, "smooth");
    readonly Atlas atlas = new(device);
    RenderTarget2D? glass;
    BlendState blend = Quads.Over;
    Texture2D? texture;
    Bounds? clip;
    Matrix3x2 toScreen;
    Vector2 screen;
    float scale;

    /// <summary>
    /// Letters need whole pixels. Where the window has no room for a whole multiple, the interface is drawn a little larger and then shrunk.
    /// To be called before the window's own picture is begun.
    /// </summary>
    /// <param name="size">of the part of the window that shows the game</param>
    public void Prepare(Vector2 size)
    {
        float zoom = size.Y / Camera.Picture.Y, whole = MathF.Ceiling(zoom - 0.01f);
        if (Math.Abs(zoom - MathF.Round(zoom)) < 0.01f)
        {
            glass?.Dispose();
            glass = null;
            return;
        }
        var fine = Camera.Picture * whole;
        if (glass?.Width != (int)fine.X)
        {
            glass?.Dispose();
            glass = new(device, (int)fine.X, (int)fine.Y);
        }
        device.SetRenderTarget(glass);
        device.Clear(Microsoft.Xna.Framework.Color.Transparent);
        blend = OnGlass;
        DrawCanvases(fine, default, whole);
        blend = Quads.Over;
    }

    /// <param name="corner">the upper left one of the part that shows the game, in pixels of the target</param>
    public void Draw(Vector2 screen, Vector2 corner, Vector2 size)
    {
        if (glass == null)
        {
            DrawCanvases(screen, corner, MathF.Round(size.Y / Camera.Picture.Y));
            return;
        }
        smoothEffect.Parameters["Colours"].SetValue(glass);
        smoothEffect.Parameters["Size"].SetValue(new Vector4(glass.Width, glass.Height, 0, 0));
        quads.Add(Quads.Place(corner, size), Quads.Whole, Colour.White);
        quads.Flush(smoothEffect, screen, BlendState.AlphaBlend);
    }

    /// <param name="zoom">how large one pixel of the interface's pictures becomes</param>
    void DrawCanvases(Vector2 screen, Vector2 corner, float zoom)
    {
        (this.screen, scale, texture, clip) = (screen, zoom / Canvas.Pixel, atlas.Shared, null);
        toScreen = new(scale, 0, 0, -scale, corner.X, corner.Y + Canvas.Screen.Max.Y * scale);
        for (int canvas = 0; canvas < Canvas.All.Count; canvas++)
        {
            var elements = Canvas.All[canvas].Elements;
            for (int i = 0; i < elements.Count; i++)
            {
                var shown = elements[i];
                var tint = shown.Graphic.Tint with { A = shown.Graphic.Tint.A * shown.Alpha };
                if (tint.A <= 0) continue;
                if (shown.Clip != clip) Flush();
                clip = shown.Clip;
                var place = shown.Graphic.Rect.Place;
                if (place.M12 == 0 && place.M21 == 0) place.Translation = Snap(place.Translation, Canvas.All[canvas].IsFine ? 1 / scale : Canvas.Pixel);
                place *= toScreen;
                if (shown.Graphic is Image image) DrawImage(image, place, tint);
                else if (shown.Graphic is Label label) DrawText(label, place, tint);
            }
        }
        Flush();
    }

    void DrawImage(Image image, Matrix3x2 place, Colour tint)
    {
        var colour = Multiply(image.Colour, tint);
        var size = image.Rect.Extent;
        Vector2 min = default, max = size; // of what is filled
        switch (image.FillFrom)
        {
            case Side.Below: max.Y *= image.Fill; break;
            case Side.Above: min.Y = size.Y * (1 - image.Fill); break;
            case Side.Left: max.X *= image.Fill; break;
            default: min.X = size.X * (1 - image.Fill); break;
        }
        if (colour.A <= 0) return;
        if (image.Sprite is not { } sprite)
        {
            Use(atlas.Shared);
            quads.Add(Quads.Place(min, max - min) * place, atlas.White, colour);
            return;
        }

        var (sheet, corner) = atlas.Of(sprite);
        Use(sheet);
        var look = new Look(Flash: image.IsGrey ? 1 : 0);
        var source = new Vector4(corner.X + sprite.X, corner.Y + sprite.Y, sprite.Width, sprite.Height);
        Vector2 natural = new Vector2(sprite.Width, sprite.Height) * Canvas.Pixel, first = default;
        if (image.KeepsShape)
        {
            float times = Math.Min(size.X / natural.X, size.Y / natural.Y);
            var fitting = natural * (times > 1 ? MathF.Floor(times) : times); // pixels stay square and equal
            first = Snap((size - fitting) / 2, Canvas.Pixel);
            size = fitting;
        }
        if (image.IsTiled)
        {
            for (float top = size.Y; top > 0; top -= natural.Y)
                for (float left = 0; left < size.X; left += natural.X)
                    Add(new(left, top - natural.Y), new(left + natural.X, top), source);
            return;
        }
        if (image.Border == 0)
        {
            Add(first, first + size, source);
            return;
        }
        float border = image.Border, edge = border * Canvas.Pixel;
        ReadOnlySpan<float> x = [0, edge, size.X - edge, size.X], y = [size.Y, size.Y - edge, edge, 0];
        ReadOnlySpan<float> u = [0, border, sprite.Width - border, sprite.Width], v = [0, border, sprite.Height - border, sprite.Height];
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
                Add(new(x[column], y[row + 1]), new(x[column + 1], y[row]), new(source.X + u[column], source.Y + v[row], u[column + 1] - u[column], v[row + 1] - v[row]));

        void Add(Vector2 low, Vector2 high, Vector4 from)
        {
            Vector2 seenLow = Vector2.Max(low, min), seenHigh = Vector2.Min(high, max), whole = high - low;
            if (seenLow.X >= seenHigh.X || seenLow.Y >= seenHigh.Y) return;
            from = new(from.X + from.Z * (seenLow.X - low.X) / whole.X, from.Y + from.W * (high.Y - seenHigh.Y) / whole.Y,
                from.Z * (seenHigh.X - seenLow.X) / whole.X, from.W * (seenHigh.Y - seenLow.Y) / whole.Y);
            if (image.IsMirrored) (seenLow.X, seenHigh.X) = (image.Rect.Width - seenLow.X, image.Rect.Width - seenHigh.X);
            quads.Add(new Matrix3x2(seenHigh.X - seenLow.X, 0, 0, seenLow.Y - seenHigh.Y, seenLow.X, seenHigh.Y) * place, from / new Vector4(sheet.Width, sheet.Height, sheet.Width, sheet.Height), colour, look);
        }
    }

    void DrawText(Label label, in Matrix3x2 place, Colour tint)
    {
        var letters = label.Layout.Letters;
        int count = Math.Min(letters.Count, label.VisibleLetters);
        var start = new Vector2(label.Origin.X, label.Rect.Height - label.Origin.Y);
        if (label.Shadow.A > 0)
            foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(0, -1), (1, 0), (1, -1)])
                for (int i = 0; i < count; i++) Draw(letters[i], start + new Vector2(x, y) * Canvas.Pixel, Multiply(label.Shadow, tint), place);
        for (int i = 0; i < count; i++) Draw(letters[i], start, Multiply(letters[i].Colour ?? label.Colour, tint), place);
    }

    void Draw(in Letter letter, Vector2 start, Colour colour, in Matrix3x2 place)
    {
        var corner = start + new Vector2(letter.At.X, -letter.At.Y);
        Vector4 source;
        Vector2 size;
        if (letter.Cut is { } cut)
        {
            var (sheet, at) = atlas.Of(cut);
            Use(sheet);
            var glyph = letter.Glyph;
            source = new Vector4(at.X + glyph.X, at.Y + glyph.Y, glyph.Width, glyph.Height) / new Vector4(sheet.Width, sheet.Height, sheet.Width, sheet.Height);
            size = new Vector2(glyph.Width, glyph.Height) * letter.Size;
            corner.Y -= glyph.Top * letter.Size;
        }
        else
        {
            Use(atlas.Shared);
            var (pixels, offset) = atlas.Letter(letter.Code, (int)MathF.Round(letter.Size * scale));
            source = pixels / atlas.Shared.Width;
            size = new Vector2(pixels.Z, pixels.W) / scale;
            corner += new Vector2(offset.X / scale, -letter.Size * ChineseBaseline - offset.Y / scale);
        }
        quads.Add(new Matrix3x2(size.X, 0, 0, -size.Y, corner.X, corner.Y) * place, source, colour);
    }

    void Use(Texture2D next)
    {
        if (next == texture) return;
        Flush();
        texture = next;
    }

    void Flush()
    {
        Vector2 min = default, max = screen;
        if (clip is { } area)
        {
            (min, max) = (Vector2.Transform(new(area.Min.X, area.Max.Y), toScreen), Vector2.Transform(new(area.Max.X, area.Min.Y), toScreen));
            (min, max) = (Vector2.Round(min), Vector2.Round(max));
        }
        effect.Parameters["Colours"]?.SetValue(texture);
        effect.Parameters["Clip"]?.SetValue(new Vector4(min, max.X, max.Y));
        quads.Flush(effect, screen, blend);
    }

    /// <summary>Everything rounds to the same side, so that what is a whole distance apart stays so.</summary>
    static Vector2 Snap(Vector2 place, float grid) => new(MathF.Floor(place.X / grid + 0.01f) * grid, MathF.Floor(place.Y / grid + 0.01f) * grid);

    static Colour Multiply(Colour a, Colour b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);
}
