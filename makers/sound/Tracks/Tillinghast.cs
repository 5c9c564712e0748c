using Sound.Music;

namespace Sound.Tracks;

/// <summary>The music of Tillinghast's house: a duet without its lower part. In a fight a metronome drives it. Notation: see Part.cs.</summary>
public static class Tillinghast
{
    const string
        Upper = "5 _ 3 _ 1 _ | 6 _ _ _ _ _ | 5 _ 4 _ 2 _ | 3 _ _ _ _ _ | 1 _ 2 _ 3 _ | 4 _ 3 _ 2 _ | 7, _ _ _ 5, _ | 1 _ _ _ . .",
        Lower = "1 _ _ 5 _ _ | 4 _ _ 1' _ _ | 2 _ _ 7 _ _ | 1 _ _ 5 _ _ | 6, _ _ 3 _ _ | 2 _ _ 6 _ _ | 5, _ _ 4 _ _ | 1 _ _ . . .",
        House = "G | C | D7 | G | Em | Am | D7 | G", Wires = "Em | Em | C | C | Am | F#dim | B7 | B7", Seen = "Gm | Ebm/Gb | Bm/F# | Gm | Bbm | Ebm/Bb | D7 | D7";

    public static Func<Score>[] All => [Duet, BlueRoom, Current, Theremin];

    static Score Duet()
    {
        var s = new Form("explore_tillinghast_1", beatsPerMinute: 96, beatsPerBar: 3, "G major", hall: 1.6, "ABaCbDcd", ["A " + House, "B " + Wires, "C " + Seen, "D " + House]);
        s.Add("upper part", Salon.Piano, loud: 2, pan: 0.15, far: 0.2).Sing("AaD", octave: 5, Upper, force: 0.55)
            .Sing("Bb", 5, "6 _ _ _ 5 _ | 3 _ _ _ _ . | 4 _ _ _ 3 _ | 1 _ _ _ _ . | 2 _ 4 _ 6 _ | 1' _ 6 _ #4 _ | 7 _ _ _ #5 _ | 3 _ _ _ _ .", 0.55)
            .Sing("Cc", 5, "5 _ b3 _ 1 _ | b6 _ _ _ _ _ | 5 _ 3 _ 7, _ | 1 _ _ _ . .", 0.45).Sing("d", 5, Upper, 0.6);
        s.Add("where the lower part would be", Instruments.Pizzicato, loud: -5, pan: -0.3, far: 0.3).Play("aDd", "0 . .", force: 0.4);
        s.Add("the lamp hums", Instruments.Drone, loud: -17, pan: 0.4, far: 0.5).Sing("ABaCbDcd", 1, "3 _ _ | _ _ _ | _ _ _ | _ _ _ | _ _ _ | _ _ _ | _ _ _ | _ _ _", 0.5);
        s.Add("clarinet", Instruments.Clarinet, loud: -5, pan: -0.35, far: 0.5).Sing("b", 4, "3 _ _ | 1 _ _ | 1 _ _ | 4 _ _ | 4 _ _ | 2 _ _ | #2 _ _ | 3 _ .", 0.5)
            .Sing("d", 4, "3 _ _ | 1 _ 6, | 7, _ _ | 1 _ _ | 5 _ _ | 4 _ _ | 4 _ 2 | 1 _ .", 0.45);
        s.Add("saw", Salon.MusicalSaw, loud: -9, pan: -0.5, far: 0.8).Sing("Cc", 5, "1 _ _ | b3 _ _ | 3 _ _ | 1 _ _ | b3 _ _ | b6 _ _ | 5 _ _ | 2 _ .", 0.5);
        s.Add("what swims", Band.Glass, loud: -6, pan: 0.5, far: 0.6).Hold("Cc", "34", octaves: 1, force: 0.4);
        s.Add("rain", Salon.Surf, loud: -25, far: 0.4).Fill('A', 'd');
        return s.Pace(('A', 0.96), ('a', 1), ('C', 0.9), ('b', 1), ('c', 0.9), ('d', 0.98));
    }

