using Sound.Music;

namespace Sound.Tracks;

/// <summary>The fights of the Catacombs: the game's main tune in repeated notes, and behind it wood that slams like drawers. Notation: see Part.cs.</summary>
public static class Drawers
{
    const string Under = "Cm | Fm/C | Cm | G7/B | Cm | Ab7 | Fm | G7", Behind = "Abm | Abm | Ebm/Bb | Ebm/Bb | Bm | Bm | G7 | G7",
        Inside = "Ab | Eb/G | Fm | Cm/Eb | Db | Fm/C | G7/B | G7";

    public static Func<Score>[] All => [Inventory, Keeper];

    static Score Inventory()
    {
        const string
            count = "1 1 1 5 _ 5 . . | 6 6 6 4 _ 1 . . | 5 5 5 3 _ 1 . . | 2 2 4 2 #7, _ . . | 1 1 1 5 _ 1' . . | #4 _ 6 1' 6 _ #4 _ | 4 _ 6 _ 1' _ 6 4 | 5 _ #7 _ 2' _ . .",
            again = "1' 5 3 5 1 _ 3 _ | 4 6 1' 6 4 _ 1 _ | 3 5 1' 5 3 _ 1 _ | 2 4 5 4 #7, _ 2 _ | 1 3 5 1' 3' _ 1' _ | 1' 6 #4 6 1' _ 6 _ | 6 4 1 4 6 _ 1' _ | #7 5 4 2 #7, _ . .",
            open = "b6 _ _ _ 3 _ _ _ | b6 _ _ _ b1' _ . . | b5 _ _ _ 3 _ _ _ | 7 _ _ _ _ _ . . | #4 _ _ _ #7 _ _ _ | #2 _ _ _ #4 _ . . | 5 _ _ _ #7 _ _ _ | 4' _ 2' _ #7 _ . .",
            farther =
                "3' _ 1' 5 3 _ 5 _ | 1' _ _ _ 5 _ . . | b2' _ 6 4 b2 _ 4 _ | 6 _ _ _ b2' _ . . | 3' _ 1' 5 1' _ 3' _ | 1' _ 6 #4 1 _ . . | #7 _ 5 4 2 _ 5 _ | #7 _ 2' _ 4' _ . .",
            inside = "3 _ _ 1 6 _ 1' _ | 5 _ _ 3 7 _ . . | 6 _ _ 4 1' _ 6 _ | 5 _ 3 _ 1 _ . . | b2' _ _ 6 4 _ 6 _ | 1' _ _ 6 4 _ . . | 2 _ 4 _ 5 _ #7 _ | 2' _ #7 _ 5 _ . .";
        var s = new Form("fight_catacombs", beatsPerMinute: 142, beatsPerBar: 4, "C minor", hall: 1.8, "ABaCbDcdEe",
            ["A " + Under, "B " + Behind, "C " + Inside, "D " + Under, "E Cm | Cm | Db | Db | Cm | Ab7 | G7 | G7"]);
        s.Add("clarinet", Instruments.Clarinet, loud: 2, pan: -0.2, far: 0.25).Sing("A", octave: 4, count, force: 0.8).Sing("Cc", 4, inside, 0.75).Sing("d", 4, again, 0.75)
            .Play("E", "1 2 3 4 3 2 3 .", force: 0.7).Play("e", "4 3 1 2 . 2 3 4", force: 0.7);
        s.Add("violin", Salon.Violin, loud: 0, pan: 0.25, far: 0.3).Sing("a", 4, count, 0.75).Sing("D", 5, again, 0.7).Sing("d", 5, count, 0.7).Sing("Bb", 4, open, 0.75)
            .Sing("e", 4, farther, 0.8)
            .Sing("E", 4,
                "5 _ 5 _ 1' _ _ _ | 5 _ 3 _ 1 _ . . | 6 _ 6 _ b2' _ _ _ | 6 _ 4 _ b2 _ . . | 5 _ 5 _ 3' _ _ _ | 1' _ #4 _ 6 _ . . | 5 _ 5 _ #7 _ 2' _ | 4' _ 2' _ #7 _ . .", 0.8);
        s.Add("xylophone", Band.Xylophone, loud: -2, pan: 0.4, far: 0.25).Sing("a", 5, again, 0.65).Sing("D", 5, count, 0.7).Play("Cc", ". 4 . 3 . 2 . 3", octaves: 1, force: 0.6)
            .Play("e", "4 3 2 3 4 3 2 3", octaves: 1, force: 0.65);
        s.Add("piano", Salon.Piano, loud: 1, pan: -0.1, far: 0.2).Play("AaDd", "0+2 . . 3+4 . . 2+3 .", force: 0.7).Play("Cc", ". 2+3 . 2+3 . 2+3 . 3+4", force: 0.65)
            .Play("BbEe", "0+2 _ . . 0+3 . . .", force: 0.7);
        s.Add("tuba", Band.Tuba, loud: 4, pan: 0.1, far: 0.25).Play("AaCDcd", "0 . . 0 . . 0 .", force: 0.8).Play("Bb", "0 _ _ _ 0 _ . .", force: 0.85)
            .Play("Ee", "0 0 . 0 0 . 0 0", force: 0.85);
        s.Add("low bows", Instruments.Spiccato, loud: 6, pan: 0.2, far: 0.3).Play("ACac", "0 . 0 0 . 0 0 .", force: 0.75, then: "0 . 0 . 0 0 . 0")
            .Play("BbDdEe", "0 0 0 . 0 0 0 .", force: 0.8, then: "0 0 . 0 0 . 0 0");
        s.Add("drawers", Percussion.Barrel, loud: 5.5, pan: -0.25, far: 0.3).Beat("AaDd", "X . . x . . X o").Beat("Cc", "x . X . x . X .")
            .Beat("BbEe", "X X . X . X . X", then: "X . X X . x X X");
        s.Add("drums", Instruments.Taiko, loud: 4, far: 0.35).Beat("AaCc", "X . . . x . . .").Beat("BbDd", "X . . X . . X .").Beat("Ee", "X . X . X . X X");
        s.Add("behind the wall", Instruments.Choir, loud: -3, far: 0.9).Hold("BbEe", "234", force: 0.7);
        s.Add("strings", Instruments.Tremolo, loud: -8, far: 0.6).Hold("CDcde", "34", force: 0.6);
        return s;
    }

