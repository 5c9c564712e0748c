namespace Art.Interface;

/// <summary>The program's icon: the lamp of the title's picture. It is written as .bmp for the window, and as .ico, in three sizes, for the program's file.</summary>
public static class Icon
{
    const int Size = 48, Top = 146; // in pixels of the title

    public static readonly Sheet Sheet = new("icon", Path.Combine("pictures", "interface", "icon.ico"), content =>
    {
        string file = Path.Combine(content, "pictures", "interface", "icon");
        var title = Pictures.Title();
        byte[][] pictures = [.. new[] { 16, 48, 256 }.Select(size => Bitmap(title, size, isInIcon: true))];
        byte[] large = Bitmap(title, 256, isInIcon: false);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using (BinaryWriter it = new(File.Create(file + ".bmp")))
        {
            it.Write("BM"u8);
            foreach (int value in (int[])[14 + large.Length, 0, 14 + 40]) it.Write(value); // length of the file, nothing, where the pixels begin
            it.Write(large);
        }
        using (BinaryWriter it = new(File.Create(file + ".ico")))
        {
            foreach (int value in (int[])[0, 1, pictures.Length]) it.Write((short)value); // nothing, "icon", number of pictures
            int place = 6 + 16 * pictures.Length;
            foreach (byte[] picture in pictures)
            {
                byte size = picture[4]; // 256 is written as 0
                it.Write([size, size, 0, 0, 1, 0, 32, 0]); // width, height, no palette, one plane, 32 bits a pixel
                it.Write(picture.Length);
                it.Write(place);
                place += picture.Length;
            }
            foreach (byte[] picture in pictures) it.Write(picture);
        }
    });

    /// <summary>
    /// Returns the bytes of a bitmap: a head, then the rows from the lowest to the highest. In an icon a mask follows, with a bit for each pixel. The bits are 0,
    /// so that nothing is hidden.
    /// </summary>
    static byte[] Bitmap(Sprite title, int size, bool isInIcon)
    {
        using MemoryStream file = new();
        using BinaryWriter it = new(file);
        int height = isInIcon ? 2 * size : size; // with the mask
        // length of the head, width, height, one plane and 32 bits a pixel, no compression, bytes of the pixels, nothing
        foreach (int value in (int[])[40, size, height, 1 | 32 << 16, 0, 4 * size * size, 0, 0, 0, 0]) it.Write(value);
        for (int y = size - 1; y >= 0; y--)
            for (int x = 0; x < size; x++)
            {
                uint colour = Pixel(title, x, y, size);
                it.Write(colour & 0xFF00FF00 | colour >> 16 & 255 | (colour & 255) << 16);
            }
        if (isInIcon) it.Write(new byte[(size + 31) / 32 * 4 * size]);
        return file.ToArray();
    }

    /// <summary>Returns a pixel of the icon. A large icon is enlarged by a whole number, with an empty edge; in a small one each pixel is the mean of several.</summary>
    static uint Pixel(Sprite title, int x, int y, int size)
    {
        int left = Pictures.Axis - Size / 2;
        if (size >= Size)
        {
            int zoom = size / Size, edge = (size - zoom * Size) / 2;
            (x, y) = ((x - edge + zoom) / zoom - 1, (y - edge + zoom) / zoom - 1); // rounded down also below zero
            return x is >= 0 and < Size && y is >= 0 and < Size ? title.Colour[(Top + y) * title.W + left + x] : 0;
        }
        int part = Size / size;
        uint[] colours = [.. from j in Enumerable.Range(0, part) from i in Enumerable.Range(0, part) select title.Colour[(Top + y * part + j) * title.W + left + x * part + i]];
        uint Mean(int shift) => (uint)colours.Average(it => it >> shift & 255) << shift;
        return Mean(0) | Mean(8) | Mean(16) | 0xFF000000;
    }
}
