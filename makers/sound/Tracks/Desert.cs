using Sound.Music;

namespace Sound.Tracks;

/// <summary>A tango on a gramophone with sand in it. Somebody dug it up, wound it, and did not come back. Twice it sticks.</summary>
public static class Desert
{
    public static Score Write()
    {
        const string first = "Am | Am | Bb | E7 | Dm | Am | Bb | E7", sticks = "Am | Am | Am | Am", second = "F | C | Dm | Am | F | Bb | E7 | E7", bare = "Am | Am | Bb/A | Bb/A | Cm/G | Cm/G | E7 | E7";
        const string tango = "5 _ _ 4 3 _ 1 _ | 3 _ _ _ _ _ . . | 4 _ _ 6 4 _ b2 _ | #7, _ 2 _ 4 _ . . | 4 _ _ 6 1' _ 6 _ | 5 _ _ _ 3 _ . . | b2' _ _ 6 4 _ 6 _ | 5 _ #7 _ 5 _ . .", reply = "1' _ _ 6 3 _ 6 _ | 5 _ _ _ 3 _ . . | 6 _ _ 4 1 _ 4 _ | 3 _ _ _ 1 _ . . | 3' _ _ 1' 6 _ 1' _ | b2' _ _ 6 4 _ . . | 2' _ _ #7 5 _ 4 _ | #7, _ 2 _ 5 _ . .";
        var s = new Score("explore_desert_1", 104, 4, "A minor", hall: 1, chords: string.Join('|', first, second, sticks, first, bare, second, sticks, first));

        s.Add("clarinet", Horn(Instruments.Clarinet), loud: -2.5, pan: -0.1, far: 0.2).Melody(1, 4, tango, 0.65).Melody(17, 4, "3 _ _ _ _ _ . 4", 0.6).Melody(18, 4, "3 _ _ _ _ _ . 4 | 3 _ _ _ _ _ . 4 | 3 _ . . . . . .", 0.6).Melody(21, 4, tango, 0.65).Melody(49, 4, tango, 0.65);
        s.Add("violin", Horn(Salon.Violin), loud: -2, pan: 0.1, far: 0.25).Melody(9, 4, reply, 0.65).Melody(21, 5, tango, 0.55).Melody(37, 4, reply, 0.65).Melody(45, 4, "5 _ 3 _ 5 _ . . | 5 _ 3 _ 5 _ . . | 5 _ 3 _ 5 _ . . | 5 _ . . . . . .", 0.6);
        s.Add("piano", Horn(Salon.Piano), loud: 1, pan: 0.05, far: 0.2).Figure(1, 16, "0 . . 2+3 0 . 2+3 .", force: 0.55).Figure(17, 19, "0 . . 2+3 . . . .", force: 0.5).Figure(21, 28, "0 . . 2+3 0 . 2+3 .", force: 0.6).Figure(37, 44, "0 . . 2+3 0 . 2+3 .", force: 0.6).Figure(45, 47, "0 . . 2+3 . . . .", force: 0.5).Figure(49, 55, "0 . . 2+3 0 . 2+3 .", force: 0.55);
        s.Add("bass", Horn(Instruments.Pizzicato), loud: -1, far: 0.2).Figure(1, 16, "0 . . 0 2 . 0 .", force: 0.65).Figure(21, 28, "0 . . 0 2 . 0 .", force: 0.65).Figure(37, 44, "0 . . 0 2 . 0 .", force: 0.65).Figure(49, 55, "0 . . 0 2 . 0 .", force: 0.65);
        s.Add("pipe", Salon.Pipe, loud: -2, pan: 0.4, far: 0.85).Melody(29, 5, "1 _ _ _ | b2 _ 1 _ | 4 _ _ _ | b2 _ _ _ | b5 _ _ 4 | 3 _ _ _ | 2 _ #7, _ | 5, _ _ .", 0.5);
        s.Add("depth", Instruments.Contrabass, loud: -5, pan: -0.2, far: 0.6).Pad(17, 20, "0", force: 0.5).Pad(29, 36, "0", force: 0.65).Pad(45, 48, "0", force: 0.55);
        s.Add("tomb", Instruments.Choir, loud: -7, far: 1).Pad(31, 36, "23", force: 0.5).Course((31, -8), (34, 0), (36, -8));
        s.Add("steel", Instruments.BowedMetal, loud: -13, pan: -0.5, far: 0.8).Melody(17, 5, "1 _ _ _ | _ _ _ _ | _ _ _ _ | _ _ . .").Melody(33, 5, "b5 _ _ _ | _ _ _ _").Melody(45, 5, "5 _ _ _ | _ _ _ _ | _ _ _ _ | _ _ . .");
        s.Add("sand", Instruments.Record, loud: -13, far: 0.1).Texture(1, 56);
        s.Add("wind", Instruments.Draught, loud: -23, pan: -0.4, far: 0.3).Texture(1, 56);
        return s;
    }

    /// <summary>Through a tin horn.</summary>
    internal static Instrument Horn(Instrument played) => (t, n) => played(t, n).High(260).Bell(1250, 6, 0.8).Low(3400);
}
