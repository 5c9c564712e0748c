namespace Art.World;

/// <summary>A model of the mansion, which stands in the mansion as a landmark.</summary>
static class PellamModel
{
    /// <summary>Draws the model: every room is furnished, one light is on, and in the nursery stands a man in a hat.</summary>
    public static Sprite HouseInTheHouse()
    {
        const int W = 118, H = 118, Foot = 92, Left = 9, Wide = 92;
        var c = new Canvas(W, H);
        c.Shape(Palette.Night, .40f, 2, (Left - 6, 34), (Left + 18, 8), (Left + Wide - 18, 8), (Left + Wide + 6, 34))
            .Glaze((x, y, it) => y % 5 == 0 || (x + y / 5 * 4) % 9 == 0 ? it with { Shade = .28f } : it with { Shade = it.Shade + (x < 40 ? .06f : 0) });
        foreach (int x in (int[])[Left + 14, Left + 70]) c.Rect(x, 0, 9, 16, Palette.Leather, .46f, 1).Rect(x - 1, 0, 11, 3, Palette.Leather, .62f, 2);
        c.Rect(Left, 33, Wide, Foot - 33, Palette.Wood, .50f, 1).Rect(Left - 3, 32, Wide + 6, 3, Palette.Gold, .56f, 2);
        Ramp[] paper = [Palette.Midnight, Palette.Violet, Palette.Moss, Palette.Blood, Palette.Teal, Palette.Gold];
        for (int i = 0; i < 6; i++)
        {
            int x = Left + 3 + i % 3 * 30, y = 36 + i / 3 * 29;
            var wall = paper[i];
            bool isLit = i == 3;
            c.Over((u, v) => u >= x && u < x + 27 && v >= y && v < y + 26 ? v > y + 21
                ? new(Palette.Wood, ((u - x) % 5 == 0 ? .46f : .60f) - (isLit ? 0 : .30f), 0, isLit ? .7f : 0)
                : new(wall, (isLit ? .46f : .22f) + ((u - x) % 4 < 2 ? .06f : 0) + (isLit ? .34f * Max(0, 1 - Centrepieces.Far(u - x - 13, v - y - 6, 15, 15)) : 0), 0,
                    isLit ? .8f : 0) : default);
            if (isLit) c.Rect(x + 13, y, 1, 4, Palette.Night, .2f).Disc(x + 13, y + 6, 2.6f, 2.4f, Palette.Flame, .96f, 0, 1);
        }
        // draws a thing in one of the six rooms; all but the lit one are dark
        void At(int room, int dx, int dy, int w, int h, Ramp ramp, float shade, float glow = 0) =>
            c.Rect(Left + 3 + room % 3 * 30 + dx, 36 + room / 3 * 29 + dy, w, h, ramp, room == 3 || glow > 0 ? shade : shade * .62f, 1, room == 3 ? .8f : glow);
        // the nursery: stars, a bed, a horse, a figure in the door
        foreach (var (x, y) in ((int, int)[])[(3, 4), (8, 9), (19, 3), (23, 10), (5, 14)]) At(0, x, y, 1, 1, Palette.Gold, .9f, 1);
        At(0, 18, 17, 8, 4, Palette.Pale, .8f); At(0, 17, 14, 1, 8, Palette.Wood, .7f); At(0, 2, 17, 5, 3, Palette.Pale, .7f); At(0, 2, 20, 6, 1, Palette.Blood, .6f);
        At(0, 11, 13, 4, 8, Palette.Khaki, .50f, .1f);
        At(0, 11, 10, 4, 3, Palette.Skin, .72f, .2f);
        At(0, 9, 9, 8, 1, Palette.Khaki, .24f, .1f);
        At(0, 11, 6, 4, 3, Palette.Khaki, .28f, .1f);
        At(0, 12, 13, 1, 4, Palette.Blood, .6f, .1f);
        // a library
        At(1, 4, 10, 7, 12, Palette.Wood, .40f);
        for (int i = 0; i < 3; i++) At(1, 5, 11 + i * 4, 5, 2, i == 1 ? Palette.Blood : Palette.Gold, .6f);
        At(1, 17, 13, 7, 9, Palette.Blood, .62f);
        At(1, 18, 16, 5, 3, Palette.Blood, .78f);
        // billiards
        At(2, 4, 15, 19, 3, Palette.Moss, .80f);
        At(2, 4, 18, 2, 4, Palette.Wood, .46f);
        At(2, 21, 18, 2, 4, Palette.Wood, .46f);
        At(2, 12, 15, 1, 1, Palette.Blood, .8f, 1);
        // laid for two
        At(3, 8, 16, 11, 2, Palette.Bone, .94f);
        At(3, 13, 18, 1, 4, Palette.Wood, .5f);
        At(3, 10, 15, 2, 1, Palette.Frost, .8f);
        At(3, 15, 15, 2, 1, Palette.Frost, .8f);
        At(3, 4, 12, 2, 10, Palette.Wood, .34f);
        At(3, 21, 12, 2, 10, Palette.Wood, .34f);
        At(3, 5, 17, 3, 5, Palette.Wood, .34f);
        At(3, 19, 17, 3, 5, Palette.Wood, .34f);
        At(4, 9, 7, 10, 15, Palette.Teal, .70f); At(4, 13, 7, 1, 15, Palette.Night, .2f); At(4, 15, 14, 1, 2, Palette.Gold, .9f, 1); // the front door is shut
        // the kitchen
        At(5, 3, 12, 9, 10, Palette.Night, .26f);
        At(5, 5, 15, 5, 4, Palette.Blood, .5f);
        At(5, 15, 15, 10, 2, Palette.Bone, .7f);
        At(5, 16, 17, 1, 5, Palette.Wood, .5f);
        At(5, 23, 17, 1, 5, Palette.Wood, .5f);
        At(5, 18, 12, 3, 3, Palette.Gold, .7f);
        c.Rect(Left - 5, Foot, Wide + 10, 4, Palette.Wood, .62f, 2);
        foreach (int x in (int[])[Left - 2, Left + Wide - 4]) c.Rect(x, Foot + 4, 6, 14, Palette.Wood, .44f, 1);
        c.Rect(Left + 4, Foot + 4, Wide - 8, 4, Palette.Wood, .34f, 1);
        return c.Sawn(W / 2 - 4, H - 4, 5);
    }
}
