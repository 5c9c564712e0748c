using Sound.Synth;

namespace Sound.Music;

/// <summary>Wind instruments, keys and strings for weddings, theatres and quays.</summary>
public static class Band
{
    public static Wave Cornet(Take t, Note n) => Horn(t, n, open: 17 * n.Force, sway: 11, body: 1250);
    public static Wave FrenchHorn(Take t, Note n) => Horn(t, n, open: 8.5 * n.Force, sway: 6, body: 480);
    public static Wave Tuba(Take t, Note n) => Horn(t, n, open: 11 * n.Force, sway: 3, body: 210);

    /// <summary>Plays a horn: lips, a tube and a bell. The tone opens a moment after it has begun.</summary>
    static Wave Horn(Take t, Note n, double open, double sway, double body)
    {
        double seconds = n.Seconds + 0.1;
        var lips = t.Saw(seconds, t.Vibrato(t.Vary(n.Hz, 0.002), seconds, sway, perSecond: 5.1)) * 0.7 + t.Pink(seconds).Band(n.Hz * 3, 2) * 0.05;
        return lips.Low([n.Hz * 1.6, n.Hz * open, n.Hz * open * 0.8, n.Hz * open * 0.6], 0.8).Low(6500).High(n.Hz * 0.7).Bell(body, 5, 1).Drive(1.2)
            .Shape(Soloists.Lean(t, n)).Ends(Math.Min(0.045, n.Seconds * 0.3), 0.1) * (0.75 * n.Touch);
    }

    public static Wave Flute(Take t, Note n)
    {
        double seconds = n.Seconds + 0.1;
        var path = t.Vibrato(n.Hz, seconds, cents: 16, perSecond: 5.2);
        return (t.Sine(seconds, path) + t.Sine(seconds, path.Times(2)) * (0.1 + 0.3 * n.Force) + t.Sine(seconds, path.Times(3)) * 0.08 + t.Pink(seconds).Band(n.Hz * 2, 1) * 0.1)
            .Shape(Soloists.Lean(t, n)).Ends(Math.Min(0.07, n.Seconds * 0.4), 0.1) * (0.75 * n.Touch);
    }

    public static Wave Bassoon(Take t, Note n) => Reed(t, n, width: 0.14, open: 9, body: 480);
    public static Wave BassClarinet(Take t, Note n) => Reed(t, n, width: 0.5, open: 7, body: 260);

    /// <summary>Plays a bagpipe: three drones and a chanter share one bag.</summary>
    public static Wave Bagpipe(Take t, Note n) => Reed(t, n, width: 0.09, open: 16, body: 1100);

    static Wave Reed(Take t, Note n, double width, double open, double body)
    {
        double seconds = n.Seconds + 0.1;
        return (t.Square(seconds, t.Vibrato(n.Hz, seconds, cents: 6, 5), width) * 0.5 + t.Pink(seconds).Band(n.Hz * 4, 1) * 0.03).Low(Math.Min(6000, n.Hz * open * (0.5 + n.Force)))
            .High(n.Hz * 0.6).Bell(body, 6, 1).Shape(Soloists.Lean(t, n)).Ends(Math.Min(0.04, n.Seconds * 0.4), 0.1) * n.Touch;
    }

    /// <summary>Plays a spinet: every note is nearly equally loud, and one also hears the key come back up.</summary>
    public static Wave Spinet(Take t, Note n)
    {
        double ring = Math.Clamp(2.2 * Math.Pow(220 / n.Hz, 0.5), 0.6, 3.5);
        var strings = t.Pluck(Math.Min(n.Seconds + 0.3, ring), n.Hz, 0.95, ring).Level() + t.Pluck(Math.Min(n.Seconds + 0.3, ring), n.Hz * 2.001, 0.95, ring * 0.7).Level() * 0.4;
        return ((strings.High(n.Hz * 0.8).Bell(2600, 5, 0.8) + t.Noise(0.006).High(2500).Decay(0.006) * 0.25).Hold(n.Seconds, 0.08)
            + t.Noise(0.01).Band(1500).Decay(0.01).At(n.Seconds) * 0.05) * (0.7 * (n with { Force = 0.5 + 0.3 * n.Force }).Touch);
    }

