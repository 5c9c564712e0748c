using Sound.Music;

namespace Sound.Tracks;

/// <summary>The music after a story's last fight, against a sleeping god: lost or won. Notation: see Part.cs.</summary>
public static class Endings
{
    /// <summary>The fight is lost: a lullaby by a music box, in which a voice joins later. It loops.</summary>
    public static Score Defeat()
    {
        const string verse = "Dm | Bbm | Dm | F#m | Gm | Bbm | Em7b5 | A7 | Dm | Bbm | Dm | F#m | Gm | Bb7 | A7 | Dm";
        const string tune = "1 _ 5 | 6 _ #4 | 5 _ _ | #3 _ 5 | 4 _ 2 | 3 _ 6, | 2 _ _ | #7, _ _ | 1 _ 5 | 6 _ #4 | 5 _ _ | #3 _ 5 | 4 _ 6 | 6 _ 3 | 2 _ #7, | 1 _ _";
        var s = new Score("defeat", 66, 3, "D minor", hall: 4, chords: verse + "| Bb | Ebm/Gb | Bb/F | Bm/F# | Gm | Ebm | Em7b5 | A7 |" + verse + "| Dm | Bbm | Dm | A7");
        s.Add("music box", Instruments.MusicBox, loud: 1, pan: 0.2, far: 0.35).Melody(bar: 1, octave: 5, tune, force: 0.6).Melody(25, 5, tune, 0.5).Course((1, 0), (25, -2));
        s.Add("piano", Instruments.FeltPiano, loud: 4, pan: -0.2, far: 0.4).Figure(from: 1, to: 16, "0 2 3", force: 0.4).Figure(17, 24, "0 _ _ | . 3 4", force: 0.4)
            .Figure(25, 40, "0 2 3 | 0 3 4", force: 0.4).Figure(41, 44, "0 _ _", force: 0.35);
        s.Add("voice", Salon.Voice, loud: -6, pan: 0.1, far: 0.6).Melody(17, 4, "3 _ 6 | #3 _ 6 | 3 _ _ | #3 _ 1' | 1' _ 6 | 6 _ #3 | 4 _ 2 | #7, _ _", 0.55)
            .Melody(33, 4, "1 _ 5 | 6 _ #4 | 5 _ _ | #3 _ 5 | 4 _ 6 | 6 _ 3 | 2 _ #7, | 1 _ _", 0.5);
        s.Add("harmonium", Salon.Harmonium, loud: -17, pan: -0.35, far: 0.6).Pad(from: 17, to: 40, "23", force: 0.5).Course((17, -8), (21, 0), (36, 0), (40, -10));
        s.Add("saw", Salon.MusicalSaw, loud: -12, pan: 0.5, far: 0.95).Melody(28, 5, "#3 _ _ | 4 _ _ | 3 _ _ | 2 _ _ | #7, _ _", 0.5);
        s.Add("cello", Soloists.Cello, loud: -8, pan: 0.3, far: 0.6).Pad(5, 42, "12").Course((5, -12), (9, -2), (16, -1), (20, -3), (30, 0), (38, -1), (42, -11));
        s.Add("contrabass", Instruments.Contrabass, loud: -7, far: 0.4).Pad(9, 40, "0", force: 0.5);
        s.Add("choir", Instruments.Choir, loud: -2, far: 0.95).Pad(9, 16, "34", force: 0.45).Pad(21, 42, "34", force: 0.5)
            .Course((9, -12), (13, -3), (16, -8), (21, -6), (30, 0), (42, -12));
        s.Add("drone", Instruments.Drone, loud: -9, far: 0.5).Pad(1, 4, "0").Pad(41, 44, "0");
        return s;
    }

