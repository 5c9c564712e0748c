namespace LanternsBelow;

/// <summary>Calls actions when something with a tag walks in.</summary>
public sealed class TriggerHelper : Component
{
    public string triggerEnterObjectTag = "Player";
    public Action[] events = [];

    protected override void ContactBegan(Collider mine, Collider other)
    {
        if (other.Object.Tag != triggerEnterObjectTag) return;
        foreach (var act in events) act();
    }
}
