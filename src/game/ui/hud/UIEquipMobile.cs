namespace LanternsBelow;

/// <summary>The belt on touch screens, at the places that the player has chosen.</summary>
public sealed class UIEquipMobile : EquipBar
{
    public static UIEquipMobile Build(SceneObject above)
    {
        var it = above.AddElement("Fingers", Rect.Fill());
        var bar = new UIEquipMobile();
        bar.slots = [.. Enumerable.Range(0, BeltSlots)
            .Select(i => UIEquipMobileSlot.Build(it, new() { Anchor = default, Size = new(SlotFace.Size) }, () => bar.Tap(i)))];
        return it.Add(bar);
    }

    /// <summary>Uses the item in a slot. The slot must not stay selected, or the button for "Use" would use the item again.</summary>
    void Tap(int slot)
    {
        ClickSlot(slot);
        if (Selection.Current?.Object.IsWithin(Object) == true) Selection.Select(null);
    }

    protected override void SwitchedOn()
    {
        TouchBattleScreenSettingItem.OnChangeSetting += Arrange;
        Arrange(TouchBattleScreenSettingItem.currentSetting);
    }

    protected override void SwitchedOff() => TouchBattleScreenSettingItem.OnChangeSetting -= Arrange;

    void Arrange(TouchBattleScreenSetting layout)
    {
        for (int i = 0; i < slots.Length; i++)
        {
            var place = slots[i].Get<Rect>()!;
            place.Offset = layout.bags[i].Place;
            place.Scale = new(layout.bags[i].size / 100);
        }
    }
}
