namespace Art.World;

/// <summary>Things of the stable, the sweet shop and the orchestra.</summary>
public static partial class Backstage
{
    static (string, Sprite)[] Stores() =>
    [
        ("stable_roof", StableRoof()), ("stable_posts", StablePosts()), ("nose_bag", NoseBag()), ("stage_bush", StageBush()), ("mounting_block", MountingBlock()),
        ("sweet_jars", SweetJars()),
        ("shop_till", ShopTill()), ("happy_photo", HappyPhoto(isDown: false)), ("happy_photo_down", HappyPhoto(isDown: true)), ("duck_paper", DuckPaper()),
        ("cello_case", CelloCase()), ("orchestra_chair", OrchestraChair()), ("magic_creature_throne", FirstChair(0)),
        .. Enumerable.Range(0, 10).Select(i => ($"magic_creature_throne_{i}", FirstChair(i / 9f))), ("magic_creature_throne_empty", FirstChair(-1)), .. Pretenders(),
    ];

    /// <summary>Draws a striped roof.</summary>
    static Sprite StableRoof() => Prop(m =>
    {
        Material cream = new(Palette.Bone, Lift: -.06f);
        for (int i = 0; i < 16; i++)
        {
            float x = -2.4f + i * .32f;
            m.Part(.02f).Limb(new(x, -1.6f, 1.72f), new(x, .2f, 2.4f), .17f, .17f, i / 2 % 2 == 0 ? Velvet : cream)
                .Limb(new(x, .2f, 2.4f), new(x, 1.6f, 1.8f), .17f, .17f, i / 2 % 2 == 0 ? Velvet : cream);
            m.Part().Cone(new(x, -1.74f, 1.36f), new(x, -1.7f, 1.7f), .05f, .17f, i / 2 % 2 == 0 ? Velvet : cream, flat: .4f);
        }
        m.Part().Limb(new(-2.54f, .2f, 2.56f), new(2.54f, .2f, 2.56f), .06f, .06f, Gilt);
        foreach (int side in (int[])[-1, 1]) m.Part().Ball(new(side * 2.56f, .2f, 2.6f), .12f, Gilt);
    }, size: 224, pitch: 20);

    static Sprite StablePosts() => Prop(m =>
    {
        foreach (int side in (int[])[-1, 1])
            m.Part().Limb(new(side * 2.3f, 0, 0), new(side * 2.3f, 0, 1.7f), .08f, .07f, Deal).Part().Box(new(side * 2.3f, 0, .06f), new(.3f, .3f, .12f), Oak, round: .02f)
                .Part().Limb(new(side * 2.28f, 0, 1.2f), new(side * 1.8f, 0, 1.62f), .05f, .05f, Deal);
    }, size: 224, pitch: 20);

    /// <summary>Draws a bush of paper leaves, with two holes to look through.</summary>
    static Sprite StageBush()
    {
        var s = new Sprite(56, 52, 28, 48).Tuft(28, 26, 19, 13, 260, 8, Palette.Leaf, .66f, 5);
        foreach (int x in (int[])[22, 31])
            for (int y = 20; y < 23; y++)
                for (int i = 0; i < 4; i++) s.Set(x + i, y, Palette.Ink, Sprite.PackLight(Surface.Upright, glow: 0));
        for (int i = 0; i < 7; i++) // roses
        {
            int x = 13 + (int)(30 * Surface.Hash(i, 1, 8)), y = 25 + (int)(13 * Surface.Hash(i, 2, 8));
            for (int k = 0; k < 5; k++) s.Set(x + k % 2 + k / 4, y + k / 2, Palette.Blood.Soft(k == 0 ? .75f : .55f), Sprite.PackLight(Surface.Upright, glow: 0));
        }
        return s;
    }

    /// <summary>Draws a nosebag with a hat in it.</summary>
    static Sprite NoseBag() => Prop(m =>
    {
        m.Part(.05f).Blob(new(0, 0, .16f), new(.27f, .22f, .2f), new Material(Palette.Bone, Lift: -.24f))
            .Cone(new(0, 0, .2f), new(0, 0, .4f), .26f, .23f, new Material(Palette.Bone, Lift: -.2f)).Part().Cone(new(0, 0, .39f), new(0, 0, .42f), .21f, .21f, Dark);
        m.Part().Cone(new(.05f, -.02f, .42f), new(.09f, -.02f, .46f), .24f, .23f, new Material(Palette.Felt, Lift: .1f))
            .Part(.02f).Cone(new(.07f, -.02f, .45f), new(.11f, 0, .62f), .14f, .12f, new Material(Palette.Felt, Lift: .1f))
            .Part().Cone(new(.075f, -.02f, .46f), new(.085f, -.02f, .5f), .145f, .142f, Velvet);
        m.Part().Tube([new(-.24f, 0, .38f), new(-.4f, -.06f, .2f), new(-.46f, -.1f, .04f), new(-.3f, -.24f, .03f)], .025f, .025f, new Material(Palette.Leather));
    }, size: 64);

