namespace LanternsBelow;

public enum HeroType { Detective, Professor, Thief, Witch, Ghoul, None }
