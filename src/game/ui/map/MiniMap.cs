namespace LanternsBelow;

/// <summary>The map of the zone.</summary>
public sealed class MiniMap : Component
{
    public static MiniMap? instance { get => field.Living(); private set; }

    /// <summary>Every room is on it already.</summary>
    public bool showAll { get; private set; }

    /// <summary>Shown large.</summary>
    public bool IsShowing { get; private set; }

    public void ShowAll(bool state, bool debugMode) => showAll = state;
    public void RemoveObject(SceneObject it) { }

    protected override void Wake() => instance = this;
}
