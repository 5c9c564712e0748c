using Sound.Music;

namespace Sound.Tracks;

/// <summary>The music of the waiting room: a trio from a loudspeaker plays the game's main tune, and a lamp hums. In a fight the trio is quicker. Notation: see Part.cs.</summary>
public static class WaitingRoom
{
    public static Func<Score>[] All => [Write, NextPlease, OpenWide];

    static Score Write()
    {
        const string first = "F | Dm7 | Gm7 | C7 | F | F7 | Bb | Bbm/Db",
            second = "F/C | D7 | Gm7 | C7 | F | Dm7 | F | C7",
            jump = "Dm7 | Dm7 | Dm7 | Dm7",
            forgets = "Fm | Fm | C#m/E | C#m/E | Am | Am | Dbmaj7 | C7";
        const string call = "1 _ 5 _ | 6 _ 5 3 | 5 _ 4 2 | 5 _ . . | 1 _ 5 _ | 1' _ 5 b7 | 6 _ 4 2 | b6 _ 4 .",
            answer = "5 _ 3 _ | 6 _ #1' _ | 2' _ 1' _ | 7 _ 5 4 | 3 _ 5 _ | 6 _ 5 3 | 1 _ . . | . . 5, 6,";
        var s = new Score("explore_waitingroom_1", beatsPerMinute: 92, 4, "F major", hall: 1.4, chords: string.Join('|', first, second, jump, first, forgets, first, second));

        s.Add("music box", Instruments.MusicBox, loud: 1, pan: -0.25, far: 0.35).Melody(bar: 1, octave: 5, call, force: 0.6).Melody(9, 5, answer, 0.55)
            .Melody(17, 5, "6 _ 5 3 | 6 _ 5 3 | 6 _ 5 3 | 6 _ 5 .", 0.6).Melody(37, 5, call, 0.6).Melody(45, 5, answer, 0.55);
        s.Add("clarinet", Instruments.Clarinet, loud: -3, pan: 0.3, far: 0.4).Melody(21, 4, call, 0.6).Figure(from: 9, to: 16, ". . 4 _ 3 _ . .", force: 0.45)
            .Figure(37, 44, ". . 4 _ 3 _ . .", force: 0.45).Melody(45, 4, answer, 0.55);
        s.Add("piano", Salon.Piano, loud: -3, pan: -0.1, far: 0.35).Figure(1, 16, "0 2+3 0 2+3", force: 0.45).Figure(17, 20, "0 2+3 . .", force: 0.45)
            .Figure(21, 28, "0 2+3 0 2+3", force: 0.5).Figure(37, 51, "0 2+3 0 2+3", force: 0.5);
        s.Add("violin", Salon.Violin, loud: -7, pan: 0.45, far: 0.5).Pad(from: 5, to: 16, "4", force: 0.4).Pad(21, 28, "3", force: 0.4).Melody(37, 4, call, 0.45)
            .Pad(45, 51, "4", force: 0.4);
        s.Add("bass", Instruments.Pizzicato, loud: -2, pan: 0.1, far: 0.3).Figure(1, 16, "0 . 2 .", force: 0.6).Figure(21, 28, "0 . 2 .", force: 0.6)
            .Figure(37, 51, "0 . 2 .", force: 0.6);
        s.Add("brushes", Instruments.Brush, loud: -14, pan: 0.15, far: 0.25).Beat(from: 5, 16, "o . x . o . x o").Beat(21, 28, "o . x . o . x o").Beat(37, 51, "o . x . o . x o");
        s.Add("saw", Salon.MusicalSaw, loud: -5, pan: -0.5, far: 0.8).Melody(29, 4, "1 _ _ _ | 5 _ _ _ | b6 _ _ _ | _ _ _ _ | 7 _ _ _ | 5 _ _ _ | 5 _ _ _ | 3 _ . .", 0.55);
        s.Add("choir", Instruments.Choir, loud: -2, far: 0.9).Pad(29, 35, "234", force: 0.5).Course((Bar: 29, Loud: -8), (32, 0), (35, -6));
        s.Add("wings", Instruments.Tremolo, loud: -11, pan: 0.4, far: 0.7).Pad(30, 35, "34", force: 0.45);
        s.Add("contrabass", Instruments.Contrabass, loud: -9, far: 0.5).Pad(29, 36, "0", force: 0.6);
        s.Add("lamp", Instruments.BowedMetal, loud: -21, pan: 0.1, far: 0.3).Melody(1, 6, string.Join('|', Enumerable.Repeat("#4 _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _", 13)), 0.5)
            .Course((1, -4), (16, 0), (29, 5), (36, 4), (37, -3));
        s.Add("needle", Instruments.Record, loud: -25, pan: -0.1, far: 0.1).Texture(from: 1, to: 52);
        return s.Danced();
    }

