namespace LanternsBelow;

/// <summary>Shows what people say in the world.</summary>
public sealed class UIUnitMessageController : Component
{
    const float LettersPerSecond = 16;
    const string Creatures = "creatures/";

    /// <summary>How many lines are shown at once, and how many wait: nobody reads more, nor remembers what a longer queue answers to.</summary>
    const int Speakers = 2, Queue = 2;

    /// <summary>How much room the hero takes to each side, and up to his hat.</summary>
    const float HeroWidth = 0.4f, HeroHeight = 1.8f;

    /// <summary>The distance from the hero within which whoever fights must be seen.</summary>
    const float ThreatDistance = 8;

    /// <summary>The least seconds for which a line is shown; a long one is read longer.</summary>
    public float timeShowMessage = 3;

    readonly List<UIUnitMessage> messagesPool = [];
    readonly List<Bounds> taken = [], threats = [];
    readonly List<(string Text, Colour Colour, SceneObject Speaker)> waiting = [];

    static UIUnitMessageController? shown;
    ZoneManager? zone;

    /// <summary>Whether as many speak as can be read: then who has nothing of weight to say is silent.</summary>
    public static bool IsCrowded => shown.Living() is { } it && it.messagesPool.Count(line => line.Object.Active) >= Speakers;

    /// <summary>Whether somebody speaks just now, so that anything else he says would have to wait.</summary>
    public static bool IsBusy(SceneObject who) => shown.Living()?.IsSpeaking(who) == true;

    public static void Build(SceneObject it) => it.Add<UIUnitMessageController>();

    /// <summary>
    /// Shows what somebody says. Everybody says one thing at a time: what he adds at once waits its turn; what he says later takes the place of all before.
    /// While others speak, two more wait for them, and whoever comes after those stays silent.
    /// </summary>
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
        else if (waiting.Where(it => it.Speaker != anchor && !IsSpeaking(it.Speaker)).DistinctBy(it => it.Speaker).Count() < Queue)
            waiting.Add((text, color, anchor));
    }

    bool IsSpeaking(SceneObject who) => messagesPool.Exists(it => it.IsSaidBy(who));

    void Show(string text, Colour color, SceneObject anchor)
    {
        var line = messagesPool.Find(it => !it.Object.Active) ?? UIUnitMessage.Build(Object);
        messagesPool.Remove(line);
        messagesPool.Add(line); // the oldest comes first
        line.Object.Active = true;
        line.SetText(text, Math.Max(timeShowMessage, text.Length / LettersPerSecond), anchor, color);
        if (anchor.Get<Unit>() != null) return; // heroes and those who fight have cries of their own
        if (anchor.GetBelow<SpriteRenderer>()?.Sprite?.Sheet is { } sheet && sheet.StartsWith(Creatures, StringComparison.Ordinal))
            Murmur.Play(sheet[Creatures.Length..], anchor.Position);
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

    /// <summary>Ends all lines: what was said of one room means nothing in the next.</summary>
    void Silence()
    {
        waiting.Clear();
        foreach (var line in messagesPool) line.Object.Active = false;
    }

    /// <summary>Ends what was said before a conversation: after an answer it would sound like the reply.</summary>
    public static void Forget() => shown.Living()?.Silence();

    /// <summary>Hides the words during a pause: they would shine through the window in front of them.</summary>
    void Hide(bool isPaused) => Get<Canvas>()!.Enabled = !isPaused;

    /// <summary>Moves the lines. The key to press and what is told of things stand where they are; the lines make way, the younger for the older.</summary>
    protected override void LateFrame()
    {
        ShowWaiting();
        FindTaken();
        foreach (var line in messagesPool)
            if (line.Object.Active) line.Follow(taken, threats);
    }

    void ShowWaiting()
    {
        for (int i = 0; i < waiting.Count && !IsCrowded; i++)
        {
            var (text, colour, speaker) = waiting[i];
            if (IsSpeaking(speaker)) continue;
            waiting.RemoveAt(i--);
            if (speaker.Exists() && speaker.IsActiveInScene) Show(text, colour, speaker);
        }
    }

    void FindTaken()
    {
        taken.Clear();
        taken.Add(FreeScreen.LeftCorner);
        taken.Add(FreeScreen.RightCorner);
        UIGameMessages.AddTaken(taken);
        if (GameplayUIView.Inst is { screen: var hud })
        {
            AddTaken(hud.healthFlask.flask.Area); // they grow out of the corner
            AddTaken(hud.vitalityFlask.flask.Area);
            AddTaken(hud.effectsPanel.Area);
            AddTaken(hud.weaponWindowManager.Get<Rect>()!.Area); // fingers have it at the top
            AddSlots(hud.equipPanel.equip);
            AddSlots(hud.equipPanel.mobile);
        }
        AddTaken(UIBossHealth.Inst?.NameArea);
        AddTaken(UIBossHealth.Inst?.BarArea);
        AddTaken(NightNote.Area);
        AddTaken(UIUseHint.Inst?.Area);
        AddTaken(FirstTries.Inst?.Area);
        TouchButtonSpelManager.Inst?.AddTaken(taken);
        if (PlayerManager.instancePlayer is { isDead: false } hero) // nobody can fight whom he does not see
            taken.Add(new(Canvas.FromWorld(hero.Position + new Vector2(-HeroWidth, 0)), Canvas.FromWorld(hero.Position + new Vector2(HeroWidth, HeroHeight))));
        FindThreats();
        foreach (var other in Object.Children)
            if (other.Active && other.Get<TextBubble>() is { } bubble) taken.Add(bubble.Area);
    }

    void AddTaken(Bounds? area)
    {
        if (area is { } it) taken.Add(it);
    }

    /// <summary>Finds those who could strike next, and where: lines do not cover them, as far as there is room beside them.</summary>
    void FindThreats()
    {
        threats.Clear();
        if (!messagesPool.Exists(it => it.Object.Active) || PlayerManager.instancePlayer is not { isDead: false } hero
            || ZoneManager.instance?.actualRoom is not { } room)
            return;
        foreach (var enemy in room.enemyList)
            if (!enemy.isDead && Vector2.Distance(enemy.Position, hero.Position) < ThreatDistance && enemy.spriteRenderer.Bounds is var body)
                threats.Add(new(Canvas.FromWorld(body.Min), Canvas.FromWorld(body.Max)));
        FloorSign.AddSeen(threats);
        if (room.isLiveMonsters && UIUseHint.Inst?.ThingArea is { } thing) threats.Add(thing); // it may be what wins the fight
    }

    void AddSlots(EquipBar bar)
    {
        foreach (var slot in bar.slots)
            if (slot.Object.IsActiveInScene) taken.Add(slot.Get<Rect>()!.Area);
    }
}
