using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A trolley that runs over all units on its track, two seconds after a bell has rung. The room has two, one from each side. After the fight the one from the
/// right stops, once, and its passengers greet the hero, who is rewarded if he roars back.
/// </summary>
public sealed class RunningTrolley : Component
{
    const float Interval = 18, FirstDelay = 5; // seconds from one run to the next, and until the first one
    const float BellTime = Interval - 2; // seconds from a run until the bell warns of the next one
    const float Speed = 15; // tiles a second
    const float Length = 3.8f, StartDistance = 6, RunLength = 34; // tiles
    const float CalmLight = 4, WarningLight = 7; // tiles: how far the bells at the track shine

    // when it stops
    const float StayTime = 7, AnsweredTime = 3; // seconds for which it waits for a roar, and until it leaves after one
    const float HatsOffTime = 1.4f; // seconds
    const float HearingDistance = 7; // tiles

    /// <summary>What it does to enemies, and to the hero, whom it hurts less.</summary>
    static readonly EffectContainer[]
        blowToEnemies = [EffectWords.Read("Physical 20"), EffectWords.Read("Push 500")],
        blowToHero = [EffectWords.Read("Physical 12"), EffectWords.Read("Push 500")];

    SceneObject car = null!;
    int direction; // 1: to the right, -1: to the left
    float time; // seconds since the last run has begun
    readonly List<Unit> met = []; // whom it has run over in this run
    bool hasTold; // whether the hero has said something about an enemy who was run over

    bool hasFought; // whether enemies were in the room
    bool isStopping, hasStopped;
    float stop; // the place where it stops, from left to right

    protected override void Wake()
    {
        car = Object.AddChild("Car");
        car.Add(new SpriteRenderer { Sprite = Sheet.Load("world/northend").Sprites["running_trolley"], SortingLayer = Sorting.Player });
        car.Add(new SpriteOrder { isStatic = false });
        foreach (int side in (int[])[-1, 1])
            car.AddChild("Light", at: new(side * 2.1f, 0.8f)).Add(new Lamp { Colour = new(1.6f, 1.2f, 0.6f), Radius = 4.5f, HasShadows = false });
        var body = car.AddChild("Body");
        body.Layer = Layers.Item;
        body.Add(new BoxCollider { Size = new(Length, 0.9f) });
        body.Active = car.Active = false;
    }

    /// <summary>Lets the left trolley run to the right, and the right one to the left, half an interval later.</summary>
    protected override void FirstFrame()
    {
        stop = Object.GetAbove<Room>()!.roomPropsContainer.Find("StopSign")!.Position.X;
        float middle = Object.GetAbove<Room>()!.conf.floorVerts.Max(it => it.X) / 2;
        direction = Object.LocalPosition.X < middle ? 1 : -1;
        float delay = direction > 0 ? FirstDelay : FirstDelay + Interval / 2;
        time = Interval - delay;
    }

    protected override void Frame()
    {
        if (isStopping) return;
        if (ZoneManager.instance?.actualRoom is { isLiveMonsters: true }) hasFought = true;
        bool hasRung = time >= BellTime;
        time += Time.Delta;
        if (time >= BellTime && !hasRung) Warn();
        if (time < Interval) return;
        if (!car.Active) SetOff();
        if (!isStopping) Drive();
    }

    void Warn()
    {
        SoundManager.PlayAt("effects/crossing_bell", Position);
        ShineAtCrossings(WarningLight);
    }

    void ShineAtCrossings(float radius)
    {
        foreach (var lamp in Object.GetAbove<Room>()!.Object.AllBelow<Lamp>())
            if (lamp.Object.Parent?.Name == "CrossingBell") lamp.Radius = radius;
    }

    /// <summary>Begins a run. The trolley from the right stops once, after the fight.</summary>
    void SetOff()
    {
        car.Active = true;
        car.LocalPosition = new(-direction * StartDistance, -0.5f);
        met.Clear();
        SoundManager.PlayAt("effects/trolley_pass", Position);
        bool isAfterFight = hasFought && ZoneManager.instance?.actualRoom is { isLiveMonsters: false };
        if (direction > 0 || hasStopped || !isAfterFight) return;
        isStopping = hasStopped = true;
        StartRoutine(StopAndGreet());
    }

    void Drive()
    {
        car.Position += new Vector2(direction * Speed * Time.Delta, 0);
        CameraManager.Instance?.Shake(force: 1, time: 0.04f);
        RunOver();
        if (Math.Abs(car.LocalPosition.X) < RunLength) return;
        car.Active = false;
        time -= Interval;
        ShineAtCrossings(CalmLight);
    }

    void RunOver()
    {
        foreach (var unit in Feet.Within(new(car.Position - new Vector2(Length / 2, 0), car.Position + new Vector2(Length / 2, 1.1f)),
            Layers.Player | Layers.Enemy))
        {
            if (met.Contains(unit) || unit is UnitPlayer hero && hero.IsInvulnerable()) continue;
            met.Add(unit);
            unit.SetEffects(unit is UnitPlayer ? blowToHero : blowToEnemies, this, car.Position);
            if (hasTold || unit is UnitPlayer) continue;
            hasTold = true;
            Line(Texts.HeHadWaitedSince1912).Run();
        }
    }

    /// <summary>Stops the trolley, lets its passengers greet, and waits some seconds for the hero to roar.</summary>
    IEnumerator<Wait> StopAndGreet()
    {
        while (car.Position.X > stop)
        {
            float distance = car.Position.X - stop;
            float speed = Math.Min(Speed, 0.5f + 2 * distance); // slower and slower
            car.Position -= new Vector2(Math.Min(distance, speed * Time.Delta), 0);
            if (distance > Length) RunOver();
            yield return Wait.Frame;
        }
        car.Find("Body")!.Active = true;
        SoundManager.PlayAt("effects/service_bell", car.Position);
        yield return Wait.Seconds(0.6f);
        LiftHats();
        GameUIMessages.DisplayUnitText(Texts.EveningMrTull, new(1, 0.88f, 0.6f), car);
        float waited = 0;
        while (waited < StayTime && !IsHeroRoaring())
        {
            if (waited > HatsOffTime) Show("running_trolley");
            yield return Wait.Frame;
            waited += Time.Delta;
        }
        bool isAnswered = waited < StayTime;
        if (isAnswered)
        {
            LiftHats();
            All(Sound("effects/grace"), ChangeStats("Mind+10"), Drop(findings: 40), Later(1, Line(Texts.TheyTookOffTheirHats))).Run();
            yield return Wait.Seconds(AnsweredTime);
        }
        EndStop();
        if (!isAnswered) Line(Texts.WeDidNotSayItBack).Run();
    }

    bool IsHeroRoaring() =>
        PlayerManager.instancePlayer is GhoulPC { currentState: GhoulRoar } hero && Vector2.Distance(hero.Position, car.Position) < HearingDistance;

    void EndStop()
    {
        Show("running_trolley");
        car.Find("Body")!.Active = false;
        isStopping = false;
    }

    void LiftHats()
    {
        Show("greeting_trolley");
        SoundManager.PlayAt("effects/touch_cloth", car.Position);
    }

    void Show(string picture) => car.Get<SpriteRenderer>()!.Sprite = Sheet.Load("world/northend").Sprites[picture];

    protected override void SwitchedOff()
    {
        if (isStopping) EndStop();
    }
}
