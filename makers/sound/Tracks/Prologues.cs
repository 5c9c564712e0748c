/*
 * Writes twelve pieces in three groups of four: a house in G major, a playhouse in A minor and
 * tunnels in F major. Each group has its own constants of tune and chords. A method makes a Form
 * from an order of section letters and a list of their chords, adds parts that name the letters
 * they play in, in some cases sets the pace, and returns the result as a Score. A small letter
 * goes with the chords of its capital unless the list has an entry for it, as with f. Tunes must
 * fit the bars of their section, eight in nearly all cases.
 */
using Sound.Music;

namespace Sound.Tracks;

/// <summary>Three evenings in 1915 before anybody knew: a duet that lacks its lower part, an overture that stops a bar early, and a gavotte for people who eat with knife and fork.</summary>
public static class Prologues
{
    /// <summary>
    /// The entries run by group: four for the house, four for the playhouse, four for the tunnels,
    /// and within a group two to explore, one fight and one master. They are delegates, so a score
    /// is composed when its entry is called, not when this is read.
    /// </summary>
    public static Func<Score>[] All => [Duet, BlueRoom, Current, Theremin, Overture, Wings, Cue, Cassilda, Gavotte, Larder, Spoons, MotherRind];

    // Tillinghast's house
    const string
        Upper = "5 _ 3 _ 1 _ | 6 _ _ _ _ _ | 5 _ 4 _ 2 _ | 3 _ _ _ _ _ | 1 _ 2 _ 3 _ | 4 _ 3 _ 2 _ | 7, _ _ _ 5, _ | 1 _ _ _ . .", Lower = "1 _ _ 5 _ _ | 4 _ _ 1' _ _ | 2 _ _ 7 _ _ | 1 _ _ 5 _ _ | 6, _ _ 3 _ _ | 2 _ _ 6 _ _ | 5, _ _ 4 _ _ | 1 _ _ . . .",
        House = "G | C | D7 | G | Em | Am | D7 | G", Wires = "Em | Em | C | C | Am | F#dim | B7 | B7", Seen = "Gm | Ebm/Gb | Bm/F# | Gm | Bbm | Ebm/Bb | D7 | D7";

    /// <summary>
    /// Plays Upper without Lower, though both are written over the chords of House. In a, D and d
    /// the pizzicato touches the first beat of the bar, where a note of Lower would fall, and
    /// leaves the rest of the bar empty.
    /// </summary>
    static Score Duet()
    {
        // Letters with House under them are A, a, D and d, and Upper may be sung in those alone. B
        // and b have Wires, C and c have Seen, and each pair gets a melody of its own.
        var s = new Form("explore_tillinghast_1", 96, 3, "G major", 1.6, "ABaCbDcd", ["A " + House, "B " + Wires, "C " + Seen, "D " + House]);
        // The text for C and c is the opening of Upper with two degrees lowered: 5 3 1 | 6 becomes
        // 5 b3 1 | b6. In G major those are D, B flat, G and E flat, which belong to the Gm and
        // Ebm at the start of Seen. It is four bars long, half of the section.
        s.Add("upper part", Salon.Piano, loud: 2, pan: 0.15, far: 0.2).Sing("AaD", 5, Upper, 0.55).Sing("Bb", 5, "6 _ _ _ 5 _ | 3 _ _ _ _ . | 4 _ _ _ 3 _ | 1 _ _ _ _ . | 2 _ 4 _ 6 _ | 1' _ 6 _ #4 _ | 7 _ _ _ #5 _ | 3 _ _ _ _ .", 0.55).Sing("Cc", 5, "5 _ b3 _ 1 _ | b6 _ _ _ _ _ | 5 _ 3 _ 7, _ | 1 _ _ _ . .", 0.45).Sing("d", 5, Upper, 0.6);
        s.Add("where the lower part would be", Instruments.Pizzicato, loud: -5, pan: -0.3, far: 0.3).Play("aDd", "0 . .", force: 0.4);
        // Sing takes a degree of the key, where Hold takes notes of the current chord. That keeps
        // the hum on B while the harmony changes under it. One note is tied over eight bars, the
        // length of a section, so the letters must list the whole order if the hum is not to stop.
        s.Add("the lamp hums", Instruments.Drone, loud: -17, pan: 0.4, far: 0.5).Sing("ABaCbDcd", 1, "3 _ _ | _ _ _ | _ _ _ | _ _ _ | _ _ _ | _ _ _ | _ _ _ | _ _ _", 0.5);
        s.Add("clarinet", Instruments.Clarinet, loud: -5, pan: -0.35, far: 0.5).Sing("b", 4, "3 _ _ | 1 _ _ | 1 _ _ | 4 _ _ | 4 _ _ | 2 _ _ | #2 _ _ | 3 _ .", 0.5).Sing("d", 4, "3 _ _ | 1 _ 6, | 7, _ _ | 1 _ _ | 5 _ _ | 4 _ _ | 4 _ 2 | 1 _ .", 0.45);
        s.Add("saw", Salon.MusicalSaw, loud: -9, pan: -0.5, far: 0.8).Sing("Cc", 5, "1 _ _ | b3 _ _ | 3 _ _ | 1 _ _ | b3 _ _ | b6 _ _ | 5 _ _ | 2 _ .", 0.5);
        s.Add("what swims", Band.Glass, loud: -6, pan: 0.5, far: 0.6).Hold("Cc", "34", octaves: 1, force: 0.4);
        // Fill takes the first and the last letter of the order. If the order gets another ending,
        // the d here has to change with it.
        s.Add("rain", Salon.Surf, loud: -25, far: 0.4).Fill('A', 'd');
        // The factors scale 96 beats a minute: C and c, where the chords are those of Seen, come
        // down to about 86, and d ends a little under the full tempo at about 94.
        return s.Pace(('A', 0.96), ('a', 1), ('C', 0.9), ('b', 1), ('c', 0.9), ('d', 0.98));
    }

