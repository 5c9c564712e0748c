namespace Art.Creatures;

/// <summary>Brown Jenkin, a small boss: a rat with a bearded face and small hands, in a waistcoat.</summary>
public sealed class BrownJenkin : Quadruped
{
    public static readonly Cast Cast = new("brownjenkin", ClipNotes: "Basic Melee Rage Spawn", new BrownJenkin());
    static readonly Material Fur = new(Palette.Leather, Lift: -.04f, Grain: p => .05f * Sin(p.Y * 40 + Sin(p.X * 26))), Skin = new(Palette.Skin, Lift: -.02f),
        Beard = new(Palette.Felt, Lift: -.1f);

    public override float Size => 1.15f;
    protected override float Length => .52f;
    protected override float Leg => .34f;
    protected override float RollInDeath => 1.6f;

    protected override Act Moves(string motion, float t) => motion switch
    {
        "melee" => BeastMotions.Stand(t),
        "rage" => BeastMotions.Speak(t),
        "die" => BeastMotions.Swoon(t),
        _ => base.Moves(motion, t)
    };

    protected override void Dress(Model m, Beast b)
    {
        for (int i = 0; i < 4; i++)
        {
            m.Part(.03f).LimbWorld(b.Hocks[i], b.Paws[i].O, i < 2 ? .06f : .10f, .04f, Fur).Part().At(b.Paws[i]).Blob(new(0, .04f, 0), new(.055f, .07f, .04f), Skin);
            if (i < 2) for (int f = -1; f <= 1; f++) m.Part().Limb(new(f * .035f, .08f, 0), new(f * .05f, .16f, -.01f), .018f, .012f, Skin);
        }
        m.Tentacle(b.Rump.Move(0, -.22f, 0).Turn(.25f, PI), .9f, .05f, .45f, b.Sway * 2 + .6f, b.Act.Phase, Skin);
        m.Part(.12f).At(b.Rump).Blob(new(0, .02f, .06f), new(.25f, .30f, .25f), Fur).At(b.Chest).Blob(new(0, -.08f, .04f), new(.20f, .26f, .20f), Fur);
        m.Part().At(b.Chest).Cone(new(0, -.16f, 0), new(0, .04f, .02f), .235f, .215f, new Material(Palette.Blood, Lift: .02f)).Part().Ball(new(0, .04f, -.15f), .03f, Palette.Gold);
        m.Part(.04f).At(b.Head).Blob(new(0, .08f, .05f), new(.155f, .16f, .17f), Skin).Part(.03f).Blob(new(0, .0f, .09f), new(.175f, .15f, .16f), Fur); // face, hair
        m.Part(.03f).Limb(new(-.08f, .19f, -.05f), new(0, .24f, -.17f - .05f * b.Bite), .06f, .03f, Beard)
            .Limb(new(.08f, .19f, -.05f), new(0, .24f, -.17f - .05f * b.Bite), .06f, .03f, Beard).Part().Ball(new(0, .25f, .04f), .035f, Skin);
        if (b.Bite > .2f) m.Mark(new(.03f, .30f, -.04f), Palette.Bone[5], 1, 2).Mark(new(-.03f, .30f, -.04f), Palette.Bone[5], 1, 2);
        foreach (float s in (float[])[-1, 1]) m.Part().Blob(new(s * .17f, -.02f, .18f), new(.07f, .03f, .08f), Skin).Mark(new(s * .065f, .25f, .09f), Palette.Flame[5], 1, 2, 1);
    }
}

/// <summary>The zoogs: ears, eyes, and a beard of feelers. The mage wears leaves.</summary>
public sealed class Zoog(bool mage) : Quadruped
{
    public static readonly Cast[] Cast = [new("zoogfighter", ClipNotes: "Basic Jump Rage", new Zoog(mage: false)),
        new("zoogmage", ClipNotes: "Basic Cast Rage", new Zoog(mage: true))];
    readonly Material fur = mage ? new(Palette.Felt, Lift: .06f) : new(Palette.Leather, Lift: .02f), feeler = new(mage ? Palette.Eerie : Palette.Skin, .1f, mage ? .5f : 0, -.05f);
    static readonly Material Leaf = new(Palette.Moss, Lift: -.02f);

