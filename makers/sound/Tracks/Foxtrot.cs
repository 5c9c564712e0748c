using Sound.Music;

namespace Sound.Tracks;

/// <summary>The third piece for common fights: a foxtrot with stride piano, muted trumpet, and the game's main tune. Notation: see Part.cs.</summary>
public static class Foxtrot
{
    public static Score Write()
    {
        const string verse = "Cm | Cm | Ab7 | G7 | Cm | Fm | Ab7 | G7",
            bridge = "Fm | Fm | Cm | Cm | Ab7 | Ab7 | G7 | G7",
            wrong = "Cm | Ebm/Bb | Bm | Bm | Cm | Ebm/Bb | Ab7 | G7b9";
        const string call = "1 _ _ 5 _ _ 6 _ | _ _ #4 _ 5 _ . . | 6 _ _ 1' _ _ 6 _ | 5 _ 4 _ 2 _ #7, _ | "
            + "1 _ _ 5 _ _ 1' _ | _ _ 7 _ 6 _ 4 _ | #4 _ 6 _ 1' _ #4 _ | 5 _ . . #7 _ . .";
        const string second = "4 _ _ 6 _ _ 1' _ | . . 6 _ 4 _ . . | 3 _ _ 5 _ _ 1' _ | . . 5 _ 3 _ . . | "
            + "#4 _ _ 6 _ _ 1' _ | . . 3' _ 1' _ 6 _ | 5 _ _ #7 _ _ 2' _ | 4' _ 2' _ #7 _ 5 _";
        var s = new Score("battle_3", 158, beatsPerBar: 4, "C minor", hall: 1.2, chords: string.Join('|', verse, verse, bridge, verse, wrong, bridge, verse, verse, wrong, verse));

        s.Add("piano", Salon.Piano, loud: 0, pan: -0.2, far: 0.2).Figure(from: 1, to: 32, "0 2+3+4 0 2+3+4", force: 0.6).Figure(33, 40, "0+2 _ . . | . . 3 4", force: 0.55)
            .Figure(41, 64, "0 2+3+4 0 2+3+4", force: 0.65).Figure(65, 72, "0+2 _ . .", force: 0.6).Figure(73, 80, "0 2+3+4 0 2+3+4", force: 0.65)
            .Melody(bar: 25, octave: 5, call, force: 0.6).Melody(57, 5, call, 0.6);
        s.Add("bass", Instruments.Pizzicato, loud: 0, pan: 0.1, far: 0.2).Figure(1, 80, "0 . 0 .", force: 0.8);
        s.Add("low bows", Instruments.Spiccato, loud: 3, pan: 0.25, far: 0.25).Figure(9, 32, "0 . 0 0 . 0 0 .", force: 0.7).Figure(41, 64, "0 . 0 0 . 0 0 .", force: 0.75)
            .Figure(73, 80, "0 . 0 0 . 0 0 .", force: 0.75);
        s.Add("trumpet", Salon.MutedTrumpet, loud: 0.5, pan: 0.25, far: 0.25).Melody(1, 4, call, 0.7).Melody(17, 4, second, 0.7).Melody(41, 4, second, 0.75)
            .Melody(49, 4, call, 0.75).Melody(73, 4, call, 0.8);
        s.Add("clarinet", Instruments.Clarinet, loud: -4, pan: -0.35, far: 0.35).Melody(9, 4, call, 0.7).Figure(17, 32, ". . 7 . . 6 . .", force: 0.6).Melody(57, 4, call, 0.7)
            .Figure(41, 56, ". . 7 . . 6 . 5", force: 0.6);
        s.Add("brass", Instruments.Brass, loud: -9, pan: 0.35, far: 0.5).Figure(9, 32, "1+2 . . . . . 1+2 . | . . . . . . . .", force: 0.7)
            .Figure(41, 64, "1+2 . . 1+2 . . 1+2 .", force: 0.7).Figure(73, 80, "1+2 . . 1+2 . . 1+2 .", force: 0.75);
        s.Add("brushes", Instruments.Brush, loud: -10, pan: 0.15, far: 0.2).Beat(from: 1, to: 32, "o . x o o . x o").Beat(33, 40, "o . . . x . . .").Beat(41, 64, "o . x o o . x o")
            .Beat(69, 80, "o . x o o . x o");
        s.Add("drum", Instruments.Taiko, loud: 2.5, far: 0.3).Beat(1, 32, "x . . . x . . .").Beat(25, 32, ". . . o . . o o").Beat(37, 40, "o . . . o . o o")
            .Beat(41, 64, "X . . . x . . o").Beat(69, 72, "o . o . x . x x").Beat(73, 80, "X . . . x . x x");
        s.Add("saw", Salon.MusicalSaw, loud: -8, pan: -0.45, far: 0.8).Melody(33, 5, "1 _ _ _ | 7, _ _ _ | #7, _ _ _ | _ _ _ _ | 5 _ _ _ | b5 _ _ _ | 6 _ _ _ | 5 _ _ _", 0.6)
            .Melody(65, 5, "5 _ _ _ | b5 _ _ _ | #4 _ _ _ | _ _ _ _ | 5 _ _ _ | b5 _ _ _ | #4 _ _ _ | 4 _ _ _", 0.6);
        s.Add("strings", Instruments.Tremolo, loud: -9, pan: -0.2, far: 0.65).Pad(from: 33, to: 40, "234", force: 0.6).Pad(49, 80, "34", force: 0.55)
            .Course((Bar: 33, Loud: -4), (40, 1), (49, -5), (64, -1), (72, 1), (80, -3));
        return s.Danced();
    }
}
