namespace Art.Creatures;

/// <summary>A gun on a tripod behind a shield; the number in the clip's name is where it looks, in sixteenths from the right, leftwards.</summary>
public sealed class Turret : Creature
{
    public static readonly Cast Cast = new("cultistturret",
        string.Concat(Enumerable.Range(0, 16).Select(i => $"IdleSector:{i}(AnimEnd)=aim{i} FireSector:{i}~(FireTrigger,FireTrigger,FireTrigger,FireEnd)=volley{i} "))
            + "Die(OnStartExplode,OnDieEnd)",
        new Turret());
    static readonly Material Iron = new(Palette.Steel, Gloss: .3f, Lift: -.12f), Plate = new(Palette.Blood, Gloss: .2f, Lift: -.06f), Brass = new(Palette.Gold, .4f, Lift: -.04f);

    public override float Size => 1.15f;

    public override void Build(Model m, Frame root, string clip, float t)
    {
        const int Broken = 13; // where it looks when it is destroyed
        var digits = clip.SkipWhile(c => !char.IsDigit(c)).ToArray();
        int sector = digits.Length > 0 ? int.Parse(digits) : Broken;
        float kick = 0; // how far the shot pushes the gun back: a clip has eight pictures, and it fires in the fifth and in the seventh
        if (clip.StartsWith("volley") && t is >= .5f and < .875f) kick = t == .625f ? .6f : 1;
        float wreck = clip == "die" ? Min(1, t * 1.6f) : 0;
        root = Frame.World; // it never turns
        for (int i = 0; i < 3; i++) m.Part().At(root).Limb(new(0, 0, .42f - .25f * wreck), new(Sin(i * 2.1f + .5f) * .36f, Cos(i * 2.1f + .5f) * .34f, .02f), .045f, .035f, Iron);
        // sandbags
        for (int i = 0; i < 9; i++)
            m.Part(.03f).Blob(new(Sin(i * .7f) * .42f, Cos(i * .7f) * .40f, .07f + .09f * (i % 2)), new(.15f, .11f, .08f), new Material(Palette.Khaki, Lift: -.10f));
        Frame gun = root.Move(0, 0, .52f - .30f * wreck).Turn(pitch: wreck * .7f, yaw: (sector + .5f) * PI / 8 - PI / 2, roll: wreck * .8f).Move(0, -.10f * kick, 0);
        m.Part(.02f).At(gun).Box(new(0, -.05f, .05f), new(.16f, .34f, .17f), Iron, .03f).Part().Limb(new(0, .12f, .07f), new(0, .56f, .07f), .055f, .05f, Iron with { Lift = .02f })
            .Part().Limb(new(0, .30f, .07f), new(0, .42f, .07f), .068f, .068f, Iron with { Lift = -.2f });
        m.Part().Cone(new(-.07f, -.02f, .16f), new(.07f, -.02f, .16f), .10f, .10f, Brass).Anchor("muzzle", new(0, .66f, .07f));
        if (wreck < .5f)
            foreach (float s in (float[])[-1, 1])
                m.Part(.01f).At(gun.Turn(yaw: -s * .35f)).Box(new(s * .19f, .17f, .09f), new(.26f, .05f, .42f), Plate, round: .02f)
                    .Part().Ball(new(s * .19f, .205f, .22f), .022f, Brass).Ball(new(s * .19f, .205f, -.04f), .022f, Brass);
        if (kick > .5f)
            m.Part(.02f).At(gun).Limb(new(0, .62f, .07f), new(0, .80f, .07f), .075f, .01f, new Material(Palette.Flame, Glow: 1, Lift: .3f))
                .Limb(new(-.08f, .66f, .07f), new(.08f, .66f, .07f), .03f, .03f, new Material(Palette.Flame, Glow: 1, Lift: .2f));
        if (wreck > .2f && wreck < 1)
            for (int i = 0; i < 7; i++)
                m.Part(.05f).At(root).Ball(new(Sin(i * 2.4f) * .3f * wreck, Cos(i * 2.4f) * .3f * wreck, .4f + .4f * wreck), .20f * (1 - wreck),
                    new Material(i % 2 == 0 ? Palette.Flame : Palette.Stone, Glow: i % 2 == 0 ? 1 : 0));
    }
}

