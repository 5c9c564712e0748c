using Sound.Music;

namespace Sound.Tracks;

/// <summary>A banjo that counts to four and a drum that counts to three. Once in twelve they meet, and both stop to listen.</summary>
public static class Jungle
{
    public static Score Write()
    {
        const string path = "Em | Em | G | A | Em | C | Am | B7", steps = "Em | Gm/D | Em | Gm/D | C | Am | B7 | B7", listen = "Em | Em | Em | Em";
        const string drum = "x . . o . . x . | . o . . x . . o | . . x . . o . .", tune = "1 _ 3 4 | 5 _ _ . | 3 _ 5 7 | #6 _ 4 . | 5 _ 3 1 | 6 _ 3 _ | 4 _ 6 1' | 5 _ #7, .";
        var s = new Score("explore_jungle_3", 108, 4, "E minor", hall: 2, chords: string.Join('|', path, path, steps, listen, path, steps, path, listen));

        s.Add("banjo", Band.Banjo, loud: 2, pan: -0.25, far: 0.25).Figure(1, 24, "0 3 2 4 1 3 2 4", octaves: 0, force: 0.55).Figure(29, 52, "0 3 2 4 3 1 4 2", octaves: 0, force: 0.6).Melody(25, 4, "1 _ _ _ | . . . . | . . . 5 | 1' _ . .", 0.45);
        s.Add("drum", Instruments.Taiko, loud: 3, pan: 0.3, far: 0.5).Beat(4, 24, drum).Beat(29, 52, drum).Beat(55, 56, ". . . . . . o . | x . . . . . . .");
        s.Add("small drum", Instruments.Pizzicato, loud: -6, pan: 0.45, far: 0.45).Figure(10, 24, ". . 0 . . 0 . . | 0 . . 0 . . 0 . | . 0 . . 0 . . 0", octaves: 1, force: 0.4).Figure(37, 52, ". . 0 . . 0 . . | 0 . . 0 . . 0 . | . 0 . . 0 . . 0", octaves: 1, force: 0.45);
        s.Add("pipe", Salon.Pipe, loud: -3.5, pan: 0.15, far: 0.6).Melody(9, 5, tune, 0.5).Melody(29, 5, tune, 0.55).Melody(45, 5, tune, 0.55);
        s.Add("clarinet", Instruments.Clarinet, loud: -4, pan: -0.4, far: 0.7).Melody(17, 4, "5 _ _ _ | b5 _ _ 3 | 5 _ _ _ | b5 _ _ 3 | 6 _ 5 3 | 4 _ _ 1 | 2 _ 4 _ | #7, _ _ .", 0.55).Melody(25, 4, "5 _ _ _ | _ _ 3 _ | 1 _ _ _ | _ _ . .", 0.6).Melody(53, 4, "1 _ _ _ | _ _ 3 _ | 5 _ _ _ | _ _ . .", 0.6).Melody(37, 4, "5 _ _ _ | b5 _ _ 3 | 5 _ _ _ | b5 _ _ 3 | 6 _ 5 3 | 4 _ _ 1 | 2 _ 4 _ | #7, _ _ .", 0.55);
        s.Add("choir", Instruments.Choir, loud: -7, far: 1).Pad(17, 28, "23", force: 0.5).Pad(37, 44, "234", force: 0.5).Course((17, -8), (22, 0), (28, -2), (37, -7), (42, 0), (44, -6));
        s.Add("roots", Instruments.Contrabass, loud: -9, far: 0.4).Pad(9, 56, "0", force: 0.55);
        s.Add("leaves", Instruments.Draught, loud: -22, pan: 0.5, far: 0.3).Texture(1, 56);
        return s;
    }
}
