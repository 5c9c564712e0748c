namespace Engine;

/// <summary>How components and other objects are found from here.</summary>
public sealed partial class SceneObject
{
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found) return found;
        return null;
    }

    /// <summary>Tells whether the other object is this one, or above it.</summary>
    public bool IsWithin(SceneObject other) => this == other || Parent != null && Parent.IsWithin(other);

    /// <summary>The first component of a type, from the object itself upwards.</summary>
    public T? GetAbove<T>() where T : class => Get<T>() ?? Parent?.GetAbove<T>();

    /// <summary>The first of <see cref="AllBelow"/>.</summary>
    public T? GetBelow<T>(bool inactiveToo = false) where T : class
    {
        if (IsDestroyed || !(inactiveToo || Active)) return null;
        if (Get<T>() is { } own) return own;
        foreach (var child in children)
            if (child.GetBelow<T>(inactiveToo) is { } found) return found;
        return null;
    }

    /// <summary>All components of a type here and below, in the order of the tree, in a list of its own: the loop over it may change the tree.</summary>
    public List<T> AllBelow<T>(bool inactiveToo = false) where T : class
    {
        List<T> found = [];
        Collect(found, inactiveToo);
        return found;
    }

    internal void Collect<T>(List<T> found, bool inactiveToo) where T : class
    {
        if (IsDestroyed || !(inactiveToo || Active)) return;
        foreach (var component in components)
            if (component is T wanted) found.Add(wanted);
        foreach (var child in children) child.Collect(found, inactiveToo);
    }

    /// <summary>A descendant by its path, as "ShootPositions/Stand/Down"; switched off or not.</summary>
    public SceneObject? Find(string path)
    {
        var found = this;
        foreach (string part in path.Split('/')) found = found?.children.Find(child => child.Name == part);
        return found;
    }
}
