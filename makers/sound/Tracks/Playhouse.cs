/*
 * Writes four pieces for the playhouse, two to explore, one fight and one master, as a Form: a
 * string of section letters gives the playing order, and a list gives the chords of the letters. A
 * small letter with no chords in the list goes with its capital, so a section can return with the
 * same harmony and other players. The calls on a part name the letters in which it plays. The
 * methods share only the constants at the top, among them March, whose eighth bar is silent, and
 * callers reach them through All.
 */
using Sound.Music;

namespace Sound.Tracks;

/// <summary>The music of the playhouse: an overture that lacks its last bar. Notation: see Part.cs.</summary>
public static class Playhouse
{
    /// <summary>
    /// A tune has to run as many bars as the chords under it, here eight. March gives a bar eight
    /// tokens, two to a beat. Its #7 in A minor is G sharp, the third of the E7 that stands in bars
    /// 4 and 7 of Play. In Empty the notes after the slashes lead the bass down from A to G, G flat
    /// and E, two bars on each.
    /// </summary>
    const string
        March = "5 _ _ 7 5 _ 6 _ | 3' _ _ 2' 1' _ _ _ | 4' _ _ 3' 4' _ 2' _ | #7 _ _ _ _ _ . . | 1' _ _ 2' 3' _ 4' _ | 5' _ _ 4' 3' _ _ _ | 2' _ 3' _ 2' _ #7 _ | . . . . . . . .",
        Play = "Am | Am | Dm | E7 | Am | Am | E7 | E7",
        Boxes = "F | C | Dm | Am | F | Dm | B7 | E7", Empty = "Am | Am | Cm/G | Cm/G | Ebm/Gb | Ebm/Gb | E7 | E7";

    /// <summary>
    /// Reading this makes a new array of delegates and composes nothing. A score is built when an
    /// entry is called, and anew with each call.
    /// </summary>
    public static Func<Score>[] All => [Overture, Wings, Cue, Cassilda];

    static Score Overture()
    {
        // Eight letters of eight bars make 64 bars. D has the chords of A again under a letter of
        // its own, so that the march can come back there with the clarinet and the bass in place
        // of the violins.
        var s = new Form("explore_playhouse_1", beatsPerMinute: 116, beatsPerBar: 4, "A minor", hall: 1.5, "ABaCbDcd", ["A " + Play, "B " + Boxes, "C " + Empty, "D " + Play]);
        s.Add("violins", Salon.Violin, loud: 0, pan: -0.3, far: 0.35).Sing("A", octave: 3, March, force: 0.6).Sing("ad", 4, March, 0.6)
            .Sing("Bb", 4,
                "1' _ _ 6 4 _ 6 _ | 5 _ _ _ 3 _ . . | 6 _ _ 4 1 _ 4 _ | 3 _ _ _ 1 _ . . | 1' _ _ 6 4 _ 6 _ | 4' _ _ 1' 6 _ . . | 2' _ #1' _ #6 _ #4 _ | #7 _ _ _ 5 _ . .", 0.6);
        s.Add("clarinet", Instruments.Clarinet, loud: -3, pan: 0.25, far: 0.4).Sing("aD", 3, March, 0.6).Play("Bb", ". . 7 . . . 6 .", force: 0.5)
            .Sing("C", 4, "1 _ _ _ _ _ . . | . . . . . . . . | 3 _ _ _ _ _ . . | . . . . . . . . | b5 _ _ _ _ _ . .", 0.5);
        s.Add("trumpet", Salon.MutedTrumpet, loud: -2, pan: 0.4, far: 0.5).Sing("d", 3, March, 0.6)
            .Sing("b", 4, ". . . . . . . . | . . . . 5 _ 3 _ | 4 _ _ _ _ _ . . | . . . . 3 _ 1 _ | 6 _ _ _ _ _ . . | . . . . 4 _ 6 _ | #6 _ _ _ _ _ _ _ | #7 _ _ _ _ _ . .", 0.55);
        // The eighth bar is written out as rests, as it is in March and in the snare. In A and a
        // that leaves nothing but the draught in that bar; in D and d the bass goes on.
        s.Add("pit piano", Salon.Piano, loud: 0, pan: -0.05, far: 0.25)
            .Play("AaDd", "0 2+3 0 2+3 | 0 2+3 0 2+3 | 0 2+3 0 2+3 | 0 2+3 0 2+3 | 0 2+3 0 2+3 | 0 2+3 0 2+3 | 0 2+3 0 2+3 | . . . .", force: 0.5)
            .Play("Bb", "0 . 2+3 . 0 . 2+3 .", force: 0.5);
        s.Add("snare", Percussion.Snare, loud: -12, pan: 0.15, far: 0.4)
            .Beat("aDd", "x . o o x . o . | x . o o x . o . | x . o o x . o . | x . o o x . o . | x . o o x . o . | x . o o x . o . | x . o o x . o . | . . . . . . . .");
        s.Add("bass", Instruments.Pizzicato, loud: 0, pan: 0.1, far: 0.25).Play("BbDd", "0 . 0 .", force: 0.6).Play("Cc", "0 . . .", force: 0.45);
        s.Add("flies", Instruments.Tremolo, loud: -9, far: 0.8).Hold("Cc", "234", force: 0.5);
        // She sings in bars 2, 4, 6 and 8. In C the clarinet has bars 1, 3 and 5, so the two take
        // turns; a note moved by one bar would make them collide.
        s.Add("she hums the bar that is missing", Salon.Voice, loud: -3, pan: 0.3, far: 0.8)
            .Sing("Cc", 4, ". . . . | 5 _ 4 _ | . . . . | 3 _ 1 _ | . . . . | b5 _ 3 _ | . . . . | #7, _ _ .", 0.45);
        s.Add("house", Instruments.Draught, loud: -24, pan: -0.4, far: 0.3).Fill('A', 'd');
        // The pairs stand in playing order and scale the tempo: 0.86 of 116 is about 100 beats a
        // minute in C and c. The 1 at b and d ends the slower pace.
        return s.Pace(('A', 1), ('C', 0.86), ('b', 1), ('c', 0.86), ('d', 1));
    }

