using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The arena of the Night Porter, a boss, who stops when he cannot see the hero, as in smoke. In his second phase luggage trolleys roll out of a shed, in the
/// third the lamps go out one by one. When he is dead, the hero finds the key to the sea gate below his coat.
/// </summary>
public sealed class Slipway : Component
{
    const float TrolleyInterval = 7, WarningTime = 1, LampInterval = 2.5f, TalkInterval = 16, WaitTime = 0.5f; // seconds
    const float LaneLength = 9.5f, FootWidth = 0.3f; // tiles
    const float Darkness = 0.55f; // share of the room's light that is gone with the last lamp

    static readonly Vector2 shed = new(5.4f, 12.6f);

    /// <summary>The three directions in which trolleys roll out of the shed.</summary>
    static readonly Vector2[] lanes = [new(-0.35f, -1), new(0.05f, -1), new(0.75f, -1)];

    public static readonly Template Template = new("Innsmouth/Slipway", it =>
    {
        Slipway slip = new();
        MasterEntrance.Add(it, slip.Greet, seconds: 3.2f).OnAttack = _ => slip.isFighting = true;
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
    DagonAvatarBoss? master;
    Lamp[] lamps = [];
    bool isFighting, isWarned;
    float time, sinceTalk, darkFor;
    int phase, lane, remark, lampsOut;
    Room room => Object.GetAbove<Room>()!;

    protected override void FirstFrame()
    {
        master = room.enemiesContainer.GetBelow<DagonAvatarBoss>();
        if (master is not { isDead: false }) return;
        master.Position = room.Position + shed;
        master.dive.OnSunk += it => SoundManager.PlayAt("effects/keys", it);
        master.Get<MasterPhases>()!.OnPhase += it =>
        {
            phase = it;
            time = 0;
        };
        master.OnDie += End;
        lamps = [.. room.Things(InnsmouthProps.HarbourLamp.Name).Select(it => it.GetBelow<Lamp>()!)];
    }

    void Greet(UnitEnemy porter)
    {
        SoundManager.PlayAt("effects/keys", porter.Position);
        Later(0.9f, Do(() => Say(Texts.LeavingUsMadam))).Run(this);
    }

    void Say(int text)
    {
        if (master.Exists()) GameUIMessages.DisplayUnitText(text, new(1, 0.75f, 0.6f), master.Object);
    }

    static bool HasStolenSpoon => ZoneManager.instance!.roomCatalog.Exists(it => it.Object.GetBelow<SpoonTea>(inactiveToo: true) is { spoonsTaken: > 0 });

    protected override void Frame()
    {
        if (!isFighting || master is not { isDead: false } || PlayerManager.instancePlayer is not { } hero) return;
        if (hero.isInvisible && master.currentState is not Distracted) Distracted.Of(master).TurnTo(master.Position, null, WaitTime);
        sinceTalk += Time.Delta;
        if (sinceTalk > TalkInterval * (1 + remark / 3)) // he speaks less and less often
        {
            sinceTalk = 0;
            int text = phase == 2 ? Texts.LightsOutAtTen : Texts.YourLuggageHasGoneDown;
            if (remark % 2 == 0 && HasStolenSpoon) text = Texts.ThereIsTheMatter;
            remark++;
            Say(text);
        }
        time += Time.Delta;
        if (phase > 0) SendTrolleys();
        if (phase == 2) PutOutLamps();
    }

    void SendTrolleys()
    {
        bool isTimeToWarn = time % TrolleyInterval >= TrolleyInterval - WarningTime; // the last second of each interval
        if (isTimeToWarn == isWarned) return;
        isWarned = isTimeToWarn;
        if (isWarned) AnnounceTrolley();
        else RollTrolley();
    }

    void AnnounceTrolley()
    {
        lane = Rng.Int(0, lanes.Length);
        SoundManager.PlayAt("effects/chain", room.Position + shed);
        ChargeMark.Show(master!, lanes[lane] * LaneLength, WarningTime, room.Position + shed).Object.DestroyAfter(WarningTime + 0.4f);
    }

    void RollTrolley()
    {
        var luggage = trolley.Instantiate(room.Position + shed, parent: Object);
        var wheels = luggage.Get<Rolls>()!;
        // as wide as the marked lane, so that it hits no unit beside it
        wheels.half = new(ChargeMark.HalfWidth - FootWidth, 0.3f);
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
        coat.Position = master!.Position;
        coat.Active = true;
        master.SinkAway(remains: coat);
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
