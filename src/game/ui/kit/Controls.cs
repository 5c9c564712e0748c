namespace LanternsBelow;

/// <summary>Adds text fields and scroll views to screens.</summary>
public static class Controls
{
    public static TextField AddField(this SceneObject it, Rect at, int maxLength = 40)
    {
        var box = it.AddWell(at);
        var label = box.AddMiddleLine("", left: 24, right: 24);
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
        var track = window.Object.AddImage("Track", Panels.Piece("track"), Rect.Along(new(1, 0.5f), 20));
        var handle = track.Object.AddImage("Handle", Panels.Piece("handle"), Rect.Fill());
        handle.Border = 1;
        track.Object.Add(new ScrollBar { scroll = scroll, handle = handle, track = track });
        return scroll;
    }

    /// <summary>A bar whose handle shows which part of the content is in view. Dragging it scrolls the content.</summary>
    sealed class ScrollBar : Component, IPress, IDrag
    {
        public Scroll scroll = null!;
        public Image handle = null!, track = null!;

        float handlePart = 1; // how high the handle is, as a part of the track

        protected override void LateFrame()
        {
            float seen = scroll.Get<Rect>()!.Height;
            float all = seen + scroll.Overflow.Y;
            handlePart = all > 0 ? seen / all : 1;
            track.Enabled = handle.Enabled = handlePart < 1;
            float bottom = (1 - handlePart) * scroll.Progress.Y; // the progress is 1 at the top
            handle.Rect.AnchorMin = new(0, bottom);
            handle.Rect.AnchorMax = new(1, bottom + handlePart);
        }

        public void Pressed(Key button, bool isDown)
        {
            if (isDown) Follow(Pointer.Place);
        }

        public void Dragged(Drag step, Vector2 place) => Follow(place);

        /// <summary>Scrolls until the middle of the handle is at this height on the screen, as far as there is content.</summary>
        void Follow(Vector2 place)
        {
            if (handlePart >= 1) return;
            float bottom = track.Rect.ToLocal(place).Y / track.Rect.Height - handlePart / 2;
            scroll.Progress = scroll.Progress with { Y = Math.Clamp(bottom / (1 - handlePart), 0, 1) };
        }
    }
}
