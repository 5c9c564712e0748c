namespace Art.Creatures;

/// <summary>The servants of Pellam House, who are cultists: red waistcoats and sashes, and closed eyes.</summary>
public abstract class Staff : Humanoid
{
    protected static readonly Material Red = new(Palette.Blood, Lift: .02f), Black = new(Palette.Night, Lift: -.08f), White = new(Palette.Bone, Lift: .06f);

    /// <summary>Draws a head with closed eyes. A portrait has the usual one.</summary>
    protected static void CalmHead(Model m, Body b, Material hair, Material skin)
    {
        if (m.IsPortrait)
        {
            m.Head(b, skin, hair: hair);
            return;
        }
        m.Part(.04f).At(b.Head).Blob(default, new(.18f, .19f, .20f), skin).Blob(new(0, .14f, -.11f), new(.115f, .08f, .09f), skin)
            .Part(.03f).Blob(new(0, -.055f, .01f), new(.195f, .165f, .205f), hair);
        m.Mark(new(.08f, .20f, 0), Palette.Leather[1], 2, 1).Mark(new(-.08f, .20f, 0), Palette.Leather[1], 2, 1);
    }

    protected static void Tailcoat(Model m, Body b, Material? cloth = null, Material? waistcoat = null, Material? legs = null)
    {
        var coat = cloth ?? Black;
        m.Legs(b, legs ?? Black, Black);
        m.Part(.05f).At(b.Chest).Blob(new(0, 0, -.07f), new(.22f, .145f, .18f), coat).At(b.Hips).Blob(new(0, 0, .07f), new(.165f, .13f, .17f), coat);
        m.Part(.02f).At(b.Chest).Limb(new(0, .09f, .04f), new(0, .10f, -.19f), .085f, .075f, waistcoat ?? Red)
            .Part().Limb(new(0, .12f, .06f), new(0, .14f, -.04f), .045f, .02f, White).Part().Limb(new(-.04f, .175f, .05f), new(.04f, .175f, .05f), .022f, .022f, White);
        if (b.Pose.Tumble == 0)
            foreach (float s in (float[])[-1, 1])
                m.Part(.02f).At(b.Hips).Limb(new(s * .08f, -.08f, .06f), new(s * .11f + b.Pose.Drag.X, -.17f + b.Pose.Drag.Y, -.32f + b.Pose.Drag.Z), .085f, .035f, coat);
        m.Arms(b, coat, White, thick: .072f);
    }
}

/// <summary>The footman: powder blue, white stockings, an old wig, and a poker.</summary>
public sealed class Footman : Staff
{
    public static readonly Cast Cast = new("footman", ClipNotes: "Basic Melee Rage", new Footman());
    static readonly Material Livery = new Ramp("powder blue", "#12182e #22345c #3c5c94 #648cbc #9cc0dc #e0f0f4"), Braid = new(Palette.Gold, Gloss: .2f, Lift: .04f),
        Wig = new(Palette.Bone, Lift: .10f), Silver = new(Palette.Steel, Gloss: .6f, Glow: .1f, Lift: .14f);

    protected override Stance Stance => Stance.Heavy;
    protected override string Strikes => "thrust";
    protected override string Rages => "stamp";
    protected override string Falls => "spin";
    protected override Measures Measures { get; } = new(Leg: .64f, Neck: .08f);

    // he bows, the poker behind his back
    protected override Pose Rest => new(HandR: new(.20f, -.26f, -.30f), HandL: new(-.20f, .46f, .10f), Aim: new(0, -.8f, .35f))
    {
        FootR = new(.07f, .05f, 0), FootL = new(-.07f, -.03f, 0), Lean = -.08f, Nod = -.12f,
    };

