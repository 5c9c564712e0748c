using Sound.Output;
using Sound.Synth;

namespace Sound.Music;

/// <summary>
/// A score as it is written to a file: played by all, or by some, and then note for note as they play among the others, and as loud. So the game can go over from one
/// version to another in the middle.
/// </summary>
/// <param name="whole">how loud all of them are; null if these are all</param>
public sealed class Cast(string name, Score score, Part[] players, Lazy<double>? whole = null)
{
    public string Name => name;
    public Score Score => score;
    public double Target => whole == null ? Score.Target : Score.Target + Loudness.Integrated(Play().Channels) - whole.Value;

    public Stereo Play() => score.Play(players);

    public static implicit operator Cast(Score score) => new(score.Name, score, [.. score.Parts]);

    /// <summary>Several versions of one piece, numbered, each with the names of its players.</summary>
    public static IEnumerable<Cast> Of(Score score, params string[][] players)
    {
        Lazy<double> whole = new(() => Loudness.Integrated(score.Play().Channels));
        return players.Select((names, i) => new Cast($"{score.Name}_{i + 1}", score, [.. names.Select(name => score.Parts.Single(it => it.Name == name))], whole));
    }
}
