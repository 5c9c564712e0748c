namespace LanternsBelow.Localization;

/// <summary>The languages of the game; none: not chosen yet.</summary>
public enum GameLanguage { None, Russian, English, Spanish, Chinese, German, Italian, Portuguese }