    /// <summary>Strikes with the poker, while the dish stays level.</summary>
    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        var back = rest with { HandR = new(.40f, -.20f, -.10f), Aim = new(-.4f, .9f, .1f), Lean = -.14f, Twist = -.5f, Hips = new(0, -.10f, -.03f) };
        var poke = rest with
        {
            HandR = new(.10f, .54f, -.14f),
            Aim = new(-.1f, 1, .02f),
            Lean = .12f,
            Twist = .3f,
            Hips = new(0, .22f, -.12f),
            FootR = new(.10f, .42f, 0),
            FootL = new(-.07f, -.18f, 0),
        };
        return motion == "melee" ? Motions.Strike(t, rest, back, poke) : null;
    }

    protected override void Dress(Model m, Body b)
    {
        Tailcoat(m, b, Livery, Braid, White);
        // a tray with a covered dish
        var hand = new Frame(b.HandL.O, b.Root.X, b.Root.Y, Vector3.UnitZ).Turn(pitch: b.Pose.Lean * .4f);
        m.Part(.005f).At(b.HeldOrDropped(hand, new(-.45f, .65f, .0f))).Cone(new(0, .05f, .05f), new(0, .05f, .08f), .20f, .235f, Silver)
            .Part(.01f).At(b.HeldOrDropped(hand.Move(0, .05f, .08f), new(-.10f, .95f, .04f), roll: 2.2f)).Cone(default, new(0, 0, .07f), .175f, .165f, Silver, flat: 1, round: .01f)
                .Blob(new(0, 0, .07f), new(.165f, .165f, .12f), Silver)
            .Part().Ball(new(0, 0, .22f), .036f, Braid);
        foreach (float s in (float[])[-1, 1]) m.Part(.01f).At(b.Chest).Blob(new(s * .215f, 0, .03f), new(.075f, .085f, .04f), Braid); // epaulettes
        CalmHead(m, b, Wig, Palette.Skin);
        m.Part(.02f).At(b.Head).Blob(new(0, .02f, .16f), new(.17f, .17f, .09f), Wig);
        foreach (float s in (float[])[-1, 1])
            m.Part(.01f).Limb(new(s * .19f, .05f, .02f), new(s * .19f, -.05f, .02f), .058f, .058f, Wig)
                .Part(.01f).Limb(new(s * .19f, .04f, -.08f), new(s * .19f, -.05f, -.08f), .052f, .052f, Wig);
        // its tail, and a bow
        m.Part(.02f).Limb(new(0, -.18f, -.02f), new(0, -.24f + b.Pose.Drag.Y * .4f, -.26f), .06f, .035f, Wig)
            .Part().Limb(new(-.07f, -.22f, -.10f), new(.07f, -.22f, -.10f), .045f, .045f, Black);
        m.Part().At(b.Held).Limb(new(0, -.10f, 0), new(0, .52f, 0), .026f, .022f, Palette.Steel)
            .Part(.01f).Limb(new(0, .44f, 0), new(0, .48f, .10f), .02f, .01f, Palette.Steel)
            .Part().Ball(new(0, -.12f, 0), .04f, Palette.Gold).Anchor("tip", new(0, .55f, 0));
    }
}

/// <summary>The cook, with a blunderbuss.</summary>
public sealed class Cook : Staff
{
    public static readonly Cast Cast = new("cook", ClipNotes: "Basic Melee RangedAttack Rage", new Cook());

    protected override Stance Stance => Stance.Rifle;
    protected override string Strikes => "shove";
    protected override string Rages => "stamp";
    protected override string Falls => "sit";
    protected override Measures Measures { get; } = new(Leg: .46f, Shoulders: .26f, Hips: .13f, Neck: .03f);

    // one arm akimbo, the gun over her shoulder
    protected override Pose Rest => new(HandR: new(.32f, .16f, -.18f), HandL: new(-.44f, .04f, -.26f), Aim: new(0, -.75f, .70f))
    {
        FootR = new(.17f, .0f, 0), FootL = new(-.17f, .02f, 0), Lean = -.16f, Nod = .14f,
    };

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Black, Palette.Leather, thick: .09f);
        m.Part(.08f).At(b.Chest).Blob(new(0, .01f, -.07f), new(.25f, .19f, .19f), Red).At(b.Hips).Blob(new(0, .04f, .12f), new(.26f, .22f, .20f), Red);
        m.CoatTails(b, Red, hem: .16f, wide: .20f);
        m.Part(.04f).At(b.Chest).Limb(new(0, .13f, .0f), new(0, .17f, -.16f), .11f, .15f, White);
        m.Apron(b, White, new(0, .18f, .14f), new(0, .28f, -.26f), .14f, .17f);
        m.Part().At(b.Hips).Blob(new(.08f, .36f, -.04f), new(.06f, .05f, .05f), new Material(Palette.Blood, Lift: .05f)); // a stain on the apron
        m.Arms(b, Red, Palette.Skin, thick: .09f, fist: .075f);
        // a blunderbuss
        m.Part(.01f).At(b.Held).Limb(new(0, -.26f, -.09f), new(0, -.02f, .0f), .085f, .05f, Palette.Wood).Limb(new(0, -.02f, .0f), new(0, .26f, .02f), .055f, .05f, Palette.Wood)
            .Part().Limb(new(0, .02f, .08f), new(0, .46f, .08f), .05f, .05f, new Material(Palette.Steel, Gloss: .2f, Lift: -.12f))
            .Part().Cone(new(0, .44f, .08f), new(0, .62f, .08f), .055f, .135f, new Material(Palette.Gold, Gloss: .4f, Lift: -.02f))
            .Part().Cone(new(0, .61f, .08f), new(0, .635f, .08f), .10f, .10f, Black)
            .Anchor("muzzle", new(0, .66f, .08f));
        CalmHead(m, b, new(Palette.Leather, Lift: -.06f), Palette.Skin);
        m.Part(.05f).At(b.Head).Cone(new(0, -.02f, .09f), new(0, -.03f, .26f), .18f, .19f, White, flat: 1, round: .02f)
            .Blob(new(0, -.09f, .38f), new(.28f, .30f, .15f), White).Blob(new(.02f, -.22f + b.Pose.Drag.Y * .3f, .34f), new(.18f, .16f, .13f), White); // a cook's hat
    }
}

