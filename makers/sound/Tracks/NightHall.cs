using Sound.Music;

namespace Sound.Tracks;

/// <summary>
/// The last fight against Cthulhu: a dance band under water. Each time the sleeper turns over, the music is a semitone higher, a little quicker, and less muffled. When there are
/// red wheels, a steam whistle has the fourth beat. Notation: see Part.cs.
/// </summary>
public static class NightHall
{
    public static Cast[] All => [.. Enumerable.Range(0, 5).Select(turn => Write(turn)), Write(4, hasWheels: true), Write(4, hasWheels: true, isDry: true), Dream()];

    /// <param name="turn">how often the sleeper has turned over</param>
    /// <param name="isDry">without the water: the band is near and clear, and has more players</param>
    static Score Write(int turn, bool hasWheels = false, bool isDry = false)
    {
        const string dance = "5 _ 3 _ | 1 _ _ 2 | 3 5 4 2 | 3 _ _ _ | 6 _ 5 _ | 4 3 2 4 | 5 _ #7, _ | 1 _ _ .",
            under = "Cm | Cm | Cm | Cm | Ab | Fm | G7 | Cm";
        const string verse = "6 _ 1' 6 | 5 _ 3 _ | 4 _ 6 4 | 3 _ 1 _ | b2' _ 1' 6 | 4 _ 2 4 | 6 5 4 2 | #7, _ . .",
            below = "Ab | Cm/G | Fm | Cm | Db | Bbm/Db | Dm7b5 | G7";
        const string answer = ". . 1' _ | 5 _ 3 _ | 1 . 2 _ | 3 _ 5 _ | . . 1' _ | 6 _ 4 _ | 2 _ 4 _ | ";
        int number = turn + (hasWheels ? 1 : 0) + (isDry ? 1 : 0);
        double force = 0.58 + 0.04 * turn, far = isDry ? 0.2 : 0.5 - 0.05 * turn;
        Instrument Up(Instrument played) => (t, n) => played(t, n with { Hz = n.Hz * Math.Pow(2, turn / 12.0) });
        Instrument Heard(Instrument played) => isDry ? Up(played) : Under(Up(played), 1300 * Math.Pow(1.3, turn + (hasWheels ? 1 : 0)));
        bool hasBows = turn > 1, hasDrum = turn > 0;

        var s = new Form($"night_hall_{number + 1}", 76 + 6 * turn + (isDry ? 8 : 0), beatsPerBar: 4, "C minor", isDry ? 1.6 : 3, "ABa", ["A " + under, "B " + below]);
        s.Add("trumpet", Heard(Salon.MutedTrumpet), loud: 1, pan: 0.2, far: far).Sing("A", octave: 4, dance, force).Sing("a", turn > 2 ? 5 : 4, dance, force + 0.05)
            .Sing("B", 4, answer + "2 _ . .", force - 0.08);
        s.Add("vibraphone", Heard(Band.Vibraphone), loud: 0, pan: -0.3, far: far)
            .Play("Aa", turn > 1 ? "2+3 . 4 3" : "2+3 _ 4 _", octaves: 1, force: 0.5).Sing("B", 5, verse, force);
        s.Add("bass", Up(Instruments.Pizzicato), loud: 2, pan: 0.05, far: 0.3).Play("ABa", turn > 1 ? "0 2 3 2" : "0 . 2 .", force: 0.65);
        s.Add("brushes", Instruments.Brush, loud: -9, pan: 0.3, far: 0.3).Beat("ABa", turn > 1 ? "o . x o o o x o" : "o . x . o . x o");
        s.Add("he breathes", Up(Instruments.Choir), loud: -1, far: 1).Hold("B", "234", force: 0.6).Hold("a", "23", force: 0.45);
        if (hasDrum)
            s.Add("he turns", Instruments.Taiko, loud: 0, far: 0.6).Beat("B", "X . . . . . . . | . . . . x . . .", midi: 31)
                .Beat("Aa", turn > 2 ? "X . . x . . x ." : "X . . . x . . .");
        if (hasBows) s.Add("low bows", Up(Instruments.Spiccato), loud: 3, pan: 0.25, far: 0.3).Play("ABa", "0 . 0 0 . 0 0 .", force: force);
        if (hasWheels) s.Add("steam whistle", Up(Band.SteamWhistle), loud: -6, pan: -0.45, far: 0.5).Play("ABa", ". . . 4", octaves: 1, force: 0.65);
        if (isDry)
        {
            s.Add("clarinet", Up(Instruments.Clarinet), loud: -1, pan: -0.15, far: 0.25).Sing("A", 5, answer + "3 _ . .", 0.65)
                .Sing("Ba", 4,
                    "3 4 5 3 1' _ 5 _ | 6 5 4 3 5 _ . . | 3 2 1 2 4 3 2 1 | 5 _ 3 _ 1 _ . . | 1' 7 6 5 6 _ 4 _ | 6 5 4 3 2 _ 4 _ | 5 4 2 #7, 2 _ 5 _ | 3 _ 5 _ 1' _ . .", 0.65);
            s.Add("piano", Up(Salon.Piano), loud: 1, pan: -0.1, far: 0.2).Play("ABa", "0 2+3+4 0 2+3+4", force: 0.7);
            s.Add("cymbal", Percussion.Cymbal, loud: -14, pan: 0.3, far: 0.3).Beat("ABa", "X . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .");
        }
        s.Add("contrabass", Up(Instruments.Contrabass), loud: -8, far: 0.4).Hold("ABa", "0", force: 0.55);
        return s.Danced();
    }

    /// <summary>The same dance, very slow, by a vibraphone alone.</summary>
    static Score Dream()
    {
        const string dance = "5 _ 3 _ | 1 _ _ 2 | 3 5 4 2 | 3 _ _ _ | 6 _ 5 _ | 4 3 2 4 | 5 _ #7, _ | 1 _ _ .";
        var s = new Form("night_hall_8", 58, 4, "C minor", 3.6, "ABa", ["A Cm | Cm | Cm | Cm | Ab | Fm | G7 | Cm", "B Ab | Cm/G | Fm | Cm | Db | Bbm/Db | Dm7b5 | G7"]);
        s.Add("vibraphone", Under(Band.Vibraphone, 2400), loud: 2, pan: -0.2, far: 0.4).Sing("Aa", 5, dance, 0.5).Play("B", "2 . 4 .", octaves: 1, force: 0.4);
        s.Add("another lamp", Band.Glass, loud: -6, pan: 0.45, far: 0.7).Play("ABa", ". . 3 .", octaves: 1, force: 0.4);
        s.Add("he breathes", Instruments.Choir, loud: 1, far: 1).Hold("AB", "23", force: 0.5).Hold("a", "234", force: 0.5);
        s.Add("contrabass", Instruments.Contrabass, loud: -6, far: 0.5).Hold("ABa", "0", force: 0.5);
        return s.Danced();
    }

    /// <summary>Muffles a part, as water does.</summary>
    static Instrument Under(Instrument played, double open) => (t, n) =>
    {
        var heard = played(t, n);
        return heard.Low(t.Drift(0.4, 2 + (int)n.Seconds).Times(open)).Low(open * 2.2).Bell(420, 5, 0.9);
    };
}
