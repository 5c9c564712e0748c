namespace Art.World;

/// <summary>Draws the scenery of three acts, each of which takes the place of the one before.</summary>
static class RealmScenes
{
    const int W = 172, H = 134, Foot = 128, M = 83;

    public static (string, Sprite)[] All() => [("act_street", Street()), ("act_wood", Wood()), ("act_parlour", Parlour())];

    /// <summary>Draws a street whose houses lean over.</summary>
    static Sprite Street()
    {
        var c = new Canvas(W, H)
            .Paint((x, y) => y < Foot && Oval(x - M, y - 78, 80, 74 + 3 * Sin(x * .2f)) < 1 ? new(Palette.Midnight, .34f + .0016f * y, Height: .3f) : default)
            .Disc(M + 4, 34, 21, 21, Palette.Gold, shade: .90f, 1, .4f).Disc(M + 12, 29, 4, 3, Palette.Gold, .74f, .4f, .3f).Disc(M - 2, 42, 6, 4, Palette.Gold, .74f, .4f, .3f);
        // a church with a lit window
        c.Shape(Palette.Night, shade: .22f, height: 1, (M - 6, 92), (M - 6, 58), (M + 3, 20), (M + 12, 58), (M + 12, 92)).Rect(M + 2, 66, 3, 6, Palette.Gold, shade: .9f, 0, .8f);
        c.Shape(Palette.Steel, shade: .40f, height: .4f, (M - 24, Foot), (M - 3, 90), (M + 9, 90), (M + 32, Foot))
            .Glaze((x, y, it) => y > 90 && y % 7 == 0 || y > 90 && (x + y / 7 * 5) % 11 == 0 ? it with { Shade = it.Shade - (it.Ramp == Palette.Steel ? .10f : 0) } : it);
        Ramp[] walls = [Palette.Skin, Palette.Violet, Palette.Teal, Palette.Khaki, Palette.Blood, Palette.Frost];
        for (int i = 2; i >= 0; i--)
            foreach (int side in (int[])[-1, 1])
            {
                float far = M + 3 + side * (12 + 20 * i),
                    near = far + side * 24,
                    lean = side * (-7f - 2 * i),
                    top = 62 - 15 * i,
                    foot = 100 + 12 * i;
                var wall = walls[i * 2 + (side + 1) / 2];
                c.Shape(wall, side < 0 ? .58f : .44f, height: .8f, (far, foot - 4), (far + lean, top), (near + lean, top - 5), (near, Math.Min(Foot, foot + 8)))
                    .Shape(Palette.Night, shade: .34f, 1.4f, (far + lean - side * 3, top + 2), ((far + near) / 2 + lean * 1.4f, top - 24), (near + lean + side * 3, top - 3));
                for (int row = 0; row < 2 + i / 2; row++)
                    foreach (int of in (int[])[0, 1])
                    {
                        int x = (int)(far + side * (6 + of * 10) + lean * (.78f - .34f * row)) - 2, y = (int)top + 8 + row * 17;
                        c.Rect(x - 1, y - 1, 7, 10, Palette.Night, shade: .2f, height: 1)
                            .Rect(x, y, 5, 8, Palette.Gold, (i + row + of) % 3 == 0 ? .30f : .90f, height: 0, (i + row + of) % 3 == 0 ? 0 : .8f)
                            .Rect(x + 2, y, 1, 8, Palette.Night, shade: .2f, height: 1);
                    }
                int door = (int)(far + side * 11) - 4;
                c.Rect(door, (int)foot - 16, 9, 20, Palette.Blood, shade: .54f, height: 1.4f).Rect(door + 6, (int)foot - 7, 1, 2, Palette.Gold, shade: .9f);
            }
        // a cat
        c.Disc(M + 4, 116, 5, 6, Palette.Night, shade: .08f, height: 1).Disc(M + 4, 108, 4, 4, Palette.Night, shade: .08f, height: 1).Rect(M, 102, 2, 4, Palette.Night, shade: .08f)
            .Rect(M + 7, 102, 2, 4, Palette.Night, shade: .08f).Rect(M + 2, 107, 2, 1, Palette.Jade, shade: .9f, height: 0, 1).Rect(M + 6, 107, 2, 1, Palette.Jade, .9f, 0, 1);
        return c.CutOutOfBoard(M, Foot, thick: 3);
    }

