namespace Art.World;

/// <summary>Draws portraits of the hero in five better lives.</summary>
public static partial class Stage
{
    /// <summary>Draws a picture that hangs with its face to the wall.</summary>
    static Sprite BackOfYou()
    {
        const int W = 46, H = 62, M = 22;
        var c = new Canvas(W, H).Rect(2, 2, 41, 56, Palette.Wood, shade: .34f, height: 1).Rect(4, 4, 37, 52, Palette.Wood, .50f, 1.6f).Rect(8, 8, 29, 44, Palette.Khaki, .58f, .4f);
        c.Glaze((x, y, it) => it.Height < .5f ? it with { Shade = it.Shade - .12f * Surface.Noise(x, y, 9, 4) } : it);
        c.Rect(8, 28, 29, 4, Palette.Wood, .44f, 1.4f).Rect(M - 1, 8, 3, 44, Palette.Wood, .40f, 1.2f).Rect(11, 36, 9, 1, Palette.Night, .2f).Rect(11, 39, 6, 1, Palette.Night, .2f)
            .Rect(27, 41, 7, 7, Palette.Bone, shade: .86f, height: .8f).Rect(29, 43, 3, 1, Palette.Blood, shade: .5f);
        for (int x = 9; x < 36; x++) c.Rect(x, 13 + (int)(3 * Sin((x - 9) * PI / 27)), 1, 1, Palette.Steel, shade: .7f, height: 1.8f); // the wire it hangs on
        return c.CutOutOfBoard(M, 50, thick: 1);
    }

    /// <summary>Draws one of the portraits: a coat, a collar, and the hero's face.</summary>
    /// <param name="life">in furs, with a child and a dog, with a ribbon, shaking hands, or in working clothes</param>
    static Sprite OtherYou(int life, Action<Canvas, int> face)
    {
        const int W = 46, H = 62, M = 22;
        var c = new Canvas(W, H);
        c.Rect(7, 7, 31, 46, life switch { 1 => Palette.Teal, 2 => Palette.Blood, 3 => Palette.Frost, 4 => Palette.Violet, _ => Palette.Moss }, shade: .30f);
        c.Glaze((x, y, it) => it with { Shade = it.Shade + .10f * (1 - ToPoint(x, y, 18f, 22f) / 26) });
        Ramp coat = life switch { 0 => Palette.Fur, 1 or 3 => Palette.Night, 4 => Palette.Leather, _ => Palette.Khaki };
        c.Paint((x, y) => y is > 34 and < 53 && Abs(x - M) < 8 + (y - 35) * .4f
            ? new(coat, .50f + (x < M ? .08f : -.06f) + (life == 0 ? .12f * Surface.Hash(x / 2, y / 2, 3) : 0), Height: .4f) : default);
        c.Shape(Palette.Bone, shade: .86f, height: 0, (M - 3, 35), (M + 4, 35), (M + 1, 44));
        face(c, life);
        // furs
        if (life == 0)
            c.Paint((x, y) => Abs(y - 38 - Abs(x - M) * .3f) < 3.2f && Abs(x - M) is > 2 and < 12 ? new(Palette.Fur, .74f + .2f * Surface.Hash(x / 2, y / 2, 5), 1) : default);
        // a child and a dog
        if (life == 1)
            c.Disc(12, 46, 4, 5, Palette.Skin, shade: .66f).Disc(12, 42, 4.4f, 3, Palette.Gold, .6f).Rect(11, 46, 1, 2, Palette.Night, .1f).Rect(14, 46, 1, 2, Palette.Night, .1f)
                .Disc(31, 49, 5, 5, Palette.Leather, shade: .62f).Disc(31, 44, 3.6f, 3.4f, Palette.Leather, shade: .72f).Disc(35, 45, 2.6f, 1.6f, Palette.Leather, shade: .82f)
                .Rect(37, 44, 1, 1, Palette.Night, shade: .05f).Rect(32, 43, 1, 1, Palette.Night, shade: .05f).Disc(28.4f, 45, 1.6f, 3.4f, Palette.Leather, shade: .40f);
        if (life == 2) c.Rect(M - 7, 44, 15, 8, Palette.Blood, shade: .66f, height: 1).Rect(M, 44, 1, 8, Palette.Bone, shade: .9f, 1).Rect(M - 5, 46, 4, 1, Palette.Gold, .8f);
        // two who shake hands
        if (life == 3)
            c.Disc(11, 48, 6, 8, Palette.Blood, .46f).Disc(11, 36, 4.4f, 5.4f, Palette.Skin, .64f).Rect(7, 27, 9, 5, Palette.Night, .24f).Rect(5, 32, 13, 1, Palette.Night, .3f)
                .Rect(9, 35, 1, 2, Palette.Night, shade: .1f).Rect(13, 35, 1, 2, Palette.Night, .1f).Disc(11, 47, 3, 3, Palette.Gold, .86f).Rect(16, 47, 8, 3, Palette.Skin, .74f);
        if (life == 4)
            c.Shape(Palette.Night, .34f, 1, (M - 8, 37), (M - 2, 36), (M - 1, 51), (M - 6, 45)).Shape(Palette.Night, .26f, 1, (M + 9, 37), (M + 3, 36), (M + 1, 51), (M + 6, 45))
                .Rect(M + 3, 49, 2, 2, Palette.Gold, shade: .9f);
        c.Paint((x, y) => Math.Min(Math.Min(x - 2, 42 - x), Math.Min(y - 2, 57 - y)) switch
        {
            0 => new(Palette.Gold, .46f, Height: 1),
            1 or 2 or 3 => new(Palette.Gold, (x + y) % 7 == 0 ? .86f : .68f, Height: 2),
            4 => new(Palette.Gold, .36f, Height: .6f),
            _ => default,
        });
        c.Rect(M - 7, 55, 15, 4, Palette.Gold, shade: .82f, height: 2.4f).Rect(M - 5, 57, 11, 1, Palette.Leather, shade: .3f);
        return c.CutOutOfBoard(M, 50, thick: 1);
    }

