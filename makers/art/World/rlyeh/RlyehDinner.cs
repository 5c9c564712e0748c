namespace Art.World;

/// <summary>Things of the dining room in R'lyeh, its large door, and the edges of the decks.</summary>
public static partial class RlyehRooms
{
    static (string, Sprite)[] Dinner() =>
    [
        ("great_door", GreatDoor()), ("stone_palm", StonePalm()), ("hand_print", HandPrint()), ("saloon_carpet", Carpet(320)), ("banquet_carpet", Carpet(640)),
        ("laid_place", LaidPlace()),
        ("dish_cover", DishCover()), ("hosts_chair", HostsChair()), ("serving_hatch", ServingHatch()), ("long_table", LongTable()), ("broken_table", BrokenTable()),
        ("dish_oysters", Oyster()), ("dish_sorbet", Sorbet()), ("dish_forks", Forks()), ("place_card", PlaceCard()),
        ("wet_prints", Prints(isLevel: true)), ("wet_prints_down", Prints(isLevel: false)), ("deck_lip", DeckLip()), ("deck_end", DeckEnd()),
    ];

    /// <summary>Draws a large door that stands ajar at the side of its hinges, with light behind it.</summary>
    static Sprite GreatDoor()
    {
        const int W = 232, H = 158;
        return Surface.PaintWhole(W, H, Surface.Upright, (x, y) =>
        {
            int up = (H - 1 - y) * 171 / 157;
            float left = 10 + up * .06f, right = W - 11 - up * .09f, u = (x - left) / (right - left) * 200;
            if (u is < 0 or > 200) return default;
            if (up > 148) // the lintel
            {
                if (u is < 4 or > 196) return default;
                float stone = .34f + (Surface.Hash((int)(u / 25), 3) > .5f ? .04f : 0) - (u % 25 < 1 ? .2f : 0);
                return new(Abyss, up switch { > 168 => .58f, 149 or 150 => .06f, _ => stone }, Height: 1.5f);
            }
            if (u is < 22 or > 178) // the posts
            {
                if (u is < 2 or > 198) return new(Abyss, .50f, Height: 1.2f);
                if (u is > 20 and < 180) return new(Abyss, .08f, Height: 1.2f);
                return new(Abyss, up % 31 < 1 ? .12f : .32f + .05f * Surface.Hash(up / 31, u < 100 ? 1 : 2), Height: 1.2f);
            }
            float gap = 16 + (148 - up) * .22f;
            if (u - 22 < gap)
            {
                if (up is > 26 and < 37 or > 108 and < 119) return new(Palette.Gold, up switch { 27 or 109 => .18f, 36 or 118 => .60f, _ => .40f }, Height: 2); // the hinges
                float deep = (u - 22) / gap;
                return new(Dawn, deep < .7f ? .98f : .84f, Height: 0, Glow: 1);
            }
            if (u - 22 < gap + 5) return new(Dawn, .50f, Height: 0, Glow: .5f);
            float dx = u - 118, dy = up - 78, far = Sqrt(dx * dx + dy * dy), turn = Atan2(dy, dx);
            if (far < 9) return new(Palette.Eerie, far < 4 ? .80f : .56f, Height: 2, Glow: .9f);
            if (far < 54)
            {
                float arm = (turn / PI * 4 + far * .075f + 16) % 1;
                if (far > 51) return new(Palette.Gold, .26f, Height: 1);
                if (arm < .30f) return new(Abyss, .44f, Height: 2);
                return new(Abyss, arm < .36f ? .06f : .20f);
            }
            if (u > 174 || Abs(up - 146) < 2) return new(Abyss, .10f);
            return (int)(u + 4) % 38 < 1 ? new(Abyss, .10f) : new(Abyss, .23f + (Surface.Noise(x, y, 14, 4) > .66f ? .04f : 0), Height: .8f);
        }).Centred();
    }

