namespace Art.World;

public static partial class Realm
{
    /// <summary>Draws a carousel with five mounts. Three of them are real creatures, with wings.</summary>
    static Sprite Carousel() => Prop(m =>
    {
        Material red = new(Palette.Blood, Lift: -.02f),
            white = new(Palette.Bone, Lift: -.04f),
            deck = new(Palette.Leather, Lift: -.02f, Grain: Workshop.Planks),
            bulb = new(Palette.Flame, Glow: 1, Lift: .3f);
        // the floor
        m.Part().Cone(new(0, 0, 0), new(0, 0, .16f), 2.36f, 2.32f, Gilt with { Lift = -.14f }, flat: .62f)
            .Part().Cone(new(0, 0, .15f), new(0, 0, .20f), 2.22f, 2.22f, deck, flat: .62f);
        // the column in the middle
        m.Part().Cone(new(0, 0, .2f), new(0, 0, 2.9f), .40f, .40f,
            new Material(Palette.Dusk, Gloss: .2f, Lift: .06f, Grain: p => (Atan2(p.Y, p.X) * 1.6f + p.Z * 1.6f + 20) % 1 < .5f ? .26f : 0));
        void Mount(float a, Ramp hide, Ramp saddle, bool isReal)
        {
            float x = 1.66f * Cos(a), y = 1.04f * Sin(a), z = .86f + .16f * Sin(a * 3);
            Material skin = new(hide, isReal ? .4f : .2f, Lift: isReal ? .0f : .04f);
            m.Part().Limb(new(x, y + .04f, .2f), new(x, y + .04f, 2.86f), .035f, .035f, Gilt);
            m.Part(.07f).Blob(new(x, y, z), new(.50f, .20f, .23f), skin).Limb(new(x - .38f, y, z + .08f), new(x - .58f, y - .02f, z + .42f), .14f, .10f, skin)
                .Limb(new(x - .56f, y - .02f, z + .46f), new(x - .82f, y - .06f, z + .32f), .11f, .07f, skin);
            foreach (float leg in (float[])[-.34f, -.20f, .24f, .38f]) m
                .Part(.03f).Limb(new(x + leg, y - .06f, z - .12f), new(x + leg * 1.5f - .08f, y - .08f, z - .46f), .06f, .035f, skin);
            m.Part(.02f).Blob(new(x + .02f, y - .04f, z + .18f), new(.22f, .20f, .10f), new Material(saddle, Gloss: .2f, Lift: .04f));
            if (isReal)
                m.Part().SkinWorld(new(x + .02f, y, z + .16f), new(x + .78f, y + .1f, z + .72f), new(x + .42f, y, z + .04f), skin with { Lift = .10f }, thick: .02f)
                    .SkinWorld(new(x + .02f, y, z + .16f), new(x + .34f, y + .1f, z + .82f), new(x + .78f, y + .1f, z + .72f), skin with { Lift = .04f }, thick: .02f)
                    .Mark(new(x - .64f, y - .14f, z + .48f), Palette.Eerie[4], 2, 1, glow: 1);
            else m.Part(.02f).Tube([new(x - .44f, y - .04f, z + .56f), new(x - .32f, y - .04f, z + .36f), new(x - .22f, y - .02f, z + .22f)], .08f, .05f, Gilt)
                .Mark(new(x - .64f, y - .14f, z + .46f), Palette.Ink, 2, 1);
            m.Part(.03f).Tube([new(x + .46f, y, z + .06f), new(x + .66f, y, z + .0f), new(x + .70f, y, z - .30f)], .07f, .03f, isReal ? skin : Gilt);
        }
        Mount(.7f, Palette.Violet, Palette.Gold, isReal: true);
        Mount(2.3f, Palette.Bone, Palette.Blood, isReal: false);
        Mount(-2.62f, Palette.Teal, Palette.Gold, isReal: true);
        Mount(-.52f, Palette.Bone, Palette.Teal, isReal: false);
        Mount(-1.58f, Palette.Night, Palette.Blood, isReal: true);
        const int Panels = 16; // the roof, of striped panels with a bulb each
        Vector3 Rim(int i, float r, float z) => new(r * Cos(i * 2 * PI / Panels), r * .62f * Sin(i * 2 * PI / Panels), z);
        for (int i = 0; i < Panels; i++)
        {
            m.Part().SkinWorld(new(0, 0, 3.96f), Rim(i, 2.42f, 2.98f), Rim(i + 1, 2.42f, 2.98f), i % 2 == 0 ? red : white, thick: .03f);
            m.Part().SkinWorld(Rim(i, 2.42f, 2.98f), Rim(i + 1, 2.42f, 2.98f), (Rim(i, 2.44f, 2.62f) + Rim(i + 1, 2.44f, 2.62f)) / 2, i % 2 == 0 ? white : red, thick: .035f);
            m.Part().Ball(Rim(i, 2.47f, 2.98f), .075f, bulb);
        }
        m.Part().Ball(new(0, 0, 4.04f), .13f, Gilt).Part().SkinWorld(new(0, 0, 4.5f), new(0, 0, 4.24f), new(.48f, 0, 4.34f), red, thick: .02f)
            .Part().Limb(new(0, 0, 4.0f), new(0, 0, 4.52f), .025f, .025f, Gilt);
    }, size: 320);
}
