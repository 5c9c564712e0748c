/*
 * Builds the panels around the room while the editor's object is set up, and keeps them equal to
 * the text afterwards. What is typed goes through Change, which may refuse it; RefreshPanels then
 * writes the values of the text back into the fields, except one that is being typed in. Build and
 * Choose call RefreshPanels too, so changes made by the mouse show up as well. A click in the list
 * of things only sets inHand, and Place puts the thing into the room.
 */
namespace LanternsBelow;

/// <summary>The panels around the room: things to place, the properties of the room, and the line of what is chosen.</summary>
public sealed partial class RoomEditor
{
    const int MostShown = 36;
    const int RowHeight = 92; // of a property: its name, and the field for its value below it
    const string Keys = """
        Left button: choose and move · Shift: coarsely, or one more · Alt: a copy
        M mirror · R turn · Ctrl and wheel: size · Delete
        Corners, walls and doors can be drawn · double click on a wall: a niche, N: a door
        H: the hero begins here · O: the portal opens here
        T and a frame: its tiles get the picture on the paper, or their own again
        D with doors or without · Space strews anew · Ctrl+Z back · Ctrl+Y forth
        P plays here, 1 to 5 as another hero, Escape comes back
        Wheel: closer · middle button: move
        Ctrl+S save · Ctrl+N a new room like this one
        """;

    /// <summary>
    /// These are keys in the text of the room. The list of fields has the same order, and the
    /// height of the paper follows from the count, so a key added here gets its own row.
    /// </summary>
    static readonly string[] Properties = ["name", "style", "floor", "light", "layer", "heroes", "strewn"];

    readonly List<TextField> fields = [];
    TextField search = null!, line = null!, tile = null!;
    SceneObject list = null!;
    Label title = null!, notice = null!;
    string[] usual = []; // the names of all things in the rooms of this land, the most frequent first
    string shownFolder = "";

    void BuildPanels(SceneObject it)
    {
        var things = it.AddPanel(Rect.At(new(0, 1), new(16, -16), new(312, 900)));
        search = things.AddField(Rect.At(new(0.5f, 1), new(0, -24), new(264, 60)));
        search.Changed += _ => FillList();
        var scroll = things.AddScroll(Rect.At(new(0.5f, 0), new(8, 24), new(272, 780)));
        list = scroll.Content!.Object.AddElement("Things", Rect.Across());
        list.Add(new Grid { Cell = new(112), Spacing = new(8), Columns = 2 });

        var paper = it.AddPaper(Rect.At(Vector2.One, new(-16, -16), new(420, 236 + RowHeight * Properties.Length)));
        title = paper.AddWords("", Rect.At(new(0, 1), new(24, -28), new(372, Font.Text.Capitals)), Tone.Stamp);
        title.ShrinksToFit = true;
        for (int i = 0; i < Properties.Length; i++)
        {
            // The handler below runs after the loop, when i is past the end, so each row needs a
            // name of its own to hold on to.
            string name = Properties[i];
            var field = AddRow(paper, name, i);
            field.Ended += isEntered =>
            {
                // The braces of "strewn" are added here and trimmed in RefreshPanels: "a, b" is
                // typed, and "{ a, b }" is written.
                if (isEntered) Change(file => file[name] = name == "strewn" ? $"{{ {field.Text} }}" : field.Text);
                RefreshPanels();
            };
            fields.Add(field);
        }
        // It is not added to fields, so RefreshPanels leaves its words alone.
        tile = AddRow(paper, "tile, laid with T", Properties.Length);
        paper.AddWords("F1: what keys do", Rect.At(default, new(24, 24), new(372, Font.Text.Capitals)), Tone.Stamp);
        line = AddField(it, Rect.At(new(0.5f, 0), new(0, 16), new(1888, 60)));
        line.Ended += isEntered =>
        {
            // ChosenLine is asked only now, so the text goes to the thing or door that is chosen
            // when typing ends.
            if (isEntered && ChosenLine is (var where, var number)) Change(file => file.SetLine(where, number, line.Text));
            chosen.RemoveAll(thing => !text.Things.Contains(thing)); // a thing whose line has changed is another one now
            RefreshPanels();
        };
        // The offset leaves 16 beside the list (16 + 312 + 16 = 344) and 16 above the line field
        // (16 + 60 + 16 = 92).
        var pane = it.AddPane(new()
        {
            AnchorMin = default, AnchorMax = default, Pivot = default, Offset = new(344, 92), Size = new(1120, 0), FitsHeight = true,
        });
        pane.Add(new Column { Padding = new(24, 16, 24, 16) });
        pane.Get<Image>()!.TakesPointer = false;
        notice = pane.AddParagraph("");
    }

    static TextField AddRow(SceneObject paper, string name, int row)
    {
        paper.AddWords(name, Rect.At(new(0, 1), new(24, -76 - RowHeight * row), new(372, Font.Text.Capitals)), Tone.Note);
        return AddField(paper, Rect.At(new(0.5f, 1), new(0, -108 - RowHeight * row), new(380, 52)));
    }

