namespace LanternsBelow;

/// <summary>
/// Reads the column "effects" of the items table, such as "worn Sight+3; hit Fire 0.5". Each part begins with a word that says when it acts: "worn" while the
/// item is worn; "hit" with each hit of the hero, "target" with each hit of this weapon; "use", and then "then", when the item is used; "take" when it is
/// picked up. Two words stand alone: "keeps" (using the item does not use it up) and "revive" (it brings a dead hero back).
/// </summary>
static class ItemEffects
{
    /// <summary>Reads the effects of a worn item, and those that it adds to each hit.</summary>
    public static EffectContainer[] WhileWorn(string[] effects) =>
        [.. PartsFor("worn", effects).Select(EffectWords.ReadWorn), .. PartsFor("hit", effects).SelectMany(OnHit)];

    /// <summary>Reads the effects of a weapon on the units that it hits.</summary>
    public static List<EffectContainer> OnTarget(string[] effects) =>
        [.. PartsFor("target", effects).Select(it => EffectWords.Read(it, EffectActivationType.OnHit))];

    public static UsableItemData MakeUsable(string[] effects)
    {
        bool isRevival = effects.Contains("revive");
        var taken = EventsFor("take", effects);
        return new()
        {
            effects = isRevival ? [EffectWords.Read("Resurrection")] : [.. PartsFor("use", effects).Select(it => EffectWords.Read(it))],
            events = taken.Count > 0 ? taken : EventsFor("then", effects),
            isUsePickUpGameplayEvents = taken.Count > 0, isNotDestroyOfUse = effects.Contains("keeps"),
            isUsable = !isRevival, // the item acts by itself when the hero dies
            isSellable = !isRevival, // heroes who die often get one for free
        };
    }

    public static List<GamePlayEvent> EventsFor(string when, string[] effects) => [.. PartsFor(when, effects).SelectMany(ReadEvents)];

    /// <summary>Returns the parts that begin with a word, without that word.</summary>
    static IEnumerable<string> PartsFor(string when, string[] effects) =>
        from it in effects where it.StartsWith(when + " ", StringComparison.Ordinal) select it[(when.Length + 1)..];

    /// <summary>Reads damage that is added to hits. "Physical 0.7 vs Slime Mutant" gives one effect for each race.</summary>
    static IEnumerable<EffectContainer> OnHit(string words)
    {
        string[] parts = words.Split(" vs ");
        return parts.Length == 1
            ? [EffectWords.Read(words, EffectActivationType.OnHit)]
            : parts[1].Split(' ').Select(race => EffectWords.Read(parts[0], EffectActivationType.OnHit, Enum.Parse<EnemyRace>(race)));
    }

    /// <summary>Reads enemies such as "DeadLight 1, Ghast 2", and places them in a circle.</summary>
    static List<SpawnEnemiesEvent.EnemySpawnPoint> ReadEnemies(string enemies)
    {
        const float Radius = 2; // tiles
        List<Template> templates = [];
        foreach (string kind in enemies.Split(", "))
        {
            string[] nameAndCount = kind.Split(' ');
            templates.AddRange(Enumerable.Repeat(Assets.Load<Template>("Enemies/" + nameAndCount[0])!, int.Parse(nameAndCount[1])));
        }
        return [.. templates.Select((enemy, i) => new SpawnEnemiesEvent.EnemySpawnPoint(PlaceOf(i), enemy))];

        Vector2 PlaceOf(int i) => AngleHelper.GetPos(default, 360f * i / templates.Count, Radius);
    }

    static IEnumerable<GamePlayEvent> ReadEvents(string words)
    {
        string[] parts = words.Split(' ', 2);
        string rest = parts.Length > 1 ? parts[1] : "";
        return parts[0] switch
        {
            "Cure" => [new RemoveCommonEffectEvent { type = Enum.Parse<EffectVisualType>(rest), removeAll = true }],
            "Lift" => [new RemoveGlobalEffectEvent { name = Enum.Parse<GlobalEffectName>(rest) }],
            "Feed" => [new ChangePlayerStatsEvent { effects = [EffectWords.Read(rest)] }], // unlike with "use", the hero may be in full health
            "Bundle" => [new ChangePlayerStatsEvent { globalEffect = GlobalBundles.Get(Enum.Parse<GlobalEffectName>(rest)) }],
            "Room" => [Tale.Do(ShowWave), OnEnemies(EnemyRole.Common), OnEnemies(EnemyRole.MiniBoss), OnEnemies(EnemyRole.BigBoss)],
            "Storage" => [new OpenStorageEvent()],
            "Event" => [new ResourceLoadEvent { resources = [new("Events/" + rest)] }],
            "Light" => [new SeterStatusCloneObjectEvent { isActivate = true, outRefTemplates = [new(rest)] }],
            "Save" => [new SaveZoneProgressEvent()],
            "Drop" => [new ItemsDropEvent { intelligence = int.Parse(rest.Split(' ')[0]) }],
            "Spawn" => [new SpawnEnemiesEvent { enemies = ReadEnemies(rest) }],
            _ => throw new FormatException($"Nothing happens by the word {words}"),
        };

        RoomEffectEvent OnEnemies(EnemyRole role) => new() { effects = [EffectWords.Read(rest)], isUsedOnEnemies = true, enemyRole = role };
        static void ShowWave() => Shockwave.ThroughRoom.Instantiate(PlayerManager.instancePlayer!.Position + UnitParts.Chest);
    }
}
