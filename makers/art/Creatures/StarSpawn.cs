namespace Art.Creatures;

/// <summary>The star spawn, who share a head full of feelers and a wet green skin.</summary>
public abstract class StarSpawned : Humanoid
{
    protected const string ClipNotes = "Basic Melee Jump Ranged~ Rage";
    protected static readonly Material Skin = new(Palette.Moss, Gloss: .4f, Lift: .0f), Belly = new(Palette.Bone, Lift: -.04f), Web = new(Palette.Teal, Lift: .10f),
        Bone = new(Palette.Bone, Lift: .06f);

    public override float Size => 1.4f;
    protected override Stance Stance => Stance.Heavy;
    protected override bool Walks => true;

    /// <summary>Marks its eyes, and where it spits from.</summary>
    protected static void Eyes(Model m, Body b) => m.At(b.Head).Mark(new(.11f, .18f, .05f), Palette.Gold[4], 2, 2, glow: 1).Mark(new(-.11f, .18f, .05f), Palette.Gold[4], 2, 2, 1)
        .Anchor("muzzle", new(0, .35f, -.1f));
}

/// <summary>The usual star spawn: a toad that sits under two great wings, its knuckles on the floor.</summary>
public sealed class StarSpawn : StarSpawned
{
    public static readonly Cast Cast = new("starspawn", ClipNotes, new StarSpawn());
    static readonly Material Weed = new(Palette.Teal, Gloss: .2f, Lift: -.08f);

    protected override Measures Measures { get; } = new(Arm: .60f, Shoulders: .26f, Hunch: .80f, Leg: .56f, Torso: .44f, Hips: .17f, Neck: -.02f);
    protected override bool LeavesScratches => true;
    protected override string Falls => "dieback";

