using static LanternsBelow.Props;
using static LanternsBelow.StoryThings;

namespace LanternsBelow;

/// <summary>The arena of Cthulhu's night: a round hall under water, where he lies on his arms. It is placed at the lower left corner of its room.</summary>
public static class TheSleepersHall
{
    const string sheet = "sleepershall";
    static readonly Vector2 bed = new(15, 21.3f); // where Cthulhu lies
    static readonly Vector2 middle = new(15, 11); // of the hall

    static readonly (string Picture, Vector2 At)[] pillars =
    [
        ("sunk_pillar", new(1.2f, 22.6f)), ("sunk_pillar2", new(29, 23.4f)), ("sunk_pillar2", new(-5, 17)),
        ("sunk_pillar", new(35.4f, 15)), ("sunk_pillar", new(-6.4f, 6)), ("sunk_pillar2", new(35, 4)),
    ];

    static Colour paleLight => new(0.62f, 1.3f, 1.05f);

    public static readonly Template HallSlab = Solid(sheet, "hall_slab", 2, 0.6f, front: 0.25f).Covering();

    static readonly Template Sleepwalker = new("Legends/Sleepwalker", it =>
    {
        it.AddPerson("cultistnpc", isTarget: true);
        it.Add(new Body { Firmness = 0.1f });
        it.Add(new NavAgent());
        it.AddGlow(new(0, 1), paleLight, radius: 3, height: 1.2f);
        // the ray has no end yet: the sleepwalker turns it to his lamp
        it.Add(new Sleepwalker { enemy = NewCultistMelee.Template, ray = AddRay(it, new(0, 0.62f), to: default) });
    });

    public static readonly Template Template = new("Legends/SleepersHall", it =>
    {
        AddGround(it);
        Template melee = NewCultistMelee.Template, rifle = NewCultistRifle.Template, mage = NewCultistMage.Template;
        CthulhuCrystal[] lamps =
        [
            AddLamp(it, new(7, 5.5f), melee, melee, melee, melee), AddLamp(it, new(23, 5.5f), melee, melee, melee, rifle),
            AddLamp(it, new(6.5f, 15.5f), melee, melee, rifle, rifle, mage),
            AddLamp(it, new(23.5f, 15.5f), NewCultistFlamethrower.Template, NewCultistShotgun.Template, NewCultistGunner.Template, melee, mage),
        ];
        foreach (var at in (Vector2[])[new(11, 19.4f), new(19, 19.4f)])
        {
            var gully = it.AddChild("Gully", at);
            gully.Add(new BossEnemySpawner
            {
                spawnAcnhor = gully, spawnSound = AudioClip.LoadTakes("effects/slime_squelch"),
                wave =
                [
                    new(toProgress: 0.25f, waitSpawnSeconds: 20, NewMiniSlime.Template),
                    new(toProgress: 1, waitSpawnSeconds: 24, NewSlime.Template, Slug.Template),
                ],
            });
        }
        var cthulhu = AddCthulhu(it);
        var machine = AddPump(it, above: cthulhu.Object);
        it.AddNight(new CthulhuController
        {
            who = LegenderyInfoItemDatabase.BossesType.Cthulhu, crystals = lamps, middle = AddLamp(it, middle),
            wheels = [AddWheel(it, new(1.6f, 11)), AddWheel(it, new(28.4f, 11)), AddWheel(it, new(15, 1.6f))],
            cthulhu = cthulhu, machine = machine, counter = it.Add<CthulhuCrystalsController>(),
            arm = SleepersArm.Add(it, Of("sleepers_arm"), half: new(2.6f, 0.9f)),
            sleepwalkers = it.Add(new Sleepwalkers { source = Sleepwalker, lamps = lamps, goal = bed - new Vector2(0, 2) }),
            list = it.Add(new SleepersList { places = [.. lamps.Select(lamp => AddDreamtLight(it, lamp.Object.LocalPosition))] }),
            cthulhuAnchor = it.AddChild("Before him", bed + new Vector2(0, 1)), pumpAnchor = it.AddChild("Before the pump", bed + new Vector2(0, 4.4f)),
        });
    });

