namespace Art.World;

/// <summary>A model of the mansion, which stands in the mansion as a landmark.</summary>
static class PellamModel
{
    /// <summary>Draws the model: every room is furnished, one light is on, and in the nursery stands a man in a hat.</summary>
    public static Sprite HouseInTheHouse()
    {
        const int W = 118, H = 118, Foot = 92, Left = 9, Wide = 92;
        var c = new Canvas(W, H);
        c.Shape(Palette.Night, shade: .40f, height: 2, (Left - 6, 34), (Left + 18, 8), (Left + Wide - 18, 8), (Left + Wide + 6, 34))
            .Glaze((x, y, it) => y % 5 == 0 || (x + y / 5 * 4) % 9 == 0 ? it with { Shade = .28f } : it with { Shade = it.Shade + (x < 40 ? .06f : 0) });
        foreach (int x in (int[])[Left + 14, Left + 70]) c.Rect(x, 0, 9, 16, Palette.Leather, shade: .46f, height: 1).Rect(x - 1, 0, 11, 3, Palette.Leather, shade: .62f, 2);
        c.Rect(Left, 33, Wide, Foot - 33, Palette.Wood, shade: .50f, height: 1).Rect(Left - 3, 32, Wide + 6, 3, Palette.Gold, shade: .56f, height: 2);
        Ramp[] paper = [Palette.Midnight, Palette.Violet, Palette.Moss, Palette.Blood, Palette.Teal, Palette.Gold];
        for (int i = 0; i < 6; i++)
        {
            int x = Left + 3 + i % 3 * 30, y = 36 + i / 3 * 29;
            bool isLit = i == 3;
            float glow = isLit ? .8f : 0, dark = isLit ? 0 : .30f;
            c.Paint((u, v) =>
            {
                if (u < x || u >= x + 27 || v < y || v >= y + 26) return default;
                if (v > y + 21) return new(Palette.Wood, ((u - x) % 5 == 0 ? .46f : .60f) - dark, Height: 0, isLit ? .7f : 0); // the floor
                float stripe = (u - x) % 4 < 2 ? .06f : 0, lamp = isLit ? .34f * Max(0, 1 - Oval(u - x - 13, v - y - 6, 15, 15)) : 0;
                return new(paper[i], (isLit ? .46f : .22f) + stripe + lamp, Height: 0, glow);
            });
            if (isLit) c.Rect(x + 13, y, 1, 4, Palette.Night, shade: .2f).Disc(x + 13, y + 6, 2.6f, 2.4f, Palette.Flame, shade: .96f, height: 0, 1);
        }
        // draws a thing in one of the six rooms; all but the lit one are dark
        void At(int room, int dx, int dy, int w, int h, Ramp ramp, float shade, float glow = 0) =>
            c.Rect(Left + 3 + room % 3 * 30 + dx, 36 + room / 3 * 29 + dy, w, h, ramp, room == 3 || glow > 0 ? shade : shade * .62f, height: 1, room == 3 ? .8f : glow);
        // the nursery: stars, a bed, a horse, a figure in the door
        foreach (var (x, y) in ((int, int)[])[(3, 4), (8, 9), (19, 3), (23, 10), (5, 14)]) At(room: 0, x, y, w: 1, h: 1, Palette.Gold, shade: .9f, 1);
        At(room: 0, 18, 17, w: 8, h: 4, Palette.Pale, .8f); At(0, 17, 14, 1, 8, Palette.Wood, .7f); At(0, 2, 17, 5, 3, Palette.Pale, .7f); At(0, 2, 20, 6, 1, Palette.Blood, .6f);
        At(room: 0, 11, 13, w: 4, h: 8, Palette.Khaki, shade: .50f, .1f);
        At(room: 0, 11, 10, w: 4, h: 3, Palette.Skin, shade: .72f, .2f);
        At(room: 0, 9, 9, w: 8, h: 1, Palette.Khaki, shade: .24f, .1f);
        At(room: 0, 11, 6, w: 4, h: 3, Palette.Khaki, shade: .28f, .1f);
        At(room: 0, 12, 13, w: 1, h: 4, Palette.Blood, shade: .6f, .1f);
        // a library
        At(room: 1, 4, 10, w: 7, h: 12, Palette.Wood, shade: .40f);
        for (int i = 0; i < 3; i++) At(room: 1, 5, 11 + i * 4, w: 5, h: 2, i == 1 ? Palette.Blood : Palette.Gold, shade: .6f);
        At(room: 1, 17, 13, w: 7, h: 9, Palette.Blood, shade: .62f);
        At(room: 1, 18, 16, w: 5, h: 3, Palette.Blood, shade: .78f);
        // billiards
        At(room: 2, 4, 15, w: 19, h: 3, Palette.Moss, shade: .80f);
        At(room: 2, 4, 18, w: 2, h: 4, Palette.Wood, shade: .46f);
        At(room: 2, 21, 18, w: 2, h: 4, Palette.Wood, shade: .46f);
        At(room: 2, 12, 15, w: 1, h: 1, Palette.Blood, shade: .8f, 1);
        // laid for two
        At(room: 3, 8, 16, w: 11, h: 2, Palette.Bone, shade: .94f);
        At(room: 3, 13, 18, w: 1, h: 4, Palette.Wood, shade: .5f);
        At(room: 3, 10, 15, w: 2, h: 1, Palette.Frost, shade: .8f);
        At(room: 3, 15, 15, w: 2, h: 1, Palette.Frost, shade: .8f);
        At(room: 3, 4, 12, w: 2, h: 10, Palette.Wood, shade: .34f);
        At(room: 3, 21, 12, w: 2, h: 10, Palette.Wood, shade: .34f);
        At(room: 3, 5, 17, w: 3, h: 5, Palette.Wood, shade: .34f);
        At(room: 3, 19, 17, w: 3, h: 5, Palette.Wood, shade: .34f);
        At(room: 4, 9, 7, w: 10, h: 15, Palette.Teal, shade: .70f); At(4, 13, 7, w: 1, 15, Palette.Night, .2f); At(4, 15, 14, 1, 2, Palette.Gold, .9f, 1); // the front door is shut
        // the kitchen
        At(room: 5, 3, 12, w: 9, h: 10, Palette.Night, shade: .26f);
        At(room: 5, 5, 15, w: 5, h: 4, Palette.Blood, shade: .5f);
        At(room: 5, 15, 15, w: 10, h: 2, Palette.Bone, shade: .7f);
        At(room: 5, 16, 17, w: 1, h: 5, Palette.Wood, shade: .5f);
        At(room: 5, 23, 17, w: 1, h: 5, Palette.Wood, shade: .5f);
        At(room: 5, 18, 12, w: 3, h: 3, Palette.Gold, shade: .7f);
        c.Rect(Left - 5, Foot, Wide + 10, 4, Palette.Wood, shade: .62f, height: 2);
        foreach (int x in (int[])[Left - 2, Left + Wide - 4]) c.Rect(x, Foot + 4, 6, 14, Palette.Wood, shade: .44f, height: 1);
        c.Rect(Left + 4, Foot + 4, Wide - 8, 4, Palette.Wood, shade: .34f, height: 1);
        return c.CutOutOfBoard(W / 2 - 4, H - 4, thick: 5);
    }
}
