using static LanternsBelow.StoryThings;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The arena of Dagon's night: a reef with three lamps and a wireless. It is placed at the lower left corner of its room.</summary>
public static class TheLongCall
{
    const string sheet = "longcall";
    const float Width = 28; // tiles, of the reef
    const float Beyond = 20; // tiles by which the sea is wider at each side
    const float Shore = 11, Horizon = 17; // heights, in tiles
    const float SeaDepth = 5; // tiles from the shore on that no unit can enter
    static readonly Vector2 bed = new(14, Shore + 0.9f); // where Dagon lies
    static readonly Vector2 left = new(4.5f, 5.4f), right = new(23.5f, 5.4f), surf = new(14, 9.3f); // the three lamps
    static readonly Vector2 hut = new(14, 2.6f); // the wireless

    static readonly (string Picture, Vector2 At)[] rocksAndWrecks =
    [
        ("wreck_steamer", new(3, Shore + 3.4f)), ("wreck_ribs", new(-0.6f, Shore + 0.1f)), ("sea_stack0", new(29.8f, Shore + 0.6f)),
        ("sea_stack1", new(25.6f, Shore + 4.6f)), ("sea_stack2", new(29.6f, 6.4f)), ("sea_stack3", new(-1.6f, 5.6f)), ("sea_stack3", new(30, 1.2f)),
        ("sea_stack2", new(-1.4f, 0.6f)), ("sea_stack3", new(7, -1.6f)), ("sea_stack2", new(20.4f, -1.7f)),
    ];

    /// <summary>The curate as an enemy.</summary>
    public static readonly Template Curate = new("Enemies/Curate", it =>
    {
        NewCultistMage.Template.Extend(it);
        it.Get<UnitEnemy>()!.enemyBaseStats = new(health: 150, movementSpeed: 2.8f, sight: 16);
    });

    public static readonly Template Template = new("Legends/TheLongCall", it =>
    {
        AddSea(it);
        var first = AddLamp(it, "Left lamp", left);
        var second = AddLamp(it, "Right lamp", right);
        var third = AddLamp(it, "Third lamp", surf);
        var dagon = AddDagon(it);
        dagon.submarine = it.AddThing("Submarine", "submarine", new(20.5f, Horizon - 0.8f), default);
        dagon.submarine.Get<SpriteOrder>()!.isStatic = false; // the submarine moves, and the waves are drawn before and behind it
        dagon.submarine.AddFlame(new(0, 3), radius: 3.5f);
        dagon.submarine.Active = false;
        dagon.landing = new(18, Shore + 1.4f);
        // until the curate comes ashore, another lamp behind glass stands in the place of the third
        var priest = it.AddChild("Singing curate", surf + new Vector2(1.3f, 0.2f));
        priest.AddPerson("priest");
        var shielded = it.AddTarget("Shielded lamp", "reef_lamp", surf, new(0.8f, 0.5f));
        it.Add(new DagonPriest
        {
            fakePriest = priest, fakeCrystal = shielded, shield = shielded.Add<LampShield>(), originalCrystal = third,
            anchorSpawn = priest, sourceEnemy = Curate
        });
        foreach (var place in (Vector2[])[new(2.5f, 9), new(25.5f, 9), new(14, 6)])
        {
            var landing = it.AddChild("Landing", place);
            landing.Add(new BossEnemySpawner
            {
                spawnAcnhor = landing, spawnSound = AudioClip.LoadTakes("effects/slime_squelch"),
                wave =
                [
                    new(toProgress: 0.2f, waitSpawnSeconds: 13, NewSlime.Template, CultistDagonTrident.Template),
                    new(toProgress: 0.5f, waitSpawnSeconds: 17, CultistDagonTrident.Template),
                    new(toProgress: 1, waitSpawnSeconds: 26, CultistDagonTrident.Template, StarSpawn.Template),
                ],
            });
        }
        DagonController night = new()
        {
            who = LegenderyInfoItemDatabase.BossesType.Dagon, dagon = dagon, storm = Atmosphere.Storm.Instantiate(new(14, 8), parent: it),
            dagonAcnhor = it.AddChild("Before him", bed + new Vector2(0, 3)), firstCrystal = first, secondCrystal = second, priestAnchor = priest
        };
        AddFlotsam(it);
        AddWireless(it, night);
        it.AddNight(night);
    });

