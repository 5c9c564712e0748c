using Sound.Music;
using Sound.Synth;

namespace Sound.Tracks;

/// <summary>
/// The music of R'lyeh: the waltz of the mansion, heard through water. All bars last equally long, since the game adds the slow pulse of the sleeper on the first beats of some.
/// In a fight it has four beats, and the trumpet no mute. Notation: see Part.cs.
/// </summary>
public static class Rlyeh
{
    const string
        Second = "5 _ 3 | 1 _ 2 | 3 _ 5 | 4 _ _ | 6 _ 4 | 2 _ 3 | 2 #7, 2 | 1 _ _", Under = "Gm | Gm | Eb | Cm | Cm | D7 | D7 | Gm",
        Leans = "Gm | Bbm/Db | Em | Gm/D | Ebm/Bb | Bm | D7 | D7b9",
        Four = "5 _ _ 3 1 _ 2 _ | 3 _ _ 5 4 _ _ _ | 6 _ _ 4 2 _ 3 _ | 2 _ #7, _ 1 _ . . | 5 _ 5 3 1 _ 2 _ | 3 _ 5 _ 1' _ _ _ | 6 _ 4 _ 2 _ 4 _ | 2 _ #7, _ 1 _ . .",
        UnderFour = "Gm | Eb | Cm | D7 | Gm | Eb | Cm | D7";

    /// <summary>The tempo at which four beats take the time of three.</summary>
    const double Quick = 92 * 4 / 3.0;

    /// <summary>The bar at which the dinner music becomes a dance, twice as quick.</summary>
    const int TheClothGoes = 25;

    public static Func<Score>[] All => [Ball, Promenade, SeaAbove, Fight, Hand, HeadOfTheTable];

    /// <summary>The decks: the waltz by the whole band, heard through water.</summary>
    static Score Ball()
    {
        const string leans = "Gm | Gm | Bbm/Db | Bbm/Db | Em | Em | Gm/D | D7 | Eb7 | Eb7 | Ebm/Bb | Ebm/Bb | Bm | Bm | D7 | D7b9";
        var s = new Score("explore_rlyeh_1", beatsPerMinute: 92, beatsPerBar: 3, "G minor", hall: 4, chords: string.Join('|', Mansion.Waltz, Mansion.Waltz, leans, Mansion.Waltz));

        s.Add("violin", Drowned(Salon.Violin), loud: 0, pan: -0.2, far: 0.6).Melody(1, 4, Mansion.Tune, 0.65).Melody(17, 5, Mansion.Tune, 0.6).Melody(49, 5, Mansion.Tune, 0.65);
        s.Add("trumpet", Drowned(Salon.MutedTrumpet), loud: -2, pan: 0.25, far: 0.6).Melody(17, 4, Mansion.Tune, 0.6).Melody(49, 4, Mansion.Tune, 0.65);
        s.Add("piano", Drowned(Salon.Piano), loud: 0, pan: -0.05, far: 0.6).Figure(from: 1, to: 32, "0 2+3 2+3", force: 0.6).Figure(33, 48, "0 _ _ | . 2+3 .", force: 0.5)
            .Figure(49, 64, "0 2+3 2+3", force: 0.6);
        s.Add("bass", Drowned(Instruments.Pizzicato), loud: 0, far: 0.5).Figure(1, 32, "0 . .", force: 0.7).Figure(49, 64, "0 . .", force: 0.7);
        s.Add("clarinet", Drowned(Instruments.Clarinet), loud: -4, pan: 0.4, far: 0.6).Figure(17, 32, ". 4 3", force: 0.5).Figure(49, 64, ". 4 3", force: 0.55);
        s.Add("voice", Salon.Voice, loud: 1, pan: 0.3, far: 0.8)
            .Melody(33, 4, "5 _ _ | 3 _ _ | b5 _ _ | 3 _ _ | #6 _ _ | #3 _ _ | 5 _ _ | 2 _ _ | 6 _ _ | 1' _ _ | 6 _ _ | 3 _ _ | #3 _ _ | #7, _ _ | 2 _ _ | 4 _ .", 0.5);
        s.Add("choir", Instruments.Choir, loud: 0, far: 1).Pad(from: 33, to: 48, "234", force: 0.55).Course((Bar: 33, Loud: -7), (41, 0), (48, -5));
        s.Add("metal", Instruments.BowedMetal, loud: -13, pan: -0.5, far: 0.8).Melody(13, 4, "b5 _ _ | _ _ _ | _ _ _").Melody(37, 4, "#6 _ _ | _ _ _ | _ _ _ | _ _ _")
            .Melody(60, 4, "b5 _ _ | _ _ _ | _ _ _ | _ _ .");
        s.Add("contrabass", Instruments.Contrabass, loud: -9, far: 0.4).Pad(17, 64, "0", force: 0.6);
        s.Add("water", Salon.Surf, loud: -18, far: 0.5).Texture(from: 1, to: 64);
        return s.Danced();
    }

