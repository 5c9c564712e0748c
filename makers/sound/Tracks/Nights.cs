using Sound.Music;
using Sound.Synth;

namespace Sound.Tracks;

/// <summary>Four sleepers, four nights: a dance band under water that is turned over, a woman who hums to a tree, a piano that is much too cheerful, and a lullaby that one must not end.</summary>
public static class Nights
{
    public static Func<Score>[] All => [Hall, Wood, Theatre, Bars];

    /// <summary>Each time he turns over it is a semitone higher and a little quicker. At the end it is a proper dance.</summary>
    static Score Hall()
    {
        const string dance = "5 _ 3 _ | 1 _ _ 2 | 3 5 4 2 | 3 _ _ _ | 6 _ 5 _ | 4 3 2 4 | 5 _ #7, _ | 1 _ _ .", under = "Cm | Cm | Cm | Cm | Ab | Fm | G7 | Cm";
        const string second = "C#m | C#m | C#m | C#m | A | F#m | G#7 | C#m", third = "Dm | Dm | Dm | Dm | Bb | Gm | A7 | Dm", fourth = "Ebm | Ebm | Ebm | Ebm | B | G#m | Bb7 | Ebm";
        var s = new Form("night_hall", 76, 4, "C minor", 3, "AXBYCZDE", ["A " + under, "X Cm | Ebm/Bb | Bm | G7", "B " + second, "Y C#m | Em/B | Cm | Ab7", "C " + third, "Z Dm | Fm/C | C#m | A7", "D " + fourth, "E " + fourth]);
        Instrument trumpet = Under(Salon.MutedTrumpet, 1300), vibes = Under(Band.Vibraphone, 1900);
        s.Add("trumpet", trumpet, loud: 1, pan: 0.2, far: 0.5).Sing("A", 4, dance, 0.6).Sing("B", 4, dance, 0.65, up: 1).Sing("C", 4, dance, 0.7, up: 2);
        s.Add("trumpet, above water", Salon.MutedTrumpet, loud: -1, pan: 0.2, far: 0.3).Sing("D", 4, dance, 0.75, up: 3).Sing("E", 5, dance, 0.75, up: 3);
        s.Add("vibraphone", vibes, loud: 0, pan: -0.3, far: 0.45).Play("AB", "2+3 _ 4 _", octaves: 1, force: 0.5).Sing("C", 5, dance, 0.55, up: 2).Play("D", "2+3 . 4 3", octaves: 1, force: 0.6).Play("XYZ", "4 _ _ _", octaves: 1, force: 0.5);
        s.Add("bass", Instruments.Pizzicato, loud: 2, pan: 0.05, far: 0.3).Play("AB", "0 . 2 .", force: 0.6).Play("CDE", "0 2 3 2", force: 0.75).Play("XYZ", "0 . . .", force: 0.6);
        s.Add("brushes", Instruments.Brush, loud: -9, pan: 0.3, far: 0.3).Beat("AB", "o . x . o . x o").Beat("CDE", "o . x o o o x o");
        s.Add("he breathes", Instruments.Choir, loud: 1, far: 1).Hold("XYZ", "234", force: 0.65).Hold("CDE", "23", force: 0.5).Arc(('X', 0), ('Y', 1), ('Z', 2), ('D', -4), ('E', -2));
        s.Add("he turns", Instruments.Taiko, loud: 2, far: 0.6).Beat("XYZ", "X . . . . . . . | . . . . x . . .", midi: 31).Beat("CDE", "X . . . x . . .");
        s.Add("low bows", Instruments.Spiccato, loud: 4, pan: 0.25, far: 0.3).Play("YZCDE", "0 . 0 0 . 0 0 .", force: 0.7);
        s.Add("steam whistle", Band.SteamWhistle, loud: -5, pan: -0.45, far: 0.5).Play("DE", ". . . 4", octaves: 1, force: 0.65);
        s.Add("clarinet", Instruments.Clarinet, loud: 0, pan: -0.15, far: 0.3).Sing("E", 4, dance, 0.75, up: 3).Play("D", ". 7 . 6 . 7 . 5", force: 0.6);
        s.Add("piano", Salon.Piano, loud: 1, pan: -0.1, far: 0.2).Play("DE", "0 2+3+4 0 2+3+4", force: 0.7);
        s.Add("contrabass", Instruments.Contrabass, loud: -8, far: 0.4).Hold("AXBYCZDE", "0", force: 0.55);
        return s.Pace(('A', 1), ('X', 1), ('B', 1.08), ('Y', 1.08), ('C', 1.16), ('Z', 1.16), ('D', 1.3), ('E', 1.3));
    }

