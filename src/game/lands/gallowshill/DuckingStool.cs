namespace LanternsBelow;

/// <summary>A seat on a long arm. When it is used the arm swings round once, and throws over everybody but the user.</summary>
public sealed class DuckingStool : Component, IInteractiveItem
{
    const float ArmLength = 4.2f, TurnTime = 1.1f, RestTime = 5, Height = 0.8f;

    readonly List<Unit> struck = [];
    Line beam = null!;
    double ready;

    public bool isActivate => Time.Now < ready;

    public void Use(UnitPlayer player)
    {
        if (isActivate) return;
        ready = Time.Now + TurnTime + RestTime;
        this.Outline(false);
        StartRoutine(Sweep(player));
    }

    protected override void Wake() =>
        beam = Object.AddChild("Arm", new(0, Height))
            .Add(new Line { Width = 0.16f, SortingLayer = Sorting.Effects, Colour = new(0.42f, 0.28f, 0.2f), Enabled = false });

    protected override void SwitchedOff() => beam.Enabled = false;

    IEnumerator<Wait> Sweep(UnitPlayer user)
    {
        struck.Clear();
        struck.Add(user); // who lets it go has ducked
        SoundManager.PlayAt("effects/gate_groan", Position);
        beam.Enabled = true;
        yield return Wait.During(TurnTime, t =>
        {
            var way = AngleHelper.DegreeToVector(360 * t * t);
            beam.Points.Clear();
            beam.Points.AddRange([default, way * ArmLength]);
            for (float far = 1; far <= ArmLength; far += 0.8f) Strike(Position + way * far, new(-way.Y, way.X));
        });
        beam.Enabled = false;
    }

    void Strike(Vector2 at, Vector2 push)
    {
        foreach (var unit in Blast.FindUnits(at, 0.45f, Layers.Player | Layers.Enemy))
        {
            if (struck.Contains(unit)) continue;
            struck.Add(unit);
            unit.SetDamage(new(DamageType.Physical, 5), this, at);
            unit.SetEffect(new Push { value = 400, vector = push, useVector = true }, at);
            SoundManager.PlayAt("effects/splash", at);
        }
    }
}
