/// <summary>Presses a key for two frames, and then none for a while, so that each press counts once and every screen has time to react.</summary>
sealed class KeyPresser
{
    const int Held = 2; // frames

    Key key;
    int frame, letGoAt, freeAt;

    /// <summary>Whether a key can be pressed now.</summary>
    public bool IsFree => frame >= freeAt;

    /// <summary>To be called at the beginning of each frame.</summary>
    public void Step() => frame++;

    /// <summary>Begins to press a key, unless one is held or has just been let go.</summary>
    /// <param name="pause">frames without another key</param>
    public void Press(Key key, int pause = 20)
    {
        if (!IsFree) return;
        this.key = key;
        letGoAt = frame + Held;
        freeAt = letGoAt + pause;
    }

    /// <summary>Adds the key that is held in this frame to what the hands do.</summary>
    public Hands AddTo(Hands hands)
    {
        if (frame >= letGoAt) return hands;
        var pressed = Hands.Holding(hands.Pointer, key);
        return hands with { LowKeys = hands.LowKeys | pressed.LowKeys, HighKeys = hands.HighKeys | pressed.HighKeys };
    }
}
