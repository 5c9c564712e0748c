using Sound.Music;

namespace Sound.Tracks;

/// <summary>The music of the people under the trolley line: a gavotte, which grows wild in fights. Notation: see Part.cs.</summary>
public static class NorthEnd
{
    const string
        Polite = "5 _ 3 _ 1 _ 3 _ | 2 _ _ _ 5, _ _ _ | 4 _ 2 _ 7, _ 2 _ | 1 _ _ _ _ _ . . | 3 _ _ 4 5 _ 3 _ | 6 _ _ _ 4 _ _ _ | 5 4 3 _ 2 _ _ _ | 1 _ _ _ _ _ . .",
        Table = "F | C7 | C7 | F | F | Bb | C7 | F",
        Dessert = "Dm | Am | Bb | F | Gm | Dm | G7 | C7", Tunnel = "Dm | Dm | Bbm/Db | Bbm/Db | F#m/C# | F#m/C# | C7 | C7";

    public static Func<Score>[] All => [Gavotte, Larder, Spoons, MotherRind];

    static Score Gavotte()
    {
        var s = new Form("explore_northend_1", beatsPerMinute: 88, beatsPerBar: 4, "F major", hall: 2, "ABCabc", ["A " + Table, "B " + Dessert, "C " + Tunnel]);
        s.Add("musical glasses", Band.Glass, loud: 1, pan: 0.25, far: 0.3).Sing("A", octave: 5, Polite, 0.55).Sing("a", 5, Polite, 0.55).Hold("Cc", "4", octaves: 1, force: 0.4);
        s.Add("comb", Band.Comb, loud: -3, pan: -0.3, far: 0.35).Sing("a", 4, Polite, 0.6)
            .Sing("B", 4, "6 _ 1' _ 6 _ 4 _ | 5 _ _ _ 3 _ . . | 4 _ 6 _ 4 _ 2 _ | 3 _ _ _ 1 _ . . | 2 _ 4 _ 6 _ 4 _ | 3 _ _ _ 6, _ . . | 7, _ 2 _ #4 _ 7 _ | 5 _ _ _ _ _ . .", 0.6)
            .Sing("b", 4,
                "6 _ 1' _ 6 _ 4 _ | 5 _ _ _ 3 _ . . | 4 _ 6 _ 4 _ 2 _ | 3 _ _ _ 1 _ . . | 2 _ 4 _ 6 _ 4 _ | 3 _ _ _ 6, _ . . | 7, _ 2 _ #4 _ 7 _ | 5 _ _ _ _ _ . .", 0.55);
        s.Add("tuba", Band.Tuba, loud: 0, pan: 0.05, far: 0.35).Play("AaBb", "0 . . . 0 . . .", force: 0.6).Play("Cc", "0 _ _ _ . . . .", force: 0.55);
        s.Add("bowls", Instruments.Pizzicato, loud: -3, pan: 0.4, far: 0.35).Play("AaBb", ". . 2+3 . . . 2+3 .", force: 0.45);
        s.Add("two hundred and twelve", Instruments.Choir, loud: -3, far: 0.9).Hold("Cc", "123", force: 0.5).Hold("b", "12", force: 0.4);
        s.Add("cello", Soloists.Cello, loud: -5, pan: -0.1, far: 0.4).Sing("b", 3, "1 _ _ _ | 5 _ _ _ | 6 _ _ _ | 3 _ _ . | 4 _ _ _ | 1 _ _ _ | 2 _ #4 _ | 5 _ _ .", 0.5)
            .Sing("Cc", 2, "6 _ _ _ | 3' _ _ . | 4 _ _ _ | b2' _ _ . | #5 _ _ _ | #1' _ _ . | 5 _ _ _ | 2 _ _ .", 0.5);
        s.Add("spoons", Percussion.Spoons, loud: -14, pan: 0.3, far: 0.35).Beat("ab", ". . x . . . x o");
        s.Add("tunnel", Instruments.Draught, loud: -22, pan: -0.4, far: 0.3).Fill('A', 'c');
        return s.Pace(('A', 1), ('C', 0.88), ('a', 1), ('c', 0.88));
    }