    /// <summary>The Blue Room: the lower part alone.</summary>
    static Score BlueRoom()
    {
        var s = new Form("explore_tillinghast_2", 84, 3, "G major", 2.2, "ABCaDb", ["A " + House, "B " + House, "C " + Wires, "D " + Seen]);
        s.Add("lower part", Instruments.FeltPiano, loud: 3, pan: -0.3, far: 0.35).Sing("ABab", 3, Lower, 0.5).Play("C", "0 . 2 . 3 .", force: 0.4)
            .Play("D", "0 _ _ _ _ _", force: 0.4);
        s.Add("upper part", Salon.Piano, loud: 0, pan: 0.2, far: 0.25).Sing("Bab", 5, Upper, 0.5);
        s.Add("cello", Soloists.Cello, loud: -4, pan: 0.1, far: 0.4).Sing("C", 3, "6 _ _ | 3' _ _ | 1' _ _ | 5 _ . | 2 _ _ | #4 _ 6 | 7 _ _ | #5 _ .", 0.55)
            .Sing("b", 3, "5 _ _ | 6 _ _ | 4 _ _ | 3 _ . | 3 _ _ | 2 _ 4 | 4 _ _ | 3 _ .", 0.5);
        s.Add("saw", Salon.MusicalSaw, loud: -7, pan: 0.5, far: 0.8).Sing("D", 4, "5 _ _ | b6 _ _ | 3 _ _ | 5 _ _ | b3 _ _ | 1' _ b6 | 5 _ _ | 4 _ .", 0.5);
        s.Add("strings", Instruments.Tremolo, loud: -12, far: 0.8).Hold("CDb", "34", force: 0.5);
        s.Add("metronome, next door", Percussion.Woodblock, loud: -20, pan: -0.5, far: 0.7).Beat("AaD", "x . o . o .");
        s.Add("the lamp hums", Instruments.Drone, loud: -17, pan: 0.4, far: 0.5).Sing("ABCaDb", 1, "3 _ _ | _ _ _ | _ _ _ | _ _ _ | _ _ _ | _ _ _ | _ _ _ | _ _ _", 0.5);
        s.Add("rain", Salon.Surf, loud: -24, far: 0.4).Fill('A', 'b');
        return s.Pace(('A', 0.8), ('B', 0.84), ('C', 0.86), ('a', 0.84), ('D', 0.74), ('b', 0.8));
    }

