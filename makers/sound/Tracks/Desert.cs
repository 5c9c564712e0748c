using Sound.Music;

namespace Sound.Tracks;

/// <summary>The music of the desert: a tango, from a gramophone and played by hand. Notation: see Part.cs.</summary>
public static class Desert
{
    const string
        Tango = "5 _ _ 4 3 _ 1 _ | 3 _ _ _ _ _ . . | 4 _ _ 6 4 _ b2 _ | #7, _ 2 _ 4 _ . . | 4 _ _ 6 1' _ 6 _ | 5 _ _ _ 3 _ . . | b2' _ _ 6 4 _ 6 _ | 5 _ #7 _ 5 _ . .",
        Under = "Am | Am | Bb | E7 | Dm | Am | Bb | E7",
        Reply = "1' _ _ 6 3 _ 6 _ | 5 _ _ _ 3 _ . . | 6 _ _ 4 1 _ 4 _ | 3 _ _ _ 1 _ . . | 3' _ _ 1' 6 _ 1' _ | b2' _ _ 6 4 _ . . | 2' _ _ #7 5 _ 4 _ | #7, _ 2 _ 5 _ . .",
        Beside = "F | C | Dm | Am | F | Bb | E7 | E7",
        Bare = "Am | Am | Bb/A | Bb/A | Cm/G | Cm/G | E7 | E7";

    public static Func<Score>[] All => [Gramophone, Noon, Tomb, Fight, PreviousTenant, Pharaoh, ManWithTheBook];

    /// <summary>The tango on a gramophone with sand in it. Twice it sticks.</summary>
    static Score Gramophone()
    {
        const string sticks = "Am | Am | Am | Am";
        var s = new Score("explore_desert_1", beatsPerMinute: 104, 4, "A minor", hall: 1, chords: string.Join('|', Under, Beside, sticks, Under, Bare, Beside, sticks, Under));

        s.Add("clarinet", Horn(Instruments.Clarinet), loud: -2.5, pan: -0.1, far: 0.2).Melody(bar: 1, octave: 4, Tango, force: 0.65).Melody(17, 4, "3 _ _ _ _ _ . 4", 0.6)
            .Melody(18, 4, "3 _ _ _ _ _ . 4 | 3 _ _ _ _ _ . 4 | 3 _ . . . . . .", 0.6).Melody(21, 4, Tango, 0.65).Melody(49, 4, Tango, 0.65);
        s.Add("violin", Horn(Salon.Violin), loud: -2, pan: 0.1, far: 0.25).Melody(9, 4, Reply, 0.65).Melody(21, 5, Tango, 0.55).Melody(37, 4, Reply, 0.65)
            .Melody(45, 4, "5 _ 3 _ 5 _ . . | 5 _ 3 _ 5 _ . . | 5 _ 3 _ 5 _ . . | 5 _ . . . . . .", 0.6);
        s.Add("piano", Horn(Salon.Piano), loud: 1, pan: 0.05, far: 0.2).Figure(from: 1, to: 16, "0 . . 2+3 0 . 2+3 .", force: 0.55).Figure(17, 19, "0 . . 2+3 . . . .", force: 0.5)
            .Figure(21, 28, "0 . . 2+3 0 . 2+3 .", force: 0.6).Figure(37, 44, "0 . . 2+3 0 . 2+3 .", force: 0.6).Figure(45, 47, "0 . . 2+3 . . . .", force: 0.5)
            .Figure(49, 55, "0 . . 2+3 0 . 2+3 .", force: 0.55);
        s.Add("bass", Horn(Instruments.Pizzicato), loud: -1, far: 0.2).Figure(1, 16, "0 . . 0 2 . 0 .", force: 0.65).Figure(21, 28, "0 . . 0 2 . 0 .", force: 0.65)
            .Figure(37, 44, "0 . . 0 2 . 0 .", force: 0.65).Figure(49, 55, "0 . . 0 2 . 0 .", force: 0.65);
        s.Add("pipe", Salon.Pipe, loud: -2, pan: 0.4, far: 0.85).Melody(29, 5, "1 _ _ _ | b2 _ 1 _ | 4 _ _ _ | b2 _ _ _ | b5 _ _ 4 | 3 _ _ _ | 2 _ #7, _ | 5, _ _ .", 0.5);
        s.Add("depth", Instruments.Contrabass, loud: -5, pan: -0.2, far: 0.6).Pad(from: 17, to: 20, "0", force: 0.5).Pad(29, 36, "0", force: 0.65).Pad(45, 48, "0", force: 0.55);
        s.Add("tomb", Instruments.Choir, loud: -7, far: 1).Pad(31, 36, "23", force: 0.5).Course((Bar: 31, Loud: -8), (34, 0), (36, -8));
        s.Add("steel", Instruments.BowedMetal, loud: -13, pan: -0.5, far: 0.8).Melody(17, 5, "1 _ _ _ | _ _ _ _ | _ _ _ _ | _ _ . .").Melody(33, 5, "b5 _ _ _ | _ _ _ _")
            .Melody(45, 5, "5 _ _ _ | _ _ _ _ | _ _ _ _ | _ _ . .");
        s.Add("sand", Instruments.Record, loud: -13, far: 0.1).Texture(from: 1, to: 56);
        s.Add("wind", Instruments.Draught, loud: -23, pan: -0.4, far: 0.3).Texture(1, 56);
        return s;
    }