    /// <summary>Draws a wood with a white stag in it.</summary>
    static Sprite Wood()
    {
        var c = new Canvas(W, H)
            .Paint((x, y) => y < Foot && Oval(x - M, y - 74, 80, 72 + 4 * Sin(x * .31f)) < 1
                ? new(Palette.Teal, .34f + .30f * Max(0, 1 - Oval(x - M, y - 80, 52, 46)), Height: .3f, Glow: .2f) : default);
        void Trunk(float x, float wide, float lean, float tone)
        {
            c.Shape(Palette.Leaf, tone, height: 1, (x - wide, Foot), (x - wide * .5f + lean, 12), (x + wide * .5f + lean, 12), (x + wide, Foot))
                .Shape(Palette.Leaf, tone + .10f, height: 1, (x - wide, Foot), (x - wide * .5f + lean, 12), (x - wide * .2f + lean, 12), (x - wide * .5f, Foot));
            foreach (int side in (int[])[-1, 1])
                c.Shape(Palette.Leaf, tone, 1, (x + lean * .6f, 50), (x + lean * .6f + side * 20, 26 + wide), (x + lean * .6f + side * 19, 23 + wide), (x + lean * .6f, 42));
        }
        foreach (var (x, wide, lean) in ((float, float, float)[])[(46, 4, 4), (62, 3, -3), (107, 3, 3), (122, 4, -5)]) Trunk(x, wide, lean, .26f);
        // a white stag with a crown
        c.Shape(Palette.Bone, shade: .80f, height: 1.4f, (M - 17, 92), (M + 8, 88), (M + 15, 76), (M + 22, 80), (M + 18, 100), (M - 16, 102));
        foreach (int x in (int[])[-15, -9, 10, 15]) c.Rect(M + x, 98, 3, 22, Palette.Bone, x is -9 or 10 ? .58f : .76f, height: 1);
        c.Shape(Palette.Bone, .88f, 1.4f, (M + 12, 80), (M + 15, 66), (M + 23, 66), (M + 33, 74), (M + 31, 78), (M + 22, 78)).Rect(M + 22, 69, 2, 2, Palette.Blood, .60f, 0, .7f);
        foreach (int side in (int[])[-1, 1])
            for (int i = 0; i < 4; i++)
            {
                float x = M + 19 + side * (2 + 5.5f * i), y = 68 - 9 * i - (i > 1 ? 3 * (i - 1) : 0);
                c.Shape(Palette.Bone, shade: .94f, height: 1.4f, (x - 1.5f, y), (x - 1.5f + side * 5.5f, y - 10 - 2 * i), (x + 1.5f + side * 5.5f, y - 10 - 2 * i), (x + 1.5f, y))
                    .Shape(Palette.Bone, shade: .94f, height: 1.4f, (x - 1, y - 1), (x - side * 4, y - 14), (x - side * 2.5f, y - 14), (x + 2, y - 1));
            }
        foreach (var (x, wide, lean) in ((float, float, float)[])[(16, 9, 5), (33, 6, -2), (136, 7, 3), (152, 9, -6)]) Trunk(x, wide, lean, .12f);
        // eyes between the trees
        foreach (var (x, y) in ((int, int)[])[(17, 56), (34, 76), (137, 60), (150, 84), (14, 90)])
            c.Disc(x, y, 2.2f, 1.6f, Palette.Flame, shade: .9f, height: 0, 1).Disc(x + 7, y, 2.2f, 1.6f, Palette.Flame, shade: .9f, height: 0, 1);
        c.Paint((x, y) => y < Foot && x is > 5 and < 161 && y > Foot - 8 - 6 * Abs(Sin(x * .34f)) - 3 * Abs(Sin(x * .9f)) ? new(Palette.Leaf, y > Foot - 5 ? .30f : .44f, Height: 1)
            : default)
            .Paint((x, y) => Oval(x - M, y + 4, 78, 30 + 5 * Abs(Sin(x * .24f))) < 1 && y > 3
                ? new(Palette.Leaf, .20f + (Surface.Hash(x / 4, y / 3, 3) > .7f ? .14f : 0), Height: 1) : default);
        return c.CutOutOfBoard(M, Foot, thick: 3);
    }

