using Sound.Music;

namespace Sound.Tracks;

/// <summary>The music of the jungle: a banjo counts to six and a drum to four, and they meet on every second bar. Notation: see Part.cs.</summary>
public static class Jungle
{
    const string
        Tune = "1 5 1' 5 3 5 | 7 _ _ 4 _ _ | 1 5 1' 2' 1' 5 | #6 _ _ 5 _ _ | 3 7 3' 2' 7 5 | 4 _ _ #6 _ _ | 5 4 3 2 3 4 | 1 _ _ _ _ .", Under = "Dm | C | Dm | G | F | G | Am | Dm",
        Second = "5 _ _ 3 _ _ | 4 _ _ 2 _ _ | 1 _ _ 3 4 5 | #6 _ _ _ _ . | 7 _ _ 5 _ _ | #6 _ _ 4 _ _ | 5 _ _ 4 3 2 | 1 _ _ _ _ .", Beside = "Dm | C | F | G | Bb | G | Am | Dm",
        Still = "Dm | Dm | Ebm/Bb | Ebm/Bb | F#m/A | F#m/A | A7 | A7";

    public static Func<Score>[] All => [ThreeAndFour, Railway, Mission, Fight, Castro, FirstTree];

    /// <summary>The woods: a banjo counts to four and a drum to three. Where they meet, both stop.</summary>
    static Score ThreeAndFour()
    {
        const string path = "Dm | Dm | F | G | Dm | Bb | Gm | A7",
            steps = "Dm | Fm/C | Dm | Fm/C | Bb | Gm | A7 | A7",
            listen = "Dm | Dm | Dm | Dm";
        const string drum = "x . . o . . x . | . o . . x . . o | . . x . . o . .", tune = "1 _ 3 4 | 5 _ _ . | 3 _ 5 7 | #6 _ 4 . | 5 _ 3 1 | 6 _ 3 _ | 4 _ 6 1' | 5 _ #7, .";
        var s = new Score("explore_jungle_3", beatsPerMinute: 108, 4, "D minor", hall: 2, chords: string.Join('|', path, path, steps, listen, path, steps, path, listen));

        s.Add("banjo", Band.Banjo, loud: 2, pan: -0.25, far: 0.25).Figure(from: 1, to: 24, "0 3 2 4 1 3 2 4", octaves: 0, force: 0.55)
            .Figure(29, 52, "0 3 2 4 3 1 4 2", octaves: 0, force: 0.6).Melody(bar: 25, octave: 4, "1 _ _ _ | . . . . | . . . 5 | 1' _ . .", force: 0.45);
        s.Add("drum", Instruments.Taiko, loud: 3, pan: 0.3, far: 0.5).Beat(from: 4, to: 24, drum).Beat(29, 52, drum).Beat(55, 56, ". . . . . . o . | x . . . . . . .");
        s.Add("small drum", Instruments.Pizzicato, loud: -6, pan: 0.45, far: 0.45).Figure(10, 24, ". . 0 . . 0 . . | 0 . . 0 . . 0 . | . 0 . . 0 . . 0", octaves: 1, force: 0.4)
            .Figure(37, 52, ". . 0 . . 0 . . | 0 . . 0 . . 0 . | . 0 . . 0 . . 0", octaves: 1, force: 0.45);
        s.Add("pipe", Salon.Pipe, loud: -3.5, pan: 0.15, far: 0.6).Melody(9, 5, tune, 0.5).Melody(29, 5, tune, 0.55).Melody(45, 5, tune, 0.55);
        s.Add("clarinet", Instruments.Clarinet, loud: -4, pan: -0.4, far: 0.7)
            .Melody(17, 4, "5 _ _ _ | b5 _ _ 3 | 5 _ _ _ | b5 _ _ 3 | 6 _ 5 3 | 4 _ _ 1 | 2 _ 4 _ | #7, _ _ .", 0.55).Melody(25, 4, "5 _ _ _ | _ _ 3 _ | 1 _ _ _ | _ _ . .", 0.6)
            .Melody(53, 4, "1 _ _ _ | _ _ 3 _ | 5 _ _ _ | _ _ . .", 0.6).Melody(37, 4, "5 _ _ _ | b5 _ _ 3 | 5 _ _ _ | b5 _ _ 3 | 6 _ 5 3 | 4 _ _ 1 | 2 _ 4 _ | #7, _ _ .", 0.55);
        s.Add("choir", Instruments.Choir, loud: -7, far: 1).Pad(from: 17, to: 28, "23", force: 0.5).Pad(37, 44, "234", force: 0.5)
            .Course((Bar: 17, Loud: -8), (22, 0), (28, -2), (37, -7), (42, 0), (44, -6));
        s.Add("roots", Instruments.Contrabass, loud: -9, far: 0.4).Pad(9, 56, "0", force: 0.55);
        s.Add("leaves", Instruments.Draught, loud: -22, pan: 0.5, far: 0.3).Texture(from: 1, to: 56);
        return s;
    }

