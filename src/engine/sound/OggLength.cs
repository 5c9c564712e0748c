using System.Buffers.Binary;

namespace Engine;

/// <summary>Finds out how long an Ogg Vorbis file plays from its first and last page, without decoding it.</summary>
static class OggLength
{
    const int LargestPage = 65_307;

    public static double Read(string path)
    {
        using var file = File.OpenRead(path);
        Span<byte> head = stackalloc byte[64]; // the first page holds the sample rate
        int length = file.ReadAtLeast(head, head.Length, throwOnEndOfStream: false);
        int mark = head.IndexOf("\u0001vorbis"u8); // it begins 12 bytes before the sample rate
        if (length < head.Length || !head.StartsWith("OggS"u8) || mark is <= 0 or >= 46) throw new FormatException("it is no Ogg Vorbis file");
        int rate = BinaryPrimitives.ReadInt32LittleEndian(head[(mark + 12)..]);
        var tail = new byte[Math.Min(file.Length, LargestPage)];
        file.Seek(-tail.Length, SeekOrigin.End);
        file.ReadExactly(tail);
        int last = tail.AsSpan().LastIndexOf("OggS"u8);
        long samples = last >= 0 && last + 14 <= tail.Length ? BinaryPrimitives.ReadInt64LittleEndian(tail.AsSpan(last + 6)) : 0;
        return rate > 0 && samples > 0 ? samples / (double)rate : throw new FormatException("it holds no sound");
    }
}
