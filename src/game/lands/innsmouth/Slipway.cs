using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Where the Night Porter sees to his guests. Whom he cannot see is no guest: in smoke he stops dead. In the second part of the fight luggage rolls out of the
/// first shed, in the third the lamps go out one by one. What stands on the rails goes down with the boat. Below his coat hangs the key to the sea gate.
/// </summary>
public sealed class Slipway : Component
{
    const float EveryTrolley = 7, Falls = 1, LampGoesOut = 2.5f, Talk = 16, Waits = 0.5f, Darkness = 0.55f;

    static readonly Vector2 shed = new(5.4f, 12.6f);

    /// <summary>Out of the first shed, down one of three ways.</summary>
    static readonly Vector2[] lanes = [new(-0.35f, -1), new(0.05f, -1), new(0.75f, -1)];

    public static readonly Template Template = new("Innsmouth/Slipway", it =>
    {
        Slipway slip = new();
        MasterEntrance.Add(it, slip.Greet, seconds: 3.2f).OnAttack = _ => slip.isFighting = true;
        var coat = it.AddChild("Coat", new(-2, 2.6f));
        coat.Active = false;
        coat.Add(new SpriteRenderer { Sprite = Sheet.Load("world/innsmouth").Sprites["porters_coat"], SortingLayer = Sorting.Player });
        coat.Add<SpriteOrder>();
        (slip.coat, slip.hangUp) = (coat, it.Once(() => coat.Active = true, "PortersCoat"));
        it.Add(slip);
        it.Add(new EnterToRoomEventTrigger { OnEnterRoom = () => { if (coat.Active) slip.LayKey(); } }); // she may have gone on without it
    });

    static readonly Template trolley = new("Props/RunawayTrolley", it =>
    {
        InnsmouthProps.LuggageTrolley.Extend(it);
        it.Get<BoxCollider>()!.IsTrigger = true; // it is gone before anybody could lean on it
    });

    SceneObject coat = null!;
    GamePlayEvent hangUp = null!;
    Room room = null!;
    DagonAvatarBoss? master;
    Lamp[] lamps = [];
    bool isFighting, isWarned;
    float time, sinceTalk, dark;
    int phase, lane, remark, lampsOut;

    protected override void Wake() => room = Object.GetAbove<Room>()!;

    protected override void FirstFrame()
    {
        master = room.enemiesContainer.GetBelow<DagonAvatarBoss>();
        if (master is not { isDead: false }) return;
        master.Position = room.Position + shed;
        master.dive.OnSunk += it => SoundManager.PlayAt(AudioClip.LoadTakes("effects/keys"), it);
        master.Get<MasterPhases>()!.OnPhase += it => (phase, time) = (it, 0);
        master.OnDie += End;
        lamps = [.. room.Things(InnsmouthProps.HarbourLamp.Name).Select(it => it.GetBelow<Lamp>()!)];
    }

    void Greet(UnitEnemy porter)
    {
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/keys"), porter.Position);
        Later(0.9f, Do(() => Say(13320))).Run(this);
    }

    void Say(int text)
    {
        if (master.Exists()) GameUIMessages.DisplayUnitText(text, new(1, 0.75f, 0.6f), master.Object);
    }

    static bool HasSpoons =>
        ZoneManager.instance!.roomCatalog.Exists(room =>
            room.Object.AllBelow<QuestStatusHelper>(inactiveToo: true)
                .Exists(it => it is { isActivate: true, questKey: "Spoon1" or "Spoon4" or "Spoon7" or "Spoon10" or "Spoon13" }));

    protected override void Frame()
    {
        if (!isFighting || master is not { isDead: false } || PlayerManager.instancePlayer is not { } hero) return;
        if (hero.isInvisible && master.currentState is not Heeding) ((Heeding?)master.states.Find(it => it is Heeding) ?? new Heeding(master)).Call(master.Position, null, Waits);
        if ((sinceTalk += Time.Delta) > Talk * (1 + remark / 3))
        {
            sinceTalk = 0;
            Say(remark++ % 2 == 0 && HasSpoons ? 13323 : phase == 2 ? 13322 : 13321);
        }
        time += Time.Delta;
        if (phase > 0) SendLuggage();
        if (phase == 2) PutOut();
    }

