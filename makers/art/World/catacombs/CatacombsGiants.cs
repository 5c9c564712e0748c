/*
 * Models big props out of boxes, balls, limbs, cones and tubes, and turns them into sprites.
 * Giants() pairs each drawing method with a name; a drawing method hands Prop a lambda that fills
 * the model m, together with a picture size. In the models x runs sideways, z runs up from the
 * floor at 0, and a smaller y is nearer to the viewer, so faces, labels and marks have negative y.
 * At() sets the frame for what follows and stays in force until the next At(), so the order of
 * calls matters, and code that leaves a tilted frame returns to Frame.World.
 */
namespace Art.World;

/// <summary>Large things of single rooms in the catacombs.</summary>
public static partial class Catacombs
{
    /// <summary>
    /// The array is built anew on each call, and building it runs all eleven drawing methods.
    /// </summary>
    static (string, Sprite)[] Giants() =>
    [
        ("father_boiler", FatherBoiler()), ("great_carboy", GreatCarboy()), ("longest_guest", LongestGuest()), ("patient_man", PatientMan()), ("wax_professor", WaxProfessor()),
        ("standing_trolley", StandingTrolley()), ("bone_chandelier", BoneChandelier()), ("dead_letters", DeadLetters()),
        ("bed_of_state", BedOfState()), ("iron_banker", IronBanker()), ("ticket_roll", TicketRoll()),
    ];

    /// <summary>
    /// The dead figure lies along x, with its head at negative x and its feet at positive x. The
    /// posts, curtains and canopy are built round it afterwards, from the floor up.
    /// </summary>
    static Sprite BedOfState() => Prop(m =>
    {
        // Material takes its values in the order ramp, Gloss, Glow, Lift, Grain, which is why the
        // quilt can pass its Grain without a name. That Grain draws two sets of diagonal stitches,
        // 1 / 3.2 = .31 apart. The + 20 keeps the left side of % positive, because C# gives a
        // negative remainder for a negative number: at x + z = -.5 it yields 62.4 % 1 = .4, no
        // stitch, while without it -.6 would pass the < .12 test and count as one.
        Material ebony = new(Palette.Night, Gloss: .4f, Lift: -.16f),
            velvet = new(Palette.Violet, Gloss: .05f, Lift: -.14f, Grain: p => .10f * Sin(p.X * 34 + p.Y * 20)),
            fringe = new(Palette.Steel, Gloss: .4f, Lift: .08f),
            plume = new(Palette.Night, Lift: -.04f, Grain: p => .10f * Sin(p.Z * 46 + p.X * 30)),
            glow = new(Palette.Blood, Glow: .45f, Lift: -.02f, Grain: p => .08f * Sin(p.X * 20)),
            sheet = new(Palette.Pale, Gloss: .1f, Glow: .25f, Lift: .10f),
            quilt = new(Palette.Midnight, Gloss: .1f, Glow: .1f, Lift: .08f, p => (p.X + p.Z + 20) * 3.2f % 1 < .12f || (p.X - p.Z + 20) * 3.2f % 1 < .12f ? -.14f : 0),
            skin = new(Palette.Corpse, Glow: .2f, Lift: .16f);
        // The base is .60 high and centred at z = .30, so it stands on the floor. Its front is at
        // y = .1 - .75 = -.65, and the velvet panel at -.66 sticks out just enough to be seen.
        m.Part().Box(new(0, .1f, .30f), new(3.5f, 1.5f, .60f), ebony, round: .04f).Part().Box(new(0, -.66f, .30f), new(3.1f, .04f, .34f), velvet, round: .02f)
            .Part().Box(new(0, .80f, 1.9f), new(3.2f, .08f, 2.7f), glow, round: .02f);
        // a figure on its back, with a nightcap
        m.Part(.04f).Box(new(.14f, .02f, .74f), new(2.7f, 1.1f, .30f), sheet, round: .08f).Part(.05f).Blob(new(-1.02f, .10f, 1.02f), new(.44f, .36f, .19f), sheet);
        // The second blob is the feet: it rises at x = 1.24, at the far end from the head, and
        // shares the quilt's part so that the cover runs over it.
        m.Part(.10f).Blob(new(.26f, .06f, 1.04f), new(.86f, .40f, .34f), quilt).Blob(new(1.24f, .06f, 1.02f), new(.26f, .30f, .40f), quilt)
            .Box(new(.5f, -.06f, .84f), new(1.9f, 1.1f, .18f), quilt, round: .08f);
        // The short limb that points straight up from the head is the nose. The nightcap is a part
        // of its own, tapering away from the head to a pale bobble.
        m.Part(.04f).Ball(new(-.88f, .02f, 1.24f), .21f, skin).Limb(new(-.82f, -.04f, 1.40f), new(-.80f, -.06f, 1.56f), .07f, .05f, skin)
            .Part(.04f).Limb(new(-1.02f, .04f, 1.26f), new(-1.34f, -.02f, 1.16f), .20f, .08f, new Material(Palette.Blood, Gloss: .1f, Glow: .2f, Lift: .10f))
            .Ball(new(-1.42f, -.08f, 1.04f), .08f, sheet);
        // The closed eye and the mouth. The head reaches y = .02 - .21 = -.19, so marks at -.20
        // lie just in front of it; the last two numbers of a mark are its width and height.
        m.Mark(new(-.72f, -.20f, 1.32f), Palette.Ink, 2, 1).Mark(new(-.66f, -.20f, 1.22f), Palette.Ink, 2, 2);
        foreach (int side in (int[])[-1, 1])
        {
            foreach (float y in (float[])[.72f, -.58f])
            {
                // The posts end at 3.3, inside the canopy, whose box spans z = 3.21 to 3.47.
                m.Part().Limb(new(side * 1.66f, y, 0), new(side * 1.66f, y, 3.3f), .10f, .09f, ebony);
                // Beads from z = .7 to 2.9. Their radius of .125 must stay above the post's .10,
                // or they vanish inside it.
                for (int i = 0; i < 6; i++) m.Part().Ball(new(side * 1.66f, y, .7f + .44f * i), .125f, ebony);
            }
            // Each curtain is two limbs that meet at z = 1.9, where the radius shrinks from .27 to
            // about .12 and then widens again to .24. The fringe-coloured band sits on this waist
            // and looks like the tie that gathers it.
            m.Part(.03f).Limb(new(side * 1.44f, -.60f, 3.2f), new(side * 1.50f, -.62f, 1.9f), .27f, .13f, velvet)
                .Limb(new(side * 1.50f, -.62f, 1.9f), new(side * 1.46f, -.62f, .66f), .12f, .24f, velvet)
                .Part().Cone(new(side * 1.50f, -.62f, 1.84f), new(side * 1.50f, -.62f, 1.96f), .17f, .17f, fringe);
        }
        m.Part().Box(new(0, .08f, 3.34f), new(3.7f, 1.6f, .26f), ebony, round: .04f).Part(.10f).Blob(new(0, .14f, 3.44f), new(1.50f, .62f, .52f), velvet);
        // Nine scallops at steps of .39 run from x = -1.56 to 1.56, so they are centred on the
        // canopy; a change to the count needs a new start or step.
        for (int i = 0; i < 9; i++)
            m.Part(.02f).Blob(new(-1.56f + .39f * i, -.74f, 3.18f), new(.22f, .07f, .19f), velvet).Part().Ball(new(-1.56f + .39f * i, -.80f, 2.98f), .05f, fringe);
        foreach (var (x, y, z) in ((float, float, float)[])[(-1.66f, -.58f, 3.5f), (1.66f, -.58f, 3.5f), (0, .1f, 3.92f)]) // ostrich feathers
            for (int i = 0; i < 5; i++)
            {
                // Leans run from -.30 to .30 across the five feathers, with the middle one
                // upright.
                float lean = (i - 2) * .15f;
                // The first limb rises .78 for the middle feather and .58 for the outer two. The
                // second starts exactly where the first ends and droops by .06; its extra .10 in x
                // bends even the upright feather over to one side. The -.02f * i puts each feather
                // a little in front of the one before.
                m.Part(.01f).Limb(new(x, y, z), new(x + lean, y - .02f * i, z + .78f - .10f * Abs(i - 2)), .05f, .12f, plume)
                    .Limb(new(x + lean, y - .02f * i, z + .78f - .10f * Abs(i - 2)), new(x + lean * 1.5f + .10f, y - .02f * i, z + .72f - .10f * Abs(i - 2)), .11f, .05f, plume);
            }
        // his slippers
        foreach (float x in (float[])[-.30f, .10f]) m.Part(.02f).Limb(new(x, -1.02f, .07f), new(x + .06f, -1.24f, .05f), .10f, .09f, new Material(Palette.Blood, Lift: .04f));
    }, size: 320);