/// <summary>An arm out of the floor or the water; the boss has six, a trap has four.</summary>
public sealed class FloorTentacle(Ramp skin, Ramp suckers, float size) : Creature
{
    public static readonly Cast[] Cast =
    [
        new("tentacle", ClipNotes: "Idle(OnIdleEnd) Spawn Attack Death(OnDeathEnd)", new FloorTentacle(Palette.Ooze, Palette.Pale, 1.1f)),
        new("tentacletrap", ClipNotes: "Idle~(OnIdleEnd) Appear(OnAppear)=rise Disappear(OnDisappear)=sink"
            + string.Concat(Enumerable.Range(1, 4).Select(i => $" Hit:{i}(OnHitDamagePlayer,OnHitEnd)=melee")), new FloorTentacle(Palette.Teal, Palette.Pale, .75f)),
    ];
    readonly Material hide = new(skin, Gloss: .5f, Lift: -.02f), cups = new(suckers, Gloss: .1f, Lift: .02f);

    public override float Size => size;

    public override void Build(Model m, Frame root, string clip, float t)
    {
        var act = Act.Of(clip, t);
        float up = Max(0, 1 - Max(act.Sink, act.Fall)), ph = act.Phase, length = 2.05f;
        for (int i = 0; i < 7 && up > .04f; i++) // broken floor
            m.Part().At(root.Turn(yaw: i * .9f).Move(0, .25f + .03f * (i % 2), 0).Turn(pitch: -.5f, yaw: .4f * Sin(i * 2.4f)))
                .Box(default, new Vector3(.19f + .03f * (i % 3), .17f, .07f) * Min(1, up * 4), new Material(Palette.Stone, Lift: -.02f + .05f * (i % 2)), round: .01f);
        if (up < .04f) return;
        float back = Act.Curve(t, (0, 0), (.42f, 1), (.5f, 1.1f), (.56f, 0), (1, 0)), slam = Act.Curve(t, (0, 0), (.5f, 0), (.58f, 1), (.76f, 1), (1, 0));
        if (clip is not "melee")
        {
            back = 0;
            slam = 0;
        }
        // at rest its end is rolled up; before a blow it bends back, and after it lies along the floor
        const int Joints = 22;
        var at = root.Move(0, 0, -.06f - 1.35f * (1 - up)).Turn(pitch: -1.72f - .35f * back + .62f * slam);
        var arm = new Frame[Joints];
        for (int i = 0; i < Joints; i++)
        {
            arm[i] = at;
            float u = i / (Joints - 1f),
                rolledUp = (.74f + .08f * Sin(ph)) * (1 - .9f * slam) * u * u, // its end, at rest
                bentBack = .08f * (1 - u) * (1 - slam),
                drawnBack = .06f * back * (1 - u), // before a blow
                down = at.O.Z > .22f && at.Y.Z > -.25f ? .14f * slam : 0; // in a blow, until it lies on the floor
            at = at.Turn(pitch: rolledUp - bentBack - drawnBack + down, yaw: .07f * Sin(ph - u * 5) * (1 - .7f * slam)).Move(0, length * (1 + .12f * slam) / (Joints - 1), 0);
        }
        float Thick(int i) => .19f - .0080f * i;
        m.Part(.03f);
        for (int i = 1; i < Joints; i++) m.LimbWorld(arm[i - 1].O, arm[i].O, Thick(i - 1), i == Joints - 1 ? .02f : Thick(i), hide);
        for (int i = 2; i < Joints - 1; i++)
            foreach (float s in (float[])[-1, 1]) // two rows of cups, and hooks between them
                m.Part().At(arm[i]).Blob(new(s * Thick(i) * .62f, 0, -Thick(i) * .74f), new(Thick(i) * .36f, Thick(i) * .36f, Thick(i) * .30f), cups);
        m.At(root).Anchor("tip", new(0, 1.5f, .1f));
    }
}

/// <summary>The rats' hole in a skirting board.</summary>
public sealed class RatHole : Creature
{
    public static readonly Cast Cast = new("ratgenerator", ClipNotes: "Idle~ Open!(OnOpenEnd)=rise Close!(OnCloseEnd)=sink", new RatHole()) { IsFront = true };

