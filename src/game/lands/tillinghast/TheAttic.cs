using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The attic where the boss, Mr. Tillinghast, is fought by the light of his lamp. When the hero puts it out, the boss is dazed for a moment. In the second half
/// of the fight the lamp also brings swarms of insects.
/// </summary>
public sealed class TheAttic : Component
{
    const int MostSwarms = 4;
    const float DazedTime = 4; // seconds for which the boss is dazed when his lamp goes out

    public static readonly Template
        Template = new("Tillinghast/Attic", it => BossMeeting.Add(it, seen: it.Add<TheAttic>().Illuminate)),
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
            it.Add(new RoomQuietTrigger
            {
                delay = 3,
                gamePlayEvents = [Talk(Texts.GreatLamp, "", Texts.ItBurnsLower,
                    Answer(Texts.WhatDoesAStandFor, Sound("effects/lever"), Do(() => it.GetBelow<PortalExit>(inactiveToo: true)?.Open())))],
            });
        });

    Resonator lamp = null!;
    UnitEnemy? boss; // null in a resumed zone in which he is dead
    readonly List<UnitEnemy> swarms = [];
    bool isSecondPhase;

    protected override void FirstFrame()
    {
        var room = Object.GetAbove<Room>()!;
        lamp = room.Object.GetBelow<Resonator>()!;
        boss = room.enemiesContainer.GetBelow<Tillinghast>();
        if (boss == null) return;
        lamp.OnSwitched += Switched;
        boss.OnDie += lamp.BurnOut;
        boss.Get<BossPhases>()!.OnPhase += _ => BeginSecondPhase();
    }

    /// <summary>Lights the lamp at his entrance.</summary>
    void Illuminate(UnitEnemy _)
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
        if (boss!.isDead) return;
        if (isLit && isSecondPhase) BringSwarms();
        if (isLit) return;
        Say(Texts.IWasUsingThat);
        boss.Daze(DazedTime);
    }

    /// <summary>Brings swarms until there are four. They appear with the light, as if they had been there before.</summary>
    void BringSwarms()
    {
        swarms.RemoveAll(it => !it.Exists() || it.isDead);
        for (int i = swarms.Count; i < MostSwarms; i++)
            swarms.Add(boss!.SpawnInRoom(Insects.Template, lamp.Position + new Vector2(1.4f * i - 2.1f, -1.6f))!);
    }

    void Say(int text) => GameUIMessages.DisplayUnitText(text, new(0.85f, 0.78f, 1), boss!.Object);
}
