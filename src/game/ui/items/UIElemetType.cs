namespace LanternsBelow;

public enum UIElementTypes { ItemSlot, World, UIBackground, Storage }

/// <summary>Says what lies under a thing that the player lets go.</summary>
public interface IUIElementType
{
    UIElementTypes elementType { get; }
}

/// <summary>Says what an element of a screen is, for whoever drops a thing on it.</summary>
public class UIElemetType : Component, IUIElementType
{
    public UIElementTypes Type;

    public virtual UIElementTypes elementType => Type;
}
