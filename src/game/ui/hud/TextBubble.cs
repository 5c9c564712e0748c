namespace LanternsBelow;

/// <summary>A few words that rise from where something happened, letter by letter, and fade. More than a few lie on a plate, to be read on any floor.</summary>
public sealed class TextBubble : SpeechPlate
{
    /// <summary>How far it rises, in units of the interface; and how large it is at first.</summary>
    const float upshift = 50, iniScale = 0.75f;

    /// <summary>So many letters are read in the second for which words stand; each further one gives them a moment more.</summary>
    const int AtOneGlance = 30;

    /// <summary>So many letters are read without a plate.</summary>
    const int AFewWords = 16;

    const float textSpeed = 0.02f, ReadingSpeed = 0.04f, Width = 900, Gap = 8;

    /// <summary>The colour in which all of them fade.</summary>
    Colour labelColour;

    Vector2 worldPosition;
    double shownAt, typedAt, fadeAt;

    public static TextBubble Build(SceneObject above)
    {
        var bubble = Build<TextBubble>(above, new() { AnchorMin = default, AnchorMax = default, Pivot = new(0.5f, 0) });
        bubble.textView.Shadow = Tone.Ink;
        return bubble;
    }

    /// <summary>The stack of words that it belongs to.</summary>
    public int Stack { get; private set; }

    /// <summary>What it covers on the screen.</summary>
    public Bounds Area => new(plate.Offset - new Vector2(plate.Size.X / 2, 0), plate.Offset + new Vector2(plate.Size.X / 2, plate.Size.Y));

    /// <summary>The height in the world above which there is room for other words.</summary>
    public float Top => worldPosition.Y + (Rise + plate.Size.Y + Gap) / Tile;

    /// <summary>In tiles, how far it would stand above the upper edge of the screen, or among the lines there.</summary>
    public float Excess => (Place.Y + plate.Size.Y + Gap - UIGameMessages.Ceiling(Area)) / Tile;

    /// <summary>In tiles, how far it would have to rise to come out from behind the key that can be pressed.</summary>
    public float Hidden => UIUseHint.Inst?.Area is { } key && key.Overlaps(Area) ? (key.Max.Y + Gap - plate.Offset.Y) / Tile : 0;

    static float Tile => Canvas.FromWorld(Vector2.UnitY).Y - Canvas.FromWorld(default).Y;

    float Age => (float)(Time.Now - shownAt);

    /// <summary>Where it is by now, on the screen.</summary>
    Vector2 Place => Canvas.FromWorld(worldPosition) + new Vector2(0, Rise);

    float Rise => upshift * Math.Min(Age / Config.textBubbleTTL, 1);

    public void Init(string text, Vector2 worldPosition, Colour newColor, int stack)
    {
        this.worldPosition = worldPosition;
        Stack = stack;
        shownAt = Time.Now;
        typedAt = Time.RealNow;
        fadeAt = double.PositiveInfinity;
        textView.Text = text is { Length: > 0 } ? text : "null";
        bool isFew = textView.LetterCount <= AFewWords;
        Write(textView.Text, newColor, Width, isFew ? 0 : Padding);
        textView.IsEdged = isFew;
        Get<Image>()!.Enabled = !isFew;
        Type(1); // a plate is never empty
        group.Alpha = 1;
        Follow();
    }

    public void Sink(float way) => worldPosition.Y -= way;

    public void Vanish() => Object.Active = false;

    protected override void Wake() => labelColour = textView.Colour;

    /// <summary>Shows its letters by the clock on the wall; all else stands still with the world.</summary>
    protected override void LateFrame()
    {
        if (double.IsInfinity(fadeAt))
        {
            Type(PlatfromConfig.isOptimizedMessageTextBuble ? int.MaxValue : Math.Max(1, (int)((Time.RealNow - typedAt) / textSpeed)));
            if (textView.VisibleLetters >= textView.LetterCount) fadeAt = Time.Now + 1 + Math.Max(0, textView.LetterCount - AtOneGlance) * ReadingSpeed;
        }
        if (Time.Now >= fadeAt) textView.Colour = labelColour;
        group.Alpha = Math.Max(0, 1 - (float)Math.Max(0, Time.Now - fadeAt) / Config.textBubbleFadeOutTime);
        Follow();
        if (group.Alpha <= 0) Vanish();
    }

    /// <summary>Shows so many letters, and the plate as dark as it is full: it would be a black bar else, at each thing that is picked up.</summary>
    void Type(int letters)
    {
        textView.VisibleLetters = letters;
        Get<Image>()!.Tint = Colour.White with { A = Math.Min(1, (float)letters / textView.LetterCount) };
    }

    void Follow()
    {
        var place = Place;
        plate.Scale = new(iniScale + (1 - iniScale) * Math.Min(Age / Config.textBubbleGrowTime, 1));
        var (left, right) = FreeScreen.Sides(plate.Size.X, place.Y + plate.Size.Y);
        plate.Offset = new(Math.Clamp(place.X, left, right), Math.Clamp(place.Y, Gap, Canvas.Screen.Max.Y - plate.Size.Y - Gap));
    }
}