    /// <summary>The fights: the same tune as a quickstep. When the needle sticks, the whole band repeats a bar; the bell of the desk calls the next patient.</summary>
    static Score NextPlease()
    {
        const string
            call = "1 _ 5 5 _ 5 1' _ | 6 _ 5 _ 3 _ . . | 4 _ 2 4 _ 2 6 _ | 5 _ 4 _ 2 _ 7, _ | 1 _ 5 5 _ 5 1' _ | b7 _ 5 b7 3 _ 5 _ | 6 _ 4 6 1' _ 6 _ | b6 _ 4 b6 1' _ . .",
            answer = "5 _ 3 5 _ 3 1 _ | #1 _ 3 #1 6 _ 3 _ | 2 _ 4 2 _ 4 6 _ | 7 _ 5 _ 4 2 7, _ | 3 _ 5 3 _ 5 1' _ | 6 _ 1' 6 3 _ 6 _ | 4 _ 2 4 6 _ 4 _ | 5 _ 7 _ 2' _ . .",
            stuck = "6 5 3 6 5 3 6 . | 6 5 3 6 5 3 6 . | 6 5 3 6 5 3 6 . | 6 5 3 6 5 3 6 . | 2' 1' 6 2' 1' 6 2' . | 2' 1' 6 2' 1' 6 2' . | 2' 1' 6 2' 1' 6 2' . | 7 5 4 2 7, _ . .",
            queue = "6 _ 1' 6 3' _ 1' _ | 6 _ 5 _ 3 _ . . | 4 _ 6 4 1' _ 6 _ | 3 _ #5 3 7 _ . . | 2' _ 6 2' 4' _ 2' _ | 1' _ 6 _ 4 _ . . | 5 _ 7 5 2' _ 7 _ | 5 _ 4 _ 2 _ 7, _",
            forgets = "1 _ _ _ 5 _ _ _ | 1' _ _ _ _ _ . . | 7 _ _ _ 5 _ _ _ | 7 _ _ _ _ _ . . | 3 _ _ _ 7 _ _ _ | 5 _ _ _ 3 _ . . | b6 _ _ _ 5 _ _ _ | 5 _ 4 _ 2 _ 7, _";
        var s = new Form("fight_waitingroom", beatsPerMinute: 152, beatsPerBar: 4, "F major", hall: 1.3, "ABJaFbDjdf",
            ["A F | Dm7 | Gm7 | C7 | F | F7 | Bb | Bbm/Db", "B F/C | D7 | Gm7 | C7 | F | Dm7 | Gm7 | C7", "J Dm7 | Dm7 | Dm7 | Dm7 | Gm7 | Gm7 | Gm7 | C7",
                "D Dm | Dm/C | Bb | A7 | Gm | Gm/F | C7 | C7", "F Fm | Fm | C#m/E | C#m/E | Am | Am | Dbmaj7 | C7"]);
        s.Add("clarinet", Instruments.Clarinet, loud: 1, pan: 0.3, far: 0.25).Sing("A", octave: 4, call, force: 0.75).Sing("b", 4, answer, 0.75).Sing("D", 4, queue, 0.75)
            .Sing("Jj", 4, stuck, 0.75).Play("ad", ". . 4 3 . . 2 3", force: 0.65);
        s.Add("violin", Salon.Violin, loud: 1, pan: -0.3, far: 0.3).Sing("B", 4, answer, 0.75).Sing("a", 5, call, 0.7).Sing("d", 4, queue, 0.8).Sing("j", 5, stuck, 0.65)
            .Play("AD", "4 _ 3 _ 4 _ 3 _", force: 0.6).Hold("Ff", "4", force: 0.65);
        s.Add("music box", Instruments.MusicBox, loud: -1, pan: -0.4, far: 0.35).Sing("Aa", 5, call, 0.6).Sing("Jj", 5, stuck, 0.65).Sing("Ff", 5, forgets, 0.6);
        s.Add("piano", Salon.Piano, loud: 1, pan: -0.1, far: 0.25).Play("AaBb", ". 2+3+4 . 2+3+4", force: 0.65).Play("Dd", ". 2+3 3+4 2+3", force: 0.65)
            .Play("Jj", "2+3 . . 2+3 . . 2+3 .", force: 0.7).Play("Ff", "0+2 _ . . . . 3 4", force: 0.6);
        s.Add("bass", Instruments.Pizzicato, loud: 4.5, pan: 0.1, far: 0.2).Play("AaBb", "0 . 2 .", force: 0.8).Play("DdFf", "0 0 2 0", force: 0.8)
            .Play("Jj", "0 . . 0 . . 0 .", force: 0.8);
        s.Add("low bows", Instruments.Spiccato, loud: 9.5, pan: 0.2, far: 0.3).Play("ABab", "0 . 0 0 . 0 0 .", octaves: 1, force: 0.75, then: "0 . . 0 0 . 0 0")
            .Play("DdFf", "0 0 . 0 0 . 0 0", octaves: 1, force: 0.8, then: "0 . 0 0 0 . 0 .").Play("Jj", "0 . . 0 . . 0 0", octaves: 1, force: 0.8);
        s.Add("drums", Instruments.Taiko, loud: 4.5, far: 0.35).Beat("AaB", "X . . . x . . o").Beat("bDd", "X . . x . . x .").Beat("Jj", "X . . X . . X .")
            .Beat("Ff", "X . x . X . x x");
        s.Add("brushes", Instruments.Brush, loud: -6, pan: 0.15, far: 0.25).Beat("AaBbDd", "o . x o o . x o").Beat("Jj", "x . . x . . x .");
        s.Add("next, please", Instruments.Bell, loud: -6, pan: 0.45, far: 0.3)
            .Play("ABJaFbDjdf", "4 . . . | . . . . | . . . . | . . . . | 4 . 4 . | . . . . | . . . . | . . . .", octaves: 1, force: 0.65);
        s.Add("saw", Salon.MusicalSaw, loud: 0, pan: -0.5, far: 0.6).Sing("Ff", 4, forgets, 0.65);
        s.Add("those who wait", Instruments.Choir, loud: -4, far: 0.85).Hold("FfJj", "234", force: 0.65);
        s.Add("strings", Instruments.Tremolo, loud: -8, far: 0.6).Hold("bDdf", "34", force: 0.6);
        s.Add("needle", Instruments.Record, loud: -26, pan: -0.1, far: 0.1).Fill('A', 'f');
        return s.Danced();
    }

