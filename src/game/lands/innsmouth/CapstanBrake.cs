using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A brake that lets a boat run down the slip, over all units on the rails. To haul it up again the hero stands beside it for 3 seconds.</summary>
public sealed class CapstanBrake : Component, IInteractiveItem
{
    const float SlipLength = 14.2f; // tiles
    const float HaulTime = 3; // seconds
    const float HaulDistance = 1.6f; // tiles from the brake within which the hero hauls
    const int MostRuns = 3;

    public static readonly Template
        Template = new("Innsmouth/CapstanBrake", it =>
        {
            it.BeUsable(Props.Solid("innsmouth", "capstan_brake", 0.9f, 0.6f, front: 0.3f), isOnMap: false);
            it.Add(new CapstanBrake { hint = it.FirstTime("BrakeKnown", Line(Texts.WhateverStandsOnTheRails)) });
        }),

        /// <summary>The boat on its cradle, which runs on rails.</summary>
        Cradle = new("Innsmouth/BoatCradle", it =>
        {
            Props.Solid("innsmouth", "boat_cradle", 2.6f, 1, front: 0.5f).Extend(it);
            it.Get<SpriteOrder>()!.isStatic = false;
            it.Add(new Rolls
            {
                speed = 12, half = new(1.3f, 0.7f), effects = [EffectWords.Read("Physical 50")],
                toHero = [EffectWords.Read("Physical 6"), EffectWords.Read("Push 400")], sounds = AudioClip.LoadTakes("effects/trolley_pass"),
            });
        });

    GamePlayEvent hint = null!;
    Rolls cradle = null!;
    Vector2 top; // where the cradle stands before it runs
    int runs;
    float hauledFor = HaulTime; // seconds, all of them while the boat is at the top

    public bool isActivate => runs == MostRuns; // true: cannot be used; the boat stays below after its last run
    bool isAtTop => hauledFor >= HaulTime;

    protected override void FirstFrame()
    {
        cradle = Object.GetAbove<Room>()!.roomPropsContainer.AllBelow<Rolls>().Find(it => it.Object.Name == Cradle.Name)!;
        top = cradle.home;
        if (Vector2.Distance(cradle.Position, top) > 0.1f) hauledFor = 0; // if the cradle lay below when the zone was saved, it has to be hauled anew
    }

    public void Use(UnitPlayer player)
    {
        if (cradle.isRolling || !isAtTop) return;
        runs++;
        hauledFor = 0;
        SoundManager.PlayAt("effects/lever", Position);
        cradle.Roll(Vector2.UnitX, SlipLength);
        hint.Run(this);
    }

    /// <summary>Hauls the boat up while the hero stands beside the brake.</summary>
    protected override void Frame()
    {
        bool isToBeHauled = !cradle.isRolling && !isAtTop && runs < MostRuns;
        if (!isToBeHauled || !PlayerManager.IsHeroWithin(Position, HaulDistance)) return;
        if (hauledFor == 0) SoundManager.PlayAt("effects/chain", Position);
        hauledFor = Math.Min(HaulTime, hauledFor + Time.Delta);
        cradle.Position = cradle.Position.Towards(top, SlipLength / HaulTime * Time.Delta);
        if (isAtTop) cradle.Position = top; // rounding may have left a rest
    }
}
