using Sound.Music;

namespace Sound.Tracks;

/// <summary>A gavotte for people who eat with knife and fork, and how it goes when they stop.</summary>
public static class NorthEnd
{
    const string
        Polite = "5 _ 3 _ 1 _ 3 _ | 2 _ _ _ 5, _ _ _ | 4 _ 2 _ 7, _ 2 _ | 1 _ _ _ _ _ . . | 3 _ _ 4 5 _ 3 _ | 6 _ _ _ 4 _ _ _ | 5 4 3 _ 2 _ _ _ | 1 _ _ _ _ _ . .", Table = "F | C7 | C7 | F | F | Bb | C7 | F",
        Dessert = "Dm | Am | Bb | F | Gm | Dm | G7 | C7", Tunnel = "Dm | Dm | Bbm/Db | Bbm/Db | F#m/C# | F#m/C# | C7 | C7";

    public static Func<Score>[] All => [Gavotte, Larder, Spoons, MotherRind];

    static Score Gavotte()
    {
        var s = new Form("explore_northend_1", 88, 4, "F major", 2, "ABCabc", ["A " + Table, "B " + Dessert, "C " + Tunnel]);
        s.Add("musical glasses", Band.Glass, loud: 1, pan: 0.25, far: 0.3).Sing("A", 5, Polite, 0.55).Sing("a", 5, Polite, 0.55).Hold("Cc", "4", octaves: 1, force: 0.4);
        s.Add("comb", Band.Comb, loud: -3, pan: -0.3, far: 0.35).Sing("a", 4, Polite, 0.6).Sing("B", 4, "6 _ 1' _ 6 _ 4 _ | 5 _ _ _ 3 _ . . | 4 _ 6 _ 4 _ 2 _ | 3 _ _ _ 1 _ . . | 2 _ 4 _ 6 _ 4 _ | 3 _ _ _ 6, _ . . | 7, _ 2 _ 4 _ 7 _ | 5 _ _ _ _ _ . .", 0.6).Sing("b", 4, "6 _ 1' _ 6 _ 4 _ | 5 _ _ _ 3 _ . . | 4 _ 6 _ 4 _ 2 _ | 3 _ _ _ 1 _ . . | 2 _ 4 _ 6 _ 4 _ | 3 _ _ _ 6, _ . . | 7, _ 2 _ 4 _ 7 _ | 5 _ _ _ _ _ . .", 0.55);
        s.Add("tuba", Band.Tuba, loud: 0, pan: 0.05, far: 0.35).Play("AaBb", "0 . . . 0 . . .", force: 0.6).Play("Cc", "0 _ _ _ . . . .", force: 0.55);
        s.Add("bowls", Instruments.Pizzicato, loud: -3, pan: 0.4, far: 0.35).Play("AaBb", ". . 2+3 . . . 2+3 .", force: 0.45);
        s.Add("two hundred and twelve", Instruments.Choir, loud: -3, far: 0.9).Hold("Cc", "123", force: 0.5).Hold("b", "12", force: 0.4);
        s.Add("cello", Soloists.Cello, loud: -5, pan: -0.1, far: 0.4).Sing("b", 3, "1 _ _ _ | 5 _ _ _ | 6 _ _ _ | 3 _ _ . | 4 _ _ _ | 1 _ _ _ | 2 _ 4 _ | 5 _ _ .", 0.5).Sing("Cc", 2, "6 _ _ _ | 3' _ _ . | 4 _ _ _ | b2' _ _ . | #5 _ _ _ | #1' _ _ . | 5 _ _ _ | 2 _ _ .", 0.5);
        s.Add("spoons", Percussion.Spoons, loud: -14, pan: 0.3, far: 0.35).Beat("ab", ". . x . . . x o");
        s.Add("tunnel", Instruments.Draught, loud: -22, pan: -0.4, far: 0.3).Fill('A', 'c');
        return s.Pace(('A', 1), ('C', 0.88), ('a', 1), ('c', 0.88));
    }