    static Score Railway()
    {
        var s = new Form("explore_jungle_1", beatsPerMinute: 188, 6, "D minor", hall: 2, "ABaCbcde", ["A " + Under, "B " + Beside, "C " + Still, "D " + Under, "E " + Beside]);
        s.Add("banjo", Band.Banjo, loud: 3, pan: -0.25, far: 0.25).Sing("A", octave: 4, Tune, force: 0.55).Sing("ad", 4, Tune, 0.6).Play("Bbe", "0 3 2 4 3 2", force: 0.5)
            .Sing("C", 4, "1 5 1' _ _ . | . . . . . . | b2 6 b2' _ _ . | . . . . . . | #3 #7 #3' _ _ .", 0.45);
        s.Add("drum", Instruments.Taiko, loud: 4, pan: 0.3, far: 0.45).Beat("aBbde", "x . . o . . | . x . . o . | . . x . . o | . . . x . .").Beat("C", ". . . . . . | x . . . . .")
            .Beat("c", "x . . o . . | . x . . o .");
        s.Add("clarinet", Instruments.Clarinet, loud: -2, pan: -0.4, far: 0.6).Sing("B", 4, Second, 0.55).Sing("e", 4, Second, 0.6)
            .Sing("c", 3, "5 _ _ _ _ _ | 3 _ _ _ _ . | 4 _ _ _ _ _ | b2 _ _ _ _ . | #3 _ _ _ _ _ | #6 _ _ _ _ . | 5 _ _ _ _ _ | #7, _ _ _ _ .", 0.55);
        s.Add("pipe", Salon.Pipe, loud: -3, pan: 0.15, far: 0.6).Sing("b", 5, Second, 0.5)
            .Sing("d", 5, ". . . . . . | . . . 4 _ _ | . . . . . . | . . . 5 _ _ | . . . . . . | . . . #6 _ _ | 5 4 3 2 3 4 | 1 _ _ _ _ .", 0.45);
        s.Add("pluck", Instruments.Pizzicato, loud: 0, pan: 0.1, far: 0.35).Play("aBbde", "0 . . 2 . .", force: 0.5).Play("Cc", "0 . . . . .", force: 0.45);
        s.Add("choir", Instruments.Choir, loud: -8, far: 1).Hold("Cc", "234", force: 0.5);
        s.Add("roots", Instruments.Contrabass, loud: -9, far: 0.4).Hold("BCbce", "0", force: 0.5);
        s.Add("leaves", Instruments.Draught, loud: -23, pan: 0.5, far: 0.3).Fill('A', 'e');
        return s.Pace(('A', 1), ('C', 0.9), ('b', 1), ('c', 0.92), ('d', 1));
    }