/// <summary>The gamekeeper: green tweed, and a cap with two flaps over the ears.</summary>
public sealed class Gamekeeper : Staff
{
    public static readonly Cast Cast = new("gamekeeper", ClipNotes: "Basic Melee RangedAttack Rage", new Gamekeeper());
    static readonly Material Tweed = new(Palette.Moss, Lift: -.20f, Grain: p => .05f * Sin(p.X * 70) * Sin(p.Z * 70)), Hare = new(Palette.Fur, Lift: .14f);

    protected override Stance Stance => Stance.Rifle;
    protected override string Strikes => "butt";
    protected override string Rages => "dare";
    protected override string Falls => "clutch";

    // the open gun over his arm
    protected override Pose Rest => new(HandR: new(.24f, .22f, -.28f), HandL: new(-.04f, .34f, -.24f), Aim: new(0, .6f, -1))
    {
        FootR = new(.13f, -.14f, 0), FootL = new(-.12f, .14f, 0), Lean = .10f, Nod = -.05f,
    };

    protected override void Dress(Model m, Body b)
    {
        // two hares, held by the ears
        for (int i = 0; i < 2; i++)
        {
            Vector3 hook = new(-.08f + .16f * i, -.20f, .04f), sway = b.Pose.Tumble == 0 ? b.Pose.Drag * .8f : default;
            m.Part(.02f).At(b.Chest).Limb(hook, hook + new Vector3(0, -.08f, -.12f), .03f, .03f, Hare)
                .Limb(hook + new Vector3(0, -.08f, -.14f), hook + new Vector3(0, -.10f, -.20f), .065f, .07f, Hare)
                .Limb(hook + new Vector3(0, -.10f, -.22f), hook + new Vector3(0, -.12f, -.44f - .05f * i) + sway, .085f, .10f, Hare)
                .Limb(hook + new Vector3(0, -.12f, -.46f) + sway, hook + new Vector3(.02f, -.17f, -.66f - .05f * i) + sway, .05f, .03f, Hare)
                .Part().Ball(hook + new Vector3(0, -.21f, -.50f - .05f * i) + sway, .045f, White);
        }
        m.Legs(b, Tweed, Palette.Leather);
        m.Part(.05f).At(b.Chest).Blob(new(0, 0, -.07f), new(.23f, .15f, .18f), Tweed).At(b.Hips).Blob(new(0, 0, .08f), new(.18f, .14f, .18f), Tweed);
        m.CoatTails(b, Tweed, hem: .38f, wide: .145f);
        m.Part(.04f).At(b.Chest).Cone(new(0, 0, -.13f), new(0, 0, .08f), .28f, .14f, Tweed with { Lift = -.10f }, flat: .74f, round: .02f)
            .Part(.02f).Blob(new(0, .03f, .09f), new(.14f, .14f, .05f), Red);
        m.Arms(b, Tweed, Palette.Leather, thick: .075f);
        m.Rifle(b);
        CalmHead(m, b, new(Palette.Leather, Lift: -.1f), Palette.Skin);
        m.Part(.04f).At(b.Head.Turn(pitch: -.05f)).Blob(new(0, -.01f, .11f), new(.205f, .215f, .13f), Tweed).Blob(new(0, .20f, .07f), new(.13f, .09f, .025f), Tweed)
            .Blob(new(0, -.22f, .05f), new(.12f, .07f, .025f), Tweed);
        foreach (float s in (float[])[-1, 1]) m.Part(.01f).Limb(new(s * .19f, -.01f, .08f), new(s * .20f, 0, -.09f), .055f, .045f, Tweed with { Lift = -.1f });
        m.Part().Limb(new(.16f, .05f, .14f), new(.24f, -.08f, .36f), .022f, .008f, Palette.Flame); // a pheasant's feather
    }
}

