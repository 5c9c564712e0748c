namespace LanternsBelow;

/// <summary>An item on the Casting Bench. Items that no hero has found yet are dark.</summary>
public sealed class UIUnlockItemInfo : Selectable, IHover
{
    public SlotFace face = null!;
    public ItemData itemData = null!;
    public Action<ItemData> OnSelectItem = _ => { };

    public override bool WaitsForRest => true;

    public static UIUnlockItemInfo Build(SceneObject grid, ItemData data, Action<ItemData> onSelect)
    {
        var face = grid.AddSlot(new());
        face.Show(data.icon);
        if (!data.isFound)
        {
            face.Icon.IsGrey = true;
            face.Icon.Tint = new(0.42f, 0.44f, 0.66f);
        }
        var place = face.Object.Add(new UIUnlockItemInfo { face = face, itemData = data, OnSelectItem = onSelect, Look = face.Look });
        place.AddSounds();
        return place;
    }

    public void Hovered(bool isOver) => face.Light(isOver);

    public override void Selected(bool isSelected)
    {
        base.Selected(isSelected);
        if (isSelected) OnSelectItem(itemData);
    }
}
