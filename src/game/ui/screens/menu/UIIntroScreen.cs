namespace LanternsBelow;

/// <summary>The opening: texts in turn, some of which start a routine that moves the pictures, in real time. A key or a click ends it.</summary>
public sealed class UIIntroScreen : Component, IScreenShow, IScreenDisable
{
    static readonly Colour Unlit = new(0.3f, 0.32f, 0.5f);

    /// <param name="subtitleTTL">seconds in which the text is fully visible</param>
    /// <param name="pauseAfter">seconds until the next text</param>
    public sealed record SubtitlesProperty(int textId, float subtitleTTL, float pauseAfter = 0.3f);

    public Image earth = null!, sky = null!, comet = null!;
    public Image[] bosses = [];
    public Group heroes = null!, logo = null!;
    public Label message = null!;
    public List<SubtitlesProperty> subtitles = [new(Texts.ThereIsALighthouse, 3.2f), new(Texts.ThereIsAnother, 2.8f), new(Texts.FiveLampsBurnedThere, 4.2f),
        new(Texts.In1915TheLampsWentOut, 3.2f), new(Texts.SinceThenPeopleGoMissing, 3.6f), new(Texts.TheyGoMissing, 2.6f), new(Texts.FiveOfUsNoticed, 2.6f)];

    // Seconds
    public float timeBeforeVoice = 0.5f;
    public float timeBetweenBosses = 0.3f;
    public float timeToShowHeroes = 9;
    public float timeMoveComet = 2.4f;
    public float timeOnLogo = 2.2f;

    // The ground rises from its first place by the way to targetEarthPos, and then a little more behind the heroes
    public Vector2 targetEarthPos = new(0, 1168);
    public float earthSpeed = 0.155f; // the part of the remaining way that it moves in a second
    public float moveEarthUp = 160;
    public Vector2 targetHeroesPos;

    public AudioClip voiceOver = null!;
    public DesciptionKey chooseEscape = new(ActionDescriptionInputType.Back, Texts.Skip);

    bool isShow;

    public static void Build(SceneObject it)
    {
        var pictures = Sheet.Load("interface/opening").Sprites;
        static Rect StandAt(Sprite sprite, float x, float y) => Panels.Pixels(x - sprite.Width / 2, y - sprite.Height, sprite.Width, sprite.Height);
        it.AddDark(1);
        var screen = new UIIntroScreen { voiceOver = AudioClip.Load("music/intro") };
        screen.sky = it.AddImage("Sky", pictures["sky"], Panels.Pixels(0, -100, 480, 380));
        UICloudController.Build(screen.sky.Object, new(340, 116));
        screen.earth = it.AddImage("Earth", pictures["earth"], Panels.Pixels(0, 150, 480, 560));
        (float X, float Y)[] beds = [(104, 330), (240, 382), (384, 334), (62, 408), (414, 402)];
        screen.bosses = [.. beds.Select((bed, i) => screen.earth.Object.AddImage("Sleeper", pictures[$"sleeper_{i}"],
            StandAt(pictures[$"sleeper_{i}"], bed.X, bed.Y)))];
        screen.comet = it.AddImage("Falling lantern", pictures["comet"], Panels.Pixels(470, -60, 90, 90));
        screen.heroes = it.AddElement("Heroes", Panels.Pixels(0, 120, 480, 270)).Add<Group>();
        (string Name, int X, int Y)[] feet = [("witch", 104, 216), ("professor", 172, 219), ("detective", 240, 224), ("thief", 308, 219), ("ghoul", 376, 216)];
        foreach (var (name, x, y) in feet)
        {
            var figure = Sheet.Load("people").Sprites["figure_" + name];
            screen.heroes.Object.AddImage(name, figure, Panels.Pixels(x - figure.Pivot.X, y - figure.Pivot.Y, figure.Width, figure.Height));
        }
        it.AddImage("Words", null, Panels.Pixels(0, 230, 480, 40)).Colour = Tone.Ink;
        screen.message = it.AddWords("", Panels.Pixels(90, 240, 300, 19));
        screen.message.Align = new(0.5f);
        var last = it.AddElement("Logo", Rect.Fill());
        last.AddDark(1);
        UIMainMenuScreen.AddName(last.AddElement("Name", Rect.At(new(0, 1), new(520, -360), new(800, 300))));
        screen.logo = last.Add<Group>();
        it.Add(new ScreenKeys { Back = screen.HardStop, Space = screen.HardStop, Apply = screen.HardStop, Use = screen.HardStop });
        it.Add(screen);
    }

    public void StartShow()
    {
        Log.Message("Start show intro screen");
        GlobalInputManager.SetActiveCursor(CursorType.None);
        message.Tint = comet.Tint = Colour.Clear;
        heroes.Alpha = logo.Alpha = 0;
        foreach (var boss in bosses) boss.Tint = Colour.Clear;
        StartRoutine(ShowEarth());
        After(timeBeforeVoice, () =>
        {
            StartRoutine(ShowCurrentSubtitle());
            PlayMusic();
        });
        After(3, () => UIDescriptionInputPanel.instance?.ShowDescriptionsKey(chooseEscape));
        isShow = true;
    }

