namespace Art.Creatures;

/// <summary>The spider: a black widow of dog's size, a red clock on her back.</summary>
public sealed class Spider : Arachnid
{
    public static readonly Cast Cast = new("spider", ClipNotes: "Basic Jump Ranged Melee Rage Explosion", new Spider());
    static readonly Material Hair = new(Palette.Night, Gloss: .3f, Lift: -.03f, Grain: p => .04f * Sin(p.Y * 50)), Red = new(Palette.Blood, Gloss: .3f, Glow: .2f, Lift: .18f),
        Eye = new(Palette.Flame, Gloss: .4f, Glow: .8f, Lift: .1f);

    protected override Material Legs => Hair;

    protected override Act Moves(string motion, float t) => motion switch { "melee" => BeastMotions.Hop(t), "rage" => BeastMotions.Drum(t), _ => base.Moves(motion, t) };

    protected override void Dress(Model m, Frame body, Act act)
    {
        float puff = 1 + .12f * act.Glow;
        m.Part(.05f).At(body).Blob(new(0, .10f, .01f), new(.16f, .18f, .13f), Hair);
        m.Part(.04f).At(body.Turn(pitch: -.2f)).Blob(new(0, -.33f, .10f), new(.27f * puff, .31f * puff, .25f * puff), Hair);
        m.Part().Blob(new(0, -.33f, .33f * puff), new(.045f, .13f, .05f), Red).Blob(new(0, -.20f, .30f * puff), new(.11f, .05f, .05f), Red)
            .Blob(new(0, -.46f, .30f * puff), new(.11f, .05f, .05f), Red);
        m.Part(.03f).At(body).Ball(new(0, .28f, .02f), .115f, Hair);
        foreach (float s in (float[])[-1, 1])
        {
            m.Part().Ball(new(s * .055f, .365f, .06f), .038f, Eye).Part().Ball(new(s * .105f, .31f, .09f), .026f, Eye);
            m.Part(.01f).Limb(new(s * .05f, .34f, -.04f), new(s * (.05f + .08f * act.Bite), .45f, -.12f), .032f, .01f, Palette.Bone);
        }
    }
}

/// <summary>The Lacemaker, a boss: a pale, enormous spider in lace.</summary>
public sealed class SpiderQueen : Arachnid
{
    public static readonly Cast Cast = new("spiderboss", ClipNotes: "Basic Jump Ranged Melee+11 Roar Spell1 Explosion Spawn@8=land", new SpiderQueen());
    static readonly Material Shell = new(Palette.Pale, Gloss: .2f, Lift: -.06f), Lace = new(Palette.Violet, Lift: -.05f), Eye = new(Palette.Blood, Gloss: .5f, Glow: .9f, .3f),
        Hoop = new(Palette.Wood, Gloss: .2f, Lift: .12f), Thread = new(Palette.Bone, Gloss: 0, Glow: .3f, Lift: .2f);

    public override float Size => 2.1f;
    protected override Material Legs => Shell;
    protected override float Thick => .042f;
    protected override float Reach => .78f;
    protected override float Stand => .42f;
    protected override float RollInDeath => .56f;

