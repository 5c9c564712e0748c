using static LanternsBelow.Props;

namespace LanternsBelow;

/// <summary>The arenas of the four who sleep. The place of each is the lower left corner of its room.</summary>
public static class LegendProps
{
    const string hall = "sleepershall";

    static Colour paleLight => new(0.62f, 1.3f, 1.05f);

    public static readonly Template
        KneelersLamp = Solid(hall, "kneelers_lamp", 0.9f, 0.6f, front: 0.3f).Lit(new(0, 1.24f), paleLight, 6.4f), KneelersLampBroken = Solid(hall, "kneelers_lamp_broken", 0.9f, 0.6f, front: 0.3f),
        RedWheel = Solid(hall, "red_wheel0", 0.9f).Lit(new(0, 0.9f), new(1.2f, 0.35f, 0.25f), 2.6f), HallSlab = Solid(hall, "hall_slab", 2, 0.6f, front: 0.25f), FloorPipe = Flat(hall, "floor_pipe", FloorType.Metal), HallPool = Flat(hall, "hall_pool", FloorType.Water).Mirroring(),

        SleepersHall = new("Legends/SleepersHall", it =>
        {
            Vector2 middle = new(15, 11);
            it.AddChild("Water", new(-14, -10)).Add(new SpriteRenderer { Sprite = FromCorner(Picture(hall, "hall_water")), Tiled = new(58, 48), SortingLayer = Sorting.Floor, Order = 1 });
            foreach (int half in (int[])[0, 180])
            {
                var floor = it.AddChild("Floor", middle);
                floor.LocalRotation = half;
                floor.Add(new SpriteRenderer { Sprite = Picture(hall, "hall_floor") with { Pivot = new(512, 368) }, SortingLayer = Sorting.Floor, Order = 2 });
            }
            it.AddChild("Kerb", new(5, -1.4f)).Add(new SpriteRenderer { Sprite = FromCorner(Picture(hall, "hall_kerb")), Tiled = new(20, 30 / 32f), SortingLayer = Sorting.Floor, Order = 1 });

            foreach (var (at, count) in ((Vector2, int)[])[(new(7, 5.5f), 3), (new(23, 5.5f), 3), (new(6.5f, 15.5f), 4), (new(23.5f, 15.5f), 4), (middle, 0)])
            {
                KneelersLamp.Instantiate(at, parent: it);
                var dome = it.AddChild("Dome", at - new Vector2(0, 0.02f));
                dome.Add(new SpriteRenderer { Sprite = Picture(hall, "lamp_dome"), SortingLayer = Sorting.Effects, Glow = 0.8f, Colour = new(1, 1, 1, 0.8f) });
                for (int i = 0; i < count; i++)
                {
                    float turn = (i + 0.5f) * 2 * MathF.PI / count + at.X;
                    var place = at + new Vector2(MathF.Cos(turn) * 2.1f, MathF.Sin(turn) * 1.6f);
                    var kneeler = it.AddChild("Kneeler", place);
                    kneeler.AddPerson("cultistnpc");
                    kneeler.Get<SpriteRenderer>()!.FlipX = place.X > at.X;
                    Vector2 from = place + new Vector2(0, 0.62f), way = at + new Vector2(0, 1.24f) - from;
                    var ray = it.AddChild("Ray", from);
                    ray.LocalRotation = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
                    ray.Add(new SpriteRenderer { Sprite = FromCorner(Picture(hall, "kneelers_ray")), Tiled = new(way.Length(), 5 / 32f), SortingLayer = Sorting.Effects, Glow = 1 });
                }
            }
            foreach (var at in (Vector2[])[new(1.6f, 11), new(28.4f, 11), new(15, 1.6f)]) RedWheel.Instantiate(at, parent: it);
            AddCthulhu(it.AddChild("Cthulhu", new(15, 21.3f)));
            var elbows = it.AddChild("Elbows", new(15, 21.3f));
            elbows.Layer = Layers.Border;
            elbows.Add(new BoxCollider { Size = new(9.6f, 2) });
            foreach (var (picture, at) in ((string, Vector2)[])[("sunk_pillar", new(1.2f, 22.6f)), ("sunk_pillar2", new(29, 23.4f)), ("sunk_pillar2", new(-5, 17)), ("sunk_pillar", new(35.4f, 15)), ("sunk_pillar", new(-6.4f, 6)), ("sunk_pillar2", new(35, 4))])
            {
                var pillar = it.AddChild("Pillar", at);
                pillar.Add(new SpriteRenderer { Sprite = Picture(hall, picture), SortingLayer = Sorting.Player });
                pillar.Add<SpriteOrder>();
                it.AddChild("Ripple", at).Add(new SpriteRenderer { Sprite = Picture(hall, "hall_ripple") with { Pivot = new(38, 22) }, SortingLayer = Sorting.Floor, Order = 3 });
            }
        });

