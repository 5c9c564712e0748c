using System.Globalization;

namespace LanternsBelow;

/// <summary>Adds sliders, ticks, drop-downs, text fields and scroll views to screens.</summary>
public static class Controls
{
    /// <summary>Adds a line of a list with a slider and its value as a number.</summary>
    public static Slider AddSliderEntry(this SceneObject list, Wording words, float min = 0, float max = 100)
    {
        var slider = list.AddEntry<Slider>(words);
        slider.Min = min;
        slider.Max = max;
        slider.AddGroove(slider.Object, Rect.At(new(1, 0.5f), new(-168, 0), new(560, 52)));
        var number = slider.Object.AddWords("", Rect.At(new(1, 0.5f), new(-32, 0), new(120, Font.Digits.Capitals)), Tone.Second, Font.Digits);
        void Show(float value) => number.Text = MathF.Round(value).ToString(CultureInfo.InvariantCulture);
        slider.Changed += Show;
        Show(slider.Value);
        slider.Look += appearance => number.Colour = appearance == Appearance.Normal ? Tone.Second : Tone.Of(appearance);
        return slider;
    }

    /// <summary>Adds a line of a list that is on or off.</summary>
    public static Toggle AddTickEntry(this SceneObject list, Wording words)
    {
        var toggle = list.AddEntry<Toggle>(words);
        var tick = toggle.Object.AddPiece("untick_normal", new(1, 0.5f), new(-32, 0));
        toggle.Look += appearance => tick.Sprite = Panels.Piece((toggle.IsOn ? "tick_" : "untick_") + appearance.ToString().ToLowerInvariant());
        return toggle;
    }

    /// <summary>Adds a line of a list with a drop-down.</summary>
    /// <param name="page">the object over which the choices open</param>
    public static DropDown AddDropDownEntry(this SceneObject list, Wording words, SceneObject page)
    {
        var choice = list.AddEntry<DropDown>(words);
        var row = choice.Object.AddElement("Value", Rect.At(new(1, 0.5f), new(-32, 0), new(0, Font.Text.Capitals)));
        row.Get<Rect>()!.FitsWidth = true;
        row.Add(new Row { Spacing = 24, Align = new(1, 0.5f) });
        choice.Caption = row.AddWords("", new() { Size = new(0, Font.Text.Capitals), FitsWidth = true });
        row.AddWords("▼", new() { Size = new(28) }, Tone.Brass);
        var open = page.AddImage("Choice", null, Rect.Fill());
        open.Colour = Colour.Clear;
        open.Object.Add(new PressBeside { list = choice });
        var panel = open.Object.AddPanel(Rect.At(new(1, 0.5f), new(-48, 0), new(560, 0)));
        var scroll = panel.AddScroll(new() { AnchorMin = default, AnchorMax = Vector2.One, Size = new(-48, -48) }, spacing: 0);
        scroll.Object.Add(new UIInputScrollFocusHelper { scrollRect = scroll });
        panel.Add(new UIResizeDropdown { content = panel.Get<Rect>()!, sourceItem = choice.Get<Rect>()!, dropdown = choice, addHeight = 48, most = 648 });
        choice.MakeEntry = (_, word) => scroll.Content!.Object.AddEntry<Button>(word);
        choice.List = open.Object;
        return choice;
    }

    public static TextField AddField(this SceneObject it, Rect at, int maxLength = 40)
    {
        var box = it.AddWell(at);
        var label = box.AddWords("",
            new() { AnchorMin = new(0, 0.5f), AnchorMax = new(1, 0.5f), Pivot = new(0, 0.5f), Offset = new(24, 0), Size = new(-48, Font.Text.Capitals) });
        label.Wraps = false;
        var caret = label.Object.AddLine(Rect.At(new(0, 0.5f), default, new(4, 40)), Tone.Lit);
        return box.Add(new TextField { Label = label, Caret = caret, MaxLength = maxLength });
    }

    /// <summary>Adds a column that can be scrolled. Its elements are added to the object of its content.</summary>
    public static Scroll AddScroll(this SceneObject it, Rect at, float spacing = 8)
    {
        var window = it.AddImage("Scroll", null, at);
        window.Colour = Colour.Clear;
        var view = window.Object.AddElement("View", new() { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, Pivot = new(0, 0.5f), Size = new(-36, 0) });
        view.Add<Viewport>();
        var content = view.AddElement("Content", Rect.Across());
        content.Add(new Column { Spacing = spacing });
        var scroll = window.Object.Add(new Scroll { Content = content.Get<Rect>() });
        var track = window.Object.AddImage("Track", Panels.Piece("track"),
            new() { AnchorMin = new(1, 0), AnchorMax = Vector2.One, Pivot = new(1, 0.5f), Size = new(20, 0) });
        var handle = track.Object.AddImage("Handle", Panels.Piece("handle"), Rect.Fill());
        handle.Border = 1;
        track.Object.Add(new ScrollBar { scroll = scroll, handle = handle, track = track });
        return scroll;
    }

    static void AddGroove(this Slider slider, SceneObject it, Rect at)
    {
        var groove = it.AddElement("Groove", at);
        Image AddBar(string piece)
        {
            var bar = groove.AddImage(piece, Panels.Piece(piece), new() { AnchorMin = new(0, 0.5f), AnchorMax = new(1, 0.5f), Size = new(0, 20) });
            bar.Border = 1;
            return bar;
        }

        AddBar("groove");
        var full = AddBar("groove_full");
        var knob = groove.AddPiece("knob", new(0.5f), default);
        slider.Track = groove.Get<Rect>();
        slider.Knob = knob.Rect;
        slider.Bar = full;
        slider.Look += appearance => knob.Sprite = Panels.Piece(appearance is Appearance.Selected or Appearance.Pressed ? "knob_selected" : "knob");
    }

    /// <summary>Closes a drop-down when the player clicks beside its choices.</summary>
    sealed class PressBeside : Component, IPress
    {
        public DropDown list = null!;

        public void Pressed(Key button, bool isDown)
        {
            if (!isDown) list.Close();
        }
    }

    /// <summary>A bar whose handle shows which part of the content is in view. Dragging it scrolls the content.</summary>
    sealed class ScrollBar : Component, IPress, IDrag
    {
        public Scroll scroll = null!;
        public Image handle = null!, track = null!;

        public void Pressed(Key button, bool isDown)
        {
            if (isDown) Follow(Pointer.Place);
        }

        public void Dragged(Drag step, Vector2 place) => Follow(place);

        protected override void LateFrame()
        {
            float seen = scroll.Get<Rect>()!.Height;
            float all = seen + scroll.Overflow.Y;
            float size = all > 0 ? seen / all : 1; // of the handle, as a part of the track
            track.Enabled = handle.Enabled = size < 1;
            float bottom = (1 - size) * scroll.Progress.Y; // the progress is 1 at the top
            handle.Rect.AnchorMin = new(0, bottom);
            handle.Rect.AnchorMax = new(1, bottom + size);
        }

        /// <summary>Scrolls until the middle of the handle is at this height on the screen, as far as there is content.</summary>
        void Follow(Vector2 place)
        {
            float size = (handle.Rect.AnchorMax - handle.Rect.AnchorMin).Y;
            if (size >= 1) return;
            float bottom = track.Rect.ToLocal(place).Y / track.Rect.Height - size / 2;
            scroll.Progress = scroll.Progress with { Y = Math.Clamp(bottom / (1 - size), 0, 1) };
        }
    }
}
