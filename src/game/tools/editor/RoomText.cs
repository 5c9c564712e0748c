using System.Globalization;
using System.Text;
using System.Text.Json;

namespace LanternsBelow;

/// <summary>A thing and its place in a room file. "things" and "enemies" are lists, "player" and "portal" single values.</summary>
public readonly record struct PlacedThing(string List, string Name, Vector2 Place, float Turn = 0, float Scale = 1, bool IsMirrored = false);

/// <summary>The text of a room file. It knows where each word is, and changes only words: unknown parts, line breaks and comments stay as they are.</summary>
public sealed class RoomText
{
    public static readonly string[] Lists = ["things", "enemies"];

    /// <summary>A value with its quotes or brackets, and the inside of each text in it.</summary>
    sealed record Property(string Name, int From, int To, List<(int From, int To)> Texts);

    /// <summary>A word that tells a place, such as "8,7.2", and the thing that stands there.</summary>
    sealed record Word(PlacedThing Thing, int Line, int From, int To);

    readonly List<Property> properties = [];
    readonly List<Word> words = [];
    int end; // where the last property ends

    public RoomText(string text) => Text = text;

    public string Text
    {
        get;
        private set
        {
            field = value;
            Parse();
        }
    } = "";

    public IEnumerable<PlacedThing> Things => words.Select(it => it.Thing); // all things of the room, in the order of the file

    public IEnumerable<string> LinesOf(string list) => Find(list)?.Texts.Select(it => Text[it.From..it.To]) ?? [];

    /// <summary>The value of a property as it is written, without quotes; "" if it is missing.</summary>
    public string this[string name]
    {
        get
        {
            if (Find(name) is not { } it) return "";
            return Text[it.From] == '"' ? Text[(it.From + 1)..(it.To - 1)] : Text[it.From..it.To];
        }
        set => Set(name, IsText(name, value) ? $"\"{value}\"" : value);
    }

    /// <summary>Replaces the whole text.</summary>
    public void Take(string text) => Text = text;

    /// <summary>The number of the line that a thing stands in.</summary>
    public int LineOf(PlacedThing thing) => words.Find(it => it.Thing == thing)?.Line ?? -1;

    public void SetLine(string list, int line, string text)
    {
        var (from, to) = Find(list)!.Texts[line];
        if (text.Trim() == "") RemoveLine(list, line);
        else Replace(from, to, text);
    }

    public void Move(PlacedThing thing, Vector2 place)
    {
        if (words.Find(it => it.Thing == thing) is { } word) Replace(word.From, word.To, Write(place));
    }

    /// <summary>Renames a kind of thing in all lists. Returns how many lines have changed.</summary>
    public int Rename(string old, string name)
    {
        int count = 0;
        foreach (string list in Lists)
            for (int i = 0; i < LinesOf(list).Count(); i++)
            {
                string line = LinesOf(list).ElementAt(i), called = line.Split(' ')[0];
                if (called != old) continue;
                SetLine(list, i, name + line[called.Length..]);
                count++;
            }
        return count;
    }

    /// <summary>Adds a thing to the line of equal ones with the same turn and scale, or in a new line at the end.</summary>
    public void Add(PlacedThing thing)
    {
        if (!Lists.Contains(thing.List))
        {
            this[thing.List] = Write(thing.Place);
            return;
        }
        var lastOfLines = words.Where(it => it.Thing.List == thing.List).GroupBy(it => it.Line).Select(it => it.Last());
        var like = lastOfLines.FirstOrDefault(it => it.Thing with { Place = thing.Place } == thing);
        if (like != null) Replace(like.To, like.To, " " + Write(thing.Place));
        else
        {
            string turn = thing.Turn != 0 ? $" turn {Write(thing.Turn)}" : "", scale = thing.Scale != 1 ? $" scale {Write(thing.Scale)}" : "";
            AddLine(thing.List, $"{thing.Name}{turn}{scale}{(thing.IsMirrored ? " mirrored" : "")} {Write(thing.Place)}");
        }
    }

    public void AddLine(string list, string line)
    {
        if (Find(list) is not { } it) Set(list, $"[\"{line}\"]");
        else if (it.Texts.Count == 0) Replace(it.From + 1, it.From + 1, $"\"{line}\"");
        else Replace(it.Texts[^1].To + 1, it.Texts[^1].To + 1, $", \"{line}\"");
    }

