namespace Makers;

/// <summary>Two builds at once: the second waits, and then finds what the first has made.</summary>
public static class Alone
{
    /// <param name="project">the maker's folder</param>
    /// <returns>what to hold on to while making; the system lets go of it for whoever is ended</returns>
    public static FileStream In(string project)
    {
        string path = Path.Combine(Directory.CreateDirectory(Path.Combine(project, "obj")).FullName, "making");
        while (true)
            try { return File.Open(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None); }
            catch (IOException) { Thread.Sleep(200); }
    }
}
