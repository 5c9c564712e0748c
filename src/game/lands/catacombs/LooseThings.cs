using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Things in the catacombs that help in a fight: some roll or fall on enemies, others distract them.</summary>
public static class LooseThings
{
    public static readonly Template
        /// <summary>A gurney that rolls off when it is struck, and pushes all units in its way.</summary>
        RollingGurney = new("Catacombs/RollingGurney", it =>
        {
            const float RunLength = 5.5f; // tiles

            CatacombsProps.AnyGurney.Extend(it);
            var wheels = it.Add(new Rolls
            {
                speed = 9, half = new(1, 0.45f), effects = [EffectWords.Read("Physical 4"), EffectWords.Read("Push 260")],
                toHero = [EffectWords.Read("Push 200")], sounds = AudioClip.LoadTakes("effects/luggage"),
            });
            Struck.Add(it, _ =>
            {
                bool isHeroOnTheRight = PlayerManager.instancePlayer is { } hero && hero.Position.X > it.Position.X;
                wheels.Roll(new(isHeroOnTheRight ? -1 : 1, 0), RunLength);
            });
        }),

        /// <summary>A trolley that runs over all units in its way when the hero releases the brake. The next time it rolls back.</summary>
        BrakedTrolley = new("Catacombs/BrakedTrolley", it =>
        {
            const float RunLength = 7, WarningTime = 0.8f; // tiles, seconds

            it.BeUsable(CatacombsProps.Trolley, isOnMap: false);
            var wheels = it.Add(new Rolls
            {
                speed = 11, half = new(1.9f, 0.7f), effects = [EffectWords.Read("Physical 18"), EffectWords.Read("Push 400")],
                toHero = [EffectWords.Read("Physical 5"), EffectWords.Read("Push 300")], sounds = AudioClip.LoadTakes("effects/trolley_pass")
            });
            it.Add(new RoomObjectTrigger { isReusable = true, gamePlayEvents = [Sound("effects/crossing_bell"), Later(WarningTime, Do(Release))] });

            void Release()
            {
                var room = it.GetAbove<Room>()!;
                float home = wheels.home.X, distanceHome = MathF.Abs(it.Position.X - home);
                float middleOfRoom = room.Position.X + room.conf.floorVerts.Max(at => at.X) / 2;
                int inwards = home < middleOfRoom ? 1 : -1;
                if (distanceHome < 0.5f) wheels.Roll(new(inwards, 0), RunLength);
                else wheels.Roll(new(-inwards, 0), distanceHome);
            }
        }),

        /// <summary>A shelf that falls on the units before it after enough blows.</summary>
        LooseShelf = new("Catacombs/LooseShelf", it => LoosenShelf(it, damage: 12)),

        /// <summary>A shelf full of jars, which the hero can also pull down. It is heavy enough to hurt a boss.</summary>
        JarShelf = new("Catacombs/JarShelf", it =>
        {
            LoosenShelf(it, damage: 35);
            var shelf = it.Get<Falls>()!;
            shelf.isUsable = true;
            shelf.rope = 12; // so strong that stray shots do not bring it down
            shelf.warning = 0.5f;
            it.Add<SpriteOutline>();
        }),

        /// <summary>An organ that can be played in a fight: all enemies stand still for the hymn.</summary>
        PlayableOrgan = new("Catacombs/PlayableOrgan", it =>
        {
            const float HymnTime = 4, RestTime = 16; // seconds

            it.BeUsable(CatacombsProps.BoneOrgan, isOnMap: false);
            double restsUntil = 0;
            it.Add(new OnlyWhile(() => Time.Now >= restsUntil));
            var remark = it.FirstTime("HymnStoodFor", Later(1, Line(Texts.TheyStandStillUntilTheHymnIsOver)));
            it.Add(new RoomObjectTrigger { isReusable = true, gamePlayEvents = [Do(Play)] });

            void Play()
            {
                restsUntil = Time.Now + RestTime;
                SoundManager.PlayAt("effects/organ_chord", it.Position);
                var room = it.GetAbove<Room>()!;
                if (!room.isLiveMonsters) return;
                room.CallEnemies(_ => true, HymnTime, it.Position);
                remark.Run();
            }
        }),

        /// <summary>A covered body that starts a lecture when the sheet is lifted in a fight: all enemies go to their seats and listen, once.</summary>
        Lecture = new("Catacombs/Lecture", it =>
        {
            const float LectureTime = 6; // seconds

            it.BeUsable(CatacombsProps.SlabCovered, isOnMap: false);
            it.Add(new OnlyWhile(() => it.GetAbove<Room>()!.isLiveMonsters));
            it.Add(new RoomObjectTrigger { gamePlayEvents = [Do(LiftSheet)] });

            void LiftSheet()
            {
                it.Get<SpriteRenderer>()!.Sprite = CatacombsProps.Slab.Prototype.Get<SpriteRenderer>()!.Sprite;
                SoundManager.PlayAt("effects/touch_cloth", it.Position);
                it.GetAbove<Room>()!.CallEnemies(_ => true, LectureTime, it.Position + new Vector2(-3.9f, -4.1f), apart: new(1.3f, 0));
                Later(1.2f, Line(Texts.TheySitDown)).Run();
            }
        }),

        /// <summary>A cistern: a unit that is thrown against its rim falls in, and needs a moment to climb out.</summary>
        DeepCistern = new("Catacombs/DeepCistern", it =>
        {
            CatacombsProps.DryCistern.Extend(it);
            it.Add<Pit>();
        });

    static void LoosenShelf(SceneObject it, int damage) => Props.Shelf.Loose(at: new(0, 0.7f), size: new(1.8f, 1.4f), () => new()
    {
        rope = 5, warning = 0.7f, area = new(new(-1.1f, -2), new(1.1f, -0.2f)), becomes = () => FallenShelf,
        effects = [EffectWords.Read($"Physical {damage}"), EffectWords.Read("Stun 100~2")], // slows by 100 percent for two seconds
        toHero = [EffectWords.Read("Physical 4"), EffectWords.Read("Stun 100~1")],
        cutSounds = AudioClip.LoadTakes("effects/creak"), sounds = AudioClip.LoadTakes("effects/shelf_fall"),
    }).Extend(it);

    static readonly Template FallenShelf = new("Catacombs/FallenShelf", it => it.Add(new SpriteRenderer
    {
        Sprite = Sheet.Load("world/catacombs").Sprites["shelf"], FlipY = true, SortingLayer = Sorting.Floor, Order = 60, Colour = new(0.5f, 0.47f, 0.5f),
    }));
}
