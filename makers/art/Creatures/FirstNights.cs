namespace Art.Creatures;

/// <summary>Mr. Tillinghast's servants, who fade from below.</summary>
public sealed class FadedServant : Staff
{
    public static readonly Cast Cast = new("fadedservant", ClipNotes: "Basic Melee Rage", new FadedServant());
    static readonly Material Coat = new(Palette.Violet, Lift: -.10f), Gone = new(Palette.Frost, Glow: .35f, Lift: -.12f), Linen = new(Palette.Snow, .1f, Glow: .2f, Lift: .02f);

    protected override Stance Stance => Stance.Blade;
    protected override string Strikes => "slap";
    protected override string Rages => "howl";
    protected override string Falls => "crumple";
    protected override Pose Rest => new(HandR: new(.22f, .38f, .36f), HandL: new(-.16f, -.24f, -.28f), Aim: new(0, .5f, 1)) { Lean = .05f, Nod = -.20f }; // pointing upwards

    protected override void Dress(Model m, Body b)
    {
        m.Part(.05f).At(b.Chest).Blob(new(0, 0, -.07f), new(.21f, .14f, .18f), Coat).Part(.02f).Limb(new(0, .09f, .04f), new(0, .10f, -.17f), .08f, .07f, Linen);
        // torn cloth below the waist
        foreach (float s in (float[])[-1, 0, 1])
            m.Part(.02f).At(b.Chest).Limb(new(s * .09f, 0, -.22f), new(s * .11f + b.Pose.Drag.X, b.Pose.Drag.Y, -.46f - .10f * (1 - s * s) + b.Pose.Drag.Z), .10f, .02f, Gone);
        m.Arms(b, Coat, Linen, thick: .068f);
        CalmHead(m, b, new(Palette.Steel, Lift: .02f), new(Palette.Frost, Lift: -.02f));
        m.Part(.02f).At(b.Head).Blob(new(0, -.02f, .17f), new(.15f, .15f, .05f), Linen); // a cap, well starched
        // a feather duster
        m.Part().At(b.Held).Limb(new(0, -.08f, 0), new(0, .30f, 0), .02f, .02f, Palette.Wood)
            .Part(.02f).Blob(new(0, .40f, 0), new(.06f, .13f, .06f), Linen);
    }
}

/// <summary>The stagehand: dungarees, bare arms, a moustache, a rope and a crowbar.</summary>
public sealed class Stagehand : Staff
{
    public static readonly Cast Cast = new("stagehand", ClipNotes: "Basic Melee Rage", new Stagehand());
    static readonly Material Denim = new(Palette.Teal, Lift: .0f), Rope = new(Palette.Ochre, Lift: .10f, Grain: p => .12f * Sin((p.X + p.Y + p.Z) * 60)),
        Hair = new(Palette.Leather, Lift: -.06f);

    protected override Stance Stance => Stance.Blade;
    protected override string Rages => "pound";
    protected override string Falls => "topple";
    protected override Measures Measures { get; } = new(Shoulders: .25f, Hips: .10f);
    protected override Pose Rest => new(HandR: new(.26f, .26f, -.04f), HandL: new(-.40f, .04f, -.26f), Aim: new(0, -.75f, .75f))
    {
        FootR = new(.15f, -.06f, 0), FootL = new(-.15f, .08f, 0), Lean = -.10f,
    };

