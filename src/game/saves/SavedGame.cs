using System.Security.Cryptography;
using System.Text;

namespace LanternsBelow;

/// <summary>Whether a save is as it was written. One without a seal comes from an older version of the game, or was edited by hand.</summary>
public enum Seal { None, Whole, Broken }

/// <summary>Progress and story of one save. The progress ends in a seal, a checksum of both, which shows that they are whole and belong together.</summary>
public readonly record struct SavedGame(string progress, string story)
{
    const string Key = ",\"seal\":\"";

    public bool isEmpty => progress == "" && story == "";

    public Seal seal
    {
        get
        {
            if (!progress.EndsWith("\"}", StringComparison.Ordinal)) return Seal.None; // without a seal, the last value of the progress is no text
            int end = progress.LastIndexOf(Key, StringComparison.Ordinal);
            return end >= 0 && progress == WithSeal(progress[..end], story) ? Seal.Whole : Seal.Broken;
        }
    }

    public static SavedGame Write(GlobalPlayerProgress? progress, string story) => new(WithSeal(Json.Write(progress)[..^1], story), story);

    /// <summary>Adds the seal as the last value of the progress, such as {"timePlayed":60,"seal":"0123456789ABCDEF"}.</summary>
    /// <param name="progress">without its closing brace</param>
    static string WithSeal(string progress, string story)
    {
        byte[] checksum = SHA256.HashData(Encoding.UTF8.GetBytes($"{progress}\n{story}"));
        return progress + Key + Convert.ToHexString(checksum)[..16] + "\"}";
    }
}