    public void Remove(PlacedThing thing)
    {
        int index = words.FindIndex(it => it.Thing == thing);
        if (index < 0) return;
        if (!Lists.Contains(thing.List))
        {
            this[thing.List] = "";
            return;
        }
        var word = words[index];
        bool IsBeside(int other) => other >= 0 && other < words.Count && words[other].Thing.List == thing.List && words[other].Line == word.Line;
        var line = Find(thing.List)!.Texts[word.Line];
        if (IsBeside(index + 1)) Replace(word.From, word.To + Text[word.To..].TakeWhile(char.IsWhiteSpace).Count(), ""); // with the spaces behind it
        else if (IsBeside(index - 1)) Replace(words[index - 1].To, line.To, ""); // also the turn and scale that held only for the last
        else RemoveLine(thing.List, word.Line);
    }

    /// <summary>Changes the turn or scale of a thing. These hold for all that follow in a line, so it gets another line.</summary>
    public void Change(PlacedThing thing, PlacedThing changed)
    {
        Remove(thing);
        Add(changed);
    }

    /// <summary>Gives tiles another picture, such as "jungle/floor_boards"; "" removes stretches within them.</summary>
    public void Lay(string list, string picture, Vector2 from, Vector2 to)
    {
        string stretch = $"{Write(from)}-{Write(to)}";
        string[] lines = [.. LinesOf(list)];
        if (picture == "")
            for (int i = lines.Length - 1; i >= 0; i--)
            {
                string[] left = [.. lines[i].Split(' ').Where((it, word) => word == 0 || !IsWithin(it))];
                if (left.Length < lines[i].Split(' ').Length) SetLine(list, i, left.Length == 1 ? "" : string.Join(' ', left));
            }
        else if (lines.LastOrDefault()?.StartsWith(picture + " ", StringComparison.Ordinal) == true) SetLine(list, lines.Length - 1, $"{lines[^1]} {stretch}");
        else AddLine(list, $"{picture} {stretch}");

        bool IsWithin(string laid) =>
            Array.ConvertAll(laid.Split('-'), it => ReadPlace(it)!.Value) is [var first, var last] && Vector2.Max(first, from) == first
                && Vector2.Min(last, to) == last;
    }

    /// <summary>Sets the corners of the floor. The lower left one is always 0,0: if it has moved, all places are changed instead.</summary>
    public void SetFloor(Vector2[] corners)
    {
        var corner = LineHelper.GetMinRect(corners).Min;
        this["floor"] = WriteFloor([.. corners.Select(it => it - corner)]);
        if (corner == default) return;
        foreach (var thing in Things.ToArray()) Move(thing, thing.Place - corner);
        foreach (string tiles in (string[])["floorTiles", "wallTiles"])
            for (int i = 0; i < LinesOf(tiles).Count(); i++)
            {
                string[] line = LinesOf(tiles).ElementAt(i).Split(' '); // a picture and its stretches, such as "jungle/floor_boards 2,3-5,3"
                for (int word = 1; word < line.Length; word++)
                    line[word] = string.Join('-', line[word].Split('-').Select(end => Write(ReadPlace(end)!.Value - corner)));
                SetLine(tiles, i, string.Join(' ', line));
            }
        for (int i = 0; i < LinesOf("doors").Count(); i++)
            if (DoorLine.Read(LinesOf("doors").ElementAt(i)) is { From: not null } door)
                SetLine("doors", i, door.Moved(-(int)(door.IsLevel ? corner.X : corner.Y)).ToString());
    }

    public static string Write(Vector2 place) => $"{Write(place.X)},{Write(place.Y)}";
    static string Write(float number) => MathF.Round(number, 3).ToString("0.###", CultureInfo.InvariantCulture);

    /// <summary>Writes the corners of a floor as "16x9" or "13x13 cut 3", or all of them.</summary>
    public static string WriteFloor(Vector2[] corners)
    {
        var size = LineHelper.GetMinRect(corners).Max;
        string plain = $"{size.X}x{size.Y}";
        for (int steps = 0; steps < Math.Min(size.X, size.Y) / 2; steps++)
            if (corners.Length == 4 + 8 * steps && corners.ToHashSet().SetEquals(RoomFile.Octagon(size, steps)))
                return steps == 0 ? plain : $"{plain} cut {steps}";
        return string.Join(' ', corners.Select(Write));
    }

