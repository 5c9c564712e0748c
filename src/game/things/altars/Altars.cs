namespace LanternsBelow;

/// <summary>The altars. One line makes each, and room files name them.</summary>
public static class Altars
{
    const string CleanSlate = "Clean Slate"; // the item that removes all curses

    static readonly Colour Gold = new(1.3f, 1, 0.55f), Eerie = new(0.5f, 1.35f, 1);

    public static readonly Template
        Cthulhu = Greedy("Altars/AltarCthulhu", "cthulhu", GlobalEffectName.CthulhuCurse, name: Texts.Cthulhu),
        Dagon = Greedy("Altars/AltarDagon", "dagon", GlobalEffectName.DagonCurse, name: Texts.Dagon),
        Nyarlathotep = Greedy("Altars/AltarNyarlathotep", "nyarlathotep", GlobalEffectName.NyarlathotepCurse, name: Texts.Nyarlathotep),
        ShubNiggurath = Greedy("Altars/AltarShubNiggurath", "shub", GlobalEffectName.ShubNiggurathCurse, name: Texts.ShubNiggurath),
        Azathoth = Greedy("Altars/AltarAzathoth", "azathoth", GlobalEffectName.AzathothCurse, name: Texts.Azathoth),
        Blessing = Kind("Altars/AltarBlessing", "cushion", GlobalEffectName.AnotherGodsBlessing, name: Texts.CushionForStrangers);

    /// <summary>What a god gives in this zone: an item by its name, any epic "weapon", "clothes" or "amulet", or a stat such as "Health+3".</summary>
    static string GiftOf(GlobalEffectName god) => Array.Find(ZoneManager.instance!.zoneConfig.altarGifts, it => it.God == god).Gift ?? "amulet";

    /// <summary>Makes an altar that gives an item or a stat, and a curse with it.</summary>
    internal static Template Greedy(string path, string picture, GlobalEffectName god, int name) =>
        Make(path, picture, Eerie, AudioClip.LoadTakes("effects/altar"), it =>
        {
            it.gifts = () => ItemsOf(GiftOf(god));
            it.globalEffect = () => GlobalBundles.Get(god, IsStat(GiftOf(god)) ? [GiftOf(god)] : []);
            it.offer.lines = () =>
            [
                (name, Tone.Chosen), (Line(Texts.Gives, Describe(GiftOf(god))), Tone.Energy),
                HeroHas(effect => effect.name == god) ? PriceOfAnother(god) : (Line(Texts.Takes, EffectOf(god)), Tone.Danger),
                (Texts.OtherCandlesWillGoOut, Tone.Second),
            ];
        });

    /// <summary>Makes an altar that gives a blessing, and to a cursed hero an item against all curses.</summary>
    internal static Template Kind(string path, string picture, GlobalEffectName blessing, int name) =>
        Make(path, picture, Gold, AudioClip.LoadTakes("effects/heal"), it =>
        {
            it.gifts = () => IsHeroCursed ? ItemsOf(CleanSlate) : [];
            it.globalEffect = () => GlobalBundles.Get(blessing);
            it.offer.lines = () =>
            {
                (Wording, Colour)[] helpAgainstCurses = IsHeroCursed ? [(Line(Texts.Gives, Describe(CleanSlate)), Tone.Energy)] : [];
                return [(name, Tone.Chosen), (Line(Texts.Gives, EffectOf(blessing)), Tone.Energy),
                    .. helpAgainstCurses, PriceOfAnother(blessing), (Texts.OtherCandlesWillGoOut, Tone.Second)];
            };
        });

    static bool IsHeroCursed => HeroHas(it => it.isCurse);
    static bool HeroHas(Predicate<GlobalEffectsContainer> what) => PlayerManager.instancePlayer!.GetEffectManager().GetGlobalEffects().Exists(what);

    /// <summary>
    /// Says what an altar takes from a hero who already has the effect of its god. The new effect replaces the old one: so the hero loses the stat that the
    /// god gave him with it, if there was one, and otherwise nothing.
    /// </summary>
    static (Wording, Colour) PriceOfAnother(GlobalEffectName god) =>
        HeroHas(it => it.name == god && Array.Exists(it.effects, member => member.effectFactory.value > 0))
            ? (Texts.InPlaceOfTheEarlierGift, Tone.Danger) : (Texts.AsksForNothing, Tone.Second);

