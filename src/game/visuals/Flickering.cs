namespace LanternsBelow;

/// <summary>Shows its pictures in a certain order, at another time for each place, as long as the sprite shows one of them.</summary>
public sealed class Flickering : Component
{
    public Sprite[] pictures = [];
    public int[] order = [0, 2, 1, 3, 2, 0, 3, 1]; // the order of the pictures, by number
    public float picturesPerSecond = 9;

    SpriteRenderer shown = null!;

    protected override void Wake() => shown = Get<SpriteRenderer>()!;

    protected override void LateFrame()
    {
        int moment = (int)(Time.Now * picturesPerSecond + Position.X * 3.7f + Position.Y * 1.9f);
        int next = (moment % order.Length + order.Length) % order.Length; // the moment may be below 0
        if (Array.IndexOf(pictures, shown.Sprite) >= 0) shown.Sprite = pictures[order[next]];
    }
}

/// <summary>Adds flames to things that have pictures for it.</summary>
public static class Burning
{
    /// <summary>Adds flames to a thing with this picture, if the sheet has more of the same name.</summary>
    public static void AddFlames(this SceneObject it, string sheet, string picture)
    {
        var all = Sheet.Load("world/" + sheet).Sprites;
        if (all.Find(picture + "_3") == null) return;
        it.Add(new Flickering { pictures = [all[picture], .. Enumerable.Range(1, 3).Select(i => all[$"{picture}_{i}"])] });
    }
}
