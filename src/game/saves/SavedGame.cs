using System.Security.Cryptography;
using System.Text;

namespace LanternsBelow;

/// <summary>Whether a save is as it was written. Without a seal it comes from an older game, or from somebody's hand.</summary>
public enum Seal { None, Whole, Broken }

/// <summary>
/// Progress and story as one save has written them. The progress ends in a seal, a sum over both texts: should either be damaged, empty, missing or of
/// another save, the seal tells. So an empty story is no story only if the seal says so.
/// </summary>
public readonly record struct SavedGame(string progress, string story)
{
    const string Key = ",\"seal\":\"";

    public Seal seal
    {
        get
        {
            if (!progress.EndsWith("\"}", StringComparison.Ordinal)) return Seal.None; // nothing else in it ends in a text
            int end = progress.LastIndexOf(Key, StringComparison.Ordinal);
            return end >= 0 && progress == WithSeal(progress[..end], story) ? Seal.Whole : Seal.Broken;
        }
    }

    public static SavedGame Write(GlobalPlayerProgress? progress, string story) => new(WithSeal(Json.Write(progress)[..^1], story), story);

    static string WithSeal(string progress, string story) =>
        $"{progress}{Key}{Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes($"{progress}\n{story}")))[..16]}\"}}";
}