    /// <summary>The fight with the dentist, a master: a clarinet hums like him at work, violins run up and down like his drill, and later strings tremble like wings.</summary>
    static Score OpenWide()
    {
        const string
            hum = "1 _ 5 _ 3' _ 1' _ | 5 _ _ _ 3 _ . . | 4 _ 6 _ 1' _ 6 _ | 5 _ _ _ #7 _ . . | 1' _ 5 _ 3 _ 5 _ | 6 _ _ _ 1' _ . . | 4 _ 6 _ 2' _ 1' _ | #7 _ 5 _ 4 _ 2 _",
            charm = "3 _ 5 _ 7 _ 5 _ | 3' _ _ _ 5 _ . . | 7 _ 2' _ 4' _ 2' _ | 7 _ _ _ 6 _ . . | 5 _ 3 _ 1 _ 3 _ | 4 _ 6 _ 1' _ 6 _ | 5 _ #7 _ 2' _ #7 _ | 5 _ 4 _ 2 _ #7, _",
            drill = "1' 5 3 5 1' 5 3 5 | 1' 5 3 5 3' 1' 5 3 | 1' 6 4 6 1' 6 4 6 | #7 5 4 5 2' #7 5 4 | 5 3 1 3 5 3 1 3 | 6 3 1 3 6 3 1 3 | 6 4 2 4 6 4 2 4 | #7 5 4 2 #7, 2 4 5",
            deep = "1 _ _ _ 5 _ _ _ | 3 _ _ _ _ _ . . | 6 _ _ _ b1' _ _ _ | 3 _ _ _ _ _ . . | 5 _ _ _ #7 _ _ _ | #3 _ _ _ _ _ . . | 5 _ _ _ #7 _ _ _ | 2' _ _ _ #7 _ . .",
            wings =
                "5 _ 1' _ 5' _ 3' _ | 1' _ _ _ 5 _ . . | 4' _ 1' _ 6 _ 4 _ | #7 _ _ _ 2' _ . . | 3' _ 1' _ 5 _ 1' _ | 3' _ 1' _ 6 _ . . | 2' _ 6 _ 4 _ 2 _ | #7 _ 2' _ 4' _ . .",
            nerve = "5 _ 5 5 _ 5 1' _ | 5 _ 3 _ 1 _ . . | 6 _ 6 6 _ 6 b2' _ | 6 _ 4 _ b2 _ . . | 5 _ 5 5 _ 5 3' _ | 1' _ b5 _ 3 _ . . | 5 _ #7 _ 2' _ #7 _ | 4' _ 2' _ #7 _ . .";
        const string under = "Dm | Dm | Gm/D | A7 | Dm | Bb | Em7b5 | A7",
            dark = "Dm | Dm | Bbm/Db | Bbm/Db | F#m/C# | F#m/C# | A7 | A7",
            quick = "Dm | Dm | Eb | Eb | Dm | Bb7 | A7 | A7";
        var s = new Form("master_waitingroom", 188, 4, "D minor", 1.8, "ABaCDbdEFefG",
            ["A " + under, "B F | F | C7/E | C7 | Dm | Gm | A7 | A7", "C " + dark, "D " + under, "E " + quick, "F " + under, "G " + dark]);
        s.Add("clarinet", Instruments.Clarinet, loud: 2, pan: 0.25, far: 0.3).Sing("Aa", 4, hum, 0.75).Sing("B", 4, charm, 0.75).Play("Dd", "4 _ 3 _ 2 _ 3 _", force: 0.7)
            .Sing("b", 5, charm, 0.7);
        s.Add("violins", Salon.Violin, loud: 1, pan: -0.3, far: 0.3).Sing("a", 4, drill, 0.7).Sing("D", 5, hum, 0.75).Sing("d", 5, drill, 0.75)
            .Sing("E", 4, nerve, 0.8).Sing("e", 5, nerve, 0.7)
            .Sing("F", 5, drill, 0.75).Sing("f", 4, wings, 0.8).Hold("CG", "4", force: 0.65);
        s.Add("brass", Instruments.Brass, loud: -1, pan: 0.3, far: 0.45).Sing("d", 3, hum, 0.75).Sing("F", 3, hum, 0.8)
            .Play("f", "1+2 _ . 1+2 _ . 2+3 _", force: 0.8).Sing("G", 3, deep, 0.8)
            .Play("Ee", "1+2 . . 1+2 . . 1+2 .", force: 0.75);
        s.Add("drill", Salon.MusicalSaw, loud: -1, pan: 0.5, far: 0.5).Sing("CG", 5, deep, 0.65).Sing("b", 4, charm, 0.6);
        s.Add("piano", Salon.Piano, loud: 1, pan: -0.1, far: 0.25).Play("ABa", ". 2+3+4 . 2+3+4", force: 0.65).Play("DbdFf", ". 2+3 3+4 2+3", force: 0.7)
            .Play("Ee", "0+2 . . 3+4 . . 2+3 .", force: 0.7).Play("CG", "0+2 _ . . . . 3 4", force: 0.65);
        s.Add("bass", Instruments.Pizzicato, loud: 4, pan: 0.1, far: 0.2).Play("ABab", "0 . 2 .", force: 0.8).Play("CDdEFefG", "0 0 2 0", force: 0.85, then: "0 2 0 2");
        s.Add("low bows", Instruments.Spiccato, loud: 8, pan: 0.2, far: 0.3).Play("ABaC", "0 . 0 0 . 0 0 .", octaves: 1, force: 0.75, then: "0 . 0 . 0 0 0 .")
            .Play("DbdEFefG", "0 0 0 . 0 0 0 .", octaves: 1, force: 0.85, then: "0 . 0 0 . 0 0 0");
        s.Add("drums", Instruments.Taiko, loud: 4.5, far: 0.4).Beat("AB", "X . . . x . . o").Beat("aDb", "X . . x . . x .").Beat("CG", "X . . X . . X .")
            .Beat("dEFef", "X . x X . x X x", then: "X x . X x . X X");
        s.Add("tray", Percussion.Spoons, loud: -5, pan: 0.4, far: 0.25).Beat("AaBb", ". . x . . . x o").Beat("DdFf", ". o x o . o x o").Beat("Ee", "x . . x . . x .");
        s.Add("wings", Instruments.Tremolo, loud: -5, pan: -0.4, far: 0.6).Hold("DbdEFefG", "34", force: 0.65);
        s.Add("those who wait", Instruments.Choir, loud: -2, far: 0.85).Hold("CEe", "234", force: 0.7).Hold("FfG", "1234", force: 0.7);
        return s;
    }
}
