using LanternsBelow.ZoneGeneration;

namespace LanternsBelow;

/// <summary>A land, as far as all its zones are alike. Each hero who comes there has a zone of his own, with his own choice of rooms and items.</summary>
/// <param name="name">decides which items are found; a prologue may have the name of another land, to share its items</param>
/// <param name="commonChestPercent">how many of 100 chests are common; those that are neither common nor rare are epic</param>
/// <param name="lists">lists of enemies that live together; one of them is drawn for a zone</param>
public sealed record Landscape(string name, int commonChestPercent, int rareChestPercent, (string Name, string[] Monsters)[] lists)
{
    const int OptionalZeroLayerRooms = 2; // rooms of layer 0 (which may stand anywhere) that a zone gets beyond those that it must have

    public string folder { get; init; } = name.ToLowerInvariant(); // the folder with its rooms

    /// <summary>The land whose music is heard: "music/explore_NAME", "fight_NAME", and "master_NAME" or "master_NAME_HERO" where bosses differ.</summary>
    public string music { get => field ?? folder; init; }

    public string[]? only { get; init; } // the only items that its chests hold; null for all that fit the land
    public QuantitativeItemData[]? supplies { get; init; } // what lies in its furniture; null for what each hero usually finds

    /// <summary>What each altar gives there: any item of a type ("amulet"), a certain item, or a bonus that lasts as long as the curse.</summary>
    public (GlobalEffectName God, string Gift)[] altarGifts { get; init; } = [];

    // These have a value for each chapter, the prologue first
    static readonly (int, int)[] Money = [(250, 400), (400, 550), (550, 750), (750, 950), (950, 1200)]; // in all chests of a zone, at least and at most
    static readonly (int, int)[] Findings = [(60, 100), (350, 450), (550, 750), (800, 1000), (1050, 1300)]; // the same for findings
    static readonly float[] Health = [0.8f, 0.9f, 1.05f, 1.2f, 1.3f]; // factors on the health of enemies
    static readonly float[] BossDamage = [0.85f, 1.05f, 1.15f]; // factors on the damage of bosses; the last one also holds in later chapters

    /// <summary>Factors on the damage of enemies, by chapter. They differ by hero, so that a chapter is as hard for one as for another.</summary>
    static float[] Damage(HeroType hero) => hero switch
    {
        HeroType.Detective => [0.7f, 1.45f, 1.55f, 1.85f], // his story has a chapter less
        HeroType.Professor => [0.7f, 1.3f, 1.5f, 1.5f, 1.45f],
        HeroType.Thief => [0.7f, 1.4f, 1.25f, 1.25f, 2],
        HeroType.Witch => [0.5f, 1.85f, 1.55f, 1.9f, 2],
        _ => [0.7f, 1.7f, 1.75f, 1.7f, 2.05f],
    };

    /// <summary>Makes the zone of a hero in this land.</summary>
    /// <param name="chapter">0 for a prologue</param>
    /// <param name="text">the number of the text that is the zone's name</param>
    /// <param name="pathRooms">how many rooms lie between the first and the last one, at least and at most</param>
    /// <param name="sideRooms">the same for rooms beside them, which a plan calls extra</param>
    /// <param name="secretRooms">the same for secret ones</param>
    /// <param name="zoneName">null for the usual one, such as "Desert_Witch"</param>
    /// <param name="moreLatecomers">how many enemies a second wave has beyond the usual number</param>
    public Asset<ZoneConfig> Zone(HeroType hero, int chapter, int text, (int, int) pathRooms, (int, int) sideRooms, (int, int) secretRooms,
        string? zoneName = null, int moreLatecomers = 0) => new($"Zones/{zoneName ?? $"{name}_{hero}"}", () =>
    {
        var (_, mostPathRooms) = pathRooms;
        var (_, mostSecretRooms) = secretRooms;
        var rooms = FillUp(RoomConfig.LoadAll(folder, hero), mostPathRooms, mostSecretRooms);
        var zeroLayer = Array.FindAll(rooms, it => it is { layer: 0, type: RoomType.Common, isDisabled: false });
        return new()
        {
            localizationZoneName = text, chapter = chapter, landscape = name, altarGifts = altarGifts,
            rooms = rooms, pathRoomsRange = pathRooms, extraRoomsRange = sideRooms, secretRoomsRange = secretRooms,
            zeroLayerRooms = Math.Min(zeroLayer.Length, zeroLayer.Count(RoomConfigSet.IsOblig) + OptionalZeroLayerRooms),
            zonePossibleMonsters = Monsters(),
            enemyHealth = Health[chapter], enemyDamage = Damage(hero)[chapter], bossDamage = BossDamage[Math.Min(chapter, 2)], moreLatecomers = moreLatecomers,
            moneyAmount = Money[chapter], intelligenceAmount = Findings[chapter], exit = PortalExit.Home,
            songs = Pair(Music("explore_" + music, "explore_catacombs")),
            fights = Music("fight_" + music),
            bossFights = Music($"master_{music}_{hero.ToString().ToLowerInvariant()}", "master_" + music),
            zoneChestProps = new()
            {
                furnitureGeneralItems = supplies ?? (chapter == 0 ? FirstSupplies(hero) : Supplies(hero)),
                commonChest = commonChestPercent, rareChest = rareChestPercent, epicChest = 100 - commonChestPercent - rareChestPercent,
                itemsOfType = type => ItemTable.Found(ListFor(type), name, hero).Where(IsThere),
            },
        };
    });

