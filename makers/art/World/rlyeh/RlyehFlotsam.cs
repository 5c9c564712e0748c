namespace Art.World;

/// <summary>Things that lie on the decks, the trunks that fall from above, and the fingers of the stone hand.</summary>
public static partial class RlyehThings
{
    /// <summary>Draws a small thing that lies on the floor.</summary>
    static Sprite Litter(int kind) => Prop(m =>
    {
        switch (kind)
        {
            case 0: // a cup
                m.Part().Cone(new(0, 0, .01f), new(0, 0, .03f), .11f, .15f, China).At(Frame.World.Move(.12f, -.02f, .09f).Turn(roll: 1.2f))
                    .Part().Cone(new(0, 0, -.07f), new(0, 0, .07f), .05f, .085f, China);
                break;
            case 1: // a starfish
                for (int i = 0; i < 5; i++)
                    m.Part(.03f).Limb(new(0, 0, .04f), new(.19f * Cos(i * 1.257f + .4f), .19f * Sin(i * 1.257f + .4f), .02f), .06f, .02f, new Material(Dawn, Lift: -.02f));
                break;
            case 2: // a shell
                m.Part(.02f).Blob(new(0, 0, .06f), new(.13f, .10f, .08f), new Material(Dawn, Gloss: .2f, Lift: .04f))
                    .Limb(new(.08f, 0, .06f), new(.22f, .04f, .03f), .06f, .01f, new Material(Dawn, Gloss: .2f, Lift: .04f))
                    .Part().Blob(new(-.04f, -.08f, .05f), new(.07f, .04f, .05f), Dark);
                break;
            case 3: // a fork
                m.Part().Limb(new(-.2f, -.04f, .03f), new(.1f, .06f, .03f), .022f, .022f, Silver).Part().Box(new(.19f, .09f, .03f), new(.16f, .10f, .03f), Silver, round: .01f);
                break;
            case 4: // a hat
                m.Part(.01f).Cone(new(0, 0, .01f), new(0, 0, .04f), .23f, .22f, Linen).Part().Cone(new(0, 0, .04f), new(0, 0, .16f), .14f, .13f, Linen)
                    .Part().Cone(new(0, 0, .04f), new(0, 0, .09f), .15f, .145f, new Material(Palette.Night));
                break;
            default: // a menu
                m.At(Frame.World.Turn(yaw: .4f)).Part().Box(new(0, 0, .02f), new(.26f, .34f, .02f), Linen, round: 0).Mark(new(0, .08f, .04f), Palette.Ink, 3, 1)
                    .Mark(new(0, -.02f, .04f), Palette.Leather[2], 4, 1).Mark(new(0, -.1f, .04f), Palette.Leather[2], 3, 1);
                break;
        }
    }, size: 48, pitch: 50);

