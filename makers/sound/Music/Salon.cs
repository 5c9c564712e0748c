using Sound.Synth;

namespace Sound.Music;

/// <summary>Worn instruments for dances and funerals, each played by one person.</summary>
public static class Salon
{
    /// <summary>An old upright: hard hammers, and two strings of each note that are out of tune.</summary>
    public static Wave Piano(Take t, Note n)
    {
        double ring = Math.Clamp(6 * Math.Pow(220 / n.Hz, 0.6), 0.8, 9), stiff = 0.0005 * Math.Pow(n.Hz / 220, 1.2);
        int partials = (int)Math.Clamp(7500 / n.Hz, 3, 20);
        var strings = new Body([.. Enumerable.Range(1, partials).Select(k => (
            k * Math.Sqrt(1 + stiff * k * k), Math.Abs(Math.Sin(Math.PI * k * 0.12)) / Math.Pow(k, 0.55), 1 / (1 + 0.18 * (k - 1))))]);
        var hammer = new Wave([.. Enumerable.Repeat(1f, Wave.Count((0.0017 - 0.0009 * n.Force) * Math.Sqrt(220 / n.Hz)))]).Shape([0, 1, 0]);
        var both = hammer.Resonate(strings, n.Hz * 0.9988, ring, n.Seconds + 0.2) + hammer.Resonate(strings, n.Hz * 1.0014, ring, n.Seconds + 0.2) * 0.8;
        return (both.Level(0.9) + t.Noise(0.04).Low(600).Decay(0.035) * 0.12).Hold(n.Seconds, 0.12) * n.Touch;
    }

    /// <summary>An instrument (a piano or banjo) that has lost the strings of some notes: there one hears only a dull knock.</summary>
    public static Instrument Lacking(Instrument piano, params string[] notes)
    {
        int[] gone = [.. notes.Select(Notation.Name)];
        return (t, n) => gone.Contains((int)Math.Round(69 + 12 * Math.Log2(n.Hz / 440)) % 12)
            ? (t.Strike(Body.Plank, t.Vary(190), ring: 0.05, hard: 0.3) * 0.1 + t.Noise(0.05).Low(450).Decay(0.045, attack: 0.002) * 0.16) * n.Touch
            : piano(t, n);
    }

    public static Wave Violin(Take t, Note n)
    {
        double seconds = n.Seconds + 0.15;
        var strings = t.Saw(seconds, t.Vibrato(n.Hz, seconds, cents: 17, t.Between(5.2, 5.9))) * 0.6 + t.Pink(seconds).Band(2600, 0.6) * 0.05;
        var lean = Soloists.Lean(t, n);
        return strings.Low(lean.Times(7800 * n.Force)).Low(7500).High(n.Hz * 0.7).Bell(290, 4, 2).Bell(480, 4, 2).Bell(1300, -6, 1).Bell(2500, 5, 1.2)
            .Shape(lean).Ends(Math.Min(0.09, n.Seconds * 0.4), 0.15) * n.Touch;
    }

    /// <summary>A quiet trumpet with a mute.</summary>
    public static Wave MutedTrumpet(Take t, Note n)
    {
        double seconds = n.Seconds + 0.08;
        var lips = t.Saw(seconds, t.Vibrato(n.Hz, seconds, cents: 14, perSecond: 5.4));
        return lips.High(n.Hz * 0.9).Low([n.Hz * 2, 1800 + 3200 * n.Force, 1500 + 2200 * n.Force]).Bell(1550, 9, 1.6).Bell(3000, 4, 2).Low(6500).Drive(1.2)
            .Shape(Soloists.Lean(t, n)).Ends(Math.Min(0.035, n.Seconds * 0.3), 0.08) * (0.6 * n.Touch);
    }

    /// <summary>A saw that is played with a bow: its tone slides up to the note, and trembles.</summary>
    public static Wave MusicalSaw(Take t, Note n)
    {
        double seconds = n.Seconds + 0.7;
        double[] sway = [.. t.Vibrato(n.Hz, seconds, cents: 34, t.Between(5.2, 5.8))];
        for (int i = 0; i < Math.Min(9, sway.Length); i++) sway[i] *= Math.Pow(2, -1.6 * Math.Pow(1 - i / 9.0, 2) / 12);
        var path = new Curve(sway);
        return (t.Sine(seconds, path) + t.Sine(seconds, path.Times(factor: 2)) * 0.07 + t.Pink(seconds).Band(n.Hz, 6) * 0.12)
            .Shape(Soloists.Lean(t, n)).Ends(Math.Min(0.2, n.Seconds * 0.5), 0.7) * (0.6 * n.Touch);
    }

    /// <summary>A harmonium: reeds, bellows, and feet that pump them.</summary>
    public static Wave Harmonium(Take t, Note n)
    {
        double seconds = n.Seconds + 0.12;
        int breaths = 2 + (int)(seconds * 1.6);
        var reeds = t.Square(seconds, n.Hz * 0.9994, 0.28) * 0.4 + t.Saw(seconds, n.Hz * 1.0011) * 0.35 + t.Square(seconds, n.Hz * 2.001, 0.4) * 0.1;
        return reeds.Low(Math.Min(3400, n.Hz * 7)).High(n.Hz * 0.6).Bell(900, 3, 1).Shape(t.Drift(0.12, breaths)).Ends(Math.Min(0.07, n.Seconds * 0.4), 0.12) * n.Touch;
    }

    /// <summary>A wooden pipe: half of it is breath.</summary>
    public static Wave Pipe(Take t, Note n)
    {
        double seconds = n.Seconds + 0.1;
        var path = t.Vibrato(n.Hz, seconds, cents: 11, perSecond: 4.9);
        return (t.Sine(seconds, path) + t.Sine(seconds, path.Times(factor: 2)) * 0.22 + t.Sine(seconds, path.Times(factor: 3)) * 0.1 + t.Pink(seconds).Band(n.Hz * 2, 1.5) * 0.16
            + t.Noise(0.05).Band(n.Hz * 3, 1).Decay(0.05, attack: 0.005) * 0.2)
            .Shape(Soloists.Lean(t, n)).Ends(Math.Min(0.06, n.Seconds * 0.4), 0.1) * (0.7 * n.Touch);
    }

    /// <summary>One woman who sings to herself, without words.</summary>
    public static Wave Voice(Take t, Note n)
    {
        double seconds = n.Seconds + 0.2;
        return (t.Throat(seconds, t.Vibrato(n.Hz, seconds, cents: 24, perSecond: 5.3), rough: 0.01).Mouth("uoau", size: 1.18) + t.Pink(seconds).Mouth("uo", 1.18) * 0.03).Low(5200)
            .Ends(Math.Min(0.12, n.Seconds * 0.4), 0.2).Level(0.6) * n.Touch;
    }

    /// <summary>Waves that break on rocks, one every six seconds.</summary>
    public static Wave Surf(Take t, Note n)
    {
        double seconds = n.Seconds + 3;
        double[] wave = [0.25, 0.45, 1, 0.7, 0.5, 0.35];
        var height = new Curve([.. Enumerable.Range(0, 2 + (int)seconds).Select(i => wave[(i + 4) % 6] * t.Between(0.75, 1.1))]);
        return (t.Pink(seconds).Low(height.Times(factor: 4200)).Shape(height) * 1.6 + t.Pink(seconds).Low(170) * 0.7).Ends(2.5, 3) * n.Touch;
    }
}
