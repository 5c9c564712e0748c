using Sound.Music;

namespace Sound.Tracks;

/// <summary>A congregation behind a wall, and on this side somebody with a concertina who is always a bar behind. Under the floor there is water.</summary>
public static class Innsmouth
{
    public static Score Write()
    {
        const string hymn = "Bb | Eb | Bb/F | F7 | Gm | Cm | F7 | Bb | Gm | D7 | Gm | Eb | Bb/F | Cm | F7 | Bb", depth = "Gm | Gm | Ebm/Gb | Ebm/Gb | Bm/F# | Bm/F# | F7 | F7";
        const string verse = "1 _ 3 5 | 6 _ 4 _ | 5 _ 3 1 | 2 _ _ . | 3 _ 1 6, | 2 _ 4 6 | 5 _ 4 2 | 1 _ _ . | 3 _ 6 _ | #5 _ 7 _ | 6 _ 3 1 | 4 _ _ . | 5 _ 3 1 | 6, _ 2 4 | 4 _ 2 7, | 1 _ _ .";
        string late = verse[..verse.LastIndexOf('|')];
        var s = new Score("explore_innsmouth_1", 76, 4, "Bb major", hall: 3, chords: string.Join('|', hymn, depth, hymn));

        s.Add("choir", Instruments.Choir, loud: 0, pan: -0.1, far: 0.95).Melody(1, 4, verse, 0.6).Pad(1, 16, "12", force: 0.5).Pad(17, 24, "234", force: 0.6).Melody(25, 4, verse, 0.65).Pad(25, 40, "12", force: 0.5).Course((1, -2), (8, 0), (17, -8), (21, 0), (24, -3), (25, 0));
        s.Add("concertina", Salon.Harmonium, loud: -5, pan: 0.35, far: 0.25).Melody(2, 5, late, 0.45).Melody(26, 5, late, 0.5);
        s.Add("left hand", Salon.Harmonium, loud: -13, pan: 0.35, far: 0.25).Figure(2, 16, ". 1+2 . 1+2", force: 0.4).Figure(26, 40, ". 1+2 . 1+2", force: 0.4);
        s.Add("pluck", Instruments.Pizzicato, loud: -5, pan: 0.1, far: 0.4).Figure(5, 16, "0 . . .", force: 0.5).Figure(17, 24, "0 . . . . . 2 .", force: 0.45).Figure(25, 40, "0 . 2 .", force: 0.5);
        s.Add("voice", Salon.Voice, loud: -6, pan: -0.4, far: 0.7).Melody(17, 4, "6 _ _ _ | 3 _ 1 _ | 4 _ _ _ | b6, _ _ _ | b2 _ _ _ | #5 _ _ _ | 5 _ 4 _ | 2 _ _ .", 0.55);
        s.Add("saw", Salon.MusicalSaw, loud: -11, pan: 0.5, far: 0.9).Melody(21, 5, "b2 _ _ _ | _ _ _ _ | 4 _ _ _ | 2 _ . .", 0.5);
        s.Add("contrabass", Instruments.Contrabass, loud: -10, far: 0.4).Pad(9, 40, "0", force: 0.55);
        s.Add("water", Salon.Surf, loud: -16, pan: -0.2, far: 0.3).Texture(1, 40);
        return s;
    }
}
