namespace Engine;

/// <summary>Shows one of several words, and all of them to choose from when it is clicked.</summary>
public sealed class DropDown : Selectable
{
    readonly List<Selectable> entries = [];

    /// <summary>Raised when the value has changed, by the player or by code.</summary>
    public event Action<int>? Changed;

    public event Action? Opened, Closed;

    public Label? Caption { get; set { field = value; Show(); } }

    /// <summary>Where the open list stands; it is switched off while closed.</summary>
    public SceneObject? List { get; set { field = value; value?.Active = false; } }

    /// <summary>Makes the button of one word in the list.</summary>
    public Func<SceneObject, string, Button> MakeEntry { get; set; } = (list, _) => list.AddChild("Entry").Add<Button>();

    public IReadOnlyList<string> Options { get; set { field = value; Show(); } } = [];

    public bool IsOpen => List is { Active: true };
    public IReadOnlyList<Selectable> Entries => entries;

    public int Value
    {
        get;
        set
        {
            value = Math.Clamp(value, 0, Math.Max(0, Options.Count - 1));
            if (field == value) return;
            field = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    public override void Click()
    {
        if (!TryClick()) return;
        if (IsOpen) Close();
        else Open();
    }

    public void Open()
    {
        if (List == null || Options.Count == 0) return;
        List.Active = true;
        for (int i = 0; i < Options.Count; i++)
        {
            int index = i;
            var entry = MakeEntry(List, Options[i]);
            entry.Clicked += () => { Value = index; Close(); };
            entries.Add(entry);
        }
        entries[Value].Select();
        Opened?.Invoke();
    }

    public void Close()
    {
        if (!IsOpen) return;
        Select();
        foreach (var entry in entries) entry.Object.Destroy();
        entries.Clear();
        List!.Active = false;
        Closed?.Invoke();
    }

    void Show()
    {
        Caption?.Text = Value < Options.Count ? Options[Value] : "";
    }
}
