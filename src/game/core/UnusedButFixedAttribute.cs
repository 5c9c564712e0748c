namespace LanternsBelow;

/// <summary>Marks a field that nothing in the game reads: it is there because its name is fixed.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class UnusedButFixedAttribute : Attribute;