    public override void Build(Model m, Frame root, string clip, float t)
    {
        float open = clip switch { "rise" => t, "sink" => 1 - t, _ => 0 };
        var front = Frame.World.Turn(yaw: PI); // against the upper wall
        m.Part().At(front).Box(new(0, -.10f, .26f), new(1.0f, .10f, .52f), new Material(Palette.Wood, Lift: -.08f), round: .01f)
            .Part().Box(new(0, -.06f, .53f), new(1.06f, .16f, .06f), new Material(Palette.Wood, Lift: .04f), round: .01f);
        m.Part(.06f).Blob(new(0, -.04f, .12f), new(.24f, .06f, .22f), new Material(Palette.Night, Lift: -.8f))
            .Part().Limb(new(-.24f, -.02f, .02f), new(-.30f, .05f, .01f), .04f, .02f, Palette.Wood).Limb(new(.22f, -.02f, .02f), new(.30f, .06f, .01f), .035f, .02f, Palette.Wood);
        if (open < .1f) // two eyes in the dark
        {
            m.Mark(new(.07f, .05f, .10f), Palette.Flame[4], 1, 1, glow: 1).Mark(new(-.03f, .05f, .10f), Palette.Flame[4], 1, 1, glow: 1);
            return;
        }
        m.Part(.04f).Blob(new(0, -.05f + .10f * open, .10f), new(.13f, .16f, .11f), Palette.Fur).Part().Ball(new(0, .05f + .12f * open, .08f), .03f, Palette.Skin);
        foreach (float s in (float[])[-1, 1])
            m.Part().Ball(new(s * .10f, .10f * open, .20f), .05f, Palette.Skin).Mark(new(s * .05f, .06f + .14f * open, .13f), Palette.Flame[4], 1, 1, glow: 1);
    }
}

/// <summary>A small tomb. Its door is drawn on its own, since it opens.</summary>
public sealed class Crypt(bool onlyDoor) : Creature
{
    public static readonly Cast[] Cast =
    [
        new("zombiegenerator", ClipNotes: "Idle~ Die", new Crypt(onlyDoor: false)) { IsFront = true },
        new("zombiegeneratordoor", ClipNotes: "Idle~ Opening!(OpenedTrigger)=rise Closing!(ClosedTrigger)=sink", new Crypt(onlyDoor: true)) { IsFront = true },
    ];
    static readonly Material Stone = new(Palette.Stone, Lift: .0f), Dark = new(Palette.Night, Lift: -.8f), Iron = new(Palette.Steel, Gloss: .2f, Lift: -.16f),
        Moss = new(Palette.Moss, Lift: -.18f),
        Slate = new(Palette.Night, Gloss: .1f, Lift: -.26f);

    public override float Size => 1.3f;

    public override void Build(Model m, Frame root, string clip, float t)
    {
        var f = Frame.World.Turn(yaw: PI);
        float open = clip switch { "rise" => t, "sink" => 1 - t, _ => 0 }, fallen = clip == "die" ? Min(1, t * 1.3f) : 0;
        if (onlyDoor)
        {
            foreach (float s in (float[])[-1, 1])
            {
                Frame leaf = f.Move(s * .27f, .02f, 0).Turn(yaw: -s * 1.45f * open);
                m.Part().At(leaf).Box(new(-s * .13f, 0, .42f), new(.26f, .05f, .82f), Iron, round: .01f);
                for (int i = 0; i < 3; i++)
                    m.Part().Limb(new(-s * (.05f + .08f * i), .04f, .12f), new(-s * (.05f + .08f * i), .04f, .72f), .014f, .014f, new Material(Palette.Gold, Lift: -.15f));
            }
            return;
        }
        Vector3 V(float x, float y, float z) => new(x, y, z * (1 - .72f * fallen));
        // a step
        m.Part().At(f).Box(V(0, -.35f, .05f), new(1.60f, 1.02f, .10f), Stone with { Lift = -.04f }, round: .02f).Part().Box(V(0, .20f, .03f), new(.80f, .22f, .06f), Stone, .01f);
        foreach (float s in (float[])[-1, 1])
        {
            m.Part().At(f).Box(V(s * .47f, -.38f, .60f), new Vector3(.36f, .72f, 1 - .72f * fallen), Stone, round: .02f)
                .Part(.02f).Cone(V(s * .42f, .05f, .10f), V(s * .42f, .05f, 1.06f), .085f, .07f, Stone with { Lift = .10f });
            m.Part().Box(V(s * .42f, .05f, 1.07f), new(.21f, .18f, .07f), Stone with { Lift = .14f }, round: .01f)
                .Part().Box(V(s * .42f, .05f, .11f), new(.21f, .18f, .07f), Stone with { Lift = .04f }, round: .01f);
            m.Part().At(f.Move(s * .37f, -.32f, 1.36f * (1 - .72f * fallen)).Turn(roll: s * (.50f - .3f * fallen))).Box(default, new(.90f, 1.00f, .07f), Slate, .015f); // the roof
            for (int i = 0; i < 3; i++) m.Part().Box(new(0, -.36f + .34f * i, .038f), new(.88f, .025f, .01f), Slate with { Lift = -.30f });
        }
        m.Part().At(f).Box(V(0, -.42f, .55f), new Vector3(.6f, .5f, .9f * (1 - .7f * fallen)), Dark)
            .Part().Box(V(0, .02f, 1.15f), new(1.20f, .20f, .11f), Stone with { Lift = .08f }, round: .01f);
        // a lit window
        m.Part(.01f).Cone(V(0, .06f, 1.18f), V(0, .06f, 1.48f), .52f, .03f, Stone with { Lift = .02f }, flat: .35f)
            .Part().Ball(V(0, .24f, 1.28f), .075f, new Material(Palette.Eerie, Glow: .8f * (1 - fallen), Lift: -.1f));
        // a mat and two milk bottles
        if (fallen == 0)
            m.Part().Box(new(0, .36f, .015f), new(.42f, .15f, .03f), Palette.Leather).Part().Limb(new(.33f, .32f, .06f), new(.33f, .32f, .16f), .032f, .022f,
                new Material(Palette.Bone, .4f, Lift: .1f)).Part().Limb(new(.40f, .36f, .06f), new(.40f, .36f, .16f), .032f, .022f, new Material(Palette.Bone, .4f, Lift: .1f));
        foreach (var (x, z, r) in new[] { (-.62f, 1.05f, .10f), (.66f, .12f, .10f), (-.68f, .1f, .12f) }) m.Part(.03f).Blob(V(x, .10f, z), new(r * 1.3f, r, r * .7f), Moss);
        for (int i = 0; i < 6 && fallen > .1f; i++) m.Part().Box(new(Sin(i * 2.2f) * .75f * fallen, .25f * Cos(i * 1.7f) + .1f, .08f), new(.22f, .20f, .16f), Stone, round: .03f);
    }
}

