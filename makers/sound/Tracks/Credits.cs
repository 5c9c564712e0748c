using Sound.Music;

namespace Sound.Tracks;

/// <summary>The music of the credits: pipe, voice and salon piano play the tune of the Lower Light. Notation: see Part.cs.</summary>
public static class Credits
{
    public static Score Write()
    {
        var s = new Score("credits", beatsPerMinute: 104, beatsPerBar: 3, "F major", hall: 1.4,
            chords: "F | C7 |" + LowerLight.Verse + "| Dm | Am | Bb | F | Gm | Dm | A7 | A7 | Dm | Am | Bb | F/A | Gm | C7 | F | C7 |" + LowerLight.Verse);
        s.Add("piano", Salon.Piano, loud: 2, pan: -0.15, far: 0.2).Figure(from: 1, to: 2, "0 2+3 2+3", force: 0.42)
            .Figure(3, 50, "0 2+3 2+3 | 0 2+3 2+3 | 0 2+3 2+4 | 0 2+3 .", force: 0.42).Melody(bar: 35, octave: 5, LowerLight.Tune, force: 0.4);
        s.Add("pipe", Salon.Pipe, loud: -8, pan: 0.3, far: 0.3).Melody(3, 5, LowerLight.Tune, 0.6).Melody(19, 5, LowerLight.Answer, 0.6)
            .Melody(35, 5, "3 _ 5 | 3 _ 1' | 1' _ 6 | 5 _ _ | 4 _ 6 | 3 _ 6 | 2 _ #4 | 7 _ . | 3 _ 5 | 1' _ 3' | 1' _ 6 | 4 _ b6 | 5 _ 1' | 7 _ 5 | 5 _ _ | . . .", 0.5);
        s.Add("voice", Salon.Voice, loud: 0, pan: 0.05, far: 0.35).Melody(19, 4, LowerLight.Question, 0.6).Melody(35, 4, LowerLight.Tune, 0.65);
        return s.Danced();
    }
}
