using Sound.Music;

namespace Sound.Tracks;

/// <summary>The music of the churchyard: a wedding march as slow as a funeral, which is quick in fights. Notation: see Part.cs.</summary>
public static class Graveyard
{
    public const string
        March = "1 _ _ 1 3 _ _ _ | 5 _ _ 3 1 _ _ _ | 2 _ _ 2 4 _ 3 _ | 2 _ _ _ _ _ . . | 6, _ _ 6, 1 _ _ _ | 3 _ _ 2 1 _ 7, _ | 6, _ 1 _ 7, _ #5, _ | 6, _ _ _ _ _ . .",
        Under = "F | F | Gm | C7 | Dm | A7 | Gm A7 | Dm";

    const string
        Answer = "4 _ _ 4 6 _ _ _ | 1' _ _ 6 4 _ _ _ | 3 _ _ 3 5 _ 4 _ | 3 _ _ _ 1 _ . . | 2 _ _ 2 4 _ 3 _ | 4 _ _ 2 7, _ . . | #5, _ _ 7, 2 _ _ _ | 3 _ _ _ #5, _ . .",
        Below = "Bb | Bb | F/A | F/A | Gm | Em7b5 | A7 | A7", Lost = "Dm | Bbm/Db | F#m/C# | A7";

    public static Func<Score>[] All => [Railings, Procession, Snow, Fight, Colossus, Lacemaker, Ewe];

    /// <summary>By the railings: a cello has the march, and a brass band far off answers: with two notes, then with a tune of its own, at last with the march in minor.</summary>
    static Score Railings()
    {
        const string
            lost = "6, _ _ 6, 1 _ _ _ | 3 _ _ _ _ _ . . | b6, _ _ b6, 1 _ _ _ | 4 _ _ _ _ _ . . | #5, _ _ #5, #1 _ _ _ | 3 _ _ _ _ _ . . | #5, _ _ 7, 2 _ _ _ | #5 _ _ _ 7, _ . .",
            widowed = "6, _ _ 6, 1 _ _ _ | 3 _ _ 1 6, _ _ _ | 2 _ _ 2 4 _ 3 _ | #5 _ _ _ _ _ . . | 6 _ _ 6 4 _ _ _ | 5 _ _ 3 1 _ _ _ | 2 _ 4 _ 3 _ #5, _ | 6, _ _ _ _ _ . .",
            hears = ". . . . | . . . . | . . . . | . 2 _ 4 | . . . . | . . . . | . . . . | . 1 _ 3";
        var s = new Form("explore_graveyard_3", beatsPerMinute: 62, beatsPerBar: 4, "F major", hall: 3.6, "ABCDa",
            ["A " + Under, "B " + Below, "C Dm | Dm | Bbm/Db | Bbm/Db | F#m/C# | F#m/C# | A7 | A7", "D Dm | Dm | Gm | A7 | Bb | F/A | Em7b5 A7 | Dm"]);
        s.Add("cello", Soloists.Cello, loud: 0, pan: 0.2, far: 0.3).Sing("Aa", octave: 3, March, force: 0.6).Sing("C", 3, lost, 0.55)
            .Sing("B", 3, "6, _ _ _ | 4, _ 6, _ | 5, _ _ _ | 3, _ 5, _ | 4, _ _ _ | 2, _ 4, _ | #5, _ _ _ | #5, _ 7, .", 0.45)
            .Sing("D", 3, "4, _ 6, _ | 1 _ 3 _ | 2 _ #5, _ | 6, _ _ .", 0.5, late: 4);
        s.Add("cornet", Band.Cornet, loud: 0, pan: -0.25, far: 0.85).Sing("Aa", 4, hears, 0.5).Sing("B", 4, Answer, 0.55).Sing("D", 4, widowed, 0.65);
        s.Add("horns", Band.FrenchHorn, loud: -5, pan: 0.35, far: 0.85).Hold("AB", "23", force: 0.5).Play("D", ". . 2+3 _ . . 2+3 _", force: 0.6).Hold("a", "12", force: 0.5);
        s.Add("sour clarinet", Instruments.Clarinet, loud: -5, pan: -0.4, far: 0.8)
            .Sing("a", 4, "5 _ _ _ | 3 _ _ _ | 4 _ _ _ | 2 _ 4 _ | 1' _ _ _ | #5 _ _ _ | 4 _ 3 _ | 1 _ _ .", 0.5);
        s.Add("tuba", Band.Tuba, loud: -3, pan: -0.1, far: 0.8).Play("B", "0 _ _ . . . 0 _", force: 0.5).Play("D", "0 _ . . 0 _ . .", force: 0.65).Play("a", "0 _ _ _", force: 0.5);
        s.Add("slack drum", Instruments.Taiko, loud: -1, far: 0.85).Beat("ABa", "o . . . . . . .").Beat("D", "x . . . o . . o");
        s.Add("saw", Salon.MusicalSaw, loud: -11, pan: 0.5, far: 0.9).Sing("C", 5, "3 _ _ _ | _ _ _ _ | 4 _ _ _ | _ _ _ _ | 3 _ _ _ | _ _ _ _ | 2 _ _ _ | #5, _ _ .", 0.5);
        s.Add("bell", Instruments.Bell, loud: -5, pan: -0.45, far: 0.9).Play("Ca", "0 _ _ _ | . . . . | . . . . | . . . .", octaves: 1, force: 0.5);
        s.Add("contrabass", Instruments.Contrabass, loud: -5, far: 0.4).Hold("AC", "0", force: 0.5);
        s.Add("railings", Instruments.Draught, loud: -20, pan: 0.4, far: 0.2).Fill('A', 'a');
        s.Add("yews", Instruments.Draught, loud: -21, pan: -0.5, far: 0.4).Fill('A', 'a');
        return s;
    }

