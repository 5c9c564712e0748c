using Sound.Music;

namespace Sound.Tracks;

/// <summary>The music of Gallows Hill: the end of the wedding march, as a child's song. Notation: see Part.cs.</summary>
public static class Hill
{
    const string
        Hummed = "1 _ _ 1 3 _ _ _ | 5 _ _ 4 3 _ 2 _ | 1 _ 3 _ 2 _ #7, _ | 1 _ _ _ _ _ . .", Reply = "5 _ _ 5 1' _ _ _ | 7 _ _ 5 6 _ 4 _ | 3 _ 5 _ 4 _ 2 _ | 1 _ _ _ _ _ . .",
        Lane = "Dm | Am | Dm A7 | Dm | Bb | F C | Gm A7 | Dm", Rye = "Gm | Dm | Gm | A7 | Bb | F/A | Em7b5 | A7", Count = "Dm | Dm | Eb/D | Dm | Bbm/Db | Bbm/Db | A7 | A7";

    public static Func<Score>[] All => [Harvest, Stubble, Fight, Magistrate];

    static Score Harvest()
    {
        var s = new Form("explore_gallowshill_1", beatsPerMinute: 58, beatsPerBar: 4, "D minor", hall: 1.8, "ABCa", ["A " + Lane, "B " + Rye, "C Dm | Dm | Eb/D | Eb/D | Gm | A7"]);
        s.Add("child", Salon.Voice, loud: 0, pan: -0.2, far: 0.5).Sing("A", octave: 4, Hummed, force: 0.5).Sing("a", 4, Hummed, 0.5)
            .Sing("C", 4, "1 _ _ 1 3 _ . . | . . . . . . . . | b2 _ _ b2 4 _ . .", 0.45);
        s.Add("wooden flute", Salon.Pipe, loud: -2, pan: 0.3, far: 0.45).Sing("A", 4, Reply, 0.5, late: 4)
            .Sing("B", 5, "4 _ _ 4 6 _ _ _ | 5 _ _ 3 1 _ _ . | 4 _ _ 3 2 _ 4 _ | 5 _ _ _ #7, _ . .", 0.55).Sing("a", 5, Hummed, 0.45, late: 4);
        s.Add("fiddle", Salon.Violin, loud: -3, pan: 0.05, far: 0.4).Sing("B", 3, "6 _ _ _ 1' _ _ _ | 5 _ _ _ 3 _ _ _ | 4 _ _ 3 2 _ _ _ | #7, _ _ _ 5 _ . .", 0.55, late: 4)
            .Sing("a", 3, "1 _ _ _ 5 _ _ _ | 5 _ _ _ 2 _ _ _ | 1 _ _ _ 5 _ _ _ | 1 _ _ _ _ _ . . | 6 _ _ _ 4 _ _ _ | 3 _ _ _ 5 _ _ _ | 4 _ _ _ 5 _ _ _ | 1 _ _ _ _ _ . .", 0.5)
            .Hold("C", "3", force: 0.5);
        s.Add("drone", Band.Bagpipe, loud: -15, pan: -0.35, far: 0.6).Sing("ABCa", 2, "1+5 _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _", 0.5);
        s.Add("lute", Instruments.Pizzicato, loud: -3, pan: -0.1, far: 0.3).Play("AB", "0 . 2 . 3 . 2 .", force: 0.4).Play("a", "0 2 3 4 . 3 2 .", force: 0.4)
            .Play("C", "0 . . . . . . .", force: 0.4);
        s.Add("needles", Percussion.Woodblock, loud: -24, pan: 0.5, far: 0.3).Beat("BC", "o . o o . o . o").Beat("a", "o o . o o . o o").Arc(('B', -3), ('C', 3), ('a', 0));
        s.Add("evening", Instruments.Draught, loud: -23, pan: 0.4, far: 0.2).Fill('A', 'a');
        return s.Pace(('A', 1), ('B', 1.05), ('C', 0.9), ('a', 1));
    }

