using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;

namespace Engine;

/// <summary>Reads a PNG file row by row, so that no large picture is unpacked as a whole. It needs 8 bits a channel, and no interlacing.</summary>
sealed class Png : IDisposable
{
    readonly ZLibStream packed;
    readonly int channels; // bytes of a pixel
    readonly bool isGrey;
    readonly uint[]? palette;
    readonly uint[] pixels;
    byte[] row, above;

    public Png(byte[] file)
    {
        if (!file.AsSpan().StartsWith((ReadOnlySpan<byte>)[137, 80, 78, 71, 13, 10, 26, 10])) throw new InvalidDataException("it is no PNG file");
        int kind = -1;
        var data = new MemoryStream(file.Length);
        for (int at = 8; at + 12 <= file.Length;)
        {
            int length = BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(at));
            if (length < 0 || length > file.Length - at - 12) throw new InvalidDataException("it breaks off");
            var part = file.AsSpan(at + 8, length);
            switch (Encoding.Latin1.GetString(file, at + 4, 4))
            {
                case "IHDR":
                    Width = BinaryPrimitives.ReadInt32BigEndian(part);
                    Height = BinaryPrimitives.ReadInt32BigEndian(part[4..]);
                    if (part[8] == 8 && part[12] == 0) kind = part[9]; // 8 bits a channel, not interlaced
                    break;
                case "PLTE":
                    palette = new uint[256];
                    for (int i = 0; i < part.Length / 3; i++) palette[i] = Colour(part[3 * i], part[3 * i + 1], part[3 * i + 2], 255);
                    break;
                case "tRNS" when palette != null:
                    for (int i = 0; i < part.Length; i++) palette[i] = palette[i] & 0xffffff | (uint)part[i] << 24;
                    break;
                case "IDAT": data.Write(part); break;
            }
            at += 12 + part.Length;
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
            pixels[x] = palette != null ? palette[row[at]]
                : isGrey ? Colour(row[at], row[at], row[at], channels == 2 ? row[at + 1] : 255)
                : Colour(row[at], row[at + 1], row[at + 2], channels == 4 ? row[at + 3] : 255);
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

    static int Nearest(int left, int up, int corner)
    {
        int toLeft = Math.Abs(up - corner), toUp = Math.Abs(left - corner), toCorner = Math.Abs(left + up - 2 * corner);
        if (toLeft <= toUp && toLeft <= toCorner) return left;
        return toUp <= toCorner ? up : corner;
    }

    static uint Colour(int red, int green, int blue, int opacity) => (uint)(red | green << 8 | blue << 16 | opacity << 24);
}