    /// <summary>The shelves, after supper. Each hums the bar he was best at.</summary>
    static Score Larder()
    {
        var s = new Form("explore_northend_2", 60, 4, "F major", 3.4, "ABCa", ["A " + Table, "B " + Dessert, "C " + Tunnel]);
        s.Add("one of them", Salon.Voice, loud: 0, pan: -0.3, far: 0.5).Sing("A", 4, "5 _ 3 _ 1 _ 3 _ | 2 _ _ _ _ _ . .", 0.5).Sing("a", 4, "3 _ _ 4 5 _ 3 _ | 6 _ _ _ _ _ . .", 0.5, late: 4)
            .Sing("C", 4, "5 _ 3 _ 1 _ 3 _ | 2 _ _ _ _ _ . . | 4 _ 2 _ 7, _ 2 _ | 1 _ _ _ _ _ . . | 3 _ _ 4 5 _ 3 _ | 6 _ _ _ 4 _ . . | 5 _ 4 _ 3 _ 2 _ | 1 _ _ _ _ _ . .", 0.45); // alone with it, the tune goes wrong
        s.Add("another", Salon.Pipe, loud: -2, pan: 0.3, far: 0.5).Sing("A", 4, "4 _ 2 _ 7, _ 2 _ | 1 _ _ _ _ _ . .", 0.5, late: 2).Sing("a", 4, "5 _ 3 _ 1 _ 3 _ | 2 _ _ _ _ _ . .", 0.5);
        s.Add("the butcher", Soloists.Cello, loud: -2, pan: 0.1, far: 0.4).Sing("A", 2, "3 _ _ 4 5 _ 3 _ | 6 _ _ _ 4 _ _ _", 0.6, late: 4).Sing("B", 3, "1 _ 6, _ | 3 _ _ _ | 4 _ 2 _ | 1 _ _ . | 2 _ 4 _ | 6 _ _ _ | 7, _ 2 _ | 5 _ _ .", 0.55);
        s.Add("the twins", Band.Celesta, loud: 0, pan: 0.45, far: 0.5).Sing("A", 5, "5 4 3 _ 2 _ _ _ | 1 _ _ _ _ _ . .", 0.45, late: 6).Sing("a", 5, "5 4 3 _ 2 _ _ _ | 1 _ _ _ _ _ . .", 0.45, late: 6).Sing("a", 5, "4 _ 2 _ 7, _ 2 _ | 1 _ _ _ _ _ . .", 0.4, late: 2);
        s.Add("all", Instruments.Choir, loud: -2, far: 0.95).Hold("BC", "123", force: 0.45).Hold("a", "12", force: 0.4);
        s.Add("organist", Salon.Harmonium, loud: -12, pan: -0.1, far: 0.6).Hold("CBa", "02", force: 0.4);
        s.Add("dripping", Instruments.MusicBox, loud: -12, pan: -0.5, far: 0.7).Play("ABCa", ". . . . . . 1 . | . . . . . . . . | . . 3 . . . . .", octaves: 2, force: 0.3);
        s.Add("depth", Instruments.Contrabass, loud: -9, far: 0.5).Hold("ABCa", "0", force: 0.5);
        s.Add("tunnel", Instruments.Draught, loud: -21, pan: 0.4, far: 0.3).Fill('A', 'a');
        return s.Pace(('A', 1), ('C', 0.9), ('a', 1));
    }

