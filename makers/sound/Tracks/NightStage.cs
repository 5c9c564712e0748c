using Sound.Music;

namespace Sound.Tracks;

/// <summary>
/// The last fight against Nyarlathotep, in seven acts: a cheerful piano and a xylophone. Each double that the hero has to fight brings an instrument, and the piano's left hand
/// goes one note lower. In the last act one finger plays the hub's tune. Notation: see Part.cs.
/// </summary>
public static class NightStage
{
    const string Jolly = "1 3 5 3 | 4 2 7, _ | 1 3 5 1' | 7 _ 5 _ | 6 4 2 4 | 5 3 1 3 | 2 7, 5, 7, | 1 _ 1 _", Under = "G | D7 | G | D7 | Am | G | D7 | G",
        Other = "Em | Bm | C | G | Am | Em | A7 | D7";

    public static Cast[] All =>
    [
        Act(1, Under, Other),
        Act(2, Under, Other, (Instruments.Clarinet, 4, "3 5 1' 5 | 6 4 2 _ | 3 5 1' 3' | 2' _ 7 _ | 1' 6 4 6 | 7 5 3 5 | 4 2 7, 2 | 3 _ 1 _")),
        // in this act everything is slow
        Act(3, "G/F# | D7/F# | G/F# | D7/F# | Am/F# | G/F# | D7/F# | G/F#", "Em | Bm/F# | C | Em | F#m7b5 | Em | C#m7b5 | F#7",
            (Band.Glass, 5, "3 _ _ _ | 4 _ _ _ | 3 _ _ _ | 2 _ _ . | 1' _ _ _ | 7 _ _ _ | 6 _ _ _ | 5 _ _ .")),
        // this one is played as if on tiptoe
        Act(4, "Em | B7 | Em | Bm/E | Am/E | Em | B7 | Em", "C | Em | F | C/E | Am | Em | F#7 | B7",
            (Instruments.Pizzicato, 4, ". 5 . 5 | . 4 . 2 | . 5 . 1' | 7 . 5 . | . 6 . 4 | . 5 . 3 | 2 7, 5, 7, | 1 . 1 .")),
        Act(5, "Gm/D | D7 | Gm/D | D7 | Cm/D | Gm/D | D7 | Gm/D", "Gm | Ebm/Gb | Bm/F# | Gm | Cm | Bbm/Db | D7 | D7",
            (Salon.Violin, 5, "1 b3 5 b3 | 4 2 7, _ | 1 b3 5 1' | 7 _ 5 _ | b6 4 1 4 | 5 b3 1 b3 | 2 7, 5, 7, | 1 _ 1 _")),
        Act(6, "Cm | D7/C | Cm | D7/C | Am7b5/C | Gm/C | D7/C | Cm", "Ebm | Gm/D | Cm | Ebm | Am7b5 | Cm | D7/C | D7",
            (Band.Bassoon, 3, "1 . 5, . | 4 . 2 7, | 1 . 5, . | 7, . 5, . | b6, . 4 . | 5 . b3 . | 2 7, 5, 7, | 1 _ 1 .")),
        Alone(),
    ];

