using Sound.Music;

namespace Sound.Tracks;

/// <summary>The music of the waiting room: a trio from a loudspeaker, and the Call. Twice the needle jumps, and a lamp hums all the while.</summary>
public static class WaitingRoom
{
    public static Score Write()
    {
        const string first = "F | Dm7 | Gm7 | C7 | F | F7 | Bb | Bbm/Db", second = "F/C | D7 | Gm7 | C7 | F | Dm7 | F | C7", jump = "Dm7 | Dm7 | Dm7 | Dm7",
            forgets = "Fm | Fm | C#m/E | C#m/E | Am | Am | Dbmaj7 | C7";
        const string call = "1 _ 5 _ | 6 _ 5 3 | 5 _ 4 2 | 5 _ . . | 1 _ 5 _ | 1' _ 5 b7 | 6 _ 4 2 | b6 _ 4 .",
            answer = "5 _ 3 _ | 6 _ #1' _ | 2' _ 1' _ | 7 _ 5 4 | 3 _ 5 _ | 6 _ 5 3 | 1 _ . . | . . 5, 6,";
        var s = new Score("explore_waitingroom_1", 92, 4, "F major", hall: 1.4, chords: string.Join('|', first, second, jump, first, forgets, first, second));

        s.Add("music box", Instruments.MusicBox, loud: 1, pan: -0.25, far: 0.35).Melody(1, 5, call, 0.6).Melody(9, 5, answer, 0.55)
            .Melody(17, 5, "6 _ 5 3 | 6 _ 5 3 | 6 _ 5 3 | 6 _ 5 .", 0.6).Melody(37, 5, call, 0.6).Melody(45, 5, answer, 0.55);
        s.Add("clarinet", Instruments.Clarinet, loud: -3, pan: 0.3, far: 0.4).Melody(21, 4, call, 0.6).Figure(9, 16, ". . 4 _ 3 _ . .", force: 0.45)
            .Figure(37, 44, ". . 4 _ 3 _ . .", force: 0.45).Melody(45, 4, answer, 0.55);
        s.Add("piano", Salon.Piano, loud: -3, pan: -0.1, far: 0.35).Figure(1, 16, "0 2+3 0 2+3", force: 0.45).Figure(17, 20, "0 2+3 . .", force: 0.45)
            .Figure(21, 28, "0 2+3 0 2+3", force: 0.5).Figure(37, 51, "0 2+3 0 2+3", force: 0.5);
        s.Add("violin", Salon.Violin, loud: -7, pan: 0.45, far: 0.5).Pad(5, 16, "4", force: 0.4).Pad(21, 28, "3", force: 0.4).Melody(37, 4, call, 0.45)
            .Pad(45, 51, "4", force: 0.4);
        s.Add("bass", Instruments.Pizzicato, loud: -2, pan: 0.1, far: 0.3).Figure(1, 16, "0 . 2 .", force: 0.6).Figure(21, 28, "0 . 2 .", force: 0.6)
            .Figure(37, 51, "0 . 2 .", force: 0.6);
        s.Add("brushes", Instruments.Brush, loud: -14, pan: 0.15, far: 0.25).Beat(5, 16, "o . x . o . x o").Beat(21, 28, "o . x . o . x o").Beat(37, 51, "o . x . o . x o");
        s.Add("saw", Salon.MusicalSaw, loud: -5, pan: -0.5, far: 0.8).Melody(29, 4, "1 _ _ _ | 5 _ _ _ | b6 _ _ _ | _ _ _ _ | 7 _ _ _ | 5 _ _ _ | 5 _ _ _ | 3 _ . .", 0.55);
        s.Add("choir", Instruments.Choir, loud: -2, far: 0.9).Pad(29, 35, "234", force: 0.5).Course((29, -8), (32, 0), (35, -6));
        s.Add("wings", Instruments.Tremolo, loud: -11, pan: 0.4, far: 0.7).Pad(30, 35, "34", force: 0.45);
        s.Add("contrabass", Instruments.Contrabass, loud: -9, far: 0.5).Pad(29, 36, "0", force: 0.6);
        s.Add("lamp", Instruments.BowedMetal, loud: -21, pan: 0.1, far: 0.3).Melody(1, 6, string.Join('|', Enumerable.Repeat("#4 _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _", 13)), 0.5)
            .Course((1, -4), (16, 0), (29, 5), (36, 4), (37, -3));
        s.Add("needle", Instruments.Record, loud: -25, pan: -0.1, far: 0.1).Texture(1, 52);
        return s.Danced();
    }
}
