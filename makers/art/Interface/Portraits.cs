using static Art.Palette;

namespace Art.Interface;

/// <summary>Painted portraits for dialogs and for the hero's photograph: head and shoulders, a little turned, with light from the upper left.</summary>
public static partial class Portraits
{
    const int Size = 38, HighHat = 16;

    static readonly Ramp Red = new("red hair", "#3a1420 #6b2420 #a33c22 #d05f2a #ee8f42 #ffc673"), Fair = new("fair", "#3a1c2c #84443f #c07a5c #e8b08a #f9d5b0 #fff0d8"),
        Dark = new("dark skin", "#20101c #3c1f24 #63382c #8a5538 #ad7549 #cf9c68"),
        Hazel = new("brown hair", "#1d1018 #371d1e #5a3124 #7f4a2e #a66a3e #cb9556"), Silver = new("silver hair", "#2b2a3c #565a70 #8b92a4 #b8c0c8 #dde3e2 #fbfbf2");

    /// <summary>All painted portraits, by the names of the creatures that they show. The first five are the heroes.</summary>
    public static Dictionary<string, Func<Sprite>> All { get; } = new()
    {
        ["Detective"] = Lowe, ["Professor"] = Tibbet, ["Witch"] = Prudence, ["Thief"] = Dot, ["Ghoul"] = Tull,
        ["MrsOddy"] = Oddy, ["IdaKettle"] = Ida, ["Tilly"] = Tilly, ["LostBoy"] = Boy, ["FranticMother"] = Mother, ["Mourner"] = Mourner, ["NetMender"] = Mender,
        ["Pellam"] = Pellam, ["Ardenvell"] = Ardenvell, ["Doughboy"] = Doughboy, ["Archeaologist"] = Archaeologist, ["Haddad"] = Haddad, ["Butler"] = Crumb, ["Castro"] = Castro,
        ["Conductor"] = Conductor,
        ["Priest"] = Priest, ["Piper"] = Piper, ["Spirit"] = Spirit, ["YellowKing"] = King, ["Cassilda"] = Cassilda, ["Tillinghast"] = Tillinghast,
        ["LurkerRifle"] = Sailor,
        ["Toastmaster"] = Toastmaster, ["Hobb"] = Hobb, ["Clerk"] = Clerk, ["Tarbox"] = Tarbox, ["ManWithBook"] = ManWithBook, ["Moss"] = CaptainMoss, ["Immaculata"] = Immaculata,
        ["Midwife"] = Midwife, ["Parrot"] = Parrot, ["Necronomicon"] = Book,
        ["Usher"] = Usher, ["Quill"] = Quill, ["PromisedMother"] = PromisedMother, ["Pickman"] = Pickman, ["Rind"] = Rind, ["Cousin"] = Cousin, ["Baritone"] = Baritone,
        ["Tsathoggua"] = Toad, ["Sphinx"] = Sphinx, ["Barber"] = Barber, ["DrawerNine"] = DrawerNine, ["Penguin"] = Penguin, ["Dentist"] = Dentist,
    };

    /// <summary>Draws a hero's head alone, for his figure at full height. The pivot is the middle of his face.</summary>
    public static Sprite Head(string name) => (name switch
    {
        "Detective" => LowesHead(new(Skin, Hazel, Teal, HighHat)),
        "Professor" => TibbetsHead(new(Fair, Silver, Teal, HighHat)),
        "Witch" => PrudencesHead(new(Fair, Red, Moss, HighHat)),
        "Thief" => DotsHead(new(Skin, Hazel, Khaki, HighHat)),
        _ => TullsHead(new(Corpse, Night, Gold, HighHat)),
    }).Done;

    static Sprite Lowe() => LowesHead(new Easel(Skin, Hazel, Teal).Coat(Khaki, tone: 3, collar: true).Shirt(Bone, Blood)).Done;
    static Easel LowesHead(Easel it) => it.Hair(wide: 9.6f, middle: 16, low: 23).Face(jaw: 5.6f).Ears().Stubble().Man("tired").Mouth("calm")
        .Brim(Felt, 3, 13.5f, wide: 15.5f, 2.6f).Crown(Felt, 3, 9.4f, 3.4f, 12.6f, pinched: true).Band(Blood, 11, wide: 9.6f);

