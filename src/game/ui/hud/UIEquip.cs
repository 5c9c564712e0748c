namespace LanternsBelow;

/// <summary>The belt in the lower corner, and beside the weapon whatever the hero keeps for his trade.</summary>
public sealed class UIEquip : EquipBar
{
    public static UIEquip Build(SceneObject above)
    {
        var it = above.AddElement("Keys", Rect.Fill());
        return it.Add(new UIEquip
        {
            slots =
            [
                .. Enumerable.Range(0, BeltSlots).Select(i => UIEquipSlot.Build(it, Vector2.Zero, new(24 + 124 * i, 24), "belt")),
                UIEquipSlot.Build(it, new(1, 0), new(-24, 180), "special"),
            ],
        });
    }

    /// <summary>Shows the belt with its keys, which may have been bound anew since.</summary>
    public override void StartShow()
    {
        ((UIEquipSlot)slots[BeltSlots]).isOnlyCarried = PlayerManager.instancePlayer?.heroType == HeroType.Ghoul; // he throws nothing
        base.StartShow();
        ChangeDevice(GlobalInputManager.currentInputDeviceType);
    }

    public void ChangeDevice(InputDeviceType device)
    {
        bool isPad = device == InputDeviceType.XJoystick;
        for (int i = 0; i < slots.Length; i++)
            ((UIEquipSlot)slots[i]).SetKeyName(isPad ? InputActionKeyName.GetCap(device, ActionOf(i)) : GetKey(device, i), isHigh: isPad && i % 2 == 1);
    }

    /// <summary>The name of the key of a slot, of the belt's four or the one for the hero's trade, for a small cap.</summary>
    public static string GetKey(InputDeviceType device, int slot) => InputActionKeyName.GetShortCap(device, ActionOf(slot));

    static InputAction ActionOf(int slot)
    {
        var keys = GlobalInputManager.playerActions;
        return slot switch { 0 => keys.belt1, 1 => keys.belt2, 2 => keys.belt3, 3 => keys.belt4, _ => keys.spell1 };
    }
}

/// <summary>A quick slot with the key that uses it. An empty one is dim.</summary>
public sealed class UIEquipSlot : EquipSlotView
{
    const float disableAlpha = 0.5f, KeyHeight = 92, HighKey = 152;

    Group group = null!;

    public Label keyNameView = null!;

    /// <summary>Whether nothing comes of pressing its key.</summary>
    public bool isOnlyCarried;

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

    /// <param name="isHigh">whether the cap stands higher, since the names beside it are as wide as their slots</param>
    public void SetKeyName(string keyName, bool isHigh = false)
    {
        keyNameView.Text = keyName;
        var cap = keyNameView.Object.Parent!.Get<Rect>()!;
        cap.Offset = cap.Offset with { Y = Get<Rect>()!.Offset.Y + (isHigh ? HighKey : KeyHeight) };
    }
}
