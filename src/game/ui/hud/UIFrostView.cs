namespace LanternsBelow;

/// <summary>Frost at both sides of the screen. It warns the player before the cold does harm.</summary>
public sealed class UIFrostView : Component
{
    const float PerSecond = 1.6f;

    /// <summary>How far the frost should reach, from 0 to 1.</summary>
    public static float reach;

    public Image[] edges = [];

    float shown;

    public static void Build(SceneObject above) => above.Add(new UIFrostView { edges = above.AddEdges("frost") });

    protected override void Frame()
    {
        if (shown == reach) return;
        shown += Math.Clamp(reach - shown, -PerSecond * Time.Delta, PerSecond * Time.Delta);
        foreach (var edge in edges)
        {
            edge.Enabled = shown > 0;
            float hidden = MathF.Round((1 - shown) * edge.Sprite!.Width) * Canvas.Pixel;
            edge.Rect.Offset = new(edge.IsMirrored ? hidden : -hidden, 0);
        }
    }
}
