namespace LanternsBelow;

/// <summary>The first choice: go on with the story, or begin one.</summary>
public sealed class UIMainMenuScreen : Component, IScreenShow, IScreenDisable
{
    public Button continueButton = null!;
    public UISelectionInputGroup inputGroup = null!;

    public static void Build(SceneObject it)
    {
        it.AddDark();
        it.AddTitle(21, Rect.At(new(0, 1), new(156, -192), new(900, 48)));
        var list = it.AddList(Rect.At(new(0, 1), new(96, -296), new(600, 400)), pitch: 72);
        UIMainMenuScreen screen = new() { continueButton = list.AddEntry(22, StoryController.ContinueStory), inputGroup = it.Add(new UISelectionInputGroup { isEnter = true }) };
        screen.inputGroup.InitSelectGroup([screen.continueButton, list.AddEntry(23, BeginStory), list.AddEntry(16, Game.Exit)]);
        it.Add(screen);
    }

    public void StartShow()
    {
        continueButton.Object.Active = StoryController.isCanContinue;
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        SoundManager.Instance?.StartMusic(AudioClip.Load("music/menu_theme"));
        inputGroup.EnableGroup();
    }

    public void Disable() => inputGroup.DisableGroup(true);

    static void BeginStory()
    {
        if (UserProfileController.profile?.globalHeroProgress?.GetHeroesProgress(HeroType.Detective) is { } hero) StoryController.CreateAndStartNewStory(hero, GameDifficultyType.Normal);
    }
}
