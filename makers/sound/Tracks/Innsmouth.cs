using Sound.Music;

namespace Sound.Tracks;

/// <summary>The hymn of Innsmouth: in the streets, in the hotel, over the mud, and in fights. Notation: see Part.cs.</summary>
public static class Innsmouth
{
    const string
        Verse = "1 _ 3 5 | 6 _ 4 _ | 5 _ 3 1 | 2 _ _ . | 3 _ 1 6, | 2 _ 4 6 | 5 _ 4 2 | 1 _ _ .", Under = "Bb | Eb | Bb/F | F7 | Gm | Cm | F7 | Bb",
        Second = "3 _ 6 _ | #5 _ 7 _ | 6 _ 3 1 | 4 _ _ . | 5 _ 3 1 | 6, _ 2 4 | 4 _ 2 7, | 1 _ _ .", UnderSecond = "Gm | D7 | Gm | Eb | Bb/F | Cm | F7 | Bb",
        Depth = "Gm | Gm | Ebm/Gb | Ebm/Gb | Bm/F# | Bm/F# | F7 | F7";

    public static Func<Score>[] All => [Congregation, Hotel, LowWater, Fight, HarbourMaster, NightPorter];

    /// <summary>The streets: a choir behind a wall, and a concertina that is always a bar behind. Under the floor there is water.</summary>
    static Score Congregation()
    {
        const string hymn = Under + " | " + UnderSecond, verse = Verse + " | " + Second;
        string late = verse[..verse.LastIndexOf('|')];
        var s = new Score("explore_innsmouth_1", beatsPerMinute: 76, beatsPerBar: 4, "Bb major", hall: 3, chords: string.Join('|', hymn, Depth, hymn));

        s.Add("choir", Instruments.Choir, loud: 0, pan: -0.1, far: 0.95).Melody(bar: 1, octave: 4, verse, force: 0.6).Pad(1, 16, "12", force: 0.5).Pad(17, 24, "234", force: 0.6)
            .Melody(25, 4, verse, 0.65).Pad(25, 40, "12", force: 0.5).Course((Bar: 1, Loud: -2), (8, 0), (17, -8), (21, 0), (24, -3), (25, 0));
        s.Add("concertina", Salon.Harmonium, loud: -5, pan: 0.35, far: 0.25).Melody(2, 5, late, 0.45).Melody(26, 5, late, 0.5);
        s.Add("left hand", Salon.Harmonium, loud: -13, pan: 0.35, far: 0.25).Figure(from: 2, to: 16, ". 1+2 . 1+2", force: 0.4).Figure(26, 40, ". 1+2 . 1+2", force: 0.4);
        s.Add("pluck", Instruments.Pizzicato, loud: -5, pan: 0.1, far: 0.4).Figure(5, 16, "0 . . .", force: 0.5).Figure(17, 24, "0 . . . . . 2 .", force: 0.45)
            .Figure(25, 40, "0 . 2 .", force: 0.5);
        s.Add("voice", Salon.Voice, loud: -6, pan: -0.4, far: 0.7).Melody(17, 4, "6 _ _ _ | 3 _ 1 _ | 4 _ _ _ | b6, _ _ _ | b2 _ _ _ | #5 _ _ _ | 5 _ 4 _ | 2 _ _ .", 0.55);
        s.Add("saw", Salon.MusicalSaw, loud: -11, pan: 0.5, far: 0.9).Melody(21, 5, "b2 _ _ _ | _ _ _ _ | 4 _ _ _ | 2 _ . .", 0.5);
        s.Add("contrabass", Instruments.Contrabass, loud: -10, far: 0.4).Pad(9, 40, "0", force: 0.55);
        s.Add("water", Salon.Surf, loud: -16, pan: -0.2, far: 0.3).Texture(from: 1, to: 40);
        return s;
    }

