namespace LanternsBelow;

/// <summary>The sign of an effect in the inventory. Selecting it shows a text about the effect.</summary>
public sealed class UIInventoryEffectItem : Selectable
{
    public UIInventoryPlayer inventoryManager = null!;
    public Image activateImage = null!;

    public override bool WaitsForRest => true;

    /// <summary>Builds the same signs as on the battle screen, but selectable ones.</summary>
    public static UIEffectsPanel BuildPanel(SceneObject panel, UIInventoryPlayer screen)
    {
        var title = panel.AddWords(Texts.Effects, Rect.At(new(0, 1), new(1240, -712), new(340, Font.Text.Capitals)), Tone.Second);
        title.Enabled = false;
        var list = panel.AddElement("Effects", Rect.At(new(0, 1), new(1240, -760), new(328, 148)));
        list.Add(new Grid { Cell = new(UIEffectItem.Size), Spacing = new(12), Columns = 4 });
        return list.Add(new UIEffectsPanel { title = title, OnNewItem = sign => Add(sign, screen) });
    }

    static void Add(UIEffectItem sign, UIInventoryPlayer screen)
    {
        var light = sign.Object.AddLine(new() { AnchorMin = default, AnchorMax = new(1, 0), Pivot = new(0.5f, 1), Offset = new(0, -4), Size = new(0, 4) },
            Tone.Lit);
        light.Enabled = false;
        sign.Object.Add(new UIInventoryEffectItem { inventoryManager = screen, activateImage = light }).AddSounds();
        screen.slotsGroup.AddControl(sign.Object);
    }

    public override void Selected(bool isSelected)
    {
        base.Selected(isSelected);
        activateImage.Enabled = isSelected;
        if (isSelected && Get<UIEffectItem>()!.effect is { } effect) inventoryManager.ShowInfoEffect(effect);
    }

    /// <summary>Selects something else if the effect ends while it is selected.</summary>
    protected override void SwitchedOff()
    {
        base.SwitchedOff();
        bool isScreenOpen = inventoryManager.paranetCanvas is { Enabled: true };
        if (isScreenOpen && inventoryManager.slotsGroup.currentSelectable == this) inventoryManager.slotsGroup.MoveToNearest();
    }
}