    static Sprite Tibbet() => TibbetsHead(new Easel(Fair, Silver, Teal).Coat(Leather, tone: 3).Shirt(Bone, Moss)).Done;
    static Easel TibbetsHead(Easel it) => it.Tuft(8.4f, 17.5f, 4.4f, 5).Tuft(30.5f, 17.5f, 3.8f, 4.8f).Face(jaw: 6.2f, top: 8).Man("glad").Bald().Moustache(5.6f);

    static Sprite Prudence() => PrudencesHead(new Easel(Fair, Red, Moss).Coat(Violet, tone: 3).Shirt(Bone, tie: null)).Done;
    static Easel PrudencesHead(Easel it) => it.Hair(wide: 10.4f, middle: 17, low: 27).Face(jaw: 3.4f).Woman("glad").Mouth("smile").Freckles().Fringe(13.4f, 2.2f)
        .Plait(9.2f, 25).Plait(29.4f, 25).Brim(Violet, 2, 13.6f, wide: 17, 2.8f).Crown(Violet, 2, 8.6f, -13, 13, pointed: true).Band(Gold, 11.4f, wide: 9);

    static Sprite Dot() => DotsHead(new Easel(Skin, Hazel, Khaki).Coat(Night, tone: 3).Scarf(Blood, 3)).Done;
    static Easel DotsHead(Easel it) => it.Hair(wide: 10.2f, middle: 17, low: 25).Face(jaw: 3.6f).Woman("sly").Mouth("smirk").Freckles().Fringe(13.6f, 2.8f)
        .Lock(10, 19, 24).Lock(28.6f, 18, 23).Cap(Leather, 3, 12.4f);

    static Sprite Tull() => TullsHead(new Easel(Corpse, Night, Gold).Coat(Gold, tone: 2, collar: true).Shirt(Bone, Blood)).Done;
    static Easel TullsHead(Easel it) => it.LongEar(-1).LongEar(1).Face(jaw: 4.6f).Man("mild").Mouth("tusks")
        .Brim(Night, 1, 11.6f, wide: 13.4f, 2.2f).Crown(Night, 1, 8.4f, -4, 10.6f).Band(Blood, 9, wide: 8.6f);

    static Sprite Oddy() => new Easel(Fair, Silver, Teal).Coat(Violet, tone: 3).Scarf(Gold, 2).Bun(19.5f, 4.4f, 5).Hair(10.2f, 15, 21).Face(jaw: 4.6f).Woman("glad").Mouth("smile")
        .Lines().Fringe(12.4f, 3).Spectacles().Done;

    static Sprite Ida() => new Easel(Skin, Hazel, Teal).Coat(Teal, tone: 2, collar: true).Shirt(Bone, null).Brooch().Hair(10, 17, 24).Face(jaw: 3.6f).Woman("sad").Mouth("soft")
        .Fringe(13.2f, 2.4f).Bell(Night, 3, Gold).Done;

    static Sprite Tilly() => new Easel(Fair, Gold, Night).Coat(Bone, 4).Hair(10.6f, 17, 25).Face(jaw: 4.6f).Woman("wide").Mouth("small").Blush().Fringe(12.2f, 4.4f).Plait(8.8f, 23)
        .Plait(30, 23).Bow(8.8f, 22).Bow(30, 22).Done;

    static Sprite Boy() => new Easel(Skin, Hazel, Night).Coat(Steel, tone: 2, collar: true).Hair(wide: 10, 17, low: 21).Face(jaw: 4.8f).Ears().Woman("wide").Mouth("small").Blush()
        .Cap(Felt, 3, 13).Done;

    static Sprite Mother() => new Easel(Skin, Night, Khaki).Coat(Felt, 3).Shawl(Blood, 3).Face(jaw: 3.6f).Woman("sad").Mouth("worried").Fringe(12.6f, 3.2f).Hood(Blood, 3).Done;

    static Sprite Mender() => new Easel(Corpse, Bone, Eerie).Coat(Teal, tone: 2).Hair(10, 17, 22).Face(jaw: 5.4f).Man("mild").Beard(34).Moustache(4.4f).Brim(Gold, 2, 14, 16, 2.8f)
        .Crown(Gold, 2, 10.4f, 4, 12.8f).Done;

