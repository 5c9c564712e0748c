using Sound.Music;

namespace Sound.Tracks;

/// <summary>The music of the Ice City. Its tunes have only four notes: the first three of the scale and the raised fourth. Notation: see Part.cs.</summary>
public static class IceCity
{
    const string
        Four = "1 _ 3 _ | 2 _ _ _ | #4 _ _ _ | _ _ . . | 3 _ 2 _ | 1 _ _ _ | 2 _ _ _ | _ _ . .",
        Turned = "#4 _ 3 _ | 1 _ _ _ | 2 _ 3 _ | #4 _ _ . | 1' _ #4 _ | 3 _ 2 _ | 1 _ _ _ | _ _ . .",
        Cold = "Cm | Cm | Cm | Cm | Cm | Cm | Cm | Cm", Crack = "F#dim | F#dim | Cm | Cm | Ebm | Ebm | F#dim | F#dim";

    public static Func<Score>[] All => [WetFingers, Tents, TillWeAreWarmAgain, Fight, Master];

    /// <summary>The city: four notes by wet fingers on glass, and a wind organ.</summary>
    static Score WetFingers()
    {
        var s = new Score("explore_icecity_1", beatsPerMinute: 50, beatsPerBar: 4, "C minor", hall: 6, chords: string.Join('|', Cold, Cold, Cold, Cold));

        s.Add("glass", Band.Glass, loud: 0, pan: -0.25, far: 0.5).Melody(bar: 1, octave: 5, Four, force: 0.55).Melody(9, 5, Turned, 0.55).Melody(25, 5, Four, 0.6);
        s.Add("second glass", Band.Glass, loud: -4, pan: 0.35, far: 0.6)
            .Melody(5, 4, "1 _ _ _ | 3 _ _ _ | #4 _ _ _ | _ _ _ _ | 3 _ _ _ | #4 _ _ _ | 1 _ _ _ | 2 _ _ _ | 3 _ _ _ | 1 _ _ _ | #4 _ _ _ | _ _ _ .", 0.5)
            .Melody(17, 6, "3 _ _ _ | 2 _ _ _ | 1 _ _ _ | #4, _ _ . | . . . . | #4 _ _ _ | 3 _ _ _ | 2 _ _ .", 0.45)
            .Melody(25, 4, "3 _ _ _ | 1 _ _ _ | 1 _ _ _ | #4 _ _ _ | 1 _ _ _ | 3 _ _ _ | #4, _ _ _ | _ _ . .", 0.5);
        s.Add("wind organ", Salon.Pipe, loud: -3, pan: 0.1, far: 0.95).Melody(9, 3, "1 _ _ _ | _ _ _ _ | 3 _ _ _ | _ _ _ _ | 2 _ _ _ | _ _ _ _ | 1 _ _ _ | _ _ _ .", 0.5)
            .Melody(17, 3, "#4 _ _ _ | _ _ _ _ | 3 _ _ _ | _ _ _ _ | 2 _ _ _ | _ _ _ _ | #4, _ _ _ | _ _ _ _", 0.55)
            .Melody(17, 4, "1 _ _ _ | _ _ _ _ | 1 _ _ _ | _ _ _ _ | #4 _ _ _ | _ _ _ _ | 1 _ _ _ | _ _ _ _", 0.5).Melody(25, 3, "1 _ _ _ | _ _ _ _ | _ _ _ _ | _ _ . .", 0.5);
        s.Add("choir", Instruments.Choir, loud: -5, far: 1).Melody(17, 4, "3 _ _ _ | _ _ _ _ | #4 _ _ _ | _ _ _ _ | 1 _ _ _ | _ _ _ _ | 2 _ _ _ | 3 _ _ .", 0.55)
            .Course((Bar: 17, Loud: -7), (21, 0), (24, -5));
        s.Add("depth", Instruments.Contrabass, loud: -8, pan: -0.15, far: 0.5).Melody(1, 1, "1 _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | 1 _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _", 0.55)
            .Melody(13, 1, "2 _ _ _ | _ _ _ _ | 1 _ _ _ | _ _ _ _ | #4, _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | 2 _ _ _ | _ _ _ _ | 1 _ _ _ | _ _ _ _", 0.6)
            .Melody(25, 1, "1 _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | _ _ . .", 0.5);
        s.Add("your own steps, late", Instruments.Taiko, loud: 3, pan: 0.3, far: 0.95).Beat(from: 11, to: 24, "o . . . . . . . | . . o . . . . .").Beat(29, 32, ". . . . o . . .");
        s.Add("icicles", Instruments.MusicBox, loud: -8, pan: 0.5, far: 0.7).Melody(13, 6, "#4 _ . . | . . . . | 3 . 1' . | . . . .", 0.4)
            .Melody(21, 6, "1 _ . . | . . #4 _ | . . . . | 2 _ . .", 0.4);
        s.Add("wind", Instruments.Draught, loud: -19, pan: -0.5, far: 0.3).Texture(from: 1, to: 32);
        s.Add("far wind", Instruments.Draught, loud: -20, pan: 0.5, far: 0.5).Texture(1, 32);
        return s;
    }