    /// <summary>In the Blue Room somebody plays the lower part. Nobody sits there.</summary>
    static Score BlueRoom()
    {
        // A and B have the same chords under two letters. Lower can thus be heard alone in A
        // before Upper joins it in B; a and b then keep both.
        var s = new Form("explore_tillinghast_2", 84, 3, "G major", 2.2, "ABCaDb", ["A " + House, "B " + House, "C " + Wires, "D " + Seen]);
        // Lower fits House alone, so in C and D this part leaves it and plays patterns of chord
        // notes, which follow whatever chords those letters have.
        s.Add("lower part", Instruments.FeltPiano, loud: 3, pan: -0.3, far: 0.35).Sing("ABab", 3, Lower, 0.5).Play("C", "0 . 2 . 3 .", force: 0.4).Play("D", "0 _ _ _ _ _", force: 0.4);
        s.Add("upper part", Salon.Piano, loud: 0, pan: 0.2, far: 0.25).Sing("Bab", 5, Upper, 0.5);
        s.Add("cello", Soloists.Cello, loud: -4, pan: 0.1, far: 0.4).Sing("C", 3, "6 _ _ | 3' _ _ | 1' _ _ | 5 _ . | 2 _ _ | #4 _ 6 | 7 _ _ | #5 _ .", 0.55).Sing("b", 3, "5 _ _ | 6 _ _ | 4 _ _ | 3 _ . | 3 _ _ | 2 _ 4 | 4 _ _ | 3 _ .", 0.5);
        s.Add("saw", Salon.MusicalSaw, loud: -7, pan: 0.5, far: 0.8).Sing("D", 4, "5 _ _ | b6 _ _ | 3 _ _ | 5 _ _ | b3 _ _ | 1' _ b6 | 5 _ _ | 4 _ .", 0.5);
        s.Add("strings", Instruments.Tremolo, loud: -12, far: 0.8).Hold("CDb", "34", force: 0.5);
        // Six tokens to a bar of three beats: the strokes fall on the first, third and fifth, one
        // to a beat, with x for the first beat and o for the others.
        s.Add("metronome, next door", Percussion.Woodblock, loud: -20, pan: -0.5, far: 0.7).Beat("AaD", "x . o . o .");
        s.Add("the lamp hums", Instruments.Drone, loud: -17, pan: 0.4, far: 0.5).Sing("ABCaDb", 1, "3 _ _ | _ _ _ | _ _ _ | _ _ _ | _ _ _ | _ _ _ | _ _ _ | _ _ _", 0.5);
        s.Add("rain", Salon.Surf, loud: -24, far: 0.4).Fill('A', 'b');
        // D is the slowest at 0.74 of 84, about 62 beats a minute, and b returns to the 0.8 of the
        // opening, about 67.
        return s.Pace(('A', 0.8), ('B', 0.84), ('C', 0.86), ('a', 0.84), ('D', 0.74), ('b', 0.8));
    }

    /// <summary>A metronome that means it, and a coil between its beats.</summary>
    static Score Current()
    {
        // A running form of Upper: the bars begin on the same notes, 5 6 5 3 1 4 7, 1, and the
        // notes between fill the beat. It can therefore stand over House wherever Upper could.
        const string race = "5 5 3 5 1' 5 | 6 6 1' 6 4 . | 5 4 2 4 7 4 | 3 5 3 1 5, . | 1 2 3 5 3 1 | 4 3 2 6, 2 4 | 7, 2 5 7 5 2 | 1 3 5 1' . .";
        // Twelve letters of eight bars make 96 bars, or 288 beats, about two minutes at 143. E and
        // e share the chords of Seen; f is a section of its own, with its own entry in the list
        // and no capital F.
        var s = new Form("fight_tillinghast", 143, 3, "G major", 1.1, "ABCaDbcdEefG", ["A " + House, "B " + Wires, "C " + Seen, "D " + House, "E " + Seen, "f " + House, "G " + House]);
        s.Add("metronome", Percussion.Woodblock, loud: 0, pan: 0.2, far: 0.2).Beat("ABCaDbcdEefG", "X x x");
        // Against the metronome's three strokes, the six tokens put the coil on the second half of
        // each beat. In C, c, E and e it also strikes on beats 2 and 3, together with the
        // metronome.
        s.Add("coil", Percussion.Coil, loud: -3, pan: -0.35, far: 0.2).Beat("ABaDbdfG", ". X . X . X").Beat("CcEe", ". x X . x X");
        // The four calls divide the twelve letters without overlap: race in A, a, f, G, D and d,
        // chord patterns in the rest. A letter put into a second call would make the piano play
        // both at once.
        s.Add("piano", Salon.Piano, loud: 3, pan: -0.05, far: 0.2).Sing("AafG", 5, race, 0.75).Sing("Dd", 5, race, 0.8).Play("Bb", "0 2 3 4 3 2", force: 0.7).Play("CcEe", "0+2 . 0+3 . 0+4 .", force: 0.75);
        s.Add("low bows", Instruments.Spiccato, loud: 5, pan: 0.25, far: 0.3).Play("ABaDbdfG", "0 . 0 . 0 .", force: 0.75).Play("CcEe", "0 0 0 0 0 0", force: 0.75);
        s.Add("violin", Salon.Violin, loud: 0, pan: -0.25, far: 0.3).Sing("BbfG", 4, "6 _ _ 1' _ 6 | 3 _ _ 5 _ 3 | 4 _ _ 6 _ 1' | 6 _ _ 4 _ . | 2 _ _ 4 _ 6 | 2' _ _ 4 _ 7, | 7 _ _ #5 _ 7 | 3' _ _ _ _ .", 0.75).Sing("CcEe", 4, "5 _ b3 _ 1 _ | b6 _ 3 _ 1' _ | 5 _ 3 _ 7 _ | 1' _ 5 _ b3 _ | b3 _ b7, _ 5 _ | b6 _ b3 _ 1' _ | 2' _ 1' _ 6 _ | #4 _ 6 _ 2' _", 0.75);
        // A and B are left out, so the drums come in with the first return of the tune, in a. From
        // there on they play in every section.
        s.Add("drums", Instruments.Taiko, loud: 1, far: 0.35).Beat("aDbdfG", "X . . x . .").Beat("CcEe", "X . X . X .");
        s.Add("saw", Salon.MusicalSaw, loud: -2, pan: 0.45, far: 0.6).Sing("dEfG", 5, "5 _ _ | 3 _ _ | 4 _ _ | 5 _ _ | 3 _ _ | 2 _ _ | 7, _ _ | 1 _ .", 0.6);
        s.Add("what swims", Instruments.Choir, loud: -3, far: 0.85).Hold("CcEe", "234", force: 0.6);
        return s;
    }

