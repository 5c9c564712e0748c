namespace Sound;

/// <summary>
/// What other checkouts on this machine have made already: from the same recipe comes the same sound, so nobody makes it twice. It lies in the folder for
/// temporary files, and may be thrown away at any time.
/// </summary>
public static class Shelf
{
    private static readonly string folder = Path.Combine(Path.GetTempPath(), "lanterns-sounds");

    /// <param name="print">the fingerprint of the recipe</param>
    /// <returns>whether all of its files were there</returns>
    public static bool Take(IEnumerable<string> files, string print, Func<string, string> pathOf)
    {
        var wanted = files.Select(file => (From: PathOf(file, print), To: pathOf(file))).ToArray();
        if (!wanted.All(it => File.Exists(it.From))) return false;
        foreach (var (from, to) in wanted)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(to)!);
            File.Copy(from, to, overwrite: true);
        }
        return true;
    }

    public static void Give(IEnumerable<string> files, string print, Func<string, string> pathOf)
    {
        Directory.CreateDirectory(folder);
        foreach (string file in files)
        {
            string beside = Path.Combine(folder, Path.GetRandomFileName());
            File.Copy(pathOf(file), beside);
            File.Move(beside, PathOf(file, print), overwrite: true); // at once, for somebody may be reading
        }
    }

    private static string PathOf(string file, string print) => Path.Combine(folder, $"{file.Replace('/', ' ')} {print}.ogg");
}
