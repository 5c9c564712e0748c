using System.Text.RegularExpressions;
using LanternsBelow;
using LanternsBelow.Localization;

/// <summary>
/// Notes what a player sees, reads, hears and feels during an act of play, such as "Detective, MouseLeft, R". It uses names that stay the same when words, numbers
/// or chance change. What was there before the act is left out; where the act names only a hero, all that is read and heard is noted.
/// </summary>
sealed class Senses(string act)
{
    readonly bool isOnlyPresence = !act.Contains(',');
    static readonly char[] digits = [.. "0123456789_"];
    static LocalizationTexts names = new("name");
    static Dictionary<(string Sheet, int X, int Y), string> pictures = [];
    static HashSet<string> sheets = [];

    readonly HashSet<(object? Source, string What)> before = [];
    readonly SortedSet<string> now = new(StringComparer.Ordinal);
    readonly HashSet<(AudioSource, int)> heard = [];
    readonly Dictionary<Graphic, float> amounts = []; // the number or filling of each graphic when it was seen last
    bool hasBegun;

    /// <summary>Replaces each English text by its name.</summary>
    public static void SpeakInNames()
    {
        var english = LocalizationDatabaseBase.Asset.Value.texts.Find(it => it.language == GameLanguage.English)!.dPhrases;
        foreach (var (id, name) in names.dPhrases) // a missing text is replaced by the English one, which is a name now
            english[id] = string.Join(' ', [name.Count(' ') > 2 ? "some words" : name, .. Regex.Matches(english[id], @"\{\d[^}]*\}|®").Select(it => it.Value)]);
    }

    /// <summary>Remembers all that is there now, so that it does not count as new.</summary>
    public void Begin()
    {
        Look();
        hasBegun = true;
    }

    /// <summary>Forgets what was noted, so that only what still lasts is noted again.</summary>
    public void Forget() => now.Clear();

    /// <summary>Notes what is seen and heard. It is called after each frame.</summary>
    public void Look()
    {
        foreach (var source in AudioSource.Playing)
            if (heard.Add((source, source.PlayNumber))) Note("hears", source.Clip!.Kind.Split('/')[^1]);
        if (Devices.Rumble > 0) Note("feels", "the gamepad tremble");
        string beside = "";
        foreach (var (graphic, _, alpha, _) in Canvas.All.SelectMany(it => it.Elements))
        {
            if (alpha * graphic.Colour.A * graphic.Tint.A < 0.1f) continue;
            if (graphic is Image { Sprite: { } sprite } image) Measure(image, beside = NameOf(sprite), image.Fill);
            if (graphic is not Label { Text: not ("" or "中文") } label || label.Object.Parent!.Name == "Missing") continue; // not every machine has a Chinese font
            string text = Regex.Replace(label.Text, "<[^>]*>|\n", " ").Trim() + (label.Colour == Tone.Danger ? " in red" : "");
            if (Regex.Match(text, @"\d+") is { Success: true } number) Measure(label, $"{beside} {Regex.Replace(text, @"\d+", "#")}", float.Parse(number.Value));
            else Note("reads", text, label);
        }
        foreach (var renderer in Renderer.All)
            if (renderer is Particles) Note("sees", renderer.Object.Name, renderer);
            else if (renderer is SpriteRenderer { Sprite: { Sheet: not "world/bits" } picture } sprite)
            {
                Note("sees", NameOf(picture) + ActOf(renderer.Get<Animator>()), renderer);
                if (renderer.Get<Unit>() == null) continue;
                if (sprite.Flash > 0.2f) Note("sees", $"{renderer.Object.Name} flash");
                if (sprite.Colour is { R: < 0.8f, G: < 0.8f, B: < 0.8f }) Note("sees", $"{renderer.Object.Name} darken");
            }
        foreach (var lamp in Lamp.All)
            if (lamp.Object.Parent?.Get<SpriteRenderer>() is { } owner) Note("sees", $"the light of {owner.Object.Name}", lamp);
    }

    /// <param name="source">who shows it: the same from another source counts as new</param>
    public void Note(string sense, string what, object? source = null)
    {
        if (!hasBegun && (sense == "sees" || !isOnlyPresence)) before.Add((source, $"{sense} {what}"));
        else if (!before.Contains((source, $"{sense} {what}"))) now.Add($"{sense} {what}");
    }

    /// <summary>Returns a line for each sense.</summary>
    public IEnumerable<string> Tell() => now.Select(it => it.Split(' ', 2)).GroupBy(it => it[0], it => it[1]).Select(it => $"    {it.Key} {string.Join(", ", it)}");

    /// <summary>Notes a number or a bar by its name, and whether it grows or shrinks.</summary>
    void Measure(Graphic it, string name, float value)
    {
        Note("reads", name, it);
        if (amounts.TryGetValue(it, out float last) && value != last) Note(value > last ? "gains" : "loses", name);
        amounts[it] = value;
    }

    /// <summary>Returns what a figure does. There are several clips of death, so the cause stands beside it.</summary>
    static string ActOf(Animator? it) => it == null ? "" : $" {it.Playing.TrimEnd(digits)}{(it.Playing == "Death" ? it.GetInt("Death") : "")}";

    /// <summary>Returns the name of a picture. An item that the act does not name is only called a thing, since it is drawn by chance.</summary>
    string NameOf(Sprite sprite)
    {
        if (sheets.Add(sprite.Sheet))
        {
            var sprites = Sheet.Load(sprite.Sheet).Sprites;
            foreach (string it in sprites.Names) pictures[(sprite.Sheet, sprites[it].X, sprites[it].Y)] = it.TrimEnd(digits);
        }
        string name = pictures.GetValueOrDefault((sprite.Sheet, sprite.X, sprite.Y), sprite.Sheet.Split('/')[^1]);
        return sprite.Sheet == "world/items" && !act.Contains(name) ? "thing" : name;
    }
}