    /// <summary>Draws the carpet of the dining saloon.</summary>
    static Sprite Carpet(int wide) => Flat(wide, 168, (x, y) =>
    {
        int edge = Math.Min(Math.Min(x, wide - 1 - x), Math.Min(y, 167 - y));
        if (x < 4 || x > wide - 5) return y % 4 < 2 ? default : new(Palette.Bone, .30f);
        if (Surface.Noise(x, y, 9, 3) > .80f && edge < 26) return default; // moth holes
        if (edge < 7) return new(Palette.Gold, edge is 4 or 6 ? .34f : .18f);
        if (edge < 20) return (x + y) % 16 < 8 == (x - y + 320) % 16 < 8 && edge is > 9 and < 18 ? new(Dawn, .30f) : new(Abyss, .14f);
        if (edge < 22) return new(Palette.Gold, .30f);
        float across = x % 320 - 159.5f,
            dx = across % 64,
            dy = y - 83.5f,
            far = Sqrt(across * across + dy * dy * 1.6f),
            turn = Atan2(dy, across);
        if (far < 52) // a ring with eight arms in it
        {
            if (far > 49) return new(Palette.Gold, .34f);
            if (far < 10) return new(Palette.Gold, .40f);
            bool isArm = (turn / PI * 4 + .9f * Sin(far * .11f) + 16) % 1 < .36f;
            return isArm ? new(Dawn, .36f) : new(Palette.Blood, .20f);
        }
        return Abs(Abs(dx) - 32) * .8f + Abs(Abs(dy) - 30) < 7 ? new(Dawn, .28f) : new(Palette.Blood, y % 2 == 0 ? .25f : .22f);
    });

    static void Plate(Model m, Vector3 at, float r) => m.Part().Cone(at, at + new Vector3(0, 0, .035f), r * .8f, r, Paper)
        .Part().Cone(at + new Vector3(0, 0, .036f), at + new Vector3(0, 0, .045f), r * .62f, r * .62f, Linen);

    /// <summary>Draws a plate with its cutlery.</summary>
    static Sprite LaidPlace() => Prop(m =>
    {
        m.Part().Cone(default, new(0, 0, .02f), .60f, .58f, new Material(Palette.Blood, Lift: .02f), flat: .9f)
            .Part().Cone(new(0, 0, .02f), new(0, 0, .03f), .52f, .52f, new Material(Abyss, Lift: -.22f), flat: .9f);
        Plate(m, new(0, 0, .03f), .30f);
        foreach (float x in (float[])[-.44f, .42f])
            m.Part().Limb(new(x, -.22f, .05f), new(x, .16f, .05f), .025f, .025f, Silver).Part().Box(new(x, .24f, .05f), new(.10f, .14f, .03f), Silver, round: .01f);
        m.Part(.01f).Cone(new(.02f, 0, .08f), new(.02f, 0, .26f), .12f, .01f, Linen);
    }, size: 80, pitch: 50);

    /// <summary>Draws a dish under its cover.</summary>
    static Sprite DishCover() => Prop(m =>
    {
        m.Part(.02f).Cone(new(0, 0, 0), new(0, 0, .05f), .34f, .30f, Dim).Limb(new(0, 0, .05f), new(0, 0, .42f), .06f, .06f, Brass)
            .Part().Cone(new(0, 0, .42f), new(0, 0, .47f), .56f, .60f, Paper).Part().Cone(new(0, 0, .47f), new(0, 0, .50f), .52f, .50f, Silver)
            .Part(.02f).Blob(new(0, 0, .50f), new(.44f, .42f, .40f), Silver).Part().Ball(new(0, 0, .95f), .07f, Brass).Mark(new(-.16f, -.32f, .74f), Palette.Bone[5], 2, 4, .4f);
        m.Part().Box(new(.2f, -.46f, .28f), new(.34f, .04f, .34f), Linen, round: .01f);
    }, size: 96);

    /// <summary>Draws the host's chair, at the head of the table.</summary>
    static Sprite HostsChair() => Prop(m =>
    {
        foreach (int s in (int[])[-1, 1])
        {
            m.Part(.03f).Limb(new(s * .62f, .26f, 0), new(s * .70f, .34f, 2.2f), .12f, .09f, Jade)
                .Part(.03f).Tube([new(s * .70f, .34f, 2.1f), new(s * .98f, .30f, 2.5f), new(s * .78f, .26f, 2.86f), new(s * .54f, .26f, 2.66f)], .10f, .03f, Jade)
                .Part().Limb(new(s * .62f, -.40f, 0), new(s * .62f, -.40f, .9f), .10f, .08f, Jade)
                .Part(.03f).Limb(new(s * .64f, -.46f, .94f), new(s * .66f, .30f, 1.0f), .11f, .10f, Jade).Ball(new(s * .64f, -.50f, .94f), .14f, Brass);
        }
        m.Part(.03f).Box(new(0, .36f, 1.4f), new(1.24f, .16f, 1.7f), Rock, round: .08f).Part(.04f).Box(new(0, .24f, 1.46f), new(.94f, .12f, 1.3f), Velvet, round: .08f)
            .Part(.04f).Box(new(0, -.06f, .58f), new(1.20f, .86f, .24f), Velvet, round: .06f);
        for (int i = 0; i < 6; i++) m.Mark(new(-.28f + .28f * (i % 3), .16f, 1.2f + .5f * (i / 3)), Palette.Gold[4], 2, 2);
        m.Part().Ball(new(0, .20f, 2.42f), .17f, Pulse).Part(.02f).Box(new(.64f, -.30f, .86f), new(.30f, .36f, .40f), Paper, round: .03f); // his napkin
    }, size: 144);