    /// <summary>He takes the tune into his own hands, a quarter tone sharp, without touching anything.</summary>
    static Score Theremin()
    {
        // Wraps the saw and raises each note by half a semitone: the factor 2^(0.5/12) is about
        // 1.029, so 440 Hz becomes about 453. The with expression makes a changed copy of the
        // note, so the note passed in keeps its pitch. The other instruments are not raised, which
        // is what makes the theremin sound sharp.
        Instrument theremin = (t, n) => Salon.MusicalSaw(t, n with { Hz = n.Hz * Math.Pow(2, 0.5 / 12) });
        // The first four bars of Upper, spread over eight: 5 3 1 fills bars 1 and 2, the 6 is tied
        // over bars 3 and 4, then 5 4 2 and 3 follow in the same way.
        const string slow = "5 _ 3 | 1 _ _ | 6 _ _ | _ _ . | 5 _ 4 | 2 _ _ | 3 _ _ | _ _ .";
        // The order is that of Current, but the chords are not: here B and E have Seen, C and f
        // have Wires. Sets of letters can't be copied from one of the two methods to the other.
        var s = new Form("master_tillinghast", 143, 3, "G major", 1.8, "ABCaDbcdEefG", ["A " + House, "B " + Seen, "C " + Wires, "D " + House, "E " + Seen, "f " + Wires, "G " + House]);
        // The letters fall into groups by harmony, and no letter stands in two calls, so the
        // theremin has a single line. For d the same tune goes up from octave 4 to octave 5.
        s.Add("theremin", theremin, loud: 4, pan: -0.15, far: 0.35).Sing("AaD", 4, slow, 0.75).Sing("d", 5, slow, 0.7).Sing("BbEe", 5, "5 _ _ | b6 _ _ | 5 _ _ | 1' _ _ | b3 _ _ | b6 _ _ | 5 _ _ | 2 _ .", 0.7).Sing("CcfG", 4, "6 _ _ | 3' _ 1' | 4 _ _ | 1' _ 5 | 2' _ _ | 1' _ 6 | 7 _ _ | #5 _ .", 0.75);
        s.Add("piano", Salon.Piano, loud: 3, pan: 0.2, far: 0.2).Play("AaDd", "0 2+3 2+3", force: 0.7).Play("BbEe", "0+2 . 0+3 . . 0+4", force: 0.75).Play("CcfG", "0 2 3 4 3 2", force: 0.7);
        s.Add("metronome", Percussion.Woodblock, loud: -4, pan: 0.4, far: 0.25).Beat("AaDd", "X o o").Beat("CcBbEefG", "X x x");
        // Silent in A, C and c. In B, b, E and e it has three strokes to a bar, in the other
        // sections one.
        s.Add("coil", Percussion.Coil, loud: -3, pan: -0.4, far: 0.2).Beat("BbEe", ". x . X . X").Beat("aDdfG", ". . . x . .");
        // A is the one letter missing here. The opening is left to theremin, piano, metronome,
        // drums and contrabass, and the low bows enter with B.
        s.Add("low bows", Instruments.Spiccato, loud: 5, pan: 0.25, far: 0.3).Play("BCabcDdEefG", "0 . 0 0 . 0", force: 0.75);
        s.Add("drums", Instruments.Taiko, loud: 2, far: 0.35).Beat("ACacDdfG", "X . . x . .").Beat("BbEe", "X . x X . x");
        s.Add("servants", Instruments.Choir, loud: -1, far: 0.9).Hold("BbEefG", "234", force: 0.65);
        s.Add("strings", Instruments.Tremolo, loud: -6, pan: -0.1, far: 0.6).Hold("CcEefG", "34", octaves: 1, force: 0.6);
        s.Add("contrabass", Instruments.Contrabass, loud: -8, far: 0.3).Hold("ABCaDbcdEefG", "0", force: 0.6);
        return s;
    }

    // the yellow playhouse
    const string
        March = "5 _ _ 7 5 _ 6 _ | 3' _ _ 2' 1' _ _ _ | 4' _ _ 3' 4' _ 2' _ | #7 _ _ _ _ _ . . | 1' _ _ 2' 3' _ 4' _ | 5' _ _ 4' 3' _ _ _ | 2' _ 3' _ 2' _ #7 _ | . . . . . . . .", Play = "Am | Am | Dm | E7 | Am | Am | E7 | E7",
        Boxes = "F | C | Dm | Am | F | Dm | B7 | E7", Empty = "Am | Am | Cm/G | Cm/G | Ebm/Gb | Ebm/Gb | E7 | E7";

