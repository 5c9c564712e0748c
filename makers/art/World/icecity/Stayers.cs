using Art.Creatures;

namespace Art.World;

/// <summary>The frozen men of the expedition. Each still holds what he had in his hands.</summary>
public abstract class Stayer : Humanoid
{
    protected static readonly Material Fur = new(Palette.Bone, Lift: -.06f, Grain: p => .08f * Sin(p.X * 60) * Sin(p.Z * 60)), Sailcloth = new(Palette.Khaki, Lift: -.08f),
    Wool = new(Palette.Blood, Lift: -.04f), Skin = new(Palette.Pale, Lift: .10f), Rime = new(Palette.Frost, Gloss: .4f, .1f, .18f), Iron = new(Palette.Steel, .3f, Lift: -.06f);

    protected override Measures Measures { get; } = new(Shoulders: .235f, Hips: .10f);
    protected virtual Material Coat => Sailcloth;

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Palette.Felt, Fur, thick: .095f);
        m.Torso(b, Coat, .22f);
        m.CoatTails(b, Coat, hem: .30f, Fur, wide: .165f);
        m.Arms(b, Coat, Wool, thick: .09f, fist: .085f);
        m.Head(b, Skin, Palette.Frost[5], glow: .9f);
        // a frozen beard
        for (int i = -2; i <= 2; i++)
            m.Part(.02f).At(b.Head).Limb(new(i * .05f, .15f, -.11f), new(i * .055f, .17f, -.24f - .035f * (2 - Math.Abs(i))), .035f, .010f, Rime);
        Wear(m, b);
    }

    protected abstract void Wear(Model m, Body b);

    /// <summary>Draws a hood of fur, thrown back or not.</summary>
    protected static void Hood(Model m, Body b) => m.Part(.04f).At(b.Head).Blob(new(0, -.06f, .04f), new(.22f, .19f, .21f), Sailcloth)
        .Part(.03f).Cone(new(0, .05f, -.02f), new(0, .12f, -.01f), .01f, .01f, Fur).Limb(new(-.17f, .07f, -.10f), new(-.14f, .09f, .15f), .055f, .055f, Fur)
        .Limb(new(-.14f, .09f, .15f), new(.14f, .09f, .15f), .055f, .055f, Fur).Limb(new(.14f, .09f, .15f), new(.17f, .07f, -.10f), .055f, .055f, Fur);
}

/// <summary>The expedition's cook, with tea.</summary>
public sealed class StayedCook : Stayer
{
    public static readonly Cast Cast = new("stayedcook", Skeleton.Cast.ClipNotes, new StayedCook());
    static readonly Material White = new(Palette.Bone, Lift: .10f);

    protected override Stance Stance => Stance.Blade;
    protected override string Strikes => "chop";
    protected override string Rages => "dare";
    protected override bool Walks => true;
    protected override string Falls => "die";

    // the kettle is held in front
    protected override Pose Rest =>
        new(HandR: new(.28f, -.10f, .30f), HandL: new(-.14f, .56f, .02f), Aim: new(0, -.25f, 1)) { FootR = new(.13f, -.08f, 0), FootL = new(-.13f, .08f, 0), Lean = -.06f };

    protected override void Wear(Model m, Body b)
    {
        m.Apron(b, White, new(0, .13f, .14f), new(0, .22f, -.28f), .12f, .15f);
        m.Part(.02f).At(b.Head).Cone(new(0, -.01f, .11f), new(0, -.01f, .27f), .165f, .155f, White).Part(.03f).Blob(new(.02f, -.03f, .33f), new(.215f, .20f, .10f), White);
        m.Part().At(b.Held).Limb(new(0, -.06f, 0), new(0, .36f, 0), .022f, .018f, Iron)
            .Part(.01f).Blob(new(0, .40f, .04f), new(.085f, .06f, .085f), Iron);
        var kettle = b.HeldOrDropped(Frame.World with { O = b.HandL.O, X = b.Root.X, Y = b.Root.Y }, new(-.35f, .80f, .24f), roll: 1.3f);
        m.Part().At(kettle).Tube([new(0, -.10f, -.12f), new(0, -.07f, 0), new(0, .07f, 0), new(0, .10f, -.12f)], .018f, .018f, Iron)
            .Part(.02f).Blob(new(0, 0, -.20f), new(.135f, .145f, .115f), Iron).Ball(new(0, 0, -.07f), .025f, Palette.Wood)
            .Part(.01f).Limb(new(0, .11f, -.22f), new(0, .25f, -.11f), .035f, .018f, Iron).Limb(new(0, .25f, -.11f), new(0, .26f, -.30f), .016f, .004f, Rime);
    }
}

/// <summary>The expedition's dancer, who holds his partner.</summary>
public sealed class StayedDancer : Stayer
{
    public static readonly Cast Cast = new("stayeddancer", Skeleton.Cast.ClipNotes, new StayedDancer());
    static readonly Material Tails = new(Palette.Night, Gloss: .2f, Lift: -.02f), Paper = new(Palette.Gold, Lift: .06f);

    protected override Stance Stance => Stance.Claws;
    protected override string Rages => "laugh";
    protected override bool LeavesScratches => false;
    protected override bool Walks => true;
    protected override string Falls => "spin";
    protected override Material Coat => Tails;

