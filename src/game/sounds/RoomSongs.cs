namespace LanternsBelow;

/// <summary>Chooses the music of a zone in place of the zone's own songs.</summary>
public abstract class RoomSongs : Component
{
    public abstract AudioClip? getMusicClip { get; }
}

/// <summary>Chooses the first song whose flag has its value.</summary>
public sealed class RoomSongsGameplayAchievement : RoomSongs
{
    public readonly record struct AudioGameplayAchivement(string Key, string Value, AudioClip audioClip);

    public AudioGameplayAchivement[] songs = [];

    public override AudioClip? getMusicClip => Array.Find(songs, it => GameAchievemntsController.data.GetStringValue(it.Key) == it.Value).audioClip;
}