    protected override Pose Rest => new(HandR: new(.16f, .48f, .02f), HandL: new(-.16f, .50f, .12f), Aim: new(0, .7f, .7f))
    {
        Hips = new(0, -.20f, -.26f), FootR = new(.20f, -.04f, 0), FootL = new(-.20f, .06f, 0), Nod = -.30f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        var up = rest with
        {
            HandR = new(.36f, .10f, .40f),
            HandL = new(-.36f, .10f, .40f),
            Aim = new(0, .5f, .8f),
            Hips = new(0, -.08f, .0f),
            Lean = -.95f,
            Nod = -.2f,
            Glow = .9f
        };
        var slap = rest with { HandR = new(.14f, .56f, -.16f), HandL = new(-.14f, .56f, -.16f), Hips = new(0, .20f, -.22f), Lean = -.05f, Nod = -.4f, Glow = .1f };
        var inflated = rest with { Hips = new(0, -.10f, -.34f), Lean = -.50f, Nod = -.2f, Glow = .3f };
        return motion switch
        {
            "walk" => Motions.Of(rest, Stance, motion, t).Then(p => p with
            {
                Hips = p.Hips + new Vector3(0, 0, -.16f + .05f * Sin(t * 4 * PI)),
                Tilt = .10f * Sin(t * 2 * PI)
            }),
            "melee" => Motions.Strike(t, rest, up, slap),
            "shoot" => Motions.Strike(t, rest, inflated, rest with { Lean = -.05f, Nod = -.5f, Hips = new(0, .04f, -.20f), Glow = 1 }, lands: .5f),
            "rage" => Motions.Strike(t, rest, rest with { Hips = new(0, 0, -.36f) }, up with { Glow = 1, Tilt = .05f * Sin(t * 75) }, lands: .42f),
            // two beats of its wings, and then all of it comes down at once
            "leap" => Motions.Vault(t, rest, up with { Hips = new(0, .04f, .58f), FootR = new(.24f, -.30f, .43f), FootL = new(-.24f, -.34f, .49f), Lean = -.30f, Glow = 1 },
                slap with { HandR = new(.46f, .40f, -.30f), HandL = new(-.46f, .40f, -.30f), Hips = new(0, .10f, -.40f), Lean = .30f, Glow = 1 }),
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        for (int i = 0; i < 11; i++) // weed
        {
            float a = i * 2 * PI / 11, x = Sin(a) * .23f, y = Cos(a) * .21f;
            Vector3 hip = b.Hips.Point(new(x, y, .10f)),
                bend = b.Hips.Point(new(x * 1.42f, y * 1.42f, -.06f)),
                end = bend - Vector3.UnitZ * (.18f + .13f * (i * 3 % 4));
            m.Part(.01f).LimbWorld(hip, bend, .085f, .075f, Weed).LimbWorld(bend, end with { Z = Max(end.Z, .03f) }, .075f, .02f, Weed);
        }
        float lies = Math.Clamp(Abs(b.Pose.Tumble) / 1.2f, 0, 1);
        Frame back = b.Chest.Move(0, -.14f, .02f);
        m.BatWings(lies > .5f ? new Frame(back.O, -back.X, back.Z, back.Y).Spread(lies) : back.Turn(pitch: -1.0f), span: .95f,
            beat: (.55f + .35f * b.Pose.Glow) * (1 - lies), fold: .05f, Skin, Web);
        m.Legs(b, Skin, Skin, thick: .11f);
        m.Part(.08f).At(b.Chest).Blob(new(0, 0, -.05f), new(.28f, .22f, .22f), Skin).At(b.Hips).Blob(new(0, .06f, .10f), new(.29f, .25f, .23f), Skin);
        for (int i = 0; i < 4; i++) // the belly of a toad, in folds up to the chin
            m.Part(.01f).At(Frame.World).LimbWorld(Fold(i, -1), Fold(i, 0), .075f, .085f, Belly).LimbWorld(Fold(i, 0), Fold(i, 1), .085f, .075f, Belly);
        Vector3 Fold(int i, int side) =>
            Lerp(b.Hips.Point(new(side * .13f, .25f - .04f * side * side, .02f)), b.Chest.Point(new(side * .11f, .15f - .03f * side * side, .04f)), i / 3f);
        m.Arms(b, Skin, Skin, thick: .09f, fist: .10f);
        m.Claws(b, Bone, size: 1.1f);
        m.HeadWithFeelers(b, Skin, 7, 1);
        Eyes(m, b);
    }
}

/// <summary>The librarian: a thin one in a waistcoat, with books in one arm and a finger at its mouth.</summary>
public sealed class Librarian : StarSpawned
{
    public static readonly Cast Cast = new("librarian", ClipNotes, new Librarian());
    static readonly Material Gilt = new(Palette.Gold, Gloss: .5f, Glow: .35f, Lift: .20f), Tweed = new(Palette.Leather, Lift: .10f),
        Trousers = new(Palette.Night, Lift: .0f, Grain: p => Sin(p.X * 60) > .5f ? .22f : 0), Glass = new(Palette.Frost, Gloss: .8f, Glow: .55f, Lift: .1f);
    static readonly Ramp[] Spines = [Palette.Blood, Palette.Frost, Palette.Gold, Palette.Violet, Palette.Bone, Palette.Teal, Palette.Blood, Palette.Ochre, Palette.Frost,
        Palette.Bone, Palette.Blood];

    protected override string Falls => "crumple";
    protected override Measures Measures { get; } = new(Arm: .60f, Shoulders: .18f, Leg: .80f, Torso: .50f, Hips: .07f, Neck: .16f);

