using Art.Creatures;

namespace Art.World;

/// <summary>People at the bus stop and in the hotel.</summary>
public static partial class Innsmouth
{
    const int Seats = 7;

    /// <summary>A townsman without eyelids: one of those who wait for the bus, in a hat, or indoors a guest of the hotel in evening dress.</summary>
    /// <param name="who">chooses clothes and pose; indoors each third one is a lady</param>
    /// <param name="nod">how far the head is bowed</param>
    /// <param name="look">how far it is turned to the left</param>
    /// <param name="spoon">whether he is an enemy, who fights with a spoon</param>
    public sealed class Waiting(int who, bool indoors = false, float nod = 0, float look = 0, bool spoon = false) : Humanoid
    {
        public static readonly Cast[] Cast =
        [
            .. Enumerable.Range(0, 6).Select(i => new Cast($"queuer{i}", "Idle~ Move~=walk", new Waiting(i))),
            new("hotelguest", ClipNotes: "Basic Melee Rage", new Waiting(1, indoors: true, spoon: true)),
            new("hotellady", ClipNotes: "Basic Melee Rage", new Waiting(2, indoors: true, spoon: true)),
        ];
        static readonly Material Skin = new(Palette.Corpse, Gloss: .35f, Lift: .02f), Hair = new(Palette.Steel, Lift: .04f);
        static readonly Ramp[] coats = [Palette.Night, Palette.Felt, Palette.Teal, Palette.Leather, Palette.Night, Palette.Violet];

        bool IsLady => indoors && who % 3 == 2;

        protected override Stance Stance => spoon ? Stance.Blade : Stance.Unarmed;
        protected override Measures Measures { get; } = new(Shoulders: .20f + .012f * (who % 3), Hunch: .06f + .03f * (who % 2));

        /// <summary>The pose in which he stands. Outdoors each has his own.</summary>
        protected override Pose Rest => spoon
            ? new(HandR: IsLady ? new(.24f, .42f, .02f) : new(.18f, .44f, -.14f), HandL: IsLady ? new(-.20f, -.20f, -.30f) : new(-.14f, .44f, -.16f), Aim: new(0, .25f, 1))
            {
                FootR = new(.11f, -.06f, 0), FootL = new(-.11f, .08f, 0), Lean = IsLady ? -.10f : .08f, Nod = IsLady ? -.10f : 0
            }
            : indoors ? base.Rest : base.Rest with
            {
                HandR = ((Vector3[])[new(.30f, .10f, -.46f), new(.16f, -.24f, -.30f), new(.08f, .27f, -.20f), new(.14f, .30f, .34f), new(.22f, -.16f, -.26f),
                    new(.16f, .46f, -.10f)])[who],
                HandL = ((Vector3[])[new(-.20f, .06f, -.30f), new(-.08f, .34f, -.04f), new(-.08f, .28f, -.14f), new(-.26f, .04f, -.42f), new(-.10f, .48f, -.24f),
                new(-.16f, .40f, -.22f)])[who],
                Tilt = who == 0 ? -.10f : 0,
                Nod = who switch { 1 => .34f, 4 => .12f, _ => 0 },
                Lean = who switch { 1 => .08f, 4 => .14f, 5 => -.12f, _ => 0 }
            };

        protected override string Rages => IsLady ? "stamp" : "dare";
        protected override string Falls => IsLady ? "reach" : "dieback";

        /// <summary>Returns the pose of a blow with the spoon: a gentleman scoops and swallows, a lady taps twice, as on an egg.</summary>
        protected override Pose? OwnPose(string motion, float t)
        {
            var rest = Rest;
            if (IsLady && motion == "melee")
            {
                var high = rest with { HandR = new(.24f, .38f, .36f), Aim = new(0, .1f, 1), Lean = -.16f, Nod = .10f, Hips = new(0, -.06f, 0) };
                var tap = rest with { HandR = new(.10f, .56f, .20f), Aim = new(0, 1, .10f), Lean = .14f, Nod = .10f, Hips = new(0, .12f, -.04f), FootR = new(.11f, .24f, 0) };
                return Motions.Keys(t, (0, rest), (.24f, high), (.46f, high), (.56f, tap), (.66f, tap with { HandR = new(.14f, .44f, .38f), Aim = new(0, .4f, 1) }), (.74f, tap),
                    (.84f, tap), (1, rest));
            }
            var dip = rest with { HandR = new(.24f, .20f, -.42f), HandL = new(-.22f, .34f, -.16f), Aim = new(0, .9f, -.4f), Lean = .34f, Nod = .1f, Hips = new(0, -.04f, -.14f) };
            var full = rest with
            {
                HandR = new(.06f, .54f, .02f),
                HandL = new(-.26f, .16f, -.24f),
                Aim = new(0, .8f, .6f),
                Lean = .16f,
                Hips = new(0, .12f, -.04f),
                FootR = new(.11f, .22f, 0),
            };
            var gulp = rest with { HandR = new(.06f, .30f, .20f), Aim = new(-.2f, -.4f, .5f), Lean = -.10f, Nod = -.22f };
            return motion == "melee" ? Motions.Keys(t, (0, rest), (.24f, dip), (.46f, dip), (.56f, full), (.66f, full), (.80f, gulp), (.90f, gulp), (1, rest)) : null;
        }

