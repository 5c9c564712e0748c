using static Art.Palette;

namespace Art.Interface;

/// <summary>The parts that painted faces are put together from.</summary>
public static partial class Portraits
{
    /// <summary>
    /// A portrait in progress. Each method paints one part over the earlier ones and returns the portrait, so that the next part can follow.
    /// </summary>
    /// <param name="above">rows above the usual picture, for a high hat</param>
    sealed partial class Easel(Ramp skin, Ramp hair, Ramp iris, int above = 0)
    {
        const float Middle = 19.5f, Eyes = 20; // the head; where its eyes begin

        readonly Sprite s = new(Size, Size + above, Size / 2, Size / 2 + above);

        /// <summary>The finished portrait, with a dark outline.</summary>
        public Sprite Done
        {
            get
            {
                var edge = new List<(int X, int Y)>();
                for (int y = 0; y < s.H; y++)
                    for (int x = 0; x < Size; x++)
                        if (!s.Solid(x, y) && (s.Solid(x - 1, y) || s.Solid(x + 1, y) || s.Solid(x, y - 1) || s.Solid(x, y + 1))) edge.Add((x, y));
                foreach (var (x, y) in edge) s.Set(x, y, Ink, 0);
                return s;
            }
        }

        /// <summary>Paints all pixels inside a shape, with a dark line where it covers an earlier part.</summary>
        /// <param name="tone">of the ramp, from 0 to 5</param>
        /// <param name="light">by how many tones a pixel is lighter; darker if negative</param>
        Easel Form(Ramp ramp, float tone, Func<float, float, bool> isIn, Func<float, float, float>? light = null, bool hasLine = true)
        {
            bool[] covered = [.. s.Colour.Select(it => it != 0)];
            for (int y = -above; y < Size; y++)
                for (int x = 0; x < Size; x++)
                {
                    if (!isIn(x, y)) continue;
                    bool line = hasLine && (IsEdge(x + 1, y) || IsEdge(x - 1, y) || IsEdge(x, y + 1) || IsEdge(x, y - 1));
                    int half = (int)Round(2 * Math.Clamp(tone + (light?.Invoke(x, y) ?? 0) - (line ? 2 : 0), line ? 0 : 1, 5));
                    s.Set(x, y + above, half % 2 == 0 ? ramp[half / 2] : Rgba.Mix(ramp[half / 2], ramp[half / 2 + 1], .5f), 0);
                }
            return this;

            bool IsEdge(int x, int y) => x >= 0 && y >= -above && x < Size && y < Size && covered[(y + above) * Size + x] && !isIn(x, y);
        }

        Easel Ball(Ramp ramp, float tone, float cx, float cy, float rx, float ry, float above = 99) =>
            Form(ramp, tone, (x, y) => Square((x - cx) / rx) + Square((y - cy) / ry) < 1 && y < above, (x, y) => Lit((x - cx) / rx, (y - cy) / ry));

        static float Lit(float u, float v) => (-.6f * u - .8f * v) switch { > .7f => 1, > .3f => .5f, > -.2f => 0, > -.5f => -.5f, > -.8f => -1, _ => -1.5f };
        static float Square(float v) => v * v;

        Easel Dot(float x, float y, uint colour)
        {
            s.Set((int)Round(x), (int)Round(y) + above, colour, 0);
            return this;
        }

        /// <summary>
        /// Paints rows of pixels, of which (x, y) is the upper left one: k eyelash, w and v the white of an eye, p pupil, i and j iris, h its highlight,
        /// 0 to 5 skin, a to f hair, L to N lips.
        /// </summary>
        Easel Stamp(int x, int y, params string[] rows)
        {
            foreach (var (j, row) in rows.Index())
                foreach (var (i, c) in row.Index())
                    if (c != '.')
                        Dot(x + i, y + j, c switch
                        {
                            'k' => Rgba.Mix(Ink, hair[0], .5f),
                            'w' => Bone[4],
                            'v' => Bone[3],
                            'p' => Ink,
                            'i' => iris[4],
                            'j' => iris[2],
                            'h' => Bone[5],
                            >= '0' and <= '5' => skin[c - '0'],
                            >= 'a' and <= 'f' => hair[c - 'a'],
                            'L' => Blood[3],
                            'M' => Blood[4],
                            _ => Rgba.Mix(Blood[5], skin[4], .4f),
                        });
            return this;
        }

