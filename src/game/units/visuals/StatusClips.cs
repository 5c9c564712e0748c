namespace LanternsBelow;

/// <summary>Makes clips out of single pictures of effects, shots and traps.</summary>
public static class StatusClips
{
    const float FramesPerSecond = 14;

    /// <summary>Makes a clip out of the numbered pictures of a sheet, the same for all directions.</summary>
    public static Clip Load(string sheet, string name, float framesPerSecond = FramesPerSecond, bool isLoop = false)
    {
        var sprites = Sheet.Load(sheet).Sprites;
        List<Sprite> frames = [];
        while (sprites.Find($"{name}_{frames.Count}") is { } sprite) frames.Add(sprite);
        Sprite[] all = [.. frames];
        return new(name, framesPerSecond, isLoop, Markers: [], Frames: new() { [0] = all, [1] = all, [-1] = all }, End: null, Holds: false);
    }
}
