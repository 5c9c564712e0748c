using LanternsBelow;

/// <summary>What the player's hands do: keys, mouse and fingers.</summary>
sealed partial class Script
{
    void Press(params string[] keys)
    {
        Step(2, keys);
        Step(2);
    }

    void Point(string[] place) => pointer = Pixel(place);

    void Drag(string[] words)
    {
        const int Frames = 10;
        string[] keys = ["MouseLeft", .. words[4..]];
        var (from, to) = (Pixel(words), Pixel(words[2..]));
        pointer = from;
        Step(2);
        for (int i = 0; i <= Frames; i++)
        {
            pointer = Vector2.Lerp(from, to, (float)i / Frames);
            Step(1, keys);
        }
        Step(2, keys);
        Step(2);
    }

    void Tap(string[] place)
    {
        for (int i = 0; i < 2; i++) Step(Hands.Holding(pointer) with { Touches = [new(Finger: 0, Pixel(place))] });
        Step(2);
    }

    void Touch(string[] ways, int frames)
    {
        const int FramesOfADrag = 6;
        Vector2[][] places = [.. ways.Select(way => way.Split('-').Select(it => Pixel(it.Split(','))).ToArray())];
        for (int i = 0; i < frames; i++)
            Step(Hands.Holding(pointer) with
            {
                Touches = [.. places.Select((it, finger) => new Touch(finger, Vector2.Lerp(it[0], it[^1], Math.Min(1, (float)i / FramesOfADrag))))],
            });
    }

    static Vector2 Pixel(string[] place)
    {
        var pixel = new Vector2(Number(place[0]), Number(place[1])) * Camera.Picture.X / Width;
        return new(pixel.X, Camera.Picture.Y - pixel.Y);
    }

    void Step(int frames, params string[] keys)
    {
        Key[] held = [.. keys.Where(it => !IsPad(it)).Select(it => Enum.Parse<Key>(it, ignoreCase: true))];
        hasPad |= keys.Any(IsPad); // once used, the gamepad stays plugged in
        var pad = !hasPad ? default : PadHands.Holding([.. keys.Where(IsPad).Select(it => Enum.Parse<Pad>(it[3..], ignoreCase: true))]);
        for (int i = 0; i < frames; i++) Step(Hands.Holding(pointer, held) with { Pad = pad });
    }

    void Step(Hands hands)
    {
        Scene.Play(hands);
        sound?.Update();
    }

    static bool IsKey(string name) => IsPad(name) || Enum.TryParse<Key>(name, ignoreCase: true, out _);
    static bool IsPad(string name) => name.StartsWith("Pad", StringComparison.OrdinalIgnoreCase);
}
