namespace LanternsBelow;

/// <summary>Things that only one scene has. Their pictures are drawn by makers/art/World/Stories.cs.</summary>
public static class StoryThings
{
    public static Sprite Picture(string name) => Sheet.Load("world/story").Sprites[name];

    /// <summary>A thing that stands in a scene. Without a size nobody bumps into it.</summary>
    public static SceneObject AddThing(this SceneObject it, string name, string picture, Vector2 at, Vector2 size)
    {
        var thing = it.AddChild(name, at);
        thing.BeThing(picture, size);
        return thing;
    }

    public static void BeThing(this SceneObject it, string picture, Vector2 size)
    {
        it.Add(new SpriteRenderer { Sprite = Picture(picture), SortingLayer = Sorting.Player });
        it.Add<SpriteOrder>();
        if (size == default) return;
        it.Layer = Layers.Item;
        it.Add(new BoxCollider { Size = size, Offset = new(0, size.Y / 2 - 0.1f) });
        it.Add(new ShadowCaster { Size = size, Offset = new(0, size.Y / 2 - 0.1f) });
    }
}