    static Sprite SweetJars() => Prop(m =>
    {
        foreach (int side in (int[])[-1, 1]) m.Part().Box(new(side * .86f, 0, .84f), new(.09f, .46f, 1.68f), Oak, round: .01f);
        m.Part().Box(new(0, .2f, .84f), new(1.7f, .05f, 1.6f), new Material(Palette.Wood, Lift: -.14f, Grain: Workshop.Planks), round: 0);
        Ramp[] sweets = [Palette.Blood, Palette.Gold, Palette.Moss, Palette.Frost, Palette.Violet, Palette.Skin, Palette.Night, Palette.Flame];
        for (int shelf = 0; shelf < 3; shelf++)
        {
            float z = .1f + shelf * .54f;
            m.Part().Box(new(0, 0, z), new(1.74f, .48f, .06f), Oak, round: .01f);
            for (int i = 0; i < 4; i++)
            {
                float x = -.6f + i * .4f;
                m.Part().Cone(new(x, -.06f, z + .03f), new(x, -.06f, z + .3f), .15f, .15f,
                    new Material(sweets[(i * 3 + shelf * 2) % 8], .5f, Lift: .12f, Grain: p => Surface.Hash((int)((p.X + 4) * 18), (int)((p.Z + 4) * 18), 3) > .6f ? .2f : -.04f))
                    .Part().Cone(new(x, -.06f, z + .3f), new(x, -.06f, z + .36f), .11f, .11f, Brass);
            }
        }
        m.Part().Box(new(0, 0, 1.7f), new(1.9f, .52f, .08f), Gilt, round: .02f);
    }, size: 128, pitch: 24);