    /// <summary>
    /// A half figure on an iron chest. The coat starts at z = 1.22 - .92 = .30, below the chest's
    /// top at .52, so the body seems to grow out of it and needs no legs.
    /// </summary>
    static Sprite IronBanker() => Prop(m =>
    {
        Material coat = new(Palette.Night, Gloss: .35f, Lift: -.08f, Grain: Workshop.Worn),
            waistcoat = new(Palette.Blood, Gloss: .3f, Lift: -.04f, Grain: Workshop.Worn),
            face = new(Palette.Bone, Gloss: .35f, Lift: -.04f, Grain: Workshop.Worn),
            hat = new(Palette.Night, Gloss: .5f, Lift: -.14f);
        m.Part().Box(new(0, .1f, .26f), new(2.6f, 1.5f, .52f), Iron, round: .05f).Part().Box(new(0, -.68f, .28f), new(1.5f, .05f, .24f), Brass, round: .01f);
        // A row of seven marks on the brass plate, like lettering. The narrow one, i == 3, falls
        // at x = 0, the middle.
        for (int i = 0; i < 7; i++) m.Mark(new(-.54f + .18f * i, -.74f, .28f), Palette.Ink, i == 3 ? 1 : 3, 3);
        foreach (float x in (float[])[-1.16f, 1.16f]) m.Part().Ball(new(x, -.66f, .28f), .07f, Brass);
        m.Part(.14f).Blob(new(0, .10f, 1.22f), new(1.02f, .64f, .92f), coat).Part(.05f).Blob(new(0, -.34f, 1.10f), new(.54f, .28f, .74f), waistcoat);
        // The buttons move back by .04 as they go up, because the belly curves away from the
        // viewer above its widest point.
        for (int i = 0; i < 3; i++) m.Part().Ball(new(0, -.64f + .04f * i, .78f + .30f * i), .065f, Brass);
        m.Part().Tube([new(-.40f, -.58f, .92f), new(-.14f, -.70f, .74f), new(.20f, -.70f, .74f), new(.46f, -.54f, .94f)], .03f, .03f, Brass);
        m.Part(.03f).Limb(new(-.20f, -.60f, 1.74f), new(.20f, -.60f, 1.74f), .10f, .10f, Brass); // his tie
        m.Part(.10f).Blob(new(0, -.06f, 2.58f), new(.62f, .50f, .60f), face).Blob(new(0, -.16f, 2.10f), new(.52f, .44f, .34f), face);
        // The dark blob has to be there before the teeth make sense: its front is at y = -.70 and
        // the teeth reach -.705, so they stand barely out of it.
        m.Part(.02f).Blob(new(0, -.56f, 2.12f), new(.37f, .14f, .23f), Dark); // the counter
        // The upper teeth end at z = 2.225 and the lower ones begin at 1.99, which leaves the
        // mouth open between them. The lower row is narrower, and its fourth tooth is brass.
        for (int i = 0; i < 5; i++)
            m.Part().Box(new(-.24f + .12f * i, -.68f, 2.27f), new(.10f, .05f, .09f), Bone, round: .01f)
                .Part().Box(new(-.20f + .10f * i, -.68f, 1.95f), new(.08f, .05f, .08f), i == 3 ? Brass : Bone, round: .01f);
        foreach (int side in (int[])[-1, 1])
        {
            // a moustache
            m.Part(.03f).Limb(new(side * .04f, -.64f, 2.44f), new(side * .50f, -.54f, 2.38f), .10f, .05f, coat)
                .Limb(new(side * .50f, -.54f, 2.38f), new(side * .68f, -.46f, 2.58f), .045f, .02f, coat);
            // The unnamed .2f is Lift, the fourth value of Material. The pupils sit at .20 while
            // the eyeballs sit at .24, so both look slightly inward.
            m.Part().Ball(new(side * .24f, -.48f, 2.78f), .13f, new Material(Palette.Bone, Gloss: .5f, Glow: .3f, .2f)).Mark(new(side * .20f, -.64f, 2.76f), Palette.Ink, 2, 3);
        }
        // A monocle ring round the eye at x = .24. Twelve steps of 30 degrees make a circle, and
        // the thirteenth point repeats the first to close it; with twelve points a gap would
        // remain.
        m.Part().Tube([.. Enumerable.Range(0, 13).Select(i => new Vector3(.24f + .19f * Sin(i * PI / 6), -.62f, 2.78f + .19f * Cos(i * PI / 6)))], .03f, .03f, Brass);
        // The band has to be wider than the crown it wraps: the crown is about .523 to .536 across
        // that stretch, the band .545 to .55. Both use the same flat value, so the margin holds
        // all the way round. The dark slit lies on top of the crown.
        m.Part(.02f).Cone(new(0, .06f, 3.02f), new(0, .06f, 3.09f), .74f, .76f, hat, flat: .74f, round: .03f)
            .Part(.03f).Cone(new(0, .06f, 3.06f), new(0, .06f, 3.80f), .52f, .58f, hat, flat: .88f, round: .03f)
            .Part().Cone(new(0, .06f, 3.10f), new(0, .06f, 3.26f), .545f, .55f, waistcoat, flat: .88f).Part().Box(new(0, .06f, 3.83f), new(.62f, .10f, .03f), Dark, round: 0);
        // the left hand on the heart, something in the right one
        m.Part(.06f).Limb(new(.84f, .02f, 1.64f), new(1.12f, -.30f, 1.06f), .27f, .22f, coat).Limb(new(1.12f, -.30f, 1.06f), new(.62f, -.64f, 1.24f), .21f, .16f, coat)
            .Part(.04f).Blob(new(.46f, -.72f, 1.30f), new(.20f, .10f, .15f), face);
        // This arm reaches out and ends in a flat, upturned palm whose top is at z = 1.62 + .09 =
        // 1.71.
        m.Part(.06f).Limb(new(-.84f, .02f, 1.64f), new(-1.30f, -.34f, 1.22f), .27f, .22f, coat).Limb(new(-1.30f, -.34f, 1.22f), new(-1.36f, -.86f, 1.50f), .21f, .16f, coat)
            .Part().Cone(new(-1.36f, -.84f, 1.48f), new(-1.36f, -.94f, 1.54f), .20f, .20f, Brass)
            .Part(.04f).Blob(new(-1.34f, -1.04f, 1.62f), new(.33f, .26f, .09f), face);
        // Placed at z = 1.72, just above the palm, so moving the hand means moving this point too.
        Workshop.SkullAt(m, new(-1.34f, -1.02f, 1.72f), 1.5f, .4f);
    }, size: 300);