    /// <summary>The camp: a cello among flapping canvas has the four notes in major.</summary>
    static Score Tents()
    {
        var s = new Form("explore_icecity_2", beatsPerMinute: 52, beatsPerBar: 4, "C major", hall: 5, "ABCa",
            ["A C | G/B | D | D | Em | C | D | D", "B C | Am | G/B | C | D | Em", "C D | C | G | D | D | Em | C | C"]);
        s.Add("cello", Soloists.Cello, loud: 0, pan: -0.2, far: 0.4).Sing("A", octave: 3, "1 _ 3 _ | 2 _ _ _ | #4 _ _ _ | _ _ . . | 3 _ 2 _ | 1 _ _ _ | 2 _ _ _ | _ _ . .", 0.6)
            .Sing("a", 3, ". . 1 _ | 3 _ 2 _ | #4 _ _ _ | 3 _ 1 _ | #4 _ 3 _ | 2 _ 1 _ | 2 _ _ _ | _ _ . .", 0.6);
        s.Add("glass", Band.Glass, loud: -2, pan: 0.3, far: 0.5).Sing("B", 5, "1 _ 3 _ | 3 _ 1 _ | 2 _ 3 _ | 1 _ _ _ | #4 _ _ _ | 3 _ _ .", 0.5).Sing("C", 5, Turned, 0.5)
            .Sing("a", 5, "1 _ _ _ | _ _ _ _ | #4 _ _ _ | _ _ . . | 3 _ _ _ | _ _ _ _ | 2 _ _ _ | _ _ . .", 0.4);
        s.Add("pipe", Salon.Pipe, loud: -3, pan: 0.05, far: 0.8).Sing("C", 3, "1 _ _ _ | _ _ _ _ | 3 _ _ _ | _ _ _ _ | 2 _ _ _ | _ _ _ _ | 1 _ _ _ | _ _ _ .", 0.5)
            .Sing("A", 4, ". . . . | . . . . | . . 1' _ | #4 _ _ _ | . . . . | . . . . | . . #4 _ | 2 _ _ .", 0.45);
        s.Add("stove", Instruments.FeltPiano, loud: -3, pan: -0.4, far: 0.5).Play("B", "0 . 2 . 3 . 2 .", force: 0.35).Play("a", "0 . . . 2 . . .", force: 0.35);
        s.Add("late steps", Instruments.Taiko, loud: 2, pan: 0.3, far: 0.95).Beat("BC", "o . . . . . . . | . . o . . . . .");
        s.Add("choir", Instruments.Choir, loud: -6, far: 1).Hold("B", "234", force: 0.45);
        s.Add("depth", Instruments.Contrabass, loud: -9, pan: -0.15, far: 0.5).Hold("ABCa", "0", force: 0.5);
        s.Add("wind", Instruments.Draught, loud: -19, pan: -0.5, far: 0.3).Fill('A', 'a');
        s.Add("far wind", Instruments.Draught, loud: -20, pan: 0.5, far: 0.5).Fill('A', 'a');
        return s.Pace(('A', 1), ('B', 1.04), ('C', 0.92), ('a', 1));
    }