    /// <summary>The Mission: a harmonium, through a roof with holes, and some sun.</summary>
    static Score Mission()
    {
        const string hymn = "1 _ _ 5 | b7 _ 5 _ | 1 _ 2 5 | 6 _ 4 _ | 3 _ 2 1 | 4 _ 6 _ | 5 4 3 2 | 1 _ _ .";
        var s = new Form("explore_jungle_2", 65, 4, "D major", 2.6, "ABCa", ["A D | C | D | G | D/F# | G | A | D", "B D | C | D/F# | G | C | G/B | A | D", "C " + Still]);
        s.Add("harmonium", Salon.Harmonium, loud: -2, pan: 0.25, far: 0.5).Sing("A", 4, hymn, 0.55).Hold("A", "12", force: 0.4)
            .Hold("B", "123", force: 0.45).Hold("a", "12", force: 0.4);
        s.Add("voice", Salon.Voice, loud: 0, pan: -0.2, far: 0.6)
            .Sing("B", 4, "5 _ 3 _ | 4 _ 2 _ | 1 _ 3 5 | 6 _ _ . | b7 _ 4 _ | 6 _ 4 _ | 5 _ 3 2 | 1 _ _ .", 0.5).Sing("a", 4, hymn, 0.5);
        s.Add("banjo", Band.Banjo, loud: 1, pan: -0.4, far: 0.35).Play("B", ". 3 2 3 . 4 2 3", force: 0.4).Play("a", "0 3 2 3 1 4 2 3", force: 0.45)
            .Sing("C", 4, "1 . 5 . 1' . . . | . . . . . . . . | b2 . b6 . b2' . . . | . . . . . . . .", 0.4);
        s.Add("cello", Soloists.Cello, loud: -4, pan: 0.1, far: 0.4).Sing("C", 3, "1 _ 5 _ | b3 _ _ . | b2 _ b6 _ | 3 _ _ . | 3 _ 7, _ | 5, _ _ . | 5, _ 7, _ | 2 _ _ .", 0.55)
            .Sing("a", 2, "1 _ _ _ | b7, _ _ _ | 1 _ _ _ | 4, _ _ _ | 3 _ _ _ | 4 _ _ _ | 5 _ _ _ | 1 _ _ .", 0.5);
        s.Add("drum", Instruments.Taiko, loud: -3, pan: 0.35, far: 0.7).Beat("ABa", "o . . . . . . . | . . . . o . . .").Beat("C", "o . . . . . . .");
        s.Add("drips", Instruments.MusicBox, loud: -11, pan: 0.5, far: 0.7).Sing("AC", 6, "1 . . . | . . 5 . | . . . . | . 3 . . | . . . . | 1 . . . | . . . 4 | . . . .", 0.35);
        s.Add("leaves", Instruments.Draught, loud: -22, pan: -0.5, far: 0.3).Fill('A', 'a');
        return s.Pace(('A', 1), ('B', 1.05), ('C', 0.86), ('a', 1));
    }

    static Score Fight()
    {
        const string four = "1 5 1' 5 3 5 7 _ | 7 _ 4 _ 5 _ _ _ | 1 5 1' 2' 1' 5 3 _ | #6 _ 5 _ 4 _ _ _ | "
            + "3 7 3' 2' 7 5 4 _ | 4 _ #6 _ 1' _ _ _ | 5 4 3 2 3 4 5 7 | 1' _ _ _ 1 _ . .";
        var s = new Form("fight_jungle", 138, 4, "D minor", 1.2, "ABCabDcdE", ["A " + Under, "B " + Beside, "C " + Still, "D " + Under, "E " + Under]);
        s.Add("drum", Instruments.Taiko, loud: 4.5, far: 0.3).Beat("AaE", "X . o x . o X o | X . x x . x X x").Beat("BbDd", "X o . X o . X . | X o . X o x X x")
            .Beat("Cc", "X . . . X . . . | x x x x X . . .");
        s.Add("hand drum", Percussion.HandDrum, loud: 2.5, pan: 0.3, far: 0.25).Beat("ABabDdE", "x o x o X o x o", then: "x o o x . o X x").Beat("Cc", "o o o o x x X X");
        s.Add("banjo", Band.Banjo, loud: 5, pan: -0.3, far: 0.2).Play("ABab", ". 2+3 . 2+3 . 2+3 . 3+4", force: 0.75).Sing("DE", 4, four, 0.8)
            .Play("dc", ". 3+4 . 3+4 . 3+4 . 3+4", force: 0.75);
        s.Add("rattle", Percussion.Gourd, loud: -3, pan: 0.45, far: 0.25).Beat("BbdE", "x o X o x o X o").Beat("Cc", "o x o x o x X X");
        s.Add("clarinet", Instruments.Clarinet, loud: 1, pan: -0.1, far: 0.3).Sing("A", 4, four, 0.75).Sing("a", 5, four, 0.7).Sing("E", 5, four, 0.75).Sing("d", 4, four, 0.75)
            .Sing("Cc", 4,
                "1 _ 3 _ 5 _ 3 _ | 1 _ _ _ . . . . | 1 _ 3 _ 6 _ 3 _ | 1 _ _ _ . . . . | 3 _ 5 _ 1' _ 5 _ | 3 _ _ _ . . . . | 5 _ 3 _ #7, _ 3 _ | 5 _ #7 _ 2' _ . .", 0.75)
                .Sing("Bb", 4,
                    "5 _ _ 3 _ _ 5 _ | 4 _ _ 2 _ _ 4 _ | 3 _ _ 1 _ 3 5 _ | #6 _ _ _ _ _ . . | 7 _ _ 5 _ _ 7 _ | #6 _ _ 4 _ _ #6 _ | 5 _ 4 _ 3 _ 2 _ | 1 _ _ _ _ _ . .", 0.75);
        s.Add("low bows", Instruments.Spiccato, loud: 11, pan: 0.15, far: 0.3).Play("ABabDdE", "0 . 0 0 . 0 0 .", force: 0.75, then: "0 0 . 0 0 . 0 .")
            .Play("Cc", "0 0 0 0 0 0 0 0", force: 0.7);
        s.Add("whistle", Salon.Pipe, loud: -2, pan: 0.2, far: 0.5)
            .Sing("Cc", 5,
                "1 _ _ _ _ _ . . | . . . . . . . . | b2 _ _ _ _ _ . . | . . . . . . . . | #3 _ _ _ _ _ . . | . . . . . . . . | #3 _ _ _ 5 _ _ _ | #7 _ _ _ _ _ . .", 0.65);
        s.Add("canopy", Instruments.Choir, loud: -3, far: 0.85).Hold("CcdE", "234", force: 0.65);
        s.Add("roots", Instruments.Contrabass, loud: -2, far: 0.3).Hold("BCbcdE", "0", force: 0.6);
        return s;
    }

