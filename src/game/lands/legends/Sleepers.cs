namespace LanternsBelow;

/// <summary>Builds a sleeping god, who is larger than a room, from pictures of his limbs. All of them stand on the same point of the ground.</summary>
public static class Sleepers
{
    /// <summary>Adds a limb. One with a higher order is drawn in front.</summary>
    /// <param name="breath">how many pixels it rises with each breath</param>
    /// <param name="late">the part of a breath by which it is later than others, from 0 to 1</param>
    public static SceneObject AddLimb(this SceneObject it, string sheet, string picture, int order, float breath = 0, float late = 0,
        float glow = 0.12f, Colour? colour = null)
    {
        var limb = it.AddChild(picture);
        limb.Add(new SpriteRenderer
        {
            Sprite = Sheet.Load("world/" + sheet).Sprites[picture], SortingLayer = Sorting.Player, Glow = glow, Colour = colour ?? Colour.White,
        });
        limb.Add(new SpriteOrder { sortingOrderTweak = order, referenceSceneObject = it });
        if (breath != 0) limb.Add(new Breathes { height = breath, late = late });
        return limb;
    }

    /// <summary>Shows all pictures whose names are this name and a number, from 0 on, one after the other, again and again.</summary>
    /// <param name="pause">seconds for which the first picture stays longer than the others</param>
    public static void LoopPictures(this SceneObject it, string sheet, string name, float perSecond, float pause = 0)
    {
        var all = Sheet.Load("world/" + sheet).Sprites;
        List<Sprite> pictures = [];
        while (all.Find(name + pictures.Count) is { } next) pictures.Add(next);
        pictures.AddRange(Enumerable.Repeat(pictures[0], (int)(pause * perSecond)));
        it.Add(new AnimationLoop { sprites = [.. pictures], timeDelay = 1 / perSecond });
    }

    /// <summary>Shows the sleeper on the floor while the camera cannot show him: as a reflection, or as a shadow.</summary>
    public static void AddFloorMirror(this SceneObject it, FloorMirror mirror, bool isShadow = false)
    {
        var image = it.AddChild("Mirrored");
        image.Add(new SpriteRenderer { SortingLayer = Sorting.Floor, Order = 5, FlipY = true, Glow = isShadow ? 0 : 0.75f, IsPlain = isShadow });
        image.Add(mirror);
    }
}
