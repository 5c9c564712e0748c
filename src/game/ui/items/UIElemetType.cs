namespace LanternsBelow;

/// <summary>What the player can drop an item on: a slot, the world (the item falls to the floor), or a part of a screen that takes no items.</summary>
public enum UIElementTypes { ItemSlot, World, UIBackground, Storage }

/// <summary>An element on which items can be dropped.</summary>
public interface IUIElementType
{
    UIElementTypes elementType { get; }
}

/// <summary>Says what happens to items that are dropped on its element.</summary>
public class UIElemetType : Component, IUIElementType
{
    public UIElementTypes Type;

    public virtual UIElementTypes elementType => Type;
}