        public Easel Coat(Ramp cloth, int tone, bool collar = false)
        {
            Form(cloth, tone, (x, y) => y > 31.5f + Square((x - Middle) / 8.6f), (x, y) => x switch { < 10 => .5f, < 16 => 0, < 26 => -.5f, _ => -1 });
            Form(skin, tone: 2, (x, y) => Abs(x - Middle) < 4.4f && y > 26 && y < 35.5f - Abs(x - Middle) * .6f, (x, y) => x < 18 && y > 32 ? 1 : 0);
            if (collar)
                foreach (float k in (float[])[-1, 1])
                    Form(cloth, tone + 1, (x, y) => k * (x - Middle) - (37 - y) * .45f is > .6f and < 5.4f && y > 30.5f && y < 38, (x, _) => k > 0 ? -1 : 0);
            return this;
        }

        public Easel Shirt(Ramp cloth, Ramp? tie)
        {
            Form(cloth, tone: 4, (x, y) => Abs(x - Middle) is var d && d < 4.6f && y > 32.2f + (4 - d) * .55f, (x, _) => x > Middle + 1 ? -1 : 0);
            return tie == null ? this : Form(tie, tone: 3, (x, y) => Abs(x - Middle) < (y < 36 ? 1.6f : 1.1f) && y > 34);
        }

        public Easel Scarf(Ramp cloth, int tone) => Ball(cloth, tone, Middle, 33.6f, 9.4f, 4).Form(cloth, tone - 1, (x, y) => y > 33 && Abs(x - 13 - (y - 33) * .3f) < 1.8f);
        public Easel Shawl(Ramp cloth, int tone) => Ball(cloth, tone - 1, Middle, 20, 12.6f, 17);

        /// <summary>Paints a cloth over the brow and down both cheeks.</summary>
        public Easel Hood(Ramp cloth, int tone) => Form(cloth, tone, (x, y) => Square((x - Middle) / 12.4f) + Square((y - 18) / 14.4f) < 1
            && Square((x - Middle - .5f) / 8.8f) + Square((y - 21.5f) / 10.4f) > 1 && y < 33, (x, y) => Lit((x - Middle) / 12, (y - 18) / 14));

        /// <summary>Paints the hair behind the face, down to a line.</summary>
        public Easel Hair(float wide, float middle, float low) => Form(hair, tone: 2, (x, y) =>
            y < low && Abs(x - Middle) < (y < middle ? wide * Sqrt(Max(0, 1 - Square((y - middle) / 12))) : wide + .3f),
            (x, y) => ((int)x * 5 + (int)(y * .4f)) % 4 == 0 ? -1 : x < 12 ? 1 : 0);

        public Easel Tuft(float x, float y, float rx, float ry) => Ball(hair, tone: 4, x, y, rx, ry);
        public Easel Bun(float x, float y, float r) => Ball(hair, tone: 3, x, y, r, r * .8f).Dot(x - 1, y, hair[2]).Dot(x, y + 1, hair[2]).Dot(x + 1, y + 1, hair[2]);

        /// <summary>Paints the face: an oval above, and below it cheeks that run into the chin.</summary>
        public Easel Face(float jaw, float top = 9)
        {
            const float Cheek = 21, Chin = 31.4f, Wide = 8.7f;
            float Half(float y) => y < Cheek ? Wide * Pow(Max(0, 1 - Pow((Cheek - y) / (Cheek - top), 2.7f)), 1 / 2.7f) : y > Chin ? 0
                : Wide + (jaw - Wide) * Pow((y - Cheek) / (Chin - Cheek), 2.1f);
            return Form(skin, tone: 4, (x, y) => Abs(x - Middle) < Half(y) && y > top && y < Chin, (x, y) =>
            {
                float u = (x - Middle) / Max(1, Half(y));
                if (u > .82f || y > 30) return -1.6f;
                if (u > .52f || y > 28 && u > -.2f) return -1;
                if (u > .3f || y > 27.5f) return -.5f;
                return y < 17 && u < 0 ? .5f : 0;
            });
        }

        public Easel Ears() => Ball(skin, tone: 3, 10.4f, 22, 1.8f, 2.8f).Ball(skin, tone: 2, 28.8f, 22, 1.5f, 2.6f);
        public Easel LongEar(int side) => Form(skin, side < 0 ? 3 : 2, (x, y) => side * (x - Middle) is var d && d is > 6 and < 17
            && Abs(y - 21 + (d - 6) * .5f) < 3.4f - (d - 6) * .3f);

