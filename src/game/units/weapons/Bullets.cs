namespace LanternsBelow;

/// <summary>The templates of projectiles. Those of the hero hit enemies, and those of enemies hit the hero. Walls and furniture stop all of them.</summary>
public static class Bullets
{
    const float ShellReach = 1.2f; // tiles around a falling shell that its explosion reaches

    // The look of common bullets depends on their speed, in tiles a second
    const float HarpoonSpeed = 16; // below it, they are harpoons
    const float HeavySpeed = 36; // above it, they are heavy bullets

    /// <summary>What stops every projectile.</summary>
    static readonly Layer Solid = Layers.Wall | Layers.Border | Layers.Item;

    // The colours of their lights
    static readonly Colour Powder = new(0.9f, 0.6f, 0.3f);
    static readonly Colour Fire = new(1.6f, 0.8f, 0.25f);
    static readonly Colour Acid = new(0.7f, 1, 0.2f);
    static readonly Colour Poison = new(0.25f, 0.9f, 0.5f);
    static readonly Colour Ice = new(0.5f, 0.9f, 1.5f);
    static readonly Colour Current = new(0.5f, 1.5f, 1.3f);
    static readonly Colour Dark = new(0.9f, 0.4f, 1.4f);
    static readonly Colour Candle = new(1.5f, 1.1f, 0.5f);

    // Short effects where a projectile other than a bullet ends
    public static readonly Template FireBurst = Burst("Fire", "burst_fire", Fire);
    public static readonly Template AcidBurst = Burst("Acid", "burst_acid", Acid);
    public static readonly Template IceBurst = Burst("Ice", "burst_ice", Ice);
    public static readonly Template DarkBurst = Burst("Dark", "burst_dark", Dark);
    public static readonly Template CurrentBurst = Burst("Current", "burst_current", Current);
    public static readonly Template LightBurst = Burst("Light", "burst_light", Candle);

    /// <summary>The plain shots of heroes and those of enemies: one for each type of damage, by its number.</summary>
    public static readonly Template[] OfHero = Kinds("Hero", Layers.Enemy), OfEnemies = Kinds("Enemy", Layers.Player);

    public static Template BulletOfHero => OfHero[(int)DamageType.Physical];
    public static Template BulletOfEnemies => OfEnemies[(int)DamageType.Physical];

    // Other shots of heroes
    public static readonly Template Heavy = Straight("Heavy", "shot_heavy", Powder, Layers.Enemy);
    public static readonly Template Nail = Straight("Nail", "shot_nail", Powder, Layers.Enemy);
    public static readonly Template Light = Straight("Light", "shot_light", Candle, Layers.Enemy);
    public static readonly Template Harpoon = new("Bullets/Harpoon", it =>
    {
        var rope = it.Add(new Trail { Width = 0.05f, Lifetime = 0.25f, Colour = new(0.75f, 0.65f, 0.45f), SortingLayer = Sorting.Effects });
        Build(it, "shot_harpoon", light: null, Layers.Enemy, new TrailBullet { trail = rope });
    });
    public static readonly Template FlameOfHero = Flame("FlameOfHero", "flame", Fire, Layers.Enemy);
    public static readonly Template CurrentOfHero = Flame("CurrentOfHero", "jet_current", Current, Layers.Enemy);
    public static readonly Template AcidOfHero = Flame("AcidOfHero", "jet_acid", Acid, Layers.Enemy);
    public static readonly Template SawOfHero = Flame("SawOfHero", "saw", Powder, Layers.Enemy);
    public static readonly Template Rocket = Bursting("Rocket", "shot_rocket");
    public static readonly Template FireBall = Bursting("FireBall", "shot_fire");
    public static readonly Template RingOfHero = Ring("RingOfHero", OfHero, DamageType.Electrical);
    public static readonly Template FireRingOfHero = Ring("FireRingOfHero", OfHero, DamageType.Fire);