    /// <summary>She hums, and a drum is the heart. Keepers bring a fiddle and a tambourine. Towards morning a blackbird has the tune.</summary>
    static Score Wood()
    {
        const string hum = "1 _ 5, 3 _ 2 | 1 _ _ 5, _ _ | 4 _ 3 2 _ 1 | #7, _ _ _ _ _ | 1 _ 5, 3 _ 4 | 5 _ _ 3 _ _ | 2 _ 1 #7, _ 2 | 1 _ _ _ _ .", under = "Am | Am | Dm | E7 | Am | C | E7 | Am", keepers = "Am | F | Dm | E7 | F | C | Bb | E7", below = "Am | Cm/G | Ebm/Gb | Am | Am | Cm/G | E7 | E7";
        var s = new Form("night_wood", 174, 6, "A minor", 3.6, "APBKCbkD", ["A " + under, "P Am | Am | Am | Am", "B " + under, "K " + keepers, "C " + below, "b " + under, "k " + keepers, "D " + under]);
        s.Add("she hums", Salon.Voice, loud: 1, pan: -0.15, far: 0.5).Sing("AB", 4, hum, 0.55).Sing("b", 4, hum, 0.6).Sing("k", 4, "1 _ _ 3 _ _ | 4 _ _ 3 _ _ | 4 _ _ 2 _ _ | #7, _ _ _ _ . | 1 _ _ 4 _ _ | 5 _ _ 3 _ _ | 4 _ _ b2 _ _ | #7, _ _ _ _ .", 0.6);
        s.Add("heart", Instruments.Taiko, loud: 4, far: 0.5).Beat("APB", "x o . . . .", midi: 33).Beat("Kk", "X o . x o .").Beat("CbD", "x o . . . .", midi: 33);
        s.Add("fiddle", Salon.Violin, loud: -1, pan: 0.3, far: 0.3).Sing("K", 4, "1 3 5 1' _ 5 | 6 _ 4 1 _ 4 | 6 4 2 4 _ 6 | 5 _ #7, 2 _ . | 4 6 1' 4' _ 1' | 5 _ 3 1' _ 5 | 6 4 b2 4 _ 6 | 5 _ #7 2' _ .", 0.7).Sing("k", 5, "1 3 5 1' _ 5 | 6 _ 4 1 _ 4 | 6 4 2 4 _ 6 | 5 _ #7, 2 _ . | 4 6 1' 4' _ 1' | 5 _ 3 1' _ 5 | 6 4 b2 4 _ 6 | 5 _ #7 2' _ .", 0.65);
        s.Add("tambourine", Percussion.Tambourine, loud: -5, pan: 0.4, far: 0.3).Beat("Kk", "x . o X . o");
        s.Add("low bows", Instruments.Spiccato, loud: 4, pan: 0.2, far: 0.3).Play("Kk", "0 . 0 0 . 0", force: 0.75);
        s.Add("three voices", Instruments.Choir, loud: -1, far: 0.95).Hold("B", "234", force: 0.5).Hold("C", "234", force: 0.55).Hold("b", "23", force: 0.5).Hold("D", "2", force: 0.45);
        s.Add("cello", Soloists.Cello, loud: -3, pan: -0.3, far: 0.4).Sing("C", 3, "1 _ _ _ _ _ | 3 _ _ _ _ . | b5 _ _ _ _ _ | 1 _ _ _ _ . | 5, _ _ _ _ _ | 3 _ _ _ _ . | #7, _ _ _ _ _ | 2 _ _ _ _ .", 0.6).Hold("b", "1", octaves: -1, force: 0.45);
        s.Add("blackbird", Blackbird, loud: -3, pan: 0.45, far: 0.6).Sing("D", 6, hum, 0.55);
        s.Add("roots", Instruments.Contrabass, loud: -8, far: 0.4).Hold("PBKCbkD", "0", force: 0.55);
        s.Add("snow", Instruments.Draught, loud: -23, pan: -0.4, far: 0.3).Fill('A', 'D');
        return s.Pace(('A', 0.96), ('K', 1.12), ('C', 0.9), ('b', 0.98), ('k', 1.14), ('D', 0.92));
    }

