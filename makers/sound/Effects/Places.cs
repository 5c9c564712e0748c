using static Sound.Effects.Backgrounds;
using static Sound.Effects.Beasts;
using Sound.Music;
using Sound.Synth;

namespace Sound.Effects;

/// <summary>Backgrounds of the lands. They loop, so no single event may stand out: the player would notice when it comes again.</summary>
public static class Places
{
    public static readonly Ambience[] All =
    [
        // churchyard and hill
        new("wire_wind", t => Wide(t, seconds: 24, (side, length) => // wind in railings and wire: three unsteady notes
            Gusts(side, length)
            + new[] { 392.0, 523, 622 }.Select(hz => side.Pink(length).Band(side.Drift(0.02, 60).Times(hz), 45).Shape(side.Drift(0.95, 80)) * 0.9).Together()
            + side.Noise(length).Band(3600, 0.8).Shape(side.Drift(0.7, 160)) * 0.05)),
        new("knitting", t =>
            Every(16, 0.5, i => Needles(t) + (i % 2 == 0 ? Needles(t).At(0.11) * 0.6 : Wave.Silence(0))) + Events(t, 16, perSecond: 3, () => Needles(t) * t.Between(0.2, 0.6))
                + Wide(t, seconds: 16, (side, length) => side.Pink(length).Low(500) * 0.01)),

        // harbour
        new("lapping", t => Wide(t, seconds: 24,
            (side, length) => side.Pink(length).Band(side.Drift(0.4, 34).Times(factor: 420), 0.8).Shape(side.Drift(0.85, 34)) * 0.9
                + side.Pink(length).Low(160).Shape(side.Drift(0.4, 10)) * 0.8)
            + Events(t, seconds: 24, perSecond: 3.2,
                () => t.Scatter(seconds: 0.3, [12, 30, 8], () => t.Bubble(t.Between(180, 900), t.Between(0.03, 0.1)) * t.Between(0.1, 0.6))
                    + t.Noise(0.25).Band([700, 1900, 900], 0.6).Shape([0, 1, 0.3, 0]).Level() * t.Between(0.05, 0.35))),
        // ropes against masts
        new("halyards", t =>
            Events(t, seconds: 28, perSecond: 2.4, () =>
                (t.Strike(Body.Plate, t.Between(900, 1700), t.Between(0.1, 0.3), hard: 0.85) + t.Strike(Body.Plank, t.Vary(260), ring: 0.08, hard: 0.6) * 0.7)
                    .Room(seconds: 0.8, wet: 0.12, brightness: 0.5) * t.Between(0.1, 1))
            + Events(t, seconds: 28, perSecond: 0.4, () => Things.Creak(t, t.Between(0.5, 0.9), [t.Between(16, 30), t.Between(30, 60), 20]) * t.Between(0.1, 0.4))
            + Wide(t, seconds: 28, (side, length) => Gusts(side, length) * 0.5)),
        new("choir", t => // a choir behind walls: the tune without the words
        {
            double[] hymn = [233, 0, 294, 349, 392, 0, 311, 0, 349, 0, 294, 233, 262, 0, 0, 0, 294, 0, 233, 196, 262, 311, 392, 0, 349, 0, 311, 262, 233, 0, 0, 0];
            var all = Stereo.Silence(36);
            for (int voice = 0; voice < 4; voice++)
                for (int i = 0; i < hymn.Length; i++)
                {
                    if (hymn[i] == 0) continue;
                    int held = 1;
                    while (i + held < hymn.Length && hymn[i + held] == 0) held++;
                    double hz = hymn[i] * new[] { 1, 0.5, 0.749, 1.0 }[voice];
                    all.Add((Audience.Sung(t, hz, held * 0.95, "aao", 0.8) + Audience.Sung(t, hz, held * 0.95, "oao", 0.9)).Low(1900).Room(seconds: 2.2, wet: 0.5, brightness: 0.3),
                        i * 0.95 + t.Between(0, 0.05), -0.3 + 0.2 * voice, 1, 1);
                }
            return all.Wrap(30.4);
        }),
        // forty clocks in step
        new("clocks", t => Every(seconds: 16, period: 0.5, i => Row(9, _ => Tick(t, t.Between(0.8, 1.4) * (i % 2 == 0 ? 1 : 0.87)).At(t.Between(0, 0.02)) * t.Between(0.2, 1)))
            + Wide(t, seconds: 16, (side, length) => side.Pink(length).Low(300) * 0.01)),
        new("pump", t => Every(seconds: 18, period: 3,
            i => Things.Creak(t, 0.8, [22, 70, 40]) * 0.5 + t.Strike(Body.Plate, t.Vary(240), ring: 0.15, hard: 0.6).At(0.85) * 0.5 + Things.Creak(t, 0.6, [50, 28]).At(1.2) * 0.35
            + t.Noise(1.2).Band([700, 1900, 1100], 0.5).Shape([0, 1, 0.7, 0.2, 0]).Level().At(0.9) * 0.6
            + t.Scatter(seconds: 1.1, [30, 20], () => t.Bubble(t.Between(400, 1500), t.Between(0.02, 0.06)) * t.Between(0.1, 0.5)).At(1))),
        new("projector", t =>
            Every(seconds: 12, period: 0.0625,
                i => (t.Strike(Body.Plate, t.Vary(1900, 0.06), ring: 0.02, 0.95) + t.Noise(0.006).Band(3400, 0.7).Decay(0.005) * 1.3) * (i % 4 == 0 ? 1 : t.Between(0.4, 0.7)))
                    + Wide(t, seconds: 12, (side, length) => side.Pink(length).Band(1400, 0.5) * 0.05)),

        // sand
        new("running_sand", t =>
            Wide(t, seconds: 24, (side, length) =>
                side.Noise(length).Band(side.Drift(0.15, 18).Times(factor: 5200), 0.9).Shape(side.Drift(0.55, 16)) * 0.8
                    + side.Noise(length).Band(2600, 0.7).Shape(side.Drift(0.8, 22)) * 0.2)
                    + Events(t, seconds: 24, perSecond: 9, () => t.Ticks(0.2, perSecond: 300, jitter: 1).Band(4300, 1).Shape([0, 1, 0]).Level() * t.Between(0.03, 0.25))),
        new("canvas", t => Events(t, seconds: 26, perSecond: 1.7, () => Outdoors.Flap(t, t.Between(0.16, 0.4)) * Math.Pow(t.Between(0.2, 1), 2))
            + Wide(t, seconds: 26, (side, length) => Gusts(side, length) * 0.6)),
        // a man who digs and fills
        new("spade", t => Every(seconds: 24, period: 3, i => (Dig(t) + t.Noise(0.1).Low(600).Decay(0.09, attack: 0.003).Level().At(0.78) * 0.29).At(t.Between(0, 0.4)))),
        // knocks behind bricks
        new("knocking", t =>
            Every(seconds: 24, period: 12, i =>
                Row(3, j => (t.Strike(Body.Plank, t.Vary(170, 0.04), ring: 0.1, hard: 0.5) + t.Noise(0.03).Low(900).Decay(0.03)).Low(1300).At(1 + j * 0.42 + t.Between(0, 0.03)))
                    .Room(seconds: 0.7, wet: 0.25, brightness: 0.25))),

        // marsh
        new("frogs", t => Events(t, seconds: 30, perSecond: 1.8, () => Trill(t, t.Vary(1450), t.Between(25, 40), t.Between(0.3, 0.9)) * t.Between(0.2, 1))
            + Events(t, 30, perSecond: 2, () => Croak(t, t.Vary(1000)) * t.Between(0.1, 0.4)) + Events(t, 30, 7, () => Trill(t, t.Vary(4500), 55, 0.12) * t.Between(0.005, 0.02))),
        new("harmonium", t => // a hymn on the harmonium of the Mission
        {
            var all = Stereo.Silence(38);
            int[][] chords = [[146, 220, 293], [130, 196, 329], [146, 220, 349], [110, 220, 277], [116, 174, 293], [130, 196, 261], [110, 164, 277], [146, 220, 293]];
            for (int i = 0; i < 16; i++)
                foreach (int hz in chords[i % 8]) all.Add(Salon.Harmonium(t, new Note(hz * 2, 1.95, 0.5)).Low(1400).Room(seconds: 1.2, wet: 0.4, 0.3), 2 * i, -0.2, 1, 1);
            return all.Wrap(32);
        }),
        new("rigging", t => Events(t, 26, 0.9, () => Things.Creak(t, t.Between(0.5, 1.2), [t.Between(14, 26), t.Between(28, 60), 18]).Room(0.6, wet: 0.12, 0.4) * t.Between(0.2, 1))
            + Events(t, seconds: 26, perSecond: 0.8, () => t.Strike(Body.Plank, t.Vary(200), ring: 0.09, hard: 0.4) * t.Between(0.1, 0.4))
            + Wide(t, seconds: 26, (side, length) => Gusts(side, length) * 0.25)),
        new("rocking", t => Every(seconds: 18, period: 2.25,
            i => (Things.Creak(t, 0.6, [35, t.Vary(400), 35]) * 0.5 + Steps.Land(t, dull: 500, 400, 6).At(0.55) * 0.8 + Things.Creak(t, 0.5, [t.Vary(400), 35]).At(1.15) * 0.35
                + Steps.Land(t, dull: 420, body: 350, gain: 6).At(1.65) * 0.6).Room(seconds: 0.7, wet: 0.3, brightness: 0.35))),

        // ice
        new("wind_organ", t =>
            Wide(t, seconds: 32, (side, length) =>
                new[] { 65.4, 130.8, 155.6, 185 }.Select((hz, i) =>
                    (side.Pink(length).Band(hz, 60).Level() + side.Pink(length).Band(hz * 2, 70).Level() * 0.5 + side.Pink(length).Band(hz * 3, 70).Level() * 0.25)
                        .Shape(side.Drift(0.95, 9 + i)) * (i == 0 ? 1 : 0.7)).Together()
            + side.Pink(length).Band(side.Drift(0.4, 50).Times(factor: 500), 0.9).Shape(side.Drift(0.6, 40)) * 0.4)),
        new("late_steps", t =>
            Events(t, seconds: 24, perSecond: 0.1, () =>
                Row(4, i => Steps.Pace(t, 0.17, Steps.Land(t, 420, 300, 2) + t.Strike(Body.Stone, t.Vary(520), 0.05, 0.5) * 0.5, Steps.Land(t, 850, 210, 1), roll: 0.2, grit: 0.3)
                    .At(i * 0.56)).Low(2600).Room(seconds: 1.8, wet: 0.12, brightness: 0.4) * t.Between(0.4, 1)) + Wide(t, 24, (side, length) => side.Pink(length).Low(220) * 0.1)),
        new("deep_wind", t =>
            Wide(t, seconds: 28, (side, length) =>
                side.Pink(length).Band(side.Drift(0.6, 60).Times(factor: 120), 1.6).Shape(side.Drift(0.6, 50)) * 2.4
                    + side.Pink(length).Band(side.Drift(0.3, 50).Times(factor: 460), 12).Shape(side.Drift(0.95, 40)) * 0.6)),
        // tones of a frozen lake
        new("ice_singing", t => Events(t, 30, 0.55, () => Sing(t).Room(3, wet: 0.5, 0.6) * t.Between(0.15, 1)) + Wide(t, 30, (side, length) => side.Pink(length).Low(200) * 0.15)),
        new("stove_ticking", t =>
            Events(t, seconds: 22, perSecond: 1.6,
                () => (Struck.Sheet(t, t.Between(900, 1900), ring: 0.04, 0.35, 0.2) + t.Noise(0.014).Band(t.Vary(2600), 0.5).Decay(0.012) * 1.2) * Math.Pow(t.Between(0.3, 1), 2))
            + Events(t, seconds: 22, perSecond: 9, () => t.Noise(0.02).Band(t.Between(900, 3000), 1).Decay(0.012) * Math.Pow(t.Next(), 2))
            + Wide(t, seconds: 22, (side, length) => side.Pink(length).Low(side.Drift(0.2, 30).Times(factor: 420)) * 0.12)),
        new("boiling", t => Wide(t, seconds: 16, (side, length) => side.Pink(length).Band(700, 0.5).Shape(side.Drift(0.3, 60)) * 0.35)
            + Events(t, seconds: 16, perSecond: 34, () => t.Bubble(t.Between(180, 950), t.Between(0.025, 0.08)) * t.Between(0.1, 1))
            + Events(t, seconds: 16, perSecond: 1, () => t.Strike(Body.Plate, 620, ring: 0.06, hard: 0.6) * t.Between(0.05, 0.2))),
        new("slow_breathing",
            t => Every(24, 6, i => Breath(t, "uoa").At(0.2) * 0.8 + (Breath(t, "aou") + t.Throat(1.4, [90, 80], 1).Mouth("u", 0.8).Shape([0, 1, 0]).Level() * 0.08).At(2.4))),
        new("penguins", t =>
            Events(t, 28, perSecond: 0.8, () => Row((int)t.Between(2, 6), i => Quack(t, 226, 0.18, 2.4, 3170).At(i * 0.3)).Room(seconds: 1.4, wet: 0.25, 0.6) * t.Between(0.1, 0.8))
                + Events(t, 28, perSecond: 3, () => t.Noise(0.05).Low(1200).Decay(0.04) * t.Between(0.05, 0.25)) + Wide(t, 28, (side, length) => side.Pink(length).Low(260) * 0.1)),
        // sleeping dogs, one of which dreams of running
        new("dogs_asleep", t =>
            Events(t, seconds: 26, perSecond: 1.6, () =>
                (t.Pink(1.3).Mouth("eu", t.Between(0.9, 1.3)).Shape([0, 1, 0.4, 0]).Level()
                    + (t.Next() < 0.3 ? t.Throat(0.5, [190, 240, 180], rough: 0.3).Mouth("m", 1).Shape([0, 1, 0]).Level().At(0.4) * 0.3 : Wave.Silence(0))) * t.Between(0.2, 0.8))),
        // breath, and a tail on straw
        new("one_dog", t => Every(seconds: 24, period: 4,
            i => t.Pink(1.3).Mouth("eu", size: 1.1).Shape([0, 1, 0.4, 0]).Level().At(t.Between(0, 0.2)) * 0.8
                + (i % 3 == 1 ? Row(5, j => t.Noise(0.05).Low(700).Decay(0.04).At(2 + j * 0.16)) * 0.7 : Wave.Silence(0)))),
        new("needle_in_groove",
            t => Every(15.6, 0.78, i => (t.Noise(0.008).Band(1900, 0.6).Decay(0.008, attack: 0.001) * 0.9 + t.Noise(0.012).Band(900, 0.7).Decay(0.012).At(0.03) * 0.7).At(0.2))
                + Wide(t, seconds: 15.6, (side, length) => side.Pink(length).Band(2100, 0.4) * 0.01)
                + Events(t, seconds: 15.6, perSecond: 30, () => t.Noise(0.003).Band(t.Between(1500, 4000), 0.7).Decay(0.002) * Math.Pow(t.Next(), 3))),

        // deep
        new("bubbles", t => Events(t, seconds: 26, perSecond: 1.3,
            () => t.Scatter(t.Between(0.4, 1.4), [9, 26, 12], () => t.Bubble(t.Between(150, 800), t.Between(0.03, 0.1)) * t.Between(0.1, 0.7)) * t.Between(0.3, 1))
                + Wide(t, seconds: 26, (side, length) => side.Pink(length).Low(side.Drift(0.3, 12).Times(factor: 190)) * 0.5)),

        // stage
        new("canvas_breath",
            t => Wide(t, seconds: 30, (side, length) => side.Pink(length).Band(side.Drift(0.3, 12).Times(factor: 240), 1.1).Shape(side.Drift(0.9, 11)) * 1.4)
                + Events(t, seconds: 30, perSecond: 0.5, () => Outdoors.Flap(t, 0.5).Low(900) * t.Between(0.05, 0.25))
                + Events(t, 30, perSecond: 0.25, () => Audience.Cough(t, t.Between(95, 220)).Low(1700).Room(seconds: 1.6, wet: 0.5, brightness: 0.3) * t.Between(0.04, 0.14))),
        new("ropes", t => Events(t, seconds: 26, perSecond: 0.8, () =>
            (t.Ticks(0.8, [22, t.Vary(149), 22], jitter: 0.45).Resonate(Body.Plank, t.Vary(1020), 0.02).Shape(t.Drift(0.5, 20)).High(900).Level() * 0.14
                + (t.Strike(Body.Plank, t.Vary(300), ring: 0.06, hard: 0.5) + Steps.Land(t, dull: 500, body: 400, gain: 6)).At(0.75)).Room(0.7, wet: 0.38, 0.4) * t.Between(0.2, 1))
            + Wide(t, seconds: 26, (side, length) => side.Pink(length).Low(200) * 0.03)),
        new("tuning", t => Events(t, seconds: 30, perSecond: 1.5, () => // an orchestra that tunes
        {
            double hz = new[] { 220.0, 440, 440, 440, 293.7, 659.3, 587.3, 880 }[(int)(t.Next() * 8)],
                seconds = t.Between(1, 3.4);
            var player = new Instrument[] { Salon.Violin, Soloists.Viola, Soloists.Cello, Instruments.Clarinet }[(int)(t.Next() * 4)];
            return player(t, new Note(hz * t.Between(0.985, 1.012), seconds, t.Between(0.4, 0.7))).Room(seconds: 1.6, wet: 0.4, brightness: 0.4) * t.Between(0.2, 0.8);
        })),

        // cellars
        // a lamp that hums a B
        new("lamp_hum", t =>
            Wide(t, seconds: 18, (side, length) =>
                new[] { 61.7, 123.5, 246.9, 370.4, 493.9 }.Select((hz, i) => side.Pink(length).Band(hz, 70).Level().Shape(side.Drift(0.3, 12)) * (1 / (1 + i * 0.8)))
                    .Together()) + Events(t, seconds: 18, perSecond: 5, () => t.Noise(0.004).High(2500).Decay(0.004) * t.Between(0.02, 0.12))),
        // steps without a door at their end
        new("on_the_stairs",
            t => Events(t, seconds: 32, perSecond: 0.09,
                () => Row(5, i => (Steps.Pace(t, toe: 0.13, Steps.Land(t, 640, 590, 10) + t.Strike(Body.Plank, t.Vary(180), 0.06, 0.4) * 0.3, Steps.Land(t, 560, 590, 10) * 0.8,
                    roll: 0.15, grit: 0.3) + Things.Creak(t, 0.3, [90, 220]) * 0.15).Low(2200).At(i * t.Between(0.62, 0.7))).Room(seconds: 0.8, wet: 0.12, brightness: 0.3))
                        + Wide(t, seconds: 32, (side, length) => side.Pink(length).Low(220) * 0.06)),
        new("trolleys_overhead", t => // heard through the ceiling: two axles over each joint, and singing rails
        {
            Wave Axle() => t.Noise(0.16).Low([700, 250]).Decay(0.12, attack: 0.003).Level() + t.Strike(Body.Plate, t.Vary(330), ring: 0.16, hard: 0.5) * 0.3;
            Wave Car(double joint) => (t.Pink(7).Band(210, 0.7).Shape(t.Drift(0.5, 90)).Level() * 0.45
                + Row((int)(6 / joint), i => (Axle() + Axle().At(0.14) * 0.9).At(0.3 + i * joint))).Drive(1.6);
            return Every(seconds: 36, period: 9, i => Car(t.Between(0.56, 0.68)).Shape([0, 0.6, 1, 0.6, 0]).Room(seconds: 1.4, wet: 0.3, brightness: 0.3))
                + Events(t, seconds: 36, perSecond: 0.5, () => t.Bubble(t.Between(700, 1700), 0.06).Room(seconds: 1.6, wet: 0.4, brightness: 0.4) * t.Between(0.02, 0.07));
        }),
        new("two_hundred_hum", t => // many quiet voices in no common key
        {
            var all = Stereo.Silence(30);
            for (int i = 0; i < 60; i++)
            {
                double hz = new[] { 87.3, 110, 130.8, 174.6, 220, 261.6 }[(int)(t.Next() * 6)] * t.Between(0.988, 1.012),
                    seconds = t.Between(2, 4.5);
                all.Add(Audience.Hummed(t, hz, seconds, t.Between(0.95, 1.3)).Shape([0, 1, 0.8, 0]).Low(900), t.Between(0, 24), t.Between(-0.8, 0.8), 0.4, 0.5);
            }
            return all.Wrap(24);
        }),

        // nights
        new("sleepers_breath",
            t => Every(30, 10, i => (Breath(t, "uoa") * 0.8 + Breath(t, "oua").At(0.9) * 0.8 + Breath(t, "aou").At(4) + Breath(t, "ouu").At(5)).Room(seconds: 3, wet: 0.3, 0.3))
                + Wide(t, seconds: 30, (side, length) => side.Pink(length).Low(80) * 0.2)),
        new("whispering", t =>
            Events(t, seconds: 24, perSecond: 0.9, () => Madness.Whisper(t, (int)t.Between(3, 7)).Room(seconds: 1.4, wet: 0.4, brightness: 0.6) * t.Between(0.15, 0.8))
                + Wide(t, seconds: 24, (side, length) => side.Pink(length).Low(240) * 0.04)),
    ];

