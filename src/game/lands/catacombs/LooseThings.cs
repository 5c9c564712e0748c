using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What stands on wheels or badly in the drawers, or commands respect there, and helps whoever thinks of it first.</summary>
public static class LooseThings
{
    public static readonly Template
        /// <summary>One blow, and it is off, with or without somebody on it.</summary>
        RollingGurney = new("Catacombs/RollingGurney", it =>
        {
            const float Run = 5.5f;

            CatacombsProps.AnyGurney.Extend(it);
            var wheels = it.Add(new Rolls
            {
                speed = 9, half = new(1, 0.45f), effects = [EffectWords.Read("Physical 4"), EffectWords.Read("Push 260")], toHero = [EffectWords.Read("Push 200")],
                sounds = AudioClip.LoadTakes("effects/luggage"),
            });
            Struck.Add(it, _ => wheels.Roll(new(PlayerManager.instancePlayer is { } hero && hero.Position.X > it.Position.X ? -1 : 1, 0), Run));
        }),

        /// <summary>Somebody has put on the brake. It goes one way, and the next time it comes back.</summary>
        BrakedTrolley = new("Catacombs/BrakedTrolley", it =>
        {
            const float Run = 7, Warning = 0.8f;

            it.BeUsable(CatacombsProps.Trolley, isOnMap: false);
            var wheels = it.Add(new Rolls
            {
                speed = 11, half = new(1.9f, 0.7f), effects = [EffectWords.Read("Physical 18"), EffectWords.Read("Push 400")],
                toHero = [EffectWords.Read("Physical 5"), EffectWords.Read("Push 300")], sounds = AudioClip.LoadTakes("effects/trolley_pass")
            });
            it.Add(new RoomObjectTrigger
            {
                isReusable = true,
                gamePlayEvents = [Sound("effects/crossing_bell"), Later(Warning, Do(() =>
                {
                    float from = wheels.home.X;
                    bool isHome = MathF.Abs(it.Position.X - from) < 0.5f, isLeft = from < it.GetAbove<Room>()!.Position.X + it.GetAbove<Room>()!.conf.floorVerts.Max(at => at.X) / 2;
                    wheels.Roll(new(isHome == isLeft ? 1 : -1, 0), isHome ? Run : MathF.Abs(it.Position.X - from));
                }))],
            });
        }),

        /// <summary>Nobody has ever screwed it to anything. It falls on its face.</summary>
        LooseShelf = new("Catacombs/LooseShelf", it => Props.Shelf.Loose(new(0, 0.7f), new(1.8f, 1.4f), () => new()
        {
            rope = 5, warning = 0.7f, area = new(new(-1.1f, -2), new(1.1f, -0.2f)), becomes = () => FallenShelf!,
            effects = [EffectWords.Read("Physical 12"), EffectWords.Read("Stun 100~2")], toHero = [EffectWords.Read("Physical 4"), EffectWords.Read("Stun 100~1")],
            cutSounds = AudioClip.LoadTakes("effects/creak"), sounds = AudioClip.LoadTakes("effects/shelf_fall"),
        }).Extend(it));

    public static readonly Template
        /// <summary>Everybody gets up for the hymn.</summary>
        PlayableOrgan = new("Catacombs/PlayableOrgan", it =>
        {
            const float Hymn = 4, Rest = 16;

            it.BeUsable(CatacombsProps.BoneOrgan, isOnMap: false);
            double free = 0;
            var said = it.FirstTime("HymnStoodFor", Later(1, Line(Texts.EverybodyStandsForTheHymn)));
            it.Add(new RoomObjectTrigger
            {
                isReusable = true,
                gamePlayEvents = [Do(() =>
                {
                    if (Time.Now < free) return;
                    free = Time.Now + Rest;
                    SoundManager.PlayAt("effects/organ_chord", it.Position);
                    var room = it.GetAbove<Room>()!;
                    if (!room.isLiveMonsters) return;
                    room.Heed(_ => true, Hymn, it.Position);
                    said.Run();
                })],
            });
        }),

        /// <summary>Somebody has lifted the sheet: the lecture begins, and they look for their places. It is given once.</summary>
        Lecture = new("Catacombs/Lecture", it =>
        {
            const float Attention = 6;

            it.BeUsable(CatacombsProps.SlabCovered, isOnMap: false);
            bool isGiven = false;
            it.Add(new RoomObjectTrigger
            {
                isReusable = true,
                gamePlayEvents = [Do(() =>
                {
                    var room = it.GetAbove<Room>()!;
                    if (isGiven || !room.isLiveMonsters) return;
                    isGiven = true;
                    it.Get<SpriteRenderer>()!.Sprite = CatacombsProps.Slab.Prototype.Get<SpriteRenderer>()!.Sprite;
                    SoundManager.PlayAt("effects/touch_cloth", it.Position);
                    room.Heed(_ => true, Attention, it.Position + new Vector2(-3.9f, -4.1f), apart: new(1.3f, 0));
                    Later(1.2f, Line(Texts.TheySitDown)).Run();
                })],
            });
        }),

        /// <summary>Whoever is thrown against its rim falls in, and needs a moment.</summary>
        DeepCistern = new("Catacombs/DeepCistern", it =>
        {
            CatacombsProps.DryCistern.Extend(it);
            it.Add<Pit>();
        });

    static readonly Template FallenShelf = new("Catacombs/FallenShelf", it => it.Add(new SpriteRenderer
    {
        Sprite = Sheet.Load("world/catacombs").Sprites["shelf"], FlipY = true, SortingLayer = Sorting.Floor, Order = 60, Colour = new(0.5f, 0.47f, 0.5f),
    }));
}
