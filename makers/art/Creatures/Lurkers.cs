namespace Art.Creatures;

/// <summary>The lurkers, a drowned crew called the Night Shift: oilskins, wet hands, pale eyes.</summary>
public abstract class Lurker : Humanoid
{
    protected static readonly Material Oilskin = new(Palette.Teal, Gloss: .25f, Lift: -.02f), Skin = new(Palette.Corpse, Gloss: .1f, Lift: .02f),
        Brass = new(Palette.Gold, Gloss: .4f, Lift: -.06f);

    protected override Measures Measures { get; } = new(Hunch: .16f, Shoulders: .235f);

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Palette.Night, Palette.Felt, thick: .09f);
        m.Part(.05f).At(b.Chest).Blob(new(0, -.01f, -.07f), new(.235f, .165f, .19f), Oilskin).At(b.Hips).Blob(new(0, 0, .09f), new(.18f, .14f, .17f), Oilskin);
        m.CoatTails(b, Oilskin, hem: .30f);
        for (int i = 0; i < 3; i++) m.Part().At(b.Chest).Ball(new(0, .165f, .02f - .09f * i), .022f, Brass);
        m.Arms(b, Oilskin, Skin, thick: .085f, fist: .075f);
        Wear(m, b);
    }

    /// <summary>Draws the head and the weapon.</summary>
    protected abstract void Wear(Model m, Body b);

    /// <summary>Draws a face with a beard of weed.</summary>
    protected void Face(Model m, Body b)
    {
        m.Head(b, Skin, Palette.Eerie[4], .185f, 1);
        for (int i = -2; i <= 2; i++)
            m.Part(.02f).At(b.Head).Limb(new(i * .05f, .15f, -.12f), new(i * .065f, .14f + b.Pose.Drag.Y * .2f, -.25f - .03f * (2 - Math.Abs(i))), .035f, .014f,
                new Material(Palette.Moss, Lift: -.12f));
    }

    /// <summary>Draws a brass hat with a wide brim.</summary>
    protected void SouWester(Model m, Body b)
    {
        m.Part(.02f).At(b.Head.Turn(pitch: -.2f)).Cone(new(0, -.05f, .05f), new(0, -.02f, .09f), .30f, .23f, Brass, flat: 1.15f)
            .Part(.03f).Cone(new(0, -.02f, .08f), new(0, -.02f, .24f), .205f, .13f, Brass, flat: 1, round: .04f);
    }
}

/// <summary>A lurker with a pick in one hand, and a lantern in the other.</summary>
public sealed class LurkerPick : Lurker
{
    public static readonly Cast Cast = new("lurkerpick", ClipNotes: "Basic Melee Rage(LanternOff,LanternOn,OnRageEnd)", new LurkerPick());

    protected override Stance Stance => Stance.Heavy;
    protected override string Falls => "spin";

    // the pick on his shoulder, the lantern as far out as his arm goes
    protected override Pose Rest => new(HandR: new(.24f, .20f, -.10f), HandL: new(-.16f, .54f, .08f), Aim: new(0, -.75f, .7f))
    {
        FootR = new(.12f, -.08f, 0), FootL = new(-.12f, .10f, 0), Lean = .06f, Nod = -.04f,
    };

    protected override void Wear(Model m, Body b)
    {
        Face(m, b);
        SouWester(m, b);
        m.Part().At(b.Held).Limb(new(0, -.16f, 0), new(0, .50f, 0), .03f, .03f, Palette.Wood)
            .Part(.02f).Limb(new(0, .48f, 0), new(0, .42f, .25f), .045f, .012f, Palette.Steel).Limb(new(0, .48f, 0), new(0, .44f, -.20f), .045f, .012f, Palette.Steel)
            .Anchor("tip", new(0, .5f, .2f));
        bool lit = b.Pose.Glow < .5f; // the lantern is out while he rages
        var hand = Frame.World with { O = b.HandL.O };
        m.Part().At(hand).Limb(new(0, 0, -.04f), new(0, 0, -.10f), .014f, .014f, Palette.Steel)
            .Part().Cone(new(0, 0, -.13f), new(0, 0, -.10f), .075f, .04f, Brass).Cone(new(0, 0, -.28f), new(0, 0, -.25f), .075f, .075f, Brass)
            .Part().Cone(new(0, 0, -.25f), new(0, 0, -.13f), .062f, .062f, lit ? new Material(Palette.Flame, Glow: 1, Lift: .25f) : Palette.Night)
                .Anchor("lantern", new(0, 0, -.19f));
    }
}