    /// <summary>The fight with the Keeper, a master, in five beats.</summary>
    static Score Keeper()
    {
        const string
            call = "1 _ _ 5 _ | 6 _ _ #4 _ | 5 _ _ 3 _ | 2 _ _ #7, _ | 1 _ _ 5 _ | 1' _ _ 6 _ | 4 _ _ 6 _ | 5 _ _ #7 _",
            hands = "1 3 5 3 1 | 4 6 1' 6 4 | 5 3 1 3 5 | 4 2 #7, 2 4 | 1' 5 3 5 1' | 6 #4 1 #4 6 | 1' 6 4 6 1' | #7 5 4 2 #7,",
            wide = "b6 _ _ 3 _ | _ _ _ _ . | 7 _ _ b5 _ | _ _ _ _ . | #4 _ _ #7 _ | _ _ _ _ . | 5 _ _ #7 _ | 2' _ _ _ .";
        var s = new Form("master_catacombs", 196, 5, "C minor", 2.6, "ABaCbDcdEefg",
            ["A " + Under, "B " + Behind, "C " + Inside, "D " + Under, "E Cm | Cm | Db | Db | Cm | Ab7 | G7 | G7", "F " + Under, "G " + Behind]);
        s.Add("brass", Instruments.Brass, loud: -2, pan: 0.25, far: 0.4).Sing("AaDf", 3, call, 0.8).Sing("Bbg", 3, wide, 0.8)
            .Play("E", "1+2 _ _ 1+2 _", force: 0.8).Sing("e", 3, call, 0.85);
        s.Add("violins", Salon.Violin, loud: 0, pan: -0.3, far: 0.3).Sing("a", 4, hands, 0.7).Sing("Df", 5, hands, 0.7).Sing("d", 5, call, 0.8)
            .Play("Cc", "2 3 4 3 2", octaves: 1, force: 0.7)
            .Play("E", "4 3 2 3 4", octaves: 1, force: 0.75).Play("e", "2 3 4 . 4", octaves: 1, force: 0.75).Hold("Bbg", "4", octaves: 1, force: 0.65);
        s.Add("low bows", Instruments.Spiccato, loud: 6.5, pan: 0.2, far: 0.3).Play("AaBC", "0 . 0 0 .", force: 0.8, then: "0 . 0 . 0")
            .Play("bDcdEefg", "0 0 . 0 0", force: 0.85, then: "0 . 0 0 0");
        s.Add("tuba", Band.Tuba, loud: 3, pan: 0.05, far: 0.3).Play("AaCcDd", "0 _ _ 0 .", force: 0.8).Play("BbEefg", "0 _ . 0 0", force: 0.85);
        s.Add("drums", Instruments.Taiko, loud: 4.5, far: 0.4).Beat("AaB", "X . . x .").Beat("CcDd", "X . o X . | X . x X o")
            .Beat("bEefg", "X . X x X | X x X x x", then: "X x . X . | X . x X X");
        s.Add("drawers", Percussion.Barrel, loud: 2, pan: -0.3, far: 0.35).Beat("aCcDd", ". . x . X").Beat("Eefg", ". x . X x", then: "x . X . x");
        s.Add("piano", Salon.Piano, loud: 0, pan: -0.1, far: 0.25).Play("CcDd", "0+2 . 3 4 .", force: 0.7).Play("Eef", "0+2 . 0+3 . 4", force: 0.75);
        s.Add("choir", Instruments.Choir, loud: -1, far: 0.8).Hold("BbEeg", "234", force: 0.7).Hold("f", "1234", force: 0.7);
        s.Add("bell", Instruments.Bell, loud: -5, pan: 0.4, far: 0.7).Play("ABaCbDcdEefg", "0 _ _ _ _ | . . . . . | . . . . . | . . . . .", octaves: 1, force: 0.7);
        s.Add("contrabass", Instruments.Contrabass, loud: -8, far: 0.35).Hold("ABaCbDcdEefg", "0", force: 0.6);
        return s;
    }
}
