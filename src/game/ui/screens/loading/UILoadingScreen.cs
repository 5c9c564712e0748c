using LanternsBelow.Options;

namespace LanternsBelow;

/// <summary>The loading screen: a board with photographs of the chapters that the story has reached, and a thread between them.</summary>
public sealed class UILoadingScreen : Component
{
    // Places for photographs, in pixels from the upper left corner: first of the zone that is loaded, then of the chapters
    static readonly Vector2[] FourChapters = [new(36, 28), new(128, 104), new(214, 30), new(298, 112), new(384, 44)];
    static readonly Vector2[] FiveChapters = [new(20, 26), new(92, 122), new(166, 24), new(240, 122), new(314, 28), new(388, 116)];

    static readonly Vector2 MiddleOfPhotograph = new(36, 29); // in pixels from its upper left corner
    static readonly Vector2 MiddleOfLight = new(150, 119); // likewise
    static readonly Vector2 Felt = new(8); // the upper left corner of the board within its frame, in pixels

    const float WordGap = 16; // between the number of the chapter and the words behind it
    const float FireFade = 0.7f; // seconds in which the sound of the fire fades in or out

    // The board
    public UIPin[] pins = []; // photographs of the chapters that the story has reached
    public UIPinConnections conections = null!; // the thread from one photograph to the next
    public UIPinConnections evidenceThread = null!; // the threads from the photographs to the notes about their chapters
    public Image light = null!; // falls on the present chapter

    // Below it
    public Label chapterTextView = null!; // the number of the chapter
    public Label chapterAhead = null!; // says in the hub that this chapter comes next
    public UIZoneInfo zoneInfo = null!;
    public UILoadingStatusPanel statusPanel = null!;

    public Image fade = null!;
    public float fadeTime = 0.45f; // seconds
    public AudioSource fire = null!; // is heard until the zone is built

    /// <summary>Whether the screen is fading in.</summary>
    public bool isComing { get; private set; }

    bool isLoading; // true until the zone is built

    public static readonly Template Template = new("UI/LoadingScreen", it =>
    {
        it.OutlivesScene = true;
        it.Add(new Canvas { Order = CanvasOrder.Loading, IsOpaque = true });
        var pictures = Sheet.Load("interface/front").Sprites;
        it.AddImage("Board", pictures["board"], Rect.Fill());
        var felt = it.AddElement("Felt", Panels.Pixels(Felt.X, Felt.Y, 464, 199));
        felt.Add<Viewport>();
        var screen = new UILoadingScreen { light = felt.AddImage("Light", pictures["board_light"], Panels.Pixels(0, 0, 300, 238)) };
        screen.evidenceThread = it.AddElement("Thread", Rect.Fill()).Add(new UIPinConnections { colour = Colour.FromHex(0x9c2738) });
        var photographs = it.AddElement("Photographs", Rect.Fill());
        screen.conections = it.AddElement("Thread", Rect.Fill()).Add<UIPinConnections>();
        var evidence = it.AddElement("Evidence", Rect.Fill()); // above the thread, which would cover the text
        var heads = it.AddElement("Pins", Rect.Fill());
        screen.pins = [.. FiveChapters.Skip(1).Select(_ => UIPin.Build(photographs, evidence, heads))];
        screen.chapterTextView = it.AddWords("", Panels.Pixels(20, 218, 130, 7), Tone.Lit);
        screen.chapterAhead = it.AddWords("", Panels.Pixels(20, 218, 130, 7), Tone.Second);
        screen.zoneInfo = it.Add(new UIZoneInfo
        {
            zoneIco = photographs.AddImage("Zone", null, Panels.Pixels(0, 0, 72, 58)),
            zoneNameView = it.AddTitle("", Panels.Pixels(20, 231, 152, Words.TwoTitles)),
            zoneDicriptionView = it.AddWords("", Panels.Pixels(180, 218, 208, 7), Tone.Second),
        });
        screen.statusPanel = UILoadingStatusPanel.Build(it);
        screen.fade = it.AddImage("Fade", null, Rect.Fill());
        screen.fire = it.Add(new AudioSource { Clip = AudioClip.Load("backgrounds/fireplace"), IsPlaced = false, Loop = true, Volume = 0 });
        it.Add(screen);
    });