    /// <summary>The fights: a metronome, and a coil between its beats.</summary>
    static Score Current()
    {
        const string race = "5 5 3 5 1' 5 | 6 6 1' 6 4 . | 5 4 2 4 7 4 | 3 5 3 1 5, . | 1 2 3 5 3 1 | 4 3 2 6, 2 4 | 7, 2 5 7 5 2 | 1 3 5 1' . .",
            over = "1 1 3 1 5, 1 | 1 1 6, 1 3 . | 2 4 6 4 2 4 | 5 3 5 1' 5 . | 3' 1' 7 5 7 1' | 6 1' 2' 4' 2' 1' | 7 5 2 7, 2 5 | 5 3 1 5, . .", // the same, upside down
            halved = "5 _ _ 3 _ _ | 1' _ _ 6 _ 4 | 2' _ 1' 7 _ 4 | 5 _ _ _ . . | 6 _ _ 5 _ 3 | 6 _ 4 2 _ . | 4 _ 2 7, _ 2 | 3 _ _ _ . .",
            chased = ". . . 5 5 3 | 1' 6 . 6 4 6 | . 4 2 4 7 . | 5 3 1 . 3 5 | 7 5 3 . 1' 3' | 1' . 6 4 2 . | 2 5 7 2' 7 5 | 3 5 1' 3' 1' .", // two hands after one another
            last = "1' 7 1' 5 3 5 | 3' 1' 6 1' 4 6 | 2' 1' 7 6 4 2 | 3 5 7 1' 2' 3' | 5 3 7, 3 5 7 | 6 4 2 4 6 1' | 7 2' 4' 2' 7 4 | 1' 5 3 1 . .";
        var s = new Form("fight_tillinghast", 143, 3, "G major", 1.1, "ABCaDbcdEefG",
            ["A " + House, "B " + Wires, "C " + Seen, "D " + House, "b Em | Bm | C | Am | F#dim | B7 | Em | D7", "c Gm | Bbm | Bbm | Gm | Ebm/Gb | Bm/F# | Am | D7",
                "d Em | C | Am | Em | C | Am | D7 | G",
                "E " + Seen, "e Bbm | Gm | Ebm/Bb | Bm/F# | Gm | Ebm/Gb | D7 | D7", "f " + House, "G " + House]);
        s.Add("metronome", Percussion.Woodblock, loud: 0, pan: 0.2, far: 0.2).Beat("ABCaDfG", "X x x").Beat("bd", "X . x x . x").Beat("cEe", "X o x");
        s.Add("coil", Percussion.Coil, loud: -3, pan: -0.35, far: 0.2).Beat("ABaDbdfG", ". X . X . X").Beat("CcEe", ". x X . x X");
        s.Add("piano", Salon.Piano, loud: 3, pan: -0.05, far: 0.2).Sing("A", 5, race, 0.75).Sing("a", 5, over, 0.75).Sing("D", 5, chased, 0.8).Sing("f", 5, race, 0.8)
            .Sing("G", 5, last, 0.8)
            .Play("B", "0 2 3 4 3 2", force: 0.7).Play("b", "0 3 . 2 4 . | 0 4 3 2 . 3", force: 0.7).Play("d", "0 2+3 4 0 3+4 2", force: 0.75)
            .Play("C", "0+2 . 0+3 . 0+4 .", force: 0.75).Play("c", "0+4 0+3 . 0+2 . .", force: 0.7).Play("E", "0 . 2+4 0 . 3+4", force: 0.75)
            .Play("e", "0+2 0+3 0+4 . 0+3 .", force: 0.8);
        s.Add("low bows", Instruments.Spiccato, loud: 10.5, pan: 0.25, far: 0.3).Play("ABaDbdfG", "0 . 0 . 0 .", force: 0.75, then: "0 . 0 0 . 0")
            .Play("CcEe", "0 0 0 0 0 0", force: 0.75);
        s.Add("violin", Salon.Violin, loud: 0, pan: -0.25, far: 0.3)
            .Sing("a", 4, halved, 0.65).Sing("d", 4, "3 _ _ 5 _ 7 | 1' _ _ _ 5 3 | 4 _ 6 1' _ 6 | 6 _ _ 5 _ . | 4' _ 3' 1' _ 6 | 6 _ _ 4 _ 2 | 2 _ 4 7 _ 2' | 5 _ _ _ _ .", 0.75)
            .Sing("b", 4, "3 _ 6 _ 5 6 | 7 _ _ 5 _ . | 4 _ 6 _ 1' 6 | 2' _ _ 6 _ 4 | 4 _ 2 _ 7 _ | 7 _ #5 _ 4 2 | 3 _ _ 6 _ 1' | 2' _ _ _ _ .", 0.75)
            .Sing("f", 4, halved, 0.75).Sing("G", 5, halved, 0.7)
            .Sing("B", 4, "6 _ _ 1' _ 6 | 3 _ _ 5 _ 3 | 4 _ _ 6 _ 1' | 6 _ _ 4 _ . | 2 _ _ 4 _ 6 | 2' _ _ 4 _ 7, | 7 _ _ #5 _ 7 | 3' _ _ _ _ .", 0.75)
            .Hold("ce", "4", octaves: 1, force: 0.7)
            .Sing("CE", 4, "5 _ b3 _ 1 _ | b6 _ 3 _ 1' _ | 5 _ 3 _ 7 _ | 1' _ 5 _ b3 _ | b3 _ b7, _ 5 _ | b6 _ b3 _ 1' _ | 2' _ 1' _ 6 _ | #4 _ 6 _ 2' _", 0.75);
        s.Add("drums", Instruments.Taiko, loud: 4, far: 0.35).Beat("aDf", "X . . x . .").Beat("b", "X . . . . x | . . x . . .").Beat("dG", "X . x x . x")
            .Beat("CE", "X . X . X .").Beat("c", "X . . . . . | X . . x x x").Beat("e", "X x . X x .");
        s.Add("saw", Salon.MusicalSaw, loud: -2, pan: 0.45, far: 0.6).Sing("fG", 5, "5 _ _ | 6 _ _ | 4 _ _ | 5 _ _ | 3 _ _ | 2 _ _ | 7, _ _ | 1 _ .", 0.6)
            .Hold("E", "3", octaves: 1, force: 0.6);
        s.Add("what swims", Instruments.Choir, loud: -3, far: 0.85).Hold("CcEe", "234", force: 0.6);
        return s;
    }