    /// <summary>
    /// The name of the score, the tune and the chords are the same as in Playhouse.Overture, but
    /// both classes keep private constants. A change to March here does not reach the pieces there.
    /// </summary>
    static Score Overture()
    {
        var s = new Form("explore_playhouse_1", 116, 4, "A minor", 1.5, "ABaCbDcd", ["A " + Play, "B " + Boxes, "C " + Empty, "D " + Play]);
        // The march moves up as it returns: octave 3 in A, octave 4 in a and d. In D the violins
        // rest and the clarinet has it.
        s.Add("violins", Salon.Violin, loud: 0, pan: -0.3, far: 0.35).Sing("A", 3, March, 0.6).Sing("ad", 4, March, 0.6).Sing("Bb", 4, "1' _ _ 6 4 _ 6 _ | 5 _ _ _ 3 _ . . | 6 _ _ 4 1 _ 4 _ | 3 _ _ _ 1 _ . . | 1' _ _ 6 4 _ 6 _ | 4' _ _ 1' 6 _ . . | 2' _ #1' _ #6 _ #4 _ | #7 _ _ _ 5 _ . .", 0.6);
        // The text for C covers five of the eight bars and sounds in bars 1, 3 and 5, which leaves
        // the even bars to the humming voice.
        s.Add("clarinet", Instruments.Clarinet, loud: -3, pan: 0.25, far: 0.4).Sing("aD", 3, March, 0.6).Play("Bb", ". . 7 . . . 6 .", force: 0.5).Sing("C", 4, "1 _ _ _ _ _ . . | . . . . . . . . | 3 _ _ _ _ _ . . | . . . . . . . . | b5 _ _ _ _ _ . .", 0.5);
        s.Add("trumpet", Salon.MutedTrumpet, loud: -2, pan: 0.4, far: 0.5).Sing("d", 3, March, 0.6).Sing("b", 4, ". . . . . . . . | . . . . 5 _ 3 _ | 4 _ _ _ _ _ . . | . . . . 3 _ 1 _ | 6 _ _ _ _ _ . . | . . . . 4 _ 6 _ | #6 _ _ _ _ _ _ _ | #7 _ _ _ _ _ . .", 0.55);
        // Eight bars are written out for the sake of the last, which is all rests; a one-bar
        // pattern would repeat through it and cover the gap in March. The snare does the same.
        s.Add("pit piano", Salon.Piano, loud: 0, pan: -0.05, far: 0.25).Play("AaDd", "0 2+3 0 2+3 | 0 2+3 0 2+3 | 0 2+3 0 2+3 | 0 2+3 0 2+3 | 0 2+3 0 2+3 | 0 2+3 0 2+3 | 0 2+3 0 2+3 | . . . .", force: 0.5).Play("Bb", "0 . 2+3 . 0 . 2+3 .", force: 0.5);
        s.Add("snare", Percussion.Snare, loud: -12, pan: 0.15, far: 0.4).Beat("aDd", "x . o o x . o . | x . o o x . o . | x . o o x . o . | x . o o x . o . | x . o o x . o . | x . o o x . o . | x . o o x . o . | . . . . . . . .");
        s.Add("bass", Instruments.Pizzicato, loud: 0, pan: 0.1, far: 0.25).Play("BbDd", "0 . 0 .", force: 0.6).Play("Cc", "0 . . .", force: 0.45);
        s.Add("flies", Instruments.Tremolo, loud: -9, far: 0.8).Hold("Cc", "234", force: 0.5);
        s.Add("she hums the bar that is missing", Salon.Voice, loud: -3, pan: 0.3, far: 0.8).Sing("Cc", 4, ". . . . | 5 _ 4 _ | . . . . | 3 _ 1 _ | . . . . | b5 _ 3 _ | . . . . | #7, _ _ .", 0.45);
        s.Add("house", Instruments.Draught, loud: -24, pan: -0.4, far: 0.3).Fill('A', 'd');
        // C and c slow down to 0.86 of the tempo, and b and d have to name 1 to take it up again.
        return s.Pace(('A', 1), ('C', 0.86), ('b', 1), ('c', 0.86), ('d', 1));
    }

    /// <summary>From the wings one hears only the ends of things.</summary>
    static Score Wings()
    {
        // B is Boxes and two chords more, ten bars in all. A part that sings through B needs ten
        // bars of text, as the viola has; one-bar patterns such as the bassoon's need no change.
        var s = new Form("explore_playhouse_2", 68, 4, "A minor", 3, "ABCa", ["A " + Play, "B " + Boxes + "| Am | E7", "C " + Empty]);
        // In A the celesta leaves out bars 3, 7 and 8 of the march and holds one note through most
        // of bar 6; in a it plays March as it stands.
        s.Add("celesta", Band.Celesta, loud: 2, pan: 0.3, far: 0.45).Sing("A", 4, "5 _ _ 7 5 _ 6 _ | 3' _ _ 2' 1' _ _ _ | . . . . . . . . | #7 _ _ _ _ _ . . | 1' _ _ 2' 3' _ 4' _ | 5' _ _ _ _ _ . . | . . . . . . . . | . . . . . . . .", 0.45).Sing("a", 4, March, 0.4);
        // The second text begins with rests and enters in the middle of bar 2, below the celesta's
        // march. Its #7, in bar 8 sounds where March has nothing.
        s.Add("viola", Soloists.Viola, loud: 0, pan: -0.25, far: 0.4).Sing("B", 4, "1' _ 6 _ | 5 _ 3 _ | 6 _ 4 _ | 3 _ _ . | 1' _ 6 _ | 4 _ 2 _ | #4 _ #6 _ | 5 _ _ . | 3 _ 1 _ | #7, _ _ .", 0.55).Sing("a", 3, ". . . . | . . 3 5 | 6 _ _ _ | 5 _ _ . | . . . . | . . 1' 6 | 5 _ _ _ | #7, _ _ .", 0.5);
        s.Add("bassoon", Band.Bassoon, loud: -5, pan: 0.1, far: 0.45).Play("A", "0 . . . 0 . . .", octaves: 1, force: 0.45).Play("Ba", "0 . 0 . 0 . . .", octaves: 1, force: 0.45);
        s.Add("choir of women", Instruments.Choir, loud: -2, pan: 0.2, far: 0.95).Hold("C", "34", octaves: 1, force: 0.5).Hold("B", "3", force: 0.35);
        s.Add("saw", Salon.MusicalSaw, loud: -8, pan: -0.5, far: 0.8).Sing("C", 4, "5 _ _ _ | 1' _ _ _ | b5 _ _ _ | 3 _ _ _ | b7 _ _ _ | b5 _ _ _ | 5 _ _ _ | #7, _ _ .", 0.5);
        s.Add("pluck", Instruments.Pizzicato, loud: -2, pan: -0.05, far: 0.35).Play("ABa", "0 . 2 . 3 . . .", force: 0.4).Play("C", "0 . . . . . . .", force: 0.45);
        s.Add("ropes", Instruments.BowedMetal, loud: -16, pan: 0.5, far: 0.8).Sing("AC", 4, "1 _ _ _ | _ _ _ _ | 5 _ _ _ | _ _ . .", 0.45);
        s.Add("house", Instruments.Draught, loud: -21, pan: -0.4, far: 0.3).Fill('A', 'a');
        return s.Pace(('A', 1), ('B', 1.04), ('C', 0.9), ('a', 1));
    }

