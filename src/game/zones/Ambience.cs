namespace LanternsBelow;

/// <summary>What is heard in a room while nobody speaks. A room places a sound where it comes from: "Sounds/Ticking 10,7".</summary>
public static class Ambience
{
    public static readonly Template[] All =
    [
        Loop("Ticking", "clock", 0.9f), Loop("Crackling", "fireplace", 1), Loop("Blowing", "wind", 0.8f), Loop("Dripping", "dripping", 1), Loop("Surf", "sea", 1), Loop("Humming", "engine_room", 0.7f),
        Loop("Raining", "rain", 0.8f), Loop("Dining", "cutlery", 1), Loop("Trolley", "trolley", 1),
    ];

    static Template Loop(string name, string clip, float volume) => new("Sounds/" + name, it => it.Add(new EnvironmentSoundPlayer { soundToPlay = [AudioClip.Load("backgrounds/" + clip)], soundVolume = volume }));
}
