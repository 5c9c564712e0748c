using Sound.Synth;

namespace Sound.Music;

/// <summary>Drums, and other instruments that have no notes. Parts use them with <see cref="Part.Beat"/>.</summary>
public static class Percussion
{
    public static Wave Snare(Take t, Note n) =>
        (t.Strike(Body.Skin, t.Vary(190, 0.02), ring: 0.09, hard: 0.7) * 0.6 + t.Noise(0.14).Band(t.Vary(3300), 0.4).Decay(0.05 + 0.08 * n.Force, 0.001).Level() * 0.8) * n.Touch;
    public static Wave FieldDrum(Take t, Note n) =>
        (t.Strike(Body.Skin, t.Vary(128, 0.02), ring: 0.16, hard: 0.6) + t.Noise(0.12).Band(t.Vary(2100), 0.5).Decay(0.1, attack: 0.001).Level() * 0.45) * n.Touch;

    /// <summary>A drum that is played with the fingers: hard strokes are low, soft ones high.</summary>
    public static Wave HandDrum(Take t, Note n)
    {
        double hz = n.Force > 0.55 ? 96 : n.Force > 0.4 ? 185 : 290;
        return (t.Strike(Body.Skin, t.Vary(hz, 0.03), ring: 0.16, hard: 0.35) + t.Noise(0.02).Band(hz * 6, 0.7).Decay(0.015) * 0.35) * n.Touch;
    }

    public static Wave Tambourine(Take t, Note n) =>
        (t.Scatter(0.06 + 0.1 * n.Force, perSecond: 90, () => t.Strike(Body.Coin, t.Between(4200, 8200), ring: 0.07, hard: 0.95) * t.Between(0.2, 0.8)).Hold(0.35, 0.1)
            + t.Noise(0.02).Band(900, 0.7).Decay(0.02) * 0.4) * (0.6 * n.Touch);
    public static Wave Spoons(Take t, Note n) =>
        (t.Strike(Body.Coin, t.Vary(2600, 0.05), ring: 0.035, hard: 0.9) + t.Strike(Body.Plank, t.Vary(1300, 0.05), ring: 0.025, hard: 0.9) * 0.8
            + t.Strike(Body.Coin, t.Vary(2900, 0.05), ring: 0.03, hard: 0.9).At(0.018) * 0.5) * n.Touch;
    public static Wave Woodblock(Take t, Note n) =>
        (t.Strike(Body.Plank, t.Vary(n.Force > 0.55 ? 1150 : 890, 0.01), ring: 0.04, hard: 0.95) + t.Noise(0.004).High(1800).Decay(0.004) * 0.4) * n.Touch;
    public static Wave Keys(Take t, Note n) =>
        t.Scatter(0.05 + 0.12 * n.Force, perSecond: 80, () => t.Strike(Body.Coin, t.Between(2900, 6500), ring: 0.08, 0.95) * t.Between(0.2, 0.9)).Hold(0.4, 0.1) * (0.5 * n.Touch);
    public static Wave Gourd(Take t, Note n) => t.Noise(0.09).Band(t.Vary(5200), 1).Shape([0, 0.4, 1, 0.2, 0]).Level() * n.Touch;
    public static Wave Barrel(Take t, Note n) =>
        (t.Strike(Body.Plank, t.Vary(86, 0.02), ring: 0.22, hard: 0.35) + t.Noise(0.05).Low(900).Decay(0.05) * 0.5 + t.Sine(0.2, [120, 66]).Decay(0.2, 0.002) * 0.5) * n.Touch;
    public static Wave Timpani(Take t, Note n) =>
        (t.Strike(new Body((1, 1, 1), (1.5, 0.8, 0.85), (1.98, 0.6, 0.7), (2.44, 0.4, 0.5), (2.9, 0.25, 0.4)), n.Hz, ring: 1.5, hard: 0.35)
            + t.Noise(0.06).Low(700).Decay(0.05) * 0.5) * n.Touch;

    public static Wave Cymbal(Take t, Note n) =>
        (t.Noise(1.6).High(3800).Decay(0.5 + 0.9 * n.Force, attack: 0.002) * 0.5
            + Enumerable.Range(0, 14).Aggregate(Wave.Silence(0), (all, i) => all + t.Sine(1.2, 640 * (1 + 0.47 * i * t.Between(0.97, 1.03))).Decay(0.9) * 0.06)) * n.Touch;

    /// <summary>A copper coil that crackles between two beats.</summary>
    public static Wave Coil(Take t, Note n) => t.Ticks(0.11, perSecond: 120, jitter: 0.05).Band(t.Vary(2900), 0.5).Drive(6).Shape([0.5, 1, 0.6, 0]).Level() * (0.7 * n.Touch);
}
