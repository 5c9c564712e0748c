using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>A reference to a destroyed object is not null, so these methods tell whether the object still exists.</summary>
public static class Existence
{
    public static bool Exists([NotNullWhen(true)] this SceneObject? it) => it is { IsDestroyed: false };
    public static bool Exists([NotNullWhen(true)] this Component? it) => it is { IsDestroyed: false };

    /// <summary>Itself, or null once it is destroyed. For properties that hold something over frames: their readers need only ask for null.</summary>
    public static T? Living<T>(this T? it) where T : Component => it.Exists() ? it : null;
}
