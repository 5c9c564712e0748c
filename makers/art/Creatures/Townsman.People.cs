namespace Art.Creatures;

/// <summary>The people whom the hero meets, in the order of the lands.</summary>
public partial class Townsman
{
    public static readonly Cast
        Pellam = Talks(new("Pellam", coat: Black, hair: Grey, (m, b) =>
        {
            m.Part(.02f).At(b.Chest).Limb(new(0, .12f, .03f), new(0, .17f, -.16f), .09f, .05f, White); // a napkin
            m.Part().At(b.Chest).Limb(new(-.10f, .15f, .04f), new(.12f, .15f, -.16f), .022f, .022f, Palette.Blood);
        }, size: 1.05f)),
        Ardenvell = Talks("TurnLeft=special TurnRight=special", new("Ardenvell", coat: new Material(Palette.Moss, Lift: -.16f), new Material(Palette.Bone, Lift: .02f), (m, b) =>
        {
            Beard(m, b, new Material(Palette.Bone, Lift: .02f), .18f);
            m.CoatTails(b, new Material(Palette.Moss, Lift: -.16f), hem: .22f, wide: .16f);
            // a bundle on his back
            m.Part(.04f).At(b.Chest).Blob(new(0, -.30f, -.02f), new(.27f, .18f, .30f), new Material(Palette.Leather, Lift: -.02f))
                .Part(.02f).Limb(new(-.26f, -.28f, .28f), new(.26f, -.28f, .28f), .085f, .085f, new Material(Palette.Blood, Lift: -.05f));
            m.Part().Limb(new(.24f, -.26f, .10f), new(.30f, -.24f, -.02f), .012f, .012f, Palette.Steel)
                .Part().Ball(new(.30f, -.24f, -.08f), .065f, new Material(Palette.Flame, Glow: .9f))
                .Part().Limb(new(-.22f, -.34f, .30f), new(-.20f, -.34f, .58f), .02f, .02f, Palette.Wood);
            m.FlatCap(b, new Material(Palette.Leather, Lift: -.04f));
        })),
        Oddy = Talks(new("MrsOddy", coat: new Material(Palette.Violet, Lift: -.04f), hair: Grey, (m, b) =>
        {
            Bun(m, b, Grey);
            foreach (float s in (float[])[-1, 1])
                m.Part().At(b.Head).Cone(new(s * .085f, .20f, -.01f), new(s * .088f, .212f, -.01f), .066f, .066f, new Material(Palette.Gold, Gloss: .4f))
                    .Part().Cone(new(s * .086f, .21f, -.01f), new(s * .088f, .222f, -.01f), .048f, .048f, new Material(Palette.Eerie, Gloss: .5f, Glow: .3f, Lift: .22f));
            m.Part(.03f).At(b.Chest).Blob(new(0, .02f, .04f), new(.22f, .16f, .08f), new Material(Palette.Gold, Lift: -.12f));
            // a small register
            m.Part().At(b.HandL).Box(new(0, .08f, .05f), new(.20f, .05f, .26f), Palette.Leather).Part().Box(new(0, .11f, .05f), new(.16f, .02f, .22f), White);
        }, size: 1, gown: true)),
        Ida = Talks(new("IdaKettle", coat: new Material(Palette.Teal, Lift: -.10f), hair: new Material(Palette.Leather, Lift: -.05f), (m, b) =>
        {
            Bun(m, b, new Material(Palette.Leather, Lift: -.05f));
            Apron(m, b, White);
            m.Part(.01f).At(b.Head.Turn(roll: .1f)).Cone(new(0, 0, .13f), new(0, 0, .15f), .21f, .20f, Black).Part(.02f).Cone(new(0, 0, .14f), new(0, 0, .24f), .15f, .14f, Black);
        }, size: .97f, gown: true)),
        Doughboy = Talks(new("Doughboy", coat: new Material(Palette.Khaki, Lift: -.16f), hair: new Material(Palette.Leather, Lift: -.1f), (m, b) =>
        {
            m.Part(.02f).At(b.Head.Turn(pitch: -.16f)).Cone(new(0, 0, .13f), new(0, 0, .16f), .27f, .22f, new Material(Palette.Moss, Lift: -.2f))
                .Blob(new(0, 0, .17f), new(.19f, .19f, .09f), new Material(Palette.Moss, Lift: -.2f));
            m.Part(.02f).At(b.Chest).Limb(new(-.18f, .12f, .06f), new(.17f, .13f, -.24f), .03f, .03f, Palette.Leather);
        })),
        Tilly = Talks(new("Tilly", coat: new Material(Palette.Bone, Lift: .0f), hair: new Material(Palette.Gold, Lift: -.12f), (m, b) =>
        {
            foreach (float s in (float[])[-1, 1])
                m.Part(.03f).At(b.Head).Limb(new(s * .17f, -.03f, .0f), new(s * .22f, -.02f, -.20f), .055f, .03f, new Material(Palette.Gold, Lift: -.12f))
                    .Part().Ball(new(s * .18f, -.02f, -.05f), .03f, Palette.Blood);
            var hand = Frame.World with { O = b.HandR.O };
            // a paper figure
            m.Part().At(hand).Limb(default, new(0, 0, -.06f), .012f, .012f, Palette.Wood)
                .Part(.02f).Box(new(0, 0, -.17f), new(.17f, .17f, .21f), new Material(Palette.Flame, Glow: .95f, Lift: .12f), round: .03f)
                .Part().Box(new(0, 0, -.055f), new(.18f, .18f, .03f), Palette.Blood).Box(new(0, 0, -.285f), new(.18f, .18f, .03f), Palette.Blood)
                .Anchor("lantern", new(0, 0, -.17f));
        }, size: .74f, gown: true)),
        Boy = Talks("Run~ Special",
            new("LostBoy", coat: new Material(Palette.Steel, Lift: -.08f), hair: new Material(Palette.Leather, Lift: -.05f), (m, b) => m.FlatCap(b, Palette.Felt), size: .74f)),
        Mother = Talks(new("FranticMother", coat: new Material(Palette.Felt, Lift: .04f), hair: new Material(Palette.Night, Lift: -.1f), (m, b) =>
        {
            // a shawl over the head
            m.Part(.05f).At(b.Head).Blob(new(0, -.04f, .02f), new(.21f, .19f, .21f), new Material(Palette.Blood, Lift: -.04f))
                .Limb(new(0, .05f, -.18f), new(0, .08f, -.24f), .13f, .09f, new Material(Palette.Blood, Lift: -.04f));
            m.Part(.02f).Blob(new(0, .08f, -.01f), new(.135f, .11f, .15f), Palette.Skin).Mark(new(.055f, .21f, .0f), Palette.Ink, 1, 2)
                .Mark(new(-.055f, .21f, .0f), Palette.Ink, 1, 2);
        }, size: .98f, gown: true)),
        Mourner = Acts("Basic IdleSpecial Talk~ IsDead Melee Rage", new("Mourner", coat: new(Palette.Night, Lift: .04f), new(Palette.Leather, Lift: -.02f), (m, b) =>
        {
            m.Part(.01f).At(b.Head.Turn(pitch: -.06f)).Cone(new(0, 0, .11f), new(0, 0, .13f), .25f, .23f, Black)
                .Part(.02f).Cone(new(0, 0, .13f), new(0, 0, .23f), .15f, .15f, Black).Part().Ball(new(.12f, .10f, .17f), .045f, Palette.Blood);
            // a raised veil
            m.Part(.02f).At(b.Head).Limb(new(-.13f, -.10f, .08f), new(-.15f, -.15f, -.26f), .06f, .04f, Black)
                .Limb(new(.13f, -.10f, .08f), new(.15f, -.15f, -.26f), .06f, .04f, Black);
            foreach (float s in (float[])[-1, 0, 1])
                m.Part().At(b.Held).Limb(new(0, .05f, -.06f), new(s * .07f, .10f, .20f), .014f, .014f, Palette.Moss)
                    .Ball(new(s * .07f, .10f, .22f), .045f, s == 0 ? White : Palette.Violet);
        }, size: .98f, gown: true, rages: "dare", falls: "crumple")),
        Caroller = Acts(clipNotes: "Basic IdleSpecial Talk~ IsDead Melee Rage", new("Caroller", coat: Black, hair: Grey, (m, b) =>
        {
            m.CoatTails(b, Black, hem: .20f, wide: .16f);
            m.Part(.02f).At(b.Head.Turn(pitch: -.05f)).Cone(new(0, 0, .11f), new(0, 0, .135f), .235f, .225f, new Material(Palette.Night, Gloss: .2f, Lift: -.04f))
                .Part(.01f).Cone(new(0, 0, .13f), new(0, 0, .40f), .145f, .155f, new Material(Palette.Night, Gloss: .2f, Lift: -.04f))
                .Part().Cone(new(0, 0, .14f), new(0, 0, .18f), .152f, .152f, Palette.Blood)
                .Part(.02f).Blob(new(0, 0, .41f), new(.14f, .14f, .035f), new Material(Palette.Snow, Lift: .1f));
            // a scarf, and a mouth that sings
            m.Part(.03f).At(b.Chest).Limb(new(-.11f, .05f, .13f), new(.11f, .05f, .13f), .065f, .065f, new Material(Palette.Blood, Lift: -.02f))
                .Limb(new(.09f, .13f, .10f), new(.10f, .17f, -.14f), .035f, .04f, new Material(Palette.Blood, Lift: -.02f))
                .Part().At(b.Head).Mark(new(0, .20f, -.09f), Palette.Ink, 2, 2);
            m.Part().At(b.Held).Box(new(0, .14f, .02f), new(.05f, .24f, .30f), new Material(Palette.Bone, Lift: .1f));
        }, size: 1.02f, strikes: "chop", rages: "chant", falls: "clutch")),
        CarolSinger = Acts("Basic IdleSpecial Talk~ IsDead Melee Rage", new("CarolSinger", coat: new(Palette.Teal, Lift: -.12f), new(Palette.Leather, Lift: -.02f),
            (m, b) =>
        {
            m.Part(.05f).At(b.Chest).Blob(new(0, .02f, .04f), new(.25f, .18f, .13f), new Material(Palette.Felt, Lift: .04f))
                .Part(.05f).At(b.Head).Blob(new(0, -.06f, .05f), new(.20f, .16f, .19f), new Material(Palette.Violet, Lift: -.1f))
                .Part(.02f).Limb(new(-.17f, .03f, -.08f), new(-.12f, .10f, .17f), .035f, .035f, new Material(Palette.Bone, Lift: .02f))
                .Limb(new(-.12f, .10f, .17f), new(.12f, .10f, .17f), .035f, .035f, new Material(Palette.Bone, Lift: .02f))
                .Limb(new(.12f, .10f, .17f), new(.17f, .03f, -.08f), .035f, .035f, new Material(Palette.Bone, Lift: .02f));
            m.Part().At(b.Head).Mark(new(0, .20f, -.09f), Palette.Ink, 2, 2).Part(.02f).Blob(new(0, -.08f, .22f), new(.13f, .10f, .04f), new Material(Palette.Snow, Lift: .1f))
                .Part().Ball(new(.0f, .14f, -.20f), .05f, Palette.Blood);
            m.Part(.04f).At(b.Held).Limb(new(0, .02f, 0), new(0, .20f, 0), .10f, .10f, new Material(Palette.Pale, Lift: -.02f)); // a muff
        }, size: .98f, gown: true, stance: Stance.Heavy, rest: new(HandR: new(.10f, .30f, -.22f), HandL: new(-.12f, .30f, -.22f), Aim: new(-1, 0, 0))
        {
            FootR = new(.08f, .02f, 0), FootL = new(-.08f, -.02f, 0),
        },
            strikes: "shove", rages: "howl", falls: "sit")),
        Buckled = Acts("Basic IdleSpecial Talk~ IsDead Melee Rage", new("Buckled", coat: new(Palette.Night, Lift: .02f), new(Palette.Leather, Lift: -.04f), (m, b) =>
        {
            Sunday(m, b);
            m.Part().At(b.Held).Limb(new(0, -.5f, 0), new(0, .62f, 0), .026f, .024f, Palette.Wood);
            foreach (float s in (float[])[-.07f, 0, .07f])
                m.Part().At(b.Held).Limb(new(s, .62f, 0), new(s * 1.1f, .84f, 0), .018f, .008f, Palette.Steel).Limb(new(s, .62f, 0), new(0, .60f, 0), .018f, .018f, Palette.Steel);
            // posing, one hand before his chest
        }, rest: new(HandR: new(.14f, .46f, -.16f), HandL: new(-.18f, -.22f, -.34f), Aim: new(0, .06f, 1))
        {
            FootR = new(.10f, .02f, 0), FootL = new(-.10f, -.02f, 0), Lean = -.08f, Nod = .06f,
        },
            stance: Stance.Heavy, strikes: "thrust", falls: "reach")),
        Goodman = Talks(new("Goodman", coat: new Material(Palette.Night, Lift: .02f), hair: new Material(Palette.Leather, Lift: -.04f), Sunday,
            // pointing
            rest: new(HandR: new(.10f, .20f, -.12f), HandL: new(-.06f, .58f, .06f), Aim: new(0, 1, 0))
            {
                FootR = new(.10f, -.14f, 0), FootL = new(-.10f, .14f, 0), Lean = .08f, Twist = -.15f,
            })),
        Musket = Acts("Basic IdleSpecial Talk~ IsDead Melee RangedAttack Rage", new("Musket", coat: new(Palette.Night, Lift: .02f), new(Palette.Leather, Lift: -.04f),
            (m, b) =>
        {
            Sunday(m, b);
            m.Rifle(b);
            // leaning on the gun
        }, stance: Stance.Rifle, rest: new(HandR: new(.08f, .44f, -.10f), HandL: new(-.06f, .46f, -.04f), Aim: new(0, .16f, -1))
        {
            FootR = new(.11f, -.16f, 0), FootL = new(-.11f, .04f, 0), Lean = .20f, Nod = .22f,
        }, rages: "stamp", falls: "dieback")),
        Goodwife = Acts("Basic IdleSpecial Talk~ IsDead Melee Rage", new("Goodwife", new(Palette.Leather, Lift: -.10f), new(Palette.Leather, Lift: -.04f), (m, b) =>
        {
            Apron(m, b, White);
            m.Part(.03f).At(b.Chest).Blob(new(0, .02f, .06f), new(.22f, .16f, .08f), White)
                .Part(.04f).At(b.Head).Blob(new(0, -.05f, .05f), new(.19f, .17f, .19f), White).Limb(new(-.16f, .03f, -.04f), new(.0f, .08f, .18f), .03f, .03f, White)
                .Limb(new(.16f, .03f, -.04f), new(.0f, .08f, .18f), .03f, .03f, White);
            // knitting
            m.Part(.04f).At(b.Chest).Limb(new(-.06f, .24f, -.16f), new(.10f, .24f, -.20f), .08f, .07f, new Material(Palette.Blood, Lift: -.02f))
                .Part().Limb(new(-.10f, .26f, -.06f), new(.06f, .32f, -.20f), .012f, .012f, Palette.Bone)
                .Part().Limb(new(.12f, .26f, -.06f), new(-.02f, .32f, -.20f), .012f, .012f, Palette.Bone);
            // a needle in the hand that strikes
            m.Part().At(b.Held).Limb(new(0, -.06f, 0), new(0, .34f, 0), .016f, .010f, new Material(Palette.Steel, Gloss: .4f, Lift: .16f))
                .Part().Ball(new(0, -.07f, 0), .026f, Palette.Blood);
            // a scarf that hangs to the floor
            Vector3 end = b.Pose.Dropped > 0 ? new(.10f, .40f, -.20f) : new(.04f, .46f, -.74f);
            m.Part(.02f).At(b.Chest).Limb(new(.04f, .34f, -.20f), end, .055f, .065f, new Material(Palette.Blood, Lift: .04f, Grain: p => Sin(p.Z * 60) > 0 ? .10f : -.06f));
        }, .98f, true, rest: new(HandR: new(.14f, .32f, -.14f), HandL: new(-.14f, .32f, -.14f), Aim: new(0, 1, .2f)) { Nod = .24f, Lean = .04f },
            strikes: "jab", rages: "dare", falls: "clutch")),
        Conductor = Talks(new("Conductor", coat: new Material(Palette.Night, Lift: .08f), hair: Grey, (m, b) =>
        {
            m.FlatCap(b, new Material(Palette.Night, Lift: .02f));
            m.Part().At(b.Head).Ball(new(0, .22f, .13f), .04f, Palette.Gold);
            m.Part().At(b.Chest).Limb(new(-.18f, .10f, .08f), new(.16f, .14f, -.20f), .022f, .022f, Palette.Leather)
                .Part().Box(new(.17f, .15f, -.28f), new(.20f, .10f, .16f), Palette.Leather).Part().Ball(new(.17f, .21f, -.26f), .025f, Palette.Gold);
            foreach (float z in (float[])[.0f, -.10f, -.20f]) m.Part().At(b.Chest).Ball(new(0, .165f, z), .024f, Palette.Gold);
        })),
        Porter = Acts(clipNotes: "Basic Rage=special", new("Porter", coat: new Material(Palette.Teal, Lift: -.16f), hair: Grey, (m, b) =>
        {
            m.FlatCap(b, new Material(Palette.Leather, Lift: -.08f));
            Apron(m, b, new Material(Palette.Leather, Lift: .02f));
            m.Part(.03f).At(b.Chest).Limb(new(-.22f, -.16f, .20f), new(.22f, -.16f, .20f), .14f, .14f, new Material(Palette.Khaki, Lift: -.04f)); // a sack across his shoulders
            m.Part().At(b.Chest).Box(new(-.09f, .17f, .0f), new(.09f, .03f, .07f), new Material(Palette.Gold, Gloss: .3f)); // his number
        })),
        Sister = Talks(new("Sister", coat: new Material(Palette.Blood, Lift: -.06f), hair: Grey, (m, b) => Bun(m, b, Grey), size: .96f, gown: true)),
        SisterWithUmbrella = Talks(new("SisterWithUmbrella", coat: new Material(Palette.Blood, Lift: -.06f), hair: Grey, (m, b) =>
        {
            Bun(m, b, Grey);
            // an umbrella, wide enough for two
            var top = b.HeldOrDropped(Frame.World with { O = b.Head.O + new Vector3(.16f, .10f, .50f) }, new(.85f, .10f, .30f), roll: 1.9f);
            Vector3 grip = b.Pose.Dropped > 0 ? top.Point(new(0, 0, -.42f)) : b.HandR.O;
            m.Part().LimbWorld(grip, top.Point(new(0, 0, .34f)), .016f, .016f, Palette.Wood).Part(.02f).At(top).Cone(new(0, 0, .10f), new(0, 0, .28f), .52f, .06f, Black);
            for (int i = 0; i < 8; i++) m.Part().Ball(new(.51f * Sin(i * PI / 4), .51f * Cos(i * PI / 4), .10f), .022f, Palette.Steel);
        }, size: .96f, gown: true)),
        // a double-barrelled gun and a bag
        Immaculata = Talks(new("Immaculata", coat: new Material(Palette.Night, Lift: -.02f), hair: Black, (m, b) =>
        {
            m.Part(.03f).At(b.Head).Blob(new(0, -.03f, .03f), new(.17f, .17f, .20f), White).Part(.03f).Blob(new(0, -.07f, .07f), new(.20f, .19f, .21f), Black)
                .Limb(new(0, -.17f, .02f), new(b.Pose.Drag.X, -.22f + b.Pose.Drag.Y * .4f, -.42f), .15f, .17f, Black);
            m.Part(.02f).At(b.Head).Limb(new(-.10f, .09f, -.17f), new(.10f, .09f, -.17f), .07f, .07f, White)
                .Part(.02f).At(b.Chest).Blob(new(0, .10f, .05f), new(.19f, .10f, .10f), White);
            m.Part().At(b.Chest).Limb(new(0, .19f, -.08f), new(0, .19f, -.24f), .022f, .022f, Palette.Gold)
                .Limb(new(-.05f, .19f, -.13f), new(.05f, .19f, -.13f), .022f, .022f, Palette.Gold);
            m.Shotgun(b);
        }, size: .98f, gown: true, stance: Stance.Rifle)),
        Pickman = Talks("Run~ Doll~=still", new("Pickman", coat: new Material(Palette.Teal, Lift: -.14f), hair: new Material(Palette.Night, Lift: -.02f), (m, b) =>
        {
            m.CoatTails(b, new Material(Palette.Teal, Lift: -.14f), hem: .18f, wide: .19f); // a smock with paint on it
            for (int i = 0; i < 7; i++)
                m.Part().At(b.Chest).Ball(new(-.12f + .04f * i, .15f, .02f - .07f * (i * 3 % 5)), .022f,
                    (i % 3) switch { 0 => Palette.Blood, 1 => Palette.Gold, _ => Palette.Bone });
            m.Part(.03f).At(b.Chest).Limb(new(-.10f, .08f, .12f), new(.11f, .08f, .12f), .06f, .06f, Palette.Blood)
                .Limb(new(.07f, .15f, .09f), new(.10f, .18f, -.10f), .035f, .03f, Palette.Blood);
            m.Part(.02f).At(b.Head.Turn(roll: .16f)).Blob(new(.03f, -.02f, .14f), new(.23f, .21f, .06f), new Material(Palette.Night, Lift: .05f))
                .Part().Ball(new(.03f, -.02f, .21f), .022f, Palette.Night);
            m.Part(.02f).At(b.Head).Limb(new(0, .18f, -.13f), new(0, .19f, -.22f), .035f, .01f, new Material(Palette.Night, Lift: -.02f)); // a small beard
            m.Part(.01f).At(b.HandL).Blob(new(0, .08f, .05f), new(.18f, .035f, .13f), new Material(Palette.Wood, Lift: .08f));
            foreach (var (x, z, paint) in new[] { (-.10f, .08f, Palette.Blood), (-.02f, .12f, Palette.Gold), (.07f, .10f, Palette.Teal), (.11f, .03f, Palette.Bone) })
                m.Part().At(b.HandL).Ball(new(x, .115f, z), .03f, paint);
            m.Part().At(b.Held).Limb(new(0, -.08f, 0), new(0, .24f, 0), .014f, .012f, Palette.Wood).Part().Limb(new(0, .24f, 0), new(0, .32f, 0), .026f, .008f, Palette.Blood);
        })),
        Archaeologist = Talks("Special", new("Archeaologist", coat: new Material(Palette.Khaki, Lift: .0f), hair: new Material(Palette.Leather, Lift: .02f), (m, b) =>
        {
            // a pith helmet
            m.Part(.02f).At(b.Head.Turn(pitch: -.16f)).Cone(new(0, 0, .12f), new(0, 0, .15f), .27f, .24f, new Material(Palette.Bone, Lift: -.04f))
                .Blob(new(0, 0, .15f), new(.20f, .21f, .15f), new Material(Palette.Bone, Lift: -.04f));
            Beard(m, b, new Material(Palette.Leather, Lift: .02f), .03f);
            m.Part().At(b.Held).Limb(new(0, -.06f, 0), new(0, .14f, 0), .022f, .022f, Palette.Wood).Part().Box(new(0, .18f, 0), new(.10f, .12f, .03f), Palette.Steel);
        })),
        Haddad = Talks("TurnLeft=special TurnRight=special", new("Haddad", coat: new Material(Palette.Violet, Lift: -.06f), hair: new Material(Palette.Night, Lift: -.1f), (m, b) =>
        {
            m.CoatTails(b, new Material(Palette.Violet, Lift: -.06f, Grain: p => (p.X + 9) % .11f < .05f ? .16f : 0), hem: .26f, Palette.Gold, wide: .17f);
            m.Part(.02f).At(b.Head).Cone(new(0, 0, .12f), new(.01f, -.01f, .34f), .15f, .12f, new Material(Palette.Blood, Lift: .04f))
                .Part().Limb(new(0, 0, .35f), new(.12f, .04f, .26f), .012f, .012f, Palette.Night).Ball(new(.13f, .05f, .23f), .03f, Palette.Night);
            m.Part(.02f).Limb(new(-.07f, .19f, -.07f), new(-.14f, .15f, -.04f), .022f, .008f, Palette.Night)
                .Limb(new(.07f, .19f, -.07f), new(.14f, .15f, -.04f), .022f, .008f, Palette.Night);
            var hand = Frame.World with { O = b.HandR.O }; // a lamp that is nearly out
            m.Part().At(hand).Limb(default, new(0, 0, -.08f), .012f, .012f, Palette.Gold).Part().Cone(new(0, 0, -.10f), new(0, 0, -.06f), .09f, .03f, Palette.Gold)
                .Part(.02f).Blob(new(0, 0, -.19f), new(.09f, .09f, .11f), new Material(Palette.Bone, Glow: 1, Lift: .3f))
                .Part().Cone(new(0, 0, -.32f), new(0, 0, -.28f), .07f, .09f, Palette.Gold);
        }, size: 1.02f)),
        Priest = Talks("Cast(OnCastEnd)", new("Priest", coat: new Material(Palette.Wood, Lift: .02f), hair: new Material(Palette.Wood, Lift: .02f), (m, b) =>
        {
            m.Hood(b, new Material(Palette.Wood, Lift: .02f), Palette.Moss[5]);
            foreach (float s in (float[])[-1, 1])
                m.Part(.02f).At(b.Head).Limb(new(s * .11f, -.02f, .13f), new(s * .27f, -.06f, .30f), .045f, .03f, Palette.Bone)
                    .Limb(new(s * .27f, -.06f, .30f), new(s * .22f, .04f, .42f), .03f, .01f, Palette.Bone);
        }, size: 1, gown: true, masked: true)),
        Spirit = Talks(new("Spirit", coat: new Material(Palette.Eerie, Glow: .55f, Lift: -.05f), hair: new Material(Palette.Eerie, Glow: .55f, Lift: .1f),
            (m, b) => Bun(m, b, new Material(Palette.Eerie, Glow: .55f, Lift: .1f)), size: 1.02f, gown: true, new Material(Palette.Eerie, Glow: .6f, Lift: .16f))),
        Piper = Talks(new("Piper", coat: new Material(Palette.Violet, Lift: -.14f), hair: new Material(Palette.Violet, Lift: -.14f), (m, b) =>
        {
            m.Hood(b, new Material(Palette.Violet, Lift: -.14f), Palette.Eerie[5]);
            m.Part().At(b.HeldOrDropped(b.Head, new(.45f, .20f, .20f))).Limb(new(0, .20f, -.10f), new(.03f, .52f, -.26f), .026f, .042f,
                new Material(Palette.Bone, Gloss: .2f)); // a flute
        }, size: 1.15f, gown: true, masked: true)),
        King = Talks("Open=cast ActiveIdle=special IsOpen~=idle", new("YellowKing", new Material(Palette.Gold, .05f, Lift: -.24f), new Material(Palette.Gold, .1f, Lift: -.06f),
            (m, b) =>
        {
            Material rag = new(Palette.Gold, Gloss: .05f, Lift: .07f),
                worn = new(Palette.Ochre, Gloss: .05f, Lift: .0f),
                crown = new(Palette.Gold, Gloss: .5f, Glow: .25f, Lift: .12f);
            for (int i = 0; i < 13; i++) // two torn robes, one over the other, in strips
            {
                float a = (i - 6) * .48f, x = Sin(a), y = Cos(a), length = .47f - .11f * (i * 5 % 3);
                Vector3 end = new(x * .27f + b.Pose.Drag.X * .6f, y * .26f + b.Pose.Drag.Y * .6f, -length);
                m.Part(.01f).At(b.Hips).Limb(new(x * .17f, y * .14f, .16f), end, .072f, .022f, i % 2 == 0 ? rag : worn);
            }
            foreach (int i in (int[])[-2, -1, 0, 1, 2])
                m.Part(.01f).At(b.Chest).Limb(new(i * .11f, -.12f, .08f), new(i * .15f, -.24f + b.Pose.Drag.Y * .5f, -.34f - .10f * Math.Abs(i % 2)), .08f, .02f,
                    i % 2 == 0 ? worn : rag);
            m.Part(.02f).At(b.Chest).Blob(new(0, .01f, .05f), new(.25f, .17f, .08f), rag);
            // a pale face without features
            m.Part(.05f).At(b.Head).Blob(new(0, -.04f, .01f), new(.20f, .19f, .21f), worn).Limb(new(0, -.04f, -.12f), new(0, -.08f, -.20f), .17f, .18f, worn)
                .Part(.02f).Blob(new(0, .10f, -.02f), new(.14f, .10f, .175f), new Material(Palette.Bone, Gloss: .2f, Lift: .18f));
            m.Mark(new(.05f, .215f, .02f), Palette.Ink, 1, 3).Mark(new(-.05f, .215f, .02f), Palette.Ink, 1, 3);
            for (int i = 0; i < 9; i++)
            {
                float a = i * 2 * PI / 9, x = Sin(a), y = Cos(a);
                m.Part().At(b.Head).Limb(new(x * .17f, y * .16f - .03f, .15f), new(x * .23f, y * .22f - .04f, .32f + (i % 2 == 0 ? .09f : 0)), .026f, .008f, crown);
            }
            m.Part().Cone(new(0, -.03f, .13f), new(0, -.03f, .175f), .20f, .205f, crown, flat: .95f);
        }, size: 1.35f, gown: true, masked: true, falls: "topple"));
}
