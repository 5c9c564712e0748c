using System.Buffers.Binary;

namespace Engine;

/// <summary>Finds out how long an Ogg Vorbis file plays from its first and last page, without decoding it.</summary>
static class OggLength
{
    const int LargestPage = 65_307;
    const int Rate = 12; // where the sample rate stands, from the mark of the first page's contents
    const int Samples = 6; // where a page tells how many samples have been played at its end, from its beginning

    public static double Read(string path)
    {
        using var file = File.OpenRead(path);
        Span<byte> head = stackalloc byte[64]; // the first page holds the sample rate
        int length = file.ReadAtLeast(head, head.Length, throwOnEndOfStream: false);
        int mark = head.IndexOf("\u0001vorbis"u8);
        bool isVorbis = length == head.Length && head.StartsWith("OggS"u8) && mark > 0 && mark + Rate + sizeof(int) <= head.Length;
        if (!isVorbis) throw new FormatException("it is no Ogg Vorbis file");
        int rate = BinaryPrimitives.ReadInt32LittleEndian(head[(mark + Rate)..]);
        var tail = new byte[Math.Min(file.Length, LargestPage)];
        file.Seek(-tail.Length, SeekOrigin.End);
        file.ReadExactly(tail);
        int last = tail.AsSpan().LastIndexOf("OggS"u8);
        bool isWhole = last >= 0 && last + Samples + sizeof(long) <= tail.Length;
        long samples = isWhole ? BinaryPrimitives.ReadInt64LittleEndian(tail.AsSpan(last + Samples)) : 0;
        return rate > 0 && samples > 0 ? samples / (double)rate : throw new FormatException("it holds no sound");
    }
}