    /// <summary>Sends a part through a tin horn.</summary>
    static Instrument Horn(Instrument played) => (t, n) => played(t, n).High(260).Bell(1250, 6, 0.8).Low(3400);

    /// <summary>Noon in the camp: a reed, a skin drum and a plucked string have the tango in major, until a cloud comes.</summary>
    static Score Noon()
    {
        static string Sunny(string tune) => tune.Replace("b2", "2").Replace("#7", "7");
        var s = new Form("explore_desert_2", beatsPerMinute: 65, beatsPerBar: 4, "A major", hall: 2.4, "ABCa",
            ["A A | A | Bm | E7 | D | A | Bm | E7", "B F#m | C#m | D | A | F#m | Bm | E7 | E7", "C " + Bare]);
        s.Add("lute", Instruments.Pizzicato, loud: 1, pan: 0.25, far: 0.25).Play("A", "0 . 0 2 3 . 2 .", force: 0.5).Play("B", "0 2 3 4 3 2 . .", force: 0.5)
            .Play("C", "0 . . . . . 0 .", force: 0.5).Play("a", "0 3 2 3 0 . 4 3", force: 0.5);
        s.Add("reed", Instruments.Clarinet, loud: 0, pan: -0.2, far: 0.45).Sing("A", octave: 4, Sunny(Tango), force: 0.6)
            .Sing("C", 4,
                "1 _ _ _ _ _ b2 1 | _ _ 7, _ 1 _ . . | b2 _ _ _ 4 _ b3 b2 | _ _ 1 _ _ _ . . | b3 _ _ _ b5 _ 4 b3 | _ _ 1 _ _ _ . . | 7, _ _ _ 2 _ 4 _ | 7 _ _ _ 5 _ . .", 0.55)
            .Sing("a", 3, Sunny(Tango), 0.65);
        s.Add("pipe", Salon.Pipe, loud: -2, pan: 0.1, far: 0.6).Sing("B", 4, Sunny(Reply), 0.5)
            .Sing("a", 5, ". . . . . . . . | . . . . 5 _ 4 3 | 4 _ _ _ _ _ . . | . . . . 7 _ 5 _ | 6 _ _ _ _ _ . . | . . . . 5 _ 3 _ | 2 _ _ _ 4 _ _ _ | 7 _ _ _ _ _ . .", 0.45);
        s.Add("hand drum", Percussion.HandDrum, loud: -4, pan: 0, far: 0.35).Beat("A", "x . . o x . o .").Beat("B", "x . o o x . o o").Beat("a", "x . o o x o o .");
        s.Add("depth", Instruments.Contrabass, loud: -7, pan: -0.2, far: 0.6).Hold("Ca", "0", force: 0.55);
        s.Add("tomb", Instruments.Choir, loud: -9, far: 1).Hold("C", "23", force: 0.5);
        s.Add("heat", Instruments.BowedMetal, loud: -16, pan: 0.5, far: 0.8).Sing("A", 5, "1 _ _ _ | _ _ _ _ | 2 _ _ _ | _ _ _ .", 0.45)
            .Sing("C", 5, "1 _ _ _ | _ _ _ _ | b2 _ _ _ | _ _ _ .", 0.45);
        s.Add("wind", Instruments.Draught, loud: -21, pan: -0.4, far: 0.3).Fill('A', 'a');
        return s.Pace(('A', 1), ('B', 1.08), ('C', 0.86), ('a', 1));
    }