        public Easel Woman(string look)
        {
            int y = (int)Eyes;
            Stamp(13, y, look switch { "wide" => [".kkk.", "kwpiw", ".whji", ".wjj."], "sly" => ["k....", ".kkkk", ".whpw", "..jj."], _ => ["k.kk.", ".kkkk", ".whpw", ".wjiw"] });
            Stamp(22, y, look switch { "wide" => [".kkk", "wpik", "whjw", ".jj."], "sly" => ["...k", "kkk.", "hpw.", "jj.."], _ => [".kkk", "kkkk", "hpwk", "jiw."] });
            Stamp(13, y - 3, look switch { "sad" => ["...bb", ".bb.."], "sly" => [".bbb.", "b...b"], _ => [".bbb.", "b...."] })
                .Stamp(22, y - 3, look switch { "sad" => ["bb..", "..bb"], "sly" => ["bbb.", "...b"], _ => [".bb.", "...b"] });
            return Stamp(19, y + 2, ".5.", ".52", "332").Blush();
        }

        public Easel Man(string look)
        {
            int y = (int)Eyes;
            string[] near = look switch
            {
                "glad" => [".kkk.", "kwpiw", ".vjj."],
                "tired" => [".222.", "kkkkk", ".wpiv", "..33."],
                "stern" => ["11111", ".wpjv"],
                "shut" => [".222.", "k333k", ".kkk."],
                _ => [".222.", "kkkkk", ".wpi."]
            };
            string[] far = look switch
            {
                "glad" => [".kkk", "wpik", ".jv."],
                "tired" => ["222.", "kkkk", "wpi.", "33.."],
                "stern" => ["1111", "wpj."],
                "shut" => ["222.", "333k", "kkk."],
                _ => ["222.", "kkkk", "wpi."]
            };
            Stamp(13, y, near).Stamp(22, y, far);
            Stamp(12, y - 3, look switch { "stern" => ["bbb...", "..bbbb"], "glad" => ["..bbbb", "bbb..."], "mild" => ["...bbb", ".bbbb."], _ => [".bbbbb", "bb...."] })
                .Stamp(22, y - 3, look switch { "stern" => ["..bbb", "bbb.."], "glad" => ["bbbb.", "...bb"], "mild" => ["bbb..", ".bbbb"], _ => ["bbbb.", "...bb"] });
            return Stamp(19, y, ".53.", ".53.", ".552", "4552", "2312");
        }

        public Easel Mouth(string kind) => kind switch
        {
            "smile" => Stamp(16, 26, "2.....2", ".LLLLL.", "..MMN.."),
            "smirk" => Stamp(16, 26, ".....2", ".LLLL.", "..MN.."),
            "soft" => Stamp(17, 27, ".LLL.", "2MMN2"),
            "small" => Stamp(17, 27, "2...2", ".LLL."),
            "worried" => Stamp(17, 27, ".LLL.", "2.N.2"),
            "thin" => Stamp(16, 27, "111111", "2....2"),
            "tusks" => Stamp(15, 25, ".h.....h", ".w.....w", "1w11111w", ".1....1."),
            _ => Stamp(16, 27, "2....2", ".1111.", "..33.."),
        };

        public Easel Blush() => Stamp(12, 24, ".N", "NN").Stamp(25, 24, "N.", "N.");
        public Easel Freckles() => Stamp(13, 24, "2.2", ".2.").Stamp(23, 24, "2.2");
        public Easel Lines() => Stamp(12, 24, "3", ".3").Stamp(15, 25, "..3", ".3.").Stamp(24, 25, "3", ".3");
        public Easel Stubble() => Form(skin, tone: 3, (x, y) => y > 26 && y < 31 && Abs(x - Middle) < 8.6f - (y - 25) * .55f && Abs(x - Middle) > 4.4f - Max(0, y - 27) * 2.2f,
            (x, _) => x > 22 ? -.5f : 0, hasLine: false);
        public Easel Bald() => Stamp(14, 11, "..555.", ".5555.", ".55...");
        public Easel Beard(float low) => Form(hair, tone: 4, (x, y) => Abs(x - Middle) is var d && y < low - d * d * .09f && y > 25.6f + Max(0, 4 - d) * .8f
            && d < 8.6f - Max(0, y - 28) * .5f, (x, y) => ((int)x * 3 + (int)y) % 5 == 0 ? -1 : x > 23 ? -1 : 0);
        public Easel Moustache(float wide) => Form(hair, tone: 4, (x, y) => Abs(x - Middle - .5f) is var d && d < wide && Abs(y - 26.4f - d * .32f) < 1.7f - d * .12f,
            (x, _) => x > 21 ? -1 : 0);

        /// <summary>Paints the hair from the middle of the brow to both sides.</summary>
        public Easel Fringe(float low, float swing) => Form(hair, tone: 3, (x, y) => Abs(x - Middle) < 9.4f && y > 5 && Square((x - Middle) / 10.2f) + Square((y - 17) / 12) < 1
            && y < low + Square((x - 17) / 5) * swing * .8f, (x, y) => ((int)(x * 1.3f) + (int)(y * .5f)) % 4 == 0 ? -1 : x < 17 ? .6f : 0);

