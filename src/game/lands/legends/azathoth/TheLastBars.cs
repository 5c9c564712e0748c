using static LanternsBelow.Props;
using static LanternsBelow.StoryThings;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The arena of Azathoth's night: a round floor over a galaxy. It is placed at the lower left corner of its room.</summary>
public static class TheLastBars
{
    const string sheet = "lastbars";
    const int Lamps = 42;
    static readonly Vector2 middle = new(11, 11); // of the floor
    static readonly Vector2 bed = new(11, 27); // where Azathoth lies

    public static readonly Template IronStand = Solid(sheet, "iron_stand", 0.7f).Covering().Low();

    /// <summary>A thing of each hero. That of the last hero who has stayed to play lies beside the last piper of a night.</summary>
    public static readonly Template[] Belongings = [.. Heroes.All.Select(hero => Solid(sheet, "kept_" + hero.ToString().ToLowerInvariant(), 0.7f))];

    /// <summary>A piper, who is silenced by a hit while he holds his breath.</summary>
    public static readonly Template Piper = new("Legends/Piper", it =>
    {
        var body = it.AddPerson("piper", isTarget: true);
        it.AddGlow(new(0, 1), new(1.1f, 0.95f, 0.75f), radius: 4, height: 1.4f);
        var notes = it.AddChild("Notes", new(0.2f, 1.5f))
            .Add(new Particles
            {
                Rate = 2.5f, Lifetime = (1, 2), Speed = (0.4f, 0.8f), Spread = 50, Scale = (1, 2), Colour = new(1.3f, 1.05f, 0.6f),
                EndColour = new(1, 0.7f, 1.3f, 0), Glow = 1, SortingLayer = Sorting.Effects
            });
        DieNPC piper = new() { animator = body };
        piper.useEvent = Do(piper.PlayDie);
        it.Add(piper);
        PipersTune tune = new() { notes = notes, ring = it.AddRing(width: 0.07f, Sorting.EnemyBodies) };
        tune.ring.Glow = 1;
        piper.yields = tune.Touch;
        it.Add(tune);
    });

