using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop;

/// <summary>The pictures in memory that a frame is made of, at one pixel for each of the world's.</summary>
sealed class Targets(GraphicsDevice device, int width, int height) : IDisposable
{
    public Vector2 Size { get; } = new(width, height);
    public RenderTarget2D Colours { get; } = Make(device, width, height, SurfaceFormat.Color);
    public RenderTarget2D Shapes { get; } = Make(device, width, height, SurfaceFormat.Color);
    public RenderTarget2D Heights { get; } = Make(device, width, height, SurfaceFormat.Color);
    public RenderTarget2D Mask { get; } = Make(device, width, height, SurfaceFormat.Color);
    public RenderTarget2D Light { get; } = Make(device, width, height, SurfaceFormat.HalfVector4);

    /// <summary>The air around what glows, and the same before it was spread up and down.</summary>
    public RenderTarget2D Halo { get; } = Make(device, width, height, SurfaceFormat.HalfVector4);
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
