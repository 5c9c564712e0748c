using Sound.Music;

namespace Sound.Tracks;

/// <summary>
/// The last fight against Dagon: a hymn that comes in with the tide, a concertina that is always a bar behind the choir, and a wireless. The middle is calm. Notation: see Part.cs.
/// </summary>
public static class LongCall
{
    /// <summary>The versions for the parts of the fight: the tide alone; with the choir; with the concertina too; a quiet one; and the last, without the choir.</summary>
    public static IEnumerable<Cast> All
    {
        get
        {
            string[] tide = ["surf", "wireless", "drums", "small drum", "low bows", "waves", "foghorn", "bell", "contrabass", "saw"],
                choir = [.. tide, "choir"];
            return Cast.Of(Write(), tide, choir, [.. choir, "concertina", "violin"], ["surf", "wireless", "concertina", "violin", "saw", "bell", "contrabass"],
                ["surf", "wireless", "drums", "low bows", "foghorn", "concertina", "violin", "bell", "contrabass"]);
        }
    }

    static Score Write()
    {
        const string hymn = "Dm | Dm | Bb | F/A | Gm | Gm | A7 | A7 | Dm | Dm | C | Bb | Gm | Bbm/Db | A7 | A7",
            swell = "Dm | Dm | Ebm/Bb | Ebm/Bb | G#m/B | G#m/B | A7 | A7b9",
            still = "Dm | Dm | Dm | Dm | Fm/C | Fm/C | Fm/C | Fm/C | G#m/B | G#m/B | Ebm/Bb | Ebm/Bb | Dm | Dm | A7b9 | A7b9";
        const string tune = "1 _ 5 | 5 _ 4 | 4 _ 3 | 1' _ 5 | 6 _ 4 | 1 _ 4 | 5 _ #7 | 5 _ _ | 1 _ 5 | 1' _ 5 | 7 _ 2' | 1' _ 6 | 6 _ 4 | 6 _ 3 | 2 _ #7, | 5 _ _",
            verse = "5 _ 3 | 1 _ 3 | 3 _ 6 | 1' _ 3' | 4 _ 6 | 4 _ 2 | #7, _ 2 | 5 _ _ | 3 _ 1 | 5 _ 1' | 7 _ 4 | 6 _ 1' | 6 _ 4 | b1' _ 6 | 2' _ #7 | 5 _ _",
            answer = "5 _ _ | 1' _ _ | b2' _ _ | _ _ _ | #6 _ _ | _ _ _ | #7 _ _ | _ _ _",
            summons = "1 _ _ | 5 _ _ | 6 _ _ | _ _ _ | #4 _ _ | _ _ _ | 5 _ _ | _ _ _";
        const string morse = "0 0 0 . 0 _ | . 0 _ . 0 _ | . 0 0 0 . . | . . . . . ."; // three short, three long, three short
        var s = new Score("long_call", beatsPerMinute: 172, beatsPerBar: 3, "D minor", hall: 2.6,
            chords: string.Join('|', swell, swell, hymn, swell, swell, hymn, still, swell, swell, hymn, swell, swell, hymn));

        s.Add("surf", Salon.Surf, loud: -17, far: 0.3).Texture(from: 1, to: 144);
        s.Add("wireless", Instruments.Pizzicato, loud: -1, pan: 0.5, far: 0.3).Figure(from: 1, to: 16, morse, octaves: 2, force: 0.55).Figure(33, 48, morse, octaves: 2, force: 0.5)
            .Figure(65, 80, morse, octaves: 2, force: 0.6).Figure(97, 128, morse, octaves: 2, force: 0.55);
        s.Add("drums", Instruments.Taiko, loud: -3, far: 0.4).Beat(from: 1, 16, "X . . . o .").Beat(17, 64, "X . o x . o | x . . X o o").Beat(73, 80, "o . . . . . | x . . o . o")
            .Beat(81, 112, "X . o x . o | X o . X x x").Beat(113, 128, "X . o x x o | X . x o X x").Beat(129, 144, "X . o x . o | X o . X x x");
        s.Add("small drum", Instruments.Brush, loud: -13, pan: 0.3, far: 0.25).Beat(17, 64, ". . x . x o").Beat(81, 144, ". o x . x o");
        s.Add("low bows", Instruments.Spiccato, loud: 3, pan: 0.2, far: 0.25).Figure(1, 32, "0 . 0 0 . 0", force: 0.7).Figure(33, 48, "0 . 0 . 0 0", force: 0.7)
            .Figure(49, 64, "0 . 0 0 . 0", force: 0.7).Figure(81, 144, "0 0 . 0 0 0", force: 0.75);
        s.Add("waves", Instruments.Spiccato, loud: 2, pan: -0.3, far: 0.3).Figure(9, 64, "1 2 3 4 3 2", octaves: -1, force: 0.6)
            .Figure(81, 96, "1 2 3 4 3 2", octaves: -1, force: 0.65).Figure(97, 112, "4 3 2 1 2 3", octaves: -1, force: 0.65)
            .Figure(113, 128, "1 3 2 4 2 3", octaves: -1, force: 0.65).Figure(129, 144, "1 2 3 4 3 2", octaves: -1, force: 0.65);
        s.Add("choir", Instruments.Choir, loud: 3.5, far: 0.7).Melody(bar: 17, 4, tune, 0.7).Pad(33, 48, "234", force: 0.55).Melody(49, 4, tune, 0.7).Pad(65, 80, "23", force: 0.4)
            .Melody(97, 4, verse, 0.75).Pad(113, 128, "234", force: 0.6).Melody(129, 4, tune, 0.8)
            .Course((Bar: 17, Loud: -1), (33, -5), (48, -1), (49, 0), (65, -9), (80, -4), (97, 0), (113, -4), (128, 0));
        s.Add("concertina", Salon.Harmonium, loud: -8, pan: -0.4, far: 0.35).Melody(18, 4, tune[..tune.LastIndexOf('|')], 0.55).Melody(50, 4, tune[..tune.LastIndexOf('|')], 0.55)
            .Pad(65, 80, "02", force: 0.45).Melody(98, 4, verse[..verse.LastIndexOf('|')], 0.6).Melody(130, 4, tune[..tune.LastIndexOf('|')], 0.6);
        s.Add("foghorn", Instruments.Brass, loud: -6, pan: 0.25, far: 0.55).Melody(1, 2, summons, 0.7).Melody(9, 3, summons, 0.7).Melody(33, 3, summons, 0.8)
            .Melody(41, 3, answer, 0.8).Melody(81, 3, summons, 0.75).Melody(89, 3, answer, 0.8).Melody(113, 3, answer, 0.85).Melody(121, 3, summons, 0.85);
        s.Add("violin", Salon.Violin, loud: -5, pan: -0.15, far: 0.35).Melody(49, 5, tune, 0.65).Melody(97, 5, tune, 0.65).Melody(129, 5, verse, 0.7);
        s.Add("saw", Salon.MusicalSaw, loud: -4, pan: 0.45, far: 0.8)
            .Melody(65, 4, "1 _ _ | _ _ _ | 5 _ _ | _ _ _ | b5 _ _ | _ _ _ | 3 _ _ | _ _ _ | #4 _ _ | _ _ _ | b2 _ _ | _ _ _ | 1 _ _ | _ _ _ | #7, _ _ | _ _ .", 0.55);
        s.Add("bell", Instruments.Bell, loud: -5, pan: -0.25, far: 0.7).Figure(1, 144, "0 _ _ | . . . | . . . | . . . | . . . | . . . | . . . | . . .", octaves: 1, force: 0.65);
        s.Add("contrabass", Instruments.Contrabass, loud: -9, far: 0.3).Pad(1, 144, "0", force: 0.65);
        return s;
    }
}
