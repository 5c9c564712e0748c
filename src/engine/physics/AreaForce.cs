namespace Engine;

/// <summary>Pushes all bodies within reach away from its place while it runs: a blast. A negative strength draws them in.</summary>
public sealed class AreaForce : Component
{
    readonly Collider[] found = new Collider[64]; // those in reach; one body may have several

    public float Radius { get; set; } = 1;

    /// <summary>The force on each body; with a mass of 1, by how much its speed grows in a second.</summary>
    public float Strength { get; set; } = 100;

    public Layer Layers { get; set; } = Layer.All;

    protected override void PhysicsStep()
    {
        int count = Physics.OverlapCircle(Position, Radius, Layers, found);
        for (int i = 0; i < count; i++)
            if (found[i].Body is { IsFree: true } body && !IsAmongFirst(i, body)) body.AddForce((body.Position - Position).Normalized() * Strength);
    }

    /// <summary>Tells whether one of the first colliders belongs to the body, which then was pushed already.</summary>
    bool IsAmongFirst(int count, Body body)
    {
        for (int i = 0; i < count; i++)
            if (found[i].Body == body) return true;
        return false;
    }
}
