using Sound.Music;

namespace Sound.Tracks;

/// <summary>
/// The music of the opening, which follows its pictures: a bar is 3.3 s, as long as each sleeping god takes to appear. Surf and a lighthouse; five sleepers, each with a chord
/// further from the key; the heroes, with the game's main tune; a lantern that falls; darkness; the game's name. Notation: see Part.cs.
/// </summary>
public static class Intro
{
    public static Score Write()
    {
        var s = new Score("intro", 240 / 3.3, 4, "D minor", hall: 4, loop: false, chords: "D5 | D5 | Dm | Bbm | F#m | Abm | Em7b5 | Dm | Bb7 | A7 | Em7b5 | Dm | Dm | D5");
        s.Add("surf", Salon.Surf, loud: -9, far: 0.1).Texture(from: 1, to: 10, force: 0.7).Course((Bar: 1, Loud: -4), (2, 0), (7, -6), (10, -14));
        s.Add("draught", Instruments.Draught, loud: -17, pan: -0.4, far: 0.3).Texture(1, 10);
        s.Add("lighthouse", Instruments.Bell, loud: -9, pan: 0.2, far: 0.8).Melody(bar: 2, 4, ". . . 5 | . . . . | . . . . | 5 _ _ _", 0.5).Melody(12, 3, "1 _ _ _ | _ _ _ _", 0.8);
        s.Add("sleepers", Instruments.Choir, loud: -2, far: 0.9).Pad(from: 3, to: 9, "1234", force: 0.6).Course((3, -9), (5, -4), (7, 0), (9, -4));
        s.Add("low", Instruments.Contrabass, loud: -6, far: 0.4).Pad(3, 9, "0", force: 0.65).Pad(12, 13, "0", force: 0.7);
        s.Add("feet", Instruments.Taiko, loud: -3, far: 0.8).Beat(from: 3, to: 7, "x . . .", midi: 31).Beat(12, 12, "X . . .", midi: 29).Course((3, -6), (7, 0));
        s.Add("piano", Instruments.FeltPiano, loud: 5, pan: -0.15, far: 0.25).Melody(1, 5, ". . . . | . 5 . . | . . . .", 0.35)
            .Melody(8, 4, "1 _ 5 _ | 6 _ #4 _ | 5 _ . .", 0.65).Figure(from: 8, to: 9, "0 2 3 4 3 4 3 2", force: 0.4).Melody(12, 4, "1 _ 5 _ | _ _ _ _", 0.55);
        s.Add("cello", Instruments.Cello, loud: -5, pan: 0.25, far: 0.4).Melody(8, 3, "5 _ 1' _ | 1' _ 6 _ | 5 _ . .", 0.75).Pad(12, 13, "12", force: 0.55);
        s.Add("lantern", Salon.MusicalSaw, loud: -6, pan: 0.4, far: 0.7).Melody(10, 5, ". . 6 5 | #4 3 b2 .", 0.55);
        s.Add("music box", Instruments.MusicBox, loud: -3, pan: 0.35, far: 0.5).Melody(10, 6, ". . . . . . 6 5 | #4 3 2 1 #7, 6, 5, .", 0.5)
            .Melody(13, 5, "1 _ 5 _ | 6 _ _ _", 0.45);
        s.Add("brass", Instruments.Brass, loud: -10, pan: 0.2, far: 0.7).Figure(12, 12, "0+1 _ _ _", force: 0.7);
        return s;
    }
}
