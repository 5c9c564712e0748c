/*
 * Builds the arena of this fight: the painted stage, the altars with their strings, the gloves,
 * the trapdoor, and five doubles with a set for each one's act. Building Template makes the parts
 * first and then hands them to one BattleNyarlothotepController. What moves later is left to
 * components put on the parts, such as Puppeteer, StageCurtain and NyarlothotepAltar. Places are
 * measured from the lower left corner of the room, and the layout is mirrored around Middle.
 * Counterpart also calls HangPuppet, to hang up the hero's mirror image.
 */
using static LanternsBelow.Props;
using static LanternsBelow.StoryThings;

namespace LanternsBelow;

/// <summary>The arena of Nyarlathotep's night: a stage, five altars, and two gloves above it. It is placed at the lower left corner of its room.</summary>
public static class TheUnderstudy
{
    const string sheet = "understudy";
    public const float Middle = 14; // of the stage, from left to right
    /// <summary>
    /// Tied to MirrorLine and MarkDistance in Counterpart. With the altar at 11.9 the hero's mark
    /// is at 11.9 - 10.1 = 1.8, and his image is then at 2 * 6.3 - 1.8 = 10.8, well within reach of
    /// the altar. If this changes alone, the mark no longer fits.
    /// </summary>
    const float Row = 11.9f; // the height of the altars on the stage
    const float Hands = 15.3f; // the height of the two gloves

    /// <summary>
    /// A property and not a field, so it can be read by the templates below wherever it stands in
    /// the class.
    /// </summary>
    static Colour limelight => new(1.4f, 1.05f, 0.7f);

    /// <summary>
    /// Static fields are filled from top to bottom, and the sets below read these templates as soon
    /// as they are declared. This block must therefore stay above them.
    /// </summary>
    public static readonly Template
        GreatFootlights = Standing(sheet, "great_footlights").Lit(new(0, 0.2f), limelight, 5),
        RopeRail = Solid(sheet, "rope_rail", 1.8f),
        PropBasket = Solid(sheet, "prop_basket", 1.2f, 0.5f, front: 0.25f),
        CostumeRail = Solid(sheet, "costume_rail", 1.7f),
        ShopWindow = Solid(sheet, "shop_window", 2.1f, 0.4f, front: 0.2f).Lit(new(0, 0.8f), new(1.3f, 0.7f, 0.35f), 3.4f).Breakable(4, "glass"),
        GlassBell = Bursting(Solid(sheet, "glass_bell", 1.1f, 0.7f, front: 0.35f).Lit(new(0, 0.9f), new(0.6f, 0.9f, 1.4f), 3.6f).Breakable(3, "glass")),
        StageGallows = Solid(sheet, "stage_gallows", 2.1f, 0.8f, front: 0.4f).Covering(), PaperHeadstone = Solid(sheet, "paper_headstone", 0.8f).Covering(),
        StageDesk = Solid(sheet, "stage_desk", 1.9f, 0.6f, front: 0.3f).Lit(new(0.6f, 1.1f), new(0.8f, 1.1f, 0.5f), 3).Covering(),
        StageCabinet = Solid(sheet, "stage_cabinet", 0.9f).Covering();

    /// <summary>The things on the stage in each double's act. They are also the cover there.</summary>
    static readonly Template
        Office = Set("Office", (StageDesk, new(Middle, 7)), (StageCabinet, new(9, 5.6f)), (StageCabinet, new(19, 5.6f))),
        Laboratory = Set("Laboratory", (GlassBell, new(8, 7)), (GlassBell, new(Middle, 8)), (GlassBell, new(20, 7))),
        Arcade = Set("Arcade", (ShopWindow, new(9.5f, 7)), (ShopWindow, new(18.5f, 7)), (CostumeRail, new(Middle, 5))),
        Hill = new("Legends/SetHill", it =>
        {
            // Extend builds the gallows and the StageSet into this same object. The traps added
            // afterwards still rise with them, because StageSet looks for pictures only in its
            // first frame.
            Set("Hill", (StageGallows, new(Middle, 7.6f))).Extend(it);
            foreach (var at in (Vector2[])[new(8, 5), new(Middle, 3.6f), new(20, 5)]) Hazards.FireTrap.Instantiate(at, parent: it);
        }),
        Churchyard = new("Legends/SetChurchyard", it =>
        {
            // Set does not give back the things it places, so the stones are placed here, where
            // each can get its StopsLeaps. A stone is used up by the leap it stops, so this act
            // offers four at most.
            foreach (var at in (Vector2[])[new(8, 7), new(12, 5), new(16, 5), new(20, 7)]) PaperHeadstone.Instantiate(at, parent: it).Add<StopsLeaps>();
            it.Add<StageSet>();
        });