    /// <summary>Paints the Thief's face at fifty, with grey hair, her cap and her scarf.</summary>
    static void Dot(Canvas c, int life)
    {
        const int M = 22;
        Ramp hair = life == 0 ? Palette.Steel : Palette.Leather;
        c.Paint((x, y) => y is > 17 and < 34 && Abs(x - M) < 8.6f + .8f * Sin(y * 1.7f)
            ? new(hair, (life == 0 ? .56f : .34f) + (x < M ? .10f : 0) + .08f * Surface.Hash(x / 2, y / 2, 2), Height: .5f) : default);
        Head(c, life, Palette.Skin, .74f, 5.8f);
        c.Paint((x, y) => y is 19 or 20 && Abs(x - M) < 6 - (x + y) % 3 ? new(hair, .44f, Height: .6f) : default)
            .Disc(M + .5f, 15.6f, 9.6f, 4.8f, Palette.Felt, shade: .56f, height: 1).Disc(M - 2, 14, 6, 2.4f, Palette.Felt, .70f, 1).Rect(M - 9, 18, 18, 2, Palette.Felt, .34f, 1)
            .Rect(M - 6, 34, 13, 3, Palette.Blood, shade: .66f, height: 1).Rect(M - 5, 36, 11, 1, Palette.Blood, shade: .48f, 1).Rect(M + 4, 37, 3, 6, Palette.Blood, .58f, 1);
    }

    /// <summary>Paints the Ghoul's face, with ears beside the hat.</summary>
    static void Tull(Canvas c, int life)
    {
        const int M = 22;
        c.Shape(Palette.Moss, .50f, .4f, (M - 5, 23), (M - 14, 19), (M - 12, 25), (M - 5, 30)).Shape(Palette.Moss, .38f, .4f, (M + 6, 23), (M + 15, 19), (M + 13, 25), (M + 6, 30));
        Head(c, life, Palette.Corpse, .70f, 6);
        c.Rect(M - 5, 22, 4, 1, Palette.Corpse, shade: .34f, height: .7f).Rect(M + 2, 22, 4, 1, Palette.Corpse, shade: .34f, height: .7f)
            .Rect(M - 6, 8, 13, 11, Palette.Night, shade: .26f, height: 1).Rect(M - 5, 8, 3, 11, Palette.Night, shade: .42f, 1).Rect(M - 6, 15, 13, 2, Palette.Blood, .58f, 1)
            .Rect(M - 9, 18, 19, 2, Palette.Night, shade: .34f, height: 1).Shape(Palette.Bone, shade: .92f, 1, (M - 6, 34), (M + 7, 34), (M + 5, 38), (M + 1, 43), (M - 4, 38));
    }

    /// <summary>Paints a head that looks at the viewer, or down in the last life.</summary>
    static void Head(Canvas c, int life, Ramp skin, float tone, float wide)
    {
        const int M = 22;
        c.Disc(M, 26, wide, 8, skin, tone, height: .6f)
            .Paint((x, y) => x > M + 2 && (x - M) * (x - M) / (wide * wide) + (y - 26) * (y - 26) / 64f <= 1 ? new(skin, tone - .14f, Height: .6f) : default);
        foreach (int left in (int[])[M - 4, M + 2])
            if (life == 4) c.Rect(left, 25, 3, 1, skin, tone - .2f, height: .6f).Rect(left, 26, 3, 1, Palette.Night, shade: .1f);
            else c.Rect(left, 25, 3, 2, Palette.Bone, shade: .98f).Rect(left + 1, 25, 1, 2, Palette.Night, shade: .06f);
        c.Rect(M, 28, 1, 2, skin, tone - .2f, height: .6f).Rect(M - 2, 31, 4, 1, Palette.Blood, shade: .46f);
    }
}
