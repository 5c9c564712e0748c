namespace LanternsBelow;

/// <summary>A message to the player. It rises, and fades in and out on its way; the more there are, the more they hurry.</summary>
public sealed class BubbleScreen : SpeechPlate
{
    const float cofSpeed = 30, Width = 1000;

    public float speedMove = 34, fadeOut = 0.08f, fadeIn = 0.8f;

    /// <summary>The area that it covers on the screen.</summary>
    public Bounds Area => plate.Area;

    /// <summary>Whether it goes already, so that what lies behind it would show through.</summary>
    public bool IsFading { get; private set; }

    /// <summary>How far its upper edge is from that of the screen, and how high it is.</summary>
    public (float Top, float Height) Line => (plate.Offset.Y, plate.Height);

    public static BubbleScreen Build(SceneObject above) => Build<BubbleScreen>(above, Rect.At(new(0.5f, 1), default, default));

    public void ShowText(string text, Colour color, Vector2 startPos, Vector2 diablePosition)
    {
        Write(text, color, Width);
        group.Alpha = 0;
        plate.Offset = startPos;
        StopRoutines();
        StartRoutine(ShowFadeAndUnfade(diablePosition));
    }

    IEnumerator<Wait> ShowFadeAndUnfade(Vector2 end)
    {
        float distance = end.Y - plate.Offset.Y;
        for (float way = 0; way < 1; way = 1 - (end.Y - plate.Offset.Y) / distance)
        {
            float alpha = way <= fadeOut ? way / fadeOut : way <= fadeIn ? 1 : 1 - (way - fadeIn) / (1 - fadeIn);
            group.Alpha = Math.Clamp(alpha, 0, 1);
            IsFading = way > fadeIn;
            MoveToTarget(end);
            yield return Wait.Frame;
        }
        Object.Active = false;
    }

    void MoveToTarget(Vector2 target)
    {
        float speed = (UIGameMessages.activeBubbleAmount * cofSpeed + speedMove) * UIGameMessages.pace;
        plate.Offset = plate.Offset.Towards(target, speed * Time.Step);
    }
}

/// <summary>Shows what the game has to say: to the player, below the upper edge of the screen, and at places of the world, one above the other.</summary>
public sealed class UIGameMessages : Component
{
    const int bubblesCacheAmount = 10;

    /// <summary>How near to the hero words go over his hat and the key above it; and how high that is.</summary>
    const float HeroDistance = 1.3f, OverHat = 2.25f;

    /// <summary>How high his hat is, how much room a line takes above it, and the highest place where one begins.</summary>
    const float Hat = 1.75f, LineRoom = 72, HighestBegin = -120;

    /// <summary>The distance within which bubbles are one pile, however short they are.</summary>
    static readonly Vector2 pile = new(3, 1.5f);

    /// <summary>How many lines were on the screen when the last one came.</summary>
    public static int activeBubbleAmount { get; private set; }

    /// <summary>The part of their usual speed at which lines rise: one that begins further up is read as long.</summary>
    public static float pace { get; private set; } = 1;

    static readonly Vector2 startPositionBubbleScreen = new(0, -220), disablePositionBubbleScreen = new(0, -40);

    /// <summary>Where the last word stands while another screen has its title up there: below its panels, left of the key hints.</summary>
    static readonly Vector2 startBelowPanels = new(-500, -1030), endBelowPanels = new(-500, -984);

    static UIGameMessages? shown;

    readonly List<BubbleScreen> bubblesScreen = [];
    readonly List<TextBubble> bubbles = [];

    /// <summary>Holds the bubbles of the world, behind the play screen.</summary>
    public SceneObject bubbleConteiner = null!;

    BubbleScreen? lastbubbleScreen;
    string? screen;
    ZoneManager? zone;

    public void DisplayText(string text, Colour color)
    {
        ClearScreen();
        if (string.IsNullOrEmpty(text) || lastbubbleScreen is { Object.Active: true } said && said.textView.Text == text) return;
        bool isTopFree = GameplayUIManager.Inst?.currentActiveelement is null or GamePlayUI.battleScreen or GamePlayUI.dialogWindow;
        if (!isTopFree) HideLines();
        activeBubbleAmount = bubblesScreen.Count(it => it.Object.Active);
        var (start, end) = (startPositionBubbleScreen, disablePositionBubbleScreen);
        if (isTopFree) start.Y = Math.Max(start.Y, LowestOverHero());
        if (lastbubbleScreen is { Object.Active: true } last) start.Y = Math.Min(start.Y, last.Line.Top - last.Line.Height - Canvas.Pixel);
        pace = Math.Min(1, (end.Y - start.Y) / (end.Y - startPositionBubbleScreen.Y));
        var line = bubblesScreen.Find(it => !it.Object.Active); // it may be the last one
        if (line == null) bubblesScreen.Add(line = BubbleScreen.Build(Object));
        line.Object.Active = true;
        if (isTopFree) line.ShowText(text, color, start, end);
        else line.ShowText(text, color, startBelowPanels, endBelowPanels);
        lastbubbleScreen = line;
    }

    /// <summary>
    /// Finds the lowest place of a line that leaves the hero's head and the key above it free when he stands near the upper edge. In a fight it also leaves
    /// free who comes from above.
    /// </summary>
    static float LowestOverHero()
    {
        if (PlayerManager.instancePlayer is not { isDead: false } hero) return float.MinValue;
        if (ZoneManager.instance is { actualRoom.isLiveMonsters: true }) return HighestBegin;
        var (hat, screen) = (Canvas.FromWorld(hero.Position + new Vector2(0, Hat)), Canvas.Screen);
        if (MathF.Abs(hat.X - screen.Size.X / 2) > screen.Size.X / 4) return float.MinValue;
        float top = Math.Max(hat.Y, UIUseHint.Inst?.Area?.Max.Y ?? 0);
        return Math.Min(top - screen.Max.Y + LineRoom, HighestBegin);
    }

