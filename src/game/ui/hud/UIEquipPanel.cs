namespace LanternsBelow;

/// <summary>What is at hand: the belt, and whatever the hero keeps for his trade. One bar has keys on it, the other is for fingers.</summary>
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
        (equip.Object.Active, mobile.Object.Active) = (!isTouch, isTouch);
        if (isTouch) mobile.StartShow();
        else equip.StartShow();
    }

    /// <summary>Makes whatever gives more of a number beat like a heart, since the hero has little of it.</summary>
    public void Beat(UnitStat stat)
    {
        foreach (var slot in (equip.Object.Active ? (EquipBar)equip : mobile).slots)
            if (slot.itemSlot?.item?.data is UsableItemData data && data.Gives(stat)) slot.Beat();
    }

    protected override void SwitchedOn() => GlobalInputManager.OnChangeInputDevice += CheckcurrentDevice;
    protected override void SwitchedOff() => GlobalInputManager.OnChangeInputDevice -= CheckcurrentDevice;
}