        public Easel Lock(float x0, float from, float to) => Form(hair, tone: 3, (x, y) => y > from && y < to && Abs(x - x0) < 1.7f - (y - from) * .12f);

        public Easel Plait(float x0, float from)
        {
            for (int i = 3; i >= 0; i--) Ball(hair, tone: 3, x0 + (x0 < Middle ? -.3f : .3f) * i, from + 3.2f * i, 2.5f, 2.3f);
            return this;
        }

        public Easel Brim(Ramp cloth, int tone, float y0, float wide, float high) => Ball(cloth, tone, Middle, y0, wide, high).Shade((int)(y0 + high), 7.6f);

        /// <summary>Paints a hat's shadow on the brow.</summary>
        Easel Shade(int y, float wide)
        {
            for (int x = (int)(Middle - wide); x <= Middle + wide; x++)
                if (s.Solid(x, y + above) && Array.IndexOf(skin.Colours, s.Colour[(y + above) * Size + x]) is > 1 and var tone) Dot(x, y, skin[tone - 2]);
            return this;
        }

        public Easel Crown(Ramp cloth, int tone, float wide, float top, float low, bool pointed = false, bool pinched = false) => Form(cloth, tone, (x, y) =>
        {
            float up = (low - y) / (low - top), half = pointed ? wide * (1 - up * .85f) : wide * (1 - .12f * up) - (up > .8f ? (up - .8f) * 10 : 0);
            return y > top && y <= low && Abs(x - Middle + (pointed ? 9 * Square(Max(0, up - .5f)) * 2 : 0)) < half && !(pinched && up > .86f && Abs(x - Middle) < 2);
        }, (x, y) => ((x - Middle) / wide) switch
        {
            < -.6f => .5f,
            < -.2f => 1,
            < .15f => .5f,
            < .5f => 0,
            < .8f => -.5f,
            _ => -1
        } - (pinched && Abs(x - Middle) < 1.4f && y < top + 5 ? 1 : 0));

        public Easel Band(Ramp cloth, float y0, float wide) =>
            Form(cloth, tone: 3, (x, y) => Abs(x - Middle) < wide && Abs(y - y0) < 1.3f, (x, _) => x switch { < 15 => 1, > 24 => -1, _ => 0 });

        public Easel Cap(Ramp cloth, int tone, float low) => Ball(cloth, tone, Middle - .5f, low - 4.6f, 12.6f, 6.6f, above: low + .4f)
            .Ball(cloth, tone - 1, Middle + 2, low + .8f, 9.4f, 2.2f).Dot(Middle - 1, low - 11, cloth[2]).Shade((int)low + 3, 7);

        /// <summary>Paints the hat that women wore in 1926, down to the brows.</summary>
        public Easel Bell(Ramp cloth, int tone, Ramp band) => Form(cloth, tone, (x, y) =>
            Square((x - Middle) / 11) + Square((y - 13.6f) / 11) < 1 && y < 14.4f + Abs(x - Middle) * .25f, (x, y) => Lit((x - Middle) / 11, (y - 13) / 10))
            .Form(band, tone: 3, (x, y) => Abs(x - Middle) < 10.8f && y - Abs(x - Middle) * .2f is > 10.4f and < 12.4f).Flower(26.6f, 11);

        public Easel Flower(float x, float y) => Ball(Blood, tone: 4, x, y, 2.4f, 2.2f).Dot(x, y, Gold[4]);
        public Easel Bow(float x, float y) => Ball(Blood, tone: 4, x - 1.8f, y, 1.8f, 1.6f).Ball(Blood, tone: 3, x + 1.8f, y, 1.8f, 1.6f);
        public Easel Brooch() => Ball(Gold, tone: 4, Middle, 35, 1.8f, 1.6f);
        public Easel Badge(float x, float y) => Ball(Gold, tone: 4, x, y, 2, 1.7f);
        public Easel Strap() => Stamp(11, 25, "1", "1", ".1", ".1", "..1", "...1").Stamp(25, 25, "..1", "..1", ".1.", ".1.", "1..");

        public Easel Spectacles()
        {
            foreach (float x0 in (float[])[15, 23.5f])
                for (int y = 16; y < 27; y++)
                    for (int x = 9; x < 30; x++)
                        if (Sqrt(Square(x - x0) + Square(y - 21.5f)) is > 3.6f and < 4.5f) Dot(x, y, Gold[y < 21 ? 4 : 3]);
            return this;
        }
    }
}
