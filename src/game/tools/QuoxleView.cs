using System.Text.RegularExpressions;

namespace LanternsBelow;

/// <summary>The screen of the console: its output, a line to type in, and suggested commands.</summary>
public sealed partial class QuoxleView : Component
{
    const int Slots = 8;
    const float RowHeight = 48;

    public int max_OutputLength = 4000, minCharBeforeSuggestions = 1;
    public bool clearOnSubmit = true, reselectOnSubmit = true;
    public Label consoleOutput = null!;
    public Scroll window = null!;
    public TextField input = null!;
    public readonly List<QuoxleViewSuggestion> suggestions = [];

    int currentAmountSugitems, selectSuggestion = -1;
    Canvas canvas = null!;

    bool isArrowKey => selectSuggestion >= 0; // whether the arrow keys have selected a suggestion
    int Shown => Math.Min(currentAmountSugitems, suggestions.Count);

    public static void Build(SceneObject it)
    {
        const float LogHeight = 584;
        var view = new QuoxleView();
        it.AddPane(Rect.Across(size: new(0, LogHeight + 100)));
        view.window = it.AddScroll(Rect.Across(new(24, -16), new(-48, LogHeight - 24)));
        view.consoleOutput = view.window.Content!.Object.AddParagraph("", Tone.Second);
        view.input = it.AddField(Rect.Across(new(16, -LogHeight - 8), new(-32, 76)), 200);
        for (int i = 0; i < Slots; i++)
        {
            var row = it.AddPane(Rect.Across(new(16, -LogHeight - 104 - i * RowHeight), new(-32, RowHeight)));
            var label = row.AddMiddleLine("", left: 24, right: 24);
            var light = row.AddLine(Rect.Along(new(0, 0.5f), 8), Tone.Lit);
            row.Add(new Button { Look = look => light.Enabled = look is Appearance.Selected or Appearance.Pressed });
            view.suggestions.Add(row.Add(new QuoxleViewSuggestion { label = label }));
        }
        it.Add(view);
    }

    public void Init()
    {
        canvas = Get<Canvas>()!;
        Quoxle.OnOutput += OnOutput;
        input.Changed += _ => LoadSuggestions();
        input.Ended += isEntered => { if (isEntered) OnInput(); };
        foreach (var slot in suggestions) slot.view = this;
        LoadSuggestions();
    }

    /// <summary>Begins to type in the next frame, so that the key that opened the console is not written into the line.</summary>
    public void EnableConsole()
    {
        input.IsInteractable = true;
        StartRoutine(Begin());

        IEnumerator<Wait> Begin()
        {
            yield return Wait.Frame;
            input.Text = "";
            input.Begin();
            ShowNewest();
        }
    }

    public void DisableConsole()
    {
        input.End(false);
        input.IsInteractable = false;
    }

    public void OnOutput(string line)
    {
        string text = consoleOutput.Text;
        if (text.Length > max_OutputLength)
        {
            const string End = "</color>";
            text = text[^max_OutputLength..];
            int cut = text.IndexOf(End, StringComparison.Ordinal); // the text may begin in the middle of a coloured part
            if (cut >= 0) text = text[(cut + End.Length)..];
        }
        consoleOutput.Text = text + "\n" + line;
        if (Quoxle.isOpen) ShowNewest();
    }

    void ShowNewest() => window.Progress = default;

    public void OnInput()
    {
        if (isArrowKey)
        {
            suggestions[selectSuggestion].OnClick();
            selectSuggestion = -1;
        }
        else
        {
            if (input.Text != "") Quoxle.Eval(input.Text);
            if (clearOnSubmit) input.Text = "";
        }
        if (reselectOnSubmit && Quoxle.isOpen) input.Begin();
    }

    public void LoadSuggestions()
    {
        selectSuggestion = -1;
        List<QuoxleItem> found = input.Text.Length < minCharBeforeSuggestions ? [] : Quoxle.GetSuggestionItems(input.Text);
        for (int i = 0; i < suggestions.Count; i++) suggestions[i].ShowSuggestion(i < found.Count ? found[i] : "");
        currentAmountSugitems = found.Count;
    }

    /// <summary>Puts the name of the command and a space into the line.</summary>
    public void OnSuggestionClicked(string line)
    {
        input.Text = ColourMark().Replace(line.Split(' ')[0], "") + " ";
        StartRoutine(Focus());

        IEnumerator<Wait> Focus()
        {
            input.Begin();
            yield return Wait.Frame;
            input.CaretAt = input.Text.Length;
        }
    }

    protected override void Frame()
    {
        if (!canvas.Enabled) return;
        int step = Input.IsPressed(Key.Down) ? 1 : Input.IsPressed(Key.Up) ? -1 : 0;
        if (step == 0) return;
        if (isArrowKey) suggestions[selectSuggestion].Mark(false);
        selectSuggestion = isArrowKey && Shown > 0 ? (selectSuggestion + step + Shown) % Shown : 0;
        suggestions[selectSuggestion].Mark(true);
    }

    protected override void Destroyed() => Quoxle.OnOutput -= OnOutput;

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex ColourMark();
}

/// <summary>A command that is suggested while the player types.</summary>
public sealed class QuoxleViewSuggestion : Component
{
    public QuoxleView view = null!;
    public Label label = null!;

    public void ShowSuggestion(string text)
    {
        label.Text = text;
        Object.Active = text != "";
        Mark(false);
    }

    public void OnClick()
    {
        if (Object.Active) view.OnSuggestionClicked(label.Text);
    }

    /// <summary>Makes it look selected. It is not, since the typing goes on.</summary>
    public void Mark(bool isMarked) => Get<Button>()!.Look(isMarked ? Appearance.Selected : Appearance.Normal);

    protected override void FirstFrame() => Get<Button>()!.Clicked += OnClick;
}
