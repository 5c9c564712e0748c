using Sound.Output;
using Sound.Synth;

namespace Sound.Music;

/// <summary>
/// A music file: a score played by all its players, or by only some of them. These play the same notes, as loud as among the others, so that the game can change from one
/// version of a piece to another in the middle.
/// </summary>
/// <param name="whole">how loud all players are together; null if all play here</param>
/// <param name="forget">called when the file is written, to free memory</param>
public sealed class Cast(string name, Score score, Func<Stereo> play, Lazy<double>? whole = null, Action? forget = null)
{
    public string Name => name;
    public Score Score => score;
    public double Target => whole == null ? score.Target : score.Target + Loudness.Integrated(Play().Channels) - whole.Value;

    public Stereo Play() => play();

    public void Forget() => forget?.Invoke();

    public static implicit operator Cast(Score score) => new(score.Name, score, score.Play);

    /// <summary>
    /// Returns numbered versions of one piece, for each of which the names of its players are given. What a player plays is computed once, mixed into all versions that need
    /// it, and forgotten after the last.
    /// </summary>
    public static IEnumerable<Cast> Of(Score score, params string[][] players)
    {
        Dictionary<string, Lazy<Stereo>> Listen() => score.Parts.ToDictionary(it => it.Name, it => new Lazy<Stereo>(() => score.Play([it])));
        var played = Listen();
        int left = players.Length;
        Stereo Together(IEnumerable<string> names) => names.Select(it => played[it].Value).Aggregate((a, b) => a + b);
        Lazy<double> whole = new(() => Loudness.Integrated(Together(played.Keys).Channels));
        return players.Select((names, i) =>
            new Cast($"{score.Name}_{i + 1}", score, () => Together(names), whole, () => { if (Interlocked.Decrement(ref left) == 0) played = Listen(); }));
    }
}
