namespace LanternsBelow;

/// <summary>Says of a field that nothing in the game reads it: names are fixed, and it is kept for its own.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NameOnlyAttribute : Attribute;