    public static readonly Template
        IronStand = Solid(bars, "iron_stand", 0.7f), RimLamp = Standing(bars, "rim_lamp"), RimLampOut = Standing(bars, "rim_lamp_out"), StarPortal = Flat(bars, "star_portal"), WarmPipe = Flat(bars, "warm_pipe"),

        LastBars = new("Legends/LastBars", it =>
        {
            Vector2 middle = new(11, 11);
            it.AddChild("Nothing", new(-20, -12)).Add(new SpriteRenderer { Sprite = FromCorner(Picture(bars, "void")), Tiled = new(62, 64), SortingLayer = Sorting.Floor, Order = 0 });
            var tilted = it.AddChild("Below", new(11, 27));
            tilted.LocalScale = new(1, 0.86f);
            foreach (var (picture, speed, order) in ((string, float, int)[])[("galaxy", -1.1f, 1), ("galaxy_stars", -2.2f, 2)])
            {
                var disc = tilted.AddChild(picture);
                disc.Add(new Revolves { degreesPerSecond = speed });
                for (int i = 0; i < 4; i++)
                {
                    var quarter = disc.AddChild("Quarter");
                    quarter.LocalRotation = 90 * i;
                    quarter.Add(new SpriteRenderer { Sprite = FromCorner(Picture(bars, picture)), SortingLayer = Sorting.Floor, Order = order });
                }
            }
            for (int layer = 5; layer >= 0; layer--)
                for (int i = 0; i < 4; i++)
                {
                    var quarter = it.AddChild("Floor", middle - new Vector2(0, layer * 0.16f));
                    quarter.LocalRotation = 90 * i;
                    quarter.Add(new SpriteRenderer { Sprite = FromCorner(Picture(bars, "round_floor")), SortingLayer = Sorting.Floor, Order = 3, Colour = layer == 0 ? new(1.25f, 1.3f, 1.32f) : new(0.42f - 0.05f * layer, 0.34f - 0.04f * layer, 0.6f - 0.06f * layer) });
                }
            for (int i = 0; i < 42; i++)
            {
                float turn = (90 - (i + 0.5f) * 360 / 42f) * MathF.PI / 180;
                bool isOut = i < 11;
                var lamp = (isOut ? RimLampOut : RimLamp).Instantiate(middle + new Vector2(MathF.Cos(turn), MathF.Sin(turn)) * 12.1f, parent: it);
                if (!isOut && i % 3 == 0) lamp.AddChild("Light", new(0, 0.4f)).Add(new Lamp { Colour = new(1.3f, 0.86f, 0.42f), Radius = 4.2f, Height = 1.2f, Flicker = 0.08f, HasShadows = false });
            }
            foreach (var at in (Vector2[])[new(11, 19.6f), new(19.6f, 11), new(11, 2.4f), new(2.4f, 11)])
                StarPortal.Instantiate(at, parent: it).AddChild("Light", new(0, 0.4f)).Add(new Lamp { Colour = new(0.8f, 0.62f, 1.15f), Radius = 3, Height = 0.8f, HasShadows = false });
            var piper = it.AddChild("Piper", middle);
            piper.AddPerson("piper");
            piper.AddChild("Light", new(0, 1)).Add(new Lamp { Colour = new(1.1f, 0.95f, 0.75f), Radius = 4, Height = 1.4f, HasShadows = false });
            AddAzathoth(it.AddChild("Azathoth", new(11, 27)));
        });

