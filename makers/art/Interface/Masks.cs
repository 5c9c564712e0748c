using static Art.Palette;

namespace Art.Interface;

/// <summary>Portraits of masked, drowned and dead people and of monsters, and the parts that only they have.</summary>
public static partial class Portraits
{
    static readonly Ramp Ghost = new("ghost", "#0a3340 #17666a #3fae9c #86e0c2 #c4f7dd #ffffff"), Drowned = new("drowned", "#10161f #26363d #47605c #6f8c7c #9fb59a #d3dcb8"),
        Weed = new("seaweed", "#0e1718 #182c28 #27473a #3c6346 #5c8250 #8ba464");

    static Sprite Priest() => new Easel(Corpse, Bone, Moss).Coat(Wood, tone: 2).Horn(Bone, -1).Horn(Bone, 1).Cowl(Wood, 3).Gaze(Moss[5]).Done;

    static Sprite Piper() => new Easel(Corpse, Bone, Violet).Coat(Violet, tone: 2).Cowl(Violet, 2).Gaze(Eerie[5]).Stroke(Bone, 4, 1.6f, 2.4f, (21, 27), (27, 37)).Holes().Done;

    static Sprite Spirit() => new Easel(Ghost, Eerie, Teal).Coat(Ghost, tone: 1).Bun(19.5f, 5.4f, 5).Hair(wide: 10.2f, middle: 16, 24).Face(jaw: 3.6f).Woman("sad").Mouth("worried")
        .Fringe(13, 2.8f).Done;

    static Sprite Midwife() => new Easel(Felt, Wood, Blood).Coat(Wood, tone: 3).Stroke(Bone, tone: 4, 2.4f, 1.5f, (14, 11), (10.5f, 6), (9.5f, 1))
        .Stroke(Bone, tone: 3, 2.4f, 1.5f, (25, 11), (28.5f, 6), (29.5f, 1)).Stroke(Bone, tone: 3, 1.3f, .9f, (11, 7), (15.5f, 3))
        .Stroke(Moss, tone: 4, 2.6f, 2.6f, (9.5f, 2.6f), (9.5f, 2.9f)).Stroke(Moss, 4, 2f, 2f, (16f, 2.8f), (16f, 3.1f)).Stroke(Moss, 3, 2.6f, 2.6f, (29.5f, 2.6f), (29.5f, 2.9f))
            .LongEar(-1).LongEar(1).Muzzle().Gaze(Blood[5]).Done;

    /// <summary>Draws the Yellow King, who wears a mask.</summary>
    static Sprite King() => new Easel(Bone, Gold, Gold).Coat(Gold, tone: 2).Points(Gold, 7, 9).Cowl(Gold, 3, peak: 6).Mask(Bone, 4).Slits(3).Done;

    static Sprite Cassilda() => new Easel(Bone, Night, Gold).Coat(Gold, tone: 4).Hair(wide: 11.4f, 17, 31).Points(Gold, 5, 8).Mask(Bone, 4).Fringe(12.6f, 2).Slits(2).Mouth("small")
        .Tear().Done;

    /// <summary>Draws Mr. Tillinghast, with a third eye.</summary>
    static Sprite Tillinghast() => new Easel(Skin, Silver, Violet).Coat(Violet, 3, collar: true).Shirt(Bone, null).Shock().Face(jaw: 5).Ears().Man("glad").Mouth("smile").Lines()
        .Band(Leather, 13.4f, wide: 8.6f).Lens(19.5f, 13, Gold, Violet).Done;

    static Sprite Sailor() => new Easel(Drowned, Weed, Eerie).Coat(Teal, 2, collar: true).Hair(9.8f, 17, 23).Face(jaw: 5).Ears().Man("tired").Beard(35).Brim(Night, 1, 13, 11, 1.8f)
        .Crown(Night, 3, 12, 4.6f, 12.4f).Badge(19.5f, 9).Done;

    sealed partial class Easel
    {
        /// <summary>Paints a line from point to point, from one width to another.</summary>
        public Easel Stroke(Ramp ramp, int tone, float from, float to, params (float X, float Y)[] way)
        {
            (float Off, float Side) At(float x, float y)
            {
                var best = (Off: 99f, Side: 0f);
                for (int i = 1; i < way.Length; i++)
                {
                    Vector2 a = new(way[i - 1].X, way[i - 1].Y),
                        d = new Vector2(way[i].X, way[i].Y) - a,
                        p = new Vector2(x, y) - a;
                    float u = Math.Clamp(Vector2.Dot(p, d) / d.LengthSquared(), 0, 1), off = (p - d * u).Length() - from - (to - from) * (i - 1 + u) / (way.Length - 1);
                    if (off < best.Off) best = (off, (p - d * u).X + (p - d * u).Y);
                }
                return best;
            }
            return Form(ramp, tone, (x, y) => At(x, y).Off < 0, (x, y) => At(x, y).Side switch { < -.8f => 1, > .8f => -1, _ => 0 });
        }

