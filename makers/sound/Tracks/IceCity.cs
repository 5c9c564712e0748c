using Sound.Music;

namespace Sound.Tracks;

/// <summary>Wet fingers on glass: four notes, and never the fifth. Behind them the wind plays an organ that nobody built for it.</summary>
public static class IceCity
{
    public static Score Write()
    {
        const string cold = "Cm | Cm | Cm | Cm | Cm | Cm | Cm | Cm";
        var s = new Score("explore_icecity_1", 50, 4, "C minor", hall: 6, chords: string.Join('|', cold, cold, cold, cold));
        const string four = "1 _ 3 _ | 2 _ _ _ | #4 _ _ _ | _ _ . . | 3 _ 2 _ | 1 _ _ _ | 2 _ _ _ | _ _ . .", turned = "#4 _ 3 _ | 1 _ _ _ | 2 _ 3 _ | #4 _ _ . | 1' _ #4 _ | 3 _ 2 _ | 1 _ _ _ | _ _ . .";

        s.Add("glass", Band.Glass, loud: 0, pan: -0.25, far: 0.5).Melody(1, 5, four, 0.55).Melody(9, 5, turned, 0.55).Melody(25, 5, four, 0.6);
        s.Add("second glass", Band.Glass, loud: -4, pan: 0.35, far: 0.6).Melody(5, 4, "1 _ _ _ | 3 _ _ _ | #4 _ _ _ | _ _ _ _ | 3 _ _ _ | #4 _ _ _ | 1 _ _ _ | 2 _ _ _ | 3 _ _ _ | 1 _ _ _ | #4 _ _ _ | _ _ _ .", 0.5).Melody(17, 6, "3 _ _ _ | 2 _ _ _ | 1 _ _ _ | #4, _ _ . | . . . . | #4 _ _ _ | 3 _ _ _ | 2 _ _ .", 0.45).Melody(25, 4, "3 _ _ _ | 1 _ _ _ | 1 _ _ _ | #4 _ _ _ | 1 _ _ _ | 3 _ _ _ | #4, _ _ _ | _ _ . .", 0.5);
        s.Add("wind organ", Salon.Pipe, loud: -3, pan: 0.1, far: 0.95).Melody(9, 3, "1 _ _ _ | _ _ _ _ | 3 _ _ _ | _ _ _ _ | 2 _ _ _ | _ _ _ _ | 1 _ _ _ | _ _ _ .", 0.5).Melody(17, 3, "#4 _ _ _ | _ _ _ _ | 3 _ _ _ | _ _ _ _ | 2 _ _ _ | _ _ _ _ | #4, _ _ _ | _ _ _ _", 0.55).Melody(17, 4, "1 _ _ _ | _ _ _ _ | 1 _ _ _ | _ _ _ _ | #4 _ _ _ | _ _ _ _ | 1 _ _ _ | _ _ _ _", 0.5).Melody(25, 3, "1 _ _ _ | _ _ _ _ | _ _ _ _ | _ _ . .", 0.5);
        s.Add("choir", Instruments.Choir, loud: -5, far: 1).Melody(17, 4, "3 _ _ _ | _ _ _ _ | #4 _ _ _ | _ _ _ _ | 1 _ _ _ | _ _ _ _ | 2 _ _ _ | 3 _ _ .", 0.55).Course((17, -7), (21, 0), (24, -5));
        s.Add("depth", Instruments.Contrabass, loud: -8, pan: -0.15, far: 0.5).Melody(1, 1, "1 _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | 1 _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _", 0.55).Melody(13, 1, "2 _ _ _ | _ _ _ _ | 1 _ _ _ | _ _ _ _ | #4, _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | 2 _ _ _ | _ _ _ _ | 1 _ _ _ | _ _ _ _", 0.6).Melody(25, 1, "1 _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | _ _ _ _ | _ _ . .", 0.5);
        s.Add("your own steps, late", Instruments.Taiko, loud: 3, pan: 0.3, far: 0.95).Beat(11, 24, "o . . . . . . . | . . o . . . . .").Beat(29, 32, ". . . . o . . .");
        s.Add("icicles", Instruments.MusicBox, loud: -8, pan: 0.5, far: 0.7).Melody(13, 6, "#4 _ . . | . . . . | 3 . 1' . | . . . .", 0.4).Melody(21, 6, "1 _ . . | . . #4 _ | . . . . | 2 _ . .", 0.4);
        s.Add("wind", Instruments.Draught, loud: -19, pan: -0.5, far: 0.3).Texture(1, 32);
        s.Add("far wind", Instruments.Draught, loud: -20, pan: 0.5, far: 0.5).Texture(1, 32);
        return s;
    }
}
