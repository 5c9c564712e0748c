namespace LanternsBelow.Localization;

/// <summary>The languages of the game. None: the player has not chosen one yet.</summary>
public enum GameLanguage { None, Russian, English, Spanish, Chinese, German, Italian, Portuguese }