    static Score Procession()
    {
        var s = new Form("explore_graveyard_1", 52, 4, "F major", 3.6, "ABCa", ["A " + Under, "B " + Below, "C " + Lost]);
        s.Add("cornet", Band.Cornet, loud: 0, pan: 0.2, far: 0.8).Sing("A", 4, March, 0.55).Sing("a", 4, March, 0.6)
            .Sing("C", 4, "6, _ _ 6, 1 _ . . | #5, _ _ _ 1 _ . . | #1 _ _ _ #2 _ . . | 3 _ _ #1 . . . .", 0.45);
        s.Add("first horn", Band.FrenchHorn, loud: -2, pan: -0.25, far: 0.8).Hold("A", "3", force: 0.55).Sing("B", 4, Answer, 0.65).Play("a", ". . 3 _ . . 3 _", force: 0.55);
        s.Add("second horn", Band.FrenchHorn, loud: -4, pan: 0.4, far: 0.85).Hold("AB", "2", force: 0.5).Play("a", ". . 2 _ . . 2 _", force: 0.55)
            .Sing("a", 4, "3 _ _ _ 5 _ _ _ | 3 _ _ _ _ _ . . | 4 _ _ _ 2 _ _ _ | 7, _ _ _ _ _ . .", 0.5);
        s.Add("tuba", Band.Tuba, loud: -3, pan: 0.1, far: 0.75).Play("Aa", "0 _ . . 0 _ . .", force: 0.6).Play("B", "0 _ _ . . . 0 _", force: 0.55).Hold("C", "0", force: 0.5);
        s.Add("slack drum", Instruments.Taiko, loud: -7, pan: -0.2, far: 0.85).Beat("Aa", "x . . . o . . .").Beat("B", "o . . . . . . .");
        s.Add("cello", Soloists.Cello, loud: -6, pan: 0.35, far: 0.35).Sing("B", 2, "4 _ 6 _ | 1' _ _ _ | 3 _ 5 _ | 1' _ _ . | 2 _ 4 _ | 7, _ _ _ | #5, _ 7, _ | 2 _ _ .", 0.55)
            .Sing("C", 3, "6, _ _ _ | 4, _ _ #5, | #1 _ _ _ | 3 _ _ .", 0.6).Sing("a", 3, ". . . . | . . . . | . . . . | . . 5 4 | 3 _ _ _ | 3 _ 2 _ | 1 _ 7, _ | 6, _ _ .", 0.5);
        s.Add("saw", Salon.MusicalSaw, loud: -12, pan: 0.5, far: 0.9).Sing("C", 5, "3 _ _ _ | b2 _ _ _ | #1 _ _ _ | _ _ _ .", 0.5);
        s.Add("bell", Instruments.Bell, loud: -10, pan: 0.4, far: 0.9).Play("BC", "0 _ _ _ | . . . . | . . . . | . . . .", octaves: 1, force: 0.5);
        s.Add("railings", Instruments.Draught, loud: -21, pan: 0.4, far: 0.2).Fill('A', 'a');
        return s.Pace(('A', 1), ('B', 1.06), ('C', 0.88), ('a', 1));
    }

