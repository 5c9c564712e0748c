using System.Security.Cryptography;
using System.Text;

namespace LanternsBelow;

/// <summary>
/// Progress and story as one save has written them. The progress ends in a seal, a sum over both texts: should either be damaged, empty, missing or of
/// another save, the seal tells. So an empty story is no story only if the seal says so.
/// </summary>
public readonly record struct SavedGame(string progress, string story)
{
    const string Seal = ",\"seal\":\"";

    /// <summary>Null when there is no seal, since an older game has written it, or somebody by hand. Only a seal ends in a text.</summary>
    public bool? isWhole => !progress.EndsWith("\"}", StringComparison.Ordinal) ? null
        : progress.LastIndexOf(Seal, StringComparison.Ordinal) is >= 0 and var end && progress == WithSeal(progress[..end], story);

    public static SavedGame Write(GlobalPlayerProgress? progress, string story) => new(WithSeal(Json.Write(progress)[..^1], story), story);

    static string WithSeal(string progress, string story) =>
        $"{progress}{Seal}{Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes($"{progress}\n{story}")))[..16]}\"}}";
}