    static void AddGround(SceneObject it)
    {
        it.AddTiled(sheet + "/hall_water", new(-14, -10), size: new(58, 48), order: 1);
        foreach (int degrees in (int[])[0, 180]) // the picture shows half of the floor
        {
            var floor = it.AddChild("Floor", middle);
            floor.LocalRotation = degrees;
            var half = Of("hall_floor");
            floor.Add(new SpriteRenderer { Sprite = half with { Pivot = new(half.Width / 2, half.Height) }, SortingLayer = Sorting.Floor, Order = 2 });
        }
        it.AddTiled(sheet + "/hall_kerb", new(5, -1.4f), size: new(20, 30 / Sprite.PixelsPerUnit), order: 1);
        foreach (var (picture, at) in pillars)
        {
            it.AddThing("Pillar", $"{sheet}/{picture}", at);
            it.AddChild("Ripple", at)
                .Add(new SpriteRenderer { Sprite = Of("hall_ripple") with { Pivot = new(38, 22) }, SortingLayer = Sorting.Floor, Order = 3 });
        }
    }

    /// <param name="kneelers">for each cultist who kneels around the lamp, the enemy that he becomes</param>
    static CthulhuCrystal AddLamp(SceneObject it, Vector2 at, params Template[] kneelers)
    {
        var lamp = it.AddTarget("Lamp", sheet + "/kneelers_lamp", at, new(0.9f, 0.6f));
        var light = lamp.AddChild("Light", new(0, CthulhuCrystal.FlameHeight));
        light.Add(new Lamp { Colour = paleLight, Radius = 6.4f, Height = 1.7f, Intensity = 1.25f, Flicker = 0.1f });
        var dome = it.AddChild("Dome", at - new Vector2(0, 0.02f));
        dome.Add(new SpriteRenderer { Sprite = Of("lamp_dome"), SortingLayer = Sorting.Effects, Glow = 0.8f, Colour = new(1, 1, 1, 0.8f) });
        var picture = lamp.Get<SpriteRenderer>()!;
        float turn = at.X; // another one for each lamp, so that the rings of cultists do not look alike
        return lamp.Add(new CthulhuCrystal
        {
            hp = 80, renderer = picture, destroySprite = Of("kneelers_lamp_broken"),
            cracked = [Of("kneelers_lamp_cracked0"), Of("kneelers_lamp_cracked1")], paritcle = light,
            vfx = lamp.Add(new VFXUnitBlink { renderer = picture }), dome = dome,
            cultistNpc = [.. kneelers.Select((enemy, i) => AddKneeler(it, at, turn + (i + 0.5f) * 2 * MathF.PI / kneelers.Length, enemy))],
        });
    }

    /// <param name="angle">where the cultist kneels on the ring around the lamp, in radians</param>
    static CultistNpc AddKneeler(SceneObject it, Vector2 lamp, float angle, Template enemy)
    {
        var place = lamp + new Vector2(2.1f, 1.6f) * AngleHelper.RadianToVector(angle);
        var kneeler = it.AddChild("Kneeler", place);
        kneeler.AddPerson("cultistnpc", isTarget: true);
        kneeler.Get<SpriteRenderer>()!.FlipX = place.X > lamp.X;
        var flame = lamp + new Vector2(0, CthulhuCrystal.FlameHeight);
        return kneeler.Add(new CultistNpc { enemy = enemy, ray = AddRay(it, place + new Vector2(0, 0.62f), flame) });
    }

    static SceneObject AddRay(SceneObject it, Vector2 from, Vector2 to)
    {
        var way = to - from;
        var ray = it.AddChild("Ray", from);
        ray.LocalRotation = AngleHelper.Vector2EulerZ(way);
        var picture = Of("kneelers_ray").FromCorner();
        ray.Add(new SpriteRenderer { Sprite = picture, Tiled = new(way.Length(), picture.Size.Y), SortingLayer = Sorting.Effects, Glow = 1 });
        return ray;
    }

    static SpriteRenderer AddDreamtLight(SceneObject it, Vector2 at)
    {
        var light = it.AddChild("Dreamt", at - new Vector2(0, 0.02f));
        light.AddChild("Light", new(0, 1)).Add(new Lamp { Colour = new(0.9f, 1.4f, 1.3f), Radius = 8, Height = 1.7f, Intensity = 0, HasShadows = false });
        return light.Add(new SpriteRenderer { Sprite = Of("lamp_dome"), SortingLayer = Sorting.Effects, Glow = 1, Colour = Colour.Clear });
    }

    static RedWheel AddWheel(SceneObject it, Vector2 at)
    {
        var wheel = it.AddThing("Wheel", sheet + "/red_wheel0", at, new(0.9f, 0.4f));
        var light = wheel.AddChild("Light", new(0, 0.9f)).Add(new Lamp { Colour = new(1.5f, 0.4f, 0.28f), Radius = 3, Flicker = 0.1f, Enabled = false });
        var way = at - middle;
        var pipe = it.AddChild("Pipe", middle);
        pipe.LocalRotation = AngleHelper.Vector2EulerZ(way);
        return wheel.Add(new RedWheel
        {
            pipe = pipe.Add(new SpriteRenderer
            {
                Sprite = Of("floor_pipe") with { Pivot = new(0, 7) }, Tiled = new(way.Length(), 13 / Sprite.PixelsPerUnit),
                SortingLayer = Sorting.Floor, Order = 4
            }),
            light = light, pictures = [.. Enumerable.Range(0, 4).Select(i => Of("red_wheel" + i))], isFree = false,
        });
    }

