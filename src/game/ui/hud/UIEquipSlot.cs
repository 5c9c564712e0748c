namespace LanternsBelow;

/// <summary>A slot with the key that uses its item. An empty slot is dim.</summary>
public sealed class UIEquipSlot : EquipSlotView
{
    const float disableAlpha = 0.5f; // of an empty slot
    const float KeyHeight = 92; // of the cap above the foot of the slot
    const float HighKey = 152; // the same for a cap that makes room for its neighbours

    public Label keyNameView = null!;

    /// <summary>Whether no key uses the item in this slot, so that none is shown.</summary>
    public bool isOnlyCarried;

    Group group = null!;

    public static UIEquipSlot Build(SceneObject above, Vector2 anchor, Vector2 offset, string kind)
    {
        var face = above.AddSlot(Rect.At(anchor, offset, default), kind);
        face.ShowsOne = true;
        var slot = new UIEquipSlot { face = face, group = face.Object.Add<Group>() };
        slot.keyNameView = above.AddKeyCap(Rect.At(anchor, offset + new Vector2(anchor.X == 0 ? -8 : 8, KeyHeight), default));
        return face.Object.Add(slot);
    }

    public override void SetActiveSlot(bool isActive)
    {
        group.Alpha = isActive ? 1 : disableAlpha;
        keyNameView.Object.Parent!.Active = !isOnlyCarried;
    }

    /// <param name="isHigh">whether the cap stands higher, so that long names do not overlap</param>
    public void SetKeyName(string keyName, bool isHigh = false)
    {
        keyNameView.Text = keyName;
        var cap = keyNameView.Object.Parent!.Get<Rect>()!;
        cap.Offset = cap.Offset with { Y = Get<Rect>()!.Offset.Y + (isHigh ? HighKey : KeyHeight) };
    }
}
