namespace LanternsBelow;

/// <summary>What a room is for: a zone begins in its first room and ends in its final one, and secret rooms lie behind hidden doors.</summary>
public enum RoomType { Common, Secret, Final, First }