    /// <summary>Adds the sky, the sea, and a border that keeps the hero out of it.</summary>
    static void AddSea(SceneObject it)
    {
        AddStrip("night_sky", Horizon, 6).Glow = 0.35f;
        AddStrip("night_sea", Shore - 0.1f, 6);
        AddStrip("reef_rim", Shore - 1.1f, 8);
        foreach (float late in (float[])[0, 0.5f]) // the second is further to the left, so that the two do not look alike
        {
            var wash = it.AddChild("Wash", new(-Beyond - 7 * late, Shore - 0.2f));
            var picture = Of("wash");
            wash.Add(new SpriteRenderer
            {
                Sprite = picture with { Pivot = default }, Tiled = new(Width + 3 * Beyond, picture.Size.Y), SortingLayer = Sorting.Floor, Order = 9,
            });
            wash.Add(new Wash { late = late });
        }
        for (int i = 0; i < 22; i++)
        {
            var wave = it.AddChild("Breaker");
            wave.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
            wave.Add(new SpriteOrder { isStatic = false });
            wave.Add(new Breaker
            {
                pictures = [.. Enumerable.Range(0, 7).Select(age => Of((i % 2 == 0 ? "breaker" : "comber") + age))], late = i * 0.382f,
                from = Horizon - 0.7f, to = Shore + 0.5f, left = -Beyond / 2, right = Width + Beyond / 2
            });
        }
        foreach (var (picture, at) in rocksAndWrecks)
        {
            var thing = it.AddThing(picture, $"{sheet}/{picture}", at);
            if (at.Y > Shore) AddSpray(thing, width: 1.6f, rate: 9);
        }
        var deep = it.AddChild("Deep water", new(Width / 2, Shore + SeaDepth / 2));
        deep.Layer = Layers.Border;
        deep.Add(new BoxCollider { Size = new(Width, SeaDepth) });

        SpriteRenderer AddStrip(string picture, float y, int order) =>
            it.AddTiled($"{sheet}/{picture}", new(-Beyond, y), size: new(Width + 2 * Beyond, Of(picture).Size.Y), order: order);
    }

    static void AddSpray(SceneObject it, float width, float rate) => it.AddChild("Spray", new(0, 0.1f))
        .Add(new Particles
        {
            Rate = rate, Lifetime = (0.4f, 0.9f), Speed = (1, 3.4f), Spread = 60, Pull = new(0, -5), Area = new(2 * width, 0.2f), Scale = (1, 2),
            Colour = new(0.8f, 1, 1, 0.9f), EndColour = new(0.5f, 0.9f, 0.9f, 0), SortingLayer = Sorting.Effects
        });

    static Dagon AddDagon(SceneObject it)
    {
        Colour wet = new(0.94f, 0.95f, 0.96f), deep = new(0.7f, 0.76f, 0.84f);
        var body = it.AddChild("Dagon", bed);
        body.AddLimb(sheet, "dagon_back", order: -5, breath: 4, colour: deep);
        body.AddLimb(sheet, "dagon_arms", order: -4, colour: wet);
        var jaws = body.AddLimb(sheet, "dagon_head0", order: -3, breath: 3, late: 0.15f, glow: 0.2f, colour: wet)
            .Add(new HeavyLids { pictures = [.. Enumerable.Range(0, 6).Select(i => Of("dagon_head" + i))], speed = 1.8f });
        body.AddLimb(sheet, "dagon_lure0", order: -2, breath: 3, late: 0.15f, glow: 0.3f, colour: wet).LoopPictures(sheet, "dagon_lure", perSecond: 6);
        body.AddGlow(new(0.6f, 3.9f), new(0.5f, 1.5f, 1.35f), radius: 8, height: 2.4f, flicker: 0.1f); // the lure
        body.AddGlow(new(0, -2), new(0.3f, 0.62f, 0.66f), radius: 11, height: 3.4f);
        AddSpray(body, width: 5, rate: 26);
        var bar = body.Add(new DrawHealthBossHelper { property = new() { name = Texts.Dagon, color = new(0.3f, 0.62f, 0.56f) } });
        return body.Add(new Dagon { jaws = jaws, healthViewer = bar });
    }

    static SceneObject AddLamp(SceneObject it, string name, Vector2 at)
    {
        var lamp = it.AddTarget(name, "reef_lamp", at, new(0.8f, 0.5f));
        var light = lamp.AddChild("Light", new(0, 1.3f));
        light.Add(new Lamp { Colour = new(0.35f, 1.5f, 1.3f), Radius = 6, Height = 1.3f, Flicker = 0.1f });
        var picture = lamp.Get<SpriteRenderer>()!;
        lamp.Add(new DagonCrystal
        {
            hp = 220, renderer = picture, destroySprite = Picture("reef_lamp_broken"), paritcle = light,
            cracked = [Picture("reef_lamp_cracked0"), Picture("reef_lamp_cracked1")], vfx = lamp.Add(new VFXUnitBlink { renderer = picture })
        });
        return lamp;
    }