    /// <summary>The fields: a fiddle plays for a dance.</summary>
    static Score Stubble()
    {
        const string jig = "1 _ 1 3 _ 5 | 1' _ 7 5 _ 3 | 4 _ 4 3 _ 2 | 1 _ #7, 5, _ . | 1 _ 1 3 _ 5 | 6 _ 5 4 _ 3 | 2 _ 4 3 2 #7, | 1 _ _ 1 _ .",
            slow = "1 _ _ _ _ 3 | 5 _ _ _ _ 4 | 3 _ _ 2 _ _ | 1 _ _ _ _ . | 6 _ _ _ _ 5 | 4 _ _ _ _ 3 | 2 _ _ #7, _ _ | 1 _ _ _ _ .";
        var s = new Form("explore_gallowshill_2", 163, 6, "D minor", 1.6, "ABCDab",
            ["A Dm | Dm | Gm | A7 | Dm | Gm | Gm | A7", "B Bb | F | Gm | Dm | Bb | C | A7 | Dm", "C Dm | Dm | Eb/D | Eb/D | Bbm/Db | Bbm/Db | A7 | A7",
                "D Dm | Am | Bb | F | Gm | Dm | A7 | Dm"]);
        s.Add("fiddle", Salon.Violin, loud: 0, pan: 0.2, far: 0.35).Sing("A", 4, jig, 0.55).Sing("b", 4, jig, 0.6)
            .Sing("B", 4, "4 _ 6 1' _ 6 | 5 _ 3 1 _ 3 | 2 _ 4 6 _ 4 | 5 _ _ 3 _ . | 4 _ 6 1' _ 6 | 7 _ 5 2 _ 5 | #7, 2 5 4 2 #7, | 1 _ _ 1 _ .", 0.55).Sing("C", 3, slow, 0.5);
        s.Add("child", Salon.Voice, loud: -1, pan: -0.3, far: 0.55).Sing("D", 4, slow, 0.5).Sing("b", 4, slow, 0.45);
        s.Add("flute", Salon.Pipe, loud: -3, pan: -0.2, far: 0.45).Sing("a", 5, jig, 0.5)
            .Sing("D", 4, ". . . . . . | . . . 5 _ 4 | 3 _ _ _ _ . | . . . 3 4 5 | 4 _ _ _ _ . | . . . 5 _ 3 | 5 _ _ 4 _ _ | 3 _ _ _ _ .", 0.45);
        s.Add("lute", Instruments.Pizzicato, loud: -2, pan: 0.05, far: 0.3).Play("ABab", "0 . 2 0 . 3", force: 0.45).Play("D", "0 . 2 3 . 2", force: 0.4)
            .Play("C", "0 . . . . .", force: 0.4);
        s.Add("hand drum", Percussion.HandDrum, loud: -6, pan: -0.05, far: 0.35).Beat("Bab", "x . o x o .").Beat("C", "x . . . . .");
        s.Add("needles", Percussion.Woodblock, loud: -24, pan: 0.5, far: 0.3).Beat("CD", "o o . o . o");
        s.Add("crowd", Instruments.Choir, loud: -8, far: 0.95).Hold("C", "234", force: 0.5);
        s.Add("evening", Instruments.Draught, loud: -24, pan: 0.4, far: 0.2).Fill('A', 'b');
        return s.Pace(('A', 0.92), ('B', 1), ('C', 0.74), ('D', 0.7), ('a', 0.95), ('b', 1));
    }