    const string bars = "lastbars", wood = "oldestwood";

    static Colour motherly => new(0.95f, 0.6f, 1.5f);

    public static readonly Template
        SnowYew = Solid(wood, "snow_yew", 1, 0.6f, front: 0.3f), FallenYew = Solid(wood, "fallen_yew", 3.4f, 0.5f, front: 0.25f), Stump = Solid(wood, "stump", 0.7f), OldGraves = Solid(wood, "old_graves", 2, 0.5f, front: 0.25f), BareGround = Flat(wood, "bare_ground", FloorType.Earth), BareSteps = Flat(wood, "bare_steps", FloorType.Earth), WoodDrift = Flat(wood, "wood_drift"),
        HeartYew = Solid(wood, "heart_yew", 1.5f, 0.7f, front: 0.35f).Lit(new(0, 0.9f), motherly, 5.5f), HeartYewOpen = Solid(wood, "heart_yew_open", 1.5f, 0.7f, front: 0.35f).Lit(new(0, 0.9f), motherly, 6.5f), WoodAltar = Solid(wood, "wood_altar", 1.1f, 0.6f, front: 0.3f).Lit(new(0.5f, 0.8f), candleLight, 4.6f),
        WarmSpring = Flat(wood, "warm_spring", FloorType.Water).Lit(new(0, 0), new(0.5f, 1.1f, 1), 4).Sparking(new(0, 0.2f), new(0.9f, 1, 1, 0.4f), 2), MothersSledge = Solid(wood, "mothers_sledge", 1.4f, 0.5f, front: 0.25f).Lit(new(0.6f, 0.4f), candleLight, 5), RootSnare = Standing(wood, "root_snare"),

        OldestWood = new("Legends/OldestWood", it =>
        {
            const string Floor = "3,0 13,0 13,4 20,4 20,13 26,13 26,4 33,4 33,0 43,0 43,9 33,9 33,7 29,7 29,13 31,13 31,15 37,15 37,13 46,13 46,20 42,20 42,24 45,24 45,32 35,32 35,24 39,24 39,20 37,20 37,18 31,18 31,22 15,22 15,18 9,18 9,20 7,20 7,24 11,24 11,32 1,32 1,24 4,24 4,20 0,20 0,13 9,13 9,15 15,15 15,13 17,13 17,7 13,7 13,9 3,9";
            it.Add(new Treeline
            {
                floor = [.. Floor.Split(' ').Select(corner => corner.Split(',')).Select(xy => new Vector2(int.Parse(xy[0]), int.Parse(xy[1])))], from = new(-7, -7), to = new(53, 38),
                tall = [Picture(wood, "snow_yew"), Picture(wood, "snow_yew2"), Picture(wood, "snow_yew3")], young = [Picture(wood, "young_yew")], low = [Picture(wood, "snow_bush"), Picture(wood, "snow_bush2")], shade = Picture(wood, "tree_shade"),
            });
            foreach (var (at, open) in ((Vector2, bool)[])[(new(8, 6.4f), false), (new(41.5f, 18.2f), true), (new(6, 30), false)])
            {
                BareGround.Instantiate(at - new Vector2(1.5f, 1.8f), parent: it);
                BareGround.Instantiate(at - new Vector2(0.2f, 1.2f), parent: it);
                (open ? HeartYewOpen : HeartYew).Instantiate(at, parent: it);
                WoodAltar.Instantiate(at + new Vector2(2.8f, -1.4f), parent: it);
                foreach (int side in (int[])[-1, 1])
                {
                    var priest = it.AddChild("Priest", at + new Vector2(side * 0.8f, -2.2f));
                    priest.AddPerson("cultistnpc");
                    priest.Get<SpriteRenderer>()!.FlipX = side > 0;
                }
            }
            foreach (var at in (Vector2[])[new(16.6f, 5.4f), new(14.4f, 5), new(18.4f, 7.4f), new(18.6f, 10), new(18.4f, 12.4f), new(19.4f, 14.6f), new(33, 16.4f), new(35.2f, 16.7f), new(37.6f, 16.4f), new(12.6f, 16.5f), new(10.2f, 16.8f), new(5.6f, 21), new(5.4f, 23.4f)]) BareSteps.Instantiate(at, parent: it);
            foreach (var at in (Vector2[])[new(21, 15), new(28, 19.4f), new(17, 21), new(5.6f, 2), new(10, 7.6f), new(36, 3), new(41, 7), new(24, 5.4f), new(44, 15), new(38, 17), new(3, 18.4f), new(11.6f, 14.6f), new(37.4f, 29), new(42.6f, 26), new(3.6f, 26), new(9, 30.6f)]) WoodDrift.Instantiate(at, parent: it);
            MothersSledge.Instantiate(new(38, 5), parent: it);
            WarmSpring.Instantiate(new(3.4f, 16), parent: it);
            WoodAltar.Instantiate(new(18, 19.6f), parent: it);
            AddShubNiggurath(it.AddChild("ShubNiggurath", new(23, 21.4f)));
            Atmosphere.Snowfall.Instantiate(parent: it);
        });