    /// <summary>Muffles a part, now more, now less, as a swell does.</summary>
    static Instrument Drowned(Instrument played) => (t, n) =>
    {
        var heard = played(t, n);
        return heard.Low(t.Drift(0.45, 2 + (int)n.Seconds).Times(factor: 1100)).Low(2600).Bell(420, 5, 0.9);
    };

    static Score Promenade()
    {
        var s = new Form("explore_rlyeh_2", 92, 3, "G minor", 4, "ABaCbDcd", ["A " + Under + "|" + Under, "B " + Leans, "C Bb | Bb | Eb | Eb | Gm | Cm | D7 | D7", "D " + Under,
            "c Eb | Eb | Bb | Bb | Cm | Gm | D7 | D7"]);
        s.Add("clarinet", Drowned(Instruments.Clarinet), loud: -3, pan: -0.2, far: 0.5).Sing("A", 4, Second, 0.6).Sing("a", 4, Second, 0.6, late: 8).Sing("D", 4, Second, 0.6)
            .Play("d", ". 4 3", force: 0.45);
        s.Add("violin", Drowned(Salon.Violin), loud: 0, pan: 0.2, far: 0.6).Sing("a", 5, Second, 0.6).Sing("A", 5, Second, 0.5, late: 8)
            .Sing("C", 4, "3 _ 5 | 7 _ 5 | 6 _ 1' | 6 _ . | 5 _ 3 | 4 _ 6 | 5 _ #7 | 2' _ .", 0.6)
            .Sing("c", 4, "3' _ 1' | 6 _ 5 | 7 _ 5 | 3 _ . | 6 _ 4 | 5 _ 3 | 2 _ #7 | 2' _ .", 0.6)
            .Sing("d", 4, "1' _ 2' | 3' _ 1' | 6 _ 1' | 4' _ 3' | 6 _ 4 | 2 _ 4 | #7 _ 2' | 1' _ .", 0.6);
        s.Add("piano", Drowned(Salon.Piano), loud: 1.5, pan: -0.05, far: 0.5).Play("AaCD", "0 2+3 2+3", force: 0.55).Play("B", "0 _ _ | . 3 .", force: 0.45)
            .Play("b", "0 _ 3 | . 2 .", force: 0.45).Play("c", "0 . 2+3 | 0 3 4", force: 0.55).Play("d", "0 2+3 4 | 0 . 2+3", force: 0.55);
        s.Add("trumpet", Drowned(Salon.MutedTrumpet), loud: -3, pan: 0.35, far: 0.7).Sing("d", 4, "1 _ 5 | 3 _ _ | 6 _ 3 | 4 _ _ | 1 _ 4 | 2 _ _ | #7, _ 2 | 1 _ .", 0.55)
            .Sing("c", 4, "1 _ _ | 3 _ 1 | 5 _ _ | 3 _ . | 1 _ _ | 3 _ 5, | 4 _ _ | 2 _ .", 0.5);
        s.Add("voice", Salon.Voice, loud: -1, pan: -0.35, far: 0.85).Sing("B", 4, "5 _ _ | b5 _ _ | #6 _ _ | 5 _ _ | b6 _ _ | #3 _ _ | 2 _ _ | #7, _ .", 0.5)
            .Sing("b", 4, "3 _ _ | 1 _ _ | 5 _ #3 | 1' _ _ | 3 _ _ | 5 _ #3 | #7 _ _ | 4 _ .", 0.5);
        s.Add("the triangle that is missing", Band.Celesta, loud: -12, pan: 0.5, far: 0.6).Play("Aa", ". . . | . . . | . . 8", force: 0.35);
        s.Add("bass", Drowned(Instruments.Pizzicato), loud: 1.5, far: 0.4).Play("AaCcDd", "0 . .", force: 0.65);
        s.Add("choir", Instruments.Choir, loud: -5, far: 1).Hold("Bbc", "234", force: 0.5);
        s.Add("contrabass", Instruments.Contrabass, loud: -10, far: 0.4).Hold("BCbcd", "0", force: 0.5);
        s.Add("water", Salon.Surf, loud: -19, far: 0.5).Fill('A', 'd');
        return s;
    }

