using Sound.Music;

namespace Sound.Tracks;

/// <summary>Your own tune from home, played cheerfully by people who have only heard about it. When nobody looks, the band leans on the next key.</summary>
public static class Realm
{
    public static Score Write()
    {
        const string beside = "F# | D#m | B | F#/C# | G#m | D#m/F# | G7 | C7 | F | Dm | Bb | Bbm | F/C | C7 | F | F", stage = "Dm | Dm | G#m/D# | G#m/D# | Bbm | Bbm | C7 | C7";
        const string tune = LowerLight.Tune;
        var s = new Score("explore_nyarlathotep_1", 184, 3, "F major", hall: 1.3, chords: string.Join('|', "F | C7 | F | C7", LowerLight.Verse, LowerLight.Verse, stage, LowerLight.Verse, beside, stage, LowerLight.Verse, stage, LowerLight.Verse));

        s.Add("trumpet", Salon.MutedTrumpet, loud: 0, pan: 0.25, far: 0.25).Melody(5, 4, tune, 0.7).Melody(45, 4, tune, 0.7).Melody(61, 4, tune, 0.7).Melody(85, 5, tune, 0.65).Melody(109, 4, tune, 0.7);
        s.Add("clarinet", Instruments.Clarinet, loud: -2, pan: -0.3, far: 0.3).Melody(21, 5, tune, 0.65).Figure(45, 60, ". 5 4", force: 0.55).Melody(85, 5, LowerLight.Question, 0.6).Melody(109, 5, tune, 0.6);
        s.Add("piano", Salon.Piano, loud: -2, pan: -0.1, far: 0.2).Figure(1, 36, "0 2+3 2+3", force: 0.6).Figure(45, 76, "0 2+3 2+3", force: 0.65).Figure(85, 100, "0 2+3 2+3", force: 0.65).Figure(109, 124, "0 2+3 2+3", force: 0.65);
        s.Add("music box", Instruments.MusicBox, loud: -3, pan: 0.45, far: 0.4).Melody(21, 6, tune, 0.45).Melody(61, 6, tune, 0.45).Figure(37, 44, "1 2 3", octaves: 1, force: 0.4).Figure(77, 84, "1 2 3", octaves: 1, force: 0.4);
        s.Add("bass", Instruments.Pizzicato, loud: -1, pan: 0.1, far: 0.2).Figure(1, 36, "0 . .", force: 0.7).Figure(37, 44, "0 . . | . . .", force: 0.5).Figure(45, 76, "0 . .", force: 0.7).Figure(85, 100, "0 . .", force: 0.75).Figure(101, 108, "0 . . | . . .", force: 0.5).Figure(109, 124, "0 . .", force: 0.75);
        s.Add("brushes", Instruments.Brush, loud: -11, pan: 0.2, far: 0.2).Beat(5, 36, ". x x | . x o").Beat(45, 76, ". x x | . x o").Beat(85, 100, ". x x | o x x").Beat(109, 124, ". x x | o x x");
        s.Add("drum", Instruments.Taiko, loud: -6, far: 0.35).Beat(21, 36, "x . .").Beat(37, 44, "o . . | . . .").Beat(45, 76, "x . .").Beat(77, 84, "o . . | . . .").Beat(85, 100, "x . .").Beat(109, 124, "x . .");
        s.Add("saw", Salon.MusicalSaw, loud: -3, pan: -0.5, far: 0.75).Melody(37, 4, "6 _ _ | 3 _ _ | #4 _ _ | #2 _ _ | 4 _ _ | b6 _ _ | 7 _ _ | 5 _ .", 0.55).Melody(77, 4, "6 _ _ | 3 _ _ | #4 _ _ | #2 _ _ | 4 _ _ | b6 _ _ | 7 _ _ | 5 _ .", 0.55).Melody(101, 4, "6 _ _ | 3 _ _ | #4 _ _ | #2 _ _ | 4 _ _ | b6 _ _ | 7 _ _ | 5 _ .", 0.55);
        s.Add("those who watch", Instruments.Choir, loud: -5, far: 0.9).Pad(37, 44, "234", force: 0.6).Pad(61, 68, "34", force: 0.5).Pad(77, 84, "234", force: 0.65).Pad(101, 108, "234", force: 0.65).Course((37, -4), (43, 0), (61, -8), (68, -2), (77, -3), (84, 0));
        s.Add("strings", Instruments.Tremolo, loud: -9, pan: 0.35, far: 0.6).Pad(61, 76, "34", force: 0.5).Pad(85, 100, "34", force: 0.5);
        return s;
    }
}
