namespace LanternsBelow;

public enum HeroType { Detective, Professor, Thief, Witch, Ghoul, None }

public enum GameDifficultyType { Easy, Normal, Hard }
