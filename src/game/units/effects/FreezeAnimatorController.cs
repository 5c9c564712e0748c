namespace LanternsBelow;

/// <summary>The ice around a frozen unit: its pieces appear one after another, and melt in the opposite order.</summary>
public sealed class FreezeAnimatorController : Component
{
    const float ActivationDelay = 0.25f; // seconds from one piece to the next
    const float DestroyDelayTime = 2; // seconds for the last piece to melt
    const float PieceHeight = 0.28f; // tiles

    /// <summary>Resting is before the first piece appears, and while all of them are there. At the last piece, the others have melted.</summary>
    enum Phase { Resting, Growing, Melting, LastPiece }

    public ClipPlayer[] animations = []; // the pieces, from the floor upwards
    public Clip[] clips = []; // how each piece appears; played backwards, it melts

    Phase phase;
    float currentTime; // seconds since the last piece began to appear or to melt
    int pieceCount; // how many pieces the unit needs
    int nextPiece; // the number of the piece that is going to appear or to melt

    /// <summary>Limits the ice to the height of the unit, in tiles.</summary>
    public void Fit(float height) => pieceCount = Math.Clamp((int)(height / PieceHeight), 2, animations.Length);

    public void BeginIceAnimation()
    {
        phase = Phase.Growing;
        currentTime = 0;
        nextPiece = 0;
    }

    /// <summary>Begins to melt the ice from above. A piece that has not appeared yet is seen for the first time while it melts.</summary>
    public void EndIceAnimation()
    {
        if (phase == Phase.LastPiece) return;
        phase = Phase.Melting;
        nextPiece = pieceCount - 1;
    }

    /// <summary>Removes the ice at once. But if only the last piece is left, that melts to the end.</summary>
    public void Vanish()
    {
        if (phase != Phase.LastPiece) GiveBack();
    }

    protected override void Frame()
    {
        if (phase == Phase.Resting) return;
        currentTime += Time.Delta;
        if (phase == Phase.LastPiece)
        {
            if (currentTime > DestroyDelayTime) GiveBack();
            return;
        }
        if (currentTime <= ActivationDelay) return;
        currentTime = 0;
        if (phase == Phase.Growing)
        {
            Play(nextPiece, isReversed: false);
            nextPiece++;
            if (nextPiece >= pieceCount) phase = Phase.Resting;
        }
        else if (nextPiece >= 0)
        {
            Play(nextPiece, isReversed: true);
            nextPiece--;
        }
        else phase = Phase.LastPiece;
    }

    void Play(int piece, bool isReversed)
    {
        animations[piece].Enabled = true;
        animations[piece].Play(clips[piece], isReversed);
    }

    /// <summary>Gives the ice back to the pool, for the next unit.</summary>
    void GiveBack()
    {
        phase = Phase.Resting;
        foreach (var it in animations)
        {
            it.Enabled = false;
            it.Get<SpriteRenderer>()!.Sprite = null;
        }
        ZoneManager.instance?.pool.ReturnObject(Object);
    }
}