    /// <summary>The Ghoul's double: a wild ghoul with a collar.</summary>
    static readonly Template Collared = WildGhoul.Template.With(it => it.Dress("collaredghoul"));

    public static readonly Template Template = new("Legends/Understudy", it =>
    {
        var curtain = AddStage(it);
        var puppeteer = AddGloves(it);
        // Two pairs, 3.8 and 7.6 tiles from the middle. Each face has its own 60 health: when one
        // is lost, Die sets hp to the strength of the next, so damage beyond the 60 is not carried
        // over.
        NyarlothotepAltar[] altars = [.. ((float[])[6.4f, 10.2f, 17.8f, 21.6f]).Select(x => AddAltar(it, new(x, Row), Laughing(60), Weeping(60)))];
        // At the same place as the trapdoor, so that the light falls on whoever comes up there.
        // Move both together.
        var spot = it.AddChild("Spot", new(Middle, 9));
        spot.Add(new SpriteRenderer { Sprite = Of("spotlight"), SortingLayer = Sorting.Effects, Glow = 0.5f });
        spot.AddGlow(new(0, 1), new(1.1f, 1.05f, 0.95f), radius: 3.4f, height: 2);
        spot.Active = false;
        var trapdoor = it.AddChild("Trapdoor", new(Middle, 9));
        // Starts with the shut picture because Trapdoor changes it only when it opens. Order 5
        // keeps it above the painted cloth, which has order 3 on the same layer.
        trapdoor.Add(new SpriteRenderer { Sprite = Of("trapdoor_shut"), SortingLayer = Sorting.Floor, Order = 5 });
        // The middle altar gets a third face and so turns twice before it breaks, which matches
        // the two changes that Counterpart.HangAnew can make.
        it.AddNight(new BattleNyarlothotepController
        {
            who = LegenderyInfoItemDatabase.BossesType.Nyarlothotep, altars = altars,
            middle = AddAltar(it, new(Middle, Row), Laughing(60), Weeping(60), Laughing(60)),
            spawnPoint = trapdoor.Add(new Trapdoor { open = Of("trapdoor"), shut = Of("trapdoor_shut") }), curtain = curtain,
            nightScenery = PaintedFor("night"), stage = it.AddChild("What is played", new(Middle, 13)), spot = spot, puppeteer = puppeteer,
            chorus = it.Add<ChorusLine>(),
            bar = it.Add(new DrawHealthBossHelper { property = new() { name = Texts.Nyarlathotep, color = UIBossHealth.Flame } }),
            heroEnemies =
            [
                Double(HeroType.Detective, DetectiveEnemy.Template, health: 16, Office),
                Double(HeroType.Professor, ProfessorEnemy.Template, health: 14, Laboratory, shots: 0.55f),
                Double(HeroType.Thief, ThiefEnemy.Template, health: 12, Arcade),
                Double(HeroType.Witch, WitchEnemy.Template, health: 14, Hill), Double(HeroType.Ghoul, Collared, health: 14, Churchyard),
            ],
        });
    });