    const string stage = "understudy";

    static Colour limelight => new(1.4f, 1.05f, 0.7f);

    public static readonly Template
        StageAltar = Solid(stage, "stage_altar", 0.9f, 0.5f, front: 0.25f).Lit(new(0, 1.1f), new(1.4f, 1, 0.45f), 4.4f), StageAltarDark = Solid(stage, "stage_altar_dark", 0.9f, 0.5f, front: 0.25f), StageAltarBroken = Solid(stage, "stage_altar_broken", 0.9f, 0.5f, front: 0.25f),
        GreatFootlights = Standing(stage, "great_footlights").Lit(new(0, 0.2f), limelight, 5), Trapdoor = Flat(stage, "trapdoor", FloorType.Wood), RopeRail = Solid(stage, "rope_rail", 1.8f), PropBasket = Solid(stage, "prop_basket", 1.2f, 0.5f, front: 0.25f), CostumeRail = Solid(stage, "costume_rail", 1.7f),
        ShopWindow = Solid(stage, "shop_window", 2.1f, 0.4f, front: 0.2f).Lit(new(0, 0.8f), new(1.3f, 0.7f, 0.35f), 3.4f), GlassBell = Solid(stage, "glass_bell", 1.1f, 0.7f, front: 0.35f).Lit(new(0, 0.9f), new(0.6f, 0.9f, 1.4f), 3.6f), StageGallows = Solid(stage, "stage_gallows", 2.1f, 0.8f, front: 0.4f), PaperHeadstone = Solid(stage, "paper_headstone", 0.8f),
        StageDesk = Solid(stage, "stage_desk", 1.9f, 0.6f, front: 0.3f).Lit(new(0.6f, 1.1f), new(0.8f, 1.1f, 0.5f), 3), StageCabinet = Solid(stage, "stage_cabinet", 0.9f),