    // Other shots of enemies
    public static readonly Template Lump = new("Bullets/Lump", it =>
    {
        Build(it, "shot_acid", Acid, Layers.Player, new LumpBullet { tailDelay = 0.1f });
        var tail = it.AddChild("Tail", at: new(-0.3f, 0));
        tail.LocalScale = new(0.6f);
        tail.Add(new SpriteRenderer { Sprite = Picture("shot_acid"), SortingLayer = Sorting.Effects });
    });
    public static readonly Template Fan =
        Spawner("Fan", () => new MultiBullet { bulletTemplate = OfEnemies[(int)DamageType.Poison], bulletCount = 3, dispersionRange = 24 });
    public static readonly Template Homing = Shot("Homing", "shot_dark", Dark, Layers.Player, () => new TargetTrackingBullet());
    public static readonly Template FlameOfEnemies = new("Bullets/FlameOfEnemies", it =>
    {
        Build(it, "shot_fire", Fire, Layers.Player, new Bullet());
        it.Get<CircleCollider>()!.Radius = 0.2f;
        it.AddChild("Flames").Add(new Particles
        {
            Rate = 120, Lifetime = (0.15f, 0.4f), Speed = (0.2f, 1), Scale = (3, 5), EndScale = 2, Area = new(0.1f, 0.3f),
            Colour = new(1, 0.75f, 0.3f), EndColour = new(0.8f, 0.15f, 0.05f, 0), Glow = 1, SortingLayer = Sorting.Effects,
        });
    });
    public static readonly Template FireRing = Ring("FireRing", OfEnemies, DamageType.Fire);
    public static readonly Template IceRing = Ring("IceRing", OfEnemies, DamageType.Ice);
    public static readonly Template Mortar = Falling("Mortar", "shot_acid", AcidBurst, "acid_hiss");
    public static readonly Template FallingFire = Falling("FallingFire", "shot_fire", FireBurst, "fire_bolt");
    public static readonly Template FallingIce = Falling("FallingIce", "shot_ice", IceBurst, "ice_shard");

    /// <summary>Returns the projectile for a gun of the hero.</summary>
    /// <param name="bullets">how many the gun fires in one shot</param>
    /// <param name="speed">of the bullets, in tiles a second</param>
    /// <param name="behaviour">"flame", or a word that begins with "rocket" or "ring"; "" for bullets that just fly</param>
    public static Template ForGun(DamageType damage, WeaponType weapon, int bullets, float speed, string behaviour)
    {
        bool isMagic = weapon == WeaponType.Magic;
        if (behaviour == "flame") return FlameOf(damage);
        if (behaviour.StartsWith("rocket", StringComparison.Ordinal)) return isMagic ? FireBall : Rocket;
        if (behaviour.StartsWith("ring", StringComparison.Ordinal)) return damage == DamageType.Fire ? FireRingOfHero : RingOfHero;
        if (damage != DamageType.Physical) return OfHero[(int)damage];
        if (isMagic) return Light;
        if (bullets > 1) return Nail;
        if (speed < HarpoonSpeed) return Harpoon;
        return speed > HeavySpeed ? Heavy : BulletOfHero;
    }

    static Template FlameOf(DamageType damage) => damage switch
    {
        DamageType.Acid => AcidOfHero,
        DamageType.Electrical => CurrentOfHero,
        DamageType.Physical => SawOfHero,
        _ => FlameOfHero,
    };

    /// <summary>Makes a plain shot for each type of damage, in the order of <see cref="DamageType"/>.</summary>
    static Template[] Kinds(string whose, Layer targets) =>
    [
        Straight(whose + "Lead", targets == Layers.Player ? "shot_slug" : "shot_lead", Powder, targets),
        Straight(whose + "Acid", "shot_acid", Acid, targets),
        Straight(whose + "Fire", "shot_fire", Fire, targets),
        Straight(whose + "Poison", "shot_poison", Poison, targets),
        Straight(whose + "Dark", "shot_dark", Dark, targets),
        Straight(whose + "Current", "shot_current", Current, targets),
        Straight(whose + "Ice", "shot_ice", Ice, targets),
    ];

    static Template Straight(string name, string sprite, Colour light, Layer targets) => Shot(name, sprite, light, targets, () => new Bullet());

    static Template Shot(string name, string sprite, Colour light, Layer targets, Func<Bullet> make) =>
        new("Bullets/" + name, it => Build(it, sprite, light, targets, make()));