    /// <param name="shots">factor on the damage of his shots, which can hardly be avoided on the stage</param>
    static BattleNyarlothotepController.HeroEnemy Double(HeroType hero, Template enemy, int health, Template set, float shots = 1)
    {
        // Each double is made in two versions with names of their own, such as Legends/DoubleWitch
        // and Legends/LastWitch. The health here hides the outer one: the first version gets that
        // plus StringHealth, the second a fixed 140. The factor on shots goes into both.
        Template Make(string name, int health) => new($"Legends/{name}{hero}", it =>
        {
            enemy.Extend(it);
            var unit = it.Get<UnitEnemy>()!;
            // The copy made by "with" leaves the stats object of the ordinary enemy as it was.
            unit.enemyBaseStats = unit.enemyBaseStats with { health = health };
            unit.rangedParameters.Strengthen(shots);
        });
        // The text is found by adding the hero's number, so the texts must follow the order of
        // HeroType. The paintings are found by his name in small letters, as in backdrop_witch and
        // cloth_witch, so renaming a hero there means renaming his pictures.
        return new(hero, Make("Double", health + BattleNyarlothotepController.StringHealth), Make("Last", 140),
            Texts.IChargeByTheDay + (int)hero, // a text for each hero
            set, PaintedFor(hero.ToString().ToLowerInvariant()));
    }

    static Scenery PaintedFor(string scene) => new(Of("backdrop_" + scene).FromCorner(), Of("cloth_" + scene));

    static Template Set(string name, params (Template Thing, Vector2 At)[] things) => new("Legends/Set" + name, it =>
    {
        foreach (var (thing, at) in things) thing.Instantiate(at, parent: it);
        it.Add<StageSet>();
    });

    /// <summary>
    /// The bells in the laboratory stand about 6 tiles apart, so a blast with a radius of 1.6 does
    /// not reach from one to the next.
    /// </summary>
    static Template Bursting(Template glass) => glass.With(it =>
        it.Add(new ExplosiveItem { damage = new(DamageType.Electrical, 6), radius = 1.6f, lightColour = new(1.1f, 1.8f, 2.4f) }));

    static NyarlothotepAltar.Face Laughing(float strength) => new(strength, Of("stage_altar"), Of("stage_altar_dark"));
    static NyarlothotepAltar.Face Weeping(float strength) => new(strength, Of("stage_altar_weeping"), Of("stage_altar_weeping_dark"));

    static StageCurtain AddStage(SceneObject it)
    {
        Colour wings = new(0.5f, 0.46f, 0.55f);
        it.AddTiled(sheet + "/pit", new(-12, -10), size: new(52, 50), order: 0);
        it.AddTiled(sheet + "/stage_boards", new(-9.5f, 0), size: new(47, 13), order: 0).Colour = wings;
        // Covers the middle of the darker boards: it runs from -1.5 to 29.5 and they run from -9.5
        // to 37.5, which leaves 8 dark tiles on each side.
        it.AddTiled(sheet + "/stage_boards", new(-1.5f, 0), size: new(31, 13), order: 1);
        it.AddTiled(sheet + "/stage_lip", new(-9.5f, -1.06f), size: new(47, 34 / Sprite.PixelsPerUnit), order: 2);
        // StageCurtain is 22 tiles wide, so from 3 it reaches to 25, with its middle at 14. It
        // sets the curtain's place relative to this object.
        var canvas = it.AddChild("Backdrop", new(3, 13));
        // The first pictures are the same as in PaintedFor("night"), since StageCurtain changes
        // them only in Change. The curtain is off until Hang gives it a size.
        StageCurtain curtain = new()
        {
            cloth = it.AddChild("Cloth", new(Middle, 5.7f)).Add(new SpriteRenderer { Sprite = Of("cloth_night"), SortingLayer = Sorting.Floor, Order = 3 }),
            backdrop = canvas.Add(new SpriteRenderer { Sprite = Of("backdrop_night").FromCorner(), SortingLayer = Sorting.Walls, Order = 1, Glow = 0.1f }),
            curtain = canvas.AddChild("Curtain")
                .Add(new SpriteRenderer { Sprite = Of("great_curtain").FromCorner(), SortingLayer = Sorting.Walls, Order = 2, Glow = 0.1f, Enabled = false }),
        };
        // Starts at 17.9, below the upper edge of the falling curtain at 13 + 5.25 = 18.25, and
        // has a higher order, so that it hangs in front of that edge.
        it.AddTiled(sheet + "/valance", new(-10, 17.9f), size: new(48, 74 / Sprite.PixelsPerUnit), order: 6).SortingLayer = Sorting.Walls;
        foreach (int side in (int[])[-1, 1])
        {
            for (int i = 0; i < 3; i++) // one curtain, and two behind it in the dark
                it.AddChild("Curtain", new(Middle + side * (14.6f + 4 * i), 9.1f + 0.5f * i)).Add(new SpriteRenderer
                {
                    Sprite = Of("side_curtain").FromCorner(), FlipX = side > 0, SortingLayer = Sorting.Walls, Order = 5 - i,
                    Colour = i == 0 ? Colour.White : wings,
                });
            // A block is 4.6 tiles wide, so the left one ends at 3.6 and the right one starts at
            // 24.4, equally far from the middle. Each further row is a tile lower.
            for (int row = 0; row < 3; row++) AddAudience(it, new(side < 0 ? -1 : 24.4f, 1.9f - row), row);
        }
        it.AddGlow(new(Middle, 0.4f), limelight, radius: 12, height: 1.2f);
        return canvas.Add(curtain);
    }

