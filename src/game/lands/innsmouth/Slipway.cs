using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The room of the boss called Night Porter, who stops when he cannot see the hero, as in smoke. In his second phase luggage trolleys roll out of a shed, in
/// the third the lamps go out one by one. When he is dead, the hero finds the key to the sea gate below his coat.
/// </summary>
public sealed class Slipway : Component
{
    // seconds
    const float StopTime = 0.5f; // for which the boss stops at least
    const float TrolleyInterval = 7, WarningTime = 1; // from trolley to trolley, and before each
    const float LampInterval = 2.5f, TalkInterval = 16;

    const float LaneLength = 9.5f, HalfFoot = 0.3f; // tiles; half the width of a unit's feet
    const float Darkness = 0.55f; // share of the room's light that is gone with the last lamp

    static readonly Vector2 shed = new(5.4f, 12.6f); // in the room
    static readonly Vector2[] lanes = [new(-0.35f, -1), new(0.05f, -1), new(0.75f, -1)]; // directions in which trolleys roll out of the shed

    public static readonly Template Template = new("Innsmouth/Slipway", it =>
    {
        Slipway slip = new();
        BossMeeting.Add(it, slip.Greet, seconds: 3.2f).OnAttack = _ => slip.isFighting = true;
        var coat = slip.coat = it.AddThing("Coat", "innsmouth/porters_coat", at: new(-2, 2.6f));
        coat.Active = false;
        slip.rememberCoat = it.MarkDone(restore: () => coat.Active = true, "PortersCoat");
        it.Add(slip);
        it.Add(new EnterToRoomEventTrigger { OnEnterRoom = () => { if (coat.Active) slip.LayKey(); } }); // the hero may have left without the key
    });

    static readonly Template trolley = new("Props/RunawayTrolley", it =>
    {
        InnsmouthProps.LuggageTrolley.Extend(it);
        it.Get<BoxCollider>()!.IsTrigger = true; // runs through all units instead of stopping at them
    });

    SceneObject coat = null!;
    GamePlayEvent rememberCoat = null!;
    DagonAvatarBoss? boss;
    Lamp[] lamps = [];
    bool isFighting;
    int phase; // 0 is the first
    float inPhase, sinceTalk, darkFor; // seconds; the last one since the first lamp was about to go out
    int remarks; // how often he has spoken
    int lane; // of the next trolley
    bool isTrolleyAnnounced;
    int lampsOut;
    Room room => Object.GetAbove<Room>()!;

    protected override void FirstFrame()
    {
        boss = room.enemiesContainer.GetBelow<DagonAvatarBoss>();
        if (boss is not { isDead: false }) return;
        boss.Position = room.Position + shed;
        boss.dive.OnSunk += it => SoundManager.PlayAt("effects/keys", it);
        boss.Get<BossPhases>()!.OnPhase += it =>
        {
            phase = it;
            inPhase = 0;
        };
        boss.OnDie += End;
        lamps = [.. room.Things(InnsmouthProps.HarbourLamp.Name).Select(it => it.GetBelow<Lamp>()!)];
    }

    void Greet(UnitEnemy boss)
    {
        SoundManager.PlayAt("effects/keys", boss.Position);
        Later(0.9f, Do(() => Say(Texts.LeavingUsMadam))).Run(this);
    }

    protected override void Frame()
    {
        if (!isFighting || boss is not { isDead: false } || PlayerManager.instancePlayer is not { } hero) return;
        if (hero.isInvisible && boss.currentState is not Distracted) Distracted.Of(boss).TurnTo(boss.Position, null, StopTime);
        TalkSometimes();
        inPhase += Time.Delta;
        if (phase > 0) SendTrolleys();
        if (phase == 2) PutOutLamps();
    }

    /// <summary>Lets the boss say something, less and less often. Every other time it is about a stolen spoon, if there is one.</summary>
    void TalkSometimes()
    {
        sinceTalk += Time.Delta;
        if (sinceTalk <= TalkInterval * (1 + remarks / 3)) return;
        sinceTalk = 0;
        bool isAboutSpoon = remarks % 2 == 0 && HasStolenSpoon;
        if (isAboutSpoon) Say(Texts.ThereIsTheMatter);
        else Say(phase == 2 ? Texts.LightsOutAtTen : Texts.YourLuggageHasGoneDown);
        remarks++;
    }

    static bool HasStolenSpoon => ZoneManager.instance!.roomCatalog.Exists(it => it.Object.GetBelow<SpoonTea>(inactiveToo: true) is { spoonsTaken: > 0 });

    void Say(int text)
    {
        if (boss.Exists()) GameUIMessages.DisplayUnitText(text, new(1, 0.75f, 0.6f), boss.Object);
    }

    /// <summary>Announces a trolley in the last second of each interval, and lets it roll with the next.</summary>
    void SendTrolleys()
    {
        bool isTimeToWarn = inPhase % TrolleyInterval >= TrolleyInterval - WarningTime;
        if (isTimeToWarn == isTrolleyAnnounced) return;
        isTrolleyAnnounced = isTimeToWarn;
        if (isTrolleyAnnounced) AnnounceTrolley();
        else RollTrolley();
    }

    void AnnounceTrolley()
    {
        lane = Rng.Int(0, lanes.Length);
        SoundManager.PlayAt("effects/chain", room.Position + shed);
        ChargeMark.Show(boss!, lanes[lane] * LaneLength, WarningTime, room.Position + shed).Object.DestroyAfter(WarningTime + 0.4f);
    }

    void RollTrolley()
    {
        var luggage = trolley.Instantiate(room.Position + shed, parent: Object);
        var wheels = luggage.Get<Rolls>()!;
        wheels.half = new(ChargeMark.HalfWidth - HalfFoot, 0.3f); // as wide as the marked lane, so that it hits no unit beside it
        wheels.OnStop = () => luggage.DestroyAfter(1);
        wheels.Roll(lanes[lane], LaneLength);
    }

    void PutOutLamps()
    {
        darkFor += Time.Delta;
        if (lampsOut < lamps.Length && darkFor > LampInterval * (lampsOut + 1))
        {
            lamps[lampsOut].Enabled = false;
            lampsOut++;
        }
        Lamp.Ambient = Colour.Mix(room.AmbientLight, Colour.Black, Darkness * Math.Min(1, darkFor / (LampInterval * lamps.Length)));
    }

    /// <summary>Lights the lamps again, and leaves the porter's coat with the key.</summary>
    void End()
    {
        Say(Texts.DoComeAgain);
        foreach (var it in Object.AllBelow<Rolls>()) it.Object.Destroy();
        foreach (var it in lamps) it.Enabled = true;
        Lamp.Ambient = room.AmbientLight;
        coat.Position = boss!.Position;
        coat.Active = true;
        Remains.Replace(boss, by: coat);
        rememberCoat.Run(this);
        LayKey();
    }

    /// <summary>Drops the key below the coat, unless it lies here or the hero has it.</summary>
    void LayKey()
    {
        if (PlayerManager.instancePlayer is not { } hero || WayOut.IsKeyCarried(hero.inventory) || WayOut.IsKeyLying(room)) return;
        ItemDroperHelper.DropItem(Item(WayOut.Key), room, coat.Position);
    }
}
