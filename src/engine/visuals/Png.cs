using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;

namespace Engine;

/// <summary>Reads a PNG file row by row, so that no large picture is unpacked as a whole. It needs 8 bits a channel, and no interlacing.</summary>
sealed class Png : IDisposable
{
    static ReadOnlySpan<byte> Signature => [137, 80, 78, 71, 13, 10, 26, 10]; // how each PNG file begins

    readonly ZLibStream packed; // the rows that are still to be read
    readonly int channels; // bytes of a pixel
    readonly bool isGrey; // whether the first of them stands for red, green and blue alike
    readonly uint[]? palette; // if each byte is the number of a colour
    readonly uint[] pixels; // the last row, as Next returns it
    byte[] row, above; // the last row as it stands in the file, and the one before it

    public Png(byte[] file)
    {
        if (!file.AsSpan().StartsWith(Signature)) throw new InvalidDataException("it is no PNG file");
        int kind = -1; // of the pixels; -1 if this class cannot read them
        var data = new MemoryStream(file.Length);
        const int Wrapping = 12; // bytes around the contents of each part: its length and name before them, a checksum behind them
        for (int at = Signature.Length; at + Wrapping <= file.Length;)
        {
            int length = BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(at));
            if (length < 0 || length > file.Length - at - Wrapping) throw new InvalidDataException("it breaks off");
            string name = Encoding.Latin1.GetString(file, at + 4, 4);
            var part = file.AsSpan(at + 8, length);
            switch (name)
            {
                case "IHDR": // the header
                    Width = BinaryPrimitives.ReadInt32BigEndian(part);
                    Height = BinaryPrimitives.ReadInt32BigEndian(part[4..]);
                    if (part[8] == 8 && part[12] == 0) kind = part[9]; // 8 bits a channel, not interlaced
                    break;
                case "PLTE":
                    palette = new uint[256];
                    for (int i = 0; i < part.Length / 3; i++) palette[i] = Colour(part[3 * i], part[3 * i + 1], part[3 * i + 2], 255);
                    break;
                case "tRNS" when palette != null: // the opacity of its colours
                    for (int i = 0; i < part.Length; i++) palette[i] = palette[i] & 0xffffff | (uint)part[i] << 24;
                    break;
                case "IDAT": // the pixels, in one or more parts
                    data.Write(part);
                    break;
            }
            at += Wrapping + length;
        }
        (channels, isGrey) = kind switch
        {
            0 => (1, true), // grey
            2 => (3, false), // colours
            3 when palette != null => (1, false), // numbers of colours in the palette
            4 => (2, true), // grey and opacity
            6 => (4, false), // colours and opacity
            _ => throw new InvalidDataException("it is not saved with 8 bits a channel")
        };
        if (kind != 3) palette = null;
        data.Position = 0;
        packed = new(data, CompressionMode.Decompress);
        row = new byte[Width * channels];
        above = new byte[Width * channels];
        pixels = new uint[Width];
    }

    public int Width { get; }
    public int Height { get; }

    /// <summary>Red, green, blue and opacity of the next row, from the lowest byte up. The following call writes over them.</summary>
    public ReadOnlySpan<uint> Next()
    {
        (row, above) = (above, row);
        int filter = packed.ReadByte();
        packed.ReadExactly(row);
        if (filter != 0) Unfilter(filter);
        for (int x = 0, at = 0; x < pixels.Length; x++, at += channels)
            if (palette != null) pixels[x] = palette[row[at]];
            else if (isGrey) pixels[x] = Colour(row[at], row[at], row[at], channels == 2 ? row[at + 1] : 255);
            else pixels[x] = Colour(row[at], row[at + 1], row[at + 2], channels == 4 ? row[at + 3] : 255);
        return pixels;
    }

    public void Dispose() => packed.Dispose();

    /// <summary>Restores the bytes of a row, which are saved as differences from their neighbours.</summary>
    void Unfilter(int filter)
    {
        for (int i = 0; i < row.Length; i++)
        {
            int left = i < channels ? 0 : row[i - channels], up = above[i], corner = i < channels ? 0 : above[i - channels];
            row[i] += (byte)(filter switch
            {
                1 => left,
                2 => up,
                3 => (left + up) / 2,
                4 => Nearest(left, up, corner),
                _ => throw new InvalidDataException("it is damaged"),
            });
        }
    }

    /// <summary>The neighbour that comes nearest to left + up - corner.</summary>
    static int Nearest(int left, int up, int corner)
    {
        int toLeft = Math.Abs(up - corner), toUp = Math.Abs(left - corner), toCorner = Math.Abs(left + up - 2 * corner);
        if (toLeft <= toUp && toLeft <= toCorner) return left;
        return toUp <= toCorner ? up : corner;
    }

    static uint Colour(int red, int green, int blue, int opacity) => (uint)(red | green << 8 | blue << 16 | opacity << 24);
}