    /// <summary>The shelves with jars: each player has only some bars of the tune, as if every jar hummed its own.</summary>
    static Score Larder()
    {
        var s = new Form("explore_northend_2", 60, 4, "F major", 3.4, "ABCa", ["A " + Table, "B " + Dessert, "C " + Tunnel]);
        s.Add("one of them", Salon.Voice, loud: 0, pan: -0.3, far: 0.5).Sing("A", 4, "5 _ 3 _ 1 _ 3 _ | 2 _ _ _ _ _ . .", 0.5)
            .Sing("a", 4, "3 _ _ 4 5 _ 3 _ | 6 _ _ _ _ _ . .", 0.5, late: 4)
            // in the middle this player has all of the tune, which does not fit the chords there
            .Sing("C", 4, "5 _ 3 _ 1 _ 3 _ | 2 _ _ _ _ _ . . | 4 _ 2 _ 7, _ 2 _ | 1 _ _ _ _ _ . . | 3 _ _ 4 5 _ 3 _ | 6 _ _ _ 4 _ . . | 5 _ 4 _ 3 _ 2 _ | 1 _ _ _ _ _ . .", 0.45);
        s.Add("another", Salon.Pipe, loud: -2, pan: 0.3, far: 0.5).Sing("A", 4, "4 _ 2 _ 7, _ 2 _ | 1 _ _ _ _ _ . .", 0.5, late: 2)
            .Sing("a", 4, "5 _ 3 _ 1 _ 3 _ | 2 _ _ _ _ _ . .", 0.5);
        s.Add("the butcher", Soloists.Cello, loud: -2, pan: 0.1, far: 0.4).Sing("A", 2, "3 _ _ 4 5 _ 3 _ | 6 _ _ _ 4 _ _ _", 0.6, late: 4)
            .Sing("B", 3, "1 _ 6, _ | 3 _ _ _ | 4 _ 2 _ | 1 _ _ . | 2 _ 4 _ | 6 _ _ _ | 7, _ 2 _ | 5 _ _ .", 0.55);
        s.Add("the twins", Band.Celesta, loud: 0, pan: 0.45, far: 0.5).Sing("A", 5, "5 4 3 _ 2 _ _ _ | 1 _ _ _ _ _ . .", 0.45, late: 6)
            .Sing("a", 5, "5 4 3 _ 2 _ _ _ | 1 _ _ _ _ _ . .", 0.45, late: 6).Sing("a", 5, "4 _ 2 _ 7, _ 2 _ | 1 _ _ _ _ _ . .", 0.4, late: 2);
        s.Add("all", Instruments.Choir, loud: -2, far: 0.95).Hold("BC", "123", force: 0.45).Hold("a", "12", force: 0.4);
        s.Add("organist", Salon.Harmonium, loud: -12, pan: -0.1, far: 0.6).Hold("CBa", "02", force: 0.4);
        s.Add("dripping", Instruments.MusicBox, loud: -12, pan: -0.5, far: 0.7).Play("ABCa", ". . . . . . 1 . | . . . . . . . . | . . 3 . . . . .", octaves: 2, force: 0.3);
        s.Add("depth", Instruments.Contrabass, loud: -9, far: 0.5).Hold("ABCa", "0", force: 0.5);
        s.Add("tunnel", Instruments.Draught, loud: -21, pan: 0.4, far: 0.3).Fill('A', 'a');
        return s.Pace(('A', 1), ('C', 0.9), ('a', 1));
    }