    /// <summary>Plays the music of the opening as loud as all other, and not at all for a player who has turned music off.</summary>
    void PlayMusic()
    {
        if (SoundManager.Instance is not { } sounds) return;
        var place = Camera.Main?.Position ?? default;
        sounds.GetAudioSource()?.SetClip(voiceOver).SetType(AudioType.Music).SetVolume(sounds.musicVolume).SetPosition(place).Play();
    }

    public void Disable()
    {
        isShow = false;
        UIDescriptionInputPanel.instance?.HideDescriptions(chooseEscape);
        StopRoutines();
    }

    public void HardStop()
    {
        if (!isShow) return;
        SoundManager.Instance?.ResetAllSounds(0.1f);
        Finish();
    }

    protected override void Frame()
    {
        if (isShow && (Input.IsHeld(Key.MouseLeft) || Input.Touches.Length > 0)) HardStop();
    }

    void Finish()
    {
        Disable();
        UIFade.SimpleFadeInOut(() => MainMenuManager.Instance!.ShowUIElement(MainMenuUI.MainMenu));
    }

    /// <summary>Moves the ground up and the sky down, more and more slowly.</summary>
    IEnumerator<Wait> ShowEarth()
    {
        Vector2 earthGoal = earth.Rect.Offset + targetEarthPos, skyGoal = sky.Rect.Offset - new Vector2(0, 400);
        while (heroes.Alpha == 0) // until ShowHeroes begins
        {
            earth.Rect.Offset += (earthGoal - earth.Rect.Offset) * earthSpeed * Time.Step;
            sky.Rect.Offset += (skyGoal - sky.Rect.Offset) * earthSpeed * Time.Step;
            yield return Wait.Frame;
        }
    }

    IEnumerator<Wait> ShowCurrentSubtitle()
    {
        foreach (var subtitle in subtitles)
        {
            if (subtitle.textId == Texts.ThereIsAnother) StartRoutine(ShowBoss());
            if (subtitle.textId == Texts.In1915TheLampsWentOut) StartRoutine(PutOutLamps());
            if (subtitle.textId == Texts.SinceThenPeopleGoMissing) StartRoutine(ShowHeroes());
            message.Text = LocalizationManager.GetText(subtitle.textId);
            yield return Wait.DuringReal(0.5f, part => message.Tint = Colour.White with { A = part });
            yield return Wait.RealSeconds(subtitle.subtitleTTL);
            yield return Wait.DuringReal(0.5f, part => message.Tint = Colour.White with { A = 1 - part });
            yield return Wait.RealSeconds(subtitle.pauseAfter);
        }
    }

    IEnumerator<Wait> ShowBoss()
    {
        foreach (var boss in bosses)
        {
            yield return Wait.DuringReal(3, part => boss.Tint = Colour.White with { A = part });
            yield return Wait.RealSeconds(timeBetweenBosses);
        }
    }

    /// <summary>Darkens the ground. <see cref="MoveComet"/> lights it again.</summary>
    IEnumerator<Wait> PutOutLamps()
    {
        yield return Wait.DuringReal(1.5f, part => earth.Tint = Colour.Mix(Colour.White, Unlit, part));
    }

    /// <summary>Fades in the heroes while the ground and the sky rise behind them. A falling lantern and the game's name follow.</summary>
    IEnumerator<Wait> ShowHeroes()
    {
        var group = heroes.Get<Rect>()!;
        var heroesStart = group.Offset;
        var earthStart = earth.Rect.Offset;
        var skyStart = sky.Rect.Offset;
        yield return Wait.DuringReal(timeToShowHeroes, part =>
        {
            heroes.Alpha = part;
            group.Offset = Vector2.Lerp(heroesStart, targetHeroesPos, part);
            earth.Rect.Offset = earthStart + new Vector2(0, moveEarthUp * part);
            sky.Rect.Offset = skyStart + new Vector2(0, moveEarthUp * part / 2);
        });
        After(1.5f, () => StartRoutine(MoveComet()));
        After(4, End);
    }

    IEnumerator<Wait> MoveComet()
    {
        var start = comet.Rect.Offset;
        yield return Wait.DuringReal(timeMoveComet, part =>
        {
            comet.Rect.Offset = start + new Vector2(-2000, -2000) * part;
            comet.Tint = Colour.White with { A = 1 - Math.Clamp(part - 0.2f, 0, 1) };
            earth.Tint = Colour.Mix(Unlit, Colour.White, part);
        });
    }

    void End() => UIFade.Instance!.FadeIn(Colour.Black, () =>
    {
        logo.Alpha = 1;
        message.Enabled = false;
        SoundManager.Instance?.ResetAllSounds(1);
        UIFade.Instance!.FadeOut(() => After(timeOnLogo, Finish));
    }, 2);
}
