using static Art.Palette;

namespace Art.Interface;

/// <summary>Portraits of people in the lands "graveyard" and "gallowshill".</summary>
public static partial class Portraits
{
    static Sprite Toastmaster() => new Easel(Fair, Silver, Steel).Coat(Night, 2, collar: true).Shirt(Bone, Blood).Tuft(9, 20, 3, 5.6f).Tuft(30, 20, 2.8f, 5.4f).Face(jaw: 6.2f)
        .Man("glad").Mouth("smile").Blush().Moustache(5.4f)
        .Brim(Night, 2, 11.4f, wide: 13, 2.2f).Crown(Night, 2, 9, -3, 10.4f).Band(Blood, 9, wide: 9.2f).Done;

    static Sprite Hobb() => new Easel(Fair, Silver, Teal).Coat(Felt, 3, collar: true).Shirt(Bone, Night).Tuft(9.4f, 18, 3.2f, 4.6f).Tuft(29.6f, 18, 3, 4.6f).Face(jaw: 5, top: 7.6f)
        .Ears().Man("mild").Mouth("worried").Bald().Lines().Done;

    static Sprite Clerk() => new Easel(Fair, Hazel, Steel).Coat(Night, tone: 2).Shirt(Bone, tie: null).Hair(wide: 10, 17, 25).Face(jaw: 4.4f).Man("stern").Mouth("thin").Lines()
        .Brim(Night, 2, 13, wide: 16, 2.4f).Crown(Night, 2, 8.6f, 1, 12.4f).Band(Gold, 11, wide: 8.8f).Done;

    static Sprite Tarbox() => new Easel(Skin, Gold, Moss).Coat(Night, tone: 3).Shirt(Bone, tie: null).Hair(10.2f, 17, 24).Face(jaw: 6).Ears().Man("mild").Mouth("calm").Stubble()
        .Blush().Done;

    /// <summary>Draws a man whose face is hidden behind a book.</summary>
    static Sprite ManWithBook() => new Easel(Night, Night, Blood).Coat(Night, tone: 1, collar: true).Face(jaw: 4.2f).Man("mild").Brim(Night, 2, 13.4f, wide: 16.6f, 2.8f)
        .Crown(Night, 2, 9, 1, 12.8f).Band(Blood, 11.2f, wide: 9.2f).Done;
}