    public override float Size => .95f;
    protected override float Length => .30f;
    protected override float Leg => .30f;
    protected override float Wide => .13f;

    /// <summary>Leaps head over heels.</summary>
    protected override Act Moves(string motion, float t) => motion switch
    {
        "rage" => BeastMotions.Dance(t),
        "die" => mage ? BeastMotions.Swoon(t) : BeastMotions.Bowled(t),
        "leap" => base.Moves(motion, t) with
        {
            Up = Act.Curve(t, (0, 0), (.24f, 0), (.45f, .60f), (.56f, .60f), (.75f, 0), (.82f, .14f), (.90f, 0), (1, 0)),
            Rear = 0,
            Stride = 0,
            Tumble = 2 * PI * Act.Curve(t, (0, 0), (.28f, 0), (.74f, 1), (1, 1)),
        },
        _ => base.Moves(motion, t),
    };

    protected override void Dress(Model m, Beast b)
    {
        for (int i = 0; i < 4; i++)
            m.Part(.03f).LimbWorld(b.Hocks[i], b.Paws[i].O, i < 2 ? .055f : .085f, .035f, fur).Part().At(b.Paws[i]).Blob(new(0, .05f, 0), new(.045f, .08f, .035f), Palette.Skin);
        m.Tentacle(b.Rump.Move(0, -.14f, .06f).Turn(-.6f, PI), .60f, .085f, -1.2f, b.Sway + .4f, b.Act.Phase, fur);
        m.Part(.08f).At(b.Rump).Blob(new(0, .02f, .05f), new(.17f, .20f, .18f), fur).At(b.Chest).Blob(new(0, -.02f, .06f), new(.145f, .16f, .16f), fur);
        if (mage)
            for (int i = 0; i < 7; i++)
            {
                float a = i * .9f;
                m.Part().At(b.Chest).Limb(new(Sin(a) * .09f, -.06f + Cos(a) * .06f, .20f), new(Sin(a) * .24f, -.10f + Cos(a) * .18f, .02f), .055f, .015f,
                    Leaf with { Lift = .08f * (i % 2) });
            }
        Frame head = b.Head.Move(0, .02f, .12f);
        m.Part(.04f).At(head).Blob(new(0, .02f, .04f), new(.17f, .16f, .15f), fur).Limb(new(0, .12f, 0), new(0, .20f, -.03f), .08f, .055f, fur);
        foreach (float s in (float[])[-1, 1])
        {
            m.Part(.01f).Limb(new(s * .11f, -.03f, .13f), new(s * .24f, -.08f, .32f), .07f, .015f, fur)
                .Part().Limb(new(s * .125f, 0, .16f), new(s * .22f, -.04f, .28f), .035f, .01f, Palette.Skin);
            m.Part().Ball(new(s * .085f, .13f, .06f), .055f, new Material(Palette.Gold, Gloss: .4f, Glow: .6f, Lift: .1f)).Mark(new(s * .09f, .2f, .06f), Palette.Ink, 1, 2);
        }
        for (int i = -2; i <= 2; i++)
            m.Part(.01f).Limb(new(i * .025f, .22f, -.05f), new(i * .06f, .26f + .08f * b.Bite, -.20f + .10f * b.Bite + .02f * Sin(b.Act.Phase + i)), .022f, .01f, feeler);
        if (mage && b.Act.Glow > .1f) m.Part().At(head).Ball(new(0, .05f, .38f), .04f + .08f * b.Act.Glow, new Material(Palette.Eerie, Glow: 1, Lift: .2f));
    }
}

/// <summary>A cat or a dog.</summary>
public sealed class Pet(bool dog) : Quadruped
{
    public static readonly Cast[] Cast =
        [new("wanderingunit", ClipNotes: "Move~(Step) Idle~", new Pet(dog: false)), new("dog", ClipNotes: "Move~(Step) Idle~", new Pet(dog: true))];
    readonly Material fur = dog ? new(Palette.Leather, Lift: .04f) : new(Palette.Flame, Lift: -.34f), belly = new(Palette.Bone, Lift: .02f);

