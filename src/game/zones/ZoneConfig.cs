namespace LanternsBelow;

/// <summary>What a zone is made of: its rooms and how many of them, its monsters, its treasure, its music and its way out.</summary>
public sealed class ZoneConfig : DataAsset
{
    const int SomewhereBelow = 2; // the text that stands for a name where a zone has none

    public int localizationZoneName = SomewhereBelow; // the number of the text that is its name
    public string landscape = ""; // the name of its Landscape
    public int chapter; // 0 is the prologue here, and 1 the first chapter
    public bool isSaveZone; // whether it is the hub, to which heroes come back between chapters
    public bool isNight; // whether the whole zone is a single fight with one song, so that no other music takes over

    public RoomConfig[] rooms = []; // to choose from
    public (int Min, int Max) pathRoomsRange, extraRoomsRange, secretRoomsRange; // how many rooms at least and at most, both possible
    public int zeroLayerRooms; // how many rooms it gets of layer 0: those that may stand anywhere, not only in one part of the way
    public Template? exit; // the way out, in the final room

    public ZoneMonstersList[] zonePossibleMonsters = []; // the lists of monsters, one of which is drawn for the zone
    public float enemyHealth = 1, enemyDamage = 1; // factors on those of common enemies
    public float bossDamage = 1; // factor on the damage of the boss in the final room
    public float[] damageByHero = []; // in place of enemyDamage, for a zone that all heroes come to
    public float enemyHaste; // tiles a second by which enemies are quicker here, so that the hero cannot keep them at a distance for ever
    public int moreLatecomers; // enemies that a second wave has beyond the usual number, in zones that are too easy for a hero

    public (int Min, int Max) moneyAmount; // in its chests; the upper number is never reached
    public (int Min, int Max) intelligenceAmount; // the same for findings, the other currency
    public ZoneChestProps zoneChestProps = new();
    public (GlobalEffectName God, string Gift)[] altarGifts = []; // what the altar of each god gives here, see Landscape

    public AudioClip[] songs = [];
    public AudioClip[] fights = [], bossFights = []; // the music that takes over in a fight; without any, that of all lands is heard

    /// <summary>The reason to go there, in a sentence or two; empty for a room that is only tried out.</summary>
    public string Purpose => localizationZoneName == SomewhereBelow ? "" : LocalizationManager.GetText(localizationZoneName + 1);

    public int RandPathRoomsCount => RandomHelper.Int(pathRoomsRange.Min, pathRoomsRange.Max);
    public int RandExtraRoomsCount => RandomHelper.Int(extraRoomsRange.Min, extraRoomsRange.Max);
    public int RandSecretRoomsCount => RandomHelper.Int(secretRoomsRange.Min, secretRoomsRange.Max);

    /// <summary>Returns the factor on damage that the hero takes here, with that of the difficulty.</summary>
    public float GetStrength(bool isBoss = false)
    {
        float strength = GameDifficultyDatabase.Current.enemyStrength;
        if (isBoss) return strength * bossDamage;
        return strength * (damageByHero.Length > 0 ? damageByHero[(int)PlayerManager.instancePlayer!.heroType] : enemyDamage);
    }

    /// <summary>Chooses a song: in the hub any; elsewhere each in its turn.</summary>
    public AudioClip? RandSong() => songs.Length == 0 ? null : songs[isSaveZone ? Rng.Int(0, songs.Length) : ScheduledMusic.Next(songs.Length)];
}

/// <summary>Monsters that live together. One that is listed twice comes twice as often.</summary>
public sealed record ZoneMonstersList(string name, params Template[] zonePossibleMonsters);