    /// <summary>The ball: a foxtrot from 1914.</summary>
    static Score TillWeAreWarmAgain()
    {
        const string trot = "1 _ _ 3 _ _ 2 _ | _ _ 1 _ #4 _ . . | 3 _ _ 2 _ _ 1 _ | 2 _ _ _ _ _ . . | #4 _ _ 3 _ _ 2 _ | _ _ 3 _ 1 _ . . | 1' _ _ #4 _ 3 2 _ | 1 _ _ _ _ _ . .",
            under = "Cm | F#dim | Cm | Ab | F#dim | Cm | Ab | Cm";
        var s = new Form("explore_icecity_3", 76, 4, "C minor", 4.5, "ABabC", ["A " + under, "B Ebm | Ebm | Cm | Cm | F#dim | F#dim | Ab | Ab", "C " + Cold]);
        s.Add("piano", Instruments.FeltPiano, loud: 2, pan: -0.2, far: 0.55).Play("Aa", "0 2+3 0 2+3", force: 0.35).Play("Bb", "0 _ 3 _", force: 0.35).Sing("a", 5, trot, 0.4);
        s.Add("trumpet", Salon.MutedTrumpet, loud: -1, pan: 0.25, far: 0.9).Sing("A", 4, trot, 0.55)
            .Sing("b", 4, "3 _ _ b5 _ _ 3 _ | 1 _ _ _ _ _ . . | 3 _ _ 1 _ _ 3 _ | 2 _ _ _ _ _ . . | #4 _ _ 1' _ _ #4 _ | 3 _ _ _ _ _ . . | 6 _ _ 3 _ _ 1 _ | 2 _ _ _ _ _ . .", 0.5);
        s.Add("glass", Band.Glass, loud: -2, pan: 0.4, far: 0.5).Sing("B", 5, Four, 0.5).Sing("C", 5, Turned, 0.5).Sing("b", 5, Turned, 0.4);
        s.Add("bass", Instruments.Pizzicato, loud: 0, pan: 0.1, far: 0.5).Play("Aa", "0 . 0 .", force: 0.45).Play("b", "0 . . .", force: 0.45);
        s.Add("brushes", Instruments.Brush, loud: -16, pan: 0.3, far: 0.6).Beat("Aab", "o . x . o . x o");
        s.Add("icicles", Instruments.MusicBox, loud: -9, pan: 0.5, far: 0.7).Sing("aC", 6, "#4 . . . | . . 1 . | . . . . | 3 . . . | . . . . | . 2 . . | . . . . | 1 . . .", 0.4);
        s.Add("choir", Instruments.Choir, loud: -6, far: 1).Hold("BC", "23", force: 0.45);
        s.Add("depth", Instruments.Contrabass, loud: -9, pan: -0.15, far: 0.5).Hold("BabC", "0", force: 0.5);
        s.Add("the other side is wind", Instruments.Draught, loud: -18, pan: -0.4, far: 0.3).Fill('A', 'C');
        return s.Pace(('A', 1), ('B', 0.9), ('a', 1), ('b', 0.95), ('C', 0.8)).Danced();
    }

