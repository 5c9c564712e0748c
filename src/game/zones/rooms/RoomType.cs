namespace LanternsBelow;

public enum RoomType { Common, Secret, Final, First }
