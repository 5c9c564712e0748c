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
        if (isToOpen) Open();
        if (device != 0) mix.Update();
    }

    public void Dispose()
    {
        if (device != 0) Sdl.SDL_CloseAudioDevice(device);
        device = 0;
    }

    void Open()
    {
        isToOpen = false;
        Dispose(); // the one that was pulled out
        Sdl.AudioSpec wanted = new() { Rate = Mix.Rate, Format = Sdl.FloatSamples, Channels = 2, Samples = Latency, Callback = &Fill }, got;
        if (Sdl.SDL_InitSubSystem(Sdl.Audio) == 0) device = Sdl.SDL_OpenAudioDevice(0, 0, &wanted, &got, 0);
        if (device == 0) Log.Message($"There are no speakers: {Sdl.Error}");
        else Sdl.SDL_PauseAudioDevice(device, 0);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Watch(nint userData, byte* happened)
    {
        uint kind = *(uint*)happened;
        if (kind == Sdl.DeviceAdded && device == 0 || kind == Sdl.DeviceRemoved && device != 0 && *(uint*)(happened + 8) == device) isToOpen = true;
        return 1;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint userData, byte* buffer, int size) => mix.Fill(new(buffer, size / sizeof(float)));
}