    static Wave Breath(Take t, string mouth) => t.Pink(1.7).Mouth(mouth, size: 1.6).High(800).Shape([0, 0.6, 1, 0.5, 0]).Level();
    static Wave Needles(Take t) => Struck.Sheet(t, t.Vary(2300, 0.12), ring: 0.025, dense: 0.3, dull: 0.2) + t.Noise(0.016).Band(t.Vary(3000), 0.6).Decay(0.014) * 1.2;
    static Wave Dig(Take t) => t.Crush(seconds: 0.275, perSecond: 580, sparse: 2.6).Band([t.Vary(2180) * 0.6, 2180], 0.73).Shape([0.1, 0.6, 1, 0]).Level();
    static Wave Trill(Take t, double hz, double perSecond, double seconds) =>
        t.Sine(seconds, hz).Shape(new([.. Enumerable.Range(0, (int)(seconds * perSecond * 4)).Select(i => new[] { 0, 1, 0.7, 0 }[i % 4])])).Shape([0, 0.6, 1, 1, 0]);

    internal static Wave Croak(Take t, double hz)
    {
        Wave Half(double rate) => t.Square(0.2, [rate * 0.8, rate, rate * 0.9], 0.12);
        return (Half(t.Vary(79)).Band(hz, 4) + Half(t.Vary(79)).Band(hz * 2.4, 4) * 0.6).Shape([0.2, 1, 0.8, 0]).Level();
    }

    /// <summary>Sends a crack through a sheet of ice: high tones arrive first.</summary>
    static Wave Sing(Take t) =>
        t.Sine(0.9, [t.Between(2600, 4600), 900, 420, 300, 260]).Decay(0.9, attack: 0.002) * 0.7
            + t.Sine(0.7, [t.Between(1900, 3300), 700, 340]).Decay(0.6, attack: 0.002).At(t.Between(0.02, 0.12)) * 0.4;
}
