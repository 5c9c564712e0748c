/*
 * Builds a forty-bar score in F minor, five beats to the bar. Write joins its chord strings into
 * five blocks of eight bars (1–8, 9–16, 17–24, 25–32, 33–40) and then adds one instrument at a
 * time. The bar numbers in those calls count from 1 over the whole piece, not from the start of a
 * block. A bar added to or taken from a chord string therefore leaves the later entries over
 * chords they were not written for.
 */
using Sound.Music;

namespace Sound.Tracks;

/// <summary>The music of the ossuary, in five beats: a viola has the game's main tune, and a cello answers one bar later. Notation: see Part.cs.</summary>
public static class Ossuary
{
    public static Score Write()
    {
        const string count = "Fm | Fm | Db | C7 | Fm | Bbm | Gm7b5 | C7",
            deeper = "Fm/Ab | Abm/B | Abm/B | Em/B | Em/B | Fm/C | Db | C7b9",
            oneMore = "Fm | Bm/F# | Fm | Bm/F# | Dbmaj7 | Bbm | C7 | C7b9";
        // Both tunes have eight bars of five tokens, but answers opens with a silent bar. Viola
        // and cello can thus both start at bar 9, and the cello's first notes, 1 and 5, sound in
        // bar 10, one bar after the viola's.
        const string asks = "1 _ 5 _ _ | 6 _ #4 _ _ | 6 _ _ 1' _ | #7 _ 5 _ . | 5 _ 3 _ 1 | 4 _ 6 _ _ | 4 _ 2 _ _ | #7, _ _ 5, _";
        const string answers = ". . . . . | 1 _ 5 _ _ | 6 _ 1' _ _ | 5 _ _ #7, _ | 1 _ 3 _ _ | 1 _ _ 4 _ | 6 _ _ 4 _ | 5 _ _ . .";
        // Join sets a bar line between the blocks, so a block must not begin or end with one.
        var s = new Score("explore_catacombs_3", beatsPerMinute: 76, beatsPerBar: 5, "F minor", hall: 4, chords: string.Join('|', count, count, deeper, oneMore, count));

        s.Add("abacus", Instruments.Pizzicato, loud: 2, pan: 0.1, far: 0.35).Figure(from: 1, to: 16, "0 . 2 3 .", force: 0.55).Figure(17, 22, "0 . . . .", force: 0.45)
            .Figure(33, 39, "0 . 2 3 .", force: 0.55);
        s.Add("piano", Instruments.FeltPiano, loud: 4, pan: -0.3, far: 0.5).Figure(1, 8, ". . . . 3 . . 4 . .", octaves: 1, force: 0.35)
            .Figure(17, 24, "0 _ 2 _ 4 | . . 3 . .", force: 0.42)
            .Melody(bar: 25, octave: 5, "1 _ 5 _ _ | #4 _ #6 _ _ | 5 _ _ _ _ | . . . . . | 3 _ 1 _ _ | b2' _ 6 _ _ | 5 _ _ _ _ | . . . . .", force: 0.45)
            .Figure(33, 40, ". . . . 3 . . 4 . .", octaves: 1, force: 0.35);
        s.Add("viola", Soloists.Viola, loud: -8, pan: -0.2, far: 0.4).Melody(5, 4, "5 _ 3 _ 1 | 4 _ 6 _ _ | 4 _ 2 _ _ | #7, _ _ . .", 0.5)
            .Melody(9, 4, asks, 0.62).Melody(33, 4, asks, 0.55);
        s.Add("cello", Soloists.Cello, loud: -8, pan: 0.3, far: 0.4).Melody(9, 3, answers, 0.6)
            .Melody(17, 3, "3 _ _ _ 1 | b5 _ _ 3 _ | _ _ _ _ . | #7 _ _ _ #4 | _ _ _ _ _ | 1 _ _ _ 5 | 4 _ _ 6 _ | 5 _ _ _ _", 0.62).Melody(33, 3, answers, 0.55);
        // The first number of a Course pair is a bar: 13 and 32 are also the ends of the Pad, so
        // move them together.
        s.Add("strings", Instruments.Cello, loud: -11, pan: -0.35, far: 0.8).Pad(from: 13, to: 32, "123", force: 0.5).Course((13, -8), (17, -1), (22, 1), (25, -5), (32, -9));
        s.Add("choir", Instruments.Choir, loud: -5, far: 1).Pad(19, 31, "234", force: 0.5).Course((19, -9), (23, 0), (25, -2), (28, 0), (31, -9));
        s.Add("contrabass", Instruments.Contrabass, loud: -10, pan: 0.15, far: 0.5).Pad(9, 30, "0", force: 0.55).Pad(37, 39, "0", force: 0.5);
        s.Add("bell", Instruments.Bell, loud: -10, pan: 0.4, far: 0.95).Figure(17, 32, "0 _ _ _ _ | . . . . . | . . . . . | . . . . .", octaves: 1, force: 0.5);
        s.Add("heart", Instruments.Taiko, loud: 1, far: 0.85).Beat(from: 25, to: 32, "o o . . .", midi: 31).Course((25, -6), (30, 0), (32, -4));
        s.Add("saw", Salon.MusicalSaw, loud: -11, pan: 0.5, far: 1).Melody(26, 4, "#4 _ _ _ _ | _ _ _ _ _ | #6 _ _ _ _ | 6 _ _ _ _ | _ _ _ . .", 0.5);
        s.Add("draught", Instruments.Draught, loud: -22, pan: -0.5, far: 0.2).Texture(from: 1, to: 40);
        s.Add("far draught", Instruments.Draught, loud: -22, pan: 0.5, far: 0.4).Texture(1, 40);
        return s;
    }
}
