namespace LanternsBelow;

/// <summary>Adds buttons, lists and tabs to screens.</summary>
public static class Buttons
{
    public const float RowHeight = 60, ButtonHeight = 68;

    /// <summary>The space at the left of a button's words, without a key beside them and with one.</summary>
    public const float Padding = 40, RoomForKey = 176;

    /// <summary>Adds a button that is as wide as its words need, but at least as wide as <paramref name="at"/>.</summary>
    /// <param name="key">stands on the button and clicks it: Use, Apply, Space or Back</param>
    public static Button AddButton(this SceneObject it, Wording words, Rect at, Action clicked, ActionDescriptionInputType? key = null)
    {
        if (at.Size == default) at.Size = new(320, ButtonHeight);
        at.FitsWidth = true;
        var back = it.AddImage("Button", Panels.Piece("button_normal"), at);
        back.Border = 5;
        back.Object.Add(new Row { Padding = new(key == null ? Padding : RoomForKey, 0, Padding, 0), Align = new(0.5f) });
        var cap = key is { } action ? AddKey(back.Object, new(action, words.Id)) : null;
        var label = back.Object.AddWords(words, new() { Size = new(0, Font.Text.Capitals), FitsWidth = true });
        var button = back.Object.Add<Button>();
        button.Look = appearance =>
        {
            bool isLit = appearance == Appearance.Disabled && Selection.Current == button; // keys also select disabled buttons
            back.Sprite = Panels.Piece("button_" + (isLit ? Appearance.Selected : appearance).ToString().ToLowerInvariant());
            cap?.Object.Active = button.IsInteractable;
            label.Colour = isLit ? Tone.Third : Tone.Of(appearance);
            label.Rect.Offset = new(0, appearance == Appearance.Pressed ? -Canvas.Pixel : 0);
        };
        button.Clicked += clicked;
        button.AddSounds();
        if (cap != null) back.Object.Add(new UIDescriptionInputButton { description = cap.descriptionKey! });
        return button;
    }

    /// <summary>Adds the cap of the key that clicks a button, at the left of the button's words.</summary>
    static UIDescriptionInputKey AddKey(SceneObject button, DesciptionKey hint)
    {
        var cap = UIDescriptionInputKey.BuildCap(button);
        cap.buttonLayout = button.Get<Row>();
        cap.SetDescription(hint);
        var place = cap.Get<Rect>()!;
        place.IsFree = true;
        place.Anchor = new(0, 0.5f);
        place.Pivot = new(0, 0.5f);
        place.Offset = new(16, 0);
        return cap;
    }

    /// <summary>Changes the words on a button that <see cref="AddButton"/> has made.</summary>
    public static void SetWords(this Button it, Wording words) => it.Object.Children[^1].Get<Label>()!.SetWords(words);

    /// <summary>Adds an empty list. Its lines are added to the returned object.</summary>
    /// <param name="pitch">the distance from the top of one line to the top of the next</param>
    public static SceneObject AddList(this SceneObject it, Rect at, float pitch = 68)
    {
        var list = it.AddElement("List", at);
        list.Add(new Column { Spacing = pitch - RowHeight });
        return list;
    }

    public static Button AddEntry(this SceneObject list, Wording words, Action clicked)
    {
        var button = list.AddEntry<Button>(words);
        button.Clicked += clicked;
        return button;
    }

    /// <summary>Adds a line of a list that is a button, a slider, or whatever else can be chosen.</summary>
    public static T AddEntry<T>(this SceneObject list, Wording words) where T : Selectable, new()
    {
        var row = list.AddImage("Entry", null, Rect.Across(size: new(0, RowHeight)));
        row.Colour = Colour.Clear;
        var light = row.Object.AddImage("Light", Panels.Piece("light"),
            new() { AnchorMin = Vector2.Zero, AnchorMax = new(0, 1), Pivot = Vector2.Zero, Size = new(720, 0) });
        var flame = row.Object.AddFlame(new(0, 1), new(16, -12));
        var label = row.Object.AddWords(words,
            new() { AnchorMin = new(0, 0.5f), AnchorMax = new(1, 0.5f), Pivot = new(0, 0.5f), Offset = new(60, 0), Size = new(-60, Font.Text.Capitals) });
        var chosen = row.Object.Add(new T());
        chosen.Look = appearance =>
        {
            bool isLit = Selection.Current == chosen;
            if (isLit)
            {
                light.Sprite = Panels.Piece(appearance == Appearance.Pressed ? "light_pressed" : "light");
                const float Steps = 15 * Canvas.Pixel; // the picture has fifteen steps, each of which must be whole pixels wide
                light.Rect.Size = new(MathF.Floor(Math.Min(row.Rect.Width, 720) / Steps) * Steps, 0);
            }
            light.Enabled = flame.Enabled = isLit;
            label.Colour = isLit && appearance == Appearance.Disabled ? Tone.Third : Tone.Of(appearance);
        };
        chosen.AddSounds();
        return chosen;
    }

    /// <summary>Adds the names of pages side by side, with a line under the name of the open page.</summary>
    /// <param name="opened">called with the index of the page that the player opens</param>
    public static Tabs AddTabs(this SceneObject it, Rect at, Action<int> opened, params ReadOnlySpan<Wording> names)
    {
        var tabs = it.AddElement("Tabs", at).Add(new Tabs { Opened = opened });
        tabs.Object.AddLine(new() { AnchorMin = Vector2.Zero, AnchorMax = new(1, 0), Pivot = Vector2.Zero, Size = new(0, 4) });
        for (int i = 0; i < names.Length; i++) tabs.Add(names[i], (float)i / names.Length, (i + 1f) / names.Length);
        return tabs;
    }

    /// <summary>Adds sounds to an element. Buttons and lines that are made here have them already.</summary>
    public static void AddSounds(this Selectable it) => it.Object.Add(new UIButtonSoundHelper { soundType = UISoundClipType.Check });
}

/// <summary>The names of the pages of one panel. A click on a name opens its page.</summary>
public sealed class Tabs : Component
{
    readonly List<Button> buttons = [];

    public Action<int> Opened = _ => { };

    public int Current { get; private set; } = -1;
    public IReadOnlyList<Button> Buttons => buttons;

    public void Open(int index)
    {
        if (Current == index) return;
        Current = index;
        foreach (var button in buttons) button.Look(button.Appearance);
        Opened(index);
    }

    internal void Add(Wording name, float from, float to)
    {
        int index = buttons.Count;
        var tab = Object.AddImage("Tab", null, new() { AnchorMin = new(from, 0), AnchorMax = new(to, 1) });
        tab.Colour = Colour.Clear;
        var label = tab.Object.AddWords(name, Rect.Fill());
        label.ShrinksToFit = true;
        var line = tab.Object.AddLine(new() { AnchorMin = Vector2.Zero, AnchorMax = new(1, 0), Pivot = new(0.5f, 0), Size = new(-64, 8) }, Tone.Lit);
        var button = tab.Object.Add<Button>();
        button.Look = appearance =>
        {
            line.Enabled = Current == index;
            tab.Colour = appearance is Appearance.Selected or Appearance.Pressed ? Tone.DarkBrass with { A = 0.5f } : Colour.Clear;
            if (appearance != Appearance.Normal) label.Colour = Tone.Of(appearance);
            else label.Colour = Current == index ? Tone.Chosen : Tone.Third;
        };
        button.Clicked += () => Open(index);
        button.AddSounds();
        buttons.Add(button);
    }
}