    public static readonly Template Template = new("Legends/LastBars", it =>
    {
        var galaxy = AddGalaxy(it);
        // under the floor lie darker and darker layers, which look like its thick edge
        for (int depth = 5; depth > 0; depth--) AddFloor(it, depth, order: 3, new(0.42f - 0.05f * depth, 0.34f - 0.04f * depth, 0.6f - 0.06f * depth));
        AddFloor(it, depth: 0, order: 3, new(1.25f, 1.3f, 1.32f));
        var portals = AddPortals(it, new(11, 19.6f), new(19.6f, 11), new(11, 2.4f), new(2.4f, 11));
        AzhatohtEnemyPortal[] allPortals = [.. portals, .. AddPortals(it, new(5.4f, 5.4f), new(16.6f, 5.4f), new(5.4f, 16.6f), new(16.6f, 16.6f))];
        it.AddChild("Piper's place", middle); // over which the last words of a silenced piper stand
        var azhatot = AddAzathoth(it);
        galaxy.sleeper = azhatot.Object;
        azhatot.white = AddFloor(it, depth: 0, order: 4, Colour.Clear);
        foreach (var part in azhatot.white) part.IsPlain = true;
        azhatot.edge = it.AddChild("Edge", middle).AddRing(width: 0.12f, Sorting.Floor);
        azhatot.edge.Enabled = false;
        azhatot.edge.Order = 6;
        azhatot.edge.Glow = 1;
        var spawner = it.Add(new AzhathotEnemySpawner
        {
            spawnPoints = portals, randomSpawnPoints = allPortals, piperSource = Piper, piperPlace = middle,
            waves =
            [
                new(amountUnits: 12, waitSpawnEnemy: 1.6f, waitNextWave: 8, ZoogFighter.Template, Insects.Template),
                new(12, 3, 8, Ghoul.Template, SerpentMelee.Template),
                new(12, 3, 0, Ghoul.Template, Ghoul.Template, Ghoul.Template, FlyingPolyp.Template, Salamandra.Template),
                new(12, 4, 8, Ghast.Template, Ghast.Template, Ghast.Template, ElderThing.Template),
                new(12, 4, 0, Ghast.Template, Ghast.Template, Ghast.Template, MiGo.Template, StarSpawn.Template),
            ],
        });
        AzhatotController night = new()
        {
            who = LegenderyInfoItemDatabase.BossesType.Azatoth, azhatot = azhatot, spawner = spawner, galaxy = galaxy,
            canon = it.Add(new PipersCanon { piperSource = Piper, middle = middle }), echo = it.Add(new DancersEcho { places = allPortals }),
            lamps = [.. Enumerable.Range(0, Lamps).Select(i => AddRimLamp(it, i))],
            azathotAnchor = it.AddChild("Before him", bed - new Vector2(0, 1.4f)), endCameraAnchor = it.AddChild("Out there", new(11, 40)),
            flute = it.AddChild("Flute", middle),
        };
        night.flute.BeUsable(sheet + "/warm_pipe", default);
        night.flute.Add(new CircleCollider { Radius = 0.5f, IsTrigger = true });
        night.flute.AddGlow(new(0, 0.5f), new(1.3f, 0.95f, 0.55f), radius: 3.5f, height: 1, flicker: 0.1f);
        night.flute.Add(new QuestDialogObject
        {
            dialogue = Talk(Texts.PipersFlute, "", Texts.NobodyIsPlaying, Answer(Texts.NothingPlease, ChangeStats("Mind+200"), Line(Texts.HeGivesIt)),
                Answer(Texts.GoHome).Word("GoHome"), Answer(Texts.StayAndPlayForAWhile).Word("FlyAway")),
            events = [new("GoHome", night.GoHome), new("FlyAway", night.FlyAway)],
        });
        night.flute.Active = false;
        it.AddNight(night);
    });

    static AzhathotGalaxyHelper AddGalaxy(SceneObject it)
    {
        it.AddTiled(sheet + "/void", new(-20, -12), size: new(62, 64), order: 0);
        var tilted = it.AddChild("Below", bed);
        tilted.LocalScale = new(1, 0.86f);
        return tilted.Add(new AzhathotGalaxyHelper { animators = [AddDisc("galaxy", speed: -1.1f, order: 1), AddDisc("galaxy_stars", -2.2f, 2)] });

        Revolves AddDisc(string picture, float speed, int order)
        {
            var disc = tilted.AddChild(picture);
            var revolves = disc.Add(new Revolves { degreesPerSecond = speed });
            AddQuarters(disc, default, Of(picture), order);
            return revolves;
        }
    }

    /// <param name="depth">how many layers the floor lies below the one on which the units stand</param>
    static SpriteRenderer[] AddFloor(SceneObject it, int depth, int order, Colour colour)
    {
        var quarters = AddQuarters(it, middle - new Vector2(0, depth * 0.16f), Of("round_floor"), order);
        foreach (var quarter in quarters) quarter.Colour = colour;
        return quarters;
    }

    /// <summary>Adds a disc. The picture is a quarter of it.</summary>
    static SpriteRenderer[] AddQuarters(SceneObject it, Vector2 at, Sprite picture, int order) => [.. Enumerable.Range(0, 4).Select(i =>
    {
        var quarter = it.AddChild("Quarter", at);
        quarter.LocalRotation = 90 * i;
        return quarter.Add(new SpriteRenderer { Sprite = picture.FromCorner(), SortingLayer = Sorting.Floor, Order = order });
    })];

    static AzhatohtEnemyPortal[] AddPortals(SceneObject it, params Vector2[] places) => [.. places.Select(at =>
    {
        var portal = it.AddChild("Portal", at);
        portal.Add(new SpriteRenderer { Sprite = Of("star_portal"), SortingLayer = Sorting.Floor, Order = 5 });
        portal.AddGlow(new(0, 0.4f), new(0.8f, 0.62f, 1.15f), radius: 3, height: 0.8f);
        return portal.Add<AzhatohtEnemyPortal>();
    })];

