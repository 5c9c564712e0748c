namespace Engine;

/// <summary>Sounds that are turned up and down together, in decibels.</summary>
public sealed class MixerGroup
{
    public float Decibels { get; set; }
}

/// <summary>What all sounds go through.</summary>
public static class Mixer
{
    /// <summary>By how much everything is turned up. It may be far above 0, since the speakers limit peaks.</summary>
    public static float MasterDecibels { get; set; }

    /// <summary>The volume of all sounds as the hero hears them: 1 is normal, 0 is deaf.</summary>
    public static float Hearing { get; set; } = 1;

    internal static float Gain(AudioSource source) =>
        source.IsMuted ? 0 : Math.Max(0, source.Volume * Hearing) * FromDecibels(MasterDecibels + (source.Group?.Decibels ?? 0));

    /// <summary>The factor on each sample that makes a sound so much louder.</summary>
    internal static float FromDecibels(float decibels) => MathF.Pow(10, decibels / 20);
}