    /// <summary>
    /// The finished picture from Prop goes through Workshop.FadeUp as well. The stovepipe, which
    /// runs up to z = 4.1, is the highest thing in the model.
    /// </summary>
    static Sprite FatherBoiler() => Workshop.FadeUp(Prop(m =>
    {
        // The noise is sampled at 20 per unit across and 13 per unit up, so the blotches come out
        // taller than they are wide. The + 90 keeps both coordinates positive over the whole
        // boiler.
        Material plate = new(Palette.Steel, Gloss: .05f, Lift: -.32f, Grain: p => Surface.Noise(p.X * 20 + 90, p.Z * 13 + 90, 9, 4) > .68f ? -.09f : 0),
            rust = new(Palette.Leather, Lift: -.04f, Grain: Workshop.Worn),
            coals = new(Palette.Flame, Glow: 1, Lift: .04f);
        // The drum is a very fat, short limb along y, and the box beneath gives it a flat footing
        // at z = 0.
        m.Part(.05f).Limb(new(0, 0, 1.28f), new(0, .3f, 1.28f), 1.26f, 1.22f, plate).Box(new(0, .1f, .50f), new(2.0f, 1.6f, 1.0f), plate, round: .10f);
        foreach (int side in (int[])[-1, 1]) // two dials
        {
            // Everything on a dial is placed relative to this point, so moving it moves rim, face,
            // ticks, needle and brow together.
            Vector3 eye = new(side * .47f, -1.10f, 1.72f);
            m.Part().Cone(eye + new Vector3(0, .22f, 0), eye, .31f, .31f, Brass)
                .Part().Cone(eye, eye - new Vector3(0, .04f, 0), .235f, .235f, new Material(Palette.Bone, Glow: .55f, Lift: .06f));
            // Five ticks from 0 to 180 degrees, on the upper half of the dial. They are at y - .08
            // because the face itself reaches y - .04.
            for (int i = 0; i < 5; i++) m.Mark(eye + new Vector3(.17f * Cos(PI * i / 4), -.08f, .17f * Sin(PI * i / 4)), Palette.Ink);
            // Multiplying by -side mirrors the needle, so both dials squint toward the middle.
            m.Mark(eye + new Vector3(-side * .04f, -.09f, -.02f), Palette.Blood[3], 2, 3);
            // The outer end is at .42 above the dial and the inner end at .26, which gives the
            // boiler a frown.
            m.Part(.02f).Limb(eye + new Vector3(side * .34f, -.02f, .42f), eye + new Vector3(-side * .24f, -.06f, .26f), .07f, .06f, rust); // pipes above them, like brows
        }
        m.Part(.02f).Limb(new(0, -1.16f, 1.46f), new(0, -1.34f, 1.40f), .10f, .10f, rust).Part().Cone(new(0, -1.36f, 1.44f), new(0, -1.36f, 1.16f), .07f, .09f, rust)
            .Part().Limb(new(-.17f, -1.36f, 1.54f), new(.17f, -1.36f, 1.54f), .04f, .04f, Brass);
        // The coals reach y = -1.24 and the iron frame -1.22, so the glow shows in front of the
        // frame instead of being buried in it.
        m.Part().Box(new(0, -1.0f, .72f), new(1.62f, .44f, .66f), Iron, round: .16f).Part().Box(new(0, -1.21f, .72f), new(1.36f, .06f, .46f), coals, round: .12f);
        // The upper teeth hang from z = .95, the top edge of the coals. i % 2 makes every other
        // one .05 longer.
        for (int i = 0; i < 8; i++) m.Part().Limb(new(-.56f + .16f * i, -1.27f, .95f), new(-.56f + .16f * i, -1.27f, .76f - .05f * (i % 2)), .06f, .025f, Iron);
        // Seven lower teeth start .08 further in, half a step, so each points at a gap between two
        // upper ones. They stop at .64, short of the longest upper tooth at .71.
        for (int i = 0; i < 7; i++) m.Part().Limb(new(-.48f + .16f * i, -1.27f, .49f), new(-.48f + .16f * i, -1.27f, .64f), .055f, .02f, Iron);
        for (int i = 0; i < 13; i++) m.Mark(new(1.16f * Cos(PI * (i - .5f) / 12), -1.02f, 1.30f + 1.16f * Sin(PI * (i - .5f) / 12)), Palette.Steel[3], 1, 1);
        foreach (int side in (int[])[-1, 1])
            m.Part(.03f).Tube([new(side * 1.0f, -.2f, 1.7f), new(side * 1.52f, -.4f, 1.86f), new(side * 1.60f, -.5f, 1.3f), new(side * 1.56f, -.6f, .08f)], .15f, .15f, rust)
                .Part().Cone(new(side * 1.59f, -.53f, .92f), new(side * 1.59f, -.53f, 1.06f), .22f, .22f, Brass)
                .Part().Cone(new(side * 1.56f, -.6f, 0), new(side * 1.56f, -.6f, .10f), .26f, .24f, Iron);
        // The pipe starts at 2.5, inside the cone that ends at 2.62, so no gap shows at the joint.
        m.Part().Cone(new(0, .3f, 2.3f), new(0, .3f, 2.62f), .50f, .36f, plate).Part().Limb(new(0, .3f, 2.5f), new(0, .3f, 4.1f), .27f, .27f, rust)
            .Part().Cone(new(0, .3f, 3.1f), new(0, .3f, 3.22f), .33f, .33f, Iron);
        for (int i = 0; i < 16; i++)
        {
            // The second argument of Hash picks a separate value for place, depth and size of the
            // same lump, so they don't vary together. Taking off .5 centres the heap on x = 0.
            float x = (Surface.Hash(i, 1) - .5f) * 1.3f, size = .10f + .07f * Surface.Hash(i, 3);
            // The heap is higher in the middle: a lump at x = 0 is raised to z = .13, while from
            // .5 outward Max holds it at .05. i % 7 == 1 picks lumps 1, 8 and 15 as live embers.
            m.Part()
                .Blob(new(x + .1f, -1.42f - .26f * Surface.Hash(i, 2), .05f + .16f * Max(0, .5f - Abs(x))), new(size, size * .9f, size * .8f),
                    i % 7 == 1 ? new Material(Palette.Flame, Glow: .8f, Lift: -.24f) : new Material(Palette.Night, Gloss: .2f, Lift: -.30f));
        }
    }, size: 256), rows: 26);