    static Score Fight()
    {
        const string run = "1 _ 1 3 _ 1 5 _ | 5 _ 5 4 3 _ 2 _ | 1 3 2 #7, 1 _ 5, _ | 1 _ 1 _ _ . . .";
        var s = new Form("fight_gallowshill", 111, 4, "D minor", 1.2, "ABCabDc", ["A " + Lane, "B " + Rye, "C " + Count, "D Dm | Dm | Dm | Dm | Eb/D | Eb/D | A7 | A7"]);
        s.Add("fiddle", Salon.Violin, loud: 1, pan: -0.2, far: 0.25).Sing("Aac", 4, run, 0.75).Sing("Aac", 4, run, 0.8, late: 4)
            .Sing("Bb", 4,
                "4 _ 4 6 _ 4 1' _ | 5 _ 3 1 _ 3 5 _ | 4 _ 4 2 _ 4 6 _ | 5 _ #7 _ 2' _ . . | 6 _ 4 1' _ 6 4 _ | 5 _ 3 1' _ 5 3 _ | 4 2 7, 2 4 _ 6 _ | 5 _ #7 2' #7 _ 5 _", 0.75)
            .Sing("C", 5, "1 _ _ _ 3 _ . . | . . . . . . . . | b2 _ _ _ 4 _ . .", 0.7);
        s.Add("second fiddle", Salon.Violin, loud: -3, pan: 0.3, far: 0.3).Play("ABab", ". 2+3 . 2+3 . 2+3 . 2+3", force: 0.65).Play("Cc", "2 3 2 3 2 3 2 3", force: 0.6);
        s.Add("field drum", Percussion.FieldDrum, loud: 8.5, pan: 0.15, far: 0.25).Beat("Aac", "X . o x . o X o | X . o x x o X x").Beat("Bb", "X . x . X o x o")
            .Beat("C", "X . . . . . . . | o o o o x x x X").Beat("D", "X o x o X o x o | X o x o x x X X", then: "X x o X x o X x | x x X x X x X X");
        s.Add("bass", Instruments.Spiccato, loud: 11.5, pan: 0.1, far: 0.3).Play("Aac", "0 . . 0 . . 0 .", force: 0.75, then: "0 . 0 0 . . 0 .")
            .Play("Bb", "0 . 0 . 0 . 0 0", force: 0.75).Play("C", "0 . . . . . 0 .", force: 0.75).Play("D", "0 0 . 0 . 0 . 0", force: 0.75, then: "0 0 0 . 0 0 0 0");
        s.Add("flute", Salon.Pipe, loud: -2, pan: 0.35, far: 0.4).Sing("ac", 5, Hummed, 0.65).Sing("ac", 5, Reply, 0.65, late: 4)
            .Sing("D", 5, "1 _ 3 _ 1 _ . . | . . . . . . . . | 1 _ 3 _ 5 _ . . | . . . . . . . . | b2 _ 4 _ 6 _ 4 _ | b2 _ _ _ . . . .", 0.65);
        s.Add("drone", Band.Bagpipe, loud: -13, pan: -0.35, far: 0.4).Sing("ABCabDc", 2, "1+5 _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _", 0.6);
        s.Add("they shout", Instruments.Choir, loud: -4, far: 0.8).Hold("CDc", "234", force: 0.65);
        return s;
    }

