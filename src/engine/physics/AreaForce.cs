namespace Engine;

/// <summary>Pushes all bodies within reach away from its place while it runs: a blast. A negative strength draws them in.</summary>
public sealed class AreaForce : Component
{
    readonly Collider[] found = new Collider[64];

    public float Radius { get; set; } = 1;

    /// <summary>The force on each body; with a mass of 1, by how much its speed grows in a second.</summary>
    public float Strength { get; set; } = 100;

    public Layer Layers { get; set; } = Layer.All;

    protected override void PhysicsStep()
    {
        int count = Physics.OverlapCircle(Position, Radius, Layers, found);
        for (int i = 0; i < count; i++)
            if (found[i].Body is { IsFree: true } body && IsFirst(body, i)) body.AddForce((body.Position - Position).Normalized() * Strength);
    }

    bool IsFirst(Body body, int at)
    {
        for (int i = 0; i < at; i++)
            if (found[i].Body == body) return false;
        return true;
    }
}