    static Sprite GreatCarboy() => Prop(m =>
    {
        // Sets the height of the glass shoulder, centred at Level + .06 = 2.42. The neck starts at
        // a fixed 2.6 and the brew has its own numbers, so neither follows a change here.
        const float Level = 2.36f;
        // The wicker's Grain multiplies a wave up the side by a wave round it. The product changes
        // sign whenever either wave does, which gives the checkered weave.
        Material glass = new(Palette.Teal, Gloss: .6f, Glow: .10f, Lift: -.30f),
            brew = new(Palette.Moss, Gloss: .35f, Glow: .30f, Lift: -.24f, p => Surface.Noise(p.X * 14 + 90, p.Z * 14 + 90, 9, 3) > .64f ? .07f : 0),
            pale = new(Palette.Corpse, Glow: .42f, Lift: .05f),
            dim = new(Palette.Corpse, Glow: .3f, Lift: -.22f),
            wicker = new(Palette.Leather, Lift: -.20f, Grain: p => Sin(p.Z * 34) * Sin(Atan2(p.Y, p.X) * 22) > 0 ? .06f : -.12f);
        // The brew's front is at y = -1.10. The man is not seen through it: his face and hands are
        // modelled to bulge out of this surface.
        m.Part(.10f).Blob(new(0, 0, 1.44f), new(1.26f, 1.10f, 1.34f), brew);
        m.Part(.10f).Blob(new(0, 0, Level + .06f), new(.92f, .80f, .50f), glass).Limb(new(0, 0, 2.6f), new(0, 0, 3.24f), .36f, .25f, glass);
        m.Part().Cone(new(0, 0, 3.2f), new(0, 0, 3.34f), .33f, .33f, glass).Part().Cone(new(0, 0, 3.30f), new(0, 0, 3.58f), .20f, .25f, Oak)
            .Part(.02f).Blob(new(0, -.02f, 3.58f), new(.27f, .25f, .09f), new Material(Palette.Blood, Gloss: .3f, Lift: -.12f));
        // The rim is wider than the basket's top, 1.31 against 1.24, and overlaps it from z = .60
        // to .62. Its last two values are flat and round, passed by position.
        m.Part().Cone(new(0, 0, 0), new(0, 0, .62f), .98f, 1.24f, wicker, flat: .9f, round: .04f)
            .Part()
            .Cone(new(0, 0, .60f), new(0, 0, .74f), 1.31f, 1.33f, new Material(Palette.Leather, Lift: -.10f, Grain: p => Sin(Atan2(p.Y, p.X) * 40) > 0 ? .05f : -.12f), .9f, .04f);
        foreach (int side in (int[])[-1, 1])
            m.Part(.02f).Tube([new(side * 1.24f, -.1f, .66f), new(side * 1.52f, -.1f, .82f), new(side * 1.46f, -.1f, 1.06f), new(side * 1.24f, -.1f, 1.12f)], .07f, .07f, wicker);
        // he looks out: a bald head, and two hands flat on the glass
        m.Part(.16f).Blob(new(0, -.96f, 1.02f), new(.52f, .22f, .30f), dim)
            .Part(.09f).Blob(new(0, -1.12f, 1.82f), new(.36f, .20f, .38f), pale).Blob(new(0, -1.18f, 1.50f), new(.25f, .16f, .20f), pale);
        // Eyes at -.14 and .16 and the mouth at .01 share one centre line. The face reaches y =
        // -1.32, so the marks lie in front of it at -1.4.
        m.Mark(new(-.14f, -1.4f, 1.76f), Palette.Ink, 4, 4).Mark(new(.16f, -1.4f, 1.76f), Palette.Ink, 4, 4).Mark(new(.01f, -1.4f, 1.42f), Palette.Ink, 4, 5);
        foreach (int side in (int[])[-1, 1])
        {
            // Adding .10f * side sets one hand at z = 1.46 and the other at 1.26, so that he
            // doesn't look like a mirror image.
            Vector3 palm = new(side * .74f, -1.02f, 1.36f + .10f * side);
            m.Part(.06f).Limb(palm, new(side * .44f, -.98f, .96f), .10f, .12f, dim).Part(.03f).Blob(palm, new(.19f, .12f, .19f), pale);
            // The fingers spread from .26 wide at the palm to .42 at the tips. Abs(i - 1.5f) makes
            // the middle two reach .40 and the outer two .36. No new Part() is begun, so they
            // belong to the palm's part.
            for (int i = 0; i < 4; i++)
                m.Limb(palm + new Vector3(-.13f + .087f * i, -.02f, .10f), palm + new Vector3(-.21f + .14f * i, .0f, .42f - .04f * Abs(i - 1.5f)), .055f, .045f, pale);
            // The thumb goes toward -side, which is inward on both hands.
            m.Limb(palm + new Vector3(-side * .12f, -.02f, -.02f), palm + new Vector3(-side * .28f, -.03f, .10f), .05f, .04f, pale);
        }
        m.Part().Box(new(.0f, -1.32f, .40f), new(.62f, .06f, .30f), Enamel, round: .02f);
        for (int i = 0; i < 4; i++) m.Mark(new(-.18f + .12f * i, -1.38f, .42f), Palette.Ink, i == 3 ? 3 : 2, i % 2 == 0 ? 4 : 3);
        m.Mark(new(-.66f, -.80f, 2.34f), Palette.Jade[4], 2, 6).Mark(new(-.80f, -.8f, 2.06f), Palette.Jade[3], 2, 3);
    }, size: 224);