    /// <summary>Beside the stage: only pieces of the overture are heard.</summary>
    static Score Wings()
    {
        // Two more chords make B ten bars long, so the viola's text for B has ten bars as well,
        // and the piece has 8 + 10 + 8 + 8 = 34. The added string starts with a bar line because
        // Boxes ends without one.
        var s = new Form("explore_playhouse_2", 68, 4, "A minor", 3, "ABCa", ["A " + Play, "B " + Boxes + "| Am | E7", "C " + Empty]);
        // For A the march is thinned out: bars 3 and 7 are silent besides bar 8, and bar 6 is one
        // held note. The whole tune comes in a.
        s.Add("celesta", Band.Celesta, loud: 2, pan: 0.3, far: 0.45)
            .Sing("A", 4,
                "5 _ _ 7 5 _ 6 _ | 3' _ _ 2' 1' _ _ _ | . . . . . . . . | #7 _ _ _ _ _ . . | 1' _ _ 2' 3' _ 4' _ | 5' _ _ _ _ _ . . | . . . . . . . . | . . . . . . . .", 0.45)
            .Sing("a", 4, March, 0.4);
        // In a the last bar holds #7, under the silent bar of March, so there the viola closes the
        // phrase that the celesta leaves open.
        s.Add("viola", Soloists.Viola, loud: -3, pan: -0.25, far: 0.4)
            .Sing("B", 4, "1' _ 6 _ | 5 _ 3 _ | 6 _ 4 _ | 3 _ _ . | 1' _ 6 _ | 4 _ 2 _ | #4 _ #6 _ | 5 _ _ . | 3 _ 1 _ | #7, _ _ .", 0.55)
            .Sing("a", 3, ". . . . | . . 3 5 | 6 _ _ _ | 5 _ _ . | . . . . | . . 1' 6 | 5 _ _ _ | #7, _ _ .", 0.5);
        s.Add("bassoon", Band.Bassoon, loud: -2, pan: 0.1, far: 0.45).Play("A", "0 . . . 0 . . .", octaves: 1, force: 0.45).Play("Ba", "0 . 0 . 0 . . .", octaves: 1, force: 0.45);
        s.Add("choir of women", Instruments.Choir, loud: -2, pan: 0.2, far: 0.95).Hold("C", "34", octaves: 1, force: 0.5).Hold("B", "3", force: 0.35);
        s.Add("saw", Salon.MusicalSaw, loud: -8, pan: -0.5, far: 0.8).Sing("C", 4, "5 _ _ _ | 1' _ _ _ | b5 _ _ _ | 3 _ _ _ | b7 _ _ _ | b5 _ _ _ | 5 _ _ _ | #7, _ _ .", 0.5);
        s.Add("pluck", Instruments.Pizzicato, loud: 2, pan: -0.05, far: 0.35).Play("ABa", "0 . 2 . 3 . . .", force: 0.4).Play("C", "0 . . . . . . .", force: 0.45);
        s.Add("ropes", Instruments.BowedMetal, loud: -16, pan: 0.5, far: 0.8).Sing("AC", 4, "1 _ _ _ | _ _ _ _ | 5 _ _ _ | _ _ . .", 0.45);
        s.Add("house", Instruments.Draught, loud: -21, pan: -0.4, far: 0.3).Fill('A', 'a');
        return s.Pace(('A', 1), ('B', 1.04), ('C', 0.9), ('a', 1));
    }