    /// <summary>The hotel's lobby at night: a piano, and many clocks.</summary>
    static Score Hotel()
    {
        var s = new Form("explore_innsmouth_2", beatsPerMinute: 72, beatsPerBar: 4, "Bb major", hall: 2, "ABCab", ["A " + Under, "B " + UnderSecond, "C " + Depth]);
        s.Add("clocks", Percussion.Woodblock, loud: -15, pan: 0.4, far: 0.4).Beat("ABCab", "x o x o");
        s.Add("piano", Instruments.FeltPiano, loud: 3, pan: -0.1, far: 0.3).Sing("A", 4, Verse, 0.55).Sing("B", 4, Second, 0.55).Play("AB", "0 . 2+3 . . 2+3 . .", force: 0.35)
            .Play("C", "0 . . . 3 . . .", force: 0.4).Sing("a", 5, Verse, 0.45).Play("ab", "0 3 2 4 3 2 4 3", force: 0.35);
        s.Add("clarinet", Instruments.Clarinet, loud: -6, pan: 0.25, far: 0.45).Sing("B", 4, ". . . . | . . . . | . . 1' 7 | 6 _ _ . | . . . . | . . . . | . . 6 5 | 3 _ _ .", 0.5)
            .Sing("b", 4, Second, 0.55).Sing("a", 4, ". . . . | . . . . | . . . . | . . 2 4 | 3 _ _ _ | 4 _ _ _ | 2 _ _ _ | 1 _ _ .", 0.45);
        s.Add("concertina", Salon.Harmonium, loud: -13, pan: -0.4, far: 0.7).Sing("b", 4, Verse, 0.45, late: 1).Hold("C", "23", force: 0.4);
        s.Add("voice", Salon.Voice, loud: -4, pan: -0.35, far: 0.8).Sing("C", 4, "6 _ _ _ | 3 _ 1 _ | 4 _ _ _ | b6, _ _ _ | b2 _ _ _ | #5 _ _ _ | 5 _ 4 _ | 2 _ _ .", 0.5);
        s.Add("lift", Instruments.BowedMetal, loud: -17, pan: 0.5, far: 0.8).Sing("C", 4, "1 _ _ _ | _ _ _ _ | b6 _ _ _ | _ _ _ .", 0.5);
        s.Add("pluck", Instruments.Pizzicato, loud: -4, pan: 0.1, far: 0.3).Play("Bb", "0 . . 0", force: 0.5).Play("a", "0 . 2 .", force: 0.45);
        s.Add("water", Salon.Surf, loud: -23, far: 0.6).Fill('A', 'b');
        return s;
    }

    /// <summary>Low water: the choir far away.</summary>
    static Score LowWater()
    {
        const string low = "1 _ _ _ | 3 _ 5 _ | 6 _ _ _ | 5 _ 3 _ | 2 _ _ _ | 4 _ 3 1 | #7, _ _ _ | 1 _ _ .";
        var s = new Form("explore_innsmouth_3", 60, 4, "G minor", 4, "ABCa",
            ["A Gm | Gm/F | Eb | Eb | Cm | Cm | D7 | Gm", "B Bb | Eb | Bb/F | F7 | Gm | Cm | F7 | Bb", "C Gm | Gm | Ebm/Gb | Ebm/Gb | Bm/F# | Bm/F# | D7 | D7"]);
        s.Add("viola", Soloists.Viola, loud: 0, pan: -0.2, far: 0.4).Sing("A", 4, low, 0.55).Sing("a", 3, low, 0.6)
            .Sing("C", 3, "5 _ _ _ | _ _ 3 _ | b6 _ _ _ | _ _ 3 _ | #3 _ _ _ | #6 _ _ _ | 5 _ _ _ | #7, _ _ .", 0.5);
        s.Add("choir", Instruments.Choir, loud: -2, pan: 0.2, far: 1).Sing("B", 4, "3 _ 5 7 | 1' _ 6 _ | 7 _ 5 3 | 4 _ _ . | 5 _ 3 1 | 4 _ 6 1' | 7 _ 6 4 | 3 _ _ .", 0.5)
            .Hold("B", "12", force: 0.4).Hold("C", "234", force: 0.5);
        s.Add("concertina", Salon.Harmonium, loud: -9, pan: 0.4, far: 0.5).Sing("B", 5, ". . . . | 3 _ 5 7 | 1' _ 6 _ | 7 _ 5 3 | 4 _ _ . | 5 _ 3 1 | 4 _ 6 1' | 7 _ . .", 0.4)
            .Sing("a", 4, ". . . . | . . 5 3 | 1 _ _ _ | _ _ . . | . . . . | . . 4 3 | 2 _ _ _ | 1 _ _ .", 0.45);
        s.Add("foghorn", Band.Foghorn, loud: -10, pan: 0.3, far: 0.95).Sing("AC", 2, "1 _ _ _ | . . . . | . . . . | . . . . | 1 _ _ _ | . . . .", 0.55);
        s.Add("pluck", Instruments.Pizzicato, loud: -4, pan: 0.05, far: 0.4).Play("AB", "0 . . . . . 2 .", force: 0.45).Play("a", "0 . 2 . 3 . 2 .", force: 0.45);
        s.Add("bell buoy", Instruments.Bell, loud: -10, pan: -0.5, far: 0.9).Sing("ACa", 4, "1 _ _ _ | . . . . | . . 1 _ | . . . . | . . . . | . 1 _ _", 0.45);
        s.Add("contrabass", Instruments.Contrabass, loud: -10, far: 0.4).Hold("BCa", "0", force: 0.5);
        s.Add("water", Salon.Surf, loud: -17, pan: 0.2, far: 0.4).Fill('A', 'a');
        return s;
    }