    void SendLuggage()
    {
        float since = time % EveryTrolley;
        if (!isWarned && since >= EveryTrolley - Falls)
        {
            (isWarned, lane) = (true, Rng.Int(0, lanes.Length));
            SoundManager.PlayAt(AudioClip.LoadTakes("effects/chain"), room.Position + shed);
            ChargeMark.Show(master!, lanes[lane] * 9.5f, Falls, room.Position + shed).Object.DestroyAfter(Falls + 0.4f);
        }
        if (!isWarned || since >= Falls * 2) return;
        isWarned = false;
        var luggage = trolley.Instantiate(room.Position + shed, parent: Object);
        luggage.Get<Rolls>()!.OnStop = () => luggage.DestroyAfter(1);
        luggage.Get<Rolls>()!.Roll(lanes[lane], 9.5f);
    }

    /// <summary>One lamp after the other, and the evening with them.</summary>
    void PutOut()
    {
        dark += Time.Delta;
        if (lampsOut < lamps.Length && dark > LampGoesOut * (lampsOut + 1)) lamps[lampsOut++].Enabled = false;
        Lamp.Ambient = Colour.Mix(room.AmbientLight, Colour.Black, Darkness * Math.Min(1, dark / (LampGoesOut * lamps.Length)));
    }

    /// <summary>He hangs up his coat, and there was nobody in it.</summary>
    void End()
    {
        Say(13324);
        foreach (var it in Object.AllBelow<Rolls>()) it.Object.Destroy();
        foreach (var it in lamps) it.Enabled = true;
        Lamp.Ambient = room.AmbientLight;
        master!.SinkAway();
        (coat.Position, coat.Active) = (master!.Position, true);
        hangUp.Run(this);
        LayKey();
    }

    /// <summary>Below the coat, unless it is somewhere already.</summary>
    void LayKey()
    {
        if (PlayerManager.instancePlayer is not { } hero || WayOut.IsKeyCarried(hero.inventory) || WayOut.IsKeyLying(room)) return;
        ItemDroperHelper.DropItem(Item(WayOut.Key), room, coat.Position);
    }
}

/// <summary>The boat that runs down the slip, and the brake that holds it. Hauling it up again takes three seconds beside the wheel.</summary>
public sealed class CapstanBrake : Component, IInteractiveItem
{
    const float Way = 14.2f, Hauling = 3, Beside = 1.6f;
    const int Runs = 3;

    public static readonly Template
        Template = new("Innsmouth/CapstanBrake", it =>
        {
            it.BeUsable(Props.Solid("innsmouth", "capstan_brake", 0.9f, 0.6f, front: 0.3f), isOnMap: false);
            CapstanBrake brake = new();
            brake.hint = it.FirstTime("BrakeKnown", Line(13325));
            it.Add(brake);
        }),
        Cradle = new("Innsmouth/BoatCradle", it =>
        {
            Props.Solid("innsmouth", "boat_cradle", 2.6f, 1, front: 0.5f).Extend(it);
            it.Get<SpriteOrder>()!.isStatic = false;
            it.Add(new Rolls
            {
                speed = 12, half = new(1.3f, 0.7f), effects = [EffectWords.Read("Physical 50")], toHero = [EffectWords.Read("Physical 6"), EffectWords.Read("Push 400")],
                sounds = AudioClip.LoadTakes("effects/trolley_pass"),
            });
        });

    GamePlayEvent hint = null!;
    Rolls cradle = null!;
    Vector2 top;
    int runs;
    float hauled = Hauling;

    public bool isActivate => runs == Runs && hauled < Hauling;

    public void Use(UnitPlayer player)
    {
        if (cradle.isRolling || hauled < Hauling) return;
        (runs, hauled) = (runs + 1, 0);
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/lever"), Position);
        cradle.Roll(Vector2.UnitX, Way);
        hint.Run(this);
    }

    protected override void FirstFrame()
    {
        cradle = Object.GetAbove<Room>()!.roomPropsContainer.AllBelow<Rolls>().Find(it => it.Object.Name == Cradle.Name)!;
        top = cradle.home;
        if (Vector2.Distance(cradle.Position, top) > 0.1f) hauled = 0; // it lay below when the zone was left
    }

    /// <summary>Whoever stands at the brake turns it.</summary>
    protected override void Frame()
    {
        if (cradle.isRolling || hauled >= Hauling || runs == Runs || PlayerManager.instancePlayer is not { isDead: false } hero
            || Vector2.Distance(hero.Position, Position) > Beside) return;
        if (hauled == 0) SoundManager.PlayAt(AudioClip.LoadTakes("effects/chain"), Position);
        hauled = Math.Min(Hauling, hauled + Time.Delta);
        cradle.Position = cradle.Position.Towards(top, Way / Hauling * Time.Delta);
        if (hauled >= Hauling) cradle.Position = top;
    }
}

