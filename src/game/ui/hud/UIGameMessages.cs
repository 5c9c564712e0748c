namespace LanternsBelow;

/// <summary>Shows messages to the player at the top of the screen, and bubbles with a few words where something happens in the world.</summary>
public sealed class UIGameMessages : Component
{
    const int bubblesCacheAmount = 10; // bubbles that are made in advance

    // bubbles that appear soon after each other are stacked, so that all of them can be read
    const float BubbleHeightAddition = 0.31f; // tiles between two bubbles of a stack, at least
    const float StackTime = 1.5f; // seconds after a bubble within which the next one belongs to its stack

    /// <summary>How many messages were on the screen when the last one came.</summary>
    public static int activeBubbleAmount { get; private set; }

    /// <summary>Where a message appears and where it vanishes: near the upper edge, since further down it would cover enemies who come from above.</summary>
    static readonly Vector2 startPositionBubbleScreen = new(0, -80), disablePositionBubbleScreen = new(0, -16);

    /// <summary>The same while another screen is open: below its panels, left of the key hints.</summary>
    static readonly Vector2 startBelowPanels = new(-500, -1014), endBelowPanels = new(-500, -976);

    static UIGameMessages? instance;

    readonly List<BubbleScreen> bubblesScreen = []; // the messages; hidden ones are used again
    readonly List<TextBubble> bubbles = []; // likewise

    /// <summary>Holds the bubbles, behind the battle screen.</summary>
    public SceneObject bubbleConteiner = null!;

    BubbleScreen? lastbubbleScreen; // the newest message
    string? openScreen; // its name when the messages were last hidden for it

    TextBubble? lastBubble; // the newest one
    int newestStack; // its number; each stack has the next one
    float minWorldPos; // least height in the world for the next bubble of that stack; 0 if the next one begins a new stack
    ZoneManager? zone;

    public void DisplayText(string text, Colour color)
    {
        HideForNewScreen();
        if (string.IsNullOrEmpty(text)) return;
        bool isTopFree = GameplayUIManager.Inst?.currentActiveelement is null or GamePlayUI.battleScreen or GamePlayUI.dialogWindow;
        if (!isTopFree) HideMessages();
        activeBubbleAmount = bubblesScreen.Count(it => it.Object.Active);
        var start = startPositionBubbleScreen;
        if (lastbubbleScreen is { Object.Active: true } last) start.Y = Math.Min(start.Y, last.Bottom - Canvas.Pixel);
        var message = bubblesScreen.FindOrAdd(it => !it.Object.Active, () => BubbleScreen.Build(Object));
        message.Object.Active = true;
        if (isTopFree) message.ShowText(text, color, start, disablePositionBubbleScreen);
        else message.ShowText(text, color, startBelowPanels, endBelowPanels);
        lastbubbleScreen = message;
    }

    public void DisplayBubbleText(string text, Vector2 worldPos) => DisplayBubbleText(text, worldPos, Colour.White);

    public void DisplayVFXText(string text, Colour color, Vector2 worldPos) => DisplayBubbleText(text, worldPos, color);

    /// <summary>Shows a bubble where something happens, but above one that has appeared a moment before.</summary>
    public void DisplayBubbleText(string text, Vector2 worldPos, Colour color)
    {
        var bubble = bubbles.Find(it => !it.Object.Active) ?? MakeBubble();
        if (minWorldPos == 0)
        {
            minWorldPos = worldPos.Y;
            newestStack++;
        }
        else if (lastBubble is { Object.Active: true }) minWorldPos = Math.Max(minWorldPos, lastBubble.Top); // it may have risen further
        bubble.Object.Active = true;
        bubble.Init(text, worldPos with { Y = minWorldPos }, color, newestStack);
        LiftOverOlder(bubble);
        lastBubble = bubble;
        minWorldPos += BubbleHeightAddition;
        After(StackTime, () => minWorldPos = 0);
    }

