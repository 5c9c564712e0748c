using System.Runtime.CompilerServices;

namespace Sound.Music;

/// <summary>
/// A piece in sections that are named by letters, such as <c>"ABaCb"</c>. A small letter has the chords of its large one, unless it brings its own.
/// Its parts say in which sections they play what, so that nobody counts bars.
/// </summary>
public sealed class Form
{
    readonly Score score;
    readonly Dictionary<char, (int From, int To)> sections = [];

    /// <param name="chords">a letter, and what belongs to it: <c>"A Gm | Gm | D7 | Gm"</c></param>
    public Form(string name, double beatsPerMinute, int beatsPerBar, string key, double hall, string order, string[] chords, [CallerFilePath] string file = "")
    {
        string ChordsOf(char letter) => (chords.FirstOrDefault(it => it[0] == letter) ?? chords.Single(it => it[0] == char.ToUpperInvariant(letter)))[2..];
        score = new Score(name, beatsPerMinute, beatsPerBar, key, hall, string.Join('|', order.Select(ChordsOf)), file: file);
        int bar = 1;
        foreach (char letter in order)
        {
            int length = ChordsOf(letter).Count(it => it == '|') + 1;
            sections[letter] = (bar, bar + length - 1);
            bar += length;
        }
    }

    public Voice Add(string part, Instrument instrument, double loud, double pan = 0, double far = 0.4) => new(this, score.Add(part, instrument, loud, pan, far));

    /// <summary>Lets the piece be played quicker and slower: gives shares of its tempo for the beginnings of sections.</summary>
    public Form Pace(params (char Section, double Share)[] points)
    {
        score.Pace([.. points.Select(it => (sections[it.Section].From, it.Share)), (score.Bars, points[0].Share)]);
        return this;
    }

    /// <inheritdoc cref="Score.Danced"/>
    public Form Danced()
    {
        score.Danced();
        return this;
    }

    /// <summary>Fits a long note to a minor or diminished chord that does not belong to the key: it moves to the chord's nearest tone. All other notes stay.</summary>
    Played Bend(Played note)
    {
        var chord = score.Chords.Last(it => it.Beat <= note.Beat + 0.001);
        string kind = chord.Symbol.Split('/')[0].TrimStart('A', 'B', 'C', 'D', 'E', 'F', 'G').TrimStart('#', 'b');
        int[] tones = [.. chord.Voices.Select(it => it % 12)];
        bool isKnown = tones.All(tone => Enumerable.Range(1, 7).Any(step => (score.Tonic(4) + Notation.Step($"{step}", score.Minor)) % 12 == tone));
        if (note.Beats < 1 || isKnown || kind is not ("m" or "dim")) return note;
        return note with { Midi = new[] { 0, -1, 1, -2, 2, -3, 3 }.Select(change => note.Midi + change).First(midi => tones.Contains(midi % 12)) };
    }

    public static implicit operator Score(Form form) => form.score;

    /// <summary>A part that is written section by section, not by the numbers of bars. <see cref="Part"/> explains the notation.</summary>
    public sealed class Voice(Form form, Part part)
    {
        /// <summary>Plays a tune at the beginning of each section. Where a chord does not belong to the key, long notes are fitted to it.</summary>
        /// <param name="late">bars after the beginning</param>
        public Voice Sing(string letters, int octave, string tune, double force = 0.6, int up = 0, int late = 0) => Each(letters, (from, _) =>
        {
            int first = part.Notes.Count;
            part.Melody(from + late, octave, tune, force, up);
            if (up == 0)
                for (int i = first; i < part.Notes.Count; i++) part.Notes[i] = form.Bend(part.Notes[i]);
        });

        /// <summary>Repeats a figure over the chords.</summary>
        /// <param name="then">the figure for the second half of each section; null if it is the same</param>
        public Voice Play(string letters, string figure, int octaves = 0, double force = 0.6, string? then = null) =>
            Halves(letters, figure, then, (from, to, line) => part.Figure(from, to, line, octaves, force));

        /// <param name="then"><inheritdoc cref="Play" path="/param[@name='then']"/></param>
        public Voice Beat(string letters, string line, int midi = 39, string? then = null) => Halves(letters, line, then, (from, to, beats) => part.Beat(from, to, beats, midi));

        public Voice Hold(string letters, string voices, int octaves = 0, double force = 0.5) => Each(letters, (from, to) => part.Pad(from, to, voices, octaves, force));

        /// <summary>Plays one unbroken sound from the first of these sections to the end of the last.</summary>
        public Voice Fill(char first, char last, double force = 0.6)
        {
            part.Texture(form.sections[first].From, form.sections[last].To, force);
            return this;
        }

        /// <summary>Sets how many decibels louder or softer the part is in a section; it changes within a bar.</summary>
        public Voice Arc(params (char Section, double Loud)[] points)
        {
            part.Course([.. points.SelectMany(it => new[] { (form.sections[it.Section].From, it.Loud), (form.sections[it.Section].To, it.Loud) })]);
            return this;
        }

        Voice Halves(string letters, string first, string? then, Action<int, int, string> play) => Each(letters, (from, to) =>
        {
            int middle = then == null ? to : (from + to) / 2;
            play(from, middle, first);
            if (then != null) play(middle + 1, to, then);
        });

        Voice Each(string letters, Action<int, int> play)
        {
            foreach (char letter in letters) play(form.sections[letter].From, form.sections[letter].To);
            return this;
        }
    }
}
