using System.Security.Cryptography;
using System.Text;

namespace LanternsBelow;

/// <summary>Whether a save is as it was written. One without a seal comes from an older version of the game, or was edited by hand.</summary>
public enum Seal { None, Whole, Broken }

/// <summary>
/// The texts of progress and story in one save. The progress ends in a seal, a checksum of both, which shows that they are whole and belong together. Without a
/// seal, only the content can show that a save is damaged.
/// </summary>
public readonly record struct SavedGame(string progress, string story)
{
    const string SealKey = ",\"seal\":\"";
    const int LongestText = 1 << 20; // letters; real saves are much shorter

    public bool isEmpty => progress == "" && story == "";

    public Seal seal
    {
        get
        {
            if (!progress.EndsWith("\"}", StringComparison.Ordinal)) return Seal.None; // without a seal, the last value of the progress is no text
            int end = progress.LastIndexOf(SealKey, StringComparison.Ordinal);
            return end >= 0 && progress == WithSeal(progress[..end], story) ? Seal.Whole : Seal.Broken;
        }
    }

    public static SavedGame Write(GlobalPlayerProgress? progress, string story) => new(WithSeal(Json.Write(progress)[..^1], story), story);

    /// <summary>Adds the seal as the last value of the progress, such as {"timePlayed":60,"seal":"0123456789ABCDEF"}.</summary>
    /// <param name="progress">without its closing brace</param>
    static string WithSeal(string progress, string story)
    {
        byte[] checksum = SHA256.HashData(Encoding.UTF8.GetBytes($"{progress}\n{story}"));
        return progress + SealKey + Convert.ToHexString(checksum)[..16] + "\"}";
    }

    /// <summary>Reads progress and story; nothing if the save is not whole.</summary>
    /// <param name="mustHaveStory">whether a save without a seal is damaged if it has no story</param>
    public (GlobalPlayerProgress? Progress, StoryData? Story) Read(bool mustHaveStory)
    {
        if (seal == Seal.Broken) return default;
        bool isSealed = seal == Seal.Whole;
        var found = isSealed ? Parse<StoryData>(story) : ReadStory();
        if (found?.heroType == HeroType.None) found = null; // a hero of a newer version: his story would load for ever
        bool isStoryLost = found == null && (isSealed ? story != "" : mustHaveStory);
        return isStoryLost ? default : (ReadProgress(), found);
    }

    /// <summary>Reads the progress, whatever the seal says; null if it is damaged.</summary>
    public GlobalPlayerProgress? ReadProgress() => Parse<GlobalPlayerProgress>(progress);

    /// <summary>Reads the story, whatever the seal says; null if it is damaged: without a hero, or over, but without chapters or still in a zone.</summary>
    public StoryData? ReadStory()
    {
        if (Parse<StoryData>(story) is not { heroType: not HeroType.None, caseData: var run } found) return null;
        bool isInZone = run.zoneSaveData != null && run.zoneSaveData.zoneName != "";
        bool isDamaged = run.zoneList.isCompleted && (run.zoneList.chaptersAmount <= 0 || isInZone);
        return isDamaged ? null : found;
    }

    public static T? Parse<T>(string text) where T : class, new() => text.Length <= LongestText && Json.TryRead<T>(text, out var found) ? found : null;
}
