namespace LanternsBelow;

/// <summary>Tells the player that he can play another hero, and offers to begin a story with him.</summary>
public sealed class UIUnlockHeroWindow : BoardWindow
{
    public Label textUnlock = null!, news = null!;
    public Image portret = null!;
    public UISelectionInputGroup buttonsGroup = null!;
    public Question anotherStory = null!;

    public static void Build(SceneObject it)
    {
        it.Add<ScreenFadeIn>();
        it.AddDark();
        var panel = it.AddPanel(new() { Size = new(1200, 0), FitsHeight = true });
        panel.Add(new Column { Padding = 56, Spacing = 48, Align = new(0.5f, 1) });
        var photo = panel.AddImage("Hero", null, new() { FitsWidth = true, FitsHeight = true });
        var news = panel.AddParagraph("", Tone.Lit);
        news.Align = new(0.5f, 1);
        var words = panel.AddParagraph("");
        words.Align = new(0.5f, 1);
        var row = panel.AddElement("Buttons", new() { FitsWidth = true, FitsHeight = true });
        row.Add(new Row { Spacing = 48, IsEven = true });
        var group = it.Add(UISelectionInputGroup.ForUseAndApply());
        var window = new UIUnlockHeroWindow { portret = photo, news = news, textUnlock = words, buttonsGroup = group, anotherStory = Question.Build(it) };
        group.InitSelectGroup(row.AddButton(Texts.GoOn, new(), CloseWindow), row.AddButton(Texts.NewStory, new(), window.AskForNewGame));
        group.keys = it.Add(new ScreenKeys(Texts.Close, CloseWindow));
        it.Add(window);
    }

    public override void StartShow()
    {
        GamePlayStateManager.Inst!.StopPlay(); // it may open in the middle of a fight
        UISoundsManager.Instance?.PlayPanel();
        textUnlock.Text = LocalizationManager.GetText(UnlockHeroEvent.messageUnlock);
        var hero = HeroPropertyManager.GetHeroProperty(UnlockHeroEvent.heroType);
        news.Text = hero == null ? "" : LocalizationManager.GetText(Texts.CanBePlayedNow).Fill(LocalizationManager.GetText(hero.specialization));
        portret.Sprite = UnlockHeroEvent.HeroPortret ?? hero?.selectHero;
        StopRoutines();
        StartRoutine(ShowPortret());
        GlobalInputManager.interfaceActions.IgnoreKeysForNewPage();
        buttonsGroup.EnableGroup();
    }

    public override void Disable()
    {
        buttonsGroup.DisableGroup();
        anotherStory.Object.Active = false;
    }

    /// <summary>Asks before a new story begins, since the present story would be lost.</summary>
    void AskForNewGame()
    {
        Disable();
        anotherStory.Ask(Texts.AnotherStoryIsUnderWay, isYes =>
        {
            if (isYes) StartNewGame();
            else StartShow();
        }, isFinal: true);
    }

    public static void StartNewGame()
    {
        if (UserProfileController.profile?.globalHeroProgress?.heroesProgress.FirstOrDefault(it => it.hero == UnlockHeroEvent.heroType) is { } progress)
            StoryController.CreateAndStartNewStory(progress, GameDifficultyType.Normal);
    }

    IEnumerator<Wait> ShowPortret()
    {
        portret.Tint = Colour.Clear;
        yield return Wait.RealSeconds(0.2f);
        yield return Wait.DuringReal(1, part => portret.Tint = Colour.White with { A = part });
    }
}
