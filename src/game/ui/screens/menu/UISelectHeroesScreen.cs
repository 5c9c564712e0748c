namespace LanternsBelow;

/// <summary>Lets the player choose a hero. The chosen one stands in the middle, under a lamp.</summary>
public sealed class UISelectHeroesScreen : Component, IScreenInit, IScreenShow, IScreenDisable
{
    /// <summary>The place of the key hints, inside the panel below the heroes.</summary>
    public static readonly Vector2 HintsCorner = new(-96, 72);

    public SceneObject parentForPortret = null!;
    public UIDescriptionHeroes descriptionPanel = null!;
    public UISelectChapterStory chapterStories = null!;
    public Button goButton = null!;
    public Question anotherStory = null!;
    public UITouchSwipeSelectHero swipeController = null!;
    public DesciptionKey goButtonDescription = new(ActionDescriptionInputType.Use, Texts.Choose);
    public float timeMoved = 0.15f; // seconds in which the heroes move to other places

    readonly List<UIPortretHero> portrets = [];
    readonly List<SceneObject> arrows = [];
    ScreenKeys keys = null!;
    bool isShown; // false also behind the list of chapters and the question

    int current; // index of the hero in the middle
    int steps; // by how many places the heroes are moving to the left, below 0 to the right; 0 while they stand still
    double startMoveTime; // the real time at which they began to move

    public bool isMove => steps != 0;
    public HeroType selectHero => portrets[current].heroProperty.heroType;
    public bool isCanSelectHero => HeroInMiddle.isUnlock;

    /// <summary>The hero in the middle, or the one who is moving there.</summary>
    UIPortretHero HeroInMiddle => portrets[(current + steps + portrets.Count) % portrets.Count];

    public static void Build(SceneObject it)
    {
        var screen = new UISelectHeroesScreen();
        it.AddImage("Landing", Sheet.Load("interface/front").Sprites["landing"], Rect.Fill());
        screen.parentForPortret = it.AddElement("Heroes", Rect.Fill());
        screen.AddArrow(it, "◀", new(UIPortretHero.Middle - 42, 120), -1);
        screen.AddArrow(it, "▶", new(UIPortretHero.Middle + 35, 120), 1);
        it.AddTitle(Texts.WhoGoesDown, Rect.At(Vector2.One, new(-48, -56), new(1300, 48)), Tone.Second);
        var panel = it.AddPanel(Panels.Pixels(12, 182, 456, 78));
        screen.descriptionPanel = panel.Add(new UIDescriptionHeroes
        {
            specialization = panel.AddWords("", Panels.Pixels(14, 10, 120, 7), Tone.Lit),
            heroName = panel.AddTitle("", Panels.Pixels(14, 23, 120, Words.TwoTitles)),
            descriptionHero = panel.AddWords("", Panels.Pixels(138, 11, 212, 7)),
        });
        screen.goButton = panel.AddButton(Texts.GoDown, Rect.At(Vector2.One, new(-48, -48), new(304, Buttons.ButtonHeight)), screen.Play);
        screen.chapterStories = it.AddElement("Chapters", Rect.Fill())
            .Add(new UISelectChapterStory { OnPlay = screen.StartGame, OnClose = screen.HideStoryChapter });
        screen.chapterStories.Object.AddImage("Room", Sheet.Load("interface/front").Sprites["room"], Rect.Fill()).Tint = new(0.6f, 0.6f, 0.6f);
        screen.chapterStories.BuildParts();
        screen.chapterStories.Object.Active = false;
        screen.anotherStory = Question.Build(it);
        screen.swipeController = it.Add(new UITouchSwipeSelectHero { OnLeft = () => screen.StartMoveScroll(1), OnRight = () => screen.StartMoveScroll(-1) });
        screen.keys = it.Add(new ScreenKeys(Texts.Back, screen.Back) { Use = screen.Play, Apply = screen.Play, Move = screen.InputMove });
        it.Add(screen);
    }

    void AddArrow(SceneObject it, string sign, Vector2 at, int places)
    {
        const int Around = 8; // the margin that can be clicked too, for fingers
        var arrow = it.AddImage("Arrow", null, Panels.Pixels(at.X - Around, at.Y - Around, 7 + 2 * Around, 7 + 2 * Around));
        arrow.Colour = Colour.Clear;
        var words = arrow.Object.AddWords(sign, Panels.Pixels(Around, Around, 7, 7), Tone.Brass);
        var button = arrow.Object.Add<Button>();
        button.Look = appearance => words.Colour = appearance == Appearance.Normal ? Tone.Brass : Tone.Chosen;
        button.Clicked += () => StartMoveScroll(places);
        arrows.Add(arrow.Object);
    }

    /// <summary>Makes the heroes anew for each story, since more may be unlocked.</summary>
    public void Init()
    {
        foreach (var portrait in portrets) portrait.Object.Destroy();
        portrets.Clear();
        HeroProperty[] heroes = [.. HeroPropertyManager.heroesConfig!.heroes];
        if (heroes.Length > 3) (heroes[2], heroes[3]) = (heroes[3], heroes[2]); // the fourth hero is unlocked before the third
        foreach (var hero in heroes)
        {
            var portrait = UIPortretHero.Build(parentForPortret, hero, IsUnlockhero(hero));
            portrait.button.Clicked += () => MoveTo(portrait);
            portrait.twice.OnDoubleClick = Play;
            portrets.Add(portrait);
        }
        current = steps = 0;
        UpdatePosition(0);
    }

    static bool IsUnlockhero(HeroProperty hero) => !hero.isLock || UserProfileController.profile?.globalHeroProgress?.IsUnlocked(hero.heroType) == true;

