using static Sound.Effects.Beasts;
using Sound.Music;
using Sound.Synth;

namespace Sound.Effects;

/// <summary>Sounds of things that are pulled, turned, dropped and played: on quays, behind curtains, in cellars.</summary>
public static class Household
{
    public static readonly Effect[] All =
    [
        // quay and hotel
        new("gurgle", Kind.Spell, Takes: 4,
            t => t.Scatter(seconds: 1.3, [20, 50, 26, 60], () => t.Bubble(t.Between(260, 1000), t.Between(0.015, 0.05)) * t.Between(0.3, 1))
                + t.Pink(1.3).Band([500, 1100, 500], 1.2).Shape(t.Drift(0.9, 24)).Level() * 0.6),
        new("flood", Kind.Spell, Takes: 2, t =>
            t.Crush(seconds: 2.6, perSecond: 40, sparse: 0.6).Low([300, 1500, 3400, 1900, 700]).Shape([0, 0.6, 1, 0.6, 0.2, 0]).Level() * 1.6
                + t.Scatter(seconds: 2.3, [10, 90, 70], () => t.Bubble(t.Between(220, 1700), t.Between(0.015, 0.07)) * Math.Pow(t.Between(0.2, 0.8), 2))),
        new("keys", Kind.Thing, Takes: 5,
            t => t.Scatter(seconds: 0.57, [36, 29, 12],
                () => (Struck.Sheet(t, t.Between(1370, 2600), ring: 0.18, dense: 0.13, dull: 0.25) + t.Noise(0.003).High(3500).Decay(0.003) * 0.08) * t.Between(0.1, 1))),
        new("luggage", Kind.Spell, Takes: 3,
            t => t.Ticks(1.5, [95, 67, 95], jitter: 0.6).Resonate(Body.Plank, t.Vary(824), 0.083).Shape([0, 0.8, 1, 0.6, 0]).Level()
                + t.Ticks(1.5, perSecond: 470, jitter: 0.9).Band(2090, 0.5).Shape([0, 0.7, 1, 0.7, 0]).Level() * 0.15
            + t.Pink(1.5).Band(690, 0.8).Shape(t.Drift(0.5, 40)).Shape([0, 0.7, 1, 0]).Level() * 1.9),
        new("chain", Kind.Thing, Takes: 4,
            t => t.Scatter(0.84, [56, 30, 10], () => (Struck.Sheet(t, t.Between(1190, 2260), 0.062, 0.6, 0.01) + t.Noise(0.004).High(2000).Decay(0.004) * 0.75) * t.Between(0.1, 1))
                + t.Pink(0.9).Band(900, 0.6).Level() * 0.05),
        new("spoon", Kind.Thing, Takes: 4, t => // twice against the rim of a cup
        {
            Wave Clink(double hz) => Struck.Sheet(t, hz, ring: 0.3, 0.31, 0.25) + Struck.Sheet(t, hz * 0.62, 0.12, 0.4, 0.6) * 0.4 + t.Noise(0.005).High(2200).Decay(0.005) * 0.8;
            double cup = t.Vary(2250, 0.12);
            return Clink(cup) + Clink(cup * 1.02).At(t.Between(0.07, 0.13)) * t.Between(0.2, 0.5);
        }),
        new("organ_chord", Kind.Spell, Takes: 3, t => Pipes(t, 2.2, [116.5, 174.6, 233.1, 293.7, 349.2]).Room(seconds: 3, wet: 0.6, brightness: 0.5)),
        new("sail", Kind.Thing, Takes: 3, t => // the wind lets go of it, and takes it again
            Row((int)t.Between(2, 5), i => Outdoors.Flap(t, t.Between(0.22, 0.42)).At(i * t.Between(0.22, 0.34)) * t.Between(0.5, 1))
                + Things.Creak(t, seconds: 0.4, [90, 240]).At(0.4) * 0.12),

        // stage
        new("curtain", Kind.Thing, Takes: 3,
            t => t.Scatter(0.9, [6, 109, 15], () => Struck.Sheet(t, t.Between(1700, 3100), ring: 0.03, dense: 0.3, dull: 0.1) * t.Between(0.05, 0.5)) * 0.03 // rings on a rod
                + Cloth(t, 0.9)),
        new("trapdoor", Kind.Thing, Takes: 4,
            t => (Guns.Latch(t, hz: 520) * 0.6 + t.Strike(Body.Plank, t.Vary(105), ring: 0.25, hard: 0.5).At(0.09) + t.Noise(0.15).Low([1500, 400]).Decay(0.14).Level().At(0.09)
                + Things.Creak(t, seconds: 0.25, [60, 140]).At(0.03) * 0.3).Room(seconds: 0.8, wet: 0.3, brightness: 0.35)),
        new("front_fall", Kind.Blast, Takes: 3, t => // plywood on hollow boards, and the echo of the hall
            (((t.Noise(1.1).Low([t.Vary(2200), 450, 240, 220]).Decay(0.8, attack: 0.006).Level()
                + t.Crush(seconds: 0.5, perSecond: 90, sparse: 2.5).Band([1300, 500], 0.4).Shape([1, 0.4, 0.1, 0]).Level() * 0.4).Drive(2)
                + Breaking.Boom(t, seconds: 2.6, hz: 68) * 1.3) * 0.6).Drive(1.6).Room(seconds: 2, wet: 0.16, brightness: 0.3)
            + Row(6, i => (t.Noise(0.08).Low(t.Between(700, 1600)).Decay(0.07).Level() + t.Strike(Body.Plank, t.Between(150, 420), ring: 0.04, hard: 0.5) * 0.3) // then its battens
                .At(0.2 + i * t.Between(0.07, 0.14)) * t.Between(0.05, 0.22))),
        new("brass_line", Kind.Spell, Takes: 5, t => // a long brass wire that is struck
        {
            double hz = new[] { 329.6, 392.0, 493.9, 587.3, 698.5 }[(int)(t.Next() * 5)];
            return (t.Pluck(1.5, hz / 2, 0.95, 2).Level() + t.Pluck(1.5, hz * 1.002, 0.9, 1.4).Level() * 0.6 + t.Strike(Body.Bar, hz * 2, 0.7, 0.95) * 0.35).Bell(2300, 6, 0.8)
                .Drive(1.6).Room(seconds: 1, wet: 0.15, brightness: 0.5);
        }),
        new("kettledrum", Kind.Hit, Takes: 3, t => // felt on a skin, a copper bowl, and a long echo: cut short, it would sound like a bass guitar
            (t.Strike(Struck.Twice(() => 1.03, 0.8, (0.86, 0.5, 0.15), (1, 1, 1), (1.5, 0.85, 0.85), (1.98, 0.7, 0.7), (2.44, 0.5, 0.55), (2.9, 0.4, 0.45), (3.9, 0.3, 0.3)),
                t.Vary(98, 0.01), ring: 5.2, hard: 0.35)
                + t.Noise(0.08).Low(t.Vary(1100)).Decay(0.06, 0.005).Level() * 1.1 + t.Pink(0.2).Band(t.Vary(230), 0.7).Decay(0.15, 0.005).Level() * 1.6).Room(1.8, wet: 0.3, 0.4)),
        new("rope_cut", Kind.Thing, Takes: 3, t => // strand by strand, then the rest at once
        {
            double sawn = t.Between(0.13, 0.32), rope = t.Between(0.8, 1.25);
            return t.Ticks(sawn, [300, 900], jitter: 0.8).Band(t.Vary(2900) * rope, 0.8).Shape([0.5, 1, 0]).Level() * 0.6
                + (t.Pluck(0.5, t.Vary(72) * rope, 0.8, ring: 0.3).Level() + t.Pink(0.3).Band([700 * rope, 2300 * rope, 1100], 1.1).Shape([0, 1, 0]).Level() * 0.8).At(sawn - 0.01);
        }),
        new("page_tear", Kind.Thing, Takes: 4, t => // slow or quick
        {
            double seconds = t.Between(0.45, 0.95), paper = t.Between(0.8, 1.25);
            return t.Ticks(seconds, [70, t.Vary(1370, 0.25), 70], jitter: 0.43).Band([t.Vary(1560) * paper, 4140 * paper], 0.7).Shape(t.Drift(0.43, (int)(75 * seconds)))
                .Shape([0.3, 0.9, 1, 0.2, 0]).Level()
                + t.Noise(seconds * 0.55).Band(2500 * paper, 0.6).Shape([0, 1, 0.6, 0]).Level() * 0.09;
        }),

        new("ropes_run", Kind.Thing, Takes: 3, t => // hemp over a wheel: hissing fibres, rattling strands, a knocking wheel
        {
            double seconds = t.Vary(0.75, 0.12);
            return (t.Pink(seconds).Band([900, t.Vary(2300), 2000, 800], 1.3).Shape(t.Drift(0.35, 34)).Level()
                + t.Ticks(seconds, [60, t.Vary(330), 260, 60], jitter: 0.3).Band([900, t.Vary(2300), 1000], 0.8).Level() * 0.4
                + t.Ticks(seconds, [9, t.Vary(32), 26, 8], jitter: 0.2).Resonate(Body.Plank, t.Vary(420), 0.04).Level() * 0.2).High(350)
                .Shape([0.04, 0.4, 1, 0.8, 0.4, 0.16, 0.05, 0.015, 0]).Level()
                + (t.Pink(0.2).Low(500).Decay(0.16, attack: 0.006).Level() + t.Strike(Body.Plank, t.Vary(130), ring: 0.08, hard: 0.3) * 0.4).At(seconds * 0.85) * 0.12;
        }),
        new("coins", Kind.Thing, Takes: 4, t => t.Scatter(0.5, [22, 30, 8], () => Struck.Sheet(t, t.Between(1900, 3600), ring: 0.14, dense: 0.2, dull: 0.2) * t.Between(0.2, 1))),
        new("eat", Kind.Thing, Takes: 4, t => // takes of different length
        {
            double pace = t.Between(0.27, 0.4), mouth = t.Between(0.85, 1.2);
            return Row((int)t.Between(3, 7),
                i => (t.Crush(0.22, t.Between(130, 260), 3).Mouth("aeu", mouth).Shape([0.2, 1, 0.5, 0]).Level() + Hits.Squish(t, 0.25, mouth).At(0.05) * t.Between(0.3, 0.7))
                .At(i * pace + t.Between(0, 0.05)) * (t.Between(0.7, 1) * (1 - 0.12 * i)));
        }),

        // what rolls and falls
        new("log_roll", Kind.Spell, Takes: 2, t => // uneven, as of wood over roots
            (t.Ticks(2.4, [70, 49, 70], jitter: 0.6).Resonate(Body.Plank, t.Vary(420), 0.083)
                .Shape(new Curve([.. Enumerable.Range(0, 25).Select(i => i % 3 == 0 ? 0.35 : t.Between(0.7, 1))])).Level()
                + t.Pink(2.4).Band(350, 0.8).Shape(t.Drift(0.5, 50)).Level() * 1.9
                + t.Noise(2.4).Low(150).Low(150).Shape(t.Drift(0.3, 25)).Level() * 0.6).Shape([0.1, 0.6, 1, 0.9, 0])),
        new("great_step", Kind.Hit, Takes: 4, t => // a huge leg on planks
            (t.Noise(0.7).Low([900, 230]).Decay(0.6).Level() * 1.3 + t.Pink(0.6).Low([200, 80]).Decay(0.6).Level()).Drive(2).Room(seconds: 1, wet: 0.15, brightness: 0.3)
                + t.Crush(seconds: 0.6, perSecond: 90, sparse: 2.6).Band([900, 500], 0.4).Decay(0.6).Level().At(0.02) * 0.3),
        new("trunk_fall", Kind.Hit, Takes: 4, t => // leather over wood: the trunk lands and tips over, its contents follow, and the hall echoes
        {
            Wave Land() => t.Noise(0.35).Low([t.Vary(2200), 380, 180]).Decay(0.3, attack: 0.005).Level() + t.Pink(0.4).Low([240, 90]).Decay(0.4, attack: 0.012).Level() * 0.8;
            return ((Land() + Land().At(t.Between(0.2, 0.3)) * t.Between(0.3, 0.55) + Breaking.Boom(t, seconds: 1.8, hz: 90)).Drive(1.6)
                + t.Scatter(0.6, [40, 14], () => (t.Noise(0.02).Band(t.Between(500, 2500), 1).Decay(0.018).Level() + t.Strike(Body.Plank, t.Between(300, 1100), 0.03, 0.7) * 0.3)
                    * t.Between(0.05, 0.35)).At(0.03) * 1.6).Room(seconds: 1.8, wet: 0.2, brightness: 0.3);
        }),
        new("finger_fall", Kind.Blast, Takes: 3, t =>
            ((t.Noise(0.5).Low([1300, 300]).Decay(0.4, 0.012).Level() * 1.3 + Hits.Squish(t, 0.35, 0.5) * 0.5).Drive(2) + Breaking.Boom(t, 1.5, hz: 58) * 1.3).Room(1.6, 0.2, 0.3)),
        new("arm_fall", Kind.Blast, Takes: 3, t => // a clap of skin, then the weight
            (((t.Noise(1.1).Low([t.Vary(1900), 360, 240, 220]).Decay(0.8, attack: 0.006).Level() + t.Noise(0.06).Band(1300, 0.5).Decay(0.05, attack: 0.003).Level()
                + t.Crush(0.5, 90, 2).Band([1000, 400], 0.4).Shape([1, 0.4, 0.1, 0]).Level() * 0.3).Drive(2) + Breaking.Boom(t, 2.8, 90)) * 0.6).Drive(1.6).Room(2, wet: 0.2, 0.3)
            + Hits.Squish(t, 0.5, 0.6).At(0.1) * 0.35),
        new("plates", Kind.Thing, Takes: 4, t => // a stack of plates
            t.Scatter(0.8, [16, 22, 8], () => (Struck.Sheet(t, t.Between(1000, 2100), t.Between(0.06, 0.2), dense: 0.3, 0.35, 0.85) + t.Noise(0.004).High(1800).Decay(0.004) * 0.6
                + t.Strike(Body.Stone, t.Between(420, 800), ring: 0.03, hard: 0.7) * 0.4) * t.Between(0.15, 1))),
        new("slide", Kind.Thing, Takes: 3, t => // somebody slides on grease
        {
            double seconds = t.Between(0.55, 0.8), hz = t.Between(0.85, 1.2);
            return t.Pink(seconds).Band([t.Vary(700) * hz, 1600 * hz, 500 * hz], 1).Shape([0.2, 1, 0.5, 0]).Level() + Hits.Squish(t, seconds * 0.7, 0.8 * hz) * 0.7;
        }),

        // machines
        new("steam_whistle", Kind.Spell, Takes: 1,
            t => (Row(3, i => t.Sine(2.2, new Curve([0.94, 1, 1, 0.985, 0.9]).Times(new[] { 466.2, 587.3, 698.5 }[i]))
                + t.Saw(2.2, new Curve([0.94, 1, 1, 0.985, 0.9]).Times(new[] { 466.2, 587.3, 698.5 }[i])).Low(1500) * 0.3) * 0.4 + t.Noise(2.2).Band(2400, 0.5) * 0.4)
                    .Shape([0, 1, 1, 0.9, 0.8, 0]).Level().Room(seconds: 2.6, wet: 0.5, brightness: 0.4)),
        new("metronome", Kind.Thing, Takes: 2,
            t => (t.Strike(Body.Plank, t.Vary(1150, 0.02), ring: 0.035, hard: 0.95) + t.Strike(Body.Plate, t.Vary(2300, 0.02), ring: 0.02, hard: 0.95) * 0.3
                + t.Noise(0.03).Band(1300, 0.6).Decay(0.02).Level() * 0.6).Drive(2).Room(seconds: 0.5, wet: 0.12, brightness: 0.4)),
        new("coil", Kind.Spell, Takes: 4, t => // sparks, since a steady hum would sound like a mosquito
            t.Ticks(0.9, [t.Vary(120), 156, 120], jitter: 0.82).Band(t.Vary(2260), 1.2).Shape(t.Drift(0.8, 36)).Shape([0.4, 1, 0.8, 0.6, 0]).Level()
                + t.Scatter(0.9, perSecond: 53, () => t.Noise(0.012).High(1500).Decay(0.01) * t.Between(0.2, 1)) + t.Noise(0.9).High(2500).Shape([0.3, 1, 0.7, 0]).Level() * 0.2),
        new("trolley_pass", Kind.Blast, Takes: 2, t => // four axles over each joint of the rails
            (Row(5, joint => Row(4,
                axle => (t.Strike(Body.Plate, t.Vary(210), ring: 0.09, 0.6) * 0.5 + t.Noise(0.08).Low([1900, 400]).Decay(0.07).Level()).At(new[] { 0, 0.09, 0.26, 0.35 }[axle]))
                    .At(0.05 + joint * 0.46))
            + t.Pink(2.4).Low([300, 700, 1300, 700, 300]).Level() * 0.6 + t.Noise(2.4).Band([2600, 3100, 2400], 9).Level() * 0.15).Shape([0, 0.3, 1, 0.35, 0]).Drive(2.5).High(45)),
        new("organ_horn", Kind.Spell, Takes: 3, t => Pipes(t, 1.4, [87.3, 130.8, 174.6, 220, 261.6]).Room(seconds: 1.8, wet: 0.4, brightness: 0.4)),
        new("pipe_knock", Kind.Thing, Takes: 3, t =>
            (Struck.Sheet(t, t.Vary(293), ring: 0.66, dense: 0.83, 0.06, 0.9) + t.Noise(0.02).Band(2000, 0.6).Decay(0.015) + t.Noise(0.08).Low(500).Decay(0.06).Level() * 0.06)
                .Room(seconds: 1.6, wet: 0.1, brightness: 0.4)),
        new("wheel_turn", Kind.Thing, Takes: 4,
            t => Row(8, i => (Struck.Sheet(t, t.Vary(950, 0.15), 0.027, 0.45, 0.03) + t.Noise(0.008).Band(3420, 0.6).Decay(0.008) * 0.2).At(i * 0.095)).Level() * 0.6 // a pawl
                + (Things.Creak(t, seconds: 0.35, [60, t.Vary(170, 0.4), t.Vary(240, 0.3)]) + Things.Creak(t, 0.35, [t.Vary(240, 0.3), 100]).At(0.36) * t.Between(0.5, 1)).Low(2600)
                    .Room(seconds: 0.5, wet: 0.4, brightness: 0.4) * 0.8
                + t.Pink(0.8).Low(400).Shape([0, 1, 0.6, 1, 0]).Level() * 0.3),
        new("great_pump", Kind.Blast, Takes: 1,
            t => Row(4, i => (t.Noise(0.6).Low([250, 500, 150]).Shape([0.3, 1, 0.3, 0]).Level() + t.Noise(0.2).Low(250).Decay(0.12, attack: 0.003).Level()
                + t.Noise(0.5).High(2500).Shape([0, 1, 0.5, 0]).Level().At(0.3) * 0.16).At(new[] { 0, 1.0, 1.75, 2.3 }[i]) * (0.5 + 0.16 * i)).Room(seconds: 1.2, wet: 0.14, 0.3)),
        // felt more than heard
        new("pulse", Kind.Madness, Takes: 2, t => Things.Heart(t, 0.95, 0.326).Room(seconds: 1.4, wet: 0.05, brightness: 0.2)), // the second half a beat later
    ];

