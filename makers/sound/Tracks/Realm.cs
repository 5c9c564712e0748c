/*
 * Builds six scores around one waltz tune, each in a method that runs only when a caller invokes
 * its entry in All. A method first fixes tempo, metre, key and chords, then adds the parts one by
 * one and returns the result. BySomebodyElse places its parts by absolute bar number on a Score,
 * while the other five use a Form, whose parts name lettered sections instead. Tunes are written
 * as degrees of the key and must agree bar by bar with the chord text, so the two have to be
 * edited together. The constants at the top hold the tunes and chords that several pieces share.
 */
using Sound.Music;

namespace Sound.Tracks;

/// <summary>The music of Nyarlathotep's Realm: the hub's tune, played wrongly. Notation: see Part.cs.</summary>
public static class Realm
{
    /// <summary>
    /// Home lies over Under and Close over UnderClose, eight bars each, one chord to a bar. Numbers
    /// are degrees of the key: in F major the seventh bar of Home, `6 #4 2`, gives D, B and G, all
    /// tones of the G7 beneath it. In Close, `b6 _ 4` is D flat and B flat, which is why UnderClose
    /// has Bbm and not Bb in its fourth bar. Changing a bar in one string means checking the same
    /// bar in its partner, and in every method that uses either.
    /// </summary>
    const string
        Home = "1 _ 5 | 6 _ 5 | 4 _ 6 | 5 _ _ | 2 _ 4 | 6 _ 5 | 6 #4 2 | 5 _ .", Under = "F | Dm | Bb | F/C | Gm | Dm/F | G7 | C7",
        Close = "1 _ 5 | 6 _ 1' | 1' 7 6 | b6 _ 4 | 5 _ 3 | 2 _ 7, | 1 _ _ | . . .", UnderClose = "F | Dm | Bb | Bbm | F/C | C7 | F | F",
        Beside = "Dm | Dm | G#m/D# | G#m/D# | Bbm | Bbm | C7 | C7";

    /// <summary>
    /// Each read makes a new array of method references, and no score is built until an entry is
    /// called. The order of the array does not follow the numbers in the score names: the piece
    /// ending in _3 stands before the one ending in _2.
    /// </summary>
    public static Func<Score>[] All => [BySomebodyElse, BeforeTheDoorsOpen, GhostLight, Gallop, Mother, FirstViolin];