    /// <summary>The fight is won: a cello has the game's main tune, a violin answers, and then the whole band plays in major.</summary>
    public static Score Victory()
    {
        // the tune of the hub (see LowerLight)
        const string home = "1 _ 5 _ | #6 _ 5 _ | 4 _ #6 _ | 5 _ _ #3 | 2 _ 4 _ | 6 _ 4 _ | 5 #3 2 1 | 2 _ #7, _",
            missing = "#6 _ 1' _ | 5 _ #3 _ | 4 _ 2 _ | #3 _ _ . | #6 _ 1' 2' | 1' _ 6 _ | 5 _ #3 _ | 2 _ _ .",
            end = "| 1 _ _ _ | _ _ _ _";
        const string verse = "D | Bm | G | D/A | Em | Gm | D/A | A7";
        var s = new Score("victory", 66, 4, "D minor", hall: 3.2, loop: false,
            chords: string.Join('|', "Dm | Bb7 | Dm/A | A7 | F | Bb | Gm | Asus4", verse, "G | D/F# | Em | Bm | G | Gm | D/A | A7", verse, "D | D"));
        s.Add("cello", Soloists.Cello, loud: 0, pan: 0.2, far: 0.35).Melody(1, 3, "1 _ 5 _ | 6 _ #4 _ | 5 _ _ _ | #7, _ _ .", 0.7)
            .Melody(9, 3, "5 _ _ _ | #3 _ _ _ | 4 _ #6, _ | #3 _ _ _ | 4 _ _ _ | 4 _ _ _ | #3 _ 5 _ | 5 _ _ _", 0.5).Melody(17, 3, missing, 0.65)
            .Melody(25, 3, "5 _ _ _ | #3 _ 2 _ | 4 _ _ _ | #3 _ 5 _ | 4 _ _ _ | 4 _ 2 _ | #3 _ 5 _ | 5 _ _ _" + end, 0.5)
            .Course((1, 0), (9, -7), (16, -7), (17, 0), (24, -1), (25, -6));
        s.Add("violin", Salon.Violin, loud: -4, pan: -0.25, far: 0.35).Melody(5, 4, "5 _ 1' _ | 1' _ 6 _ | 7 _ 6 4 | 5 _ _ _", 0.65).Melody(9, 5, home, 0.6)
            .Melody(25, 5, home + end, 0.68);
        s.Add("piano", Instruments.FeltPiano, loud: 3, pan: -0.15, far: 0.25).Figure(5, 8, "0 2 3 2", force: 0.45).Melody(9, 5, home, 0.6)
            .Figure(9, 16, "0 2 3 4 3 2 3 4", force: 0.42).Figure(17, 24, "0 . 3 4", force: 0.4).Melody(25, 5, home, 0.62).Figure(25, 32, "0 2 3 4 3 2 3 4", force: 0.45)
            .Figure(33, 34, "0 2 3 4 _ _ _ _ | _ _ _ _ _ _ _ _", force: 0.4);
        s.Add("clarinet", Instruments.Clarinet, loud: -10, pan: 0.35, far: 0.45).Melody(11, 4, ". . 1 _ | #3 _ 1 _ | . . 2 _ | 1 _ _ _ | #3 _ _ _ | 5 _ 4 _", 0.5)
            .Melody(25, 4, "#3 _ 1' _ | 1' _ #3 _ | 2 _ 4 _ | #3 _ 1 _ | 4 _ #6 _ | 1' _ 6 _ | #3 _ _ _ | 4 _ 2 _ | #3 _ _ _ | _ _ _ _", 0.55);
        s.Add("a voice", Salon.Voice, loud: -5, pan: 0.1, far: 0.6).Melody(21, 4, "#6 _ 1' 2' | 1' _ 6 _ | 5 _ #3 _ | 2 _ _ .", 0.5).Melody(25, 4, home + end, 0.5);
        s.Add("trumpet", Salon.MutedTrumpet, loud: -10, pan: 0.4, far: 0.55).Melody(29, 4, "2 _ 4 _ | 6 _ 4 _ | 5 #3 2 1 | 2 _ #7, _" + end, 0.6);
        s.Add("bass", Instruments.Pizzicato, loud: -3, pan: 0.1, far: 0.25).Figure(9, 16, "0 . 0 .", force: 0.55).Figure(21, 32, "0 . 0 .", force: 0.55);
        s.Add("strings", Instruments.Cello, loud: -9, pan: -0.3, far: 0.6).Pad(3, 34, "123").Course((3, -12), (5, -3), (8, 0), (9, -4), (17, -6), (24, -2), (31, 1), (34, -8));
        s.Add("contrabass", Instruments.Contrabass, loud: -9, far: 0.4).Pad(5, 34, "0", force: 0.6);
        s.Add("choir", Instruments.Choir, loud: -1, far: 0.9).Pad(7, 16, "34", force: 0.55).Pad(25, 34, "34", force: 0.6)
            .Course((7, -10), (9, -3), (14, -1), (16, -6), (25, -5), (30, 0), (32, 1), (34, -8));
        s.Add("brass", Instruments.Brass, loud: -12, pan: 0.3, far: 0.7).Pad(13, 16, "12", force: 0.5).Pad(29, 33, "12", force: 0.6)
            .Course((13, -6), (16, -3), (29, -4), (32, 1), (33, -3));
        s.Add("bell", Instruments.Bell, loud: -7, pan: 0.25, far: 0.8).Melody(9, 3, "1 _ _ _", 0.65).Melody(25, 3, "1 _ _ _", 0.65).Melody(33, 3, "1 _ _ _", 0.65);
        return s;
    }
}
