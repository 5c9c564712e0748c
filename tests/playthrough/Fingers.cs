/// <summary>Presses a key for two frames, and then none for a while, so that each press counts once and every screen has time to react.</summary>
sealed class Fingers
{
    Key key;
    int frame, until, pause;

    public bool IsFree => frame >= until;

    /// <summary>The key that is down in this frame, else null.</summary>
    public Key? Down => until - frame > pause ? key : null;

    public void Step() => frame++;

    public void Press(Key key, int pause = 20)
    {
        if (!IsFree) return;
        this.key = key;
        this.pause = pause;
        until = frame + 2 + pause;
    }
}