    /// <summary>The hub's tune, played cheerfully, a key beside the right one now and then.</summary>
    static Score BySomebodyElse()
    {
        // `beside` lifts only the chords, not the tune: its first six bars are those of Under
        // moved up half a tone (F to F#, Dm to D#m, Bb to B), and from G7 on it is back in the
        // right key. `stage` has the same text as Beside, so a change to one does not reach the
        // other.
        const string beside = "F# | D#m | B | F#/C# | G#m | D#m/F# | G7 | C7 | F | Dm | Bb | Bbm | F/C | C7 | F | F",
            stage = "Dm | Dm | G#m/D# | G#m/D# | Bbm | Bbm | C7 | C7";
        const string tune = LowerLight.Tune;
        // Every bar number below depends on this chord list. The introduction takes bars 1 to 4,
        // the verses begin at 5, 21, 45, 85 and 109, the stage passages at 37, 77 and 101, and
        // `beside` at 61; the last bar is 124. This holds only while LowerLight.Verse is 16 bars
        // long. Inserting or cutting bars shifts all later entries of every part. Join supplies
        // the bar line between pieces, so no piece may begin or end with one.
        var s = new Score("explore_nyarlathotep_1", beatsPerMinute: 184, beatsPerBar: 3, "F major", hall: 1.3,
            chords: string.Join('|', "F | C7 | F | C7", LowerLight.Verse, LowerLight.Verse, stage, LowerLight.Verse, beside, stage, LowerLight.Verse, stage, LowerLight.Verse));

        // The trumpet repeats the same tune at bar 61, where the chords are `beside`: the clash
        // comes from the accompaniment, as the melody's text and octave are those of bar 45.
        s.Add("trumpet", Salon.MutedTrumpet, loud: 0, pan: 0.25, far: 0.25).Melody(bar: 5, octave: 4, tune, force: 0.7).Melody(45, 4, tune, 0.7).Melody(61, 4, tune, 0.7)
            .Melody(85, 5, tune, 0.65).Melody(109, 4, tune, 0.7);
        s.Add("clarinet", Instruments.Clarinet, loud: -2, pan: -0.3, far: 0.3).Melody(21, 5, tune, 0.65).Figure(from: 45, to: 60, ". 5 4", force: 0.55)
            .Melody(85, 5, LowerLight.Question, 0.6).Melody(109, 5, tune, 0.6);
        s.Add("piano", Salon.Piano, loud: -2, pan: -0.1, far: 0.2).Figure(1, 36, "0 2+3 2+3", force: 0.6).Figure(45, 76, "0 2+3 2+3", force: 0.65)
            .Figure(85, 100, "0 2+3 2+3", force: 0.65).Figure(109, 124, "0 2+3 2+3", force: 0.65);
        s.Add("music box", Instruments.MusicBox, loud: -3, pan: 0.45, far: 0.4).Melody(21, 6, tune, 0.45).Melody(61, 6, tune, 0.45).Figure(37, 44, "1 2 3", octaves: 1, force: 0.4)
            .Figure(77, 84, "1 2 3", octaves: 1, force: 0.4);
        // Ranges include both end bars: 36 closes the second verse and 37 opens the stage. Over
        // the stage the pattern is two bars long with the second one empty, so its eight bars get
        // four notes.
        s.Add("bass", Instruments.Pizzicato, loud: -1, pan: 0.1, far: 0.2).Figure(1, 36, "0 . .", force: 0.7).Figure(37, 44, "0 . . | . . .", force: 0.5)
            .Figure(45, 76, "0 . .", force: 0.7).Figure(85, 100, "0 . .", force: 0.75).Figure(101, 108, "0 . . | . . .", force: 0.5).Figure(109, 124, "0 . .", force: 0.75);
        s.Add("brushes", Instruments.Brush, loud: -11, pan: 0.2, far: 0.2).Beat(from: 5, to: 36, ". x x | . x o").Beat(45, 76, ". x x | . x o").Beat(85, 100, ". x x | o x x")
            .Beat(109, 124, ". x x | o x x");
        s.Add("drum", Instruments.Taiko, loud: -6, far: 0.35).Beat(21, 36, "x . .").Beat(37, 44, "o . . | . . .").Beat(45, 76, "x . .").Beat(77, 84, "o . . | . . .")
            .Beat(85, 100, "x . .").Beat(109, 124, "x . .");
        // One long note to each stage chord, drawn from that chord: 6 and 3 are D and A over Dm,
        // #4 and #2 are B and G# over G#m, 4 and b6 are B flat and D flat over Bbm, 7 and 5 are E
        // and C over C7. The line is written out once for each of the three stage passages.
        s.Add("saw", Salon.MusicalSaw, loud: -3, pan: -0.5, far: 0.75).Melody(37, 4, "6 _ _ | 3 _ _ | #4 _ _ | #2 _ _ | 4 _ _ | b6 _ _ | 7 _ _ | 5 _ .", 0.55)
            .Melody(77, 4, "6 _ _ | 3 _ _ | #4 _ _ | #2 _ _ | 4 _ _ | b6 _ _ | 7 _ _ | 5 _ .", 0.55)
            .Melody(101, 4, "6 _ _ | 3 _ _ | #4 _ _ | #2 _ _ | 4 _ _ | b6 _ _ | 7 _ _ | 5 _ .", 0.55);
        s.Add("those who watch", Instruments.Choir, loud: -5, far: 0.9).Pad(from: 37, to: 44, "234", force: 0.6).Pad(61, 68, "34", force: 0.5).Pad(77, 84, "234", force: 0.65)
            .Pad(101, 108, "234", force: 0.65).Course((Bar: 37, Loud: -4), (43, 0), (61, -8), (68, -2), (77, -3), (84, 0));
        s.Add("strings", Instruments.Tremolo, loud: -9, pan: 0.35, far: 0.6).Pad(61, 76, "34", force: 0.5).Pad(85, 100, "34", force: 0.5);
        return s.Danced();
    }

