namespace Art.World;

/// <summary>Draws the mansion, Pellam House: walls, floors and hangings that only this house has.</summary>
public static partial class PellamHouse
{
    public static readonly Sheet Sheet = new("pellam", All);
    static readonly Material Oak = new(Palette.Wood, Lift: -.04f, Grain: Workshop.Planks), Pale = new(Palette.Wood, Lift: .01f, Grain: Workshop.Planks),
        Deep = new(Palette.Wood, Lift: -.12f, Grain: Workshop.Planks), Dark = new(Palette.Night, Lift: -.2f),
        Brass = new(Palette.Gold, Gloss: .3f), Old = new(Palette.Gold, Lift: -.3f), Iron = new(Palette.Steel, Gloss: .15f, Lift: -.2f), Zinc = new(Palette.Steel, Gloss: .2f),
        Copper = new(Palette.Leather, Gloss: .4f, Lift: .05f), Linen = new(Palette.Pale, Lift: -.06f), China = new(Palette.Bone, Gloss: .2f),
        Shade = new(Palette.Moss, Glow: .75f), Velvet = new(Palette.Blood, Lift: -.1f), Wax = new(Palette.Bone, Lift: .05f), Fire = new(Palette.Flame, Glow: 1, Lift: .2f),
        Glass = new(Palette.Teal, Gloss: .5f, Glow: .15f, Lift: .1f);

    public static (string, Sprite)[] All() =>
    [
        ("floor_kitchen", KitchenFloor()), ("wall_kitchen", KitchenWall()), ("wall_nursery", NurseryWall()), ("wall_green", GreenWall()), ("floor_cistern", CisternFloor()),
        ("wall_cistern", CisternWall()),
        ("runner", Runner()), ("great_carpet", GreatCarpet()), ("hearthrug", Hearthrug()), ("coat_hooks", CoatHooks()), ("hall_table", HallTable()),
        ("umbrella_stand", UmbrellaStand()), ("palm", Palm()), ("hall_lamp", HallLamp()),
        ("family_portrait", Portrait(4)), ("hole_portrait", Portrait(0)), ("hole_portrait2", Portrait(0, 1)), ("hole_portrait3", Portrait(0, 2)),
        .. Guests(), ("seascape", Seascape()),
        ("curtain", Curtain()), ("bust", Bust()), ("armour", Armour()),
        .. Kitchen(),
        .. Rooms(), ("pellam_model", PellamModel.HouseInTheHouse()), .. PellamWonders.All(),
    ];

    static readonly Ramp WhiteTile = Palette.Felt.Under(Palette.Night, part: .4f), RedTile = Palette.Leather.Under(Palette.Night, part: .4f);

    /// <summary>Draws scrubbed tiles, brown and grey.</summary>
    static Sprite KitchenFloor() => Surface.Ground(size: 128, (x, y) =>
    {
        int u = x / 16, v = y / 16, iu = x % 16, iv = y % 16;
        if (iu == 0 || iv == 0) return new(Palette.Felt, .12f);
        bool light = (u + v) % 2 == 0;
        float worn = .05f * Surface.Hash(u, v, 2) - (Surface.Stain(x, y, seed: 3) > .6f ? .05f : 0);
        return new(light ? WhiteTile : RedTile, (light ? .38f : .27f) + worn, iu is 1 or 15 || iv is 1 or 15 ? .4f : .8f);
    });

