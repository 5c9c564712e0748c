namespace LanternsBelow;

/// <summary>What a zone is made of: its rooms and how many of them, its monsters, its treasure, its music and its way out.</summary>
public sealed class ZoneConfig : DataAsset
{
    const int SomewhereBelow = 2; // the text that stands for a name where a zone has none
    public int localizationZoneName = SomewhereBelow; // the number of the text that is its name

    /// <summary>The reason to go there, in a sentence or two; empty for a room that is only tried out.</summary>
    public string Purpose => localizationZoneName == SomewhereBelow ? "" : LocalizationManager.GetText(localizationZoneName + 1);

    public bool isSaveZone; // whether it is the hub, to which heroes come back between chapters
    public int chapter; // the number of the chapter; 0 in the prologue
    public string landscape = ""; // the name of its Landscape
    public (GlobalEffectName God, string Gift)[] altarGifts = [];
    public (int Min, int Max) pathRoomsRange, extraRoomsRange, secretRoomsRange; // how many rooms at least and at most, both possible
    public int zeroLayerRooms; // how many side rooms it gets that may stand anywhere, which are those of layer 0
    public RoomConfig[] rooms = [];
    public ZoneMonstersList[] zonePossibleMonsters = []; // the lists of monsters, one of which is drawn for the zone

    /// <summary>Factors on the health and the damage of its enemies, and on the damage of the master in the last room.</summary>
    public float enemyHealth = 1, enemyDamage = 1, masterDamage = 1;
    public int moreLatecomers; // how many enemies a second wave has beyond the usual number, in zones that are too easy for a hero

    /// <summary>Factors on the damage of enemies by hero, in place of enemyDamage, for a zone that all heroes come to.</summary>
    public float[] damageByHero = [];
    public float enemyHaste; // how many tiles a second monsters are quicker here: so that the hero cannot keep them at a distance for ever

    /// <summary>How much money and how many findings, the other currency, lie in its chests; the upper number is never reached.</summary>
    public (int Min, int Max) moneyAmount, intelligenceAmount;
    public ZoneChestProps zoneChestProps = new();
    public AudioClip[] songs = [];
    public AudioClip[] fights = []; // the music that takes over in a fight; where there is none, here or below, that of all lands is heard
    public AudioClip[] masters = []; // the music for the master (the boss) of the last room
    public bool isNight; // whether the whole zone is a single fight with one song, so that no other music takes over
    public Template? exit; // the way out, in the final room

    public int RandPathRoomsCount => RandomHelper.Int(pathRoomsRange.Min, pathRoomsRange.Max);
    public int RandExtraRoomsCount => RandomHelper.Int(extraRoomsRange.Min, extraRoomsRange.Max);
    public int RandSecretRoomsCount => RandomHelper.Int(secretRoomsRange.Min, secretRoomsRange.Max);

    /// <summary>Returns the factor on damage that the hero takes here, with that of the difficulty.</summary>
    public float GetStrength(bool isMaster = false)
    {
        float strength = GameDifficultyDatabase.Current.enemyStrength;
        if (isMaster) return strength * masterDamage;
        return strength * (damageByHero.Length > 0 ? damageByHero[(int)PlayerManager.instancePlayer!.heroType] : enemyDamage);
    }

    /// <summary>Chooses a song: in the hub any; elsewhere each in its turn.</summary>
    public AudioClip? RandSong() => songs.Length == 0 ? null : songs[isSaveZone ? Rng.Int(0, songs.Length) : ScheduledMusic.Next(songs.Length)];
}

/// <summary>Monsters that live together. One that is listed twice comes twice as often.</summary>
public sealed record ZoneMonstersList(string name, params Template[] zonePossibleMonsters);