    /// <summary>Drum and trumpet fill the bar that the overture leaves out.</summary>
    static Score Cue()
    {
        // The strokes lie where March leaves room: the end of bar 4 and all of bar 8. If the rests
        // in March move, these have to move too.
        const string fill = " . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . 5 5 5 5 | . . . . . . . . | . . . . . . . . | . . . . . . . . | 5 _ 5 5 #7 _ 2' 4'";
        var s = new Form("fight_playhouse", 138, 4, "A minor", 1.2, "ABaCbDcdE", ["A " + Play, "B " + Boxes, "C " + Empty, "D " + Play, "E " + Play]);
        s.Add("violins", Salon.Violin, loud: 1, pan: -0.3, far: 0.3).Sing("A", 4, March, 0.75).Sing("ad", 4, March, 0.8).Sing("Bb", 4, "1' 6 4 6 1' _ 4' _ | 3' 1' 5 3 5 _ . . | 6 4 1 4 6 _ 1' _ | 5 3 1 3 5 _ . . | 1' 6 4 6 1' _ 4' _ | 6 4 1 4 6 _ 4' _ | 2' #1' #6 #4 #6 _ 2' _ | #7 _ 5 _ 4 _ 2 _", 0.75);
        // Two calls name D and E, so the cornet has both fill and the march there, an octave
        // apart. In C and c it has a line of its own that runs on through bar 8 without a rest.
        s.Add("trumpet", Band.Cornet, loud: 2, pan: 0.3, far: 0.25).Sing("AaDdE", 4, fill, 0.85).Sing("Cc", 4, "1 _ _ _ 5 _ _ _ | 3 _ _ _ 1 _ . . | 3 _ _ _ b7 _ _ _ | b5 _ _ _ 3 _ . . | b5 _ _ _ b2' _ _ _ | b7 _ _ _ b5 _ . . | #7 _ 5 _ 2' _ #7 _ | 4' _ 2' _ #7 _ 5 _", 0.8).Sing("DE", 3, March, 0.75);
        // The eight-bar pattern changes in bars 4 and 8, along with the trumpet's fill. The other
        // two are single bars that repeat through their sections.
        s.Add("field drum", Percussion.FieldDrum, loud: 3, pan: 0.1, far: 0.25).Beat("AaDdE", "X . o o X . o . | X . o o X . o . | X . o o X . o . | X . o o x x X X | X . o o X . o . | X . o o X . o . | X . o o X . o . | X x X x X x X X").Beat("Bb", ". . X . . . X o").Beat("Cc", "X . o X . o X o");
        s.Add("piano", Salon.Piano, loud: 1, pan: -0.05, far: 0.2).Play("ABabDdE", "0 2+3+4 0 2+3+4", force: 0.7);
        s.Add("low bows", Instruments.Spiccato, loud: 4, pan: 0.25, far: 0.3).Play("BaDbdE", "0 . 0 0 . 0 0 .", force: 0.75).Play("Cc", "0 0 0 0 0 0 0 0", force: 0.7);
        s.Add("drums", Instruments.Taiko, loud: 0, far: 0.35).Beat("BbDdE", "X . . . x . . .").Beat("Cc", "X . . X . . X .");
        s.Add("clarinet", Instruments.Clarinet, loud: -1, pan: 0.15, far: 0.3).Sing("aE", 4, March, 0.7);
        s.Add("flies", Instruments.Tremolo, loud: -6, far: 0.6).Hold("CcE", "234", force: 0.65);
        s.Add("contrabass", Instruments.Contrabass, loud: -10, far: 0.3).Hold("BCbcDdE", "0", force: 0.6);
        // No pace is set, so the nine sections keep 138: 72 bars of four beats, a little over two
        // minutes.
        return s;
    }