    protected override Pose Rest => new(HandR: new(.05f, .34f, .24f), HandL: new(-.04f, .58f, -.30f), Aim: new(-.1f, .2f, 1))
    {
        FootR = new(.07f, -.17f, 0), FootL = new(-.07f, .19f, 0), Lean = -.10f, Nod = .20f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        var raise = rest with { HandL = new(-.10f, -.06f, .52f), HandR = new(.24f, -.02f, .50f), Lean = -.26f, Nod = 0, Hips = new(0, -.08f, .02f), Aim = new(0, 0, 1) };
        var strike = rest with
        {
            HandL = new(-.08f, .60f, -.30f),
            HandR = new(.20f, .56f, -.24f),
            Lean = .62f,
            Hips = new(0, .16f, -.30f),
            FootR = new(.10f, .28f, 0),
            Aim = new(0, 1, 0)
        };
        return motion switch
        {
            "melee" => Motions.Strike(t, rest, raise, strike),
            "shoot" => Motions.Strike(t, rest, rest with { HandR = new(.34f, .10f, .10f), HandL = new(-.16f, .46f, -.46f), Lean = -.30f, Nod = -.3f, Glow = .3f },
                rest with { HandR = new(.36f, .0f, -.20f), HandL = new(-.30f, .40f, -.46f), Lean = .26f, Nod = -.2f, Glow = 1 }, lands: .5f),
            "rage" => Motions.Strike(t, rest, rest with { Nod = .35f, Lean = .1f },
                rest with { HandR = new(.18f, .40f, .50f), Aim = new(0, 0, 1), Lean = -.2f, Nod = -.2f, Glow = 1, Tilt = .04f * Sin(t * 75) }, lands: .42f),
            // one long, careful step
            "leap" => Motions.Vault(t, rest,
                rest with { Hips = new(0, .10f, .42f), FootR = new(.07f, .78f, .62f), FootL = new(-.07f, -.70f, .50f), Lean = .15f, HandR = new(.26f, -.30f, .20f) },
                rest with { Hips = new(0, .20f, -.24f), FootR = new(.07f, .50f, 0), FootL = new(-.07f, -.42f, 0), Lean = .25f, HandR = strike.HandR, Aim = strike.Aim }),
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Trousers, Palette.Leather, thick: .062f);
        m.Part(.05f).At(b.Chest).Blob(new(0, 0, -.08f), new(.17f, .13f, .19f), Tweed).At(b.Hips).Blob(new(0, 0, .20f), new(.14f, .12f, .15f), Tweed)
            .Part(.02f).Blob(new(0, 0, .03f), new(.12f, .11f, .10f), Trousers);
        m.Part(.02f).At(b.Chest).Limb(new(0, .10f, .04f), new(0, .11f, -.12f), .06f, .03f, Bone).Part().Blob(new(0, .16f, .05f), new(.07f, .03f, .04f), Palette.Blood);
        m.Part(.03f).LimbWorld(b.Chest.Point(new(0, .02f, .04f)), b.Head.Point(new(0, 0, -.08f)), .055f, .055f, Skin);
        m.Arms(b, Bone, Skin, thick: .055f, fist: .062f);
        foreach (var (el, ha) in new[] { (b.ElbowR, b.HandR.O), (b.ElbowL, b.HandL.O) }) m.Part().LimbWorld(Lerp(el, ha, .35f), Lerp(el, ha, .75f), .068f, .066f, Tweed);
        m.Part().At(b.HandR).Limb(default, new(0, .20f, 0), .026f, .018f, Skin); // a finger at the lips
        m.HeadWithFeelers(b, Skin, 6, .85f);
        foreach (int s in (int[])[-1, 1]) // pince-nez, and what is behind it
            m.Part(.004f).At(b.Head).Cone(new(s * .115f, .185f, .05f), new(s * .115f, .225f, .05f), .095f, .095f, Gilt)
                .Part(.004f).Cone(new(s * .115f, .215f, .05f), new(s * .115f, .24f, .05f), .068f, .068f, Glass);
        Eyes(m, b);
        // a pile of books
        var pile = b.Pose.Tumble != 0 ? b.HandL : new Frame(b.HandL.O, b.Root.X, b.Root.Y, Vector3.Normalize(Vector3.UnitZ + b.Root.Dir(b.Pose.Drag) * .3f));
        m.At(pile).Anchor("blunt", new(0, .10f, 0));
        for (int i = 0; i < Spines.Length; i++)
        {
            float thick = .088f, z = .08f + .095f * i, x = .016f * (i * 7 % 5 - 2);
            m.Part(.003f).At(b.HeldOrDropped(pile.Turn(yaw: .10f * (i * 3 % 5 - 2)), new(-.40f + .22f * (i * 3 % 5), .20f + .11f * (i * 4 % 11), .05f - z), yaw: i * 1.3f))
                .Box(new(x, .10f, z), new(.32f - .03f * (i % 3), .30f - .03f * (i * 2 % 3), thick), new Material(Spines[i], Lift: .08f), round: .01f);
        }
    }
}

/// <summary>The bather: a fat one with a swimming ring and a cap.</summary>
public sealed class Bather : StarSpawned
{
    public static readonly Cast Cast = new("bather", ClipNotes, new Bather());
    static readonly Material Cap = new(Palette.Flame, Gloss: .4f, Glow: .1f, Lift: -.06f), Striped = new(Palette.Bone, Lift: .12f), Navy = new(Palette.Blood, Lift: .10f);

