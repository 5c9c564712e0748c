using Microsoft.Xna.Framework.Graphics;
using Color = Microsoft.Xna.Framework.Color;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Engine.Desktop;

/// <summary>Copies the small sheets of the interface and its letters into one texture, so that a whole screen is drawn with one call.</summary>
sealed class Atlas
{
    const int Size = 2048, LargestGuest = 1024;

    readonly GraphicsDevice device;
    readonly Dictionary<string, (Texture2D, Vector2)> sheets = [], cuts = [];
    readonly Dictionary<(int, int), (Vector4, Vector2)> letters = [];
    int x, y, rowHeight;

    public Texture2D Shared { get; }

    /// <summary>A white pixel, for plain colours.</summary>
    public Vector4 White { get; }

    public Atlas(GraphicsDevice device)
    {
        this.device = device;
        Shared = new(device, Size, Size);
        Shared.SetData(new Color[Size * Size]);
        var at = Insert([.. Enumerable.Repeat(Color.White, 9)], 3, 3)!.Value;
        White = new Vector4(at.X + 1, at.Y + 1, 1, 1) / Size;
    }

    /// <summary>The texture that a sheet is in, and the place of its upper left corner there.</summary>
    public (Texture2D Texture, Vector2 Corner) Of(Sprite sprite) =>
        sheets.TryGetValue(sprite.Sheet, out var found) ? found : sheets[sprite.Sheet] = Load($"pictures/{sprite.Sheet}.png");

    public (Texture2D Texture, Vector2 Corner) Of(Font cut) => cuts.TryGetValue(cut.Name, out var found) ? found : cuts[cut.Name] = Load($"fonts/{cut.Name}.png");

    (Texture2D, Vector2) Load(string file)
    {
        var sheet = Texture2D.FromFile(device, Assets.FullPath(file));
        if (sheet.Width > LargestGuest || sheet.Height > LargestGuest) return (sheet, default);
        var pixels = new Color[sheet.Width * sheet.Height];
        sheet.GetData(pixels);
        device.Textures[0] = null; // reading has bound the sheet there, unnoticed
        if (Insert(pixels, sheet.Width, sheet.Height) is not { } corner) return (sheet, default);
        sheet.Dispose();
        return (Shared, corner);
    }

    /// <summary>A letter of an installed font: its place in the shared texture in pixels, and from the start of its line, y down from the baseline.</summary>
    public (Vector4 Source, Vector2 Offset) Letter(int letter, int size)
    {
        if (letters.TryGetValue((letter, size), out var found)) return found;
        var (opacity, left, top, width, height) = InstalledFont.Chinese!.Draw(letter, size);
        var corner = width * height > 0 ? Insert([.. opacity.Select(it => new Color(255, 255, 255, (int)it))], width, height) : null;
        return letters[(letter, size)] = corner is { } at ? (new(at.X, at.Y, width, height), new(left, top)) : default;
    }

    /// <summary>Null once there is no room left.</summary>
    Vector2? Insert(Color[] pixels, int width, int height)
    {
        if (x + width > Size) (x, y, rowHeight) = (0, y + rowHeight + 1, 0);
        if (y + height > Size) return null;
        var corner = new Vector2(x, y);
        Shared.SetData(0, new Rectangle(x, y, width, height), pixels, 0, pixels.Length);
        (x, rowHeight) = (x + width + 1, Math.Max(rowHeight, height));
        return corner;
    }
}
