using Art.Creatures;

namespace Art.World;

/// <summary>Inhabitants of the marsh.</summary>
public static partial class Jungle
{
    const int MarshPictures = 7;

    static IEnumerable<(string, Sprite)> Inhabitants()
    {
        yield return ("rocking_chair", RockingChair());
        yield return ("trunk_stub", Prop(m => m.Part(.02f).Blob(new(0, 0, .02f), new(.13f, .11f, .04f), Wax).Cone(new(0, 0, 0), new(.01f, 0, .22f), .075f, .06f, Wax)
            .Part().Limb(new(.01f, 0, .22f), new(.015f, 0, .27f), .012f, .01f, Dark), size: 48));
        for (int i = 0; i < 3; i++) yield return ($"castro_seated_{i}", SheetWriter.Picture(new Castro(isSeated: true), ClipNotes.Read("Basic")[0], Facing.Down, i));
        for (int i = 0; i < MarshPictures; i++) yield return ($"marsh_{i}", Marsh(i / (MarshPictures - 1f)));
    }

    static Sprite RockingChair() => Prop(m =>
    {
        Material chair = new(Palette.Wood, Lift: .12f), cloth = new(Palette.Blood, Lift: .02f);
        m.Part().Box(new(0, .1f, .44f), new(.56f, .44f, .06f), chair, round: .01f).Part().Box(new(0, .32f, .88f), new(.56f, .05f, .86f), chair, round: .02f)
            .Part().Box(new(0, .08f, .50f), new(.48f, .4f, .08f), cloth, round: .02f);
        foreach (float x in (float[])[-.25f, .25f])
            m.Part().Tube([new(x, -.3f, .14f), new(x, 0, .03f), new(x, .46f, .16f)], .03f, .03f, chair).Part().Limb(new(x, -.1f, .04f), new(x, -.1f, .74f), .026f, .026f, chair)
                .Part().Limb(new(x, -.14f, .74f), new(x, .3f, .76f), .028f, .028f, chair);
    }, size: 80);

    /// <summary>Draws a heap of reeds that gets up and lifts its hands.</summary>
    /// <param name="up">from 0, a heap of reeds, to 1, a creature with raised hands</param>
    static Sprite Marsh(float up)
    {
        float tall = .42f + 2.1f * up, wide = 1.15f - .40f * up, arms = Math.Clamp(2.2f * up - 1.2f, 0, 1);
        Material peat = new(Palette.Ooze, Gloss: .3f, Lift: .04f, Grain: p => .08f * Sin(p.X * 23 + p.Z * 17)),
            light = new(Palette.Moss, Glow: .9f, Lift: .2f);
        var s = Prop(m =>
        {
            m.Part(.2f).Blob(new(0, 0, tall * .36f), new(wide, .62f, tall * .46f + .08f), peat).Blob(new(0, -.04f, tall * .80f), new(.62f * wide, .44f, .20f + .26f * up), peat);
            if (up < .3f) return;
            foreach (int side in (int[])[-1, 1])
            {
                var elbow = new Vector3(side * (wide + .25f), -.2f, tall * (.42f + .18f * arms));
                var hand = new Vector3(side * (wide + .30f - .1f * arms), -.42f, tall * (.16f + 1.0f * arms));
                // an arm, its fingers, and a light in the hand
                m.Part(.12f).Tube([new(side * wide * .6f, -.05f, tall * .66f), elbow, hand], .20f, .13f, peat);
                for (int i = -1; i <= 1; i++) m.Part(.02f).Limb(hand, hand + new Vector3(.16f * i, -.05f, .24f * (arms - .4f)), .06f, .02f, peat);
                if (arms > .6f) m.Part(.02f).Ball(hand + new Vector3(0, -.12f, .16f), .12f + .08f * arms, light);
                m.Part().Ball(new(side * .20f, -.46f, tall * .84f), .065f, light);
            }
            m.Part().Box(new(0, -.50f, tall * .70f), new(.44f, .05f, .05f), Dark, round: .02f);
        }, size: 224).Overgrow(.16f, seed: 21).Grown(26, 44, 26, 4);
        float body = 29 * tall;
        for (int i = 0; i < 34; i++)
        {
            float u = Surface.Hash(i, 1, 5) * 2 - 1, rise = Surface.Hash(i, 2, 5);
            s.Leaf(s.PivotX + 30 * wide * u * (1 - .35f * rise), s.PivotY - body * rise * (1 - .3f * u * u),
                PI / 2 - 1.1f * u * (1 - .5f * up) + (Surface.Hash(i, 3, 5) - .5f) * .5f, 13 + 14 * Surface.Hash(i, 4, 5), width: 2.6f, Palette.Leaf, .22f + .008f * i, 4 * u);
        }
        for (int i = 0; i < 5; i++) s.Leaf(s.PivotX - 18 + 9 * i, s.PivotY - body - 12 + 4 * (i % 2), PI / 2 + .1f * (2 - i), 8, width: 4, Palette.Bark, .50f);
        return s.Crop(0, 0, s.W, s.PivotY + 7).Trim(); // the part below the surface of the water
    }
}
