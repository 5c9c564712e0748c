using Sound.Music;

namespace Sound.Tracks;

/// <summary>
/// The last fight against Azathoth: a lullaby for flute, celesta, strings, low brass and drums. Its eighth bar is empty, since the hero plays it. After each wave of enemies
/// one of these groups falls silent, the drums first. While Azathoth looks, one note is held. Notation: see Part.cs.
/// </summary>
public static class NightBars
{
    public static IEnumerable<Cast> All
    {
        get
        {
            string[] flute = ["flute", "stars"],
                keys = [.. flute, "celesta", "second celesta"],
                strings = [.. keys, "violins", "celli", "low bows"],
                brass = [.. strings, "low brass", "horn"];
            return Cast.Of(Write(), [.. brass, "drums", "timpani"], brass, strings, keys, flute, ["the note", "the court holds its breath"]);
        }
    }

    static Score Write()
    {
        const string seven = "5 3 1 | 2 _ 5, | 1 2 3 | 3 _ _ | 4 2 7, | 1 _ 6, | 5, 7, 2 | . . .", under = "F | C7 | F | F | C7 | Dm | C7 | C7";
        const string star = "6 _ 1' | 5 _ 3 | 4 _ 6 | 5 _ _ | 2 _ 4 | 3 _ 1 | 7, 2 4 | . . .", above = "Dm | Am | Bb | F | Gm | Dm | C7 | C7";
        const string wakes = "6, _ 1 | b2 _ 4 | #5 _ 3 | 1 _ _ | 2 _ 4 | b3 _ b7, | 7, 2 4 | . . .",
            beyond = "Dm | Bbm/Db | F#m/C# | Dm | Gm | Ebm/Gb | C7 | C7";
        var s = new Form("night_bars", beatsPerMinute: 84, beatsPerBar: 3, "F major", hall: 3, "ABaC", ["A " + under, "B " + above, "C " + beyond]);
        s.Add("flute", Band.Flute, loud: 1, pan: -0.15, far: 0.35).Sing("A", octave: 4, seven, 0.6).Sing("B", 4, star, 0.6).Sing("a", 5, seven, 0.6).Sing("C", 4, wakes, 0.65);
        s.Add("celesta", Band.Celesta, loud: 1, pan: 0.35, far: 0.4).Play("ABaC", "2 3 4", octaves: 1, force: 0.45);
        s.Add("second celesta", Band.Celesta, loud: 0, pan: 0.5, far: 0.5).Sing("a", 5, seven, 0.5)
            .Sing("B", 5, ". . . | 1' 5 3 | . . . | 3' 1' 5 | . . . | 6 4 2 | . . . | . . .", 0.45);
        s.Add("violins", Salon.Violin, loud: -3, pan: -0.35, far: 0.4).Hold("AB", "3", force: 0.5).Sing("a", 4, seven, 0.65)
            .Sing("C", 5, "1' _ _ | b2' _ _ | #1' _ _ | 6 _ _ | 7 _ _ | b7 _ _ | 7 _ _ | 2' _ .", 0.65);
        s.Add("celli", Instruments.Cello, loud: -3, pan: 0.25, far: 0.4).Play("Aa", "0 _ _", octaves: 1, force: 0.55).Hold("BC", "1", octaves: -1, force: 0.55);
        s.Add("low bows", Instruments.Spiccato, loud: 4, pan: 0.2, far: 0.3).Play("ABa", ". 2+3 2+3", octaves: -1, force: 0.6).Play("C", "0 . 0 0 . 0", force: 0.75);
        s.Add("low brass", Instruments.Brass, loud: -4, pan: 0.3, far: 0.5).Hold("a", "0", octaves: 1, force: 0.6)
            .Sing("C", 3, "6, _ _ | 4, _ _ | #1 _ _ | 6, _ _ | 2 _ _ | b7, _ _ | 5 _ _ | 5 _ .", 0.75)
            .Sing("AB", 3, "1 _ _ | _ _ . | . . . | . . . | 5, _ _ | _ _ . | . . . | . . .", 0.65);
        s.Add("horn", Band.FrenchHorn, loud: -3, pan: 0.1, far: 0.5).Sing("AB", 3, ". . . | 5 _ _ | . . . | 1' _ _ | . . . | 1 _ _ | . . . | . . .", 0.65)
            .Hold("aC", "2", force: 0.55);
        s.Add("drums", Instruments.Taiko, loud: 2, far: 0.4).Beat("AB", "X . . x . o").Beat("a", "X . x X . o").Beat("C", "X . x X x x");
        s.Add("timpani", Percussion.Timpani, loud: 0, pan: -0.1, far: 0.45).Play("ABa", "0 . .", force: 0.6).Play("C", "0 . 0", force: 0.7);
        s.Add("stars", Instruments.BowedMetal, loud: -16, pan: 0.5, far: 0.9).Sing("AC", 5, "1 _ _ | _ _ _ | _ _ _ | _ _ . | 5 _ _ | _ _ _ | _ _ .", 0.45);
        const string held = "2 _ _ | _ _ _ | _ _ _ | _ _ . | 2 _ _ | _ _ _ | _ _ _ | _ _ .";
        s.Add("the note", Band.Flute, loud: 0, pan: -0.15, far: 0.35).Sing("ABaC", 4, held, 0.6);
        s.Add("the court holds its breath", Instruments.Tremolo, loud: -6, far: 0.7).Sing("ABaC", 5, held, 0.55).Sing("ABaC", 3, held, 0.55);
        return s;
    }
}