    /// <summary>The name of the list of items that a kind of chest may hold.</summary>
    static string ListFor(ChestType type) => type switch
    {
        ChestType.CommonChest => "common",
        ChestType.RareChest => "rare",
        ChestType.EpicChest => "epic",
        _ => "furniture",
    };

    /// <summary>
    /// Lends rooms of the Catacombs to a land that its author has only begun, so that it can be played: all rooms of those kinds of which the land has too few.
    /// They get the style of the land.
    /// </summary>
    /// <param name="pathRooms">how many common rooms the land needs, and "secretRooms" how many secret ones; of other kinds it needs one</param>
    RoomConfig[] FillUp(RoomConfig[] own, int pathRooms, int secretRooms)
    {
        var style = Assets.Load<RoomStyle>("Styles/" + name);
        var lent = RoomConfig.LoadAll("catacombs", HeroType.Detective)
            .Where(it => it.heroes.Length == 0 || it.type == RoomType.Final) // each final room is for a single hero, and a zone needs one
            .Where(HasTooFewLike);
        return [.. own, .. lent.Select(it => style == null ? it : it.In(style))];

        bool HasTooFewLike(RoomConfig room)
        {
            int needed = room switch
            {
                { type: RoomType.Secret } => secretRooms,
                { type: RoomType.Common, layer: > 0 } => pathRooms,
                _ => 1,
            };
            bool isZeroLayer = room.layer == 0;
            return own.Count(it => !it.isDisabled && it.type == room.type && (it.layer == 0) == isZeroLayer) < needed;
        }
    }

    /// <summary>Joins each piece of music with the next one, since the same song may be heard for a whole chapter.</summary>
    static AudioClip[] Pair(AudioClip[] pieces) =>
        [.. pieces.Select((piece, i) => AudioClip.Join(new[] { piece, pieces[(i + 1) % pieces.Length] }.Distinct()))]; // a single one is not joined with itself

    /// <summary>Finds all takes of the first of these pieces of music that exists.</summary>
    static AudioClip[] Music(params string[] names) => names.Select(it => AudioClip.FindTakes("music/" + it)).FirstOrDefault(it => it.Length > 0) ?? [];

    bool IsThere(ItemData item) => only == null || only.Contains(item.Id);

    /// <summary>Lists monsters twice, so that they come twice as often as others in the same list.</summary>
    public static string[] Twice(params string[] monsters) => [.. monsters, .. monsters];

    ZoneMonstersList[] Monsters() => [.. lists.Select(list => new ZoneMonstersList(list.Name, [.. list.Monsters.Select(FindMonster).OfType<Template>()]))];

    Template? FindMonster(string monster)
    {
        var template = Assets.Load<Template>("Enemies/" + monster);
        if (template == null) Log.Error($"{name}: there is no creature {monster}");
        return template;
    }

    /// <summary>What a hero finds in the prologue: little, since it has a pantry, a first-aid chest and a gun case besides.</summary>
    static QuantitativeItemData[] FirstSupplies(HeroType hero) =>
        [new("AidKit_Small", 1, 3), new("Bandage", 1, 2), new("Chocolate", 0, 2),
            .. hero is HeroType.Detective or HeroType.Witch ? [new("Grenade", 2, 4)] : Own(hero)];

    static QuantitativeItemData[] Supplies(HeroType hero) => [new("AidKit_Small", 1, 3), new("Bandage", 1, 3), new("Chocolate", 1, 4), .. Own(hero)];

    /// <summary>What only this hero finds.</summary>
    static QuantitativeItemData[] Own(HeroType hero) => hero switch
    {
        HeroType.Detective => [new("Grenade", 3, 6)],
        HeroType.Professor => [new("MineFire", 3, 6)],
        HeroType.Thief => [new("Throwing Knives", 8, 13)],
        HeroType.Witch => [new("BoneFoot", 4, 7), new("BoneHand", 4, 7)],
        _ => [new("Funeral Cake", 1, 3)],
    };
}
