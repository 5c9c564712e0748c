using System.Globalization;

namespace LanternsBelow;

/// <summary>Adds lists to screens. An entry is a button, a slider, a tick, a drop-down, or whatever else can be chosen.</summary>
public static class Lists
{
    public const float RowHeight = 60; // of an entry
    const float MostLight = 720; // width of the light behind the chosen entry
    const float LightStep = 15 * Canvas.Pixel; // its picture has fifteen steps, each of which must be whole pixels wide
    const float RightMargin = 32; // between a value and the right side of its entry

    /// <summary>Adds an empty list. Its entries are added to the returned object.</summary>
    /// <param name="pitch">the distance from the top of one entry to the top of the next</param>
    public static SceneObject AddList(this SceneObject it, Rect at, float pitch = 68)
    {
        var list = it.AddElement("List", at);
        list.Add(new Column { Spacing = pitch - RowHeight });
        return list;
    }

    /// <summary>Adds an entry with words alone. While it is chosen, light and a flame stand beside them.</summary>
    public static T AddEntry<T>(this SceneObject list, Wording words) where T : Selectable, new()
    {
        var row = list.AddImage("Entry", null, Rect.Across(size: new(0, RowHeight)));
        row.Colour = Colour.Clear;
        var light = row.Object.AddImage("Light", Panels.Piece("light"), Rect.Along(new(0, 0.5f), MostLight));
        var flame = row.Object.AddFlame(new(0, 1), new(16, -12));
        var label = row.Object.AddMiddleLine(words, left: 60);
        var chosen = row.Object.Add(new T());
        chosen.Look = appearance =>
        {
            bool isLit = Selection.Current == chosen;
            if (isLit)
            {
                light.Sprite = Panels.Piece(appearance == Appearance.Pressed ? "light_pressed" : "light");
                light.Rect.Size = new(MathF.Floor(Math.Min(row.Rect.Width, MostLight) / LightStep) * LightStep, 0);
            }
            light.Enabled = flame.Enabled = isLit;
            label.Colour = isLit && appearance == Appearance.Disabled ? Tone.Third : Tone.Of(appearance);
        };
        chosen.AddSounds();
        return chosen;
    }

    public static Button AddEntry(this SceneObject list, Wording words, Action clicked)
    {
        var button = list.AddEntry<Button>(words);
        button.Clicked += clicked;
        return button;
    }

    /// <summary>Adds an entry that is on or off.</summary>
    public static Toggle AddTickEntry(this SceneObject list, Wording words)
    {
        var toggle = list.AddEntry<Toggle>(words);
        var tick = toggle.Object.AddPiece("untick_normal", new(1, 0.5f), new(-RightMargin, 0));
        toggle.Look += appearance => tick.Sprite = Panels.Piece((toggle.IsOn ? "tick_" : "untick_") + appearance.ToString().ToLowerInvariant());
        return toggle;
    }

    /// <summary>Adds an entry with a slider and its value as a number.</summary>
    public static Slider AddSliderEntry(this SceneObject list, Wording words, float min = 0, float max = 100)
    {
        var slider = list.AddEntry<Slider>(words);
        slider.Min = min;
        slider.Max = max;
        AddGroove(slider, Rect.At(new(1, 0.5f), new(-168, 0), new(560, 52)));
        var number = slider.Object.AddWords("", Rect.At(new(1, 0.5f), new(-RightMargin, 0), new(120, Font.Digits.Capitals)), Tone.Second, Font.Digits);
        void Show(float value) => number.Text = MathF.Round(value).ToString(CultureInfo.InvariantCulture);
        slider.Changed += Show;
        Show(slider.Value);
        slider.Look += appearance => number.Colour = appearance == Appearance.Normal ? Tone.Second : Tone.Of(appearance);
        return slider;
    }

    /// <summary>Adds the groove in which the knob of a slider runs, and which is full up to the knob.</summary>
    static void AddGroove(Slider slider, Rect at)
    {
        var groove = slider.Object.AddElement("Groove", at);
        AddBar("groove");
        var full = AddBar("groove_full");
        var knob = groove.AddPiece("knob", new(0.5f), default);
        slider.Track = groove.Get<Rect>();
        slider.Knob = knob.Rect;
        slider.Bar = full;
        slider.Look += appearance => knob.Sprite = Panels.Piece(appearance is Appearance.Selected or Appearance.Pressed ? "knob_selected" : "knob");

        Image AddBar(string piece)
        {
            var bar = groove.AddImage(piece, Panels.Piece(piece), new() { AnchorMin = new(0, 0.5f), AnchorMax = new(1, 0.5f), Size = new(0, 20) });
            bar.Border = 1;
            return bar;
        }
    }

    /// <summary>Adds an entry with one of several words, which opens a list of them all.</summary>
    /// <param name="page">the object over which that list opens, at its right side</param>
    public static DropDown AddDropDownEntry(this SceneObject list, Wording words, SceneObject page)
    {
        var choice = list.AddEntry<DropDown>(words);
        var value = choice.Object.AddElement("Value", Rect.At(new(1, 0.5f), new(-RightMargin, 0), new(0, Font.Text.Capitals)));
        value.Get<Rect>()!.FitsWidth = true;
        value.Add(new Row { Spacing = 24, Align = new(1, 0.5f) });
        choice.Caption = value.AddCaption("");
        value.AddWords("▼", new() { Size = new(28) }, Tone.Brass);

        var open = page.AddImage("Choice", null, Rect.Fill());
        open.Colour = Colour.Clear;
        open.Object.Add(new PressBeside { list = choice });
        var panel = open.Object.AddPanel(Rect.At(new(1, 0.5f), new(-48, 0), new(560, 0)));
        var scroll = panel.AddScroll(Rect.Fill(new(-48)), spacing: 0);
        scroll.Object.Add(new UIInputScrollFocusHelper { scrollRect = scroll });
        panel.Add(new UIResizeDropdown { content = panel.Get<Rect>()!, sourceItem = choice.Get<Rect>()!, dropdown = choice, addHeight = 48, most = 648 });
        choice.MakeEntry = (_, word) => scroll.Content!.Object.AddEntry<Button>(word);
        choice.List = open.Object;
        return choice;
    }

    /// <summary>Closes a drop-down when the player clicks beside its list.</summary>
    sealed class PressBeside : Component, IPress
    {
        public DropDown list = null!;

        public void Pressed(Key button, bool isDown)
        {
            if (!isDown) list.Close();
        }
    }
}
