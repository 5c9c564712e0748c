namespace LanternsBelow;

/// <summary>The names of the menu scene's screens.</summary>
public static class MainMenuUI
{
    public const string StartGame = "StartGame", MainMenu = "MainMenu", Options = "Options", SelectHeroes = "SelectHeroes",
        SelectDifficulty = "SelectDifficulty", IntroScreen = "IntroScreen", Achievements = "Achievements";
}
