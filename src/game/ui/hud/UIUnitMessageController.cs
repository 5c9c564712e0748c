namespace LanternsBelow;

/// <summary>Shows what heroes, enemies and other people say, and keeps their lines apart.</summary>
public sealed class UIUnitMessageController : Component
{
    const float LettersPerSecond = 16;
    const string Creatures = "creatures/"; // how the names of the pictures begin whose people murmur

    const float HeroWidth = 0.4f; // tiles from the hero's middle to each side
    const float HeroHeight = 1.8f; // tiles
    const float ThreatDistance = 8; // tiles; lines do not cover enemies who are nearer to the hero

    /// <summary>The least seconds for which a line is shown. Long lines are shown longer.</summary>
    public float timeShowMessage = 3;

    /// <param name="Room">where it was said; it is not shown elsewhere</param>
    sealed record WaitingLine(string Text, Colour Colour, SceneObject Speaker, Room? Room);

    readonly List<UIUnitMessage> messagesPool = []; // the oldest line first; hidden ones are used again
    readonly List<WaitingLine> waiting = []; // until their speakers have ended the lines before
    readonly List<Bounds> taken = []; // the areas that no line may cover, found anew in each frame
    readonly List<Bounds> threats = []; // the areas of enemies who could strike next, likewise

    static UIUnitMessageController? instance;

    /// <summary>Whether a line of this speaker is shown at present.</summary>
    public static bool IsBusy(SceneObject who) => instance.Living()?.IsSpeaking(who) == true;

    public static void Build(SceneObject it) => it.Add<UIUnitMessageController>();

    /// <summary>Shows a line. Within a second after the speaker's last one it waits for that to end; later it replaces it and all that wait.</summary>
    public void DisplayText(string text, Colour color, SceneObject anchor)
    {
        if (messagesPool.Find(it => it.IsSaidBy(anchor)) is { } old)
        {
            if (old.KeepsNextWaiting)
            {
                waiting.Add(new(text, color, anchor, ZoneManager.instance?.actualRoom));
                return;
            }
            old.Object.Active = false;
            waiting.RemoveAll(it => it.Speaker == anchor);
        }
        Show(text, color, anchor);
    }

    bool IsSpeaking(SceneObject who) => messagesPool.Exists(it => it.IsSaidBy(who));

    void Show(string text, Colour color, SceneObject anchor)
    {
        var line = messagesPool.Find(it => !it.Object.Active) ?? UIUnitMessage.Build(Object);
        messagesPool.Remove(line);
        messagesPool.Add(line);
        line.Object.Active = true;
        line.SetText(text, Math.Max(timeShowMessage, text.Length / LettersPerSecond), anchor, color);
        if (anchor.Get<Unit>() != null) return; // heroes and enemies have sounds of their own
        if (anchor.GetBelow<SpriteRenderer>()?.Sprite?.Sheet is { } sheet && sheet.StartsWith(Creatures, StringComparison.Ordinal))
            Murmur.Play(sheet[Creatures.Length..], anchor.Position);
    }

    protected override void Wake() => instance = this;

    protected override void FirstFrame()
    {
        GameUIMessages.OnDisplayUnitText += DisplayText;
        GlobalTime.OnSetActivePause += Hide;
    }

    protected override void Destroyed()
    {
        GameUIMessages.OnDisplayUnitText -= DisplayText;
        GlobalTime.OnSetActivePause -= Hide;
    }

    /// <summary>Hides the lines during a pause: they would shine through the window in front of them.</summary>
    void Hide(bool isPaused) => Get<Canvas>()!.Enabled = !isPaused;

    /// <summary>Moves the lines. They keep clear of key hints and other words, and younger lines keep clear of older ones.</summary>
    protected override void LateFrame()
    {
        ShowWaiting();
        FindTaken();
        foreach (var line in messagesPool)
            if (line.Object.Active) line.Follow(taken, threats);
    }

    void ShowWaiting()
    {
        for (int i = 0; i < waiting.Count; i++)
        {
            var line = waiting[i];
            if (IsSpeaking(line.Speaker)) continue;
            waiting.RemoveAt(i);
            i--;
            bool isSpeakerHere = line.Speaker.Exists() && line.Speaker.IsActiveInScene && line.Room == ZoneManager.instance?.actualRoom;
            if (isSpeakerHere) Show(line.Text, line.Colour, line.Speaker);
        }
    }

    void FindTaken()
    {
        taken.Clear();
        taken.Add(FreeScreen.LeftCorner);
        taken.Add(FreeScreen.RightCorner);
        UIGameMessages.AddTaken(taken);
        GameplayUIView.Inst?.screen.AddTaken(taken);
        AddTaken(UIBossHealth.Inst?.NameArea);
        AddTaken(UIBossHealth.Inst?.BarArea);
        AddTaken(NightNote.Area);
        AddTaken(UIUseHint.Inst?.Area);
        AddTaken(AbilityHints.Inst?.Area);
        if (PlayerManager.instancePlayer is { isDead: false } hero) // the player has to see his hero
            taken.Add(new(Canvas.FromWorld(hero.Position + new Vector2(-HeroWidth, 0)), Canvas.FromWorld(hero.Position + new Vector2(HeroWidth, HeroHeight))));
        FindThreats();
        foreach (var other in Object.Children)
            if (other.Active && other.Get<TextBubble>() is { } bubble) taken.Add(bubble.Area);
    }

    void AddTaken(Bounds? area)
    {
        if (area is { } it) taken.Add(it);
    }

    /// <summary>Finds the areas of enemies who could strike next. Lines cover them only if there is no other room.</summary>
    void FindThreats()
    {
        threats.Clear();
        if (!messagesPool.Exists(it => it.Object.Active)) return; // there is no line that could cover them
        if (PlayerManager.instancePlayer is not { isDead: false } hero || ZoneManager.instance?.actualRoom is not { } room) return;
        foreach (var enemy in room.enemyList)
        {
            if (enemy.isDead || Vector2.Distance(enemy.Position, hero.Position) >= ThreatDistance) continue;
            var body = enemy.spriteRenderer.Bounds;
            threats.Add(new(Canvas.FromWorld(body.Min), Canvas.FromWorld(body.Max)));
        }
        FloorSign.AddSeen(threats);
        if (room.isLiveMonsters && UIUseHint.Inst?.ThingArea is { } thing) threats.Add(thing); // the hero may need it in the fight
    }
}