    static Score Spoons()
    {
        const string
            greedy = "5 6 5 4 3 _ 1 3 | 2 3 2 1 5, _ . _ | 4 5 4 3 2 _ 7, 2 | 1 3 5 3 1 _ . . | 3 4 5 6 5 _ 3 _ | 6 1' 6 5 4 _ 6 _ | 5 4 3 4 2 _ 7, _ | 1 _ 3 _ 1 _ . .",
            // the same in minor
            rude = "3' _ 1' _ 6 _ 1' _ | 7 _ _ _ 3 _ _ _ | 2' _ 7 _ #5 _ 7 _ | 6 _ _ _ _ _ . . | 1' _ _ 2' 3' _ 1' _ | 4' _ _ _ 2' _ _ _ | 3' 2' 1' _ 7 _ _ _ | 6 _ _ _ _ _ . .",
            hungry = "6 _ 1' _ 6 _ 4 _ | 5 _ 3 _ 1 _ . . | 4 _ 6 _ 4 _ 2 _ | 3 _ 1 _ 5, _ . . | 2 _ 4 _ 6 _ 4 _ | 3 _ 6, _ 1 _ . . | 7, _ 2 _ #4 _ 7 _ | 5 _ 5 _ 5 _ . .";
        var s = new Form("fight_northend", 132, 4, "F major", 1.2, "ABaCbDcdE", ["A " + Table, "B " + Dessert, "C " + Tunnel, "b Bb | F | Gm | Dm | Bb | F/A | G7 | C7",
            "D Dm | A7 | A7 | Dm | Dm | Gm | A7 | Dm",
            "c F#m/C# | F#m/C# | Bbm/Db | Dm | Bbm/Db | F#m/C# | Gm | C7", "d F | Am | Bb | F/C | Dm | Gm | C7 | C7", "E " + Table]);
        s.Add("spoons", Percussion.Spoons, loud: 4, pan: 0.3, far: 0.2).Beat("ABE", "X . x o X o x o").Beat("aD", "X o x x X . x o | X x o x X o X x")
            .Beat("bd", "x . X . x o X o").Beat("C", "X x x X x x X x")
            .Beat("c", "X . X x . X x x | X x x X . . X x");
        s.Add("tuba", Band.Tuba, loud: 0.5, pan: -0.1, far: 0.25).Play("AB", "0 . . . 0 . . .", force: 0.85).Play("aD", "0 . . 1 . . 0 .", force: 0.85)
            .Play("bd", "0 . 0 . . . 1 .", force: 0.85)
            .Play("C", "0 . 0 0 . 0 0 .", force: 0.85).Play("c", "0 _ . 0 . 0 . 0", force: 0.85).Play("E", "0 . 1 . 0 . 2 1", force: 0.9);
        s.Add("comb", Band.Comb, loud: 1, pan: -0.3, far: 0.25).Sing("A", 4, Polite, 0.75).Sing("a", 4, greedy, 0.75).Sing("B", 4, hungry, 0.75)
            .Play("b", "4 . 3 4 . 2 3 . | 4 3 2 . 3 . . .", force: 0.7)
            .Sing("E", 5, Polite, 0.75);
        s.Add("xylophone of bones", Band.Xylophone, loud: 0, pan: 0.4, far: 0.25).Sing("a", 5, Polite, 0.65).Play("B", "2 3 4 3 2 3 4 3", octaves: 1, force: 0.6)
            .Play("b", "5 4 3 . 4 3 2 .", octaves: 1, force: 0.6)
            .Sing("D", 4, rude, 0.7).Play("d", "2 . 3 4 . 3 2 4 | 5 4 . 3 4 . 2 .", octaves: 1, force: 0.65).Sing("E", 5, greedy, 0.7);
        s.Add("low bows", Instruments.Spiccato, loud: 1.5, pan: 0.2, far: 0.3).Play("Ba", "0 . 0 0 . 0 0 .", force: 0.75).Play("bd", "0 0 . 0 . 0 0 .", force: 0.75)
            .Play("DE", "0 . 0 . 0 0 0 0", force: 0.75)
            .Play("C", "0 0 . 0 0 . 0 0", force: 0.8).Play("c", "0 0 0 . 0 0 0 .", force: 0.8);
        s.Add("drums", Instruments.Taiko, loud: 2, far: 0.35).Beat("ABE", "X . . . x . x .").Beat("aD", "X . . x . . X .").Beat("bd", "X . x . . . X x")
            .Beat("C", "X . . X . . X .").Beat("c", "X . . . . X . x");
        s.Add("fiddle", Salon.Violin, loud: -1, pan: -0.15, far: 0.3).Sing("D", 4, rude, 0.75)
            .Sing("d", 5,
                "1' _ 6 _ 5 _ 3 _ | 3' _ 5 _ 7 _ . . | 6 _ 1' _ 2' _ 6 _ | 5 _ 3 _ 1 _ . . | 3 _ 6 _ 1' _ 3' _ | 2' _ 6 _ 4 _ . . | 5 _ 7 _ 2' _ 4' _ | 3' _ 2' _ 7 _ 5 _", 0.75)
            .Sing("C", 4,
                "6 _ 3 _ 1' _ 6 _ | 3 _ 1 _ 6, _ . . | 4 _ b6 _ b2' _ b6 _ | 4 _ b2 _ b6, _ . . | #1 _ #5 _ #1' _ #5 _ | 3 _ #1 _ #5, _ . . | 5 _ 7 _ 2' _ 4' _ | 2' _ 7 _ 5 _ 4 _",
                0.75)
            .Play("c", "4 _ 3 _ 2 _ 3 _ | 5 _ 4 _ 3 _ . .", force: 0.75);
        s.Add("cousins", Instruments.Choir, loud: -2, far: 0.85).Hold("CcdE", "123", force: 0.65);
        s.Add("contrabass", Instruments.Contrabass, loud: -12.5, far: 0.3).Hold("BCbcDdE", "0", force: 0.6);
        return s;
    }

