using Sound.Music;

namespace Sound.Tracks;

/// <summary>A brass band far off plays a wedding march at funeral pace. Whoever stands at the railings has a cello, and other troubles.</summary>
public static class Graveyard
{
    public static Score Write()
    {
        const string march = "Gm | Gm | D7 | Gm | Gm | Cm | D7 | D7", close = "Gm | Gm | D7 | Gm | Eb | Cm | D7 | Gm", alone = "Eb | Eb | Bbm/Db | Bbm/Db | Em | Em | D7 | D7b9";
        const string bride = "5, _ _ _ 1 _ . 1 | 1 _ _ _ _ _ . . | 5, _ _ _ 2 _ . #7, | 1 _ _ _ _ _ . . | 5, _ _ _ 1 _ . 3 | 4 _ _ 3 1 _ . 4 | 2 _ _ _ #7, _ . 2 | 5 _ _ _ _ _ . .", groom = "5, _ _ _ 1 _ . 1 | 1 _ _ _ _ _ . . | 5, _ _ _ 2 _ . #7, | 1 _ _ _ _ _ . . | 3 _ _ _ 5 _ . 6 | 6 _ _ 5 4 _ . 3 | 2 _ _ _ #7, _ . 2 | 1 _ _ _ _ _ . .";
        var s = new Score("explore_graveyard_3", 62, 4, "G minor", hall: 3.6, chords: string.Join('|', march, close, alone, march, close));

        s.Add("trumpet", Salon.MutedTrumpet, loud: 0, pan: -0.3, far: 0.85).Melody(1, 4, bride, 0.6).Melody(9, 4, groom, 0.6).Melody(25, 4, bride, 0.65).Melody(33, 4, groom, 0.6);
        s.Add("sour clarinet", Instruments.Clarinet, loud: -7, pan: -0.1, far: 0.85).Melody(9, 5, groom, 0.5).Melody(33, 5, groom, 0.55);
        s.Add("horns", Instruments.Brass, loud: -6, pan: -0.4, far: 0.9).Figure(1, 16, ". . 1+2 _ . . 1+2 _", force: 0.5).Figure(25, 40, ". . 1+2 _ . . 1+2 _", force: 0.55);
        s.Add("tuba", Instruments.Brass, loud: -6, pan: -0.2, far: 0.9).Figure(1, 16, "0 _ . . 0 _ . .", force: 0.5).Figure(25, 40, "0 _ . . 0 _ . .", force: 0.55);
        s.Add("big drum", Instruments.Taiko, loud: -7, pan: -0.25, far: 0.9).Beat(1, 16, "x . . . o . . .").Beat(25, 40, "x . . . o . . .");
        s.Add("cello", Instruments.Cello, loud: 0, pan: 0.3, far: 0.3).Melody(15, 3, ". . . . | . . 5 _", 0.5).Melody(17, 4, "6 _ _ 5 | 3 _ 1 _ | b5 _ _ 3 | b5 _ _ . | #6 _ _ _ | #3 _ _ . | 4 _ 2 _ | #7, _ _ .", 0.6).Melody(31, 3, "5 _ _ _ | 4 _ _ .", 0.45);
        s.Add("saw", Salon.MusicalSaw, loud: -8, pan: 0.5, far: 0.9).Melody(19, 5, "b5 _ _ _ | b2 _ _ _ | #6 _ _ _ | _ _ _ _ | 5 _ _ _ | 4 _ _ .", 0.5);
        s.Add("contrabass", Instruments.Contrabass, loud: -9, pan: 0.2, far: 0.4).Pad(17, 24, "0", force: 0.6);
        s.Add("bell", Instruments.Bell, loud: -8, pan: 0.4, far: 0.9).Figure(17, 24, "0 _ _ _ | . . . .", octaves: 1, force: 0.55);
        s.Add("railings", Instruments.Draught, loud: -19, pan: 0.4, far: 0.2).Texture(1, 40);
        s.Add("yews", Instruments.Draught, loud: -20, pan: -0.5, far: 0.4).Texture(1, 40);
        return s;
    }
}
