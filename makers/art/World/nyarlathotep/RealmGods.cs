namespace Art.World;

/// <summary>Draws the gallery of the theatre, from which the whole stage is seen.</summary>
static class RealmGods
{
    const int W = 272, H = 88;

    /// <summary>Draws the house and its lit stage from high above, with the hero's small lantern on it.</summary>
    public static Sprite GodsView()
    {
        var c = new Canvas(W, H);
        const int M = W / 2;
        c.Paint((x, y) => // tiers of boxes, each further down, and the dark between them
        {
            float u = Abs(x - M + .5f) / (W / 2f), v = y / (float)H, bow = v + .30f * u * u;
            for (int tier = 0; tier < 4; tier++)
            {
                float at = .14f + tier * .20f, off = bow - at, inner = .30f + .10f * (3 - tier);
                if (u < inner) continue;
                if (off is > 0 and < .025f) return new(Palette.Gold, .74f - .1f * tier, Height: 0, Glow: .7f);
                if (off is >= .025f and < .085f)
                    return (x / (5 - tier / 2)) % 2 == 0 ? new(Palette.Gold, .46f - .07f * tier, Height: 0, Glow: .5f) : new(Palette.Blood, .42f - .05f * tier, Height: 0, .4f);
                if (off is < 0 and > -.075f)
                    return Oval((x % (9 - tier)) - (8 - tier) / 2f, (off + .02f) * 60, 2.3f, 2.6f) < 1 ? new(Palette.Night, .05f)
                        : new(Palette.Gold, .30f - .05f * tier, Height: 0, Glow: .4f);
            }
            return new(Palette.Dusk, .22f - .12f * v, Height: 0, Glow: .2f);
        });
        // the stage from above: lit boards, and five thin house fronts
        c.Paint((x, y) => y is > 46 and < 82 && Abs(x - M) < 42 + (y - 46) * .75f ? new(Palette.Gold, (y < 60 ? .40f : .52f) - (x % 7 == 0 ? .05f : 0), Height: 0, Glow: .75f)
            : y is >= 82 and < 85 && Abs(x - M) < 70 ? new(Palette.Flame, x % 6 < 3 ? .86f : .4f, Height: 0, Glow: 1) : default);
        for (int i = 0; i < 5; i++)
        {
            int x = M - 40 + i * 17;
            Ramp wall = i % 2 == 0 ? Palette.Bone : Palette.Frost, roof = i switch { 2 => Palette.Blood, 1 or 3 => Palette.Violet, _ => Palette.Teal };
            c.Rect(x, 47, 12, 12, wall, shade: .78f, height: .5f).Shape(roof, shade: .58f, height: 1, (x - 1, 48), (x + 6, 40), (x + 13, 48)).Rect(x + 5, 53, 3, 6, roof, .44f)
                .Rect(x + 1, 50, 3, 3, Palette.Gold, shade: .92f).Rect(x + 9, 50, 3, 3, Palette.Gold, shade: .92f);
        }
        c.Paint((x, y) => y is > 61 and < 71 && Abs(x - M) < 50 ? new(Palette.Night, y == 66 && x % 9 < 5 ? .80f : .36f, Height: 0, Glow: .5f) : default); // the road
        c.Paint((x, y) =>
        {
            float far = Oval(x - M - 22, y - 67, 9, 5); // from the hero's lantern
            return far < 1 ? new(Palette.Flame, .86f - .3f * far, Height: 0, Glow: 1) : default;
        })
            // the hero, small, on the road
            .Rect(M + 20, 59, 3, 7, Palette.Night, shade: .14f).Rect(M + 19, 58, 5, 1, Palette.Khaki, shade: .7f).Rect(M + 20, 56, 3, 2, Palette.Khaki, shade: .7f)
            .Rect(M + 24, 63, 2, 3, Palette.Gold, shade: .98f);
        c.Glaze((x, y, it) => y < 62 && Abs(Abs(x - M) - 74 + (y - 8) * .62f) < 7 + y * .08f ? it with { Shade = it.Shade + .07f, Glow = Max(it.Glow, .4f) } : it); // light beams
        // the balustrade
        c.Paint((x, y) => y > H - 4 || x < 3 || x > W - 4 || y < 3 ? new(Palette.Gold, .50f, 1.4f) : y > H - 8 ? new(Palette.Blood, (x % 4 == 0 ? .30f : .46f), 1) : default);
        foreach (int side in (int[])[-1, 1])
            c.Paint((x, y) =>
            {
                float u = (W / 2 - Abs(x - M + .5f)) - 3, edge = 30 - 16 * Sin(y * .036f);
                return u < edge && side * (x - M) > 0 && u >= 0 && y is > 2 and < H - 7 ? new(Palette.Blood, .40f + .16f * Sin(u * .8f + y * .03f), Height: 1, Glow: .1f) : default;
            });
        return c.Done(Surface.Upright, M, H);
    }

    /// <summary>Draws the backs of the cheapest seats.</summary>
    public static Sprite SeatBacks() => Prop(m =>
    {
        Material plush = new(Palette.Blood, Gloss: .05f, Lift: -.06f), gilt = new(Palette.Gold, Gloss: .3f, Lift: -.12f);
        for (int i = 0; i < 4; i++)
        {
            float x = -1.38f + .92f * i;
            m.Part(.04f).Box(new(x, 0, .50f), new(.78f, .16f, .66f), plush, round: .06f).Cone(new(x, .07f, .80f), new(x, -.08f, .80f), .36f, .36f, plush)
                .Part().Tube([.. Enumerable.Range(0, 9).Select(k => new Vector3(x - .40f * Cos(k * PI / 8), -.04f, .82f + .38f * Sin(k * PI / 8)))], .045f, .045f, gilt);
            m.Part().Box(new(x, -.10f, .62f), new(.22f, .03f, .12f), gilt, round: .01f).Mark(new(x, -.14f, .62f), Palette.Ink, 2, 1);
        }
        for (int i = 0; i < 5; i++) m.Part().Limb(new(-1.84f + .92f * i, 0, 0), new(-1.84f + .92f * i, 0, .62f), .05f, .05f, gilt);
    }, size: 192);
}