    /// <summary>The empty stage: a piano with its lid down, and a voice that hums along half a tone off.</summary>
    static Score GhostLight()
    {
        // The first word of each entry is the section's letter and the rest its chords. C is
        // Beside with four bars more, twelve in all, and the added text starts with a bar line
        // because Beside ends without one. The order also asks for a and b, which have no entry;
        // they are sung with Home and Close, the tunes written for the chords of A and B.
        var s = new Form("explore_nyarlathotep_2", beatsPerMinute: 68, 3, "F major", hall: 3.4, "ABCab", ["A " + Under, "B " + UnderClose, "C " + Beside + "| Dm | Dm | C7 | C7"]);
        s.Add("piano", Instruments.FeltPiano, loud: 3, pan: -0.15, far: 0.35).Sing("A", octave: 4, Home, force: 0.5).Sing("B", 4, Close, 0.5).Play("AB", ". 2 3", force: 0.3)
            .Play("C", "0 _ _", force: 0.35).Play("ab", "0 3 2", force: 0.35);
        // In B the voice sings Close in two pieces. The first leaves bars five and six empty, and
        // the second fills them: `late: 4` skips four bars and `up: 1` sets these two bars half a
        // tone too high. The first piece then lands on the right 1 in bar seven. Moving either
        // piece alone would make them overlap or leave a hole.
        s.Add("somebody hums", Salon.Voice, loud: -3, pan: 0.35, far: 0.7).Sing("B", 4, "1 _ 5 | 6 _ 1' | 1' 7 6 | b6 _ 4 | . . . | . . . | 1 _ _", 0.4)
            .Sing("B", 4, "5 _ 3 | 2 _ 7,", 0.4, up: 1, late: 4).Sing("a", 4, Home, 0.5).Sing("b", 4, Close, 0.5);
        s.Add("saw", Salon.MusicalSaw, loud: -5, pan: -0.5, far: 0.8)
            .Sing("C", 4, "6 _ _ | 3 _ _ | #4 _ _ | #2 _ _ | 4 _ _ | b6 _ _ | 7 _ _ | 5 _ . | 6 _ _ | 1' _ _ | 7 _ _ | 5 _ .", 0.5);
        s.Add("those who watch", Instruments.Choir, loud: -4, far: 1).Hold("C", "234", force: 0.5);
        s.Add("clarinet", Instruments.Clarinet, loud: -7, pan: 0.2, far: 0.5).Sing("a", 4, ". . . | . . . | . . 1' | 3' _ _ | . . . | . . . | . . 7 | 7 _ .", 0.5)
            .Sing("b", 4, "3 _ _ | 4 _ 6 | 4 _ _ | 4 _ 2 | 3 _ _ | 4 _ _ | 3 _ _ | . . .", 0.45);
        s.Add("bass", Instruments.Pizzicato, loud: -2, pan: 0.05, far: 0.3).Play("ab", "0 . .", force: 0.45);
        // A `_` at the head of a bar holds the note across the bar line, so each note here lasts
        // eleven beats, with one beat of silence before the next.
        s.Add("ropes", Instruments.BowedMetal, loud: -17, pan: 0.5, far: 0.8).Sing("AC", 4, "1 _ _ | _ _ _ | _ _ _ | _ _ . | 5 _ _ | _ _ _ | _ _ _ | _ _ .", 0.45);
        // Fill names the first and last letters of the order, so the sound covers the whole piece;
        // reordering the sections means changing these two as well.
        s.Add("canvas", Instruments.Draught, loud: -21, pan: -0.3, far: 0.3).Fill('A', 'b');
        return s.Pace(('A', 0.96), ('B', 1), ('C', 0.88), ('a', 1), ('b', 0.97));
    }