    static Sprite CaptainMoss() => new Easel(Corpse, Silver, Teal).Coat(Night, tone: 3, collar: true).Hair(10, 17, 22).Face(jaw: 6).Ears().Man("mild").Beard(36).Moustache(4.8f)
        .Cap(Night, 3, 13).Done;

    static Sprite Mourner() => new Easel(Fair, Hazel, Violet).Coat(Night, tone: 2, collar: true).Hair(wide: 10, 17, 24).Face(jaw: 3.4f).Woman("sad").Mouth("soft").Fringe(13, 2.4f)
        .Brim(Night, 2, 13, wide: 15, 2.4f).Crown(Night, 2, 8.8f, 5, 12.4f).Band(Violet, 10.8f, wide: 9).Flower(27, 10).Done;

    static Sprite Pellam() => new Easel(Fair, Silver, Steel).Coat(Night, tone: 2, collar: true).Shirt(Bone, Night).Tuft(9.4f, 19, 2.8f, 5).Tuft(29.4f, 19, 2.6f, 5)
        .Face(jaw: 5.8f, top: 7.4f).Man("stern").Mouth("thin").Bald().Lines().Done;

    static Sprite Ardenvell() => new Easel(Skin, Bone, Steel).Coat(Moss, 2).Hair(10, 17, 24).Face(jaw: 5.4f).Ears().Man("mild").Beard(36).Moustache(4.8f).Cap(Leather, 3, 13).Done;

    static Sprite Doughboy() => new Easel(Skin, Hazel, Moss).Coat(Khaki, tone: 2, collar: true).Hair(wide: 9.6f, middle: 17, low: 21).Face(jaw: 5).Ears().Man("glad").Mouth("calm")
        .Brim(Moss, 2, 14, wide: 15, 2.2f).Crown(Moss, 2, 11, 4.2f, 13.4f).Strap().Done;

    static Sprite Archaeologist() => new Easel(Skin, Hazel, Steel).Coat(Khaki, tone: 3, collar: true).Hair(9.6f, 17, 22).Face(jaw: 5.6f).Ears().Man("tired").Mouth("calm").Beard(32)
        .Moustache(4).Brim(Bone, 3, 13, wide: 15, 2.6f).Crown(Bone, 3, 10.4f, 3.6f, 12.4f).Band(Khaki, 11, wide: 10.6f).Done;

    static Sprite Haddad() => new Easel(Dark, Night, Gold).Coat(Violet, 3).Shirt(Bone, Gold).Hair(9.6f, 17, 21).Face(jaw: 5.6f).Ears().Man("glad").Mouth("calm").Moustache(5.4f)
        .Crown(Blood, 3, 9, 3, 12.4f).Done;

    static Sprite Immaculata() => new Easel(Fair, Bone, Teal).Coat(Night, tone: 2).Scarf(Bone, 3).Face(jaw: 4.8f).Woman("glad").Mouth("smirk").Lines().Fringe(12, .4f)
        .Hood(Night, 2).Done;

    static Sprite Crumb() => new Easel(Fair, Silver, Night).Coat(Night, 2, collar: true).Shirt(Bone, Blood).Tuft(9, 22, 3, 6.4f).Tuft(29.6f, 22, 2.8f, 6).Face(jaw: 6, top: 7.4f)
        .Man("shut").Mouth("thin").Bald().Done;

    static Sprite Castro() => new Easel(Dark, Silver, Khaki).Coat(Bone, tone: 3).Face(jaw: 5).Ears().Man("stern").Mouth("thin").Lines().Brim(Gold, 3, 14, wide: 17, 2.8f)
        .Crown(Gold, 3, 9.6f, 5, 12.6f).Band(Leather, 11, wide: 9.8f).Done;

    static Sprite Conductor() => new Easel(Fair, Silver, Teal).Coat(Night, tone: 3, collar: true).Hair(wide: 9.8f, 17, low: 22).Face(jaw: 5.6f).Ears().Man("mild").Moustache(4.6f)
        .Crown(Night, 3, 10.8f, 4.2f, 13).Brim(Night, 1, 13.8f, wide: 10.6f, 1.6f).Badge(19.5f, 10).Done;
}
