using Sound.Music;

namespace Sound.Tracks;

/// <summary>How a fight with a sleeper ends: either he goes on dreaming with you in it, or the Call is answered for once.</summary>
public static class Endings
{
    /// <summary>A lullaby by a music box that does not care who is listening. It goes round.</summary>
    public static Score Defeat()
    {
        var s = new Score("defeat", 66, 3, "D minor", hall: 4, chords: "Dm | Bbm | Dm | F#m | Gm | Bbm | Em7b5 | A7 | Dm | Bbm | Dm | F#m | Gm | Bb7 | A7 | Dm | Dm | Bbm | Dm | A7");
        s.Add("music box", Instruments.MusicBox, loud: 1, pan: 0.2, far: 0.35)
            .Melody(1, 5, "1 _ 5 | 6 _ #4 | 5 _ _ | #3 _ 5 | 4 _ 2 | 3 _ 6, | 2 _ _ | #7, _ _ | 1 _ 5 | 6 _ #4 | 5 _ _ | #3 _ 5 | 4 _ 6 | 6 _ 3 | 2 _ #7, | 1 _ _", 0.6);
        s.Add("piano", Instruments.FeltPiano, loud: 4, pan: -0.2, far: 0.4).Figure(1, 16, "0 2 3", force: 0.4).Figure(17, 20, "0 _ _", force: 0.35);
        s.Add("cello", Instruments.Cello, loud: -7, pan: 0.3, far: 0.6).Pad(5, 20, "12").Course((5, -12), (9, -2), (16, 0), (20, -10));
        s.Add("contrabass", Instruments.Contrabass, loud: -6, far: 0.4).Pad(9, 18, "0", force: 0.5);
        s.Add("choir", Instruments.Choir, loud: -2, far: 0.95).Pad(9, 20, "34", force: 0.5).Course((9, -12), (13, -1), (20, -12));
        s.Add("drone", Instruments.Drone, loud: -9, far: 0.5).Pad(1, 4, "0").Pad(17, 20, "0");
        return s;
    }

    /// <summary>The Call once more, by one cello; and then somebody answers.</summary>
    public static Score Victory()
    {
        var s = new Score("victory", 66, 4, "D minor", hall: 3.6, chords: "Dm | Bb7 | Dm/A | A7 | F | Bb | Gm | Asus4 | D | D", loop: false);
        s.Add("cello", Instruments.Cello, loud: 0, pan: 0.2, far: 0.35).Melody(1, 3, "1 _ 5 _ | 6 _ #4 _ | 5 _ _ _ | #7, _ _ .", 0.7);
        s.Add("piano", Instruments.FeltPiano, loud: 3, pan: -0.15, far: 0.25).Melody(5, 4, "5 _ 1' _ | 1' _ 6 _ | 7 _ 6 4 | 5 _ _ _ | #3 _ _ _ | _ _ _ _", 0.65).Figure(5, 8, "0 2 3 2", force: 0.45);
        s.Add("strings", Instruments.Cello, loud: -7, pan: -0.3, far: 0.6).Pad(3, 10, "123").Course((3, -12), (5, -3), (8, 1), (10, -8));
        s.Add("contrabass", Instruments.Contrabass, loud: -8, far: 0.4).Pad(5, 10, "0", force: 0.6);
        s.Add("choir", Instruments.Choir, loud: 0, far: 0.9).Pad(7, 10, "34", force: 0.55).Course((7, -8), (9, 0), (10, -8));
        s.Add("bell", Instruments.Bell, loud: -9, pan: 0.25, far: 0.8).Melody(9, 3, "1 _ _ _ | _ _ _ _", 0.6);
        return s;
    }
}
