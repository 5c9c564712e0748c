using Sound.Synth;

namespace Sound.Music;

/// <summary>Solo strings. A long note grows louder towards its middle and fades.</summary>
public static class Soloists
{
    public static Wave Cello(Take t, Note n) => Bowed(t, n, bright: 2900, hair: 1900)
        .Bell(100, 3, 2).Bell(185, 5, 2.5).Bell(245, 4, 3).Bell(420, 4, 2).Bell(620, 3, 3).Bell(1300, -6, 1).Bell(2300, 6, 1.2);

    public static Wave Viola(Take t, Note n) => Bowed(t, n, bright: 3400, hair: 2300)
        .Bell(225, 5, 2.5).Bell(350, 4, 3).Bell(610, 4, 2).Bell(1150, 4, 2).Bell(1700, -5, 1.5).Bell(2700, 5, 1.2);

    /// <summary>Returns how strongly a note is played from its beginning to its end. Short notes have one strength.</summary>
    public static Curve Lean(Take t, Note n) => n.Seconds < 0.5 ? 1 : [t.Between(0.75, 0.9), t.Between(1.1, 1.2), t.Between(1, 1.1), t.Between(0.6, 0.75)];

    /// <summary>A bowed string: the finger slides in from a little below, the bow bites, and the tone opens towards the middle of the note.</summary>
    static Wave Bowed(Take t, Note n, double bright, double hair)
    {
        double seconds = n.Seconds + 0.3, edge = bright * (0.5 + n.Force);
        double[] finger = [.. t.Vibrato(n.Hz, seconds, n.Seconds > 0.5 ? 19 : 8, t.Between(4.9, 5.6))];
        for (int i = 0; i < Math.Min(4, finger.Length); i++) finger[i] *= Math.Pow(2, -0.35 * Math.Pow(1 - i / 4.0, 2) / 12);
        bool isLong = n.Seconds > 0.6;
        var bow = t.Saw(seconds, new Curve(finger)) * 0.75 + t.Pink(seconds).Band(hair, 0.6).Shape([1, 0.45, 0.35, 0.3, 0.3, 0.25]) * 0.2;
        return bow.Low(isLong ? [edge * 0.55, edge, edge * 0.9, edge * 0.5] : edge).Low(7500).High(n.Hz * 0.7).Shape(isLong ? [0.7, 1, 0.92, 0.62] : 1)
            .Ends(Math.Min(0.08, n.Seconds * 0.3), 0.3) * (0.8 * n.Touch);
    }
}
