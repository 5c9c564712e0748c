using Sound.Music;

namespace Sound.Tracks;

/// <summary>The hymn of the Catacombs: a harmonium in three beats, with one stuck key. It is the only cheerful piece of this land. Notation: see Part.cs.</summary>
public static class Hymn
{
    public static Score Write()
    {
        const string hymn = "C | C | F | G7 | C | F | Dm | G7 | C | G/B | F | Dm | C/G | G7 | C | C";
        const string tune = "1 _ 5 | 5 _ _ | 6 _ 1' | 5 _ 4 | 3 _ 5 | 4 _ 6 | 6 _ 4 | 5 _ . | 1 _ 5 | 7 _ 2' | 1' _ 6 | 6 _ 4 | 3 _ 1 | 7, _ 2 | 1 _ _ | . . .";
        var s = new Score("explore_catacombs_2", beatsPerMinute: 60, beatsPerBar: 3, "C major", hall: 4.5,
            chords: hymn + "| Am | Am/G | F | C/E | Dm | Dm | G7 | G7 | Cm | Ebm/Bb | Abm | Fm | Dm7b5 | G7 | C | G7 |" + hymn);

        s.Add("harmonium", Salon.Harmonium, loud: -6, pan: -0.1, far: 0.45).Melody(bar: 1, octave: 4, tune, force: 0.6).Pad(1, 16, "12", force: 0.4).Pad(17, 32, "23", force: 0.35)
            .Melody(33, 4, tune, 0.55).Pad(33, 48, "12", force: 0.4).Course((Bar: 1, Loud: -3), (5, 0), (16, -4), (20, -9), (30, -7), (33, -1), (48, -4));
        s.Add("pedals", Salon.Harmonium, loud: -9, far: 0.5).Pad(5, 16, "0", force: 0.5).Pad(33, 46, "0", force: 0.5);
        s.Add("stuck key", Salon.Harmonium, loud: -21, pan: -0.1, far: 0.4)
            .Melody(3, 5, "#4 _ _ | _ _ _ | _ _ _ | _ _ _ | _ _ _ | _ _ _ | . . . | #4 _ _ | _ _ _ | _ _ _ | _ _ _ | _ _ _", 0.55)
            .Melody(35, 5, "#4 _ _ | _ _ _ | _ _ _ | _ _ _ | . . . | #4 _ _ | _ _ _ | _ _ _", 0.55);
        s.Add("piano", Instruments.FeltPiano, loud: 2, pan: 0.35, far: 0.75)
            .Melody(17, 4, "1' _ 6 | 3 _ _ | 6 _ 4 | 3 _ . | 4 _ 6 | 2' _ _ | 7 _ 5 | 5 _ . | 1 _ 5 | b7 _ b3 | b6 _ b3 | 4 _ 1 | 2 _ 4 | 7, _ . | 1 _ _ | . . .", 0.5)
            .Figure(from: 41, to: 48, "0 _ _", force: 0.35);
        s.Add("choir", Instruments.Choir, loud: -5, far: 1).Pad(17, 31, "234", force: 0.55).Pad(41, 47, "34", force: 0.5)
            .Course((17, -10), (21, -1), (24, 1), (31, -9), (41, -10), (45, -2), (47, -8));
        s.Add("contrabass", Instruments.Contrabass, loud: -13, pan: 0.2, far: 0.5).Pad(17, 31, "0", force: 0.55);
        s.Add("saw", Salon.MusicalSaw, loud: -12, pan: 0.5, far: 1).Melody(22, 5, "2 _ _ | 7, _ _ | 5, _ _", 0.5)
            .Melody(43, 4, "1' _ _ | 6 _ _ | 5 _ _ | 7 _ _ | 1' _ _ | _ _ .", 0.45);
        s.Add("draught", Instruments.Draught, loud: -23, pan: -0.5, far: 0.2).Texture(from: 1, to: 48);
        s.Add("far draught", Instruments.Draught, loud: -23, pan: 0.5, far: 0.4).Texture(1, 48);
        return s;
    }
}
