using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop;

/// <summary>Draws the canvases over the picture of the world, as fine as the window.</summary>
sealed class InterfacePainter(GraphicsDevice device, Quads quads, Pictures pictures)
{
    const float UnitsPerPicturePixel = 4;

    readonly Effect plainEffect = GlslEffect.Load(device, "plain");

    public void Draw(Vector2 screen, Vector2 corner, float zoom)
    {
        float scale = zoom / UnitsPerPicturePixel;
        foreach (var canvas in Canvas.All)
            foreach (var graphic in canvas.Graphics)
            {
                var area = graphic.Area;
                var place = corner + new Vector2(area.Min.X, Canvas.Screen.Max.Y - area.Max.Y) * scale;
                if (graphic is Image image) DrawImage(image, place, area.Size * scale, zoom);
                else if (graphic is Label label) DrawText(label, place, area.Size.X * scale, scale);
                quads.Flush(plainEffect, screen, Quads.Over);
            }
    }

    void DrawImage(Image image, Vector2 place, Vector2 size, float zoom)
    {
        plainEffect.Parameters["Colours"].SetValue(image.Sprite == null ? pictures.White : pictures.Of(image.Sprite.Sheet).Colours);
        if (image.Sprite is not { } sprite)
        {
            quads.Add(Quads.Place(place, size), Quads.Whole, image.Colour);
            return;
        }
        var texture = pictures.Of(sprite.Sheet).Colours;
        var pixel = new Vector4(1f / texture.Width, 1f / texture.Height, 1f / texture.Width, 1f / texture.Height);
        float hidden = MathF.Round(sprite.Height * (1 - Math.Clamp(image.Fill, 0, 1)));
        ReadOnlySpan<float> from = [0, image.Border, sprite.Width - image.Border, sprite.Width], to = [0, image.Border * zoom, size.X - image.Border * zoom, size.X];
        ReadOnlySpan<float> fromY = [hidden, image.Border, sprite.Height - image.Border, sprite.Height];
        ReadOnlySpan<float> toY = [hidden / sprite.Height * size.Y, image.Border * zoom, size.Y - image.Border * zoom, size.Y];
        for (int y = 0; y < 3; y++)
            for (int x = 0; x < 3; x++)
                if (image.Border > 0 || (x, y) == (1, 1))
                {
                    var (left, right, top, bottom) = image.Border > 0 ? (x, x + 1, y, y + 1) : (0, 3, 0, 3);
                    quads.Add(Quads.Place(place + new Vector2(to[left], toY[top]), new(to[right] - to[left], toY[bottom] - toY[top])),
                        new Vector4(sprite.X + from[left], sprite.Y + fromY[top], from[right] - from[left], fromY[bottom] - fromY[top]) * pixel, image.Colour);
                }
    }

    void DrawText(Label label, Vector2 place, float width, float scale)
    {
        plainEffect.Parameters["Colours"].SetValue(pictures.Letters);
        float size = label.FontSize * scale;
        foreach (string line in label.Lines)
        {
            var at = place;
            if (label.IsCentred) at.X += MathF.Round((width - Font.Main.Width(line, size)) / 2);
            foreach (var letter in line.EnumerateRunes())
            {
                var (source, offset, extent) = pictures.Letter(letter.Value, size);
                quads.Add(Quads.Place(Vector2.Round(at) + offset, extent), source, label.Colour);
                at.X += Font.Main.Advance(letter.Value, size);
            }
            place.Y += size;
        }
    }
}