    /// <summary>The lobby: an overture, heard as through a keyhole.</summary>
    static Score BeforeTheDoorsOpen()
    {
        // Home and Close refitted to four beats: two waltz bars go into one bar of eight slots, so
        // `1 _ 5 | 6 _ 5` becomes `1 _ _ 5 6 _ 5 _`. Each string is therefore four bars long, and
        // `after` needs `late: 4` to follow `march` in an eight-bar section.
        const string march = "1 _ _ 5 6 _ 5 _ | 4 _ _ 6 5 _ _ _ | 2 _ _ 4 6 _ 5 _ | 6 _ #4 2 5 _ . .",
            after = "1 _ _ 5 6 _ 1' _ | 1' _ 7 6 b6 _ 4 _ | 5 _ _ 3 2 _ 7, _ | 1 _ _ _ _ _ . .";
        // Because the tune is squeezed to half its bars, A and D mostly carry two chords to a bar.
        // Mind the letters: in `B Dm` the B is the section, not a chord, and in the calls below
        // "Bb" means sections B and b, not B flat.
        var s = new Form("explore_nyarlathotep_3", 112, 4, "F major", 1.8, "ABCDabc",
            ["A F Dm | Bb F | Gm Dm | G7 C7 | F Dm | Bb Bbm | F C7 | F", "B Dm | Am | Bb | F | Gm | Dm | G7 | C7", "C " + Beside,
                "D F# D#m | B F# | G#m D#m | G7 C7 | F Dm | Bb Bbm | F C7 | F"]);
        s.Add("violins", Salon.Violin, loud: 0, pan: -0.3, far: 0.35).Sing("A", 4, march, 0.65).Sing("A", 4, after, 0.65, late: 4).Sing("a", 5, march, 0.6)
            .Sing("a", 5, after, 0.6, late: 4)
            .Sing("Bb", 4,
                "6 _ _ 1' 3' _ 1' _ | 5 _ _ 3 1 _ . . | 4 _ _ 6 1' _ 6 _ | 5 _ _ _ 3 _ . . | 2 _ _ 4 6 _ 4 _ | 3 _ _ 1 6, _ . . | 7, _ 2 _ #4 _ 7 _ | 5 _ _ _ _ _ . .", 0.65);
        // In D the cornet plays `march` half a tone up, matching chords that start on F# instead
        // of F, and then `after` at its written pitch, since the chords are back in F from the
        // fifth bar.
        s.Add("cornet", Band.Cornet, loud: -2, pan: 0.3, far: 0.4).Sing("D", 4, march, 0.65, up: 1).Sing("D", 4, after, 0.65, late: 4).Sing("a", 4, march, 0.6)
            .Sing("b", 4, ". . . . . . . . | . . . . 3 _ 5 _ | 6 _ _ _ _ _ . . | . . . . 1 _ 3 _ | 4 _ _ _ _ _ . . | . . . . 6 _ 3 _ | 7 _ _ _ #4 _ _ _ | 2 _ _ _ _ _ . .", 0.6);
        s.Add("bassoon", Band.Bassoon, loud: -3, pan: 0.1, far: 0.35).Play("ABDab", "0 . 0 . 0 . 0 .", octaves: 1, force: 0.6);
        s.Add("music box", Instruments.MusicBox, loud: -3, pan: 0.45, far: 0.45).Play("Cc", "1 2 3 4 3 2 1 .", octaves: 1, force: 0.4).Sing("b", 6, march, 0.35);
        s.Add("piano", Salon.Piano, loud: -1, pan: -0.1, far: 0.25).Play("ABDab", ". 2+3 . 2+3", force: 0.55);
        s.Add("snare", Percussion.Snare, loud: -9, pan: 0.2, far: 0.35).Beat("ADa", "x . . o x . o o").Beat("Bb", ". . x . . . x o");
        s.Add("bass", Instruments.Pizzicato, loud: 0, pan: 0.05, far: 0.25).Play("ABDab", "0 . 0 .", force: 0.65).Play("Cc", "0 . . .", force: 0.5);
        s.Add("saw", Salon.MusicalSaw, loud: -3, pan: -0.5, far: 0.7).Sing("Cc", 4, "6 _ _ _ | 3 _ _ _ | #4 _ _ _ | #2 _ _ _ | 4 _ _ _ | b6 _ _ _ | 7 _ _ _ | 5 _ _ .", 0.55);
        s.Add("those who watch", Instruments.Choir, loud: -3, far: 0.95).Hold("Cc", "234", force: 0.55);
        return s;
    }

