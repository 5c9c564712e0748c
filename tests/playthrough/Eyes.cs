/// <summary>Sees all that comes, at once; or as people do, a moment later, and in a crowd not even half of it.</summary>
sealed class Eyes(Random dice, bool isHuman)
{
    const int Quickest = 15, Slowest = 24; // frames from the sight of something to the finger on the key
    const int Gone = 15;                   // frames after which it is another one: shots are used again
    const int Forgets = 600;
    const float Overlooked = 0.25f, Crowded = 0.07f, MostOverlooked = 0.6f;

    readonly Dictionary<object, (int Understood, int Last)> known = [];
    int frame;
    float overlooked;

    /// <summary>Begins a frame.</summary>
    /// <param name="others">who wants his attention</param>
    public void Open(int others)
    {
        if (++frame % Forgets == 0)
            foreach (var (threat, glance) in known)
                if (frame - glance.Last > Gone) known.Remove(threat); // else it would keep whole zones in memory
        overlooked = Math.Min(MostOverlooked, Overlooked + Crowded * (others - 1));
    }

    /// <summary>Tells whether he has seen a threat by now. It is asked again and again while that lasts.</summary>
    public bool See(object threat)
    {
        if (!isHuman) return true;
        int understood = known.TryGetValue(threat, out var glance) && frame - glance.Last <= Gone ? glance.Understood
            : dice.NextDouble() < overlooked ? int.MaxValue : frame + dice.Next(Quickest, Slowest + 1);
        known[threat] = (understood, frame);
        return frame >= understood;
    }
}