    /// <summary>The fights: drum and trumpet fill the missing bar.</summary>
    static Score Cue()
    {
        // Eight bars that fit around March: four strokes in the second half of bar 4, where the
        // tune holds its #7 and then rests, and a full bar 8, where it is silent.
        const string fill = " . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . 5 5 5 5 | . . . . . . . . | . . . . . . . . | . . . . . . . . | 5 _ 5 5 #7 _ 2' 4'";
        var s = new Form("fight_playhouse", 138, 4, "A minor", 1.2, "ABaCbDcdE", ["A " + Play, "B " + Boxes, "C " + Empty, "D " + Play, "E " + Play]);
        s.Add("violins", Salon.Violin, loud: 1, pan: -0.3, far: 0.3).Sing("A", 4, March, 0.75).Sing("ad", 4, March, 0.8)
            .Sing("Bb", 4,
                "1' 6 4 6 1' _ 4' _ | 3' 1' 5 3 5 _ . . | 6 4 1 4 6 _ 1' _ | 5 3 1 3 5 _ . . | 1' 6 4 6 1' _ 4' _ | 6 4 1 4 6 _ 4' _ | 2' #1' #6 #4 #6 _ 2' _ | #7 _ 5 _ 4 _ 2 _",
                0.75);
        // In D and E two texts run at once in this part: fill in octave 4 and March in octave 3.
        // They go together because fill is mostly rests where March moves.
        s.Add("trumpet", Band.Cornet, loud: 2, pan: 0.3, far: 0.25).Sing("AaDdE", 4, fill, 0.85)
            .Sing("Cc", 4,
                "1 _ _ _ 5 _ _ _ | 3 _ _ _ 1 _ . . | 3 _ _ _ b7 _ _ _ | b5 _ _ _ 3 _ . . | b5 _ _ _ b2' _ _ _ | b7 _ _ _ b5 _ . . | #7 _ 5 _ 2' _ #7 _ | 4' _ 2' _ #7 _ 5 _", 0.8)
                .Sing("DE", 3, March, 0.75);
        // The long pattern is eight bars so that its rolls in bars 4 and 8 meet the trumpet's
        // fill. The patterns for B, b, C and c are one bar long and repeat.
        s.Add("field drum", Percussion.FieldDrum, loud: 6, pan: 0.1, far: 0.25)
            .Beat("AaDdE", "X . o o X . o . | X . o o X . o . | X . o o X . o . | X . o o x x X X | X . o o X . o . | X . o o X . o . | X . o o X . o . | X x X x X x X X")
            .Beat("Bb", ". . X . . . X o").Beat("Cc", "X . o X . o X o");
        s.Add("piano", Salon.Piano, loud: 1, pan: -0.05, far: 0.2).Play("ABabDdE", "0 2+3+4 0 2+3+4", force: 0.7);
        s.Add("low bows", Instruments.Spiccato, loud: 10, pan: 0.25, far: 0.3).Play("BaDbdE", "0 . 0 0 . 0 0 .", force: 0.75, then: "0 . 0 0 0 . 0 0")
            .Play("Cc", "0 0 0 0 0 0 0 0", force: 0.7);
        s.Add("drums", Instruments.Taiko, loud: 3, far: 0.35).Beat("BbDdE", "X . . . x . . .", then: "X . . X . . x .").Beat("Cc", "X . . X . . X .");
        s.Add("clarinet", Instruments.Clarinet, loud: -1, pan: 0.15, far: 0.3).Sing("aE", 4, March, 0.7);
        s.Add("flies", Instruments.Tremolo, loud: -6, far: 0.6).Hold("CcE", "234", force: 0.65);
        // With A and a left out here, and A left out of the low bows and the drums too, the
        // opening has no bass strings and gains weight as sections return.
        s.Add("contrabass", Instruments.Contrabass, loud: -4, far: 0.3).Hold("BCbcDdE", "0", force: 0.6);
        return s;
    }