    public void SetConfig(ZonesList currentMission)
    {
        var places = currentMission.chaptersAmount < 5 ? FourChapters : FiveChapters;
        ShowPins(currentMission, places);
        int litPlace = Math.Clamp(currentMission.toldChapter + 1, 0, places.Length - 1); // the places of the chapters begin with the second
        light.Rect.Offset = UIPin.ToOffset(places[litPlace] + MiddleOfPhotograph - Felt - MiddleOfLight);
        zoneInfo.zoneIco.Rect.Offset = UIPin.ToOffset(places[0]);
        zoneInfo.SetInfo(currentMission.currentZone);
        ShowChapter(currentMission);
    }

    /// <summary>Shows the photographs of all chapters that the story has reached, with the thread between them.</summary>
    void ShowPins(ZonesList currentMission, Vector2[] places)
    {
        int chapter = currentMission.toldChapter;
        conections.DeleteAllConnections();
        evidenceThread.DeleteAllConnections();
        var lastFight = currentMission.currentZone is { isNight: true } zone ? zone : null; // shown in place of the last chapter's usual zone
        for (int i = 0; i < pins.Length; i++)
        {
            bool isReached = i <= chapter && i + 1 < places.Length;
            pins[i].SetActivePin(isReached);
            if (!isReached) continue;
            pins[i].Place(places[i + 1]);
            pins[i].SetZone(i == chapter && lastFight != null ? lastFight : ZonesManager.GetZoneOfChapter(i));
            if (pins[i].HasEvidence) evidenceThread.ShowConnection(pins[i].EvidencePoint, pins[i].ConnectionPoint);
            if (i > 0) conections.ShowConnection(pins[i - 1].ConnectionPoint, pins[i].ConnectionPoint);
        }
    }

    /// <summary>Shows the number of the chapter, or that this is the prologue. In the hub between two chapters, the next one is shown.</summary>
    void ShowChapter(ZonesList currentMission)
    {
        int chapter = currentMission.toldChapter; // the first one is 0
        bool isAhead = chapter >= 0 && currentMission.isSaveZone;
        chapterTextView.Text = chapter < 0 ? LocalizationManager.GetText(Texts.Prologue)
            : LocalizationManager.GetText(Texts.Chapter).Fill(isAhead ? chapter + 2 : chapter + 1);
        chapterAhead.Text = isAhead ? LocalizationManager.GetText(currentMission.isPreCompleted ? Texts.IsTheLast : Texts.ComesNext) : "";
        chapterAhead.Rect.Offset = chapterTextView.Rect.Offset + new Vector2(chapterTextView.PreferredWidth + WordGap, 0);
    }

    /// <summary>Opens the screen, before the old scene ends.</summary>
    public void Activeted(Action? fadeCallback)
    {
        TypeMixerContainer.Instance?.FadeOutVolume(fadeTime - 0.1f);
        StopRoutines();
        isComing = isLoading = true;
        fire.Group = new() { Decibels = TypeMixerContainer.LeniarToDb(SoundSettingController.currentSetting?.environment ?? 1) }; // the scene's groups fade out
        fire.Play();
        StartRoutine(ShowFade(fadeCallback, isFadeIn: false));
        statusPanel.ShowLoaingText();
    }

    /// <summary>Called when the zone is built: waits for a key.</summary>
    public void WaitCloseScreen(Action? callback)
    {
        GlobalTime.SetActivePause(true); // the zone must not begin behind the screen
        isLoading = false;
        StopRoutines();
        StartRoutine(WaitUserInput(callback));
    }

    /// <summary>Closes the screen.</summary>
    public void Disabled(Action? fadeCallback)
    {
        StartRoutine(ShowFade(fadeCallback, isFadeIn: true));
        statusPanel.StopRoutines();
    }

    protected override void Frame() => fire.Volume = Math.Clamp(fire.Volume + (isLoading ? Time.Step : -Time.Step) / FireFade, 0, 1);

    /// <summary>Fades the black image out, which shows the screen, or in when the screen closes. By real time, since the game may be paused.</summary>
    IEnumerator<Wait> ShowFade(Action? FadeReleaseEvent, bool isFadeIn)
    {
        yield return Wait.DuringReal(fadeTime, part => fade.Colour = Colour.Black with { A = isFadeIn ? part : 1 - part });
        isComing = false;
        FadeReleaseEvent?.Invoke();
        if (isFadeIn) Object.Active = false;
    }

    IEnumerator<Wait> WaitUserInput(Action? callback)
    {
        while (!Display.ArePicturesReady) yield return Wait.Frame;
        statusPanel.ShowLoadingCompleteText();
        while (!Input.IsAnythingPressed) yield return Wait.Frame;
        callback?.Invoke();
    }
}