    /// <summary>The fights: a gallop in seven bars.</summary>
    static Score Gallop()
    {
        // Each string is seven bars long, to match its section. The key is F minor, so plain 3, 6
        // and 7 are A flat, D flat and E flat, and the E natural that C7 needs must be written #7.
        // `seven` and `tumbles` both fit `under` and are sounded against each other in a, E and e,
        // so a change to one must be tried against the other.
        const string seven = "1 _ 5 _ 6 _ 5 4 | 3 _ 5 _ 4 _ . . | 2 _ 4 _ 6 _ 5 4 | 6 #4 2 #4 5 _ . . | 1 _ 5 _ 6 _ 1' _ | 1' 7 6 5 4 _ 2 _ | 5 _ 3 _ 2 _ #7, _",
            tumbles = "1' 5 3 5 6 5 4 5 | 4 6 1' 6 4 _ . . | 4 2 4 6 1' 6 4 2 | 5 #7 2' #7 5 _ . . | 3' 1' 5 1' 3' _ 5 _ | 6 4 1' 6 4 _ 1 _ | 2' _ #7 _ 5 _ 4 _",
            // in major for a moment
            sunny = "3 _ 7 _ 1' _ 7 5 | 6 _ 1' _ 3' _ . . | 4 _ 6 _ 1' _ 6 4 | 7 4 2 4 7 _ . . | 3 _ 7 _ 1' _ 3' _ | 3' 1' 6 1' 3' _ 6 _ | 5 _ #7 _ 2' _ 4' _",
            under = "Fm | Bbm | Gm7b5 | C7 | Fm | Bbm | C7",
            other = "Db | Ab | Bbm | Fm | Db | Gm7b5 | C7",
            wrong = "Fm | Fm | Bm/F# | Bm/F# | G#m | G#m | C7";
        // Ten sections of seven bars make 70 bars. a and e have no chords of their own and are
        // given the tunes that fit `under`, the chords of A and E; b, c and d have entries that
        // differ from their capitals.
        var s = new Form("fight_nyarlathotep", 139, 4, "F minor", 1.1, "ABaCbDcdEe", ["A " + under, "B " + other, "C " + wrong, "D " + under, "E " + under,
            "b Bbm | Fm | Db | Ab | Gm7b5 | Db | C7", "c G#m | G#m | Fm | Bm/F# | Bm/F# | Db | C7", "d Ab | Db | Bbm | Eb7 | Ab | Db | C7"]);
        s.Add("xylophone", Band.Xylophone, loud: 2, pan: 0.25, far: 0.2).Sing("A", 5, seven, 0.75).Sing("a", 5, tumbles, 0.7).Sing("D", 5, seven, 0.75).Sing("d", 5, sunny, 0.7)
            .Sing("E", 4, tumbles, 0.75).Sing("e", 5, seven, 0.8).Play("B", "2 3 4 3 2 3 4 3", octaves: 1, force: 0.65).Play("b", "5 . 4 3 . 2 3 4", octaves: 1, force: 0.65)
            .Play("C", "4 . 3 . 4 . 2 .", octaves: 1, force: 0.65).Play("c", "2 . . 4 . . 3 .", octaves: 1, force: 0.65);
        s.Add("clarinet", Instruments.Clarinet, loud: 1, pan: -0.25, far: 0.3).Sing("a", 4, seven, 0.75).Play("D", "4 _ _ 3 5 _ 4 _ | 3 _ 2 _ 3 _ . .", force: 0.7)
            .Sing("e", 4, tumbles, 0.75)
            .Play("b", "5 _ 4 _ 3 _ 4 _ | 2 _ _ 3 4 _ . .", force: 0.7)
            .Sing("B", 4, "6 _ _ 4 1' _ 6 _ | 5 _ _ 3 1 _ . . | 4 _ _ 6 1' _ 4 _ | 3 _ _ 1 5, _ . . | 6 _ _ 4 1' _ 6 _ | 4 _ 2 _ 6 _ 4 _ | 5 _ #7 _ 2' _ #7 _", 0.75);
        s.Add("cornet", Band.Cornet, loud: 0, pan: 0.1, far: 0.3).Sing("d", 4, sunny, 0.75).Sing("E", 4, seven, 0.75).Play("c", "4 _ _ _ 3 _ _ _ | 5 _ 4 _ 2 _ . .", force: 0.75)
            .Sing("C", 4, "1 _ _ _ 5 _ _ _ | 3 _ _ _ 1 _ . . | #4 _ _ _ b2' _ _ _ | #6 _ _ _ #4 _ . . | #2 _ _ _ #6 _ _ _ | #4 _ _ _ #2 _ . . | 5 _ #7 _ 2' _ 4' _", 0.8);
        s.Add("snare", Percussion.Snare, loud: 3, pan: 0.15, far: 0.2).Beat("AB", "x o x x x o x x").Beat("aE", "X o o x o o X x").Beat("bD", "x x o x X . o x")
            .Beat("de", "X o x o x x o x | x o X o x o X x")
            .Beat("Cc", "X . o X . o X o");
        s.Add("tuba", Band.Tuba, loud: 2, pan: -0.1, far: 0.25).Play("ABD", "0 . 0 .", force: 0.8).Play("ae", "0 . 1 .", force: 0.8).Play("bdE", "0 . . 0 . 0 1 .", force: 0.8)
            .Play("C", "0 0 0 0", force: 0.8)
            .Play("c", "0 . 0 0", force: 0.8);
        s.Add("piano", Salon.Piano, loud: 0, pan: -0.15, far: 0.2).Play("ABD", ". 2+3+4 . 2+3+4", force: 0.7).Play("abe", ". . 2+3+4 . . 2+3+4 . 3+4", force: 0.7)
            .Play("dE", "2+3 4 . 3+4 2 . 2+3 .", force: 0.7);
        s.Add("low bows", Instruments.Spiccato, loud: 4, pan: 0.3, far: 0.3).Play("BDd", "0 . 0 0 0 . 0 0", force: 0.75).Play("bE", "0 0 . 0 0 . 0 .", force: 0.75)
            .Play("CcEe", "0 0 0 . 0 0 . 0", force: 0.75);
        s.Add("drum", Instruments.Taiko, loud: 2, far: 0.35).Beat("ABD", "X . . . X . . .").Beat("ade", "X . . X . . x .").Beat("bE", "X . x . X . . .")
            .Beat("Cc", "X . . X . . X .");
        // Written out over seven bars, so that the one stroke falls only at the head of a section.
        // It has to grow or shrink with the section length.
        s.Add("cymbal", Percussion.Cymbal, loud: -13, pan: -0.3, far: 0.3)
            .Beat("ACDcEe", "X . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .");
        s.Add("the house", Instruments.Choir, loud: -3, far: 0.85).Hold("CcEe", "234", force: 0.65);
        return s;
    }

