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
        for (int i = 0; i < slots.Length; i++) ((UIEquipSlot)slots[i]).SetKeyName(GetKey(device, i));
    }

    /// <summary>The name of the key on the cap of a slot, of the belt's four or the one for the hero's trade.</summary>
    public static string GetKey(InputDeviceType device, int slot)
    {
        var keys = GlobalInputManager.playerActions;
        InputAction[] actions = [keys.belt1, keys.belt2, keys.belt3, keys.belt4, keys.spell1];
        return InputActionKeyName.GetShortCap(device, actions[slot]);
    }
}

/// <summary>A quick slot with the key that uses it. An empty one is dim.</summary>
public sealed class UIEquipSlot : EquipSlotView
{
    const float disableAlpha = 0.5f;

    Group group = null!;

    public Label keyNameView = null!;

    /// <summary>Whether nothing comes of pressing its key.</summary>
    public bool isOnlyCarried;

    public static UIEquipSlot Build(SceneObject above, Vector2 anchor, Vector2 offset, string kind)
    {
        var face = above.AddSlot(Rect.At(anchor, offset, default), kind);
        face.ShowsOne = true;
        var slot = new UIEquipSlot { face = face, group = face.Object.Add<Group>() };
        slot.keyNameView = above.AddKeyCap(Rect.At(anchor, offset + new Vector2(anchor.X == 0 ? -8 : 8, 92), default));
        return face.Object.Add(slot);
    }

    public override void SetActiveSlot(bool isActive)
    {
        group.Alpha = isActive ? 1 : disableAlpha;
        keyNameView.Object.Parent!.Active = !isOnlyCarried;
    }

    public void SetKeyName(string keyName) => keyNameView.Text = keyName;
}
