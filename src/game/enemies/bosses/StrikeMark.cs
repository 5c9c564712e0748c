namespace LanternsBelow;

/// <summary>A ring around a boss that shows how far his blow will reach, and when.</summary>
public sealed class StrikeMark : Component
{
    static readonly Template template = new("Effects/StrikeMark", it =>
    {
        it.Add<DangerRing>();
        it.Add<StrikeMark>();
    });

    UnitEnemy enemy = null!;
    UnitState? state; // in which the enemy strikes: the mark goes when it ends
    DangerRing ring = null!;
    float duration; // seconds until the blow, at the beginning

    public float radius => ring.radius;

    public static StrikeMark Show(UnitEnemy enemy, float radius)
    {
        var mark = template.Instantiate<StrikeMark>(enemy.Position, parent: enemy.room.Object);
        mark.enemy = enemy;
        mark.state = enemy.currentState;
        mark.duration = enemy.anim.TimeToStrike;
        mark.ring.radius = radius;
        mark.Follow();
        return mark;
    }

    protected override void Wake() => ring = Get<DangerRing>()!;

    protected override void LateFrame()
    {
        bool isStillToCome = enemy.Exists() && enemy.currentState == state && !float.IsInfinity(enemy.anim.TimeToStrike);
        if (isStillToCome) Follow();
        else Object.Destroy();
    }

    void Follow()
    {
        Position = enemy.Position;
        ring.ripeness = 1 - enemy.anim.TimeToStrike / duration;
    }
}