    public override float Size => dog ? .85f : .68f;
    protected override float Length => .44f;
    protected override float Leg => .36f;
    protected override float Wide => .11f;

    protected override void Dress(Model m, Beast b)
    {
        for (int i = 0; i < 4; i++) m.Part(.03f).LimbWorld(b.Hocks[i], b.Paws[i].O, .07f, .05f, fur).Part().At(b.Paws[i]).Blob(new(0, .03f, 0), new(.05f, .07f, .045f), belly);
        m.Tentacle(b.Rump.Move(0, -.16f, .08f).Turn(-1.0f, PI), .62f, .055f, dog ? -1.2f : -.5f, b.Sway * 2 + .5f, b.Act.Phase, fur);
        m.Part(.08f).At(b.Rump).Blob(new(0, .02f, .03f), new(.15f, .22f, .16f), fur).At(b.Chest).Blob(new(0, -.04f, .03f), new(.14f, .20f, .17f), fur)
            .Part(.03f).Blob(new(0, .10f, -.02f), new(.09f, .08f, .12f), belly);
        Frame head = b.Head.Move(0, .04f, .14f);
        m.Part(.04f).At(head).Blob(default, new(.15f, .145f, .135f), fur).Part(.02f).Blob(new(0, .12f, -.045f), new(.07f, dog ? .12f : .05f, .05f), belly)
            .Mark(new(0, dog ? .25f : .19f, -.02f), Palette.Ink, 1, 1);
        foreach (float s in (float[])[-1, 1])
        {
            if (dog) m.Part(.01f).Limb(new(s * .12f, 0, .08f), new(s * .19f, .02f, -.10f), .05f, .04f, fur with { Lift = -.12f });
            else m.Part(.01f).Limb(new(s * .09f, -.01f, .10f), new(s * .12f, -.02f, .21f), .05f, .012f, fur);
            m.Mark(new(s * .065f, .15f, .02f), dog ? Palette.Ink : Palette.Moss[5], 1, 2, dog ? 0 : .8f);
        }
    }
}

/// <summary>A gull or a crow.</summary>
public sealed class Bird(Ramp back, Ramp front, float size) : Creature
{
    public static readonly Cast[] Cast =
    [
        new("environmentunit", ClipNotes: "Idle~(OnIdleEnd) Move~ Hit Die Rage", new Bird(Palette.Steel, Palette.Bone, .7f)),
        new("crow", ClipNotes: "Basic Fly~ Rage", new Bird(Palette.Night, Palette.Night, .62f)),
    ];

    public override float Size => size;