    /// <summary>Women hum the missing bar, and then they begin again a tone higher. She has been dying since the interval.</summary>
    static Score Cassilda()
    {
        const string bar = "1 _ _ _ _ _ _ _", hum = "1 _ _ _ | _ _ _ _ | 6 _ _ _ | 5 _ _ _ | 1' _ _ _ | _ _ 7 _ | #7 _ _ _ | _ _ _ .";
        // The key given is A minor, yet B and C are written out two and four semitones higher. The
        // small letters a, b and c go with these chords, so the climb is heard twice.
        var s = new Form("master_playhouse", 120, 4, "A minor", 2.4, "ABCDEabc", ["A " + Play, "B Bm | Bm | Em | F#7 | Bm | Bm | F#7 | F#7", "C C#m | C#m | F#m | G#7 | C#m | C#m | G#7 | G#7", "D " + Empty, "E " + Boxes]);
        // up moves the tune by semitones to meet the chords: in B the first degree, A, becomes B,
        // and in C it becomes C sharp. If the chords of a section are moved, its up must be
        // changed by as much.
        s.Add("women", Instruments.Choir, loud: 2, pan: 0.1, far: 0.7).Sing("Aa", 4, hum, 0.7).Sing("Bb", 4, hum, 0.7, up: 2).Sing("Cc", 4, hum, 0.75, up: 4).Hold("DE", "234", force: 0.65);
        s.Add("she", Salon.Voice, loud: 1, pan: -0.2, far: 0.45).Sing("ABC", 4, bar, 0.4).Sing("E", 4, "1' _ _ 6 4 _ 6 _ | 5 _ _ _ 3 _ . . | 6 _ _ 4 1 _ 4 _ | 3 _ _ _ 1 _ . . | 1' _ _ 6 4 _ 6 _ | 4 _ _ 6 1' _ . . | #4 _ _ #6 2' _ _ _ | #7 _ _ _ 5 _ . .", 0.65);
        // Sings March in a, b and c over the women's hum, with the same up values as theirs. As
        // hum is still holding its #7 in bar 8, the silent bar of March is covered.
        s.Add("violin", Salon.Violin, loud: 1, pan: -0.3, far: 0.3).Sing("a", 4, March, 0.8).Sing("b", 4, March, 0.8, up: 2).Sing("c", 4, March, 0.85, up: 4).Sing("D", 4, "1 _ 3 _ 5 _ 3 _ | 1' _ 5 _ 3 _ 1 _ | 3 _ b5 _ b7 _ b5 _ | 3' _ b7 _ b5 _ 3 _ | b5 _ b7 _ b2' _ b7 _ | b5' _ b2' _ b7 _ b5 _ | #7 _ 2' _ 4' _ 2' _ | #7 _ 5 _ 4 _ 2 _", 0.75);
        s.Add("low bows", Instruments.Spiccato, loud: 5, pan: 0.25, far: 0.3).Play("ABC", "0 . . 0 . . 0 .", force: 0.75).Play("DEabc", "0 . 0 0 . 0 0 .", force: 0.8);
        s.Add("drums", Instruments.Taiko, loud: 2, far: 0.35).Beat("ABC", "X . . . x . . .").Beat("Dabc", "X . . x . . X x").Beat("E", "x . . . . . . .");
        s.Add("thunder sheet", Percussion.Cymbal, loud: -9, pan: 0.4, far: 0.4).Beat("BCDabc", "X . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .");
        s.Add("brass", Instruments.Brass, loud: -5, pan: 0.3, far: 0.45).Hold("BC", "0", octaves: 1, force: 0.7).Play("Dabc", "0+1 _ _ . . . . .", force: 0.75);
        s.Add("snow, or fire", Instruments.Tremolo, loud: -5, pan: -0.1, far: 0.6).Hold("DEabc", "34", octaves: 1, force: 0.6);
        s.Add("contrabass", Instruments.Contrabass, loud: -8, far: 0.3).Hold("ABCDEabc", "0", force: 0.6);
        return s;
    }

    // the tunnels under the north end
    const string
        Polite = "5 _ 3 _ 1 _ 3 _ | 2 _ _ _ 5, _ _ _ | 4 _ 2 _ 7, _ 2 _ | 1 _ _ _ _ _ . . | 3 _ _ 4 5 _ 3 _ | 6 _ _ _ 4 _ _ _ | 5 4 3 _ 2 _ _ _ | 1 _ _ _ _ _ . .", Table = "F | C7 | C7 | F | F | Bb | C7 | F",
        Dessert = "Dm | Am | Bb | F | Gm | Dm | G7 | C7", Tunnel = "Dm | Dm | Bbm/Db | Bbm/Db | F#m/C# | F#m/C# | C7 | C7";

    /// <summary>
    /// Three sections are played once and then again in the same order, 48 bars in all. The second
    /// round adds players: the comb joins the glasses in a, and the spoons enter in a and b.
    /// </summary>
    static Score Gavotte()
    {
        var s = new Form("explore_northend_1", 88, 4, "F major", 2, "ABCabc", ["A " + Table, "B " + Dessert, "C " + Tunnel]);
        s.Add("musical glasses", Band.Glass, loud: 1, pan: 0.25, far: 0.3).Sing("A", 5, Polite, 0.55).Sing("a", 5, Polite, 0.55).Hold("Cc", "4", octaves: 1, force: 0.4);
        // In a the comb has Polite an octave below the glasses. B and b have the same text with a
        // force of 0.6 and then 0.55, so a change to one should be made in both.
        s.Add("comb", Band.Comb, loud: -3, pan: -0.3, far: 0.35).Sing("a", 4, Polite, 0.6).Sing("B", 4, "6 _ 1' _ 6 _ 4 _ | 5 _ _ _ 3 _ . . | 4 _ 6 _ 4 _ 2 _ | 3 _ _ _ 1 _ . . | 2 _ 4 _ 6 _ 4 _ | 3 _ _ _ 6, _ . . | 7, _ 2 _ 4 _ 7 _ | 5 _ _ _ _ _ . .", 0.6).Sing("b", 4, "6 _ 1' _ 6 _ 4 _ | 5 _ _ _ 3 _ . . | 4 _ 6 _ 4 _ 2 _ | 3 _ _ _ 1 _ . . | 2 _ 4 _ 6 _ 4 _ | 3 _ _ _ 6, _ . . | 7, _ 2 _ 4 _ 7 _ | 5 _ _ _ _ _ . .", 0.55);
        s.Add("tuba", Band.Tuba, loud: 0, pan: 0.05, far: 0.35).Play("AaBb", "0 . . . 0 . . .", force: 0.6).Play("Cc", "0 _ _ _ . . . .", force: 0.55);
        // These chords fall on beats 2 and 4, between the tuba's notes on beats 1 and 3; together
        // they make the step of the dance.
        s.Add("bowls", Instruments.Pizzicato, loud: -3, pan: 0.4, far: 0.35).Play("AaBb", ". . 2+3 . . . 2+3 .", force: 0.45);
        s.Add("two hundred and twelve", Instruments.Choir, loud: -3, far: 0.9).Hold("Cc", "123", force: 0.5).Hold("b", "12", force: 0.4);
        // In bars 5 and 6 of C and c the cello has #5 and #1', which in F major are C sharp and F
        // sharp, both notes of the F#m that Tunnel has there.
        s.Add("cello", Soloists.Cello, loud: -5, pan: -0.1, far: 0.4).Sing("b", 3, "1 _ _ _ | 5 _ _ _ | 6 _ _ _ | 3 _ _ . | 4 _ _ _ | 1 _ _ _ | 2 _ 4 _ | 5 _ _ .", 0.5).Sing("Cc", 2, "6 _ _ _ | 3' _ _ . | 4 _ _ _ | b2' _ _ . | #5 _ _ _ | #1' _ _ . | 5 _ _ _ | 2 _ _ .", 0.5);
        s.Add("spoons", Percussion.Spoons, loud: -14, pan: 0.3, far: 0.35).Beat("ab", ". . x . . . x o");
        s.Add("tunnel", Instruments.Draught, loud: -22, pan: -0.4, far: 0.3).Fill('A', 'c');
        // The tunnel sections C and c drop to 0.88 of 88, about 77 beats a minute, and a takes up
        // the full tempo between them.
        return s.Pace(('A', 1), ('C', 0.88), ('a', 1), ('c', 0.88));
    }

