using System.Globalization;
using LanternsBelow.StorePlatfroms;

namespace LanternsBelow;

/// <summary>The main menu.</summary>
public sealed class UIMainMenuScreen : Component, IScreenShow, IScreenDisable
{
    const float CloudSeconds = 2; // for which the menu waits for saves from the cloud
    const float ErrorSeconds = 20; // for which it says what is wrong with saves

    public Button continueButton = null!, newGameButton = null!;
    public UISelectionInputGroup inputGroup = null!;
    public Label versionView = null!;
    public Label continueDetailsInfo = null!, timePlayed = null!; // below "Continue": the story in progress
    public UILampController lampController = null!;
    public AudioClip[] mainMenuMusic = [];
    public SceneObject waitCloudWindow = null!, developers = null!;
    public Question loadSaveRequest = null!;

    static bool isInit; // whether the cloud was searched for a story since the program started
    bool isPlaysound; // whether the music has begun; coming back from another screen must not begin it anew

    public static void Build(SceneObject it)
    {
        var screen = new UIMainMenuScreen { mainMenuMusic = [AudioClip.Load("music/menu_theme")], lampController = UILampController.Build(it) };
        it.AddDusk(0.75f);
        AddName(it);
        var list = it.AddList(Rect.At(new(0, 1), new(96, -416), new(688, 600)));
        screen.continueButton = list.AddEntry(Texts.Continue, screen.Continue);
        var details = list.AddElement("Details", Rect.Across());
        details.Add(new Column { Padding = new(60, 8, 0, 16) });
        screen.continueDetailsInfo = details.AddParagraph("", Tone.Second);
        screen.timePlayed = details.AddParagraph("", Tone.Third);
        screen.newGameButton = list.AddEntry(Texts.NewStory, screen.NewStory);
        list.AddEntry(Texts.Options, () => MainMenuManager.Instance!.ShowUIElement(MainMenuUI.Options));
        list.AddEntry(Texts.Achievements, StorePlatformManager.ShowAchievementUI);
        list.AddEntry(Texts.Credits, ShowCredits);
        list.AddEntry(Texts.Exit, screen.Exit);
        screen.versionView = it.AddWords("", Panels.Pixels(28, 254, 200, 7), Tone.Off);
        screen.waitCloudWindow = it.AddWords(Texts.LookingForStories, Panels.Pixels(28, 236, 200, 7), Tone.Third).Object;
        screen.waitCloudWindow.Active = false;
        screen.developers = it.AddList(Rect.At(Vector2.One, new(-48, -56), new(320, 136)));
        screen.developers.Active = false;
        screen.developers.AddEntry("Console", () => Quoxle.instance?.SetActiveViewConsole(true)); // the developer console
        screen.developers.AddEntry("Clear saves", Console.SaveCommands.DeleteAllSaveFile);
        screen.inputGroup = it.Add(UISelectionInputGroup.ForUseAndApply());
        screen.inputGroup.InitSelectGroup(it.AllBelow<Selectable>(inactiveToo: true));
        screen.inputGroup.OnSelectItem += _ => screen.lampController.Special();
        screen.loadSaveRequest = Question.Build(it);
        it.Add(screen);
    }

    /// <summary>Adds the name of the game, in its own letters.</summary>
    public static void AddName(SceneObject it)
    {
        const string First = "Lanterns", Second = "Below";
        const int Left = 28; // in pixels, like all sizes here
        const int LetterWidth = 15, SecondWidth = 74; // of the second word
        var above = it.AddWords(First, Panels.Pixels(Left, 22, 200, 24), Colour.FromHex(0xfbf5dc), Font.Logo);
        float right = Left + above.PreferredWidth / Canvas.Pixel;
        float secondLeft = right - SecondWidth; // so that both words end at the same place
        above.Shadow = Tone.Ink;
        for (int i = 0; i < Second.Length; i++)
            it.AddWords(Second[i..(i + 1)], Panels.Pixels(secondLeft + LetterWidth * i, 55, 16, 12), Colour.FromHex(0xffab30), Font.Title).Shadow = Tone.Ink;
        it.AddLine(Panels.Pixels(Left, 61, secondLeft - Left - 8, 1), Tone.DarkBrass); // fills the space before the second word
    }

    public void StartShow()
    {
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        versionView.Text = LocalizationManager.GetText(Texts.Version).Fill(Config.version);
        SetActiveContinueButton(StoryController.isCanContinue);
        developers.Active = DebugProps.debug;
        inputGroup.EnableGroup();
        lampController.OnLamp();
        if (!isPlaysound) SoundManager.Instance?.StartMusic(SoundManager.GetRandomClip(mainMenuMusic));
        isPlaysound = true;
        CheckNeedSave();
        TellOfDamage();
    }