    static TextField AddField(SceneObject it, Rect at)
    {
        var field = it.AddField(at, maxLength: 4000);
        field.Object.Add<Viewport>();
        field.Object.Add<LongLine>();
        return field;
    }

    /// <summary>The list and the line of the chosen thing or door in the file.</summary>
    (string List, int Line)? ChosenLine
    {
        get
        {
            // A door can be chosen while the text names none; then there is no line to show.
            if (chosenDoor is { } door) return text["doors"] == "" ? null : ("doors", door);
            if (chosen.Count == 0 || !RoomText.Lists.Contains(chosen[0].List)) return null;
            int number = text.LineOf(chosen[0]);
            return number < 0 ? null : (chosen[0].List, number);
        }
    }

    void RefreshPanels()
    {
        title.Text = room[Folder.Length..] + (text.Text == saved ? "" : " *");
        for (int i = 0; i < fields.Count; i++)
            if (!fields[i].IsTyping) fields[i].Text = text[Properties[i]].Trim('{', '}', ' ');
        if (!line.IsTyping) line.Text = ChosenLine is (var where, var number) ? text.LinesOf(where).ElementAt(number) : "";
        line.Object.Active = line.Text != "" || line.IsTyping;
        // Counting reads each room file of the folder, so it is done only when the folder changes.
        // The templates are forgotten with it, because TemplateOf matches names for the present
        // room.
        if (shownFolder == Folder) return;
        shownFolder = Folder;
        templates.Clear();
        usual = [.. RoomFiles.All.Where(it => it.StartsWith(Folder, StringComparison.Ordinal))
            .SelectMany(it => new RoomText(RoomFiles.Read(it)).Things)
            .Where(it => RoomText.Lists.Contains(it.List)).GroupBy(it => it.Name).OrderByDescending(it => it.Count()).Select(it => it.Key)];
        FillList();
    }

    /// <summary>
    /// The slash is kept: "cave/hall" gives "cave/". A name without a slash gives an empty text.
    /// </summary>
    string Folder => room[..(room.IndexOf('/') + 1)];

    /// <summary>
    /// Each call replaces the last notice. Empty words hide the pane, as after a Build that finds
    /// no faults.
    /// </summary>
    void Say(string words, bool isFault = true)
    {
        notice.Object.Parent!.Active = words != "";
        notice.Text = words;
        notice.Colour = !isFault ? Tone.Words : new(1, 0.55f, 0.5f);
    }

    /// <summary>Lists the things that are used most in this land, or those whose names contain the typed text.</summary>
    void FillList()
    {
        // The children are copied first, since destroying one may change the list that is walked.
        foreach (var old in list.Children.ToArray()) old.Destroy();
        string wanted = search.Text.Trim();
        // The usual names come first, and Distinct drops their repeats among the templates. The
        // query is lazy, so NameOf is no longer called once MostShown names are found.
        var names = wanted == "" ? usual
            : usual.Concat(Assets.Templates.Where(it => it.Path.Contains('/') && !it.Path.StartsWith("UI/") && !it.Path.StartsWith("Scenes/")).Select(NameOf))
            .Where(it => it.Contains(wanted, StringComparison.OrdinalIgnoreCase)).Distinct();
        foreach (string name in names.Take(MostShown)) AddThing(name);
    }

    /// <summary>The shortest name that stands for this template alone.</summary>
    string NameOf(Template template) => RoomFile.Matches(room, template.Name) is [var only] && only == template ? template.Name : template.Path;

    void AddThing(string name)
    {
        var face = list.AddSlot(new());
        var picture = TemplateOf(name)?.Prototype.AllBelow<SpriteRenderer>(inactiveToo: true).Find(it => it.Sprite != null)?.Sprite;
        string called = name[(name.LastIndexOf('/') + 1)..];
        if (picture != null) face.Show(picture);
        else
        {
            var words = face.Object.AddWords(called, new() { Size = new(96) }, Tone.Second); // it has no picture, like a sound
            words.Align = new(0.5f);
            face.Object.Add<Viewport>();
        }
        var button = face.Object.Add<Button>();
        button.Look = appearance =>
        {
            face.Look(appearance);
            // The slot shows only a picture or the last part of the name, so the whole name goes
            // into the notice.
            if (appearance == Appearance.Selected) Say(name, isFault: false);
        };
        button.Clicked += () => inHand = name;
    }

    /// <summary>Keeps the caret of a long line in view.</summary>
    sealed class LongLine : Component
    {
        protected override void LateFrame()
        {
            var field = Get<TextField>()!;
            // With the caret at 400 in a field 380 wide, this is 84, and the label moves to 24 -
            // 84 = -60. With the caret at 300 it is -16, and the label stays at 24. When typing
            // ends, the start of the line shows again.
            float beyond = field.IsTyping ? field.Caret!.Rect.Offset.X - field.Get<Rect>()!.Width + 64 : 0;
            field.Label.Rect.Offset = new(24 - Math.Max(0, beyond), 0);
        }
    }
}
