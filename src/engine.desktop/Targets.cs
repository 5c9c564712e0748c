using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop;

/// <summary>The pictures in memory that a frame is made of, at one pixel for each of the world's.</summary>
sealed class Targets(GraphicsDevice device, int width, int height) : IDisposable
{
    public Vector2 Size { get; } = new(width, height);
    public RenderTarget2D Colours { get; } = Make(device, width, height, SurfaceFormat.Color);
    /// <summary>Which way each surface faces, and how much it glows.</summary>
    public RenderTarget2D Shapes { get; } = Make(device, width, height, SurfaceFormat.Color);
    /// <summary>How high above the ground each pixel is.</summary>
    public RenderTarget2D Heights { get; } = Make(device, width, height, SurfaceFormat.Color);
    /// <summary>Where masked renderers may be seen.</summary>
    public RenderTarget2D Mask { get; } = Make(device, width, height, SurfaceFormat.Color);
    /// <summary>The light of all lamps together.</summary>
    public RenderTarget2D Light { get; } = Make(device, width, height, SurfaceFormat.HalfVector4);

    /// <summary>The shine around what glows.</summary>
    public RenderTarget2D Halo { get; } = Make(device, width, height, SurfaceFormat.HalfVector4);
    /// <summary>The halo while it is spread only to the left and right, not yet up and down.</summary>
    public RenderTarget2D HaloRows { get; } = Make(device, width, height, SurfaceFormat.HalfVector4);

    /// <summary>What sprites are drawn to, all at once.</summary>
    public RenderTargetBinding[] World => field ??= [new(Colours), new(Shapes), new(Heights)];

    public void Dispose()
    {
        foreach (var target in new[] { Colours, Shapes, Heights, Mask, Light, Halo, HaloRows }) target.Dispose();
    }

    static RenderTarget2D Make(GraphicsDevice device, int width, int height, SurfaceFormat format) =>
        new(device, width, height, false, format, DepthFormat.None);
}