    /// <summary>Each double brings an instrument, and the piano's left hand goes one note lower. The last act is your own tune, with one finger.</summary>
    static Score Theatre()
    {
        const string jolly = "1 3 5 3 | 4 2 7, _ | 1 3 5 1' | 7 _ 5 _ | 6 4 2 4 | 5 3 1 3 | 2 7, 5, 7, | 1 _ 1 _", under = "G | D7 | G | D7 | Am | G | D7 | G";
        var s = new Form("night_stage", 120, 2, "G major", 1.6, "ABCDEFGHIghJK", ["A " + under, "B " + under, "C " + under, "D Em | Bm | C | G | Am | Em | A7 | D7", "E Gm | D7 | Gm | D7 | Cm | Gm | D7 | Gm", "F Gm | Ebm/Gb | Bm/F# | Gm | Cm | Bbm/Db | D7 | D7", "G G | D7 | G | D7 | Am | G | D7 | G", "H Em | Bm | C | G | Am | Em | A7 | D7", "I Gm | Ebm/Gb | Bm/F# | Gm | Cm | Bbm/Db | D7 | D7",
            "J G | Em | C | G/D | Am | Em/G | A7 | D7 | G | Em | C | Cm | G/D | D7 | G | G", "K " + under + "|" + under]);
        s.Add("right hand", Salon.Piano, loud: 2, pan: 0.1, far: 0.2).Sing("ABCGgK", 4, jolly, 0.65).Sing("K", 5, jolly, 0.65, late: 8).Sing("J", 4, "1 5 | 6 5 | 4 6 | 5 _ | 2 4 | 6 5 | #4 2 | 5 . | 1 5 | 6 1' | 7 6 | b6 4 | 5 3 | 2 7, | 1 _ | . .", 0.45);
        s.Add("left hand", Salon.Piano, loud: 2, pan: -0.15, far: 0.2).Play("ABC", "0 2+3", force: 0.6).Play("DEF", "0 . 2+3 .", force: 0.6).Play("GgHhIK", "0 2+3", octaves: -1, force: 0.7);
        s.Add("xylophone", Band.Xylophone, loud: 0, pan: 0.35, far: 0.25).Sing("BGg", 5, jolly, 0.65).Play("HhI", "2 3 4 3", octaves: 1, force: 0.6).Sing("K", 5, jolly, 0.65);
        s.Add("clarinet", Instruments.Clarinet, loud: -1, pan: -0.3, far: 0.3).Sing("CGg", 4, "3 5 1' 5 | 6 4 2 _ | 3 5 1' 3' | 2' _ 7 _ | 1' 6 4 6 | 7 5 3 5 | 4 2 7, 2 | 3 _ 1 _", 0.65).Sing("K", 4, jolly, 0.65, late: 8);
        s.Add("glass", Band.Glass, loud: -3, pan: 0.25, far: 0.4).Sing("DHh", 5, "3 _ _ _ | 5 _ _ _ | 1' _ _ _ | 7 _ _ . | 4 _ _ _ | 3 _ _ _ | #1 _ _ _ | 2 _ _ .", 0.5).Hold("F", "4", octaves: 1, force: 0.4);
        s.Add("plucked strings", Instruments.Pizzicato, loud: 2, pan: -0.05, far: 0.25).Play("EFGgHhIK", "0 2 3 2", force: 0.7);
        s.Add("fiddle", Salon.Violin, loud: 0, pan: 0.2, far: 0.3).Sing("EGg", 5, "1 b3 5 b3 | 4 2 7, _ | 1 b3 5 1' | 7 _ 5 _ | b6 4 1 4 | 5 b3 1 b3 | 2 7, 5, 7, | 1 _ 1 _", 0.7).Sing("FI", 4, "5 b3 5 1' | b6 b3 b6 1' | #5 3 #5 7 | 5 b3 1 5, | 4 1 4 b6 | 4 b3 b6 1' | 2' 1' 6 4 | 2 4 6 1'", 0.75);
        s.Add("bassoon", Band.Bassoon, loud: 0, pan: -0.35, far: 0.3).Play("FGgHhIK", "0 . 0 .", octaves: 1, force: 0.7);
        s.Add("drum", Instruments.Taiko, loud: -1, far: 0.35).Beat("EGg", "X . x .").Beat("FHhI", "X . x X").Beat("K", "X . x .");
        s.Add("snare", Percussion.Snare, loud: -7, pan: 0.15, far: 0.3).Beat("CEGgHhIK", ". x . x").Beat("F", "x o x x");
        s.Add("gloves", Instruments.Choir, loud: -1, far: 0.9).Hold("FI", "234", force: 0.65).Hold("J", "1", force: 0.35);
        s.Add("strings", Instruments.Tremolo, loud: -7, far: 0.65).Hold("FHhI", "34", force: 0.6);
        return s.Pace(('A', 0.98), ('E', 1), ('G', 1.04), ('I', 1.06), ('J', 0.62), ('K', 0.98));
    }