/// <summary>Eggs, and a nest of bees.</summary>
public sealed class Eggs(bool bees) : Creature
{
    public static readonly Cast[] Cast =
    [
        new("beeeggstrapunit", ClipNotes: "Idle~ Activate=die", new Eggs(bees: true)),
        new("parasiteeggstrapunit", ClipNotes: "Idle~ Activate=die", new Eggs(bees: false)),
    ];

    public override void Build(Model m, Frame root, string clip, float t)
    {
        float burst = clip == "die" ? Min(1, t * 1.8f) : 0, beat = 1 + .05f * Sin(t * 2 * PI);
        Material shell = bees ? new(Palette.Blood, Gloss: .5f, Lift: .08f) : new(Palette.Pale, Gloss: .5f, Lift: .0f),
            inside = bees ? new(Palette.Flame, Gloss: .4f, Glow: .6f) : new(Palette.Blood, Gloss: .5f, Glow: .3f),
            dark = bees ? new(Palette.Leather, Lift: -.1f) : new(Palette.Blood, Lift: -.1f);
        (float X, float Y, float Z, float R)[] all = bees ? [(0, 0, .26f, .26f)] : [(0, 0, .17f, .17f), (.24f, .08f, .12f, .13f), (-.22f, .06f, .13f, .14f),
            (.06f, .26f, .10f, .11f), (-.1f, -.2f, .14f, .14f)];
        foreach (var (x, y, z, r) in all)
        {
            if (burst < .25f)
                m.Part().At(root).Blob(new(x, y, z), new Vector3(r, r, r * 1.3f) * beat * (1 + burst), shell)
                    .Part().Blob(new(x, y + r * .55f, z + r * .2f), new Vector3(.5f, .55f, .6f) * r * beat, inside);
            else for (int i = 0; i < 5; i++)
                m.Part(.01f).At(root).Limb(new(x + Sin(i * 1.26f) * r * .8f, y + Cos(i * 1.26f) * r * .8f, 0),
                    new(x + Sin(i * 1.26f) * r * (1 + burst), y + Cos(i * 1.26f) * r * (1 + burst), r * (.7f - .4f * burst)), r * .3f, .015f, shell);
            m.Part(.03f).At(root).Blob(new(x, y, .02f), new(r * 1.25f, r * 1.2f, .05f), burst > .2f ? inside : dark);
        }
        if (bees && burst < .25f)
            for (int i = 0; i < 4; i++)
                m.Part().At(root).Cone(new(0, 0, .12f + .09f * i), new(0, 0, .145f + .09f * i), .255f - .035f * Math.Abs(i - 1), .255f - .035f * Math.Abs(i - 1), dark);
    }
}

/// <summary>Shub-Niggurath's heart, as large as a barrel.</summary>
public sealed class Heart : Creature
{
    public static readonly Cast Cast = new("shubniggurathheart", ClipNotes: "Idle(OnIdleEnd) Die", new Heart());
    static readonly Material Flesh = new(Palette.Blood, Gloss: .5f, Glow: .12f, Lift: .04f), Vein = new(Palette.Violet, .3f, Lift: .0f), Root = new(Palette.Wood, Lift: -.08f);

