namespace LanternsBelow;

/// <summary>The background sounds of rooms. A room file places one where it comes from: "Sounds/Ticking 10,7".</summary>
public static class RoomTones
{
    public static readonly Template[] All =
    [
        Loop("Ticking", "clock", volume: 0.9f), Loop("Crackling", "fireplace", 1), Loop("Blowing", "wind", 0.8f), Loop("Surf", "sea", 1),
        Loop("Humming", "engine_room", 0.7f), Loop("Raining", "rain", 0.8f), Loop("Dining", "cutlery", 1), Loop("Trolley", "trolley", 1),
        Loop("Dripping", "dripping", 1, it =>
        {
            for (int i = 0; i < 3; i++) it.AddChild("Drop").Add(new Dripping { seconds = 1.6f + 0.7f * i });
        }),
        .. new[]
        {
            "wire_wind", "knitting", "halyards", "choir", "lapping", "clocks", "pump", "projector", "running_sand", "knocking", "canvas", "spade", "frogs",
            "harmonium", "rigging", "rocking",
            "wind_organ", "late_steps", "deep_wind", "ice_singing", "boiling", "slow_breathing", "penguins", "dogs_asleep", "one_dog",
            "needle_in_groove", "stove_ticking", "bubbles", "canvas_breath", "ropes",
            "tuning", "lamp_hum", "on_the_stairs", "trolleys_overhead", "two_hundred_hum", "sleepers_breath", "whispering",
        }.Select(clip => Loop(Props.NameOf(clip), clip, 0.9f)),
    ];

    static Template Loop(string name, string clip, float volume, Action<SceneObject>? addVisible = null) => new("Sounds/" + name, it =>
    {
        it.Add(new EnvironmentSoundPlayer { soundToPlay = [AudioClip.Load("backgrounds/" + clip)], soundVolume = volume, type = AudioType.Environment });
        addVisible?.Invoke(it);
    });
}