    /// <summary>The fight with the Promised Mother, a master: a lullaby from a gramophone, which sinks by a quarter tone in each third of the piece.</summary>
    static Score Mother()
    {
        var s = new Form("master_nyarlathotep_thief", 98, 3, "F major", 1.8, "ABCabcDd",
            ["A " + Under, "B " + UnderClose, "C " + Beside, "c Bbm | Bbm | Em/B | Em/B | F#m | F#m | C7 | C7", "D " + Under, "d " + UnderClose]);
        // Sunk lowers pitch only: it multiplies the frequency by 2^(-cents/1200), so at 50 cents a
        // 440 Hz note becomes about 427.5 Hz, and at 100 about 415.3 Hz. Timing stays with the
        // score, and `with` leaves the caller's note as it was. The tuning is fixed for each part,
        // hence three parts for one machine. Even the one at 0 cents goes through Sunk, because
        // that also applies the filters that give all three the same narrow sound.
        s.Add("gramophone", Sunk(Salon.Violin, 0), loud: 0, pan: -0.15, far: 0.2).Sing("A", 4, Home, 0.7).Sing("B", 4, Close, 0.7);
        s.Add("gramophone, a wall gone", Sunk(Salon.Violin, 50), loud: 0, pan: -0.15, far: 0.25).Sing("a", 4, Home, 0.7).Sing("b", 4, Close, 0.7);
        s.Add("gramophone, three walls gone", Sunk(Salon.Violin, 100), loud: 0, pan: -0.15, far: 0.3).Sing("D", 4, Home, 0.75).Sing("d", 4, Close, 0.75);
        s.Add("music box", Instruments.MusicBox, loud: 0, pan: 0.35, far: 0.35).Play("ABab", "1 3 2", octaves: 1, force: 0.45).Play("Dd", "1 3 4", octaves: 1, force: 0.5);
        // The strokes in a bar show how near she is: one in A and B, two in a and b, three in C
        // and c, four in D and d.
        s.Add("her steps", Instruments.Taiko, loud: 3, far: 0.35).Beat("AB", "x . . . . .").Beat("ab", "X . . x . .").Beat("Cc", "X . x . X .").Beat("Dd", "X . x x . x");
        s.Add("low bows", Instruments.Spiccato, loud: 5, pan: 0.2, far: 0.3).Play("ab", "0 . .", force: 0.7).Play("CcDd", "0 0 . 0 . 0", force: 0.8);
        s.Add("night", Instruments.Tremolo, loud: -4, pan: -0.2, far: 0.6).Hold("CcDd", "234", force: 0.65);
        s.Add("brass", Instruments.Brass, loud: -5, pan: 0.3, far: 0.5).Sing("C", 3, "6 _ _ | _ _ _ | #4 _ _ | _ _ _ | 4 _ _ | _ _ _ | 5 _ _ | _ _ .", 0.75)
            .Sing("c", 3, "4 _ _ | _ _ _ | 7 _ _ | _ _ _ | b2' _ _ | _ _ _ | 5 _ _ | _ _ .", 0.8).Hold("Dd", "0", octaves: 1, force: 0.6);
        // In d the voice sings Close at true pitch while the gramophone plays it 100 cents lower,
        // so the two run half a tone apart throughout.
        s.Add("she sings", Salon.Voice, loud: -1, pan: 0.1, far: 0.5)
            .Sing("Cc", 4, ". . . | 6 _ 5 | . . . | #4 _ #2 | . . . | 4 _ b2 | . . . | 5 _ .", 0.6).Sing("d", 4, Close, 0.65);
        s.Add("applause", Instruments.Choir, loud: -2, far: 0.9).Hold("cDd", "234", force: 0.65);
        s.Add("bass", Instruments.Pizzicato, loud: 2, pan: 0.05, far: 0.25).Play("ABabDd", "0 . .", force: 0.7);
        s.Add("contrabass", Instruments.Contrabass, loud: -8, far: 0.3).Hold("CcDd", "0", force: 0.6);
        s.Add("needle", Instruments.Record, loud: -17, far: 0.1).Fill('A', 'd');
        return s.Pace(('A', 0.9), ('C', 0.98), ('a', 0.92), ('c', 1.04), ('D', 1), ('d', 1.03));
    }

