using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>References stay when their object is destroyed: ask before using one that may be old.</summary>
public static class Existence
{
    public static bool Exists([NotNullWhen(true)] this SceneObject? it) => it is { IsDestroyed: false };
    public static bool Exists([NotNullWhen(true)] this Component? it) => it is { IsDestroyed: false };

    /// <summary>Itself, or null once it is destroyed. For properties that hold something over frames: their readers need only ask for null.</summary>
    public static T? Living<T>(this T? it) where T : Component => it.Exists() ? it : null;
}