    /// <summary>The march as a waltz on a music box, in pieces; the cello has the missing ones.</summary>
    static Score Snow()
    {
        const string box = "1 _ 1 | 3 _ _ | 5 _ 3 | 1 _ _ | 2 _ 2 | 4 _ 3 | 2 _ _ | . . . | 6, _ 6, | 1 _ _ | 3 _ 2 | 1 _ 7, | 6, 1 7, | #5, _ _ | 6, _ _ | . . .";
        var s = new Form("explore_graveyard_2", 70, 3, "F major", 4.2, "ABa",
            ["A F | F | F | F/A | Gm | Gm | C7 | C7 | Dm | Dm | A7 | A7 | Gm | A7 | Dm | Dm",
                "B Bbm | Bbm | F/C | F/C | Dbmaj7 | Dbmaj7 | C7 | C7 | F#m | F#m | Dm | Dm | Bb | Gm | A7 | A7"]);
        s.Add("music box", Instruments.MusicBox, loud: 4, pan: 0.25, far: 0.4).Sing("A", 5, box, 0.5)
            .Sing("a", 5, "1 _ 1 | 3 _ _ | . . . | . . . | 2 _ 2 | 4 _ . | . . . | . . . | 6, _ 6, | 1 _ _ | 3 _ . | . . . | 6, 1 . | . . . | 6, _ _ | . . .", 0.45);
        s.Add("cello", Soloists.Cello, loud: -5, pan: -0.3, far: 0.4)
            .Sing("B", 3, "b6, _ 1 | 4 _ _ | 3 _ 1 | 5, _ _ | b6, _ 1 | 4 _ 3 | 2 _ _ | 7, _ . | #1 _ 3 | #4 _ _ | 4 _ 3 | 1 _ _ | 2 _ 4 | 6 _ 4 | 3 _ _ | #5, _ .", 0.6)
            .Sing("a", 3, ". . . | . . . | 5 _ 3 | 1 _ _ | . . . | . . 3 | 2 _ _ | 4 3 2 | . . . | . . . | . . 2 | 1 _ 7, | . . 7, | #5, _ _ | 6, _ _ | . . .", 0.55);
        s.Add("strings", Instruments.Tremolo, loud: -6, pan: -0.1, far: 0.85).Hold("Ba", "234", force: 0.5).Arc(('B', -3), ('a', -5));
        s.Add("pluck", Instruments.Pizzicato, loud: 0, pan: 0.05, far: 0.4).Play("A", "0 . .", force: 0.4).Play("a", "0 . 2", force: 0.45);
        s.Add("horn", Band.FrenchHorn, loud: -8, pan: -0.5, far: 0.95)
            .Sing("B", 3, ". . . | . . . | 1 _ 1 | 3 _ _ | . . . | . . . | 5 _ 3 | 2 _ _", 0.5).Hold("a", "1", force: 0.4);
        s.Add("bell", Instruments.Bell, loud: -12, pan: 0.5, far: 0.95).Play("AB", "0 _ _ | . . . | . . . | . . . | . . . | . . . | . . . | . . .", octaves: 1, force: 0.5);
        s.Add("contrabass", Instruments.Contrabass, loud: -6, pan: 0.1, far: 0.5).Hold("ABa", "0", force: 0.5);
        s.Add("snow", Instruments.Draught, loud: -22, pan: -0.4, far: 0.3).Fill('A', 'a');
        return s.Pace(('A', 1), ('B', 0.96), ('a', 0.98));
    }