    /// <summary>The fight with Mother Rind, a master: two bars again and again, and faster. Later the rest of the tune returns.</summary>
    static Score MotherRind()
    {
        const string fingers = "5 5 3 5 1 1 3 3 | 2 2 2 5, 2 _ 5, _",
            picks = "5 3 5 3 1 3 1 3 | 2 5, 2 4 5 _ 2 _",
            licks = "5 _ 5 3 1 _ 3 5 | 4 4 2 4 7, 7, 5, _",
            wipes = "1' 5 3 5 1 5, 1 3 | 5 5 4 2 5, _ . .",
            two = "4 4 2 4 7, 7, 2 2 | 1 1 3 1 1 _ . .",
            grown = "5 5 3 5 1 1 3 3 | 2 2 2 5, 2 _ 5, _ | 4 4 2 4 7, 7, 2 2 | 1 1 3 1 1 _ . . | 3 _ 3 4 5 _ 3 _ | 6 _ 6 _ 4 _ 4 _ | 5 4 3 _ 2 _ 2 _ | 1 _ 1 _ 1 _ . .",
            feast = "1' 5 3 5 1' _ 3' _ | 2' 7 5 7 2' _ . _ | 4' 2' 7 2' 4 _ 7 _ | 3' 1' 5 3 1 _ . . | "
                + "1' 3' 5 3' 1' _ 5 _ | 6 1' 4' 1' 6 _ 4 _ | 5 7 2' 7 5 _ 4 _ | 3 5 1' 5 1 _ . .";
        var s = new Form("master_northend", 125, 4, "F major", 1.6, "ABCaDbcE",
            ["A F | C7 | F | C7 | F | C7 | F | C7", "B " + Tunnel, "C C7 | F | C7 | F | F | C7 | C7 | F",
                "D " + Table, "b F#m/C# | F#m/C# | Dm | Dm | Bbm/Db | Bbm/Db | Gm | C7", "c C7 | F | Dm | Gm | F | C7 | Bb | C7", "E " + Table]);
        s.Add("fingers", Instruments.Pizzicato, loud: 5, pan: -0.2, far: 0.2).Sing("A", 4, fingers, 0.8).Sing("A", 4, picks, 0.8, late: 2).Sing("A", 4, fingers, 0.85, late: 4)
            .Sing("A", 4, wipes, 0.85, late: 6).Sing("a", 4, licks, 0.8).Sing("a", 5, fingers, 0.8, late: 2).Sing("a", 4, picks, 0.85, late: 4).Sing("a", 5, wipes, 0.85, late: 6)
            .Sing("C", 4, two, 0.8).Sing("C", 4, fingers, 0.85, late: 4).Sing("c", 5, two, 0.85).Sing("c", 4, licks, 0.85, late: 4).Sing("D", 4, grown, 0.85)
            .Sing("E", 4, feast, 0.85);
        s.Add("tuba", Band.Tuba, loud: 3, pan: 0.1, far: 0.25).Play("A", "0 . 0 . 0 . 0 .", force: 0.85).Play("CD", "0 . . 0 . . 1 .", force: 0.85)
            .Play("a", "0 . 1 . 0 . 0 1", force: 0.85)
            .Play("cE", "0 . 0 1 . 0 2 1", force: 0.85).Play("B", "0 0 . 0 0 . 0 0", force: 0.85).Play("b", "0 . 0 0 . 0 . 0", force: 0.85);
        s.Add("stock pots", Percussion.Barrel, loud: 4, pan: 0.3, far: 0.25).Beat("A", "X . x . X . x x | X . . x X . x .").Beat("C", "X . x x . x X .")
            .Beat("a", "X x . x X . . x").Beat("c", "X . X . x x X x").Beat("B", "X . x X . x X x")
            .Beat("b", "X . . X x . X .").Beat("D", "X . x o X x x o").Beat("E", "X x x X . x X x");
        s.Add("spoons", Percussion.Spoons, loud: 0, pan: 0.4, far: 0.25).Beat("CD", "x o x o x o x x").Beat("cE", "x x o x x o X o");
        s.Add("glasses", Band.Glass, loud: 0, pan: 0.25, far: 0.35).Sing("D", 5, Polite, 0.65).Play("a", "5 . . . 4 . . .", octaves: 1, force: 0.5)
            .Play("E", "5 4 3 4 5 . 4 .", octaves: 1, force: 0.6);
        s.Add("comb", Band.Comb, loud: 1, pan: -0.35, far: 0.3)
            .Sing("a", 4, "3 _ _ 4 5 _ 3 _ | 2 _ _ _ 5 _ _ _ | 1' _ _ 6 5 _ 3 _ | 4 _ _ _ 2 _ . . | 3 _ _ 4 5 _ 1' _ | 7 _ _ _ 4 _ _ _ | 3 _ 5 _ 1' _ 5 _ | 4 _ 2 _ 7, _ . .", 0.7)
            .Sing("E", 4, Polite, 0.75)
            .Sing("B", 4,
                "6 _ _ _ 3' _ _ _ | 1' _ _ _ 6 _ . . | 4 _ _ _ b2' _ _ _ | b6 _ _ _ 4 _ . . | #1 _ _ _ #5 _ _ _ | 3 _ _ _ #1 _ . . | 5 _ _ _ 7 _ _ _ | 4' _ _ _ 2' _ . .", 0.75)
            .Play("b", "4 _ _ 3 5 _ _ _ | 4 _ _ _ 2 _ . .", force: 0.75);
        s.Add("low bows", Instruments.Spiccato, loud: 4, pan: 0.15, far: 0.3).Play("BD", "0 . 0 0 . 0 0 .", force: 0.8).Play("Ca", "0 0 . 0 0 . 0 .", force: 0.8)
            .Play("bE", "0 0 0 . 0 0 . 0", force: 0.8).Play("c", "0 . 0 . 0 0 0 0", force: 0.8);
        s.Add("drums", Instruments.Taiko, loud: 1, far: 0.35).Beat("AD", "X . . . x . . .").Beat("C", "X . . x . . . .").Beat("acE", "X . . x X . . .")
            .Beat("B", "X . . X . . X .").Beat("b", "X . x . . X . x");
        s.Add("pantries", Instruments.Choir, loud: 0, far: 0.85).Hold("BbE", "123", force: 0.7);
        s.Add("contrabass", Instruments.Contrabass, loud: -9, far: 0.3).Hold("BbcDE", "0", force: 0.6);
        return s.Pace(('A', 0.94), ('B', 1), ('a', 1.02), ('D', 1), ('b', 1.06), ('E', 1.08));
    }
}
