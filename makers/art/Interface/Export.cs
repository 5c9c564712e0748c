using Art.Creatures;

namespace Art.Interface;

/// Writes what the game reads of the interface: letters, pieces and the title's picture.
public static class Export
{
    public static void Write()
    {
        string content = Path.Combine(Gallery.Home(), "content"), pictures = Path.Combine(content, "pictures", "interface"), fonts = Path.Combine(content, "fonts");
        Directory.CreateDirectory(pictures);
        Directory.CreateDirectory(fonts);
        SheetWriter.WriteAtlas("pieces", Kit.All([new Detective(), new Professor(), new Witch(), new Thief(), new Tull()]), pictures);
        SheetWriter.WriteAtlas("title", [("title", Pictures.Title())], pictures);
        SheetWriter.WriteAtlas("front", Front.All(), pictures);
        SheetWriter.WriteAtlas("opening", Opening.All(), pictures);
        foreach (var face in (Face[])[Face.Text, Face.Title, Face.Logo, Face.Digits]) face.Write(fonts);
    }
}