    static Sprite ShopTill() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .98f), new(.62f, .46f, .2f), Oak, round: .02f).Part(.02f).Cone(new(0, .04f, 1.08f), new(0, .04f, 1.4f), .3f, .24f, Brass, flat: .8f)
            .Part().Box(new(0, .1f, 1.48f), new(.44f, .1f, .2f), Gilt, round: .03f).Part().Box(new(0, .05f, 1.48f), new(.34f, .03f, .11f), Linen, round: 0);
        for (int i = 0; i < 3; i++) foreach (int row in (int[])[0, 1]) m.Mark(new(-.12f + i * .12f, -.26f, 1.16f + row * .1f), Palette.Bone[5], 2, 2);
        m.Part().Limb(new(.32f, 0, 1.14f), new(.42f, -.06f, 1.34f), .025f, .025f, Tin).Ball(new(.42f, -.06f, 1.36f), .045f, Velvet);
    }, size: 128);

    /// <summary>Draws a photograph of the hero on a pony, on a table.</summary>
    static Sprite HappyPhoto(bool isDown) => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .05f), .2f, .14f, Oak).Limb(new(0, 0, .04f), new(0, 0, .6f), .045f, .04f, Oak)
            .Part().Cone(new(0, 0, .58f), new(0, 0, .65f), .32f, .32f, Oak).Part().Cone(new(0, 0, .6f), new(0, 0, .67f), .28f, .26f, Linen);
        m.At(isDown ? Frame.World.Move(0, -.06f, .70f).Turn(pitch: 1.5f) : Frame.World.Move(0, .02f, .94f).Turn(pitch: -.18f))
            .Part().Box(default, new(.46f, .05f, .54f), Gilt, round: .03f).Part().Box(new(0, -.03f, 0), new(.34f, .03f, .42f), new Material(Palette.Frost, Lift: .06f), round: 0)
            .Part().Box(new(0, -.04f, -.13f), new(.34f, .02f, .14f), new Material(Palette.Moss), round: 0)
            .Part().Blob(new(-.03f, -.06f, -.06f), new(.1f, .01f, .07f), new Material(Palette.Leather))
            .Blob(new(.0f, -.06f, .07f), new(.05f, .01f, .08f), new Material(Palette.Blood)).Part().Ball(new(0, -.06f, .15f), .035f, new Material(Palette.Skin));
        m.At(Frame.World);
    }, size: 64);

    /// <summary>Draws a wallpaper of ducks, one of which is upside down.</summary>
    static Sprite DuckPaper()
    {
        const int W = 62, H = 38, Edge = 4, Cell = 6;
        string[] duck = ["..##.", "..##o", "####.", ".##.."];
        return Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            if (x < Surface.Hash(y / 3, 1) * 2 || x >= W - Surface.Hash(y / 3, 2) * 2 || y < 0 || y >= H - Surface.Hash(x / 3, 3) * 3) return default;
            if (x > 45 && y > 26 + (W - x) / 9) return default; // a torn edge
            int row = (y - Edge) / Cell,
                along = x - Edge - row % 2 * Cell / 2,
                column = along / Cell,
                u = along % Cell,
                v = (y - Edge) % Cell;
            bool isDuck = y >= Edge && row < 5 && along >= 0 && column < 9 - row % 2 && u < 5 && v < 4;
            if (row == 3 && column == 5) v = 3 - v; // the one that is upside down
            return (isDuck ? duck[v][u] : '.') switch { '#' => new(Palette.Gold, .74f), 'o' => new(Palette.Blood, .6f), _ => new(Palette.Frost, .36f) };
        }).Centred();
    }

    static Sprite CelloCase() => Prop(m =>
    {
        Material hide = new(Palette.Leather, Gloss: .4f, Lift: -.14f, Grain: Workshop.Worn);
        m.Part(.08f).Blob(new(0, 0, .46f), new(.42f, .2f, .42f), hide).Blob(new(0, 0, .96f), new(.32f, .18f, .3f), hide)
            .Part(.04f).Cone(new(0, 0, 1.16f), new(0, 0, 1.72f), .13f, .1f, hide).Part().Ball(new(0, 0, 1.76f), .13f, hide);
        m.Part().Box(new(0, -.19f, .74f), new(.2f, .04f, .07f), Brass, .01f).Part().Tube([new(-.12f, -.2f, .62f), new(0, -.27f, .58f), new(.12f, -.2f, .62f)], .03f, .03f, Velvet);
        foreach (var (x, z) in ((float, float)[])[(-.3f, .7f), (.3f, .7f), (-.36f, .36f), (.36f, .36f)]) m.Part().Ball(new(x, -.12f, z), .04f, Gilt);
        m.Mark(new(.12f, -.2f, 1.0f), Palette.Bone[5], 5, 4).Mark(new(.12f, -.21f, 1.0f), Palette.Blood[3], 3, 2); // a luggage label
    }, size: 128, pitch: 20);

    static Sprite OrchestraChair() => Prop(m =>
    {
        Workshop.Legs(m, .22f, .2f, .44f, Gilt, thick: .03f);
        m.Part().Box(new(0, 0, .46f), new(.54f, .5f, .08f), Velvet, round: .04f);
        foreach (int side in (int[])[-1, 1]) m.Part().Limb(new(side * .23f, .2f, .46f), new(side * .21f, .24f, 1.0f), .03f, .028f, Gilt);
        m.Part(.02f).Tube([new(-.21f, .24f, 1.0f), new(-.1f, .25f, 1.08f), new(.1f, .25f, 1.08f), new(.21f, .24f, 1.0f)], .035f, .035f, Gilt)
            .Part().Limb(new(0, .23f, .5f), new(0, .25f, 1.06f), .05f, .07f, Gilt);
    }, size: 96);

    /// <summary>Draws the chair of First Violin, a boss who sits on it as a heap (0), gets up (to 1), or has left it (below 0).</summary>
    static Sprite FirstChair(float risen) => Prop(m =>
    {
        if (risen >= 0)
        {
            Material coat = new(Palette.Eerie, Gloss: .4f, .1f + .5f * risen, -.2f + .15f * risen), stove = new(Palette.Flame, Gloss: .2f, .1f + .6f * risen, -.28f + .2f * risen);
            float top = .95f + 1.25f * risen, broad = .30f - .10f * risen;
            m.Part(.05f).Blob(new(.2f, -.2f, .8f), new(broad + .06f, .3f, .16f), coat).Limb(new(.14f, -.22f, .8f), new(.1f, -.2f, top), broad * .8f, broad * .62f, coat)
                .Limb(new(.2f, -.24f, top * .8f + .1f), new(.5f, -.34f, .74f + .75f * risen), .09f, .05f, coat);
            m.Part(.04f).Box(new(-.24f, -.2f, .86f), new(.34f, .34f, .34f - .1f * risen), stove, round: .05f)
                .Limb(new(-.16f, -.22f, .9f), new(-.1f, -.2f, top), broad * .75f, broad * .6f, stove)
                .Limb(new(-.22f, -.24f, top * .8f + .1f), new(-.52f, -.34f, .8f + .75f * risen), .08f, .05f, stove);
            m.Part().Ball(new(-.26f, -.4f, .86f), .05f, Glow);
            if (risen > .3f)
                m.Part(.03f).Ball(new(.06f, -.22f, top + .14f), .17f, coat).Ball(new(-.06f, -.22f, top + .14f), .17f, stove)
                    .Mark(new(.07f, -.42f, top + .16f), Palette.Eerie[5], 2, 2, glow: 1).Mark(new(-.07f, -.42f, top + .16f), Palette.Flame[5], 2, 2, glow: 1);
        }
        m.Part().Box(new(0, 0, .12f), new(2.6f, 1.3f, .24f), Oak, round: .04f).Part().Box(new(0, -.08f, .3f), new(1.8f, 1.0f, .16f), Velvet, round: .04f);
        for (int i = 0; i < 9; i++) // a fan of music stands behind the chair
        {
            float a = PI * (.10f + .80f * i / 8), x = Cos(a), high = 1.3f + 1.0f * Sin(a);
            m.Part().Tube([new(x * .5f, .3f, .36f), new(x * .72f, .34f, 1.0f), new(x * 1.12f, .34f, high)], .045f, .035f, Brass);
            m.At(Frame.World.Move(x * 1.14f, .26f, high + .12f).Turn(roll: -x * .8f)).Part().Box(default, new(.44f, .05f, .34f), Gilt, round: .02f)
                .Part().Box(new(0, -.04f, 0), new(.34f, .02f, .25f), Linen, round: 0).At(Frame.World);
        }
        m.Part(.03f).Box(new(0, .26f, 1.16f), new(.96f, .18f, 1.2f), Gilt, round: .1f).Part().Box(new(0, .16f, 1.18f), new(.7f, .06f, .92f), Velvet, round: .06f)
            .Part().Box(new(0, -.1f, .66f), new(.96f, .7f, .2f), Gilt, round: .05f).Part(.02f).Blob(new(0, -.12f, .78f), new(.4f, .3f, .1f), Velvet);
        foreach (int side in (int[])[-1, 1])
            m.Part(.02f).Limb(new(side * .52f, .14f, 1.08f), new(side * .56f, -.36f, 1.02f), .07f, .08f, Gilt)
                .Limb(new(side * .56f, -.36f, 1.02f), new(side * .52f, -.36f, .42f), .07f, .06f, Gilt).Part().Ball(new(side * .56f, -.42f, 1.06f), .1f, Glow);
    }, size: 192, pitch: 22);

    /// <summary>Draws six things, five of which are fakes in the game, and the shadow of the real one.</summary>
    static IEnumerable<(string, Sprite)> Pretenders()
    {
        yield return ("pretender", Prop(m => // a treasure chest
        {
            m.Part().Box(new(0, 0, .26f), new(.96f, .6f, .5f), Velvet, .03f).Part().Cone(new(-.48f, 0, .5f), new(.48f, 0, .5f), .3f, .3f, new Material(Palette.Blood, Lift: .06f))
                .Part();
            foreach (float x in (float[])[-.4f, 0, .4f])
                m.Part().Cone(new(x - .05f, 0, .5f), new(x + .05f, 0, .5f), .315f, .315f, Gilt).Part().Box(new(x, -.3f, .26f), new(.1f, .03f, .5f), Gilt, round: .01f);
            m.Part().Box(new(0, -.33f, .46f), new(.2f, .05f, .2f), Gilt, round: .02f).Mark(new(0, -.37f, .46f), Palette.Ink, 1, 2);
        }, size: 96));
        yield return ("pretender2", Prop(m => // a present
        {
            m.Part().Box(new(0, 0, .32f), new(.84f, .64f, .62f), new Material(Palette.Frost, Lift: .02f,
                Grain: p => Surface.Hash((int)((p.X + 4) * 7), (int)((p.Z + 4) * 7), 2) > .76f ? .22f : 0), round: .02f)
                .Part().Box(new(0, 0, .66f), new(.92f, .72f, .1f), new Material(Palette.Frost, Lift: .12f), round: .02f);
            m.Part().Box(new(0, 0, .36f), new(.14f, .74f, .73f), Velvet, round: .01f).Part(.02f).Blob(new(-.18f, -.04f, .82f), new(.19f, .1f, .11f), Velvet)
                .Blob(new(.18f, -.04f, .82f), new(.19f, .1f, .11f), Velvet).Ball(new(0, -.06f, .78f), .08f, Velvet);
        }, size: 96));
        yield return ("pretender3", Prop(m => // a ham, varnished
        {
            m.Part().Cone(new(0, 0, 0), new(0, 0, .3f), .3f, .2f, Oak).Part().Cone(new(0, 0, .3f), new(0, 0, .36f), .5f, .54f, new Material(Palette.Steel, Gloss: .6f))
                .Part(.06f).Blob(new(-.08f, 0, .58f), new(.36f, .3f, .26f), new Material(Palette.Skin, Gloss: .8f, Lift: -.12f,
                Grain: p => (int)((p.X + p.Z + 9) * 9) % 3 == 0 || (int)((p.X - p.Z + 9) * 9) % 3 == 0 ? -.12f : 0)).Limb(new(.2f, 0, .6f), new(.5f, 0, .74f), .07f, .05f, Linen)
                .Part().Ball(new(.53f, 0, .78f), .07f, Linen).Ball(new(.55f, 0, .7f), .06f, Linen);
        }, size: 96));
        yield return ("pretender4", Prop(m => // a pistol, on a cushion
        {
            m.Part().Cone(new(0, 0, 0), new(0, 0, .5f), .3f, .24f, Gilt).Part(.04f).Blob(new(0, 0, .56f), new(.48f, .34f, .13f), new Material(Palette.Violet, Lift: .02f))
                .Part().Limb(new(-.2f, -.06f, .8f), new(.42f, -.06f, .88f), .07f, .06f, new Material(Palette.Steel, Gloss: .7f, Lift: .06f))
                .Part(.02f).Limb(new(-.22f, -.06f, .8f), new(-.36f, -.08f, .66f), .08f, .07f, Oak).Part().Ball(new(-.04f, -.08f, .82f), .1f, Tin);
        }, size: 96));
        yield return ("pretender5", Prop(m => // a crown
        {
            m.Part().Cone(new(0, 0, 0), new(0, 0, .46f), .34f, .28f, Velvet).Part(.04f).Blob(new(0, 0, .5f), new(.46f, .36f, .12f), new Material(Palette.Blood, Lift: .1f))
                .Part().Cone(new(0, 0, .58f), new(0, 0, .74f), .3f, .33f, Gilt);
            for (int i = 0; i < 7; i++)
                m.Part().Cone(new(.31f * Cos(i * .9f), .31f * Sin(i * .9f), .72f), new(.36f * Cos(i * .9f), .36f * Sin(i * .9f), .96f), .09f, .02f, Gilt)
                    .Ball(new(.36f * Cos(i * .9f), .36f * Sin(i * .9f), .98f), .045f, new Material(i % 2 == 0 ? Palette.Blood : Palette.Teal, Gloss: .6f, Lift: .16f));
        }, size: 96));
        yield return ("pretender6", Prop(m => // a hatbox
        {
            Material stripe = new(Palette.Bone, Lift: .0f, Grain: p => (int)((Atan2(p.Y, p.X) + 4) * 3) % 2 == 0 ? -.22f : 0);
            m.Part().Cone(new(0, 0, 0), new(0, 0, .5f), .44f, .44f, stripe).Part().Cone(new(0, 0, .48f), new(0, 0, .64f), .48f, .48f, new Material(Palette.Violet, Lift: .1f))
                .Part(.02f).Blob(new(-.13f, -.05f, .7f), new(.14f, .08f, .08f), Gilt).Blob(new(.13f, -.05f, .7f), new(.14f, .08f, .08f), Gilt)
                .Mark(new(.16f, -.48f, .54f), Palette.Gold[4], 2, 2, glow: 1).Mark(new(.28f, -.45f, .54f), Palette.Gold[4], 2, 2, glow: 1);
        }, size: 96));
        yield return ("pretender_shadow", new Canvas(58, 20).Paint((x, y) => (x - 28f) * (x - 28f) / 780 + (y - 9f) * (y - 9f) / 80 < 1 ? new(Palette.Dusk, .04f) : default)
            .Done(Surface.Flat, 20, 9));
    }
}
