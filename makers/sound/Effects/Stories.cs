using Sound.Synth;

namespace Sound.Effects;

/// <summary>Sounds of the small stories.</summary>
public static class Stories
{
    public static readonly Effect[] All =
    [
        new("telephone", Kind.Interface, Takes: 1, t => // two long rings
            Enumerable.Range(0, 2)
                .Select(ring => Enumerable.Range(0, 16).Select(i => (t.Strike(Body.Bell, t.Vary(i % 2 == 0 ? 1480 : 1560, 0.004), ring: 0.3, hard: 0.5) * 0.5).At(0.052 * i))
                .Together().At(1.5 * ring)).Together().Room(seconds: 0.8, wet: 0.5, brightness: 0.25)),

        new("music_box", Kind.Interface, Takes: 1, t => // four bars that slow down
            new (double At, double Hz)[]
                {
                    (0, 880), (0.3, 1108.7), (0.6, 1318.5), (1.25, 1174.7), (1.6, 987.8), (2.35, 1108.7), (2.8, 880), (3.3, 740), (4.1, 831), (4.8, 987.8), (5.6, 880),
                }
                .Select(note => (t.Strike(Body.Glass, note.Hz, ring: 1.1, hard: 0.5) * 0.6 + t.Pluck(seconds: 0.6, note.Hz, bright: 0.6, ring: 0.4) * 0.3).At(note.At))
                .Together().Room(seconds: 0.9, wet: 0.6, brightness: 0.3)),

        new("knocking", Kind.Interface, Takes: 1, t => // three knocks, a pause, and one more
            new[] { 0, 0.28, 0.56, 1.5 }.Select(at => (t.Strike(Body.Plank, t.Vary(210), ring: 0.07, hard: 0.75) + t.Noise(0.02).Band(t.Vary(1100), 0.5).Decay(0.016).Level() * 0.9
                + t.Noise(0.05).Low(500).Decay(0.05).Level() * 0.5).At(at) * t.Between(0.85, 1)).Together().Room(seconds: 1.2, wet: 0.35, brightness: 0.4)),

        new("door_call", Kind.Hit, Takes: 3, t => // fists on boards, and a rattling latch
            new[] { 0, 0.2, 0.42, 0.6 }.Select(at => (t.Strike(Body.Plank, t.Vary(150), ring: 0.06, hard: 0.6) * 0.8 + t.Noise(0.05).Band(t.Vary(600), 0.4).Decay(0.04).Level()
                + t.Noise(0.12).Low(350).Decay(0.1).Level() * 0.8 + Struck.Sheet(t, t.Vary(1700), ring: 0.05, dense: 0.2, dull: 0.2).At(0.03) * 0.25).At(at) * t.Between(0.8, 1))
                .Together().Level().Drive(2.5).Room(seconds: 0.6, wet: 0.35, brightness: 0.4)),
    ];
}