    /// <summary>Blows a few pipes: each begins with a cough, and above it stand its octave and its twelfth, out of tune.</summary>
    internal static Wave Pipes(Take t, double seconds, double[] chord) => Row(chord.Length, i =>
    {
        Wave Pipe(double hz, double bright) => t.Saw(seconds, t.Vary(hz, 0.002)).Low(hz * bright, 0.9) + t.Pink(seconds).Band(hz * 2, 3) * 0.15;
        double hz = chord[i];
        return (Pipe(hz, 2.5) + Pipe(hz * 2, 3) * 0.6 + Pipe(hz * 3, 2) * 0.25 + Pipe(hz * 4, 2) * 0.3
            + t.Noise(seconds).Band(hz * 3, 1).Decay(0.12, attack: 0.01) * 0.3).Ends(0.06 + 0.02 * i, 0.1) * 0.3;
    });

    /// <summary>Moves heavy cloth: folds that rub and strike each other, and the air they take along.</summary>
    internal static Wave Cloth(Take t, double seconds) =>
        t.Ticks(seconds, [300, t.Vary(1200), 300], 0.9).Band([t.Vary(1500), t.Vary(3200), 1300], 0.7).Shape(t.Drift(0.6, (int)(seconds * 22))).Shape([0.3, 1, 0.6, 0.2, 0]).Level()
            + t.Pink(seconds).Band([t.Vary(600), t.Vary(1700), 500], 0.8).Shape(t.Drift(0.6, (int)(seconds * 22))).Shape([0.3, 1, 0.6, 0.2, 0]).Level() * 0.5
            + t.Noise(0.25).Low([420, 130]).Shape([0, 1, 0.3, 0]).Level().At(0.04) * 0.4;
}
