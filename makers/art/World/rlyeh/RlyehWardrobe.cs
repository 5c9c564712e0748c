namespace Art.World;

public static partial class RlyehRooms
{
    /// <summary>Draws a giant wardrobe trunk with a coat that has eight sleeves.</summary>
    static Sprite TravellingWardrobe() => Prop(m =>
    {
        Material hide = new(Palette.Blood, Gloss: .2f, Lift: -.20f, Grain: Workshop.Worn),
            lining = new(Palette.Violet, Lift: -.20f, Grain: p => (p.X + 9) % .34f < .05f ? .14f : 0),
            cloth = new(Palette.Night, Gloss: .1f, Lift: .06f, Grain: p => .07f * Sin(p.X * 24 + p.Z * 3)),
            silk = new(Palette.Gold, Gloss: .3f, Lift: -.16f);
        m.Part().Box(new(.62f, .30f, 1.72f), new(2.70f, .24f, 3.36f), hide, round: .05f).Part().Box(new(.62f, .16f, 1.72f), new(2.46f, .06f, 3.14f), lining, round: .02f);
        foreach (float x in (float[])[-.68f, 1.92f]) m.Part().Box(new(x, -.04f, 1.72f), new(.14f, .72f, 3.36f), hide, round: .03f);
        foreach (float z in (float[])[.08f, 3.36f]) m.Part().Box(new(.62f, -.04f, z), new(2.70f, .72f, .14f), hide, round: .03f);
        m.Part().Limb(new(-.60f, -.06f, 3.12f), new(1.84f, -.06f, 3.12f), .05f, .05f, Brass);
        // the coat
        m.Part(.07f).Limb(new(.06f, -.08f, 2.66f), new(1.18f, -.08f, 2.66f), .17f, .17f, cloth).Limb(new(.62f, -.08f, 2.60f), new(.62f, -.12f, .62f), .42f, .62f, cloth);
        for (int i = 0; i < 4; i++)
            foreach (int s in (int[])[-1, 1])
            {
                float z = 2.62f - i * .40f, reach = .52f + .07f * i;
                m.Part(.02f).Tube([new(.62f + s * .44f, -.24f, z), new(.62f + s * (reach + .24f), -.36f, z - .34f), new(.62f + s * (reach + .12f), -.46f, z - .74f)], .115f, .10f,
                    cloth with { Lift = .10f - .03f * i })
                    .Part().Limb(new(.62f + s * (reach + .12f), -.47f, z - .74f), new(.62f + s * (reach + .11f), -.47f, z - .82f), .115f, .11f, Linen);
            }
        m.Part().SkinWorld(new(.40f, -.46f, 2.78f), new(.84f, -.46f, 2.78f), new(.62f, -.54f, 2.10f), Linen, thick: .03f)
            .Part(.02f).Limb(new(.62f, -.58f, 2.66f), new(.62f, -.60f, 2.28f), .06f, .08f, silk);
        for (int i = 0; i < 5; i++) m.Mark(new(.62f, -.78f, 1.92f - i * .22f), Palette.Gold[4], 2, 2, glow: .3f);
        m.Part().Tube([new(.62f, -.06f, 2.84f), new(.62f, -.06f, 3.02f), new(.70f, -.06f, 3.16f), new(.62f, -.06f, 3.22f)], .03f, .03f, Brass);
        // the other half, with drawers
        m.Part().Box(new(-1.50f, -.10f, 1.56f), new(1.34f, .76f, 3.04f), hide, round: .05f);
        for (int i = 0; i < 6; i++)
            m.Part().Box(new(-1.50f, -.50f - (i == 3 ? .22f : 0), .36f + i * .47f), new(1.14f, .10f + (i == 3 ? .40f : 0), .40f),
                    new Material(Palette.Leather, Gloss: .1f, Lift: i == 3 ? .10f : .02f, Grain: Workshop.Planks), round: .02f)
                .Part().Ball(new(-1.50f, -.58f - (i == 3 ? .40f : 0), .36f + i * .47f), .06f, Brass);
        for (int i = 0; i < 5; i++) m
            .Part(.02f).Limb(new(-1.92f + i * .21f, -.74f, 1.98f), new(-1.94f + i * .21f, -.94f, 1.86f), .07f, .05f, i % 2 == 0 ? Linen : Jade); // gloves
        foreach (float x in (float[])[-2.12f, -.88f]) foreach (float z in (float[])[.10f, 3.02f]) m.Part().Box(new(x, -.44f, z), new(.20f, .14f, .20f), Brass, round: .03f);
        m.Part(.05f).Blob(new(-1.50f, -.10f, 3.14f), new(.44f, .38f, .10f), Black).Part(.03f).Cone(new(-1.50f, -.10f, 3.16f), new(-1.50f, -.10f, 3.86f), .29f, .32f, Black)
            .Part().Cone(new(-1.50f, -.10f, 3.20f), new(-1.50f, -.10f, 3.32f), .31f, .31f, Velvet);
        m.Mark(new(-.20f, -.42f, .12f), Palette.Bone[4], 5, 3).Mark(new(1.5f, -.42f, 3.38f), Palette.Teal[4], 4, 3);
    }, size: 256);
}
