using static Sound.Effects.Beasts;
using Sound.Synth;

namespace Sound.Effects;

/// <summary>Bells of all kinds: on graves and ships, in hotels, trolleys and theatres.</summary>
public static class Bells
{
    public static readonly Effect[] All =
    [
        new("handbell", Kind.Interface, Takes: 1, t =>
            Row(6, i => (Ring(t, i % 2 == 0 ? 1520 : 1528, ring: 1.4, 1) + t.Noise(0.004).High(2500).Decay(0.004) * 0.4).At(0.23 * i + t.Between(0, 0.03)) * (i % 2 == 0 ? 1 : 0.7))
                .Room(seconds: 0.9, wet: 0.12, brightness: 0.5)),

        new("trolley", Kind.Interface, Takes: 1, t => // a foot gong, three times, each time nearer, and the rails
            Row(6, i => (Ring(t, 1010, ring: 2.6, 0.9) + t.Noise(0.004).High(2500).Decay(0.004) * 0.3).At(new[] { 0, 0.3, 1.4, 1.7, 2.7, 3 }[i]) * (i < 2 ? 0.25 : i < 4 ? 0.5 : 1))
                .Room(seconds: 2.5, wet: 0.03, brightness: 0.5) + t.Pink(4.6).Low([160, 260, 160]).Shape([0, 0.2, 0.5, 1, 0.2, 0]).Level() * 0.05),

        // a small bell on a string
        new("grave_bell", Kind.Thing, Takes: 3,
            t => Ring(t, t.Vary(1510, 0.04), ring: 1.1, hard: 0.8) + Ring(t, t.Vary(1510, 0.01), ring: 0.9, hard: 0.7).At(t.Between(0.2, 0.28)) * 0.5
                + Ring(t, 1500, ring: 0.7, hard: 0.6).At(t.Between(0.5, 0.6)) * 0.25),

        new("harbour_bell", Kind.Spell, Takes: 2, t => // a large bronze bell, rung by the swell
            Row(3, i => (Ring(t, 392, ring: 4.5, hard: 0.8) + Ring(t, 394, ring: 3, hard: 0.8) * 0.3 + t.Noise(0.04).Band(1400, 0.5).Decay(0.03) * 1.2)
                .At(1.15 * i + t.Between(0, 0.12)) * (1 - 0.18 * i)).Room(seconds: 2.6, wet: 0.12, brightness: 0.5)),

        new("call_bell", Kind.Thing, Takes: 3, t => // an electric bell: a hammer on a spring, hardest at first, a small gong, and its box
            Row(19, i => (Ring(t, t.Vary(1440, 0.002), ring: 1.6, hard: 1) * 0.7 + t.Noise(0.012).Band(t.Vary(900), 0.6).Decay(0.01).Level() * 0.1)
                .At(0.055 * i * t.Between(0.99, 1.01)) * (i == 0 ? 1.6 : t.Between(0.5, 0.8))).Room(seconds: 0.8, wet: 0.15, brightness: 0.5)),

        new("service_bell", Kind.Thing, Takes: 3, t => // a bell on a spring, which swings for a while
            Row(9, i => (Ring(t, t.Vary(1270, 0.002), ring: 1.4, hard: 1) + t.Noise(0.004).High(2500).Decay(0.004) * 0.4)
                .At(0.15 * i + 0.012 * i * i + t.Between(0, 0.04)) * (Math.Pow(0.78, i) * (i % 2 == 0 ? 1 : 0.55))).Room(seconds: 0.8, wet: 0.12, brightness: 0.5)),

        new("crossing_bell", Kind.Spell, Takes: 1, t => // two bells in turn
            Row(8, i => (Ring(t, i % 2 == 0 ? 1130 : 960, ring: 1.5, hard: 1) + t.Noise(0.005).High(2000).Decay(0.005) * 0.4).At(0.25 * i)).Room(seconds: 0.9, wet: 0.12, 0.5)),

        new("gong", Kind.Spell, Takes: 2, t => (Swell(t, t.Vary(178, 0.03)) + t.Noise(0.05).Low(900).Decay(0.05) * 0.25)),

        new("triangle", Kind.Thing, Takes: 3, t => // a bent rod has each tone twice, along and across
        {
            var rod = Struck.Twice(() => t.Between(1.002, 1.005), 0.5, (1, 0.8, 1), (1.83, 0.9, 0.9), (2.71, 1, 0.8), (3.62, 0.7, 0.6), (4.97, 0.6, 0.5));
            return (t.Strike(rod, t.Vary(2470, 0.003), ring: 2.6, hard: 1) + t.Noise(0.006).High(2500).Decay(0.006) * 0.6).Room(seconds: 0.8, wet: 0.12, brightness: 0.6);
        }),
    ];

    /// <summary>Rings a bell: each of its tones is two that are not quite one, high ones die first, and the clapper is iron.</summary>
    /// <param name="hard">how much of the clapper is heard</param>
    internal static Wave Ring(Take t, double hz, double ring, double hard)
    {
        var bell = Struck.Twice(() => 1.0031, 0.6, (0.5, 0.5, 1.4), (1, 0.9, 1), (1.185, 0.8, 0.85), (1.5, 0.35, 0.6), (2, 1, 0.62), (2.52, 0.55, 0.4), (3.01, 0.6, 0.3),
            (4.16, 0.55, 0.22), (5.43, 0.4, 0.16), (6.79, 0.3, 0.12), (8.2, 0.25, 0.08));
        return t.Strike(bell, hz, ring, 0.6 + 0.35 * hard) + t.Noise(0.012).Band(hz * 3.3, 0.6).Decay(0.012) * (0.5 * hard);
    }

    /// <summary>Strikes sheet bronze: low tones wake up what lies above them, a little later each.</summary>
    static Wave Swell(Take t, double hz)
    {
        var all = t.Strike(Body.Plate, hz, ring: 3, hard: 0.1);
        for (int i = 0; i < 60; i++) all += t.Sine(3, hz * (1 + i * 0.186 * t.Between(0.9, 1.1))).Decay(3 * Math.Pow(1 + i, -0.19), 0.01 + 0.045 * i) * (0.4 / (1 + i));
        return all;
    }
}
