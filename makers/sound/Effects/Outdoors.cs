using static Sound.Effects.Beasts;
using Sound.Synth;

namespace Sound.Effects;

/// <summary>Sounds of weather, ground and trees, and of what people have set up between them.</summary>
public static class Outdoors
{
    public static readonly Effect[] All =
    [
        // churchyard, hill and wood
        new("coffin_lid", Kind.Thing, Takes: 3,
            t => (Things.Creak(t, 0.5, [t.Vary(88), t.Vary(444), 120]) * 0.16 + t.Ticks(0.6, perSecond: 81, jitter: 0.9).Band(1540, 0.5).Shape([0, 1, 0.7, 0]).Level() * 0.19
            + (t.Noise(0.14).Low([1250, 400]).Decay(0.12).Level() + t.Strike(Body.Plank, t.Vary(141), ring: 0.15, hard: 0.5) * 2).At(0.6)).Room(seconds: 0.7, wet: 0.19, 0.35)),
        new("musket", Kind.Shot, Takes: 4, t => // the flint, the powder in the pan, then the shot
            t.Noise(0.02).Band(3200, 0.8).Decay(0.02) * 0.3 + t.Noise(0.09).Band(2600, 0.6).Shape([0, 1, 0.4, 0]).Level().At(0.015) * 0.25
                + Guns.Shot(t, size: 1.35, echo: 2).At(0.06)),
        new("snow_creak", Kind.Step, Takes: 6, t => Crunch(t) + Crunch(t).At(t.Between(0.13, 0.17)) * 0.7 + t.Pink(0.1).Low(500).Decay(0.08).Level() * 0.5),
        new("tree_crack", Kind.Hit, Takes: 3, t => // a crack along the grain
            (t.Noise(0.04).Band(t.Vary(700), 0.5).Decay(0.04).Level() * 1.6 + t.Strike(Body.Plank, t.Vary(165), ring: 0.14, hard: 0.85)).Drive(1.6)
                + t.Scatter(seconds: 0.6, [70, 50, 14, 4],
                    () => (t.Strike(Body.Plank, t.Between(420, 1500), 0.04, 0.9) + t.Noise(0.01).Band(t.Between(900, 2600), 0.7).Decay(0.01)) * Math.Pow(t.Between(0.2, 0.95), 2))
                    * 0.8
                + t.Noise(0.3).Low([900, 250]).Decay(0.25).Level() * 0.6),
        new("tree_far", Kind.Spell, Takes: 2, t => // a distant tree that breaks slowly, then falls
            (t.Scatter(seconds: 1, [3, 9, 45],
                () => (t.Strike(Body.Plank, t.Between(260, 900), 0.05, 0.9) + t.Noise(0.012).Band(t.Between(900, 2400), 0.6).Decay(0.012)) * Math.Pow(t.Between(0.3, 0.95), 2))
                .Shape([0.5, 0.8, 1, 0, 0])
                + (t.Noise(0.9).Low([2600, 300]).Decay(0.45).Level() * 0.8 + Breaking.Boom(t, seconds: 1.2, hz: 70) * 0.6
                    + t.Noise(0.8).Band([2400, 1200], 0.5).Shape([0, 1, 0.3, 0]).Level() * 0.2).At(t.Between(0.95, 1.1)))
                    .Low(2600).Room(seconds: 2, wet: 0.15, brightness: 0.3)),
        new("tree_heart", Kind.Thing, Takes: 2, t => // a heart that beats inside a tree, and the wood around it
            Things.Heart(t, 1.25, 0.24) + (t.Strike(Body.Plank, 130, ring: 0.12, hard: 0.2) + t.Strike(Body.Plank, 118, ring: 0.12, hard: 0.2).At(0.24) * 0.8).Low(900) * 0.12),

        // sand
        new("spade", Kind.Impact, Takes: 5, t => // the blade goes into sand, which slides off it again
            t.Noise(0.2).Band([t.Vary(3000), 1500], 0.5).Shape([0.1, 0.9, 1, 0.4, 0]).Level() + t.Strike(Body.Plate, t.Vary(1250), ring: 0.05, hard: 0.6).At(0.02) * 0.14
                + t.Noise(0.1).Low([420, 150]).Decay(0.1, attack: 0.02).Level() * 0.6
                + (t.Noise(0.35).Band([2300, 1200], 0.5).Shape([0, 1, 0.4, 0.15, 0]).Level() + t.Noise(0.08).Low(300).Decay(0.08, 0.01).Level() * 0.5).At(t.Vary(0.36)) * 0.35),
        new("tent_fall", Kind.Spell, Takes: 2, t => // a pole breaks, and much cloth falls slowly
            t.Strike(Body.Plank, t.Vary(190), ring: 0.1, hard: 0.6) * 0.4 + Steps.Land(t, dull: 420, body: 500, gain: 8) * 0.5
                + t.Pink(1.2).Band([t.Vary(950), t.Vary(2900), 700], 1.7).Shape(t.Drift(0.45, 50)).Shape([0.5, 1, 0.7, 0.35, 0]).Level()
                + t.Noise(0.3).Low([500, 130]).Shape([0, 1, 0.35, 0]).Level().At(0.4) * 0.8),
        new("shelf_fall", Kind.Blast, Takes: 2, t => // an oak shelf and two hundred books
        {
            Wave Book() => t.Noise(0.09).Low(t.Between(450, 1100)).Decay(0.08, attack: 0.003).Level() + t.Strike(Body.Plank, t.Between(130, 380), ring: 0.06, hard: 0.5) * 0.7;
            return ((t.Strike(Body.Plank, t.Vary(92), ring: 0.2, hard: 0.6) + t.Noise(0.3).Low([2600, 500]).Decay(0.28).Level() * 1.3).Drive(2) + Breaking.Boom(t, 0.7, 75) * 0.3
                + t.Scatter(0.9, [18, 14, 4], () => Book() * t.Between(0.3, 0.9)).At(0.08) + t.Pink(0.8).Band([3000, 1600], 0.6).Shape([0, 1, 0.3, 0]).Level().At(0.15) * 0.2);
        }),
        new("gust", Kind.Spell, Takes: 4, t =>
        {
            double seconds = t.Between(1.5, 2.5), hz = t.Between(0.75, 1.3);
            return t.Pink(seconds).Band([200 * hz, t.Vary(560) * hz, t.Vary(720) * hz, 260], 1.1).Shape([0, t.Between(0.4, 1), 1, t.Between(0.4, 0.9), 0.2, 0])
                .Shape(t.Drift(0.45, 26)).Level()
                + t.Pink(seconds).Low([90, 240, 100]).Shape([0, 0.8, 1, 0.4, 0]).Level() * 0.4
                + t.Pink(seconds).Band([1500, t.Vary(2600), 1500], 0.8).Shape([0, 0.6, 1, 0.3, 0]).Level() * 0.12;
        }),
        new("sandglass", Kind.Spell, Takes: 2, t => // turned over in two heaves, then running sand
        {
            Wave Heave() => t.Pink(0.8).Band([t.Vary(600), 1150, 960, 420], 2.8).Shape([0.2, 1, 0.6, 0.1, 0]).Level();
            return Heave() + Heave().At(0.65) * 0.9 + t.Noise(1.3).Band([3000, 3900, 3000], 0.5).Shape([0, 1, 0.3, 1, 0]).Level() * 0.12
                + (t.Noise(0.2).Low([1500, 300]).Decay(0.18, attack: 0.004).Level() + t.Strike(Body.Plank, t.Vary(90), ring: 0.15, hard: 0.4) * 0.6).At(1.35) * 0.9
                + t.Noise(1.6).Band([3900, t.Vary(3300), 4000], 0.5).Shape([0, 1, 0.9, 0.7, 0.4, 0]).Shape(t.Drift(0.15, 60)).Level().At(1.2) * 0.02;
        }),
        new("star_fall", Kind.Spell, Takes: 1, t => // as long as the fall: it swells, sinks and burns
            (t.Pink(0.75).Low([300, 700, 2600]).Shape([0.3, 0.5, 1]).Level() + t.Pink(0.75).Band([1500, 800, 420], 5).Shape([0.5, 0.7, 1]).Level() * 0.5
                + Magic.Crackle(t, 0.75, perSecond: 80).Hold(0.75, 0).Shape([0.3, 1]).Level() * 0.25).Drive(1.4).Ends(0.03, 0.06)),
        new("rattle", Kind.Creature, Takes: 3, t => // a rattlesnake
            t.Ticks(1.4, [24, t.Vary(141)], jitter: 0.11).Band(6920, 0.3).Level()
                + t.Noise(1.4).Band(6000, 0.8).Shape(new Curve([.. Enumerable.Range(0, 40).Select(i => i % 2 == 0 ? 1 : 0.1)])).Level() * 1.2),

        // marsh
        new("splash", Kind.Spell, Takes: 4, t => // the splash, the water that falls back, and late drops, all of it rather dark
            t.Crush(seconds: 0.8, perSecond: 45, sparse: 0.5).Band([1100, t.Vary(950), 1500], 0.4).Low(5000).Shape([0.5, 1, 0.38, 0.15, 0]).Level() * 1.2
                + t.Pink(0.3).Low([700, 250]).Decay(0.25, attack: 0.006).Level() * 0.8
                + Hits.Squish(t, 0.45, 0.8) * 0.5 + Hits.Squish(t, 0.4, 1.2).At(0.3) * 0.25
                + t.Scatter(seconds: 1.1, [110, 45, 8], () => t.Bubble(t.Between(350, 2200), t.Between(0.008, 0.03)) * Math.Pow(t.Between(0.2, 0.7), 2)).At(0.05)),
        new("frogs_dive", Kind.Spell, Takes: 4, t => // one frog cries, and all leap
            (Places.Croak(t, t.Vary(1300)) * 0.8 + Places.Croak(t, t.Vary(1700)).At(0.1) * 0.6).Hold(0.4, 0.5)
                + t.Scatter(0.6, [6, 22, 6], () => (t.Bubble(t.Between(330, 800), t.Between(0.05, 0.09)) + t.Noise(0.09).Band([2600, 1200], 0.6).Decay(0.08, 0.002).Level() * 0.5)
                    * t.Between(0.4, 1)).At(0.12)),
        // a single note
        new("reed_whistle", Kind.Spell, Takes: 1,
            t => (Whistle(t, 1.5, t.Vibrato(1175, 1.5, cents: 14, 5)) + t.Noise(1.5).Band(2350, 5).Shape([1, 0.4, 0.4, 0.3]) * 0.12).Ends(0.03, 0.2).Room(seconds: 2.4, 0.5, 0.5)),

        // ice
        new("frost_petal", Kind.Thing, Takes: 5,
            t => t.Ticks(0.34, [800, 560, 80], jitter: 0.9).Band(t.Vary(3000), 0.65).Shape([0.4, 1, 0.5, 0]).Level() * 0.64
                + t.Scatter(seconds: 0.25, perSecond: 52, () => Struck.Sheet(t, t.Between(1100, 6000), ring: 0.25, dense: 0.4, dull: 0.3) * t.Between(0.1, 0.6))),
        new("ice_crack", Kind.Hit, Takes: 4, t => // high tones first, the low one last, as on a frozen lake
            t.Noise(0.012).High(1500).Decay(0.012) + Row(5, i => t.Strike(Body.Glass, t.Between(900, 3200), ring: 0.06, hard: 0.95).At(i * t.Between(0.02, 0.06)) * 0.5)
                + t.Sine(0.5, [2400, 900, 420, 300]).Decay(0.45).At(0.02) * 0.35 + t.Noise(0.3).Low([2400, 500]).Decay(0.25).Level() * 0.7),
        new("fifth", Kind.Thing, Takes: 1, t => // a wet finger on a glass: the one note that the Ice City's music leaves out
            (t.Sine(3.4, [392, 392]) + t.Sine(3.4, [784.5, 783.5]) * 0.6 + t.Sine(3.4, [1571, 1565]) * 0.15).Shape([0, 0.7, 1, 0.8, 0.4, 0]).Level() * 0.7),
        new("gate_groan", Kind.Spell, Takes: 3, t => // heavy iron on a dry pin: it sticks and slips
            ((t.Ticks(1.5, [25, t.Vary(245, 0.4), t.Vary(37, 0.3), t.Vary(320, 0.4), 25], jitter: 0.45).Resonate(Body.Plank, t.Vary(750, 0.2), 0.03)
                .Shape(t.Drift(0.56, 46)).High(1000).Level()
                + t.Crush(seconds: 1.5, perSecond: 300, sparse: 4).Band(1800, 0.5).Level() * 0.8).Shape([0.1, 1, 0.6, 1, 0]).Level()
                + t.Pink(1.5).Low(300).Shape([0, 0.6, 1, 0.4, 0]).Level() * 0.12).Room(seconds: 1.1, wet: 0.08, brightness: 0.4)),
        new("pop", Kind.Thing, Takes: 3, t =>
            (t.Noise(0.012).Decay(0.01) * 2.2 + t.Noise(0.12).Low([8000, 900]).Drive(5.7).Decay(0.09).Level()).Room(seconds: 1.2, wet: 0.3, brightness: 0.4)),
    ];

    static Wave Crunch(Take t) => t.Crush(seconds: 0.24, perSecond: 340, sparse: 2.4).Band([t.Vary(4500), 5900], 1).Shape([0.2, 1, 0.6, 0]).Level();

    /// <summary>Flaps a cloth in the wind.</summary>
    internal static Wave Flap(Take t, double seconds) =>
        t.Pink(seconds).Band([t.Vary(520), t.Vary(1500), 700], 0.7).High(230).Shape([0, 1, 0.25, 0.6, 0.15, 0]).Level()
            + t.Ticks(seconds, [200, 900, 250], jitter: 0.95).Band(t.Vary(2600), 0.6).Shape([0, 1, 0.4, 0.6, 0]).Level() * 0.35;
}
