namespace LanternsBelow;

/// <summary>A pit that units walk round. One that is pushed into it by a blow or a blast falls in, and needs a moment to climb out.</summary>
public sealed class Pit : Component
{
    const float LeastThrowSpeed = 3; // tiles a second at which a unit is pushed in
    const float ClimbSeconds = 1;
    const float SecondsAfterOwnBlow = 0.6f; // for which a hero counts as carried by his own blow, and does not fall in

    static readonly EffectContainer[] fall = [EffectWords.Read("Physical 2"), EffectWords.Read("Stun 100~1")]; // cannot move for a second

    readonly List<Unit> inside = [];

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (Feet.Of(other) is not { isDead: false } unit || inside.Contains(unit)) return;
        bool isThrown = unit.Get<Body>() is { } body && body.DriftSpeed >= LeastThrowSpeed;
        bool isSafe = unit is UnitPlayer hero && (hero.IsInvulnerable() || Time.Now - hero.lastAttackTime < SecondsAfterOwnBlow);
        if (isThrown && !isSafe) StartRoutine(Fall(unit));
    }

    IEnumerator<Wait> Fall(Unit unit)
    {
        inside.Add(unit);
        var edge = unit.Position;
        SoundManager.PlayAt("effects/coffin_lid", Position);
        Blast.Show(Blast.Dust, Position);
        unit.SetEffects(fall, this);
        Show(unit, isSeen: false);
        for (float t = 0; t < ClimbSeconds && unit.Exists() && !unit.isDead; t += Time.Delta)
        {
            unit.Position = edge;
            yield return Wait.Frame;
        }
        ClimbOut(unit);
        Blast.Show(Blast.Dust, edge);
    }

    void ClimbOut(Unit unit)
    {
        inside.Remove(unit);
        Show(unit, isSeen: true);
    }

    static void Show(Unit unit, bool isSeen)
    {
        if (unit.Exists()) unit.Get<SpriteRenderer>()?.Enabled = isSeen;
    }

    protected override void SwitchedOff()
    {
        foreach (var unit in inside.ToArray()) ClimbOut(unit);
    }
}