    /// <summary>The slabs: what is left of the waltz, between one pulse and the next.</summary>
    static Score SeaAbove()
    {
        var s = new Form("explore_rlyeh_3", 92, 3, "G minor", 6, "ABCabcD",
            ["A Gm | Gm | Gm | Eb | Eb | Eb | Cm | Cm | Cm | D7 | D7 | D7", "B Bbm/Db | Bbm/Db | Bbm/Db | Em | Em | Em | Gm/D | Gm/D | Gm/D",
                "C Ebm/Bb | Ebm/Bb | Ebm/Bb | Bm | Bm | Bm | D7 | D7 | D7b9", "D Gm | Gm | Gm | Eb | Eb | Eb | D7 | D7 | D7"]);
        s.Add("celesta", Band.Celesta, loud: 0, pan: 0.3, far: 0.6).Sing("A", 5, "5 _ 3 | 1 _ _ | . . . | 3 _ 5 | 6 _ _ | . . . | 6 _ 4 | 3 _ _ | . . . | 2 #7, 2 | 4 _ _", 0.45)
            .Sing("a", 5, "5 _ 3 | 1 _ 2 | 3 _ _ | . . . | . . 5 | 4 _ _ | 6 _ 4 | 2 _ 3 | . . . | 2 #7, 2 | 1 _ _", 0.45);
        s.Add("pipe", Salon.Pipe, loud: 0, pan: -0.25, far: 0.8).Sing("B", 4, "3 _ _ | b5 _ _ | _ _ . | #6 _ _ | 1 _ _ | _ _ . | 5 _ _ | 3 _ _ | _ _ .", 0.55)
            .Sing("b", 5, "3 _ _ | b5 _ _ | _ _ . | #6 _ _ | 1 _ _ | _ _ . | 5 _ _ | 3 _ _ | _ _ .", 0.45)
            .Sing("D", 4, "5 _ 3 | 1 _ _ | _ _ . | 3 _ 5 | 6 _ _ | _ _ . | 2 #7, 2 | 1 _ _ | _ _ .", 0.5);
        s.Add("a violin, from below", Drowned(Salon.Violin), loud: -2, pan: 0.1, far: 0.8)
            .Sing("a", 4, "5 _ 3 | 1 _ 2 | 3 _ _ | 3 _ 5 | 6 _ 5 | 3 _ _ | 6 _ 4 | 3 _ 4 | 1 _ _ | 2 #7, 2 | 4 _ 2 | 5 _ .", 0.5)
            .Sing("b", 4, "5 _ 3 | 1 _ 2 | 3 _ _ | 6 _ 4 | 2 _ 3 | 4 _ _ | 5 _ 3 | 1 _ 2 | 3 _ .", 0.5)
            .Sing("D", 5, "5 _ 3 | 1 _ 2 | 3 _ _ | 6 _ 5 | 3 _ 1 | 6, _ _ | 2 #7, 2 | 4 _ 2 | #7, _ .", 0.45);
        s.Add("saw", Salon.MusicalSaw, loud: -5, pan: 0.5, far: 0.85).Sing("Cc", 4, "b6 _ _ | 3 _ _ | _ _ . | #3 _ _ | #6 _ _ | _ _ . | 5 _ _ | #7 _ _ | _ _ .", 0.55);
        s.Add("drowned choir", Instruments.Choir, loud: 0, far: 1).Hold("BCbc", "234", force: 0.55).Hold("aD", "12", force: 0.45);
        s.Add("cello", Soloists.Cello, loud: -4, pan: -0.1, far: 0.5)
            .Sing("A", 2, "1 _ _ | _ _ _ | _ _ . | 6, _ _ | _ _ _ | _ _ . | 4 _ _ | _ _ _ | _ _ . | 5 _ _ | _ _ _ | _ _ .", 0.5)
            .Sing("CaD", 3, ". . . | . 3 1 | 5, _ _ | _ _ . | . . . | . 5 3 | 1 _ _ | _ _ .", 0.5);
        s.Add("bubbles", Instruments.MusicBox, loud: -12, pan: -0.5, far: 0.7).Play("AbD", ". . . | . 1 . | . . 3 | . . . | 2 . . | . 4 .", octaves: 2, force: 0.3);
        s.Add("depth", Instruments.Contrabass, loud: -8, far: 0.5).Hold("ABCabcD", "0", force: 0.55);
        s.Add("water", Salon.Surf, loud: -19, far: 0.5).Fill('A', 'D');
        return s;
    }

