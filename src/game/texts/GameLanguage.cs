namespace LanternsBelow.Localization;

/// <summary>None: not chosen yet.</summary>
public enum GameLanguage { None, Russian, English, Spanish, Chinese, German, Italian, Portuguese }