    /// <summary>Draws weed that lies on the floor in parallel blades.</summary>
    static Sprite WeedDrift(int seed)
    {
        const int W = 108, H = 46;
        return Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            for (int i = 5; i >= 0; i--)
            {
                float from = 4 + 26 * Surface.Hash(i, seed, 1),
                    along = (x - from) / (58 + 18 * Surface.Hash(i, seed, 2)),
                    d = y - 8 - i * 6 - 4 * Sin(x * .075f + i * 2.1f + seed),
                    half = 4.2f * Sqrt(Max(0, Sin(PI * Math.Clamp(along, 0, 1)))) + .7f * Sin(x * .9f);
                if (along is < 0 or > 1 || Abs(d) > half) continue;
                return Abs(d) < .7f ? new(Abyss, .42f, Height: 1) : new(i % 3 == 2 ? Palette.Moss : Abyss, d > half - 1.2f ? .10f : d < 0 ? .30f : .23f, Height: 1);
            }
            return default;
        }).Centred();
    }

    /// <summary>Draws a clockwork duck.</summary>
    static Sprite Duck() => Prop(m =>
    {
        Material tin = new(Palette.Gold, Gloss: .5f, Lift: .06f),
            beak = new(Palette.Flame, Gloss: .3f, Lift: -.2f),
            wing = new(Palette.Gold, Gloss: .4f, Lift: -.12f);
        foreach (int s in (int[])[-1, 1])
            m.Part().Box(new(s * .12f - .02f, -.06f, .03f), new(.18f, .16f, .05f), beak, .02f).Part().Limb(new(s * .1f, 0, .04f), new(s * .08f, 0, .16f), .025f, .025f, beak);
        m.Part(.05f).Blob(new(.04f, 0, .28f), new(.28f, .19f, .17f), tin).Limb(new(.24f, 0, .34f), new(.38f, 0, .44f), .07f, .03f, tin)
            .Part(.02f).Blob(new(.06f, -.17f, .30f), new(.17f, .05f, .10f), wing);
        m.Part(.04f).Ball(new(-.18f, 0, .58f), .14f, tin).Limb(new(-.14f, 0, .42f), new(-.17f, 0, .5f), .09f, .09f, tin)
            .Part(.01f).Box(new(-.35f, -.02f, .55f), new(.16f, .13f, .05f), beak, round: .02f).Mark(new(-.22f, -.14f, .62f), Palette.Ink, 2, 2);
        m.Part(.01f).Limb(new(.1f, 0, .44f), new(.1f, 0, .56f), .02f, .02f, Silver).Part().Ball(new(.03f, 0, .62f), .06f, Silver).Ball(new(.17f, 0, .62f), .06f, Silver); // the key
    }, size: 72);

    /// <summary>Draws a travelling trunk: a brown one, or a red one for those that fall later.</summary>
    static Sprite Trunk(bool late) => Prop(m =>
    {
        Material hide = new(late ? Palette.Blood : Palette.Leather, Gloss: .1f, Lift: late ? -.16f : -.12f, Grain: Workshop.Worn),
            strap = new(Palette.Leather, Gloss: .2f, Lift: .06f);
        m.Part().Box(new(0, 0, .50f), new(1.56f, .84f, 1.0f), hide, round: .05f).Part().Box(new(0, -.01f, .68f), new(1.60f, .87f, .06f), Brass, round: .01f);
        foreach (float x in (float[])[-.48f, .48f])
            m.Part().Box(new(x, -.01f, .50f), new(.13f, .89f, 1.04f), strap, round: .02f).Part().Box(new(x, -.46f, .60f), new(.16f, .04f, .12f), Brass, round: .01f);
        foreach (float x in (float[])[-.76f, .76f]) foreach (float z in (float[])[.04f, .97f]) m.Part().Box(new(x, -.38f, z), new(.13f, .14f, .13f), Brass, round: .03f);
        m.Part().Box(new(0, -.45f, .66f), new(.18f, .04f, .20f), Brass, round: .02f).Part().Box(new(-.2f, -.44f, .30f), new(.30f, .02f, .22f), Linen, round: 0)
            .Mark(new(-.2f, -.46f, .33f), Palette.Blood[3], 6, 1).Mark(new(-.2f, -.46f, .26f), Palette.Blood[3], 4, 1);
        m.Part(.01f).Cone(new(.18f, -.445f, .28f), new(.18f, -.46f, .28f), .11f, .11f, new Material(Abyss, Lift: .1f))
            .Part().Box(new(.1f, 0, 1.01f), new(.36f, .26f, .02f), Linen, round: 0);
    }, size: 128);

    static readonly Material FingerHide = new(Palette.Stone, Gloss: .1f, Lift: .02f,
        Grain: p => Worn(p) - (Abs(Sin(p.X * 11 + 2 * Sin(p.Z * 5)) * Sin(p.Y * 9 + 2 * Sin(p.Z * 7))) < .07f ? .12f : 0)),
        FingerClaw = new(Palette.Night, Gloss: .4f, Lift: .06f), FingerWeb = new(Palette.Violet, Gloss: .1f, Lift: -.20f);

    /// <summary>Draws three bones with thorns on their knuckles, and a long claw.</summary>
    /// <param name="at">the four ends of the bones, the bend of the claw and its point</param>
    static void Bones(Model m, float lift, params Vector3[] at)
    {
        for (int i = 0; i < 3; i++)
        {
            var along = Vector3.Normalize(at[i + 1] - at[i]);
            var back = Vector3.Normalize(Vector3.UnitZ - along * along.Z + new Vector3(0, .01f, 0));
            m.Part(.05f).Limb(at[i], at[i + 1], .50f - .07f * i, .36f - .05f * i, FingerHide with { Lift = FingerHide.Lift + lift })
                .Ball(at[i + 1], .47f - .07f * i, FingerHide with { Lift = FingerHide.Lift + lift });
            foreach (float side in (float[])[-.35f, .35f])
                m.Part(.01f).Limb(at[i + 1] + back * .24f + Vector3.Cross(along, back) * side * .7f,
                    at[i + 1] + back * (.70f - .06f * i) + Vector3.Cross(along, back) * side * 1.5f - along * .12f, .10f, .015f, FingerClaw);
        }
        m.Part(.02f).Limb(at[3], at[4], .27f, .18f, FingerClaw).Limb(at[4], at[5], .18f, .02f, FingerClaw);
    }

    /// <summary>Draws a giant finger with a claw, upright or fallen to the right.</summary>
    static Sprite Finger(bool down) => Prop(m =>
    {
        if (down) Bones(m, 0, new(-2.3f, 0, .40f), new(-.95f, 0, .86f), new(.45f, 0, .56f), new(1.35f, -.05f, .66f), new(1.95f, -.1f, .56f), new(2.50f, -.15f, .06f));
        else Bones(m, 0, new(.05f, .1f, 0), new(.34f, .1f, 1.25f), new(.10f, 0, 2.25f), new(-.55f, -.10f, 2.50f), new(-.98f, -.16f, 2.30f), new(-1.16f, -.20f, 1.66f));
        if (!down)
            foreach (float side in (float[])[-1, 1]) // webs
                m.Part().SkinWorld(new(side * .30f + .16f, .1f, .95f), new(side * .92f, .1f, 0), new(side * .2f, .1f, 0), FingerWeb, thick: .04f);
        for (int i = 0; i < 6; i++)
            m.Part(.02f).Ball(down ? new(-2.2f + i * .3f, -.44f, .2f) : new(-.4f + i * .15f, -.46f, .1f + .1f * (i % 2)), .08f, new Material(Palette.Bone, Lift: -.22f));
        Grow(m, new(down ? -1.6f : .3f, -.6f, 0), 5, .5f, Weed, 9);
    }, size: 224);

    /// <summary>Draws a finger that has fallen across the palm, upwards in the picture.</summary>
    static Sprite FoldedFinger() => Prop(m =>
    {
        Bones(m, -.06f, new(0, -2.3f, .36f), new(.14f, -.95f, .90f), new(-.12f, .40f, .60f), new(.02f, 1.30f, .64f), new(.10f, 1.95f, .50f), new(-.04f, 2.60f, .10f));
        Grow(m, new(.45f, -2.3f, 0), 5, .4f, Weed, 9);
    }, size: 352, pitch: 68);

    /// <summary>Draws the shadow of a finger that comes down. It lies upwards, a thumb's to the right.</summary>
    static Sprite FingerShadow(bool isThumb)
    {
        const int Long = 172, Wide = 36, Round = 15, Claw = 46;
        var s = isThumb ? new Sprite(Long, Wide, Long / 2, Wide / 2) : new Sprite(Wide, Long, Wide / 2, Long / 2);
        for (int way = 0; way < Long; way++)
            for (int side = 0; side < Wide; side++)
            {
                float joint = Abs(Cos(way * 3 * PI / (Long - Claw))),
                    end = Math.Max(0, Round - way) / (float)Round,
                    claw = Math.Max(0, way - Long + Claw) / (float)Claw;
                if (Abs(side + .5f - Wide / 2f + 9 * claw * claw) > (claw > 0 ? 12 * (1 - claw) : (14 + 4 * joint - 4f * way / Long) * Sqrt(1 - end * end))) continue;
                s.Set(isThumb ? way : side, isThumb ? side : Long - 1 - way, Palette.Ink, 0);
            }
        return s;
    }

    static Sprite StarCot(bool isEmpty) => Prop(m =>
    {
        Material white = new(Palette.Bone, Gloss: .1f, Lift: -.08f), quilt = new(Dawn, Lift: .0f, Grain: p => (int)((p.X + 9) * 5) % 2 == (int)((p.Y + 9) * 6) % 2 ? .12f : -.04f);
        foreach (float x in (float[])[-.66f, .66f])
            m.Part().Box(new(x, .02f, .50f), new(.08f, .86f, .62f), white, round: .03f).Part(.02f).Blob(new(x, .02f, .84f), new(.06f, .34f, .16f), white)
                .Part(.01f).Tube([new(x, -.46f, .14f), new(x, -.2f, .03f), new(x, .2f, .03f), new(x, .5f, .14f)], .05f, .05f, Teak);
        m.Part().Box(new(0, 0, .34f), new(1.26f, .72f, .26f), white, round: .03f).Part(.06f).Box(new(.16f, -.02f, .54f), new(.92f, .72f, .14f), quilt, round: .06f)
            .Part().Blob(new(-.40f, .02f, .56f), new(.22f, .26f, .09f), Linen);
        if (!isEmpty)
        {
            m.Part(.05f).Blob(new(-.26f, -.02f, .74f), new(.25f, .23f, .20f), new Material(Palette.Stone, Gloss: .2f, Lift: -.06f, Grain: Worn))
                .Ball(new(-.38f, -.08f, .80f), .12f, new Material(Palette.Stone, Gloss: .2f, Lift: -.06f));
            for (int i = 0; i < 6; i++) m.Mark(new(-.42f + .065f * i, -.30f, .74f + .05f * Sin(i * 2.2f)), Palette.Eerie[4], 1, 1, glow: 1);
        }
        for (int i = 0; i < 9; i++) m.Part().Limb(new(-.56f + i * .14f, -.38f, .24f), new(-.56f + i * .14f, -.38f, .56f), .022f, .022f, white);
        m.Part().Limb(new(-.62f, -.38f, .58f), new(.62f, -.38f, .58f), .035f, .035f, white)
            .Part().Box(new(.3f, -.42f, .42f), new(.26f, .02f, .16f), Linen, round: 0).Mark(new(.3f, -.44f, .43f), Palette.Ink, 5, 1);
    }, size: 112);
}
