namespace LanternsBelow;

/// <summary>Threads from pin to pin.</summary>
public sealed class UIPinConnections : Component
{
    /// <summary>The colour of a plain thread. If it is null, the thread is drawn with a picture.</summary>
    public Colour? colour;

    /// <summary>Draws a thread of whole pixels: one piece for each row that it crosses.</summary>
    public void ShowConnection(Vector2 from, Vector2 to)
    {
        if (from.Y > to.Y) (from, to) = (to, from);
        var sprite = Sheet.Load("interface/front").Sprites["thread"];
        int rows = (int)Math.Max(1, to.Y - from.Y);
        for (int i = 0; i < rows; i++)
        {
            float start = MathF.Round(from.X + (to.X - from.X) * i / rows);
            float end = MathF.Round(from.X + (to.X - from.X) * (i + 1) / rows);
            var piece = Object.AddImage("Thread", colour == null ? sprite : null,
                Panels.Pixels(Math.Min(start, end), from.Y + i, Math.Max(1, MathF.Abs(start - end)), colour == null ? 2 : 1));
            piece.Colour = colour ?? Colour.White;
        }
    }

    public void DeleteAllConnections()
    {
        foreach (var line in Object.Children.ToArray()) line.Destroy();
    }
}
