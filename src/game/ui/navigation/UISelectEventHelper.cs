namespace LanternsBelow;

/// <summary>Calls back when its element is selected; if wanted, also when the pointer comes over it.</summary>
public sealed class UISelectEventHelper : Component, ISelect, IHover
{
    public Action OnSelectEvent = () => { }, OnDeselectEvent = () => { };
    public bool isCallPointerEnter;

    public void Select() => OnSelectEvent();
    public void Deselect() => OnDeselectEvent();

    public void Selected(bool isSelected)
    {
        if (isSelected) Select();
        else Deselect();
    }

    public void Hovered(bool isOver)
    {
        if (isOver && isCallPointerEnter) Select();
    }
}
