namespace LanternsBelow;

/// <summary>A message to the player, which rises while it fades in and out. The more messages there are, the faster they rise.</summary>
public sealed class BubbleScreen : SpeechPlate
{
    const float Width = 1000, LeastWidth = 400;

    // how fast a message rises, in a second: at least, and so much faster for each message that is shown
    public float speedMove = 14;
    const float cofSpeed = 30;

    // the parts of its way after which the message is opaque, and after which it begins to vanish
    public float fadeOut = 0.08f, fadeIn = 0.8f;

    public Bounds Area => plate.Area;

    /// <summary>How far the message's upper edge is from the upper edge of the screen, and how high the message is.</summary>
    public (float Top, float Height) Line => (plate.Offset.Y, plate.Height);

    public static BubbleScreen Build(SceneObject above) => Build<BubbleScreen>(above, Rect.At(new(0.5f, 1), default, default));

    /// <param name="startPos">where it appears, counted from the middle of the upper edge of the screen</param>
    /// <param name="diablePosition">where it vanishes, counted in the same way</param>
    public void ShowText(string text, Colour color, Vector2 startPos, Vector2 diablePosition)
    {
        float top = Canvas.Screen.Max.Y + diablePosition.Y, middle = Canvas.Screen.Size.X / 2;
        var (left, right) = FreeScreen.Sides(0, top); // there is less room on touch screens, where the weapon is at the top
        Write(text, color, Math.Clamp(right - left - 2 * Padding, LeastWidth, Width));
        (left, right) = FreeScreen.Sides(plate.Size.X, top);
        float x = Math.Clamp(middle + startPos.X, left, right) - middle;
        group.Alpha = 0;
        plate.Offset = startPos with { X = x };
        StopRoutines();
        StartRoutine(ShowFadeAndUnfade(diablePosition with { X = x }));
    }

    IEnumerator<Wait> ShowFadeAndUnfade(Vector2 end)
    {
        float distance = end.Y - plate.Offset.Y;
        float part = 0; // of the way
        while (part < 1)
        {
            group.Alpha = Math.Clamp(Math.Min(part / fadeOut, (1 - part) / (1 - fadeIn)), 0, 1);
            MoveToTarget(end);
            yield return Wait.Frame;
            part = 1 - (end.Y - plate.Offset.Y) / distance;
        }
        Object.Active = false;
    }

    void MoveToTarget(Vector2 target) =>
        plate.Offset = plate.Offset.Towards(target, (UIGameMessages.activeBubbleAmount * cofSpeed + speedMove) * Time.Step);
}

/// <summary>Shows messages to the player at the top of the screen, and bubbles with short texts at places in the world.</summary>
public sealed class UIGameMessages : Component
{
    const int bubblesCacheAmount = 10;

    // bubbles that appear soon after each other are stacked, so that all of them can be read
    const float BubbleHeightAddition = 0.31f; // tiles between two bubbles of a stack, at least
    const float StackTime = 1.5f; // seconds after a bubble within which the next one belongs to its stack

    /// <summary>How many messages were on the screen when the last one came.</summary>
    public static int activeBubbleAmount { get; private set; }

    /// <summary>Where a message appears and where it vanishes: near the upper edge, since further down it would cover enemies who come from above.</summary>
    static readonly Vector2 startPositionBubbleScreen = new(0, -80), disablePositionBubbleScreen = new(0, -16);

    /// <summary>The same while another screen is open: below its panels, left of the key hints.</summary>
    static readonly Vector2 startBelowPanels = new(-500, -1014), endBelowPanels = new(-500, -976);

    static UIGameMessages? shown;

    readonly List<BubbleScreen> bubblesScreen = []; // the messages, also those that are hidden at present
    readonly List<TextBubble> bubbles = []; // the words in the world, likewise

    /// <summary>Holds the bubbles, behind the battle screen.</summary>
    public SceneObject bubbleConteiner = null!;

    float minWorldPos; // least height in the world for the next bubble of the stack; 0 if the next one begins a new stack
    int stacks;
    TextBubble? lastBubble;
    BubbleScreen? lastbubbleScreen;
    string? screen; // the name of the open screen
    ZoneManager? zone;

    public void DisplayText(string text, Colour color)
    {
        ClearScreen();
        if (string.IsNullOrEmpty(text)) return;
        bool isTopFree = GameplayUIManager.Inst?.currentActiveelement is null or GamePlayUI.battleScreen or GamePlayUI.dialogWindow;
        if (!isTopFree) HideLines();
        activeBubbleAmount = bubblesScreen.Count(it => it.Object.Active);
        var start = startPositionBubbleScreen;
        if (lastbubbleScreen is { Object.Active: true, Line: var last }) start.Y = Math.Min(start.Y, last.Top - last.Height - Canvas.Pixel); // below it
        var line = bubblesScreen.FindOrAdd(it => !it.Object.Active, () => BubbleScreen.Build(Object));
        line.Object.Active = true;
        if (isTopFree) line.ShowText(text, color, start, disablePositionBubbleScreen);
        else line.ShowText(text, color, startBelowPanels, endBelowPanels);
        lastbubbleScreen = line;
    }

    public void DisplayBubbleText(string text, Vector2 worldPos) => DisplayBubbleText(text, worldPos, Colour.White);