    static Sprite ServingHatch()
    {
        return Surface.PaintWhole(56, 44, Surface.Upright, (x, y) =>
        {
            int edge = Math.Min(Math.Min(x, 55 - x), y);
            if (y > 37) return new(Palette.Leather, y == 38 ? .62f : .34f, Height: 1);
            if (edge < 4) return new(Palette.Gold, edge is 0 or 3 ? .20f : .42f, Height: 1);
            if (y < 18) return new(Abyss, y % 4 == 0 ? .12f : .34f, Height: 1); // the shutter, half up
            float dish = Sqrt((x - 24) * (x - 24) * .6f + (y - 38) * (y - 38));
            if (dish < 10) return new(Palette.Steel, x < 22 ? .80f : .50f, Height: 1);
            return x is > 38 and < 45 && y > 31 ? new(Palette.Gold, .66f, Height: 1) : new(Palette.Flame, y < 22 ? .60f : .80f, Height: 0, Glow: .9f);
        }).Centred();
    }

    /// <summary>Draws a table, seventeen tiles long.</summary>
    static Sprite LongTable() => Prop(m =>
    {
        Material cloth = new(Palette.Bone, Lift: -.28f, Grain: p => p.Z < .34f ? (Sin(p.X * 15) > .3f ? -.16f : -.04f)
                : Abs(p.Y) < .22f ? (Abs(p.Y) > .18f ? .14f : -.12f)
                : (p.X + 99) % 1.42f < .03f ? -.08f : 0),
            soup = new(Palette.Gold, Gloss: .6f, Glow: .5f, Lift: .0f),
            red = new(Palette.Blood, Gloss: .3f, Lift: .06f);
        m.Part(.02f).Box(new(0, 0, .42f), new(17, 1.7f, .80f), cloth, round: .05f);
        for (int i = 0; i < 22; i++) m.Part(.02f).Limb(new(-8.3f + i * .79f, -.85f, .72f), new(-8.32f + i * .79f, -.90f, .12f), .04f, .06f, new(Palette.Bone, Lift: -.28f));
        for (int i = 0; i < 22; i++)
        {
            float x = -7.8f + i % 11 * 1.56f, y = i < 11 ? .50f : -.54f;
            Plate(m, new(x, y, .82f), .25f);
            m.Part().Box(new(x - .36f, y, .84f), new(.04f, .30f, .02f), Silver, round: 0).Part().Box(new(x + .36f, y, .84f), new(.04f, .30f, .02f), Silver, round: 0);
            if (i % 4 == 1) m.Part(.02f).Blob(new(x, y, .93f), new(.14f, .12f, .06f), red);
            else if (i % 4 == 2) m.Part().Blob(new(x, y, 1.0f), new(.15f, .13f, .05f), soup);
        }
        for (int i = 0; i < 5; i++)
        {
            float x = -6.4f + i * 3.2f;
            m.Part(.02f).Cone(new(x, 0, .82f), new(x, 0, .88f), .16f, .10f, Silver).Limb(new(x, 0, .88f), new(x, 0, 1.32f), .035f, .03f, Silver)
                .Part(.01f).Tube([new(x - .3f, 0, 1.40f), new(x - .2f, 0, 1.24f), new(x, 0, 1.20f), new(x + .2f, 0, 1.24f), new(x + .3f, 0, 1.40f)], .03f, .03f, Silver);
            foreach (float dx in (float[])[-.3f, 0, .3f]) m.Part().Limb(new(x + dx, 0, 1.38f), new(x + dx, 0, 1.56f), .04f, .035f, Linen).Flame(new(x + dx, 0, 1.58f), size: .8f);
        }
        foreach (float x in (float[])[-4.8f, 1.6f]) m.Part(.02f).Blob(new(x, 0, .88f), new(.50f, .26f, .05f), Silver).Part(.02f).Blob(new(x, 0, .98f), new(.34f, .16f, .14f), Teak);
        foreach (float x in (float[])[-1.6f, 4.8f])
            m.Part(.02f).Cone(new(x, 0, .82f), new(x, 0, 1.0f), .10f, .30f, Silver).Part(.04f).Ball(new(x - .1f, 0, 1.08f), .13f, red)
                .Ball(new(x + .12f, 0, 1.08f), .12f, new(Palette.Gold, Gloss: .2f)).Ball(new(x, 0, 1.2f), .12f, new(Palette.Violet, Gloss: .2f));
    }, size: 616);