    /// <summary>Adds a row of four seats, with a pair of eyes on each.</summary>
    static void AddAudience(SceneObject it, Vector2 at, int row)
    {
        // Lower rows get a higher order and cover those behind them. The eyes are one order above
        // their own seats.
        it.AddTiled(sheet + "/stalls", at, size: new(4.6f, 40 / Sprite.PixelsPerUnit), order: -400 + row).SortingLayer = Sorting.Player;
        for (int i = 0; i < 4; i++)
        {
            var eyes = it.AddChild("Eyes", at + new Vector2(0.5f + i, 0.92f));
            // Has no picture yet: LooksOn sets it in each frame in which there is a hero.
            eyes.Add(new SpriteRenderer { SortingLayer = Sorting.Player, Order = -399 + row });
            // Blinks are timed by one common clock, so equal periods would shut all the eyes at
            // once. Within a block they run from 4.1 seconds to 4.1 + 2.1 + 2.6 = 8.8, each
            // different. Both pictures need the same pivot, or the eyes would jump at a blink.
            eyes.Add(new LooksOn
            {
                open = Of("stall_eyes2") with { Pivot = new(6, 3) }, shut = Of("stall_eyes0") with { Pivot = new(6, 3) },
                every = 4.1f + 0.7f * i + 1.3f * row,
            });
        }
    }

    static Puppeteer AddGloves(SceneObject it)
    {
        var above = it.AddChild("Above the stage", new(Middle, Hands - 0.2f));
        above.Add(new Breathes { height = 3, seconds = 5 });
        List<SceneObject> gloves = [];
        // Kept apart because LetGo drops the cross while the hands rise. Both must start at zero,
        // as Puppeteer overwrites their local positions outright.
        SceneObject cross = above.AddChild("Cross"), hands = above.AddChild("Hands");
        cross.Add(new SpriteRenderer { Sprite = Of("string_cross"), SortingLayer = Sorting.Effects, Order = 1 });
        // The left glove must come first: Puppeteer takes glove 0 when the double is left of the
        // middle, and glove 1 otherwise.
        foreach (int side in (int[])[-1, 1])
        {
            var glove = hands.AddChild("Glove", new(side * 3.9f, 0.2f));
            glove.Add(new SpriteRenderer { Sprite = Of(side < 0 ? "glove_left0" : "glove_right0"), SortingLayer = Sorting.Effects, Order = 2, Glow = 0.15f });
            glove.Add(new Sways { degrees = 2.5f, seconds = 5, late = side * 0.2f });
            glove.LoopPictures(sheet, side < 0 ? "glove_left" : "glove_right", perSecond: 5);
            gloves.Add(glove);
            glove.AddGlow(new(0, 1), new(0.9f, 0.82f, 0.75f), radius: 5, height: 2.4f);
        }
        // Hangs below the arena and not below the gloves, because Puppeteer places it between the
        // double and a glove by itself. It stays off until a double is held.
        var thread = it.AddChild("Leash").Add(new SpriteRenderer { Sprite = Of("string"), SortingLayer = Sorting.Effects, Glow = 0.8f, Enabled = false });
        return above.Add(new Puppeteer { cross = cross, hands = hands, gloves = [.. gloves], thread = thread });
    }