    static Score Fight()
    {
        const string
            turned = "1' _ _ 5 3 _ 5 _ | 6 _ _ 3 1 _ _ _ | 4 _ _ 6 1' _ 6 _ | #7 _ 5 _ 2 _ . . | 5 _ 5 1' 3' _ 1' _ | 6 _ 3' _ 1' _ _ _ | 1' _ 6 _ 4 _ 6 _ | 5 _ 2 _ #7, _ . .",
            runs = "1 3 5 3 1' _ 5 _ | 6 3 1 3 6 _ _ _ | 4 6 1' 6 4' _ 1' _ | #7 5 4 2 #7, _ . . | 3' 1' 5 1' 3 _ 5 _ | 1' 6 3 6 1' _ _ _ | 6 4 1 4 6 _ 1' _ | 2' #7 5 4 2 _ . .";
        var s = new Form("fight_rlyeh", Quick, 4, "G minor", 1.4, "ABaCbDcd", ["A " + UnderFour, "B Bb | F7 | Gm | D7 | Eb | Cm | D7 | D7",
            "C " + Leans, "b Gm | Bb | Eb | F7 | Gm | Cm | Eb | D7",
            "D " + UnderFour, "c Ebm/Bb | Bm | Gm | Bbm/Db | Em | Gm/D | D7 | D7b9"]);
        s.Add("trumpet", Band.Cornet, loud: 2, pan: 0.2, far: 0.2).Sing("A", 4, Four, 0.8).Sing("D", 4, turned, 0.75).Sing("d", 5, Four, 0.75)
            .Play("b", "3 _ _ 4 5 _ 4 _ | 4 _ 3 _ 2 _ . .", force: 0.75)
            .Sing("B", 4,
                "3 _ _ 5 7 _ 5 _ | 7 _ _ 2' 5 _ . . | 5 _ _ 3 1' _ 5 _ | #7 _ _ 5 4 _ . . | 6 _ _ 1' 3' _ 1' _ | 6 _ _ 4 1 _ . . | 2 _ #7, _ 2 _ 4 _ | #7 _ 5 _ 4 _ 2 _", 0.8);
        s.Add("violin", Salon.Violin, loud: -1, pan: -0.2, far: 0.3).Sing("a", 4, turned, 0.75).Sing("D", 4, Four, 0.75).Sing("d", 4, runs, 0.75)
            .Play("c", "5 _ 4 _ 3 _ 4 _ | 2 _ 3 _ 4 _ 5 _", force: 0.75)
            .Sing("C", 4,
                "1 _ 3 _ 5 _ 3 _ | b2 _ 3 _ b5 _ 3 _ | #6, _ 1 _ #3 _ 1 _ | 5, _ 1 _ 3 _ 5 _ | b6 _ 3 _ 1 _ 3 _ | #3 _ #7, _ #6 _ #3 _ | 5 _ #7 _ 2' _ #7 _ | 4' _ 3' _ 1' _ #7 _",
                0.75);
        s.Add("piano", Salon.Piano, loud: 2, pan: -0.1, far: 0.2).Play("AD", "0 2+3+4 0 2+3+4", force: 0.75).Play("a", "0 . 2+3 4 . 2+3 . 4", force: 0.75)
            .Play("d", "0+2 . 3+4 . 0+3 . 2+4 3", force: 0.75)
            .Play("B", "0 . 2+3 . 0 . 2+3 4", force: 0.75).Play("b", "0 2 3 4 3 2 3+4 .", force: 0.7).Play("C", "0+2 . . 0+3 . . 0+4 .", force: 0.75)
            .Play("c", "0+4 . 0+3 . . 0+2 . .", force: 0.75);
        s.Add("bass", Instruments.Pizzicato, loud: 4, pan: 0.1, far: 0.2).Play("ABD", "0 . 0 . 2 . 0 .", force: 0.8).Play("abd", "0 . . 0 . 2 1 .", force: 0.8);
        s.Add("low bows", Instruments.Spiccato, loud: 6, pan: 0.25, far: 0.3).Play("BD", "0 . 0 0 . 0 0 .", force: 0.75).Play("abd", "0 0 . 0 . 0 0 0", force: 0.75)
            .Play("Cc", "0 0 . 0 0 . 0 0", force: 0.8);
        s.Add("snare", Percussion.Snare, loud: 2, pan: 0.15, far: 0.25).Beat("AB", ". . x . . . x o").Beat("abD", ". o x . o . x x").Beat("d", "o . x o . x x o")
            .Beat("Cc", "o o x o o x o x");
        s.Add("drums", Instruments.Taiko, loud: 6, far: 0.35).Beat("ABD", "X . . . x . x .").Beat("abd", "X . . x . . X .").Beat("C", "X . . X . . X .")
            .Beat("c", "X . x . . X . x");
        s.Add("cymbal", Percussion.Cymbal, loud: -14, pan: -0.3, far: 0.35).Beat("ACDc", "X . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .");
        s.Add("choir", Instruments.Choir, loud: -2, far: 0.85).Hold("CcDd", "234", force: 0.65);
        s.Add("contrabass", Instruments.Contrabass, loud: -8, far: 0.3).Hold("BCbcDd", "0", force: 0.6);
        return s.Danced();
    }

