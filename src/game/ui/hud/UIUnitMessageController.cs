namespace LanternsBelow;

/// <summary>A line over somebody's head. It goes where he goes.</summary>
public sealed class UIUnitMessage : SpeechPlate
{
    /// <summary>Where it is seen from the face, the best first.</summary>
    enum Stand { Above, Right, Left, Below }

    /// <summary>The longest line before it breaks.</summary>
    const float Width = 720;

    /// <summary>There the belt is in the way.</summary>
    const float Below = 180;

    /// <summary>From the head; and how tall somebody is whom a room only marks by a place.</summary>
    const float OverHead = 0.35f, Person = 1.7f;

    static readonly Vector2 Face = new(0.8f, 0.8f);

    /// <summary>How far the tail stays from the corners.</summary>
    const float Corner = 32;

    /// <summary>The share of its way to a better place that it goes in a second, at first; and seconds until it looks for one again.</summary>
    const float Haste = 22, Patience = 0.8f;

    /// <summary>Whoever is farther than this beside the picture is not heard.</summary>
    const float Earshot = 400;

    SceneObject? anchor;
    Rect tail = null!;
    Vector2 shift; // from the top of the head
    Stand stand;
    double since, chosenAt;
    bool isNew;
    float aboveFeet;

    public static UIUnitMessage Build(SceneObject above)
    {
        var line = Build<UIUnitMessage>(above, new() { AnchorMin = default, AnchorMax = default, Pivot = new(0.5f, 0) });
        line.tail = line.Object.AddPiece("speech_tail", new(0.5f, 0), default).Rect;
        line.tail.Pivot = new(0.5f, 1);
        return line;
    }

    /// <summary>What it covers on the screen.</summary>
    public Bounds Area => new(plate.Offset - new Vector2(plate.Size.X / 2, 0), plate.Offset + new Vector2(plate.Size.X / 2, plate.Size.Y));

    public void SetText(string text, float timeShow, SceneObject anchor, Colour color)
    {
        Write(text, color, Width);
        (this.anchor, since) = (anchor, Time.Now);
        (isNew, stand) = (true, Stand.Above);
        var pictures = anchor.AllBelow<SpriteRenderer>().Where(it => it.SortingLayer == Sorting.Player); // some stand behind a counter
        aboveFeet = (pictures.Any() ? pictures.Max(it => it.Bounds.Max.Y) - anchor.Position.Y : Person) + OverHead;
        StopRoutines();
        StartRoutine(ShowText(Time.Now + timeShow));
    }

    public bool IsSaidBy(SceneObject speaker) => Object.Active && anchor == speaker;

    /// <summary>Whoever speaks a moment later wants to be heard with both.</summary>
    public bool IsFresh => Time.Now - since <= 1;

    /// <summary>Over the head, or higher, where no other words are. Without room up there beside the face, or below it. What it covers is taken then, too.</summary>
    public void Follow(List<Bounds> taken)
    {
        if (!anchor.Exists()) return;
        var place = Canvas.FromWorld(anchor.Position + new Vector2(0, aboveFeet));
        bool isNear = place.X > -Earshot && place.Y > -Earshot && place.X < Canvas.Screen.Max.X + Earshot && place.Y < Canvas.Screen.Max.Y + Earshot;
        group.Alpha = isNear ? 1 : 0; // a story may be showing something else
        if (!isNear) return;
        var chin = anchor.Position + new Vector2(0, aboveFeet - OverHead - Face.Y);
        var face = new Bounds(Canvas.FromWorld(chin - new Vector2(Face.X / 2, 0)), Canvas.FromWorld(chin + new Vector2(Face.X / 2, Face.Y)));
        var size = plate.Size;
        float highest = Canvas.Screen.Max.Y - size.Y - FreeScreen.Margin, y = Math.Clamp(place.Y, Below, highest);
        var (left, right) = FreeScreen.Sides(size.X, y + size.Y);
        float x = Math.Clamp(place.X, left, right);
        if (Time.Now > chosenAt + Patience || !Fits(stand)) // for a moment it stays where it was, or it would jump to and fro
        {
            for (stand = Stand.Above; stand != Stand.Below && !Fits(stand); stand++) { }
            if (stand == Stand.Below) Fits(stand);
            chosenAt = Time.Now;
        }
        taken.Add(Area);
        var goal = plate.Offset - place;
        shift = isNew ? goal : Vector2.Lerp(shift, goal, Haste * Time.Step); // also while paused: the picture may move then
        isNew = false;
        plate.Offset = PixelOf(place + shift);
        float aside = place.X - plate.Offset.X;
        tail.Object.Active = plate.Offset.Y >= face.Max.Y && Math.Abs(aside) < size.X / 2 - Padding;
        tail.Offset = new(Math.Clamp(aside, Corner - size.X / 2, size.X / 2 - Corner), Canvas.Pixel);

        bool Fits(Stand where) => where switch
        {
            Stand.Above => IsFree(new(x, y), 1),
            Stand.Right => IsFree(new(face.Max.X + size.X / 2 + Padding, face.Min.Y), 0),
            Stand.Left => IsFree(new(face.Min.X - size.X / 2 - Padding, face.Min.Y), 0),
            _ => IsFree(new(x, y), -1),
        };

        // from there it climbs or sinks past whatever is in its way
        bool IsFree(Vector2 start, int way)
        {
            plate.Offset = start;
            for (int tries = 0; tries < 8 && Covered(taken, face) is { } covered; tries++)
                if (way == 0) return false;
                else plate.Offset = start with { Y = way > 0 ? covered.Max.Y + Canvas.Pixel : covered.Min.Y - size.Y - Canvas.Pixel };
            return plate.Offset.Y <= highest && plate.Offset.Y >= FreeScreen.Margin && plate.Offset.X >= left && plate.Offset.X <= right;
        }
    }

