namespace LanternsBelow;

/// <summary>The picture of a slot for one item. Another component on the same object reacts to clicks.</summary>
public sealed class SlotFace : Component
{
    public const float Size = 112;

    /// <summary>The colours of the small squares that show how rare an item is: none for a common one, up to three.</summary>
    static readonly Colour[] PipColours = [Colour.Clear, Colour.FromHex(0x66b38e), Colour.FromHex(0x9a72bb), Colour.FromHex(0xffe46c)];

    Image back = null!, kind = null!;
    Label count = null!;
    Image[] pips = [];
    bool hasKind; // whether it shows a sign while it is empty
    Rarity? held; // null while it is empty
    Appearance appearance;

    /// <summary>Whether the number is shown even for a single item.</summary>
    public bool ShowsOne { get; set; }

    public Image Icon { get; private set; } = null!;

    internal static SlotFace Build(SceneObject it, string? kind)
    {
        var face = new SlotFace { back = it.Add(new Image { Sprite = Panels.Piece("slot_normal") }), hasKind = kind != null };
        if (kind == "weapon") kind = StoryController.currentStory?.heroType switch // it shows that of the hero
        {
            HeroType.Thief or HeroType.Ghoul => "blade",
            HeroType.Witch => "candle",
            _ => kind,
        };
        face.kind = it.AddPiece("kind_" + (kind ?? "belt"), new(0.5f), default);
        face.Icon = it.AddImage("Icon", null, new() { Size = new(96, 96) });
        face.Icon.KeepsShape = true;
        face.pips = [.. Enumerable.Range(0, 3).Select(i => it.AddImage("Pip", null, Rect.At(Vector2.Zero, new(12 + 16 * i, 16), new(8, 8))))];
        face.count = it.AddWords("", Rect.At(new(1, 0), new(-12, 12), new(80, Font.Text.Capitals)));
        face.count.Shadow = Tone.Ink;
        it.Add(face);
        face.Show(null);
        return face;
    }

    public void Show(Sprite? thing, Rarity rarity = Rarity.Common, int count = 1)
    {
        Icon.Sprite = thing;
        Icon.Enabled = thing != null;
        this.count.Text = thing != null && (ShowsOne || count > 1) ? count.ToString() : "";
        ShowRarity(thing == null ? null : rarity);
    }

    /// <summary>Colours the slot as for an item of this rarity, without a picture of the item; null for an empty slot.</summary>
    public void ShowRarity(Rarity? rarity)
    {
        held = rarity;
        kind.Enabled = rarity == null && hasKind;
        for (int i = 0; i < pips.Length; i++)
        {
            pips[i].Enabled = i < (int)(rarity ?? 0);
            pips[i].Colour = PipColours[(int)(rarity ?? 0)];
        }
        Look(appearance);
    }

    public void Light(bool isLit) => back.Tint = isLit ? new(1.5f, 1.45f, 1.35f) : Colour.White;

    /// <summary>Shows the slot as selected, pressed or disabled; otherwise in the colour of its item's rarity.</summary>
    public void Look(Appearance appearance)
    {
        this.appearance = appearance;
        string piece = appearance == Appearance.Normal && held is { } rarity ? rarity.ToString() : appearance.ToString();
        back.Sprite = Panels.Piece("slot_" + piece.ToLowerInvariant());
    }
}

public static class Slots
{
    /// <summary>Adds a slot, of the usual size unless another is given.</summary>
    /// <param name="kind">the sign in it while it is empty: head, amulet, weapon, body, legs, special or belt; null for none</param>
    public static SlotFace AddSlot(this SceneObject it, Rect at, string? kind = null)
    {
        if (at.Size == default) at.Size = new(SlotFace.Size);
        return SlotFace.Build(it.AddElement("Slot", at), kind);
    }
}
