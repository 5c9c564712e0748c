namespace LanternsBelow;

/// <summary>Marks a field that nothing in the game reads, but that belongs to the public interface of its class. A test reports other unread ones.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class UnusedButFixedAttribute : Attribute;
