using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop;

/// <summary>Draws pictures for tools and tests, which step the scene themselves.</summary>
public sealed partial class MainWindow
{
    bool isOnlyDrawing; // a tool steps the scene, and the window only draws it

    public long DrawCalls { get; private set; } // how many draw calls the last picture off the screen took

    /// <summary>A picture to draw on instead of the screen.</summary>
    public RenderTarget2D Offscreen(int width = 1920)
    {
        isOnlyDrawing = true;
        if (painter == null) RunOneFrame();
        return new(GraphicsDevice, width, width * 9 / 16);
    }

    /// <summary>Sets the window's width for a game that draws off the screen. How much of the world it shows depends on that.</summary>
    public static void SetOffscreenWidth(int width) => Display.Size = new(width, width * 9 / 16);

    /// <summary>Does all that the window would do for a player after a step, but draws on that picture.</summary>
    public void DrawTo(RenderTarget2D target)
    {
        speakers.Update();
        painter!.Draw(target);
        GraphicsDevice.SetRenderTarget(null);
        DrawCalls = GraphicsDevice.Metrics.DrawCount; // since the last call of Present
        GraphicsDevice.Present(); // only now the pictures of the last scene are freed
        Display.ArePicturesReady = painter.IsReady;
    }

    public void Shoot(string file, int width = 1440)
    {
        using var target = Offscreen(width);
        DrawWhole(target);
        Save(target, file);
        GraphicsDevice.Present(); // only now the pictures of the last scene are freed
    }

    /// <summary>Draws a piece of the world of any size, without the interface, one picture pixel to one in the file.</summary>
    public void ShootWorld(string file, Bounds area)
    {
        var size = area.Size * Sprite.PixelsPerUnit;
        // the smallest picture of 16 : 9 that holds the area; its height is a multiple of 9, so that its width is a whole number too
        float height = MathF.Ceiling(Math.Max(size.Y, size.X * 9 / 16) / 9) * 9;
        using var target = Offscreen((int)height * 16 / 9);
        Canvas[] canvases = [.. Scene.All<Canvas>().Where(it => it.Enabled)];
        foreach (var canvas in canvases) canvas.Enabled = false;
        var (place, zoom) = (Camera.Main!.Position, Camera.Main.Size);
        Camera.Main.Position = area.Centre;
        Camera.Main.Size = height / 2 / Sprite.PixelsPerUnit;
        DrawWhole(target);
        Camera.Main.Position = place;
        Camera.Main.Size = zoom;
        foreach (var canvas in canvases) canvas.Enabled = true;
        Rectangle part = new((target.Width - (int)size.X) / 2, (target.Height - (int)size.Y) / 2, (int)size.X, (int)size.Y);
        var pixels = new Color[part.Width * part.Height];
        target.GetData(0, part, pixels, 0, pixels.Length);
        using Texture2D cut = new(GraphicsDevice, part.Width, part.Height);
        cut.SetData(pixels);
        Save(cut, file);
    }

    /// <summary>Draws with all pictures: those that are not read yet are read now.</summary>
    void DrawWhole(RenderTarget2D target)
    {
        painter!.Draw(target, waitsForPictures: true);
        GraphicsDevice.SetRenderTarget(null);
    }

    static void Save(Texture2D picture, string file)
    {
        using var stream = File.Create(file);
        picture.SaveAsPng(stream, picture.Width, picture.Height);
    }
}