    /// <summary>The fight with Castro, a master: banjo and drum keep together. In the second and last third of the piece the banjo has lost strings.</summary>
    static Score Castro()
    {
        var s = new Form("master_jungle_professor", 212, 6, "D minor", 1.8, "ABCaDbcdE", ["A " + Under, "B " + Beside, "C " + Still, "D " + Under, "E " + Under]);
        Instrument banjo = Band.Banjo;
        s.Add("banjo", banjo, loud: 5, pan: -0.3, far: 0.2).Sing("A", 4, Tune, 0.75).Play("B", "0 3 2 4 3 2", force: 0.7);
        s.Add("banjo, three strings", Salon.Lacking(banjo, "A"), loud: 5, pan: -0.3, far: 0.2).Sing("a", 4, Tune, 0.8).Play("Db", "0 3 2 4 3 2", force: 0.75);
        s.Add("banjo, two strings", Salon.Lacking(banjo, "A", "D", "F"), loud: 5, pan: -0.3, far: 0.2).Sing("dE", 4, Tune, 0.85).Play("c", "0 3 2 4 3 2", force: 0.75);
        s.Add("clarinet", Instruments.Clarinet, loud: 2, pan: 0.15, far: 0.3).Sing("Bb", 4, Second, 0.75).Sing("D", 4, Tune, 0.75).Sing("E", 5, Second, 0.75)
            .Sing("C", 3, "1 _ _ _ _ _ | 5 _ _ 4 3 2 | b2 _ _ _ _ _ | 6 _ _ 4 b2 _ | #3 _ _ _ _ _ | #6 _ _ #3 1 _ | #3 _ _ 5 _ _ | #7 _ _ _ _ .", 0.75);
        s.Add("drum", Instruments.Taiko, loud: 3, far: 0.3).Beat("ABabDdE", "X . o x . o", then: "X . x . x o").Beat("Cc", "X . . . . . | x . o x x X");
        s.Add("low bows", Instruments.Spiccato, loud: 4, pan: 0.2, far: 0.3).Play("BaDbdE", "0 . 0 0 . 0", force: 0.75, then: "0 . 0 . 0 0").Play("Cc", "0 0 0 0 0 0", force: 0.7);
        s.Add("his chair", Percussion.Woodblock, loud: -5, pan: 0.4, far: 0.3).Beat("ABabD", "x . . o . .");
        s.Add("marsh", Instruments.Choir, loud: -2, far: 0.85).Hold("CcdE", "234", force: 0.65);
        s.Add("strings", Instruments.Tremolo, loud: -7, pan: -0.1, far: 0.6).Hold("CcdE", "34", octaves: 1, force: 0.6);
        s.Add("contrabass", Instruments.Contrabass, loud: -9, far: 0.3).Hold("BCaDbcdE", "0", force: 0.6);
        return s.Pace(('A', 1), ('C', 0.94), ('a', 1), ('c', 0.96), ('d', 1.06), ('E', 1.1));
    }

