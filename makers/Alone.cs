namespace Makers;

/// <summary>Makes a second build wait for the first one, whose files it then uses.</summary>
public static class Alone
{
    /// <param name="project">the maker's folder</param>
    /// <returns>a lock to keep while making; the system frees it if the program is killed</returns>
    public static FileStream In(string project)
    {
        string path = Path.Combine(Directory.CreateDirectory(Path.Combine(project, "obj")).FullName, "making");
        while (true)
            try { return File.Open(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None); }
            catch (IOException) { Thread.Sleep(200); }
    }
}
