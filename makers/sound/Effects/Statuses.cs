using Sound.Synth;

namespace Sound.Effects;

/// <summary>Sounds of effects that begin to act on a body, and the small things of a fight.</summary>
public static class Statuses
{
    public static readonly Effect[] All =
    [
        new("acid_hiss", Kind.Spell, Takes: 6, t => // foam on cloth, with little hiss, since it may be heard often
            t.Noise(0.65).Band([t.Vary(6100), 2090], 1.3).Shape([0.6, 1, 0.6, 0.3, 0]).Level() + Magic.Crackle(t, 0.5, perSecond: 266).Shape([0.6, 1, 0.5, 0]) * 0.45
            + t.Scatter(seconds: 0.4, [60, 20], () => t.Bubble(t.Between(700, 2600), t.Between(0.006, 0.02)) * t.Between(0.1, 0.5)) * 0.17),

        new("ignite", Kind.Thing, Takes: 6, t => // a gulp of air, then a burning sleeve
            t.Pink(0.5).Low([90, t.Vary(420), 240, 120]).Shape([0, 0.5, 1, 0.6, 0.35, 0.2, 0]).Level()
            + t.Noise(0.9).Band([500, t.Vary(1300), 900], 0.5).Shape([0, 0.7, 1, 0.6, 0.45, 0.4, 0.35, 0.2, 0]).Shape(t.Drift(0.6, 16)).Level() * 0.5
            + Magic.Crackle(t, 0.9, perSecond: 60).Hold(0.9, 0).Shape([0.3, 1, 0.9, 0.8, 0.6, 0]).Level()),

        new("sicken", Kind.Thing, Takes: 4, t => // a gulp
            t.Bubble(t.Between(150, 240), 0.16) + t.Bubble(t.Between(190, 330), 0.13).At(t.Between(0.1, 0.15)) * 0.8
                + t.Pink(0.34).Mouth("uo", t.Vary(0.9)).Shape([0, 1, 0.4, 0]).Level() * 0.5 + Hits.Squish(t, 0.2, 0.8).At(0.05) * 0.4),

        new("bleed", Kind.Thing, Takes: 5, t => // drops on the floor
            Hits.Squish(t, 0.16) + t.Crush(seconds: 0.16, perSecond: 150, sparse: 1.6).Band([900, t.Vary(1300), 600], 0.4).Shape([1, 0.7, 0]).Level() * 0.8
            + Beasts.Row(3, i => (t.Bubble(t.Between(266, 950), t.Between(0.04, 0.08)) * 0.35 + t.Pink(0.03).Band(t.Vary(1400), 0.6).Decay(0.03).Level() * 0.3)
                .At(0.15 + 0.11 * i + t.Between(0, 0.04)) * (1 - 0.25 * i))),

        new("chill", Kind.Thing, Takes: 4, t => // a breath in the cold
            t.Pink(0.4).Band([t.Vary(1300), t.Vary(3200)], 1.2).Shape([0.2, 1, 0.4, 0]).Level() * 0.7
                + t.Ticks(0.45, [120, 50, 14], jitter: 0.9).Resonate(Body.Glass, t.Vary(2300), 0.04).Shape([0.6, 1, 0.5, 0.2]).Level() * 0.6),

        new("current", Kind.Spell, Takes: 8, t => // an electric arc: a tearing buzz and snaps
            t.Ticks(0.4, [t.Vary(110), t.Vary(320), 90], jitter: 0.5).Band(t.Vary(2600), 0.8).Drive(6).Shape([1, 0.5, 0.9, 0.2, 0]).Level() * 0.8
            + t.Noise(0.03).High(1800).Decay(0.03) * 1.2 + t.Noise(0.02).High(2500).Decay(0.02).At(t.Between(0.1, 0.2)) * 0.9),

        new("weaken", Kind.Spell, Takes: 5, t => // a low string that is loosened
            t.Pluck(seconds: 0.9, t.Vary(98), bright: 0.3, ring: 0.6).Low([2200, 300]).Level() * 0.8 + t.Pluck(seconds: 0.9, t.Vary(92), 0.2, 0.5).At(0.09).Low(900).Level() * 0.8
            + t.Pink(0.5).Band([420, 140], 1.2).Shape([0, 1, 0.4, 0]).Level() * 0.35),

        new("daze", Kind.Spell, Takes: 3, t => // a blow heard from inside the head
            t.Strike(Body.Skin, t.Vary(120), ring: 0.25, hard: 0.3) * 0.8 + t.Strike(Body.Bell, t.Vary(1250), ring: 1.1, hard: 0.4).Shape([0.6, 1, 0.5, 0.2, 0]) * 0.5
            + t.Strike(Body.Bell, t.Vary(1310), ring: 0.9, hard: 0.3).At(0.03) * 0.35),

        new("heal", Kind.Spell, Takes: 4, t => // three notes of a music box in a warm breath
            t.Strike(Body.Bar, 587, ring: 0.6, hard: 0.5) * 0.6 + t.Strike(Body.Bar, 740, ring: 0.6, hard: 0.5).At(0.09) * 0.6 + t.Strike(Body.Bar, 880, 0.9, 0.5).At(0.18) * 0.7
            + t.Pink(0.7).Band([500, 900, 600], 1.4).Shape([0, 0.6, 1, 0.4, 0]).Level() * 0.3),

        new("strengthen", Kind.Spell, Takes: 3, t => // buttons, and two rising notes
            Guns.Latch(t, hz: 700) * 0.3 + t.Pluck(seconds: 0.8, 147, bright: 0.7, ring: 0.9).Level() * 0.7 + t.Pluck(seconds: 0.8, 220, bright: 0.7, 0.9).Level().At(0.1) * 0.8),

        new("shield_up", Kind.Spell, Takes: 3, t => // humming glass and wire
            t.Strike(Body.Glass, t.Vary(1700), ring: 0.5, hard: 0.7) * 0.5 + t.Fm(0.8, [110, t.Vary(165)], 2.01, [0.4, 2.2, 0.8]).Shape([0, 1, 0.6, 0]).Level() * 0.6
            + Magic.Crackle(t, 0.4, perSecond: 70) * 0.4),

        new("teleport", Kind.Spell, Takes: 4, t => // air that claps together, and an echo
            t.Noise(0.05).Low(t.Vary(1900)).Decay(0.06) + t.Sine(0.3, [t.Vary(140), 48]).Decay(0.27, attack: 0.001) * 0.9
            + (t.Pink(0.7).Band([t.Vary(3400), 1100, 320], 1.3).Shape([0.8, 1, 0.45, 0.2, 0]).Level() * 0.7 + t.Strike(Body.Glass, t.Vary(1400, 0.1), 0.5, 0.4).At(0.03) * 0.2)
                .Room(seconds: 0.8, wet: 0.3, brightness: 0.6)),

        new("freeze", Kind.Spell, Takes: 3, t => // ice that grows and creaks
            t.Ticks(0.9, [160, 40, 12], jitter: 0.9).Resonate(Body.Glass, t.Vary(1900), 0.05).Shape([0.5, 1, 0.7, 0.4]).Level()
            + t.Noise(0.8).High([7000, 3000]).Shape([0, 1, 0.3, 0]) * 0.2 + t.Strike(Body.Stone, t.Vary(420), ring: 0.1, hard: 0.8).At(0.5) * 0.6),

        new("vanish", Kind.Madness, Takes: 3, t => t.Pink(0.8).Band([1800, 700, 260], 1.2).Shape([0.3, 1, 0.4, 0])),

        new("casing", Kind.Step, Takes: 8, t => // a cartridge case that falls on boards, bounces and rolls
            t.Strike(Body.Coin, t.Vary(4200, 0.15), ring: 0.12, hard: 0.9) + t.Strike(Body.Coin, t.Vary(4600, 0.15), ring: 0.08, hard: 0.9).At(t.Between(0.09, 0.14)) * 0.5
            + t.Strike(Body.Plank, t.Vary(700), ring: 0.03, hard: 0.7) * 0.4),

        new("gun_empty", Kind.Hit, Takes: 4, t => // the hammer and the trigger, clear enough to be heard among shots
            Struck.Sheet(t, t.Vary(1290), 0.05, 0.35, 0.3) * 0.8 + t.Strike(Body.Plank, t.Vary(390), 0.04, 0.7) * 0.44 + t.Noise(0.012).Band(1500, 0.5).Decay(0.012).Level() * 0.6
            + t.Crush(seconds: 0.11, perSecond: 190, sparse: 2).Band([1700, 2900], 0.6).Shape([0.3, 1, 0.6]).Level().At(0.02) * 0.77
            + (Struck.Sheet(t, t.Vary(1680), ring: 0.04, dense: 0.35, dull: 0.3) + t.Strike(Body.Plank, t.Vary(545), ring: 0.03, hard: 0.6) * 0.44).At(t.Vary(0.13)) * 0.4),

        new("magic_shot", Kind.Spell, Takes: 6, t => // a thump of air with a bright tail
            (t.Noise(0.07).Band(t.Vary(1500), 0.5).Decay(0.07) * 1.4 + t.Pink(0.3).Low([t.Vary(1600), 300]).Decay(0.26).Level() * 0.9
                + t.Sine(0.2, [t.Vary(230), 80]).Decay(0.16, attack: 0.002) * 0.35).Drive(1.6)
            + t.Noise(0.5).Band([t.Vary(3800), 1300], 1.1).Decay(0.45, attack: 0.01).Level() * 0.5
            + t.Scatter(seconds: 0.3, [60, 15], () => t.Strike(Body.Glass, t.Between(1500, 4200), t.Between(0.08, 0.25), hard: 0.7) * t.Between(0.03, 0.14))),
    ];
}