    static Score Fight()
    {
        const string four = "1 _ 3 _ 2 _ _ _ | #4 _ _ _ _ _ . . | 3 _ 2 _ 1 _ _ _ | 2 _ _ _ _ _ . .",
            run = "1 3 2 #4 3 1 2 _ | #4 _ 3 _ 1 _ . . | 3 2 1 #4, 1 2 3 _ | 2 _ _ _ #4 _ . .",
            back = "#4 2 3 1 2 3 #4 _ | 1' _ #4 _ 3 _ . . | 2 3 #4 1' #4 3 2 _ | 1 _ _ _ 3 _ . .",
            slow = "3 _ _ _ 1 _ 2 _ | 1' _ _ _ _ _ . . | #4 _ 3 _ 2 _ _ _ | 1 _ _ _ _ _ . .";
        var s = new Form("fight_icecity", 100, 4, "C minor", 2.2, "ABaCbDc", ["A " + Cold, "B " + Crack, "C Cm | Ebm | F#m | Am | Cm | Ebm | F#m | Am", "D " + Cold,
            "b Ebm | Ebm | F#dim | F#dim | Cm | Cm | F#dim | F#dim", "c Am | F#m | Ebm | Cm | F#m | Ebm | Cm | F#dim"]);
        s.Add("mittens", Percussion.Barrel, loud: 6.5, far: 0.25).Beat("AD", "X . x . . x X . | X . x . x x X x", then: "X . . x X . x . | X x . x . x X x")
            .Beat("a", "X x . x X . . x | X . . x . x X .", then: "X . x X . x . X | X . x . X x . x")
            .Beat("B", "X . X . X . X x", then: "X . x X . x X .").Beat("b", "X . . x X . X . | X x . X . X . x", then: "X . X . x . X x")
            .Beat("C", "X . . X . . X .", then: "X . X . . X . x").Beat("c", "X . X . . X . x", then: "X x . X . . X x");
        s.Add("glass", Band.Glass, loud: 1, pan: -0.3, far: 0.3).Sing("A", 5, four, 0.7).Sing("A", 5, slow, 0.75, late: 4).Sing("a", 5, slow, 0.7)
            .Sing("a", 5, four, 0.75, late: 4)
            .Sing("D", 5, run, 0.7).Sing("D", 5, back, 0.75, late: 4)
            .Hold("b", "4", octaves: 1, force: 0.55);
        s.Add("saw", Salon.MusicalSaw, loud: 0, pan: 0.45, far: 0.5).Sing("BD", 4, "#4 _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | #4 _ _ _ | _ _ _ _ | #4' _ _ _ | _ _ _ .", 0.65);
        s.Add("low bows", Instruments.Spiccato, loud: 12, pan: 0.2, far: 0.3).Play("AD", "0 . 0 0 . 0 0 .", force: 0.8, then: "0 . . 0 0 . 0 0")
            .Play("a", "0 0 . 0 . 0 . 0", force: 0.8, then: "0 . 0 . 0 0 . 0").Play("BC", "0 0 . 0 0 . 0 0", force: 0.8, then: "0 . 0 0 . 0 . 0")
            .Play("bc", "0 . 0 0 0 . 0 .", force: 0.8, then: "0 0 . 0 0 0 . 0");
        s.Add("violin", Salon.Violin, loud: 0, pan: -0.15, far: 0.35).Sing("Ba", 4, run, 0.7).Sing("Ba", 4, back, 0.75, late: 4).Sing("D", 4, slow, 0.7)
            .Sing("D", 4, run, 0.75, late: 4)
            .Play("b", "4 . 3 . 2 . 3 . | 5 _ _ _ 4 _ . .", force: 0.7).Play("c", "3 _ 5 _ 4 _ _ _ | 2 _ 4 _ 3 _ _ _", force: 0.75)
            .Sing("C", 4,
                "1 _ 3 _ 1 _ _ _ | 3 _ b5 _ 3 _ _ _ | #4 _ #6 _ #4 _ _ _ | #6 _ 1' _ #6 _ _ _ | 1' _ 3' _ 1' _ #6 _ | b5 _ 3 _ 1 _ _ _ | #4 _ #6 _ 2' _ _ _ | 1' _ #6 _ #4 _ _ _",
                0.75);
        s.Add("brass", Instruments.Brass, loud: -4, pan: 0.3, far: 0.45).Hold("b", "0", force: 0.7)
            .Sing("D", 3, "1 _ _ _ | _ _ . . | #4 _ _ _ | _ _ . . | 3 _ _ _ | 2 _ _ . | 1 _ _ _ | _ _ . .", 0.75)
            .Play("Cc", "0+1 _ _ . . . . .", force: 0.75);
        s.Add("drums", Instruments.Taiko, loud: 0.5, far: 0.4).Beat("BbD", "X . . . x . x .", then: "X . . x . . X .").Beat("Cc", "X . . X . . x x", then: "X . x . . X . x");
        s.Add("pipe", Salon.Pipe, loud: -5, pan: 0.05, far: 0.8).Hold("c", "4", octaves: 1, force: 0.55)
            .Sing("C", 5, "1 _ _ _ | 3 _ _ _ | #4 _ _ _ | #6 _ _ _ | 1' _ _ _ | _ _ _ _ | #4 _ _ _ | _ _ . .", 0.6);
        s.Add("choir", Instruments.Choir, loud: -3, far: 0.9).Hold("CbcD", "234", force: 0.6);
        s.Add("wind", Instruments.Draught, loud: -16, pan: -0.5, far: 0.3).Fill('A', 'c');
        return s;
    }