    /// <summary>The fight with the First Tree, a master: a drum, and a woman who hums four bars.</summary>
    static Score FirstTree()
    {
        const string four = "1 5 1' 5 3 5 | 7 _ _ 4 _ _ | 1 5 1' 2' 1' 5 | #6 _ _ 5 _ _", dark = "1 5 1' 5 3 5 | 7 _ _ 4 _ _ | 1 5 1' 2' 1' 5 | 6 _ _ _ _ .";
        var s = new Form("master_jungle_witch", 176, 6, "D minor", 2.8, "ABaCDbcd",
            ["A " + Under, "B Dm | Dm | Bbm/Db | Bbm/Db | F#m/C# | F#m/C# | A7 | A7", "C " + Still, "c " + Still.Replace("Ebm", "Eb"),
                "D Gm | Dm | Eb/Bb | Bb | Gm | Dm | A7 | A7"]);
        s.Add("she hums", Salon.Voice, loud: 2, pan: -0.15, far: 0.5).Sing("Aab", 4, four, 0.65).Sing("d", 4, dark, 0.65).Sing("D", 4, four, 0.65, up: 5)
            .Sing("c", 4, dark, 0.65, up: 5);
        s.Add("drum", Instruments.Taiko, loud: 4, far: 0.3).Beat("A", "x . . o . .").Beat("aBbDd", "X . . x . o | X . x . x x").Beat("Cc", "X . X . X .");
        s.Add("roots", Percussion.Barrel, loud: 2, pan: 0.2, far: 0.35).Beat("BDbd", ". x . . x .").Beat("Cc", "X . . X . .");
        s.Add("low bows", Instruments.Spiccato, loud: 5, pan: 0.2, far: 0.3).Play("aBDbd", "0 . 0 0 . 0", force: 0.75, then: "0 0 . 0 0 .").Play("Cc", "0 0 0 0 0 0", force: 0.8);
        s.Add("horns", Band.FrenchHorn, loud: 1, pan: 0.35, far: 0.45)
            .Sing("B", 3, "1 _ _ _ _ _ | 5 _ _ 3 _ _ | b6 _ _ _ _ _ | b2 _ _ 3 _ _ | #3 _ _ _ _ _ | #6 _ _ #3 _ _ | 5 _ _ _ _ _ | #7 _ _ _ _ .", 0.75)
            .Sing("Cc", 4, "1 _ _ _ _ _ | _ _ _ 5, _ _ | b2 _ _ _ _ _ | _ _ _ 6, _ _ | #3 _ _ _ _ _ | _ _ _ #7, _ _ | #3 _ _ 5 _ _ | #7 _ _ _ _ .", 0.85)
            .Sing("d", 3, "1 _ _ _ _ _ | 7, _ _ _ _ _ | 1 _ _ _ _ _ | 4 _ _ _ _ _ | 3 _ _ _ _ _ | 4 _ _ _ _ _ | 5 _ _ #7 _ _ | 1' _ _ _ _ .", 0.8);
        s.Add("trunks", Instruments.Tremolo, loud: -4, pan: -0.3, far: 0.6).Hold("BCDcd", "234", force: 0.65);
        s.Add("cradles", Instruments.MusicBox, loud: -4, pan: 0.45, far: 0.5).Play("ADb", "1 . . 3 . .", octaves: 1, force: 0.4);
        s.Add("her children", Instruments.Choir, loud: 0, far: 0.85).Hold("CDcd", "234", force: 0.7);
        s.Add("contrabass", Instruments.Contrabass, loud: -8, far: 0.3).Hold("ABaCDbcd", "0", force: 0.6);
        return s.Pace(('A', 0.92), ('B', 1), ('C', 1.1), ('D', 1), ('c', 1.12), ('d', 1.04));
    }
}
