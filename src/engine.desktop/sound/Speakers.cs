using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Makes the mix heard. Without a device it says so, and the game goes on until one is plugged in.</summary>
sealed unsafe class Speakers : IDisposable
{
    const int Latency = 1024; // in frames

    static readonly Mix mix = new();
    static uint device; // 0 for none
    static volatile bool isToOpen = true;

    /// <summary>Opens a device in the background: on Windows it takes eight seconds to find out that there is none.</summary>
    Task<(uint Device, string Error)>? opening;

    public Speakers() => Sdl.SDL_AddEventWatch(&Watch, 0);

    public bool IsPaused
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (device != 0) Sdl.SDL_PauseAudioDevice(device, value ? 1 : 0);
        }
    }

    /// <summary>Opens the speakers if need be, and follows the scene; to be called after each of its steps.</summary>
    public void Update()
    {
        if (opening is { IsCompleted: true }) FinishOpening();
        if (isToOpen && opening == null)
        {
            isToOpen = false;
            Close(); // the device that was pulled out
            opening = Task.Run(Open);
        }
        if (device != 0) mix.Update();
    }

    public void Dispose()
    {
        if (opening != null) FinishOpening();
        Close();
    }

    static (uint Device, string Error) Open()
    {
        Sdl.AudioSpec wanted = new() { Rate = Mix.Rate, Format = Sdl.FloatSamples, Channels = 2, Samples = Latency, Callback = &Fill };
        Sdl.AudioSpec got;
        uint opened = Sdl.SDL_InitSubSystem(Sdl.Audio) == 0 ? Sdl.SDL_OpenAudioDevice(0, 0, &wanted, &got, 0) : 0;
        return (opened, opened == 0 ? Sdl.Error : "");
    }

    void FinishOpening()
    {
        (device, string error) = opening!.Result;
        opening = null;
        if (device == 0)
        {
            Log.Message($"There are no speakers: {error}");
            return;
        }
        isToOpen = false; // SDL reported it as a new device while it was being opened
        Sdl.SDL_PauseAudioDevice(device, IsPaused ? 1 : 0);
    }

    static void Close()
    {
        if (device != 0) Sdl.SDL_CloseAudioDevice(device);
        device = 0;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Watch(nint userData, Sdl.Event* happened)
    {
        bool isFirst = happened->Kind == Sdl.EventKind.SpeakersAdded && device == 0;
        bool isGone = happened->Kind == Sdl.EventKind.SpeakersRemoved && device != 0 && happened->Speakers == device;
        if (isFirst || isGone) isToOpen = true;
        return 1;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint userData, byte* buffer, int size) => mix.Fill(new(buffer, size / sizeof(float)));
}