        protected override Pose Animate(string clip, float t) => base.Animate(clip, t).Then(pose => pose with { Nod = pose.Nod + nod, Look = pose.Look + look });

        protected override void Dress(Model m, Body b)
        {
            Material coat = new(coats[(who + (indoors ? 4 : 0)) % 6], Gloss: .35f, Lift: indoors ? -.04f : -.10f),
                hat = new(who % 2 == 0 ? Palette.Night : Palette.Felt, Gloss: .4f, Lift: who == 3 ? .10f : -.04f);
            if (IsLady)
            {
                m.Part(.05f).At(b.Chest).Blob(new(0, .01f, -.08f), new(.18f, .14f, .17f), coat);
                m.CoatTails(b, coat, hem: .14f, wide: .17f);
            }
            else
            {
                m.Legs(b, Palette.Night, Palette.Leather);
                m.Coat(b, coat, Palette.Bone, who % 3 == 0 ? Palette.Teal : Palette.Blood, Palette.Leather);
            }
            m.Arms(b, coat, Skin);
            m.Head(b, Skin, Palette.Eerie[4], glow: .7f);
            // eyes without lids
            foreach (int s in (int[])[-1, 1]) m.At(b.Head).Mark(new(s * .082f, .2f, .015f), Palette.Bone[5], 2, 3, glow: .45f).Mark(new(s * .082f, .21f, .012f), Palette.Ink);
            if (spoon)
                m.Part().At(b.HandR).Limb(new(0, .02f, 0), new(0, .26f, .02f), .022f, .016f, Palette.Steel)
                    .Part(.02f).Blob(new(0, .33f, .03f), new(.06f, .10f, .03f), new Material(Palette.Steel, Gloss: .5f, Glow: .2f, Lift: .2f));
            if (IsLady)
            {
                m.Part(.03f).At(b.Head).Ball(new(0, -.13f, .17f), .095f, Hair).Limb(new(-.12f, .06f, .14f), new(.12f, .06f, .14f), .07f, .07f, Hair);
                // gills
                foreach (float x in (float[])[-.09f, -.03f, .03f, .09f])
                    m.Part().At(b.Chest).Ball(new(x, .155f - .5f * x * x, .07f), .024f, new Material(Palette.Bone, Gloss: .4f, Glow: .2f, Lift: .1f));
            }
            if (indoors) return;
            if (who is 1 or 4) // a bowler, and a sou'wester
                m.Part(.02f).At(b.Head).Cone(new(0, 0, .09f), new(0, 0, .12f), .25f, .24f, hat).Blob(new(0, 0, .15f), new(.18f, .18f, .14f), hat);
            else if (who == 2)
                m.Part(.03f).At(b.Head.Turn(pitch: -.1f)).Cone(new(0, -.05f, .06f), new(0, -.03f, .13f), .29f, .20f, new Material(Palette.Gold, Gloss: .4f, Lift: -.22f))
                    .Blob(new(0, 0, .15f), new(.19f, .19f, .12f), new Material(Palette.Gold, Gloss: .4f, Lift: -.22f));
            else m.Fedora(b, hat, who == 3 ? Palette.Blood : Palette.Leather);
            // a suitcase
            if (who == 0)
                m.Part(.02f).At(Frame.World with { O = b.HandR.O }).Box(new(0, 0, -.22f), new(.32f, .12f, .26f), new Material(Palette.Leather, Lift: -.04f), round: .02f)
                    .Part().Limb(new(-.06f, 0, -.08f), new(.06f, 0, -.08f), .015f, .015f, Palette.Gold);
            // an umbrella, shut
            if (who == 4)
                m.Part().At(Frame.World with { O = b.HandL.O }).Limb(new(0, 0, .06f), new(0, 0, -.42f), .05f, .015f, new Material(Palette.Night, Lift: -.1f))
                    .Tube([new(0, 0, .06f), new(0, 0, .14f), new(.06f, 0, .15f)], .018f, .018f, Palette.Wood);
            if (who == 5) Cod(m.At(Frame.World), b.HandR.O + new Vector3(0, -.06f, -.18f), PI / 2, .9f);
        }
    }

    /// <summary>The mender of nets, an old man with a needle.</summary>
    public sealed class NetMender : Humanoid
    {
        public static readonly Cast Cast = new("netmender", ClipNotes: "Idle~(OnIdleEnd) IdleSpecial Talk~", new NetMender());

        protected override Measures Measures { get; } = new(Hunch: .16f);