    static NyarlothotepAltar AddAltar(SceneObject it, Vector2 at, params NyarlothotepAltar.Face[] faces)
    {
        var altar = it.AddTarget("Altar", sheet + "/stage_altar_dark", at, new(0.9f, 0.5f));
        var light = altar.AddChild("Light", new(0, 1.1f));
        light.Add(new Lamp { Colour = new(1.4f, 1, 0.45f), Radius = 4.4f, Height = 1.7f, Flicker = 0.12f });
        light.Active = false;
        Vector2 from = at + new Vector2(0, 1.6f);
        // For the altar at 6.4 the string ends at 14 - 7.6 * 0.71 = 8.6, so it leans 2.2 tiles
        // inwards while it rises from 13.5 to 15.3.
        Vector2 way = new Vector2(Middle + (at.X - Middle) * 0.71f, Hands) - from; // the cross above the stage is narrower than the row of altars
        SceneObject taut = it.AddChild("Held", from), slack = it.AddChild("Slack", from);
        AddThread(taut, default, way);
        const int Pieces = 14; // straight ones, which look like a curve
        for (int i = 0; i < Pieces; i++)
        {
            // Each piece ends where the next one starts, so the curve has no gaps. The sine is 0
            // at both ends, which keeps them where the taut string has them; halfway, the point is
            // moved by -1.5 * 0.75 = -1.125 to the side and by -0.9 down.
            Vector2 start = Sagging(i / (float)Pieces), end = Sagging((i + 1) / (float)Pieces);
            AddThread(slack, start, end - start);
        }
        slack.Active = false;
        var picture = altar.Get<SpriteRenderer>()!;
        // At least one face is needed. The health of the first is set here, because Die sets it
        // only for those that follow.
        return altar.Add(new NyarlothotepAltar
        {
            hp = faces[0].Strength, faces = new(faces), renderer = picture, destroySprite = Of("stage_altar_broken"),
            paritcle = light, taut = taut, slack = slack,
            vfx = altar.Add(new VFXUnitBlink { renderer = picture }), breakSound = AudioClip.LoadTakes("effects/break_stone"),
        });

        // a point of the slack string, from the altar (0) to the cross (1): it hangs down, and to the left
        Vector2 Sagging(float part) => way * part + new Vector2(-1.5f * (1 - 0.5f * part), -0.9f) * MathF.Sin(part * MathF.PI);
    }

    static SpriteRenderer AddThread(SceneObject it, Vector2 from, Vector2 way)
    {
        var thread = it.AddChild("String", from);
        // An angle of 90 degrees means upright, as the picture is drawn, so a way of (0, 9) gives
        // no rotation.
        thread.LocalRotation = AngleHelper.Vector2EulerZ(way) - 90;
        var picture = Of("string");
        // As wide as the picture itself, so that it repeats only along the string.
        return thread.Add(new SpriteRenderer { Sprite = picture, Tiled = new(picture.Size.X, way.Length()), SortingLayer = Sorting.Effects, Glow = 0.8f });
    }

    /// <summary>Makes it a figure that hangs from a string in the limelight.</summary>
    public static (SpriteRenderer Figure, SpriteRenderer Thread) HangPuppet(this SceneObject it, string creature, float light)
    {
        var figure = it.AddStandingSprite();
        it.Add(new Animator(new("creatures/" + creature)));
        it.AddChild("Limelight", new(0, 0.6f)).Add(new Lamp { Colour = new(1.3f, 1.1f, 0.85f), Radius = light, Height = 1.6f, HasShadows = false });
        // The thread is given back as well, since Counterpart has to hide it when the altar
        // breaks.
        return (figure, AddThread(it, new(0, 1.75f), new(0, 9)));
    }

    static Sprite Of(string picture) => Picture($"{sheet}/{picture}");
}
