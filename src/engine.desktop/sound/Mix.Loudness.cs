namespace Engine.Desktop;

/// <summary>How loud each sound is in both ears: by its place, and by what is more important.</summary>
sealed partial class Mix
{
    const float Near = 5; // units from the middle of the picture where a sound begins to fade
    const float Far = 18; // units where it is gone
    const float Wide = 7; // units to a side where a sound is as far aside as it gets
    const float Aside = 0.7f; // the part of such a sound that the other ear does not hear
    const float WarningVolume = 1.5f; // how loud a warning is
    const float OtherVolume = 0.6f; // how loud everything else is meanwhile
    const float MusicShare = 0.5f; // the part of that by which music gets quieter for a warning, since fights are full of warnings

    float warning, speech; // how loud the loudest of each is heard now, from 0 to 1

    /// <summary>How loud the loudest sound of a rank is heard, from 0 to 1.</summary>
    float Loudest(SoundRank rank)
    {
        float loudest = 0;
        foreach (var source in chosen)
            if (source.Rank == rank && !source.IsPaused && !source.IsMuted) loudest = Math.Max(loudest, source.Volume * Nearness(source));
        return Math.Min(1, loudest);
    }

    /// <summary>How much of a sound is left on its way to the middle of the picture, from 0 to 1.</summary>
    static float Nearness(AudioSource source)
    {
        if (!source.IsPlaced || Camera.Main is not { } camera) return 1;
        float distance = (source.Position - camera.Position).Length();
        return Math.Clamp((Far - distance) / (Far - Near), 0, 1);
    }

    /// <summary>Passes on to a voice what its source has changed.</summary>
    void Adjust(AudioSource source, Voice voice)
    {
        float gain = Mixer.Gain(source) * Nearness(source);
        if (source.Rank == SoundRank.Warning) gain *= WarningVolume;
        else if (source.Rank == SoundRank.Common)
        {
            float moreImportant = source.IsPlaced ? warning : Math.Max(warning * MusicShare, speech);
            gain *= 1 - (1 - OtherVolume) * moreImportant;
        }
        float side = 0; // from -1, left, to 1, right
        if (source.IsPlaced && Camera.Main is { } camera) side = Aside * Math.Clamp((source.Position.X - camera.Position.X) / Wide, -1, 1);
        voice.Left = gain * MathF.Min(1, 1 - side);
        voice.Right = gain * MathF.Min(1, 1 + side);
        voice.Pitch = source.Pitch;
        voice.IsLoop = source.Loop;
        if (!source.IsPlaced) voice.KeepTime(source.Offset);
    }
}