    static Score Fight()
    {
        const string shanty = "1 _ 1 3 5 _ 3 _ | 6 _ 6 5 4 _ 2 _ | 5 _ 5 3 1 _ 3 _ | 2 _ 2 4 5 _ . _ | 3 _ 3 1 6, _ 1 _ | 2 _ 4 _ 6 _ 4 _ | 5 6 5 4 2 _ 7, _ | 1 _ 1 _ 1 _ . .",
            answer = "5 _ 5 3 1 _ 3 5 | 1' _ 1' 6 4 _ 6 _ | 3 _ 5 3' 1' _ 5 _ | 4 _ 6 1' 2' _ . _ | 6 _ 6 5 3 _ 1 _ | 4 _ 2 _ 6, _ 2 _ | 4 2 4 7 2' _ 7 _ | 5 _ 3 _ 1 _ . .",
            round = "1 3 5 3 1' _ 5 _ | 6 4 1 4 6 _ 1' _ | 5 3 1 3 5 _ 1' _ | 6 5 4 2 5 _ . _ | 3 6 1' 6 3' _ 1' _ | 2' _ 6 _ 4 _ 2 _ | 5 4 2 4 6 5 7 _ | 1' _ 5 _ 3 _ . .",
            low = "6 _ 6 _ 3 _ 1 _ | 4 _ 5 6 1' _ 6 _ | 2 _ 2 4 6 _ 4 _ | 5 _ 4 2 7, _ . _ | 1' _ 7 6 3 _ 6 _ | 6 _ 4 _ 2 _ 4 _ | 5 _ 7 _ 2' _ 4' _ | 3' _ 1' _ 5 _ . .",
            home = "1' _ 1' 5 3 _ 5 _ | 4 _ 6 1' 6 _ 4 _ | 3 5 1' 5 3 _ 5 _ | 6 _ 5 4 2 _ . _ | 3 _ 6 1' 3' _ 1' _ | 6 _ 2' _ 4' _ 2' _ | 1' 7 6 5 4 _ 2 _ | 1 _ 3 _ 1 _ . .";
        var s = new Form("fight_innsmouth", 152, 4, "Bb major", 1.4, "ABaCDbcEde",
            ["A " + Under, "B " + UnderSecond, "C " + Depth, "D " + Under, "b Gm | Cm | F7 | Bb | Eb | Cm | D7 | Gm", "c Gm | Ebm/Gb | Bm/F# | Bm/F# | Ebm/Gb | Gm | F7 | F7",
                "E " + Under, "d Gm | Eb | Cm | F7 | Gm | Cm | F7 | Bb", "e " + Under]);
        s.Add("concertina", Salon.Harmonium, loud: -2, pan: 0.3, far: 0.2).Sing("A", 4, shanty, 0.7).Sing("a", 5, shanty, 0.75).Sing("D", 4, answer, 0.75)
            .Sing("E", 5, round, 0.75).Sing("d", 4, low, 0.75).Sing("e", 5, home, 0.8)
            .Sing("B", 4, Second, 0.75).Play("b", "2+3 . 3+4 2 . 3+4 . 2", force: 0.7).Play("C", "2+3 . 2+3 . . 2+3 . 2+3", force: 0.7)
            .Play("c", "2+4 . . 2+3 . . 3+4 .", force: 0.7);
        s.Add("left hand", Salon.Harmonium, loud: -5, pan: 0.3, far: 0.2).Play("ABabDEde", ". 1+2+3 . 1+2+3", force: 0.65, then: ". . 1+2+3 . . 1+2+3 . 2+3");
        s.Add("barrel", Percussion.Barrel, loud: 6, pan: -0.15, far: 0.25).Beat("ABaDe", "X . x . X . x o | X . x . X x . x").Beat("bd", "X . . x X . x . | X x . x . x X .")
            .Beat("E", "X x . x X . x x").Beat("C", "X . . x . . X . | . . x . . x x X")
            .Beat("c", "X . . . X . . x");
        s.Add("choir", Instruments.Choir, loud: 0, pan: -0.2, far: 0.7).Sing("BDe", 4, Verse, 0.75).Hold("CcbE", "234", force: 0.7)
            .Sing("d", 4, "6 _ _ _ | 1' _ 6 _ | 4 _ _ _ | 5 _ 4 _ | 3 _ 1 _ | 2 _ 4 _ | 5 _ 4 2 | 3 _ _ .", 0.75);
        s.Add("low bows", Instruments.Spiccato, loud: 6, pan: 0.2, far: 0.3).Play("ABabDEde", "0 . 0 0 . 0 0 .", force: 0.75, then: "0 . . 0 0 . 0 0")
            .Play("Cc", "0 0 0 0 0 0 0 0", force: 0.7);
        s.Add("fiddle", Salon.Violin, loud: -4, pan: -0.3, far: 0.3).Sing("D", 5, shanty, 0.65).Sing("E", 4, answer, 0.7).Sing("e", 4, round, 0.7)
            .Sing("b", 5,
                "6 _ 1' _ 3' _ 1' _ | 2' _ 6 _ 4 _ . _ | 6 _ 4 _ 2 _ 4 _ | 5 _ 3 _ 1 _ . _ | 4 _ 6 _ 1' _ 6 _ | 4 _ 2 _ 6 _ 4 _ | 3 _ #5 _ 7 _ 2' _ | 1' _ 6 _ 3 _ . .", 0.7)
            .Hold("c", "4", octaves: 1, force: 0.7)
            .Sing("C", 4,
                "6 _ 3 _ 1' _ 6 _ | 3 _ _ _ . . . . | 4 _ b6 _ b2' _ b6 _ | 4 _ _ _ . . . . | #5 _ b2 _ #4 _ b2 _ | #5 _ _ _ . . . . | 5 _ 7 _ 2' _ 4' _ | 2' _ 7 _ 5 _ 4 _", 0.7);
        s.Add("drums", Instruments.Taiko, loud: -2, far: 0.4).Beat("CcDEde", "X . . . x . . . | X . . . x . x x");
        s.Add("foghorn", Band.Foghorn, loud: -8, pan: 0.4, far: 0.7).Hold("c", "0", octaves: -1, force: 0.7)
            .Sing("C", 1, "6 _ _ _ | _ _ . . | 4 _ _ _ | _ _ . . | b2 _ _ _ | _ _ . . | 5 _ _ _ | _ _ . .", 0.7);
        s.Add("contrabass", Instruments.Contrabass, loud: -8, far: 0.3).Hold("BCcDEde", "0", force: 0.6);
        return s;
    }

