namespace LanternsBelow;

/// <summary>Nobody can hide behind the hero's photograph and his vials: they clear for whoever fights there.</summary>
public sealed class ClearCorner : Component
{
    const float Least = 0.35f, Seconds = 0.2f;

    Group group = null!;

    protected override void Wake() => group = Object.Add<Group>();

    protected override void Frame() => group.Alpha = Math.Clamp(group.Alpha + (IsInTheWay() ? -Time.Step : Time.Step) / Seconds, Least, 1);

    static bool IsInTheWay()
    {
        if (ZoneManager.instance?.actualRoom is not { } room) return false;
        foreach (var enemy in room.enemyList)
            if (!enemy.isDead && enemy.spriteRenderer is { Enabled: true, Bounds: var seen }
                && FreeScreen.LeftCorner.Overlaps(new(Canvas.FromWorld(seen.Min), Canvas.FromWorld(seen.Max)))) return true;
        return false;
    }
}
