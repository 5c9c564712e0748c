namespace LanternsBelow;

/// <summary>A pump that lets off steam when it is struck: after a warning, the steam scalds all units on the grates.</summary>
public sealed class PumpPressure : Component
{
    const float WarningTime = 0.9f, BlowTime = 0.8f, RestTime = 6; // seconds
    const float Reach = 1.3f; // tiles from the middle of a grate
    const float PaceFactor = 12; // times as fast as the pump's wheel turns usually

    // "Stun 100~1" slows by 100 percent for a second
    static readonly EffectContainer[] scald = [EffectWords.Read("Fire 7"), EffectWords.Read("Stun 100~1")], toHero = [EffectWords.Read("Fire 3")];

    public static readonly Template Template = new("Catacombs/StrickenPump", it =>
    {
        Props.Pump.Extend(it);
        var pressure = it.Add<PumpPressure>();
        Struck.Add(it, _ => pressure.Rise());
    });

    double restsUntil;
    bool isRising; // until it has let off the steam

    void Rise()
    {
        if (isRising || Time.Now < restsUntil) return;
        isRising = true;
        StartRoutine(Vent());
    }

    IEnumerator<Wait> Vent()
    {
        var grates = Object.GetAbove<Room>()!.Things("Grate").ToArray();
        SetPace(PaceFactor);
        SoundManager.PlayAt("effects/gate_groan", Position);
        foreach (var grate in grates) AddSteam(grate, rate: 14, speed: 0.6f, WarningTime);
        yield return Wait.Seconds(WarningTime);
        foreach (var grate in grates)
        {
            SoundManager.PlayAt("effects/steam", grate.Position);
            AddSteam(grate, rate: 170, speed: 6, BlowTime);
            Vector2 middle = Middle(grate), reach = new(Reach, 0.8f * Reach); // half the size of the steam: less deep than wide
            foreach (var unit in Feet.Within(new(middle - reach, middle + reach), Layers.Player | Layers.Enemy))
                unit.SetEffects(unit is UnitPlayer ? toHero : scald, this, middle);
        }
        yield return Wait.Seconds(BlowTime);
        Calm();
    }

    static Vector2 Middle(SceneObject grate) => grate.Get<SpriteRenderer>()!.Bounds.Centre;

    static void AddSteam(SceneObject grate, float rate, float speed, float seconds)
    {
        var steam = grate.AddChild("Steam", Middle(grate) - grate.Position);
        steam.Add(new Particles
        {
            Rate = rate, Lifetime = (0.4f, 1), Speed = (speed / 2, speed), Direction = 90, Spread = 16, Area = new(1.1f, 0.6f), Scale = (4, 9),
            EndScale = 1.6f, Drag = 0.5f, Colour = new(1, 1.05f, 1.1f, 0.45f), EndColour = new(1, 1.05f, 1.1f, 0), Glow = 0.3f, SortingLayer = Sorting.Effects,
        });
        steam.DestroyAfter(seconds);
    }

    void SetPace(float times) => Object.GetBelow<Revolves>()!.degreesPerSecond *= times;

    void Calm()
    {
        if (isRising) SetPace(1 / PaceFactor);
        isRising = false;
        restsUntil = Time.Now + RestTime;
    }

    protected override void SwitchedOff() => Calm();
}
