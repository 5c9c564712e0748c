using System.Collections.Concurrent;

namespace Engine.Desktop;

/// <summary>Reads and decodes sound files away from the game's thread. Short ones are kept until the scene changes.</summary>
sealed class Records
{
    readonly ConcurrentDictionary<AudioClip, Recording?> kept = []; // null for a broken file
    readonly ConcurrentQueue<string> complaints = []; // for the log, which only the game's thread may write to
    int scene; // the number of the one that has played the kept ones

    /// <summary>Reads a sound in the background; null for a broken one.</summary>
    public Task<Recording?> Open(AudioClip clip) => Task.Run(() =>
    {
        if (kept.TryGetValue(clip, out var known)) return known?.Share();
        var recording = Decode(clip);
        if (recording is { IsWhole: false }) return recording;
        kept[clip] = recording;
        return recording?.Share();
    });

    /// <summary>Once a frame: names each broken file, and forgets what another scene has played.</summary>
    public void Tidy()
    {
        if (scene != Scene.Number)
            foreach (var (clip, recording) in kept)
                if (recording != null) kept.TryRemove(clip, out _); // a broken file stays, so that the log names it only once
        scene = Scene.Number;
        while (complaints.TryDequeue(out string? complaint)) Log.Message(complaint);
    }

    Recording? Decode(AudioClip clip)
    {
        try
        {
            return new(clip.Files.Select(File.ReadAllBytes), Complain);
        }
        catch (Exception e)
        {
            Complain(e.Message);
            return null;
        }

        void Complain(string reason) => complaints.Enqueue($"The sound {clip.Path} cannot be played: {reason}");
    }
}