        Understudy = new("Legends/Understudy", it =>
        {
            it.AddChild("Dark", new(-12, -10)).Add(new SpriteRenderer { Sprite = FromCorner(Picture(stage, "pit")), Tiled = new(52, 50), SortingLayer = Sorting.Floor, Order = 0 });
            it.AddChild("Boards", new(-1.5f, 0)).Add(new SpriteRenderer { Sprite = FromCorner(Picture(stage, "stage_boards")), Tiled = new(31, 13), SortingLayer = Sorting.Floor, Order = 1 });
            it.AddChild("Lip", new(-1.5f, -1.06f)).Add(new SpriteRenderer { Sprite = FromCorner(Picture(stage, "stage_lip")), Tiled = new(31, 34 / 32f), SortingLayer = Sorting.Floor, Order = 2 });
            it.AddChild("Backdrop", new(3, 13)).Add(new SpriteRenderer { Sprite = FromCorner(Picture(stage, "backdrop_night")), SortingLayer = Sorting.Walls, Order = 1, Glow = 0.1f });
            it.AddChild("Valance", new(-2, 17.9f)).Add(new SpriteRenderer { Sprite = FromCorner(Picture(stage, "valance")), Tiled = new(32, 74 / 32f), SortingLayer = Sorting.Walls, Order = 6 });
            foreach (int side in (int[])[-1, 1]) it.AddChild("Curtain", new(14 + side * 14.6f, 9.1f)).Add(new SpriteRenderer { Sprite = FromCorner(Picture(stage, "side_curtain")), FlipX = side > 0, SortingLayer = Sorting.Walls, Order = 5 });
            foreach (int side in (int[])[-1, 1])
                for (int row = 0; row < 3; row++)
                {
                    Vector2 at = new(side < 0 ? -1 : 24.4f, 1.9f - row);
                    it.AddChild("Stalls", at).Add(new SpriteRenderer { Sprite = FromCorner(Picture(stage, "stalls")), Tiled = new(4.6f, 40 / 32f), SortingLayer = Sorting.Player, Order = -400 + row });
                    for (int i = 0; i < 4; i++)
                        it.AddChild("Eyes", at + new Vector2(0.5f + i, 0.92f)).Add(new SpriteRenderer { Sprite = Picture(stage, "stall_eyes2") with { Pivot = new(6, 3) }, SortingLayer = Sorting.Player, Order = -399 + row });
                }
            it.AddChild("Footlight glow", new(14, 0.4f)).Add(new Lamp { Colour = limelight, Radius = 12, Height = 1.2f, HasShadows = false });
            Trapdoor.Instantiate(new(14, 9.4f), parent: it);
            AddNobody(it, [new(6.4f, 11.9f), new(10.2f, 11.9f), new(14, 11.9f), new(17.8f, 11.9f), new(21.6f, 11.9f)]);
            foreach (float x in (float[])[9.5f, 18.5f]) ShopWindow.Instantiate(new(x, 7), parent: it);
            var thief = it.AddChild("Double", new(16.6f, 9.2f));
            thief.AddPerson("thiefenemy");
            thief.AddChild("Spot").Add(new SpriteRenderer { Sprite = Picture(stage, "spotlight"), SortingLayer = Sorting.Effects, Glow = 0.5f });
            thief.AddChild("Light", new(0, 1)).Add(new Lamp { Colour = new(1.1f, 1.05f, 0.95f), Radius = 3.4f, Height = 2, HasShadows = false });
        });

    /// <summary>Two gloves, a cross, and a string to each altar. One hangs slack.</summary>
    static void AddNobody(SceneObject it, Vector2[] altars)
    {
        var above = it.AddChild("Nobody", new(14, 17.1f));
        for (int i = 0; i < altars.Length; i++)
        {
            (i == 0 ? StageAltarBroken : i == 1 ? StageAltarDark : StageAltar).Instantiate(altars[i], parent: it);
            if (i == 0) continue;
            Vector2 from = altars[i] + new Vector2(0, 1.6f), way = above.LocalPosition + new Vector2(2.7f * (i - 2), 0.2f) - from;
            if (i == 1) // nobody is holding it
            {
                Vector2 At(float u) => from + way * u + new Vector2(-1.5f * MathF.Sin(u * MathF.PI) * (1 - 0.5f * u), -0.9f * MathF.Sin(u * MathF.PI));
                for (int k = 0; k < 14; k++) AddThread(it, At(k / 14f), At((k + 1) / 14f) - At(k / 14f));
                continue;
            }
            AddThread(it, from, way);
        }
        above.Add(new Breathes { height = 3, seconds = 5 });
        above.AddChild("Cross").Add(new SpriteRenderer { Sprite = Picture(stage, "string_cross"), SortingLayer = Sorting.Effects, Order = 1 });
        foreach (int side in (int[])[-1, 1])
        {
            var glove = above.AddChild("Glove", new(side * 3.9f, 0.2f));
            glove.Add(new SpriteRenderer { Sprite = Picture(stage, side < 0 ? "glove_left0" : "glove_right0"), SortingLayer = Sorting.Effects, Order = 2, Glow = 0.15f });
            glove.Add(new Sways { degrees = 2.5f, seconds = 5, late = side * 0.2f });
            glove.Stirring(stage, side < 0 ? "glove_left" : "glove_right", 5);
            glove.AddChild("Light", new(0, 1)).Add(new Lamp { Colour = new(0.9f, 0.82f, 0.75f), Radius = 5, Height = 2.4f, HasShadows = false });
        }
    }

