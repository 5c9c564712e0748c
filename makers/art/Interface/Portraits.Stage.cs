using static Art.Palette;

namespace Art.Interface;

/// <summary>Portraits of people in the theatres, and of ghouls and others who live underground.</summary>
public static partial class Portraits
{
    static Sprite Usher() => new Easel(Fair, Hazel, Moss).Coat(Blood, tone: 3, collar: true).Shirt(Bone, Gold).Hair(wide: 9.8f, middle: 17, 21).Face(jaw: 4.8f).Ears().Man("glad")
        .Mouth("smile").Crown(Blood, 3, 8.6f, 4.6f, 11.8f).Band(Gold, 11, wide: 9).Strap().Done;

    static Sprite Quill() => new Easel(Fair, Silver, Teal).Coat(Blood, tone: 3).Scarf(Violet, 2).Bun(22, 4.4f, 4.4f).Hair(10, 15, 21).Face(jaw: 4.2f).Woman("glad").Mouth("small")
        .Lines().Fringe(12.2f, 3.4f).Spectacles().Done;

    /// <summary>Draws a doll's face that smiles.</summary>
    static Sprite PromisedMother() => new Easel(Bone, Hazel, Night).Coat(Bone, tone: 4).Brooch().Bun(19.5f, 4, 5.4f).Hair(10, 16, 23).Face(jaw: 3.8f).Woman("wide").Mouth("smile")
        .Stroke(Night, tone: 2, .5f, .5f, (14.6f, 27), (15.4f, 33)).Stroke(Night, tone: 2, .5f, .5f, (24.6f, 27), (23.8f, 33))
        .Fringe(12.4f, .4f).Done;

    static Sprite Pickman() => new Easel(Corpse, Night, Gold).Coat(Canvas, tone: 3).Scarf(Blood, 3).Hair(10.4f, 17, low: 25).LongEar(-1).Face(jaw: 4.4f).Man("tired").Mouth("smirk")
        .Stubble().Lock(27.6f, 15, 24).Cap(Night, 3, 11.8f).Stroke(Teal, tone: 4, 1.1f, .6f, (24.4f, 24), (26, 26)).Done;

    static Sprite Rind() => new Easel(Corpse, Bone, Moss).Coat(Teal, tone: 2).Scarf(Bone, 4).LongEar(-1).LongEar(1).Face(jaw: 6).Woman("sly").Lines().Mouth("tusks")
        .Cap(Bone, 4, 12.4f).Done;

    static Sprite Cousin() => new Easel(Corpse, Moss, Gold).Coat(Felt, tone: 2).Scarf(Bone, 4).LongEar(-1).LongEar(1).Face(jaw: 4.4f, top: 7.4f).Man("stern").Mouth("tusks")
        .Bald().Done;

    static Sprite Baritone() => new Easel(Ghost, Ghost, Eerie).Coat(Ghost, tone: 1, collar: true).Shirt(Ghost, Teal).Hair(wide: 9.8f, 17, 22).Face(jaw: 6.2f).Ears().Man("glad")
        .Mouth("soft").Moustache(5.4f).Done;

    static Sprite Toad() => new Easel(Leather, Moss, Gold).Coat(Leather, tone: 2).Warts().Done;

    sealed partial class Easel
    {
        /// <summary>Paints a toad's broad face, half asleep, with warts.</summary>
        public Easel Warts()
        {
            Stroke(skin, tone: 3, 12.5f, 12.5f, (15.5f, 21.5f), (23.5f, 21.5f)).Stroke(hair, tone: 4, 3, 3, (8, 29), (19.5f, 33), (31, 29));
            foreach (float x in (float[])[10.5f, 28.5f]) Stroke(hair, tone: 3, 5, 5, (x, 11), (x + .2f, 11)).Stroke(iris, tone: 4, 2.9f, 2.9f, (x, 12.6f), (x + .2f, 12.6f))
                .Stroke(hair, tone: 4, 2.2f, 2.2f, (x - 2.6f, 9.6f), (x + 2.6f, 9.6f)).Dot(x, 13, Ink).Dot(x + 1, 13, Ink);
            Stroke(Night, tone: 1, .6f, .6f, (6.6f, 23), (12, 26.4f), (19.5f, 27.6f), (27, 26.4f), (32.4f, 23)).Dot(17.6f, 19, Ink).Dot(21.6f, 19, Ink);
            foreach (var (x, y) in ((float, float)[])[(13, 18), (26, 19), (9, 20), (30, 17.6f), (19.6f, 14)]) Stroke(skin, tone: 4, 1.1f, 1.1f, (x, y), (x + .2f, y));
            return this;
        }
    }
}
