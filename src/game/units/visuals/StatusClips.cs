namespace LanternsBelow;

/// <summary>Makes clips of what is drawn as still pictures: effects, shots, traps.</summary>
public static class StatusClips
{
    const float FramesPerSecond = 14;

    /// <summary>Makes a clip of numbered pictures of an atlas. It is the same from all sides.</summary>
    public static Clip Load(string sheet, string name, float framesPerSecond = FramesPerSecond, bool isLoop = false)
    {
        var sprites = Sheet.Load(sheet).Sprites;
        List<Sprite> frames = [];
        while (sprites.TryGetValue($"{name}_{frames.Count}", out var sprite)) frames.Add(sprite);
        Sprite[] all = [.. frames];
        return new(name, framesPerSecond, isLoop, [], new() { [0] = all, [1] = all, [-1] = all }, null, false);
    }
}
