namespace LanternsBelow;

/// <summary>Makes parts of the battle screen transparent while they cover an enemy or a key hint. The vial of low health stays opaque.</summary>
public sealed class FadesWhenCovering : Component
{
    const float LeastAlpha = 0.35f, FadeSeconds = 0.2f;

    public StatFlaskManager? health;

    /// <summary>The panels that may cover something; without any, the corner with the hero's photograph.</summary>
    public Rect[] panels = [];

    Group[] groups = [];
    float alpha = 1;

    protected override void FirstFrame() => groups = [.. Object.Children.Select(it => it.Add<Group>())];

    protected override void Frame()
    {
        alpha = Math.Clamp(alpha + (IsInTheWay() ? -Time.Step : Time.Step) / FadeSeconds, LeastAlpha, 1);
        foreach (var it in groups) it.Alpha = it.Object == health?.Object && health.targetFillValue < UIDangerView.DangerousShare ? 1 : alpha;
    }

    bool IsInTheWay()
    {
        if (UIUseHint.Inst?.Area is { } key && Covers(key)) return true;
        if (ZoneManager.instance?.actualRoom is not { } room) return false;
        foreach (var enemy in room.enemyList)
            if (!enemy.isDead && enemy.spriteRenderer is { Enabled: true, Bounds: var seen }
                && Covers(new(Canvas.FromWorld(seen.Min), Canvas.FromWorld(seen.Max))))
                return true;
        return false;
    }

    bool Covers(in Bounds seen)
    {
        if (panels.Length == 0) return FreeScreen.LeftCorner.Overlaps(seen);
        foreach (var it in panels)
            if (it.Object.IsActiveInScene && it.Area.Overlaps(seen)) return true;
        return false;
    }
}
