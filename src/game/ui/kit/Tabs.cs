namespace LanternsBelow;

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

    /// <param name="from">where the name begins, as a part of the whole width</param>
    /// <param name="to">where it ends</param>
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
            bool isOpen = Current == index;
            line.Enabled = isOpen;
            tab.Colour = appearance is Appearance.Selected or Appearance.Pressed ? Tone.DarkBrass with { A = 0.5f } : Colour.Clear;
            if (appearance != Appearance.Normal) label.Colour = Tone.Of(appearance);
            else label.Colour = isOpen ? Tone.Chosen : Tone.Third;
        };
        button.Clicked += () => Open(index);
        button.AddSounds();
        buttons.Add(button);
    }
}