    /// <summary>Adds things that lie on the reef. They tell the name of the boat and the number of people on board.</summary>
    static void AddFlotsam(SceneObject it)
    {
        var flotsam = it.AddChild("Flotsam");
        (string Picture, Vector2 At, int Text)[] things =
        [
            ("lifebelt", new(20.4f, 8.6f), Texts.Lifebelt), ("sailors_cap", new(7.6f, 8.2f), Texts.SailorsCap),
            ("tied_mug", new(5.6f, 2.4f), Texts.MugTiedToAPlank), ("innsmouth/wet_shoe", new(22, 2.8f), Texts.OneShoeFreshlyPolished),
            ("music_box", new(2.4f, 7.4f), Texts.MusicBox)
        ];
        foreach (var (picture, at, text) in things)
        {
            var thing = flotsam.AddChild(picture.Split('/')[^1], at); // named after its picture, without the sheet
            thing.BeUsable(picture, default);
            thing.Add(new CircleCollider { Radius = 0.7f, IsTrigger = true });
            thing.AddFlame(new(0, 0.3f), radius: 2.4f);
            thing.Add(new QuestDialogObject { dialogue = Line(text) });
        }
    }

    /// <summary>Adds the wireless, which asks three questions, and the current that keeps the hero away from it until the lamps are broken.</summary>
    static void AddWireless(SceneObject it, DagonController night)
    {
        var wireless = it.AddChild("Wireless", hut);
        wireless.BeUsable("wireless", new(2.2f, 0.7f));
        wireless.AddFlame(new(0, 0.9f), radius: 4);
        var current = it.AddChild("Current", hut); // no child of the wireless, which the hero could then use by touching the current
        current.Add(new Particles
        {
            Rate = 26, Lifetime = (0.3f, 0.7f), Speed = (0.6f, 1.6f), Colour = new(0.5f, 1.2f, 1.1f), EndColour = new(0.2f, 0.8f, 0.9f, 0), Glow = 1,
        });
        current.Layer = Layers.Border;
        var wall = current.Add(new CircleCollider { Radius = 1.9f });
        var reach = wireless.Add(new BoxCollider { Size = new(2.4f, 1.4f), IsTrigger = true, Enabled = false });
        wireless.Add(new DagonRadioController { useCollider = reach, wall = wall, paritcle = current });

        wireless.Asks(AskForName(night), picture: "wireless_on").Enabled = false; // until the lamps are broken
    }

    /// <summary>The first question. Each hero has only his own name to give, the Detective two.</summary>
    static DialogEvent AskForName(DagonController night)
    {
        var next = AskForBoat(night);
        return Talk(Texts.Wireless, "", Texts.ItHasBeenCallingForEleven, Name(Texts.MartinKettle, HeroType.Detective), Name(Texts.GusLowe, HeroType.Detective),
            Name(Texts.CorneliusTibbetByName, HeroType.Professor), Name(Texts.PrudenceWickByName, HeroType.Witch), Name(Texts.DotMalloy, HeroType.Thief),
            Name(Texts.MrTullByName, HeroType.Ghoul), Answer(Texts.NotYet));

        AnswerItem Name(int name, HeroType hero) => Answer(name, Sound("effects/foghorn"), Do(() => night.isAsked = true), next).By(hero);
    }

    static DialogEvent AskForBoat(DagonController night) => Talk(Texts.Wireless, "", Texts.WeTookTurnsAtRememberingIt,
        Wrong(night, Texts.Undaunted, Texts.NoThatOneLiesBesideUs), Answer(Texts.Marigold, AskForNumber(night)),
        Wrong(night, Texts.Providence, Texts.NoThatOneLiesBesideUs), Answer(Texts.NotYet));

    static DialogEvent AskForNumber(DagonController night) => Talk(Texts.Wireless, "", Texts.MarigoldAndHowManyAreWe,
        Wrong(night, Texts.Forty, Texts.NoThatsTheBoatBesideUs), Answer(Texts.FortyOne, Switch(DagonController.Hash)).Ends(),
        Wrong(night, Texts.FortyTwo, Texts.NoThatsTheBoatBesideUs), Answer(Texts.NotYet));

    static AnswerItem Wrong(DagonController night, int answer, int reply) => Answer(answer, Do(() => night.CallWrongly(reply)));

    static Sprite Of(string picture) => Picture($"{sheet}/{picture}");
}
