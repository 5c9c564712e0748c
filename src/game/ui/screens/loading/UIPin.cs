namespace LanternsBelow;

/// <summary>The photograph of a chapter on the board, and a note about what was found there.</summary>
public sealed class UIPin : Component
{
    const int FirstNote = 900; // number of the first text for a note; there is one for each zone

    // in pixels from the upper left corner of the photograph: its pin, and the pin of the note if that hangs below or above the photograph
    static readonly Vector2 Pin = new(36, 3), NoteBelow = new(30, 105), NoteAbove = new(30, -58);
    const float LowerRow = 80; // photographs whose upper edge is further down belong to the lower row of the board

    public Image photograph = null!;

    /// <summary>The head of the pin in the photograph, where the thread is tied.</summary>
    public Image connectionIco = null!;

    /// <summary>The note, a piece of paper.</summary>
    public SceneObject evidence = null!;
    public Label evidenceText = null!;
    public Image evidencePin = null!;

    Vector2 place;

    public bool HasEvidence => evidence.Active;
    public Vector2 ConnectionPoint => place + Pin;

    /// <summary>The place of the note's pin. There is room below a photograph of the upper row, and above one of the lower row.</summary>
    public Vector2 EvidencePoint => place + (place.Y < LowerRow ? NoteBelow : NoteAbove);

    /// <param name="heads">holds the heads of the pins, which cover the thread</param>
    public static UIPin Build(SceneObject photographs, SceneObject papers, SceneObject heads)
    {
        Image AddHead() => heads.AddImage("Head", Sheet.Load("interface/front").Sprites["pin"], Panels.Pixels(0, 0, 4, 4));
        var photograph = photographs.AddImage("Photograph", null, Panels.Pixels(0, 0, 72, 58));
        void AddShadow(Rect at) => photograph.Object.AddImage("Shadow", null, at).Colour = Tone.Ink with { A = 0.5f };
        AddShadow(Panels.Pixels(2, 58, 72, 3));
        AddShadow(Panels.Pixels(72, 3, 2, 55));
        var paper = papers.AddPaper(new() { Anchor = new(0, 1), Pivot = new(0.5f, 1), Size = new(232, 0), FitsHeight = true });
        paper.Add(new Column { Padding = new(16, 36, 12, 28) });
        return photograph.Object.Add(new UIPin
        {
            photograph = photograph, connectionIco = AddHead(), evidence = paper, evidencePin = AddHead(), evidenceText = paper.AddParagraph("", Tone.Written),
        });
    }

    public void Place(Vector2 place)
    {
        this.place = place;
        photograph.Rect.Offset = ToOffset(place);
        connectionIco.Rect.Offset = ToOffset(ConnectionPoint - new Vector2(1, 2));
        evidencePin.Rect.Offset = ToOffset(EvidencePoint - new Vector2(1, 2));
        evidence.Get<Rect>()!.Offset = ToOffset(EvidencePoint - new Vector2(1, 3));
    }

    public void SetZone(ZoneConfigResources? zone)
    {
        evidence.Active = evidencePin.Enabled = zone != null;
        if (zone == null) return;
        photograph.Sprite = zone.ico;
        int zoneNumber = (zone.idLocName - Texts.PellamHouse) / 2; // each zone has two texts, its name and its description; those of Pellam House come first
        evidenceText.Text = LocalizationManager.GetText(FirstNote + zoneNumber);
    }

    public void SetActivePin(bool isActive)
    {
        Object.Active = isActive;
        connectionIco.Enabled = isActive;
        if (!isActive) evidence.Active = evidencePin.Enabled = false;
    }

    /// <summary>Turns pixels from the upper left corner into the offset of an element.</summary>
    internal static Vector2 ToOffset(Vector2 pixels) => pixels * new Vector2(1, -1) * Canvas.Pixel;
}