    /// <summary>Lifts a new bubble above those of older stacks that are still in its way. These stacks then belong to the newest one.</summary>
    void LiftOverOlder(TextBubble bubble)
    {
        var lowestFirst = bubbles.Where(it => it.Object.Active && it.Stack != newestStack).OrderBy(it => it.Top).ToArray();
        foreach (var older in lowestFirst)
        {
            if (!bubble.WillCover(older)) continue;
            bubble.Sink(minWorldPos - older.Top); // a negative distance, which lifts it
            minWorldPos = older.Top;
            int olderStack = older.Stack;
            foreach (var it in bubbles)
                if (it.Stack == olderStack) it.Stack = newestStack;
        }
    }

    /// <summary>Adds the areas of the messages, so that lines of speech keep clear of them.</summary>
    public static void AddTaken(List<Bounds> taken)
    {
        foreach (var message in instance.Living()?.bubblesScreen ?? [])
            if (message.Object.Active) taken.Add(message.Area);
    }

    /// <summary>How high on the screen a bubble may reach: to the upper edge, or to the messages above the bubble.</summary>
    public static float Ceiling(Bounds bubble)
    {
        float top = Canvas.Screen.Max.Y;
        foreach (var message in instance.Living()?.bubblesScreen ?? [])
        {
            var area = message.Area;
            bool isInUpperHalf = area.Min.Y > Canvas.Screen.Size.Y / 2; // others are below the panels of another screen
            bool isInTheWay = area.Min.X < bubble.Max.X && bubble.Min.X < area.Max.X;
            if (message.Object.Active && isInUpperHalf && isInTheWay) top = Math.Min(top, area.Min.Y);
        }
        return top;
    }

    /// <summary>Tells whether a bubble covers a part of an area of the screen.</summary>
    public static bool CoversArea(Bounds area) => instance.Living()?.bubbles.Exists(it => it.Object.Active && it.Area.Overlaps(area)) == true;

    protected override void Wake()
    {
        activeBubbleAmount = 0;
        instance = this;
        for (int i = 0; i < bubblesCacheAmount; i++) MakeBubble();
    }

    protected override void FirstFrame() => (zone = ZoneManager.instance)?.RoomChangeStarted += LeaveBehind;
    protected override void Destroyed() => zone?.RoomChangeStarted -= LeaveBehind;

    /// <summary>Hides all bubbles when the hero leaves the room: otherwise they would stay at the edge of the screen.</summary>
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
        HideForNewScreen();
        foreach (var bubble in bubbles)
            if (bubble.Object.Active) SinkStack(bubble.Stack, -bubble.NeededRise);
        foreach (var bubble in bubbles)
            if (bubble.Object.Active) SinkStack(bubble.Stack, Math.Max(0, bubble.NeededSink));
    }

    /// <summary>Lowers all bubbles of a stack, or raises them if the distance is negative.</summary>
    void SinkStack(int stack, float distance)
    {
        if (distance == 0) return;
        foreach (var bubble in bubbles)
            if (bubble.Stack == stack) bubble.Sink(distance);
        if (stack == newestStack && minWorldPos != 0) minWorldPos -= distance;
    }

    /// <summary>Hides messages when another screen opens: they would cover its title, or the health of a boss.</summary>
    void HideForNewScreen()
    {
        if (GameplayUIManager.Inst is not { } screens || screens.currentActiveelement == openScreen) return;
        openScreen = screens.currentActiveelement;
        HideMessages(openScreen == GamePlayUI.battleScreen ? endBelowPanels.Y : 0); // on the battle screen, those at the top can stay
    }

    /// <param name="highest">messages whose upper edge is above this height stay; 0 hides all</param>
    void HideMessages(float highest = 0)
    {
        foreach (var message in bubblesScreen)
            if (message.Top <= highest) message.Object.Active = false;
    }

    TextBubble MakeBubble()
    {
        var bubble = TextBubble.Build(bubbleConteiner);
        bubble.Object.Active = false;
        bubbles.Add(bubble);
        return bubble;
    }
}