    static Template Make(string path, string picture, Colour light, AudioClip[] sounds, Action<Altar> fill) => new(path, it =>
    {
        // "land/name" is a picture of that land, any other name one of the usual altars
        var (sheet, name) = picture.Split('/') is [var land, var own] ? (land, own) : ("traps", "altar_" + picture);
        var pictures = Sheet.Load("world/" + sheet).Sprites;
        it.Layer = Layers.Item;
        it.Add(new SpriteRenderer { Sprite = pictures[name], SortingLayer = Sorting.Player });
        it.AddFlames(sheet, name);
        it.Add<SpriteOrder>();
        it.Add<SpriteOutline>();
        it.Add(new BoxCollider { Size = new(1.6f, 0.7f), Offset = new(0, 0.1f) });
        it.Add(new ShadowCaster { Size = new(1.4f, 0.5f), Offset = new(0, 0.1f) });
        it.Add<RoomItem>();
        it.AddChild("Light", new(0, 1.1f)).Add(new Lamp { Colour = light, Radius = 4, Flicker = 0.15f });
        Altar altar = new()
        {
            spent = pictures[name + "_spent"], activationSounds = sounds, offer = it.Add<Offer>(),
            lightBeam = AddHidden(it, "Beam", new SpriteRenderer { Sprite = Sheet.Load("world/traps").Sprites["beam"], SortingLayer = Sorting.Effects }),
            glow = AddHidden(it, "Glow", new Lamp { Colour = light, Radius = 7, Height = 2 }),
            particles = AddHidden(it, "Particles", new Particles
            {
                IsLooping = false, Duration = 1.2f, Rate = 60, Lifetime = (0.5f, 1.3f), Speed = (0.6f, 2.2f), Spread = 25, Area = new(1.3f, 0.4f),
                Scale = (1, 2), Colour = light, Glow = 1, SortingLayer = Sorting.Effects,
            }),
        };
        fill(altar);
        it.Add(altar);
    });

    static SceneObject AddHidden(SceneObject it, string name, Component what)
    {
        var part = it.AddChild(name, at: new(0, 0.8f));
        part.Add(what);
        part.Active = false;
        return part;
    }

    static bool IsStat(string gift) => gift.Contains('+');

    /// <summary>The items of which the hero gets one; none if the gift is a stat.</summary>
    static ItemData[] ItemsOf(string gift)
    {
        if (IsStat(gift)) return [];
        if (DataBaseManager.isKeyContein(gift)) return [DataBaseManager.GetItem(gift)!];
        var zone = ZoneManager.instance!;
        var epic = ItemTable.Found("epic", zone.zoneConfig.landscape, zone.Hero).Where(it => !it.isLocked);
        return gift switch
        {
            "weapon" => [.. epic.Where(it => it is WeaponData)],
            "clothes" => [.. epic.Where(it => it is ClothesData { subItemType: not ClothesType.Amulet })],
            _ => [.. epic.Where(it => it is ClothesData { subItemType: ClothesType.Amulet })],
        };
    }

    static string Describe(string gift)
    {
        if (DataBaseManager.isKeyContein(gift) && DataBaseManager.GetItem(gift) is { } thing)
            return $"{LocalizationManager.GetText(thing.nameId)}: {ItemWords.EffectsOf(thing)}";
        if (IsStat(gift)) return StatWords.Of(GlobalBundles.Get(GlobalEffectName.Common, gift));
        return LocalizationManager.GetText(gift switch
        {
            "amulet" => Texts.PricelessAmulet,
            "weapon" => Texts.PricelessWeapon,
            _ => Texts.PricelessGarment,
        });
    }

    /// <summary>Says what a curse takes, or a blessing gives. These texts follow each other in the order of the enum, from the first curse on.</summary>
    static string EffectOf(GlobalEffectName god) => LocalizationManager.GetText(Texts.LittleOfYourMindEvery + god - GlobalEffectName.CthulhuCurse);

    static Wording Line(int text, string what) => LocalizationManager.GetText(text).Fill(what);
}