    public override void Build(Model m, Frame root, string clip, float t)
    {
        var act = Act.Of(clip, t);
        bool flies = clip is "rage" or "fly", isCrow = back == front;
        // a dead crow lies on its belly with its wings spread, a dead gull on its back with its feet up
        float spreadOnFloor = isCrow ? Math.Clamp(act.Fall * 1.6f, 0, 1) : 0;
        float spread = flies ? 1 : spreadOnFloor, over = isCrow ? .2f : PI;
        float hop = act.Stride * .10f * Abs(Sin(act.Phase)), beat = flies ? Sin(act.Phase * 3) : 0;
        Frame body = root.Move(0, act.Forward, .34f * (1 - .7f * act.Fall) + hop + (flies ? .5f - .05f * beat : .30f * Sin(act.Fall * PI)))
            .Turn(pitch: (flies ? .05f : -.35f) + .1f * Sin(act.Phase) * act.Stride, roll: act.Fall * over);
        foreach (float s in (float[])[-1, 1])
        {
            Vector3 foot = root.Point(new(s * .07f, .08f * act.Stride * Sin(act.Phase + s), hop + .02f));
            if (flies || act.Fall > .2f) foot = body.Point(new(s * .06f, -.27f, -.13f)); // along its belly
            if (act.Fall > .2f && !isCrow) foot = body.Point(new(s * .10f, -.04f, -.30f));
            m.Part().LimbWorld(body.Point(new(s * .06f, -.04f, -.08f)), foot, .022f, .018f, Palette.Flame);
            if (!flies) m.At(root with { O = foot }).Blob(new(0, .05f, 0), new(.05f, .07f, .02f), Palette.Flame);
        }
        m.Part(.05f).At(body).Blob(default, new(.15f, .24f, .14f), back).Limb(new(0, -.18f, .02f), new(0, -.36f, .02f), .08f, .04f, back)
            .Part(.02f).Blob(new(0, .05f, -.05f), new(.13f, .20f, .11f), front);
        foreach (float s in (float[])[-1, 1])
        {
            if (spread < .2f) // a folded wing
            {
                m.Part(.02f).Limb(new(s * .14f, .08f, .05f), new(s * .15f, -.22f, .04f), .075f, .025f, back);
                continue;
            }
            Vector3 P(float x, float y, float up) => body.Point(new(s * x * spread, y, .07f + up * (flies ? beat : -.3f * act.Fall)));
            Vector3 wrist = P(.40f, .10f, .24f), tip = P(.80f, -.10f, .34f), edge = P(.36f, -.22f, .20f);
            Material feathers = new(back, Lift: -.24f); // darker than the body, since spread wings catch more light
            m.Part(.01f).SkinWorld(P(.08f, .10f, 0), wrist, edge, feathers, thick: .025f).SkinWorld(P(.08f, .10f, 0), P(.08f, -.18f, 0), edge, feathers, thick: .025f)
                .SkinWorld(wrist, tip, edge, feathers, thick: .02f);
        }
        Frame head = Frame.Look(body.Point(new(0, .22f, .16f)), root.Y, Vector3.UnitZ).Turn(pitch: .25f * Sin(act.Phase) * (1 - act.Stride));
        m.Part(.03f).At(head).Ball(default, .105f, front).Part().Limb(new(0, .09f, -.01f), new(0, .21f, -.03f), .035f, .012f, Palette.Flame)
            .Mark(new(.07f, .08f, .03f), Palette.Ink, 1, 1).Mark(new(-.07f, .08f, .03f), Palette.Ink, 1, 1);
    }
}

/// <summary>The worm: a bent row of plates with legs on both sides, and large jaws.</summary>
public sealed class Worm : Creature
{
    public static readonly Cast Cast = new("worm", ClipNotes: "Idle~(OnIdleEnd) Up(OnUp)=rise Down(OnDown)=sink Move~ Melee Ranged~ Hit Die", new Worm());
    static readonly Material Plate = new(Palette.Night, Gloss: .3f, Lift: .10f), Edge = new(Palette.Violet, Gloss: .3f, Lift: .10f), Leg = new(Palette.Bone, Lift: -.12f),
        Gum = new(Palette.Blood, Gloss: .2f), Sand = new(Palette.Khaki, Lift: -.06f);

    const int Joints = 9;

    public override float Size => 1.2f;

    public override void Build(Model m, Frame root, string clip, float t)
    {
        var act = Act.Of(clip, t);
        if (clip == "run") // under the floor: only a row of slabs moves
        {
            for (int i = 0; i < 5; i++)
            {
                float lift = .5f + .5f * Sin(act.Phase * 2 - i * 1.3f);
                Heave(m, root.Move(0, .36f - .20f * i, 0), .15f - .015f * i, .25f + .45f * lift, i);
            }
            return;
        }
        float up = 1 - Min(1, act.Sink);
        for (int i = 0; i < 9; i++) Heave(m, root.Turn(yaw: i * .7f).Move(0, .33f + .05f * (i % 2), 0), .12f + .02f * (i % 3), .35f + .25f * up, i);
        if (up < .05f) return;
        Frame[] spine = Spine(root, act, clip, up);
        for (int i = 0; i < Joints - 1; i++)
        {
            float thick = .155f + .05f * Sin(i * .55f), length = (spine[i + 1].O - spine[i].O).Length();
            m.Part().At(spine[i]).Cone(new(0, -.01f, 0), new(0, length * 1.15f, 0), thick * 1.22f, thick * .86f, Plate with { Lift = Plate.Lift + .05f * (i % 2) }, .8f, .015f)
                .Part().Cone(new(0, -.025f, 0), new(0, .012f, 0), thick * 1.30f, thick * 1.26f, Edge, flat: .8f, round: .01f);
            float row = Sin(act.Phase * (clip == "idle" ? 1 : 2) - i * .9f) * .05f;
            foreach (float s in (float[])[-1, 1]) // jointed and hooked, always moving
                m.Part(.005f).Limb(new(s * thick, .04f, -.05f), new(s * (thick + .15f), .10f + row, -.12f), .026f, .020f, Leg)
                    .Limb(new(s * (thick + .15f), .10f + row, -.12f), new(s * (thick + .17f), .06f + row * 2, -.24f), .020f, .006f, Leg);
            if (i % 2 == 1) m.Part().Limb(new(0, 0, thick * .8f), new(0, -.12f, thick + .15f), .035f, .006f, Edge); // a thorn on its back
        }
        Jaws(m, spine[^1], .45f + .55f * Max(act.Bite, act.Glow) - .5f * act.Fall);
    }

