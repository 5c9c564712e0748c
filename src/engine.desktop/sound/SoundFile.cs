namespace Engine.Desktop;

/// <summary>Writes what would be heard into a WAV file, and beside it a list of when each sound began and how loud it was, in decibels.</summary>
public sealed class SoundFile : IDisposable
{
    const int Header = 44; // bytes before the samples

    readonly Mix mix = new() { WaitsForFiles = true };
    readonly float[] samples = new float[(int)(Mix.Rate * Time.Step) * 2]; // of one step, left and right in turn
    readonly BinaryWriter file;
    readonly StreamWriter list;
    long written; // in frames

    public SoundFile(string path)
    {
        file = new(File.Create(path));
        file.Write(new byte[Header]);
        list = new(path + ".txt");
        mix.Began += (clip, gain) =>
            list.WriteLine(FormattableString.Invariant($"{(double)written / Mix.Rate:0.00}\t{clip.Path}\t{20 * MathF.Log10(gain + 1e-6f):0.0}"));
    }

    /// <summary>Writes down what is heard in one step; to be called after it.</summary>
    public void Update()
    {
        mix.Update();
        mix.Fill(samples);
        foreach (float sample in samples) file.Write((short)(sample * short.MaxValue));
        written += samples.Length / 2;
    }

    public void Dispose()
    {
        list.Dispose();
        int size = (int)file.BaseStream.Length - Header;
        file.Seek(0, SeekOrigin.Begin);
        file.Write("RIFF"u8);
        file.Write(size + Header - 8);
        file.Write("WAVEfmt "u8);
        file.Write(16); // bytes until "data"
        file.Write((short)1); // plain samples
        file.Write((short)2); // left and right
        file.Write(Mix.Rate);
        file.Write(Mix.Rate * 4); // bytes a second
        file.Write((short)4); // bytes a frame
        file.Write((short)16); // bits a sample
        file.Write("data"u8);
        file.Write(size);
        file.Dispose();
    }
}
