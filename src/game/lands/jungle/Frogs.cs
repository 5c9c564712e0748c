namespace LanternsBelow;

/// <summary>
/// The song of frogs in a room. It stops a second before a trap or a boss strikes there, which warns the player. The fireflies go out at the same time, for
/// players who cannot hear it.
/// </summary>
public sealed class Frogs : Component
{
    /// <summary>Seconds between the silence and the blow.</summary>
    public const float LeadTime = 1;

    const float PeaceVolume = 0.9f, FightVolume = 1.4f, VolumePerSecond = 1;
    const float BendTime = 0.9f, ReturnTime = 2.5f; // seconds
    const float BendDistance = 1.1f; // tiles

    static readonly string[] softPlants = ["Ferns", "Reeds", "BroadLeaves"];

    public static readonly Template Template = new("Jungle/Frogs", it => it.Add<Frogs>());

    Particles[] fireflies = [];
    AudioSourceObject? song;
    float volume = PeaceVolume;
    double silentUntil;
    Room room => Object.GetAbove<Room>()!;

    bool isSilent => Time.Now < silentUntil;

    /// <summary>Silences the frogs, since something is about to strike in this room.</summary>
    public static void Hush(Room room, float seconds = LeadTime + 0.4f)
    {
        foreach (var it in room.Object.AllBelow<Frogs>())
        {
            // frogs that have only just come back, or are still away, make no splash
            if (Time.Now > it.silentUntil + ReturnTime && PlayerManager.instancePlayer is { } hero) SoundManager.PlayAt("effects/frogs_dive", hero.Position);
            it.silentUntil = Math.Max(it.silentUntil, Time.Now + seconds);
        }
    }

    /// <summary>Bends all soft plants along the line on which something is about to come.</summary>
    public static void BendPlants(Room room, Vector2 from, Vector2 way)
    {
        if (room.Object.GetBelow<Frogs>() is not { } frogs) return;
        foreach (var it in room.roomPropsContainer.Children)
            if (softPlants.Contains(it.Name) && ChargeMark.DistanceTo(it.Position, from, way) < BendDistance)
                frogs.StartRoutine(Wait.During(BendTime, t => it.LocalScale = new(1, 1 - 0.65f * Math.Min(1, 3 * MathF.Sin(t * MathF.PI)))));
    }

    protected override void FirstFrame() => fireflies = [.. room.Things(JungleProps.Fireflies.Name).Select(it => it.Get<Particles>()!)];

    protected override void SwitchedOn() =>
        song = SoundManager.Instance?.GetFreeAudioSource()?.SetClip(AudioClip.Load("backgrounds/frogs"))
            // follows the hero, so that it is heard from all sides
            .SetType(AudioType.Environment).SetVolume(volume).SetPosition(Position).TrackSceneObject(PlayerManager.instancePlayer?.Object).SetLoop(true).Play();

    protected override void SwitchedOff()
    {
        song?.Stop();
        silentUntil = 0;
        foreach (var it in room.roomPropsContainer.Children)
            if (softPlants.Contains(it.Name)) it.LocalScale = new(1);
    }

    protected override void Frame()
    {
        foreach (var it in fireflies) it.Enabled = !isSilent;
        float fullVolume = room.isLiveMonsters ? FightVolume : PeaceVolume;
        float newVolume = isSilent ? 0 : Math.Min(fullVolume, volume + VolumePerSecond * Time.Delta);
        if (newVolume == volume) return;
        volume = newVolume;
        song?.SetVolume(volume);
    }
}
