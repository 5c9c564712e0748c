using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Two rings, and then a trolley: every nine seconds on one line, and then on the other.</summary>
public sealed class RunningTrolley : Component
{
    const float Interval = 18, Warning = 2, Speed = 15, Length = 3.8f, Run = 34;

    /// <summary>Mr. Tull jumps aside in time, more or less.</summary>
    static readonly EffectContainer push = EffectWords.Read("Push 500");
    static readonly EffectContainer[] blow = [EffectWords.Read("Physical 20"), push], brush = [EffectWords.Read("Physical 12"), push];

    readonly List<Unit> met = [];
    SceneObject car = null!;
    float time;
    int way;
    bool isWarned, hasTold;

    protected override void Wake()
    {
        car = Object.AddChild("Car");
        car.Add(new SpriteRenderer { Sprite = Sheet.Load("world/northend").Sprites["running_trolley"], SortingLayer = Sorting.Player });
        car.Add(new SpriteOrder { isStatic = false });
        foreach (int side in (int[])[-1, 1]) car.AddChild("Light", at: new(side * 2.1f, 0.8f)).Add(new Lamp { Colour = new(1.6f, 1.2f, 0.6f), Radius = 4.5f, HasShadows = false });
        car.Active = false;
    }

    /// <summary>One begins at the left end, the other at the right, half an interval later.</summary>
    protected override void FirstFrame()
    {
        way = Object.LocalPosition.X < Object.GetAbove<Room>()!.conf.floorVerts.Max(it => it.X) / 2 ? 1 : -1;
        time = way > 0 ? Interval - 5 : Interval / 2 - 5;
    }

    protected override void Frame()
    {
        if ((time += Time.Delta) < Interval - Warning) return;
        if (!isWarned)
        {
            isWarned = true;
            SoundManager.PlayAt(AudioClip.LoadTakes("effects/crossing_bell"), Position);
            foreach (var bell in Object.GetAbove<Room>()!.Object.AllBelow<Lamp>())
                if (bell.Object.Parent?.Name == "CrossingBell") bell.Radius = 7;
        }
        if (time < Interval) return;
        if (!car.Active)
        {
            car.Active = true;
            car.LocalPosition = new(-way * 6, -0.5f);
            met.Clear();
            SoundManager.PlayAt(AudioClip.LoadTakes("effects/trolley_pass"), Position);
        }
        car.Position += new Vector2(way * Speed * Time.Delta, 0);
        CameraManager.Instance?.Shake(0.3f, 0.1f);
        RunOver();
        if (Math.Abs(car.LocalPosition.X) < Run) return;
        (car.Active, isWarned, time) = (false, false, time - Interval);
        foreach (var bell in Object.GetAbove<Room>()!.Object.AllBelow<Lamp>())
            if (bell.Object.Parent?.Name == "CrossingBell") bell.Radius = 4;
    }

    void RunOver()
    {
        foreach (var unit in Feet.Within(new(car.Position - new Vector2(Length / 2, 0), car.Position + new Vector2(Length / 2, 1.1f)), Layers.Player | Layers.Enemy))
        {
            if (met.Contains(unit) || unit is UnitPlayer hero && hero.IsInvulnerable()) continue;
            met.Add(unit);
            Feet.Harm(unit, unit is UnitPlayer ? brush : blow, car.Position);
            if (hasTold || unit is UnitPlayer) continue;
            hasTold = true;
            Line(19817).Run();
        }
    }
}