    /// <summary>The fight with Mr. Tillinghast, a master: a theremin, which plays a quarter tone too high.</summary>
    static Score Theremin()
    {
        Instrument theremin = (t, n) => Salon.MusicalSaw(t, n with { Hz = n.Hz * Math.Pow(2, 0.5 / 12) });
        const string slow = "5 _ 3 | 1 _ _ | 6 _ _ | _ _ . | 5 _ 4 | 2 _ _ | 3 _ _ | _ _ .",
            rises = "1 _ 3 | 4 _ _ | 5 _ 2' | 1' _ . | 1' _ 6 | 2' _ 4' | 4' _ _ | 3' _ .",
            wide = "3' _ 1' | 6 _ 4 | 4 _ 2 | 3' _ _ | 3' _ 6 | 2' _ 6 | 4 _ 2 | 1 _ .";
        var s = new Form("master_tillinghast", 143, 3, "G major", 1.8, "ABCaDbcdEefG",
            ["A " + House, "B " + Seen, "C " + Wires, "D " + House, "b Gm | Bbm | Ebm/Bb | Gm | Bm/F# | Bm/F# | Am | D7", "c Am | Am | Em | Em | F#dim | B7 | C | D7",
                "d Em | C | G | D7 | Em | Am | D7 | G",
                "E " + Seen, "e Bbm | Bbm | Gm | Gm | Ebm/Gb | Bm/F# | D7 | D7", "f " + Wires, "G " + House]);
        s.Add("theremin", theremin, loud: 4, pan: -0.15, far: 0.35).Sing("A", 4, slow, 0.75).Sing("a", 4, rises, 0.75).Sing("D", 4, wide, 0.75)
            .Sing("d", 4, "3 _ 5 | 1' _ _ | 3' _ 5 | 7 _ _ | 6 _ 3 | 4 _ 2' | 7 _ 4 | 5 _ .", 0.75).Sing("G", 5, slow, 0.7)
            .Hold("be", "4", octaves: 1, force: 0.75).Sing("c", 4, "2' _ 6 | 4 _ _ | 6 _ 3 | 1' _ _ | 7 _ 4 | 7 _ #5 | 1' _ _ | 2' _ .", 0.75)
            .Sing("BE", 5, "5 _ _ | b6 _ _ | 5 _ _ | 1' _ _ | b3 _ _ | b6 _ _ | 5 _ _ | 2 _ .", 0.7)
            .Sing("Cf", 4, "6 _ _ | 3' _ 1' | 4 _ _ | 1' _ 5 | 2' _ _ | 1' _ 6 | 7 _ _ | #5 _ .", 0.75);
        s.Add("piano", Salon.Piano, loud: 3, pan: 0.2, far: 0.2).Play("A", "0 2+3 2+3", force: 0.7).Play("a", "0 3 2+4 . 2+3 .", force: 0.7)
            .Play("D", "0 2 3+4 2 3+4 2", force: 0.75).Play("d", "0+2 3 4 0+3 4 2", force: 0.75)
            .Play("BE", "0+2 . 0+3 . . 0+4", force: 0.75).Play("b", "0+4 . . 0+3 . 0+2", force: 0.7).Play("e", "0+2 0+3 . 0+4 . 0+3", force: 0.8)
            .Play("C", "0 2 3 4 3 2", force: 0.7).Play("c", "0 4 3 2 3 4", force: 0.7).Play("f", "0 2 4 3 2 3 | 0 3 4 2 3 4", force: 0.75)
            .Play("G", "0+2 3+4 2 0+3 2+4 3", force: 0.8);
        s.Add("metronome", Percussion.Woodblock, loud: -4, pan: 0.4, far: 0.25).Beat("AaDd", "X o o").Beat("CcBbEefG", "X x x");
        s.Add("coil", Percussion.Coil, loud: -3, pan: -0.4, far: 0.2).Beat("BbEe", ". x . X . X").Beat("aDdfG", ". . . x . .");
        s.Add("low bows", Instruments.Spiccato, loud: 5, pan: 0.25, far: 0.3).Play("BCabcDdEefG", "0 . 0 0 . 0", force: 0.75, then: "0 0 . 0 . 0");
        s.Add("drums", Instruments.Taiko, loud: 2, far: 0.35).Beat("ACD", "X . . x . .").Beat("ac", "X . . . . x | X . . x . .").Beat("BE", "X . x X . x")
            .Beat("b", "X . . X . . | . . x . x x").Beat("e", "X x . X . x").Beat("dfG", "X . x x . x");
        s.Add("servants", Instruments.Choir, loud: -1, far: 0.9).Hold("BbEefG", "234", force: 0.65);
        s.Add("strings", Instruments.Tremolo, loud: -6, pan: -0.1, far: 0.6).Hold("CcEefG", "34", octaves: 1, force: 0.6);
        s.Add("contrabass", Instruments.Contrabass, loud: -8, far: 0.3).Hold("ABCaDbcdEefG", "0", force: 0.6);
        return s;
    }
}