    /// <summary>Draws a giant's feet under a sheet.</summary>
    static Sprite LongestGuest() => Prop(m =>
    {
        // The inner sine bends the sheet's folds as they run back along y, by up to 2 / 9 = .22
        // sideways, so they are not straight stripes.
        Material skin = new(Palette.Corpse, Gloss: .1f, Lift: .05f), sheet = new(Palette.Snow, Gloss: .05f, Lift: -.06f, Grain: p => .06f * Sin(p.X * 9 + 2 * Sin(p.Y * 4)));
        // The casters have radius .13 round an axle at z = .12, so they just reach the floor.
        foreach (float y in (float[])[.0f, 1.7f])
            foreach (float x in (float[])[-1.05f, 1.05f])
                m.Part().Limb(new(x, y, .1f), new(x, y, .62f), .07f, .07f, Zinc).Part().Cone(new(x, y - .05f, .12f), new(x, y + .05f, .12f), .13f, .13f, Dark);
        m.Part().Box(new(0, .95f, .66f), new(2.7f, 2.5f, .12f), Zinc, round: .03f);
        // Two long blobs are the legs, and the wide one behind them the body. They form one part
        // so that the sheet lies over all three as one cloth.
        m.Part(.22f).Blob(new(-.50f, .9f, .98f), new(.52f, 1.2f, .46f), sheet).Blob(new(.50f, .9f, .98f), new(.52f, 1.2f, .46f), sheet)
            .Blob(new(0, 1.8f, 1.16f), new(1.12f, .7f, .66f), sheet);
        m.Part(.05f).Box(new(0, .40f, .74f), new(2.6f, .9f, .16f), sheet, round: .05f);
        // The hem hangs from the sheet's front edge. i % 3 ends the folds at z = .34, .43 or .52,
        // which keeps the edge ragged.
        for (int i = 0; i < 8; i++) m.Part(.02f).Limb(new(-1.2f + .345f * i, -.06f, .74f), new(-1.19f + .34f * i, -.09f, .34f + .09f * (i % 3)), .13f, .05f, sheet);
        foreach (int side in (int[])[-1, 1]) // two soles, as high as a man
        {
            float x = side * .56f;
            // Each foot is built in its own frame, with the heel near 0 and the toes at the top;
            // side mirrors the lean. The loop leaves the second foot's frame in force.
            m.At(Frame.World.Move(x, -.16f, .8f).Turn(pitch: -.10f, roll: side * .13f));
            // Heel, arch and ball of the foot, from the bottom up. The arch is the narrowest and
            // is moved outward by .06, so the hollow is on the inner side.
            m.Part(.14f).Blob(new(0, 0, .30f), new(.31f, .26f, .32f), skin).Blob(new(side * .06f, .04f, .78f), new(.27f, .20f, .36f), skin)
                .Blob(new(0, 0, 1.22f), new(.43f, .22f, .32f), skin);
            for (int i = 0; i < 5; i++)
            {
                // Toe 0 is the big one, at -side * .32 on the inner edge; toe 4 comes out at side
                // * .34 on the outer edge. Sizes go from .175 to .113 and then down to .077.
                float out_ = -side * (.32f - .165f * i), size = i == 0 ? .175f : .125f - .012f * i;
                // The drop grows with the square of i, so the toes curve down: 0, .02, .09, .20
                // and .36 below the first.
                m.Part(.02f).Blob(new(out_, -.03f, 1.62f - .045f * i * i * .5f), new(size, size, size * 1.15f), skin);
            }
            m.Mark(new(side * .02f, -.3f, 1.02f), Palette.Corpse[2], 8, 1).Mark(new(side * .05f, -.3f, .62f), Palette.Corpse[2], 6, 1)
                .Mark(new(0, -.3f, .14f), Palette.Corpse[2], 5, 1);
        }
        // Back to world coordinates first, or the string would be drawn in the second foot's
        // frame. It runs from the big toe of the foot at negative x to the top of the tag.
        m.At(Frame.World).Part().Tube([new(-.30f, -.34f, 2.40f), new(-.16f, -.52f, 2.0f), new(-.02f, -.60f, 1.56f)], .022f, .022f, new Material(Palette.Blood, Lift: .1f));
        // This frame also holds for the writing below, whose heights are measured from the middle
        // of the tag. The with expression makes a changed copy, so the shared Enamel keeps its own
        // Lift.
        m.At(Frame.World.Move(.0f, -.66f, 1.28f).Turn(roll: .10f))
            .Part().Box(default, new(.50f, .04f, .62f), Enamel with { Lift = .04f }, round: .03f).Mark(new(0, -.06f, .23f), Palette.Blood[3], 2, 2);
        // Four lines of writing: the first is thicker, like a heading, and the last is shorter.
        for (int i = 0; i < 4; i++) m.Mark(new(-.02f, -.06f, .10f - .11f * i), Palette.Ink, i == 3 ? 5 : 9, i == 0 ? 2 : 1);
    }, size: 224);