        protected override void Dress(Model m, Body b)
        {
            Material skin = new(Palette.Corpse, Gloss: .3f, Lift: .04f),
                wool = new(Palette.Teal, Lift: -.08f),
                oil = new(Palette.Gold, Gloss: .4f, Lift: -.20f),
                net = new(Palette.Khaki, Lift: -.02f, Grain: p => ((int)((p.X + p.Z + 9) * 16) + (int)((p.X - p.Z + 9) * 16)) % 2 == 0 ? .10f : -.16f);
            m.Legs(b, Palette.Felt, Palette.Leather);
            m.Jacket(b, wool, Palette.Bone, Palette.Leather);
            m.Arms(b, wool, skin);
            m.Head(b, skin, hair: new(Palette.Bone, Lift: -.02f));
            m.Part(.03f).At(b.Head).Blob(new(0, .12f, -.15f), new(.125f, .09f, .10f), new Material(Palette.Bone, Lift: -.02f));
            m.Part(.03f).At(b.Head.Turn(pitch: -.1f)).Cone(new(0, -.05f, .06f), new(0, -.03f, .13f), .29f, .20f, oil).Blob(new(0, 0, .15f), new(.19f, .19f, .12f), oil);
            m.Part(.04f).At(b.Chest).Limb(new(-.17f, .08f, .12f), new(.05f, .20f, -.20f), .08f, .10f, net).Limb(new(.05f, .20f, -.20f), new(.20f, .16f, -.62f), .10f, .16f, net);
            m.Part().At(b.HandR).Limb(new(0, .02f, 0), new(0, .22f, .04f), .018f, .006f, Palette.Bone);
        }
    }

    static IEnumerable<(string, Sprite)> People()
    {
        for (int i = 0; i < 6; i++) yield return ($"queue_{i}", Standing(new Waiting(i), Facing.Down, i));
        yield return ("queue_hat", Prop(m => m.Part(.02f).Cone(new(0, 0, 0), new(0, 0, .03f), .25f, .24f, new Material(Palette.Felt, Gloss: .4f))
            .Blob(new(0, 0, .08f), new(.17f, .17f, .13f), new Material(Palette.Felt, Gloss: .4f, Lift: .04f))
            .Part().Cone(new(0, 0, .05f), new(0, 0, .09f), .175f, .172f, Palette.Blood), size: 64));
        foreach (var (side, facing, first) in ((string, Facing, int)[])[("far", Facing.Down, 1), ("near", Facing.Up, 3)])
            for (int i = 0; i < Seats; i++)
            {
                int who = (i * 5 + first) % 6;
                yield return ($"tea_{side}{i}", Standing(new Waiting(who, indoors: true), facing, i));
                yield return ($"tea_{side}{i}_cup", Standing(new Waiting(who, indoors: true, nod: 1.05f), facing, i));
                yield return ($"tea_{side}{i}_turned", Standing(new Waiting(who, true, look: facing == Facing.Up ? 1.5f : .75f), facing, i)); // mirrored, he looks the other way
            }
        yield return ("tea_table", TeaTable());
        yield return ("tea_spoon", Prop(m => m.Part().Limb(new(-.14f, 0, .03f), new(.06f, 0, .03f), .022f, .02f, new Material(Palette.Frost, Gloss: .5f, Glow: .3f))
            .Part(.02f).Blob(new(.13f, 0, .035f), new(.08f, .055f, .025f), new Material(Palette.Frost, Gloss: .6f, Glow: .4f, Lift: .1f)), size: 48));
    }

    static Sprite Standing(Creature who, Facing facing, int breath) => SheetWriter.Picture(who, ClipNotes.Read("Basic")[0], facing, breath % 3);

    /// <summary>Draws a table that is laid for fourteen.</summary>
    static Sprite TeaTable() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .36f), new(7.9f, 1.0f, .70f), new Material(Palette.Bone, Lift: -.18f, Grain: p => .06f * Sin(p.X * 11)), round: .05f)
            .Part().Box(new(0, 0, .73f), new(8.0f, 1.08f, .06f), new Material(Palette.Bone, Lift: -.05f), round: .03f)
            .Part().Box(new(0, 0, .765f), new(7.8f, .30f, .01f), new Material(Palette.Teal, Lift: .02f), round: 0);
        for (int i = 0; i < 2 * Seats; i++)
        {
            // cups, saucers and tea
            float x = -3.40f + i / 2 * 1.125f, y = i % 2 == 0 ? .30f : -.30f;
            m.Part().Cone(new(x, y, .77f), new(x, y, .79f), .15f, .15f, Linen).Part().Cone(new(x, y, .79f), new(x, y, .90f), .07f, .10f,
                new Material(Palette.Bone, Gloss: .3f, Lift: .06f)).Mark(new(x, y - .01f, .91f), Palette.Leather[1], 3, 1);
        }
        // teapots
        foreach (float x in (float[])[-1.7f, 1.7f])
            m.Part(.02f).Blob(new(x, 0, .92f), new(.19f, .17f, .15f), Brass).Limb(new(x + .16f, 0, .90f), new(x + .32f, 0, 1.04f), .035f, .025f, Brass)
                .Ball(new(x, 0, 1.09f), .04f, Brass);
        m.Part().Cone(new(0, 0, .77f), new(0, 0, 1.02f), .05f, .05f, Linen).Flame(new(0, 0, 1.02f), size: 1);
    }, size: 288, pitch: 36);
}
