using NVorbis;

namespace Engine.Desktop;

/// <summary>The samples of a sound around the place that is being heard. A short sound is held whole; of music only the next moment is decoded.</summary>
sealed class Recording : IDisposable
{
    const int LongestWhole = 10; // seconds up to which a sound is held whole
    const int Moment = 1 << 14; // frames of music that are decoded at once; a frame is one sample for each channel
    const float Loudest = short.MaxValue; // the number for a sample of 1
    const float Joint = 0.01f; // seconds in which a piece that is joined to another one fades in, and out

    readonly VorbisReader[] readers = []; // of music: its pieces in their order
    readonly Action<string>? complain; // null for a whole sound, which cannot break any more
    readonly short[] samples; // those at hand, channel by channel for each frame. PERF: half the memory of what the decoder gives
    long first; // the number in the sound of the first frame at hand
    int count; // of the frames at hand
    int piece; // the number of the reader that decodes next
    bool isTorn; // whether the rest of the file is damaged, and silent

    /// <param name="files">the whole files, so that the disk is left alone while they play</param>
    /// <param name="complain">hears of damage that is met later on</param>
    public Recording(IEnumerable<byte[]> files, Action<string> complain)
    {
        this.complain = complain;
        readers = [.. files.Select(it => new VorbisReader(new MemoryStream(it)))];
        Channels = readers[0].Channels;
        Rate = readers[0].SampleRate;
        Length = readers.Sum(it => it.TotalSamples);
        bool isWhole = Length <= LongestWhole * Rate;
        samples = new short[(isWhole ? Length : Moment) * Channels];
        if (!isWhole) return;
        count = Fill(0);
        Dispose();
        readers = [];
    }

    Recording(Recording whole)
    {
        samples = whole.samples;
        count = whole.count;
        Channels = whole.Channels;
        Rate = whole.Rate;
        Length = whole.Length;
    }

    public int Channels { get; }
    public int Rate { get; }
    public long Length { get; } // the length of the sound, in frames
    public bool IsWhole => readers.Length == 0; // whether all its samples are at hand, so that several plays can share them

    /// <summary>Gives the same samples to another play.</summary>
    public Recording Share() => new(this);

    /// <summary>Decodes all that lies before a frame, and forgets it: a second's work for a minute of music, so not while the game waits.</summary>
    public void GoTo(long frame)
    {
        if (frame < first) TryDecode(0);
        while (!isTorn && first + count <= frame) TryDecode(first + count);
    }

    /// <summary>What both ears hear at a frame of the file, between two samples if need be.</summary>
    public (float Left, float Right) At(double frame)
    {
        long at = (long)frame;
        float part = (float)(frame - at);
        var (left, right) = At(at);
        var (nextLeft, nextRight) = At(Math.Min(at + 1, Length - 1));
        return (left + (nextLeft - left) * part, right + (nextRight - right) * part);
    }

    public void Dispose()
    {
        foreach (var reader in readers) reader.Dispose();
    }

    (float, float) At(long frame)
    {
        bool isAtHand = frame >= first && frame < first + count;
        if (!isAtHand && !IsWhole && !isTorn) TryDecode(frame);
        int at = (int)(frame - first) * Channels;
        // with a single channel, both ears hear the same sample
        return at < 0 || at >= count * Channels ? default : (samples[at] / Loudest, samples[at + Channels - 1] / Loudest);
    }

    void TryDecode(long frame)
    {
        try
        {
            Decode(frame);
        }
        catch (Exception e) // a damaged file can break in any way, and the sound card asked for this
        {
            isTorn = true;
            count = 0;
            complain!(e.Message);
        }
    }

    /// <summary>
    /// Decodes the next moment, if it begins with this frame, or else the first one again. The decoder cannot be trusted to find any other place: it may fail,
    /// or never return.
    /// </summary>
    void Decode(long frame)
    {
        int kept = 0; // frames that stay: the last one is still needed for the values between it and the next
        if (count > 0 && frame == first + count)
        {
            samples.AsSpan((count - 1) * Channels, Channels).CopyTo(samples);
            kept = 1;
            first = frame - 1;
        }
        else
        {
            OpenPiece(0);
            first = 0;
        }
        count = Fill(kept * Channels);
        if (count == kept && Length - frame > Rate) throw new InvalidDataException("it breaks off");
    }

    void OpenPiece(int number)
    {
        piece = number;
        readers[piece].SeekTo(0);
    }

    /// <summary>Decodes as much as there is room for, and returns how many frames are at hand then.</summary>
    /// <param name="at">the first place in `samples` that is written to</param>
    int Fill(int at)
    {
        Span<float> buffer = stackalloc float[1024];
        while (at < samples.Length)
        {
            int room = Math.Min(buffer.Length, samples.Length - at);
            var decoded = buffer[..readers[piece].ReadSamples(buffer[..room])];
            if (readers.Length > 1) FadeEnds(decoded);
            foreach (float sample in decoded) samples[at++] = (short)(Math.Clamp(sample, -1, 1) * Loudest);
            if (decoded.Length > 0) continue;
            if (piece + 1 == readers.Length) break; // the sound is over
            OpenPiece(piece + 1);
        }
        return at / Channels;
    }

    /// <summary>Fades the ends of a piece: its last sample leads to its own first one, and not to that of the next piece, so there would be a click.</summary>
    /// <param name="latest">what the decoder has just given</param>
    void FadeEnds(Span<float> latest)
    {
        long length = readers[piece].TotalSamples, start = readers[piece].SamplePosition - latest.Length / Channels;
        for (int i = 0; i < latest.Length; i++)
        {
            long frame = start + i / Channels;
            latest[i] *= Math.Min(1, Math.Min(frame, length - frame) / (Joint * Rate));
        }
    }
}