    static Cthulhu AddCthulhu(SceneObject it)
    {
        Colour wet = new(0.95f, 0.91f, 0.94f), deep = new(0.72f, 0.78f, 0.84f);
        var body = it.AddChild("Cthulhu", bed);
        body.AddLimb(sheet, "cthulhu_wing_left", order: -7, breath: 2, late: 0.12f, colour: deep);
        body.AddLimb(sheet, "cthulhu_wing_right", order: -7, breath: 2, late: 0.16f, colour: deep);
        body.AddLimb(sheet, "cthulhu_back", order: -6, breath: 5, colour: deep);
        var lids = body.AddLimb(sheet, "cthulhu_head0", order: -4, breath: 2, late: 0.2f, colour: wet)
            .Add(new HeavyLids { pictures = [.. Enumerable.Range(0, 5).Select(i => Of("cthulhu_head" + i))] });
        body.AddLimb(sheet, "cthulhu_arms", order: -5, colour: wet);
        body.AddLimb(sheet, "cthulhu_hand0", order: -2, colour: wet).LoopPictures(sheet, "cthulhu_hand", perSecond: 7, pause: 3.4f);
        var beard = body.AddLimb(sheet, "cthulhu_beard0", order: -1, breath: 1, late: 0.2f, colour: wet);
        beard.LoopPictures(sheet, "cthulhu_beard", perSecond: 5);
        foreach (var limb in (SceneObject[])[lids.Object, beard])
            it.AddFloorMirror(new() { sleeper = limb.Get<SpriteRenderer>()!, eyes = 2.9f, lamp = bed.Y - middle.Y - 1 });
        foreach (float x in (float[])[-3.3f, 3.3f])
            body.AddGlow(new(x, 1.9f), new(1.3f, 0.78f, 0.36f), radius: 3.6f, height: 1, flicker: 0.14f); // candles
        body.AddGlow(new(0, 1.2f), new(0.46f, 0.62f, 0.54f), radius: 9, height: 2.6f);
        body.AddChild("Breath", new(0, 0.4f))
            .Add(new Particles
            {
                Rate = 3, Lifetime = (2, 4), Speed = (0.2f, 0.6f), Area = new(3, 0.6f), Spread = 40, Scale = (1, 2), Colour = new(0.6f, 1.2f, 1, 0.6f),
                EndColour = new(0.4f, 1, 0.9f, 0), Glow = 0.8f, SortingLayer = Sorting.Effects
            });
        var elbows = it.AddChild("Elbows", bed);
        elbows.Layer = Layers.Border;
        elbows.Add(new BoxCollider { Size = new(9.6f, 2) });
        var bar = body.Add(new DrawHealthBossHelper { property = new() { name = Texts.Cthulhu, color = new(0.3f, 0.62f, 0.56f) } });
        return body.Add(new Cthulhu { healthViewer = bar, lids = lids });
    }

    static ShogotMachine AddPump(SceneObject it, SceneObject above)
    {
        var pump = it.AddChild("Pump", bed + new Vector2(0, 6.2f));
        pump.Add(new SpriteRenderer { Sprite = Of("great_pump"), SortingLayer = Sorting.Player });
        pump.Add(new SpriteOrder { sortingOrderTweak = 1, referenceSceneObject = above });
        foreach (int side in (int[])[-1, 1])
            pump.AddGlow(new(side * 1.72f, 0.6f), new(1.3f, 0.86f, 0.4f), radius: 4.6f, height: 1.6f, flicker: 0.1f);
        var shoggoth = pump.AddChild("Shoggoth", new(0, -0.4f));
        shoggoth.LocalScale = new(1.5f);
        shoggoth.Add(new SpriteRenderer { SortingLayer = Sorting.Player, Glow = 0.25f });
        shoggoth.Add(new SpriteOrder { sortingOrderTweak = 3, referenceSceneObject = above });
        shoggoth.Add(new Animator(new("creatures/midminishoggoth")) { IsUnscaled = true });
        shoggoth.Active = false;
        return pump.Add(new ShogotMachine { shoggoth = shoggoth, landing = new(0, -2.4f) });
    }

    static Sprite Of(string picture) => Picture($"{sheet}/{picture}");
}
