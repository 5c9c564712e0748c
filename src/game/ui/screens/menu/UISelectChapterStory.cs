namespace LanternsBelow;

/// <summary>Lets the player choose where a story begins: with the prologue, or with a chapter that was reached before. The menu and the hub use it.</summary>
public sealed class UISelectChapterStory : Component, IScreenDisable
{
    /// <summary>The index of the prologue. The chapters are counted from 0.</summary>
    public const int Prologue = -1;

    public UISelectionInputGroup seletionGroup = null!;
    public SceneObject parentChapters = null!;
    public Label descriptionZone = null!;
    public Image zoneImage = null!;

    /// <summary>Called with the index of the chapter that the player has chosen, or with <see cref="Prologue"/>.</summary>
    public Action<int>? OnPlay;
    public Action? OnClose;

    ZonesDatabase zones = null!;

    public int currentZone { get; private set; } = Prologue;

    /// <summary>Builds the list as a screen of its own, over the world.</summary>
    public static void Build(SceneObject it)
    {
        it.Add<ScreenFadeIn>();
        it.AddDark(0.88f);
        it.Add<UISelectChapterStory>().BuildParts();
    }

    /// <summary>Builds the list, the photograph and the texts on the object of this component.</summary>
    public void BuildParts()
    {
        Object.AddTitle(Texts.WhereDoesItBegin, Rect.At(new(0, 1), new(156, -128), new(1500, 48)));
        parentChapters = Object.AddList(Rect.At(new(0, 1), new(96, -296), new(760, 600)), pitch: 72);
        zoneImage = Object.AddImage("Photograph", null, Rect.At(Vector2.One, new(-240, -232), new(576, 464)));
        descriptionZone = Object.AddWords("", Rect.At(Vector2.One, new(-112, -752), new(832, 140)), Tone.Second);
        descriptionZone.Align = new(0.5f, 1);
        var keys = Object.Add(new ScreenKeys(Texts.Back, CloseWindow));
        seletionGroup = Object.Add(UISelectionInputGroup.ForUseAndApply(keys));
    }

    public void FillData(ZonesDatabase zones)
    {
        this.zones = zones;
        Object.Active = true;
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        foreach (var old in parentChapters.Children.ToArray()) old.Destroy();
        List<Button> open = [];
        void Add(ZoneConfigResources zone, int index)
        {
            var entry = parentChapters.AddEntry(zone.idLocName, Play);
            entry.FirstTouchOnlySelects = true;
            entry.IsInteractable = index == Prologue || !ZonesDatabase.IsLockZone(zone);
            if (!entry.IsInteractable)
            {
                entry.Get<Image>()!.TakesPointer = false; // the pointer would light it up, while the keys still begin the one selected before
                return;
            }
            entry.Look += appearance =>
            {
                if (appearance is (Appearance.Selected or Appearance.Pressed) && currentZone != index) SelectZone(index);
            };
            open.Add(entry);
        }

        if (zones.prologResources is { } prologue) Add(prologue, Prologue);
        for (int i = 0; i < zones.amountZonesInMission - 1; i++) Add(zones.zonesResources[i], i); // no story begins with the last zone, the last fight
        SelectZone(Prologue);
        seletionGroup.InitSelectGroup(open);
        seletionGroup.keys!.Enabled = true; // before the group, so that the hint for "Back" comes first
        seletionGroup.EnableGroup();
    }

    public void SelectZone(int zone)
    {
        currentZone = zone;
        if ((zone == Prologue ? zones.prologResources : zones.zonesResources[zone]) is not { } entry) return;
        zoneImage.Sprite = entry.ico;
        descriptionZone.SetWords(entry.idLocDescription);
    }

    public void Play()
    {
        Disable();
        OnPlay?.Invoke(currentZone);
    }

    public void CloseWindow()
    {
        Disable();
        OnClose?.Invoke();
    }

    public void Disable() => seletionGroup.DisableGroup();
}
