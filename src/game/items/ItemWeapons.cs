using System.Globalization;

namespace LanternsBelow;

/// <summary>
/// Reads the column "weapon" of the items table, such as "d=4Ph s=2.2 r=9". d: damage and the first letters of its type, s: shots or blows a second,
/// r: range in tiles, for blades from-to, x: bullets of a shot, v: their speed in tiles a second, a: their spread in degrees, b: a special kind of them,
/// m: shots until a reload, l: seconds of a reload, full or single: its <see cref="ReloadType"/>, w: width of a blow in tiles, e: energy of a blow,
/// o: the weapon's own sound.
/// </summary>
static class ItemWeapons
{
    const float PistolRange = 9; // tiles; a gun that shoots further sounds like a rifle
    const float HeavySpeed = 1.5f; // blades with fewer blows a second sound heavy

    /// <param name="weapon">the column "weapon"</param>
    /// <param name="effects">the parts of the column "effects"</param>
    public static WeaponData Make(WeaponType type, string weapon, string[] effects)
    {
        var words = Words(weapon);
        WeaponData item = new() { subItemType = type, effects = ItemEffects.WhileWorn(effects) };
        if (type == WeaponType.Melee) item.meleeParams = MakeBlade(words, ItemEffects.OnTarget(effects));
        else item.weaponParams = MakeGun(type, words, ItemEffects.OnTarget(effects));
        return item;
    }

    // The heroes' own weapons are written in the same words
    public static RangedWeaponParams MakeGun(WeaponType type, string weapon) => MakeGun(type, Words(weapon), []);
    public static PlayerMeleeParams MakeBlade(string weapon) => MakeBlade(Words(weapon), []);

    /// <param name="onTarget">the effects on units that it hits</param>
    public static RangedWeaponParams MakeGun(WeaponType type, Dictionary<string, string> words, List<EffectContainer> onTarget)
    {
        var damage = DamageOf(words);
        int bullets = (int)Number(words, "x", 1);
        int magazine = (int)Number(words, "m");
        float range = Number(words, "r");
        float speed = Number(words, "v");
        string behaviour = words.GetValueOrDefault("b", "");

        // What the gun is, for its looks and sounds
        bool isMagic = type == WeaponType.Magic;
        bool isFlame = behaviour == "flame"; // or a saw, which works like one
        bool isShotgun = bullets > 1;
        bool hasPowder = type == WeaponType.Firearm && damage.type == DamageType.Physical;
        bool hasCasings = hasPowder && !isFlame;
        var casing = isShotgun ? Shells.Shotgun : Shells.Revolver;
        string sound = hasPowder ? SoundOfPowder(isShotgun, range) : SoundOf(damage.type);
        string reloadSound = isMagic ? "gather" : "reload";
        string emptySound = isMagic ? "spent" : "gun_empty";
        return new()
        {
            allDamage = [damage], specialEffects = onTarget, atkSpeed = Number(words, "s"),
            bulletTemplate = Bullets.ForGun(damage.type, type, bullets, speed, behaviour),
            projectileAmount = bullets, projectileSpeed = speed, dispersionAngle = Number(words, "a"), shotRange = range, hasFixedRange = isFlame,
            magazineSize = magazine, currentAmmoCount = magazine,
            reloadTime = Number(words, "l"), reloadType = words.ContainsKey("full") ? ReloadType.Full : ReloadType.Single,
            gunFireTemplate = hasCasings ? ShotEffects.GunFire : null,
            shellTemplate = hasCasings ? casing : null,
            viewAmmo = hasPowder ? PictureOfCartridge(isShotgun) : Panels.Piece("shot_" + damage.type.ToString().ToLowerInvariant()),
            shootSounds = AudioClip.LoadTakes("effects/" + words.GetValueOrDefault("o", sound)),
            reloadSounds = AudioClip.LoadTakes("effects/" + reloadSound),
            emptySound = AudioClip.Load($"effects/{emptySound}_1"),
        };
    }

    /// <summary>Returns the picture for the battle screen; null for the common one.</summary>
    static Sprite? PictureOfCartridge(bool isShotgun) => isShotgun ? Panels.Piece("shot_shell") : null;

    static string SoundOfPowder(bool isShotgun, float range)
    {
        if (isShotgun) return "shotgun";
        return range > PistolRange ? "rifle" : "pistol";
    }

    static string SoundOf(DamageType type) => type switch
    {
        DamageType.Fire => "fire_bolt",
        DamageType.Ice => "ice_shard",
        DamageType.Electrical => "current",
        DamageType.Acid => "acid_hiss",
        _ => "magic_shot",
    };

    static PlayerMeleeParams MakeBlade(Dictionary<string, string> words, List<EffectContainer> onTarget)
    {
        string[] range = words["r"].Split('-');
        float speed = Number(words, "s");
        string sound = speed < HeavySpeed ? "heavy_swing" : words.GetValueOrDefault("o", "knife_swing");
        return new()
        {
            allDamage = [DamageOf(words)], specialEffects = onTarget, atkSpeed = speed, energyCost = Number(words, "e"),
            hitRadius = Number(words, "w", 0.45f) / 2, minAtkRange = Read(range[0]), atkRange = Read(range[1]),
            meleeSounds = AudioClip.LoadTakes("effects/" + sound),
        };
    }

    /// <summary>Reads the damage of a weapon, such as "4Ph".</summary>
    public static Damage DamageOf(Dictionary<string, string> words)
    {
        string damage = words["d"];
        float value = Read(damage[..^2]);
        return damage[^2..] switch
        {
            "Ph" => new(DamageType.Physical, value),
            "Ac" => new(DamageType.Acid, value),
            "Fi" => new(DamageType.Fire, value),
            "Po" => new(DamageType.Poison, value),
            "Me" => new(DamageType.Mental, value),
            "El" => new(DamageType.Electrical, value),
            "Ic" => new(DamageType.Ice, value),
            var other => throw new FormatException($"Nothing hurts like {other}"),
        };
    }

    /// <summary>Splits "d=4Ph s=2.2 full" into names and values. A name without a value has "".</summary>
    public static Dictionary<string, string> Words(string weapon)
    {
        Dictionary<string, string> words = [];
        foreach (string word in weapon.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            string[] parts = word.Split('=');
            words.Add(parts[0], parts.Length > 1 ? parts[1] : "");
        }
        return words;
    }

    /// <summary>Returns a number by its name, or another one if the weapon has none of that name.</summary>
    public static float Number(Dictionary<string, string> words, string name, float otherwise = 0) =>
        words.TryGetValue(name, out string? text) ? Read(text) : otherwise;

    public static float Read(string number) => float.Parse(number, CultureInfo.InvariantCulture);
}
