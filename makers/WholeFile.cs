namespace Makers;

/// <summary>Writes a new file beside the old one and then renames it, so that neither a running game nor a killed maker ever has half a file.</summary>
public static class WholeFile
{
    public static void Write(string path, string text) => Write(path, System.Text.Encoding.UTF8.GetBytes(text));

    public static void Write(string path, byte[] bytes)
    {
        File.WriteAllBytes(path + ".new", bytes);
        File.Move(path + ".new", path, overwrite: true);
    }
}