    /// <summary>Draws white tiles up to the shoulder, distemper above, and a line of soot.</summary>
    static Sprite KitchenWall() => Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) =>
    {
        if (y < 5) return new(Palette.Wood, y == 4 ? .14f : .44f - .05f * y, Height: 1);
        float old = Surface.Noise(x, y, 19, 8) * .13f;
        if (y < 32) return new(Palette.Felt, .38f - old - (y < 12 ? .06f : 0), Height: 0);
        if (y < 35) return new(Palette.Teal, .36f - .05f * (y - 32), Height: 1);
        int row = (y - 35) / 8, u = x + 1600 + row % 2 * 5, iu = u % 10, iv = (y - 35) % 8;
        return iu == 0 || iv == 0 ? new(Palette.Felt, .16f) : new(Palette.Bone, (Surface.Hash(u / 10, row, 4) > .95f ? .30f : .47f) - old - .002f * y, Height: 1);
    });

    /// <summary>Draws a hand-painted sky, of which no two stars are the same.</summary>
    static Sprite NurseryWall() => Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) =>
    {
        if (y < 5) return new(Palette.Wood, y == 4 ? .16f : .46f - .05f * y, Height: 1);
        if (y < 48)
        {
            int u = (x + 1600) / 16,
                v = y / 14,
                dx = (x + 1600) % 16 - 4 - (int)(8 * Surface.Hash(u % 8, v, 1)),
                dy = y % 14 - 3 - (int)(7 * Surface.Hash(u % 8, v, 2));
            bool star = Surface.Hash(u % 8, v, 3) > .45f && (dx == 0 && Math.Abs(dy) < 3 || dy == 0 && Math.Abs(dx) < 3
                || Math.Abs(dx) == 1 && Math.Abs(dy) == 1 && Surface.Hash(u % 8, v, 4) > .5f);
            return star ? new(Palette.Gold, .62f, Height: 1, Glow: .12f) : new(Palette.Night, .38f - .10f * Surface.Noise(x, y, 17, 6) + .0012f * y);
        }
        if (y < 51) return new(Palette.Pale, .6f - .08f * (y - 48), Height: 1);
        return new(Palette.Pale, y >= Workshop.WallHeight - 5 ? .5f : (x + 1600) % 8 == 0 ? .28f : .42f - .06f * Surface.Noise(x, y, 13, 2), (x + 1600) % 8 is 1 or 7 ? .5f : 1);
    });

    /// <summary>Draws bottle green over dark panels, for the rooms with billiards and guns.</summary>
    static Sprite GreenWall() => Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) =>
    {
        if (y < 5) return new(Palette.Wood, y == 4 ? .14f : .42f - .05f * y, Height: 1);
        if (y < 38)
        {
            int u = (x + 1600) % 32 - 16, v = y % 16 - 8;
            bool leaf = Math.Abs(u) + Math.Abs(v) == 7 || u * u + v * v < 4 || Math.Abs(Math.Abs(u) - 12) < 1;
            return new(Palette.Moss, (leaf ? .29f : .20f) + .05f * Surface.Noise(x, y, 18, 5));
        }
        if (y < 42) return new(Palette.Gold, y == 41 ? .14f : .40f - .06f * (y - 38), Height: 1);
        if (y >= Workshop.WallHeight - 5) return new(Palette.Wood, y == Workshop.WallHeight - 5 ? .42f : .24f);
        int px = (x + 1600) % 32, py = y - 42;
        bool frame = px is < 3 or > 28 || py is < 3 or > 21, groove = !frame && (px is 3 or 28 || py is 3 or 21);
        return new(Palette.Wood, groove ? .10f : frame ? .30f : .24f + .04f * Surface.Noise(x * 5, y, 9, 7), frame ? .6f : groove ? 0 : .3f);
    });

    /// <summary>Draws flags under a hand of black water, with light on it in long thin lines.</summary>
    static Sprite CisternFloor() => Surface.Ground(size: 128, (x, y) =>
    {
        float bend = 1.5f * Sin(y * 6 * PI / 128) + Sin(y * 14 * PI / 128), crest = 1.6f * Sin(x * 6 * PI / 128) + 1.2f * Sin(x * 10 * PI / 128 + 2);
        // light on the water
        int at = (int)(y + crest + 128),
            line = at / 16 % 8,
            part = (x + line * 37) % 128 / 32,
            along = (x + line * 37) % 32,
            length = (int)(40 * Surface.Hash(part, line, 4)) - 12;
        if (at % 16 == 0 && along < length) return new(Palette.Teal, along < 3 || along > length - 4 ? .24f : .38f, Height: 0, Glow: .05f);
        int sx = (int)(x + bend + 128) % 128,
            row = y / 32,
            u = (sx + row % 2 * 20) % 128,
            iu = u % 64,
            iv = y % 32;
        float clear = Surface.Stain(x, y, seed: 5), stone = Surface.Hash(u / 64, row, 5);
        bool isGlimmer = Abs(Surface.Drift(x + bend * 3, y * 2 % 128, 32, 8) - .5f) < .012f && Surface.Drift(x, y, 16, 3) > .52f; // thin bright lines, as at the bottom of a pool
        return new(Palette.Ooze, isGlimmer ? .46f : iu < 2 || iv < 2 ? .24f : clear > .62f || stone > .7f ? .37f : .30f, iu < 2 || iv < 2 ? 0 : .3f);
    });

    /// <summary>Draws arches, and above them a line of high water.</summary>
    static Sprite CisternWall() => Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) =>
    {
        if (y < 5) return new(Palette.Stone, y == 4 ? .1f : .42f - .05f * y, Height: 1);
        int u = (x + 1600) % 64 - 32;
        float arch = Sqrt(u * u + (y - 44f) * (y - 44f)), wet = y > 26 ? -.07f : 0;
        if (y is 26 or 27) return new(Palette.Moss, .30f);
        bool inside = y < 44 ? arch < 20 : Math.Abs(u) < 20, ring = !inside && (y < 44 ? arch < 26 : Math.Abs(u) < 26);
        if (inside) return new(Palette.Ooze, .05f + .0010f * y);
        if (ring) return new(Palette.Stone, (y < 44 ? (int)(Atan2(y - 44f, u) * 6) % 2 == 0 : y % 12 < 6) ? .38f + wet : .32f + wet, Height: 1);
        int row = (y - 5) / 9;
        return (y - 5) % 9 == 0 || (x + 1600 + row % 2 * 8) % 16 == 0 ? new(Palette.Night, .06f)
            : new(Palette.Stone, .27f + .05f * Surface.Hash((x + 1600) / 16 % 8, row, 3) + wet, Height: 1);
    });

    /// <summary>Draws the long carpet of the gallery, worn in the middle.</summary>
    static Sprite Runner() => Mansion.Carpet(480, 80);

    /// <summary>Draws the carpet of the dining room, under the table and its chairs.</summary>
    static Sprite GreatCarpet() => Mansion.Carpet(480, 144).PivotAt(240, 72);

    /// <summary>Draws the skin of a bear.</summary>
    static Sprite Hearthrug() => Surface.Paint(112, 70, Surface.Flat, (x, y) =>
    {
        float v = Abs(y - 34.5f), hair = 2.5f * Surface.Noise(x * 1.5f, y * 1.5f, 3, 4);
        float head = Sqrt((x - 14f) * (x - 14f) / 130 + v * v / 100),
            snout = Sqrt((x - 4f) * (x - 4f) / 18 + v * v / 16),
            ear = ToPoint(x, v, 21f, 10);
        if (snout < 1) return new(x < 2 ? Palette.Night : Palette.Fur, x < 2 ? .05f : .62f, Height: 2);
        if (ear < 3.6f) return new(Palette.Fur, ear < 1.8f ? .18f : .46f, Height: 2);
        if (head < 1) return x is 10 or 11 && v is > 3 and < 6 ? new(Palette.Night, .02f) : new(Palette.Fur, .50f - .12f * head, Height: 2);
        float back = 15 + 7 * Sin((x - 26f) / 76 * PI), leg = 33 - Min(Abs(x - 36), Abs(x - 88)) * .9f; // legs are stretched out at both ends
        bool paw = Min(Abs(x - 36), Abs(x - 88)) < 7 - hair * .6f && v < 32 - hair, body = x > 18 && x < 106 - hair && v < back - hair;
        if (!paw && !body || v > leg + 4) return default;
        if (v > 28 && (x + 1) % 4 == 0) return new(Palette.Bone, .6f, Height: 1); // claws
        return new(Palette.Fur, v < 2 ? .20f : .30f + .14f * Surface.Noise(x, y * 2, 5, 3) - .003f * v, Height: 1);
    });

    /// <summary>Draws thirteen hooks with twelve coats.</summary>
    static Sprite CoatHooks() => OnWall(m =>
    {
        m.Part().Box(new(0, 0, 1.18f), new(4.3f, .07f, .16f), Oak, round: .01f);
        Ramp[] cloth = [Palette.Night, Palette.Felt, Palette.Leather, Palette.Violet, Palette.Night, Palette.Moss, Palette.Felt, Palette.Blood, Palette.Night, Palette.Khaki,
            Palette.Leather, Palette.Teal, Palette.Felt];
        for (int i = 0; i < 13; i++)
        {
            float x = -1.98f + i * .33f, h = .74f + .2f * Surface.Hash(i, 4);
            m.Part().Limb(new(x, -.05f, 1.15f), new(x, -.12f, 1.22f), .02f, .025f, Brass);
            if (i == 8) continue;
            Material coat = new(cloth[i], Lift: -.05f);
            m.Part(.05f).Box(new(x, -.1f, 1.08f - h / 2), new(.26f, .1f, h), coat, round: .05f).Ball(new(x, -.1f, 1.1f), .07f, coat);
            m.Part().Limb(new(x + .1f, -.17f, 1.0f), new(x + .11f, -.17f, .62f), .045f, .035f, coat);
        }
    }, 192);

    static void Legs(Model m, float w, float d, float h, Material material, float thick = .04f)
    {
        foreach (float x in (float[])[-w, w])
            foreach (float y in (float[])[-d, d]) m.Part().Limb(new(x, y, .03f), new(x, y, h), thick, thick, material);
    }

    static Sprite HallTable() => Prop(m =>
    {
        Legs(m, .5f, .14f, .7f, Oak);
        m.Part().Box(new(0, 0, .74f), new(1.3f, .46f, .08f), Oak, round: .02f).Part().Box(new(-.28f, -.02f, .80f), new(.42f, .26f, .03f), Brass, round: .01f);
        m.Part().Box(new(-.3f, -.04f, .83f), new(.22f, .14f, .02f), Linen, round: 0).Part().Cone(new(.34f, 0, .78f), new(.34f, 0, .86f), .12f, .10f, Dark)
            .Limb(new(.34f, 0, .86f), new(.34f, 0, 1.1f), .03f, .03f, Dark).Part().Cone(new(.34f, -.02f, 1.1f), new(.34f, -.14f, 1.14f), .04f, .08f, Dark);
    });

    static Sprite UmbrellaStand() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .5f), .19f, .22f, new Material(Palette.Leather, Gloss: .2f));
        for (int i = 0; i < 4; i++)
            m.Part().Limb(new(-.1f + i * .07f, .04f, .3f), new(-.16f + i * .11f, .06f, .95f), .045f, .02f, i == 2 ? new Material(Palette.Blood, Lift: -.05f) : Dark)
                .Part().Tube([new(-.16f + i * .11f, .06f, .95f), new(-.14f + i * .11f, .06f, 1.05f), new(-.08f + i * .11f, .06f, 1.02f)], .02f, .02f, Brass);
    }, size: 96);

    static Sprite Palm() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .42f), .2f, .27f, Copper).Part().Limb(new(0, 0, .4f), new(.03f, 0, .8f), .05f, .04f, Oak);
        for (int i = 0; i < 9; i++)
        {
            float a = i * .7f + .2f, r = .42f + .12f * Surface.Hash(i, 2), top = 1.25f + .25f * Surface.Hash(i, 5);
            m.Part().Tube([new(.03f, 0, .78f), new(Cos(a) * r * .5f, Sin(a) * r * .3f, top), new(Cos(a) * r * 1.2f, Sin(a) * r * .6f, top - .34f)], .05f, .015f,
                new Material(Palette.Moss, Lift: -.15f));
        }
    }, size: 128);

    static Sprite HallLamp() => Prop(m => m.Part(.03f).Cone(new(0, 0, 0), new(0, 0, .1f), .2f, .13f, Brass).Limb(new(0, 0, .1f), new(0, 0, 1.4f), .035f, .03f, Brass)
        .Part().Cone(new(0, 0, 1.36f), new(0, 0, 1.72f), .27f, .14f, new Material(Palette.Gold, Glow: .9f, Lift: .05f)));

    /// <summary>Draws a portrait of a family, or of one man. One face is cut out, so that a guest can look through the hole.</summary>
    /// <param name="guest">0 without the guest, 1 with his face in the hole, 2 with his hands up as well</param>
    /// <param name="others">how many people are in the picture besides the one without a face</param>
    /// <param name="scene">what is behind a man who is alone: 0 a curtain, 1 a landscape and a dog, 2 books and a pipe</param>
    static Sprite Portrait(int others, int scene = 0, int guest = 0)
    {
        int w = others > 0 ? 66 : 30, h = 36, people = others + 1, gone = others / 2;
        Ramp[] books = [Palette.Blood, Palette.Teal, Palette.Moss, Palette.Leather];
        return Surface.Paint(w, h, Surface.Upright, (x, y) =>
        {
            int edge = Math.Min(Math.Min(x, w - 1 - x), Math.Min(y, h - 1 - y));
            if (edge < 3) return new(Palette.Gold, edge switch { 1 => .62f, 0 => .36f, _ => .24f }, edge == 1 ? 2 : 0);
            if (scene == 1 && (Inside(x, y, 22.5f, 30.5f, 3.6f, 5) || Inside(x, y, 21.5f, 23.5f, 3, 2.6f) || Inside(x, y, 18.6f, 22.6f, 2, 1.2f)))
                return x == 20 && y == 22 || x == 16 ? new(Palette.Night, 0) : new(Palette.Leather, Inside(x, y, 23.6f, 23.6f, 1.2f, 2.6f) ? .36f : x > 23 ? .50f : .62f);
            float aside = Abs(x - 14.5f);
            if (guest == 2 && (Inside(14 + (int)aside, y, 23, 8, 2.3f, 2.7f) || y is > 10 and < 22 && Abs(aside - 9) < 1.8f)) // a raised hand or arm
                return y < 11 ? new(Palette.Skin, y < 7 && (int)aside % 2 == 0 ? .44f : .68f) : new(y < 13 ? Palette.Bone : Palette.Night, y < 13 ? .80f : .46f);
            for (int i = people - 1; i >= 0; i--)
            {
                float wide = others > 0 ? 6.4f : 9, tall = others > 0 ? 3 * Surface.Hash(i, 3) : 0, middle = others > 0 ? 9.5f + i * 11.75f : w / 2f - .5f;
                float dx = x - middle,
                    head = others > 0 ? 3.2f : 4.4f,
                    top = 13 - tall,
                    hx = dx / head,
                    hy = (y - top) / (head * 1.2f),
                    shoulder = top + head * 1.2f + 1;
                bool isHead = hx * hx + hy * hy < 1, isBody = y >= shoulder && Abs(dx) < wide * Sqrt(Math.Clamp((y - shoulder + 1.5f) / 6, 0, 1));
                if (!isHead && !isBody) continue;
                if (i == gone)
                {
                    bool isWaistcoat = isBody && y > shoulder + 2 && Abs(dx) < wide * .55f && Abs(dx) > (shoulder + 8 - y) * .45f;
                    if (guest > 0) return isWaistcoat ? new(Palette.Leather, Abs(dx) < 1 ? .70f : .46f) : Guest(dx, y - top, hy, isBody && !isHead);
                    return isWaistcoat ? new(Palette.Leather, Abs(dx) < 1 ? .70f : .38f) : new(Palette.Bone, (x + y) % 2 == 0 ? .50f : .56f);
                }
                if (isBody) return new(i % 2 == 0 ? Palette.Night : Palette.Violet, Abs(dx) < 1 && y < shoulder + 5 ? .8f : .34f + .05f * dx / wide);
                return hy < -.35f ? new(Palette.Felt, .2f) : Abs(Abs(dx) - 1.5f) < .6f && Abs(y - top) < .6f ? new(Palette.Night, 0) : new(Palette.Skin, .55f - .04f * dx);
            }
            return scene switch
            {
                1 => y > 21 ? new(Palette.Moss, .36f + .08f * Surface.Noise(x, y * 2, 5, 4)) : new(Palette.Steel, .42f + .14f * Surface.Noise(x, y * 2, 8, 6)),
                2 when y == 17 && x is > 18 and < 23 || Inside(x, y, 22.5f, 16, 1.4f, 1.6f) => new(Palette.Wood, .72f),
                2 when Abs(x - 22.5f - 1.4f * Sin(y * .9f)) < .9f && y < 14 => new(Palette.Steel, .66f),
                2 when y % 8 == 2 => new(Palette.Wood, .42f),
                2 => new(books[(int)(Surface.Hash(x / 2, y / 8, 3) * books.Length)], .24f + .08f * Surface.Hash(x / 2, y / 8, 5)),
                _ => new(Palette.Blood, .20f + .10f * Surface.Noise(x, y, 9, 4) - (x % 7 == 0 ? .04f : 0)),
            };

            static bool Inside(int x, int y, float cx, float cy, float rx, float ry) => (x - cx) * (x - cx) / rx / rx + (y - cy) * (y - cy) / ry / ry < 1;
        }).PivotAt(w / 2, h);
    }

    /// <summary>Paints the guest in the hole: a moustache, an open collar, and eyes that look at the viewer.</summary>
    static Texel Guest(float dx, float dy, float hy, bool isBody)
    {
        if (isBody) return Abs(dx) < 2.6f ? new(Palette.Bone, Abs(dx) < 1 && dy < 9 ? .56f : .84f) : new(Palette.Night, .46f + .01f * dx);
        if (hy < -.45f) return new(Palette.Leather, .30f);
        if (Abs(Abs(dx) - 2) < .6f && Abs(dy) < .6f) return new(Palette.Night, 0);
        return dy is > 1.5f and < 2.6f && Abs(dx) < 2.6f ? new(Palette.Leather, .34f) : new(Palette.Skin, .68f - .03f * dx);
    }

    static IEnumerable<(string, Sprite)> Guests() =>
        from scene in (int[])[0, 1, 2] from guest in (int[])[1, 2] select ((guest == 1 ? "guest_portrait" : "caught_portrait") + (scene == 0 ? "" : scene + 1),
            Portrait(0, scene, guest));

    static Sprite Seascape() => OnWall(m =>
    {
        m.Part().Box(new(0, 0, .5f), new(1.2f, .08f, .74f), Brass, round: .02f).Part().Box(new(0, -.05f, .62f), new(1.04f, .04f, .34f), new Material(Palette.Night, Lift: .1f), 0)
            .Part().Box(new(0, -.05f, .33f), new(1.04f, .04f, .26f), new Material(Palette.Teal, Lift: -.1f), round: 0);
        // a lighthouse, and another one that goes down below it
        m.Part().Cone(new(.26f, -.08f, .42f), new(.26f, -.08f, .66f), .05f, .03f, Wax).Mark(new(.26f, -.14f, .70f), Palette.Gold[4], 2, 2)
            .Part().Cone(new(.26f, -.08f, .40f), new(.26f, -.08f, .22f), .04f, .03f, new Material(Palette.Ooze, Lift: -.05f));
    });

    static Sprite Curtain() => OnWall(m =>
    {
        m.Part().Limb(new(-.62f, -.04f, 1.9f), new(.62f, -.04f, 1.9f), .04f, .04f, Brass);
        for (int i = 0; i < 9; i++) m.Part(.02f).Limb(new(-.5f + i * .125f, -.06f, 1.86f), new(-.5f + i * .125f, -.09f, .06f), .07f, .09f, Velvet);
    });

    static Sprite Bust() => Prop(m =>
    {
        Material marble = new(Palette.Bone, Gloss: .1f, Lift: -.06f);
        m.Part().Box(new(0, 0, .45f), new(.44f, .4f, .9f), new Material(Palette.Stone, Lift: .04f), round: .02f).Part().Box(new(0, 0, .93f), new(.54f, .5f, .08f), marble, .02f);
        m.Part(.05f).Blob(new(0, 0, 1.12f), new(.26f, .14f, .15f), marble).Limb(new(0, 0, 1.18f), new(0, 0, 1.34f), .07f, .07f, marble)
            .Blob(new(0, -.02f, 1.46f), new(.12f, .13f, .16f), marble);
    }, size: 128);

    static Sprite Armour() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .06f), new(.7f, .5f, .12f), Oak, round: .02f);
        foreach (int s in (int[])[-1, 1])
            m.Part(.02f).Limb(new(s * .11f, 0, .14f), new(s * .1f, 0, .75f), .08f, .1f, Zinc)
                .Part(.03f).Ball(new(s * .27f, 0, 1.22f), .12f, Zinc).Limb(new(s * .28f, 0, 1.2f), new(s * .26f, -.12f, .82f), .07f, .06f, Zinc);
        m.Part(.04f).Blob(new(0, 0, 1.06f), new(.23f, .17f, .3f), Zinc).Part(.02f).Ball(new(0, -.01f, 1.5f), .14f, Zinc).Mark(new(0, -.16f, 1.5f), Palette.Ink, 6, 1)
            .Part().Limb(new(.34f, -.16f, .1f), new(.34f, -.16f, 1.9f), .025f, .025f, Oak).Part().Cone(new(.34f, -.16f, 1.9f), new(.34f, -.16f, 2.15f), .06f, .01f, Zinc);
    }, size: 160);
}
