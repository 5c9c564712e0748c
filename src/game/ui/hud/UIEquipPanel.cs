namespace LanternsBelow;

/// <summary>The belt on the battle screen. It has one form with keys, and another for touch screens.</summary>
public sealed class UIEquipPanel : Component
{
    public UIEquip equip = null!;
    public UIEquipMobile mobile = null!;

    public static UIEquipPanel Build(SceneObject screen)
    {
        var it = screen.AddElement("Belt", Rect.Fill());
        return it.Add(new UIEquipPanel { equip = UIEquip.Build(it), mobile = UIEquipMobile.Build(it) });
    }

    public void StartShow() => CheckcurrentDevice(GlobalInputManager.currentInputDeviceType);

    public void CheckcurrentDevice(InputDeviceType device)
    {
        bool isTouch = device == InputDeviceType.Touch;
        equip.Object.Active = !isTouch;
        mobile.Object.Active = isTouch;
        if (isTouch) mobile.StartShow();
        else equip.StartShow();
    }

    /// <summary>Lights up all items that raise a number of which the hero has little, so that the player sees what helps.</summary>
    public void LightUp(UnitStat stat)
    {
        foreach (var slot in (equip.Object.Active ? (EquipBar)equip : mobile).slots)
            if (slot.itemSlot?.item?.data is UsableItemData data && data.Adds(stat)) slot.LightUp();
    }

    protected override void SwitchedOn() => GlobalInputManager.OnChangeInputDevice += CheckcurrentDevice;
    protected override void SwitchedOff() => GlobalInputManager.OnChangeInputDevice -= CheckcurrentDevice;
}
