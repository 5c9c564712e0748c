using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Makes heard whatever the engine plays. Without a sound card it says so once, and the game goes on.</summary>
sealed unsafe class Speakers : IDisposable
{
    const int Rate = 44_100, Latency = 1024, MostVoices = 64; // frames
    const float Near = 5, Far = 18; // units from the middle of the picture where a sound begins to fade, and where it is gone

    static readonly List<Voice> heard = []; // also what its source has left; locked, since the sound card asks for more when it likes
    static Limiter limiter = new(Rate);

    readonly Dictionary<AudioSource, Voice> voices = [];
    readonly Records records = new();
    readonly List<AudioSource> chosen = [];
    uint device;
    bool isTried;

    /// <summary>After each step.</summary>
    public void Update()
    {
        if (!isTried) Open();
        if (device == 0) return;
        records.Complain();
        Choose();
        lock (heard)
        {
            foreach (var (source, voice) in voices)
                if (!chosen.Contains(source) || source.PlayNumber != voice.PlayNumber) Leave(source, voice);
            foreach (var source in chosen) Tell(source, voices.TryGetValue(source, out var voice) ? voice : Start(source));
        }
    }

    public void Dispose()
    {
        if (device != 0) Sdl.SDL_CloseAudioDevice(device);
        device = 0;
    }

    void Open()
    {
        isTried = true;
        Sdl.AudioSpec wanted = new() { Rate = Rate, Format = Sdl.FloatSamples, Channels = 2, Samples = Latency, Callback = &Fill }, got;
        if (Sdl.SDL_InitSubSystem(Sdl.Audio) == 0) device = Sdl.SDL_OpenAudioDevice(0, 0, &wanted, &got, 0);
        if (device == 0) Log.Message($"There are no speakers: {Sdl.Error}");
        else Sdl.SDL_PauseAudioDevice(device, 0);
    }

    /// <summary>The most important ones, if there are too many.</summary>
    void Choose()
    {
        chosen.Clear();
        chosen.AddRange(AudioSource.Playing);
        if (chosen.Count <= MostVoices) return;
        chosen.Sort((a, b) => a.Priority.CompareTo(b.Priority));
        chosen.RemoveRange(MostVoices, chosen.Count - MostVoices);
    }

    void Leave(AudioSource source, Voice voice)
    {
        voice.IsLeaving = true;
        voices.Remove(source);
    }

    Voice Start(AudioSource source)
    {
        var voice = voices[source] = new(source.PlayNumber, source.Clip!);
        heard.Add(voice);
        if (source.Clip!.File is { } file) records.Open(file).ContinueWith(opened =>
        {
            lock (heard)
                if (opened.Result is { } recording) voice.Begin(recording, source.Offset);
        });
        return voice;
    }

    static void Tell(AudioSource source, Voice voice)
    {
        float gain = Mixer.Gain(source), side = 0;
        if (source.IsPlaced && Camera.Main is { } camera)
        {
            var way = source.Position - camera.Position;
            gain *= Math.Clamp((Far - way.Length()) / (Far - Near), 0, 1);
            side = Math.Clamp(way.X / Far, -0.7f, 0.7f);
        }
        (voice.Left, voice.Right) = (gain * MathF.Min(1, 1 - side), gain * MathF.Min(1, 1 + side));
        (voice.Pitch, voice.IsLoop) = (source.Pitch, source.Loop);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint userData, byte* buffer, int size)
    {
        var mix = new Span<float>(buffer, size / sizeof(float));
        mix.Clear();
        lock (heard)
        {
            foreach (var voice in heard) voice.AddTo(mix, Rate);
            heard.RemoveAll(it => it.IsOver);
        }
        limiter.Apply(mix);
    }
}