    /// <summary>Removes a line with its quotes, and the comma before it, or the one behind the first line.</summary>
    void RemoveLine(string list, int line)
    {
        var texts = Find(list)!.Texts;
        if (line > 0) Replace(texts[line - 1].To + 1, texts[line].To + 1, "");
        else if (texts.Count > 1) Replace(texts[0].From - 1, texts[1].From - 1, "");
        else Replace(texts[0].From - 1, texts[0].To + 1, "");
    }

    void Set(string name, string value)
    {
        if (Find(name) is { } it) Replace(it.From, it.To, value);
        else Replace(end, end, $",\n  \"{name}\": {value}");
    }

    /// <summary>Tells whether a value has quotes: numbers, booleans, lists and objects have none.</summary>
    bool IsText(string name, string value) =>
        Find(name) is { } it ? Text[it.From] == '"'
            : !(value is ['{' or '[', ..] or "true" or "false" || float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out _));

    void Replace(int from, int to, string text) => Text = string.Concat(Text.AsSpan(0, from), text, Text.AsSpan(to));

    Property? Find(string name) => properties.Find(it => it.Name == name);

    /// <summary>Finds the place of each word. The text was read as a room before, so it is valid.</summary>
    void Parse()
    {
        properties.Clear();
        words.Clear();
        byte[] bytes = Encoding.UTF8.GetBytes(Text);
        Utf8JsonReader reader = new(bytes, new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
        reader.Read();
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            string name = reader.GetString()!;
            reader.Read();
            int from = At(reader.TokenStartIndex);
            int depth = reader.CurrentDepth;
            List<(int, int)> texts = [];
            // reads a list or an object to its end
            while (reader.TokenType is JsonTokenType.StartArray or JsonTokenType.StartObject || reader.CurrentDepth > depth)
                if (reader.Read() && reader.TokenType == JsonTokenType.String) texts.Add((At(reader.TokenStartIndex) + 1, At(reader.BytesConsumed) - 1));
            end = At(reader.BytesConsumed);
            properties.Add(new(name, from, end, texts));
        }
        foreach (string list in Lists)
            for (int i = 0; i < (Find(list)?.Texts.Count ?? 0); i++) ReadLine(list, i);
        foreach (string alone in (string[])["player", "portal"])
            if (Find(alone) is { } it && ReadPlace(this[alone]) is { } place) words.Add(new(new(alone, alone, place), 0, it.From + 1, it.To - 1));

        int At(long at) => Encoding.UTF8.GetCharCount(bytes, 0, (int)at);
    }

    /// <summary>
    /// Finds the places in a line such as "Chair 2,3 turn 90 4,3 5,3": a chair, and two more that are turned. What is said about a thing holds for all places
    /// that follow; only a new scale ends "mirrored", and "mirrored" once more ends it too.
    /// </summary>
    void ReadLine(string list, int line)
    {
        var (from, to) = Find(list)!.Texts[line];
        string before = "";
        PlacedThing thing = new(list, "", default); // as the words so far describe it
        for (int at = from; at < to;)
        {
            while (at < to && Text[at] == ' ') at++;
            int begin = at;
            while (at < to && Text[at] != ' ') at++;
            string word = Text[begin..at];
            if (word == "") continue;
            if (thing.Name == "") thing = thing with { Name = word };
            else if (before == "turn") thing = thing with { Turn = float.Parse(word, CultureInfo.InvariantCulture) };
            else if (before == "scale") thing = thing with { Scale = float.Parse(word, CultureInfo.InvariantCulture), IsMirrored = false };
            else if (word == "mirrored") thing = thing with { IsMirrored = !thing.IsMirrored };
            else if (ReadPlace(word) is { } place) words.Add(new(thing with { Place = place }, line, begin, at));
            before = before is "turn" or "scale" ? "" : word;
        }
    }

    static Vector2? ReadPlace(string word) =>
        word.Split(',') is [var x, var y] && float.TryParse(x, NumberStyles.Float, CultureInfo.InvariantCulture, out float right)
            && float.TryParse(y, NumberStyles.Float, CultureInfo.InvariantCulture, out float up) ? new(right, up) : null;
}