    /// <summary>Returns the joints of its back, one after the other along their Y axes. It leans back first, and then bends over forward.</summary>
    static Frame[] Spine(Frame root, Act act, string clip, float up)
    {
        float bend = Act.Curve(act.Fall, (0, 0), (1, 1)), reach = act.Forward, coil = act.Rear;
        var at = root.Move(.02f * act.Shake, -.10f, -.85f * (1 - up)).Turn(pitch: -PI / 2 - .42f + 1.5f * bend + 2.0f * Max(0, reach) - .35f * Max(0, coil));
        var spine = new Frame[Joints];
        for (int i = 0; i < Joints; i++)
        {
            float u = i / (Joints - 1f), sway = clip == "idle" ? .05f * Sin(act.Phase + u * 3) : 0;
            spine[i] = at with { O = at.O with { Z = Max(at.O.Z, act.Fall > .4f ? .10f : -1) } };
            // first a little further back, then over in a bow; a blow straightens it
            at = at.Turn(pitch: i < 3 ? -.10f - .20f * coil : .40f + sway + .10f * coil - .32f * Max(0, reach) - .28f * bend, yaw: .04f * Sin(act.Phase + i))
                .Move(0, .165f * act.Flat, 0);
        }
        return spine;
    }

    /// <summary>Draws four hooks around a ring of teeth, wider than the body behind them.</summary>
    static void Jaws(Model m, Frame head, float open)
    {
        float wide = .17f + .09f * open;
        m.Part().At(head).Cone(new(0, -.02f, 0), new(0, .11f, 0), .17f, wide, Plate).Part().Cone(new(0, .09f, 0), new(0, .125f, 0), wide, wide, Gum)
            .Part().Cone(new(0, .10f, 0), new(0, .14f, 0), wide * .74f, wide * .74f, new Material(Palette.Night, Lift: -.6f));
        for (int i = 0; i < 10; i++)
        {
            var outwards = new Vector3(Sin(i * PI / 5), 0, Cos(i * PI / 5));
            m.Part().Limb(outwards * wide * .90f + new Vector3(0, .12f, 0), outwards * wide * .50f + new Vector3(0, .19f, 0), .028f, .006f, Palette.Bone);
        }
        for (int i = 0; i < 4; i++)
        {
            var outwards = new Vector3(Sin(i * PI / 2 + PI / 4), 0, Cos(i * PI / 2 + PI / 4));
            Vector3 knee = outwards * (wide + .05f + .16f * open) + new Vector3(0, .14f, 0), tip = outwards * (.03f + .26f * open) + new Vector3(0, .36f - .06f * open, 0);
            m.Part(.01f).Limb(outwards * wide * .9f, knee, .055f, .05f, Edge).Limb(knee, tip, .05f, .008f, Leg);
        }
        m.Anchor("muzzle", new(0, .25f, 0)).Anchor("head", default);
    }

    /// <summary>Draws a slab of the floor that it came through, on edge.</summary>
    static void Heave(Model m, Frame at, float size, float steep, int i) => m.Part().At(at.Turn(pitch: -steep, yaw: .5f * Sin(i * 2.4f), roll: .3f * Sin(i * 1.7f)))
        .Box(new(0, 0, .01f), new Vector3(1.7f, 1.9f, .7f) * size, Sand with { Lift = Sand.Lift + .05f * (i % 3 - 1) }, round: .015f);
}