    static Vector2 PixelOf(Vector2 place) => new(MathF.Round(place.X / Canvas.Pixel) * Canvas.Pixel, MathF.Round(place.Y / Canvas.Pixel) * Canvas.Pixel);

    Bounds? Covered(List<Bounds> taken, Bounds face)
    {
        var mine = Area;
        foreach (var it in taken)
            if (it.Overlaps(mine)) return it;
        return face.Overlaps(mine) ? face : null;
    }

    IEnumerator<Wait> ShowText(double end)
    {
        while (Time.Now < end && anchor.Exists() && anchor.IsActiveInScene) yield return Wait.Frame;
        Object.Active = false;
    }
}

/// <summary>What people say in the world.</summary>
public sealed class UIUnitMessageController : Component
{
    const float LettersPerSecond = 16;

    /// <summary>Nobody reads more at once, nor remembers what a longer queue answers to.</summary>
    const int Speakers = 2, Queue = 2;

    /// <summary>To each side, and up to his hat.</summary>
    const float HeroWidth = 0.4f, HeroHeight = 1.8f;

    /// <summary>At least; a long line is read longer.</summary>
    public float timeShowMessage = 3;

    readonly List<UIUnitMessage> messagesPool = [];
    readonly List<Bounds> taken = [];
    readonly List<(string Text, Colour Colour, SceneObject Speaker)> waiting = [];

    static UIUnitMessageController? shown;
    ZoneManager? zone;

    /// <summary>As many speak as can be read: who has nothing of weight to say is silent.</summary>
    public static bool IsCrowded => shown.Living() is { } it && it.messagesPool.Count(line => line.Object.Active) >= Speakers;

    public static void Build(SceneObject it) => it.Add<UIUnitMessageController>();

    /// <summary>Everybody says one thing at a time. What he adds at once waits its turn; what he says later takes the place of all before.
    /// While others speak, two more wait for them, and whoever comes after those stays silent.</summary>
    public void DisplayText(string text, Colour color, SceneObject anchor)
    {
        if (messagesPool.Find(it => it.IsSaidBy(anchor)) is { } old)
        {
            if (old.IsFresh)
            {
                waiting.Add((text, color, anchor));
                return;
            }
            old.Object.Active = false;
            waiting.RemoveAll(it => it.Speaker == anchor);
        }
        if (!IsCrowded) Show(text, color, anchor);
        else if (waiting.Where(it => it.Speaker != anchor && !IsSpeaking(it.Speaker)).DistinctBy(it => it.Speaker).Count() < Queue) waiting.Add((text, color, anchor));
    }

    bool IsSpeaking(SceneObject who) => messagesPool.Exists(it => it.IsSaidBy(who));

    void Show(string text, Colour color, SceneObject anchor)
    {
        var line = messagesPool.Find(it => !it.Object.Active);
        if (line == null) messagesPool.Add(line = UIUnitMessage.Build(Object));
        line.Object.Active = true;
        line.SetText(text, Math.Max(timeShowMessage, text.Length / LettersPerSecond), anchor, color);
    }

    protected override void Wake() => shown = this;

    protected override void FirstFrame()
    {
        GameUIMessages.OnDisplayUnitText += DisplayText;
        GlobalTime.OnSetActivePause += Hide;
        (zone = ZoneManager.instance)?.RoomChangeStarted += Silence;
    }

    protected override void Destroyed()
    {
        GameUIMessages.OnDisplayUnitText -= DisplayText;
        GlobalTime.OnSetActivePause -= Hide;
        zone?.RoomChangeStarted -= Silence;
    }

    /// <summary>What was said of one room means nothing in the next.</summary>
    void Silence()
    {
        waiting.Clear();
        foreach (var line in messagesPool) line.Object.Active = false;
    }

    /// <summary>Words that stand still would shine through the window in front of them.</summary>
    void Hide(bool isPaused) => Get<Canvas>()!.Enabled = !isPaused;

    /// <summary>The key to press and what is told of things stand where they are; the lines make way, the younger for the older.</summary>
    protected override void LateFrame()
    {
        for (int i = 0; i < waiting.Count && !IsCrowded; i++)
        {
            var (text, colour, speaker) = waiting[i];
            if (IsSpeaking(speaker)) continue;
            waiting.RemoveAt(i--);
            if (speaker.Exists() && speaker.IsActiveInScene) Show(text, colour, speaker);
        }
        taken.Clear();
        taken.Add(FreeScreen.LeftCorner);
        taken.Add(FreeScreen.RightCorner);
        UIGameMessages.AddTaken(taken);
        if (GameplayUIView.Inst is { screen: var hud })
        {
            if (hud.effectsPanel.Area is { } effects) taken.Add(effects);
            taken.Add(hud.weaponWindowManager.Get<Rect>()!.Area); // fingers have it at the top
        }
        if (UIBossHealth.Inst?.NameArea is { } name) taken.Add(name);
        if (UIUseHint.Inst?.Area is { } key) taken.Add(key);
        if (PlayerManager.instancePlayer is { isDead: false } hero) // nobody can fight whom he does not see
            taken.Add(new(Canvas.FromWorld(hero.Position + new Vector2(-HeroWidth, 0)), Canvas.FromWorld(hero.Position + new Vector2(HeroWidth, HeroHeight))));
        foreach (var other in Object.Children)
            if (other.Active && other.Get<TextBubble>() is { } bubble) taken.Add(bubble.Area);
        foreach (var line in messagesPool)
            if (line.Object.Active) line.Follow(taken);
    }
}
