namespace Art.World;

/// <summary>A moth as wide as a bed.</summary>
public static partial class Jungle
{
    /// <summary>Draws the moth on its trunk.</summary>
    static Sprite ShirtMoth()
    {
        const int W = 150, H = 96;
        var moth = Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            float u = Abs(x - W / 2f + .5f) / 74, v = y / 95f; // both halves are alike
            bool isBody = Oval(u, v - .44f, .075f, .33f) < 1, isHead = Oval(u, v - .13f, .07f, .06f) < 1;
            float feeler = Abs(v - .10f + .34f * (u - .06f) - .2f * (u - .06f) * (u - .06f)); // feathered
            if (u is > .04f and < .36f && feeler < .012f + (x % 3 == 0 ? .035f * (1 - Abs(u - .2f) * 4) : 0)) return new(Palette.Straw, .62f, Height: 1, Glow: .1f);
            if (isHead) return u > .03f && Oval(u - .045f, v - .12f, .025f, .03f) < 1 ? new(Palette.Blood, .72f, Height: 1, Glow: .6f) : new(Palette.Bone, .62f, 2);
            if (isBody)
            {
                if (v is > .19f and < .235f && u < .055f) return new(Palette.Blood, u < .014f ? .40f : .62f, Height: 2); // a bow tie
                if (v is > .235f and < .60f && u < .030f + (.60f - v) * .04f) return new(Palette.Bone, u < .008f && (int)(v * 95) % 8 == 2 ? .20f : .84f, 2); // a front, with studs
                return new(Palette.Night, v > .60f && (int)(v * 95) % 6 < 2 ? .26f : .40f - .08f * u * 10, Height: 3);
            }
            float top = .30f - .26f * Min(1, u * 1.15f) + .20f * u * u * u, tail = .96f - Max(0, u - .26f) * 1.7f + .04f * Sin(u * 40);
            bool isFore = u < .99f && v > top && v < .62f - .20f * u + (u > .8f ? -(u - .8f) * .9f : 0),
                isHind = !isFore && u < .62f && v > .4f && v < tail && v < .60f + u * 2.2f;
            if (!isFore && !isHind) return default;
            float eye = isFore ? Oval(u - .60f, v - .30f, .125f, .135f) : Oval(u - .34f, v - .68f, .085f, .095f);
            if (eye < .30f) return new(Palette.Night, .04f);
            if (eye < .42f) return new(Palette.Bone, .90f, Height: 1, Glow: .7f);
            if (eye < .72f) return new(Palette.Gold, .74f, Height: 1, Glow: .6f);
            if (eye < .86f) return new(Palette.Blood, .46f, Height: 1, Glow: .3f);
            if (eye < 1) return new(Palette.Night, .12f);
            float edge = isFore ? Min(v - top, .62f - .20f * u - v) : Min(tail - v, .62f - u);
            if (edge < .022f) return new(Palette.Leaf, .78f, Height: 1, Glow: .15f);
            if (edge < .05f) return new(Palette.Night, .30f);
            float vein = (Atan2(v - .34f, u) * 5.5f + 20) % 1, check = ((int)(u * 17) + (int)(v * 15)) % 2 == 0 ? .04f : 0; // wings with a check pattern
            return new(Palette.Leaf, (vein < .10f ? .50f : isFore ? .70f - .12f * u : .62f) + check + .05f * Surface.Noise(x, y, 9, 4), Height: 1, Glow: .14f);
        });
        moth.PivotAt(W / 2, H / 2);
        var s = Prop(m =>
        {
            Material bark = new(Palette.Bark, Lift: -.04f,
                Grain: p => .10f * Sin(p.X * 26 + 2.4f * Sin(p.Z * 2.2f)) + (Surface.Noise(p.X * 18 + 200, p.Z * 5 + 200, 6, 3) > .66f ? -.10f : 0));
            m.Part(.20f).Cone(new(0, .3f, -.1f), new(-.06f, .3f, 7.0f), 1.24f, .94f, bark, flat: .5f, round: .10f);
            for (int i = 0; i < 9; i++)
            {
                float x = -2.2f + .55f * i, y = -.50f + .12f * Abs(i - 4);
                m.Part(.14f).Limb(new(x * .42f, .0f, 1.5f + .3f * (i % 3)), new(x * .66f, y * .7f, .5f), .30f, .24f, bark)
                    .Limb(new(x * .66f, y * .7f, .5f), new(x * 1.02f, y, 0), .24f, .07f, bark);
            }
        }, size: 420);
        s = s.Overgrow(.10f, seed: 9).Grown(20, 0, 20, 0);
        s.Draw(moth, s.PivotX, s.PivotY - 66);
        for (int i = 0; i < 4; i++) s.Liana(s.PivotX - 24 + 9 * i + i / 2 * 12, 8, 24 + 22 * Surface.Hash(i, 5), Palette.Leaf, .34f, i + 2);
        return IntoTheDark(s.Trim(), 56);
    }
}
