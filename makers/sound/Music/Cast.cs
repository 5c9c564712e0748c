using Sound.Output;
using Sound.Synth;

namespace Sound.Music;

/// <summary>
/// A score as it is written to a file: played by all, or by some, and then note for note as they play among the others, and as loud. So the game can go over from one
/// version to another in the middle.
/// </summary>
/// <param name="whole">how loud all of them are; null if these are all</param>
/// <param name="forget">when it is written</param>
public sealed class Cast(string name, Score score, Func<Stereo> play, Lazy<double>? whole = null, Action? forget = null)
{
    public string Name => name;
    public Score Score => score;
    public double Target => whole == null ? score.Target : score.Target + Loudness.Integrated(Play().Channels) - whole.Value;

    public Stereo Play() => play();

    public void Forget() => forget?.Invoke();

    public static implicit operator Cast(Score score) => new(score.Name, score, score.Play);

    /// <summary>
    /// Several versions of one piece, numbered, each with the names of its players. Each player is heard once, and then mixed, and forgotten after the last version.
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