    static Score Fight()
    {
        var s = new Form("fight_graveyard", 104, 4, "F major", 1.6, "AbCDBac",
            ["A " + Under, "B " + Below, "C Dm | Dm | Bbm/Db | Bbm/Db | F#m/C# | F#m/C# | A7 | A7", "D " + Under]);
        s.Add("cornet", Band.Cornet, loud: 1, pan: -0.2, far: 0.3).Sing("AD", 4, March, 0.8).Sing("a", 5, March, 0.75).Sing("b", 4, Answer, 0.75)
            .Sing("Cc", 4,
                "6 _ _ 6 1' _ 6 _ | 3 _ _ _ . . . . | 4 _ _ 4 b6 _ 4 _ | b2 _ _ _ . . . . | #1 _ _ #1 3 _ #1 _ | #4 _ _ _ . . . . | 3 _ 3 _ #5 _ #5 _ | 7 _ 2' _ 7 _ #5 _", 0.8);
        s.Add("horns", Band.FrenchHorn, loud: 0, pan: -0.4, far: 0.4).Play("Aa", ". . 1+3 . . . 1+3 .", force: 0.8).Sing("B", 4, Answer, 0.85)
            .Play("CcD", "1+3 _ . 1+3 . . 2+4 .", force: 0.8).Hold("b", "23", force: 0.65);
        s.Add("tuba", Band.Tuba, loud: 1, pan: 0.15, far: 0.3).Play("AbDBa", "0 . 0 . 0 . 0 0", force: 0.8, then: "0 . . 0 . 0 0 .").Play("Cc", "0 0 . 0 0 . 0 0", force: 0.85);
        s.Add("drum", Percussion.FieldDrum, loud: 6.5, pan: 0.1, far: 0.3).Beat("AbDBa", ". . X . . . X . | . . X . . o X o").Beat("Cc", "X . o X . o X x");
        s.Add("big drum", Instruments.Taiko, loud: 3.5, far: 0.4).Beat("AbDBa", "X . . . x . . .").Beat("Cc", "X . . X . . X . | X . . X . x x X");
        s.Add("cymbal", Percussion.Cymbal, loud: -13, pan: 0.3, far: 0.4).Beat("ACDac", "X . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .");
        s.Add("low bows", Instruments.Spiccato, loud: 2, pan: 0.25, far: 0.3).Play("bCDac", "0 0 . 0 0 . 0 0", force: 0.7);
        s.Add("strings", Instruments.Tremolo, loud: -8, pan: -0.1, far: 0.6).Hold("CBc", "234", force: 0.65);
        s.Add("bell", Instruments.Bell, loud: -8, pan: 0.4, far: 0.7).Play("CBc", "0 _ _ _ | . . . .", octaves: 1, force: 0.6);
        return s;
    }

    /// <summary>The fight with the Colossus, a master: two bands play the march, the second one beat late. In the middle a choir has the tune.</summary>
    static Score Colossus()
    {
        const string late = ". . 1 _ _ 1 3 _ | _ _ 5 _ _ 3 1 _ | _ _ 2 _ _ 2 4 _ | 3 _ 2 _ _ _ . . | . . 6, _ _ 6, 1 _ | _ _ 3 _ _ 2 1 _ | 7, _ 6, _ 1 _ 7, _ | #5, _ 6, _ _ _ . .";
        var s = new Form("master_graveyard_detective", 92, 4, "F major", 2.2, "ABCacb", ["A " + Under, "B Dm | Dm | Bbm/Db | Bbm/Db | F#m/C# | F#m/C# | A7 | A7", "C " + Below]);
        s.Add("near band", Band.Cornet, loud: 0, pan: -0.5, far: 0.25).Sing("Aa", 4, March, 0.8).Sing("c", 4, Answer, 0.75);
        s.Add("far band", Band.Cornet, loud: 0, pan: 0.5, far: 0.4).Sing("Aa", 4, late, 0.8)
            .Sing("b", 4, ". . 6, _ _ 1 3 _ | _ _ _ _ . . . . | . . 4 _ _ b6 b2' _ | _ _ _ _ . . . .", 0.8);
        s.Add("near tuba", Band.Tuba, loud: 1, pan: -0.4, far: 0.3).Play("ABabc", "0 _ . . 0 _ . .", force: 0.85).Hold("C", "0", force: 0.5);
        s.Add("far tuba", Band.Tuba, loud: 0, pan: 0.4, far: 0.4).Play("ABabc", ". . 0 _ . . 0 _", octaves: 1, force: 0.75);
        s.Add("near drum", Instruments.Taiko, loud: 0, pan: -0.3, far: 0.35).Beat("Aac", "X . . . x . . .").Beat("Bb", "X . . X . . X .").Beat("C", "o . . . . . . .");
        s.Add("far drum", Percussion.FieldDrum, loud: 0, pan: 0.35, far: 0.4).Beat("Aac", ". . X . . . X o").Beat("Bb", ". x . . x . . X");
        s.Add("all of them", Instruments.Choir, loud: -1, far: 0.8)
            .Sing("C", 3,
                "4 _ _ 4 6 _ _ _ | 1' _ _ 6 4 _ _ _ | 3 _ _ 3 5 _ 4 _ | 3 _ _ _ 1 _ . . | 2 _ _ 2 4 _ 3 _ | 4 _ _ 2 7, _ . . | #5, _ _ 7, 2 _ _ _ | 3 _ _ _ #5, _ . .", 0.7)
            .Hold("Bb", "234", force: 0.7);
        s.Add("low bows", Instruments.Spiccato, loud: 2, pan: 0.1, far: 0.3).Play("Babc", "0 . 0 0 . 0 0 .", force: 0.75, then: "0 . 0 . 0 0 . 0");
        s.Add("contrabass", Instruments.Contrabass, loud: -9, far: 0.3).Hold("ABCacb", "0", force: 0.6);
        return s.Pace(('A', 1), ('C', 0.9), ('a', 1), ('c', 1.06));
    }

