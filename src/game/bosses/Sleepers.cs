namespace LanternsBelow;

/// <summary>
/// Who is larger than a room is made of still pictures that share one point of the ground. They breathe one after the other, and only what writhes has more than one picture.
/// </summary>
public static class Sleepers
{
    /// <summary>A part of him. Those named later lie in front.</summary>
    /// <param name="breath">how far it rises, in pixels</param>
    /// <param name="late">how far behind the first breath it is, from 0 to 1</param>
    public static SceneObject AddLimb(this SceneObject it, string sheet, string picture, int order, float breath = 0, float late = 0,
        float glow = 0.12f, Colour? colour = null)
    {
        var part = it.AddChild(picture);
        part.Add(new SpriteRenderer { Sprite = Sheet.Load("world/" + sheet).Sprites[picture], SortingLayer = Sorting.Player, Glow = glow, Colour = colour ?? Colour.White });
        part.Add(new SpriteOrder { sortingOrderTweak = order, referenceSceneObject = it });
        if (breath != 0) part.Add(new Breathes { height = breath, late = late });
        return part;
    }

    /// <summary>All pictures whose names are this and a number, one after the other.</summary>
    /// <param name="pause">seconds for which it rests between two passes</param>
    public static void Stirring(this SceneObject it, string sheet, string name, float perSecond, float pause = 0)
    {
        var all = Sheet.Load("world/" + sheet).Sprites;
        Sprite[] pictures = [.. Enumerable.Range(0, 99).Select(i => name + i).TakeWhile(all.ContainsKey).Select(i => all[i])];
        it.Add(new AnimationLoop { sprites = [.. pictures, .. Enumerable.Repeat(pictures[0], (int)(pause * perSecond))], timeDelay = 1 / perSecond });
    }

    /// <summary>Its place is its lower left corner.</summary>
    public static Sprite FromCorner(this Sprite picture) => picture with { Pivot = new(0, picture.Height) };
}