    public void DisplayBubbleText(string text, Vector2 worldPos) => DisplayBubbleText(text, worldPos, Colour.White);

    /// <summary>Shows the text of an effect; what befalls a whole crowd is said of one.</summary>
    public void DisplayVFXText(string text, Colour color, Vector2 worldPos)
    {
        if (!bubbles.Exists(it => it.Object.Active && it.textView.Text == text)) DisplayBubbleText(text, worldPos, color);
    }

    /// <summary>Shows words above all that is said there by now. Where the screen ends, what was said first makes room.</summary>
    public void DisplayBubbleText(string text, Vector2 worldPos, Colour color)
    {
        var bubble = bubbles.Find(it => !it.Object.Active) ?? MakeBubble();
        if (PlayerManager.instancePlayer is { } hero && Vector2.Abs(worldPos - hero.Position) is { X: < HeroDistance, Y: < OverHat })
            worldPos = hero.Position + new Vector2(0, OverHat);
        bubble.Init(text, worldPos, color);
        float top = worldPos.Y;
        List<TextBubble> heap = [];
        foreach (var other in bubbles.Where(it => it.Object.Active && IsOnePile(it, bubble)).OrderBy(it => it.Place.Y))
            if (other.Place.Y > worldPos.Y - pile.Y && other.Place.Y < top + pile.Y)
            {
                heap.Add(other);
                top = Math.Max(top, other.Place.Y + other.Height);
            }
        bubble.Object.Active = true;
        bubble.Sink(worldPos.Y - top);
        while (heap.Count > 0 && Canvas.FromWorld(new(0, top + bubble.Height + TextBubble.upshift)).Y > Canvas.Screen.Size.Y)
        {
            float lost = heap[0].Height;
            heap[0].Vanish();
            heap.RemoveAt(0);
            foreach (var other in heap) other.Sink(lost);
            bubble.Sink(lost);
            top -= lost;
        }
    }

    /// <summary>Adds the area that its lines cover: nobody's words shall stand there.</summary>
    public static void AddTaken(List<Bounds> taken)
    {
        foreach (var line in shown.Living()?.bubblesScreen ?? [])
            if (line.Object.Active) taken.Add(line.Area);
    }

    /// <summary>How high words of the world may stand: below the edge of the screen, and below the lines that are read there.</summary>
    public static float Ceiling(Bounds words)
    {
        float top = Canvas.Screen.Max.Y;
        foreach (var line in shown.Living()?.bubblesScreen ?? [])
            if (line is { Object.Active: true, IsFading: false, Area: var area } && area.Min.Y > Canvas.Screen.Size.Y / 2
                && area.Min.X < words.Max.X && words.Min.X < area.Max.X) top = Math.Min(top, area.Min.Y);
        return top;
    }

    /// <summary>Tells whether words of the world stand in an area of the screen.</summary>
    public static bool IsSaidAt(Bounds area) => shown.Living()?.bubbles.Exists(it => it.Object.Active && it.Area.Overlaps(area)) == true;

    protected override void Wake()
    {
        activeBubbleAmount = 0;
        shown = this;
        for (int i = 0; i < bubblesCacheAmount; i++) MakeBubble();
    }

    protected override void FirstFrame() => (zone = ZoneManager.instance)?.RoomChangeStarted += LeaveBehind;
    protected override void Destroyed() => zone?.RoomChangeStarted -= LeaveBehind;

    /// <summary>Ends the words that stand in the room: they would cling to the edge of the screen in the next one.</summary>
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
        GameUIMessages.OnDisplayText -= DisplayText;
        GameUIMessages.OnDisplayBubbleText -= DisplayBubbleText;
        GameUIMessages.OnDisplayVFXText -= DisplayVFXText;
    }

    protected override void LateFrame()
    {
        ClearScreen();
        foreach (var low in bubbles)
            if (low.Object.Active && low.Hidden is > 0 and var hidden) SinkPile(low, -hidden);
        foreach (var high in bubbles)
            if (high.Object.Active && high.Excess is > 0 and var excess) SinkPile(high, excess);
        foreach (var line in bubblesScreen)
            if (line.Object.Active && line.IsFading && IsSaidAt(line.Area)) line.Object.Active = false;
    }

    /// <summary>Lowers all bubbles of a pile together, or raises them, so that they stay readable when one walks on and leaves his words behind.</summary>
    void SinkPile(TextBubble one, float way)
    {
        foreach (var bubble in bubbles)
            if (IsOnePile(bubble, one)) bubble.Sink(way);
    }

    /// <summary>Whether one is above the other, or would be if it rose: long words also reach those of somebody further away.</summary>
    static bool IsOnePile(TextBubble one, TextBubble other) =>
        MathF.Abs(one.Place.X - other.Place.X) < pile.X || one.Area.Min.X < other.Area.Max.X && other.Area.Min.X < one.Area.Max.X;

    /// <summary>
    /// Takes lines away when the screen changes: what was said in the fight would cover the words of the screen that opens, and what was said there a
    /// master's name and health.
    /// </summary>
    void ClearScreen()
    {
        if (GameplayUIManager.Inst is not { } screens || screens.currentActiveelement == screen) return;
        screen = screens.currentActiveelement;
        HideLines(screen == GamePlayUI.battleScreen ? endBelowPanels.Y : 0);
    }

    /// <param name="top">those that are higher stay</param>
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
