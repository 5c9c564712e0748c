using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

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
            brake.hint = it.FirstTime("BrakeKnown", Line(Texts.WhateverStandsOnTheRails));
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
        SoundManager.PlayAt("effects/lever", Position);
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
        if (hauled == 0) SoundManager.PlayAt("effects/chain", Position);
        hauled = Math.Min(Hauling, hauled + Time.Delta);
        cradle.Position = cradle.Position.Towards(top, Way / Hauling * Time.Delta);
        if (hauled >= Hauling) cradle.Position = top;
    }
}