    static Score Act(int number, string under, string other, (Instrument Played, int Octave, string Tune)? guest = null)
    {
        bool isFight = guest != null;
        double grim = 0.1 * number;
        var s = new Form($"night_stage_{number}", 118 + 2 * number, 2, "G major", 1.6, isFight ? "GACaBg" : "AGCaBg", ["A " + under, "G " + under, "C " + other, "B " + other]);
        s.Add("right hand", Salon.Piano, loud: 3, pan: 0.1, far: 0.2).Sing("Aa", octave: 4, Jolly, 0.65).Sing("g", 5, Jolly, 0.6).Play("G", ". 2+3 . 2+3", octaves: 1, force: 0.4)
            .Play("C", ". 2+3 . 3+4", force: 0.6).Play("B", ". 3+4 2+3 3+4", force: 0.6);
        s.Add("left hand", Salon.Piano, loud: 3, pan: -0.15, far: 0.2).Play("AGCaBg", "0 2+3", force: 0.6 + grim * 0.2).Play(isFight ? "aBg" : "", "0 .", octaves: -1, force: 0.6);
        s.Add("xylophone", Band.Xylophone, loud: -1, pan: 0.35, far: 0.25).Sing(isFight ? "a" : "Ga", 5, Jolly, 0.6)
            .Play("C", "2 3 4 3", octaves: 1, force: 0.55).Play("B", "4 . 3 2", octaves: 1, force: 0.55);
        if (guest is { } it)
        {
            s.Add("guest", it.Played, loud: -1, pan: -0.3, far: 0.25).Sing("Gg", it.Octave, it.Tune, 0.75)
                .Sing("B", it.Octave, "6 _ 1' 6 | 7 _ 4 2 | 1' _ 5 3 | 5 _ 3 1 | 6 _ 4 1 | 5 _ 3 7, | #1 3 5 6 | 4 _ 2 _", 0.75);
            s.Add("drum", Instruments.Taiko, loud: -1, far: 0.35).Beat("GaBg", "X . x .").Beat("C", "X . x X");
            s.Add("snare", Percussion.Snare, loud: -7, pan: 0.15, far: 0.3).Beat("GaBg", ". x . x").Beat("C", "x o x x");
            s.Add("low bows", Instruments.Spiccato, loud: 3, pan: 0.25, far: 0.3).Play("CaBg", "0 . 0 0", force: 0.6 + grim * 0.25);
            s.Add("gloves", Instruments.Choir, loud: -4 + 0.5 * number, far: 0.9).Hold("CB", "234", force: 0.6);
        }
        else s.Add("an empty house", Instruments.Choir, loud: -8, far: 1).Hold("CB", "23", force: 0.4);
        return s;
    }

    /// <summary>The hub's tune, very slowly, with a wrong note under it now and then.</summary>
    static Score Alone()
    {
        const string under = "G | Em | C | G/D | Am | Em/G | A7 | D7 | G | Em | C | Cm | G/D | D7 | G | G",
            home = "1 5 | 6 5 | 4 6 | 5 _ | 2 4 | 6 5 | #4 2 | 5 . | 1 5 | 6 1' | 7 6 | b6 4 | 5 3 | 2 7, | 1 _ | . .";
        var s = new Form("night_stage_7", 74, 2, "G major", 2.6, "ABa", ["A " + under, "B Em | Cm/Eb | Bm/D | G | Am | Ebm/Gb | D7 | D7"]);
        s.Add("one finger", Salon.Piano, loud: 3, pan: 0.05, far: 0.2).Sing("Aa", 4, home, 0.5).Sing("B", 4, "3 _ | b3 _ | 2 4 | 1 _ | 6, 1 | b3 _ | 2 . | . .", 0.45);
        // an echo after half a second
        s.Add("another finger", Salon.Piano, loud: 1, pan: -0.3, far: 0.6).Sing("a", 4, home[..home.LastIndexOf('|')][..^4], 0.4, late: 1)
            .Play("B", ". 0", octaves: -1, force: 0.5);
        s.Add("house lights", Instruments.BowedMetal, loud: -13, pan: 0.5, far: 0.9).Hold("Ba", "4", octaves: 1, force: 0.45);
        s.Add("low bows", Instruments.Contrabass, loud: -11, far: 0.5).Hold("Ba", "0", force: 0.5);
        s.Add("his heart, or yours", Instruments.Taiko, loud: -2, far: 0.5).Beat("Ba", "x o . .", midi: 33);
        s.Add("they watch", Instruments.Choir, loud: -5, far: 1).Hold("B", "23", force: 0.5).Hold("a", "2", force: 0.4);
        return s;
    }
}