/// <summary>A lurker with a cap, who holds his rifle over his head.</summary>
public sealed class LurkerRifle : Lurker
{
    public static readonly Cast Cast = new("lurkerrifle", ClipNotes: "Basic Melee RangedAttack Rage", new LurkerRifle());

    protected override Stance Stance => Stance.Rifle;
    protected override string Strikes => "thrust";
    protected override string Rages => "stamp";
    protected override string Falls => "sit";

    // both arms raised, as if he stood in water
    protected override Pose Rest => new(HandR: new(.22f, .02f, .44f), HandL: new(-.16f, .26f, .42f), Aim: new(0, 1, .06f))
    {
        FootR = new(.12f, -.08f, 0), FootL = new(-.12f, .10f, 0), Lean = -.06f, Nod = .04f,
    };

    protected override void Wear(Model m, Body b)
    {
        Face(m, b);
        m.Part(.03f).At(b.Head.Turn(pitch: -.08f)).Cone(new(0, -.01f, .09f), new(0, -.01f, .17f), .20f, .22f, Palette.Night, flat: 1, round: .02f)
            .Blob(new(0, .19f, .08f), new(.13f, .09f, .025f), Palette.Felt).Part().Ball(new(0, .21f, .13f), .03f, Brass);
        m.Rifle(b);
        m.Part().At(b.Held).Limb(new(0, .64f, .04f), new(0, .84f, .04f), .022f, .006f, Palette.Steel).Anchor("muzzle", new(0, .74f, .07f));
    }
}

/// <summary>A lurker with a machine gun and a diver's helmet.</summary>
public sealed class LurkerMachineGun : Lurker
{
    public static readonly Cast Cast = new("lurkermachinegun", ClipNotes: "Basic Melee RangedAttack~(OnRangedAttackEnd)=barrage Rage", new LurkerMachineGun());

    public override float Size => 1.1f;
    protected override Stance Stance => Stance.Rifle;
    protected override string Strikes => "kick"; // his boots are lead
    protected override string Rages => "pound";
    protected override string Falls => "topple";
    protected override Measures Measures { get; } = new(Hunch: .12f, Shoulders: .28f, Hips: .13f, Leg: .54f);

    // heavy clothes pull his arms down
    protected override Pose Rest => new(HandR: new(.26f, .16f, -.40f), HandL: new(-.08f, .44f, -.34f), Aim: new(0, .8f, -.8f))
    {
        FootR = new(.20f, -.10f, 0), FootL = new(-.19f, .10f, 0), Lean = .10f, Nod = .12f,
    };

    protected override void Wear(Model m, Body b)
    {
        m.Part(.03f).At(b.Chest).Cone(new(0, 0, 0), new(0, 0, .09f), .26f, .19f, Brass, flat: .85f, round: .02f);
        m.Part(.02f).At(b.Head).Ball(new(0, 0, .01f), .245f, Brass);
        foreach (var (x, y) in new[] { (0f, 1f), (.85f, .5f), (-.85f, .5f) })
            m.Part().Limb(new(x * .20f, y * .19f, .01f), new(x * .225f, y * .225f, .01f), .092f, .088f, Palette.Steel)
                .Part().Ball(new(x * .20f, y * .205f, .01f), .075f, new Material(Palette.Eerie, Gloss: .5f, Glow: .75f, Lift: -.05f));
        m.Part(.02f).At(b.Chest).Limb(new(.12f, -.18f, .10f), new(.16f, -.26f, -.20f), .035f, .035f, Palette.Felt)
            .Part().Box(new(0, -.22f, -.10f), new(.26f, .12f, .26f), Palette.Steel, round: .03f);
        m.DrumGun(b);
    }
}