    /// <summary>Makes a projectile with a picture and perhaps a light. Where it ends, there is an effect that suits the picture.</summary>
    static void Build(SceneObject it, string sprite, Colour? light, Layer targets, Bullet bullet)
    {
        it.Add(new SpriteRenderer { Sprite = Picture(sprite), SortingLayer = Sorting.Effects });
        if (light is { } colour) it.Add(new Lamp { Colour = colour, Radius = 1.5f, Height = 0.5f, HasShadows = false });
        MakeShot(it, targets, bullet);
        bullet.impactAnimation = sprite switch
        {
            "shot_fire" => FireBurst,
            "shot_light" => LightBurst,
            "shot_acid" or "shot_poison" => AcidBurst,
            "shot_ice" => IceBurst,
            "shot_dark" => DarkBurst,
            "shot_current" => CurrentBurst,
            _ => ShotEffects.BulletImpact,
        };
        bool isBolt = bullet.impactAnimation != ShotEffects.BulletImpact; // of fire, acid and so on, and no bullet of metal
        if (isBolt) bullet.wallSounds = AudioClip.LoadTakes("effects/bolt_wall");
    }

    /// <summary>Makes a projectile of an object that already has its sprites.</summary>
    public static void MakeShot(SceneObject it, Layer targets, Bullet bullet)
    {
        it.Layer = Layers.Bullet;
        it.Add(new CircleCollider { Radius = 0.1f, IsTrigger = true, ContactLayers = Solid | targets });
        bullet.all = Solid | targets;
        bullet.enemy = targets;
        bullet.impactAnimation = ShotEffects.BulletImpact;
        bullet.wallSounds = AudioClip.LoadTakes("effects/bullet_wall");
        it.Add(bullet);
    }

    /// <summary>Makes a shell that rises, and comes down near the hero.</summary>
    /// <param name="remains">what the explosion leaves on the floor</param>
    public static Template Falling(string name, string sprite, Template burst, string sound, Template? remains = null) => new("Bullets/" + name, it =>
    {
        it.Layer = Layers.Bullet;
        var rising = Shell(angle: 90);
        var falling = Shell(angle: -90);
        var shadow = it.AddShadow(opacity: 0.6f);
        it.Add(new DangerRing { radius = ShellReach + HeroParts.FeetRadius, colour = new(1.7f, 0.4f, 0.2f, 0.45f) }); // faint, since there are many
        it.Add(new ExplosionComponent
        {
            radius = ShellReach, hitMask = Layers.Player | Layers.Item, explosionViewTemplate = burst,
            explosionSound = AudioClip.LoadTakes("effects/" + sound)
        });
        it.Add(new FallingBullet { rising = rising, falling = falling, shadow = shadow, remains = remains });

        SpriteRenderer Shell(float angle)
        {
            var shell = it.AddChild("Shell").Add(new SpriteRenderer { Sprite = Picture(sprite), SortingLayer = Sorting.Effects });
            shell.Object.LocalRotation = angle;
            return shell;
        }
    });

    /// <summary>Makes a short effect with a light.</summary>
    static Template Burst(string name, string clip, Colour light) => new($"Effects/{name}Burst", it =>
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Effects });
        it.Add(new Lamp { Colour = light, Radius = 2.5f, HasShadows = false });
        it.Add<ClipPlayer>().Play(StatusClips.Load("world/shots", clip, framesPerSecond: 20));
        it.Add<ShortView>();
    });

    /// <summary>Makes a jet, which hits all units in its area at once.</summary>
    static Template Flame(string name, string clip, Colour light, Layer targets) => new("Bullets/" + name, it =>
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Effects });
        it.Add(new Lamp { Colour = light, Radius = 3.5f });
        it.Add<ClipPlayer>().Play(StatusClips.Load("world/shots", clip, framesPerSecond: 22));
        it.Add(new FlamethrowerFlame { enemy = targets | Layers.Item });
    });

    /// <summary>Makes a shot of the hero that explodes.</summary>
    static Template Bursting(string name, string sprite) => new("Bullets/" + name, it =>
    {
        Build(it, sprite, Fire, Layers.Enemy, new RocketBullet());
        it.Add(new ExplosionComponent { hitMask = Layers.Enemy | Layers.Item });
    });

    /// <summary>Makes a shot that sends eight plain ones in all directions.</summary>
    static Template Ring(string name, Template[] kinds, DamageType type) =>
        Spawner(name, () => new CircleSpawnBullet { bulletTemplate = kinds[(int)type], bulletCount = 8, radius = 0.4f });

    /// <summary>Makes a shot that is never seen, since others fly in its place.</summary>
    static Template Spawner(string name, Func<Bullet> make) => new("Bullets/" + name, it => it.Add(make()));

    static Sprite Picture(string name) => Sheet.Load("world/shots").Sprites[name];
}