    /// <summary>Strikes with the hooked end of the crowbar, which pulls its target nearer.</summary>
    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        var far = rest with
        {
            HandR = new(.30f, .46f, -.30f),
            HandL = new(-.26f, .20f, -.20f),
            Aim = new(.35f, 1, -.25f),
            Lean = .40f,
            Twist = .5f,
            Hips = new(0, .14f, -.14f),
            FootL = new(-.15f, .36f, 0),
        };
        var pull = rest with
        {
            HandR = new(.34f, -.22f, -.14f),
            HandL = new(-.12f, .22f, -.12f),
            Aim = new(-.1f, 1, -.1f),
            Lean = -.36f,
            Twist = -.7f,
            Hips = new(0, -.16f, -.08f),
            FootL = new(-.15f, .34f, 0),
            FootR = new(.15f, -.20f, 0),
        };
        return motion == "melee" ? Motions.Keys(t, (0, rest), (.24f, far), (.46f, far with { Lean = .44f }), (.57f, pull), (.76f, pull), (1, rest)) : null;
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Denim, Palette.Leather, thick: .095f);
        m.Torso(b, Denim, .215f);
        m.Part(.03f).At(b.Chest).Blob(new(0, 0, .02f), new(.25f, .15f, .11f), White);
        foreach (float s in (float[])[-1, 1]) m.Part(.01f).Limb(new(s * .09f, .14f, .08f), new(s * .08f, .16f, -.12f), .03f, .03f, Denim);
        m.Arms(b, Palette.Skin, Palette.Skin, thick: .088f, fist: .09f);
        // a rope, over one shoulder and under the other arm
        for (int turn = 0; turn < 2; turn++)
            m.Part(.01f).TubeWorld([.. Enumerable.Range(0, 13).Select(i => i * PI / 6).Select(a =>
                b.Chest.Point(new(.25f * Sin(a), .21f * Cos(a), -.08f - .07f * turn + .22f * Sin(a))))], .045f, .045f, Rope);
        CalmHead(m, b, Hair, Palette.Skin);
        if (!m.IsPortrait) m.Part(.03f).At(b.Head).Blob(new(0, .01f, .10f), new(.17f, .175f, .12f), Palette.Skin); // bald on top; the usual head of a portrait has all its hair
        m.Part(.02f).At(b.Head).Limb(new(-.10f, .20f, -.10f), new(0, .235f, -.07f), .03f, .045f, Hair).Limb(new(.10f, .20f, -.10f), new(0, .235f, -.07f), .03f, .045f, Hair);
        m.Part().At(b.Held).Limb(new(0, -.12f, 0), new(0, .56f, 0), .03f, .03f, Palette.Steel)
            .Part(.01f).Limb(new(0, .56f, 0), new(0, .59f, .13f), .03f, .014f, Palette.Steel);
    }
}

/// <summary>The usher: a round cap, two rows of buttons, and a torch.</summary>
public sealed class Usher : Staff
{
    public static readonly Cast Cast = new("usher", ClipNotes: "Basic Melee Rage", new Usher());
    static readonly Material Brass = new(Palette.Gold, Gloss: .3f, Lift: .05f), Beam = new(Palette.Flame, Glow: 1, Lift: .25f);

    protected override Stance Stance => Stance.Blade;
    protected override string Strikes => "thrust";
    protected override string Rages => "dare";
    protected override string Falls => "spin";
    protected override Pose Rest => new(HandR: new(.22f, .52f, .08f), HandL: new(-.14f, -.28f, -.28f), Aim: new(0, 1, -.45f))
    {
        FootR = new(.08f, .02f, 0), FootL = new(-.08f, .0f, 0), Lean = .20f, Nod = -.05f,
    };

    protected override void Dress(Model m, Body b)
    {
        Tailcoat(m, b, Red, Red, Black);
        foreach (float s in (float[])[-1, 1])
            for (int i = 0; i < 3; i++) m.Part().At(b.Chest).Ball(new(s * .06f, .17f, .02f - .09f * i), .022f, Brass);
        CalmHead(m, b, new(Palette.Night, Gloss: .2f, Lift: -.1f), Palette.Skin);
        m.Part(.02f).At(b.Head).Cone(new(0, -.02f, .13f), new(0, -.02f, .24f), .14f, .14f, Red, flat: 1, round: .02f)
            .Part().Cone(new(0, -.02f, .13f), new(0, -.02f, .155f), .147f, .147f, Brass, flat: 1, round: .01f);
        m.Part().At(b.Held).Limb(new(0, -.06f, 0), new(0, .22f, 0), .04f, .045f, Palette.Steel).Part().Cone(new(0, .20f, 0), new(0, .29f, 0), .045f, .075f, Palette.Steel)
            .Part().Ball(new(0, .30f, 0), .06f, Beam);
    }
}

/// <summary>The pit band: a player with a sharp bow, and a conductor with much hair.</summary>
public sealed class PitPlayer(bool conducts) : Staff
{
    public static readonly Cast[] Cast =
        [new("fiddler", ClipNotes: "Basic Melee Rage", new PitPlayer(conducts: false)), new("maestro", ClipNotes: "Basic Melee Cast", new PitPlayer(conducts: true))];

