using Sound.Output;
using Sound.Synth;

namespace Sound.Music;

/// <summary>
/// A score as it is written to a file: played by all, or by some, and then note for note as they play among the others, and as loud. So the game can go over from one
/// version to another in the middle.
/// </summary>
/// <param name="whole">how loud all of them are; null if these are all</param>
public sealed class Cast(string name, Score score, Func<Stereo> play, Lazy<double>? whole = null)
{
    public string Name => name;
    public Score Score => score;
    public double Target => whole == null ? Score.Target : Score.Target + Loudness.Integrated(Play().Channels) - whole.Value;

    public Stereo Play() => play();

    public static implicit operator Cast(Score score) => new(score.Name, score, score.Play);

    /// <summary>Several versions of one piece, numbered, each with the names of its players. Each player is heard once, and then mixed.</summary>
    public static IEnumerable<Cast> Of(Score score, params string[][] players)
    {
        var played = score.Parts.ToDictionary(it => it.Name, it => new Lazy<Stereo>(() => score.Play([it])));
        Stereo Together(IEnumerable<string> names) => names.Select(it => played[it].Value).Aggregate((a, b) => a + b);
        Lazy<double> whole = new(() => Loudness.Integrated(Together(played.Keys).Channels));
        return players.Select((names, i) => new Cast($"{score.Name}_{i + 1}", score, () => Together(names), whole));
    }
}
