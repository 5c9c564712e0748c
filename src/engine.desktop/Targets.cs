using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop;

/// <summary>The pictures in memory that a frame is made of, at one pixel for each of the world's.</summary>
sealed class Targets(GraphicsDevice device, int width, int height) : IDisposable
{
    public Vector2 Size { get; } = new(width, height);
    public RenderTarget2D Colours { get; } = Make(device, width, height, SurfaceFormat.Color);
    /// <summary>Which way each surface faces, and how much it glows.</summary>
    public RenderTarget2D Shapes { get; } = Make(device, width, height, SurfaceFormat.Color);
    public RenderTarget2D Heights { get; } = Make(device, width, height, SurfaceFormat.Color); // how high above the ground each pixel is
    public RenderTarget2D Mask { get; } = Make(device, width, height, SurfaceFormat.Color); // where masked renderers may be seen
    public RenderTarget2D Light { get; } = Make(device, width, height, SurfaceFormat.HalfVector4); // the light of all lamps together
    public RenderTarget2D Halo { get; } = Make(device, width, height, SurfaceFormat.HalfVector4); // the shine around what glows
    /// <summary>The halo while it is spread only to the left and right, not yet up and down.</summary>
    public RenderTarget2D HaloRows { get; } = Make(device, width, height, SurfaceFormat.HalfVector4);
    public RenderTargetBinding[] World => field ??= [new(Colours), new(Shapes), new(Heights)]; // what sprites are drawn to, all at once

    public void Dispose()
    {
        foreach (var target in new[] { Colours, Shapes, Heights, Mask, Light, Halo, HaloRows }) target.Dispose();
    }

    static RenderTarget2D Make(GraphicsDevice device, int width, int height, SurfaceFormat format) =>
        new(device, width, height, false, format, DepthFormat.None);
}