    /// <summary>The fight with the Hand, a master: only strings, and more of them as the piece goes on.</summary>
    static Score Hand()
    {
        var s = new Form("master_rlyeh_professor", Quick, 4, "G minor", 2.4, "ABCaDbcd",
            ["A " + UnderFour, "B Gm | Gm | Ebm/Gb | Ebm/Gb | Bm/F# | Bm/F# | D7 | D7", "C " + Leans, "D " + UnderFour]);
        s.Add("contrabasses", Instruments.Contrabass, loud: -2, far: 0.3).Play("AaD", "0 _ . 0 _ . 0 .", force: 0.75).Play("Bb", "0 _ _ _ 0 _ 0 .", force: 0.75)
            .Play("Cc", "0 _ . . 0 _ . .", force: 0.75).Play("d", "0 . 0 . 0 . 0 0", force: 0.75);
        s.Add("low bows", Instruments.Spiccato, loud: 5, pan: 0.25, far: 0.25).Play("ABCaDbcd", "0 . 0 0 . 0 0 .", force: 0.8, then: "0 0 . 0 0 . 0 0");
        s.Add("celli", Instruments.Cello, loud: 1, pan: 0.3, far: 0.3).Sing("A", 3, Four, 0.75)
            .Sing("B", 3,
                "1 _ _ _ 5 _ _ _ | 3 _ _ _ 1 _ . . | b6 _ _ _ 3 _ _ _ | 1 _ _ _ b6, _ . . | #3 _ _ _ #7, _ _ _ | #6 _ _ _ #3 _ . . | 5 _ _ _ #7 _ _ _ | 2' _ _ _ #7 _ . .", 0.8)
            .Play("aD", "1 _ 2 _ 3 _ 2 _", octaves: -1, force: 0.7);
        s.Add("violas", Instruments.Spiccato, loud: 4, pan: 0.05, far: 0.3).Play("BCaDbcd", "1 2 1 3 1 2 1 4", octaves: -1, force: 0.7, then: "1 3 2 4 . 3 2 3");
        s.Add("second violins", Instruments.Spiccato, loud: 3, pan: -0.2, far: 0.3).Play("CDbcd", "3 4 2 4 3 4 2 4", force: 0.7);
        s.Add("first violins", Salon.Violin, loud: 1, pan: -0.35, far: 0.25).Sing("a", 4, Four, 0.8).Sing("D", 5, Four, 0.8).Sing("d", 5, Four, 0.85)
            .Sing("Cc", 5,
                "1 _ _ _ _ _ 3 _ | b2 _ _ _ _ _ 3 _ | #3 _ _ _ _ _ #6 _ | 5 _ _ _ _ _ 3 _ | b6 _ _ _ _ _ 3 _ | #6 _ _ _ _ _ #3 _ | 5 _ _ _ #7 _ _ _ | 2' _ _ _ 4' _ . .", 0.8);
        s.Add("viola", Soloists.Viola, loud: 0, pan: 0.1, far: 0.3)
            .Sing("b", 4,
                "1 _ _ 3 5 _ _ _ | 3 _ _ _ 1 _ . . | b6 _ _ 3 1' _ _ _ | 3 _ _ _ b6, _ . . | #3 _ _ #6 #7 _ _ _ | #6 _ _ _ #3 _ . . | 5 _ _ #7 2' _ _ _ | #7 _ _ _ 5 _ . .", 0.8);
        s.Add("all breathe", Instruments.Tremolo, loud: -3, far: 0.6).Hold("BCbcd", "234", force: 0.7);
        return s;
    }

