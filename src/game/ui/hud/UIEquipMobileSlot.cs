namespace LanternsBelow;

/// <summary>A slot for touch screens: a tap uses its item. An empty slot is hidden.</summary>
public sealed class UIEquipMobileSlot : EquipSlotView
{
    public static UIEquipMobileSlot Build(SceneObject above, Rect at, Action? clicked = null)
    {
        var face = above.AddSlot(at, "belt");
        face.ShowsOne = true;
        if (clicked != null) face.Object.Add<Button>().Clicked += clicked;
        return face.Object.Add(new UIEquipMobileSlot { face = face });
    }

    public override void SetActiveSlot(bool isActive) => Object.Active = isActive;
}