    protected override void Dress(Model m, Frame body, Act act)
    {
        m.Part(.05f).At(body).Blob(new(0, .08f, .02f), new(.15f, .17f, .13f), Shell);
        m.Part(.04f).At(body.Turn(pitch: -.35f)).Blob(new(0, -.36f, .12f), new(.29f, .36f, .27f), Shell);
        for (int i = 0; i < 4; i++)
            m.Part()
                .Cone(new(0, -.20f - i * .11f, .10f), new(0, -.225f - i * .11f, .10f), .312f - .018f * Math.Abs(i - 1.5f) * 2, .312f - .018f * Math.Abs(i - 1.5f) * 2, Lace, .93f);
        m.Part(.04f).At(body).Limb(new(0, .12f, .10f), new(0, .20f, .40f), .09f, .07f, Shell).Blob(new(0, .20f, .30f), new(.12f, .09f, .12f), Lace); // a woman's body
        foreach (float s in (float[])[-1, 1])
        {
            var hand = new Vector3(s * (.20f + .1f * act.Bite), .42f + .05f * Sin(act.Phase + s), .26f + .25f * act.Glow);
            m.Part(.02f).Limb(new(s * .09f, .20f, .37f), new(s * .24f, .26f, .28f), .032f, .028f, Shell).Limb(new(s * .24f, .26f, .28f), hand, .028f, .02f, Shell);
        }
        // an embroidery hoop, held far out
        Vector3 hoop = new(0, .62f + .05f * act.Bite, .50f + .16f * act.Glow);
        for (int i = 0; i < 12; i++)
        {
            float a = i * PI / 6, next = a + PI / 6;
            Vector3 At(float angle, float r) => hoop + new Vector3(.10f * Sin(angle), r * Sin(angle), r * Cos(angle));
            m.Part().Limb(At(a, .21f), At(next, .21f), .020f, .020f, Hoop);
            if (i % 2 == 0) m.Part().Limb(hoop, At(a, .20f), .007f, .007f, Thread);
            m.Part().Limb(At(a, .11f), At(next, .11f), .007f, .007f, Thread);
        }
        // a good face, hair done up, and a cap of her own lace
        Material hair = new(Palette.Night, Lift: -.14f);
        m.Part(.03f).Blob(new(0, .23f, .52f), new(.095f, .105f, .125f), Shell);
        m.Part(.03f).Blob(new(0, .15f, .55f), new(.115f, .085f, .125f), hair).Ball(new(0, .02f, .60f), .085f, hair);
        m.Part(.01f).Blob(new(0, .16f, .66f), new(.105f, .105f, .04f), Thread);
        for (int i = 0; i < 10; i++) m.Ball(new(.115f * Sin(i * PI / 5), .16f + .115f * Cos(i * PI / 5), .645f), .026f, Thread);
        foreach (float s in (float[])[-1, 1]) // two eyes where a woman has them, and two more
            m.Mark(new(s * .085f, .300f, .530f), Palette.Blood[3], 1, 1, glow: 1).Mark(new(s * .100f, .215f, .555f), Palette.Blood[4], 1, 1, glow: 1);
        m.Mark(new(.055f, .315f, .440f), Palette.Blood[2], 1, act.Bite > .3f ? 2 : 1);
    }
}

/// <summary>
/// Number Twenty, a boss: the body of Number Nineteen on hands and heels, face up, with tentacles out of its ribs.
/// </summary>
public sealed class ZombieSpider : Arachnid
{
    public static readonly Cast Cast = new("zombiebossspider", ClipNotes: "Basic Respawn(OnAnimStart,OnAnimEnd) Rage Melee+11 Ranged1~ Ranged2~", new ZombieSpider());
    static readonly Material Rot = new(Palette.Corpse, Gloss: .1f, Lift: -.05f, Grain: p => Sin(p.X * 17 + 1) * Sin(p.Y * 13) * Sin(p.Z * 15 + 2) > .28f ? -.17f : 0),
        Meat = new(Palette.Blood, Gloss: .3f, Lift: -.06f), Sheet = new(Palette.Pale, Lift: -.12f), Arm = new(Palette.Violet, Gloss: .4f, Lift: -.02f);

    public override float Size => 1.7f;
    protected override int Pairs => 3;
    protected override float Thick => .062f;
    protected override float Reach => .74f;
    protected override float Stand => .46f;
    protected override Material Legs => Rot;

    protected override void Dress(Model m, Frame body, Act act)
    {
        m.Part(.08f).At(body).Blob(new(0, -.10f, .02f), new(.24f, .34f, .19f), Rot).Blob(new(0, .18f, .07f), new(.25f, .18f, .17f), Rot);
        // ribs that opened
        for (int i = 0; i < 4; i++) m.Part().Cone(new(0, .14f - i * .12f, .05f), new(0, .11f - i * .12f, .05f), .225f - .012f * i, .225f - .012f * i, Palette.Bone, flat: .86f);
        m.Part(.05f).Blob(new(0, -.04f, .15f), new(.12f, .26f, .09f), Meat);
        m.Part(.04f).Blob(new(0, -.42f, .02f), new(.18f, .14f, .14f), Sheet);
        Frame head = body.Move(0, .46f, -.02f).Turn(pitch: -.3f - .5f * act.Rear, roll: PI * .92f); // upside down
        m.Part(.04f).At(head).Blob(default, new(.135f, .14f, .145f), Rot).Part().Blob(new(0, .10f, -.08f), new(.08f, .07f, .03f + .06f * act.Bite),
            new Material(Palette.Blood, Lift: -.4f));
        m.Mark(new(.055f, .15f, .02f), Palette.Flame[4], 1, 1, glow: 1).Mark(new(-.055f, .15f, .02f), Palette.Flame[4], 1, 1, glow: 1);
        for (int i = 0; i < 6; i++) // its legs bend towards the hero
        {
            float ahead = i - 2.5f;
            m.Tentacle(body.Move(i % 2 == 0 ? .08f : -.08f, .05f + .07f * ahead, .14f)
                .Turn(pitch: -PI / 2 + .34f * ahead + .7f * act.Glow + .4f * act.Bite, yaw: i % 2 == 0 ? -.2f : .2f),
                (.86f - .05f * Abs(ahead)) * (1 - .5f * act.Fall), .075f, -.35f * ahead, .9f, act.Phase + i * 1.4f, Arm, Palette.Pale);
        }
        m.Part(.03f).At(body).Limb(new(.12f, -.20f, -.10f), new(.15f, -.26f - .05f * act.Stride, -.34f), .12f, .05f, Sheet)
            .Limb(new(-.10f, -.30f, -.10f), new(-.14f, -.38f, -.30f), .11f, .04f, Sheet);
    }
}