    /// <summary>The shelves, after supper. Each hums the bar he was best at.</summary>
    static Score Larder()
    {
        // Polite is cut into pieces of two bars and shared out. In A the order is voice, pipe,
        // cello, celesta, and late gives the bars each waits: 0, 2, 4 and 6. Together they make up
        // the eight bars, so a piece that is moved or lengthened runs into the next.
        var s = new Form("explore_northend_2", 60, 4, "F major", 3.4, "ABCa", ["A " + Table, "B " + Dessert, "C " + Tunnel]);
        // In a the pieces change hands: the pipe has bars 1 and 2, the celesta 3 and 4, the voice
        // 5 and 6, and the celesta 7 and 8.
        s.Add("one of them", Salon.Voice, loud: 0, pan: -0.3, far: 0.5).Sing("A", 4, "5 _ 3 _ 1 _ 3 _ | 2 _ _ _ _ _ . .", 0.5).Sing("a", 4, "3 _ _ 4 5 _ 3 _ | 6 _ _ _ _ _ . .", 0.5, late: 4);
        s.Add("another", Salon.Pipe, loud: -2, pan: 0.3, far: 0.5).Sing("A", 4, "4 _ 2 _ 7, _ 2 _ | 1 _ _ _ _ _ . .", 0.5, late: 2).Sing("a", 4, "5 _ 3 _ 1 _ 3 _ | 2 _ _ _ _ _ . .", 0.5);
        // The butcher has no piece in a; the voice takes over the bars 5 and 6 that he played in
        // A.
        s.Add("the butcher", Soloists.Cello, loud: -2, pan: 0.1, far: 0.4).Sing("A", 2, "3 _ _ 4 5 _ 3 _ | 6 _ _ _ 4 _ _ _", 0.6, late: 4).Sing("B", 3, "1 _ 6, _ | 3 _ _ _ | 4 _ 2 _ | 1 _ _ . | 2 _ 4 _ | 6 _ _ _ | 7, _ 2 _ | 5 _ _ .", 0.55);
        s.Add("the twins", Band.Celesta, loud: 0, pan: 0.45, far: 0.5).Sing("A", 5, "5 4 3 _ 2 _ _ _ | 1 _ _ _ _ _ . .", 0.45, late: 6).Sing("a", 5, "5 4 3 _ 2 _ _ _ | 1 _ _ _ _ _ . .", 0.45, late: 6).Sing("a", 5, "4 _ 2 _ 7, _ 2 _ | 1 _ _ _ _ _ . .", 0.4, late: 2);
        s.Add("all", Instruments.Choir, loud: -2, far: 0.95).Hold("BC", "123", force: 0.45).Hold("a", "12", force: 0.4);
        s.Add("organist", Salon.Harmonium, loud: -12, pan: -0.1, far: 0.6).Hold("CBa", "02", force: 0.4);
        // The pattern is three bars long and does not divide the eight bars of a section, so the
        // drops don't settle on the same bars of each phrase.
        s.Add("dripping", Instruments.MusicBox, loud: -12, pan: -0.5, far: 0.7).Play("ABCa", ". . . . . . 1 . | . . . . . . . . | . . 3 . . . . .", octaves: 2, force: 0.3);
        s.Add("depth", Instruments.Contrabass, loud: -9, far: 0.5).Hold("ABCa", "0", force: 0.5);
        s.Add("tunnel", Instruments.Draught, loud: -21, pan: 0.4, far: 0.3).Fill('A', 'a');
        return s.Pace(('A', 1), ('C', 0.9), ('a', 1));
    }

    /// <summary>
    /// The fight of the tunnels: nine sections of eight bars at a steady 132, a little over two
    /// minutes. Polite comes in A, a, D, d and E, each time with other instruments.
    /// </summary>
    static Score Spoons()
    {
        var s = new Form("fight_northend", 132, 4, "F major", 1.2, "ABaCbDcdE", ["A " + Table, "B " + Dessert, "C " + Tunnel, "D " + Table, "E " + Table]);
        s.Add("spoons", Percussion.Spoons, loud: 4, pan: 0.3, far: 0.2).Beat("ABabDdE", "X . x o X o x o").Beat("Cc", "X x x X x x X x");
        s.Add("tuba", Band.Tuba, loud: 3, pan: -0.1, far: 0.25).Play("ABabDdE", "0 . . . 0 . . .", force: 0.85).Play("Cc", "0 . 0 0 . 0 0 .", force: 0.85);
        // The comb has the tune in A, and an octave higher in a and E. It rests in C, c, D and d,
        // where the fiddle plays instead.
        s.Add("comb", Band.Comb, loud: 1, pan: -0.3, far: 0.25).Sing("A", 4, Polite, 0.75).Sing("aE", 5, Polite, 0.7).Sing("Bb", 4, "6 _ 1' _ 6 _ 4 _ | 5 _ 3 _ 1 _ . . | 4 _ 6 _ 4 _ 2 _ | 3 _ 1 _ 5, _ . . | 2 _ 4 _ 6 _ 4 _ | 3 _ 6, _ 1 _ . . | 7, _ 2 _ 4 _ 7 _ | 5 _ 5 _ 5 _ . .", 0.75);
        // Doubles the comb in a and E and the fiddle in D. In d it leaves the tune to the fiddle
        // and runs through chord notes, as it does in B and b.
        s.Add("xylophone of bones", Band.Xylophone, loud: 0, pan: 0.4, far: 0.25).Sing("aDE", 5, Polite, 0.7).Play("Bbd", "2 3 4 3 2 3 4 3", octaves: 1, force: 0.6);
        s.Add("low bows", Instruments.Spiccato, loud: 4, pan: 0.2, far: 0.3).Play("BaDbdE", "0 . 0 0 . 0 0 .", force: 0.75).Play("Cc", "0 0 . 0 0 . 0 0", force: 0.8);
        s.Add("drums", Instruments.Taiko, loud: 1, far: 0.35).Beat("ABabDdE", "X . . . x . x .").Beat("Cc", "X . . X . . X .");
        s.Add("fiddle", Salon.Violin, loud: -1, pan: -0.15, far: 0.3).Sing("Dd", 5, Polite, 0.75).Sing("Cc", 4, "6 _ 3 _ 1' _ 6 _ | 3 _ 1 _ 6, _ . . | 4 _ b6 _ b2' _ b6 _ | 4 _ b2 _ b6, _ . . | #1 _ #5 _ #1' _ #5 _ | 3 _ #1 _ #5, _ . . | 5 _ 7 _ 2' _ 4' _ | 2' _ 7 _ 5 _ 4 _", 0.75);
        s.Add("cousins", Instruments.Choir, loud: -2, far: 0.85).Hold("CcdE", "123", force: 0.65);
        s.Add("contrabass", Instruments.Contrabass, loud: -10, far: 0.3).Hold("BCbcDdE", "0", force: 0.6);
        return s;
    }