    /// <summary>The fight with the Head of the Table, a master: polite dinner music, and then a dance band.</summary>
    static Score HeadOfTheTable()
    {
        const string menuet = "1 _ 3 | 5 _ 3 | 6 _ 4 | 2 _ _ | 7, _ 2 | 4 _ 2 | 3 2 1 | 1 _ .",
            under = "G | G | C | Am | D7 | D7 | D7 | G",
            wrong = "Gm | Ebm/Gb | Bm/F# | Gm | Cm | Bbm/Db | D7 | D7";
        var s = new Form("master_rlyeh_ghoul", 92, 3, "G major", 1.6, "ABaCbDcdEe",
            ["A " + under, "B Em | Bm | C | G | Am | Em | D7 | D7", "C " + wrong, "D Gm | Gm | Eb | Eb | Cm | Cm | D7 | D7", "E " + wrong]);
        s.Add("spoons on glasses", Band.Celesta, loud: 1, pan: 0.35, far: 0.25).Sing("Aa", 5, menuet, 0.55).Play("B", "2 3 4", octaves: 1, force: 0.45)
            .Play("b", "4 2 3", octaves: 1, force: 0.45).Play("DE", "2 3 4", octaves: 1, force: 0.5).Play("de", "4 3 2", octaves: 1, force: 0.5);
        s.Add("violin", Salon.Violin, loud: 0, pan: -0.2, far: 0.3).Sing("a", 4, menuet, 0.7)
            .Sing("b", 4, "3' _ 1' | 7 _ 5 | 1' _ 6 | 3' _ 2' | 4' _ 2' | 3' _ 1' | 7 _ 2' | 4' _ .", 0.7)
            .Sing("d", 5, "b3' 1' 5 | b3 5 1' | 1' b6 b3 | b6 1' b3' | b6 4 1 | 4 b6 1' | 2 4 7 | 2' 7 4", 0.8)
            .Sing("e", 5, "1' 5 b3 | 1' _ b6 | 7 3 5 | b3' _ 1' | 1' b6 4 | b3' _ 1' | 4 2 7 | 2' 7 4", 0.8)
            .Sing("B", 4, "6 _ 3 | 7 _ 5 | 1' _ 6 | 5 _ 3 | 2 _ 6 | 5 _ 3 | 4 _ 2 | 7, _ .", 0.7)
            .Sing("D", 5, "1 b3 5 | 1' 5 b3 | b6 1' b3' | 1' b6 b3 | 4 b6 1' | b6 4 1 | 2 4 6 | 1' 6 4", 0.8)
            .Sing("E", 5, "5 _ b3 | b6 _ 3 | 7, _ 3 | 5 _ _ | 4 _ 1' | b5 _ b3 | 2 4 6 | 1' 6 4", 0.8);
        s.Add("viola", Soloists.Viola, loud: -5, pan: 0.1, far: 0.35).Play("ABab", ". 3 3", force: 0.5).Play("CE", "2 3 4", force: 0.6).Play("ce", "4 3 2", force: 0.6);
        s.Add("bass", Instruments.Pizzicato, loud: 1, pan: 0.05, far: 0.25).Play("ABab", "0 . .", force: 0.6).Play("CcDdEe", "0 . 0", force: 0.8);
        s.Add("trumpet", Band.Cornet, loud: 1, pan: 0.3, far: 0.3).Sing("C", 4, "1 _ b3 | 5 _ _ | 5 _ 7 | 1' _ _ | #1 _ 3 | 5 _ b3 | 4 _ 1' | 2' _ .", 0.8)
            .Sing("c", 4, "5 _ b3 | 1' _ _ | 3 _ 7 | b3 _ _ | 4 _ b6 | 4 _ b7 | 2 _ 4 | 7 _ .", 0.8)
            .Sing("e", 4, "5 _ 1' | b6 _ _ | 7 _ 3' | 1' _ _ | 4 _ b6 | b3 _ 5 | 4 _ 2 | 7 _ .", 0.85)
            .Sing("E", 4, "1 _ b3 | 5 _ _ | 5 _ 7 | 1' _ _ | #1 _ 3 | 5 _ b3 | 4 _ 1' | 2' _ .", 0.85);
        s.Add("low bows", Instruments.Spiccato, loud: 5, pan: 0.25, far: 0.3).Play("CcDdEe", "0 0 0 0 0 0", force: 0.75);
        s.Add("drums", Instruments.Taiko, loud: 2, far: 0.35).Beat("CDE", "X . x . x . | X . x . X x").Beat("cde", "X . x x . x | X . x X . x");
        s.Add("snare", Percussion.Snare, loud: -4, pan: -0.15, far: 0.25).Beat("DdEe", ". . x . x o");
        s.Add("guests", Instruments.Choir, loud: -2, far: 0.85).Hold("CcEe", "234", force: 0.65);
        s.Add("contrabass", Instruments.Contrabass, loud: -9, far: 0.3).Hold("CcDdEe", "0", force: 0.6);
        return ((Score)s).Pace((1, 1), (TheClothGoes, 1), (TheClothGoes, 2)).Danced();
    }
}
