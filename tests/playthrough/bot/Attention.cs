/// <summary>Tells which threats the bot has noticed: each at once; or as people do, a moment later, and in a crowd not even half of them.</summary>
sealed class Attention(Random dice, bool isHuman)
{
    const int Quickest = 15, Slowest = 24; // frames between the sight of a threat and the reaction to it
    const int NewAfter = 15; // frames out of sight after which a threat counts as a new one, since shots are reused
    const int ForgetsEvery = 600; // frames; otherwise old threats would keep their zones in memory
    const float OverlookedAlone = 0.25f, OverlookedMore = 0.07f, MostOverlooked = 0.6f; // the share that is overlooked: with one enemy, more for each other one, and at most

    readonly Dictionary<object, (int NoticedAt, int LastThere)> threats = []; // frames
    int frame;
    float overlooked;

    /// <param name="enemies">how many are alive</param>
    public void BeginFrame(int enemies)
    {
        frame++;
        if (frame % ForgetsEvery == 0)
            foreach (var (threat, known) in threats)
                if (IsGone(known.LastThere)) threats.Remove(threat);
        overlooked = Math.Min(MostOverlooked, OverlookedAlone + OverlookedMore * (enemies - 1));
    }

    /// <summary>Tells whether the bot has noticed a threat by now. It has to be asked in each frame while the threat lasts.</summary>
    public bool HasNoticed(object threat)
    {
        if (!isHuman) return true;
        bool isKnown = threats.TryGetValue(threat, out var known) && !IsGone(known.LastThere);
        int noticedAt = isKnown ? known.NoticedAt : ChooseFrame();
        threats[threat] = (noticedAt, frame);
        return frame >= noticedAt;
    }

    bool IsGone(int lastThere) => frame - lastThere > NewAfter;

    /// <summary>Chooses the frame in which a new threat is noticed. Some never are.</summary>
    int ChooseFrame() => dice.NextDouble() < overlooked ? int.MaxValue : frame + dice.Next(Quickest, Slowest + 1);
}
