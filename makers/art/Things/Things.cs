namespace Art.Things;

/// <summary>
/// Draws one picture for each thing that can be carried, by its name in content/tables/items.tsv, and for the heroes' own weapons: for slots and for the floor.
/// </summary>
public static class Catalogue
{
    public static readonly Sheet Sheet = new("items", Pictures);
    const int Size = 24;

    public static readonly (string Name, Action<Model> Build)[] All = [.. Weapons.All, .. Weapons.Own, .. Clothes.All, .. Amulets.All, .. Used.All, .. Thrown.All, .. Found.All];

    /// <summary>The table of things, without its first line.</summary>
    public static IEnumerable<string[]> Rows => File.ReadLines(Path.Combine(Gallery.Home(), "content", "tables", "items.tsv")).Skip(1).Select(row => row.Split('\t'));

    public static Sprite Draw(Action<Model> build)
    {
        Model m = new();
        build(m.At(Frame.World));
        return new Renderer(18, Size * .94f).Render(m, Size, Size, Size / 2, Size / 2);
    }

    public static IEnumerable<(string, Sprite)> Pictures()
    {
        var missing = Rows.Select(row => row[0]).Except(All.Select(it => it.Name)).ToArray();
        if (missing.Length > 0) Console.Error.WriteLine($"No picture of {string.Join(", ", missing)}");
        return All.AsParallel().AsOrdered().Select(it => (it.Name, Draw(it.Build)));
    }
}