    /// <summary>The fight with the master: low brass on C and F sharp, in seven beats. Twice only the glass plays on.</summary>
    static Score Master()
    {
        const string hunt = "1 _ _ _ #4, _ _ | _ _ _ _ _ _ . | 1 _ _ _ #4 _ _ | _ _ _ 3 _ 1 _ | 2 _ _ _ #4, _ _ | _ _ _ _ _ _ . | 3 _ 2 _ 1 _ _ | #4 _ _ _ _ _ .",
            snow = "#4 _ _ _ 1 _ _ | 3 _ _ _ _ _ . | 1 _ 2 _ 3 _ _ | #4 _ _ _ _ _ . | 1' _ _ _ #4 _ _ | 3 _ 2 _ _ _ . | 1 _ _ _ #4, _ 1 | 2 _ _ _ _ _ .",
            back = "2 _ _ _ 1 _ _ | 2 _ 3 _ _ _ _ | #4 _ _ _ _ _ _ | 2 _ _ _ 3 _ 1",
            other = "3 _ _ _ 2 _ _ | 1 _ 2 _ _ _ _ | 1' _ _ _ _ _ _ | #4 _ _ _ 2 _ 3",
            third = "1' _ _ _ #4 _ _ | 3 _ 1 _ _ _ _ | 2 _ _ _ _ _ _ | 3 _ #4 _ 2 _ _";
        var s = new Form("master_icecity", 184, 7, "C minor", 3, "ABCabDcd", ["A " + Cold, "B " + Crack, "C " + Cold, "D Cm | Ebm | F#m | Am | Cm | Ebm | F#m | Am",
            "d Am | F#m | Ebm | Cm | F#m | Ebm | Cm | F#dim"]);
        s.Add("low brass", Instruments.Brass, loud: 0, pan: 0.25, far: 0.4).Sing("A", 2, hunt, 0.8).Sing("a", 2, snow, 0.8).Sing("B", 3, hunt, 0.8).Sing("b", 3, snow, 0.8)
            .Play("D", "0+1 _ _ _ 0+1 _ .", force: 0.8).Play("d", "0+1 _ _ 0+1 _ _ .", force: 0.85);
        s.Add("tuba", Band.Tuba, loud: 2, pan: -0.2, far: 0.35).Play("AB", "0 . . . 0 . .", force: 0.8).Play("ab", "0 . . 0 . . 0", force: 0.8)
            .Play("D", "0 . 0 . 0 . 0", force: 0.8).Play("d", "0 . 0 0 . 0 .", force: 0.8);
        s.Add("glass", Band.Glass, loud: 0, pan: -0.3, far: 0.4).Sing("Ab", 5, back, 0.6).Sing("Ab", 5, third, 0.65, late: 4).Sing("BD", 5, other, 0.6)
            .Sing("BD", 5, back, 0.65, late: 4)
            .Sing("ad", 5, third, 0.6).Sing("ad", 5, other, 0.65, late: 4)
            .Sing("c", 5, "1' _ _ _ _ _ _ | _ _ _ _ #4 _ _ | 3 _ _ _ _ _ _ | _ _ _ _ _ _ _ | 2 _ _ _ _ _ _ | #4 _ _ _ _ _ _ | 1 _ _ _ _ _ _ | _ _ _ _ _ _ .", 0.5)
            .Sing("C", 5, "#4 _ _ _ _ _ _ | _ _ _ _ _ _ _ | 2 _ _ _ _ _ _ | _ _ _ 3 _ _ _ | 1 _ _ _ _ _ _ | _ _ _ _ _ _ _ | 2 _ _ _ _ _ _ | _ _ _ _ _ _ .", 0.5);
        s.Add("drums", Instruments.Taiko, loud: 2, far: 0.35).Beat("A", "X . . . x . .").Beat("a", "X . . x . . x").Beat("B", "X . x . X . x").Beat("b", "X . . X . x X")
            .Beat("D", "X o x . X x x | X . x o X x X")
            .Beat("d", "X . x X . X x | X x . X x . X");
        s.Add("low bows", Instruments.Spiccato, loud: 5, pan: 0.2, far: 0.3).Play("aB", "0 . 0 0 . 0 .", force: 0.8).Play("b", "0 0 . 0 . 0 0", force: 0.8)
            .Play("D", "0 0 0 0 0 0 0", force: 0.8)
            .Play("d", "0 0 . 0 0 0 0", force: 0.8);
        s.Add("violin", Salon.Violin, loud: 0, pan: -0.1, far: 0.35)
            .Sing("b", 4, "1 _ 3 _ #4 _ 3 | #4 _ _ _ 1' _ _ | 3 _ 1 _ #4, _ 1 | 3 _ _ _ _ _ . | 3 _ b5 _ #6 _ b5 | 1' _ _ _ b5 _ _ | #4 _ 1' _ #6 _ #4 | 3 _ _ _ _ _ .", 0.75)
            .Play("d", "5 _ _ _ 4 _ _ | 3 _ 4 _ 5 _ _", force: 0.75)
            .Sing("D", 5, "1 _ _ _ 3 _ _ | 3 _ _ _ b5 _ _ | #4 _ _ _ #6 _ _ | #6 _ _ _ 1' _ _ | 1' _ _ _ 3' _ _ | b5 _ _ _ 3 _ _ | #4 _ _ _ 2' _ _ | 1' _ _ _ #6 _ _", 0.75);
        s.Add("storm", Instruments.Tremolo, loud: -5, pan: 0.1, far: 0.6).Hold("BbDd", "234", force: 0.65);
        s.Add("old tenants", Instruments.Choir, loud: -1, far: 0.9).Hold("bDd", "234", force: 0.65);
        s.Add("contrabass", Instruments.Contrabass, loud: -7, far: 0.35).Hold("ABabDd", "0", force: 0.6);
        s.Add("wind", Instruments.Draught, loud: -16, pan: -0.5, far: 0.3).Fill('A', 'd');
        return s;
    }
}
