namespace LanternsBelow;

/// <summary>Words in the world that appear letter by letter where something happens, rise, and fade. Longer texts have a plate behind them.</summary>
public sealed class TextBubble : SpeechPlate
{
    const float upshift = 50; // how far it rises
    const float iniScale = 0.75f; // how large it is at first
    const int AtOneGlance = 30; // a text with this many letters is shown for one second; each further letter adds some time
    const int AFewWords = 16; // number of letters up to which there is no plate
    const float textSpeed = 0.02f; // seconds from one letter to the next
    const float ReadingSpeed = 0.04f; // seconds for which each further letter is shown
    const float Width = 900; // of the longest line before it breaks
    const float LeastWidth = 400; // the same where the HUD leaves little room
    const float HeightOfThreeLines = 160;
    const float Gap = 8; // between the words and what is above or below them

    Vector2 worldPosition; // where the words have begun to rise
    double shownAt; // by the time of the game, which stands still during a pause
    double typedAt; // the same moment by real time, by which the letters appear
    double fadeAt; // infinite until all letters are seen

    public static TextBubble Build(SceneObject above)
    {
        var bubble = Build<TextBubble>(above, new() { Anchor = default, Pivot = new(0.5f, 0) });
        bubble.textView.Shadow = Tone.Ink;
        return bubble;
    }

    /// <summary>The number of its stack: of bubbles that came shortly after each other, one above the other, and are moved together.</summary>
    public int Stack { get; set; }

    public Bounds Area => new(plate.Offset - new Vector2(plate.Size.X / 2, 0), plate.Offset + new Vector2(plate.Size.X / 2, plate.Size.Y));

    /// <summary>The height in the world above which there is room for other words.</summary>
    public float Top => worldPosition.Y + (Rise + plate.Size.Y + Gap) / Tile;

    /// <summary>Tells whether these words, which have just appeared, will cover others while they rise.</summary>
    public bool WillCover(TextBubble other)
    {
        float highest = worldPosition.Y + (upshift + plate.Size.Y) / Tile;
        float otherFoot = other.worldPosition.Y + other.Rise / Tile;
        bool isOnTheWay = other.Top > worldPosition.Y && otherFoot < highest;
        bool isBeside = other.Area.Min.X >= Area.Max.X || Area.Min.X >= other.Area.Max.X;
        return isOnTheWay && !isBeside;
    }

    /// <summary>How many tiles the words have to sink, not to reach above the screen or into the messages at its upper edge.</summary>
    public float NeededSink => (RisenPlace.Y + plate.Size.Y + Gap - UIGameMessages.Ceiling(Area)) / Tile;

    /// <summary>How many tiles the words have to rise, so that neither the belt nor the key hint of a thing covers them.</summary>
    public float NeededRise
    {
        get
        {
            float aboveBelt = FreeScreen.Lowest - RisenPlace.Y;
            float aboveKey = UIUseHint.Inst?.Area is { } key && key.Overlaps(Area) ? key.Max.Y + Gap - plate.Offset.Y : 0;
            return Math.Max(aboveBelt, aboveKey) / Tile;
        }
    }

    /// <summary>The height of a tile of the world on the screen.</summary>
    static float Tile => Canvas.FromWorld(Vector2.UnitY).Y - Canvas.FromWorld(default).Y;

    /// <summary>For how many seconds the words have been shown.</summary>
    float Age => (float)(Time.Now - shownAt);

    /// <summary>Where the words have risen to by now, on the screen. The plate stands as near to it as the HUD and the screen's edges let it.</summary>
    Vector2 RisenPlace => Canvas.FromWorld(worldPosition) + new Vector2(0, Rise);

    /// <summary>How far the words have risen by now, on the screen.</summary>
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
        var (left, right) = FindSides(new(0, HeightOfThreeLines)); // few texts have more lines
        Write(textView.Text, newColor, Math.Clamp(right - left - 2 * Padding, LeastWidth, Width), isFew ? 0 : Padding);
        textView.HasOutline = isFew;
        Get<Image>()!.Enabled = !isFew;
        ShowLetters(1); // the plate must not be empty
        group.Alpha = 1;
        Follow();
    }

    public void Sink(float distance) => worldPosition.Y -= distance;

    public void Vanish() => Object.Active = false;

    /// <summary>Letters go on appearing while the game is paused; the rest stands still.</summary>
    protected override void LateFrame()
    {
        if (double.IsInfinity(fadeAt))
        {
            ShowLetters(PlatfromConfig.isOptimizedMessageTextBuble ? int.MaxValue : Math.Max(1, (int)((Time.RealNow - typedAt) / textSpeed)));
            if (textView.VisibleLetters >= textView.LetterCount) fadeAt = Time.Now + 1 + Math.Max(0, textView.LetterCount - AtOneGlance) * ReadingSpeed;
        }
        if (Time.Now >= fadeAt) textView.Colour = Tone.Words; // words of any colour fade in the usual one
        float fadingFor = (float)Math.Max(0, Time.Now - fadeAt);
        group.Alpha = Math.Max(0, 1 - fadingFor / Config.textBubbleFadeOutTime);
        Follow();
        if (group.Alpha <= 0) Vanish();
    }

    /// <summary>Shows so many letters, and makes the plate more opaque with each: an empty black plate would look bad.</summary>
    void ShowLetters(int letters)
    {
        textView.VisibleLetters = letters;
        Get<Image>()!.Tint = Colour.White with { A = Math.Min(1, (float)letters / textView.LetterCount) };
    }

    void Follow()
    {
        var place = RisenPlace;
        plate.Scale = new(iniScale + (1 - iniScale) * Math.Min(Age / Config.textBubbleGrowTime, 1));
        var (left, right) = FindSides(plate.Size);
        plate.Offset = new(Math.Clamp(place.X, left, right), Math.Clamp(place.Y, FreeScreen.Lowest, Canvas.Screen.Max.Y - plate.Size.Y - Gap));
    }

    /// <summary>The smallest and the largest x for the middle of a plate, beside all that it would meet on its way up: otherwise it would jump.</summary>
    (float Left, float Right) FindSides(Vector2 size)
    {
        float foot = Math.Max(Canvas.FromWorld(worldPosition).Y, FreeScreen.Lowest);
        return FreeScreen.Sides(size.X, foot + upshift + size.Y, foot);
    }
}