    protected override Pose Rest =>
        new(new(.06f, .42f, -.12f), new(-.20f, .46f, .26f), new(0, 1, .2f)) { FootR = new(.08f, .12f, 0), FootL = new(-.08f, -.12f, 0), Lean = -.16f, Nod = -.12f };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        float turn = Sin(t * 2 * PI);
        return motion switch
        {
            // in waltz time
            "idle" => Motions.Of(rest, Stance, motion, t) with { Twist = .28f * turn, Tilt = .07f * turn, Hips = new(.03f * turn, 0, 0) },
            // an outstretched hand
            "melee" => Motions.Strike(t, rest, rest with { HandR = new(.48f, .10f, .10f), HandL = new(-.48f, .10f, .10f), Lean = -.24f, Hips = new(0, -.10f, 0) },
                rest with { HandR = new(.02f, .48f, -.06f), HandL = new(-.02f, .48f, .02f), Lean = .40f, Hips = new(0, .20f, -.06f), FootR = new(.08f, .32f, 0) }),
            _ => null,
        };
    }

    protected override void Wear(Model m, Body b)
    {
        m.Part().At(b.Chest).Limb(new(0, .12f, .03f), new(0, .18f, -.18f), .10f, .05f, Palette.Bone)
            .Part().Limb(new(-.05f, .20f, .04f), new(.05f, .20f, .04f), .030f, .030f, Palette.Blood);
        m.Part(.03f).At(b.Head).Blob(new(0, -.06f, .09f), new(.19f, .17f, .13f), Palette.Leather);
        m.Part()
            .At(b.HeldOrDropped(b.Head.Turn(roll: .14f, pitch: -.1f), new(.30f, .70f, .02f))).Cone(new(0, 0, .15f), new(0, -.02f, .50f), .14f, .008f, Paper)
            .Ball(new(0, -.02f, .50f), .04f, Palette.Blood);
    }
}

/// <summary>The expedition's carpenter, with a plank and a lantern on its end.</summary>
public sealed class StayedCarpenter : Stayer
{
    public static readonly Cast Cast = new("stayedcarpenter", LurkerPick.Cast.ClipNotes, new StayedCarpenter());
    static readonly Material Deal = new(Palette.Wood, Lift: .08f);

    protected override Stance Stance => Stance.Heavy;
    protected override string Strikes => "sweep";
    protected override string Falls => "topple";

    protected override Pose Rest =>
        new(new(.22f, .20f, .08f), new(-.26f, -.06f, -.34f), new(0, 1, .10f)) { FootR = new(.12f, -.08f, 0), FootL = new(-.12f, .10f, 0), Tilt = .10f, Lean = .04f };

    protected override void Wear(Model m, Body b)
    {
        Hood(m, b);
        m.Part(.005f).At(b.Held).Box(new(0, .02f, .05f), new(.16f, 1.36f, .045f), Deal, round: .005f)
            .Part().Box(new(0, .66f, .05f), new(.17f, .08f, .055f), Rime, round: .01f).Anchor("blunt", new(0, .66f, 0));
        bool isLit = b.Pose.Glow < .5f && b.Pose.Dropped <= 0;
        var end = b.Held.Point(new(0, .58f, .02f));
        var lantern = b.Pose.Dropped > 0 ? b.HeldOrDropped(Frame.World with { O = end }, new(.10f, .95f, .28f)) : Frame.World with { O = end };
        m.Part().At(lantern).Limb(default, new(0, 0, -.08f), .012f, .012f, Iron).Part().Cone(new(0, 0, -.12f), new(0, 0, -.08f), .075f, .035f, Iron)
            .Cone(new(0, 0, -.28f), new(0, 0, -.25f), .075f, .075f, Iron)
            .Part().Cone(new(0, 0, -.25f), new(0, 0, -.12f), .060f, .060f, isLit ? new Material(Palette.Flame, Glow: 1, Lift: .25f) : Palette.Night)
            .Anchor("lantern", new(0, 0, -.18f));
    }
}

/// <summary>The expedition's sentry: he blows into his hands, and the rifle lies in the crook of his arm.</summary>
public sealed class StayedWatch : Stayer
{
    public static readonly Cast Cast = new("stayedwatch", LurkerRifle.Cast.ClipNotes, new StayedWatch());

    protected override Stance Stance => Stance.Rifle;
    protected override string Rages => "stamp";
    protected override string Falls => "sit";

    protected override Pose Rest =>
        new(new(.10f, .30f, .02f), new(-.07f, .32f, .06f), new(.10f, -.45f, 1)) { FootR = new(.08f, -.04f, 0), FootL = new(-.08f, .04f, 0), Lean = .12f, Nod = .20f };

    protected override void Wear(Model m, Body b)
    {
        m.Part(.03f).At(b.Head).Blob(new(0, -.03f, .12f), new(.22f, .21f, .12f), Palette.Leather).Limb(new(-.13f, .12f, .13f), new(.13f, .12f, .13f), .07f, .07f, Fur);
        foreach (int s in (int[])[-1, 1]) m.Part(.02f).Limb(new(s * .19f, -.02f, .08f), new(s * .24f, -.04f, -.16f), .065f, .045f, Fur); // flaps
        // a scarf that stands off, frozen
        m.Part(.03f).At(b.Chest).Limb(new(-.12f, .05f, .12f), new(.12f, .05f, .12f), .08f, .08f, Wool);
        Vector3[] way = [new(0, -.12f, .12f), new(.03f, -.32f, .21f), new(.02f, -.50f, .15f), new(0, -.66f, .21f)];
        m.Part(.01f);
        for (int i = 1; i < way.Length; i++)
            foreach (float side in (float[])[-.05f, 0, .05f]) m.Limb(way[i - 1] + new Vector3(0, 0, side), way[i] + new Vector3(0, 0, side), .028f, .028f, Wool);
        // its fringe
        foreach (float side in (float[])[-.06f, 0, .06f]) m.Part().Limb(way[^1] + new Vector3(0, 0, side), way[^1] + new Vector3(0, -.10f, side * 1.6f), .018f, .010f, Fur);
        m.Rifle(b);
    }
}