    /// <summary>Draws one half of the broken table. Its outer end stands, the other lies on the floor.</summary>
    static Sprite BrokenTable() => Prop(m =>
    {
        Material boards = new(Palette.Leather, Gloss: .1f, Lift: -.06f, Grain: p => (p.Y + 9) % .42f < .04f ? -.22f : Workshop.Planks(p)),
            legs = new(Palette.Leather, Lift: -.22f);
        Vector3 up = new(-3.75f, -.85f, .84f), down = new(3.7f, -.85f, .12f), deep = new(0, 1.7f, 0);
        m.Part(.02f).SkinWorld(up, down, down + deep, boards, thick: .09f).SkinWorld(up, down + deep, up + deep, boards, thick: .09f);
        for (int i = 1; i < 4; i++) m.Part().Limb(up + i * deep / 4 + new Vector3(0, 0, .09f), down + i * deep / 4 + new Vector3(0, 0, .09f), .012f, .012f, legs); // joints
        foreach (float y in (float[])[-.7f, .7f])
            m.Part(.02f).Limb(new(-3.3f, y, .74f), new(-3.35f, y, 0), .10f, .07f, legs).Part(.02f).Limb(new(-1.2f, y, .55f), new(-1.25f, y, 0), .10f, .07f, legs);
        for (int i = 0; i < 7; i++) m.Part().Limb(new(3.7f, -.75f + i * .25f, .10f), new(4.0f + .16f * (i * 5 % 3), -.75f + i * .25f, .16f), .06f, .01f, boards); // splinters
        m.Part(.02f).SkinWorld(new(-3.7f, -.88f, .86f), new(-2.1f, -.88f, .74f), new(-2.4f, -.95f, .10f), new(Palette.Bone, Lift: -.22f));
    }, size: 300);

    /// <summary>Draws a nearly shut oyster.</summary>
    static Sprite Oyster() => Prop(m =>
    {
        Material shell = new(Palette.Stone, Gloss: .2f, Lift: .10f, Grain: p => Sin(new Vector2(p.X, p.Y + p.Z).Length() * 42) > .2f ? -.14f : 0);
        m.Part(.03f).Blob(new(0, 0, .13f), new(.44f, .34f, .12f), shell).Part(.03f).Blob(new(0, .05f, .34f), new(.42f, .30f, .13f), shell);
        m.Part().Blob(new(0, -.16f, .22f), new(.32f, .16f, .05f), new Material(Dawn, Gloss: .4f, Lift: .16f))
            .Part().Ball(new(.05f, -.28f, .25f), .085f, new Material(Palette.Bone, Gloss: .6f, Glow: .6f, Lift: .2f));
    }, size: 80);

    /// <summary>Draws three scoops of ice.</summary>
    static Sprite Sorbet() => Prop(m =>
    {
        Material ice = new(Palette.Teal, Gloss: .3f, Glow: .5f, Lift: .22f);
        m.Part().Cone(default, new(0, 0, .05f), .20f, .16f, Silver).Limb(new(0, 0, .04f), new(0, 0, .26f), .04f, .04f, Silver)
            .Part(.02f).Cone(new(0, 0, .26f), new(0, 0, .46f), .12f, .34f, Silver);
        m.Part(.02f).Ball(new(-.15f, -.04f, .58f), .17f, ice).Ball(new(.16f, -.04f, .58f), .17f, ice).Ball(new(0, 0, .80f), .17f, ice);
    }, size: 80);

