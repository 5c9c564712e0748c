using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The attic where a master (a boss), Mr. Tillinghast, is fought by the light of his lamp. When he has lost half of his health, the lamp also brings swarms of
/// insects. When the hero puts the lamp out, the master is dazed for a moment. The lamp comes on again by itself.
/// </summary>
public sealed class TheAttic : Component
{
    const int MostSwarms = 4;
    const float DazzledTime = 4; // seconds for which the master is dazed when his lamp goes out

    public static readonly Template
        Template = new("Tillinghast/Attic", it =>
        {
            var attic = it.Add<TheAttic>();
            BossMeeting.Add(it, attic.Illuminate);
        }),
        GreatResonator = new("Tillinghast/GreatResonator", it =>
        {
            TillinghastProps.GreatResonator.Extend(it);
            it.Add<SpriteOutline>();
            it.Add(new Resonator { isLit = false, staysOff = false });
        }),

        /// <summary>The dialog at the lamp after the fight, and the way home that it opens.</summary>
        GreatLamp = new("Tillinghast/GreatLamp", it =>
        {
            PortalExit.HiddenHome.Extend(it.AddChild("Way", new(0, -3)));
            var quiet = it.Add<RoomQuietTrigger>();
            quiet.delay = 3;
            quiet.gamePlayEvents = [Talk(Texts.GreatLamp, "", Texts.ItBurnsLower,
                Answer(Texts.WhatDoesAStandFor, Sound("effects/lever"), Do(() => it.GetBelow<PortalExit>(inactiveToo: true)?.Open())))];
        });

    Resonator lamp = null!;
    UnitEnemy? master;
    readonly List<UnitEnemy> swarms = [];
    bool isSecondPhase;

    protected override void FirstFrame()
    {
        var room = Object.GetAbove<Room>()!;
        lamp = room.Object.GetBelow<Resonator>()!;
        master = room.enemiesContainer.GetBelow<Tillinghast>();
        lamp.OnSwitched += Switched;
        if (master == null) return;
        master.OnDie += lamp.BurnOut;
        master.Get<BossPhases>()!.OnPhase += _ => BeginSecondPhase();
    }

    void Illuminate(UnitEnemy master)
    {
        Say(Texts.TibbetLetMeSee);
        Later(1.2f, Do(() =>
        {
            lamp.Switch(true);
            Say(Texts.YouCanSeeMe);
        })).Run();
    }

    void BeginSecondPhase()
    {
        isSecondPhase = true;
        lamp.Switch(true);
        Line(Texts.WhileThatLampBurns).Run();
        BringSwarms();
    }

    void Switched(bool isLit)
    {
        if (master is not { isDead: false }) return;
        if (isLit)
        {
            if (isSecondPhase) BringSwarms();
            return;
        }
        Say(Texts.IWasUsingThat);
        master.Daze(DazzledTime);
    }

    /// <summary>Brings swarms until there are four, as if the lamp only showed them.</summary>
    void BringSwarms()
    {
        swarms.RemoveAll(it => !it.Exists() || it.isDead);
        for (int i = swarms.Count; i < MostSwarms; i++)
            swarms.Add(master!.SpawnInRoom(Insects.Template, lamp.Position + new Vector2(1.4f * i - 2.1f, -1.6f))!);
    }

    void Say(int text) => GameUIMessages.DisplayUnitText(text, new(0.85f, 0.78f, 1), master!.Object);
}