    /// <summary>Draws a giant on a bench, with ticket 13.</summary>
    static Sprite PatientMan() => Prop(m =>
    {
        // The coat's checks have seven lines to a unit in x and z. The + 60 keeps the remainder
        // positive for negative x, and where two lines cross the x test comes first, so -.08 wins.
        Material coat = new(Palette.Leather, Gloss: .05f, Lift: -.06f, Grain: p => (p.X * 7 + 60) % 1 < .12f ? -.08f : (p.Z * 7 + 60) % 1 < .12f ? -.06f : 0),
            trousers = new(Palette.Night, Lift: -.06f),
            felt = new(Palette.Felt, Gloss: .1f, Lift: -.06f),
            web = new(Palette.Pale, Lift: .06f);
        m.Part().Box(new(0, .20f, .44f), new(2.7f, .62f, .14f), Oak, round: .02f).Part().Box(new(0, .52f, 1.0f), new(2.7f, .10f, .30f), Oak, round: .02f);
        foreach (float x in (float[])[-1.2f, 1.2f]) m.Part().Limb(new(x, .3f, 0), new(x, .5f, 1.1f), .07f, .06f, Iron).Part().Limb(new(x, 0, 0), new(x, 0, .42f), .07f, .06f, Iron);
        foreach (int side in (int[])[-1, 1])
        {
            Vector3 hip = new(side * .30f, .05f, .72f), knee = new(side * .52f, -.82f, 1.16f), ankle = new(side * .46f, -.90f, .16f);
            // The trousers stop at 60 percent of the shin, and the bone starts at 50 percent, so
            // its upper end is hidden inside the cloth and no gap shows.
            m.Part(.03f).Limb(hip, knee, .26f, .21f, trousers).Limb(knee, Lerp(knee, ankle, .6f), .20f, .16f, trousers)
                .Part(.02f).Limb(Lerp(knee, ankle, .5f), ankle, .075f, .07f, Bone);
            m.Part(.04f).Blob(new(side * .47f, -1.06f, .12f), new(.17f, .34f, .13f), new Material(Palette.Night, Gloss: .25f, Lift: -.22f));
        }
        m.Part(.12f).Blob(new(0, .14f, 1.30f), new(.62f, .40f, .74f), coat).Blob(new(0, .10f, 1.82f), new(.74f, .36f, .34f), coat);
        m.Part().Box(new(0, -.27f, 1.62f), new(.26f, .10f, .62f), Enamel, round: .03f)
            .Part().Limb(new(0, -.34f, 1.86f), new(.02f, -.36f, 1.36f), .06f, .09f, new Material(Palette.Blood, Lift: -.04f));
        Workshop.SkullAt(m, new(.06f, -.24f, 2.12f), 3.6f, .2f);
        m.Mark(new(-.10f, -.9f, 2.08f), Palette.Bone[1], 1, 3).Mark(new(.02f, -.9f, 2.08f), Palette.Bone[1], 1, 3).Mark(new(.14f, -.9f, 2.08f), Palette.Bone[1], 1, 3)
            .Mark(new(.24f, -.9f, 2.08f), Palette.Bone[1], 1, 3);
        // The sockets lie evenly about x = .06, the skull's own centre. The glowing points are .02
        // nearer than the ink, so they sit on top of it.
        foreach (float x in (float[])[-.13f, .25f]) m.Mark(new(x, -.74f, 2.46f), Palette.Ink, 5, 5).Mark(new(x, -.76f, 2.46f), Palette.Eerie[3], 1, 1, glow: 1);
        // The hat is built round its own origin above the skull, so it can be tilted as a whole.
        // The chain ends in Frame.World because the arms below use world coordinates.
        m.At(Frame.World.Move(.06f, .0f, 2.80f).Turn(pitch: -.22f, roll: .10f)).Part(.03f).Cone(default, new(0, 0, .06f), .56f, .54f, felt)
            .Part(.05f).Blob(new(0, .02f, .16f), new(.40f, .38f, .32f), felt)
            .Part().Cone(new(0, .02f, .06f), new(0, .02f, .18f), .41f, .41f, new Material(Palette.Blood, Lift: -.14f)).At(Frame.World);
        foreach (int side in (int[])[-1, 1])
        {
            Vector3 elbow = new(side * .92f, -.20f, 1.24f), hand = new(side * .34f, -.98f, 1.46f);
            m.Part(.03f).Limb(new(side * .66f, .06f, 1.86f), elbow, .20f, .17f, coat).Limb(elbow, Lerp(elbow, hand, .7f), .17f, .14f, coat);
            m.Part(.02f).Ball(hand, .10f, Bone);
            // The fingers reach inward to x = .13 to .28 and end at y = -1.08, behind the ticket
            // at -1.14, so they hold it from the back.
            for (int i = 0; i < 4; i++) m.Limb(hand, hand + new Vector3(-side * (.06f + .05f * i), -.10f, .10f - .06f * i), .035f, .03f, Bone);
        }
        m.Part().Box(new(.0f, -1.14f, 1.56f), new(.56f, .03f, .42f), Enamel with { Lift = .08f, Glow = .25f }, round: .02f); // 13
        // The first bar is the 1. Three short bars and the tall one at their right end make the 3.
        m.Mark(new(-.10f, -1.2f, 1.57f), Palette.Ink, 2, 7).Mark(new(.09f, -1.2f, 1.665f), Palette.Ink, 4, 2).Mark(new(.09f, -1.2f, 1.57f), Palette.Ink, 4, 1)
            .Mark(new(.09f, -1.2f, 1.475f), Palette.Ink, 4, 2).Mark(new(.15f, -1.2f, 1.57f), Palette.Ink, 2, 7);
        foreach (var (a, b) in ((Vector3, Vector3)[])[(new(-.94f, -.2f, 1.2f), new(-1.3f, .4f, .5f)), (new(.66f, .0f, 2.3f), new(1.3f, .5f, 1.1f)),
            (new(.8f, -.1f, 1.9f), new(1.25f, .5f, 1.0f))])
            m.Part().Limb(a, b, .012f, .012f, web);
    }, size: 224);

