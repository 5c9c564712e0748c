using Sound.Music;
using Sound.Synth;

namespace Sound.Tracks;

/// <summary>
/// The last fight against Shub-Niggurath: she hums, others sing with her, and a drum beats like a heart. When keepers come, a fiddle and a tambourine play. For each heart that
/// is stopped a voice falls silent, and towards morning a blackbird has the tune. Notation: see Part.cs.
/// </summary>
public static class NightWood
{
    public static IEnumerable<Cast> All => Cast.Of(Write(),
        ["she hums", "a low voice", "a high voice", "cello", "heart", "roots", "snow"],
        ["heart", "echo", "snow"],
        ["great heart", "fiddle", "viola", "tambourine", "low bows", "a low voice", "roots"],
        ["she hums", "a low voice", "heart", "roots", "snow"],
        ["she hums", "heart", "snow"],
        ["blackbird", "second blackbird", "a low voice", "heart", "snow"],
        ["she hums", "a high voice", "cello", "viola", "snow"]);

    static Score Write()
    {
        const string hum = "1 _ 5, 3 _ 2 | 1 _ _ 5, _ _ | 4 _ 3 2 _ 1 | #7, _ _ _ _ _ | 1 _ 5, 3 _ 4 | 5 _ _ 3 _ _ | 2 _ 1 #7, _ 2 | 1 _ _ _ _ .",
            under = "Am | Am | Dm | E7 | Am | C | E7 | Am";
        const string cradle = "3 _ 4 5 _ 3 | 4 _ _ 1 _ _ | 2 _ 3 4 _ 2 | 3 _ _ _ _ _ | 5 _ 4 3 _ 1 | b2 _ _ 4 _ _ | 3 _ 2 #7, _ 2 | #7, _ _ _ _ .",
            below = "C | F | Dm | Am | Am/C | Bb | E7 | E7";
        const string reel = "1 3 5 1' _ 5 | 6 5 4 3 _ 1 | 4 6 4 2 _ 4 | #7, 2 4 #7 _ . | 1 3 5 1' _ 2' | 3' 2' 1' 5 _ 3 | 4 2 #7, 2 _ 4 | 1 _ 3 1 _ .";
        const string chase = "5 _ 3 1 3 5 | 4 _ 1 4 6 1' | 6 _ 4 2 4 6 | 5 _ 3 1 _ . | 1' _ 5 3 5 1' | b2' _ 6 4 6 b2' | 2' 1' #7 2 4 #7 | 5 _ #7 2' _ .";
        const string elder = "3 _ _ 5 _ 4 | 3 _ 2 1 _ _ | 6, _ 1 4 _ 3 | 2 _ _ _ _ _ | 4 _ _ 6 _ 5 | 4 _ 3 1 _ _ | 2 _ 4 2 _ #7, | #7, _ _ _ _ .",
            beneath = "C | Am | F | G | Dm | F | E7 | E7";
        const string late = "1' _ _ 5 _ 6 | 5 _ _ 3 _ _ | 4 _ 5 6 _ 4 | 5 _ _ _ _ . | 1' _ _ 7 _ 5 | b6 _ _ 4 _ _ | 4 _ 2 #7, _ 2 | 1 _ _ _ _ .",
            gone = "Am | C | Dm | Am | C | Fm | E7 | Am";
        var s = new Form("night_wood", beatsPerMinute: 174, beatsPerBar: 6, "A minor", hall: 3.6, "ABabCDcd", ["A " + under, "B " + below, "C " + beneath, "D " + gone]);
        s.Add("she hums", Salon.Voice, loud: 7, pan: -0.15, far: 0.45).Sing("Aa", 4, hum, 0.6).Sing("Bb", 4, cradle, 0.58).Sing("Cc", 4, elder, 0.6).Sing("Dd", 4, late, 0.58);
        s.Add("a low voice", Instruments.Choir, loud: 2, pan: -0.3, far: 0.95).Hold("AaDd", "1", force: 0.5).Hold("BbCc", "2", force: 0.5);
        s.Add("a high voice", Instruments.Choir, loud: 2, pan: 0.35, far: 0.95).Hold("ABbCd", "3", force: 0.5).Hold("acD", "4", force: 0.5);
        s.Add("cello", Soloists.Cello, loud: 0, pan: 0.25, far: 0.45)
            .Sing("B", 2, "3 _ _ _ _ _ | 4 _ _ _ _ . | 2 _ _ _ _ _ | 1 _ _ _ _ . | 3 _ _ _ _ _ | b2 _ _ _ _ . | 3 _ _ _ _ _ | 5 _ _ _ _ .", 0.55)
            .Sing("b", 3, "5, _ _ 3, _ _ | 6, _ _ _ _ . | 4, _ _ 6, _ _ | 5, _ _ _ _ . | 1 _ _ 5, _ _ | b2 _ _ _ _ . | 2 _ _ #7, _ _ | 3 _ _ _ _ .", 0.55)
            .Hold("C", "0", octaves: 1, force: 0.5).Hold("c", "2", octaves: -1, force: 0.5)
            .Sing("Dd", 3, "5 _ _ 3 _ _ | 1' _ _ 5 _ . | 6 _ _ 4 _ _ | 3 _ _ _ _ . | 5 _ _ 3 _ _ | 4 _ _ b6 _ . | 5 _ _ 4 _ _ | 3 _ _ _ _ .", 0.55);
        s.Add("heart", Instruments.Taiko, loud: 9, far: 0.5).Beat("ABabCDcd", "x o . . . .", midi: 33);
        s.Add("echo", Instruments.Taiko, loud: 5, far: 0.6).Beat("ABabCDcd", "x o . . . .", midi: 57); // audible on small speakers too, which lack the low beats
        s.Add("great heart", Instruments.Taiko, loud: 4, far: 0.4).Beat("AaBbCcDd", "X o . x o . | X o . x x X", midi: 33);
        s.Add("fiddle", Salon.Violin, loud: 1, pan: 0.3, far: 0.3).Sing("A", 4, reel, 0.7).Sing("a", 5, reel, 0.68).Sing("B", 4, chase, 0.75).Sing("b", 5, chase, 0.7)
            .Sing("Cc", 4, "3 1 3 5 _ 4 | 3 5 3 1 5, 1 | 6, 1 4 6 _ 4 | 7, 2 5 7 _ . | 4 2 4 6 1' 6 | 6 4 1 4 6 _ | 5 _ #7 2' _ #7 | 5 #7 2' 4' _ .", 0.72)
            .Sing("Dd", 5, "1 5, 1 3 _ 5 | 5 3 1 3 5 _ | 4 6 4 2 _ 4 | 5 3 1 5, _ . | 3 5 7 5 3 1 | b6 4 1 4 b6 _ | 5 #7 5 2 #7, 2 | 1 _ 3 1 _ .", 0.7);
        s.Add("viola", Soloists.Viola, loud: -3, pan: -0.3, far: 0.35).Play("AaCcDd", "2+3 . 2+3 2+3 . 2+3", force: 0.6).Sing("ab", 4, hum, 0.7);
        s.Add("tambourine", Percussion.Tambourine, loud: -5, pan: 0.4, far: 0.3).Beat("ABabCDcd", "x . o X . o");
        s.Add("low bows", Instruments.Spiccato, loud: 4, pan: 0.2, far: 0.3).Play("AaDd", "0 . 0 0 . 0", force: 0.75).Play("BbCc", "0 0 0 0 . 0", force: 0.8);
        s.Add("blackbird", Blackbird, loud: -8, pan: 0.45, far: 0.5).Sing("Aa", 6, hum, 0.6).Sing("b", 6, cradle, 0.55).Sing("C", 6, elder, 0.55).Sing("d", 6, late, 0.55);
        s.Add("second blackbird", Blackbird, loud: -12, pan: -0.6, far: 0.85).Sing("B", 6, cradle, 0.5).Sing("D", 6, late, 0.5).Sing("c", 6, elder, 0.5)
            .Sing("a", 6, ". . . . . . | 3 4 5 . . . | . . . . . . | 2 _ #7, 2 _ . | . . . . . . | 5 3 1' _ . . | . . . . . . | 5 4 3 1 _ .", 0.5);
        s.Add("roots", Instruments.Contrabass, loud: -4, far: 0.4).Hold("ABabCDcd", "0", force: 0.55);
        s.Add("snow", Instruments.Draught, loud: -17, pan: -0.4, far: 0.3).Fill('A', 'd');
        return s;
    }

    static Wave Blackbird(Take t, Note n)
    {
        double seconds = n.Seconds + 0.05;
        var path = new Curve([n.Hz * 0.94, n.Hz, n.Hz, n.Hz * t.Between(0.97, 1.05)]);
        return (t.Sine(seconds, path) + t.Sine(seconds, path.Times(factor: 2)) * 0.08 + t.Noise(seconds).Band(path, 14) * 0.2).Ends(0.02, 0.05) * n.Touch;
    }
}