/// <summary>The host of a dinner, Mr. Pellam, as an enemy: a napkin and a rifle.</summary>
public sealed class Host : Staff
{
    public static readonly Cast Cast = new("pellamrifle", ClipNotes: "Basic Melee RangedAttack Rage", new Host());

    public override float Size => 1.05f;
    protected override Stance Stance => Stance.Rifle;
    protected override string Strikes => "jab";
    protected override string Rages => "pound";
    protected override string Falls => "sit";
    protected override Pose Rest => new(HandR: new(.24f, .20f, -.04f), HandL: new(-.10f, .28f, -.06f), Aim: new(0, -.9f, .30f))
    {
        FootR = new(.11f, -.08f, 0), FootL = new(-.11f, .10f, 0), Lean = .06f,
    };
    protected override Measures Measures { get; } = new(Shoulders: .215f, Hunch: .10f);

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Palette.Felt, Palette.Leather);
        m.Jacket(b, Black, Palette.Bone, Palette.Blood);
        m.Arms(b, Black, Palette.Skin, thick: .072f);
        m.Head(b, Palette.Skin, hair: new(Palette.Steel, Lift: .05f));
        m.Part(.02f).At(b.Chest).Limb(new(0, .13f, .04f), new(0, .18f, -.22f), .12f, .07f, White);
        m.Part().Limb(new(-.10f, .19f, .0f), new(-.02f, .22f, -.12f), .03f, .02f, Palette.Blood); // a stain of soup
        m.Rifle(b);
    }
}

/// <summary>The butler: two tea urns on his back, and a flame.</summary>
public sealed class Butler : Staff
{
    public static readonly Cast Cast = new("butler", ClipNotes: "Basic RangedAttack Rage", new Butler());
    static readonly Material Silver = new(Palette.Steel, Gloss: .5f, Lift: .1f);

    public override float Size => 1.22f;
    protected override Stance Stance => Stance.Rifle;
    protected override string Rages => "laugh";
    protected override string Falls => "topple";
    protected override Measures Measures { get; } = new(Leg: .70f, Arm: .56f, Shoulders: .23f, Neck: .10f);

    // a bow, one arm behind him, the flame held up
    protected override Pose Rest => new(HandR: new(.22f, .46f, -.12f), HandL: new(-.14f, -.30f, -.26f), Aim: new(0, .35f, 1))
    {
        FootR = new(.08f, .03f, 0), FootL = new(-.08f, -.02f, 0), Lean = .30f, Nod = -.02f, Hips = new(0, -.07f, 0),
    };

    protected override void Dress(Model m, Body b)
    {
        Tailcoat(m, b);
        // two tea urns
        foreach (float s in (float[])[-1, 1])
            m.Part(.03f).At(b.Chest).Limb(new(s * .10f, -.23f, -.22f), new(s * .10f, -.23f, .10f), .095f, .095f, Silver)
                .Part().Limb(new(s * .10f, -.23f, .12f), new(s * .10f, -.23f, .20f), .035f, .05f, Palette.Gold);
        m.Part().At(b.Held).Limb(new(0, -.20f, 0), new(0, .44f, .05f), .036f, .036f, Silver)
            .Part().Cone(new(0, .42f, .05f), new(0, .54f, .05f), .035f, .085f, Palette.Gold);
        m.Part(.02f).Limb(new(0, .56f, .06f), new(0, .61f, .13f + .06f * b.Pose.Glow), .05f, .012f, new Material(Palette.Flame, Glow: 1, Lift: .2f))
            .Anchor("muzzle", new(0, .62f, .05f));
        CalmHead(m, b, new(Palette.Skin, Lift: .04f), Palette.Skin);
        foreach (float s in (float[])[-1, 1]) m.Part(.03f).At(b.Head).Blob(new(s * .17f, -.02f, -.02f), new(.045f, .10f, .10f), new Material(Palette.Steel, Lift: .08f));
        m.Part().Limb(new(-.12f, .17f, .07f), new(-.04f, .20f, .055f), .02f, .02f, Palette.Steel)
            .Limb(new(.12f, .17f, .07f), new(.04f, .20f, .055f), .02f, .02f, Palette.Steel);
    }
}