    static void AddThread(SceneObject it, Vector2 from, Vector2 way)
    {
        var thread = it.AddChild("String", from);
        thread.LocalRotation = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI - 90;
        thread.Add(new SpriteRenderer { Sprite = Picture(stage, "string"), Tiled = new(2 / 32f, way.Length()), SortingLayer = Sorting.Effects, Glow = 0.8f });
    }

    static void AddShubNiggurath(SceneObject it)
    {
        it.AddLimb(wood, "shub_arms", -5, 2, 0.1f);
        it.AddLimb(wood, "shub_legs", -4);
        it.AddLimb(wood, "shub_body0", -3, 2).Stirring(wood, "shub_body", 4);
        it.AddLimb(wood, "shub_head0", -2, 3, 0.15f).Add(new HeavyLids { pictures = [.. Enumerable.Range(0, 3).Select(i => Picture(wood, "shub_head" + i))] });
        it.AddLimb(wood, "shub_hands0", -1, 2, 0.1f).Stirring(wood, "shub_hands", 3);
        it.AddChild("Hearts", new(0, 4)).Add(new Lamp { Colour = new(0.55f, 0.3f, 0.95f), Radius = 6, Height = 0.8f, Flicker = 0.2f, HasShadows = false });
        it.AddChild("Moon", new(-3, 9)).Add(new Lamp { Colour = new(0.8f, 0.9f, 1.15f), Radius = 9, Height = 3, HasShadows = false });
    }

    static void AddAzathoth(SceneObject it)
    {
        for (int ring = 0; ring < 3; ring++)
            for (int i = 0; i < 9; i++)
            {
                var arm = it.AddLimb(bars, "azathoth_arm" + ring, -60 + 10 * ring + i, glow: 0.35f);
                arm.LocalRotation = i * 40 + ring * 14;
                arm.Add(new Sways { degrees = 7 - ring, seconds = 7 + ring * 1.7f, late = i * 0.23f + ring * 0.4f });
            }
        var middle = it.AddLimb(bars, "azathoth_core0", -20, 3, glow: 0.3f).Add(new HeavyLids { pictures = [.. Enumerable.Range(0, 6).Select(i => Picture(bars, "azathoth_core" + i))], speed = 1.4f });
        var look = it.AddChild("Look", new(0, -8)).Add(new Lamp { Colour = new(1.5f, 1.45f, 1.3f), Radius = 22, Height = 6, HasShadows = false, Enabled = false });
        it.Add(new Looks { lids = [middle], light = look });
        int next = 0;
        foreach (var (x, y) in ((float, float)[])[(-3.4f, 1.5f), (3.3f, 1.7f), (-2.6f, -2.3f), (2.9f, -2.1f), (0.4f, 3.3f), (-4.6f, -0.6f), (4.7f, -0.3f)])
        {
            var eye = it.AddLimb(bars, "azathoth_eye0", -15, 2, 0.1f * next);
            eye.LocalPosition = new(x, y);
            eye.Add(new Stirs { pictures = [.. ((int[])[0, 1, 2, 2, 1, 0]).Select(i => Picture(bars, "azathoth_eye" + i))], perSecond = 9, pause = 5 + next, late = 0.17f * next++ });
        }
        it.AddChild("Ember", new(0, -0.6f)).Add(new Lamp { Colour = new(1.1f, 0.66f, 0.34f), Radius = 6, Height = 1.4f, Flicker = 0.05f, HasShadows = false });
        it.AddChild("Sparks").Add(new Particles { Rate = 9, Lifetime = (3, 6), Speed = (0.3f, 0.9f), Area = new(9, 6), Scale = (1, 2), Colour = new(1.3f, 0.9f, 0.5f), EndColour = new(0.7f, 0.4f, 1.3f, 0), Glow = 1, SortingLayer = Sorting.Effects });
    }