    /// <summary>Flute, celesta, strings, low brass, drums. It never plays its eighth bar: that one is yours.</summary>
    static Score Bars()
    {
        const string seven = "5 3 1 | 2 _ 5, | 1 2 3 | 3 _ _ | 4 2 7, | 1 _ 6, | 5, 7, 2 | . . .", under = "F | C7 | F | F | C7 | Dm | C7 | C7";
        var s = new Form("night_bars", 86, 3, "F major", 3, "ABCDEFG", ["A " + under, "B Dm | Am | Bb | F | Gm | Dm | C7 | C7", "C " + under, "D Dm | Bbm/Db | F#m/C# | Dm | Gm | Ebm/Gb | C7 | C7", "E " + under, "F Dm | Am | Bb | F | Gm | Dm | C7 | C7", "G " + under]);
        s.Add("flute", Band.Flute, loud: 0, pan: -0.15, far: 0.35).Sing("ACEG", 4, seven, 0.6).Sing("B", 4, "6 _ 1' | 5 _ 3 | 4 _ 6 | 5 _ _ | 2 _ 4 | 3 _ 1 | 7, 2 4 | . . .", 0.6).Sing("F", 5, "6, _ 1 | 5, _ 3, | 4, _ 6, | 5, _ _ | 2 _ 4 | 3 _ 1 | 7, 2 4 | . . .", 0.6).Sing("D", 4, "6, _ 1 | b2 _ 4 | #5 _ 3 | 1 _ _ | 2 _ 4 | b3 _ b7, | 7, 2 4 | . . .", 0.65);
        s.Add("celesta", Band.Celesta, loud: 1, pan: 0.35, far: 0.4).Play("BCDEF", "2 3 4", octaves: 1, force: 0.45).Sing("E", 5, seven, 0.5);
        s.Add("violins", Salon.Violin, loud: -3, pan: -0.35, far: 0.4).Hold("C", "3", force: 0.5).Sing("E", 5, seven, 0.65).Sing("D", 5, "1' _ _ | b2' _ _ | #1' _ _ | 6 _ _ | 7 _ _ | b7 _ _ | 7 _ _ | 2' _ .", 0.65);
        s.Add("celli", Instruments.Cello, loud: -3, pan: 0.25, far: 0.4).Play("CE", "0 _ _", octaves: 1, force: 0.55).Hold("DF", "1", octaves: -1, force: 0.55);
        s.Add("low brass", Instruments.Brass, loud: -4, pan: 0.3, far: 0.5).Sing("D", 3, "6, _ _ | 4, _ _ | #1 _ _ | 6, _ _ | 2 _ _ | b7, _ _ | 5 _ _ | 5 _ .", 0.75).Hold("E", "0", octaves: 1, force: 0.6);
        s.Add("horn", Band.FrenchHorn, loud: -3, pan: 0.1, far: 0.5).Sing("EF", 3, ". . . | 5 _ _ | . . . | 1' _ _ | . . . | 1 _ _ | . . . | . . .", 0.65);
        s.Add("drums", Instruments.Taiko, loud: 2, far: 0.4).Beat("D", "X . x X . x").Beat("E", "X . . x . .").Beat("C", "o . . . . .");
        s.Add("timpani", Percussion.Timpani, loud: 0, pan: -0.1, far: 0.45).Play("DE", "0 . 0", force: 0.65);
        s.Add("low bows", Instruments.Spiccato, loud: 4, pan: 0.2, far: 0.3).Play("DE", "0 . 0 0 . 0", force: 0.7);
        s.Add("court", Instruments.Choir, loud: 0, far: 0.95).Hold("D", "234", force: 0.65).Hold("EF", "23", force: 0.45);
        s.Add("stars", Instruments.BowedMetal, loud: -16, pan: 0.5, far: 0.9).Sing("ADG", 5, "1 _ _ | _ _ _ | _ _ _ | _ _ . | 5 _ _ | _ _ _ | _ _ .", 0.45);
        return s.Pace(('A', 0.92), ('C', 1), ('D', 1.06), ('E', 1.02), ('F', 0.96), ('G', 0.88));
    }

    static Wave Blackbird(Take t, Note n)
    {
        double seconds = n.Seconds + 0.05;
        var path = new Curve([n.Hz * 0.94, n.Hz, n.Hz, n.Hz * t.Between(0.97, 1.05)]);
        return (t.Sine(seconds, path) + t.Sine(seconds, path.Times(2)) * 0.08 + t.Noise(seconds).Band(path, 14) * 0.2).Ends(0.02, 0.05) * Math.Pow(n.Force, 1.4);
    }

    /// <summary>Heard through water.</summary>
    static Instrument Under(Instrument played, double open) => (t, n) =>
    {
        var heard = played(t, n);
        return heard.Low(t.Drift(0.4, 2 + (int)n.Seconds).Times(open)).Low(open * 2.2).Bell(420, 5, 0.9);
    };
}
