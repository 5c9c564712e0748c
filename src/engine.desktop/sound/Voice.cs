namespace Engine.Desktop;

/// <summary>One play of a sound on its way to the speakers.</summary>
sealed class Voice(int playNumber, bool isMusic)
{
    const float Tail = 0.2f; // seconds at the end that are heard even if their source is used again already
    const float Lateness = 0.2f; // seconds by which a sound may be late and still begin at its beginning
    const float Softness = 0.1f; // seconds in which one piece of music fades out while the next fades in
    const double Slack = 0.05; // seconds that music may be ahead or behind
    const double Hurry = 0.2; // the part of the difference that is made up in a second
    const double MostHurry = 0.02; // how much faster or slower it may play: more would be heard as a wrong note

    Recording? recording;
    double frame; // of the recording, which is heard next; mostly between two
    double lean = 1; // the factor on its speed by which it keeps time
    float leftNow, rightNow; // how loud it is now; it changes to Left and Right little by little, or one would hear a click
    bool isFadingIn;

    public int PlayNumber { get; } = playNumber; // which play of its source this is
    public bool IsMusic => isMusic;

    // What the source wants now
    public float Left { get; set; } // how loud it is in each ear
    public float Right { get; set; }
    public float Pitch { get; set; } // the factor on its speed
    public bool IsLoop { get; set; }
    public bool IsLeaving { get; set; } // whether it fades out, since its source has stopped or plays something else
    public bool IsPaused { get; set; }

    public bool IsOver { get; private set; } // whether nothing more will be heard of it

    /// <summary>Begins to sound: from the start and at full loudness, even if it is a moment late. Only music that begins in its middle fades in.</summary>
    public void Begin(Recording it, double offset)
    {
        recording = it;
        frame = offset < Lateness ? 0 : offset * it.Rate;
        if (frame == 0) (leftNow, rightNow) = (Left, Right);
        else isFadingIn = IsLoop && !IsPaused; // a loop that is opened while it is paused does not fade in when it goes on
    }

    /// <summary>Plays music a little faster or slower until it is where the engine says: after a slow frame it is ahead of the game.</summary>
    public void KeepTime(double offset)
    {
        if (recording is not { } it || !IsLoop) return;
        double length = (double)it.Length / it.Rate, ahead = frame / it.Rate - offset;
        ahead -= length * Math.Round(ahead / length); // the shorter way round the loop
        lean = Math.Abs(ahead) < Slack ? 1 : 1 - Math.Clamp(ahead * Hurry, -MostHurry, MostHurry);
    }

    /// <summary>Adds what is heard of it next.</summary>
    /// <param name="mix">left and right in turn</param>
    public void AddTo(Span<float> mix)
    {
        if (recording is not { } it)
        {
            IsOver = IsLeaving; // it was stopped before its recording was there
            return;
        }
        if (IsPaused && !IsLeaving && leftNow == 0 && rightNow == 0) return;
        // a sound that shall leave fades out within this buffer, and music over many; but the last moments of a sound are heard to the end
        bool isNearlyOver = !IsLoop && it.Length - frame <= Tail * it.Rate;
        bool isFadingOut = IsLeaving && !isNearlyOver;
        var (newLeft, newRight) = isFadingOut || IsPaused ? (0, 0) : (Left, Right); // how loud it is at the end of this buffer
        bool isSlow = isFadingIn || IsLoop && isFadingOut;
        if (isSlow)
        {
            newLeft = Approach(leftNow, newLeft, mix.Length / 2);
            newRight = Approach(rightNow, newRight, mix.Length / 2);
        }
        Play(it, mix, newLeft, newRight);
        (leftNow, rightNow) = (newLeft, newRight);
        isFadingIn &= leftNow != Left || rightNow != Right;
        IsOver |= isFadingOut && leftNow == 0 && rightNow == 0;
        if (IsOver) it.Dispose();
    }

    /// <summary>The loudness after so many frames of a slow change.</summary>
    static float Approach(float now, float wanted, int frames) =>
        Math.Abs(now - wanted) < 0.001f ? wanted : wanted + (now - wanted) * MathF.Exp(-(float)frames / Mix.Rate / Softness);

    /// <summary>Adds the next frames, while the loudness of each side changes to a new value.</summary>
    void Play(Recording it, Span<float> mix, float newLeft, float newRight)
    {
        int frames = mix.Length / 2;
        float leftStep = (newLeft - leftNow) / frames, rightStep = (newRight - rightNow) / frames;
        double step = (double)it.Rate / Mix.Rate * Pitch * lean;
        for (int i = 0; i < mix.Length; i += 2)
        {
            bool isAtEnd = frame >= it.Length;
            IsOver |= isAtEnd && !IsLoop;
            if (IsOver) return;
            if (isAtEnd) frame %= it.Length;
            var (left, right) = it.At(frame);
            leftNow += leftStep;
            rightNow += rightStep;
            mix[i] += left * leftNow;
            mix[i + 1] += right * rightNow;
            frame += step;
        }
    }
}