    /// <summary>The fight with the Lacemaker, a master: the march on a spinet.</summary>
    static Score Lacemaker()
    {
        const string run = "1 3 5 1' 5 3 1 3 | 5 3 1 3 5 1' 3' 1' | 2 4 6 2' 4 6 3 5 | 2 4 5 7 2' 7 5 4 | "
            + "6, 1 3 6 3 1 6, 1 | 3 #5 7 3' 2' 7 #5 3 | 6, 1 4 6 7, 3 #5 7 | 6 3 1 3 6 1' 3' .";
        var s = new Form("master_graveyard_witch", 126, 4, "F major", 1.8, "EBaCcbDd",
            ["E " + Under, "A " + Under, "B Dm | Dm | Bbm/Db | Bbm/Db | F#m/C# | F#m/C# | A7 | A7", "C " + Below, "D " + Under]);
        s.Add("spinet", Band.Spinet, loud: 2, pan: -0.2, far: 0.25).Sing("EaD", 4, run, 0.8).Sing("d", 5, run, 0.75)
            .Play("Bb", "0 1 2 3 4 3 2 1 | 0 2 1 3 2 4 3 5", octaves: 0, force: 0.8).Play("Cc", "0 . 2+3 . 0 . 2+3 4", force: 0.7);
        s.Add("viola", Soloists.Viola, loud: -1, pan: 0.3, far: 0.35).Sing("aD", 4, March, 0.75).Sing("C", 4, Answer, 0.7)
            .Sing("bd", 4, "6 _ _ 3 1' _ _ _ | 6 _ _ _ . . . . | 4 _ _ b2 b6 _ _ _ | 4 _ _ _ . . . .", 0.75);
        s.Add("pluck", Instruments.Pizzicato, loud: 0, pan: 0.1, far: 0.25).Play("EBaCcbDd", "0 . . 0 . . 0 .", force: 0.75, then: "0 . 2 . 0 . . 2");
        s.Add("threads", Instruments.Spiccato, loud: 2, pan: -0.35, far: 0.35).Play("BbDd", "4 . 3 . 2 . 3 4", force: 0.65).Play("c", "1 1 2 1 3 1 4 1", force: 0.6);
        s.Add("small drum", Percussion.Woodblock, loud: -8, pan: 0.35, far: 0.3).Beat("EaD", "x . o . x o . o").Beat("Bbd", "x o x . x o x x");
        s.Add("drum", Instruments.Taiko, loud: -4, far: 0.4).Beat("BbDd", "X . . x . . x .").Beat("c", "x . . . . . . .");
        s.Add("her brood", Instruments.Tremolo, loud: -7, pan: 0.1, far: 0.65).Hold("BcbD", "34", octaves: 1, force: 0.6);
        s.Add("apse", Instruments.Choir, loud: -4, far: 0.95).Hold("Cbd", "234", force: 0.6);
        s.Add("contrabass", Instruments.Contrabass, loud: -10, far: 0.35).Hold("BaCcbDd", "0", force: 0.55);
        return s;
    }