    protected override Stance Stance => Stance.Blade;
    protected override string Strikes => conducts ? "backhand" : "jab";
    protected override string Rages => "stamp";
    protected override string Falls => conducts ? "clutch" : "reach";
    protected override Pose Rest => conducts
        ? new(HandR: new(.26f, .40f, .32f), HandL: new(-.34f, .34f, .30f), Aim: new(0, .4f, 1))
        {
            FootR = new(.09f, -.04f, 0), FootL = new(-.09f, .04f, 0), Lean = -.14f, Nod = .10f,
        }
        : new(HandR: new(.24f, .42f, -.10f), HandL: new(-.14f, .46f, .06f), Aim: new(0, -.10f, 1))
        {
            FootR = new(.11f, -.08f, 0), FootL = new(-.11f, .10f, 0), Lean = .14f, Nod = .20f,
        };
    protected override Measures Measures { get; } = new(Leg: conducts ? .66f : .60f);

    protected override void Dress(Model m, Body b)
    {
        Tailcoat(m, b, waistcoat: White);
        Material hair = conducts ? new(Palette.Snow, Lift: .06f) : new(Palette.Leather, Lift: -.04f);
        CalmHead(m, b, hair, Palette.Skin);
        m.Part().At(b.Held).Limb(new(0, -.06f, 0), new(0, conducts ? .44f : .60f, 0), .016f, .01f, conducts ? White : new(Palette.Wood, Lift: .08f));
        if (conducts)
        {
            for (int i = 0; i < 7; i++)
                m.Part(.03f).At(b.Head).Limb(new(.045f * (i - 3), -.05f, .12f), new(.095f * (i - 3), -.14f + b.Pose.Drag.Y * .5f, .24f - .035f * Abs(i - 3)), .065f, .02f,
                    hair);
            m.Part().At(b.Held).Ball(new(0, -.07f, 0), .035f, Palette.Leather);
            return;
        }
        m.Part().At(b.Held).Limb(new(.03f, .02f, 0), new(.03f, .56f, 0), .008f, .008f, Palette.Bone);
        m.Part(.03f).At(b.HandL).Blob(new(0, .10f, .02f), new(.085f, .10f, .045f), new Material(Palette.Wood, Gloss: .4f, Lift: .06f))
            .Blob(new(0, .24f, .02f), new(.07f, .08f, .045f), new Material(Palette.Wood, .4f, Lift: .06f)).Part().Limb(new(0, .28f, .03f), new(0, .46f, .03f), .018f, .014f, Black);
    }
}

/// <summary>The fireman of the playhouse.</summary>
public sealed class Fireman : Staff
{
    public static readonly Cast Cast = new("fireman", ClipNotes: "Basic Melee RangedAttack Rage", new Fireman());
    static readonly Material Brass = new(Palette.Gold, Gloss: .5f, Lift: .06f), Serge = new(Palette.Night, Lift: -.02f);

    protected override Stance Stance => Stance.Rifle;
    protected override string Strikes => "shove";
    protected override string Falls => "dieback";
    // he salutes
    protected override Pose Rest => new(HandR: new(.22f, .18f, -.40f), HandL: new(-.16f, .26f, .34f), Aim: new(0, .05f, 1))
    {
        FootR = new(.06f, .02f, 0), FootL = new(-.06f, .0f, 0), Lean = -.10f, Nod = -.12f,
    };

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Serge, Palette.Leather, thick: .085f);
        m.Torso(b, Serge, .225f);
        m.CoatTails(b, Serge, hem: .36f, wide: .15f);
        m.Part().At(b.Hips).Cone(new(0, 0, .12f), new(0, 0, .17f), .20f, .20f, Palette.Leather, flat: .8f);
        foreach (float s in (float[])[-1, 1])
            for (int i = 0; i < 3; i++) m.Part().At(b.Chest).Ball(new(s * .07f, .16f, .03f - .09f * i), .024f, Brass);
        m.Arms(b, Serge, Palette.Leather, thick: .078f);
        m.Rifle(b);
        CalmHead(m, b, new(Palette.Leather, Lift: -.06f), Palette.Skin);
        m.Part(.03f).At(b.Head).Blob(new(0, -.01f, .11f), new(.215f, .22f, .15f), Brass).Cone(new(0, -.02f, .05f), new(0, -.02f, .07f), .26f, .23f, Brass, flat: 1.1f)
            .Part(.02f).Limb(new(0, .13f, .22f), new(0, -.17f, .22f), .035f, .05f, Brass);
    }
}

