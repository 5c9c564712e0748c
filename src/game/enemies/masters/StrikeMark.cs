namespace LanternsBelow;

/// <summary>A ring around a master that says how far his blow will reach; another grows in it, and when they meet, he strikes.</summary>
public sealed class StrikeMark : Component
{
    const int UnderFeet = 10000;

    static readonly Colour Edge = new(1.7f, 0.4f, 0.2f, 0.9f);

    static readonly Template template = new("Effects/StrikeMark", it => it.Add<StrikeMark>());

    public float radius;

    UnitEnemy enemy = null!;
    UnitState? state;
    Line edge = null!, ring = null!;
    float wait;

    public static void Show(UnitEnemy enemy, float radius)
    {
        var mark = template.Instantiate<StrikeMark>(enemy.Position, parent: enemy.room.Object);
        (mark.enemy, mark.state, mark.radius, mark.wait) = (enemy, enemy.currentState, radius, enemy.anim.TimeToStrike);
        mark.Follow();
    }

    protected override void Wake()
    {
        (edge, ring) = (Object.AddRing(width: 0.09f, Sorting.EnemyBodies), Object.AddRing(width: 0.06f, Sorting.EnemyBodies));
        (edge.Glow, ring.Glow) = (1, 1); // also where it is dark
        (edge.Order, ring.Order, edge.Colour, ring.Colour) = (UnderFeet, UnderFeet, Edge, Edge with { A = 0.6f });
    }

    protected override void LateFrame()
    {
        if (!enemy.Exists() || enemy.currentState != state || float.IsInfinity(enemy.anim.TimeToStrike)) Object.Destroy();
        else Follow();
    }

    void Follow()
    {
        Position = enemy.Position;
        edge.Object.LocalScale = new(radius);
        ring.Object.LocalScale = new(radius * Math.Clamp(1 - enemy.anim.TimeToStrike / wait, 0, 1));
    }
}
