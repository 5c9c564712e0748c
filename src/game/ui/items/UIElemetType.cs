namespace LanternsBelow;

public enum UIElementTypes { ItemSlot, World, UIBackground, Storage }

/// <summary>An element on which items can be dropped.</summary>
public interface IUIElementType
{
    UIElementTypes elementType { get; }
}

/// <summary>Makes any element one on which items can be dropped.</summary>
public class UIElemetType : Component, IUIElementType
{
    public UIElementTypes Type;

    public virtual UIElementTypes elementType => Type;
}
