using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text.Json;

namespace Art;

/// <summary>The creatures' sheets in the game's folder: makes what has changed, and tells what is stale.</summary>
public static class Gallery
{
    static readonly string Folder = Path.Combine(Home(), "content", "pictures", "creatures");

    /// <summary>Draws several sheets at once, since a sheet is packed by one core alone.</summary>
    public static void Make(IReadOnlyCollection<Cast> cast)
    {
        using var progress = new Makers.Progress("creatures", cast.Count);
        Parallel.ForEach(Partitioner.Create(cast, EnumerablePartitionerOptions.NoBuffering), new() { MaxDegreeOfParallelism = 4 }, one =>
        {
            string stamp = Stamp(one);
            if (!IsFresh($"{Folder}/{one.Name}.json", stamp)) Write(one, stamp);
            progress.Step();
        });
    }

    /// <summary>The creatures to draw first, since the credits in the menu show them. All others are drawn while the player is in the menu.</summary>
    static readonly string[] First = ["piper", "cassilda", "yellowking", "tilly"];

    /// <summary>Tells whether a sheet can be drawn later: it is not seen in the menu, and there is no older one that would be out of date.</summary>
    public static bool CanWait(Cast one) => !First.Contains(one.Name) && !File.Exists($"{Folder}/{one.Name}.json");

    /// <summary>Writes the names of sheets to draw later into a file, by which the game has them drawn.</summary>
    public static void Leave(IReadOnlyCollection<string> later)
    {
        string left = Path.Combine(Folder, "left.txt");
        if (later.Count > 0) File.WriteAllLines(left, later);
        else File.Delete(left);
    }

    /// <summary>Returns the names of the sheets that differ from what would be made now.</summary>
    public static List<string> Stale() => [.. Cast.All.AsParallel().AsOrdered().Where(it => !IsFresh($"{Folder}/{it.Name}.json", Stamp(it))).Select(it => it.Name), .. Orphans()];

    /// <summary>Returns the sheets of creatures that no longer exist.</summary>
    static IEnumerable<string> Orphans() => Directory.CreateDirectory(Folder).GetFiles("*.json").Select(it => Path.GetFileNameWithoutExtension(it.Name))
        .Except(Cast.All.Select(it => it.Name));

    /// <summary>Deletes the sheets of creatures that no longer exist.</summary>
    public static void Sweep()
    {
        foreach (string name in Orphans())
            foreach (string ending in (string[])["json", "png", "light.png"]) File.Delete($"{Folder}/{name}.{ending}");
    }

    /// <summary>Tells whether a sheet was drawn from the present model: its first line holds the model's stamp.</summary>
    static bool IsFresh(string path, string stamp) => File.Exists(path) && File.ReadLines(path).First().Contains(stamp);