    /// <summary>The fight with the Magistrate, a master: a drum roll and clicking needles. Twice they stop, and a child sings over the creak of a rope.</summary>
    static Score Magistrate()
    {
        var s = new Form("master_gallowshill", 96, 4, "D minor", 1.8, "ABCaDbc",
            ["A Dm | Dm | Dm | A7 | Dm | Gm | A7 | Dm", "B " + Count, "C Dm | Eb/D | Dm | A7", "D Bb | F/A | Gm | Dm | Eb | Bbm/Db | A7 | A7"]);
        s.Add("roll", Percussion.FieldDrum, loud: 1, pan: 0.1, far: 0.3).Beat("Ab", "X o o o x o o o x o o o x o x x").Beat("a", "X o o x o o X o x o o x o x X o")
            .Beat("BD", "X . o x . o X . o x o o X o x X");
        s.Add("needles", Percussion.Woodblock, loud: -9, pan: 0.45, far: 0.25).Beat("AB", "x . o x . o x o").Beat("ab", "x o . x o . x o");
        s.Add("summons", Band.FrenchHorn, loud: 0, pan: -0.25, far: 0.4)
            .Sing("a", 3,
                "5 _ _ _ 1' _ _ _ | _ _ _ _ 7 _ 5 _ | 3 _ _ _ 5 _ _ _ | #7, _ _ _ 2 _ . . | 1 _ _ _ 5 _ _ _ | 6 _ _ _ 4 _ _ _ | 5 _ _ _ #7 _ _ _ | 1' _ _ _ _ _ . .", 0.75)
            .Sing("A", 3, "1 _ _ _ 5 _ _ _ | _ _ _ _ 4 _ 3 _ | 1 _ _ _ 5 _ _ _ | _ _ _ _ _ _ . . | 1 _ _ _ 1' _ _ _ | _ _ _ _ 6 _ 4 _ | #7 _ _ _ 5 _ _ _ | 1 _ _ _ _ _ . .", 0.75)
            .Sing("b", 4, "1 _ _ _ 3 _ _ _ | 1 _ _ _ . . . . | b2 _ _ _ 4 _ _ _ | 1 _ _ _ . . . . | b6, _ _ _ 3 _ _ _ | b2 _ _ _ . . . .", 0.8);
        s.Add("fiddle", Salon.Violin, loud: -1, pan: 0.25, far: 0.3)
            .Sing("B", 4,
                "1 _ 3 _ 5 _ 3 _ | 1' _ 5 _ 3 _ 1 _ | b2 _ 4 _ 6 _ 4 _ | 1' _ 5 _ 3 _ 1 _ | b6, _ 1 _ 3 _ 1 _ | b6 _ 3 _ 1 _ b6, _ | #7, _ 2 _ 4 _ 5 _ | #7 _ 5 _ 4 _ 2 _", 0.75)
            .Sing("D", 4,
                "4 _ _ 6 1' _ _ _ | 5 _ _ 3 1 _ _ _ | 4 _ _ 2 6 _ _ _ | 5 _ _ _ 3 _ . . | b2 _ _ 4 6 _ _ _ | 1' _ _ b6 3 _ _ _ | #7 _ _ 5 4 _ _ _ | 5 _ _ _ #7 _ . .", 0.8)
            .Sing("a", 5, Hummed, 0.7).Sing("a", 5, Reply, 0.7, late: 4).Play("b", "4 _ 3 _ 2 _ 3 4", force: 0.65);
        s.Add("child", Salon.Voice, loud: -1, pan: -0.35, far: 0.6).Sing("C", 4, Hummed, 0.55)
            .Sing("c", 4, "5 _ _ 3 1 _ _ _ | b2 _ _ 4 6 _ _ _ | 5 _ _ 3 5 _ 4 _ | #7, _ 2 _ _ _ . .", 0.55);
        s.Add("rope", Instruments.Drone, loud: -12, pan: 0.2, far: 0.5).Hold("Cc", "0", force: 0.6);
        s.Add("bass", Instruments.Spiccato, loud: 4, pan: 0.15, far: 0.3).Play("ABaDb", "0 . 0 0 . 0 0 .", force: 0.75, then: "0 0 . 0 . 0 0 .");
        s.Add("gallery", Instruments.Choir, loud: -2, far: 0.85).Hold("BDb", "234", force: 0.65);
        s.Add("beam", Instruments.Taiko, loud: 0, far: 0.4).Beat("ABaDb", "X . . . . . x .").Beat("Cc", "x . . . . . . . | . . . . . . . .");
        s.Add("contrabass", Instruments.Contrabass, loud: -9, far: 0.35).Hold("ABaDb", "0", force: 0.6);
        return s.Pace(('A', 1), ('C', 0.85), ('a', 1.02), ('b', 1.06), ('c', 0.85));
    }
}