        /// <summary>Paints the long muzzle of an animal.</summary>
        public Easel Muzzle() => Stroke(skin, tone: 4, 7.4f, 4.6f, (19.5f, 16), (20, 24), (20.5f, 31)).Stroke(skin, tone: 5, 1.6f, 1.2f, (19, 13), (19.5f, 25)).Dot(18, 31, Ink)
            .Dot(22.6f, 31, Ink).Stroke(Night, tone: 1, .5f, .5f, (17, 34), (20.4f, 34.6f), (23.6f, 34));

        public Easel Horn(Ramp ramp, int side) => Stroke(ramp, tone: 3, 2.8f, .7f, (Middle + side * 8, 9), (Middle + side * 14, 6.5f), (Middle + side * 15.5f, 1));

        /// <summary>Paints an empty hood.</summary>
        public Easel Cowl(Ramp cloth, int tone, float peak = 1) => Form(cloth, tone, (x, y) =>
                Square((x - Middle) / 12) + Square((y - 19) / 13.5f) < 1 || y < 14 && y > peak && Abs(x - Middle + (14 - y) * .12f) < (y - peak) * .62f + .6f
                    || y > 27 && Abs(x - Middle) < 8 + (y - 27) * .9f,
                (x, y) => Lit((x - Middle) / 12.5f, (y - 19) / 14) - (Abs(x - Middle - 6) < .7f && y < 14 ? 1 : 0))
            .Void(8.2f, 9.6f);

        public Easel Void(float wide, float high) => Form(Night, tone: 0, (x, y) => Square((x - Middle - .5f) / wide) + Square((y - 21.5f) / high) < 1, (x, y) => y > 27 ? .5f : 0);

        public Easel Gaze(uint light)
        {
            foreach (int x in (int[])[15, 23])
                for (int i = -1; i < 3; i++)
                    for (int j = -1; j < 3; j++)
                        if (i is 0 or 1 || j is 0 or 1) Dot(x + i, 21 + j, i is 0 or 1 && j is 0 or 1 ? light : Rgba.Mix(Night[0], light, .3f));
            return this;
        }

        public Easel Mask(Ramp ramp, int tone) => Ball(ramp, tone, Middle + .5f, 21.4f, 7.8f, 9.6f);
        public Easel Slits(int high) => Stamp(15, 19, [.. Enumerable.Repeat("kk", high + 1)]).Stamp(23, 19, [.. Enumerable.Repeat("kk", high + 1)]);
        public Easel Tear() => Dot(15, 24, Teal[3]).Dot(15, 25, Teal[3]).Dot(15, 27, Teal[3]);
        public Easel Holes() => Dot(22.5f, 30, Ink).Dot(23.8f, 32, Ink).Dot(25, 34, Ink);

        /// <summary>Paints a crown with so many points.</summary>
        public Easel Points(Ramp metal, int count, float low)
        {
            for (int i = 0; i < count; i++)
            {
                float u = 2f * i / (count - 1) - 1;
                Stroke(metal, tone: 4, 1.9f, .5f, (Middle + u * 9, low + 2.5f * u * u), (Middle + u * 13, (i % 2 == 0 ? 1 : 3) + 3 * u * u));
            }
            return this;
        }

        /// <summary>Paints hair that stands on end.</summary>
        public Easel Shock()
        {
            for (int i = 0; i < 9; i++)
            {
                float a = (i - 4) * .42f;
                Stroke(hair, 3 + i % 2, 3.2f, .6f, (Middle + Sin(a) * 7, 16 - Cos(a) * 6), (Middle + Sin(a) * (15 + i % 2), 17 - Cos(a) * (14 + i % 2)));
            }
            return this;
        }

        public Easel Lens(float x, float y, Ramp rim, Ramp glass) => Ball(rim, tone: 3, x, y, 4.4f, 4.2f).Ball(glass, tone: 4, x, y, 2.9f, 2.8f).Dot(x - 1, y - 1, glass[5]);

        /// <summary>Paints a striped cloth over the brow, down to both shoulders.</summary>
        public Easel Cloth(Ramp one, Ramp other)
        {
            bool IsIn(float x, float y) => Square((x - Middle) / 12.4f) + Square((y - 17) / 13) < 1 || y > 16 && Abs(x - Middle) is var d && d > 6 && d < 12 + (y - 16) * .14f;
            Form(one, tone: 3, IsIn, (x, y) => Lit((x - Middle) / 13, (y - 18) / 20));
            return Form(other, tone: 4, (x, y) => IsIn(x, y) && (int)(y + Abs(x - Middle) * .35f) % 4 < 2, (x, y) => Lit((x - Middle) / 13, (y - 18) / 20), hasLine: false);
        }
    }
}
