using System.Collections.Concurrent;

namespace Engine.Desktop;

/// <summary>Reads and decodes sound files away from the game's thread. Short ones are kept until the scene changes.</summary>
sealed class Records
{
    readonly ConcurrentDictionary<string, Recording?> kept = [];
    readonly ConcurrentQueue<string> complaints = [];
    int scene;

    /// <summary>Reads a sound file in the background; null for a broken one.</summary>
    public Task<Recording?> Open(string file) => Task.Run(() =>
    {
        if (kept.TryGetValue(file, out var known)) return known?.Share();
        var recording = Decode(file);
        if (recording is { IsWhole: false }) return recording;
        kept[file] = recording;
        return recording?.Share();
    });

    /// <summary>Once a frame: names each broken file, and forgets what another scene has played.</summary>
    public void Tidy()
    {
        if (scene != Scene.Number)
            foreach (var (file, recording) in kept)
                if (recording != null) kept.TryRemove(file, out _);
        scene = Scene.Number;
        while (complaints.TryDequeue(out string? complaint)) Log.Message(complaint);
    }

    Recording? Decode(string file)
    {
        try
        {
            return new(File.ReadAllBytes(file), Complain);
        }
        catch (Exception e)
        {
            Complain(e.Message);
            return null;
        }

        void Complain(string reason) => complaints.Enqueue($"The sound {file} cannot be played: {reason}");
    }
}