    static Score Spoons()
    {
        var s = new Form("fight_northend", 132, 4, "F major", 1.2, "ABaCbDcdE", ["A " + Table, "B " + Dessert, "C " + Tunnel, "D " + Table, "E " + Table]);
        s.Add("spoons", Percussion.Spoons, loud: 4, pan: 0.3, far: 0.2).Beat("ABabDdE", "X . x o X o x o").Beat("Cc", "X x x X x x X x");
        s.Add("tuba", Band.Tuba, loud: 3, pan: -0.1, far: 0.25).Play("ABabDdE", "0 . . . 0 . . .", force: 0.85).Play("Cc", "0 . 0 0 . 0 0 .", force: 0.85);
        s.Add("comb", Band.Comb, loud: 1, pan: -0.3, far: 0.25).Sing("A", 4, Polite, 0.75).Sing("aE", 5, Polite, 0.7).Sing("Bb", 4, "6 _ 1' _ 6 _ 4 _ | 5 _ 3 _ 1 _ . . | 4 _ 6 _ 4 _ 2 _ | 3 _ 1 _ 5, _ . . | 2 _ 4 _ 6 _ 4 _ | 3 _ 6, _ 1 _ . . | 7, _ 2 _ 4 _ 7 _ | 5 _ 5 _ 5 _ . .", 0.75);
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
        const string fingers = "5 5 3 5 1 1 3 3 | 2 2 2 5, 2 _ 5, _", two = "4 4 2 4 7, 7, 2 2 | 1 1 3 1 1 _ . .", grown = "5 5 3 5 1 1 3 3 | 2 2 2 5, 2 _ 5, _ | 4 4 2 4 7, 7, 2 2 | 1 1 3 1 1 _ . . | 3 _ 3 4 5 _ 3 _ | 6 _ 6 _ 4 _ 4 _ | 5 4 3 _ 2 _ 2 _ | 1 _ 1 _ 1 _ . .";
        var s = new Form("master_northend", 125, 4, "F major", 1.6, "ABCaDbcE", ["A F | C7 | F | C7 | F | C7 | F | C7", "B " + Tunnel, "C C7 | F | C7 | F | F | C7 | C7 | F", "D " + Table, "E " + Table]);
        s.Add("fingers", Instruments.Pizzicato, loud: 5, pan: -0.2, far: 0.2).Sing("Aa", 4, fingers, 0.8).Sing("Aa", 4, fingers, 0.8, late: 2).Sing("Aa", 4, fingers, 0.85, late: 4).Sing("Aa", 4, fingers, 0.85, late: 6).Sing("C", 4, two, 0.8).Sing("C", 4, fingers, 0.85, late: 4).Sing("c", 4, two, 0.85).Sing("c", 4, fingers, 0.85, late: 4).Sing("DE", 4, grown, 0.85);
        s.Add("tuba", Band.Tuba, loud: 3, pan: 0.1, far: 0.25).Play("ACacDE", "0 . 0 . 0 . 0 .", force: 0.85).Play("Bb", "0 0 . 0 0 . 0 0", force: 0.85);
        s.Add("stock pots", Percussion.Barrel, loud: 4, pan: 0.3, far: 0.25).Beat("ACac", "X . x . X . x x").Beat("Bb", "X . x X . x X x").Beat("DE", "X . x o X x x o");
        s.Add("spoons", Percussion.Spoons, loud: 0, pan: 0.4, far: 0.25).Beat("CcDE", "x o x o x o x x");
        s.Add("glasses", Band.Glass, loud: 0, pan: 0.25, far: 0.35).Sing("DE", 5, Polite, 0.65);
        s.Add("comb", Band.Comb, loud: 1, pan: -0.35, far: 0.3).Sing("aE", 4, Polite, 0.75).Sing("Bb", 4, "6 _ _ _ 3' _ _ _ | 1' _ _ _ 6 _ . . | 4 _ _ _ b2' _ _ _ | b6 _ _ _ 4 _ . . | #1 _ _ _ #5 _ _ _ | 3 _ _ _ #1 _ . . | 5 _ _ _ 7 _ _ _ | 4' _ _ _ 2' _ . .", 0.75);
        s.Add("low bows", Instruments.Spiccato, loud: 4, pan: 0.15, far: 0.3).Play("BCabcDE", "0 . 0 0 . 0 0 .", force: 0.8);
        s.Add("drums", Instruments.Taiko, loud: 1, far: 0.35).Beat("ACacDE", "X . . . x . . .").Beat("Bb", "X . . X . . X .");
        s.Add("pantries", Instruments.Choir, loud: 0, far: 0.85).Hold("BbE", "123", force: 0.7);
        s.Add("contrabass", Instruments.Contrabass, loud: -9, far: 0.3).Hold("BbcDE", "0", force: 0.6);
        return s.Pace(('A', 0.94), ('B', 1), ('a', 1.02), ('D', 1), ('b', 1.06), ('E', 1.08));
    }
}
