using Sound.Music;

namespace Sound.Tracks;

/// <summary>The second piece for common fights: the waltz of the mansion as a tarantella, two of its bars in each. Notation: see Part.cs.</summary>
public static class Tarantella
{
    public static Score Write()
    {
        const string run = "Gm | Eb7 D7 | Gm Cm | Am7b5 D7 | Gm Gm/F | Em7b5 Eb7 | Cm Am7b5 | D7",
            chase = "Gm | Gm | Eb | Cm | Gm | Gm | Ab | D7",
            fall = "Gm | Ebm/Gb | Bm/F# | D7 | Gm | Ebm/Gb | Am7b5 | D7",
            bright = "Bb | F/A | Gm | D7/F# | Eb | Bb/D | Cm | D7",
            // the same, a fourth higher
            runAbove = "Cm | Ab7 G7 | Cm Fm | Dm7b5 G7 | Cm Cm/Bb | Am7b5 Ab7 | Fm Dm7b5 | G7",
            chaseAbove = "Cm | Cm | Ab | Fm | Cm | Cm | Db | G7";
        const string waltz = "5 _ 3 1 _ . | 6 _ 5 4 _ . | 3 4 5 1' _ 6 | 4 _ 2 #7, _ . | 5 _ 3 1 _ 2 | 3 _ 5 b5 _ 3 | 4 _ 6, 2 _ 4 | 5 _ _ #7, _ .";
        const string ball = "3 _ 5 7 _ 5 | 7 _ 2' 4' _ . | 3' _ 1' 5 _ 3 | 5 _ #7 2' _ . | 1' _ 6 3 _ 6 | 7 _ 5 3 _ . | 4 _ 6 1' _ 6 | 5 _ #7 5 _ ."; // fits the "bright" chords
        const string theme = "1 _ _ _ _ _ | 5 _ _ _ _ _ | 6 _ _ 5 _ _ | 4 _ _ 3 _ _ | 1 _ _ _ _ _ | 5 _ _ 3 _ _ | b2' _ _ 6 _ _ | 5 _ _ #7 _ _";
        var s = new Score("battle_2", beatsPerMinute: 432, beatsPerBar: 6, "G minor", hall: 1.4,
            chords: string.Join('|', chase, run, run, chase, chase, fall, run, chase, fall, run, chase, bright, run, fall, chaseAbove, runAbove, chaseAbove, runAbove));

        s.Add("bows", Instruments.Spiccato, loud: 4, pan: -0.3, far: 0.25)
            .Figure(1, to: 24, "1 2 3 2 3 2", octaves: -1, force: 0.6).Figure(25, 40, "1 1 2 1 1 3", octaves: -1, force: 0.7).Figure(41, 48, "1 . . 2 . .", octaves: -1, force: 0.5)
            .Figure(49, 64, "1 2 3 4 3 2", octaves: -1, force: 0.65).Figure(65, 72, "1 . . 2 . .", octaves: -1, force: 0.5)
            .Figure(73, 88, "1 2 3 4 3 2", octaves: -1, force: 0.7).Figure(89, 104, "1 3 2 4 2 3", octaves: -1, force: 0.7)
            .Figure(105, 112, "1 . . 2 . .", octaves: -1, force: 0.5).Figure(113, 128, "1 2 3 4 3 2", octaves: -1, force: 0.7)
            .Figure(129, 144, "4 3 2 1 2 3", octaves: -1, force: 0.7);
        s.Add("low bows", Instruments.Spiccato, loud: 6, pan: 0.2, far: 0.25).Figure(1, 40, "0 . . 0 . .", force: 0.75).Figure(49, 64, "0 . . 0 . 0", force: 0.75)
            .Figure(73, 88, "0 . . 0 . 0", force: 0.8).Figure(89, 104, "0 . 0 . 0 .", force: 0.8).Figure(113, 128, "0 . . 0 . 0", force: 0.8)
            .Figure(129, 144, "0 . 0 0 . 0", force: 0.8);
        s.Add("piano", Salon.Piano, loud: 2, pan: 0.15, far: 0.2)
            .Melody(bar: 9, octave: 4, waltz, force: 0.75).Figure(9, 40, ". . 2+3 . . 2+3", force: 0.5).Melody(49, 5, waltz, 0.7).Figure(41, 48, "0+2 _ _ _ _ _", force: 0.6)
            .Figure(65, 72, "0+2 _ _ _ _ _", force: 0.6).Melody(73, 4, waltz, 0.75).Melody(97, 5, waltz, 0.75).Figure(105, 112, "0+2 _ _ _ _ _", force: 0.6)
            .Melody(89, 5, ball, 0.65).Melody(121, 4, waltz, 0.75, up: 5).Melody(137, 5, waltz, 0.75, up: 5);
        s.Add("violin", Salon.Violin, loud: -5, pan: -0.15, far: 0.3).Melody(17, 4, waltz, 0.75).Melody(73, 5, waltz, 0.7).Melody(97, 4, waltz, 0.75).Melody(57, 4, theme, 0.7)
            .Melody(89, 4, ball, 0.75).Melody(121, 5, waltz, 0.75, up: 5).Melody(137, 4, waltz, 0.75, up: 5);
        s.Add("brass", Instruments.Brass, loud: -8, pan: 0.25, far: 0.5).Melody(25, 3, theme, 0.7).Melody(33, 3, theme, 0.75).Melody(81, 3, theme, 0.75)
            .Melody(113, 3, theme, 0.8, up: 5).Melody(129, 3, theme, 0.8, up: 5);
        // plays only in the last quiet section
        s.Add("cello", Soloists.Cello, loud: -7, pan: 0.1, far: 0.3)
            .Melody(105, 3, "5 _ _ 3 _ _ | 6 _ _ 3 _ _ | 5 _ _ #3 _ _ | 4 _ _ 2 _ _ | 5 _ _ 1' _ _ | 6 _ _ #7 _ _ | 6 _ _ 4 _ _ | 5 _ _ #7 _ _", 0.7);
        s.Add("drums", Instruments.Taiko, loud: -0.5, far: 0.35)
            .Beat(from: 1, to: 8, "X . . o . . | X . . o . o").Beat(9, 24, "X . . x . . | X . . x . o").Beat(25, 40, "X . o x . o | X . o x x x")
            .Beat(45, 48, "o . . o . . | o . o x . x").Beat(49, 64, "X . . x . o")
            .Beat(69, 72, "o . . o . . | o . o x x X").Beat(73, 88, "X . o x . o | X . o x x x").Beat(89, 104, "X . x . X . | X . o x . x")
            .Beat(109, 112, "o . . o . . | o . o x x X")
            .Beat(113, 128, "X . o x . o | X . o x x x").Beat(129, 144, "X o x X . x | X . x . X x");
        s.Add("small drum", Instruments.Brush, loud: -11.5, pan: 0.3, far: 0.25).Beat(9, 40, ". . x . . x").Beat(49, 64, ". . x . . x").Beat(73, 104, ". o x . o x")
            .Beat(113, 144, ". o x . o x");
        s.Add("strings", Instruments.Tremolo, loud: -8, pan: -0.2, far: 0.6).Pad(from: 25, to: 48, "234", force: 0.6).Pad(65, 144, "234", force: 0.6)
            .Course((Bar: 25, Loud: -5), (40, 0), (48, -3), (65, -4), (81, 0));
        s.Add("saw", Salon.MusicalSaw, loud: -9, pan: 0.45, far: 0.8).Melody(41, 4, "5 _ _ _ _ _ | b1' _ _ _ _ _ | #7 _ _ _ _ _ | #7 _ _ 5 _ _", 0.6)
            .Melody(65, 5, "1 _ _ _ _ _ | b1 _ _ _ _ _ | #7, _ _ _ _ _ | #7, _ _ 5, _ _", 0.6);
        s.Add("contrabass", Instruments.Contrabass, loud: -9, far: 0.3).Pad(9, 144, "0", force: 0.6);
        return s;
    }
}