    /// <summary>The fight with the Ewe, a master: horns over a drone, slow calls first and then a charge.</summary>
    static Score Ewe()
    {
        const string call = "1 _ _ 5 _ _ 1' _ | _ _ 5 _ 3 _ 1 _ | 1 _ _ 5 _ _ b2' _ | _ _ 1' _ 5 _ _ _",
            charge = "1 1 1 5 _ 1 1 1 | 6 _ 5 _ 3 _ 5 _ | 1 1 1 6 _ 1 1 1 | b2' _ 1' _ 5 _ 1 _",
            leaps = "1 _ 1' _ 1 1 5 _ | 6 _ 1' _ 6 6 4 _ | 1 _ 1' _ 5 5 3 _ | b2' _ 6 _ 4 _ b2 _",
            lands = "5 5 5 1' _ 5 3 5 | 6 _ 4 _ 1' _ 6 _ | 4 4 4 6 _ 1 4 6 | 5 _ #7 _ 3' _ _ .";
        var s = new Form("master_graveyard_ghoul", 110, 4, "D minor", 2, "ABCabcD",
            ["A Dm | Dm | Dm | Dm | Dm | Dm | Dm | Dm", "B Dm | Bb/D | Dm | Eb/D | Dm | Bb/D | Gm/D | A7", "C Dm | Bbm/Db | F#m/C# | Dm | Dm | Bbm/Db | Eb | A7",
                "D Dm | Bb/D | Dm | Eb/D | Dm | Bb/D | Gm/D | A7"]);
        s.Add("drone", Band.Bagpipe, loud: -8, pan: 0.2, far: 0.4).Sing("ABCabcD", 2, "1+5 _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _", 0.7);
        s.Add("first horn", Band.FrenchHorn, loud: 3, pan: -0.3, far: 0.4).Sing("Aa", 3, call, 0.8)
            .Sing("A", 3, "1 _ _ 3 _ _ 5 _ | _ _ 6 _ 5 _ 3 _ | 4 _ _ 5 _ _ b2' _ | _ _ 1' _ 5 _ _ _", 0.85, late: 4)
            .Sing("a", 4, call, 0.75, late: 4).Sing("B", 4, charge, 0.85).Sing("b", 4, leaps, 0.85).Sing("Bb", 4, lands, 0.9, late: 4).Sing("D", 4, charge, 0.9)
            .Sing("D", 4, lands, 0.9, late: 4)
            .Sing("Cc", 4,
                "1 _ _ _ 3 _ _ _ | b2 _ _ _ #7, _ _ _ | #3 _ _ _ #7, _ _ _ | 1 _ _ _ 5 _ _ _ | 1 _ _ _ 3 _ _ _ | b2 _ _ _ #7, _ _ _ | b2 _ _ 4 6 _ _ _ | #7 _ _ 5 #3 _ _ _", 0.85);
        s.Add("second horn", Band.FrenchHorn, loud: 2, pan: 0.3, far: 0.45).Sing("aD", 3, call, 0.75, late: 1).Play("B", "1+3 _ . 1+3 _ . 1+3 _", force: 0.75)
            .Play("bD", "2+4 _ _ 1+3 _ _ 2+3 _", force: 0.75)
            .Play("C", "2+4 _ _ _ . . . .", force: 0.7).Play("c", "1+3 _ 2+4 _ . . 1+3 _", force: 0.75);
        s.Add("hooves", Instruments.Taiko, loud: 1, far: 0.35).Beat("A", "x . . . . . . . | x . . . x . . . | x . x . x . . . | x . x . x x x X")
            .Beat("a", "X . . x . . . . | x . x . . . x . | x x . . X . x . | X . x x X x x X")
            .Beat("Bc", "X . x X . x X x").Beat("bD", "X x . X . x X X | X . x X . x x X").Beat("C", "X . . . x . . .");
        s.Add("stones", Percussion.Barrel, loud: -2, pan: -0.15, far: 0.35).Beat("B", ". x . . x . . x").Beat("bD", ". . x . . x x .").Beat("Cc", ". . . . . . x .");
        s.Add("low bows", Instruments.Spiccato, loud: 3, pan: 0.2, far: 0.3).Play("Bc", "0 0 . 0 0 . 0 0", force: 0.8).Play("bD", "0 . 0 0 0 . 0 .", force: 0.8);
        s.Add("yews", Instruments.Tremolo, loud: -7, pan: -0.1, far: 0.65).Hold("CcD", "234", force: 0.65);
        s.Add("freed", Instruments.Choir, loud: -4, far: 0.9).Hold("cD", "234", force: 0.6);
        return s;
    }
}