    /// <summary>Shows the heroes: when the screen opens, and when the list of chapters or the question closes.</summary>
    public void StartShow()
    {
        if (portrets.Count == 0) Init();
        Disable();
        isShown = swipeController.isActive = true;
        chapterStories.Object.Active = false;
        keys.Enabled = true;
        UIDescriptionInputPanel.instance?.MoveTo(HintsCorner);
        descriptionPanel.SetDescription(HeroInMiddle.heroProperty, isCanSelectHero);
        CheckSelectHero();
    }

    public void Disable()
    {
        isShown = swipeController.isActive = anotherStory.Object.Active = false;
        keys.Enabled = false;
        UIDescriptionInputPanel.instance?.HideDescriptions(goButtonDescription);
        UIDescriptionInputPanel.instance?.MoveTo(UIDescriptionInputPanel.Corner);
        if (Selection.Current == goButton) Selection.Select(null);
        chapterStories.Disable();
    }

    void Back()
    {
        Disable();
        UIFade.SimpleFadeInOut(() => MainMenuManager.Instance!.ShowUIElement(MainMenuUI.SelectDifficulty));
    }

    // Moving the heroes

    public void InputMove(Direction4 direction)
    {
        if (direction is Direction4.Right or Direction4.Down) StartMoveScroll(1);
        else if (direction is Direction4.Left or Direction4.Up) StartMoveScroll(-1);
    }

    /// <summary>Moves a hero to the middle by the shorter way. If he is there already, selects the button.</summary>
    void MoveTo(UIPortretHero portrait)
    {
        int places = PlaceOf(portrets.IndexOf(portrait));
        if (places != 0) StartMoveScroll(places);
        else goButton.Select();
    }

    /// <summary>Moves all heroes. While they move, further calls are ignored.</summary>
    /// <param name="places">by how many places to the left: 1 brings the next hero to the middle, -1 the one before</param>
    void StartMoveScroll(int places)
    {
        if (!isShown || isMove) return;
        steps = places;
        startMoveTime = Time.RealNow;
        UpdatePosition(0);
        descriptionPanel.ChangeDiscription(HeroInMiddle.heroProperty, isCanSelectHero);
        CheckSelectHero();
        UISoundsManager.Instance?.PlayUISound(UISoundClipType.Click);
    }

    protected override void Frame()
    {
        if (!isMove) return;
        float part = (float)(Time.RealNow - startMoveTime) / timeMoved; // of the way
        if (part >= 1)
        {
            current = portrets.IndexOf(HeroInMiddle);
            steps = 0;
        }
        UpdatePosition(steps * part);
    }

    /// <param name="shift">by how many places the heroes have moved to the left so far</param>
    void UpdatePosition(float shift)
    {
        for (int i = 0; i < portrets.Count; i++) portrets[i].SetPosition(PlaceOf(i) - shift);
        foreach (var arrow in arrows) arrow.Active = !isMove;
    }

    /// <summary>The place of a hero, counted from the middle: above 0 at the right, below 0 at the left.</summary>
    int PlaceOf(int hero)
    {
        int place = (hero - current + portrets.Count) % portrets.Count;
        return place <= portrets.Count / 2 ? place : place - portrets.Count; // the heroes stand in a circle
    }

    /// <summary>Disables the button while the hero in the middle cannot be played yet.</summary>
    void CheckSelectHero()
    {
        goButton.IsInteractable = isCanSelectHero;
        if (isCanSelectHero) UIDescriptionInputPanel.instance?.ShowDescriptionsKey(goButtonDescription);
        else UIDescriptionInputPanel.instance?.HideDescriptions(goButtonDescription);
        goButton.Select();
    }

    // Beginning a story

    void Play()
    {
        if (!isShown || isMove || !isCanSelectHero) return;
        GameAchievemntsController.LoadData();
        var zones = ZonesManager.GetDatabaseOfHero(selectHero);
        if (zones.prologResources is { } prologue && ZonesDatabase.IsLockZone(prologue)) StartGame(UISelectChapterStory.Prologue);
        else ShowStoryChapter(zones);
    }

    void ShowStoryChapter(ZonesDatabase zones)
    {
        Disable();
        UIFade.SimpleFadeInOut(() => chapterStories.FillData(zones));
    }

    /// <summary>Goes back from the list of chapters to the heroes.</summary>
    public void HideStoryChapter() => StartShow();

    /// <param name="firstIndexZone">the chapter, or <see cref="UISelectChapterStory.Prologue"/></param>
    public void StartGame(int firstIndexZone)
    {
        if (UserProfileController.profile?.globalHeroProgress?.GetHeroesProgress(selectHero) is not { } progress) return;
        progress.firstChapterZone = firstIndexZone;
        if (!isCanSelectHero || !progress.isUnlock) return;
        if (StoryController.isCanContinue) AskFirst(progress);
        else Begin(progress);
    }

    /// <summary>Begins the new story only if the player agrees to lose the present one.</summary>
    void AskFirst(HeroProgress progress)
    {
        Disable();
        anotherStory.Ask(Texts.AnotherStoryIsUnderWay, isYes =>
        {
            if (isYes) Begin(progress);
            else StartShow();
        }, isFinal: true);
    }

    void Begin(HeroProgress progress)
    {
        if (ZonesManager.GetDatabaseOfHero(selectHero).prologResources is { } prologue) ZonesDatabase.UnlockZone(prologue);
        Disable();
        GlobalInputManager.SetActiveCursor(CursorType.None);
        UIFade.Instance!.FadeIn(Colour.Black, () =>
        {
            MainMenuManager.Instance!.HideAllElements();
            StoryController.CreateAndStartNewStory(progress, UISelectDifficultyScreen.currentSelectDifficulty);
        }, UIFade.TransitionTime);
    }
}
