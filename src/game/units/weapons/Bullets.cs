namespace LanternsBelow;

/// <summary>The templates of projectiles. Those of the hero hit enemies, and those of enemies hit the hero. Walls and furniture stop all of them.</summary>
public static class Bullets
{
    const float ShellReach = 1.2f; // tiles around a falling shell that its explosion reaches
    const float HarpoonSpeed = 16; // tiles a second below which a gun shoots harpoons
    const float HeavySpeed = 36; // tiles a second above which it shoots heavy bullets

    static readonly Layer Solid = Layers.Wall | Layers.Border | Layers.Item;

    static readonly Colour Powder = new(0.9f, 0.6f, 0.3f), Fire = new(1.6f, 0.8f, 0.25f), Acid = new(0.7f, 1, 0.2f), Poison = new(0.25f, 0.9f, 0.5f),
        Ice = new(0.5f, 0.9f, 1.5f), Current = new(0.5f, 1.5f, 1.3f), Dark = new(0.9f, 0.4f, 1.4f), Candle = new(1.5f, 1.1f, 0.5f);

    /// <summary>Short effects where a projectile other than a bullet ends.</summary>
    public static readonly Template
        FireBurst = Burst("Fire", "burst_fire", Fire), AcidBurst = Burst("Acid", "burst_acid", Acid), IceBurst = Burst("Ice", "burst_ice", Ice),
        DarkBurst = Burst("Dark", "burst_dark", Dark), CurrentBurst = Burst("Current", "burst_current", Current),
        LightBurst = Burst("Light", "burst_light", Candle);

    /// <summary>The shots of heroes and those of enemies, by the number of the damage type.</summary>
    public static readonly Template[] OfHero = Kinds("Hero", Layers.Enemy), OfEnemies = Kinds("Enemy", Layers.Player);

    public static Template BulletOfHero => OfHero[(int)DamageType.Physical];
    public static Template BulletOfEnemies => OfEnemies[(int)DamageType.Physical];

    public static readonly Template
        Heavy = Straight("Heavy", "shot_heavy", Powder, Layers.Enemy), Nail = Straight("Nail", "shot_nail", Powder, Layers.Enemy),
        Harpoon = new("Bullets/Harpoon", it =>
        {
            var rope = it.Add(new Trail { Width = 0.05f, Lifetime = 0.25f, Colour = new(0.75f, 0.65f, 0.45f), SortingLayer = Sorting.Effects });
            Build(it, "shot_harpoon", null, Layers.Enemy, new TrailBullet { trail = rope });
        }),
        Light = Straight("Light", "shot_light", Candle, Layers.Enemy),
        Lump = new("Bullets/Lump", it =>
        {
            Build(it, "shot_acid", Acid, Layers.Player, new LumpBullet { tailDelay = 0.1f });
            var tail = it.AddChild("Tail", at: new(-0.3f, 0));
            tail.LocalScale = new(0.6f);
            tail.Add(new SpriteRenderer { Sprite = Picture("shot_acid"), SortingLayer = Sorting.Effects });
        }),
        Fan = Spawner("Fan", () => new MultiBullet { bulletTemplate = OfEnemies[(int)DamageType.Poison], bulletCount = 3, dispersionRange = 24 }),
        Homing = Shot("Homing", "shot_dark", Dark, Layers.Player, () => new TargetTrackingBullet()),
        FlameOfHero = Flame("FlameOfHero", "flame", Fire, Layers.Enemy),
        FlameOfEnemies = new("Bullets/FlameOfEnemies", it =>
        {
            Build(it, "shot_fire", Fire, Layers.Player, new Bullet());
            it.Get<CircleCollider>()!.Radius = 0.2f;
            it.AddChild("Flames").Add(new Particles
            {
                Rate = 120, Lifetime = (0.15f, 0.4f), Speed = (0.2f, 1), Scale = (3, 5), EndScale = 2, Area = new(0.1f, 0.3f),
                Colour = new(1, 0.75f, 0.3f), EndColour = new(0.8f, 0.15f, 0.05f, 0), Glow = 1, SortingLayer = Sorting.Effects,
            });
        }),
        CurrentOfHero = Flame("CurrentOfHero", "jet_current", Current, Layers.Enemy), AcidOfHero = Flame("AcidOfHero", "jet_acid", Acid, Layers.Enemy),
        SawOfHero = Flame("SawOfHero", "saw", Powder, Layers.Enemy),
        Rocket = Bursting("Rocket", "shot_rocket"), FireBall = Bursting("FireBall", "shot_fire"),
        RingOfHero = Ring("RingOfHero", OfHero, DamageType.Electrical), FireRingOfHero = Ring("FireRingOfHero", OfHero, DamageType.Fire),
        FireRing = Ring("FireRing", OfEnemies, DamageType.Fire), IceRing = Ring("IceRing", OfEnemies, DamageType.Ice),
        Mortar = Falling("Mortar", "shot_acid", AcidBurst, "acid_hiss"),
        FallingFire = Falling("FallingFire", "shot_fire", FireBurst, "fire_bolt"),
        FallingIce = Falling("FallingIce", "shot_ice", IceBurst, "ice_shard");

    /// <summary>Returns the projectile for a gun of the hero, by its properties in the table of items.</summary>
    public static Template ForGun(DamageType type, WeaponType weapon, int pieces, float speed, string behaviour) => behaviour switch
    {
        "flame" => type switch { DamageType.Acid => AcidOfHero, DamageType.Electrical => CurrentOfHero, DamageType.Physical => SawOfHero, _ => FlameOfHero },
        _ when behaviour.StartsWith("rocket", StringComparison.Ordinal) => weapon == WeaponType.Magic ? FireBall : Rocket,
        _ when behaviour.StartsWith("ring", StringComparison.Ordinal) => type == DamageType.Fire ? FireRingOfHero : RingOfHero,
        _ when type != DamageType.Physical => OfHero[(int)type],
        _ when weapon == WeaponType.Magic => Light,
        _ when pieces > 1 => Nail,
        _ when speed < HarpoonSpeed => Harpoon,
        _ when speed > HeavySpeed => Heavy,
        _ => BulletOfHero,
    };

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

    static Template Straight(string name, string sprite, Colour? light, Layer targets) => Shot(name, sprite, light, targets, () => new Bullet());
    static Template Shot(string name, string sprite, Colour? light, Layer targets, Func<Bullet> make) =>
        new("Bullets/" + name, it => Build(it, sprite, light, targets, make()));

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
        if (bullet.impactAnimation != ShotEffects.BulletImpact) bullet.wallSounds = AudioClip.LoadTakes("effects/bolt_wall");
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

    static Template Burst(string name, string clip, Colour light) => new($"Effects/{name}Burst", it =>
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Effects });
        it.Add(new Lamp { Colour = light, Radius = 2.5f, HasShadows = false });
        it.Add<ClipPlayer>().Play(StatusClips.Load("world/shots", clip, framesPerSecond: 20));
        it.Add<ShortView>();
    });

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

    static Template Ring(string name, Template[] kinds, DamageType type) =>
        Spawner(name, () => new CircleSpawnBullet { bulletTemplate = kinds[(int)type], bulletCount = 8, radius = 0.4f });

    static Template Spawner(string name, Func<Bullet> make) => new("Bullets/" + name, it => it.Add(make()));

    static Sprite Picture(string name) => Sheet.Load("world/shots").Sprites[name];
}
