namespace Engine;

/// <summary>A sound by its path below "sounds", without its ending. Only its length is read here. A missing one is named once in the log, and silent.</summary>
public sealed class AudioClip
{
    const char Joint = '+'; // between the paths of several that are heard one after the other

    static readonly Dictionary<string, double> lengths = []; // of files, in seconds. PERF: opening a thousand files takes longer than building a zone
    static Dictionary<string, AudioClip> loaded = []; // by their paths
    static Dictionary<string, AudioClip[]> takes = []; // by the path that they share

    AudioClip(string path)
    {
        Path = path;
        string[] files = [.. path.Split(Joint).Select(it => Assets.FullPath($"sounds/{it}.ogg"))];
        try
        {
            foreach (string file in files)
            {
                if (!lengths.ContainsKey(file)) lengths[file] = OggLength.Read(file);
                Length += lengths[file];
            }
            Files = files;
        }
        catch (Exception e) // a damaged file can break in any way
        {
            Log.Message($"There is no sound {path}: {e.Message}");
            Length = 0.1f;
        }
    }

    public string Path { get; }
    public string Name => Path[(Path.LastIndexOf('/') + 1)..];

    /// <summary>The name that all its takes share: "effects/rifle" for "effects/rifle_1".</summary>
    public string Kind => field ??= FindKind();

    /// <summary>All takes of the same sound, itself included: "rifle_1" stands for all rifles.</summary>
    public AudioClip[] Takes => field ??= Kind != Path ? LoadTakes(Kind) : [this];

    /// <summary>When this take was chosen last, to choose others next: the higher, the later; 0 for never.</summary>
    public long LastChosen { get; set; }

    /// <summary>Seconds into this music where it was broken off, so that it can go on from there; less than 0 if it was never heard.</summary>
    public double BrokenOffAt { get; set; } = -1;

    /// <summary>In seconds, exact to the sample.</summary>
    public double Length { get; private set; }

    /// <summary>
    /// Where the parts of a piece of music begin, in seconds, as the sound maker writes them beside it. For the music of a boss, these are the
    /// second and the third part; for that of a common fight, all sections, the first one included.
    /// </summary>
    public double[] Parts => field ??= ReadParts();

    /// <summary>The paths of its files, which are heard one after the other; none when there is nothing to hear.</summary>
    internal string[] Files { get; } = [];

    /// <summary>The sounds that were asked for and do not exist, as a list for the sound maker.</summary>
    public static IEnumerable<string> Missing => loaded.Values.Where(it => it.Files.Length == 0).Select(it => it.Path).Order(StringComparer.Ordinal);

    public static AudioClip Load(string path) => loaded.TryGetValue(path, out var clip) ? clip : loaded[path] = new(path);

    /// <summary>One clip of several, which are heard one after the other.</summary>
    public static AudioClip Join(IEnumerable<AudioClip> clips) => Load(string.Join(Joint, clips.Select(it => it.Path)));

    /// <summary>All takes of a sound, "path_1" and on; or the one that has no number; or none.</summary>
    public static AudioClip[] LoadTakes(string path)
    {
        var found = FindTakes(path);
        if (found.Length == 0) Load(path); // logs that the sound is missing
        return found;
    }

    /// <summary>All takes of a sound that need not exist: the log does not say that it is missing.</summary>
    public static AudioClip[] FindTakes(string path)
    {
        if (takes.TryGetValue(path, out var known)) return known;
        int count = 0;
        while (Exists($"{path}_{count + 1}")) count++;
        string[] found = [.. Enumerable.Range(1, count).Select(take => $"{path}_{take}")];
        if (count == 0 && Exists(path)) found = [path];
        return takes[path] = Array.ConvertAll(found, Load);
    }

    /// <summary>Reads the lengths of all files anew: in a new checkout, other sounds have stood in for those that were still being made.</summary>
    public static void RenewAll()
    {
        takes.Clear();
        foreach (var clip in loaded.Values) clip.Renew();
    }

    /// <summary>Reads the length of the file anew, which may have changed.</summary>
    internal void Renew()
    {
        if (Files.Length == 0) return;
        try { Length = Files.Sum(file => lengths[file] = OggLength.Read(file)); }
        catch (Exception e) when (e is IOException or FormatException) { } // the file is gone; the speakers log that
    }

    string FindKind()
    {
        string start = Path.TrimEnd([.. "0123456789"]);
        return start != Path && start.EndsWith('_') ? start[..^1] : Path;
    }

    /// <summary>Reads them from a list with a line for each piece: its name, and the seconds.</summary>
    double[] ReadParts()
    {
        string list = Assets.FullPath("sounds/music/parts.txt");
        if (!File.Exists(list)) return [];
        foreach (string line in File.ReadLines(list))
            if (line.Split(' ') is [var name, .. var seconds] && name == Name)
                return Array.ConvertAll(seconds, it => double.Parse(it, System.Globalization.CultureInfo.InvariantCulture));
        return [];
    }

    static bool Exists(string path) => File.Exists(Assets.FullPath($"sounds/{path}.ogg"));
}