    public void DisplayVFXText(string text, Colour color, Vector2 worldPos) => DisplayBubbleText(text, worldPos, color);

    /// <summary>Shows words where something happens, but above words that have appeared a moment before.</summary>
    public void DisplayBubbleText(string text, Vector2 worldPos, Colour color)
    {
        var bubble = bubbles.Find(it => !it.Object.Active) ?? MakeBubble();
        if (minWorldPos == 0)
        {
            minWorldPos = worldPos.Y;
            stacks++;
        }
        else if (lastBubble is { Object.Active: true }) minWorldPos = Math.Max(minWorldPos, lastBubble.Top); // the last bubble may have risen further
        bubble.Object.Active = true;
        bubble.Init(text, worldPos with { Y = minWorldPos }, color, stacks);
        LiftOverOlder(bubble);
        lastBubble = bubble;
        minWorldPos += BubbleHeightAddition;
        After(StackTime, () => minWorldPos = 0);
    }

    /// <summary>Lifts words above those of older stacks that are still read there, since long ones outlast their stack. All then move together.</summary>
    void LiftOverOlder(TextBubble bubble)
    {
        foreach (var older in bubbles.Where(it => it.Object.Active && it.Stack != stacks).OrderBy(it => it.Top).ToArray())
        {
            if (!bubble.WillCover(older)) continue;
            bubble.Sink(minWorldPos - older.Top);
            minWorldPos = older.Top;
            int joined = older.Stack;
            foreach (var it in bubbles)
                if (it.Stack == joined) it.Stack = stacks;
        }
    }

    /// <summary>Adds the areas of the messages, so that other words keep clear of them.</summary>
    public static void AddTaken(List<Bounds> taken)
    {
        foreach (var line in shown.Living()?.bubblesScreen ?? [])
            if (line.Object.Active) taken.Add(line.Area);
    }

    /// <summary>The greatest height for words in the world: below the edge of the screen, and below the messages above them.</summary>
    public static float Ceiling(Bounds words)
    {
        float top = Canvas.Screen.Max.Y;
        foreach (var line in shown.Living()?.bubblesScreen ?? [])
            if (line is { Object.Active: true, Area: var area } && area.Min.Y > Canvas.Screen.Size.Y / 2
                && area.Min.X < words.Max.X && words.Min.X < area.Max.X) top = Math.Min(top, area.Min.Y);
        return top;
    }

    /// <summary>Tells whether words in the world cover an area of the screen.</summary>
    public static bool CoversArea(Bounds area) => shown.Living()?.bubbles.Exists(it => it.Object.Active && it.Area.Overlaps(area)) == true;

    protected override void Wake()
    {
        activeBubbleAmount = 0;
        shown = this;
        for (int i = 0; i < bubblesCacheAmount; i++) MakeBubble();
    }

    protected override void FirstFrame() => (zone = ZoneManager.instance)?.RoomChangeStarted += LeaveBehind;
    protected override void Destroyed() => zone?.RoomChangeStarted -= LeaveBehind;

    /// <summary>Hides all words in the world when the hero leaves the room: otherwise they would stay at the edge of the screen.</summary>
    void LeaveBehind()
    {
        foreach (var bubble in bubbles) bubble.Vanish();
    }

    protected override void SwitchedOn()
    {
        GameUIMessages.OnDisplayText += DisplayText;
        GameUIMessages.OnDisplayBubbleText += DisplayBubbleText;
        GameUIMessages.OnDisplayVFXText += DisplayVFXText;
    }

    protected override void SwitchedOff()
    {
        minWorldPos = 0;
        GameUIMessages.OnDisplayText -= DisplayText;
        GameUIMessages.OnDisplayBubbleText -= DisplayBubbleText;
        GameUIMessages.OnDisplayVFXText -= DisplayVFXText;
    }

    protected override void LateFrame()
    {
        ClearScreen();
        foreach (var bubble in bubbles)
            if (bubble.Object.Active) Sink(bubble.Stack, -bubble.NeededRise);
        foreach (var bubble in bubbles)
            if (bubble.Object.Active) Sink(bubble.Stack, Math.Max(0, bubble.NeededSink));
    }

    /// <summary>Lowers all words of a stack together, or raises them if the distance is negative.</summary>
    void Sink(int stack, float distance)
    {
        if (distance == 0) return;
        foreach (var bubble in bubbles)
            if (bubble.Stack == stack) bubble.Sink(distance);
        if (stack == stacks && minWorldPos != 0) minWorldPos -= distance;
    }

    /// <summary>Hides messages when another screen opens: they would cover its title, or the health of a boss.</summary>
    void ClearScreen()
    {
        if (GameplayUIManager.Inst is not { } screens || screens.currentActiveelement == screen) return;
        screen = screens.currentActiveelement;
        HideLines(screen == GamePlayUI.battleScreen ? endBelowPanels.Y : 0); // on the battle screen, those at the top can stay
    }

    /// <param name="top">messages above this height stay</param>
    void HideLines(float top = 0)
    {
        foreach (var line in bubblesScreen)
            if (line.Line.Top <= top) line.Object.Active = false;
    }

    TextBubble MakeBubble()
    {
        var bubble = TextBubble.Build(bubbleConteiner);
        bubble.Object.Active = false;
        bubbles.Add(bubble);
        return bubble;
    }
}
