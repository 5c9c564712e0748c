namespace LanternsBelow;

/// <summary>The traps, barrels and eggs that room files name. "Fire 0.5*3" burns three times, once a second: see <see cref="EffectWords"/>.</summary>
public static class Hazards
{
    static readonly Colour Current = new(0.6f, 1.8f, 1.5f), AcidLight = new(0.5f, 0.9f, 0.25f);

    static Sheet.Table<Sprite> Pictures => Sheet.Load("world/traps").Sprites;

    /// <summary>The staves that are left of a keg, and lie all around.</summary>
    static readonly Template[] Staves = [.. Enumerable.Range(0, 3).Select(i => new Template($"Effects/Stave{i}",
        it => it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/shots").Sprites[$"stave_{i}"], SortingLayer = Sorting.Floor, Order = 10 })))];

    public static readonly Template[] Puddles = [.. Enumerable.Range(0, 3).Select(i => new Template($"Traps/Acid{i}", it =>
    {
        AddFloor(it, $"acid_{i}", new(0.95f, 0.5f));
        it.Add(new DamageArea { effects = Effects("Acid 1.5") });
        it.Add(new Lamp { Colour = AcidLight, Radius = 2.2f, Height = 0.4f, HasShadows = false });
    }))];

    public static readonly Template
        NeedleTrap = Make("NeedleTrap", "needles", new(1.05f, 0.75f), it => new NeedleTrap
        {
            type = TrapType.SingleUse, effects = Effects("Physical 4", "Bleeding 0.5*3"), damageMode = TrapDamageMode.OnAnimation,
            sounds = AudioClip.LoadTakes("effects/needles"), animHelper = AddSpikes(it),
        }),
        FireTrap = Make("FireTrap", "firepit", new(1.1f, 0.7f), it => new FireTrap
        {
            effects = Effects("Fire 2", "Fire 0.5*3"), sounds = AudioClip.LoadTakes("effects/fire_bolt"), cold = Pictures["firepit"],
            hot = Pictures["firepit_hot"], fire = AddFire(it),
        }),
        StoneTrap = Make("StoneTrap", "stone_mark", new(0.8f, 0.5f), it => new StoneTrap
        {
            effects = Effects("Physical 6", "Stun 60~1"), activationPeriod = 2, dropTime = 0.45f, sounds = AudioClip.LoadTakes("effects/stone_fall"),
            shadow = it.AddShadow(opacity: 0.6f).Object, stone = AddStone(it),
        }),

        /// <summary>The sandbag that falls in place of a stone, where a stage is below.</summary>
        Sandbag = new("Traps/Sandbag", it =>
        {
            StoneTrap!.Extend(it);
            it.Get<SpriteRenderer>()!.Sprite = Pictures["sand_mark"];
            it.Get<StoneTrap>()!.stone.Get<SpriteRenderer>()!.Sprite = Pictures["sandbag"];
        }),
        MineTrap = Make("MineTrap", "mine", new(0.4f, 0.25f), it =>
        {
            it.Layer = Layers.Item; // it can be shot
            it.Add(new RoomProperty { itemStats = new(1) });
            it.Add(new ExplosionComponent
            {
                radius = 1.6f, allDamage = [new(DamageType.Physical, 10)], specialEffects = [EffectWords.Read("Push 300")],
                vibrationSetting = new(intensity: 0.6f, lifeTimeSc: 0.3f)
            });
            it.Add(new AnimationLoop { sprites = [Pictures["mine"], Pictures["mine_lit"]], timeDelay = 0.45f });
            it.Add<StaysBroken>();
            return new MineTrap();
        }),
        ElectroTrap = new("Traps/ElectroTrap", it =>
        {
            AddFloor(it, "coil", new(0.5f, 0.3f));
            it.Layer = Layers.Item; // it can be shot
            it.Add(new RoomProperty { itemStats = new(6), breakSound = AudioClip.LoadTakes("effects/hit_stone") });
            it.Add<StaysBroken>();
            var lastSpark = it.Add(new ExplosionComponent
            {
                radius = 1.4f, allDamage = [new(DamageType.Electrical, 6)], explosionViewTemplate = Explosions.Of(DamageType.Electrical).view
            });
            var area = it.AddChild("Current");
            area.Add(new BoxCollider { Size = new(1.1f, 0.7f), IsTrigger = true });
            area.Add(new DamageArea { effects = Effects("Electrical 2.5"), isTrap = true });
            area.Add(new Lamp { Colour = Current, Radius = 4, Height = 0.8f, Flicker = 0.8f });
            it.Add(new ElectroTrap { damageArea = area, OnDestroy = lastSpark.Explode, sparks = AddUpright(it, "Sparks").Add<ClipPlayer>() });
        }),
        AcidBarrel = Barrel("AcidBarrel", "acid_barrel", health: 6, AcidLight, it => it.Add(new AcidBarrel { acids = Puddles })),
        ExplosiveBarrel = Barrel("ExplosiveBarrel", "powder_barrel", health: 3, new(0.9f, 0.35f, 0.15f), it => it.Add(new ExplosiveItem
        {
            damage = new(DamageType.Fire, 14), radius = 1.8f, specialEffects = [EffectWords.Read("Fire 0.5*3")], resultItems = Staves,
            vibrationSetting = new(intensity: 0.6f, lifeTimeSc: 0.3f),
        }));

    /// <summary>A stove that glows, spits, and burns the hero who leans on it.</summary>
    public static readonly Template HotStove = new("Traps/HotStove", it =>
    {
        Props.Stove.Extend(it);
        it.Get<SpriteRenderer>()!.Colour = new(1.35f, 0.75f, 0.6f);
        it.Add(new DamagingItem { effects = Effects("Fire 1") });
        var heat = it.AddChild("Heat", new(0, 0.5f));
        heat.Add(new Lamp { Colour = new(1.5f, 0.45f, 0.18f), Radius = 3.4f, Height = 1.6f, Flicker = 0.3f, HasShadows = false });
        heat.Add(new Particles
        {
            Rate = 14, Lifetime = (0.4f, 1.1f), Speed = (0.6f, 1.6f), Spread = 50, Area = new(0.9f, 0.5f), Scale = (1, 2), EndScale = 0.5f,
            Colour = new(1.4f, 0.7f, 0.25f), Glow = 1, SortingLayer = Sorting.Effects
        });
    });

    public static readonly Template
        ParasiteEggsTrap = Eggs("ParasiteEggs", health: 5, () => Parasite.Template, count: 3, "bug_idle", isTimid: true),
        BeeEggsTrap = Eggs("BeeEggs", health: 4, () => Insects.Template, count: 1, "swarm_idle");

    public static readonly Template TentacleTrap = new("Traps/TentacleTrap", it =>
    {
        Vector2[] armPlaces = [new(0.5f, 0.35f), new(-0.5f, 0.35f), new(-0.5f, -0.35f), new(0.5f, -0.35f)];
        it.AddEnemy(new TentacleTrap
        {
            monsterRole = EnemyRole.Trap, monsterType = EnemyType.Flying, monsterRace = EnemyRace.Slime,
            enemyBaseStats = new(health: 30, movementSpeed: 0, sight: 3), effects = Effects("Physical 3"), sourceTemplateHash = "Traps/TentacleTrap",
            tentacles = [.. armPlaces.Select(place => AddArm(it, place))],
        });
        it.Get<Body>()!.IsKinematic = true;
        it.AddChild("Water", at: new(-0.72f, 0.34f))
            .Add(new SpriteRenderer { Sprite = Sheet.Load("world/catacombs").Sprites["puddle"], SortingLayer = Sorting.Floor, Order = 20 });
    });

    /// <summary>Any of the traps of the Catacombs.</summary>
    public static readonly Template RandomTrap = new("Traps/RandomTrap",
        it => it.Add(new RandomItem { itemList = [StoneTrap, NeedleTrap, AcidBarrel, ElectroTrap] }));

    /// <summary>A wind trap for each direction, which is in its name.</summary>
    public static readonly Template[] WindTraps = [Wind(Direction4.Left), Wind(Direction4.Right), Wind(Direction4.Up), Wind(Direction4.Down)];

    static Template Make(string name, string picture, Vector2 size, Func<SceneObject, Trap> make) => new("Traps/" + name, it =>
    {
        AddFloor(it, picture, size);
        var trap = it.Add(make(it));
        trap.sourceTemplateHash = "Traps/" + name;
    });

    static Template Eggs(string name, int health, Func<Template> creature, int count, string sound, bool isTimid = false) => new($"Traps/{name}Trap", it =>
    {
        it.AddEnemy(new EggTrap
        {
            monsterRole = EnemyRole.Trap, monsterType = EnemyType.Flying, monsterRace = EnemyRace.Slime,
            enemyBaseStats = new(health, movementSpeed: 0, sight: 3), creature = creature(), count = count, sourceTemplateHash = $"Traps/{name}Trap",
            isTimid = isTimid, idleSounds = AudioClip.LoadTakes("effects/" + sound),
        }, new($"creatures/{name.ToLowerInvariant()}trapunit"), size: 0.6f);
        it.Get<Body>()!.IsKinematic = true;
    });

    /// <summary>Adds the picture and the area of a trap in the floor. As Furniture it is removed at doors, where the hero would step into it.</summary>
    static void AddFloor(SceneObject it, string picture, Vector2 size)
    {
        it.Add(new SpriteRenderer { Sprite = Pictures[picture], SortingLayer = Sorting.Floor, Order = 20 });
        if (size != default) it.Add(new BoxCollider { Size = size, IsTrigger = true });
        it.Add<Furniture>();
    }

    static SceneObject AddUpright(SceneObject it, string name)
    {
        var part = it.AddChild(name);
        part.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
        part.Add<SpriteOrder>();
        return part;
    }

    static TentacleTrapTentacle AddArm(SceneObject it, Vector2 at)
    {
        var arm = AddUpright(it, "Arm");
        arm.LocalPosition = at;
        arm.Add(new Animator(new("creatures/tentacletrap")));
        return arm.Add<TentacleTrapTentacle>();
    }

    static TrapAnimHelper AddSpikes(SceneObject it)
    {
        var spikes = AddUpright(it, "Spikes");
        spikes.Add<ClipPlayer>();
        return spikes.Add(new TrapAnimHelper { strikeFrame = 5 });
    }

    static SceneObject AddFire(SceneObject it)
    {
        var fire = SpellEffects.FireArea.Instantiate(parent: it);
        fire.Active = false;
        return fire;
    }

    static SceneObject AddStone(SceneObject it)
    {
        var stone = it.AddChild("Stone", at: new(0, 3));
        stone.Add(new SpriteRenderer { Sprite = Pictures["stone"], SortingLayer = Sorting.Effects });
        return stone;
    }

    static Template Barrel(string name, string picture, int health, Colour light, Action<SceneObject> fill)
    {
        Template whole = new("Traps/" + name, it =>
        {
            it.Layer = Layers.Item;
            it.Add(new SpriteRenderer { Sprite = Pictures[picture], SortingLayer = Sorting.Player });
            it.Add<SpriteOrder>();
            it.Add<Furniture>();
            it.Add(new BoxCollider { Size = new(0.7f, 0.4f), Offset = new(0, 0.1f) });
            it.Add(new ShadowCaster { Size = new(0.7f, 0.4f), Offset = new(0, 0.1f) });
            it.AddChild("Glow", new(0, 0.7f)).Add(new Lamp { Colour = light, Radius = 1.6f, Height = 0.6f, HasShadows = false });
        });
        return whole.Breakable(health).With(fill);
    }

    static Template Wind(Direction4 way) => new($"Traps/Wind{way}", it =>
    {
        const float Length = 6, Width = 1.6f;
        var ahead = AngleHelper.Direction2Vector(way);
        AddFloor(it, "vent", default);
        it.Add(new BoxCollider { Size = new Vector2(Width) + Vector2.Abs(ahead) * (Length - Width), Offset = ahead * Length / 2, IsTrigger = true });
        var breath = it.AddChild("Wind").Add(new Particles
        {
            Sprites = [Sheet.Load("world/doors").Sprites[ahead.Y == 0 ? "draught" : "draught_steep"]], Rate = 16, Lifetime = (0.7f, 1), Speed = (5, 7),
            Direction = AngleHelper.Vector2Angle(ahead), Spread = 4,
            Area = new(1.2f), Colour = new(0.95f, 1, 1.1f, 0.7f), Glow = 0.4f, SortingLayer = Sorting.Effects,
        });
        it.Add(new WindTrap { direction = ahead, power = 9, fadingPowerOfDistance = 1.5f, particles = breath, sourceTemplateHash = $"Traps/Wind{way}" });
    });

    static EffectContainer[] Effects(params string[] words) => [.. words.Select(it => EffectWords.Read(it))];
}