    static void AddCthulhu(SceneObject it)
    {
        Colour wet = new(0.95f, 0.91f, 0.94f), deep = new(0.72f, 0.78f, 0.84f);
        it.AddLimb(hall, "cthulhu_wing_left", -7, 2, 0.12f, colour: deep);
        it.AddLimb(hall, "cthulhu_wing_right", -7, 2, 0.16f, colour: deep);
        it.AddLimb(hall, "cthulhu_back", -6, 5, colour: deep);
        it.AddLimb(hall, "cthulhu_head0", -4, 2, 0.2f, colour: wet).Add(new HeavyLids { pictures = [.. Enumerable.Range(0, 5).Select(i => Picture(hall, "cthulhu_head" + i))] });
        it.AddLimb(hall, "cthulhu_arms", -5, colour: wet);
        it.AddLimb(hall, "cthulhu_hand0", -2, colour: wet).Stirring(hall, "cthulhu_hand", 7, 3.4f);
        it.AddLimb(hall, "cthulhu_beard0", -1, 1, 0.2f, colour: wet).Stirring(hall, "cthulhu_beard", 5);
        foreach (var (x, y) in ((float, float)[])[(-3.3f, 1.9f), (3.3f, 1.9f)]) it.AddChild("Candles", new(x, y)).Add(new Lamp { Colour = new(1.3f, 0.78f, 0.36f), Radius = 3.6f, Height = 1, Flicker = 0.14f, HasShadows = false });
        it.AddChild("Dream", new(0, 1.2f)).Add(new Lamp { Colour = new(0.46f, 0.62f, 0.54f), Radius = 9, Height = 2.6f, HasShadows = false });
        it.AddChild("Breath", new(0, 0.4f)).Add(new Particles { Rate = 3, Lifetime = (2, 4), Speed = (0.2f, 0.6f), Area = new(3, 0.6f), Spread = 40, Scale = (1, 2), Colour = new(0.6f, 1.2f, 1, 0.6f), EndColour = new(0.4f, 1, 0.9f, 0), Glow = 0.8f, SortingLayer = Sorting.Effects });
        it.Add(new ShowsHisNight { bar = it.Add(new DrawHealthBossHelper { property = new() { name = 2561, color = new(0.3f, 0.62f, 0.56f) } }) });
        var pump = it.AddChild("Pump", new(0, 6.2f));
        pump.Add(new SpriteRenderer { Sprite = Picture(hall, "great_pump"), SortingLayer = Sorting.Player });
        pump.Add(new SpriteOrder { sortingOrderTweak = 1, referenceSceneObject = it });
        foreach (int side in (int[])[-1, 1]) pump.AddChild("Light", new(side * 1.72f, 0.6f)).Add(new Lamp { Colour = new(1.3f, 0.86f, 0.4f), Radius = 4.6f, Height = 1.6f, Flicker = 0.1f, HasShadows = false });
    }

    /// <summary>Its place is its lower left corner.</summary>
    static Sprite FromCorner(Sprite picture) => picture with { Pivot = new(0, picture.Height) };

    static Sprite Picture(string sheet, string name) => Sheet.Load("world/" + sheet).Sprites[name];
}