    /// <summary>Tells the player if a damaged save could not be read, or was replaced by the one before; else, if the disk takes no saves.</summary>
    void TellOfDamage()
    {
        if (SaveSystem.lostFile is { } lost) UIErrorWindow.ShowError(LocalizationManager.GetText(Texts.CouldNotBeRead).Fill(lost), ErrorSeconds);
        else if (SaveSystem.isFormerRead) UIErrorWindow.ShowError(Texts.YouGoOnFromTheSaveBefore, ErrorSeconds);
        else StartRoutine(TryDisk());
        SaveSystem.lostFile = null;
        SaveSystem.isFormerRead = false;
    }

    /// <summary>Saves something, to find out whether that can be done. Otherwise the player would learn only in play that it can't.</summary>
    static IEnumerator<Wait> TryDisk()
    {
        Preferences.Save();
        while (Files.IsSaving) yield return Wait.Frame;
        if (Files.IsRefused) UIErrorWindow.ShowError(Texts.YourProgressCannotBeSaved, ErrorSeconds);
    }

    public void Disable()
    {
        inputGroup.DisableGroup();
        StopRoutines();
        waitCloudWindow.Active = loadSaveRequest.Object.Active = false;
    }

    /// <summary>If there is no story on this machine, looks for one in the cloud, when the player has set one up.</summary>
    void CheckNeedSave()
    {
        Log.Message("Check if need to load cloud save");
        if (!isInit && !StoryController.isCanContinue && CloudSaveManager.cloud != null) StartRoutine(WaitFetchSaveFiles());
        isInit = true;
    }

    IEnumerator<Wait> WaitFetchSaveFiles()
    {
        waitCloudWindow.Active = true;
        if (!CloudSaveManager.isHaveSave) yield return Wait.RealSeconds(CloudSeconds);
        waitCloudWindow.Active = false;
        if (!CloudSaveManager.isHaveSave) yield break;
        inputGroup.DisableGroup();
        UIICloudChecker.TryLoadFile(Texts.StoryKeptElsewhere, (words, answered) => loadSaveRequest.Ask(words, isYes =>
        {
            inputGroup.EnableGroup();
            answered(isYes);
        }));
    }

    public void SetActiveContinueButton(bool isActive)
    {
        continueButton.Object.Active = continueDetailsInfo.Object.Parent!.Active = isActive;
        if (isActive) FillDataContinueDetail(UserProfileController.profile!.story!);
    }

    void FillDataContinueDetail(StoryData story)
    {
        var zones = story.caseData.zoneList;
        ZonesManager.InitZoneDatabase(story.heroType);
        string difficulty = LocalizationManager.GetText(LocalizationInterface.GetDifficultyType(story.gameDifficultyType));
        string hero = LocalizationManager.GetText(HeroPropertyManager.GetCurrenStorytHero().fullName);
        string chapter = zones.toldChapter < 0 ? LocalizationManager.GetText(Texts.Prologue) : (zones.toldChapter + 1).ToString(CultureInfo.InvariantCulture);
        string place = ZonesManager.GetZoneOfName(zones.cacheCurrentZone) is { } zone ? LocalizationManager.GetText(zone.idLocName) : "";
        continueDetailsInfo.Text = LocalizationManager.GetText(Texts.StoryInProgress).Fill(difficulty, hero, chapter, place);
        timePlayed.Text = LocalizationManager.GetText(Texts.TimePlayedSoFar)
            .Fill(UIICloudChecker.GettimeOfSeconds(UserProfileController.profile!.globalHeroProgress!.timePlayed));
    }

    void Continue() => Leave(() =>
    {
        MainMenuManager.Instance!.HideAllElements();
        StoryController.ContinueStory();
    }, UIFade.TransitionTime);

    void NewStory()
    {
        Disable();
        UIFade.SimpleFadeInOut(() =>
        {
            MainMenuManager.Instance!.InitAllelements();
            MainMenuManager.Instance.ShowUIElement(MainMenuUI.SelectDifficulty);
        });
    }

    static void ShowCredits() => MainMenuManager.Instance!.ShowCreditsScreen();
    void Exit() => Leave(Game.Exit, 1);

    /// <param name="time">seconds in which the picture fades before the action</param>
    void Leave(Action action, float time)
    {
        Disable();
        GlobalInputManager.SetActiveCursor(CursorType.None);
        UIFade.Instance!.FadeIn(Colour.Black, action, time);
    }
}