    /// <summary>Draws a giant head of wax, opened down to the brain.</summary>
    static Sprite WaxProfessor() => Prop(m =>
    {
        // The brain's Grain bends its stripes with a second sine along y, so the furrows wander
        // instead of running straight.
        Material skin = new(Palette.Skin, Gloss: .25f, Lift: -.02f),
            flesh = new(Palette.Blood, Gloss: .25f, Lift: .10f, Grain: p => Sin(p.Z * 40 + p.X * 22) > .2f ? -.11f : .02f),
            brain = new(Palette.Pale, Gloss: .3f, Lift: .03f, Grain: p => Sin(p.X * 25 + 3 * Sin(p.Y * 17)) > .55f ? -.20f : 0);
        m.Part().Cone(new(0, 0, 0), new(0, 0, .44f), .98f, .86f, Oak, flat: .8f, round: .03f)
            .Part().Cone(new(0, 0, .42f), new(0, 0, .52f), .98f, .98f, new Material(Palette.Wood, Lift: -.02f), flat: .8f, round: .02f)
            .Part().Box(new(0, -.76f, .22f), new(.7f, .08f, .20f), Brass, round: .01f);
        // The whole half of the head, at negative x. It is slightly larger than the opened half,
        // .72 against .70 in y, so the skin stands a little proud of the flesh where the two
        // overlap.
        m.Part(.10f).Limb(new(-.10f, .1f, .5f), new(-.10f, .1f, 1.1f), .42f, .38f, skin).Blob(new(-.30f, .10f, 1.72f), new(.56f, .72f, .86f), skin)
            .Blob(new(-.18f, -.30f, 1.06f), new(.34f, .34f, .28f), skin);
        m.Part(.08f).Limb(new(.16f, .1f, .5f), new(.16f, .1f, 1.1f), .36f, .34f, flesh).Blob(new(.30f, .10f, 1.70f), new(.54f, .70f, .80f), flesh)
            .Blob(new(.20f, -.30f, 1.08f), new(.32f, .33f, .26f), flesh);
        m.Part(.06f).Limb(new(0, -.60f, 1.86f), new(-.02f, -.86f, 1.46f), .09f, .15f, skin);
        foreach (int side in (int[])[-1, 1])
        {
            Vector3 eye = new(side * .30f, -.60f, 1.80f);
            // The eye on the opened side is larger, .185 against .135, because no lid covers it.
            // The iris is moved the same way on both, so they look in one direction.
            m.Part(.02f).Ball(eye, side < 0 ? .135f : .185f, new Material(Palette.Bone, Gloss: .6f, .2f, .06f)).Mark(eye + new Vector3(.03f, -.2f, -.01f), Palette.Teal[3], 4, 4)
                .Mark(eye + new Vector3(.035f, -.22f, -.01f), Palette.Ink, 2, 2);
        }
        // Brow and lid belong to the skin side, so they are not mirrored.
        m.Part(.03f).Limb(new(-.46f, -.66f, 1.98f), new(-.16f, -.72f, 1.96f), .06f, .05f, new Material(Palette.Felt))
            .Part(.03f).Limb(new(-.44f, -.64f, 1.86f), new(-.16f, -.70f, 1.87f), .045f, .045f, skin);
        m.Part(.03f).Limb(new(-.34f, -.60f, 1.22f), new(-.02f, -.68f, 1.22f), .06f, .06f, new Material(Palette.Skin, Lift: -.18f));
        // Teeth bared on the opened side. Each pair lies .03 further back than the last, to follow
        // the curve of the jaw, and a gap of .02 is left between the rows.
        for (int i = 0; i < 5; i++)
            m.Part().Box(new(.06f + .085f * i, -.63f + .03f * i, 1.25f), new(.07f, .06f, .14f), Bone with { Lift = .04f }, round: .02f)
                .Part().Box(new(.06f + .085f * i, -.63f + .03f * i, 1.10f), new(.07f, .06f, .12f), Bone with { Lift = -.02f }, round: .02f);
        m.Part(.04f).Blob(new(-.84f, .1f, 1.68f), new(.10f, .17f, .25f), skin);
        // the lid is off
        m.Part().Cone(new(0, .1f, 2.16f), new(0, .1f, 2.24f), .74f, .72f, Bone, flat: 1.05f).Part(.05f).Blob(new(-.28f, .1f, 2.34f), new(.36f, .56f, .32f), brain)
            .Part(.05f).Blob(new(.28f, .1f, 2.34f), new(.36f, .56f, .32f), brain);
        // The brass arm leads to the lifted scalp, which has a frame of its own turned by 1.1
        // radians, about 63 degrees. The flags after it need world coordinates again.
        m.Part(.02f).Limb(new(.70f, .2f, 2.2f), new(1.0f, .2f, 2.42f), .035f, .035f, Brass).At(Frame.World.Move(1.16f, .2f, 2.46f).Turn(roll: 1.1f))
            .Part(.04f).Blob(default, new(.60f, .62f, .24f), new Material(Palette.Felt, Gloss: .1f, Lift: -.02f, Grain: p => Sin(p.X * 40) > .3f ? -.1f : 0)).At(Frame.World);
        // A flag is .20 wide and centred .10 from its pin, so one edge touches the pin.
        foreach (var (x, y, z, c) in ((float, float, float, Ramp)[])[(-.34f, -.30f, 2.56f, Palette.Gold), (.26f, -.22f, 2.60f, Palette.Teal), (.05f, .2f, 2.62f, Palette.Blood)])
            m.Part().Limb(new(x, y, z), new(x, y, z + .34f), .014f, .014f, Iron).Part().Box(new(x + .10f, y, z + .28f), new(.20f, .02f, .13f), c, round: 0);
    }, size: 224);

    /// <summary>Draws a trolley car that stands on its end.</summary>
    static Sprite StandingTrolley() => Prop(m =>
    {
        // Must come before Car(m), so that the car is drawn turned. The roll is 90 degrees less
        // about 9, which leaves it leaning; the car's height now runs sideways, and the -1.06
        // brings it back over the middle.
        m.At(Frame.World.Move(-1.06f, 0, 1.60f).Turn(roll: PI / 2 - .16f));
        Car(m);
        // These pieces are still in the car's own coordinates, where x = -1.82 is one of its ends.
        // They stay so until the At(Frame.World) at the end of the next chain but one.
        m.Part().Box(new(-1.82f, 0, .76f), new(.03f, .90f, .80f), new Material(Palette.Blood, Lift: -.30f), round: .02f);
        m.Part().Limb(new(-.4f, .05f, 1.92f), new(-1.9f, .05f, 2.62f), .035f, .03f, Iron).Ball(new(-1.9f, .05f, 2.64f), .08f, Brass); // the arm to the overhead wire
        m.Part().Box(new(-1.84f, 0, 1.32f), new(.04f, .62f, .42f), new Material(Palette.Gold, Glow: .6f, Lift: -.1f), round: .02f)
            .Part().Box(new(-1.84f, 0, .72f), new(.05f, .30f, .18f), Enamel, round: .02f).At(Frame.World);
        for (int i = 0; i < 13; i++) // the floor has risen round it
        {
            // Thirteen slabs go round an ellipse, 1.14 by .62. The angle a also sets the tilt
            // below, so each slab slopes according to where it lies in the ring.
            float a = PI * 2 * i / 13 + .2f, size = .20f + .22f * Surface.Hash(i, 2);
            m.At(Frame.World.Move(1.14f * Cos(a), .62f * Sin(a) - .02f, .06f).Turn(pitch: -.5f * Sin(a), roll: .5f * Cos(a)))
                .Part().Box(default, new(.34f + size, .26f + size * .6f, .14f + size * .5f), new Material(Palette.Felt, Lift: -.24f, Grain: Workshop.Worn), round: .03f);
        }
        // Without the return to world coordinates the ember would be placed relative to the last
        // slab.
        m.At(Frame.World).Part(.02f).Ball(new(.34f, -.74f, .16f), .12f, new Material(Palette.Flame, Glow: 1, Lift: .1f));
    }, size: 256);

