using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Fights in Mr. Tillinghast's house, in the order in which the Professor comes to them. Each teaches one of his abilities.</summary>
public static class TillinghastFights
{
    public static readonly Template
        /// <summary>Plates that burn from left to right on the beat of a metronome. They teach to shoot from afar: an enemy who is hit stops on one.</summary>
        Metronome = new("Tillinghast/Metronome", it =>
        {
            TillinghastProps.Metronome.Extend(it);
            var beat = it.Add(new Rhythm { beat = 0.7f, rest = 1.4f, warning = 0.7f, sameTurnWithin = 1.1f });
            beat.OnBeat = _ => SoundManager.PlayAt("effects/metronome", it.Position, volume: 0.6f);
        }),

        /// <summary>Jars that burst when they are shot.</summary>
        BatteryJars = new("Tillinghast/BatteryJars", it =>
        {
            TillinghastProps.BatteryJars.Breakable(8, of: "glass").Extend(it);
            var burst = it.Add(new ExplosionComponent
            {
                radius = 1.5f, allDamage = [new(DamageType.Electrical, 3), new(DamageType.Physical, 3)],
                explosionViewTemplate = Explosions.Of(DamageType.Electrical).view,
            });
            it.Get<RoomProperty>()!.OnDestroy += burst.Explode;
        }),

        /// <summary>Servants who come in three groups. A bell rings first where they will come, so that the Professor can lay his mines there.</summary>
        Bells = new("Tillinghast/Bells", it =>
        {
            var calls = it.Add(new Latecomers { beginsWithin = 5, warning = 3, coming = [Call(3.5f, -5.5f, 4.6f), Call(10, 0, 3.2f), Call(16, 6.2f, 4.6f)] });
            calls.OnWarn = call =>
            {
                var bell = it.AddChild("Bell", call.places[0]);
                SoundManager.PlayAt("effects/service_bell", bell.Position);
                int roomName = Texts.Pantry + Array.IndexOf(calls.coming, call); // three texts in a row
                GameUIMessages.DisplayUnitText(roomName, new(1, 0.85f, 0.5f), bell);
            };

            static Latecomers.Arrival Call(float when, float x, float y) =>
                new(when, FadedServant.Template, new(x - 0.5f, y), new(x + 0.5f, y), new(x, y - 0.9f));
        }),

        /// <summary>A crate with mines for this fight.</summary>
        MineCrate = new("Tillinghast/MineCrate", it =>
        {
            it.BeSpot();
            it.UsedOnce(Sound("effects/touch_wood"), Line(Texts.MyMinesHeCracksWalnuts), Drop(items: ["MineFire", "MineFire", "MineFire"]));
        }),

        /// <summary>The tennis machine. It teaches the shield, since its balls are too many to dodge. A word of praise stops it.</summary>
        BallMachine = new("Tillinghast/BallMachine", it =>
        {
            it.BeUsable(TillinghastProps.BallMachine);
            var machine = it.Add<BallMachine>();
            it.Asks(Talk(Texts.Machine, "", Texts.BrassPlateToEndTheGameSay,
                Answer(Texts.WellServedMadam, it.MarkDone(restore: Stop, "MachinePraised"), Do(Stop), it.Says(Texts.ItBowsAndLeaksALittle)).Ends(),
                Answer(Texts.OutByAYard)));

            void Stop() => machine.Enabled = false;
        }),

        /// <summary>A construct that brings the balls. Its head does not fly on alone when it dies, as that of others may.</summary>
        BallBoy = ConstructFast.Template.DressedAs("BallBoy", "constructfast").With(it => it.Get<ConstructFast>()!.flyingHeadSpawnChance = 0),

        /// <summary>Tanks of thick glass. They teach the great shot, since nothing else breaks them.</summary>
        AirTank = Tank(TillinghastProps.AirTank), AirTankEel = Tank(TillinghastProps.AirTankEel), AirTankChest = Tank(TillinghastProps.AirTankChest),
        TankChest = StoryThings.Gift("Tillinghast/TankChest", Chest.Rare, money: 60, [], "AidKit_Small", "MineFire", "MineFire");

    static Template Tank(Template tank) => new("Tillinghast/" + tank.Name, it => tank.With(glass => glass.Add<ThickGlass>()).Extend(it));
}

/// <summary>Glass that breaks only at a very strong blow or shot. A chest that stands in it can be opened then.</summary>
public sealed class ThickGlass : Component, ISavedThing
{
    const float Thickness = 20; // the least damage that breaks it

    Chest? inside;

    public bool isBroken { get; private set; }
    public string[] savedState { get => [isBroken ? "broken" : "whole"]; set => isBroken = value is ["broken"]; }

    protected override void Wake() => Struck.Add(Object, Strike);

    protected override void FirstFrame()
    {
        inside = Object.GetAbove<Room>()!.Object.AllBelow<Chest>().Find(it => Vector2.Distance(it.Position, Position) < 0.5f);
        inside?.Object.Active = isBroken;
        Object.Active = !isBroken;
    }

    void Strike(Damage damage)
    {
        isBroken = damage.value >= Thickness;
        SoundManager.PlayAt(isBroken ? "effects/break_glass" : "effects/hit_glass", Position);
        if (!isBroken) return;
        Blast.Show(HitEffects.Sparks, Position + new Vector2(0, 1));
        inside?.Object.Active = true;
        Object.Active = false;
        ZoneManager.instance?.AdjustNavMaps();
    }
}