    static RimLamp AddRimLamp(SceneObject it, int number)
    {
        var place = AngleHelper.GetPos(middle, 90 - (number + 0.5f) * 360 / Lamps, 12.1f);
        var lamp = it.AddThing("RimLamp", sheet + "/rim_lamp", place, default);
        RimLamp rimLamp = new() { lit = Of("rim_lamp"), gone = Of("rim_lamp_out") };
        if (number % 3 == 0) // the light of one lamp reaches its neighbours
            rimLamp.light = lamp.AddGlow(new(0, 0.4f), new(1.3f, 0.86f, 0.42f), radius: 4.2f, height: 1.2f, flicker: 0.08f);
        return lamp.Add(rimLamp);
    }

    static Azhathot AddAzathoth(SceneObject it)
    {
        var body = it.AddChild("Azathoth", bed);
        for (int ring = 0; ring < 3; ring++)
            for (int i = 0; i < 9; i++) // nine arms in each ring, 40 degrees apart
            {
                var arm = body.AddLimb(sheet, "azathoth_arm" + ring, order: -60 + 10 * ring + i, glow: 0.35f);
                arm.LocalRotation = i * 40 + ring * 14;
                arm.Add(new Sways { degrees = 7 - ring, seconds = 7 + ring * 1.7f, late = i * 0.23f + ring * 0.4f });
            }
        var lids = body.AddLimb(sheet, "azathoth_core0", order: -20, breath: 3, glow: 0.3f)
            .Add(new HeavyLids { pictures = [.. Enumerable.Range(0, 6).Select(i => Of("azathoth_core" + i))], speed = 1.4f });
        var look = body.AddChild("Look", new(0, -8))
            .Add(new Lamp { Colour = new(1.5f, 1.45f, 1.3f), Radius = 22, Height = 6, HasShadows = false, Enabled = false });
        it.AddFloorMirror(new() { sleeper = lids.Get<SpriteRenderer>()!, eyes = 0, edge = 3 });
        Vector2[] eyes = [new(-3.4f, 1.5f), new(3.3f, 1.7f), new(-2.6f, -2.3f), new(2.9f, -2.1f), new(0.4f, 3.3f), new(-4.6f, -0.6f), new(4.7f, -0.3f)];
        for (int number = 0; number < eyes.Length; number++)
        {
            var eye = body.AddLimb(sheet, "azathoth_eye0", order: -15, breath: 2, late: 0.1f * number);
            eye.LocalPosition = eyes[number];
            int[] pictures = [.. Enumerable.Repeat(0, 45 + 9 * number), 1, 2, 2, 1]; // shut for a while, for each eye another, then open for a moment
            eye.Add(new AnimationLoop { sprites = [.. pictures.Select(i => Of("azathoth_eye" + i))], timeDelay = 0.11f });
        }
        body.AddGlow(new(0, -0.6f), new(1.1f, 0.66f, 0.34f), radius: 6, height: 1.4f, flicker: 0.05f); // an ember
        body.AddChild("Sparks")
            .Add(new Particles
            {
                Rate = 9, Lifetime = (3, 6), Speed = (0.3f, 0.9f), Area = new(9, 6), Scale = (1, 2), Colour = new(1.3f, 0.9f, 0.5f),
                EndColour = new(0.7f, 0.4f, 1.3f, 0), Glow = 1, SortingLayer = Sorting.Effects
            });
        var bar = body.Add(new DrawHealthBossHelper { property = new() { name = Texts.Azathoth, color = UIBossHealth.Violet } });
        return body.Add(new Azhathot { healthViewer = bar, lids = lids, look = look });
    }

    static Sprite Of(string picture) => Picture($"{sheet}/{picture}");
}