    /// <summary>Returns a number for everything that decides how the sheet looks: all shapes of all poses, the clips, and how a test figure is drawn.</summary>
    static string Stamp(Cast one)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData([.. Style.Value, .. BitConverter.GetBytes(one.Figure.Size)]);
        foreach (var clip in one.Clips)
        {
            hash.AppendData(JsonSerializer.SerializeToUtf8Bytes(clip));
            foreach (var facing in one.Facings(clip))
                for (int i = 0; i < clip.Frames; i++) SheetWriter.Pose(one.Figure, clip, facing, i).AddTo(hash);
        }
        return Convert.ToHexStringLower(hash.GetHashAndReset())[..16];
    }

    /// <summary>The files of a small figure with every kind of shape: they change whenever the way of drawing or writing changes.</summary>
    static readonly Lazy<byte[]> Style = new(() =>
    {
        var m = new Model().At(Frame.World.Turn(.4f, .7f));
        m.Part(.1f).Blob(new(0, 0, .3f), new(.2f, .3f, .25f), Palette.Blood).Limb(default, new(.3f, .1f, .6f), .1f, .05f, Palette.Gold)
            .SkinWorld(new(0, 0, .4f), new(-.5f, 0, .8f), new(-.4f, -.2f, .4f), Palette.Moss);
        m.Part().Box(new(-.3f, 0, .2f), new(.2f, .2f, .3f), new Material(Palette.Steel, .4f)).Cone(new(0, 0, .5f), new(0, 0, .8f), .2f, .1f, new Material(Palette.Eerie, Glow: .5f))
            .Mark(new(0, -.3f, .3f), Palette.Ink, 2, 2, glow: 1);
        var picture = new Renderer { Ground = -.03f }.Render(m, 48, 48, 24, 36);
        return SHA256.HashData([.. Makers.Png.Encode(48, 48, picture.Colour), .. Makers.Png.Encode(48, 48, [.. picture.Light.Select(Sprite.RoughLight)])]);
    });

    static void Write(Cast one, string stamp)
    {
        var shots = (from clip in one.Clips from facing in one.Facings(clip) from i in Enumerable.Range(0, clip.Frames) select (clip, facing, i)).ToArray();
        // many clips begin and end in the same pose: each pose is drawn once, each picture kept once
        var poses = shots.AsParallel().AsOrdered().Select(it => SheetWriter.Pose(one.Figure, it.clip, it.facing, it.i)).ToArray();
        string[] poseKeys = [.. poses.AsParallel().AsOrdered().Select(KeyOf)];
        var drawn = poseKeys.Select((key, i) => (key, i)).DistinctBy(it => it.key).AsParallel()
            .Select(it => (it.key, Sprite: SheetWriter.Picture(one.Figure, poses[it.i]))).ToDictionary(it => it.key, it => it.Sprite);
        Sprite[] sprites = [.. poseKeys.Select(it => drawn[it])];
        string[] pictureKeys = [.. sprites.Select(KeyOf)];
        var kept = new Dictionary<string, Sprite>();
        for (int i = 0; i < sprites.Length; i++) kept.TryAdd(pictureKeys[i], sprites[i]);
        var (sheet, places) = SheetWriter.Pack([.. kept.Values]);
        var place = kept.Keys.Zip(places).ToDictionary(it => it.First, it => it.Second);
        Directory.CreateDirectory(Folder);
        sheet.Save($"{Folder}/{one.Name}.png");
        for (int i = 0; i < sheet.Light.Length; i++) sheet.Light[i] = Sprite.RoughLight(sheet.Light[i]);
        sheet.SaveLight($"{Folder}/{one.Name}.light.png");

        var clips = one.Clips.Select(clip => new
        {
            name = clip.Name, fps = clip.Fps, loop = clip.Loop, ground = clip.Ground, end = clip.End, holds = clip.Holds,
            markers = clip.Markers.Select(it => new { name = it.Name, frame = it.Frame }),
            // x, y, width, height in the sheet; then the pivot (the ground point between the feet) inside that rectangle
            frames = Each(clip, i => Box(place[pictureKeys[i]], sprites[i])),
            // offsets of named points from the pivot
            anchors = Each(clip, i => sprites[i].Anchors.ToDictionary(it => it.Key, it => (int[])[it.Value.X, it.Value.Y])),
            held = one.IsHero ? Each(clip, i => sprites[i].Held) : null,
        });
        static int[] Box((int X, int Y) at, Sprite s) => [at.X, at.Y, s.W, s.H, s.PivotX, s.PivotY];
        Dictionary<string, T[]> Each<T>(Clip clip, Func<int, T> of) => one.Facings(clip).ToDictionary(it => it.ToString().ToLowerInvariant(),
            it => Enumerable.Range(0, shots.Length).Where(i => shots[i].clip == clip && shots[i].facing == it).Select(of).ToArray());

        string text = JsonSerializer.Serialize(new { made = stamp, pixelsPerUnit = 32, clips });
        // the first line says that the sheet is fresh, so this is written last
        Makers.WholeFile.Write($"{Folder}/{one.Name}.json", text.Replace("\"clips\":[", "\n\"clips\":[\n").Replace("]}},{\"name\"", "]}},\n{\"name\"") + "\n");
    }

    /// <summary>Returns the same text for models that look the same.</summary>
    static string KeyOf(Model m)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        m.AddTo(hash);
        return Convert.ToBase64String(hash.GetHashAndReset());
    }

    /// <summary>Returns the same text for pictures that are the same.</summary>
    static string KeyOf(Sprite s) => $"{s.W} {s.H} {s.PivotX} {s.PivotY} " + Convert.ToBase64String(SHA256.HashData([.. MemoryMarshal.AsBytes(s.Colour.AsSpan()),
        .. MemoryMarshal.AsBytes(s.Light.AsSpan())]));

    /// <summary>Returns the project's folder, wherever this is started from.</summary>
    public static string Home()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at != null; at = at.Parent)
            if (File.Exists(Path.Combine(at.FullName, "Lanterns.slnx"))) return at.FullName;
        throw new DirectoryNotFoundException("Start this inside the project.");
    }
}