    /// <summary>The fight with the Harbour Master: a foghorn on the first beat of every bar.</summary>
    static Score HarbourMaster()
    {
        const string tide = "1 _ 3 _ | 5 _ _ 4 | 3 _ 1 _ | 2 _ _ . | 1 _ 3 5 | 1' _ _ 6 | 5 _ #7 _ | 1' _ _ .";
        var s = new Form("master_innsmouth_detective", 92, 4, "G minor", 3, "ABCaDb",
            ["A Gm | Gm | Cm/G | D7/G | Gm | Cm/G | D7/G | Gm", "B Gm | Gm | Ebm/Gb | Ebm/Gb | Bm/F# | Bm/F# | D7 | D7", "C Bb | Eb | Bb/F | F7 | Gm | Cm | D7 | Gm",
                "D Eb | Eb | Cm | Cm | Abm/Eb | Abm/Eb | D7 | D7b9"]);
        s.Add("foghorn", Band.Foghorn, loud: -2, pan: 0.2, far: 0.5).Sing("ABCaDb", 1, "1 _ . . | 1 _ . . | 1 _ . . | 1 _ . . | 1 _ . . | 1 _ . . | 1 _ . . | 1 _ . .", 0.75);
        s.Add("pedal", Salon.Harmonium, loud: -5, pan: -0.1, far: 0.6).Hold("ABaDb", "023", force: 0.65).Hold("C", "0234", force: 0.55);
        s.Add("brass", Instruments.Brass, loud: -4, pan: 0.3, far: 0.45).Sing("A", 3, tide, 0.75).Sing("a", 4, tide, 0.75)
            .Sing("Bb", 3, "1 _ _ _ | 5 _ 3 _ | b6 _ _ _ | 3 _ 1 _ | #3 _ _ _ | #6 _ #3 _ | 5 _ _ _ | #7 _ _ .", 0.8);
        s.Add("choir", Instruments.Choir, loud: 1, pan: -0.3, far: 0.75).Sing("C", 4, "3 _ 5 7 | 1' _ 6 _ | 7 _ 5 3 | 4 _ _ . | 5 _ 3 1 | 4 _ 6 1' | #7 _ 6 4 | 3 _ _ .", 0.7)
            .Hold("BDb", "234", force: 0.7).Sing("a", 4, tide, 0.65, late: 1);
        s.Add("drums", Instruments.Taiko, loud: 1, far: 0.35).Beat("Aa", "X . . . . . x . | X . . . x . x .").Beat("BDb", "X . . x . . x . | X . . x . x X x")
            .Beat("C", "x . . . . . . .");
        s.Add("low bows", Instruments.Spiccato, loud: 4, pan: 0.15, far: 0.3).Play("BaDb", "0 0 . 0 0 . 0 0", force: 0.75, then: "0 . 0 0 0 . 0 .")
            .Play("A", "0 . . 0 . . 0 .", force: 0.7);
        s.Add("violin", Salon.Violin, loud: -2, pan: -0.2, far: 0.35)
            .Sing("D", 4, "6 _ 1' 3' | 1' _ _ 6 | 4 _ 6 1' | 6 _ _ 4 | b2' _ 6 4 | b2 _ _ b6 | 5 _ #7 2' | 4' _ 2' #7", 0.75)
            .Sing("b", 5, "1 _ _ 3 | 5 _ _ 1' | b6 _ _ 3 | 1 _ _ b6 | #3 _ _ #6 | #3 _ _ . | 5 _ _ #7 | 2' _ _ .", 0.75);
        s.Add("harbour bell", Instruments.Bell, loud: -5, pan: 0.45, far: 0.7).Play("ABCaDb", "0 _ _ _ | . . . . | . . . . | . . . .", octaves: 1, force: 0.65);
        s.Add("sea", Salon.Surf, loud: -15, far: 0.4).Fill('A', 'b');
        return s.Pace(('A', 1), ('C', 0.94), ('a', 1), ('D', 1.04), ('b', 1.08));
    }

