namespace LanternsBelow;

/// <summary>Shows its pictures in an order of its own, and no two such things in step, until the thing gets another picture.</summary>
public sealed class Flickering : Component
{
    public Sprite[] pictures = [];

    /// <summary>The order of the pictures, by number; as many as a power of two.</summary>
    public int[] order = [0, 2, 1, 3, 2, 0, 3, 1];
    public float picturesPerSecond = 9;

    SpriteRenderer shown = null!;

    protected override void Wake() => shown = Get<SpriteRenderer>()!;

    protected override void LateFrame()
    {
        int moment = (int)(Time.Now * picturesPerSecond + Position.X * 3.7f + Position.Y * 1.9f);
        if (Array.IndexOf(pictures, shown.Sprite) >= 0) shown.Sprite = pictures[order[moment & order.Length - 1]];
    }
}

/// <summary>Sets things on fire that have a picture for it.</summary>
public static class Burning
{
    /// <summary>Adds flames to a thing that shows this picture: the sheet has others of it where something burns.</summary>
    public static void AddFlames(this SceneObject it, string sheet, string picture)
    {
        var all = Sheet.Load("world/" + sheet).Sprites;
        if (all.ContainsKey(picture + "_3")) it.Add(new Flickering { pictures = [all[picture], .. Enumerable.Range(1, 3).Select(i => all[$"{picture}_{i}"])] });
    }
}
