namespace LanternsBelow;

/// <summary>The order in which songs are played, kept over all zones and starts of the game, so that none comes again before all were played.</summary>
public sealed class ScheduledMusic
{
    public int[] songSequence = [];
    public int curSongSeqIdx;

    public ScheduledMusic() { }

    public ScheduledMusic(int songsLength, int lastOldSongIdx) => songSequence = ArrayHelper.GetRandomizedIndexes(songsLength, lastOldSongIdx);

    public bool NoMoreSongs => curSongSeqIdx < 0 || curSongSeqIdx >= songSequence.Length;
    public int LastSong => songSequence.Length > 0 ? songSequence[^1] : -1;

    public int GetCurSongIdx()
    {
        if (NoMoreSongs)
        {
            Log.Error("No more songs");
            return 0;
        }
        curSongSeqIdx++;
        return songSequence[curSongSeqIdx - 1];
    }

    /// <summary>Chooses the next song of so many. The saved order is only valid if it was made for the same number of songs.</summary>
    public static int Next(int songs)
    {
        var order = Serializer.LoadFromKey<ScheduledMusic>(Config.ScheduledMusicKey);
        bool isValid = order != null && order.songSequence.Order().SequenceEqual(Enumerable.Range(0, songs));
        if (!isValid || order!.NoMoreSongs)
        {
            ulong dice = Rng.State; // the choice of music must not change the random numbers of the game
            order = new(songs, isValid ? order!.LastSong : -1);
            Rng.State = dice;
        }
        int song = order.GetCurSongIdx();
        Serializer.SaveToKey(order, Config.ScheduledMusicKey);
        return song;
    }
}