    /// <summary>The tomb: the tune goes from one instrument to the next.</summary>
    static Score Tomb()
    {
        var s = new Form("explore_desert_3", 54, 4, "A minor", 4.6, "ABa",
            ["A Am | Dm/A | Bb/A | E7 | Dm | Am/C | Bb | E7 | Am | E7", "B Am | Cm/G | Ebm/Gb | Cm/G | Am | F | Bb | E7",
                "a Am | Dm/A | Bb/A | E7 | Dm | Am/C | Bb | E7 | Am | E7"]);
        s.Add("bass clarinet", Band.BassClarinet, loud: -5, pan: -0.35, far: 0.5).Sing("A", 3, "5 _ _ 4 3 _ 1 _ | 3 _ _ _ _ _ . .", 0.6)
            .Sing("a", 3, ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | 4 _ _ 6 1' _ 6 _ | 5 _ _ _ 3 _ . . | b2 _ _ 6, 4 _ 6 _ | 5 _ _ _ _ _ . .", 0.6);
        s.Add("viola", Soloists.Viola, loud: -2, pan: -0.1, far: 0.45).Sing("A", 3, "4 _ _ 6 4 _ b2 _ | #7, _ 2 _ 4 _ . .", 0.6, late: 2)
            .Sing("B", 3,
                "1 _ _ _ 3 _ _ _ | 3 _ _ _ 5 _ _ _ | b5 _ _ _ b7 _ 5 _ | 5 _ _ _ 3 _ . . | 1 _ _ _ 3 _ _ _ | 6 _ _ _ 4 _ . . | b2 _ _ _ 4 _ _ _ | #7 _ _ _ 5 _ . .", 0.55);
        s.Add("pipe", Salon.Pipe, loud: -2, pan: 0.15, far: 0.6).Sing("A", 4, "4 _ _ 6 1' _ 6 _ | 5 _ _ _ 3 _ . .", 0.5, late: 4)
            .Sing("a", 4, "5 _ _ 4 3 _ 1 _ | 3 _ _ _ _ _ . . | 4 _ _ 6 4 _ b2 _ | #7, _ _ _ 4 _ . .", 0.5);
        s.Add("glass", Band.Glass, loud: -3, pan: 0.4, far: 0.6).Sing("A", 4, "b2' _ _ 6 4 _ 6 _ | 5 _ #7 _ 5 _ . . | 1' _ _ _ _ _ . . | #7 _ _ _ _ _ . .", 0.5, late: 6)
            .Hold("B", "4", octaves: 1, force: 0.4);
        s.Add("harp", Instruments.Pizzicato, loud: 1.5, pan: 0.2, far: 0.4).Play("A", "0 . . 2 . . 3 .", force: 0.4).Play("Ba", "0 . 2 3 4 . 3 .", force: 0.4);
        s.Add("choir", Instruments.Choir, loud: -3, far: 1).Hold("B", "234", force: 0.5).Hold("a", "12", force: 0.4);
        s.Add("depth", Instruments.Contrabass, loud: -5, far: 0.5).Hold("ABa", "0", force: 0.5);
        s.Add("running sand", Instruments.Record, loud: -20, pan: -0.5, far: 0.3).Fill('A', 'a');
        return s.Pace(('A', 1), ('B', 0.94), ('a', 1));
    }

    /// <summary>The fights: the tune comes in gasps, as if a thumb lay on the record.</summary>
    static Score Fight()
    {
        const string gasp = "5 _ 4 3 . . . . | . . . . 3 _ 1 3 | 4 _ 6 4 . . . . | . . . . #7 2' 4' _ | "
            + "4 _ 6 1' . . . . | . . . . 5 3 1 _ | b2' _ 6 4 . . . . | 5 #7 5 4 2 _ #7, _";
        const string
            // the gaps lie where the tune was
            half = "3 _ 1 3 . . . . | . . . . 5 _ 4 3 | 6 _ 4 6 . . . . | . . . . 2' #7 5 _ | 6 _ 4 1 . . . . | . . . . 1' 5 3 _ | 4 _ b2 4 . . . . | 2 4 #7 4' 2' _ #7 _",
            // without the thumb on the record
            free = "1' #7 1' 3' 1' _ 5 _ | 3 4 5 4 3 _ 1 _ | 4 6 b2' 6 4 _ b2 _ | #7, 2 4 5 #7 _ . . | "
                + "4' 1' 6 4 1 _ 4 _ | 5 3 1 3 5 _ 1' _ | b2' 1' b2' 6 4 _ b2 _ | 5 #7 2' 4' #7 _ 5 _";
        var s = new Form("fight_desert", 132, 4, "A minor", 1.2, "ABCaDbcde",
            ["A " + Under, "B " + Beside, "C " + Bare, "D Am | Cm/G | Ebm/Gb | Cm/G | Am | F | Bb | E7", "b Dm | Am | F | C | Dm | Bb | E7 | E7",
                "c Am | Am | Bb | Bb | Ebm/Gb | Ebm/Gb | E7 | E7",
                "d Cm/G | Am | F | Ebm/Gb | Dm | Am | Bb | E7", "e " + Under]);
        s.Add("hand drum", Percussion.HandDrum, loud: 9.5, pan: 0.1, far: 0.2)
            .Beat("A", "X o o x X o x o | X o x o X x o x", then: "X o x X o o x o | X o x X o x x X").Beat("B", "X . x o X . x o | X o x x . o X o", then: "X x o X x o X o")
            .Beat("ae", "X x o x . x X o | X o x x X o o x", then: "X . o x X x . x | X x . x X o X x")
            .Beat("b", "X . x o x . X o", then: "X x . o X . x x").Beat("CD", "X . o x . o X o", then: "X o . X o . X o | X o . X o x X x")
            .Beat("cd", "X o x . X x o . | X . x x . o X x", then: "X x . x X x . X | . x X o X . x x");
        s.Add("big drum", Instruments.Taiko, loud: 2.5, far: 0.35).Beat("AB", "X . . . . . x .", then: "X . . X . . x .").Beat("ae", "X . . x . . . .", then: "X . . . x . X .")
            .Beat("b", "X . . . X . . x", then: "X . x . . . X .").Beat("CD", "X . . X . . X .", then: "X . . . X . X x").Beat("cd", "X . X . . X . .", then: "X . . X . X . x");
        s.Add("low bows", Instruments.Spiccato, loud: 4, pan: 0.2, far: 0.3).Play("A", ". 0 . 0 . 0 . 0", force: 0.8, then: "0 . 0 . 0 0 . 0")
            .Play("B", "0 . . 0 . . 0 .", force: 0.8, then: "0 . . 0 . 0 0 0").Play("ae", "0 . 0 . . 0 . 0", force: 0.8, then: "0 0 . 0 . 0 . 0")
            .Play("b", "0 . 0 0 . 0 0 .", force: 0.8, then: ". 0 0 . 0 0 . 0")
            .Play("CD", "0 0 . 0 0 . 0 .", force: 0.8, then: "0 . 0 0 . 0 0 0").Play("cd", "0 . 0 0 0 . 0 0", force: 0.8, then: "0 0 0 . 0 0 . 0");
        s.Add("clarinet", Horn(Instruments.Clarinet), loud: 3, pan: -0.2, far: 0.2).Sing("A", 4, gasp, 0.8).Sing("a", 4, half, 0.8)
            .Play("b", "5 . 4 3 . . 4 . | . 3 4 5 4 . . .", force: 0.7).Sing("e", 4, free, 0.8);
        s.Add("violin", Salon.Violin, loud: 0, pan: 0.25, far: 0.3).Sing("B", 4, Reply, 0.75).Sing("a", 5, gasp, 0.7).Sing("e", 5, gasp, 0.75)
            .Play("b", "4 _ _ _ 3 _ 2 _ | 3 _ _ 4 5 _ . .", force: 0.75)
            .Sing("D", 4,
                "1' _ _ 3' _ _ 1' _ | 3 _ _ 5 _ _ 3 _ | b5 _ _ b7 _ _ b5 _ | 3 _ _ 5 _ _ 1' _ | 3' _ 1' _ 5 _ 3 _ | 6 _ 4 _ 1 _ 6, _ | b2 _ 4 _ 6 _ b2' _ | #7 _ 5 _ 4 _ 2 _", 0.75)
            .Play("d", "5 _ 4 _ 3 _ 4 _ | 2 _ 3 _ 4 _ _ _", force: 0.75);
        s.Add("bass clarinet", Band.BassClarinet, loud: 0, pan: -0.35, far: 0.3).Play("C", "0 . 0 1 0 . 2 1", force: 0.75).Play("c", "0 1 2 . 1 0 . 0", force: 0.75)
            .Play("d", "0 _ _ 1 _ _ 2 _", force: 0.7)
            .Sing("D", 2, "1 _ _ _ 5 _ _ _ | 3 _ _ _ 1 _ _ _ | b5 _ _ _ 5 _ _ _ | 3 _ _ _ _ _ . .", 0.7);
        s.Add("pluck", Instruments.Pizzicato, loud: 2, pan: -0.05, far: 0.25).Play("AB", "2+3 . . 2+3 . . 2+3 .", force: 0.7).Play("ae", "2+3 . 3+4 . . 2+3 . .", force: 0.7)
            .Play("b", "0 2 3 4 3 2 3 .", force: 0.65)
            .Play("c", ". . 4 . . 3 . 2", octaves: 1, force: 0.6);
        s.Add("strings", Instruments.Tremolo, loud: -6, pan: -0.1, far: 0.6).Hold("CcDde", "234", force: 0.65);
        s.Add("tomb", Instruments.Choir, loud: -4, far: 0.9).Hold("cDde", "34", force: 0.6);
        s.Add("contrabass", Instruments.Contrabass, loud: -11, far: 0.3).Hold("CcDde", "0", force: 0.6);
        return s;
    }

    /// <summary>The fight with the Previous Tenant, a master: one scale after another.</summary>
    static Score PreviousTenant()
    {
        const string scales = "1 _ _ _ b2 _ _ _ | 3 _ _ _ _ _ . . | 1 b2 3 4 5 _ 4 _ | 3 _ _ _ 1 _ . . | "
                + "b2 3 4 5 6 _ 5 _ | 4 _ _ _ b2 _ . . | 1' #7 6 5 4 3 b2 1 | #7, _ _ _ _ _ . .",
            coil = "1 b2 3 b2 1 #7, 1 b2 | 3 4 5 4 3 b2 1 _ | 4 5 6 5 4 3 b2 3 | 4 _ _ _ . . . .",
            strikes = "5 _ 4 3 b2 1 5, _ | 6 _ 5 4 b2 _ 4 _ | 1' 6 4 6 1' 6 4 3 | 5 _ 4 2 #7, _ . .";
        var s = new Form("master_desert_professor", 88, 4, "A minor", 2.4, "ABCabD",
            ["A Am | Am | Bb/A | Am | Bb/A | Bb/A | E7 | E7", "B Am | Bb/A | Dm | E7 | Am | Bb/A | Dm | E7", "C Am | Cm/G | Ebm/Gb | Cm/G | Am | F | Bb | E7",
                "D Dm | Am | Bb | E7 | Dm | Am | Bb | E7"]);
        s.Add("bass clarinet", Band.BassClarinet, loud: 4, pan: -0.2, far: 0.3).Sing("A", 2, scales, 0.75).Sing("a", 3, scales, 0.8).Sing("Bb", 3, coil, 0.8)
            .Sing("Bb", 3, strikes, 0.85, late: 4).Sing("D", 3, Tango, 0.8);
        s.Add("rattle", Percussion.Gourd, loud: -2, pan: 0.4, far: 0.25).Beat("A", ". . . . . . . . | o o x x X X x o").Beat("BabD", "x o x o x o X x", then: "x x o x o x . X")
            .Beat("C", "o o o o o o o o");
        s.Add("low bows", Instruments.Spiccato, loud: 4, pan: 0.2, far: 0.3).Play("BabD", "0 . 0 0 . 0 0 .", force: 0.75, then: "0 0 . 0 . 0 . 0")
            .Play("C", "0 . . . 0 . . .", force: 0.7);
        s.Add("drums", Instruments.Taiko, loud: 1, far: 0.35).Beat("A", "x . . . . . . .").Beat("BabD", "X . . x . . X .", then: "X . x . . X . x").Beat("C", "x . . . . . o o");
        s.Add("viola", Soloists.Viola, loud: 0, pan: 0.3, far: 0.35)
            .Sing("C", 4,
                "1 _ _ _ 3 _ _ _ | 3 _ _ _ 5 _ _ _ | b5 _ _ _ b7 _ 5 _ | 5 _ _ _ 3 _ . . | 1' _ _ _ 5 _ _ _ | 6 _ _ _ 4 _ . . | b2 _ _ _ 4 _ _ _ | #7 _ _ _ 5 _ . .", 0.75)
            .Sing("bD", 4, Tango, 0.75);
        s.Add("hand drum", Percussion.HandDrum, loud: 1, pan: -0.05, far: 0.25).Beat("abD", "X o o x X o x o", then: "X o x o o X x x");
        s.Add("paper", Instruments.Tremolo, loud: -6, pan: -0.3, far: 0.6).Hold("BCbD", "34", force: 0.65);
        s.Add("the ceiling", Instruments.Choir, loud: -2, far: 0.9).Hold("CD", "234", force: 0.65);
        s.Add("contrabass", Instruments.Contrabass, loud: -8, far: 0.35).Hold("ABCabD", "0", force: 0.6);
        return s.Pace(('A', 1), ('C', 0.94), ('a', 1.04), ('D', 1.12));
    }

    /// <summary>The fight with the Pharaoh, a master: the same tango, quicker, with a bar of silence after every four.</summary>
    static Score Pharaoh()
    {
        const string bow = " | . . . . . . . . ",
            under = "Am | Am | Bb | E7 | E7 | Dm | Am | Bb | E7 | E7",
            beside = "F | C | Dm | Am | Am | F | Bb | E7 | E7 | E7";
        string tango = Tango.Replace("4 _ . . | 4", "4 _ . ." + bow + "| 4") + bow, reply = Reply.Replace("1 _ . . | 3'", "1 _ . ." + bow + "| 3'") + bow;
        var s = new Form("master_desert_thief", 116, 4, "A minor", 1.4, "ABCabD",
            ["A " + under, "B " + beside, "C Am | Cm/G | Ebm/Gb | Cm/G | Am | F | Bb | E7 | E7 | E7", "D " + under]);
        const string step = "0 . . 2+3 0 . 2+3 . | 0 . . 2+3 0 . 2+3 . | 0 . . 2+3 0 . 2+3 . | 0 . 2+3 . 0 . . . | . . . . . . . .";
        s.Add("violin", Salon.Violin, loud: 1, pan: 0.15, far: 0.25).Sing("A", 4, tango, 0.75).Sing("b", 5, reply, 0.75).Sing("aD", 5, tango, 0.75)
            .Sing("C", 4,
                "1 _ _ _ 3 _ _ _ | 3 _ _ _ 5 _ _ _ | b5 _ _ _ b7 _ 5 _ | 5 _ _ _ 3 _ _ _ | 1 _ _ _ _ _ . . | "
                    + "3' _ 1' _ 6 _ 4 _ | b2' _ 6 _ 4 _ b2 _ | 5 _ #7 _ 2' _ 4' _ | 3' _ _ _ _ _ . .", 0.75);
        s.Add("clarinet", Instruments.Clarinet, loud: -1, pan: -0.25, far: 0.3).Sing("B", 4, reply, 0.75).Sing("D", 4, tango, 0.75)
            .Play("ab", ". . 7 . . 6 . 5 | . . 7 . . 6 . 5 | . . 7 . . 6 . 5 | . . 7 . 6 . . . | . . . . . . . .", force: 0.6);
        s.Add("piano", Salon.Piano, loud: 3, pan: -0.05, far: 0.2).Play("ABabD", step, force: 0.75).Play("C", "0+2 _ _ . . . 3 4", force: 0.65);
        s.Add("bass", Instruments.Pizzicato, loud: 3, pan: 0.05, far: 0.2)
            .Play("ABabD", "0 . . 0 2 . 0 . | 0 . . 0 2 . 0 . | 0 . . 0 2 . 0 . | 0 . 2 . 0 . . . | . . . . . . . .", force: 0.8);
        s.Add("low bows", Instruments.Spiccato, loud: 4, pan: 0.3, far: 0.3)
            .Play("BabD", "0 . . 0 0 . 0 . | 0 . . 0 0 . 0 . | 0 . . 0 0 . 0 . | 0 . 0 . 0 . . . | . . . . . . . .", force: 0.75).Play("C", "0 0 . 0 0 . 0 .", force: 0.7);
        s.Add("heels", Percussion.Woodblock, loud: -3, pan: 0.25, far: 0.25)
            .Beat("ABabD", "X . . x X . x . | X . . x X . x . | X . . x X . x . | X . x . X . . . | . . . . . . . .");
        s.Add("drum", Instruments.Taiko, loud: 0, far: 0.35).Beat("abD", "X . . . X . . . | X . . . X . . . | X . . . X . . . | X . x . X . . . | . . . . . . . .")
            .Beat("C", "X . . x . . x .");
        s.Add("court", Instruments.Choir, loud: -3, far: 0.9).Hold("C", "234", force: 0.65).Hold("D", "34", force: 0.5);
        s.Add("sand", Instruments.Record, loud: -19, far: 0.1).Fill('A', 'D');
        return s;
    }

    /// <summary>The fight with the Man With The Book, a master: a slow fiddle, and the crackle of a record.</summary>
    static Score ManWithTheBook()
    {
        const string eight = "5 4 3 | 1 3 _ | 4 6 b2 | #7, 2 _ | 4 6 1' | 5 3 _ | b2' 6 4 | 5 #7 5",
            under = "Am | Am | Bb | E7 | Dm | Am | Bb | E7";
        var s = new Form("master_desert_witch", 76, 3, "A minor", 2.6, "ABaCbDc",
            ["A " + under, "B F | C | Dm | Am | F | Bb | E7 | E7", "C Am | Cm/G | Ebm/Gb | Cm/G | Am | F | Bb | E7", "D " + under]);
        s.Add("fiddle", Salon.Violin, loud: 1, pan: -0.15, far: 0.3).Sing("A", 4, eight, 0.65).Sing("a", 4, eight, 0.75)
            .Sing("B", 4, "1' 6 3 | 5 _ 3 | 6 4 1 | 3 _ 1 | 3' 1' 6 | b2' 6 4 | 2' #7 5 | 4 2 #7,", 0.7)
            .Sing("b", 5, "1' 6 3 | 5 _ 3 | 6 4 1 | 3 _ 1 | 3' 1' 6 | b2' 6 4 | 2' #7 5 | 4 2 #7,", 0.7).Sing("D", 5, eight, 0.8)
            .Sing("Cc", 3, "1 _ 3 | 3 _ 5 | b5 _ b7 | 5 _ 3 | 1 _ 5 | 6 _ 4 | b2 _ 4 | #7 _ 5", 0.75);
        s.Add("his step", Instruments.Taiko, loud: 3, far: 0.35).Beat("A", "x . . . . .").Beat("aB", "X . . . x .").Beat("bCcD", "X . x . X x", then: "X . x x . X");
        s.Add("low bows", Instruments.Spiccato, loud: 5, pan: 0.2, far: 0.3).Play("aBb", "0 . 0 0 . 0", force: 0.7).Play("CcD", "0 0 0 0 0 0", force: 0.75);
        s.Add("viola", Soloists.Viola, loud: -3, pan: 0.3, far: 0.4).Hold("aB", "3", force: 0.55)
            .Sing("bD", 4, ". . 5 | 4 _ _ | . . 4 | 6 _ _ | . . 1' | 5 _ _ | . . 6 | #7 _ _", 0.65);
        s.Add("pages", Instruments.Tremolo, loud: -5, pan: -0.3, far: 0.6).Hold("CcD", "234", force: 0.65);
        s.Add("he reads", Instruments.Choir, loud: -1, far: 0.85).Hold("CcD", "234", force: 0.65);
        s.Add("four letters", Instruments.Bell, loud: -3, pan: 0.4, far: 0.7)
            .Play("BbCcD", "0 _ _ | . . . | . . . | . . . | . . . | . . . | . . . | . . .", octaves: 1, force: 0.65);
        s.Add("contrabass", Instruments.Contrabass, loud: -7, far: 0.35).Hold("AaBbCcD", "0", force: 0.6);
        s.Add("the record goes on", Instruments.Record, loud: -11, far: 0.1).Fill('A', 'c');
        return s.Pace(('A', 1), ('a', 1.04), ('C', 1.1), ('D', 1.16), ('c', 1.1));
    }
}
