namespace LanternsBelow;

/// <summary>What is heard in a room while nobody speaks. A room places a sound where it comes from: "Sounds/Ticking 10,7".</summary>
public static class Ambience
{
    public static readonly Template[] All =
    [
        Loop("Ticking", "clock", 0.35f), Loop("Crackling", "fireplace", 0.4f), Loop("Blowing", "wind", 0.3f), Loop("Dripping", "dripping", 0.45f), Loop("Surf", "sea", 0.4f), Loop("Humming", "engine_room", 0.25f),
        Loop("Raining", "rain", 0.3f), Loop("Dining", "cutlery", 0.35f), Loop("Trolley", "trolley", 0.4f),
    ];

    static Template Loop(string name, string clip, float volume) => new("Sounds/" + name, it => it.Add(new EnvironmentSoundPlayer { soundToPlay = [AudioClip.Load("backgrounds/" + clip)], soundVolume = volume }));
}
