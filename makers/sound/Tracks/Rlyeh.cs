using Sound.Music;
using Sound.Synth;

namespace Sound.Tracks;

/// <summary>The ball that nobody left, with the whole band, heard through water from above. The slow pulse in it the band does not make: the land strikes it by itself, on the first beat of some bar.</summary>
public static class Rlyeh
{
    public static Score Write()
    {
        const string leans = "Gm | Gm | Bbm/Db | Bbm/Db | Em | Em | Gm/D | D7 | Eb7 | Eb7 | Ebm/Bb | Ebm/Bb | Bm | Bm | D7 | D7b9";
        var s = new Score("explore_rlyeh_1", 92, 3, "G minor", hall: 4, chords: string.Join('|', Mansion.Waltz, Mansion.Waltz, leans, Mansion.Waltz));

        s.Add("violin", Under(Salon.Violin), loud: 0, pan: -0.2, far: 0.6).Melody(1, 4, Mansion.Tune, 0.65).Melody(17, 5, Mansion.Tune, 0.6).Melody(49, 5, Mansion.Tune, 0.65);
        s.Add("trumpet", Under(Salon.MutedTrumpet), loud: -2, pan: 0.25, far: 0.6).Melody(17, 4, Mansion.Tune, 0.6).Melody(49, 4, Mansion.Tune, 0.65);
        s.Add("piano", Under(Salon.Piano), loud: 0, pan: -0.05, far: 0.6).Figure(1, 32, "0 2+3 2+3", force: 0.6).Figure(33, 48, "0 _ _ | . 2+3 .", force: 0.5).Figure(49, 64, "0 2+3 2+3", force: 0.6);
        s.Add("bass", Under(Instruments.Pizzicato), loud: 0, far: 0.5).Figure(1, 32, "0 . .", force: 0.7).Figure(49, 64, "0 . .", force: 0.7);
        s.Add("clarinet", Under(Instruments.Clarinet), loud: -4, pan: 0.4, far: 0.6).Figure(17, 32, ". 4 3", force: 0.5).Figure(49, 64, ". 4 3", force: 0.55);
        s.Add("voice", Salon.Voice, loud: 1, pan: 0.3, far: 0.8).Melody(33, 4, "5 _ _ | 3 _ _ | b5 _ _ | 3 _ _ | #6 _ _ | #3 _ _ | 5 _ _ | 2 _ _ | 6 _ _ | 1' _ _ | 6 _ _ | 3 _ _ | #3 _ _ | #7, _ _ | 2 _ _ | 4 _ .", 0.5);
        s.Add("choir", Instruments.Choir, loud: 0, far: 1).Pad(33, 48, "234", force: 0.55).Course((33, -7), (41, 0), (48, -5));
        s.Add("metal", Instruments.BowedMetal, loud: -13, pan: -0.5, far: 0.8).Melody(13, 4, "b5 _ _ | _ _ _ | _ _ _").Melody(37, 4, "#6 _ _ | _ _ _ | _ _ _ | _ _ _").Melody(60, 4, "b5 _ _ | _ _ _ | _ _ _ | _ _ .");
        s.Add("contrabass", Instruments.Contrabass, loud: -9, far: 0.4).Pad(17, 64, "0", force: 0.6);
        s.Add("water", Salon.Surf, loud: -18, far: 0.5).Texture(1, 64);
        return s;
    }

    /// <summary>The swell lets now more through, now less.</summary>
    internal static Instrument Under(Instrument played) => (t, n) =>
    {
        var heard = played(t, n);
        return heard.Low(t.Drift(0.45, 2 + (int)n.Seconds).Times(1100)).Low(2600).Bell(420, 5, 0.9);
    };
}