    /// <summary>The fight with Cassilda, a master: women hum, and begin again a tone higher, twice.</summary>
    static Score Cassilda()
    {
        // hum holds its #7 into the eighth bar, so it sounds in a, b and c while March is silent
        // there.
        const string bar = "1 _ _ _ _ _ _ _", hum = "1 _ _ _ | _ _ _ _ | 6 _ _ _ | 5 _ _ _ | 1' _ _ _ | _ _ 7 _ | #7 _ _ _ | _ _ _ .";
        // B and C are the chords of Play moved by hand: Am, Dm, E7 become Bm, Em, F#7 two
        // semitones up, and C#m, F#m, G#7 four semitones up.
        var s = new Form("master_playhouse", 120, 4, "A minor", 2.4, "ABCDEabc",
            ["A " + Play, "B Bm | Bm | Em | F#7 | Bm | Bm | F#7 | F#7", "C C#m | C#m | F#m | G#7 | C#m | C#m | G#7 | G#7", "D " + Empty, "E " + Boxes]);
        // The up values must match those chords: 2 for B and b, 4 for C and c. The violin's March
        // below follows the same rule, whereas the voice sings its one note in A, B and C without
        // being moved.
        s.Add("women", Instruments.Choir, loud: 2, pan: 0.1, far: 0.7).Sing("Aa", 4, hum, 0.7).Sing("Bb", 4, hum, 0.7, up: 2).Sing("Cc", 4, hum, 0.75, up: 4)
            .Hold("DE", "234", force: 0.65);
        s.Add("she", Salon.Voice, loud: 1, pan: -0.2, far: 0.45).Sing("ABC", 4, bar, 0.4)
            .Sing("E", 4,
                "1' _ _ 6 4 _ 6 _ | 5 _ _ _ 3 _ . . | 6 _ _ 4 1 _ 4 _ | 3 _ _ _ 1 _ . . | 1' _ _ 6 4 _ 6 _ | 4 _ _ 6 1' _ . . | #4 _ _ #6 2' _ _ _ | #7 _ _ _ 5 _ . .", 0.65);
        s.Add("violin", Salon.Violin, loud: 1, pan: -0.3, far: 0.3).Sing("a", 4, March, 0.8).Sing("b", 4, March, 0.8, up: 2).Sing("c", 4, March, 0.85, up: 4)
            .Sing("D", 4,
                "1 _ 3 _ 5 _ 3 _ | 1' _ 5 _ 3 _ 1 _ | 3 _ b5 _ b7 _ b5 _ | 3' _ b7 _ b5 _ 3 _ | "
                    + "b5 _ b7 _ b2' _ b7 _ | b5' _ b2' _ b7 _ b5 _ | #7 _ 2' _ 4' _ 2' _ | #7 _ 5 _ 4 _ 2 _", 0.75);
        s.Add("low bows", Instruments.Spiccato, loud: 5, pan: 0.25, far: 0.3).Play("ABC", "0 . . 0 . . 0 .", force: 0.75)
            .Play("DEabc", "0 . 0 0 . 0 0 .", force: 0.8, then: "0 0 . 0 . 0 0 0");
        s.Add("drums", Instruments.Taiko, loud: 2, far: 0.35).Beat("ABC", "X . . . x . . .").Beat("Dabc", "X . . x . . X x", then: "X . x . x . X .").Beat("E", "x . . . . . . .");
        s.Add("thunder sheet", Percussion.Cymbal, loud: -9, pan: 0.4, far: 0.4).Beat("BCDabc", "X . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .");
        s.Add("brass", Instruments.Brass, loud: -5, pan: 0.3, far: 0.45).Hold("BC", "0", octaves: 1, force: 0.7).Play("Dabc", "0+1 _ _ . . . . .", force: 0.75);
        s.Add("snow, or fire", Instruments.Tremolo, loud: -5, pan: -0.1, far: 0.6).Hold("DEabc", "34", octaves: 1, force: 0.6);
        s.Add("contrabass", Instruments.Contrabass, loud: -8, far: 0.3).Hold("ABCDEabc", "0", force: 0.6);
        return s;
    }
}
