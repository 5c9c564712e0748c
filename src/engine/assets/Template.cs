namespace Engine;

/// <summary>
/// Code that builds scene objects. It runs for each instance: objects that it makes with new belong to that instance, and anything else that it refers to is
/// shared. It only builds; code that needs the running game belongs into Wake.
/// </summary>
public sealed class Template(string path, Action<SceneObject> build) : Asset(path)
{
    static int building; // how many templates are being built now: one may build others

    internal static bool IsBuilding => building > 0;

    /// <summary>An instance that never wakes, to read values from its components. It is never seen, so its pictures are not read.</summary>
    public SceneObject Prototype => Assets.Once(this, () =>
    {
        var wanted = Sheet.Wanted; // the window reads all sheets in this list, which building adds to
        Sheet.Wanted = [];
        try
        {
            return Build();
        }
        finally
        {
            Sheet.Wanted = wanted;
        }
    });

    /// <summary>Makes an instance at a place in the scene, or, without one, where the template puts itself below its parent.</summary>
    public SceneObject Instantiate(Vector2? position = null, SceneObject? parent = null)
    {
        var made = Build();
        if (position is { } place) made.LocalPosition += parent?.ToLocal(place) ?? place;
        made.SetParent(parent, keepPlace: false);
        return made;
    }

    public T Instantiate<T>(Vector2? position = null, SceneObject? parent = null) where T : Component =>
        Instantiate(position, parent).Get<T>() ?? throw new InvalidOperationException($"{Path} has no {typeof(T).Name}");

    /// <summary>Begins to read the template's pictures, for something that appears later in the scene.</summary>
    public void Preload() => Build(); // the instance is not used, but its sheets are in Sheet.Wanted from now on

    /// <summary>Adds to an object what this template would make, for a template that is a little more than another.</summary>
    public void Extend(SceneObject it) => build(it);

    /// <summary>Makes a template that adds something to this one, under the same name.</summary>
    public Template With(Action<SceneObject> more) => new(Path, it =>
    {
        build(it);
        more(it);
    });

    SceneObject Build()
    {
        var made = new SceneObject(Name);
        building++;
        try
        {
            build(made);
        }
        finally
        {
            building--;
        }
        return made;
    }
}