    public override float Size => 1.3f;

    public override void Build(Model m, Frame root, string clip, float t)
    {
        float dead = clip == "die" ? Min(1, t * 1.4f) : 0,
            beat = (1 + .10f * Max(0, Sin(t * 4 * PI)) * (t < .5f ? 1 : .3f)) * (1 - .45f * dead),
            h = .52f - .28f * dead;
        for (int i = 0; i < 7; i++) m.Tentacle(root.Turn(yaw: i * .9f).Move(0, .06f, .14f).Turn(pitch: .12f), .62f, .085f, .25f, .7f, i * 1.8f, Root);
        m.Part(.10f).At(root.Turn(roll: .15f)).Blob(new(-.09f, 0, h + .08f), new Vector3(.23f, .22f, .26f) * beat, Flesh)
            .Blob(new(.11f, .02f, h + .06f), new Vector3(.22f, .22f, .24f) * beat, Flesh).Blob(new(0, .02f, h - .14f), new Vector3(.19f, .19f, .24f) * beat, Flesh);
        // an artery that goes up, over, and back in
        m.Part(.02f).Tube([new(-.13f, 0, h + .20f), new(-.17f, .02f, h + .34f), new(-.08f, .04f, h + .45f), new(.08f, .04f, h + .44f), new(.17f, .02f, h + .32f),
            new(.13f, .04f, h + .18f)], .060f, .050f, Vein);
        foreach (var (a, b) in new[] { (new Vector3(-.10f, .23f, h + .18f), new Vector3(0, .23f, h - .10f)),
            (new Vector3(.14f, .22f, h + .16f), new Vector3(.02f, .23f, h - .04f)) })
            m.Part().Limb(a, b, .018f, .026f, Vein);
    }
}

/// <summary>A straw man with a target and a hat.</summary>
public sealed class StrawMan : Creature
{
    public static readonly Cast Cast = new("testenemy", ClipNotes: "Idle(OnIdleEnd) Hit Die", new StrawMan());
    static readonly Material Straw = new(Palette.Gold, Lift: -.04f, Grain: p => .06f * Sin(p.Z * 60 + p.X * 20)), Sack = new(Palette.Khaki, Lift: .02f);

    public override void Build(Model m, Frame root, string clip, float t)
    {
        float sway = clip switch { "hit" => .35f * (1 - t) * Cos(t * 12), "die" => -1.35f * Min(1, t * 1.4f), _ => .01f * Sin(t * 2 * PI) };
        Frame f = root.Turn(pitch: -sway);
        m.Part().At(f).Limb(new(0, 0, 0), new(0, 0, 1.3f), .04f, .04f, Palette.Wood).Part().Limb(new(-.48f, 0, .98f), new(.48f, 0, .98f), .035f, .035f, Palette.Wood);
        m.Part(.05f).Blob(new(0, 0, .78f), new(.23f, .17f, .30f), Sack).Limb(new(-.20f, 0, .98f), new(-.40f, 0, .97f), .09f, .075f, Sack)
            .Limb(new(.20f, 0, .98f), new(.40f, 0, .97f), .09f, .075f, Sack);
        foreach (float s in (float[])[-1, 1])
            for (int i = -1; i <= 1; i++) m.Part().Limb(new(s * .42f, i * .03f, .97f), new(s * .56f, i * .06f, .93f + .04f * i), .03f, .01f, Straw);
        for (int i = 0; i < 7; i++) m.Part().Limb(new(.05f * (i - 3), .05f, .52f), new(.07f * (i - 3), .08f, .34f - .03f * (i % 2)), .04f, .015f, Straw);
        m.Part().Limb(new(0, .16f, .80f), new(0, .185f, .80f), .15f, .14f, Palette.Bone).Part().Limb(new(0, .18f, .80f), new(0, .20f, .80f), .10f, .09f, Palette.Blood)
            .Part().Limb(new(0, .20f, .80f), new(0, .215f, .80f), .04f, .04f, Palette.Bone);
        m.Part(.02f).Blob(new(0, .02f, 1.26f), new(.16f, .16f, .17f), Sack).Mark(new(.06f, .20f, 1.28f), Palette.Ink, 1, 2).Mark(new(-.06f, .20f, 1.28f), Palette.Ink, 1, 2)
            .Mark(new(0, .20f, 1.19f), Palette.Ink, 4, 1);
        m.Part().Cone(new(0, .02f, 1.36f), new(0, .02f, 1.385f), .25f, .24f, Palette.Felt).Part(.02f).Cone(new(0, .02f, 1.38f), new(0, 0, 1.52f), .16f, .14f, Palette.Felt);
    }
}
