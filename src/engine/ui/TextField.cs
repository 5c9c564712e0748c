namespace Engine;

/// <summary>A line that the player types. While he does, his keys belong to it: the game asks <see cref="Typing"/> first.</summary>
public sealed class TextField : Selectable
{
    const int RepeatAfter = 24; // frames that a key is held before it repeats
    const int RepeatEvery = 3; // frames

    static readonly Key[] RepeatingKeys = [Key.Backspace, Key.Delete, Key.Left, Key.Right];

    readonly TextBlock upToCaret = new();
    int caret;
    int heldFor; // frames since one of these keys went down

    /// <summary>Raised at each change of the text, by the player or by code.</summary>
    public event Action<string>? Changed;

    /// <summary>Raised when the player has finished: true for Enter, false for Escape or when he selects something else.</summary>
    public event Action<bool>? Ended;

    /// <summary>The field that is typed in just now.</summary>
    public static TextField? Typing { get => field.Living(); private set; }

    public required Label Label { get; init; }

    /// <summary>The mark where the next letter goes; tied to the left side of the label, and seen only while typing.</summary>
    public Image? Caret { get; init; }
    public int MaxLength { get; set; } = int.MaxValue;
    public bool IsTyping => Typing == this;

    public string Text
    {
        get;
        set
        {
            value ??= "";
            if (value.Length > MaxLength) value = value[..MaxLength];
            caret = Math.Min(caret, value.Length);
            if (field == value) return;
            field = Label.Text = value;
            Changed?.Invoke(value);
        }
    } = "";

    /// <summary>The number of the letter before which the caret stands.</summary>
    public int CaretAt { get => caret; set => caret = Math.Clamp(value, 0, Text.Length); }

    public override void Click() => Begin();

    public void Begin()
    {
        if (!IsInteractable || !IsRunning || IsTyping) return;
        Typing?.End(false);
        Select();
        Typing = this;
        caret = Text.Length;
    }

    public void End(bool isEntered)
    {
        if (!IsTyping) return;
        Typing = null;
        Ended?.Invoke(isEntered);
    }

    public override void Selected(bool isSelected)
    {
        base.Selected(isSelected);
        if (!isSelected) End(false);
    }

    protected override void Wake() => Caret?.Enabled = false;

    protected override void Frame()
    {
        Caret?.Enabled = IsTyping;
        if (!IsTyping) return;
        ReadKeys();
        PlaceCaret();
        if (Input.IsPressed(Key.Enter) || Input.IsPressed(Key.Escape)) End(Input.IsPressed(Key.Enter));
    }

    void ReadKeys()
    {
        foreach (char letter in Input.Text)
            if (!char.IsControl(letter)) Insert(letter);
        heldFor = Array.Exists(RepeatingKeys, it => Input.IsHeld(it)) ? heldFor + 1 : 0;
        if (IsStruck(Key.Backspace) && caret > 0) Remove(caret - 1);
        if (IsStruck(Key.Delete) && caret < Text.Length) Remove(caret);
        if (IsStruck(Key.Left)) CaretAt--;
        if (IsStruck(Key.Right)) CaretAt++;
        if (Input.IsPressed(Key.Home)) CaretAt = 0;
        if (Input.IsPressed(Key.End)) CaretAt = Text.Length;
    }

    /// <summary>Places the caret where the next letter would stand. To find that place, a dot is laid out there.</summary>
    void PlaceCaret()
    {
        var letters = upToCaret.Lay(Text[..caret] + ".", Label.Font, width: 0, wraps: false, align: 0, spacing: 1).Letters;
        Caret?.Rect.Offset = new(letters[^1].At.X, Caret.Rect.Offset.Y);
    }

    void Insert(char letter)
    {
        if (Text.Length >= MaxLength) return;
        int at = caret;
        caret++;
        Text = Text.Insert(at, letter.ToString());
    }

    void Remove(int at)
    {
        caret = at;
        Text = Text.Remove(at, 1);
    }

    bool IsStruck(Key key) => Input.IsPressed(key) || Input.IsHeld(key) && heldFor > RepeatAfter && heldFor % RepeatEvery == 0;
}