/// <summary>A guest of the dinner: evening dress, a half mask, a carving knife. The lady has a fan, too.</summary>
public sealed class DinnerGuest(bool lady) : Staff
{
    public static readonly Cast[] Cast =
    [
        new("dinnerguest", ClipNotes: "Basic Melee Rage IsDead", new DinnerGuest(lady: false)),
        new("dinnerlady", ClipNotes: "Basic Melee Rage IsDead", new DinnerGuest(lady: true)),
    ];

    protected override Stance Stance => Stance.Blade;
    protected override string Strikes => lady ? "jab" : "backhand";
    protected override string Rages => lady ? "dare" : "laugh";
    protected override string Falls => lady ? "reach" : "clutch";
    protected override Measures Measures { get; } = new(Shoulders: lady ? .18f : .215f);

    // he proposes a toast; she hides a smile
    protected override Pose Rest => lady
        ? new(HandR: new(.28f, -.16f, -.34f), HandL: new(-.10f, .46f, .02f), Aim: new(0, -.7f, -.4f))
        {
            FootR = new(.08f, .0f, 0), FootL = new(-.08f, .04f, 0), Lean = -.12f, Tilt = .06f, Look = .15f,
        }
        : new(HandR: new(.28f, .06f, -.40f), HandL: new(-.20f, .48f, .22f), Aim: new(0, .9f, -.6f))
        {
            FootR = new(.12f, -.10f, 0), FootL = new(-.12f, .12f, 0), Lean = -.16f, Nod = -.10f,
        };

    protected override void Dress(Model m, Body b)
    {
        var silk = new Material(Palette.Teal, Gloss: .2f, Lift: -.02f);
        if (lady)
        {
            m.Part(.05f).At(b.Chest).Blob(new(0, .01f, -.08f), new(.165f, .13f, .16f), silk);
            m.CoatTails(b, silk, hem: .12f, new Material(Palette.Gold, Lift: -.02f), wide: .17f);
            m.Part().At(b.Hips).Cone(new(0, 0, .10f), new(0, 0, .15f), .175f, .175f, Red, flat: .85f);
            m.Arms(b, White, White, thick: .05f, fist: .055f);
            m.Part(.005f).At(b.HandL).Cone(new(0, .05f, .02f), new(0, .20f, .04f), .03f, .15f, Red, flat: .2f);
        }
        else Tailcoat(m, b);
        m.Knife(b);
        CalmHead(m, b, lady ? new(Palette.Gold, Lift: -.02f) : new(Palette.Night, Gloss: .3f, Lift: -.12f), Palette.Skin);
        if (!lady)
        {
            // a sash over much starch
            m.Part(.02f).At(b.Chest).Limb(new(0, .12f, .05f), new(0, .15f, -.17f), .10f, .08f, White)
                .Part().Limb(new(-.13f, .15f, .05f), new(.14f, .16f, -.19f), .03f, .03f, Red);
            m.Part(.02f).At(b.Head).Limb(new(0, .20f, -.01f), new(0, .42f, -.07f), .05f, .014f, new Material(Palette.Gold, Gloss: .4f, Lift: .05f)); // a mask with a long nose
            // a raised glass
            m.Part().At(b.HandL).Limb(new(0, .05f, .02f), new(0, .05f, .16f), .012f, .012f, Palette.Bone)
                .Part().Limb(new(0, .05f, .17f), new(0, .05f, .26f), .03f, .045f, new Material(Palette.Gold, Gloss: .4f, Glow: .3f, Lift: .15f));
        }
        m.Part(.01f).At(b.Head).Limb(new(-.09f, .16f, .02f), new(.09f, .16f, .02f), .055f, .055f, new Material(Palette.Gold, Gloss: .4f, Lift: .05f))
            .Mark(new(.07f, .24f, .02f), Palette.Ink, 2, 1).Mark(new(-.07f, .24f, .02f), Palette.Ink, 2, 1);
        if (lady)
            m.Part(.03f).Ball(new(0, -.12f, .17f), .10f, new Material(Palette.Gold, Lift: -.02f))
                .Part().Limb(new(.06f, -.10f, .22f), new(.14f, -.16f, .42f), .03f, .008f, Red);
    }
}