/// <summary>A paper dragon with two men in it.</summary>
public sealed class Pantomime(bool isFront) : Humanoid
{
    public static readonly Cast[] Cast =
    [
        new("dragonfront", ClipNotes: "Basic RangedAttack Rage", new Pantomime(isFront: true)),
        new("dragonback", ClipNotes: "Basic Melee Rage", new Pantomime(isFront: false)),
    ];
    static readonly Material Silk = new(Palette.Moss, Lift: -.02f), Gilt = new(Palette.Gold, Gloss: .3f, Lift: .03f), Crimson = new(Palette.Blood, Lift: .04f),
        Tights = new(Palette.Teal, Lift: .02f);

    protected override Stance Stance => isFront ? Stance.Rifle : Stance.Claws;
    protected override string Strikes => "kick";
    protected override string Rages => isFront ? "howl" : "stamp";
    protected override string Falls => isFront ? "topple" : "sit";
    protected override Measures Measures { get; } = isFront ? new(Leg: .62f, Shoulders: .24f) : new(Hunch: .46f, Leg: .54f);

    /// <summary>Rears the dragon's head to spit fire.</summary>
    protected override Pose? OwnPose(string motion, float t) => !isFront || motion != "shoot" ? null : Motions.Strike(t, Rest,
        Rest with { HandR = new(.42f, .02f, .16f), HandL = new(-.42f, .02f, .16f), Lean = -.34f, Nod = -.40f, Hips = new(0, -.08f, -.04f), Glow = .8f },
        Rest with { HandR = new(.34f, -.20f, -.02f), HandL = new(-.34f, -.20f, -.02f), Lean = .42f, Nod = -.06f, Hips = new(0, .12f, -.10f), FootR = new(.12f, .24f, 0), Glow = 1 },
        lands: .5f);

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Tights, Gilt, thick: .08f);
        m.Part(.06f).At(b.Chest).Blob(new(0, 0, -.06f), new(.29f, .24f, .25f), Silk).At(b.Hips).Blob(new(0, -.05f, .08f), new(.25f, .25f, .17f), Silk);
        for (int i = 0; i < 3; i++) m.Part(.01f).At(b.Chest).Cone(new(0, -.20f - .02f * i, .16f - .15f * i), new(0, -.36f, .24f - .15f * i), .07f, .008f, Crimson, flat: .5f);
        m.Arms(b, Silk, Gilt, thick: .08f);
        if (!isFront)
        {
            m.Part(.03f).At(b.Hips).Tube([new(0, -.20f, .06f), new(.03f, -.34f, 0), new(-.03f, -.48f, .08f)], .12f, .05f, Silk)
                .Part().Cone(new(-.03f, -.44f, .07f), new(-.05f, -.62f, .18f), .10f, .01f, Crimson, flat: .5f);
            m.Head(b, Palette.Skin, hair: new(Palette.Leather, Lift: -.04f));
            return;
        }
        float gape = .05f + .22f * b.Pose.Glow;
        m.Part(.04f).At(b.Head).Blob(new(0, .02f, .10f), new(.26f, .25f, .21f), Silk).Limb(new(0, .18f, .10f), new(0, .50f, .08f), .17f, .12f, Silk)
            .Part(.02f).Limb(new(0, .14f, -.04f), new(0, .46f, -.06f - gape), .12f, .08f, Crimson);
        m.Part().Blob(new(.07f, .56f, .15f), new(.04f, .04f, .035f), Gilt).Blob(new(-.07f, .56f, .15f), new(.04f, .04f, .035f), Gilt);
        foreach (float s in (float[])[-1, 1])
        {
            m.Part().Ball(new(s * .14f, .18f, .26f), .075f, Palette.Bone).Mark(new(s * .15f, .25f, .28f), Palette.Ink, 2, 2);
            m.Part(.01f).Cone(new(s * .15f, -.08f, .24f), new(s * .26f, -.22f, .48f), .05f, .01f, Gilt)
                .Part().Cone(new(s * .23f, -.02f, .08f), new(s * .42f, -.12f, .14f), .09f, .01f, Crimson, flat: .5f);
        }
        m.Part().Limb(new(0, .44f, -.01f - .4f * gape), new(0, .54f + .3f * gape, -.02f - .4f * gape), .05f + .3f * gape, .02f, new Material(Palette.Flame, Glow: 1, Lift: .2f))
            .Anchor("muzzle", new(0, .62f, 0));
    }
}