    protected override string Falls => "topple";
    protected override Measures Measures { get; } = new(Arm: .56f, Shoulders: .25f, Leg: .50f, Torso: .48f, Hips: .13f, Neck: .0f);

    protected override Pose Rest => new(HandR: new(.34f, .04f, -.36f), HandL: new(-.34f, .04f, -.36f), Aim: new(0, .6f, -.8f))
    {
        FootR = new(.15f, -.02f, 0), FootL = new(-.15f, .04f, 0), Lean = -.20f, Nod = -.05f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        var raise = rest with { HandR = new(.40f, -.20f, .36f), HandL = new(-.30f, .40f, .0f), Aim = new(0, 0, 1), Lean = -.34f, Twist = -.5f, Hips = new(0, -.08f, 0) };
        var splash = rest with { HandR = new(.06f, .56f, -.10f), HandL = new(-.36f, .0f, -.10f), Aim = new(0, 1, 0), Lean = .40f, Twist = .4f, Hips = new(0, .16f, -.08f) };
        // knees to the chest
        var feetUp = rest with { Hips = new(0, 0, 1.0f), FootR = new(.16f, .40f, 1.15f), FootL = new(-.16f, .44f, 1.10f) };
        var tucked = feetUp with { HandR = new(.14f, .50f, -.40f), HandL = new(-.14f, .50f, -.40f), Lean = .60f, Nod = .3f };
        var landed = rest with { Hips = new(0, 0, -.34f), FootR = new(.20f, .46f, .05f), FootL = new(-.20f, .46f, .05f) };
        var crouching = landed with { HandR = new(.50f, .10f, .30f), HandL = new(-.50f, .10f, .30f), Lean = -.10f };
        return motion switch
        {
            "melee" => Motions.Strike(t, rest, raise, splash),
            // it spits water
            "shoot" => Motions.Strike(t, rest, rest with { Lean = -.50f, Nod = -.4f, Glow = .2f },
                rest with { Lean = .30f, Nod = -.3f, Glow = 1, Hips = new(0, .06f, -.06f) }, lands: .5f),
            "walk" => Motions.Of(rest, Stance, motion, t) with { Tilt = .16f * Sin(t * 2 * PI) },
            "leap" => Motions.Vault(t, rest, tucked, crouching),
            "rage" => Motions.Strike(t, rest, rest with { Lean = .3f, Hips = new(0, 0, -.16f) },
                rest with { HandR = new(.16f, .10f, .54f), HandL = new(-.16f, .10f, .54f), Aim = new(0, 0, 1), Lean = -.1f, Glow = 1 }, lands: .42f),
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Skin, Skin, thick: .10f);
        m.Part(.08f).At(b.Chest).Blob(new(0, 0, -.06f), new(.25f, .20f, .21f), Skin).At(b.Hips).Blob(new(0, .06f, .12f), new(.27f, .25f, .22f), Skin);
        for (int i = 0; i < 5; i++) // a suit with stripes
            m.Part(.01f).At(b.Hips).Cone(new(0, .03f, -.10f + .085f * i), new(0, .03f, -.015f + .085f * i), .25f + .02f * Sin(i * .8f), .25f + .02f * Sin(i * .8f + .8f),
                i % 2 == 0 ? Navy : Striped, flat: .98f);
        m.Part(.02f).At(b.Chest).Limb(new(.12f, .10f, .10f), new(.10f, .17f, -.14f), .055f, .07f, Striped)
            .Limb(new(-.12f, .10f, .10f), new(-.10f, .17f, -.14f), .055f, .07f, Striped);
        m.LifeBelt(b);
        m.Arms(b, Skin, Skin, thick: .08f, fist: .085f);
        m.HeadWithFeelers(b, Skin, 7, .8f);
        m.Part(.02f).At(b.Head).Blob(new(0, -.05f, .12f), new(.225f, .235f, .16f), Cap).Part().Limb(new(0, .02f, .27f), new(0, -.16f, .26f), .028f, .028f, Striped);
        // goggles on the forehead
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * .10f, .20f, .11f), new(s * .10f, .235f, .11f), .07f, .065f, new Material(Palette.Frost, Gloss: .7f, .3f, .1f));
        Eyes(m, b);
    }
}