    /// <summary>The fight with the First Violin, a master: an orchestra that accompanies his tune.</summary>
    static Score FirstViolin()
    {
        // All fourteen letters have their own chords, listed in another order than they are
        // played. In `f F` the first letter is the section and the second the chord. E is sixteen
        // bars long and the others eight, 120 bars in all. No part sings Home or Close, although
        // A, B, F and G have their chords: what sounds is the accompaniment.
        var s = new Form("master_nyarlathotep_ghoul", 168, 3, "F major", 2, "ABCabcFGDdEefg",
            ["F " + Under, "G " + UnderClose, "A " + Under, "B " + UnderClose, "C " + Beside, "D F# | D#m | B | F#/C# | G#m | D#m/F# | G7 | C7",
                "a Bb | Gm | Dm | F/C | Bb | Gm | G7 | C7",
                "b Dm | Am | Bb | F | Gm | Dm | C7 | F", "c Dm | Bbm/Db | G#m/D# | F#m/C# | Dm | Bbm/Db | Gm | C7", "d F | Gm | C7 | Am | Dm | Bb | G7 | C7",
                "f F | Am | C7 | Dm | Gm | Dm | G7 | C7",
                "g F | Dm | Bb | Bbm | F/C | C7 | Dm | C7", "E " + Beside + " | Dm | Dm | G#m/D# | G#m/D# | Bbm | Bbm | C7 | C7",
                "e Dm | Bbm/Db | F#m/C# | Dm | Bb | Bbm | C7 | C7"]);
        const string after = ". 2+3 2+3", turned = ". 3+4 . | . 2+3 3+4", runs = "2 3 4 5 4 3 | 4 3 2 3 2 1";
        s.Add("second violins", Salon.Violin, loud: 1, pan: -0.3, far: 0.3).Play("ABF", after, force: 0.7).Play("abD", turned, force: 0.7).Play("Gdfg", runs, force: 0.6)
            .Play("CE", "3 4 3", force: 0.65, then: "4 3 2")
            .Play("ce", "4 3 2 | 3 4 5", force: 0.65);
        s.Add("violas", Soloists.Viola, loud: -2, pan: 0.1, far: 0.35).Play("ABFG", ". 1 1", force: 0.65).Play("abDdfg", "1 . 2", force: 0.65).Hold("CcEe", "2", force: 0.6);
        s.Add("celli", Instruments.Spiccato, loud: 5, pan: 0.25, far: 0.3).Play("ABF", "0 . .", force: 0.85).Play("abD", "0 . 0", force: 0.85)
            .Play("Gdfg", "0 . . | 0 0 0", force: 0.85)
            .Play("CE", "0 0 . 0 0 .", force: 0.8, then: "0 . 0 0 . 0").Play("ce", "0 . 0 0 0 0", force: 0.8);
        s.Add("horns", Band.FrenchHorn, loud: 0, pan: 0.35, far: 0.45).Play("FG", ". 3+4 3+4", force: 0.65).Play("abD", "3 _ _ | 4 _ .", force: 0.65)
            .Play("dfg", "3+4 _ . | . 2+3 _", force: 0.65)
            .Sing("CE", 3, "6 _ _ | 3 _ _ | #4 _ _ | #2 _ _ | 4 _ _ | b6 _ _ | 7 _ _ | 5 _ .", 0.8);
        s.Add("timpani", Percussion.Timpani, loud: 2, pan: -0.05, far: 0.4).Play("ABFG", "0 . .", force: 0.7).Play("abDdfg", "0 . . | . . 0", force: 0.7)
            .Play("CcEe", "0 0 0", force: 0.75, then: "0 . 0");
        s.Add("drums", Instruments.Taiko, loud: 0, far: 0.35).Beat("abFG", "X . . x . x").Beat("Dd", "X . x . . x").Beat("fg", "X . . x X x | X . x . X .")
            .Beat("CcEe", "X . x X . x", then: "X x . X x x");
        // Degree 3 of F major is the note A. It is held while the chords of C move from Dm, which
        // contains it, to G#m, which does not.
        s.Add("oboe looks for the A", Band.Bagpipe, loud: -8, pan: 0.2, far: 0.5).Sing("CcE", 4, "3 _ _ | _ _ _ | _ _ _ | _ _ . | 3 _ _ | _ _ _ | _ _ _ | _ _ .", 0.55);
        s.Add("what he plays", Instruments.Brass, loud: -3, pan: -0.15, far: 0.35).Sing("cFDdEef", 4, "1 . . | . . . | . . 5 | . . . | . . . | 1' . . | . . . | 5 . 1", 0.85);
        s.Add("strings", Instruments.Tremolo, loud: -4, far: 0.6).Hold("CcEe", "34", octaves: 1, force: 0.65);
        s.Add("stalls", Instruments.Choir, loud: -2, far: 0.9).Hold("cEe", "234", force: 0.65);
        s.Add("contrabass", Instruments.Contrabass, loud: -8, far: 0.3).Hold("ABCabcFGDdEefg", "0", force: 0.6);
        return s;
    }

    /// <summary>Slows a part down, as a record does that turns too slowly.</summary>
    static Instrument Sunk(Instrument played, double cents) => (t, n) => played(t, n with { Hz = n.Hz * Math.Pow(2, -cents / 1200) }).High(240).Bell(1200, 6, 0.8).Low(3600);
}
