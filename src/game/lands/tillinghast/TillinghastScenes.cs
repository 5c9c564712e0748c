using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Mr. Tillinghast's house in the order in which the Professor comes through it. His fights and his attic have files of their own.</summary>
public static class TillinghastScenes
{
    public static readonly Template
        NoteToMyself = new("Tillinghast/NoteToMyself", it => it.EnteredOnce(Talk(19000, "", 19001, Answer(19002, Help(0))))),

        BootRack = new("Tillinghast/BootRack", it =>
        {
            it.BeUsable(TillinghastProps.BootRack);
            it.UsedOnce(Sound("effects/touch_cloth"), Line(19003), Find(items: "Rubber Boots"));
        }),

        /// <summary>The first lesson: what is far away wants something loud. The door stands open for good once it has been shot.</summary>
        Gong = new("Tillinghast/Gong", it =>
        {
            it.BeUsable(TillinghastProps.Gong);
            var doors = it.Add(new QuestLockDoor { isLock = true });
            Struck gong = null!;
            var rung = it.Once(Leave);
            gong = Struck.Add(it, _ => Ring(), isWanted: true);
            it.Add(new RoomObjectTrigger { isReusable = true, gamePlayEvents = [Sound("effects/touch_metal"), Line(19005)] });

            void Ring()
            {
                SoundManager.PlayAt(AudioClip.LoadTakes("effects/gong"), it.Position);
                if (!gong.isWanted) return;
                rung.Run();
                Leave();
                Later(0.9f, it.Says(19006), Do(doors.Unlock)).Run();
            }

            void Leave()
            {
                gong.isWanted = false;
                it.Get<RoomObjectTrigger>()!.Open();
            }
        }),

        /// <summary>Dinner for two, and the doors want an opinion. Whoever has seen what is on the fish may go.</summary>
        Supper = new("Tillinghast/Supper", it =>
        {
            var doors = it.Add(new QuestLockDoor { isLock = true });
            it.Add<Supper>().doors = doors;
            it.EnteredOnce(Invitation());
        }),
        SpeakingTube = new("Tillinghast/SpeakingTube", it =>
        {
            it.BeSpot();
            it.Add(new RoomObjectTrigger { isReusable = true, gamePlayEvents = [Invitation()] });
        }),
        AlwaysThere = StoryThings.Gift("Tillinghast/AlwaysThere", Chest.Rare, 40, [Help(2)], "AidKit_Small", "Chocolate").InItsLight(),

        /// <summary>Two beds, two hot-water bottles, and half of eleven years' notes.</summary>
        Margins = new("Tillinghast/Margins", it =>
        {
            it.BeUsable(TillinghastProps.ReadingLamp);
            it.Asks(Talk(19077, "", 19078, Answer(19079, Sound("effects/page_turn"), Feel("Mind+10"), Line(19080), Later(0.5f, Save()), Later(4, Help(3))).Ends()));
        }),

        /// <summary>The plumber cannot be seen any more, least of all by himself. Who is kind to him has a dry way to the chest.</summary>
        Hodge = new("Tillinghast/Hodge", it =>
        {
            it.BeUsable(TillinghastProps.BathTub);
            it.Asks(Talk(19105, "", 19106, Answer(19107, it.Once(Drain, "HodgeThanked"), Do(Drain), Sound("effects/gurgle"), Line(19109)).Ends(), Answer(19108, it.Says(19110))));

            void Drain()
            {
                foreach (var barrel in it.GetAbove<Room>()!.Object.AllBelow<AcidBarrel>(inactiveToo: true)) barrel.RunDry();
            }
        }),

        Ardenvell = new("Tillinghast/ArdenvellBetweenFloors", it => it.MetOnce(3.5f, it.Says(19120), Later(5, it.Says(19121)), Later(10, it.Says(19122)))),

        SmallLamp = new("Tillinghast/SmallLamp", it =>
        {
            it.BeUsable(TillinghastProps.LampChair);
            it.Asks(Talk(19135, "", 19136,
                Answer(19137, Sound("effects/coil"), Feel("Mind-15"), Do(() => MiniMap.instance?.ShowAll(true, false)), Line(19139)).Ends(),
                Answer(19138, Feel("Mind+5"), Line(19140)).Ends()));
        });

    public static readonly Template[]
        Hints =
        [
            PellamHouse.Hint("Mine", ActionDescriptionInputType.Spell1, 765), PellamHouse.Hint("GreatShot", ActionDescriptionInputType.Spell2, 766, line: 19092),
            PellamHouse.Hint("Shield", ActionDescriptionInputType.Spell3, 767),
        ],
        Lines =
        [
            .. LineSpot.Each("Tillinghast", ("GongRule", 19004), ("Milk", 19007), ("JarLabels", 19015), ("Beats", 19016), ("AndGuest", 19037), ("BellsRule", 19045),
                ("FadedRota", 19047), ("Score", 19060), ("SecondBed", 19075), ("HotBottles", 19076),
                ("KeepBreathing", 19090), ("AirLabel", 19091), ("Buttons", 19123), ("Paper", 19150), ("Erasers", 19151)),
        ];

    static GamePlayEvent Invitation() =>
        Talk(19030, "", 19031, Answer(19032, Do(() => ZoneManager.instance?.actualRoom?.Object.GetBelow<Resonator>()?.Switch(true))), Answer(19033, Line(19034)));

    internal static Template InItsLight(this Template thing) => thing.With(it => it.Add<OnlyInItsLight>());
}

/// <summary>Waits for somebody to look: at the first light the doors have their opinion, and only the guests keep them shut.</summary>
public sealed class Supper : Component
{
    public QuestLockDoor doors = null!;

    Resonator lamp = null!;
    bool hasSeen, hasDoused;

    protected override void FirstFrame()
    {
        lamp = Object.GetAbove<Room>()!.Object.GetBelow<Resonator>()!;
        hasSeen = !doors.isLock;
        lamp.OnSwitched += Look;
    }

    void Look(bool isLit)
    {
        if (isLit && !hasSeen) Line(19035).Run();
        if (!isLit && hasSeen && !hasDoused) Line(19036).Run();
        hasDoused |= !isLit;
        hasSeen = true;
        doors.Unlock();
    }
}
