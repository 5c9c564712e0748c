namespace LanternsBelow;

/// <summary>A few words that rise from where something happened, letter by letter, and fade.</summary>
public sealed class TextBubble : Component
{
    /// <summary>How far it rises, in tiles.</summary>
    public const float upshift = 0.5f;

    /// <summary>So many letters are read in the second for which words stand; each further one gives them a moment more.</summary>
    const int AtOneGlance = 30;

    const float textSpeed = 0.02f, ReadingSpeed = 0.04f;

    public Label label = null!;

    Vector2 worldPosition, size;
    double shownAt, typedAt, fadeAt;

    public static TextBubble Build(SceneObject above)
    {
        var label = above.AddFloatingWords(new() { AnchorMin = default, AnchorMax = default, Pivot = new(0.5f, 0), Size = new(900, Font.Text.Capitals) });
        return label.Object.Add(new TextBubble { label = label });
    }

    /// <summary>Where it is by now, in the world: half of the way it jumps, the rest it drifts. It never changes its size, which would bend the letters.</summary>
    public Vector2 Place => worldPosition + new Vector2(0, upshift * (Math.Min(Age / Config.textBubbleGrowTime * 2, 1) + Math.Min(Age / Config.textBubbleTTL, 1)) / 2);

    /// <summary>What it covers on the screen.</summary>
    public Bounds Area => new(label.Rect.Offset - new Vector2(size.X / 2, 0), label.Rect.Offset + new Vector2(size.X / 2, size.Y));

    public int Lines => (int)MathF.Round(size.Y / Font.Text.LineHeight);

    /// <summary>In tiles, how far it would stand above the upper edge of the screen.</summary>
    public float Excess
    {
        get
        {
            float foot = Canvas.FromWorld(Place).Y, tile = Canvas.FromWorld(Place + Vector2.UnitY).Y - foot;
            return (foot + size.Y - Canvas.Screen.Max.Y) / tile;
        }
    }

    float Age => (float)(Time.Now - shownAt);

    public void Init(string text, Vector2 worldPosition, Colour newColor)
    {
        this.worldPosition = worldPosition;
        (shownAt, typedAt, fadeAt) = (Time.Now, Time.RealNow, double.PositiveInfinity);
        label.Text = text is { Length: > 0 } ? text : "null";
        label.Colour = newColor;
        label.Tint = Colour.White;
        label.VisibleLetters = 0;
        size = new(label.PreferredWidth, label.PreferredHeight);
        Follow();
    }

    /// <summary>Comes down, since something below it is gone.</summary>
    public void Sink(float way) => worldPosition.Y -= way;

    public void SetColor(Colour color) => label.Colour = color;
    public void Vanish() => Object.Active = false;

    /// <summary>Shows its letters by the clock on the wall; all else stands still with the world.</summary>
    protected override void LateFrame()
    {
        if (double.IsInfinity(fadeAt))
        {
            label.VisibleLetters = PlatfromConfig.isOptimizedMessageTextBuble ? int.MaxValue : (int)((Time.RealNow - typedAt) / textSpeed);
            if (label.VisibleLetters >= label.LetterCount) fadeAt = Time.Now + 1 + Math.Max(0, label.LetterCount - AtOneGlance) * ReadingSpeed;
        }
        float fade = 1 - (float)Math.Max(0, Time.Now - fadeAt) / Config.textBubbleFadeOutTime;
        label.Tint = new(1, 1, 1, fade);
        Follow();
        if (fade <= 0) Vanish();
    }

    void Follow()
    {
        var place = Canvas.FromWorld(Place);
        var (left, right) = FreeScreen.Sides(size.X, place.Y + size.Y);
        label.Rect.Offset = new(Math.Clamp(place.X, left, right), Math.Min(place.Y, Canvas.Screen.Max.Y - size.Y));
    }
}