/// <summary>The way out of Innsmouth, for whoever has the other key.</summary>
public static class WayOut
{
    public const string Key = "Key Marked Out";

    static bool IsKey(ItemData? it) => it?.Id == Key;

    public static bool IsKeyLying(Room room) => room.pickableItemsContainer.AllBelow<InventoryItem>().Exists(it => IsKey(it.item?.data));
    public static bool IsKeyCarried(Inventory pockets) => pockets.allItems.Exists(it => it.isOccupied && IsKey(it.item!.data));

    /// <summary>Whose pockets are full takes it from the floor, turns it, and lays it back.</summary>
    static bool HasKey(Room room) =>
        PlayerManager.instancePlayer!.inventory is var pockets && (IsKeyCarried(pockets) || IsKeyLying(room) && pockets.bagItems.TrueForAll(it => !it.isFree));

    public static readonly Template
        SeaGate = new("Innsmouth/SeaGate", it =>
        {
            it.Layer = Layers.Item;
            var shut = it.AddChild("Shut");
            shut.Layer = Layers.Item;
            Props.Standing("innsmouth", "sea_gate").Extend(shut);
            shut.AddChild("Light", at: new(-1.55f, 1.9f)).Add(new Lamp { Colour = new(1.85f, 1.15f, 0.5f), Radius = 5, Height = 1.2f, Flicker = 0.1f });
            shut.Add(new BarsTheWay { size = new(4, 0.3f) });
            var open = it.AddChild("Open");
            open.Add(new SpriteRenderer { Sprite = Sheet.Load("world/innsmouth").Sprites["sea_gate_open"], SortingLayer = Sorting.Player });
            open.Add<SpriteOrder>();
            open.AddChild("Light", at: new(-1.55f, 1.9f)).Add(new Lamp { Colour = new(1.85f, 1.15f, 0.5f), Radius = 5, Height = 1.2f, Flicker = 0.1f });
            open.Active = false;
            it.Add(new SpriteOutline { source = shut.Get<SpriteRenderer>() });
            it.Add(new RoomItem { isQuestObject = true });
            it.Add(new BoxCollider { Size = new(3, 1.4f), IsTrigger = true });
            QuestItemWall wall = new() { activeState = shut, disableState = open };
            var notYet = Answer(13334);
            var (withKey, without) = (Talk(13326, "", 13327, Answer(13328, Sound("effects/keys"), Sound("effects/gate_groan"), Do(wall.OnSuccessfulQuestEvent)), notYet),
                Talk(13326, "", 13327, notYet));
            wall.gamePlayEvent = Do(() => (HasKey(it.GetAbove<Room>()!) ? withKey : without).Run(wall)); // she keeps it
            it.Add(new QuestStatusHelper { questKey = "SeaGate", OnActivate = wall.Open });
            it.Add(wall);
        }),

        /// <summary>She sits down on the left, to leave room for somebody.</summary>
        SailBoat = new("Innsmouth/SailBoat", it =>
        {
            it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/innsmouth").Sprites["sail_boat"], SortingLayer = Sorting.Player });
            it.Add(new SpriteOrder { isStatic = false });
            it.AddChild("Light", new(1.3f, 0.7f)).Add(new Lamp { Colour = new(1.85f, 1.15f, 0.5f), Radius = 4.5f, Height = 1.2f, Flicker = 0.1f });
            var boat = it.Add(new SailBoatController { seat = new(-1.25f, 0.3f), way = [new(1.5f, -0.6f), new(9.5f, -1.3f)], sounds = AudioClip.LoadTakes("effects/sail") });
            var mooring = it.AddChild("Mooring", new(-2.5f, 0.3f)); // on the jetty
            mooring.Add(new BoxCollider { Size = new(0.8f, 1.8f), IsTrigger = true });
            mooring.Add(new SpriteOutline { source = it.Get<SpriteRenderer>() });
            mooring.Add(new RoomItem { isQuestObject = true });
            mooring.Asks(Talk(13331, "", 13332, Answer(13333, Do(boat.StartMoving)), Answer(13334)));
        });
}

/// <summary>A small boat that takes the hero out past the light, into the fog.</summary>
public sealed class SailBoatController : Ride;