    /// <summary>She eats with her fingers: two bars, again and again, and faster. Each greeting in time brings the next two back.</summary>
    static Score MotherRind()
    {
        // grown starts with fingers and two, one after the other, and goes on for four bars more,
        // so it fills a section of eight. A change to either short tune has to be repeated inside
        // grown.
        const string fingers = "5 5 3 5 1 1 3 3 | 2 2 2 5, 2 _ 5, _", two = "4 4 2 4 7, 7, 2 2 | 1 1 3 1 1 _ . .", grown = "5 5 3 5 1 1 3 3 | 2 2 2 5, 2 _ 5, _ | 4 4 2 4 7, 7, 2 2 | 1 1 3 1 1 _ . . | 3 _ 3 4 5 _ 3 _ | 6 _ 6 _ 4 _ 4 _ | 5 4 3 _ 2 _ 2 _ | 1 _ 1 _ 1 _ . .";
        // A and C have chords made for the short tunes: F and C7 in turn under fingers, and C7 to
        // F under two. In C the chords turn to F and C7 at bar 5, because fingers enters there. D
        // and E have Table, for which grown and Polite are written.
        var s = new Form("master_northend", 125, 4, "F major", 1.6, "ABCaDbcE", ["A F | C7 | F | C7 | F | C7 | F | C7", "B " + Tunnel, "C C7 | F | C7 | F | F | C7 | C7 | F", "D " + Table, "E " + Table]);
        // In A and a the same two bars are set four times, with late at 0, 2, 4 and 6, which fills
        // the eight bars. In C and c, two takes bars 1 and 2 and fingers takes 5 and 6, so this
        // part is silent in bars 3, 4, 7 and 8.
        s.Add("fingers", Instruments.Pizzicato, loud: 5, pan: -0.2, far: 0.2).Sing("Aa", 4, fingers, 0.8).Sing("Aa", 4, fingers, 0.8, late: 2).Sing("Aa", 4, fingers, 0.85, late: 4).Sing("Aa", 4, fingers, 0.85, late: 6).Sing("C", 4, two, 0.8).Sing("C", 4, fingers, 0.85, late: 4).Sing("c", 4, two, 0.85).Sing("c", 4, fingers, 0.85, late: 4).Sing("DE", 4, grown, 0.85);
        s.Add("tuba", Band.Tuba, loud: 3, pan: 0.1, far: 0.25).Play("ACacDE", "0 . 0 . 0 . 0 .", force: 0.85).Play("Bb", "0 0 . 0 0 . 0 0", force: 0.85);
        // The three calls cover the eight letters once each, so the pots never stop. The tuba
        // covers all of them too, with one pattern for B and b and one for the rest.
        s.Add("stock pots", Percussion.Barrel, loud: 4, pan: 0.3, far: 0.25).Beat("ACac", "X . x . X . x x").Beat("Bb", "X . x X . x X x").Beat("DE", "X . x o X x x o");
        s.Add("spoons", Percussion.Spoons, loud: 0, pan: 0.4, far: 0.25).Beat("CcDE", "x o x o x o x x");
        s.Add("glasses", Band.Glass, loud: 0, pan: 0.25, far: 0.35).Sing("DE", 5, Polite, 0.65);
        s.Add("comb", Band.Comb, loud: 1, pan: -0.35, far: 0.3).Sing("aE", 4, Polite, 0.75).Sing("Bb", 4, "6 _ _ _ 3' _ _ _ | 1' _ _ _ 6 _ . . | 4 _ _ _ b2' _ _ _ | b6 _ _ _ 4 _ . . | #1 _ _ _ #5 _ _ _ | 3 _ _ _ #1 _ . . | 5 _ _ _ 7 _ _ _ | 4' _ _ _ 2' _ . .", 0.75);
        // A is missing here and in the contrabass, choir, comb and glasses, so the piece opens
        // with fingers, tuba, pots and drums.
        s.Add("low bows", Instruments.Spiccato, loud: 4, pan: 0.15, far: 0.3).Play("BCabcDE", "0 . 0 0 . 0 0 .", force: 0.8);
        s.Add("drums", Instruments.Taiko, loud: 1, far: 0.35).Beat("ACacDE", "X . . . x . . .").Beat("Bb", "X . . X . . X .");
        s.Add("pantries", Instruments.Choir, loud: 0, far: 0.85).Hold("BbE", "123", force: 0.7);
        s.Add("contrabass", Instruments.Contrabass, loud: -9, far: 0.3).Hold("BbcDE", "0", force: 0.6);
        // The factors climb from 0.94 to 1.08 of 125, from about 118 beats a minute to 135, with a
        // step back to 125 at D. C and c have no entry of their own.
        return s.Pace(('A', 0.94), ('B', 1), ('a', 1.02), ('D', 1), ('b', 1.06), ('E', 1.08));
    }
}