    /// <summary>The fight with the Night Porter, a master: the hymn as a waltz, with rattling keys on the second and third beat.</summary>
    static Score NightPorter()
    {
        const string waltz = "1 _ 3 | 5 _ 3 | 6 _ 4 | 4 _ . | 5 _ 3 | 1 _ 3 | 2 _ _ | . . . | 3 _ 1 | 6, _ 1 | 2 _ 4 | 6 _ 4 | 5 _ 4 | 2 _ 7, | 1 _ _ | . . .",
            slow = "Bb | Bb | Eb | Eb | Bb/F | Bb/F | F7 | F7 | Gm | Gm | Cm | Cm | F7 | F7 | Bb | Bb";
        var s = new Form("master_innsmouth_thief", 132, 3, "Bb major", 1.5, "ABaCDb",
            ["A " + slow, "B Gm | Gm | D7 | D7 | Gm | Gm | Eb | Eb | Bb/F | Bb/F | Cm | Cm | F7 | F7 | Bb | Bb",
                "C Gm | Gm | Ebm/Gb | Ebm/Gb | Bm/F# | Bm/F# | Gm | Gm | Ebm/Gb | Ebm/Gb | Bm/F# | Bm/F# | F7 | F7 | F7 | F7", "D " + slow]);
        s.Add("keys", Percussion.Keys, loud: -2, pan: 0.4, far: 0.2).Beat("ABab", ". x x").Beat("C", ". o x").Beat("D", ". X x");
        s.Add("piano", Salon.Piano, loud: 1, pan: -0.15, far: 0.2).Play("ABab", "0 2+3+4 2+3+4", force: 0.65).Play("D", "0 2+3+4 2+3+4", force: 0.75)
            .Play("C", "0 _ 3", force: 0.55);
        s.Add("violin", Salon.Violin, loud: 1, pan: 0.15, far: 0.3).Sing("A", 4, waltz, 0.7).Sing("a", 5, waltz, 0.7).Sing("D", 5, waltz, 0.8)
            .Sing("Bb", 4, "3 _ 6 | 1' _ 6 | #5 _ 7 | 2' _ 7 | 6 _ 3 | 1 _ 3 | 4 _ _ | 6 _ . | 5 _ 3 | 1 _ 3 | 6, _ 2 | 4 _ 6 | 4 _ 2 | 7, _ 2 | 1 _ _ | . . .", 0.75);
        s.Add("trumpet", Salon.MutedTrumpet, loud: -3, pan: 0.35, far: 0.35).Sing("aD", 4, waltz, 0.65)
            .Sing("b", 4, ". . . | . . . | . . #5 | 7 _ . | . . . | . . . | . . 4 | 6 _ . | . . . | . . . | . . 2 | 4 _ . | 2' _ 7 | 5 _ 4 | 3 _ _ | . . .", 0.65);
        s.Add("bass", Instruments.Pizzicato, loud: 1, pan: 0.05, far: 0.2).Play("ABabD", "0 . .", force: 0.8).Play("C", "0 . .", force: 0.6);
        s.Add("saw", Salon.MusicalSaw, loud: -3, pan: -0.5, far: 0.75)
            .Sing("C", 4, "6 _ _ | 3 _ _ | 4 _ _ | b6 _ _ | b2 _ _ | #5 _ _ | 6 _ _ | _ _ _ | 4' _ _ | b2' _ _ | #5 _ _ | b2 _ _ | 5 _ _ | 4 _ _ | 2 _ _ | 7, _ .", 0.6);
        s.Add("low bows", Instruments.Spiccato, loud: 3, pan: 0.2, far: 0.3).Play("BCDb", "0 0 0", force: 0.65);
        s.Add("drum", Instruments.Taiko, loud: -2, far: 0.35).Beat("BbD", "X . . | X . x").Beat("C", "x . . | . . . | x . . | . o o");
        s.Add("guests", Instruments.Choir, loud: -4, far: 0.9).Hold("CD", "234", force: 0.6);
        return s.Pace(('A', 1), ('C', 0.94), ('D', 1.08), ('b', 1.04));
    }
}
