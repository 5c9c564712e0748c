namespace Makers;

/// <summary>Writes beside the old file and then renames: a game that runs meanwhile never reads half of one, and whoever is ended leaves none.</summary>
public static class WholeFile
{
    public static void Write(string path, string text) => Write(path, System.Text.Encoding.UTF8.GetBytes(text));

    public static void Write(string path, byte[] bytes)
    {
        File.WriteAllBytes(path + ".new", bytes);
        File.Move(path + ".new", path, overwrite: true);
    }
}
