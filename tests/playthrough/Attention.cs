/// <summary>Tells which threats the bot has noticed: each at once; or as people do, a moment later, and in a crowd not even half of them.</summary>
sealed class Attention(Random dice, bool isHuman)
{
    const int Quickest = 15, Slowest = 24; // frames between the sight of a threat and the reaction to it
    const int Gone = 15; // frames out of sight after which a threat counts as a new one, since shots are reused
    const int Forgets = 600; // frames after which old threats are removed from memory
    const float Overlooked = 0.25f, Crowded = 0.07f, MostOverlooked = 0.6f; // the share that is overlooked: with one enemy, more for each other one, and at most

    readonly Dictionary<object, (int Understood, int Last)> known = []; // the frame in which a threat is noticed, and the last one in which it was there
    int frame;
    float overlooked;

    /// <param name="enemies">how many are alive</param>
    public void BeginFrame(int enemies)
    {
        frame++;
        if (frame % Forgets == 0)
            foreach (var (threat, glance) in known)
                if (frame - glance.Last > Gone) known.Remove(threat); // else it would keep old zones in memory
        overlooked = Math.Min(MostOverlooked, Overlooked + Crowded * (enemies - 1));
    }

    /// <summary>Tells whether the bot has noticed a threat by now. It has to be asked in each frame while the threat lasts.</summary>
    public bool HasNoticed(object threat)
    {
        if (!isHuman) return true;
        bool isKnown = known.TryGetValue(threat, out var glance) && frame - glance.Last <= Gone;
        int understood = isKnown ? glance.Understood : ChooseFrame();
        known[threat] = (understood, frame);
        return frame >= understood;
    }

    /// <summary>Chooses the frame in which a new threat is noticed. Some never are.</summary>
    int ChooseFrame() => dice.NextDouble() < overlooked ? int.MaxValue : frame + dice.Next(Quickest, Slowest + 1);
}
