namespace LanternsBelow;

/// <summary>The slots of the belt in the lower left corner, and the special slot above the weapon, each with its key.</summary>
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

    /// <summary>Shows the slots and the names of their keys, which the player may have changed.</summary>
    public override void StartShow()
    {
        var special = (UIEquipSlot)slots[BeltSlots];
        special.isOnlyCarried = PlayerManager.instancePlayer?.heroType == HeroType.Ghoul; // none of his abilities uses the item
        base.StartShow();
        ChangeDevice(GlobalInputManager.currentInputDeviceType);
    }

    public void ChangeDevice(InputDeviceType device)
    {
        bool isPad = device == InputDeviceType.XJoystick;
        for (int i = 0; i < slots.Length; i++)
        {
            string key = isPad ? InputActionKeyName.GetCap(device, ActionOf(i)) : GetKey(device, i);
            ((UIEquipSlot)slots[i]).SetKeyName(key, isHigh: isPad && i % 2 == 1);
        }
    }

    /// <summary>A short name of the key for a slot. Slots 0 to 3 are those of the belt, 4 is the special one.</summary>
    public static string GetKey(InputDeviceType device, int slot) => InputActionKeyName.GetShortCap(device, ActionOf(slot));

    static InputAction ActionOf(int slot) => slot < BeltSlots ? GlobalInputManager.playerActions.belts[slot] : GlobalInputManager.playerActions.spell1;
}
