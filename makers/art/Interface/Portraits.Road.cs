using static Art.Palette;

namespace Art.Interface;

/// <summary>Portraits of speakers whom the hero meets only once.</summary>
public static partial class Portraits
{
    static Sprite Sphinx() => new Easel(Sand, Ochre, Midnight).Coat(Sand, tone: 2).Cloth(Sand, Ochre).Face(jaw: 4.8f).Woman("sly").Mouth("calm")
        .Stroke(Sand, tone: 2, 1.7f, 1.5f, (20, 21.4f), (20.6f, 24.6f)).Done;

    static Sprite Barber() => new Easel(Skin, Night, Teal).Coat(Bone, 4).Shirt(Blood, null).Hair(9.8f, 16, 20).Face(jaw: 4.8f).Ears().Man("glad").Mouth("smile").Moustache(6.4f)
        .Fringe(11.4f, 4).Done;

    static Sprite Dentist() => new Easel(Pale, Night, Steel).Coat(Bone, 4, collar: true).Shirt(Teal, tie: null).Hair(9.8f, 17, 21).Face(jaw: 4.6f).Ears().Man("glad").Mouth("smile")
        .Band(Leather, 12.4f, wide: 8.8f).Lens(19.5f, 11.6f, Steel, Frost).Done;

    static Sprite DrawerNine() => new Easel(Ghost, Ghost, Eerie).Coat(Ghost, tone: 1).Shirt(Ghost, null).Hair(9.8f, 17, 22).Face(jaw: 4.4f).Ears().Man("tired").Mouth("worried")
        .Stubble().Done;

    /// <summary>Draws a penguin with a hat down to his shoulders.</summary>
    static Sprite Penguin() => new Easel(Night, Night, Gold).Coat(Night, tone: 2).Shirt(Bone, tie: null).Brim(Felt, 3, 29, wide: 16, 2.8f).Crown(Felt, 3, 10.2f, 2, 28)
        .Band(Blood, 25.4f, wide: 10.4f).Done;
}
