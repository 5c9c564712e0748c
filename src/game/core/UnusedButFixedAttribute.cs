namespace LanternsBelow;

/// <summary>Marks what nothing in the game uses, but belongs to the public interface of its class. A test reports other fields that nothing reads.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Method)]
public sealed class UnusedButFixedAttribute : Attribute;