    /// <summary>Draws a parlour with a paper fire, and a cat in an armchair.</summary>
    static Sprite Parlour()
    {
        var c = new Canvas(W, H)
            .Paint((x, y) => x is > 5 and < 161 && y is > 8 and < Foot
                ? new(Palette.Blood, y > 96 ? .30f : (x / 8 % 2 == 0 ? .42f : .36f) + (Oval((x + y / 16 % 2 * 8) % 16 - 8, y % 16 - 8, 2.4f, 3.4f) < 1 ? .12f : 0), .3f)
                : default)
            .Rect(6, 95, 155, 3, Palette.Gold, shade: .60f, height: 1).Rect(6, 5, 155, 5, Palette.Gold, shade: .66f, height: 1.4f);
        // a hearth that looks like a mouth with teeth
        c.Rect(M - 34, 62, 68, Foot - 62, Palette.Bone, shade: .60f, height: 1.4f).Rect(M - 40, 56, 80, 8, Palette.Bone, shade: .80f, 2).Disc(M, 94, 23, 24, Palette.Night, .06f, 1)
            .Rect(M - 23, 94, 46, Foot - 94, Palette.Night, shade: .06f, height: 1);
        for (int i = 0; i < 5; i++)
            c.Shape(i % 2 == 0 ? Palette.Flame : Palette.Gold, .74f + .05f * i, height: 1, (M - 19 + i * 3, Foot - 4), (M - 15 + i * 7, 98 - 5 * (i % 2) + 2 * Abs(i - 2)),
                (M + 4 + i * 4, Foot - 4));
        for (int i = 0; i < 6; i++)
            c.Shape(Palette.Bone, shade: .92f, height: 1.6f, (M - 21 + i * 7, 71 + Abs(i - 2.5f) * 2.6f), (M - 17.5f + i * 7, 81 + Abs(i - 2.5f) * 2.6f),
                (M - 14 + i * 7, 71 + Abs(i - 2.5f) * 2.6f));
        // a portrait with eyes that glow
        c.Rect(M - 21, 12, 42, 41, Palette.Gold, shade: .70f, height: 2).Rect(M - 18, 15, 36, 35, Palette.Moss, shade: .24f)
            .Shape(Palette.Night, shade: .30f, height: 1, (M - 15, 50), (M - 9, 36), (M + 9, 36), (M + 15, 50)).Disc(M, 30, 8, 9, Palette.Pale, shade: .74f, height: 1)
            .Rect(M - 9, 20, 18, 2, Palette.Night, shade: .14f, height: 1).Rect(M - 6, 14, 12, 7, Palette.Night, shade: .14f, height: 1)
            .Rect(M - 5, 28, 3, 2, Palette.Gold, shade: .96f, height: 0, 1).Rect(M + 2, 28, 3, 2, Palette.Gold, shade: .96f, 0, 1).Rect(M - 3, 35, 7, 1, Palette.Blood, shade: .5f);
        foreach (int side in (int[])[-1, 1])
        {
            int x = M + side * 58;
            // windows with a moon
            c.Rect(x - 11, 20, 22, 62, Palette.Bone, shade: .80f, 1.4f).Rect(x - 9, 22, 18, 58, Palette.Midnight, shade: .42f, 0, .2f).Rect(x - 1, 22, 2, 58, Palette.Bone, .80f, 1)
                .Rect(x - 9, 48, 18, 2, Palette.Bone, shade: .80f, height: 1).Disc(x + 4, 32, 3.4f, 3.4f, Palette.Gold, shade: .9f, height: 0, .5f);
            c.Paint((u, v) => Abs(u - x) is > 8 and < 17 && v is > 14 and < 94 && Abs(u - x) > 8 + 4 * Sin((v - 14) * .04f) ? new(Palette.Teal, .40f + .14f * Sin(u * 1.6f), 1.4f)
                : default);
        }
        // an armchair, and the cat
        c.Shape(Palette.Violet, shade: .50f, height: 2, (22, Foot), (20, 98), (26, 88), (46, 88), (52, 98), (50, Foot)).Rect(27, 102, 18, 16, Palette.Violet, shade: .64f, 1)
            .Rect(18, 104, 8, 24, Palette.Violet, shade: .58f, height: 2).Rect(46, 104, 8, 24, Palette.Violet, shade: .42f, height: 2);
        c.Disc(36, 108, 10, 8, Palette.Night, shade: .18f, height: 1).Disc(36, 97, 7, 6, Palette.Night, shade: .18f, 1).Shape(Palette.Night, .18f, 1, (29, 95), (30, 86), (35, 92))
            .Shape(Palette.Night, shade: .18f, height: 1, (43, 95), (42, 86), (37, 92)).Rect(32, 96, 2, 2, Palette.Jade, .9f, 0, 1).Rect(38, 96, 2, 2, Palette.Jade, .9f, 0, 1);
        return c.CutOutOfBoard(M, Foot, thick: 3);
    }
}
