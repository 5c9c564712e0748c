namespace LanternsBelow;

/// <summary>A quick slot to be tapped. An empty one is not there, so that nobody taps it in vain.</summary>
public sealed class UIEquipMobileSlot : EquipSlotView
{
    public static UIEquipMobileSlot Build(SceneObject above, Rect at, Action? clicked = null)
    {
        var face = above.AddSlot(at, "belt");
        if (clicked != null) face.Object.Add<Button>().Clicked += clicked;
        return face.Object.Add(new UIEquipMobileSlot { face = face });
    }

    public override void SetActiveSlot(bool isActive) => Object.Active = isActive;
}

/// <summary>The belt for fingers: at the right edge, above what the thumb aims with.</summary>
public sealed class UIEquipMobile : EquipBar
{
    /// <summary>The middle of each, in percent of the screen.</summary>
    static readonly Vector2[] places = [new(96, 70), new(96, 58), new(96, 46), new(96, 34)];

    public static UIEquipMobile Build(SceneObject above)
    {
        var it = above.AddElement("Fingers", Rect.Fill());
        var bar = new UIEquipMobile();
        bar.slots =
        [
            .. places.Select((place, i) => UIEquipMobileSlot.Build(it, new() { AnchorMin = place / 100, AnchorMax = place / 100, Size = new(SlotFace.Size) }, () => bar.ClickSlot(i))),
            UIEquipMobileSlot.Build(it, Rect.At(new(1, 0), new(-24, 180), default)),
        ];
        return it.Add(bar);
    }

    /// <summary>What was tapped does not stay lit.</summary>
    public override void UpdateSlots(int indexItem)
    {
        base.UpdateSlots(indexItem);
        UIDeselectElement.DeselctCurrentElement();
    }
}
