using Sound.Music;

namespace Sound.Tracks;

/// <summary>
/// The music of the hub, the Lower Light: the game's main tune as a waltz in major. The band has one player more for each sleeping god that is beaten. Notation: see Part.cs.
/// </summary>
public static class LowerLight
{
    public const string
        Verse = "F | Dm | Bb | F/C | Gm | Dm/F | G7 | C7 | F | Dm | Bb | Bbm | F/C | C7 | F | F",
        Tune = "1 _ 5 | 6 _ 5 | 4 _ 6 | 5 _ _ | 2 _ 4 | 6 _ 5 | 6 #4 2 | 5 _ . | 1 _ 5 | 6 _ 1' | 1' 7 6 | b6 _ 4 | 5 _ 3 | 2 _ 7, | 1 _ _ | . . .",
        Question = "6 _ 1' | 5 _ 3 | . . . | . . . | 4 _ 6 | 1' _ 6 | . . . | . . . | 6 _ 1' | 3' _ 7 | . . . | . . . | 4 6 2' | 2' _ 7 | 1' _ _ | . . .",
        Second = "3 _ _ | . 3 1 | 1 _ _ | . 5 3 | 4 _ 2 | 3 _ 1 | 2 _ 1 | 7, 2 5 | 3 _ _ | . 3 4 | 6 _ 4 | 1 _ 4 | 3 _ 1 | 4 _ 2 | . 3 1 | 5, _ _",
        Answer = ". . . | . . . | 1' 6 4 | 5 _ _ | . . . | . . . | 3 #5 7 | 3' _ _ | . . . | . . . | 1' 2' 1' | 6 5 3 | . . . | . . . | . . . | . . .";

    public static Func<Score>[] All => [() => Write(0), () => Write(1), () => Write(2), () => Write(3), () => Write(4)];

    /// <param name="guests">how many players have joined the band</param>
    static Score Write(int guests)
    {
        var s = new Score(guests == 0 ? "explore_light" : $"explore_light_with_{guests}", 92, 3, "F major", hall: 1.6, chords: "F | Dm | Gm | C7 |" + Verse + "|" + Verse +
            "| Dm | Am | Bb | F | Gm | Dm | A7 | A7 | Dm | Am | Bb | F/A | Gm | C7 | F | C7" +
            "| Bb | Bb | F/A | F/A | Gm | C7 | F | F7 | Bb | Bbm | F/A | D7 | Gm | C7 | F | F |" + Verse + "| F | Dm | Gm | C7");

        s.Add("piano", Instruments.FeltPiano, loud: 4, pan: -0.1, far: 0.2)
            .Figure(from: 1, to: 4, ". 2+3 2+3", force: 0.35)
            .Melody(bar: 5, octave: 4, Tune, force: 0.62).Figure(5, 20, ". 1+2 1+2 | . 1+2 1+2 | . 1+2 1+2 | . 1+2 .", force: 0.32)
            .Figure(21, 36, ". 2+3 2+4 | . 2+3 .", force: 0.34).Melody(21, 5, Second, 0.5)
            .Melody(37, 4, Question, 0.6).Figure(37, 52, ". 1+2 1+2", force: 0.32)
            .Figure(53, 68, ". 3 4 | . 4 3", force: 0.4)
            .Melody(69, 5, Tune, 0.55).Figure(69, 84, ". 2+3 2+3", force: 0.35)
            .Figure(85, 88, ". 2+3 2+3", force: 0.3).Melody(85, 5, "1 _ 5 | 6 _ 5 | 4 _ 2 | 5, _ .", 0.4);
        s.Add("bass", Instruments.Pizzicato, loud: -3, pan: 0.1, far: 0.2).Figure(1, 88, "0 . .", force: 0.55);
        s.Add("cello", Soloists.Cello, loud: -8, pan: 0.3, far: 0.35)
            .Melody(53, 3, "4 _ _ | 6 _ 5 | 5 _ _ | 3 _ . | 2 _ 4 | 4 _ 2 | 3 _ _ | b7 _ 5 | 6 _ _ | b6 _ 4 | 5 _ _ | #1 _ 3 | 4 _ 2 | 2 _ 7, | 1 _ _ | . . .", 0.65)
            .Pad(from: 69, to: 84, "1", force: 0.5);
        s.Add("brushes", Instruments.Brush, loud: -19, pan: 0.35, far: 0.25).Beat(from: 13, to: 36, ". o o").Beat(45, 84, ". o o | . o x");
        s.Add("harmonium", Salon.Harmonium, loud: -17, pan: -0.35, far: 0.5).Pad(37, 68, "23", force: 0.5).Course((Bar: 37, Loud: -8), (45, 0), (60, 0), (68, -8));

        if (guests > 0)
            s.Add("violin", Salon.Violin, loud: -9, pan: 0.2, far: 0.35).Melody(21, 4, Tune, 0.65).Melody(37, 4, Answer, 0.65)
                .Melody(77, 4, "3 _ 1' | 1' _ 3' | 4' _ 1' | 4' _ b6 | 1' _ 5 | 7 _ 5 | 3 _ _ | . . .", 0.55);
        if (guests > 1)
            s.Add("clarinet", Instruments.Clarinet, loud: -14, pan: -0.3, far: 0.45).Figure(21, 36, "3 _ _", force: 0.5)
                .Figure(53, 68, ". 5 4", force: 0.4).Melody(69, 4, Tune, 0.5);
        if (guests > 2)
            s.Add("trumpet", Salon.MutedTrumpet, loud: -15, pan: 0.45, far: 0.6).Melody(37, 4, Question, 0.45)
                .Melody(61, 4, "6 _ _ | b6 _ 4 | 5 _ _ | #1 _ 3 | 4 _ 6 | 2' _ 7 | 1' _ _ | . . .", 0.5);
        if (guests > 3)
            s.Add("saw", Salon.MusicalSaw, loud: -14, pan: -0.45, far: 0.7).Melody(53, 5, "4 _ _ | 6 _ 5 | 5 _ _ | 3 _ . | 2 _ 4 | 4 _ 2 | 3 _ _ | 5 _ _", 0.5)
                .Melody(77, 5, "1 _ 5 | 6 _ 1' | 1' 7 6 | b6 _ 4 | 5 _ 3 | 2 _ 7, | 1 _ _ | . . .", 0.5);
        return s.Danced();
    }
}