/// <summary>The desert bug: an ochre scarab with a horn, and something acid behind it.</summary>
public sealed class DesertBug : Arachnid
{
    public static readonly Cast Cast = new("desertbug", ClipNotes: "Buried~ Spawn Idle~ Move~ Hit Die Melee Ranged~ Rage", new DesertBug());
    static readonly Material Shell = new(Palette.Gold, Gloss: .5f, Lift: -.10f), Dark = new(Palette.Leather, Gloss: .3f, Lift: -.12f), Gland = new(Palette.Moss, .3f, .6f, .1f);

    protected override int Pairs => 3;
    protected override float Reach => .52f;
    protected override float Stand => .26f;
    protected override Material Legs => Dark;

    protected override Act Moves(string motion, float t) => motion switch
    {
        "melee" => BeastMotions.Toss(t),
        "rage" => BeastMotions.Dance(t),
        "die" => BeastMotions.Spun(t),
        _ => base.Moves(motion, t)
    };

    protected override void Dress(Model m, Frame body, Act act)
    {
        float open = .25f * Max(act.Glow, act.Up);
        m.Part(.03f).At(body).Blob(new(0, -.08f, .02f), new(.25f, .33f, .17f), Dark).Part().Blob(new(0, -.30f, .08f), new(.15f, .12f, .10f + .05f * act.Glow), Gland);
        foreach (float s in (float[])[-1, 1]) m.Part(.02f).At(body.Turn(yaw: s * open, roll: s * open)).Blob(new(s * .10f, -.10f, .09f), new(.155f, .33f, .16f), Shell);
        m.Part(.03f).At(body).Blob(new(0, .25f, .04f), new(.19f, .13f, .13f), Shell).Part(.02f).Blob(new(0, .38f, 0), new(.11f, .10f, .08f), Dark);
        m.Part().Limb(new(0, .42f, .04f), new(0, .56f, .26f + .1f * act.Bite), .045f, .012f, Dark);
        foreach (float s in (float[])[-1, 1])
            m.Part().Limb(new(s * .06f, .45f, -.02f), new(s * (.10f + .08f * act.Bite), .58f, -.04f), .03f, .01f, Dark).Mark(new(s * .07f, .47f, .05f), Palette.Moss[5], 1, 1, 1);
    }
}

/// <summary>The parasite: a tick with a lamprey's mouth.</summary>
public sealed class Parasite : Arachnid
{
    public static readonly Cast Cast = new("parasite", ClipNotes: "Idle~ Move~ Melee Jump(OnJumpEnd) Cling~=melee1 Detach(OnDetachEnd)=leap Throw~=leap Die", new Parasite());
    static readonly Material Skin = new(Palette.Blood, Gloss: .5f, Lift: .02f), Pale = new(Palette.Pale, Lift: -.05f);

    public override float Size => .62f;
    protected override int Pairs => 3;
    protected override float Reach => .50f;
    protected override float Stand => .26f;
    protected override float Thick => .055f;
    protected override Material Legs => Pale;

    protected override Act Moves(string motion, float t) => motion switch { "melee" => BeastMotions.Hop(t), "melee1" => BeastMotions.Gnaw(t), _ => base.Moves(motion, t) };

    protected override void Dress(Model m, Frame body, Act act)
    {
        m.Part(.06f).At(body).Blob(new(0, -.12f, .08f), new(.26f, .30f, .24f), Skin).Blob(new(0, .18f, .04f), new(.16f, .16f, .14f), Pale);
        m.Part().Blob(new(0, .32f, .04f), new(.12f, .05f, .12f), Palette.Blood).Part().Blob(new(0, .36f, .04f), new(.07f + .02f * act.Bite, .03f, .07f + .02f * act.Bite),
            new Material(Palette.Night, Lift: -.6f));
        for (int i = 0; i < 5; i++) m.Mark(new(Sin(i * 1.26f) * .09f, .39f, .04f + Cos(i * 1.26f) * .09f), Palette.Bone[5], 1, 1);
    }
}