    static Sprite Forks() => Prop(m =>
    {
        foreach (int side in (int[])[-1, 0, 1])
        {
            float x = side * .28f, high = side == 0 ? .14f : 0;
            m.Part().Limb(new(x, 0, 0), new(x, 0, .48f + high), .045f, .04f, Silver)
                .Part(.01f).Limb(new(x - .09f, 0, .50f + high), new(x + .09f, 0, .50f + high), .045f, .045f, Silver);
            foreach (float tine in (float[])[-.09f, 0, .09f]) m.Part().Limb(new(x + tine, 0, .50f + high), new(x + tine, 0, .80f + high), .032f, .014f, Silver);
        }
    }, size: 80);

    static Sprite PlaceCard() => Prop(m =>
    {
        m.Part(.02f).Cone(new(0, 0, 0), new(0, 0, .05f), .24f, .20f, Dim).Limb(new(0, 0, .05f), new(0, 0, .60f), .045f, .04f, Brass)
            .Part().Cone(new(0, 0, .60f), new(0, 0, .66f), .36f, .38f, Linen).Part().Box(new(0, -.04f, .80f), new(.46f, .04f, .26f), Paper, round: 0)
            .Mark(new(0, -.07f, .84f), Palette.Ink, 9, 1).Mark(new(0, -.07f, .76f), Palette.Leather[3], 6, 1);
    }, size: 80);

    /// <summary>Draws the near edge of a deck: its thickness, and what drips from it.</summary>
    static Sprite DeckLip() => Flat(160, 22, (x, y) =>
    {
        int broken = (int)(7 * Surface.Noise(x, 3, 13, 4)) + (Surface.Hash(x / 20, 5) > .7f ? 3 : 0);
        if (y < broken) return y == broken - 1 ? new(Palette.Bone, .42f, Height: 1) : new(Palette.Bone, .22f, Height: .5f);
        if (y < broken + 5) return new(Palette.Leather, y == broken ? .30f : .14f, Height: 1);
        if (Surface.Hash(x / 2, 7) > .80f && y < broken + 5 + 9 * Surface.Hash(x / 2, 8)) return new(x % 2 == 0 ? Palette.Moss : Abyss, .34f, Height: 1);
        return y < broken + 9 ? new(Abyss, .04f) : default;
    });

    /// <summary>Draws the edge at the side, where the boards end unevenly.</summary>
    static Sprite DeckEnd() => Flat(34, 96, (x, y) =>
    {
        int end = 4 + (int)(24 * Surface.Hash(y / 8, 3, 6));
        if (x >= end) return x < end + 4 ? new(Abyss, .05f) : default;
        if (y % 8 == 0) return new(Palette.Felt, .18f);
        return x == end - 1 ? new(Palette.Bone, .40f, Height: 1) : new(Palette.Bone, Surface.Hash(y / 8, 2, 6) > .6f ? .27f : .20f, Height: .6f);
    });

    /// <summary>Draws six wet footprints: three of shoes, then three of webbed feet. They go to the right, or down the picture.</summary>
    static Sprite Prints(bool isLevel)
    {
        int w = isLevel ? 104 : 20, h = isLevel ? 16 : 84;
        var s = new Sprite(w, h, w / 2, h / 2);
        for (int y = 0; y < h; y++)
            for (int x = 0; x < w; x++)
            {
                int along = isLevel ? x : y,
                    across = isLevel ? y : x,
                    stride = isLevel ? 17 : 14,
                    step = along / stride,
                    u = along % stride - 2,
                    v = across - (step % 2 == 0 ? (isLevel ? 4 : 5) : (isLevel ? 11 : 14));
                bool isShoe = step < 3;
                if (u is < 0 or > 9 || isShoe && u == 3) continue; // between two steps, or between heel and sole
                float half = isLevel ? 2.9f : 3.2f,
                    width = half * (isShoe ? u switch { 0 or 9 => .45f, < 3 => .72f, _ => .95f } : .5f + .09f * u);
                if (Abs(v) > width || !isShoe && u > 6 && Abs(v) % 2 == 1) continue;
                bool isRim = Abs(v) + 1 > width && v < 0;
                s.Set(x, y, Rgba.Of(Rgba.Vec(isRim ? Abyss[5] : Abyss[3]), (isRim ? 190 : 150) - step * 20), Sprite.PackLight(Surface.Flat, isRim ? .2f : 0));
            }
        return s;
    }
}
