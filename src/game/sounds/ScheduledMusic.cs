namespace LanternsBelow;

/// <summary>
/// The order in which songs are heard, over all zones and starts of the game, so that none comes again before all have played. The theme comes before its
/// variations.
/// </summary>
public sealed class ScheduledMusic
{
    public int[] songSequence = [];
    public int curSongSeqIdx;

    /// <summary>Chooses the next song of so many.</summary>
    public static int Next(int songs)
    {
        var order = Serializer.LoadFromKey<ScheduledMusic>(Config.ScheduledMusicKey);
        bool isKnown = order != null && order.songSequence.Order().SequenceEqual(Enumerable.Range(0, songs));
        if (!isKnown || order!.curSongSeqIdx < 0 || order.curSongSeqIdx >= songs)
        {
            ulong dice = Rng.State; // what has been heard changes no run
            int[] sequence = ArrayHelper.GetRandomizedIndexes(songs, isKnown ? order!.songSequence[^1] : -1);
            if (!isKnown) (sequence[Array.IndexOf(sequence, 0)], sequence[0]) = (sequence[0], 0);
            order = new() { songSequence = sequence };
            Rng.State = dice;
        }
        int song = order.songSequence[order.curSongSeqIdx++];
        Serializer.SaveToKey(order, Config.ScheduledMusicKey);
        return song;
    }
}
