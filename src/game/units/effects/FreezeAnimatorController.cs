namespace LanternsBelow;

/// <summary>The ice around a frozen unit: its pieces appear one after another, and melt in the opposite order.</summary>
public sealed class FreezeAnimatorController : Component
{
    const float ActivationDelay = 0.25f; // seconds from one piece to the next
    const float DestroyDelayTime = 2; // seconds for the last piece to melt
    const float PieceHeight = 0.28f; // tiles

    enum Phase { Still, Growing, Melting, Leaving }

    public ClipPlayer[] animations = [];
    public Clip[] clips = [];

    Phase phase;
    float currentTime;
    int counter; // the piece that comes next
    int reach; // the number of pieces that the unit needs

    /// <summary>Limits the ice to the height of the unit.</summary>
    public void Fit(float height) => reach = Math.Clamp((int)(height / PieceHeight), 2, animations.Length);

    public void BeginIceAnimation()
    {
        phase = Phase.Growing;
        currentTime = 0;
        counter = 0;
    }

    public void EndIceAnimation()
    {
        if (phase == Phase.Leaving) return;
        phase = Phase.Melting;
        counter = reach - 1;
    }

    /// <summary>Removes the ice at once, unless its last clip is playing already.</summary>
    public void Vanish()
    {
        if (phase != Phase.Leaving) Return();
    }

    protected override void Frame()
    {
        if (phase == Phase.Still) return;
        currentTime += Time.Delta;
        if (phase == Phase.Leaving)
        {
            if (currentTime > DestroyDelayTime) Return();
            return;
        }
        if (currentTime <= ActivationDelay) return;
        currentTime = 0;
        if (phase == Phase.Growing)
        {
            Play(counter, isReversed: false);
            counter++;
            if (counter >= reach) phase = Phase.Still;
        }
        else if (counter >= 0)
        {
            Play(counter, isReversed: true);
            counter--;
        }
        else phase = Phase.Leaving;
    }

    void Play(int piece, bool isReversed)
    {
        animations[piece].Enabled = true;
        animations[piece].Play(clips[piece], isReversed);
    }

    void Return()
    {
        phase = Phase.Still;
        foreach (var it in animations)
        {
            it.Enabled = false;
            it.Get<SpriteRenderer>()!.Sprite = null;
        }
        ZoneManager.instance?.pool.ReturnObject(Object);
    }
}