    static Sprite BoneChandelier() => Prop(m =>
    {
        // Lean tips the whole chandelier. Wide is the ring's radius in x; the radius in y is a
        // fixed .95, so changing Wide changes the shape as well as the size.
        const float Lean = .16f, Wide = 1.62f;
        Frame bed = Frame.World.Move(0, .1f, .62f).Turn(pitch: -.06f, roll: Lean);
        m.At(bed);
        // A spine for the stem: nine vertebrae from z = -.36 to 1.88, narrowing from .21 to .114,
        // each with a crossbone.
        for (int i = 0; i < 9; i++)
            m.Part(.03f).Blob(new(0, 0, -.36f + .28f * i), new(.21f - .012f * i, .21f - .012f * i, .12f), Bone)
                .Part(.01f).Limb(new(-.26f, -.02f, -.30f + .28f * i), new(.26f, -.02f, -.30f + .28f * i), .05f, .05f, Bone);
        for (int i = 0; i < 24; i++)
        {
            float a = PI * 2 * i / 24;
            // A bone spans .24 radians of a step of .262. The rounded ends fill the small gap, so
            // the ring looks closed but still jointed.
            m.Part(.01f).Limb(new(Cos(a) * Wide * .96f, Sin(a) * .95f, -.02f), new(Cos(a + .24f) * Wide * .96f, Sin(a + .24f) * .95f, .0f), .085f, .065f, Bone);
        }
        for (int i = 0; i < 8; i++)
        {
            float a = PI * 2 * (i + .5f) / 8;
            Vector3 end = new(Cos(a) * Wide, Sin(a) * .95f, .04f);
            // The arm is two limbs that meet at 55 percent of the way out, at z = .14. It drops
            // steeply from the stem and then runs nearly level.
            m.Part(.02f).Limb(new(0, 0, .34f), end * .55f + new Vector3(0, 0, .12f), .07f, .05f, Bone).Limb(end * .55f + new Vector3(0, 0, .12f), end, .065f, .05f, Bone);
            m.Part(.01f).Limb(new(0, 0, 1.86f), end * .94f, .03f, .03f, new Material(Palette.Bone, Lift: -.26f)); // ribs hold it
            Workshop.SkullAt(m, end, 1.7f, Cos(a));
            // The third arm keeps its skull but has no candle or flame, so seven lights burn.
            if (i == 2) continue;
            m.Part().Limb(end + new Vector3(0, .02f, .34f), end + new Vector3(0, .02f, .58f), .055f, .05f, Enamel with { Lift = .06f })
                .Flame(end + new Vector3(0, .02f, .62f), size: 1.1f);
        }
        m.At(Frame.World);
        // The 3-step term throws the links back and forth in x so they pile up. Odd and even links
        // swap their long axis, as in a real chain.
        for (int i = 0; i < 11; i++) // the chain, in a heap where it followed
            m.Part().Blob(new(1.62f + .085f * i - .3f * (i % 3), -.72f + .11f * (i % 4), .08f + .04f * (i % 2)), i % 2 == 0 ? new(.13f, .07f, .06f) : new(.07f, .10f, .06f), Iron);
    }, size: 256);

    /// <summary>Draws a heap of letters and a pillar box.</summary>
    static Sprite DeadLetters() => Prop(m =>
    {
        Material[] papers = [new(Palette.Bone, Lift: -.06f), new(Palette.Pale, Lift: -.04f), new(Palette.Straw, Lift: -.08f), new(Palette.Frost, Lift: -.10f)];
        Material red = new(Palette.Blood, Gloss: .25f, Lift: .0f);
        // A plain mound under the letters, so that gaps between them show paper colour and not a
        // hole.
        m.Part(.2f).Blob(new(0, 0, .1f), new(1.36f, .60f, .84f), new Material(Palette.Bone, Lift: -.30f));
        for (int i = 0; i < 150; i++)
        {
            // Turning by the golden angle, about 137.5 degrees, with the radius growing as a
            // square root spreads the letters evenly and without visible rows. far stays below 1,
            // so Pow never gets a negative base; z falls from 1.19 in the middle to about .70
            // halfway out and .06 at the edge.
            float turn = i * 2.39996f,
                far = Sqrt(i / 150f),
                x = 1.72f * far * Cos(turn),
                y = .84f * far * Sin(turn),
                z = 1.14f * Pow(1 - far, .8f) + .05f;
            // The tilt grows with far, so letters lie flat on top and slope at the rim, while yaw
            // turns them at random. The index is worked out from left to right and ends in % 4, so
            // it fits the four papers: i = 2 gives 14 % 11 = 3, then 3.
            m.At(Frame.World.Move(x, y, z).Turn(pitch: -.55f * Sin(turn) * far + .3f * (Surface.Hash(i, 2) - .5f), yaw: 3 * Surface.Hash(i, 3), roll: .6f * Cos(turn) * far))
                .Part().Box(default, new(.40f, .27f, .035f), papers[i * 7 % 11 % 4], round: 0);
            if (i % 3 == 0) m.Mark(new(.12f, -.05f, .05f), Palette.Blood[3], 1, 1);
        }
        // The pillar box is built upright in a tilted frame whose origin is at z = .66, inside the
        // heap, so its foot is buried.
        m.At(Frame.World.Move(.34f, .26f, .66f).Turn(pitch: .1f, roll: .26f)).Part(.02f).Cone(new(0, 0, 0), new(0, 0, 1.60f), .48f, .48f, red)
            .Part().Cone(new(0, 0, 1.56f), new(0, 0, 1.68f), .56f, .56f, red).Part(.05f).Blob(new(0, 0, 1.70f), new(.50f, .50f, .17f), red)
            .Part().Box(new(0, -.47f, 1.30f), new(.52f, .08f, .11f), Dark, round: .01f)
            .Part().Box(new(0, -.48f, .92f), new(.34f, .06f, .40f), Enamel, round: .02f).Mark(new(0, -.54f, 1.0f), Palette.Ink, 7, 1).Mark(new(0, -.54f, .90f), Palette.Ink, 5, 1);
        // Still in the pillar box's frame: four letters stick out of the slot, with their inner
        // ends behind its front at y = -.51. Here i indexes papers directly, so the count must not
        // exceed its four entries.
        for (int i = 0; i < 4; i++) m.Part().Box(new(-.18f + .11f * i, -.60f - .05f * (i % 2), 1.28f - .04f * i), new(.05f, .34f, .24f), papers[i], round: 0);
        // a bugle
        m.At(Frame.World).Part(.02f).Limb(new(-.90f, -.34f, .84f), new(-.62f, -.40f, 1.10f), .035f, .035f, Brass)
            .Part(.02f).Tube([new(-.98f, -.36f, .76f), new(-.62f, -.44f, .84f), new(-.44f, -.46f, 1.02f), new(-.56f, -.44f, 1.18f), new(-.92f, -.36f, 1.04f)], .042f, .042f, Brass)
            .Part(.02f).Cone(new(-.92f, -.36f, 1.04f), new(-1.34f, -.30f, .92f), .05f, .20f, Brass);
    }, size: 224);
}