    public static Wave Vibraphone(Take t, Note n)
    {
        double seconds = Math.Min(n.Seconds + 1.4, 5);
        return (t.Strike(new Body((1, 1, 1), (4, 0.22, 0.4), (10, 0.05, 0.1)), n.Hz, ring: 4, hard: 0.35).Shape(1) + t.Noise(0.01).Low(900).Decay(0.01) * 0.1)
            .Hold(seconds, 0.4).Shape(new Curve([.. Enumerable.Range(0, (int)(seconds * 11) + 2).Select(i => i % 2 == 0 ? 1 : 0.55)])) * n.Touch;
    }

    public static Wave Xylophone(Take t, Note n) =>
        (t.Strike(new Body((1, 1, 1), (3, 0.5, 0.5), (6.2, 0.25, 0.25)), n.Hz, ring: 0.32, hard: 0.9) + t.Noise(0.006).Band(2400, 0.7).Decay(0.006) * 0.35) * n.Touch;
    public static Wave Celesta(Take t, Note n) =>
        (t.Strike(new Body((1, 1, 1), (2, 0.3, 0.6), (4.1, 0.12, 0.25)), n.Hz, Math.Clamp(1400 / n.Hz, 0.7, 2.4), 0.55) + t.Noise(0.012).Low(700).Decay(0.012) * 0.12) * n.Touch;

    /// <summary>Plays a glass that is stroked with a wet finger: the tone grows slowly, and trembles, since it is two that are nearly equal.</summary>
    public static Wave Glass(Take t, Note n)
    {
        double seconds = n.Seconds + 1.2;
        return (t.Sine(seconds, n.Hz) + t.Sine(seconds, n.Hz * 1.0025) * 0.7 + t.Sine(seconds, n.Hz * 2.32) * 0.05 + t.Sine(seconds, n.Hz * 2.001) * 0.14
            + t.Pink(seconds).Band(n.Hz, 12) * 0.1)
            .Ends(Math.Min(0.4, n.Seconds * 0.45), 1.1) * (0.5 * n.Touch);
    }

    /// <summary>Plays paper over a comb.</summary>
    public static Wave Comb(Take t, Note n)
    {
        double seconds = n.Seconds + 0.06;
        return (t.Throat(seconds, t.Vibrato(n.Hz, seconds, cents: 20, perSecond: 5.4), rough: 0.03).Mouth("uo", size: 1.1).Level() * 0.5
            + t.Saw(seconds, t.Vibrato(n.Hz, seconds, cents: 20, perSecond: 5.4)).Drive(3).Band(1900, 0.7) * 0.5).Ends(0.04, 0.06) * (0.8 * n.Touch);
    }

    /// <summary>Plays a banjo: short strings over a skin.</summary>
    public static Wave Banjo(Take t, Note n) =>
        (t.Pluck(seconds: 0.9, n.Hz, 0.65 + 0.2 * n.Force, ring: 0.45).High(170).Bell(650, 6, 1).Bell(2400, 5, 1).Level() + t.Noise(0.012).Band(1800).Decay(0.012) * 0.3) * n.Touch;

    /// <summary>Plays a steam whistle.</summary>
    public static Wave SteamWhistle(Take t, Note n)
    {
        double seconds = n.Seconds + 0.2;
        return ((t.Sine(seconds, [n.Hz * 0.93, n.Hz, n.Hz, n.Hz * 0.98]) + t.Sine(seconds, [n.Hz * 1.17, n.Hz * 1.26, n.Hz * 1.26, n.Hz * 1.23]) * 0.7) * 0.5
            + t.Noise(seconds).Band(n.Hz * 3, 0.6) * 0.25).Ends(0.05, 0.2) * n.Touch;
    }

    /// <summary>Plays a foghorn far away.</summary>
    public static Wave Foghorn(Take t, Note n)
    {
        double seconds = n.Seconds + 0.4;
        return (t.Saw(seconds, [n.Hz * 0.95, n.Hz, n.Hz, n.Hz * 0.9]) + t.Saw(seconds, [n.Hz * 1.42, n.Hz * 1.5, n.Hz * 1.5, n.Hz * 1.36]) * 0.4)
            .Low([n.Hz * 2, n.Hz * 6, n.Hz * 5, n.Hz * 2]).Drive(1.6).Ends(0.2, 0.4) * (0.6 * n.Touch);
    }
}
